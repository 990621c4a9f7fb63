import { useFonts } from 'expo-font';
import { Platform, StatusBar, useWindowDimensions } from 'react-native';

import { brandColors, Mark, WordMark } from '@/components/base/pictures/Logo';
import { View } from '@/components/base/View';
import { fonts } from '@/config/look/fonts';
import { Motion } from '@/platform/views/Motion';

/** How large the system's own splash shows the mark (app.json). */
const SYSTEM_SIZE = 160;

/** When a signal leaves the mark. */
const signalsMs = [270, 800, 1330];

// A browser draws a text again when its typeface arrives. A phone doesn't, so there the name waits for it.
const nameFont: Partial<typeof fonts> =
  Platform.OS === 'web' ? {} : { 'HKGroteskWide-Bold': fonts['HKGroteskWide-Bold'] };

/** Goes on from the system's own splash: the mark grows a little and sends out signals, then the name appears. */
export function Splashscreen() {
  const size = useWindowDimensions().width / 2;
  const [hasFont, fontError] = useFonts(nameFont);
  return (
    <View type="Splash">
      <StatusBar hidden />
      {signalsMs.map((delayMs) => (
        <Motion
          key={delayMs}
          from={{ opacity: 0.5, scale: 0.8 }}
          to={{ opacity: 0, scale: 3.2 }}
          delayMs={delayMs}
          durationMs={1670}
          style={{
            position: 'absolute',
            width: size * 0.54,
            height: size * 0.54,
            borderRadius: size * 0.27,
            borderWidth: 2,
            borderColor: brandColors.orange,
          }}
        />
      ))}
      <Motion from={{ scale: SYSTEM_SIZE / size }} to={{ scale: 1 }} durationMs={500}>
        <Mark size={size} />
      </Motion>
      <Motion
        from={{ opacity: 0, translateY: size * 0.6 }}
        to={{ translateY: size * 0.5 }}
        delayMs={1000}
        durationMs={830}
        style={{ position: 'absolute' }}
      >
        {(hasFont || fontError) && <WordMark fontSize={size / 5} />}
      </Motion>
    </View>
  );
}
