/*
 * Tests the form for the billing address against a simulated gateway: saving in different systems,
 * dropping fields that are hidden, reporting what is missing, and opening without the lists of
 * choices. Each test opens the screen for one account, fills in the form and then looks at the
 * messages and at what reached the gateway.
 */
import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { choose, type } from '@/testing/controls';
import { openAccount } from '@/testing/openAccount';

test.each([
  ['1000100001', /SR number: SR/],
  ['2000200001', /SR number: SR/],
  // The staff of the mobile system answer without a number.
  ['4000400001', /reflected immediately\.$/],
])('the address of %s is changed in its own system', async (account, words) => {
  const { gateway } = await openAccount('AccountEditAddress', account);
  await type('STREET', 'Teratai');
  await choose('STATE', 'NEGERI SEMBILAN');
  fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText(words)).toBeTruthy();
  const address = gateway.operator.accounts.find(({ number }) => number === account)?.address;
  // Only street and state were typed. The digit in the postcode shows that untouched fields keep
  // their value and are not sent empty.
  expect(address).toMatchObject({ street: 'Teratai', state: 'NEGERI SEMBILAN', postcode: expect.stringMatching(/\d/) });
  fireEvent.press(screen.getByText('Okay'));
  await waitFor(() => expect(screen.queryByText('Edit Billing Address')).toBeNull());
});

test('a building without floors loses its floor', async () => {
  const { gateway } = await openAccount('AccountEditAddress', '1000100001');
  await type('FLOOR NUMBER', '12');
  // The three lists must have been asked for before the choices of the building type are opened.
  await waitFor(() => expect(gateway.requestsTo(endpoints.getListOfValue)).toHaveLength(3));
  fireEvent.press(screen.getByRole('combobox', { name: 'BUILDING TYPE' }));
  expect(await screen.findByRole('radio', { name: 'Shop Lot' })).toBeTruthy();
  expect(screen.queryByRole('radio', { name: 'P.O.Box' })).toBeNull();
  fireEvent.press(screen.getByRole('radio', { name: 'Landed' }));
  // Choosing Landed hides the floor. The 12 typed above must not travel along, which is why
  // FloorNo is expected to be empty below.
  expect(screen.queryByLabelText('FLOOR NUMBER')).toBeNull();
  fireEvent.press(screen.getByText('Save'));
  await screen.findByText('Success');
  expect(gateway.requestsTo(endpoints.requestUpdateBillingAddress)[0]?.body).toMatchObject({
    UpdateBillingProfileRequest: {
      // The number of the customer account.
      OrbelBillingProfileId: '201000377',
      BillingProfileKELVA: { SBLAddressCreate: { FloorNo: '', Section: '', OrbelAddressType: 'Landed' } },
    },
  });
});

test('what is missing is said where it is missing, and nothing is sent', async () => {
  const { gateway } = await openAccount('AccountEditAddress', '1000100002');
  // Choosing the prompt counts as having no state and is reported at once. The emptied unit number
  // is reported only on Save, so the count goes from 1 to 2.
  await choose('STATE', 'Select State');
  expect(screen.getAllByText('Please insert this field')).toHaveLength(1);
  await type('UNIT NO', '');
  expect(screen.getAllByText('Please insert this field')).toHaveLength(1);
  fireEvent.press(screen.getByText('Save'));
  expect(screen.getAllByText('Please insert this field')).toHaveLength(2);
  expect(gateway.requestsTo(endpoints.requestUpdateBillingAddress)).toHaveLength(0);
});

test('the form offers what the account has when the lists can not be had', async () => {
  await openAccount('AccountEditAddress', '1000100001', {
    signedInAs: 'aina',
    // The failure is planned before the screen opens, because the lists are requested then; times:
    // 3 covers all three requests.
    prepare: (gateway) => gateway.plan(endpoints.getListOfValue, { isCut: true, times: 3 }),
  });
  expect(within(await screen.findByRole('combobox', { name: 'STATE' })).getByText('SELANGOR')).toBeTruthy();
});
