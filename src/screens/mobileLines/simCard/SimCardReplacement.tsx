/*
 * Takes a request for a new SIM card in two steps: the form is checked and turned into an order
 * with its fee, then a pop-up shows that fee and sends the order once confirmed. Reasons, states
 * and customer data are loaded first, and the form appears only when they are there. The store's
 * SIM card state is shared with the address page, which fills in a new address, and with the
 * status page, which reads where the card goes.
 */
import { useCallback, useEffect, useState } from 'react';
import { ServicePage } from '@/components/accounts/ServicePage';
import { LabelValue } from '@/components/base/LabelValue';
import { RuledSection, SectionHeading } from '@/components/base/Section';
import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { FormBoundTextBox } from '@/components/forms/FormBoundTextBox';
import { FieldRow } from '@/components/forms/FormField';
import { FormBoundPicker } from '@/components/forms/pickers/FormBoundPicker';
import { useForm } from '@/components/forms/useForm';
import { Header } from '@/components/page/Header';
import { PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { findChosen, toChoices } from '@/screens/mobileLines/simCard/codedChoices';
import { DeliveryOptions } from '@/screens/mobileLines/simCard/DeliveryOptions';
import { SimCardAlertPopup } from '@/screens/mobileLines/simCard/SimCardAlertPopup';
import type { SimReplacementOrder } from '@/services/types/lineServices';
import { currentEntry, type ServiceSelection } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { getAccountMainV3v3 } from '@/store/accounts/details.requests';
import { hasOpenSimOrder, setBillingAddress, setDeliveryType } from '@/store/mobileLines/simCard/simCard';
import { loadSimForm, prepareSimOrder, submitSimReplacementOrder } from '@/store/mobileLines/simCard/simCard.requests';
import { billingAddressText, toBillingAddressInfo, toNewAddressInfo } from '@/store/mobileLines/simCard/simOrder';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { amountOf } from '@/utils/price';

/**
 * Shows the fee of the very order it will send, so the customer confirms the amount that was
 * prepared.
 */
function Confirmation({ order, onClose }: { order: SimReplacementOrder; onClose: () => void }) {
  const dispatch = useAppDispatch();
  // The amount is counted in cents: 1000 is shown as RM10.00. If no amount can be read, 0 is used.
  const feeCents = amountOf(order.orderInfo.feeItemInfo.feeItem.amount) ?? 0;
  const paragraphs = [
    'We received your request for a SIM Card replacement.',
    `A fee of RM${(feeCents / 100).toFixed(2)} will be included in your upcoming bill. Rest assured, your existing SIM card will be deactivated upon the successful completion of the replacement process.`,
    "Click 'Confirm' button to submit your request.",
  ];
  return (
    <SimCardAlertPopup
      header="SIM Card Replacement"
      description={paragraphs.join('\n\n')}
      btn1="Confirm"
      onProceed={() => void dispatch(submitSimReplacementOrder(order))}
      onClose={onClose}
    />
  );
}

/**
 * Holds the form and the prepared order locally, so both last as long as this component stays
 * mounted. What other pages need goes to the store.
 */
function Replacement({ serviceObj, acctObj, entry }: ServiceSelection & { entry: AccountListEntry }) {
  const dispatch = useAppDispatch();
  const simCard = useAppSelector((state) => state.accounts.simCard);
  const { replacementReasonType: reasons, stateType, customerInfo, deliveryInfo, isLoading } = simCard;
  // The slice's flag drops with the first of the three answers.
  const [isAnswered, setIsAnswered] = useState(false);
  // Being set is what opens the confirmation. Closing clears it, so a later Submit prepares a new
  // order.
  const [order, setOrder] = useState<SimReplacementOrder>();
  // The checks look beyond the form's own values: the reason must be in the loaded list, and a new
  // address must already be in the store. Choosing a new address without saving one therefore
  // keeps the form invalid.
  const form = useForm({ reason: '', isSameAsBilling: true, alternateContact: '' }, (values) => ({
    reason: findChosen(reasons, values.reason) ? undefined : 'Please select this field',
    isSameAsBilling: values.isSameAsBilling || deliveryInfo ? undefined : 'Please insert this field',
  }));
  const { isSameAsBilling, alternateContact } = form.values;
  const billingAddress = billingAddressText(entry);

  // Serves the first load and the retry alike. The flag is lowered first, so a retry shows the
  // loading page again instead of the failure.
  const load = useCallback(() => {
    setIsAnswered(false);
    void dispatch(loadSimForm()).then(() => setIsAnswered(true));
  }, [dispatch]);
  // `load` keeps its identity between renders, so this runs on mount and not after each change in
  // the form.
  useEffect(load, [load]);

  // For the last page.
  useEffect(() => {
    dispatch(setBillingAddress(billingAddress));
    dispatch(setDeliveryType(isSameAsBilling));
  }, [dispatch, billingAddress, isSameAsBilling]);

  // Prepares the order but does not send it; sending waits for the pop-up. If no order comes back,
  // no pop-up opens and the form stays as it was.
  async function submit() {
    const reason = findChosen(reasons, form.values.reason);
    if (!reason) return;
    // The form's check has already turned away a new address that is missing. Testing
    // `deliveryInfo` here as well lets TypeScript treat it as present in the second branch.
    const addressInfo =
      isSameAsBilling || !deliveryInfo ? toBillingAddressInfo(entry, stateType) : toNewAddressInfo(deliveryInfo);
    // The reason's code is passed as it came from the list, not as the text the form holds.
    setOrder(await dispatch(prepareSimOrder({ reasonCode: reason.valueId, addressInfo, alternateContact })));
  }

  // The order of these three checks matters. An open order wins over everything, so it replaces
  // the form even when it turns up after loading. Loading comes before the check for missing data,
  // or the empty lists of a first load would be shown as a failure.
  if (hasOpenSimOrder(simCard)) return <CommonPage pageType="isPendingOrder" type="Layout" />;
  if (isLoading || !isAnswered) return <LoadingActivityIndicator bottomText="Hold on tight, it may take a while" />;
  if (!customerInfo || reasons.length === 0 || stateType.length === 0) return <CommonPage onPressCallApiAgain={load} />;
  return (
    <>
      <PageBody>
        <SectionHeading>SIM Card Information</SectionHeading>
        <LabelValue label="SIM CARD REPLACEMENT MOBILE NUMBER">{`+6${serviceObj.ServiceID}`}</LabelValue>
        <FieldRow>
          <FormBoundPicker
            form={form}
            fieldName="reason"
            label="REPLACEMENT REASON"
            isRequired
            placeholder="Select reason"
            data={toChoices(reasons)}
          />
        </FieldRow>
        <LabelValue label="FULL NAME">{entry.BillingName}</LabelValue>
        <LabelValue label="BILLING ADDRESS">{billingAddress}</LabelValue>
        <LabelValue label="EMAIL ADDRESS">{acctObj.email}</LabelValue>
        <LabelValue label="CONTACT NUMBER">{acctObj.phone ? `+6${acctObj.phone}` : undefined}</LabelValue>
        <RuledSection title="Delivery Address" style={{ gap: 4 }}>
          <DeliveryOptions isSameAsBilling={isSameAsBilling} onChange={form.handleChange('isSameAsBilling')} />
        </RuledSection>
        <FieldRow>
          <FormBoundTextBox
            form={form}
            fieldName="alternateContact"
            label="ALTERNATE CONTACT NO"
            placeholder="0123456789"
            keyboardType="phone-pad"
          />
        </FieldRow>
        <Text type={{ textSize: 'Description2', textColor: 'grey' }}>
          * ID must be presented upon collection for verification purposes.
        </Text>
      </PageBody>
      <BottomGradientButton
        title="Submit"
        type={form.isValid ? 'Solid' : 'Disabled'}
        onPress={form.handleSubmit(submit)}
      />
      {order && <Confirmation order={order} onClose={() => setOrder(undefined)} />}
    </>
  );
}

/** Asks for a new SIM card for the open line. */
export function SimCardReplacement() {
  const dispatch = useAppDispatch();
  // Without an entry there is no name or billing address to fill the form with, so the page offers
  // to load the accounts again.
  const entry = useAppSelector(currentEntry);
  return (
    <ServicePage header={<Header caption="SIM Card Replacement" />}>
      {(selection) =>
        entry ? (
          <Replacement {...selection} entry={entry} />
        ) : (
          <CommonPage onPressCallApiAgain={() => void dispatch(getAccountMainV3v3())} />
        )
      }
    </ServicePage>
  );
}
