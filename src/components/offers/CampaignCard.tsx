import { View } from 'react-native';

import { Picture } from '@/components/base/pictures/Picture';
import { NormalSeparator } from '@/components/base/separators';
import { Touchable } from '@/components/buttons/Touchable';

interface Props {
  header: string;
  subHeader?: string;
  image: string;
  onPress: () => void;
}

/** A campaign's heading over its banner, which opens it. */
export const CampaignCard = ({ header, subHeader, image, onPress }: Props) => (
  <View>
    <NormalSeparator header={header} subHeader={subHeader} />
    <Touchable aria-label={header} onPress={onPress} style={{ marginHorizontal: 15 }}>
      <Picture address={image} style={{ height: 100, borderRadius: 10 }} />
    </Touchable>
  </View>
);
