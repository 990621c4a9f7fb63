import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { TextLink } from '@/components/buttons/TextLink';
import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';

/** The way to the same accounts when the app has none to show. */
export const WebsiteTip = () => (
  <View style={{ alignItems: 'center' }}>
    <Text type={{ textSize: 'Heading', textColor: 'grey' }} style={{ textAlign: 'center' }}>
      Tips: Alternatively, view your accounts via
    </Text>
    <TextLink onPress={() => void openAddress(`${settings.website}/personal`)}>{settings.websiteDomain}</TextLink>
  </View>
);
