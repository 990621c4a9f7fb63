import { useState } from 'react';
import { Image, View } from 'react-native';

import { Glyph } from '@/components/Glyph';
import { useTheme } from '@/components/useTheme';

interface Props {
  address: string;
  size: number;
}

/** A round picture of the customer, and a silhouette for as long as there is none. */
export function Avatar({ address, size }: Props) {
  const { accent } = useTheme();
  const [shown, setShown] = useState<string>();
  const fill = { position: 'absolute', width: size, height: size } as const;
  return (
    <View
      style={{
        width: size,
        height: size,
        borderRadius: size / 2,
        overflow: 'hidden',
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: `${accent}1f`,
      }}
    >
      {shown !== address && <Glyph name="fa:user" size={size * 0.55} color={accent} />}
      <Image source={{ uri: address }} onLoad={() => setShown(address)} style={fill} />
    </View>
  );
}
