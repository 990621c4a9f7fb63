import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { ComingSoon } from '@/screens/core/ComingSoon';
import { Home } from '@/screens/core/Home';
import { Profile } from '@/screens/profile/Profile';

const { Navigator, Screen } = createBottomTabNavigator();

export function Tab() {
  return (
    <Navigator screenOptions={{ headerShown: false }}>
      <Screen name="Home" component={Home} />
      <Screen name="Account" component={ComingSoon} />
      <Screen name="Support" component={ComingSoon} />
      <Screen name="Profile" component={Profile} />
    </Navigator>
  );
}
