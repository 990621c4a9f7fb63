/*
 * Drives the sign-up cart through its screens as a customer would, against a gateway whose
 * requests can be read and whose failures can be planned, and checks the price sum directly. The
 * flows cover new numbers, switched-in groups, device plans, changes of plan and pages opened
 * without an order. Steps within a test build on each other, since the store and the open screen
 * carry over from one press to the next.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import { cartTotal } from '@/screens/mobileSignUp/cart/cartTotal';
import { signUpLines } from '@/store/mobileSignUp/managePlan';
import { store } from '@/store/store';
import { cartShows, choose, dismiss, press, route, type } from '@/testing/cartScreens';
import { button } from '@/testing/controls';
import { openScreen } from '@/testing/openScreen';
import { choosePlan, freeNumbers, signUpPlans } from '@/testing/signUp';
import type { CartLine } from '@/utils/products/mobileCart';

const lines = () => signUpLines(store.getState());

/**
 * The plan is chosen before the page opens, because a cart page without an order leads Home, as
 * the last test shows. The gateway is returned for tests that read requests or plan failures.
 */
async function openPurchase(plan: string, signedInAs = 'aina') {
  const { gateway } = await openScreen('Home', { signedInAs });
  await choosePlan(plan);
  await act(async () => navigate('TypeOfPurchase'));
  return gateway;
}

// In turn: 99.90 drops to 99 and adds 30; an exemption removes the fee of 50; two passport lines
// pay 300 each while the fee is left out; 200 and 899 are counted once as 1099; and 999 plus one
// deposit of 300 gives 1299.
test.each([
  ['fees count without their sen', {}, [{ planUpfrontPayment: '99.90' }, { planUpfrontPayment: 30 }], 129],
  ['an exempt customer pays no fee', { isExempt: true }, [{ planUpfrontPayment: 50 }], 0],
  ['a passport pays deposits instead', { hasPassport: true }, [{ planUpfrontPayment: 50 }, {}], 600],
  ['a device counts its fee once', { isDevicePlan: true }, [{ planUpfrontPayment: 200, planDevicePrice: '899' }], 1099],
  ['a device and a passport', { isDevicePlan: true, hasPassport: true }, [{ planDevicePrice: 999 }], 1299],
])('the total: %s', (_, terms, fields, total) => {
  const cart = fields.map((line) => ({ type: 'New Number', ...line }) as CartLine);
  expect(cartTotal(cart, { isDevicePlan: false, isExempt: false, hasPassport: false, ...terms })).toBe(total);
});

test('new numbers are paged, reserved and deleted; checkout waits for all of them', async () => {
  const gateway = await openPurchase(signUpPlans.value);
  await press('New number');
  await press(freeNumbers[0], 'radio');
  for (const _ of [1, 2, 3]) {
    await press('Refresh', 'link');
    // The numbers must be back before the next refresh: one pressed during loading would ask for
    // start 0 instead of the next page.
    await screen.findAllByRole('radio');
  }
  expect(button('VERIFY')).toBeDisabled();
  const searches = gateway.requestsTo(endpoints.requestQuasorAvailableNumberV3);
  expect(searches.map(({ body }) => body.startNum)).toEqual([0, 10, 20, 0]);

  await press(freeNumbers[1], 'radio');
  // The failed reservation keeps the choice, so the second VERIFY works without picking the number
  // again.
  gateway.plan(endpoints.reserveQuasorOstraNumber, { status: 500 });
  await press('VERIFY');
  await dismiss('GENERIC_ERROR_DIALOG');
  expect(button('CHECKOUT')).toBeDisabled();
  await press('VERIFY');
  expect(await screen.findByText(`New Number: ${freeNumbers[1]}`)).toBeTruthy();

  await press('Tap to Add Line');
  await press('Switch to zelvo');
  await dismiss('OSTRA_QUASER_DIFFERENT_PURCHASE_TYPE');
  await press('New number');
  await cartShows('RM 100.00');
  // The second line is counted in the total but has no number yet, so checkout stays closed.
  expect(button('CHECKOUT')).toBeDisabled();

  await press('Delete New Number');
  await press('Delete');
  await cartShows('RM 50.00');
  expect(lines().map(({ number }) => number)).toEqual([freeNumbers[1]]);
  await press('CHECKOUT');
  expect(route()).toBe('OstraUserAgreement');
});

test('a group is switched in with a re-typed principal number and no number twice, and deleted as a whole', async () => {
  await openPurchase(signUpPlans.value);
  await press('Switch to zelvo');
  expect(button('YES, PROCEED')).toBeDisabled();
  await press('2', 'radio');
  await press('YES, PROCEED');

  await type('PRINCIPAL NUMBER', '112345670');
  expect(screen.getByText('Invalid format. Please check your principal mobile number')).toBeTruthy();
  await type('RE-TYPE PRINCIPAL NUMBER', '112345670');
  expect(button('VERIFY')).toBeDisabled();
  // Correcting the first entry leaves the re-typed one behind, so the two must be made to agree
  // again.
  await type('PRINCIPAL NUMBER', '161234560');
  expect(screen.getByText('Number mismatched! Please re-enter.')).toBeTruthy();
  expect(button('VERIFY')).toBeDisabled();
  await type('RE-TYPE PRINCIPAL NUMBER', '161234560');
  await press('VERIFY');

  await type('SUPPLEMENTARY NUMBER', '161234560');
  expect(screen.getByText('Mobile number already exist. Enter another number.')).toBeTruthy();
  expect(button('VERIFY')).toBeDisabled();
  await type('SUPPLEMENTARY NUMBER', '161234561');
  await press('VERIFY');
  expect(lines().map(({ number }) => number)).toEqual(['0161234560', '0161234561']);
  expect(button('CHECKOUT')).toBeEnabled();

  // Deleting the principal line takes its supplementary line along.
  await press('Delete 0161234560');
  await press('Delete');
  await waitFor(() => expect(lines()).toEqual([]));
});

test('a device plan is still the one bought after a switch-in was given up; a sold-out one leads to the plans', async () => {
  await openPurchase(signUpPlans.device);
  await press('Switch to zelvo');
  await press('YES, PROCEED');
  // A device plan has room for one line here, so a count of 2 can't be chosen.
  expect(await screen.findByRole('radio', { name: '2' })).toBeDisabled();
  await press('1', 'radio');
  await press('YES, PROCEED');
  expect(screen.getByRole('combobox', { name: 'Plan' })).toBeDisabled();
  expect(lines()).toMatchObject([{ type: 'Principal', planName: 'zelvo Mobile 99 Promotion' }]);

  // Gives up the switch-in step by step; the total that follows is that of the device plan, not of
  // the port-in plan.
  for (const way of ['Back', 'Close', 'Back']) await press(way);
  await press('New number');
  await cartShows('RM 1,099.00');
  await choose('Plan', 'zelvo Mobile 79 with Orbel Phone X2');
  // Dismissing the dialog keeps the old plan and its total; following it the second time empties
  // the cart and opens the plan list.
  await dismiss('DEVICE_NO_STOCK');
  await cartShows('RM 1,099.00');

  // The line can't be deleted, and would refuse every other type of purchase.
  await choose('Plan', 'zelvo Mobile 79 with Orbel Phone X2');
  await press('Take Me There');
  expect([openRoutes(), lines()]).toEqual([['Tab', 'PlanList'], []]);
});

test('a change of plan goes to checkout only for the own line that was verified last', async () => {
  await openPurchase(signUpPlans.device);
  await press('Change of Plan');
  await press('VERIFY');
  expect(lines()).toMatchObject([{ number: '0123456789', status: 'Verified' }]);
  expect(button('CHECKOUT')).toBeEnabled();

  await press('Edit', 'link');
  // The first line is refused for its contract and the second for its eligibility. A refusal
  // leaves the editor open, so the next line can be chosen straight away.
  for (const [own, refusal] of [
    [/0198877665/, 'SERVICE_IN_CONTRACT'],
    [/0127788990/, 'PLAN_NOT_ELIGIBLE'],
  ] as const) {
    await choose('Current Plan', own);
    expect(screen.getByText('No available plan')).toBeTruthy();
    expect(button('CHECKOUT')).toBeDisabled();
    await press('VERIFY');
    await dismiss(refusal);
  }
});

test('opened without an order, the pages of a cart lead Home', async () => {
  await openScreen('Home', { signedInAs: 'aina' });
  for (const name of ['TypeOfPurchase', 'SwitchToZelvo', 'ManagePlanOstra', 'ManageYourLine', 'ChangePlan'] as const) {
    await act(async () => navigate(name));
    await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
  }
});
