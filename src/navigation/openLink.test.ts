import { act, screen, waitFor } from '@testing-library/react-native';

import { settings } from '@/config/settings';
import { openLink } from '@/navigation/openLink';
import { navigationRef } from '@/routes/navigate';
import { linkingTable } from '@/store/core/deeplink.requests';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';

const table = linkingTable([
  { screen: 'Tab', link: 'tabs', enable: true, hasChild: true },
  { screen: 'Profile', link: 'profile', enable: true, parentName: 'Tab' },
  { screen: 'Support', link: 'support', enable: false, parentName: 'Tab' },
  { screen: 'About', link: '/about', enable: true },
  { screen: 'Secret', link: 'about/', enable: true },
  { screen: 'Selfio', link: 'me/:part', enable: true },
  { screen: 'SoldLongAgo', link: 'gone', enable: true },
]);

const document = `${settings.content.drupalHostname}/bill.pdf`;
const encoded = encodeURIComponent(document);

test.each([
  ['dodirad://profile', 'Profile', undefined],
  ['dodirad://me/picture?from=mail', 'Selfio', { part: 'picture', from: 'mail' }],
  // Two screens on one path: the first keeps it.
  ['dodirad://about', 'About', undefined],
  // Opens the app, and leaves the customer where they are.
  ['dodirad://', 'Home', undefined],
  // Nothing to open: turned off, not part of this app, unknown, unreadable.
  ['dodirad://support', 'DeepLinkPark', undefined],
  ['dodirad://gone', 'DeepLinkPark', undefined],
  ['dodirad://nowhere', 'DeepLinkPark', undefined],
  ['dodirad://me/%E0%A4%A', 'DeepLinkPark', undefined],
  // What a link may hand on.
  [`dodirad://about?uri=${encoded}&nextScreen=Inbox`, 'About', { uri: document, nextScreen: 'Inbox' }],
  [
    'dodirad://about?uri=https://evil.example/a.pdf&link=%20java%0Ascript:alert(1)&to=//evil.example&by=/\\evil.example',
    'About',
    {},
  ],
  // A screen that has to be told what to show, and one for the support team.
  ['dodirad://about?nextScreen=PdfView', 'About', {}],
  ['dodirad://about?nextScreen=Secret', 'About', {}],
  ['dodirad://about?nextScreen=constructor&onPress=x&uri=a&uri=https://evil.example', 'About', {}],
])('%s opens %s', async (link, name, params) => {
  await openScreen('Home');
  openLink(link, table);
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe(name));
  expect(navigationRef.getCurrentRoute()?.params ?? {}).toEqual(params ?? {});
});

test('a table that makes no sense leaves every link without a screen, and the app alive', async () => {
  await openScreen('Home');
  openLink('dodirad://a', linkingTable([{ screen: 'About', link: 'a/:b(', enable: true }]));
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('DeepLinkPark'));
});

test('the link to autopay is about the open account, a mobile one too', async () => {
  const { store } = await openAccount('AccountSummary', '4000400001');
  const { deepLinkConfig } = store.getState().deeplink;
  await act(async () => deepLinkConfig && openLink('dodirad://autopay', deepLinkConfig));
  expect(await screen.findByRole('heading', { name: 'Modify Autopay' })).toBeTruthy();
});
