import { useEffect, useState } from 'react';

import { ServicePage } from '@/components/accounts/ServicePage';
import { Header } from '@/components/page/Header';
import { SwipeTabs } from '@/components/page/SwipeTabs';
import { CommonPage } from '@/components/page/states/CommonPage';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { DataPlanList, ValueAddedServicesList } from '@/screens/mobileLines/topUp/offerLists';
import type { ServiceSelection } from '@/store/accounts/accountInfoUtils';
import { resetTopupDetailsState } from '@/store/mobileLines/topUp/topupProducts';
import { getTopupDetails } from '@/store/mobileLines/topUp/topupProducts.requests';
import { useAppDispatch, useAppSelector } from '@/store/store';

const routes = [
  { key: 'first', title: 'DATA PLAN' },
  { key: 'second', title: 'VALUE ADDED SERVICES' },
];

function Offers({ selection }: { selection: ServiceSelection }) {
  const dispatch = useAppDispatch();
  const { isLoading, hasError, list_of_topups: lists } = useAppSelector((state) => state.accounts.topupProducts);
  const [index, setIndex] = useState(0);

  useEffect(() => {
    void dispatch(getTopupDetails(selection));
    // The next line must not begin with the offers of this one.
    return () => void dispatch(resetTopupDetailsState());
  }, [dispatch, selection]);

  if (hasError) return <CommonPage hasTab onPressCallApiAgain={() => void dispatch(getTopupDetails(selection))} />;
  const { data, voiceSms } = lists;
  if (isLoading || !data || !voiceSms) return <LoadingActivityIndicator />;

  const { ServiceID, GroupId } = selection.serviceObj;
  const line = { phoneNo: ServiceID, billingAcc: selection.acctObj.billingAccountNumber };
  return (
    <SwipeTabs
      navigationState={{ index, routes }}
      onIndexChange={setIndex}
      renderScene={({ route }) =>
        route.key === 'first' ? (
          <DataPlanList {...line} offers={data} planCGroupId={GroupId || null} />
        ) : (
          <ValueAddedServicesList {...line} offers={voiceSms} />
        )
      }
    />
  );
}

/** More data, and other add-ons, for the open mobile line. */
export const AccountTopup = () => (
  <ServicePage header={<Header caption="BUY ADD-ONS" isSolid isBorderless />}>
    {(selection) => <Offers selection={selection} />}
  </ServicePage>
);
