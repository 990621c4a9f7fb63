/*
 * Draws the head of an account on a dark gradient: its name and number, the buttons, and a bar
 * graph of its bills. The account, its billing record and the state of loading all come in as
 * props. The system of the account decides which part of the record feeds the graph and whether
 * autopay is offered.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { BarGraph, BarLegend } from '@/components/accounts/BarGraph';
import { Back } from '@/components/base/pictures/icons';
import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { Touchable } from '@/components/buttons/Touchable';
import { navigate } from '@/routes/navigate';
import { whyNoRecords } from '@/screens/accounts/AccountRecords';
import type { BillingRecord } from '@/services/types/accounts';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { billHistoryGraphData, billingTrendGraphData } from '@/store/bills/billGraphUtils';
import { getAutopaySignupStatus } from '@/store/payments/autopay/status';

/** At its top, where the status bar lies. */
export const HEAD_COLOR = '#1C2237';

/**
 * The two flags matter only while there are no months to draw; bars that can be shown win over
 * both.
 */
interface Props {
  account: AccountCard;
  billings: BillingRecord;
  isLoading: boolean;
  hasFailed: boolean;
}

const HeadButton = ({ caption, onPress }: { caption: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.button}>
    <Text isBold type={{ textSize: 'Description', textColor: 'white' }} style={styles.centred}>
      {caption}
    </Text>
  </Touchable>
);

/**
 * The details are open to owners and non-owners alike. Autopay, with the divider before it, is
 * left out for a non-owner and for a QUASOR account.
 */
function Buttons({ account }: Pick<Props, 'account'>) {
  const { SystemName, isNonOwnerAccount, invoiceProfileIntegration } = account;
  // Used twice: whether it is set picks the caption, and the value itself goes to ManageAutopay as
  // its parameter.
  const autopay = getAutopaySignupStatus(SystemName, invoiceProfileIntegration);
  return (
    <View style={styles.buttons}>
      <HeadButton caption="Account Details" onPress={() => navigate('AccountEdit')} />
      {!isNonOwnerAccount && SystemName !== 'QUASOR' && (
        <>
          <View style={styles.divider} />
          <HeadButton
            caption={autopay ? 'Modify Autopay' : 'Sign Up Autopay'}
            onPress={() => navigate('ManageAutopay', autopay)}
          />
        </>
      )}
    </View>
  );
}

/** The months of the bills; nothing before they are in. */
const monthsOf = ({ account, billings: { BillingHistory, BillingTrend } }: Props) =>
  account.SystemName === 'QUASOR'
    ? BillingTrend && billingTrendGraphData(BillingTrend)
    : BillingHistory && billHistoryGraphData(BillingHistory);

/**
 * Tries three things in order: the bars, then the spinner, then a text. A reload therefore does
 * not replace visible bars with a spinner.
 */
function Bills(props: Props) {
  const loaded = monthsOf(props);
  // While they load again, the last ones stay.
  const months = useRef(loaded);
  // A record without its history gives a nullish value, and the earlier months are kept. An empty
  // array is not nullish, so it does replace them: six bars stay during a reload, but go when the
  // answer holds no bills. A ref is enough, since keeping the months needs no further render.
  months.current = loaded ?? months.current;
  if (months.current?.length) return <BarGraph months={months.current} />;
  if (props.isLoading) return <Spinkit size={30} />;
  // Reached when there are no months and nothing is loading. The words are shared with the
  // transaction list, so both places give the same reason.
  return (
    <Text type={{ textSize: 'Description', textColor: 'white' }} style={styles.centred}>
      {whyNoRecords(props.hasFailed)}
    </Text>
  );
}

/** The head of an account: its name, what can be changed about it, and its last bills. */
export function BillGraph(props: Props) {
  const { account } = props;
  // An empty nickname counts as none, and the account number then serves as the heading too.
  const { nickname, billingAccountNumber } = account;
  return (
    <LinearGradient colors={[HEAD_COLOR, '#33406B']} style={styles.head}>
      <View style={{ alignSelf: 'flex-start' }}>
        <Back />
      </View>
      <Text role="heading" isBold type={{ textSize: 'Headline', textColor: 'white' }} style={styles.centred}>
        {nickname || billingAccountNumber}
      </Text>
      <Text type={{ textSize: 'Description', textColor: 'white' }} style={styles.centred}>
        Account No:{billingAccountNumber}
      </Text>
      <Buttons account={account} />
      <View style={styles.bills}>
        <Bills {...props} />
      </View>
      <BarLegend />
    </LinearGradient>
  );
}

/**
 * The fixed height of the bills area keeps the head from jumping when the spinner gives way to the
 * bars or to a text.
 */
const styles = StyleSheet.create({
  head: { gap: 6, paddingTop: 10, paddingHorizontal: 15, paddingBottom: 20 },
  centred: { textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center' },
  button: { flexShrink: 1, minHeight: 44, justifyContent: 'center', paddingHorizontal: 14 },
  divider: { width: 1, marginVertical: 12, backgroundColor: '#FFFFFF66' },
  bills: { height: 170, alignItems: 'center', justifyContent: 'center' },
});
