/*
 * Covers autopay by card form: signing up, changing the card, deactivating, and what the screens
 * show afterwards. Each case opens a seeded account, works the real screens and then compares
 * three things: the requests the simulated back end received, the text on screen and the store.
 * Without a planned answer the simulated back end decides by the state of the account and the
 * card; a planned one overrides that. Card data must reach the request but leave no trace in the
 * store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef, openRoutes } from '@/routes/navigate';
import { profilingData } from '@/store/accounts/accountUtils';
import { setCurrentAccount } from '@/store/accounts/details.requests';
import { updateStatusAutopay } from '@/store/payments/autopay/autoPayForm.requests';
import { choose, press, type } from '@/testing/controls';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import type { Planned } from '../../../../backend/types';

/**
 * Enters a form that passes, apart from the card number the caller picks. The expiry is typed
 * without its slash and the name with spaces around it, so the request has to show "09", "2068"
 * and a trimmed name.
 */
async function fillIn(card: string) {
  await type('CREDIT CARD NO.', card);
  await choose('Issued Bank', 'Bank Seroja');
  await type('CREDIT CARD EXPIRY DATE', '0968');
  await type('NAME ON CARD', ' Rahman bin Ali ');
  await type('CARD OWNER ID', '580314-07-5522');
  await choose('Relationship', 'Parents');
  await type('NOTIFICATION EMAIL', 'card@example.com');
  fireEvent.press(screen.getByRole('checkbox'));
}

test('a sign-up sends the card once, keeps nothing of it, and is pending from then on', async () => {
  const { gateway, store } = await openAccount('ManageAutopay', '1000100001');
  expect(screen.getByText('Sign Up Autopay')).toBeTruthy();
  await press('SIGNUP AUTOPAY');
  await fillIn('5105105105105100');
  expect(screen.getByText('Signup Autopay')).toBeTruthy();
  const submit = screen.getByText('SUBMIT');
  // Two presses with no wait between them: the second lands while the first request is still under
  // way, and must not send another.
  fireEvent.press(submit);
  fireEvent.press(submit);
  await screen.findByText('Yeaayy!');
  // An exact comparison, so one extra field or a second request fails. The card type is not typed
  // in by fillIn; it follows from the number.
  expect(gateway.requestsTo(endpoints.submitAutoPay).map(({ body }) => body)).toEqual([
    {
      accountNumber: '1000100001',
      systemName: 'KELVA',
      ccNumber: '5105105105105100',
      ccIssuerBank: 'SRJ',
      ccIssuerBankName: 'Bank Seroja',
      ccExpiryMonth: '09',
      ccExpiryYear: '2068',
      ccHolderName: 'Rahman bin Ali',
      ccOwnerIdType: 'New NRIC',
      ccOwnerIdNumber: '580314-07-5522',
      ccCardType: 'Mastercard',
      ccOwnerCustomerRelation: 'Parents',
      notificationEmail: 'card@example.com',
      requestType: 'Registration',
    },
  ]);
  // The whole state is searched as text, which finds the card wherever it might have been kept.
  expect(JSON.stringify(store.getState())).not.toMatch(/5105105105105100|Rahman bin Ali/);

  await press('Okay');
  // The filled form is gone, also where no summary lay under it.
  await waitFor(() => expect(openRoutes()).toEqual(['Tab', 'ManageAutopay', 'AccountSummary']));
  await press('Modify Autopay');
  expect(await screen.findByText('Pending Activation')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'DEACTIVATE' })).toBeDisabled();
});

/**
 * The transport reports success here and the refusal sits in the body, so code that looks at the
 * HTTP status alone would take it for a yes.
 */
const inside200 = (error: string) => ({ body: { Status: { Code: 409, Type: 'NOK', Errors: [error] } } });

/**
 * Compared by identity further down, so rows that expect this notice must use this very constant;
 * an equal pattern written out again would not count.
 */
const tooSoon = /ONLY be made after 30 days/;

// The first two rows plan nothing: the account's recent request and the card number bring the
// refusal by themselves. In the others the planned answer takes the place of that decision.
test.each<[string, string, Planned | undefined, RegExp]>([
  ['a request of ten days ago', '2000200001', undefined, tooSoon],
  ['a declined card', '1000100002', undefined, /payment method was declined/],
  ['a no inside a success', '1000100002', inside200('AutoPay SR already exist.'), tooSoon],
  ['any other no', '1000100002', inside200('Busy'), /Something went wrong/],
  ['an empty answer', '1000100002', { body: {} }, /Something went wrong/],
  ['a lost connection', '1000100002', { isCut: true }, /Something went wrong/],
])('a change of card fails for %s', async (_why, account, planned, words) => {
  const { gateway, store } = await openAccount('ManageAutopay', account);
  if (planned) gateway.plan(endpoints.submitAutoPay, planned);
  await press('MODIFY AUTOPAY');
  await fillIn('4000000000000002');
  await press('SUBMIT');
  expect(await screen.findByText(words)).toBeTruthy();
  await press(store.getState().app.dialog.buttonTitle);
  // After "too soon" another try is pointless, so the form is closed; after the other failures it
  // stays open for a correction.
  await waitFor(() => expect(openRoutes().at(-1)).toBe(words === tooSoon ? 'AccountSummary' : 'AccountAutopay'));
  expect(gateway.requestsTo(endpoints.submitAutoPay)[0]?.body.requestType).toBe('Modification');
  expect(JSON.stringify(store.getState())).not.toContain('4000000000000002');
});

test('a field says what is wrong once something is typed, and holds the form back', async () => {
  await openAccount('ManageAutopay', '1000100001');
  await press('SIGNUP AUTOPAY');
  await type('CARD OWNER ID', '58');
  // One alert, though the other fields are still empty: an untouched field holds the form back
  // without complaining.
  expect(screen.getAllByRole('alert').map(({ props }) => props.children)).toEqual(['e.g: 999999-99-9999']);
  // This also replaces the short ID with one that suits the New NRIC. Switching to Old IC
  // afterwards makes that same number wrong, so the third message comes from the change of type,
  // not from typing.
  await fillIn('5605105105105100');
  await type('CREDIT CARD EXPIRY DATE', '13/68');
  await choose('ID Type', 'Old IC');
  expect(screen.getAllByRole('alert').map(({ props }) => props.children)).toEqual([
    'Please enter supported card (Master/VISA)',
    'Invalid Expiry Date',
    'Invalid format. (e.g: 9999999)',
  ]);
  expect(screen.getByRole('button', { name: 'SUBMIT' })).toBeDisabled();
});

test('a deactivation names the last payment of its own account, and is pending from then on', async () => {
  const { gateway } = await openAccount('ManageAutopay', '1000100002');
  // Taken from the back end's own books, so the date in the dialog is checked against the account
  // being deactivated and not against a fixed text.
  const paid = gateway.operator.accounts.find(({ number }) => number === '1000100002')?.payments[0]?.date;
  await press('DEACTIVATE');
  expect(await screen.findByText('Aina binti Rahman 1000100002')).toBeTruthy();
  expect(screen.getByText(dayjs(paid).format('DD MMM YYYY'))).toBeTruthy();
  await press('YES, PROCEED');
  await press('Okay');
  await press('Modify Autopay');
  expect(await screen.findByText('Pending Deactivation')).toBeTruthy();
});

test('a deactivation whose answer was lost shows as pending, and cannot be sent again', async () => {
  const { gateway } = await openAccount('ManageAutopay', '1000100002');
  // The back end acts on the request and only its answer goes missing. The app shows an error, yet
  // the status it fetches afterwards is already pending.
  gateway.plan(endpoints.submitAutoPay, { isAnswerLost: true });
  await press('DEACTIVATE');
  await press('YES, PROCEED');
  await screen.findByText(/Something went wrong/);
  await press('Okay');
  expect(await screen.findByText('Pending Deactivation')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'DEACTIVATE' })).toBeDisabled();
});

test('a deactivation that comes too early tells the day of the last request', async () => {
  await openAccount('ManageAutopay', '2000200001');
  await press('DEACTIVATE');
  await press('YES, PROCEED');
  // Counted back from today, because the seeded request is always ten days old and a fixed date
  // would soon be wrong.
  expect(await screen.findByText(dayjs().subtract(10, 'day').format('DD MMM YYYY'))).toBeTruthy();
});

test('a late refresh does not bring back the account that was left', async () => {
  const { store } = await openAccount('ManageAutopay', '1000100002');
  const [other] = profilingData(store.getState().persist.cacheState.accounts.list_of_accounts);
  // The refresh starts for the first account and the switch happens before its answer is awaited.
  // An answer stored without checking which account is open would put the old one back.
  await act(async () => {
    const refresh = store.dispatch(updateStatusAutopay());
    if (other) setCurrentAccount(other);
    await refresh;
  });
  expect(store.getState().accounts.details.current_account).toEqual(other);
});

// The openings are functions, so each runs inside its own test and not while the table is being
// built.
test.each([
  ['no account', () => openScreen('ManageAutopay', { signedInAs: 'aina' })],
  ['a linked account', () => openAccount('AccountAutopay', '1000100011')],
])('with %s autopay leads to the Account tab', async (_what, open) => {
  await open();
  await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Account'));
});
