/*
 * Drives the support form as a guest or a customer would, against a simulated gateway. The helpers
 * press, choose and type; `openAsAina` sets how many accounts the customer has, which changes the
 * fields on screen. The results are read from the bodies sent and from the forms that the help
 * desk holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getDocumentAsync } from 'expo-document-picker';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigationRef } from '@/routes/navigate';
import { store } from '@/store/store';
import { choose, type } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openScreen } from '@/testing/openScreen';

// The document picker is native, so each test queues the answer that it would give.
jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));
jest.mock('@/platform/files/localFile', () => ({
  // One byte over the limit, so a file for which the picker reports no size is refused once it is
  // measured here.
  sizeOf: async () => 1_000_001,
  toFormPart: async (_uri: string, name: string, type: string) => new File(['%PDF-1.7'], name, { type }),
}));

/**
 * Waits for the text to appear, then lets the promises started by the press settle before the next
 * step.
 */
const press = async (text: string) => {
  const found = await screen.findByText(text);
  await act(async () => fireEvent.press(found));
};
const openList = (name: string) => fireEvent.press(screen.getByRole('combobox', { name }));
/**
 * The answer is queued before the button is pressed. The name doubles as uri, so files with
 * different names get different keys in the list.
 */
async function attach(name: string, size?: number) {
  jest
    .mocked(getDocumentAsync)
    .mockResolvedValueOnce({ canceled: false, assets: [{ uri: name, name, size, lastModified: 0 }] });
  await press('Upload File');
}
/**
 * The product is chosen first because the types of enquiry on offer depend on it.
 */
async function enquire(product: string, enquiry: string) {
  await choose('Product of Interest', product);
  await choose('Enquiry Type', enquiry);
  await choose('Enquiry Details', 'Complaint');
  await type('Description', 'It drops');
}
/**
 * `queryAllByText` gives an empty list rather than an error, so an absent text counts as 0.
 */
const count = (text: string) => screen.queryAllByText(text).length;
const sentTo = (gateway: Network) => gateway.requestsTo(endpoints.submitFeedbackForm).map(({ body }) => body);

/** With the first of her accounts, as many as are asked for. */
async function openAsAina(accounts: number, profile = {}) {
  const { gateway } = await openScreen('FeedbackForm', {
    signedInAs: 'aina',
    saved: { profile },
    prepare({ operator }) {
      const hers = operator.accounts.filter(({ customer }) => customer.person === 'aina').slice(0, accounts);
      // Exchanges the contents of the array in place, so whatever already refers to it sees the
      // shorter list.
      operator.accounts.splice(0, Infinity, ...hers);
    },
  });
  // The fields for the sender depend on the number of accounts, so the tests may begin only when
  // the list has arrived.
  await waitFor(() => expect(store.getState().persist.cacheState.accounts.list_of_accounts).toHaveLength(accounts));
  return gateway;
}

test('a guest has to say who they are, but is told so only in fields that they have been in', async () => {
  const { gateway } = await openScreen('FeedbackForm');
  await press('Submit');
  // The three pickers complain at once; the empty text fields stay silent until they have been
  // visited.
  expect([count('Please select this field'), count('Please insert this field')]).toEqual([3, 0]);
  await enquire('zelvo Home only', 'Bill');
  for (const name of ['Name', 'Account Number', 'Mobile Number', 'Email Address']) {
    fireEvent(screen.getByLabelText(name), 'blur');
  }
  await press('Submit');
  // The choices are now made and the four text fields have been left empty, so the counts swap to
  // 0 and 4.
  expect([count('Please select this field'), count('Please insert this field')]).toEqual([0, 4]);
  expect(sentTo(gateway)).toEqual([]);
});

test('a customer with one account sends what the app knows of them, and no technical report', async () => {
  const gateway = await openAsAina(1);
  expect(screen.getByText('1000100001 (My House)')).toBeTruthy();
  await enquire('zelvo Home only', 'Bill');
  await press('Submit');
  await press('Back To Home');
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
  // Comparing the entries fixes the names, their order and their number, so one stray technical
  // field would fail the test.
  expect(Object.entries(sentTo(gateway)[0])).toEqual([
    ['name', 'Aina binti Rahman'],
    ['email', 'aina@example.com'],
    ['accountNumber', '1000100001'],
    ['mobileNumber', '0123456789'],
    ['productType', 'zelvo Home only'],
    ['enquiryType', 'Bill'],
    ['enquiryDetails', 'Complaint'],
    ['description', 'It drops'],
  ]);
});

test('what a customer without account and number leaves empty goes out empty', async () => {
  // A null email is still a known value, so no box is offered for it, while the missing account
  // and phone number give empty boxes. All three go out as empty strings.
  const gateway = await openAsAina(0, { email: null, idaasData: {} });
  await enquire('zelvo Home only', 'Bill');
  await press('Submit');
  await screen.findByText('Back To Home');
  expect(sentTo(gateway)).toMatchObject([{ email: '', accountNumber: '', mobileNumber: '' }]);
});

test('a technical report needs its place; its texts outlive another type of enquiry, its choices do not', async () => {
  const gateway = await openAsAina(2);
  // Before a product is chosen, the list must not offer Technical.
  openList('Enquiry Type');
  expect(count('Technical')).toBe(0);
  await press('Bill');
  await enquire('zelvo Mobile only', 'Technical');
  await press('Submit');
  expect(count('Please select this field')).toBe(2);

  await choose('Account Number', '1000100002');
  await choose('Select State', 'PERAK');
  await press('Voice');
  const place = { 'Address Line 1': '7', 'Address Line 2': 'Jalan Ipoh', 'Town/City': 'Ipoh', Postcode: '30000' };
  for (const [name, text] of Object.entries(place)) await type(name, text);
  // The cut hits the next submission only. That request is still recorded, so `sentTo` later
  // returns two bodies, the failed report and the enquiry.
  gateway.plan(endpoints.submitFeedbackForm, { isCut: true });
  await press('Submit');
  await screen.findByText(/some error on your feedback submission/);
  await press('Okay');
  await choose('Enquiry Type', 'Bill');
  await press('Submit');
  await screen.findByText('Back To Home');

  const typed = { accountNumber: '1000100002', addressLine2: 'Jalan Ipoh', postcode: '30000', state: 'PERAK' };
  const [report, enquiry] = sentTo(gateway);
  // Signal and environment were not touched in this test, so 'Full' and 'Indoor' are what the form
  // starts with.
  expect(report).toMatchObject({ ...typed, effectedService: 'Voice', signalBar: 'Full', environment: 'Indoor' });
  // An optional line left empty is missing from the body altogether.
  expect(report).not.toHaveProperty('addressLine3');
  expect(enquiry).toMatchObject(typed);
  expect(enquiry).not.toHaveProperty('effectedService');
});

test('five files of up to a million bytes go out in their order', async () => {
  const gateway = await openAsAina(1);
  // The first size is refused as the picker reports it, the second only after `sizeOf` has
  // measured the file.
  for (const size of [1_000_001, undefined]) {
    await attach('Large.pdf', size);
    expect(screen.getByText(/file size exceeded 1 MB/)).toBeTruthy();
    await press('Okay');
  }
  // Six files of exactly the permitted size: A to E fill the list and F is refused for the count.
  for (const name of 'ABCDEF') await attach(`${name}.pdf`, 1_000_000);
  expect(screen.getByText(/maximum number of file/)).toBeTruthy();
  await press('Okay');
  fireEvent.press(screen.getByLabelText('Remove B.pdf'));
  await attach('G.pdf', 5);

  await enquire('zelvo Home only', 'Bill');
  await press('Submit');
  await screen.findByText('Back To Home');
  const [held] = gateway.operator.helpDesk.forms;
  // Removing B closes the gap and G joins at the end, so the order of picking is kept.
  expect(held?.files.map(({ label }) => label)).toEqual(['A.pdf', 'C.pdf', 'D.pdf', 'E.pdf', 'G.pdf']);
});

// Each row is a different way to fail: a refusal in the body, a body that is no answer of this
// service, and a broken connection.
test.each([
  ['a no with the status of a yes', { body: { status: { type: 'NOK' } } }],
  ['the text of another server', { body: 'Sign in to this network' }],
  ['no answer', { isCut: true }],
])('%s is no success, and the form can be sent again', async (_, planned) => {
  const gateway = await openAsAina(1);
  gateway.plan(endpoints.submitFeedbackForm, planned);
  await enquire('zelvo Home only', 'Bill');
  await press('Submit');
  await screen.findByText(/^There is some error on your feedback/);
  // The second Submit follows without any typing, so the form must have kept its values after the
  // failure.
  for (const text of ['Okay', 'Submit', 'Back To Home']) await press(text);
  expect(gateway.operator.helpDesk.forms).toHaveLength(1);
});
