import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { told } from '@/platform/vendors/outsideServices';
import { goBack, openRoutes } from '@/routes/navigate';
import { setInternetStatus } from '@/store/core/network';
import { openAccount } from '@/testing/openAccount';
import { openScreen } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';

const { checkEligibilityRebate24Hour: check, claimRebate24HourV3: claim } = endpoints;
const banner = { name: '24 Hours Service Restoration Guarantee' };
const NOTHING = 'There is no amount eligible to be claimed';

const press = async (name: string, place = 0) =>
  fireEvent.press((await screen.findAllByRole('button', { name }))[place] as never);
const expectStack = (...routes: string[]) => waitFor(() => expect(openRoutes()).toEqual(['Tab', ...routes]));
const events = () => JSON.stringify(told);

beforeEach(() => {
  told.length = 0;
});

test('the banner leads to a claim, which goes out once, for its own account, and not a second time', async () => {
  const { gateway } = await openAccount('AccountSummary', '1000100001');
  await press(banner.name);
  expect(await screen.findByText('RM50 rebate for the late repair of your fibre', { normalizer: String })).toBeTruthy();
  expect(screen.getAllByText(/^Expired by/)).toHaveLength(1);
  expect(gateway.requestsTo(check)).toHaveLength(1);
  expect(events()).toContain('USER_IS_ELIGIBLE');

  await Promise.all([press('Claim', 1), press('Claim', 1)]);
  expect(await screen.findByText('58311902')).toBeTruthy();
  expect(gateway.requestsTo(claim).map(({ body }) => body)).toEqual([
    { billAcctNo: '1000100002', ttNumber: 58311902, serviceId: 'aina.penang@zelvo' },
  ]);
  await press('Back');
  await expectStack('AccountSummary');

  await press(banner.name);
  await press('Claim', 1);
  await waitFor(() => expect(events()).toContain('USER_CLAIM_24HOURS_REBATE_FAILED'));
});

test.each([
  ['a linked account', '1000100011', true, 0],
  ['another billing system', '2000200001', true, 1],
  ['a banner that is switched off', '1000100001', false, 1],
])('the summary has no banner for %s', async (_case, account, show24HoursRebate, checks) => {
  const { gateway, store } = await openAccount('AccountSummary', account, {
    signedInAs: 'aina',
    prepare: ({ plan }) => plan(endpoints.getHomeGreetings, { body: { response: { show24HoursRebate } }, times: 9 }),
  });
  await screen.findByRole('img', { name: /RM\d/ });
  await waitFor(() => expect(screen.queryAllByRole('progressbar')).toHaveLength(0));
  await waitFor(() => expect(store.getState().rewards.rebate.eligible).toBe(checks > 0));
  expect(gateway.requestsTo(check)).toHaveLength(checks);
  expect(screen.queryAllByRole('button', banner)).toHaveLength(0);
});

test('only a good answer says that there is nothing to claim', async () => {
  await openScreen('ClaimRebate', {
    signedInAs: 'aina',
    prepare({ plan }) {
      for (const next of [{ status: 500 }, { body: { response: null } }, { status: 204 }]) plan(check, next);
    },
  });
  await press('TRY AGAIN');
  await waitFor(() => expect(events().match(/USER_IS_NOT_ELIGIBLE/g)?.length).toBeGreaterThan(1));
  expect(screen.queryByText(NOTHING)).toBeNull();
  await press('TRY AGAIN');
  expect(await screen.findByText(NOTHING)).toBeTruthy();
});

test('a claim needs a connection and the very words of success; a refusal leaves the list', async () => {
  const { gateway, store } = await openScreen('ClaimRebate', { signedInAs: 'aina' });
  await screen.findAllByText('Claim');
  await act(async () => store.dispatch(setInternetStatus(false)));
  await press('Claim');
  await screen.findByText('No internet Connection');
  await press('Okay');
  expect(gateway.requestsTo(claim)).toEqual([]);

  await act(async () => store.dispatch(setInternetStatus(true)));
  gateway.plan(claim, { body: { response: 'Ticket Successfully Submitted' } });
  await press('Claim');
  await press('Okay');
  expect(await screen.findByText('1000100001')).toBeTruthy();
  await expectStack('ClaimRebate');
});

test('a guest signs in first; without an open account the confirmation gives way to the list of accounts', async () => {
  const { gateway } = await openScreen('ClaimRebate');
  await expectStack('GetStarted');
  expect(gateway.requestsTo(check)).toEqual([]);
  gateway.whoSignsIn = 'aina';
  await press('LOGIN');
  await press('Claim');
  await screen.findByText('1-58204417');
  // The claim below would go out again.
  await pressBackKey();
  await expectStack('AccountScreen');
});

test('the ID form sends nothing for a guest or an empty field, and never the ID', async () => {
  const { gateway } = await openScreen('Redemption24Hours');
  await expectStack('Redemption24Hours', 'GetStarted');
  await act(async () => goBack());
  await press('Check Eligibility');
  await screen.findByText('Please insert this field');
  fireEvent.changeText(screen.getByLabelText('NRIC, PASSPORT OR BRN NO.'), 'A1234567');
  await press('Check Eligibility');
  await expectStack('Redemption24Hours', 'GetStarted');
  expect(gateway.requestsTo(check)).toEqual([]);

  gateway.whoSignsIn = 'aina';
  await press('LOGIN');
  await expectStack('Redemption24Hours');
  await press('Check Eligibility');
  await waitFor(() => expect(gateway.requestsTo(check)).toHaveLength(1));
  expect(JSON.stringify(gateway.requests)).not.toContain('A1234567');
  await press('Back');
  await expectStack('AccountScreen');
});
