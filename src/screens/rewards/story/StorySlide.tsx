/*
 * Draws one page of the report as layers: the picture fills the background, the texts that are not
 * empty share one panel, and the first entry of `buttonAttribute` becomes the call to action at
 * the bottom. The purpose of that action picks either a button that navigates inside the app or a
 * pair of faces that lead to the store page and to a support mail. The page's background colour
 * decides both the panel's fill and the colour of its texts.
 */
import { processColor, StyleSheet, View } from 'react-native';

import { HtmlText } from '@/components/base/HtmlText';
import { IconButton } from '@/components/base/pictures/icons';
import { Picture } from '@/components/base/pictures/Picture';
import { PillButton } from '@/components/buttons/PillButton';
import { settings } from '@/config/settings';
import { openAddress } from '@/platform/openAddress';
import { navigate } from '@/routes/navigate';
import { recordsOf } from '@/services/answers';
import type { ReportPage } from '@/services/types/rewards';
import { openOwnStorePage } from '@/store/core/deviceInfo.requests';
import { platformImage } from '@/utils/products/rewards';
import { asText } from '@/utils/text';

type Action = NonNullable<ReportPage['buttonAttribute']>[number];

/**
 * The template is encoded as a whole, so its line breaks travel as %0D%0A and the space in the
 * subject as %20. Left raw, a space or an & in a text could cut the mailto query short.
 */
function writeToSupport(): void {
  const body = ['Name:', 'zelvo Account Number/zelvo ID:', 'Message:'].join('\r\n');
  const query = `subject=${encodeURIComponent('dodirad app')}&body=${encodeURIComponent(body)}`;
  void openAddress(`mailto:${settings.supportMailbox}?${query}`);
}

/**
 * The -1 test has to come first: '-1' is neither empty nor '0', so the second branch would open a
 * details page for it. A missing id becomes NaN in `Number` and falls through to browsing, as '0'
 * does.
 */
function follow({ itemId, purpose }: Action): void {
  if (Number(itemId) === -1) navigate('RewardsScreen');
  else if (itemId && itemId !== '0') navigate('RewardsDetailsScreen', { paramFromWeb: itemId });
  else navigate('BrowseRewards', { typeName: purpose });
}

function CallToAction({ action }: { action: Action }) {
  if (action.purpose !== 'survey') {
    return (
      <PillButton
        buttonText={asText(action.label)}
        buttonColor="white"
        buttonTextColor="black"
        onPress={() => follow(action)}
      />
    );
  }
  // Both faces share one size and disc, so only the glyph, its colour and the target differ.
  const face = { glyphSize: 52, disc: 60, discColor: 'white' };
  return (
    <View style={styles.faces}>
      <IconButton {...face} label="Happy" glyph="ionic:happy" color="#1e9e55" onPress={() => void openOwnStorePage()} />
      <IconButton {...face} label="Sad" glyph="ionic:sad" color="#d93a2b" onPress={writeToSupport} />
    </View>
  );
}

/** The colours of the texts: black on a light ground, white on a dark one and on the bare picture. */
function coloursOn(ground: unknown) {
  // `processColor` turns a colour string into one number, alpha in the top byte. What is no
  // string, or no colour it can read, ends in white text without a panel fill.
  const argb = typeof ground === 'string' ? processColor(ground) : undefined;
  if (typeof argb !== 'number') return { text: { color: 'white' } };
  // The mask with 255 cuts out one byte at a time, so it does not matter whether the platform
  // gives the number with a sign. '#ffcc00' is 0xffffcc00 and yields 255, 255, 204, 0.
  const [alpha = 0, red = 0, green = 0, blue = 0] = [24, 16, 8, 0].map((shift) => (argb >>> shift) & 255);
  // '#ffcc00' weighs 76.5 + 120.36 + 0 = 196.86, above 150, so its text is black. A ground of at
  // most half opacity counts as dark whatever its hue, because the picture shows through.
  const isLight = alpha > 127 && red * 0.3 + green * 0.59 + blue * 0.11 > 150;
  return { text: { color: isLight ? 'black' : 'white' }, block: { backgroundColor: ground as string } };
}

/** One page of the report: a picture, up to three texts, and what it invites to. */
export function StorySlide({ slide }: { slide: ReportPage }) {
  // Only the first action is used; from an empty list `action` is undefined and its area is left
  // out.
  const [action] = recordsOf(slide.buttonAttribute);
  // Filtering the fixed list keeps the texts in the order of their positions, and the panel
  // disappears when none is filled.
  const texts = (['position1', 'position2', 'position3'] as const).filter((position) => slide[position]);
  const colours = coloursOn(slide.backgroundColor);
  return (
    <View style={styles.slide}>
      <Picture address={platformImage(slide.background) ?? ''} style={StyleSheet.absoluteFill} />
      {texts.length > 0 && (
        <View style={[styles.texts, colours.block]}>
          {texts.map((position) => (
            <HtmlText key={position} style={[styles.text, colours.text]}>
              {slide[position]}
            </HtmlText>
          ))}
        </View>
      )}
      {action && (
        <View style={styles.action}>
          <CallToAction action={action} />
        </View>
      )}
    </View>
  );
}

/**
 * `action` is placed absolutely, so the length of the texts does not move it from the bottom edge.
 */
const styles = StyleSheet.create({
  slide: { flex: 1, paddingTop: 150 },
  texts: { gap: 8, marginHorizontal: 20, padding: 16, borderRadius: 12 },
  text: { fontSize: 16, textAlign: 'center' },
  action: { position: 'absolute', left: 20, right: 20, bottom: 20 },
  faces: { flexDirection: 'row', justifyContent: 'center', gap: 40 },
});
