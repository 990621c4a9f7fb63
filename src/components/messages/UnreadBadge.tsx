import { View } from 'react-native';

import { Text } from '@/components/base/Text';
import { inks } from '@/config/look/colors';
import { unreadMessages } from '@/store/messages/inbox';
import { useAppSelector } from '@/store/store';

/** How many messages the customer has not read; nothing when there are none. */
export function UnreadBadge() {
  const unread = useAppSelector(unreadMessages);
  if (unread === 0) return null;
  return (
    <View
      role="img"
      aria-label={`${unread} unread`}
      style={{
        minWidth: 20,
        height: 20,
        paddingHorizontal: 4,
        borderRadius: 10,
        alignItems: 'center',
        justifyContent: 'center',
        backgroundColor: inks.light.red,
      }}
    >
      <Text isBold type={{ textSize: 'Reference', textColor: 'white' }}>
        {unread > 99 ? '99+' : unread}
      </Text>
    </View>
  );
}
