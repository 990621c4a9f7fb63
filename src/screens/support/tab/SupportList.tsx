import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { NormalSeparator } from '@/components/base/separators';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { type VideoItem, YoutubeSpecialContent } from '@/components/offers/YoutubeSpecialContent';
import { ASSETS } from '@/config/look/assets';
import { settings } from '@/config/settings';
import { QuestionList } from '@/screens/support/tab/QuestionList';
import { furtherAssistance, type SupportRow, tools, type Visitor } from '@/screens/support/tab/supportRows';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { useAppSelector } from '@/store/store';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

const { tipVideos } = settings;

const videos: VideoItem[] = [
  { VideoUrl: tipVideos.account, VideoDescription: 'Easy account management at your fingertips' },
  { VideoUrl: tipVideos.speed, VideoDescription: 'The correct way to check your internet speed' },
  { VideoUrl: tipVideos.fixora, VideoDescription: 'Self-troubleshoot connectivity issues with Fixora Self-Service' },
  { VideoUrl: tipVideos.promise, VideoDescription: "It's our zelvo promise" },
  {
    VideoUrl: tipVideos.connected,
    VideoDescription: 'We do more so that you can stay connected with what matters most',
  },
];

export const SupportList = () => (
  <>
    <Banner />
    <NormalSeparator header="Top 3 Popular Questions" />
    <QuestionList />
    <NormalSeparator header="Tips & Tricks Videos" />
    <CustomCarousel
      payload={videos}
      renderCard={(video) => <YoutubeSpecialContent data={video} noPostedDate customHorizontalMargin={6} />}
      widthSize={300}
      initialView={1}
      isPaginationDot={false}
      autoplay={false}
    />
    <NormalSeparator header="Tools" />
    <Rows rows={tools} />
    <NormalSeparator header="Further Assistance" />
    <Rows rows={furtherAssistance} />
  </>
);

function Banner() {
  const { strong, deep } = useTheme();
  return (
    <Touchable role="link" onPress={() => void inAppBrowserService.open(settings.troubleshootingPage)}>
      <LinearGradient colors={[deep, strong]} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={styles.banner}>
        <View style={[styles.words, { gap: 6 }]}>
          <Text isPrimaryBrand type={{ textSize: 'BigHeadline', textColor: 'white' }}>
            Internet trouble?
          </Text>
          <Text isBold type={{ textSize: 'Description', textColor: 'white' }}>
            Fix it yourself with Fixora
          </Text>
        </View>
        <GlyphDisc name={ASSETS.fixora} size={84} color="white" fill="#ffffff33" />
      </LinearGradient>
    </Touchable>
  );
}

function Rows({ rows }: { rows: readonly SupportRow[] }) {
  const { accent } = useTheme();
  const visitor: Visitor = {
    isSignedIn: useIsSignedIn(),
    isPersonal: useAppSelector(({ persist }) => persist.profile.userType === 'personal'),
    isHMS: useAppSelector(({ persist }) => persist.deviceInfo.isHMS === true),
  };
  return rows
    .filter(({ visible }) => visible?.(visitor) ?? true)
    .map(({ caption, icon, highlight, description, action }) => (
      <Touchable key={caption} onPress={() => void action(visitor)} style={styles.row}>
        <GlyphDisc name={icon} size={44} fill={`${accent}1f`} />
        <View style={styles.words}>
          <Text isBold type={{ textSize: 'SubHeadline2' }}>
            {caption}
          </Text>
          <Text type={{ textSize: 'Description2', textColor: 'darkGrey' }} style={{ lineHeight: 17 }}>
            {highlight && (
              <Text isBold type={{ textSize: 'Description2', textColor: 'userTypeColor' }}>
                {highlight}
              </Text>
            )}
            {description}
          </Text>
        </View>
      </Touchable>
    ));
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 140, padding: 20 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 15, paddingVertical: 10 },
  words: { flex: 1, gap: 2 },
});
