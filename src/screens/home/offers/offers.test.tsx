import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { mobileServices } from '@/platform/vendors/mobileServices';
import { told } from '@/platform/vendors/outsideServices';
import { navigate } from '@/routes/navigate';
import { openBanner, openPromotion } from '@/screens/home/offers/openPromotion';
import type { EligibleOffer } from '@/store/offers/offer';
import { pressButton } from '@/testing/controls';
import { freshStore, openScreen } from '@/testing/openScreen';
import { here } from '@/testing/shown';
import { nowSeconds } from '@/utils/dates';

jest.mock('expo-web-browser', () => ({ ...jest.requireActual('expo-web-browser'), openBrowserAsync: jest.fn() }));

/** What analytics and the engagement service hear from now on, by the words that tell events apart. */
function listen() {
  told.length = 0;
  return () =>
    told
      .filter(({ call }) => call === 'logEvent' || call === 'trackEvent')
      .map(({ values: [name, details] }) => (details as { event_label?: string }).event_label ?? name);
}

const offerOf = (campaignCategory: string) =>
  ({
    campaignCategory,
    campaignName: 'May',
    campaignDetailTitle: `Take ${campaignCategory}`,
    campaignBannerurl: 'https://www.example.com/may.png',
    userBillingAccountNo: '10',
  }) as EligibleOffer;

const offered = (...categories: string[]) => ({
  greetings: { offer: { cacheTime: nowSeconds(), offerData: categories.map(offerOf) } },
});

const clicked = 'App Special For You - Clicked';

test.each([
  ['MESH', 'SpecialOffer', ['Tap_SpecialForYou_MESH', `${clicked} Home Mesh WiFi`]],
  ['ZPB', 'SpecialOffer', ['Tap_SpecialForYou_ZPB', `${clicked} Home Add On ZPB`]],
  ['ZPBRM0', 'SpecialOffer', []],
  ['SMARTDEVICE', 'SpecialOffer', ['Tap_SmartDevice', `${clicked} Home Smart Device`]],
  ['SMARTHOME', 'SpecialOffer', ['Tap_SpecialForYou_SMARTHOME', `${clicked} Smart Home Offer`]],
  ['5G', 'Account', []],
  ['CROSSCAMPAIGN', 'PlanDetails', ['Tap_SpecialForYou_ZM59']],
  ['OSTRADEVICEBUNDLE', 'PlanList', ['Tap_OSTRADEVICEBUNDLE']],
  ['constructor', 'Home', []],
])('a tap on an offer of the category %s opens %s', async (category, route, events) => {
  await openScreen('Home', { signedInAs: 'aina', saved: offered(category) });
  const heard = listen();
  await pressButton(`Take ${category}`);
  await waitFor(() => expect(here()).toBe(route));
  expect(heard()).toEqual(expect.arrayContaining(['Viewed App Screen', ...events]));
});

test('television is offered to those who own a fibre account, and nothing to a guest', async () => {
  const saved = offered('MESH', 'TV PACKS');
  const shown = () => screen.queryAllByText(/^Take /).map(({ props }) => props.children);
  await openScreen('Home', { signedInAs: 'aina', saved });
  await waitFor(() => expect(shown()).toEqual(['Take MESH', 'Take TV PACKS']));
  screen.unmount();
  await openScreen('Home', { signedInAs: 'ravi', saved });
  expect(shown()).toEqual(['Take MESH']);
  screen.unmount();
  await openScreen('Home', { saved });
  expect(shown()).toEqual([]);
});

const page = 'https://www.example.com/offer';

test.each([
  ['REWARD', page, 'RewardsScreen', []],
  ['OSTRAMOBILE', page, 'PlanDetails', []],
  ['', page, 'Home', [[page]]],
  ['NEW', page, 'Home', []],
  ['', 'javascript:steal()', 'Home', []],
])('a promotion of the category "%s" with the link %s leads to %s %j', async (category, link, route, opened) => {
  await openScreen('Home');
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  openPromotion({ header: '', body: '', period: null, image: { uri: '' }, code: '', category, link });
  await waitFor(() => expect(here()).toBe(route));
  expect(open.mock.calls).toEqual(opened);
});

test.each([
  [page, 'Home', [page]],
  ['FunAtZelvo', 'FunAtZelvo', []],
  ['PaymentStatusScreen', 'Home', []],
  ['javascript:steal()', 'Home', []],
])('a banner with the link %s leads to %s %j', async (link, route, opened) => {
  await openScreen('Home');
  const open = jest.mocked(openBrowserAsync).mockClear();
  openBanner({ image: '', link, date_start: '', date_end: '' });
  await waitFor(() => expect(here()).toBe(route));
  expect(open.mock.calls.map(([address]) => address)).toEqual(opened);
});

test('promotions are shown as soon as they come, those of television elsewhere', async () => {
  await openScreen('Home', { prepare: ({ answerLast }) => answerLast(endpoints.getCampaigns) });
  expect(await screen.findByText('Coffee is on us')).toBeTruthy();
  expect(screen.queryByText('The finals, live')).toBeNull();
});

test('promotions and banners are counted by their pictures, so not at all without one', () => {
  freshStore();
  const heard = listen();
  const tapBoth = (image: string) => {
    openPromotion({
      header: 'May',
      body: '',
      period: null,
      image: { uri: image },
      code: '',
      category: 'NEW',
      link: '',
    });
    openBanner({ image, link: 'Nowhere', date_start: '', date_end: '' });
  };
  tapBoth('');
  expect(heard()).toEqual([]);
  tapBoth('https://www.example.com/may.png');
  expect(heard()).toHaveLength(4);
});

test('the sign-up begins before the tap on its product is counted', async () => {
  await openScreen('Home');
  const heard = listen();
  await pressButton('Fibre Coverage');
  expect(heard().slice(0, 2)).toEqual(['TAP_FIBRE_BROADBAND', 'Quick Links - Fibre Coverage']);
});

test('a phone without the app for mobile customers gets its page in the store', async () => {
  await openScreen('Home');
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockRejectedValueOnce(new Error()).mockResolvedValue(true);
  const heard = listen();
  await pressButton(/^Connect with Zelvo Mobile/);
  await waitFor(() => expect(open).toHaveBeenCalledTimes(2));
  expect(open.mock.calls[1]?.[0]).toMatch(/^market:/);
  expect(heard()).toEqual(['GetMoreFromzelvo[Connect with Zelvo Mobile Postpaid App!]']);
});

test.each([
  ['aina', 'personal', 1, 0],
  ['maju', 'business', 0, 1],
] as const)('%s reads about mobile plans as a %s customer', async (signedInAs, userType, outside, inside) => {
  await openScreen('Home', { signedInAs, userType });
  const leave = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const read = jest.mocked(openBrowserAsync).mockClear();
  // A promotion further down has the same name.
  const [product] = await screen.findAllByRole('button', { name: 'ZEL5G Postpaid' });
  fireEvent.press(product as never);
  await waitFor(() => expect([leave, read].map(({ mock }) => mock.calls.length)).toEqual([outside, inside]));
});

test('a phone with Huawei services has a Wi-Fi map of its own, and none of the fibre coverage', async () => {
  jest.spyOn(mobileServices, 'hasHuawei').mockResolvedValueOnce(true);
  await openScreen('Home');
  expect(await screen.findByRole('button', { name: 'Zelvo Home' })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Fibre Coverage' })).toBeNull();
  await pressButton(/^wifi@Zelvo/);
  await waitFor(() => expect(here()).toBe('HmsMapWifi'));
});

test('the reminder of streaming apps can be closed, and comes back with the next visit', async () => {
  await openScreen('Home', { signedInAs: 'aina' });
  const name = 'Activate your streaming apps';
  await screen.findByRole('button', { name });
  await pressButton('Close');
  expect(screen.queryByRole('button', { name })).toBeNull();
  navigate('About');
  await waitFor(() => expect(here()).toBe('About'));
  navigate('Home');
  await pressButton(name);
  await waitFor(() => expect(here()).toBe('HomeServices'));
});
