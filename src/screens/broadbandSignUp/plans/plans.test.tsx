import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { goBack, navigate, openRoutes } from '@/routes/navigate';
import { getOstraHomeProductList } from '@/store/broadbandSignUp/catalogue.requests';
import { setOrderId } from '@/store/broadbandSignUp/order';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import { tacVerificationStarted } from '@/store/broadbandSignUp/ostraHome.actions';
import { store } from '@/store/store';
import { pressLabel } from '@/testing/controls';
import { listenToEvents } from '@/testing/events';
import { chooseHomePlan, fillInApplicant, homePlans } from '@/testing/homeSignUp';
import { openScreen } from '@/testing/openScreen';
import { reach } from '@/testing/shown';

const signUp = () => homeSignUpOf(store.getState());

test('a filter loads its speed once, and the answer to an earlier one is dropped', async () => {
  const { gateway } = await openScreen('zelvoHomeMain');
  await screen.findByText('RM99/mth');
  gateway.answerLast(endpoints.getOstraHomeProductList);
  const events = listenToEvents('event_label');
  const earlier = store.dispatch(getOstraHomeProductList('30'));
  fireEvent.press(screen.getByText('500 Mbps'));
  await earlier;
  fireEvent.press(screen.getByText('500 Mbps'));
  expect(gateway.requestsTo(endpoints.getOstraHomeProductList).map(({ query }) => query.speed)).toEqual([
    '',
    '30',
    '500',
  ]);
  expect(events()).toEqual(['500 Mbps']);
  expect(signUp().productList?.map(({ planId }) => planId)).toEqual([homePlans.withTvPacks]);
});

test.each([
  ['maju', 'business', '100Mbps', /\/business\/biz\/fibre-broadband$/],
  ['aina', 'personal', '800Mbps', /planId=800Mbps-CONS-HSBB$/],
  ['aina', 'personal', '30Mbps', /\/anytimeanywhere$/],
] as const)('%s (%s) orders %s on the web', async (signedInAs, userType, plan, address) => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openScreen('zelvoHomeMain', { signedInAs, userType });
  await pressLabel(`Get It Now, ${plan}`);
  expect(open).toHaveBeenLastCalledWith(expect.stringMatching(address));
  expect(signUp().selectedPlan).toBeNull();
});

test('a guest takes a plan with a TV pack to the gate, and finds the list in order afterwards', async () => {
  await openScreen('zelvoHomeMain');
  fireEvent.press((await screen.findAllByText('Olzen Plus Pack'))[0]);
  const events = listenToEvents();
  await pressLabel('Get It Now, 500Mbps');
  expect(events()).toEqual(['User tap Get It Now on List of Plan screen for plan [zelvo Home 500Mbps]']);
  await reach('GetStarted');
  expect(signUp().draftInfo).toMatchObject({ PlanFee: 159, tvPack: { productId: 'PACK-OLZEN' } });

  store.dispatch(tacVerificationStarted());
  await act(async () => goBack());
  await pressLabel('Get It Now, 100Mbps');
  expect(signUp().draftInfo).toMatchObject({ PlanFee: 99, tvPack: null });
});

test('a link opens its plan once, whose option goes into the order', async () => {
  await openScreen('zelvoHomeMain', { signedInAs: 'aina', params: { fromWeb: homePlans.withOptions } });
  await screen.findByText('Usual Price RM149');
  fireEvent.press(screen.getByText('With Mesh Wi-Fi'));
  await screen.findByText('RM144/mth');
  expect(screen.queryByText('Usual Price RM149')).toBeNull();
  const events = listenToEvents();
  fireEvent.press(screen.getByText('Get It Now'));
  expect(events()).toEqual(['User tap Get It Now on plan details screen for plan [zelvo Home 300Mbps]']);
  await screen.findByText('Plan purchase options');
  expect(signUp().draftInfo).toMatchObject({ planMonthlyTotalPrice: 144, SmartDevices: { deviceId: 'OPTION-MESH' } });

  await act(async () => navigate('zelvoHomeMain', { fromWeb: homePlans.withOptions }));
  await screen.findByText('RM99/mth');
  expect(openRoutes().at(-1)).toBe('zelvoHomeMain');
});

test.each([
  ['Home', 'Zelvo Home', false],
  ['Home', 'Fibre Coverage', true],
  ['Support', /^Fibre Coverage Checker/, true],
] as const)('on %s, %s leaves nothing of an earlier sign-up', async (tab, name, isCheckCoverage) => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  await openScreen(tab);
  await act(async () => {
    await chooseHomePlan(homePlans.withTvPacks);
    fillInApplicant({ name: 'Siti' });
    store.dispatch(setOrderId('HO1'));
  });
  const wayIn = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(wayIn));
  expect(store.getState().ostraHome).toMatchObject({
    ostraHome: { selectedPlan: null, selectedSmartDevice: null, selectedTvPack: null, guestUser: { name: null } },
    order: { orderId: null },
    address: { isCheckCoverage },
  });
});

describe('the purchase options', () => {
  test('hand an account and its service to the change of plan', async () => {
    await openScreen('ExistingPlans', { signedInAs: 'aina' });
    await pressLabel('Proceed, My House');
    await reach('ChangePlanList');
    const { details, accountDetails } = store.getState().accounts;
    expect(details.current_account.nickname).toBe('My House');
    expect(accountDetails.currentService).toMatchObject({ serviceObj: details.current_account.ListOfServices?.[0] });
  });

  test.each([
    [undefined, 'GetStarted'],
    ['ravi', 'SearchAddress'],
    ['marco', 'SearchAddress'],
    ['hafiz', 'SearchAddress'],
    ['nora', 'SearchAddress'],
  ])('make way for %s', async (signedInAs, route) => {
    await openScreen('ExistingPlans', { signedInAs });
    await waitFor(() => expect(openRoutes()).toEqual(['Tab', route]));
  });
});
