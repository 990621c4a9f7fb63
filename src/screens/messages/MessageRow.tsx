/*
 * Renders one inbox message that opens with a tap and uncovers a delete button with a swipe. Both
 * gestures end with a finger lifting over the same row, so a ref remembers whether the row has
 * been moved and the tap handler consults it. Opening marks the message as read and passes just
 * its id to the details page. Deleting dims and disables the row until the request has ended.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable from 'react-native-gesture-handler/ReanimatedSwipeable';

import { GlyphDisc } from '@/components/base/pictures/GlyphDisc';
import { Text } from '@/components/base/Text';
import { useTheme } from '@/components/base/useTheme';
import { Touchable } from '@/components/buttons/Touchable';
import { ASSETS } from '@/config/look/assets';
import { inks } from '@/config/look/colors';
import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';
import type { InboxMessage } from '@/store/messages/inbox';
import { deleteMessage, readMessage } from '@/store/messages/inbox.requests';
import { useAppDispatch } from '@/store/store';

/** A message in the list. Swept to the left, it can be deleted. */
export function MessageRow({ message }: { message: InboxMessage }) {
  const dispatch = useAppDispatch();
  const { colors, rule } = useTheme();
  const [isDeleting, setDeleting] = useState(false);
  const { campaignId, title, body, dateTime, isRead } = message;

  // A finger or mouse that moved the row lets go over it, and a tap moves it back: both are no wish to read.
  const isAside = useRef(false);

  const open = () => {
    if (isAside.current) return;
    // Marking as read is not awaited, so the details open without waiting for an answer.
    dispatch(readMessage(message));
    navigate('InboxDetails', { campaignId });
    logEvent('N01', { notificationName: title });
  };
  // After a successful deletion the row goes with its message. The reset matters when the deletion
  // fails: the row stays and must become pressable again.
  const remove = async () => {
    setDeleting(true);
    await dispatch(deleteMessage(message));
    setDeleting(false);
  };

  return (
    <Swipeable
      overshootRight={false}
      onSwipeableOpenStartDrag={() => {
        // Set when the drag starts, not when the row has finished opening, because the finger may
        // lift before that.
        isAside.current = true;
      }}
      onSwipeableClose={() => {
        // Cleared once the row is closed, so the tap that closes it is still ignored and the next
        // one opens the message.
        isAside.current = false;
      }}
      containerStyle={rule}
      renderRightActions={(_progress, _offset, row) => (
        <Touchable
          aria-label={`Delete: ${body}`}
          onPress={() => {
            // Closing first puts the row back in place, so a message that could not be deleted is
            // not left swiped aside with taps ignored.
            row.close();
            void remove();
          }}
          style={{ width: 100, alignItems: 'center', justifyContent: 'center' }}
        >
          <Text isBold type={{ textSize: 'Description', textColor: 'red' }}>
            DELETE
          </Text>
        </Touchable>
      )}
    >
      <Touchable
        disabled={isDeleting}
        onPress={open}
        style={{
          flexDirection: 'row',
          alignItems: 'center',
          gap: 14,
          paddingHorizontal: 20,
          paddingVertical: 16,
          backgroundColor: colors.backgroundColor2,
        }}
      >
        <Sign isRead={isRead} />
        <View style={{ flex: 1, gap: 4, opacity: isDeleting ? 0.4 : 1 }}>
          <Text type={{ textSize: 'Description' }} numberOfLines={2} style={{ lineHeight: 20 }}>
            {body}
          </Text>
          <Text type={{ textSize: 'SmallDescription', textColor: 'grey' }}>Posted on {dateTime}</Text>
        </View>
      </Touchable>
    </Swipeable>
  );
}

/** The picture of all messages, with a dot while one is unread. */
const Sign = ({ isRead }: Pick<InboxMessage, 'isRead'>) => (
  <View>
    <GlyphDisc name={ASSETS.notifications} />
    {!isRead && <View role="img" aria-label="Unread" style={styles.unread} />}
  </View>
);

/**
 * The dot lies over the corner of the picture without taking up space; a radius of 5 on a 10 by 10
 * box makes it round.
 */
const styles = StyleSheet.create({
  unread: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: inks.light.red,
  },
});
