import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { ContentTitle } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { TransactionRow } from '@/components/bills/TransactionRow';
import { FilterChips } from '@/components/buttons/FilterChips';
import { Container } from '@/components/page/Container';
import { Header } from '@/components/page/Header';
import { CommonPage } from '@/components/page/states/CommonPage';
import { getBillingDetails } from '@/store/accounts/accountDetails.requests';
import { billingsRequest } from '@/store/accounts/accountRequest';
import { recordsByKind, transactionRecords } from '@/store/bills/transactionRecords';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { withBusy } from '@/store/ui/withBusy';

const filters = { 'All Transaction': 'all', Billing: 'billing', Payment: 'payment', Purchase: 'purchase' } as const;
const captions = Object.keys(filters) as (keyof typeof filters)[];

const NoHistory = () => (
  <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ paddingVertical: 16 }}>
    You don't have any transaction history for this account yet
  </Text>
);

/** The bills, payments and purchases that the summary of the open account has loaded. */
export function Transactions() {
  const dispatch = useAppDispatch();
  const { list_of_billings: billings, isBillingError } = useAppSelector((state) => state.accounts.accountDetails);
  const account = useAppSelector((state) => state.accounts.details.current_account);
  const [caption, setCaption] = useState<keyof typeof filters>('All Transaction');
  const filter = filters[caption];
  const all = transactionRecords(billings);
  const reload = () =>
    void withBusy(() => dispatch(getBillingDetails(billingsRequest(account), account.isNonOwnerAccount)));

  return (
    <Container>
      <Header />
      <View style={styles.title}>
        <ContentTitle text="Transaction History" />
      </View>
      <View>
        <FilterChips choices={captions} chosen={caption} onChoose={setCaption} />
      </View>
      {all.length === 0 && isBillingError.hasError ? (
        <CommonPage type="Layout" onPressCallApiAgain={reload} />
      ) : (
        <FlatList
          // Each filter begins at its top.
          key={filter}
          data={filter === 'all' ? all : recordsByKind(billings)[filter]}
          keyExtractor={(_, index) => String(index)}
          initialNumToRender={15}
          windowSize={5}
          contentContainerStyle={styles.list}
          ListEmptyComponent={all.length === 0 ? NoHistory : null}
          renderItem={({ item }) => (
            <TransactionRow
              record={item}
              list={filter === 'all' ? 'all' : 'kind'}
              isNonOwnerAccount={account.isNonOwnerAccount}
            />
          )}
        />
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  title: { padding: 20, paddingBottom: 0 },
  list: { paddingHorizontal: 20, paddingBottom: 40 },
});
