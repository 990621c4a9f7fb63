import { useState } from 'react';
import { PillButton } from '@/components/buttons/PillButton';
import { FieldRow, FormField } from '@/components/forms/FormField';
import { PickerRectangle } from '@/components/forms/pickers/PickerComponent';
import { CartBar, CartPage } from '@/components/mobileLines/cart/CartPage';
import { ActionRow, LineCard, PlanName, useOpenLine } from '@/components/mobileLines/cart/LineCard';
import { LineSummaries } from '@/components/mobileLines/cart/LineSummaries';
import { toOptions } from '@/config/options';
import { navigate } from '@/routes/navigate';
import { useCartExits } from '@/screens/mobileSignUp/cart/useCartExits';
import { verifyOwnLine } from '@/screens/mobileSignUp/cart/verification';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setCartChangeofPlan } from '@/store/mobileSignUp/cart';
import { getCOPReturnPlans } from '@/store/mobileSignUp/changeOfPlan.requests';
import { isChangeOfPlan, signUpLines } from '@/store/mobileSignUp/managePlan';
import { isExempt } from '@/store/mobileSignUp/ostra';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { sumOf, toPriceFormat, wholeRinggit } from '@/utils/price';
import type { CartLine } from '@/utils/products/mobileCart';

/** The plans that the chosen line is offered. */
function OfferingPicker({ line }: { line: CartLine }) {
  const dispatch = useAppDispatch();
  const offerings = useAppSelector((state) => state.ostra.managePlan.availableCOP) ?? [];
  const names = offerings.map(({ OfferingName }) => OfferingName);
  return (
    <PickerRectangle
      aria-label="Change to"
      data={toOptions(names.length > 0 ? names : ['No available plan'])}
      selectedValue={line.planName}
      disabled={names.length === 0}
      onValueChange={(name) => dispatch(setCartChangeofPlan(line.id, name))}
    />
  );
}

/** The cart of a customer who moves one of their lines to a device plan. */
export function ChangePlan() {
  const dispatch = useAppDispatch();
  const lines = useAppSelector(signUpLines);
  const paysNoFee = useAppSelector(isExempt);
  const existingPlans = useAppSelector((state) => state.ostra.managePlan.existingPlans) ?? [];
  const ownLines = existingPlans.map(({ MSISDN, ProdName }) => ({ label: `${MSISDN} - ${ProdName}`, value: MSISDN }));
  const [number, setNumber] = useState(ownLines[0]?.value ?? '');
  const [isEligible, setEligible] = useState(false);
  const cards = useOpenLine(lines);

  const chargesOf = (line: CartLine) => ({
    upfront: paysNoFee ? 0 : line.planUpfrontPayment,
    devicePrice: line.planDevicePrice,
  });
  const total = sumOf(
    lines.map(chargesOf).map(({ upfront, devicePrice }) => wholeRinggit(upfront) + wholeRinggit(devicePrice)),
  );

  const chooseLine = (chosen: string) => {
    setNumber(chosen);
    setEligible(false);
    void dispatch(getCOPReturnPlans(chosen, 'NO'));
  };
  const verify = (line: CartLine) => {
    const isAccepted = dispatch(verifyOwnLine(line, number));
    setEligible(isAccepted);
    if (!isAccepted) return;
    logEvent('QO20');
    cards.openNext(line);
  };
  const checkOut = () => {
    logEvent('QO20');
    navigate('OstraUserAgreement');
  };

  return (
    <CartPage
      isRunning={isChangeOfPlan}
      caption="Change Plan"
      {...useCartExits()}
      bar={<CartBar total={toPriceFormat(total)} buttonText="CHECKOUT" disabled={!isEligible} onPress={checkOut} />}
      summary={<LineSummaries lines={lines} chargesOf={chargesOf} />}
    >
      {lines.map((line) => (
        <LineCard key={line.id} line={line} isOpen={cards.isOpen(line)}>
          {cards.isOpen(line) ? (
            <>
              <FieldRow>
                <FormField label="Current Plan :-">
                  <PickerRectangle
                    aria-label="Current Plan"
                    data={ownLines}
                    selectedValue={number}
                    onValueChange={chooseLine}
                  />
                </FormField>
              </FieldRow>
              <FieldRow>
                <FormField label="Change to:">
                  <OfferingPicker line={line} />
                </FormField>
              </FieldRow>
              <PillButton buttonText="VERIFY" onPress={() => verify(line)} />
            </>
          ) : (
            <>
              <ActionRow
                text={`Current Plan :-  ${ownLines.find(({ value }) => value === number)?.label ?? ''}`}
                action="Edit"
                onPress={() => cards.toggle(line)}
              />
              <PlanName line={line} />
            </>
          )}
        </LineCard>
      ))}
    </CartPage>
  );
}
