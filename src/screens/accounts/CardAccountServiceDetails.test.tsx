/*
 * Tests the cards of postpaid lines on the account summary, from drawing them to starting a plan
 * change or a device purchase. Opening the account returns a gateway that records requests and
 * lets a test plan the answers. The tests press what a customer would press, then compare the
 * screen, the recorded requests and the store.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { setInitialState } from '@/store/mobileLines/plan/postpaidCOP';
import { store } from '@/store/store';
import { openAccount } from '@/testing/openAccount';
import { reach } from '@/testing/shown';

// The lines of the account, in the order of their cards.
const [PRINCIPAL, WAIVED, BARRED] = [0, 1, 2];

/**
 * The "Buy Device" buttons appear only once the store says that a line may buy, so two of them
 * show that the offers are in. Pressing earlier could find too few buttons.
 */
async function openLines() {
  const { gateway } = await openAccount('AccountSummary', '4000400001');
  await waitFor(() => expect(screen.getAllByText('Buy Device')).toHaveLength(2));
  return gateway;
}

test('hundreds of lines are drawn, and asked about, as they scroll into view', async () => {
  const { gateway } = await openAccount('AccountSummary', '4000400001', {
    signedInAs: 'aina',
    // Adds 297 copies of one line before the account opens, which makes 300 with the three it has.
    prepare({ operator }) {
      const services = operator.accounts.find(({ number }) => number === '4000400001')?.services;
      // Each copy needs a number of its own, from 0190010000 to 0190010296, to count as a separate
      // line.
      const more = (line: number) => ({ ...services?.[WAIVED], ServiceID: `01900${10_000 + line}` });
      services?.push(...(Array.from({ length: 297 }, (_, line) => more(line)) as typeof services));
    },
  });
  // A mounted card asks for its plans, so the requests and the drawn cards are counted as a pair.
  // More requests than cards would mean that lines out of view are being loaded.
  const asked = () => gateway.requestsTo(endpoints.request5GPlansRetrieve).length;
  await waitFor(() => expect([asked(), screen.getAllByText(/^PRIMARY/).length]).toEqual([6, 6]));
  const page = screen.getByText('My Services');
  // Tests have no real layout, so the sizes are given by hand. At offset 200 the end is 1400 - 800
  // - 200 = 400 away, exactly half the window; at 210 it is 390, which is nearer than half.
  fireEvent(page, 'layout', { nativeEvent: { layout: { height: 800 } } });
  fireEvent(page, 'contentSizeChange', 390, 1400);
  expect(asked()).toBe(6);
  // The last of them is half a page away. What stands under the lines comes after all of them.
  for (const y of [200, 210]) fireEvent.scroll(page, { nativeEvent: { contentOffset: { y } } });
  await waitFor(() => expect([asked(), screen.getAllByText(/^PRIMARY/).length]).toEqual([12, 12]));
  expect(screen.queryByText('Transaction History')).toBeNull();
});

/**
 * The index counts the elements with this caption, not the cards: a card without the button shifts
 * those after it.
 */
const press = (caption: string, card: number) => fireEvent.press(screen.getAllByText(caption)[card] as never);
/**
 * Wraps a payload as an answer that succeeded as a call. A refusal is told inside Response, so it
 * has to be tested apart from a failed status.
 */
const capital = (Response: object) => ({ body: { Status: { Code: 200, Type: 'OK' }, Response } });

test('"Change Plan" opens the plans of that line, also after an order that was given up', async () => {
  const gateway = await openLines();
  // Comes after the cards have loaded their offers, so the plans and the current line checked
  // below have to come from the press.
  store.dispatch(setInitialState());
  press('Change Plan', PRINCIPAL);
  await reach('PostpaidChangePlan');

  expect(gateway.requestsTo(endpoints.checkRodiCopValidity).map(({ body }) => body)).toMatchObject([
    { ServiceId: '0123456789', IdType: 'IdCard', BillingAccountId: 'B4000400001', COP: true },
  ]);
  const { accounts, verdo } = store.getState();
  expect(accounts.postpaidCOP.selectPlanCOPPlans.map(({ PlanFee }) => PlanFee)).toEqual([
    199, 159, 129, 89, 79, 69, 59,
  ]);
  expect(accounts.postpaidCOP).toMatchObject({ currentServiceId: '0123456789', currentPlan: { OfferingId: 'PO6099' } });
  expect(verdo.verdo).toMatchObject({
    flowType: 'CHANGE_OF_PLAN',
    transactionId: gateway.operator.mobile.transactions.all[0]?.id,
  });
});

test('a line without offers is sent to an outlet, a barred one to its bill', async () => {
  // Replaced so that no link really opens, while its address can still be checked.
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openLines();
  press('Change Plan', WAIVED);
  fireEvent.press(await screen.findByText(/^Find Devovadere$/i));
  expect(openURL).toHaveBeenCalledWith(expect.stringContaining('/support/find-orbel-point'));
  press('Change Plan', BARRED);
  expect(await screen.findByText(/Your line is barred/)).toBeTruthy();
  fireEvent.press(screen.getByText(/^Pay Now$/i));
  await reach('PayScreen');
});

test('"BUY DEVICE" in the details of a line opens the catalogue for that line, under a transaction of its own', async () => {
  const gateway = await openLines();
  fireEvent.press(screen.getByLabelText('Open zelvo Mobile 39'));
  fireEvent.press(await screen.findByText('BUY DEVICE'));
  await reach('DeviceTab');

  const { accounts, verdo } = store.getState();
  // The purchase has to carry the operator's transaction id in both slices of the store.
  const id = gateway.operator.mobile.transactions.all[0]?.id;
  expect([verdo.verdo.flowType, verdo.verdo.transactionId, accounts.deviceAddOn.transactionID]).toEqual([
    'SOFT_BUNDLE',
    id,
    id,
  ]);
  expect(gateway.requestsTo(endpoints.getDeviceSpecifications)[0]?.body).toEqual({ ServiceOfferingId: 'PO6039' });
  expect(accounts.deviceAddOn.list_of_addOnDevices[1]).toMatchObject({
    OfferingId: 'DV2002',
    DeviceInfo: { id: 'DV2002' },
  });
});

test('a refused check stops the purchase, whatever the check before it said', async () => {
  const gateway = await openLines();
  // Here the check itself passes and the step after it fails, which leaves an accepted check
  // behind for the next presses.
  gateway.plan(endpoints.getDeviceSpecifications, { status: 500 });
  press('Buy Device', PRINCIPAL);
  await screen.findByText('Something went wrong. Please try again.');

  gateway.plan(endpoints.checkDeviceAddOnValidity, capital({ Status: 'BLACKLIST' }));
  press('Buy Device', PRINCIPAL);
  await screen.findByText('Something went wrong');

  const accepted = { Status: 'OK', TransactionID: 'T1', AccountInfo: { AcctStatus: 'Active' } };
  // Two subscribed out of two available leaves no room. Status and account are both fine, so the
  // count alone has to cause the refusal.
  const atLimit = { ...accepted, TotalAvailableDeviceBundleLines: 2, TotalSubscribedDeviceAddOn: 2 };
  gateway.plan(endpoints.checkDeviceAddOnValidity, capital(atLimit));
  press('Buy Device', PRINCIPAL);
  await screen.findByText("You've reach your device limit");
  // The one request is from the first press; both refused checks ended before this step.
  expect(gateway.requestsTo(endpoints.getDeviceSpecifications)).toHaveLength(1);
});
