/*
 * Takes an account of the mobile system through autopay on the card gateway, between a simulated
 * back end that records requests and plays planned answers, and a simulated web page that the test
 * steers by address and title. Several cases share one chain: terminate the old autopay,
 * re-register, and so arrive at the gateway page. From there they check that an address picks the
 * dialog, while the token and the status in the store follow the back end. Cases about the
 * ten-second wait hold the clock first and then move it on by hand.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { DeviceEventEmitter, Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { autopayStatusAddress } from '@/config/payments/payments';
import { goBack, openRoutes } from '@/routes/navigate';
import { currentEntry } from '@/store/accounts/accountInfoUtils';
import { press } from '@/testing/controls';
import { openAccount } from '@/testing/openAccount';
import { comeToRest } from '@/testing/openScreen';
import { holdTheClock } from '@/testing/time';
import { findWebPage } from '@/testing/webPage';

/**
 * Both values hold a character that means something else in a query: a bare & would cut the name
 * off at "Aina " and a bare + would be read as a space. They come back whole only if the gateway
 * address is encoded properly.
 */
const aina = { signedInAs: 'aina', saved: { profile: { name: 'Aina & Co', email: 'a+b@example.com' } } };

/**
 * Stops with the success notice still showing, because openGateway goes on from its re-register
 * button.
 */
async function terminate() {
  const fresh = await openAccount('ManageAutopay', '4000400001', aina);
  fireEvent.press(await screen.findByRole('button', { name: 'Modify Autopay' }));
  await press('Proceed Terminate Autopay');
  await screen.findByText('Autopay Termination Success');
  return fresh;
}

/**
 * The response address comes with the registration's answer, so it is read from the store after
 * the page has appeared. The return address is the app's own constant, and `other` matches neither
 * of them.
 */
async function openGateway() {
  const fresh = await terminate();
  await press('Re-register Autopay');
  const page = await findWebPage();
  const response = fresh.store.getState().payment.autopayIpay88.autopayCreateDetails?.ResponseUrl;
  return { ...fresh, page, places: { response, return: autopayStatusAddress, other: 'https://bank.example/' } };
}

// React's own queue keeps running: what is left in a false one would never be done, and stall the next test.

test('a mobile account ends its autopay and registers a card on the gateway', async () => {
  const { gateway, store, page, places } = await openGateway();
  const same = { BillingAccNo: '4000400001', Email: 'a+b@example.com', PaymentMethod: '55', Amount: 1 };
  // An array given to toMatchObject must also match in length and order, so a third request or a
  // registration ahead of the termination fails here.
  expect(gateway.requestsTo(endpoints.requestAutopayCreatedetailsIpay88).map(({ body }) => body)).toMatchObject([
    { ...same, Type: 'Termination', ActionType: 'UBC' },
    { ...same, Type: 'Registration', ActionType: 'BT' },
  ]);
  // The list of accounts has lost its tag too.
  await waitFor(() => expect(currentEntry(store.getState())?.InvoiceProfileIntegration?.AutopayTokenID).toBe(''));

  const sent = new URL('address' in page.source ? page.source.address : '').searchParams;
  // Counting the keys also catches a name sent twice, which Object.fromEntries would hide by
  // keeping the last value.
  expect([...sent.keys()]).toHaveLength(16);
  expect(Object.fromEntries(sent)).toMatchObject({ UserName: 'Aina & Co', UserEmail: same.Email, PaymentId: '55' });
  // Leaves the question open on purpose: the result that follows has to withdraw it before its own
  // dialog can be answered.
  act(() => DeviceEventEmitter.emit('hardwareBackPress'));
  await screen.findByText('LEAVE');

  // The registration has to be ended at the back end before the response address opens, since the
  // result asks for the status at that moment. "Active" at the end comes from there, not from
  // STATUS=S.
  const { autopayRequests } = gateway.operator;
  const registration = autopayRequests.findOpen('Registration', sent.get('RefNo'));
  if (registration) autopayRequests.end(registration, true);
  await page.open(`${places.response}?STATUS=S`);
  await press('Okay');
  await waitFor(() => expect(openRoutes()).toEqual(['Tab', 'ManageAutopay', 'AccountEdit']));
  act(goBack);
  expect(await screen.findByText('Active')).toBeTruthy();
});

type Visit = [place: 'response' | 'return' | 'other', query: string, title?: string];
const [SUCCESS, DECLINED, FAILED] = ['Yeaayy!', 'Oh uh!', 'Unable to proceed'];

// Each row gives the visits, the dialog right after them and the dialog after the wait. STATUS=S
// beside BankDeclinedTransaction is declined, because that mark is looked up first. A cancellation
// leaves without a dialog. STATUS=F on the response address is no mark there, so it fails only
// when the wait is over. An error title fails at once, unless the return address has already
// spoken. In the last row the first result stands and the later STATUS=F is ignored.
test.each<[Visit[], string | undefined, string | undefined]>([
  [[['response', 'STATUS=S&BankDeclinedTransaction']], DECLINED, DECLINED],
  [[['response', 'CustomerCancelTransaction']], undefined, undefined],
  [[['response', 'STATUS=F']], undefined, FAILED],
  [[['return', 'STATUS=F']], undefined, FAILED],
  [[['other', 'STATUS=S', '502 Bad Gateway']], FAILED, FAILED],
  [[['return', 'STATUS=S', '404 Not Found']], undefined, SUCCESS],
  [
    [
      ['response', ''],
      ['return', 'STATUS=S'],
    ],
    undefined,
    SUCCESS,
  ],
  [
    [
      ['response', 'STATUS=S'],
      ['return', 'STATUS=F'],
    ],
    SUCCESS,
    SUCCESS,
  ],
])('after %j the dialog is %s, and ten seconds later %s', async (visits, atOnce, later) => {
  const { store, page, places } = await openGateway();
  const dialog = () => (store.getState().app.dialog.isVisible ? store.getState().app.dialog.title : undefined);
  // Held before the first visit, so that the page's timer starts on the clock that is moved on
  // below.
  holdTheClock();
  for (const [place, query, title] of visits) await page.open(`${places[place]}?${query}`, title);
  expect(dialog()).toBe(atOnce);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(dialog()).toBe(later);
  // With a dialog the gateway stays in front until its button is pressed; without one the page has
  // already been replaced.
  if (later) {
    expect(openRoutes()?.at(-1)).toBe('AccountAutopayIpay88');
    await press(store.getState().app.dialog.buttonTitle);
  }
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('AccountEdit'));
  // No address has registered a card.
  expect(store.getState().accounts.details.current_account.invoiceProfileIntegration?.AutopayTokenID).toBe('');
});

test('a gateway whose page leads into a bank’s app, and never ends, can be left, which registers nothing', async () => {
  const { page } = await openGateway();
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValueOnce(true);
  // An address with an app's own scheme is handed to Linking, and the gateway page stays where it
  // was.
  await page.open('bank://approve');
  await waitFor(() => expect(openURL).toHaveBeenCalledWith('bank://approve'));
  fireEvent.press(screen.getByLabelText('Back'));
  await press('LEAVE');
  await waitFor(() => expect(openRoutes().at(-1)).toBe('AccountEdit'));
});

test('a page that was left tells nothing later', async () => {
  const { store, page, places } = await openGateway();
  holdTheClock();
  await page.open(`${places.return}?STATUS=F`);
  // STATUS=F has started the wait for "failed". Losing focus clears that timer; otherwise the
  // dialog would come up over another screen.
  await act(async () => goBack());
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(store.getState().app.dialog.isVisible).toBe(false);
});

// Each answer lacks one thing: the first has a number but a plain http address, the second an
// https address but no number.
test.each([{ SRNumber: 'SR1', PaymentUrl: 'http://gateway.example/' }, { PaymentUrl: 'https://gateway.example/' }])(
  'no page opens for %j, and the sign-up can be tried again',
  async (Response) => {
    const { gateway } = await terminate();
    gateway.plan(endpoints.requestAutopayCreatedetailsIpay88, { body: { Response } });
    await press('Re-register Autopay');
    await screen.findByText(FAILED);
    await press('Okay');
    await press('SIGNUP AUTOPAY');
    await (await findWebPage()).fail();
    expect(await screen.findByText(FAILED)).toBeTruthy();
  },
);

test('a termination that the app never heard of comes to light with the next attempt', async () => {
  const { gateway, store } = await openAccount('ManageAutopay', '4000400001');
  // The termination is carried out but its answer is lost, and the refresh that could reveal it is
  // cut, so the app still offers to modify.
  gateway.plan(endpoints.submitAutoPay, { isAnswerLost: true });
  gateway.plan(endpoints.getAccountMainV3, { isCut: true });
  for (const _attempt of ['lost', 'refused']) {
    fireEvent.press(await screen.findByRole('button', { name: 'Modify Autopay' }));
    await press('Proceed Terminate Autopay');
    await screen.findByText(FAILED);
    await press('Okay');
    await waitFor(() => expect(store.getState().accounts.autoPayForm.isLoading).toBe(false));
  }
  await press('SIGNUP AUTOPAY');
  await findWebPage();
  // The second attempt is refused before it gets as far as this endpoint, which leaves the first
  // request alone in the list.
  expect(gateway.requestsTo(endpoints.submitAutoPay)).toHaveLength(1);
});

test('a session that ends behind the result leaves the sign-in in front', async () => {
  const { gateway, store, page, places } = await openGateway();
  await waitFor(() => expect(store.getState().accounts.autoPayForm.isLoading).toBe(false));
  gateway.endSessions();
  await page.open(`${places.response}?STATUS=S`);
  await waitFor(() => expect(openRoutes().at(-1)).toBe('Relogin'));
  // Lets all that is still running finish, so that a late dialog or a late change of screen would
  // show in the checks below.
  await comeToRest(gateway);
  expect(store.getState().app.dialog.isVisible).toBe(false);
  expect(openRoutes().at(-1)).toBe('Relogin');
});

test('a mobile account that has never had autopay gets the notice', async () => {
  const { gateway } = await openAccount('ManageAutopay', '4000400002');
  await press('SIGNUP AUTOPAY');
  expect(await screen.findByText(/upgrading our Autopay features/)).toBeTruthy();
  expect(gateway.requestsTo(endpoints.requestAutopayCreatedetailsIpay88)).toEqual([]);
});
