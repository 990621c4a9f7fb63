import { useState } from 'react';

import { HomePicker } from '@/components/accounts/HomePicker';
import { goOnByName, navigate, useParams } from '@/routes/navigate';
import type { RouteName } from '@/routes/params';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import { getAddonSubscribed } from '@/store/addOns/getAddon.requests';
import { resetTvApp } from '@/store/entertainment/tvApps';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';
import { withBusy } from '@/store/ui/withBusy';

/** Opens a screen for the home that was picked. Its TV pack, by which some go, is otherwise loaded with its details. */
const goOn =
  (name: RouteName, texts: Record<string, string>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await withBusy(() => dispatch(getAddonSubscribed(getState().accounts.details.current_account)));
    if (getState().nav.screenState === 'HomeServices') goOnByName(name, texts);
  };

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

/** Where a customer picks the home whose television they mean, the one that moves, or that of a campaign's offer. */
export function HomeServices() {
  const dispatch = useAppDispatch();
  const { title, isMovingHome, isTvAppsActivation, nextScreen, ...texts } = useParams('HomeServices') ?? {};
  const homes = useOwnHomes(title);
  // NEXT empties this list in the store.
  const [pending] = useState(useAppSelector((state) => state.tvApps.pendingActivateAccountList));
  const offered = homes.offered.filter(
    ({ AccountNumber }) =>
      !isTvAppsActivation || pending.some(({ billingAccountNo }) => billingAccountNo === AccountNumber),
  );
  if (isMovingHome) {
    return (
      <HomePicker
        {...homes}
        title="Book Your Move"
        description="Here are your eligible Zelvo Home service(s)"
        staysAfterLoading
        onService={() => navigate('RelocationForm')}
      />
    );
  }
  const next = () => (nextScreen ? void dispatch(goOn(nextScreen, texts)) : navigate('AccountDetails', 'HomeScreen'));
  return <HomePicker {...homes} offered={offered} onService={next} />;
}

/** Where a customer picks the home whose summary they want to see. */
export const HomeServicesAccountSummary = () => (
  <HomePicker
    {...useOwnHomes(useParams('HomeServicesAccountSummary')?.title)}
    onService={() => navigate('AccountSummary')}
  />
);
