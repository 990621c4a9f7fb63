import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { endpoints } from '@/config/backEnd/endpoints';
import { navigate, openRoutes } from '@/routes/navigate';
import { addNewLine } from '@/store/mobileLines/cart/addedLines';
import { addedLines } from '@/store/mobileLines/cart/managePlan';
import { updateMobileNumber } from '@/store/mobileLines/cart/numbers.requests';
import { initRegisterData } from '@/store/mobileLines/checkout/profile.requests';
import { setTotalUpfrontPayment, updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { updateDeliveryAddress } from '@/store/mobileLines/checkout/registerProfile';
import { checkSuppValidity } from '@/store/mobileLines/plan/postpaidCOP.requests';
import { setFlowType, setSuppType } from '@/store/mobileLines/verdo';
import { get5gProductList } from '@/store/mobileLines/verdo.requests';
import { store } from '@/store/store';
import { press } from '@/testing/controls';
import type { Network } from '@/testing/network';
import { openLine } from '@/testing/openLine';
import { comeToRest } from '@/testing/openScreen';
import { payAtGateway, pressBackKey } from '@/testing/payment';
import { dialog, shownDialog } from '@/testing/shown';
import { freeNumbers } from '@/testing/signUp';

const { dispatch, getState } = store;
const numbers = freeNumbers.slice(0, 2);

/** The review of two new numbers for Aina's group. */
async function openReview() {
  const { gateway } = await openLine('About', '0123456789');
  dispatch(setFlowType('ADD_SUPP_LINE'));
  dispatch(setSuppType('New Number'));
  await dispatch(checkSuppValidity());
  await dispatch(get5gProductList());
  await dispatch(initRegisterData());
  const RefNo = getState().verdo.verdo.transactionId ?? '';
  for (const MSISDN of numbers) {
    dispatch(addNewLine('New Number'));
    await dispatch(updateMobileNumber({ ItemCartId: addedLines(getState()).at(-1)?.id ?? 0, MSISDN, RefNo }));
  }
  for (const step of ['RP', 'CS'] as const) await dispatch(updateTransactionRecord(1, step));
  await dispatch(setTotalUpfrontPayment());
  await act(async () => navigate('ReviewChangePlan'));
  return { gateway, orderId: RefNo };
}

test('added lines are paid only for an address that is served, and then confirmed', async () => {
  const { gateway, orderId } = await openReview();
  const { deliveryAddress, alternateContact } = getState().accounts.registerProfile;
  const deliverTo = (billPostcode: string, alternativeContact = alternateContact) =>
    act(async () => {
      dispatch(updateDeliveryAddress({ newDeliveryAddress: { ...deliveryAddress, billPostcode }, alternativeContact }));
    });
  expect(screen.getByText('Add ZEL5G Postpaid Supplementary 39 × 2 lines')).toBeTruthy();
  fireEvent.press(screen.getByRole('checkbox'));
  await deliverTo('99999', '');
  expect(screen.getByRole('button', { name: 'AGREE & SUBMIT' })).toBeDisabled();

  await deliverTo('99999');
  await press('AGREE & SUBMIT');
  await press('Try Again');
  expect(gateway.requestsTo(endpoints.retrieveTransactionRecordCOP)).toEqual([]);

  await deliverTo('50450');
  await press('AGREE & SUBMIT');
  const { lines } = await payAtGateway(gateway);
  expect(await screen.findByText('Order Submitted')).toBeTruthy();
  expect(screen.getByText(orderId)).toBeTruthy();
  expect(screen.getByText(/50450, /)).toBeTruthy();
  expect(lines.map(({ cents }) => cents)).toEqual([78_00]);

  // Back at the review, the lines could be paid again.
  await pressBackKey();
  expect([openRoutes(), addedLines(getState())]).toEqual([['Tab'], []]);
});

/** The numbers that were given back. */
const released = (gateway: Network) =>
  gateway
    .requestsTo(endpoints.reserve5gSuppLinesAvailableNumber)
    .flatMap(({ body }) => (body.OperationType === 'UNRESERVE' ? body.MSISDN : []));

test('the home icon gives new numbers back without asking', async () => {
  const { gateway } = await openReview();
  fireEvent.press(screen.getByLabelText('Home'));
  await waitFor(() => expect(openRoutes()).toEqual(['Tab']));
  await waitFor(() => expect(released(gateway)).toEqual(numbers));
  expect(addedLines(getState())).toEqual([]);
});

test.each([
  ['UNSUCCESSFUL', 'gives new numbers back', numbers],
  ['PENDING', 'keeps new numbers, which may be paid', []],
] as const)('the way Home from a payment that is %s %s', async (status, _, expected) => {
  const { gateway } = await openReview();
  fireEvent.press(screen.getByRole('checkbox'));
  await press('AGREE & SUBMIT');
  await payAtGateway(gateway, status);
  await press('BACK TO HOME');
  if (shownDialog()) await press(dialog().buttonTitle);
  await comeToRest(gateway);
  expect([openRoutes(), addedLines(getState()), released(gateway)]).toEqual([['Tab'], [], expected]);
});
