import { View } from 'react-native';

import { Spinkit } from '@/components/base/Spinkit';
import { Text } from '@/components/base/Text';
import { CommonPage } from '@/components/page/states/CommonPage';

// What stands in the place of a part of a page.

export const Waiting = ({ height }: { height: number }) => (
  <View style={{ height, alignItems: 'center', justifyContent: 'center' }}>
    <Spinkit size={30} />
  </View>
);

export const NoRewards = () => <CommonPage pageType="isNoRewardsPickedForYou" />;

export const NothingListed = ({ children }: { children: string }) => (
  <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ padding: 30, textAlign: 'center' }}>
    {children}
  </Text>
);
