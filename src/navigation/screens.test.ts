import { waitFor } from '@testing-library/react-native';

import { navigate } from '@/routes/navigate';
import { openScreen } from '@/testing/openScreen';

const mockEvaluated: string[] = [];
const mockEvaluate = (name: string, path: string) => {
  mockEvaluated.push(name);
  return jest.requireActual(path);
};
jest.mock('@/screens/core/Tutorial', () => mockEvaluate('Tutorial', '@/screens/core/Tutorial'));
jest.mock('@/screens/identity/profile/About', () => mockEvaluate('About', '@/screens/identity/profile/About'));
jest.mock('@/screens/identity/profile/Profile', () => mockEvaluate('Profile', '@/screens/identity/profile/Profile'));

test('the module of a screen is evaluated when the screen is first opened', async () => {
  await openScreen('Home');
  expect(mockEvaluated).toEqual([]);
  navigate('About');
  await waitFor(() => expect(mockEvaluated).toEqual(['About']));
  navigate('Profile');
  await waitFor(() => expect(mockEvaluated).toEqual(['About', 'Profile']));
});
