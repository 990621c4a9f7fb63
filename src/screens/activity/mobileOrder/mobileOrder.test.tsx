import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { endpoints } from '@/config/backEnd/endpoints';
import { goBack } from '@/routes/navigate';
import { lineTitle, orderBanner, paymentOf } from '@/screens/activity/mobileOrder/orderStatus';
import type { MobileOrderStatus } from '@/services/types/activity';
import { store } from '@/store/store';
import { withActivities } from '@/testing/activities';

const STATUS = endpoints.getQuasorMobileTransStatus;
const UPDATE = endpoints.updateQuasorTransactionRecord;

test.each([
  [[], 'We are processing your order', undefined],
  [['COMPLETED', 'COMPLETED'], 'Your order has been completed', '#00C20B'],
  [['DRAFT', 'PENDING PAYMENT'], 'Your order is in draft', undefined],
  [['USER CANCELLED', 'CANCELLED'], 'Your order has been cancelled', '#BBBBBB'],
  [['COMPLETED', 'CANCELLED'], 'We are processing your order', '#F5BF42'],
  [['DRAFT', 'EXPIRED'], 'We are processing your order', '#F5BF42'],
])('lines at %j: "%s"', (stages, text, fill) => {
  expect(orderBanner(stages.map((lineStage) => ({ lineStage })))).toEqual({ text, fill });
});

test('a change of SIM card has no title, unless its line comes from another operator', () => {
  const titles = ['N', 'P'].map((lineType) => lineTitle({ lineType, PlanName: 'Change SIM Card' }));
  expect(titles).toEqual(['', 'Switch to zelvo (Principal)']);
});

const paid = { PaymentAmount: '500.0', DevicePrice: '0.0', DepositAmount: '0.0', DeliveryFee: '8.0' };

test.each<[string, MobileOrderStatus, Record<string, number>, number]>([
  [
    'a device is part of the payment, a deposit is not',
    { PaymentDetails: { ...paid, DevicePrice: '299.0', DepositAmount: '300.0' } },
    { 'Upfront Payment': 201, 'Device Price': 299, 'Foreigner Deposit': 300, 'Delivery Charges': 8 },
    808,
  ],
  [
    'a pick-up hides its fee and counts it',
    { PaymentDetails: paid, DeliveryInfo: {}, PickupInfoList: { SelfPickCity: 'Ipoh' } },
    { 'Upfront Payment': 500 },
    508,
  ],
  [
    'a missing amount does not take the total with it',
    { PaymentDetails: { PaymentAmount: '39.0', DevicePrice: null, DepositAmount: '0.00' } },
    { 'Upfront Payment': 39, 'Foreigner Deposit': 0, 'Delivery Charges': 0 },
    39,
  ],
])('%s', (_, order, rows, total) => {
  expect(paymentOf(order)).toEqual({ rows, total });
});

test('an order shows after a retry, leads to the line that was pressed, and gives way to the next order', async () => {
  const { gateway, open } = await withActivities();
  gateway.plan(STATUS, { status: 500 });
  await open('MO4003');
  fireEvent.press(await screen.findByText('TRY AGAIN'));
  expect(await screen.findByText('RM 416.00')).toBeTruthy();
  expect(screen.getByText(/Petaling Jaya, 46200,\sSelangor/)).toBeTruthy();

  fireEvent.press(screen.getAllByText('Track My Order')[1]);
  expect(await screen.findByText('There is an unpaid bill on this number.')).toBeTruthy();
  expect(screen.getByText('0167700232')).toBeTruthy();

  goBack();
  goBack();
  await open('MO4004');
  expect(await screen.findByText(/^Self collect on \d\d \w{3} \d{4} \(09:30 onwards\)$/)).toBeTruthy();
  expect(screen.queryAllByText(/RM 416.00|Delivery/)).toHaveLength(0);
});

describe('cancelling a draft', () => {
  async function cancel(prepare?: (gateway: Awaited<ReturnType<typeof withActivities>>['gateway']) => void) {
    const { gateway, open } = await withActivities();
    await open('MO4001');
    prepare?.(gateway);
    fireEvent.press(await screen.findByText('Cancel Order'));
    fireEvent.press(await screen.findByText('Yes, Proceed'));
    return gateway;
  }

  test('names the order and the customer, and leaves nothing to track', async () => {
    const gateway = await cancel();
    expect(await screen.findByText('Your order has been cancelled')).toBeTruthy();
    const { idValue } = store.getState().persist.profile;
    expect(gateway.requestsTo(UPDATE).map(({ body }) => body)).toEqual([
      { TransactionID: 'MO4001', IdValue: idValue, OperationType: 'CANCEL', Status: '15', LastStep: '' },
    ]);
    expect(screen.getByRole('link', { name: 'Track My Order' })).toBeDisabled();
  });

  test.each([
    ['sends nothing without the token of its journey', endpoints.convertIDAASTOJWT, [0, 1]],
    ['loads the order again when it is refused', UPDATE, [1, 2]],
  ])('%s', async (_, failing, counts) => {
    const gateway = await cancel((network) => network.plan(failing, { status: 500 }));
    expect(await screen.findByText('Unable to proceed')).toBeTruthy();
    await waitFor(() => expect([UPDATE, STATUS].map((path) => gateway.requestsTo(path).length)).toEqual(counts));
    expect(store.getState().persist.profile.token).toBeTruthy();
  });
});
