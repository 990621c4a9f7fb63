import { useState } from 'react';

import { HomePicker } from '@/components/accounts/HomePicker';
import { navigate, useParams } from '@/routes/navigate';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import { resetTvApp } from '@/store/entertainment/tvApps';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** What all uses of the picker have in common here. */
function useOwnHomes(caption: string | undefined) {
  const dispatch = useAppDispatch();
  const entries = useAppSelector((state) => state.persist.cacheState.accounts.list_of_accounts);
  return {
    caption,
    description: 'Here are your eligible Zelvo Home account(s)',
    offered: filterAccountsBySystem('KELVA', entries).filter(({ isNonOwnerAccount }) => isNonOwnerAccount === false),
    onAccount: () => dispatch(resetTvApp()),
  };
}

/** Where a customer picks the home whose television they mean, or the one that moves. */
export function HomeServices() {
  const { title, isMovingHome, isTvAppsActivation } = useParams('HomeServices') ?? {};
  const homes = useOwnHomes(title);
  // NEXT empties this list in the store.
  const [pending] = useState(useAppSelector((state) => state.tvApps.pendingActivateAccountList));
  const offered = homes.offered.filter(
    ({ AccountNumber }) =>
      !isTvAppsActivation || pending.some(({ billingAccountNo }) => billingAccountNo === AccountNumber),
  );
  return isMovingHome ? (
    <HomePicker
      {...homes}
      title="Book Your Move"
      description="Here are your eligible Zelvo Home service(s)"
      staysAfterLoading
      onService={() => navigate('RelocationForm')}
    />
  ) : (
    <HomePicker {...homes} offered={offered} onService={() => navigate('AccountDetails', 'HomeScreen')} />
  );
}

/** Where a customer picks the home whose summary they want to see. */
export const HomeServicesAccountSummary = () => (
  <HomePicker
    {...useOwnHomes(useParams('HomeServicesAccountSummary')?.title)}
    onService={() => navigate('AccountSummary')}
  />
);
