import { createNativeStackNavigator } from '@react-navigation/native-stack';

import { screenLayout } from '@/navigation/screenLayout';
import { screens } from '@/navigation/screens';
import { Tab } from '@/navigation/Tab';

const { Navigator, Screen } = createNativeStackNavigator();

/** Every screen of the app, side by side in one stack; the bottom tabs are its first. */
export function Stack() {
  return (
    <Navigator
      screenLayout={screenLayout}
      // iPhones go back by a swipe from the edge alone: anywhere else it would take the swipes of tabs and carousels.
      screenOptions={{ headerShown: false, fullScreenGestureEnabled: false }}
    >
      <Screen name="Tab" component={Tab} />
      {Object.entries(screens).map(([name, getComponent]) => (
        <Screen key={name} name={name} getComponent={getComponent} options={{ gestureEnabled: name !== 'Survey' }} />
      ))}
    </Navigator>
  );
}
