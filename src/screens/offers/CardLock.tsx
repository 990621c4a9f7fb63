/*
 * Draws a card with a blurred picture under a lock, a title and a button that starts the sign-in.
 * The card holds no state and does not check who is looking, so whoever places it decides when it
 * is shown. The sign-in is dispatched inside internetConnectionCheck and so depends on that check
 * calling back.
 */
import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { ImageBackground } from '@/components/base/pictures/ImageBackground';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { PillButton } from '@/components/buttons/PillButton';
import { CardView } from '@/components/lists/CardView';
import { darkBand } from '@/config/look/colors';
import { loginAction } from '@/store/identity/profile.signIn';
import { useAppDispatch } from '@/store/store';
import { internetConnectionCheck } from '@/store/ui/dialogBoxList';

/** Lets a guest guess at what customers see, and sign in for it. */
export function CardLock({ image, title, action }: { image: string; title: string; action: string }) {
  const dispatch = useAppDispatch();
  // Comes from the theme and is handed on to loginAction, so the sign-in starts with the user type
  // the app is showing at that moment.
  const { userType } = useTheme();
  return (
    <CardView style={{ marginTop: 20, marginHorizontal: 15, overflow: 'hidden' }}>
      <ImageBackground source={{ uri: image }} blurRadius={12} style={styles.picture}>
        <Glyph name="ionic:lock-closed" size={44} color="white" />
      </ImageBackground>
      <View style={{ alignItems: 'center', gap: 10, padding: 15 }}>
        <Text isBold numberOfLines={2} type={{ textSize: 'SubHeadline' }} style={{ textAlign: 'center' }}>
          {title}
        </Text>
        <PillButton
          buttonText={action}
          onPress={() => void internetConnectionCheck(() => dispatch(loginAction('', userType)))}
        />
      </View>
    </CardView>
  );
}

/**
 * The dark background fills the frame until the picture has loaded, which keeps the white lock
 * visible.
 */
const styles = StyleSheet.create({
  picture: { height: 150, alignItems: 'center', justifyContent: 'center', backgroundColor: darkBand.bgColor },
});
