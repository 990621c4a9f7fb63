import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';

import { Glyph, type GlyphName } from '@/components/base/pictures/Glyph';
import { Text } from '@/components/base/Text';
import type { TimelineEvent, TimelineIcon } from '@/store/activity/timeline';

/** `share` is the glyph's part of the circle. */
const icons: Record<TimelineIcon, { name: GlyphName; color: string; share: number }> = {
  'icon-check': { name: 'fa:check', color: 'white', share: 0.6 },
  'icon-alert': { name: 'fa:exclamation', color: 'white', share: 0.7 },
  check_circle: { name: 'fa:check-circle', color: '#47BF3A', share: 1 },
  uncheck_circle: { name: 'fa:circle-o', color: '#BBBBBB', share: 1 },
  exclamation_circle: { name: 'fa:exclamation-circle', color: '#C92A35', share: 1 },
};

const TITLE_HEIGHT = 22;

function Circle({ event: { icon, circleColor }, size }: { event: TimelineEvent; size: number }) {
  const { name, color, share } = icons[icon];
  const disc = (across: number) => ({ width: across, height: across, borderRadius: across / 2 });
  const isDisc = share === 1;
  return (
    <View style={[styles.circle, disc(isDisc ? size + 4 : size), { backgroundColor: circleColor }]}>
      {/* The sign is cut out of such a glyph: it stays white on any halo. */}
      {isDisc && icon !== 'uncheck_circle' && <View style={[styles.sign, disc(size * 0.7)]} />}
      <Glyph name={name} size={size * share} color={color} />
    </View>
  );
}

interface Props {
  events: TimelineEvent[];
  circleSize?: number;
  /** An event's own colour and weight win over it. */
  titleStyle?: TextStyle;
  descriptionStyle?: TextStyle;
  /** A row's own content, under its date. */
  renderFoot?: (event: TimelineEvent, index: number) => ReactNode;
}

/** Events one below the other, their circles joined by a line. It has no margins and does not scroll. */
export const Timeline = ({ events, circleSize = 15, titleStyle, descriptionStyle, renderFoot }: Props) => (
  <View role="list">
    {events.map((event, index) => {
      const { title, description, createddate, lineColor, titleTextColor, isBold } = event;
      const isLast = index === events.length - 1;
      return (
        // biome-ignore lint/suspicious/noArrayIndexKey: events have no id, and a title may come twice
        <View key={index} role="listitem" style={styles.row}>
          <View style={styles.rail}>
            <View style={styles.circlePlace}>
              <Circle event={event} size={circleSize} />
            </View>
            {!isLast && <View style={[styles.line, { backgroundColor: lineColor }]} />}
          </View>
          <View style={[styles.detail, !isLast && styles.spaced]}>
            <Text
              isBold={isBold}
              type={{ textSize: 'SubHeadline' }}
              style={[
                styles.title,
                titleStyle,
                isBold && titleStyle?.fontFamily !== undefined && styles.bold,
                titleTextColor !== undefined && { color: titleTextColor },
              ]}
            >
              {title}
            </Text>
            {typeof description === 'string'
              ? description !== '' && (
                  <Text type={{ textSize: 'Description' }} style={descriptionStyle}>
                    {description}
                  </Text>
                )
              : description}
            {!!createddate && (
              <Text isBold type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
                {createddate}
              </Text>
            )}
            {renderFoot?.(event, index)}
          </View>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  rail: { width: 24, alignItems: 'center' },
  circlePlace: { height: TITLE_HEIGHT, justifyContent: 'center' },
  circle: { alignItems: 'center', justifyContent: 'center' },
  sign: { position: 'absolute', backgroundColor: 'white' },
  line: { flex: 1, width: 2 },
  detail: { flex: 1, gap: 4 },
  spaced: { paddingBottom: 24 },
  title: { lineHeight: TITLE_HEIGHT },
  bold: { fontFamily: 'Lato-Bold' },
});
