import { screen } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { getVoltiaSubscribe } from '@/store/mobileLines/subsidy/voltia.requests';
import { press } from '@/testing/controls';
import { chooseAccount } from '@/testing/openAccount';
import { chooseLine, openLine } from '@/testing/openLine';
import { freshStore } from '@/testing/openScreen';
import { pressBackKey } from '@/testing/payment';

const LINE = '0126655447';

const yellow = { body: { response: { responseFlag: 'YELLOW', responseMessage: 'Not today', responseCode: 'JP77' } } };

const openDetails = ({ isClaimed = false } = {}) =>
  openLine('AccountDetails', LINE, ({ operator: { mobile } }) => {
    mobile.subsidy.isSettlingToday = () => false;
    if (isClaimed) mobile.subsidy.claims.add(LINE);
  });

test('the subsidy is claimed after a consent, and cancelled again', async () => {
  const { gateway } = await openDetails();
  await press('CLAIM NOW');
  expect(await screen.findByRole('button', { name: 'CLAIM' })).toBeDisabled();
  await press(/I have read the Privacy Notice/);
  await press('CLAIM');
  await screen.findByText('Hooray!');
  await press('Back To Service Details');

  await press('I WANT TO CANCEL');
  await press('Yes, Proceed');
  await screen.findByText('Successful.');
  await press('Back To Service Details');
  expect(await screen.findByText('CLAIM NOW')).toBeTruthy();

  const sent = [{ body: { billingAccountNo: '205000640', msisdn: LINE, SubscriberId: `SUB${LINE}` } }];
  expect(gateway.requestsTo(endpoints.setQuasorPrihatinRegister)).toMatchObject(sent);
  expect(gateway.requestsTo(endpoints.setQuasorPrihatinTermination)).toMatchObject(sent);
});

test('a refused or failed claim says so, and leaves the customer where they are', async () => {
  const { gateway } = await openDetails();
  gateway.plan(endpoints.getVoltiaEligible, yellow);
  gateway.plan(endpoints.setQuasorPrihatinRegister, yellow);
  gateway.plan(endpoints.setQuasorPrihatinRegister, { status: 500 });
  await press('CLAIM NOW');
  await screen.findByText('Not today');
  await press('Okay');

  await press('CLAIM NOW');
  await press(/I have read the Privacy Notice/);
  await press('CLAIM');
  await screen.findByText('Not today');
  await press('Okay');
  await press('CLAIM');
  await screen.findByText('Uh oh!');
  await press('Try Again');
  expect(screen.getByRole('button', { name: 'CLAIM' })).toBeEnabled();
});

test('the card follows a claim and a cancellation whose answers were lost', async () => {
  const { gateway } = await openDetails();
  gateway.plan(endpoints.setQuasorPrihatinRegister, { isAnswerLost: true });
  gateway.plan(endpoints.setQuasorPrihatinTermination, { isAnswerLost: true });
  await press('CLAIM NOW');
  await press(/I have read the Privacy Notice/);
  await press('CLAIM');
  await press('Try Again');
  await pressBackKey();
  await press('I WANT TO CANCEL');
  await press('Yes, Proceed');
  await press('Okay');
  expect(await screen.findByText('CLAIM NOW')).toBeTruthy();
});

test('a cancellation on the first of a month is refused with its code, and the card then offers none', async () => {
  const { gateway } = await openDetails({ isClaimed: true });
  await press('I WANT TO CANCEL');
  gateway.operator.mobile.subsidy.isSettlingToday = () => true;
  await press('Yes, Proceed');
  await screen.findByText(/^\[JP03 /);
  await press('Okay');
  expect(await screen.findByText(/not allowed on first day/)).toBeTruthy();
  expect(screen.queryByText('I WANT TO CANCEL')).toBeNull();
});

test('what is known of one line, or still on its way, never counts for the next', async () => {
  const { store } = freshStore({ signedInAs: 'aina' });
  const check = () => store.dispatch(getVoltiaSubscribe({ billingAccountNo: '205000640', msisdn: LINE }));
  await chooseAccount('4000400001');
  chooseLine(LINE);
  await check();
  expect(store.getState().voltia.subscribeData.msisdn).toBe(LINE);

  const late = check();
  chooseLine('0123456789');
  await late;
  expect(store.getState().voltia.subscribeData).toEqual({});
});
