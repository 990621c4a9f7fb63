import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { openTelevision } from '@/screens/home/openService';
import { logEvent } from '@/store/analytics/firebase.requests';
import { useIsSignedIn } from '@/store/identity/useIsSignedIn';
import { type AppThunk, useAppDispatch, useAppSelector } from '@/store/store';

const openActivation = (): AppThunk => (_, getState) => {
  logEvent('CG25');
  openTelevision(getState().persist, { isTvAppsActivation: true });
};

/** Floats over Home while streaming apps of the customer wait for activation. Closed, it comes back with the next visit. */
export function StreamingActivationButton() {
  const dispatch = useAppDispatch();
  const { strong, deep, iconColor } = useTheme();
  const isSignedIn = useIsSignedIn();
  const isWaiting = useAppSelector((state) => state.tvApps.pendingActivateAccountList.length > 0);
  const [isClosed, setIsClosed] = useState(false);
  useFocusEffect(useCallback(() => setIsClosed(false), []));

  if (!isSignedIn || !isWaiting || isClosed) return null;
  return (
    <View style={styles.place}>
      <Touchable aria-label="Close" hitSlop={12} onPress={() => setIsClosed(true)} style={{ alignSelf: 'flex-end' }}>
        <Glyph name="ionic:close-circle" size={22} color={iconColor} />
      </Touchable>
      <Touchable aria-label="Activate your streaming apps" onPress={() => dispatch(openActivation())}>
        <LinearGradient colors={[strong, deep]} style={styles.button}>
          <Glyph name="ionic:play-circle" size={28} color="white" />
          <Text isBold maxFontSizeMultiplier={1.3} type={{ textSize: 'SmallDescription', textColor: 'white' }}>
            Activate
          </Text>
        </LinearGradient>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 8, bottom: 24, gap: 4 },
  button: {
    width: 78,
    height: 70,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    boxShadow: '0px 2px 8px #00000040',
  },
});
