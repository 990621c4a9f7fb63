import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Linking, Platform, Text } from 'react-native';
import { Provider } from 'react-redux';

import { WebPage } from '@/components/page/WebPage';
import { goBack, navigate, navigationRef } from '@/routes/navigate';
import { setAppState } from '@/store/ui/app.dispatchers';
import { freshStore } from '@/testing/openScreen';
import { settle } from '@/testing/time';
import { findWebPage } from '@/testing/webPage';
import appJson from '../../../app.json';

const { Navigator, Screen } = createNativeStackNavigator();
const START = 'https://gateway.example/pay';

const show = (props: Partial<ComponentProps<typeof WebPage>>) =>
  render(
    <Provider store={freshStore().store}>
      <NavigationContainer ref={navigationRef}>
        <Navigator>
          <Screen name="Page">{() => <WebPage source={{ address: START }} {...props} />}</Screen>
          <Screen name="Inbox">{() => null}</Screen>
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );

afterEach(() => jest.restoreAllMocks());

test('spins until the first page is there, and tells each address once', async () => {
  const [onAddress, onLoad] = [jest.fn(), jest.fn()];
  show({ onAddress, onLoad });
  const page = await findWebPage();
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  expect(page.system.onMessage).toBeUndefined();

  await page.open(START, 'Pay');
  await page.open(`${START}/done`);
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(onAddress.mock.calls).toEqual([[START], [`${START}/done`]]);
  expect(onLoad).toHaveBeenCalledWith({ address: START, title: 'Pay' });
});

test('a page that fails, and one that is not secure, are failures without a spinner', async () => {
  const onFailure = jest.fn();
  show({ onFailure });
  await (await findWebPage()).fail('Not available');
  expect(screen.queryByLabelText('Loading')).toBeNull();

  show({ source: { address: 'http://gateway.example' }, onFailure, failed: <Text>Sorry</Text> });
  expect(screen.getByText('Sorry')).toBeTruthy();
  expect(screen.queryByTestId('web view')).toBeNull();
  expect(screen.queryByLabelText('Loading')).toBeNull();
  expect(onFailure.mock.calls).toEqual([
    [{ address: START, title: 'Not available' }],
    [{ address: 'http://gateway.example', title: '' }],
  ]);
});

test.each([
  [true, [['tel:100']]],
  [false, []],
])('trusted: %s. A page stays on secure addresses, and only a trusted one dials', async (isTrusted, opened) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  const onLoad = jest.fn();
  show({ isTrusted, onLoad });
  const page = await findWebPage();
  for (const address of ['http://plain.example', 'file:///data/saved', 'intent://scan', 'tel:100']) {
    await page.open(address);
  }
  expect(onLoad).not.toHaveBeenCalled();
  expect(openURL.mock.calls).toEqual(opened);
});

const PAGE = 'https://wallet.example/get?from=a&to=b';
const intent = (...fields: string[]) => `intent://pay?id=1#Intent;${fields.join(';')};end`;
const fallback = `S.browser_fallback_url=${encodeURIComponent(PAGE)}`;
const store = 'market://details?id=com.wallet';
const ownSchemes = [appJson.expo.scheme, appJson.expo.android.scheme].flat();

// What the phone opens for a link, without the apps whose addresses begin so; and what becomes of her then.
test.each<[link: string, opened: string[], missing?: string, then?: string]>([
  ['Wallet:pay', ['Wallet:pay']],
  ['wallet://pay', ['wallet://pay'], 'wallet:', 'is told'],
  [intent('scheme=wallet', 'package=com.wallet', fallback), ['wallet://pay?id=1']],
  [intent('scheme=wallet', 'package=com.wallet', fallback), ['wallet://pay?id=1'], 'wallet:', PAGE],
  [intent('scheme=wallet', 'package=com.wallet'), ['wallet://pay?id=1', store], 'wallet:'],
  [intent('package=com.wallet'), [store], 'market:', 'is told'],
  // A web address is for the app that has it for its own, never for a browser.
  [intent('scheme=https', fallback), ['app for https://pay?id=1']],
  [intent('scheme=https', fallback), ['app for https://pay?id=1'], 'app', PAGE],
  // No apps, and nothing to open instead.
  ...['file:///data/saved', 'content://sms', 'JavaScript:alert(1)', 'http://plain.example', ' wallet:pay'].map(
    (link): [string, []] => [link, []],
  ),
  ...ownSchemes.map((scheme): [string, []] => [`${scheme}://about`, []]),
  [intent('scheme=file', fallback), [], '', PAGE],
  [intent('scheme=DODIRAD', 'S.browser_fallback_url=http://plain.example', 'package=com.a&hl=b'), [], '', 'is told'],
  [intent('scheme=javascript', 'S.browser_fallback_url=javascript:alert(1)'), [], '', 'is told'],
  [intent('S.browser_fallback_url=%E0%A4%A'), [], '', 'is told'],
])("a payment's link %s opens %j", async (link, opened, missing = '', then = '') => {
  const tried: string[] = [];
  const take = async (address = '') => {
    tried.push(address);
    if (missing && address.startsWith(missing)) throw new Error('No Activity found');
  };
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(35);
  jest.spyOn(Linking, 'openURL').mockImplementation(take);
  const launcher = jest.requireMock<typeof import('expo-intent-launcher')>('expo-intent-launcher');
  jest.spyOn(launcher, 'startActivityAsync').mockImplementation(async (_action, { data } = {}) => {
    await take(`app for ${data}`);
    return { resultCode: 0 };
  });
  const [onAppMissing, onLoad, onFailure] = [jest.fn(), jest.fn(), jest.fn()];
  show({ isTrusted: true, onAppMissing, onLoad, onFailure });
  const { open, system } = await findWebPage();
  await open(link);
  await settle();

  expect(tried).toEqual(opened);
  expect(onAppMissing).toHaveBeenCalledTimes(then === 'is told' ? 1 : 0);
  expect(system.injected).toEqual(then === PAGE ? [`location.assign(${JSON.stringify(PAGE)}); true;`] : []);
  // Whoever comes back finds the payment's page as it was.
  expect(onLoad).not.toHaveBeenCalled();
  expect(onFailure).not.toHaveBeenCalled();
});

test.each([
  ['a payment', { isTrusted: true }, true],
  ['an embedded player', { isTrusted: true, source: { address: START, referrer: 'https://site.example/' } }, false],
  ['any other page', {}, false],
])('a new window of %s stays in its place: %s', async (_, props, stays) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  show(props);
  const { system } = await findWebPage();
  expect(system.setSupportMultipleWindows ?? true).toBe(!stays);
  system.onOpenWindow?.({ nativeEvent: { targetUrl: 'https://bank.example/' } });
  expect(openURL.mock.calls).toEqual(stays ? [] : [['https://bank.example/']]);
});

test.each(['onRenderProcessGone', 'onContentProcessDidTerminate'])(
  'a payment that the phone ends by %s is a failure once the customer is back, and is not loaded again',
  async (event) => {
    const onFailure = jest.fn();
    show({ onFailure });
    const page = await findWebPage();
    await page.open(`${START}/bank`);
    act(() => setAppState('background'));
    act(() => page.system[event]());
    expect(onFailure).not.toHaveBeenCalled();

    act(() => setAppState('active'));
    expect(onFailure.mock.calls).toEqual([[{ address: `${START}/bank`, title: '' }]]);
    expect(screen.queryByTestId('web view')).toBeNull();
    expect(screen.queryByText('TRY AGAIN')).toBeNull();
  },
);

test('any other page that the phone ends begins again when the customer asks for it', async () => {
  show({});
  const page = await findWebPage();
  act(() => page.system.onRenderProcessGone());
  expect(screen.queryByTestId('web view')).toBeNull();
  fireEvent.press(screen.getByText('TRY AGAIN'));
  expect((await findWebPage()).system.source).toEqual({ uri: START });
});

test('what happens under another screen is told when the customer is back', async () => {
  const onAddress = jest.fn();
  show({ onAddress });
  const page = await findWebPage();
  await act(async () => navigate('Inbox'));
  await page.open(`${START}/done`);
  expect(onAddress).not.toHaveBeenCalled();

  await act(async () => goBack());
  expect(onAddress.mock.calls).toEqual([[`${START}/done`]]);
});

test('a link that moves the customer on does so once, also when they come back', async () => {
  const moveOn = jest.fn((_address: string) => navigate('Inbox'));
  show({ source: { html: '<a href="/mobile">Mobile</a>' }, onLink: moveOn, onAddress: moveOn });
  await (await findWebPage()).pressLink('https://site.example/mobile');
  await act(async () => goBack());
  expect(moveOn.mock.calls).toEqual([['https://site.example/mobile']]);
});

test('a form is posted with its fields in their order, whatever they hold', async () => {
  show({ source: { address: START, form: { planName: 'Ultimate 5G+', user: 'a&b=é', fee: 99, promocode: '' } } });
  expect((await findWebPage()).system.source).toEqual({
    uri: START,
    method: 'POST',
    body: 'planName=Ultimate+5G%2B&user=a%26b%3D%C3%A9&fee=99&promocode=',
  });
});

test('iOS gets an address in which nothing is left to escape, and nothing is escaped twice', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  show({ source: { address: `${START}?Name=Zoë Tan&Lines=[{"a":1}]&Off=5%&Signature=x%2By%3D` } });
  expect((await findWebPage()).system.source.uri).toBe(
    `${START}?Name=Zo%C3%AB%20Tan&Lines=%5B%7B%22a%22:1%7D%5D&Off=5%25&Signature=x%2By%3D`,
  );
});
