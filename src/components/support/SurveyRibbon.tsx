/*
 * Draws a pressable strip with a caption and an arrow; where it leads is up to the caller's
 * `onPress`. The caption takes the spare width, which keeps the arrow at the right edge, and the
 * minimum height lets the strip grow with a longer text.
 */
import { RightArrow } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

/** A note across the page that leads somewhere. */
export function SurveyRibbon({ caption, onPress }: { caption: string; onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <Touchable
      onPress={onPress}
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: 10,
        minHeight: 44,
        padding: 12,
        borderRadius: 10,
        borderWidth: 0.5,
        borderColor: colors.tableLineColor,
        backgroundColor: colors.bgDescriptionCard,
      }}
    >
      <Text type={{ textSize: 'SmallDescription' }} style={{ flex: 1 }}>
        {caption}
      </Text>
      <RightArrow isEnable />
    </Touchable>
  );
}
