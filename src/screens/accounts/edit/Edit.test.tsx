/*
 * Drives the account edit screen through a simulated gateway: what can be changed for each kind of
 * account, how a change is checked, asked about and sent, and what the field shows afterwards. The
 * helpers follow the path of a customer, from EDIT through typing and SAVE to the confirmation.
 * Results are read in three places: on the screen, in the requests the gateway received and in the
 * accounts it holds.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { setInternetStatus } from '@/store/core/network';
import { openNamedRoute } from '@/store/messages/openFromOutside';
import { openAccount } from '@/testing/openAccount';
import { comeToRest } from '@/testing/openScreen';
import { reach } from '@/testing/shown';

/**
 * Each number stands for one case in the tables below, such as an own account, a closed one or one
 * of somebody else. The accounts themselves come from the simulated operator.
 */
const FIBRE = '1000100001';
const UNNAMED = '1000100002';
const CLOSED = '1000100003';
const TELEPHONE = '2000200001';
const WIRELESS = '3000300001';
const MOBILE = '4000400001';
const LINKED = '1000100011';

/**
 * In the order of the screen, since the first test compares what it finds with this list.
 */
const fields = ['ACCOUNT NICKNAME', 'BILLING ADDRESS', 'BILLING EMAIL', 'CONTACT NUMBER'];
const box = (label: string) => screen.findByLabelText(label);

/** Presses the "EDIT" of a field, types, and presses "SAVE". */
async function change(label: string, text: string) {
  // Waits for the button, because the screen may still be loading. SAVE is looked up at once, as
  // pressing EDIT turns the field over without a request.
  fireEvent.press(await screen.findByRole('button', { name: `EDIT ${label}` }));
  fireEvent.changeText(await box(label), text);
  fireEvent.press(screen.getByRole('button', { name: `SAVE ${label}` }));
}

/**
 * Presses the answer in the dialog; up to here nothing may have been sent.
 */
const confirm = async () => fireEvent.press(await screen.findByText('Yes, Confirm'));

/** What stands in a box, once the screen shows again. */
const expectText = async (label: string, text: string) =>
  waitFor(() => expect(screen.getByLabelText(label).props.value).toBe(text));

// The last column counts the EDIT buttons. An own account has four, one for each field; the
// telephone account loses the one of the contact number; the wireless account shows the same four
// fields but keeps only the nickname open to change.
test.each([
  ['an own account', FIBRE, fields, 4],
  ['one whose number only the operator changes', TELEPHONE, fields, 3],
  ['one of a system that takes no changes', WIRELESS, fields, 1],
  ['a closed one', CLOSED, ['ACCOUNT NICKNAME'], 1],
  ['one of somebody else', LINKED, ['ACCOUNT NICKNAME'], 1],
])('%s shows what there is to change', async (_, account, shown, editable) => {
  await openAccount('AccountEdit', account);
  await box('ACCOUNT NICKNAME');
  await waitFor(() => expect(screen.getAllByText('EDIT')).toHaveLength(editable));
  // The filter keeps the order of the list, so toEqual checks which fields are there and also that
  // no other of the four is.
  expect(fields.filter((field) => screen.queryByLabelText(field))).toEqual(shown);
  // Sharing is offered on the closed account too, and is left out only for the account of somebody
  // else.
  expect(screen.queryByText('Account Sharing') === null).toBe(account === LINKED);
});

// A message means the text was refused. With null the text equals the saved one, so the field just
// closes. The nickname of blanks shows its hint, because a hint takes the place of the error text.
test.each([
  ['ACCOUNT NICKNAME', '   ', 'Max 25 characters'],
  ['ACCOUNT NICKNAME', '', 'Please fill up this field'],
  ['ACCOUNT NICKNAME', 'My House', null],
  ['BILLING EMAIL', 'aina@', 'Invalid format. Please check your email format'],
  ['BILLING EMAIL', 'aina@example.com', null],
  ['CONTACT NUMBER', '012345678', 'Invalid format. Please check your contact number format'],
  ['CONTACT NUMBER', '+60123456789', 'Invalid format. Please check your contact number format'],
])('%s "%s" is not worth a question: %s', async (label, text, message) => {
  await openAccount('AccountEdit', FIBRE);
  await change(label, text);
  if (message) expect(await screen.findByText(message)).toBeTruthy();
  else await waitFor(() => expect(screen.queryByText('SAVE')).toBeNull());
  expect(screen.queryByText('Oh Wait!')).toBeNull();
});

test('a new e-mail is saved after a question, and so is the one of before when it is to count again', async () => {
  const { gateway } = await openAccount('AccountEdit', FIBRE);
  await change('BILLING EMAIL', 'new@example.com');
  expect(gateway.requestsTo(endpoints.requestUpdateBillingEmail)).toHaveLength(0);
  await confirm();
  fireEvent.press(await screen.findByText('Okay'));
  await expectText('BILLING EMAIL', 'new@example.com');
  // A function, so that each call reads what the operator holds at that moment.
  const savedEmail = () => gateway.operator.accounts.find(({ number }) => number === FIBRE)?.email;
  expect(savedEmail()).toBe('new@example.com');

  // The new address now counts as the saved one, so typing it again closes the field without a
  // question.
  await change('BILLING EMAIL', 'new@example.com');
  await waitFor(() => expect(screen.queryByText('SAVE')).toBeNull());
  // The first address differs from the saved one again and has to be sent. That makes two requests
  // in all, as the repeat in between sent none.
  await change('BILLING EMAIL', 'aina@example.com');
  await confirm();
  await screen.findByText('Okay');
  expect(savedEmail()).toBe('aina@example.com');
  expect(gateway.requestsTo(endpoints.requestUpdateBillingEmail)).toHaveLength(2);
});

// An OK without content counts as a failure just as a refusal or a broken connection does: in all
// three cases the field goes back to the old text.
test.each([
  ['refused', { status: 200, body: { Status: { Type: 'NOK' } } }],
  ['answered with nothing', { status: 200, body: { Status: { Type: 'OK' }, Response: {} } }],
  ['cut off', { isCut: true }],
])('when a change of the e-mail is %s, the saved one comes back', async (_, answer) => {
  const { gateway } = await openAccount('AccountEdit', FIBRE);
  gateway.plan(endpoints.requestUpdateBillingEmail, answer);
  await change('BILLING EMAIL', 'new@example.com');
  await confirm();
  expect(await screen.findByText('Unable to proceed')).toBeTruthy();
  await expectText('BILLING EMAIL', 'aina@example.com');
});

test('without a connection nothing is sent, and what was typed stays', async () => {
  const { gateway, store } = await openAccount('AccountEdit', FIBRE);
  await change('BILLING EMAIL', 'new@example.com');
  // The connection goes only after SAVE, so the check that runs on confirming is the one that has
  // to stop the change.
  store.dispatch(setInternetStatus(false));
  await confirm();
  expect(await screen.findByText('No internet Connection')).toBeTruthy();
  await expectText('BILLING EMAIL', 'new@example.com');
  // SAVE still being there shows that the field is open and the customer can try again.
  expect(screen.getByText('SAVE')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.requestUpdateBillingEmail)).toHaveLength(0);
});

test('a mobile account changes with a token of its own only, and its new e-mail has to be confirmed', async () => {
  const { gateway } = await openAccount('AccountEdit', MOBILE);
  // Getting the token fails, so the update itself must not go out. The failure holds for one call:
  // the second try below succeeds without a new plan.
  gateway.plan(endpoints.convertIDAASTOJWT, { status: 500 });
  await change('BILLING EMAIL', 'new@example.com');
  await confirm();
  fireEvent.press(await screen.findByText('Okay'));
  await expectText('BILLING EMAIL', 'new@example.com');
  expect(gateway.requestsTo(endpoints.requestUpdateBillingProfile)).toHaveLength(0);

  // The field stayed open with the typed text, so SAVE can be pressed without EDIT.
  fireEvent.press(screen.getByText('SAVE'));
  await confirm();
  expect(await screen.findByText(/sent a confirmation email to: new@example.com/)).toBeTruthy();
});

// The last column is the part of the request that depends on the account. Only an own account
// without a nickname is an ADD and has no v_id; the account of somebody else is sent without a
// Relationship.
test.each([
  ['that has one', FIBRE, { OperationType: 'UPDATE_OWNER', v_id: 'N1', Relationship: 'Owner' }],
  ['that has none yet', UNNAMED, { OperationType: 'ADD_OWNER', Relationship: 'Owner' }],
  ['of somebody else', LINKED, { OperationType: 'UPDATE_NONOWNER', v_id: 'L3' }],
])('an account %s gets a nickname, which stays to be tried again when it is refused', async (_, account, expected) => {
  const { gateway } = await openAccount('AccountEdit', account);
  gateway.plan(endpoints.requestNonOwnerAccount, { status: 500 });
  // The leading blank is meant: text is trimmed only to see whether it is empty, and is sent as
  // typed.
  await change('ACCOUNT NICKNAME', ' Casa');
  await confirm();
  fireEvent.press(await screen.findByText('Okay'));
  await expectText('ACCOUNT NICKNAME', ' Casa');

  fireEvent.press(screen.getByText('SAVE'));
  await confirm();
  fireEvent.press(await screen.findByText('Okay'));
  await waitFor(() => expect(screen.queryByText('SAVE')).toBeNull());
  await expectText('ACCOUNT NICKNAME', ' Casa');
  // Takes the last request, since the first one was refused. toEqual compares the whole body, so
  // an additional value would fail the test.
  const sent = gateway.requestsTo(endpoints.requestNonOwnerAccount).at(-1)?.body;
  expect(sent).toEqual({ BillingAccountNo: account, AccountLabel: ' Casa', ...expected });
});

test('an owner ends the access of one person, and learns when that has failed', async () => {
  const { gateway } = await openAccount('AccountEdit', FIBRE);
  const remove = async () => {
    fireEvent.press(await screen.findByRole('link', { name: 'REMOVE Farah binti Rahman' }));
    await confirm();
  };
  // The first removal fails, so the person must still be listed for the second remove() to find
  // the link.
  gateway.plan(endpoints.requestNonOwnerAccount, { status: 500 });
  await remove();
  expect(await screen.findByText('Unable to proceed')).toBeTruthy();
  fireEvent.press(screen.getByText('Okay'));
  await remove();
  await waitFor(() => expect(gateway.operator.accounts[0]?.links.map(({ id }) => id)).toEqual(['L1']));
  // Leaves the screen and opens it again, to see that the remaining person is listed from renewed
  // data and the removed one is not.
  await reach('Account');
  await comeToRest(gateway);
  openNamedRoute('AccountEdit');
  await screen.findByText('Account Sharing');
  expect(screen.queryAllByRole('link', { name: /^REMOVE/ })).toHaveLength(1);
});

test('whoever removes their only account has none left, and no message leads to it', async () => {
  const { store } = await openAccount('AccountEdit', FIBRE, { signedInAs: 'marco' });
  fireEvent.press(await screen.findByText('REMOVE THIS ACCOUNT'));
  await confirm();
  // The empty list in the store comes first; only then is the screen expected to close.
  await waitFor(() => expect(store.getState().persist.cacheState.accounts.list_of_accounts).toEqual([]));
  await waitFor(() => expect(screen.queryByText('Account Details')).toBeNull());
  // Opening the summary by its route name, as a message would, has to end on the empty page now
  // that there is no account.
  openNamedRoute('AccountSummary');
  expect(await screen.findByText("It's quiet here...")).toBeTruthy();
});
