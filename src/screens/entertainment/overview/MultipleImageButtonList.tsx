import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { useTheme } from '@/components/base/useTheme';
import { BUTTON_WIDTH, SimpleButton } from '@/screens/entertainment/parts/SimpleButton';
import { keyOf, type StreamingAppOffer } from '@/utils/products/streamingApps';

interface Props {
  show: boolean;
  imageList: StreamingAppOffer[];
  labelButton?: string;
  onClickButton?: () => void;
  disabledButton?: boolean;
}

/** The icons of several apps, with one button for all of them. */
export function MultipleImageButtonList({ show, imageList, labelButton, onClickButton, disabledButton }: Props) {
  const { rule } = useTheme();
  if (!show) return null;
  const names = imageList.map(({ ottName }) => ottName).join(', ');
  return (
    <View style={[styles.row, rule]}>
      <View style={styles.grid}>
        {imageList.map((app) => (
          <View key={keyOf(app)} style={styles.cell}>
            <Picture address={app.ottIconPath ?? ''} glyph="ionic:film-outline" style={styles.icon} />
          </View>
        ))}
      </View>
      <View style={styles.end}>
        {labelButton && (
          <SimpleButton label={labelButton} subject={names} onClick={onClickButton} disabled={disabledButton} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingVertical: 10 },
  grid: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', marginLeft: -5 },
  cell: { width: '25%', padding: 5 },
  icon: { width: '100%', maxWidth: 60, aspectRatio: 1, borderRadius: 12 },
  end: { width: BUTTON_WIDTH, marginLeft: 8 },
});
