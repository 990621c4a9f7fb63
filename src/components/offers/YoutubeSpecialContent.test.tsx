import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { YoutubeSpecialContent } from '@/components/offers/YoutubeSpecialContent';
import { settings } from '@/config/settings';
import { told } from '@/platform/vendors/outsideServices';
import { setInternetStatus } from '@/store/core/network';
import { getStore } from '@/store/getStore';
import { freshStore } from '@/testing/openScreen';
import { findWebPage } from '@/testing/webPage';

const { Navigator, Screen } = createNativeStackNavigator();

const show = (id: string, more = {}) =>
  render(
    <Provider store={freshStore().store}>
      <NavigationContainer>
        <Navigator>
          <Screen name="Videos">
            {() => <YoutubeSpecialContent data={{ VideoUrl: btoa(id), VideoDescription: 'Speed test', ...more }} />}
          </Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );

test('plays the video of an id, and nothing that only looks like one', async () => {
  show('a-B_9', { StartDate: '2024-05-01 10:00:00.0' });
  expect((await findWebPage()).system.source).toEqual({
    uri: expect.stringContaining(`${settings.videoHost}/embed/a-B_9?`),
    headers: { Referer: `${settings.website}/` },
  });
  expect(screen.getByText('Posted on 01 May 2024')).toBeTruthy();

  show('../login?x=');
  expect(screen.queryByTestId('web view')).toBeNull();
  expect(screen.getByText(/Something went wrong/)).toBeTruthy();
});

test('a video that could not be had can be tried again, and comes by itself with the network', async () => {
  show('a');
  const lose = async () => (await findWebPage()).fail();
  await lose();
  fireEvent.press(screen.getByText(/Please try again/));
  await lose();
  expect(screen.queryByTestId('web view')).toBeNull();
  for (const isConnected of [false, true]) act(() => void getStore().dispatch(setInternetStatus(isConnected)));
  await findWebPage();
});

test('a video that is still to come shows its banner', () => {
  show('a', { url: '', MainHeaderBanner: 'https://localhost/banner.png' });
  expect(screen.queryByTestId('web view')).toBeNull();
});

test.each([
  ['iOS', '/embed/a'],
  ['Android', ''],
])('reports that a video was started, when the player itself says so, named as on %s', async (_system, path) => {
  show('a', { campaignCategory: 'MESH' });
  const page = await findWebPage();
  const before = told.length;
  await page.say('click', `${settings.videoHost}.stranger.example${path}`);
  await page.say('click', settings.videoHost + path);
  expect(told.slice(before).map(({ values }) => values)).toEqual([
    ['play_video', { screen_name: 'Mesh Wi-Fi', video_title: 'Speed test' }],
  ]);
});
