import { useIsFocused } from '@react-navigation/native';
import { useWindowDimensions, View } from 'react-native';
import { Picture } from '@/components/base/pictures/Picture';
import { NormalSeparator } from '@/components/base/separators';
import { Touchable } from '@/components/buttons/Touchable';
import { CustomCarousel } from '@/components/lists/CustomCarousel';

interface BannersProps {
  /** What they are about: the pictures can't be read out. */
  label: string;
  list: readonly { image: string; onPress: () => void }[];
}

/** Pictures to swipe through, each of which opens something. They are as wide as the headings of a page. */
export function Banners({ label, list }: BannersProps) {
  const { width } = useWindowDimensions();
  return (
    <View style={{ marginBottom: 5 }}>
      <CustomCarousel
        payload={list.map((banner, index) => ({ ...banner, place: index + 1 }))}
        initialView={1}
        // Under the next screen nobody sees them turn.
        autoplay={useIsFocused()}
        widthSize={Math.min(width - 25, 405)}
        isPaginationDot={false}
        renderCard={({ image, onPress, place }) => (
          <Touchable
            aria-label={list.length > 1 ? `${label}, ${place} of ${list.length}` : label}
            onPress={onPress}
            style={{ marginHorizontal: 2.5 }}
          >
            <Picture address={image} style={{ height: 100, borderRadius: 10 }} />
          </Touchable>
        )}
      />
    </View>
  );
}

interface Props {
  header: string;
  subHeader?: string;
  list: BannersProps['list'];
}

/** A heading over such pictures. */
export const CardSlider = ({ header, subHeader, list }: Props) => (
  <View>
    <NormalSeparator header={header} subHeader={subHeader} />
    <Banners label={header} list={list} />
  </View>
);
