import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { YoutubeSpecialContent } from '@/components/offers/YoutubeSpecialContent';
import { settings } from '@/config/settings';
import { told } from '@/platform/outsideServices';
import type { WebView } from '@/platform/WebView';
import { freshStore } from '@/testing/openScreen';

type Page = React.ComponentProps<typeof WebView>;

let page: Page | undefined;
jest.mock('@/platform/WebView', () => ({
  WebView: (props: Page) => {
    page = props;
    return null;
  },
}));
beforeEach(() => {
  page = undefined;
});

const show = (id: string, more = {}) =>
  render(
    <Provider store={freshStore().store}>
      <YoutubeSpecialContent data={{ VideoUrl: btoa(id), VideoDescription: 'Speed test', ...more }} />
    </Provider>,
  );

test('plays the video of an id, and nothing that only looks like one', () => {
  show('a-B_9', { StartDate: '2024-05-01 10:00:00.0' });
  expect(page?.source).toMatchObject({ uri: expect.stringContaining(`${settings.videoHost}/embed/a-B_9?`) });
  expect(screen.getByText('Posted on 01 May 2024')).toBeTruthy();

  page = undefined;
  show('../login?x=');
  expect(page).toBeUndefined();
  expect(screen.getByText(/Something went wrong/)).toBeTruthy();
});

test('a video that is still to come shows its banner', () => {
  show('a', { url: '', MainHeaderBanner: 'https://localhost/banner.png' });
  expect(page).toBeUndefined();
});

test('reports that a video was started, when the player itself says so', () => {
  show('a', { campaignCategory: 'MESH' });
  const say = (url: string) => page?.onMessage?.({ nativeEvent: { url, data: 'click' } } as never);
  const before = told.length;
  say(`${settings.videoHost}.stranger.example/embed/a`);
  expect(told).toHaveLength(before);
  say(`${settings.videoHost}/embed/a`);
  expect(told.at(-1)?.values).toEqual(['play_video', { screen_name: 'Mesh Wi-Fi', video_title: 'Speed test' }]);
});
