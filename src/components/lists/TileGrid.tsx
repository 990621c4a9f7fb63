import { Children, type ReactNode } from 'react';
import { View } from 'react-native';

interface Props {
  /** How many tiles stand side by side. */
  columns?: 2 | 4;
  children: ReactNode;
}

/** Tiles in rows. All places of a row are as high as its highest tile: one that is to fill its place grows. */
export const TileGrid = ({ columns = 2, children }: Props) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 10 }}>
    {Children.map(children, (tile) => (
      <View style={{ width: `${100 / columns}%`, padding: 5 }}>{tile}</View>
    ))}
  </View>
);
