import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { Text } from '@/components/base/Text';
import { Header } from '@/components/page/Header';
import { navigate, useParams } from '@/routes/navigate';
import { CatalogueBody } from '@/screens/entertainment/parts/CatalogueBody';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { dateLine } from '@/screens/entertainment/parts/texts';
import { useCatalogue } from '@/screens/entertainment/parts/useCatalogue';
import { IconRadiButtonList } from '@/screens/entertainment/switch/IconRadioButtonList';
import { OldApp } from '@/screens/entertainment/switch/OldApp';
import { getTvAppsProductCatalogSwap } from '@/store/entertainment/catalogue.requests';
import { checkLoginId } from '@/store/entertainment/orders.requests';
import { loginIdOf, type Subscriber } from '@/store/entertainment/subscriber';
import { useAppDispatch } from '@/store/store';
import { disneyFirst, keyOf, type StreamingAppOffer } from '@/utils/products/streamingApps';

function Candidates({ subscriber }: { subscriber: Subscriber }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { ottPlanId, selectedAppToSwitch: oldApp } = useParams('TvappSwitchList');
  const { apps, reload } = useCatalogue(ottPlanId, () =>
    dispatch(getTvAppsProductCatalogSwap({ currentOttPlanId: ottPlanId })),
  );
  const [chosenKey, setChosenKey] = useState<string>();
  const [isChecking, setIsChecking] = useState(false);

  const candidates = disneyFirst(apps).filter(({ ottMerchantId }) => ottMerchantId !== oldApp.ottMerchantId);
  const chosen = candidates.find((app) => keyOf(app) === chosenKey);
  const login = `LOGIN ID : ${oldApp.ottUserId || loginIdOf(oldApp, subscriber)}`;

  const goOn = async (app: StreamingAppOffer) => {
    setIsChecking(true);
    const newApp = await dispatch(checkLoginId(subscriber, app));
    setIsChecking(false);
    if (navigation.isFocused()) navigate('TvappSwitchReviewOrder', { oldApp, newApp });
  };
  return (
    <CatalogueBody onReload={reload} onNext={chosen && (() => void goOn(chosen))} isChecking={isChecking}>
      <OldApp app={oldApp} description={login} />
      <Text isBold type={{ textSize: 'Description2' }} style={{ marginTop: 20, marginBottom: 4 }}>
        Switch to one (1) streaming app of your choice below for free.
      </Text>
      {candidates.map((app) => (
        <IconRadiButtonList
          key={keyOf(app)}
          imagePath={app.ottIconPath}
          title={app.ottName}
          description={login}
          description2={dateLine('Start Date: ', oldApp.swapOttStartDate)}
          selected={app === chosen}
          onClickButton={() => isChecking || setChosenKey(keyOf(app))}
        />
      ))}
    </CatalogueBody>
  );
}

/** The apps for which one of the plan can be traded. */
export const TvappSwitchList = () => (
  <StreamingPage header={<Header caption="Switch Apps" />}>
    {(subscriber) => <Candidates subscriber={subscriber} />}
  </StreamingPage>
);
