/*
 * Checks what the wheel accepts from outside: a script only if it fits the configured digest, and
 * an address only if it equals a known link. The simulated back end supplies the script, `told`
 * records the analytics events, and the open routes show where a link led. The last test follows a
 * guest through the sign-in to the offer.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { URL } from '@/config/backEnd/url';
import { wheelFiles } from '@/config/rewards/spinTheWheel';
import { settings } from '@/config/settings';
import { told } from '@/platform/vendors/outsideServices';
import { goBack, openRoutes } from '@/routes/navigate';
import { getWheelScript } from '@/store/rewards/wheel.requests';
import { freshStore, openScreen } from '@/testing/openScreen';
import { findWebPage } from '@/testing/webPage';
import { wheelFeeds } from '../../../../backend/rewards/wheel';

const home = URL.oldDrupalHostname;
const script = wheelFeeds[wheelFiles.script]();

// Also puts back the digest that `jest.replaceProperty` exchanged, so no case leaks into the next.
afterEach(() => jest.restoreAllMocks());

test.each([
  ['the released script', script, settings.wheelScriptSha256.toUpperCase(), true],
  ['a changed script', `${script};steal()`, settings.wheelScriptSha256, false],
  ['the same text in other bytes', `\uFEFF${script}`, settings.wheelScriptSha256, false],
  ['any script without a digest', script, '', false],
])('%s', async (_case, body, digest, isTaken) => {
  const { store } = freshStore({ prepare: ({ plan }) => plan(wheelFiles.script, { body }) });
  jest.replaceProperty(settings, 'wheelScriptSha256', digest);
  expect((await store.dispatch(getWheelScript())).ok).toBe(isTaken);
});

// `pressLink` stands for a link that the customer pressed, `open` for an address the page goes to
// by itself; the mobile sign-up answers only the first. An added query or another host leads
// nowhere, since the whole address is compared.
test.each([
  ['pressLink', `${home}/anytimeanywhere`, ['zelvoHomeMain'], ['TAP_VIEW_ALL_AFTER_SPIN']],
  ['open', `${home}/new-register?planId=100Mbps-CONS-HSBB`, ['zelvoHomeMain'], ['TAP_Button_Get_Zelvo_Home100']],
  ['pressLink', `${home}/mobile`, ['zelvoMobileMain', 'PlanList'], []],
  ['open', `${home}/mobile`, [], []],
  ['pressLink', `${home}/anytimeanywhere?from=wheel`, [], []],
  ['pressLink', 'https://other.example/anytimeanywhere', [], []],
] as const)('%s %s opens %j, once', async (way, address, routes, events) => {
  await openScreen('SpinTheWheel');
  const page = await findWebPage();
  expect(page).toMatchObject({ script, isTrusted: undefined });
  // Opening the screen may have logged events too; emptying the list leaves only those that follow
  // the address.
  told.length = 0;
  await page[way](address);
  await waitFor(() => expect(openRoutes()).toEqual(['Tab', 'SpinTheWheel', ...routes]));
  // One step back for each expected route must end on the wheel, which a route opened twice would
  // prevent.
  for (const _ of routes) await act(async () => goBack());
  expect(openRoutes()).toEqual(['Tab', 'SpinTheWheel']);
  const logged = told.filter(({ service }) => service === 'analytics');
  // Picks the two event names out of the whole log in their order. `match` gives null when it
  // finds nothing, hence the empty list.
  expect(JSON.stringify(logged).match(/TAP_VIEW_ALL_AFTER_SPIN|TAP_Button_Get_Zelvo_Home100/g) ?? []).toEqual(events);
});

test("a guest's offer of smart devices outlasts the sign-in", async () => {
  const { gateway } = await openScreen('SpinTheWheel');
  await (await findWebPage()).pressLink(`${home}/zelvo-experience`);
  // Has to be set before LOGIN is pressed, as it decides who the gateway signs in.
  gateway.whoSignsIn = 'aina';
  fireEvent.press(await screen.findByText('LOGIN'));
  expect(await screen.findByText('Explore on Smart Devices Models')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Back' }));
  // After Back only the tabs are left, so neither the wheel nor the sign-in remains beneath the
  // offer.
  await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
});
