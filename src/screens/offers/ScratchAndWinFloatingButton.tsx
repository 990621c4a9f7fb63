/*
 * Draws a round gift button and a small close button above it, both placed over the screen that
 * holds them. Pressing the gift goes through a connection check before the game opens, and closing
 * hides both until the next focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { AnimatableView } from '@/components/base/AnimatableView';
import { Illustration } from '@/components/base/pictures/Illustration';
import { IconButton } from '@/components/base/pictures/icons';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { scratchAndWin } from '@/config/offers/scratchAndWin';
import { appMetrics } from '@/platform/appMetrics';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

/** The window's height, divided by these, gives the distances from the top. */
const places = appMetrics.isIos ? { picture: 1.28, close: 1.3 } : { picture: 1.38, close: 1.4 };

/** Floats over a landing screen and opens the game. Once closed, it is back when that screen is. */
export function ScratchAndWinFloatingButton({ navFrom }: { navFrom?: string }) {
  // The larger divisor gives the smaller distance, so the close button sits a little higher. On
  // iOS with a height of 844, the picture starts at 844 / 1.28 = 659 and the close button at 844 /
  // 1.3 = 649.
  const { height } = useWindowDimensions();
  const { colors } = useTheme();
  const [isHidden, setIsHidden] = useState(false);
  // The callback must stay the same between renders. A new one each time would run the effect
  // again while the screen has focus, and the button would reappear as soon as it was closed.
  useFocusEffect(useCallback(() => setIsHidden(false), []));

  function openGame() {
    logEvent(scratchAndWin.gameOf(navFrom).event);
    navigate('ScratchAndWin', { navFrom });
  }

  // Has to stay below the hooks, which React needs to run in the same order on every render.
  if (isHidden) return null;
  const picture = (
    <View style={styles.disc}>
      <Illustration name="ionic:gift" size={70} />
    </View>
  );
  return (
    <>
      <Touchable
        aria-label="Scratch and win"
        onPress={() => void internetConnectionCheck(openGame)}
        style={[styles.floating, { top: height / places.picture, width: '20%' }]}
      >
        {appMetrics.isIos ? (
          <AnimatableView animation="pulse" duration={2000} isEndless>
            {picture}
          </AnimatableView>
        ) : (
          picture
        )}
      </Touchable>
      <View style={[styles.floating, { top: height / places.close }]}>
        <IconButton
          label="Close"
          glyph="ionic:close-circle"
          glyphSize={15}
          color={colors.personal}
          disc={17}
          discColor="white"
          onPress={() => setIsHidden(true)}
        />
      </View>
    </>
  );
}

/**
 * The radius of 35 is half the picture's size of 70, which makes the disc a circle.
 */
const styles = StyleSheet.create({
  floating: { position: 'absolute', right: 15, alignItems: 'center' },
  disc: { borderRadius: 35, backgroundColor: 'white', boxShadow: '0 2px 6px rgba(0, 0, 0, 0.3)' },
});
