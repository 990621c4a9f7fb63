import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { Text, type TextColor } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { asText } from '@/utils/text';

interface AppRowProps {
  imagePath?: string | null;
  title?: string;
}

interface Props extends AppRowProps {
  /** Stand under the title. */
  children: ReactNode;
  /** Its controls. */
  end?: ReactNode;
}

/** The row of a streaming app, wherever it is listed. */
export function AppRow({ imagePath, title, children, end }: Props) {
  const { rule } = useTheme();
  return (
    <View style={[styles.row, rule]}>
      <Picture address={imagePath ?? undefined} fit="contain" glyph="ionic:film-outline" style={styles.picture} />
      <View style={styles.middle}>
        {title ? (
          <Text isBold type={{ textSize: 'SubHeadline' }}>
            {title}
          </Text>
        ) : null}
        {children}
      </View>
      {end}
    </View>
  );
}

/** A small line of such a row; nothing without a text. */
export const AppLine = ({ children, color = 'grey' }: { children?: string; color?: TextColor }) =>
  asText(children).trim() ? (
    <Text type={{ textSize: 'Description2', textColor: color }} style={styles.line}>
      {children}
    </Text>
  ) : null;

export interface IconListProps extends AppRowProps {
  description?: string;
  description2?: string;
}

/** An app with up to two lines about it. */
export const IconList = ({ description, description2, ...row }: IconListProps & Pick<Props, 'end'>) => (
  <AppRow {...row}>
    <AppLine>{description}</AppLine>
    <AppLine>{description2}</AppLine>
  </AppRow>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12 },
  picture: { width: 60, height: 60, marginRight: 14, borderRadius: 12 },
  middle: { flex: 1, gap: 4 },
  line: { lineHeight: 18 },
});
