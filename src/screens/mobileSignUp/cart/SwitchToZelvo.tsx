/*
 * Asks how many lines the customer brings over and adds that group to the cart; for a device plan
 * an explanatory page comes first. The count is limited by the lines the order still has room for.
 * A device plan is swapped for PORT_IN_PLAN when the customer proceeds, and the plan type is set
 * back whenever the page regains focus. That the customer came for a device plan is remembered
 * from the first render, because the plan type in the store changes in between.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Glyph } from '@/components/base/pictures/Glyph';
import { Row } from '@/components/base/Row';
import { SectionHeading } from '@/components/base/Section';
import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { Touchable } from '@/components/buttons/Touchable';
import { FieldLabel } from '@/components/forms/FormField';
import { CardView } from '@/components/lists/CardView';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { useCartExits } from '@/screens/mobileSignUp/cart/useCartExits';
import { logEvent } from '@/store/analytics/firebase.requests';
import { addSwitchToZelvoLine } from '@/store/mobileSignUp/cart';
import { hasChosenPlan, setSelectedPlanToBuy, signUpLines } from '@/store/mobileSignUp/managePlan';
import { isDevicePlan, lineAllowance, setPlanType } from '@/store/mobileSignUp/ostra';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** Whoever wants a device plan brings their number over on this one, and changes afterwards. */
const PORT_IN_PLAN = 'LBSSCUQ00003';

/** Every second piece is bold. */
const conditions = [
  ['You need to transfer', ' ALL (active primary and supplementary) ', 'lines to zelvo.'],
  ['The number is', ' registered under your ID ', 'and currently', ' not under any contract.'],
  ['Your number must be', ' active ', 'and with no outstanding payment in your current bill.'],
];

/**
 * Pieces alternate between plain and bold by their place, starting plain, so a condition that
 * opens in bold would need an empty first piece. The text is also the React key, so no two pieces
 * of one condition may be equal.
 */
function Condition({ pieces }: { pieces: string[] }) {
  const { iconColor, rule } = useTheme();
  return (
    <View style={[styles.condition, rule]}>
      <Glyph name="feather:check" size={20} color={iconColor} />
      <Text style={styles.words}>
        {pieces.map((piece, place) => (
          <Text key={piece} isBold={place % 2 === 1} type={{ textSize: 'Description' }}>
            {piece}
          </Text>
        ))}
      </Text>
    </View>
  );
}

interface CountProps {
  count: number;
  isChosen: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * One round radio button. Being chosen wins over being disabled in the colours: the accent ground
 * and white digit are picked before the grey is considered.
 */
function Count({ count, isChosen, disabled, onPress }: CountProps) {
  const { accent, ink, inks, colors } = useTheme();
  const grey = colors.selectorButtonDisableBg;
  const ground = { borderColor: disabled ? grey : ink, backgroundColor: disabled ? grey : undefined };
  return (
    <Touchable
      role="radio"
      aria-label={String(count)}
      aria-checked={isChosen}
      disabled={disabled}
      onPress={onPress}
      style={[styles.count, isChosen ? { borderColor: accent, backgroundColor: accent } : ground]}
    >
      <Text isBold type={{ textSize: 'Header' }} style={{ color: isChosen ? 'white' : disabled ? inks.grey : ink }}>
        {count}
      </Text>
    </Touchable>
  );
}

/** Asks how many numbers come over from another operator. */
export function SwitchToZelvo() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // useState keeps the value of the first render, so the lines that proceed adds do not shrink the
  // room while this page stays mounted below the cart. An allowance of 5 with 2 lines in the order
  // leaves 3, so the counts 4 and 5 are disabled.
  const [room] = useState(useAppSelector((state) => lineAllowance(state) - signUpLines(state).length));
  // Frozen as well: proceed sets the plan type to 'Ultimate Plan', after which the store's plan
  // type could no longer tell that a device plan was wanted.
  const [isFromDeviceBundle] = useState(useAppSelector(isDevicePlan));
  const [chosen, setChosen] = useState<number>();

  // Whoever comes back from the cart has given up its lines, and is buying the device plan again.
  useFocusEffect(
    useCallback(() => {
      if (isFromDeviceBundle) dispatch(setPlanType('Device Plan'));
    }, [dispatch, isFromDeviceBundle]),
  );

  const proceed = () => {
    // The focus check drops a second tap made while the cart slides in, which would add the group
    // twice.
    if (!chosen || !navigation.isFocused()) return;
    logEvent('QO11');
    if (isFromDeviceBundle) {
      // The type and the plan change before the line is added, so the group goes into the cart on
      // the port-in plan and not on the device plan.
      dispatch(setPlanType('Ultimate Plan'));
      dispatch(setSelectedPlanToBuy(PORT_IN_PLAN));
    }
    // The flag travels with the request because the plan type in the store no longer shows it.
    dispatch(addSwitchToZelvoLine({ numberOfLineToSwitch: chosen, isFromDeviceBundle }));
  };

  return (
    <OrderPage isRunning={hasChosenPlan}>
      <Header isClose isBorderless />
      <PageBody>
        <ContentTitle
          text="Transfer all your line(s)"
          description="As part of the Mobile Number Portability (MNP) regulations, all numbers (including supplementary lines) must be transferred at the same time to avoid any issue."
        />
        <CardView style={styles.box}>
          <FieldLabel>NUMBER OF LINE(S)</FieldLabel>
          <Row role="radiogroup" aria-label="Number of lines">
            {[1, 2, 3, 4, 5].map((count) => (
              <Count
                key={count}
                count={count}
                isChosen={count === chosen}
                disabled={count > room}
                onPress={() => setChosen(count)}
              />
            ))}
          </Row>
        </CardView>
        <SectionHeading>Important</SectionHeading>
        {conditions.map((pieces) => (
          <Condition key={pieces[0]} pieces={pieces} />
        ))}
      </PageBody>
      <BottomActionButton content="YES, PROCEED" isInactive={!chosen} onPress={proceed} />
    </OrderPage>
  );
}

/** Tells whoever wants a device plan that their number comes over on another plan first. */
export function SwitchToZelvoDeviceBundle() {
  const { onHome } = useCartExits();
  return (
    <OrderPage isRunning={hasChosenPlan}>
      <Header isSolid caption="Switch To Zelvo" onHome={onHome} />
      <CommonPage pageType="ostraSwitchToZelvo" type="Layout" />
    </OrderPage>
  );
}

const styles = StyleSheet.create({
  box: { ...cardOutset, gap: 12, padding: 15, marginBottom: 8 },
  count: { width: 44, height: 44, borderRadius: 22, borderWidth: 1.5, alignItems: 'center', justifyContent: 'center' },
  condition: { flexDirection: 'row', gap: 12, paddingBottom: 16 },
  words: { flex: 1, lineHeight: 20 },
});
