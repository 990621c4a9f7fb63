import { ArrowRight } from '@/components/base/pictures/icons';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { TouchableListItem } from '@/components/lists/TouchableListItem';

/** An address in a list to choose from. */
export function PlaceRow({ children, onPress }: { children: string; onPress: () => void }) {
  const { iconColor } = useTheme();
  return (
    <TouchableListItem isRow onPress={onPress} style={{ gap: 12, paddingVertical: 14 }}>
      <Text type={{ textSize: 'Description' }} style={{ flex: 1 }}>
        {children}
      </Text>
      <ArrowRight size={24} color={iconColor} />
    </TouchableListItem>
  );
}
