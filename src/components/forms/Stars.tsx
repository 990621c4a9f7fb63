import { View } from 'react-native';

import { Glyph } from '@/components/base/pictures/Glyph';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';

/** A rating from one to five. */
export function Stars({ rating, onChange }: { rating: number; onChange: (rating: number) => void }) {
  const { colors } = useTheme();
  return (
    <View role="radiogroup" aria-label="Rating" style={{ flexDirection: 'row', justifyContent: 'center' }}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Touchable
          key={star}
          role="radio"
          aria-label={`${star} of 5`}
          aria-checked={star === rating}
          onPress={() => onChange(star)}
          style={{ padding: 6 }}
        >
          <Glyph name={star <= rating ? 'fa:star' : 'fa:star-o'} size={36} color={colors.personal} />
        </Touchable>
      ))}
    </View>
  );
}
