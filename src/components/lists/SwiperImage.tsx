import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { LARGEST } from '@/components/base/Text';
import { useReflow } from '@/components/base/useReflow';
import { CustomCarousel } from '@/components/lists/CustomCarousel';
import { dense } from '@/platform/appMetrics';
import { logEvent } from '@/store/analytics/firebase.requests';

const ORANGE = '#eb7239';

interface Slide {
  caption: string;
  description: string;
  /** The main picture, then three small ones around it. */
  glyphs: [GlyphName, GlyphName, GlyphName, GlyphName];
}

const slides: Slide[] = [
  {
    caption: 'Manage Zelvo Accounts',
    description: 'Manage Zelvo accounts and pay your bills or for others,\nanytime, anywhere.',
    glyphs: ['ionic:wallet', 'ionic:card', 'ionic:people', 'ionic:checkmark-done'],
  },
  {
    caption: 'Get Zelvo services',
    description: 'Buy Zelvo service or add ons, directly from\nthe official online store.',
    glyphs: ['ionic:cart', 'ionic:tv', 'ionic:wifi', 'ionic:phone-portrait'],
  },
  {
    caption: 'Live Chat Support',
    description: 'Chat with Zelvo agent for support, 24x7.',
    glyphs: ['ionic:chatbubbles', 'ionic:time', 'ionic:headset', 'ionic:happy'],
  },
  {
    caption: 'Zelvo Rewards',
    description: 'Enroll, collect and redeem Zelvo Rewards points.',
    glyphs: ['ionic:gift', 'ionic:star', 'ionic:ticket', 'ionic:trophy'],
  },
];

const circle = (size: number) =>
  ({ position: 'absolute', width: size, height: size, borderRadius: size / 2, ...centred }) as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** Where the small pictures stand on the rings, from the middle, as shares of the width. */
const places = [
  [-0.3, -0.16],
  [0.2, -0.275],
  [0.25, 0.23],
] as const;

function Picture({ glyphs: [main, ...around], width }: Pick<Slide, 'glyphs'> & { width: number }) {
  return (
    <View aria-hidden style={{ height: '66%', ...centred }}>
      {[0.5, 0.68, 0.9].map((share) => (
        <View key={share} style={[circle(width * share), { borderWidth: 1, borderColor: '#ffffff2e' }]} />
      ))}
      <View style={[circle(width * 0.34), { backgroundColor: ORANGE }]}>
        <Glyph name={main} size={width * 0.17} color="white" />
      </View>
      {around.map((name, index) => {
        const [x, y] = places[index] as (typeof places)[number];
        const transform = [{ translateX: x * width }, { translateY: y * width }];
        return (
          <View key={name} style={[circle(width * 0.14), { backgroundColor: 'white', transform }]}>
            <Glyph name={name} size={width * 0.075} color="#143E8C" />
          </View>
        );
      })}
    </View>
  );
}

/** What the app is good for, in four pictures that turn by themselves until the last. */
export function SwiperImage() {
  const reflow = useReflow();
  const [{ width, height }, setSize] = useState({ width: 0, height: 0 });
  const [current, setCurrent] = useState(0);
  return (
    <View style={{ flex: 1 }} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <CustomCarousel
        payload={slides}
        initialView={0}
        widthSize={width}
        isEndless={false}
        isPaginationDot={false}
        doOnSwipeIndex={setCurrent}
        onSwipe={() => logEvent('MP12')}
        renderCard={({ caption, description, glyphs }) => (
          <LinearGradient colors={['#1C2237', '#143E8C']} style={{ height, overflow: 'hidden' }}>
            {width > 0 && <Picture glyphs={glyphs} width={width} />}
            <View style={[styles.words, { minHeight: height * dense(0.27, 0.22) }]}>
              <Text
                role="heading"
                maxFontSizeMultiplier={LARGEST}
                style={[styles.text, styles.caption, { minHeight: height * 0.07 }]}
              >
                {caption}
              </Text>
              <Text maxFontSizeMultiplier={LARGEST} style={[styles.text, styles.description]}>
                {reflow(description)}
              </Text>
            </View>
          </LinearGradient>
        )}
      />
      <View aria-hidden style={styles.dots}>
        {slides.map(({ caption }, index) => (
          <View key={caption} style={[styles.dot, index === current && { backgroundColor: ORANGE }]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // They begin about three quarters down the slide; a larger text that needs more room above the dots grows upwards.
  words: { position: 'absolute', left: 20, right: 20, bottom: 0, paddingBottom: 24 },
  text: { textAlign: 'center', color: 'white' },
  caption: { fontFamily: 'Lato-Bold', fontSize: dense(23, 25) },
  description: { fontFamily: 'Lato-Regular', fontSize: dense(14, 16), lineHeight: 21 },
  dots: { position: 'absolute', bottom: 12, width: '100%', flexDirection: 'row', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, borderWidth: 1, borderColor: ORANGE, marginHorizontal: 3 },
});
