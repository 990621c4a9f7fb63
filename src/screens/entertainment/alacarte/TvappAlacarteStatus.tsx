import { View } from 'react-native';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { Header } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { useParams } from '@/routes/navigate';
import { useWayOut } from '@/routes/wayOut';
import { loginLine } from '@/screens/entertainment/alacarte/lines';
import { IconList } from '@/screens/entertainment/parts/AppRow';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { RECEIVED, WILL_NOTIFY } from '@/screens/entertainment/parts/texts';
import { backToEntertainment, backToHome } from '@/screens/entertainment/parts/waysOut';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { showRinggit } from '@/utils/price';
import { keyOf } from '@/utils/products/streamingApps';

/** Tells by which number the order of paid apps is known. */
export function TvappAlacarteStatus() {
  const params = useParams('TvappAlacarteStatus');
  useBackKey(backToHome);
  useWayOut({});

  return (
    <StreamingPage header={<Header caption="Submitted" hideIcon onHome={backToHome} />}>
      {() => (
        <>
          <RequestSubmitted heading="Request Submitted" texts={[RECEIVED, WILL_NOTIFY]}>
            <ReferenceCard refId={params.referenceNo} />
            <View>
              {params.alacarte.map((app) => (
                <IconList
                  key={keyOf(app)}
                  imagePath={app.ottIconPath}
                  title={app.ottName}
                  description={loginLine(app)}
                  description2={`Monthly Price: ${showRinggit(app.ottPrice)}`}
                />
              ))}
            </View>
          </RequestSubmitted>
          <BottomGradientButton
            title="BACK TO MY ENTERTAINMENT"
            onPress={() => dialogBoxList('OTT_ACTIVATION_TIPS', backToEntertainment)}
          />
        </>
      )}
    </StreamingPage>
  );
}
