import { HomePicker } from '@/components/accounts/HomePicker';
import { navigate, useParams } from '@/routes/navigate';
import { filterAccountsBySystem } from '@/store/accounts/accountInfoUtils';
import { useAppSelector } from '@/store/store';

/** Where somebody who looks into the catalogue picks the home whose plans they want to see. */
export function SelectHomeServices() {
  const { list_of_accounts: entries } = useAppSelector((state) => state.persist.cacheState.accounts);
  return (
    <HomePicker
      caption={useParams('SelectService')?.title}
      description="Here are your eligible Zelvo Home account(s)."
      offered={filterAccountsBySystem('KELVA', entries).filter(({ isNonOwnerAccount }) => !isNonOwnerAccount)}
      staysAfterLoading
      onService={() => navigate('ChangePlanListAssessment')}
    />
  );
}
