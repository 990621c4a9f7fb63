import { screen } from '@testing-library/react-native';

import { openScreen } from '@/testing/openScreen';

test('greets the customer by their nickname', async () => {
  await openScreen('Profile', { signedInAs: 'aina' });
  expect(await screen.findByText('Aina')).toBeTruthy();
});
