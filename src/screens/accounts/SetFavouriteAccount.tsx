import { PinPage } from '@/components/lists/PinPage';
import { ASSETS } from '@/config/look/assets';
import { listOf } from '@/services/answers';
import type { FavouriteAccountEntry } from '@/services/types/accounts';
import { getFavouriteAccountV2, setFavouriteAccountV2 } from '@/store/accounts/favourite.requests';
import { useAppDispatch } from '@/store/store';

const toCard = ({ billingAccountNo, accountLabel, systemName }: FavouriteAccountEntry) => ({
  id: billingAccountNo,
  title: accountLabel,
  // An account without a name is called by its number.
  subtitle: accountLabel === billingAccountNo ? undefined : billingAccountNo,
  picture: systemName === 'QUASOR' ? ASSETS.mobilePostpaid : ASSETS.homeInactive,
});

/** Customers drag the account that Home shows to the top of the list. */
export function SetFavouriteAccount() {
  const dispatch = useAppDispatch();

  const load = async () => {
    const outcome = await dispatch(getFavouriteAccountV2());
    if (!outcome.ok) return undefined;
    // What carries neither mark can't be pinned.
    const marked = (mark: boolean) => listOf(outcome.answer.response).filter(({ active }) => active === mark);
    return [...marked(true), ...marked(false)];
  };
  const save = async ([chosen]: FavouriteAccountEntry[]) => chosen && dispatch(setFavouriteAccountV2(chosen));

  return (
    <PinPage<FavouriteAccountEntry>
      title="Set Favourite Account"
      description="For best experience, drag and drop your favourite. Pin only (1) one account as your favourite"
      pinned={1}
      pinnedTitle="Favourite Account"
      othersTitle="Available Accounts"
      load={load}
      save={save}
      toCard={toCard}
      noteOn={(accounts) => (accounts && accounts.length < 2 ? 'No available account ' : undefined)}
    />
  );
}
