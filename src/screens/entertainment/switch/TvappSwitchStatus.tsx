import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { BottomGradientButton } from '@/components/buttons/BottomGradientButton';
import { StatusHeader } from '@/components/page/Header';
import { ReferenceCard, RequestSubmitted } from '@/components/page/RequestSubmitted';
import { useBackKey } from '@/routes/backKey';
import { useParams } from '@/routes/navigate';
import { IconList } from '@/screens/entertainment/parts/AppRow';
import { StreamingPage } from '@/screens/entertainment/parts/StreamingPage';
import { dateLine, WILL_NOTIFY } from '@/screens/entertainment/parts/texts';
import { backToHome } from '@/screens/entertainment/parts/waysOut';
import { OldApp } from '@/screens/entertainment/switch/OldApp';
import { loginIdOf, type Subscriber } from '@/store/entertainment/subscriber';

const WILL_MAIL = 'Email status activation switch app will be sent your email address for your further action.';

const Side = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <Text role="heading" isBold type={{ textSize: 'Title' }}>
      {title}
    </Text>
    {children}
  </View>
);

function Confirmation({ subscriber }: { subscriber: Subscriber }) {
  const { referenceNo, oldApp, newApp } = useParams('TvappSwitchStatus');
  return (
    <>
      <RequestSubmitted
        heading="Thank you for your request to switch."
        texts={[oldApp.swapMode === 'Switch' ? WILL_MAIL : WILL_NOTIFY]}
      >
        <ReferenceCard refId={referenceNo} />
        <Side title="Switch from:">
          <OldApp app={oldApp} description={`Login ID: ${oldApp.ottUserId || loginIdOf(oldApp, subscriber)}`} />
        </Side>
        <Side title="Switch to:">
          <IconList
            imagePath={newApp.ottIconPath}
            title={newApp.ottName}
            description={`Login ID: ${newApp.ottUserId}`}
            description2={dateLine('Start Date: ', oldApp.swapOttStartDate)}
          />
        </Side>
        <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={{ textAlign: 'center' }}>
          You may track your activation status at My Entertainment Page.
        </Text>
      </RequestSubmitted>
      <BottomGradientButton title="BACK TO HOME" onPress={backToHome} />
    </>
  );
}

/** Tells by which number a switch is known, and when it takes place. */
export function TvappSwitchStatus() {
  useBackKey(backToHome);
  return (
    <StreamingPage header={<StatusHeader caption="Switch Confirmation" />}>
      {(subscriber) => <Confirmation subscriber={subscriber} />}
    </StreamingPage>
  );
}
