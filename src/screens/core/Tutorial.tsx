import { View } from 'react-native';

import { BottomActionButton } from '@/components/BottomActionButton';
import { SwiperImage } from '@/components/SwiperImage';
import { setTutorialFlag } from '@/store/persist/tutorial';
import { useAppDispatch } from '@/store/store';

/** What the app is good for, shown before the first start. */
export function Tutorial() {
  const dispatch = useAppDispatch();
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <SwiperImage />
      <BottomActionButton content="START HERE" onPress={() => dispatch(setTutorialFlag())} />
    </View>
  );
}
