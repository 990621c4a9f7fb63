import { StatusBar, View } from 'react-native';

import { BottomActionButton } from '@/components/buttons/BottomActionButton';
import { SwiperImage } from '@/components/lists/SwiperImage';
import { setTutorialFlag } from '@/store/core/tutorial';
import { useAppDispatch } from '@/store/store';

/** What the app is good for, shown before the first start. */
export function Tutorial() {
  const dispatch = useAppDispatch();
  return (
    <View style={{ flex: 1, backgroundColor: 'white' }}>
      <StatusBar barStyle="light-content" />
      <SwiperImage />
      <BottomActionButton content="START HERE" onPress={() => dispatch(setTutorialFlag())} />
    </View>
  );
}
