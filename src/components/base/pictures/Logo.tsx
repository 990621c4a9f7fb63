import { View } from 'react-native';

import { Text } from '@/components/base/Text';

export const brandColors = { orange: '#FF6624', blue: '#1567FF' };

/** The app's mark: a "d" around the point from which a signal goes out. It has its bowl in the middle. */
export function Mark({ size }: { size: number }) {
  const unit = size / 100;
  const bar = { position: 'absolute', width: 12 * unit, borderRadius: 6 * unit } as const;
  return (
    <View role="img" aria-label="doDirad" style={{ width: size, height: size }}>
      <View
        style={{
          ...bar,
          left: 23 * unit,
          top: 23 * unit,
          width: 54 * unit,
          height: 54 * unit,
          borderRadius: 27 * unit,
          borderWidth: 12 * unit,
          borderColor: brandColors.orange,
        }}
      />
      <View style={{ ...bar, left: 44 * unit, top: 44 * unit, height: 12 * unit, backgroundColor: brandColors.blue }} />
      <View style={{ ...bar, left: 65 * unit, top: 0, height: 77 * unit, backgroundColor: brandColors.blue }} />
    </View>
  );
}

export const WordMark = ({ fontSize }: { fontSize: number }) => (
  <Text isPrimaryBrand style={{ fontSize, color: brandColors.orange }}>
    do
    <Text isPrimaryBrand style={{ fontSize, color: brandColors.blue }}>
      Dirad
    </Text>
  </Text>
);
