import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TextLink } from '@/components/buttons/TextLink';
import { CardView } from '@/components/lists/CardView';
import { PageBody } from '@/components/page/PageBody';
import { settings } from '@/config/settings';
import { RewardsArtwork } from '@/screens/rewards/RewardsArtwork';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';
import { asText } from '@/utils/text';

/** For a customer who can't be a member yet. */
export function RewardsSoon({ redirectUrl }: { redirectUrl: string | null }) {
  const { userType } = useTheme();
  const target = asText(redirectUrl);
  return (
    <PageBody>
      <CardView style={styles.card}>
        {userType === 'business' ? (
          <Picture address={settings.businessRewardsPicture} style={styles.picture} />
        ) : (
          <RewardsArtwork style={styles.picture}>
            <Text isPrimaryBrand type={{ textSize: 'BigHeadline', textColor: 'white' }}>
              zelvo Rewards
            </Text>
            <Text type={{ textSize: 'SubHeadline', textColor: 'white' }}>Coming soon</Text>
          </RewardsArtwork>
        )}
        {target !== '' && (
          <View style={styles.link}>
            <TextLink onPress={() => void inAppBrowserService.open(target)}>More Info</TextLink>
          </View>
        )}
      </CardView>
    </PageBody>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  picture: { width: '100%', aspectRatio: 1 / 0.575 },
  link: { paddingVertical: 6 },
});
