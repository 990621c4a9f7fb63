import { Image, View } from 'react-native';

import { CustomCarousel } from '@/components/CustomCarousel';
import { NormalSeparator } from '@/components/separators';
import { Touchable } from '@/components/Touchable';

interface Props {
  header: string;
  subHeader?: string;
  list: readonly { image: string; onPress: () => void }[];
}

/** A heading over pictures to swipe through, each of which opens something. */
export const CardSlider = ({ header, subHeader, list }: Props) => (
  <View style={{ marginBottom: 30 }}>
    <NormalSeparator header={header} subHeader={subHeader} />
    <CustomCarousel
      payload={list}
      initialView={1}
      widthSize={350}
      isPaginationDot={false}
      renderCard={({ image, onPress }) => (
        <Touchable aria-label={header} onPress={onPress} style={{ marginTop: 10, marginHorizontal: 2.5 }}>
          <Image source={{ uri: image }} resizeMode="cover" style={{ width: '100%', height: 100, borderRadius: 10 }} />
        </Touchable>
      )}
    />
  </View>
);
