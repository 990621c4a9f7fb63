import { View } from 'react-native';

import { Line, type LineProps } from '@/components/lists/Line';

/** Rows that open documents, from edge to edge of a page. */
export const DocumentRows = ({ rows }: { rows: readonly LineProps[] }) => (
  <View>
    {rows.map((row) => (
      <Line key={row.title} {...row} />
    ))}
  </View>
);
