import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { Header } from '@/components/page/Header';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { replaceScreen, useParams } from '@/routes/navigate';
import { NothingToShow, StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { setUpdatedTvAppList } from '@/store/entertainment/catalogue.requests';
import { checkLoginId } from '@/store/entertainment/orders.requests';
import type { Subscriber } from '@/store/entertainment/subscriber';
import { useAppDispatch } from '@/store/store';
import type { StreamingAppOffer } from '@/utils/products/streamingApps';

function Checks(props: { subscriber: Subscriber; apps: StreamingAppOffer[] }) {
  const dispatch = useAppDispatch();
  const [{ subscriber, apps }] = useState(props);

  useFocusEffect(
    useCallback(() => {
      let isHere = true;
      void Promise.all(apps.map((app) => dispatch(checkLoginId(subscriber, app)))).then((checked) => {
        if (!isHere) return;
        dispatch(setUpdatedTvAppList(checked));
        replaceScreen('TvappReviewOrder');
      });
      return () => {
        isHere = false;
      };
    }, [dispatch, subscriber, apps]),
  );

  return <LoadingActivityIndicator bottomText="Validating apps ..." />;
}

/** Checks the login ids of all apps, and gives way to the summary: a refused one is corrected there. */
export function TvappValidate() {
  const params = useParams('TvappValidate');
  return (
    <StreamingPage header={<Header caption="TV Apps" />}>
      {(subscriber) =>
        params.tvAppList.length > 0 ? <Checks subscriber={subscriber} apps={params.tvAppList} /> : <NothingToShow />
      }
    </StreamingPage>
  );
}
