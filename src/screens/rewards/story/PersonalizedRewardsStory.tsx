import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { Container } from '@/components/page/Container';
import { LoadingActivityIndicator } from '@/components/page/states/LoadingActivityIndicator';
import { goBack } from '@/routes/navigate';
import { useLeaveEmpty } from '@/screens/rewards/reward/useLeaveEmpty';
import { StorySlide } from '@/screens/rewards/story/StorySlide';
import type { Slide } from '@/store/rewards/personalizedrewards';
import { useAppSelector } from '@/store/store';

const SLIDE_MS = 15_000;
const BAR_HEIGHT = 60;

function StoryBar({ current, count }: { current: number; count: number }) {
  const { colors } = useTheme();
  const period = useAppSelector((state) => state.persist.personalizedrewards.reportDateRange);
  const places = Array.from({ length: count }, (_, place) => place);
  return (
    <View style={styles.bar}>
      <View aria-hidden style={styles.segments}>
        {places.map((place) => (
          <View key={place} style={[styles.segment, place !== current && { opacity: 0.2 }]} />
        ))}
      </View>
      <View style={styles.titleRow}>
        <IconButton
          label="Back"
          glyph="fa:arrow-left"
          glyphSize={18}
          color={colors.personal}
          disc={35}
          discColor="white"
          onPress={goBack}
        />
        <View style={{ flex: 1 }}>
          <Text role="heading" isBold type={{ textSize: 'Heading', textColor: 'white' }} numberOfLines={1}>
            Your zelvo personalised report
          </Text>
          <Text type={{ textSize: 'SmallDescription', textColor: 'white' }} numberOfLines={1}>
            {period ?? 'Rewards'}
          </Text>
        </View>
      </View>
    </View>
  );
}

function Story({ slides }: { slides: Slide[] }) {
  const isFocused = useIsFocused();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [current, setCurrent] = useState(0);
  return (
    <View style={styles.story} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <CustomCarousel
        payload={slides}
        initialView={0}
        widthSize={width}
        isPaginationDot={false}
        autoplay={isFocused}
        autoplayMs={SLIDE_MS}
        doOnSwipeIndex={setCurrent}
        renderCard={(slide) => (
          <View aria-hidden={slide !== slides[current]} style={{ height, paddingTop: BAR_HEIGHT }}>
            <StorySlide slide={slide} />
          </View>
        )}
      />
      {slides.length > 1 && <StoryBar current={current} count={slides.length} />}
    </View>
  );
}

/** Plays the member's report, page by page. Whoever opens it has begun to load the pages. */
export function PersonalizedRewardsStory() {
  const pages = useAppSelector((state) => state.rewards.rewards.personalizedRewardsData);
  const load = useAppSelector((state) => state.rewards.rewards.reportPagesLoad);
  const slides = [...(pages ?? [])].sort((one, other) => one.bannerId - other.bannerId);
  useLeaveEmpty(slides.length === 0 && load !== 'loading', load === 'failed');

  return (
    <Container>
      {slides.length > 0 ? <Story key={slides.length} slides={slides} /> : <LoadingActivityIndicator size={30} />}
    </Container>
  );
}

const styles = StyleSheet.create({
  // Dark in both schemes: the bar lets it through, and its texts are white.
  story: { flex: 1, overflow: 'hidden', backgroundColor: '#1B1F24' },
  bar: { position: 'absolute', top: 0, left: 0, right: 0, height: BAR_HEIGHT, backgroundColor: '#00000080' },
  segments: { flexDirection: 'row', pointerEvents: 'none' },
  segment: { flex: 1, height: 5, margin: 3, borderRadius: 2.5, backgroundColor: 'white' },
  titleRow: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
});
