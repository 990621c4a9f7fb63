import { waitFor } from '@testing-library/react-native';
import { type EndpointKey, endpoints } from '@/config/backEnd/endpoints';
import { navigate } from '@/routes/navigate';
import { setCurrentService } from '@/store/accounts/accountDetails.requests';
import { addNewLine } from '@/store/mobileLines/cart/addedLines';
import { addedLines, setCartSuccess } from '@/store/mobileLines/cart/managePlan';
import {
  setCartCOP,
  updateCartWithDevice,
  updateCartWithPenaltyCharges,
} from '@/store/mobileLines/cart/planChangeLine';
import { lockDevice, unlockDevice } from '@/store/mobileLines/checkout/deviceLock.requests';
import {
  handlePayment,
  requestProceedToPayment,
  requestTryAgainCreatedetailsVerdo,
  retrieveTransactionRecord,
} from '@/store/mobileLines/checkout/payment.requests';
import { initRegisterData } from '@/store/mobileLines/checkout/profile.requests';
import { setTotalUpfrontPayment, updateTransactionRecord } from '@/store/mobileLines/checkout/record.requests';
import { setRatingOrderConfirmation, setTempDeliveryAddress } from '@/store/mobileLines/checkout/registerProfile';
import { deviceTransactionIdSet, setBypassSuccess, setCurrentDevice } from '@/store/mobileLines/device/deviceAddOn';
import { setCurrentPlanAndServiceID, setSelectedCopPlan } from '@/store/mobileLines/plan/postpaidCOP';
import {
  type FlowType,
  get5gProductSuccess,
  type SuppType,
  setFlowType,
  setSuppType,
  setTransactionId,
} from '@/store/mobileLines/verdo';
import { finishPayment, submitPaidOrder } from '@/store/payments/finishPayment';
import { store } from '@/store/store';
import type { Network } from '@/testing/network';
import { chooseAccount } from '@/testing/openAccount';
import { freshStore } from '@/testing/openScreen';
import { endPayment } from '@/testing/payment';
import { dialog } from '@/testing/shown';
import { offerOf } from '../../../../backend/mobileLines/devices';

// No screen is drawn here: what counts is where an order leads.
jest.mock('@/routes/navigate', () => ({ ...jest.requireActual('@/routes/navigate'), navigate: jest.fn() }));

const { dispatch, getState } = store;
const record = () => getState().accounts.registerProfile;
const route = () => jest.mocked(navigate).mock.lastCall?.[0];
const refusal = { body: { Status: { Code: 400, Type: 'NOK' } } };

let gateway: Network;
const sent = (key: EndpointKey) => gateway.requestsTo(endpoints[key]).map(({ body }) => body);
const save = async (...steps: Parameters<typeof updateTransactionRecord>[1][]) => {
  for (const step of steps) expect([step, await dispatch(updateTransactionRecord(1, step))]).toEqual([step, true]);
};

function found<Value>(value: Value | undefined): Value {
  if (!value) throw new Error('The demo data lacks what this test orders');
  return value;
}

const deviceOf = (id: string) => found(gateway.operator.mobile.devices.find(({ DeviceInfo }) => DeviceInfo.id === id));

const kinds = { SOFT_BUNDLE: 'device', CHANGE_OF_PLAN: 'planChange', ADD_SUPP_LINE: 'supplementaryLines' } as const;

/** Aina has passed the check of an order for one of her lines. */
async function begin(flow: FlowType, number = '0123456789') {
  jest.mocked(navigate).mockClear();
  ({ gateway } = freshStore({ signedInAs: 'aina' }));
  const { mobile, personOf } = gateway.operator;
  const aina = found(personOf('aina'));
  const line = found(mobile.findLine(aina, number));
  const transaction = mobile.transactions.open(aina, { kind: kinds[flow], linesAllowed: 3 });
  await chooseAccount('4000400001');
  setCurrentService({
    serviceObj: structuredClone(line.service),
    acctObj: getState().accounts.details.current_account,
  });
  dispatch(get5gProductSuccess({ DisplayProduct: mobile.plans, PromotionalProduct: [] }));
  dispatch(setFlowType(flow));
  dispatch(setTransactionId(transaction.id));
  await dispatch(initRegisterData());
  return { ...line, transaction };
}

describe('a device', () => {
  /** Up to the page with the grand total. */
  async function orderDevice(id = 'DV2006', number?: string) {
    const order = await begin('SOFT_BUNDLE', number);
    const device = deviceOf(id);
    dispatch(deviceTransactionIdSet(order.transaction.id));
    dispatch(setCurrentDevice({ ...device, ...offerOf(device.DeviceInfo), PlanPrice: 0 }));
    dispatch(setBypassSuccess(Boolean(order.service.IsDeviceWaived)));
    dispatch(
      setTempDeliveryAddress({ ...record().billingAddress, billPostcode: '50100' }, { contactNo: '0191112222' }),
    );
    expect(await dispatch(lockDevice(false, device.DeviceInfo.skucode))).toBe(true);
    await save('CS', 'RP', 'DEL');
    await dispatch(retrieveTransactionRecord());
    return order;
  }

  async function comeBack(status: Parameters<typeof endPayment>[1]) {
    endPayment(gateway, status);
    dispatch(finishPayment());
    await dispatch(handlePayment());
  }

  const wizard = () => [record().currentPosition, record().paymentDetails.paymentPosition];

  test('is added after a declined and a good payment of its record’s total, and rated', async () => {
    const { service, transaction } = await orderDevice();
    expect(wizard()).toEqual([2, 0]);
    expect(transaction.checkout?.delivery).toMatchObject({ DeliveryPostcode: '50100', DeliveryMobileNo: '0191112222' });
    await dispatch(requestProceedToPayment());
    expect(wizard()).toEqual([3, 1]);
    expect(sent('request5gOwnerCreatedetailsVemu')).toMatchObject([
      {
        orderTrxRefId: transaction.id,
        revenueCode: '753',
        billings: [{ billingAccountNo: '4000400001', amount: 2749.5 }],
      },
    ]);

    await comeBack('UNSUCCESSFUL');
    expect([wizard(), sent('addDeviceSoftBundle')]).toEqual([[3, 2], []]);
    await dispatch(requestTryAgainCreatedetailsVerdo());
    await comeBack('SUCCESSFUL');
    expect([wizard(), record().orderConfirmation.error]).toEqual([[4, 3], false]);
    expect(service.SubscribedDeviceAddOn).toMatchObject([{ OfferingId: 'DV2006' }]);

    dispatch(setRatingOrderConfirmation(5));
    await save('FO');
    expect([transaction.checkout?.opinion?.Rating, route()]).toEqual(['5', 'ShareMoment']);
  });

  test('that is paid counts as not confirmed until its record is final, which can be tried again', async () => {
    const { service } = await orderDevice();
    await dispatch(requestProceedToPayment());
    gateway.plan(endpoints.updateQuasorTransactionRecordV2, refusal);
    await comeBack('SUCCESSFUL');
    expect([dialog().buttonTitle, wizard(), sent('addDeviceSoftBundle')]).toEqual(['TRY AGAIN', [3, 2], []]);

    dialog().onButtonPress?.();
    await waitFor(() => expect(wizard()).toEqual([4, 3]));
    expect(service.SubscribedDeviceAddOn).toHaveLength(1);
  });

  test('that costs nothing, its upfront payment being waived, asks for no payment’s status', async () => {
    await orderDevice('DV2007', '0126655447');
    await dispatch(handlePayment());
    expect([record().paymentDetails.grandTotal, wizard()]).toEqual([0, [2, 0]]);
  });

  test('offers another try when a second payment can’t be created, unless its lock is gone', async () => {
    await orderDevice();
    gateway.plan(endpoints.request5gOwnerCreatedetailsVemu, { status: 500 });
    await dispatch(requestTryAgainCreatedetailsVerdo());
    expect(dialog().body).toMatchObject({ type: 'ostraReserveFailed' });
    dialog().onButtonPress?.();
    await waitFor(() => expect(wizard()).toEqual([3, 1]));
    expect(gateway.operator.payments.all).toHaveLength(1);

    expect(await dispatch(unlockDevice())).toBe(true);
    await dispatch(requestTryAgainCreatedetailsVerdo());
    expect(dialog().body).toMatchObject({ type: 'VERDO_LOCK_EXPIRE' });
  });
});

describe('a change of plan', () => {
  async function orderPlan(device?: string, penalty = 0) {
    const order = await begin('CHANGE_OF_PLAN');
    const { ProdCode, ProductName, ServiceID, SubscriberId = '' } = order.service;
    const plan = found(gateway.operator.mobile.plans.find(({ OfferingId }) => OfferingId === 'PO6129'));
    dispatch(setCurrentPlanAndServiceID(ProdCode, ProductName, ServiceID));
    dispatch(setSelectedCopPlan({ ...plan, SubscriberId }));
    dispatch(setCartCOP());
    order.terms.penaltyCents = penalty * 100;
    dispatch(updateCartWithPenaltyCharges(penalty));
    if (device) {
      dispatch(updateCartWithDevice(deviceOf(device).DeviceInfo));
      await dispatch(lockDevice(true, deviceOf(device).DeviceInfo.skucode));
    }
    await save('RP', 'CS', 'DEL');
    return order;
  }

  test('without a price is sent at once, and confirmed only when it is taken', async () => {
    const { account, transaction } = await orderPlan();
    gateway.plan(endpoints.requestChangeOfPlan, { body: { Status: { Code: 200, Type: 'OK' }, Response: 'Queued' } });
    await dispatch(retrieveTransactionRecord());
    expect([route(), record().isLoading, record().orderConfirmation.error]).toEqual([undefined, false, true]);

    await dispatch(retrieveTransactionRecord());
    expect([route(), account.openOrder]).toEqual(['ConfirmationChangePlan', transaction.id]);
    expect(sent('requestChangeOfPlan')[1]).toMatchObject({
      PrimaryOfferingId: 'PO6099',
      OfferingId: 'PO6129',
      GroupId: '',
      CustomerId: '205000640',
    });
  });

  test('that ends the contract of a device costs its penalty', async () => {
    await orderPlan(undefined, 250);
    await dispatch(retrieveTransactionRecord());
    expect(sent('request5gOwnerCreatedetailsVemu')[0].billings[0].amount).toBe(250);
  });

  test('with a device is paid first, and a record without a total is not taken for a free one', async () => {
    await orderPlan('DV2003');
    gateway.plan(endpoints.retrieveTransactionRecordCOP, {
      body: { Status: { Code: 200, Type: 'OK' }, Response: { CartDetails: [{ Payment: [{}] }] } },
    });
    await dispatch(retrieveTransactionRecord());
    expect([record().hasError, dialog().isVisible, sent('requestChangeOfPlan')]).toEqual([true, true, []]);

    await dispatch(retrieveTransactionRecord());
    expect([route(), sent('request5gOwnerCreatedetailsVemu')[0].billings[0].amount]).toEqual([
      'VerdoPaymentContainer',
      1349,
    ]);
  });
});

describe('added lines', () => {
  async function orderLines(type: SuppType, numbers: string[]) {
    const order = await begin('ADD_SUPP_LINE');
    dispatch(setSuppType(type));
    dispatch(addNewLine(type, true));
    const line = found(addedLines(getState())[0]);
    const verified = { ...line, status: 'Verified', telcoName: 'Selat Telecom' } as const;
    dispatch(setCartSuccess(numbers.map((number, id) => ({ ...verified, id, number }))));
    for (const number of numbers) gateway.operator.mobile.numbers.reserve(order.transaction, number);
    await save('RP', 'CS', 'DEL');
    return order;
  }

  const newNumbers = ['01152028888', '01152078888'];

  test('with new numbers join the group once what was calculated is paid', async () => {
    const { service } = await orderLines('New Number', newNumbers);
    await dispatch(setTotalUpfrontPayment());
    await dispatch(retrieveTransactionRecord());
    expect([route(), endPayment(gateway, 'SUCCESSFUL').lines[0]?.cents]).toEqual(['VerdoPaymentContainer', 78_00]);

    await dispatch(submitPaidOrder(getState().payment.global.transId));
    expect(route()).toBe('ConfirmationChangePlan');
    expect(service.GroupMembers?.slice(2).map(({ MemberServiceID }) => MemberServiceID)).toEqual(newNumbers);
  });

  test('that are brought over name their operator, and join at once', async () => {
    await orderLines('MNP', ['0167778881']);
    expect(sent('updateTransactionRecordCOP')[1].CartDetails[0].SupplementaryLines).toMatchObject([
      { MSISDN: '0167778881', LineType: 's', DonrID: 'Selat Telecom' },
    ]);
    await dispatch(setTotalUpfrontPayment());
    await dispatch(retrieveTransactionRecord());
    expect([route(), gateway.operator.payments.all]).toEqual(['ConfirmationChangePlan', []]);
  });

  test.each([
    { status: 500 },
    { body: { status: { type: 'NOK' } } },
    { body: { status: { type: 'OK' }, response: [{}] } },
    { body: { status: { type: 'OK' }, response: [] } },
  ])('are neither paid nor sent after the calculation answered %j', async (answer) => {
    await orderLines('New Number', newNumbers);
    await dispatch(setTotalUpfrontPayment());
    gateway.plan(endpoints.paymentCalculate, answer);
    await dispatch(setTotalUpfrontPayment());
    expect(record()).toMatchObject({ hasError: true, isLoading: false, totalUpfrontPayment5GVerdo: null });
    await dispatch(retrieveTransactionRecord());
    expect([sent('addMemberSupplementary'), gateway.operator.payments.all]).toEqual([[], []]);
  });

  test.each([
    ['ADD_SUPP_LINE', ['752', '752']],
    ['CHANGE_OF_PLAN', ['753', '752']],
  ] as const)('a foreigner’s tries in the flow %s are booked under %j', async (flow, codes) => {
    ({ gateway } = freshStore({ signedInAs: 'marco' }));
    dispatch(setFlowType(flow));
    dispatch(setTransactionId('MT1'));
    await dispatch(requestProceedToPayment());
    await dispatch(requestTryAgainCreatedetailsVerdo());
    expect(sent('request5gOwnerCreatedetailsVemu').map(({ revenueCode }) => revenueCode)).toEqual(codes);
  });
});

test('a step whose cart is missing fails before anything is sent', async () => {
  await begin('CHANGE_OF_PLAN');
  expect(await dispatch(updateTransactionRecord(1, 'CS'))).toBe(false);
  expect([record().hasError, dialog().isVisible, sent('updateTransactionRecordCOP')]).toEqual([true, true, []]);
});
