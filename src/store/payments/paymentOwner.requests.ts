/*
 * Sets up the ways a customer pays their own bills, a roaming deposit or an order, each as a flow
 * handed to `startPayment`. A flow pairs one set of actions from `paymentOwner` with a gateway, a
 * request body and an API call; `startPayment` sends the body, dispatches those actions and then
 * opens the gateway or runs the flow's `next`. Flows for orders also reach into `orderOf`, before
 * the request for preparation and after it for submitting the order. All of them share the single
 * guard inside `startPayment`, so none starts while another is starting.
 */
import { returnAddress, returnAddress5g, revenueCodes } from '@/config/payments/payments';
import { navigate } from '@/routes/navigate';
import { type Failure, firstErrorText } from '@/services/answers';
import { paymentApi } from '@/services/api/paymentApi';
import type {
  CreateDetailsRequest,
  RoamingDepositRequest,
  SignUpPaymentRequest,
  VemuDetails,
} from '@/services/types/payments';
import { orderOf } from '@/store/payments/orders';
import {
  ostraPayment,
  ownerIpay88,
  ownerVemu,
  roamingDeposit,
  verdoAddSuppPayment,
  verdoCopPayment,
  verdoPayment,
} from '@/store/payments/paymentOwner';
import {
  type Bill,
  billEvents,
  ipay88,
  ipay88Body,
  startPayment,
  toBilling,
  vemu,
} from '@/store/payments/startPayment';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** Pays several bills at once. Linked accounts may be among them. */
export const bulkRequestOwnerCreatedetailsVemu = startPayment({
  ...ownerVemu,
  gateway: vemu,
  // `startPayment` later reads the account numbers back from `billings`, so their order here is
  // the order stored with the payment.
  body: (bills: Bill[]): CreateDetailsRequest => ({
    paymentMethod: '1',
    isMobile: false,
    URL: returnAddress,
    billings: bills.map(toBilling),
  }),
  send: paymentApi.requestOwnerCreatedetailsVemu,
  // Called without arguments on purpose: handed over directly, `success` would get the details as
  // its payload, as the order flows below want it to.
  success: () => ownerVemu.success(),
  event: billEvents,
});

export const requestOwnerCreatedetailsVemu = (bill: Bill) => bulkRequestOwnerCreatedetailsVemu([bill]);

export const requestOwnerCreatedetailsIpay88 = startPayment({
  ...ownerIpay88,
  gateway: ipay88,
  // `startPayment` calls this with the state as second argument. Passed bare, `ipay88Body` would
  // take that state for `payerEmail`.
  body: (bill: Bill) => ipay88Body(bill),
  send: paymentApi.requestOwnerCreatedetailsIpay88,
  success: () => ownerIpay88.success(),
  event: billEvents,
});

/**
 * Decides both the endpoint and the system name stored with the payment, so the two can't
 * disagree.
 */
const isQuasor = ({ systemName }: RoamingDepositRequest) => systemName === 'QUASOR';

export const requestOwnerCreatedetailsInternationalRoaming = startPayment({
  ...roamingDeposit,
  kind: 'deposit',
  gateway: vemu,
  body: (deposit: RoamingDepositRequest) => deposit,
  // The stored system name matters after payment too: for 'QUASOR' the receipt still has to
  // request the roaming add-on itself.
  send: (deposit) =>
    isQuasor(deposit)
      ? paymentApi.requestQuasorOwnerCreatedetailsInternationalRoaming(deposit)
      : paymentApi.requestOwnerCreatedetailsInternationalRoaming(deposit),
  // The second argument is the body that was sent, so the line comes from the deposit and not from
  // the answer.
  success: (_, { mobileNo }) => roamingDeposit.success({ payIrMsisdn: mobileNo }),
  event: { done: 'PN15', failed: 'PN16', api1: 'requestOwnerCreatedetailsInternationalRoaming' },
  isOfMobileSystem: isQuasor,
});

/** Pays the order of a new mobile customer. The back end knows what it costs. */
export const requestOwnerCreatedetailsOstra = startPayment<void, SignUpPaymentRequest, VemuDetails>({
  ...ostraPayment,
  kind: 'signUp',
  gateway: vemu,
  // Runs before `startPayment` reads the state, so the body below sees whatever this changed.
  before: (dispatch) => void dispatch(orderOf('signUp').beforePayment()),
  // A charge of null counts as 0, so null and 0 both give `revenueCodes.order`, while 50 gives
  // `revenueCodes.foreignerOrder`.
  body(_, state) {
    const { orderNumber, accountCode, foreignerCharge } = orderOf('signUp');
    return {
      URL: returnAddress,
      orderTrxRefId: orderNumber(state),
      IdValue: state.persist.profile.idValue,
      AccountCode: accountCode(state),
      RevenueCode: (foreignerCharge(state) ?? 0) > 0 ? revenueCodes.foreignerOrder : revenueCodes.order,
    };
  },
  send: paymentApi.requestQuasorCreatedetailsOstra,
  event: { done: 'PN31', failed: 'PN32', api1: 'requestQuasorCreatedetailsOstra' },
  // Gets the same state the body was built from, so a change made while the request runs doesn't
  // alter what is submitted.
  order: (state) => orderOf('signUp').submit(state),
  isOfMobileSystem: () => true,
  keepsDetails: true,
  // The details reach this page through `ostraPayment.success`, because `keepsDetails` leaves them
  // out of the payment in progress.
  next: () => orderOf('signUp').showGateway(),
});

/** What an existing customer's order costs, and who pays it. */
interface OrderPaymentRequest extends Omit<Bill, 'billNo'> {
  payerEmail: string;
  systemName: string;
  source: string;
  mobileNo: string;
  orderTrxRefId: string;
  revenueCode: string;
}

/**
 * What differs by kind of order: the actions that report it, the address the gateway returns to,
 * and the screen shown once an expired order is given up.
 */
const verdoFlows = {
  deviceAddOn: { actions: verdoPayment, URL: returnAddress, exit: 'AccountSummary' },
  changeOfPlan: { actions: verdoCopPayment, URL: returnAddress5g, exit: 'AccountSummary' },
  supplementaryLines: {
    actions: verdoAddSuppPayment,
    URL: returnAddress5g,
    exit: 'AccountDetails',
  },
} as const;

/** Whether an order can't be paid any more, because what was held for it has been released. */
export const isLockExpired = ({ data }: Failure) => firstErrorText(data) === 'Locked device is expired';

/**
 * `orderOf(kind)` is looked up inside the callbacks, thus when a payment runs and not when this
 * module loads.
 */
function startVerdoPayment(kind: keyof typeof verdoFlows) {
  const { actions, URL, exit } = verdoFlows[kind];
  return startPayment({
    ...actions,
    kind,
    gateway: vemu,
    before: (dispatch) => void dispatch(orderOf(kind).beforePayment()),
    // `billNo` is overwritten after the spread because `toBilling` fills a missing one with an
    // empty text.
    body: (order: OrderPaymentRequest): CreateDetailsRequest => ({
      payerEmail: order.payerEmail,
      URL,
      systemName: order.systemName,
      source: order.source,
      mobileNo: order.mobileNo,
      orderTrxRefId: order.orderTrxRefId,
      revenueCode: order.revenueCode,
      paymentMethod: '1',
      isMobile: false,
      billings: [{ ...toBilling(order), billNo: undefined }],
    }),
    send: paymentApi.request5gOwnerCreatedetailsVemu,
    order: (state) => orderOf(kind).submit(state),
    isOfMobileSystem: () => true,
    // Both branches give a thunk for `startPayment` to dispatch; the second merely navigates and
    // ignores `dispatch`.
    next: () => (kind === 'deviceAddOn' ? orderOf(kind).showGateway() : () => navigate('VerdoPaymentContainer')),
    // Replaces the general error dialog altogether, so other failures have to show it from here.
    explain: (failure) => (dispatch) => {
      if (!isLockExpired(failure)) return dialogBoxList('GENERIC_ERROR_DIALOG');
      dialogBoxList('VERDO_LOCK_EXPIRE', () => {
        // Runs from the dialog's callback, so the order is kept until then. Supplementary lines
        // leave to 'AccountDetails', the other two kinds to 'AccountSummary'.
        dispatch(orderOf(kind).abandon());
        navigate(exit);
      });
    },
  });
}

export const requestOwnerCreatedetailsVerdo = startVerdoPayment('deviceAddOn');
export const requestOwnerCreatedetailsVerdoCop = startVerdoPayment('changeOfPlan');
export const requestOwnerCreatedetailsVerdoAddSupp = startVerdoPayment('supplementaryLines');
