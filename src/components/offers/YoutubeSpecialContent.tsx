import { Image, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/base/Text';
import { useFailure } from '@/components/base/useFailure';
import { Touchable } from '@/components/buttons/Touchable';
import { CardView } from '@/components/lists/CardView';
import { WebPage } from '@/components/page/WebPage';
import { originOf } from '@/config/backEnd/origins';
import { settings } from '@/config/settings';
import { TealiumService } from '@/platform/vendors/tealiumService';
import { patterns, showDate } from '@/utils/dates';
import { decodeBase64 } from '@/utils/text';

export interface VideoItem {
  /** The id at the video service, in base64. */
  VideoUrl: string;
  VideoDescription: string;
  StartDate?: string;
  campaignCategory?: string;
  /** An empty text: there is no video yet, and the banner stands for it. */
  url?: string;
  MainHeaderBanner?: string;
}

const reportClicks =
  "document.body.addEventListener('click', () => window.ReactNativeWebView.postMessage('click')); true;";

/** The page of the player, or nothing for what is no id of a video. */
function playerOf(encodedId: string): string | undefined {
  let id = '';
  try {
    id = decodeBase64(encodedId);
  } catch {
    // No base64, no video.
  }
  if (!/^[\w-]+$/.test(id)) return undefined;
  return `${settings.videoHost}/embed/${id}?modestbranding=1&iv_load_policy=3&loop=1&playsinline=0&rel=0`;
}

const Failed = ({ onPress }: { onPress?: () => void }) => (
  <Touchable
    disabled={!onPress}
    onPress={onPress}
    style={[StyleSheet.absoluteFill, { alignItems: 'center', justifyContent: 'center' }]}
  >
    <Text type={{ textSize: 'Description', textColor: 'grey' }} style={{ textAlign: 'center' }}>
      {'Opps! Something went wrong!\nPlease try again'}
    </Text>
  </Touchable>
);

function Player({ data: { VideoUrl, VideoDescription, campaignCategory } }: { data: VideoItem }) {
  const address = playerOf(VideoUrl);
  const { hasFailed, fail, tryAgain } = useFailure(address);
  if (!address) return <Failed />;
  if (hasFailed) return <Failed onPress={tryAgain} />;
  const report = (_text: string, origin: string) => {
    if (origin !== originOf(settings.videoHost)) return;
    TealiumService.trackEvent('play_video', {
      screen_name: campaignCategory === 'MESH' ? 'Mesh Wi-Fi' : campaignCategory,
      video_title: VideoDescription,
    });
  };
  return (
    <>
      <WebPage
        // The service shows nothing to a page that does not say who embeds it.
        source={{ address, referrer: `${settings.website}/` }}
        isTrusted
        scrollEnabled={false}
        script={reportClicks}
        onMessage={report}
        onFailure={fail}
      />
      {/* Here a swipe moves the list of cards: the player would keep it to itself. */}
      <View style={{ position: 'absolute', top: 0, left: 0, right: 0, height: '45%' }} />
    </>
  );
}

interface Props {
  data: VideoItem;
  /** The video alone. */
  disableDescription?: boolean;
  customHorizontalMargin?: number;
  noPostedDate?: boolean;
}

/** A card with a video and what it is about. */
export function YoutubeSpecialContent({ data, disableDescription, customHorizontalMargin = 25, noPostedDate }: Props) {
  const { VideoDescription, StartDate, campaignCategory, url, MainHeaderBanner } = data;
  const postedOn = !noPostedDate && showDate(StartDate, patterns.date);
  const shape: ViewStyle | false = campaignCategory !== 'WeTV' && {
    height: disableDescription ? undefined : 250,
    borderRadius: 10,
    overflow: 'hidden',
  };
  return (
    <CardView style={[{ marginVertical: 10, marginHorizontal: customHorizontalMargin }, shape]}>
      <View style={{ height: 190 }}>
        {url === '' ? (
          <Image source={{ uri: MainHeaderBanner }} resizeMode="cover" style={{ width: '100%', height: '100%' }} />
        ) : (
          <Player data={data} />
        )}
      </View>
      {!disableDescription && (
        <View style={{ flexGrow: 1, justifyContent: 'center', paddingHorizontal: 12, paddingVertical: 6 }}>
          <Text isBold numberOfLines={2} type={{ textSize: 'Description2', textColor: 'darkGrey' }}>
            {VideoDescription}
          </Text>
          {postedOn && (
            <Text type={{ textSize: 'Reference', textColor: 'grey' }} style={{ marginTop: 2 }}>
              Posted on {postedOn}
            </Text>
          )}
        </View>
      )}
    </CardView>
  );
}
