import { useState } from 'react';
import { View } from 'react-native';

import { LastUpdated } from '@/components/accounts/LastUpdated';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { FlatlistWithLoading } from '@/components/lists/FlatlistWithLoading';
import { WithCommonAndError } from '@/components/page/states/WithCommonAndError';
import { PayButton } from '@/screens/payments/pay/PayButton';
import { PayCard } from '@/screens/payments/pay/PayCard';
import { type BillChoice, useBillChoice } from '@/screens/payments/pay/useBillChoice';
import { toCard } from '@/store/accounts/accountUtils';
import { getAccountMainV3 } from '@/store/accounts/details.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { confirmPayment, payAccount, paySeveralAccounts, questionBefore } from '@/store/payments/payAccounts';
import type { Bill } from '@/store/payments/startPayment';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { showRinggit } from '@/utils/price';

const reload = () => void getAccountMainV3();

const billOf = ({ account: { latestBilling, AccountNumber }, amount }: BillChoice): Bill => ({
  billNo: latestBilling?.BillNo ?? '',
  billingAccountNo: latestBilling?.AccountNo || AccountNumber,
  amount,
});

const Lead = () => (
  <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ marginHorizontal: 20, marginVertical: 12 }}>
    You can select more than one account to pay
  </Text>
);

function PayChosen({ chosen }: { chosen: BillChoice[] }) {
  const dispatch = useAppDispatch();
  const valid = chosen.filter(({ isValid }) => isValid);
  const total = valid.reduce((sen, { amount }) => sen + Math.round(Number(amount) * 100), 0) / 100;
  const [first] = chosen;

  function pay() {
    if (!first) return;
    // Only the first account is looked at for a question.
    confirmPayment(questionBefore(toCard(first.account)), () => {
      logEvent('PN42');
      if (chosen.length > 1) dispatch(paySeveralAccounts(chosen.map(billOf)));
      else dispatch(payAccount(billOf(first), first.account.isNonOwnerAccount));
    });
  }

  return (
    <PayButton isInactive={!first || valid.length < chosen.length} onPress={pay}>
      {total >= 1 ? `Pay ${showRinggit(total)}` : 'Pay'}
    </PayButton>
  );
}

/** Whether the list has failed to load again since the screen opened: the amounts on it may be wrong from then on. */
function useHasReloadFailed(hasListError: boolean, hasAccounts: boolean): boolean {
  const [seen, setSeen] = useState({ hasListError, hasFailed: false });
  if (hasListError !== seen.hasListError) {
    setSeen({ hasListError, hasFailed: seen.hasFailed || (hasListError && hasAccounts) });
  }
  return seen.hasFailed;
}

/** The customer's own and linked accounts, to pay one or several in one go. */
export function PayOwner() {
  const { colors } = useTheme();
  const entries = useAppSelector((state) => state.persist.cacheState.accounts.list_of_accounts);
  const isLoading = useAppSelector((state) => state.accounts.details.isLoading);
  const hasListError = useAppSelector((state) => state.accounts.details.hasListError);
  const { choices, toggle, enter } = useBillChoice(entries);
  const hasAccounts = choices.length > 0;
  const hasReloadFailed = useHasReloadFailed(hasListError, hasAccounts);

  return (
    <View style={{ flex: 1, backgroundColor: colors.backgroundColor1 }}>
      <WithCommonAndError
        screenType="Pay"
        fetchApi={reload}
        error={hasListError && !hasAccounts}
        loading={isLoading}
        lists={choices}
      >
        <FlatlistWithLoading
          type="Pay"
          data={choices}
          keyExtractor={({ account }) => account.AccountNumber}
          renderItem={({ item }) => (
            <PayCard
              {...item}
              onToggle={() => toggle(item.account.AccountNumber)}
              onEnter={(text) => enter(item.account.AccountNumber, text)}
            />
          )}
          fetchApi={reload}
          loading={isLoading}
          showActivityIndicator
          listHeaderComponent={Lead}
          listFooterComponent={LastUpdated}
        />
        {hasAccounts && !hasReloadFailed && <PayChosen chosen={choices.filter(({ isChosen }) => isChosen)} />}
      </WithCommonAndError>
    </View>
  );
}
