import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ContentTitle, Intro } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { ExpandNCollapse } from '@/components/lists/ExpandNCollapse';
import { OrderPage } from '@/components/mobileLines/OrderPage';
import { DrawerMark, useDrawerLook } from '@/components/overlays/BottomDrawer';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { useWayHome } from '@/components/page/useWayHome';
import { useBackKey } from '@/routes/backKey';
import { goBack } from '@/routes/navigate';
import { Postpaid5GMNPCard, Postpaid5GNewNumberCard } from '@/screens/mobileLines/supplementary/lineCards';
import { VerdoAddSuppFooter } from '@/screens/mobileLines/supplementary/VerdoAddSuppFooter';
import { addNewLine, checkVerifiedMnp } from '@/store/mobileLines/cart/addedLines';
import { addedLines } from '@/store/mobileLines/cart/managePlan';
import { releaseNumbers } from '@/store/mobileLines/cart/numbers.requests';
import { leaveOrder } from '@/store/mobileLines/checkout/leaveOrder';
import {
  abandonLines,
  isAddingLines,
  restoreTypedNumbers,
  roomInGroup,
  submitLines,
} from '@/store/mobileLines/supplementary/orderSteps';
import { type RootState, useAppDispatch, useAppSelector } from '@/store/store';
import { isVerified } from '@/utils/products/mobileCart';

const TITLE = 'Add ZEL5G Postpaid Supplementary 39';

const portInRules = [
  'The existing mobile number that you intend to port in to Zelvo Mobile must not be attached with other mobile number in a single account.',
  'You will need to decouple the lines before porting in (switch) to Zelvo Mobile or;',
  'If you have multiple lines in a single account with your existing service provider, then all the lines required to be ported in (switch) to Zelvo Mobile.',
  'You can port-in up to 1 principal line and 5 supplementary lines per submission.',
  "Make sure you don't have any in flight orders to avoid any disruption.",
];

const PortInRules = () => (
  <View style={[styles.rules, { backgroundColor: useTheme().tint }]}>
    <ExpandNCollapse title="IMPORTANT THINGS YOU SHOULD KNOW" textSize="Description2">
      <Text type={{ textSize: 'Description2', textColor: 'userTypeColor' }} style={styles.ruleText}>
        {portInRules.map((rule) => `•  ${rule}`).join('\n\n')}
      </Text>
    </ExpandNCollapse>
  </View>
);

function upfrontPerLine(state: RootState) {
  const isFree =
    state.verdo.verdo.suppType === 'MNP' || state.accounts.postpaidCOP.verdoCustInfoSupp?.bypassUpfrontPayment === true;
  return isFree ? 0 : (addedLines(state)[0]?.planUpfrontPayment ?? 0);
}

function ListSuppNumComponent() {
  const dispatch = useAppDispatch();
  const lines = useAppSelector(addedLines);
  const type = useAppSelector((state) => state.verdo.verdo.suppType);
  const room = useAppSelector(roomInGroup);
  // It stays when the last line is cancelled.
  const [upfront] = useState(useAppSelector(upfrontPerLine));
  const isPortIn = type === 'MNP';
  const Card = isPortIn ? Postpaid5GMNPCard : Postpaid5GNewNumberCard;
  return (
    <PageBody>
      <ContentTitle text={type ? `${TITLE} ${isPortIn ? 'Switch to Zelvo Mobile' : type}` : TITLE} />
      {isPortIn && <PortInRules />}
      <Intro>{`RM${upfront} upfront payment per line`}</Intro>
      {lines.map((line) => (
        <Card key={line.id} line={line} />
      ))}
      {lines.length < room && (
        <TextLink isUnderlined onPress={() => dispatch(isPortIn ? checkVerifiedMnp() : addNewLine('New Number'))}>
          Add More Supplementary Lines
        </TextLink>
      )}
    </PageBody>
  );
}

/** The lines that are to join a group, each with its way to a number. */
export function ListSupplementaryNumber() {
  const dispatch = useAppDispatch();
  const drawerLook = useDrawerLook();
  const hasVerified = useAppSelector((state) => addedLines(state).some(isVerified));
  useBackKey(() => {
    dispatch(releaseNumbers());
    dispatch(leaveOrder('lineListBack'));
    goBack();
  });
  useFocusEffect(useCallback(() => dispatch(restoreTypedNumbers()), [dispatch]));
  const leave = () => dispatch(abandonLines('lineListHome'));
  const onHome = useWayHome({ question: 'VERDO_HOME_CONFIRMATION', leave });

  return (
    <OrderPage isRunning={(state) => isAddingLines(state) && addedLines(state).length > 0}>
      <Header isSolid onHome={onHome} />
      <ListSuppNumComponent />
      <View style={[drawerLook, styles.footer]}>
        <DrawerMark />
        <VerdoAddSuppFooter disabled={!hasVerified} onPress={() => void dispatch(submitLines())} />
      </View>
    </OrderPage>
  );
}

const styles = StyleSheet.create({
  rules: { ...cardOutset, paddingHorizontal: 15, borderRadius: 10 },
  ruleText: { paddingBottom: 14, lineHeight: 18 },
  footer: { gap: 10, paddingTop: 10, borderBottomWidth: 0 },
});
