/*
 * Lets the customer pick one reason for the score from picture tiles that wrap into rows. A reason
 * is known by its description throughout: that is the key, the title, the value compared for the
 * selection and what `onChange` receives, so two reasons must not share one. The choice itself is
 * held by the caller.
 */
import { StyleSheet, View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Picture } from '@/components/base/pictures/Picture';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { FieldError } from '@/components/forms/FormField';
import type { AnswerProps } from '@/components/support/useSurveyAnswers';
import { isSecure } from '@/config/backEnd/origins';
import { ASSETS } from '@/config/look/assets';
import type { TnpsReason } from '@/services/api/ticketApi';

/**
 * These serve as glyph names. The words are sought in lower case and in the order of the table:
 * "Ease of use" gives `imgEasy`, "Design and ease" gives `imgDesign`, and "Network", which holds
 * none of them, falls back to `imgReliability`.
 */
const { imgDesign, imgEasy, imgOther, imgReliability } = ASSETS.tnps;

/** The first word that a reason holds gives it its glyph. */
const glyphs = [
  ['design', imgDesign],
  ['ease', imgEasy],
  ['others', imgOther],
] as const;

const glyphOf = (description: string) =>
  glyphs.find(([word]) => description.toLowerCase().includes(word))?.[1] ?? imgReliability;

/** Why the customer gave their score: one of the operator's reasons. */
export const ReasonTiles = ({
  reasons,
  value,
  onChange,
  isMissing,
}: AnswerProps<string> & { reasons: readonly TnpsReason[] }) => (
  <View style={{ gap: 4 }}>
    <View role="radiogroup" aria-label="Reason" style={styles.tiles}>
      {reasons.map(({ description, imageUrl }) => (
        <ImageSelectButton
          key={description}
          title={description}
          image={imageUrl}
          glyph={glyphOf(description)}
          isSelected={description === value}
          onPress={() => onChange(description)}
        />
      ))}
    </View>
    {isMissing && <FieldError>Please select a reason</FieldError>}
  </View>
);

interface TileProps {
  title: string;
  /** The address of its picture. */
  image?: string;
  /** Stands in for a picture that is missing or can't be had. */
  glyph: GlyphName;
  /**
   * Worked out by the parent from `value`; a tile keeps no selection of its own.
   */
  isSelected: boolean;
  onPress: () => void;
}

function ImageSelectButton({ title, image = '', glyph, isSelected, onPress }: TileProps) {
  const { colors, inks, accent, iconColor } = useTheme();
  return (
    <Touchable role="radio" aria-checked={isSelected} onPress={onPress} style={styles.tile}>
      <View style={[styles.frame, { borderColor: isSelected ? colors.personal : 'transparent' }]}>
        {isSecure(image) ? (
          <Picture address={image} glyph={glyph} style={styles.picture} />
        ) : (
          <View style={[styles.picture, { backgroundColor: `${accent}1f` }]}>
            <Glyph name={glyph} size={32} color={iconColor} />
          </View>
        )}
      </View>
      <Text
        type={{ textSize: 'SmallDescription' }}
        style={{ textAlign: 'center', color: isSelected ? inks.personal : inks.grey }}
      >
        {title}
      </Text>
    </Touchable>
  );
}

/**
 * On a row 320 wide a quarter is 80, so the tiles shrink to that. On one 400 wide they keep their
 * 90, and the four are centred with 20 to spare on each side.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 8 },
  // Four of them share a row on the narrowest phones too.
  tile: { width: 90, maxWidth: '25%', minHeight: 100, alignItems: 'center', gap: 4 },
  frame: { padding: 7, borderWidth: 1, borderRadius: 5 },
  picture: { width: 52, height: 52, borderRadius: 12, alignItems: 'center', justifyContent: 'center' },
});
