import { View } from 'react-native';

import { Touchable } from '@/components/buttons/Touchable';
import { RadioButton } from '@/components/forms/RadioButton';
import { IconList, type IconListProps } from '@/screens/entertainment/parts/AppRow';

interface Props extends IconListProps {
  selected: boolean;
  onClickButton: () => void;
}

/** An app among others of which one is chosen. */
export const IconRadiButtonList = ({ selected, onClickButton, ...row }: Props) => (
  <Touchable role="radio" aria-checked={selected} onPress={onClickButton}>
    <IconList
      {...row}
      end={
        <View style={{ marginLeft: 8 }}>
          <RadioButton dot isSelected={selected} />
        </View>
      }
    />
  </Touchable>
);
