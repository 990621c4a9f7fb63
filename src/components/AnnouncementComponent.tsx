import { Glyph } from '@/components/Glyph';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { View } from '@/components/View';

interface Props {
  description: string;
  description2?: string;
  backgroundColor?: string;
  onPress?: () => void;
}

const ORANGE = '#FF6600';

/** A banner that tells something and, with somewhere to go, leads there. */
export function AnnouncementComponent({ description, description2, backgroundColor, onPress }: Props) {
  const texts = (
    <View style={{ flex: 1, gap: 10 }}>
      <Text type={{ textSize: 'Description' }}>{description}</Text>
      {description2 && <Text type={{ textSize: 'Description' }}>{description2}</Text>}
    </View>
  );
  return (
    <View
      type="Layout"
      style={[
        { marginHorizontal: 15, marginVertical: 10, padding: 10, borderRadius: 7 },
        backgroundColor !== undefined && { backgroundColor },
      ]}
    >
      {onPress ? (
        <Touchable onPress={onPress} style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
          <Glyph name="fa:exclamation-circle" size={15} color={ORANGE} />
          {texts}
          <Glyph name="fa:angle-right" size={15} color={ORANGE} />
        </Touchable>
      ) : (
        texts
      )}
    </View>
  );
}
