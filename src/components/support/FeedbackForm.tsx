/*
 * Asks whether the customer enjoys the app, and turns the answer into a store rating or a mail. A
 * face on the card calls `openSheet`, which dispatches the sheet of that mood; the `ModalBottom`
 * inside the card is its host, and the button of the sheet runs the mood's `act`. The card's own
 * state is just whether it is shown. Gaining focus shows it again, and losing focus closes the
 * sheet.
 */
import { useFocusEffect } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { Close, IconButton } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { ModalBottom } from '@/components/overlays/ModalBottom';
import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { openStore } from '@/platform/openStore';
import { checkMobileServices } from '@/store/core/deviceInfo.requests';
import { closeModalBottomDispatch, showModalBottomDispatch } from '@/store/ui/app.dispatchers';

/**
 * Appended to the address as it stands, so it is percent-encoded already: `%20` is a space and
 * `%0A` a line break. New wording needs the same, as a bare `&` would end the body.
 */
const MAIL_QUERY = 'subject=myzelvo%20app&body=Name:%0Azelvo%20Account%20Number/zelvo%20ID:%0AMessage:';

interface Mood {
  name: string;
  face: GlyphName;
  picture: GlyphName;
  /**
   * Fills the top of the sheet from `strong` to `deep`; without it that part is a flat tint.
   */
  hasGradient?: boolean;
  heading: string;
  text: string;
  button: string;
  /**
   * Runs on the button of the sheet. It may return a promise, but nothing waits for it.
   */
  act: () => unknown;
}

/**
 * The order here is the order of the faces on the card. `name` is both the React key and the label
 * for screen readers, so it has to be unique.
 */
const moods: Mood[] = [
  {
    name: 'Happy',
    face: 'feather:smile',
    picture: 'ionic:star',
    hasGradient: true,
    heading: 'Rating and reviews',
    text: 'If you are enjoying myzelvo, please rate us.',
    button: 'RATE APP',
    // A phone that does not say whose services it has gets Google's store.
    act: async () => openStore(settings.stores, (await checkMobileServices())?.isHMS ?? false),
  },
  {
    name: 'Sad',
    face: 'feather:frown',
    picture: 'ionic:mail-open-outline',
    heading: 'Having troubles?',
    text: 'Kindly reach out to us.',
    button: 'SUBMIT FEEDBACK',
    act: () => openAddress(`mailto:${settings.supportMailbox}?${MAIL_QUERY}`),
  },
];

/**
 * A gradient takes at least two colours, so the flat variant names the tint twice.
 */
function MoodSheet({ picture, hasGradient, heading, text }: Mood) {
  const { strong, deep, tint, colors } = useTheme();
  return (
    <>
      <LinearGradient colors={hasGradient ? [strong, deep] : [tint, tint]} style={styles.upper}>
        <GlyphDisc name={picture} size={96} fill={colors.backgroundColor2} />
        <View style={styles.closeSheet}>
          <Close onPress={closeModalBottomDispatch} />
        </View>
      </LinearGradient>
      <View style={styles.lower}>
        <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
          {heading}
        </Text>
        <Text type={{ textSize: 'SubHeadline' }} style={styles.centred}>
          {text}
        </Text>
      </View>
    </>
  );
}

/**
 * The title and the action of the button travel beside the body, not inside it. Running the action
 * does not close the sheet; "Close" does, or leaving the page.
 */
const openSheet = (mood: Mood) =>
  showModalBottomDispatch({
    body: <MoodSheet {...mood} />,
    enableBottomActionButton: true,
    titleBottomActionButton: mood.button,
    onPressBottomActionButton: () => void mood.act(),
  });

/**
 * Asks for an opinion of the app on the last page of an order or a payment, above its button. It brings the host of its
 * two sheets along.
 */
export function FeedbackForm() {
  // Appending `1f` to the accent makes it about 12% opaque (31 of 255), which works only while the
  // accent is a six-digit hex colour.
  const { colors, inks, accent } = useTheme();
  const [isShown, setShown] = useState(true);

  // The empty dependency list keeps the callback the same between renders. A new function on each
  // render would run the cleanup and the effect again while the page has focus: a dismissal would
  // be undone at once, and an open sheet closed.
  useFocusEffect(
    useCallback(() => {
      setShown(true);
      // A link, a message or a sign-out may take the page away: the sheet must not wait for the next one.
      return closeModalBottomDispatch;
    }, []),
  );

  // Has to stay below the hooks, which must run in the same order on every render. The component
  // remains mounted while it returns null, so the focus effect can still bring the card back.
  if (!isShown) return null;
  return (
    <View style={[styles.card, { backgroundColor: colors.feedbackBackground, borderColor: colors.cardBorderColor }]}>
      <Text role="heading" isBold type={{ textSize: 'Headline' }} style={styles.centred}>
        Enjoying the app?
      </Text>
      <Text isBold type={{ textSize: 'Description', textColor: 'darkGrey' }} style={styles.centred}>
        Leave us a feedback!
      </Text>
      <View style={styles.faces}>
        {moods.map((mood) => (
          <Touchable key={mood.name} aria-label={mood.name} onPress={() => openSheet(mood)}>
            <GlyphDisc name={mood.face} size={48} fill={`${accent}1f`} />
          </Touchable>
        ))}
      </View>
      <View style={styles.closeCard}>
        <IconButton
          label="Dismiss"
          glyph="fa:times"
          glyphSize={12}
          color={inks.grey}
          disc={32}
          discColor="transparent"
          onPress={() => setShown(false)}
        />
      </View>
      <ModalBottom />
    </View>
  );
}

/**
 * Both close buttons are positioned absolutely, so they do not push the centred content aside.
 */
const styles = StyleSheet.create({
  card: { gap: 2, marginHorizontal: 20, marginVertical: 10, padding: 12, borderWidth: 0.5, borderRadius: 10 },
  centred: { textAlign: 'center' },
  faces: { flexDirection: 'row', justifyContent: 'center', gap: 28, marginTop: 8 },
  closeCard: { position: 'absolute', top: 2, right: 2 },
  upper: { alignSelf: 'stretch', height: '56%', alignItems: 'center', justifyContent: 'center' },
  closeSheet: { position: 'absolute', top: 16, right: 16 },
  lower: { flex: 1, justifyContent: 'center', gap: 8, paddingHorizontal: 20 },
});
