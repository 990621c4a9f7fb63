import { StyleSheet, View } from 'react-native';

import type { GlyphName } from '@/components/base/pictures/Glyph';
import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { SectionHeading } from '@/components/base/Section';
import { Skeleton } from '@/components/base/Skeleton';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import type { BroadbandUsage } from '@/services/api/internetUsageApi';

type Highlight = BroadbandUsage['latestUsageBreakdown'][number];

const pictures: Record<string, GlyphName> = {
  duration: 'ionic:time-outline',
  usage: 'ionic:flame-outline',
  downloads: 'ionic:cloud-download-outline',
  uploads: 'ionic:cloud-upload-outline',
};

interface Props {
  title?: string;
  /** Nothing while they are loading. */
  highlights?: Highlight[];
}

/** What was remarkable about the last month. */
export function UsageHighlights({ title, highlights }: Props) {
  const { colors, rule } = useTheme();
  const rows = highlights ?? [undefined, undefined, undefined, undefined];
  return (
    <View style={[styles.box, { backgroundColor: colors.backgroundColor2 }]}>
      {title && <SectionHeading style={{ paddingTop: 15 }}>{title}</SectionHeading>}
      {rows.map((highlight, place) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: highlights have no names
          key={place}
          style={[styles.row, place < rows.length - 1 && rule]}
        >
          {highlight ? <HighlightRow {...highlight} /> : <InternetHighlightSkeleton />}
        </View>
      ))}
    </View>
  );
}

const HighlightRow = ({ category, title, description }: Highlight) => (
  <>
    <GlyphDisc name={pictures[category]} size={45} color="white" fill="#fc444a" />
    <View style={{ flex: 1, gap: 2 }}>
      <Text isBold type={{ textSize: 'Description' }}>
        {title}
      </Text>
      <Text type={{ textSize: 'Description' }}>{description.mainDescription}</Text>
      <Text type={{ textSize: 'Description2', textColor: 'grey' }}>{description.subDescription}</Text>
    </View>
  </>
);

const InternetHighlightSkeleton = () => (
  <>
    <Skeleton variant="circle" width={45} height={45} />
    <View style={{ width: 200, gap: 5 }}>
      <Skeleton width="60%" height={15} />
      <Skeleton width="100%" height={15} />
      <Skeleton width="80%" height={15} />
    </View>
  </>
);

const styles = StyleSheet.create({
  box: { paddingHorizontal: 15, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingVertical: 14 },
});
