import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountRow } from '@/components/accounts/AccountRow';
import { AutopayEnableTag, LinkedAccountTag } from '@/components/accounts/tags';
import { StatusTag } from '@/components/base/StatusTag';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CardArrow } from '@/components/lists/CardArrow';
import { navigate } from '@/routes/navigate';
import { CountingAmount } from '@/screens/accounts/CountingAmount';
import { setCurrentTabAccountDetails } from '@/store/accounts/accountDetails.requests';
import { dueCaption, isBarred } from '@/store/accounts/accountInfoUtils';
import { type AccountCard, type AccountListEntry, toCard } from '@/store/accounts/accountUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setCurrentTabroData } from '@/store/bills/tabro.requests';
import { getStore } from '@/store/getStore';
import { amountOf } from '@/utils/price';

function open(card: AccountCard) {
  setCurrentAccount(card);
  setCurrentTabAccountDetails(0);
  void getStore().dispatch(setCurrentTabroData(card));
  logEvent('A69');
  navigate('AccountSummary');
  logEvent('A04', { accountNumber: card.id });
}

const captionOf = ({ latestBillingDate: billDate, dueDate }: AccountCard, amount: number) =>
  dueCaption({ amount, billDate, dueDate }, `Pay before ${dueDate}`);

interface Props {
  entry: AccountListEntry;
  /** Neither fades in nor counts up. */
  isStill: boolean;
}

/** One account of the overview. Drawn anew only when the list brings another entry. */
export const OverviewCard = memo(({ entry, isStill }: Props) => {
  const { colors } = useTheme();
  const card = toCard(entry);
  const { ListOfServices: services = [], SystemName, invoiceProfileIntegration } = card;
  const amount = amountOf(card.amount);
  return (
    <CardArrow borderColor={colors.cardBorderColor} alertArrowTop={75} isStill={isStill} onPress={() => open(card)}>
      <View style={styles.card}>
        <View style={styles.tags}>
          <StatusTag status={card.status} />
          {card.isNonOwnerAccount ? (
            <LinkedAccountTag />
          ) : (
            <AutopayEnableTag systemName={SystemName} invoice={invoiceProfileIntegration} />
          )}
          {services.length > 0 && services.every(isBarred) && <StatusTag status="Suspended" />}
        </View>
        <AccountRow kind={card.iconText} label={card.nickname} number={card.billingAccountNumber} />
        <View style={styles.amount}>
          <View>
            {amount === undefined ? (
              <Text isBold type={{ textSize: 'BigHeadline' }}>
                {card.amount}
              </Text>
            ) : (
              <>
                <CountingAmount amount={amount} isStill={isStill} />
                <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>{captionOf(card, amount)}</Text>
              </>
            )}
          </View>
          <Text type={{ textSize: 'Description', textColor: 'userTypeColor' }} style={styles.link}>
            View Account
          </Text>
        </View>
      </View>
    </CardArrow>
  );
});

const styles = StyleSheet.create({
  card: { gap: 10, padding: 12 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  amount: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end', columnGap: 12 },
  link: { marginLeft: 'auto' },
});
