import { NavigationContainer } from '@react-navigation/native';

import { navigationRef } from '@/navigation/routes';
import { Stack } from '@/navigation/Stack';

export function Content() {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack />
    </NavigationContainer>
  );
}
