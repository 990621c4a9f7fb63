import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, openRoutes } from '@/routes/navigate';
import { priceLine } from '@/screens/entertainment/alacarte/lines';
import { button, consentToAll, pressButton } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';
import { reach } from '@/testing/shown';
import { pickFibre, submitAndLookElsewhere, typeLoginId } from '@/testing/streaming';
import { settle } from '@/testing/time';

const {
  getTvAppsProductCatalogAlaCarte: catalogue,
  getTvAppsVerify: checks,
  requestTvAppsActivation: orders,
} = endpoints;

async function choose(...apps: string[]) {
  const opened = await pickFibre('aina');
  await opened.open('TvappAlacarteList');
  expect(button('NEXT')).toBeDisabled();
  for (const app of apps) await pressButton(`ADD ${app}`);
  return opened;
}

test('the order waits for every check, and carries the apps in their sequence with what was corrected', async () => {
  const { gateway, store } = await choose('Golvio', 'Komedo', 'Melodo');
  expect(gateway.requestsTo(catalogue)[0]?.body).toEqual({
    tvPackName: 'Family',
    internetPlanName: 'zelvo%20Home%20300Mbps',
    accountType: 'Broadband',
    accountId: 'aina.rahman@zelvo',
  });
  // Komedo answers last, after Melodo has been corrected.
  let answerKomedo = () => {};
  const send = global.fetch;
  global.fetch = async (address, init) => {
    if (String(address).endsWith(checks) && String(init?.body).includes('"ottMerchantId":40')) {
      await new Promise<void>((resolve) => {
        answerKomedo = resolve;
      });
    }
    return send(address, init);
  };
  await pressButton('NEXT');
  await consentToAll();
  await typeLoginId('Melodo', 'Mobile Number', '0171112222');
  fireEvent.press(screen.getByText('VERIFY'));
  await screen.findByText('Login ID :  0171112222');
  expect(button('SUBMIT')).toBeDisabled();

  answerKomedo();
  await screen.findByText('Komedo will send you a code to sign in with.');
  expect(screen.getAllByText('Verified')).toHaveLength(2);
  expect(screen.getAllByText('EDIT')).toHaveLength(1);
  // 12.00 + 9.90 + 18.30: the offer of three months counts with its monthly price.
  for (const text of ['RM 12.00 /month', 'RM 54.90 for 3 months', 'RM 40.20 /month']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  await pressButton('SUBMIT');
  expect(await screen.findByText('Monthly Price: RM 18.30')).toBeTruthy();
  expect(screen.getByText('OTT1001')).toBeTruthy();
  expect(gateway.requestsTo(orders)[0]?.body.ottOrder).toMatchObject([
    { ottName: 'Melodo', ottUserId: '0171112222', ottPrice: 12, selected: true, ottUserIdVerified: true },
    { ottName: 'Komedo', ottUserId: 'aina@example.com' },
    { ottName: 'Golvio', ottUserId: 'aina.rahman@zelvo' },
  ]);

  await pressButton('BACK TO MY ENTERTAINMENT');
  await pressButton('Okay');
  await reach('MainEntertainment');
  expect(openRoutes()).toEqual(['Tab', 'MainEntertainment']);
  await waitFor(() => expect(JSON.stringify(store.getState().tvApps.details)).toContain('Golvio'));
});

test.each([
  { ottPlanId: 'P8', ottOmgId: '71' },
  { ottPlanId: 'P7', ottOmgId: '70' },
])('no other offer is sold for three months at once: %j', (offer) =>
  expect(priceLine({ ...offer, ottPrice: 18.3 } as never)).toBe('RM 18.30 /month'),
);

test('an order that is accepted while a link shows another service is not sent again on the way back', async () => {
  const { gateway } = await choose('Melodo');
  await pressButton('NEXT');
  await screen.findByText('Verified');
  await consentToAll();
  await submitAndLookElsewhere(gateway);
  await pressButton('SUBMIT');
  expect(await screen.findByText('OTT1001')).toBeTruthy();
  expect(gateway.requestsTo(orders)).toHaveLength(1);
});

test('without an app of P7 there is no total; the order names the first plan of the catalogue all the same', async () => {
  const { gateway } = await choose('Melodo', 'Golvio');
  await pressButton('ADDED Melodo');
  await pressButton('NEXT');
  await screen.findByText('Verified');
  expect(screen.queryByText('Total charge to the bill:')).toBeNull();
  await consentToAll();
  gateway.plan(orders, {
    status: 409,
    body: { status: { errors: [{ message: 'Account Has Pending Activation Order' }] } },
  });
  await pressButton('SUBMIT');
  expect(await screen.findByText('Unable to proceed')).toBeTruthy();
  await pressButton('Okay');
  expect(button('SUBMIT')).toBeEnabled();
  expect(gateway.requestsTo(orders)[0]?.body).toMatchObject({ ottPlanId: 'P7', ottOrder: [{ ottPlanId: 'P8' }] });

  await pressButton('SUBMIT');
  await reach('TvappAlacarteStatus');
  await pressBackKey();
  await reach('Home');
});

test("a bundle's apps never stand under Ala Carte: neither by a late answer, nor on the way back", async () => {
  const { gateway, open } = await pickFibre('aina');
  const release = gateway.hold(endpoints.getTvAppsProductCatalogV2);
  await open('TvappList', { type: 'NotP1' });
  await act(async () => goBack());
  await open('TvappAlacarteList');
  await screen.findByRole('button', { name: 'ADD Melodo' });
  release();
  await settle();
  expect(button('ADD Melodo')).toBeTruthy();

  await open('TvappList', { type: 'NotP1' });
  await screen.findByText('Viewlo');
  gateway.plan(catalogue, { body: [] });
  await act(async () => goBack());
  expect(await screen.findByText('No available addon streaming apps for now')).toBeTruthy();
});

test('without an open service nothing is asked for', async () => {
  const { gateway } = await openScreen('TvappAlacarteList', { signedInAs: 'aina' });
  expect(await screen.findByText("It's quiet here...")).toBeTruthy();
  expect(gateway.requestsTo(catalogue)).toHaveLength(0);
});
