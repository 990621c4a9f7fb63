import { StyleSheet, View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { RightArrow } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

interface Props {
  description: string;
  description2?: string;
  backgroundColor?: string;
  onPress?: () => void;
}

/** A notice across the page. One that leads somewhere shows so. */
export function AnnouncementComponent({ description, description2, backgroundColor, onPress }: Props) {
  const { colors, iconColor } = useTheme();
  const box = [styles.box, { backgroundColor: backgroundColor ?? colors.backgroundColor2 }];
  const texts = (
    <View style={styles.texts}>
      <Text type={{ textSize: 'Description' }}>{description}</Text>
      {description2 ? <Text type={{ textSize: 'Description' }}>{description2}</Text> : null}
    </View>
  );
  if (!onPress) return <View style={box}>{texts}</View>;
  return (
    <Touchable onPress={onPress} style={box}>
      <Glyph name="fa:exclamation-circle" size={15} color={iconColor} />
      {texts}
      <RightArrow isEnable />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 15,
    marginVertical: 10,
    padding: 10,
    borderRadius: 7,
  },
  texts: { flex: 1, gap: 10 },
});
