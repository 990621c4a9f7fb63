import { StyleSheet } from 'react-native';
import { AccountRow } from '@/components/accounts/AccountRow';
import { ContentTitle } from '@/components/base/separators';
import { useTheme } from '@/components/base/useTheme';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { cardOutset, PageBody } from '@/components/page/PageBody';
import { CommonPage } from '@/components/page/states/CommonPage';
import { navigate, useParams } from '@/routes/navigate';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import type { AccountListEntry } from '@/store/accounts/accountUtils';
import { setBillSummaryCurrentAccount } from '@/store/bills/tabro';
import { useAppDispatch, useAppSelector } from '@/store/store';

function Choice({ entry }: { entry: AccountListEntry }) {
  const dispatch = useAppDispatch();
  const { accent } = useTheme();
  const { AccountLabel, AccountNumber } = entry;

  const choose = () => {
    dispatch(setBillSummaryCurrentAccount(entry));
    navigate('BillSummary');
  };

  return (
    <CardView style={[styles.card, { borderColor: accent }]}>
      <Touchable onPress={choose} style={styles.account}>
        <AccountRow kind="Fibre" label={AccountLabel} number={AccountNumber} />
      </Touchable>
      <ArrowButton label={`Select ${AccountNumber}`} onPress={choose} />
    </CardView>
  );
}

/** Customers choose one of their own fixed-line accounts for the bill insights. */
export function SelectTabroAccount() {
  const entries = useAppSelector((state) => state.persist.cacheState.accounts.list_of_accounts);
  const own = entries.filter(({ isNonOwnerAccount }) => !isNonOwnerAccount);
  const offered = [...filterAccountsBySystem('KELVA', own), ...filterAccountsBySystem('DORVAN', own)];
  return (
    <Container>
      <Header isSolid isBorderless caption={useParams('SelectTabroAccount')?.title} />
      <PageBody gap={12}>
        <ContentTitle text="Select your account" />
        {offered.map((entry) => (
          <Choice key={entry.AccountNumber} entry={entry} />
        ))}
        {offered.length === 0 && <CommonPage pageType="isEmptyPage" isInset />}
      </PageBody>
    </Container>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', ...cardOutset, paddingRight: 14, borderWidth: 1 },
  account: { flex: 1, padding: 14 },
});
