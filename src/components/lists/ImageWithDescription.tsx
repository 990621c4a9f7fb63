import { Image, View } from 'react-native';

import { Text } from '@/components/base/Text';

interface DescribedImage {
  /** The address of a picture. */
  icon: string;
  title: string;
  desc?: string[];
  contents?: string[];
}

/** A feature of a plan: its icon, its title and a line for each thing to say about it. */
export const ImageWithDescription = ({ item: { icon, title, desc = [], contents = [] } }: { item: DescribedImage }) => (
  <View style={{ flexDirection: 'row', gap: 15, paddingVertical: 10, paddingHorizontal: 15 }}>
    <Image source={{ uri: icon }} resizeMode="cover" style={{ width: 50, height: 50 }} />
    <View style={{ flex: 1, justifyContent: 'center', gap: 3 }}>
      <Text type={{ textSize: 'Description' }}>{title}</Text>
      {[...desc, ...contents].map((line) => (
        <Text key={line} type={{ textSize: 'SmallDescription', textColor: 'grey' }}>
          {line}
        </Text>
      ))}
    </View>
  </View>
);
