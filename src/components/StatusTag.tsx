/*
 * Turns a status text into a small coloured tag by looking it up in a table. Statuses without an
 * entry still get a tag, and an empty or absent one gets none.
 */
import { View } from 'react-native';

import { Text } from '@/components/Text';
import { useTheme } from '@/components/useTheme';
import type { ColorKey } from '@/config/colors';

interface Look {
  label?: string;
  color: ColorKey;
  /**
   * With a fill the tag has no border and another text size.
   */
  fill?: ColorKey;
}

const active: Look = { label: 'ACTIVE', color: 'activeStatusText' };
const terminated: Look = { label: 'TERMINATED', color: 'orangeColor' };

/** By the words of the back end, letter for letter. */
const looks: Record<string, Look> = {
  Active: active,
  Live: active,
  Verified: { label: 'VERIFIED', color: 'activeStatusText', fill: 'activeStatusBackground' },
  Suspended: { label: 'SUSPENDED', color: 'orangeColor' },
  Final: terminated,
  Terminated: terminated,
};

/** The state of an account, a service or a line in a small frame. */
export function StatusTag({ status }: { status?: string | null }) {
  const { colors } = useTheme();
  if (!status) return null;
  // The lookup minds capitals: 'Active' finds its entry, while 'active' isn't found and reads
  // ACTIVE in the alert colour. The label defaults to the status in capitals, so the fallback
  // needs only a colour.
  const { label = status.toUpperCase(), color, fill } = looks[status] ?? { color: 'alertStatusText' };
  return (
    <View
      style={{
        alignSelf: 'flex-start',
        justifyContent: 'center',
        height: 20,
        marginRight: 5,
        paddingHorizontal: 6,
        borderRadius: 4,
        borderWidth: fill ? 0 : 1,
        borderColor: colors[color],
        backgroundColor: fill && colors[fill],
      }}
    >
      <Text type={{ textSize: fill ? 'Reference' : 'SmallLabel' }} isBold style={{ color: colors[color] }}>
        {label}
      </Text>
    </View>
  );
}
