import { View } from 'react-native';

import { Text } from '@/components/base/Text';

interface Props {
  children: string;
  color: string;
  /** Without it the tag is only framed. */
  fill?: string;
}

/** A word on a small plate, beside others in a row. */
export const Tag = ({ children, color, fill }: Props) => (
  <View
    style={{
      alignSelf: 'flex-start',
      justifyContent: 'center',
      minHeight: 20,
      marginRight: 5,
      paddingHorizontal: 6,
      borderRadius: 4,
      borderWidth: fill ? 0 : 1,
      borderColor: color,
      backgroundColor: fill,
    }}
  >
    <Text type={{ textSize: fill ? 'Reference' : 'SmallLabel' }} isBold style={{ color }}>
      {children}
    </Text>
  </View>
);
