import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { press } from '@/testing/controls';
import { openLine } from '@/testing/openLine';
import { pressBackKey } from '@/testing/payment';

const IN_GROUP = '0123456789';
const ALONE = '0126655447';
const WRONG = 'Something went wrong. Please try again.';

test('data is offered by price, and a purchase shows among the balances of the line', async () => {
  const { gateway, store } = await openLine('AccountTopup', IN_GROUP);
  const prices = await screen.findAllByText(/^RM /);
  expect(prices.map(({ props }) => props.children)).toEqual(['RM 25', 'RM 20', 'RM 10', 'RM 8']);

  await press('20GB Family Data');
  expect(screen.getByText(/Amount: RM 20\s+Billing Account: 4000400001\s+Line Number: 0123456789/)).toBeTruthy();
  await press('Yes, Confirm');
  await screen.findByText('Yay! You have successfully added 20GB Family Data for 0123456789.');
  expect(gateway.requestsTo(endpoints.requestBuy5gQuasorTopupServices).map(({ body }) => body)).toEqual([
    {
      SubscriberId: 'SUB0123456789',
      PrimaryOfferingId: 'PO6099',
      OfferingId: 'AO1220',
      OfferingName: '20GB Family Data',
      OfferingPrice: 20,
      BillingAccountNo: '4000400001',
      GroupOfferingId: 'GO99',
      GroupId: 'G4000400001',
    },
  ]);

  await press('Okay');
  const details = () => store.getState().accounts.accountDetails;
  await waitFor(() =>
    expect(details().list_of_billings.PurchaseHistory?.SubscriberAndPurchaseDetails?.[0]?.TotalAmount).toBe('20.00'),
  );
  expect(details().currentService.serviceObj.GroupAddOnBalanceList?.at(-1)?.Value[0]?.Name).toBe('20GB Family Data');
});

test('a line without a group names none, and a refusal gives its reason on the tab where it was asked for', async () => {
  const { gateway } = await openLine('AccountTopup', ALONE);
  gateway.plan(endpoints.requestBuy5gQuasorTopupServices, { body: { status: { type: 'OK' }, response: 'Pending' } });
  await press('10GB Add-On');
  await press('Yes, Confirm');
  await screen.findByText(WRONG);
  await press('Okay');

  fireEvent.press(screen.getByRole('tab', { name: 'VALUE ADDED SERVICES' }));
  expect(await screen.findByText('RM 2.5')).toBeTruthy();
  await press('Roaming Day Pass');
  await press('Yes, Confirm');
  await screen.findByText('Please switch on International Roaming for this line first.');
  await press('Okay');
  expect(screen.getByText('Roaming Day Pass')).toBeTruthy();

  expect(gateway.requestsTo(endpoints.getQuasorTopupServices).at(-1)?.body.GroupOfferingId).toBe('');
  const sent = gateway.requestsTo(endpoints.requestBuy5gQuasorTopupServices);
  expect(sent.map(({ body }) => body.GroupId)).toEqual([null, undefined]);
});

test('a purchase whose answer was lost shows among the balances all the same', async () => {
  const { gateway, store } = await openLine('AccountTopup', ALONE);
  gateway.plan(endpoints.requestBuy5gQuasorTopupServices, { isAnswerLost: true });
  await press('10GB Add-On');
  await press('Yes, Confirm');
  await screen.findByText(WRONG);
  await press('Okay');
  const balances = () => store.getState().accounts.accountDetails.currentService.serviceObj.AddOnBalanceList;
  await waitFor(() => expect(balances()?.at(-1)?.Value[0]?.Name).toBe('10GB Add-On'));
});

test('a session that ends during a purchase leaves no spinner behind', async () => {
  const { gateway } = await openLine('AccountTopup', ALONE);
  gateway.plan(endpoints.requestBuy5gQuasorTopupServices, { status: 401 });
  await press('10GB Add-On');
  await press('Yes, Confirm');
  await screen.findByText('RE-LOGIN');
  await pressBackKey();
  expect(screen.queryByText('BUY ADD-ONS')).toBeNull();
  await waitFor(() => expect(screen.queryAllByLabelText('Loading')).toHaveLength(0));
});

test.each([
  ['Record Not Found!', { Status: { Code: '404', Type: 'NOK' }, Response: { TopupDetails: [], GroupDetails: [] } }],
  [WRONG, { Status: { Code: '200', Type: 'OK' }, Response: { TopupDetails: [] } }],
])('offers that did not come say "%s" and can be asked for again', async (text, body) => {
  await openLine('AccountTopup', ALONE, (gateway) => gateway.plan(endpoints.getQuasorTopupServices, { body }));
  await screen.findByText(text);
  await press('Okay');
  await press('TRY AGAIN');
  expect(await screen.findByText('30GB Add-On')).toBeTruthy();
});
