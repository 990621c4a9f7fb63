/*
 * Draws one entry of the activity list as a card that can be pressed, with an arrow button laid
 * over its right side. Both lead to openActivity with the same entry and differ only in the word
 * that tells which of them was pressed. The small print comes from factsOf, which drops whatever
 * has no text, so a sparse entry gives a shorter card. Through memo a card is not drawn again
 * while its entry stays the same object.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { Row } from '@/components/base/Row';
import { Tag } from '@/components/base/Tag';
import { Text } from '@/components/base/Text';
import { ArrowButton } from '@/components/buttons/ArrowButton';
import { CardView } from '@/components/lists/CardView';
import { rowOf, tagColors } from '@/config/activity';
import { openActivity } from '@/screens/activity/openActivity';
import type { ActivityRecord } from '@/services/types/activity';
import { useAppDispatch } from '@/store/store';
import { asText } from '@/utils/text';

/**
 * For a status without a row in tagColors: the tag is still drawn, but in transparent colours.
 */
const unseen = { fill: 'transparent', color: 'transparent' };

/** What stands in small print. Of a smart device neither status nor dates are told. */
function factsOf({ category, status, referenceNumber, orderNumber, dateClosed, dateCreated }: ActivityRecord) {
  // The order of these keys is the order of the lines on the card. A date that is not to be told
  // becomes false, which asText has to turn into empty text.
  const facts = {
    'Reference No.': referenceNumber,
    'Order Number': orderNumber,
    'Date Completed': category !== 'ORDER' && status === 'Approved' && dateClosed,
    'Date Created': category !== 'ORDER' && dateCreated,
  };
  // An empty array adds nothing and a string adds one line, so a reference number R1 alone gives
  // just "Reference No.: R1". The labels differ, which keeps the lines unique as React keys.
  return Object.entries(facts).flatMap(([name, value]) => (asText(value) ? `${name}: ${value}` : []));
}

export const ActivityCard = memo(({ entry }: { entry: ActivityRecord }) => {
  const dispatch = useAppDispatch();
  const title = asText(entry.title);
  return (
    <View style={styles.place}>
      <CardView isStill onPress={() => void dispatch(openActivity(entry, 'card'))} style={styles.card}>
        <Row style={styles.caption}>
          <Text isBold numberOfLines={1} type={{ textSize: 'SmallDescription', textColor: 'grey' }} style={styles.text}>
            {asText(entry.subCategory)}
          </Text>
          {entry.category !== 'ORDER' && (
            <Tag {...(rowOf(tagColors, entry.status) ?? unseen)}>{asText(entry.status).toUpperCase()}</Tag>
          )}
        </Row>
        <Text isBold type={{ textSize: 'SubHeadline' }} style={styles.title}>
          {title}
        </Text>
        {factsOf(entry).map((fact) => (
          <Text key={fact} type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
            {fact}
          </Text>
        ))}
      </CardView>
      {/* Over the card, not in it: a button inside a button is out of a screen reader's reach. */}
      <View style={styles.arrow}>
        <ArrowButton label={`Open ${title}`} onPress={() => void dispatch(openActivity(entry, 'arrow'))} />
      </View>
    </View>
  );
});

/**
 * The arrow is positioned absolutely and takes no room of its own, so the title's right margin
 * leaves space for it.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: 15, marginVertical: 5 },
  card: { gap: 2, padding: 14, paddingRight: 9 },
  caption: { minHeight: 20, gap: 8 },
  text: { flexShrink: 1 },
  title: { marginTop: 10, marginBottom: 8, marginRight: 48 },
  arrow: { position: 'absolute', top: 37, right: 9 },
});
