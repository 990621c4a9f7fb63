import { StyleSheet, View } from 'react-native';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { Skeleton } from '@/components/base/Skeleton';
import { NormalSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { ASSETS } from '@/config/look/assets';
import { navigate } from '@/routes/navigate';
import { favouriteTexts } from '@/screens/home/favouriteTexts';
import { type AccountListEntry, toCard } from '@/store/accounts/accountUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { setCurrentTabroData } from '@/store/bills/tabro.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** The account that the customer pinned, with what is to be paid. */
export function FavouriteAccount() {
  const { token, isValidated } = useAppSelector((state) => state.persist.profile);
  const { accountNumber, fetchTime } = useAppSelector((state) => state.persist.cacheState.favourite);
  const accounts = useAppSelector((state) => state.persist.cacheState.accounts.list_of_accounts);
  if (!token || !isValidated || !accountNumber) return null;

  const entry = accounts.find(({ AccountNumber }) => AccountNumber === accountNumber);
  return (
    <View>
      <NormalSeparator
        header="My Favourite Account"
        subHeader="Access to your favourite Zelvo Home or Zelvo Mobile account."
        onEdit={() => navigate('SetFavouriteAccount')}
      />
      <CardView invert style={styles.card}>
        {entry ? <Account entry={entry} /> : <FavouriteAccountSkeleton />}
        {fetchTime && (
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={styles.footer}>
            Last updated on {fetchTime}. Pull to refresh
          </Text>
        )}
      </CardView>
    </View>
  );
}

function Account({ entry }: { entry: AccountListEntry }) {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { amount, isDue, status } = favouriteTexts(entry);

  const open = () => {
    const card = toCard(entry);
    logEvent('H04');
    setCurrentAccount(card);
    void dispatch(setCurrentTabroData(card));
    navigate('AccountSummary');
  };

  return (
    <View style={styles.row}>
      <Touchable onPress={open} style={[styles.row, { flex: 1 }]}>
        <GlyphDisc name={ASSETS.myAccount} size={44} />
        <View style={styles.texts}>
          <Text isBold type={{ textSize: 'SubHeadline' }} numberOfLines={1}>
            {entry.AccountLabel || entry.AccountNumber}
          </Text>
          <Text type={{ textSize: 'Description' }}>
            Total amount due of RM&nbsp;
            <Text isBold type={{ textSize: 'Description' }}>
              {amount}
            </Text>
          </Text>
          {status && (
            <Text
              isBold
              type={{ textSize: 'Description2' }}
              style={{ color: isDue ? colors.alertStatusText : colors.activeStatusText }}
            >
              {status}
            </Text>
          )}
        </View>
      </Touchable>
      <ArrowButton label="View account" onPress={open} />
    </View>
  );
}

/** Stands in the card until the account is known. */
const FavouriteAccountSkeleton = () => (
  <View style={styles.row}>
    <Skeleton variant="circle" width={44} height={44} />
    <View style={styles.texts}>
      <Skeleton width="45%" height={14} />
      <Skeleton width="85%" height={12} />
      <Skeleton width="60%" height={12} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { gap: 10, marginHorizontal: 15, padding: 14 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  // As high as all three lines, so that nothing below moves when the last one comes.
  texts: { flex: 1, gap: 5, minHeight: 62, justifyContent: 'center' },
  footer: { textAlign: 'center' },
});
