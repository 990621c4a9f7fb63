import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { backTaker } from '@/routes/backKey';
import { goBack, navigate, openRoutes } from '@/routes/navigate';
import { setDraftInfo } from '@/store/broadbandSignUp/choices';
import { ostraHomeCreateOrder } from '@/store/broadbandSignUp/order.requests';
import { setOrderMobileNumber, setSelectedCallPlan } from '@/store/broadbandSignUp/ostraHome.actions';
import { consentToAll, pressLabel } from '@/testing/controls';
import { chooseHomePlan, fillInApplicant, homePlans } from '@/testing/homeSignUp';
import { openScreen } from '@/testing/openScreen';

const press = async (text: string) => {
  const found = await screen.findByText(text);
  await act(async () => fireEvent.press(found));
};
const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));

async function openReview(from: 'Home' | 'zelvoHomeMain' = 'Home') {
  const { gateway, store } = await openScreen(from, { signedInAs: 'aina' });
  await act(async () => {
    await chooseHomePlan(homePlans.withOptions);
    fillInApplicant();
    store.dispatch(setOrderMobileNumber('0123456789'));
    const callPlan = { deviceOfferingGrp: 'IDD', deviceId: 'IDD-WORLD', deviceName: 'World', monthlyRc: 'RM 15' };
    store.dispatch(setSelectedCallPlan(callPlan));
    store.dispatch(setDraftInfo());
    for (const step of ['J1', 'J3', 'J4'] as const) await store.dispatch(ostraHomeCreateOrder(step));
    navigate('zelvoHomeReviewOrder');
  });
  return { gateway, orderId: store.getState().ostraHome.order.orderId ?? '' };
}

async function submitOrder() {
  const opened = await openReview();
  tick(/24 months/);
  tick(/Privacy Policy/);
  await press('Submit');
  await screen.findByText(opened.orderId);
  return opened;
}

test('the order goes out once, with both consents and the confirmed days, and only its success is confirmed', async () => {
  const { gateway, orderId } = await openReview();
  const submissions = () => gateway.requestsTo(endpoints.ostraHomeCreateOrder).slice(3);
  for (const amount of ['RM 129', 'RM 15', 'RM 144']) expect(screen.getByText(amount)).toBeTruthy();
  await press('Installation Details');
  expect(screen.getByText('B-11-02, LEVEL 11, Residensi Sastria')).toBeTruthy();
  for (const text of ['Edit', 'Weekend', 'Confirm', 'Edit', 'Weekday']) await press(text);
  await act(async () => goBack());
  expect(screen.getByText('Between Saturday or Sunday')).toBeTruthy();

  tick(/24 months/);
  fireEvent.press(screen.getByText(/^By submitting this form/));
  await press('Submit');
  expect(submissions()).toEqual([]);
  tick(/Privacy Policy/);
  gateway.plan(endpoints.ostraHomeCreateOrder, { isCut: true });
  await press('Submit');
  await press('Okay');
  expect(openRoutes().at(-1)).toBe('zelvoHomeReviewOrder');

  const answer = gateway.hold(endpoints.ostraHomeCreateOrder);
  await press('Submit');
  fireEvent.press(screen.getByRole('button', { name: 'Submit' }));
  await press('Edit');
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Home' })));
  expect(openRoutes().at(-1)).toBe('zelvoHomeReviewOrder');
  answer();
  await screen.findByText(orderId);
  expect(screen.getByText('RM 144')).toBeTruthy();
  expect(submissions()).toHaveLength(2);
  expect(submissions()[1]?.body.Data).toMatchObject({ MonthlyTotal: 144, PreferredInstallationTime: 'Weekend' });
  await act(async () => goBack());
  await waitFor(() => expect(openRoutes().at(-1)).toBe('zelvoHomeOrderSubmitted'));
});

test.each([
  ['covered', 'Home'],
  ['closed', 'zelvoHomeMain'],
] as const)('an order whose review a link has %s is confirmed all the same', async (_, from) => {
  const { gateway, orderId } = await openReview(from);
  await consentToAll();
  const answer = gateway.hold(endpoints.ostraHomeCreateOrder);
  await press('Submit');
  await act(async () => navigate('zelvoHomeMain'));
  await pressLabel('Get It Now, 100Mbps');
  answer();
  await screen.findByText(orderId);
  await press('Installation Details');
  for (const text of ['RM 144', /^B-11-02/]) expect(screen.getByText(text)).toBeTruthy();
});

test('only an accepted rating is thanked for, whatever becomes of the status', async () => {
  const { gateway, orderId } = await submitOrder();
  await press('Submit Feedback');
  expect(screen.getByText('Please select your rating')).toBeTruthy();
  expect(gateway.requestsTo(endpoints.beforeSubmitTnpsRating)).toEqual([]);

  gateway.plan(endpoints.submitTnpsRating, { status: 500 });
  for (const text of ['0', 'Others']) await press(text);
  fireEvent.changeText(screen.getByLabelText('Comment'), 'Too long');
  for (const text of ['Submit Feedback', 'Okay']) await press(text);
  expect(openRoutes().at(-1)).toBe('zelvoHomeOrderSubmitted');

  gateway.plan(endpoints.beforeSubmitTnpsRating, { status: 500 });
  for (const text of ['Submit Feedback', 'Okay']) await press(text);
  await screen.findByText('Thank You!');
  expect(gateway.operator.homeSignUps.ratings).toEqual([{ person: 'aina', orderId, rating: 0, comment: 'Too long' }]);
  expect(gateway.requestsTo(endpoints.submitTnpsRating)[1]?.query).toMatchObject({
    question: 'What could we do better?',
    mobile: '0123456789',
    email: 'aina@example.com',
  });
  await act(async () => backTaker()?.());
  expect(openRoutes()).toEqual(['Tab']);
});

test('"Back to Home" ends the survey without a rating', async () => {
  const { gateway, orderId } = await submitOrder();
  await press('Back to Home');
  await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
  expect([...gateway.operator.homeSignUps.surveyed]).toEqual([orderId]);
  expect(gateway.operator.homeSignUps.ratings).toEqual([]);
});
