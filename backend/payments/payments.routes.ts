import { endpoints } from '@/config/backEnd/endpoints';
import type { PaymentBilling } from '@/services/types/payments';
import { type Account, balanceCents, heldBy } from '../accounts/accounts';
import { onOwnAccount } from '../accounts/onAccount';
import { findAddOn, ROAMING } from '../accounts/services';
import { capitalOk, plain, refuse } from '../core/answers';
import type { Person } from '../identity/people';
import type { GatewayAnswer, Route, RouteContext, Routes } from '../types';
import { toHistory, toIpay88Details, toStatus, toVemuDetails } from './paymentRecords';
import type { GatewayName, NewPayment } from './payments';

const MINIMUM_CENTS = 1_00;
const MAXIMUM_CENTS = 1_000_000_00;
const DEPOSIT_CENTS = 300_00;

/** Nothing for what is no amount. */
const centsOf = (amount: unknown) =>
  /^\d*\.?\d+$|^\d+\.$/.test(String(amount)) ? Math.round(Number(amount) * 100) : 0;

const billingsOf = ({ body }: RouteContext): Partial<PaymentBilling>[] =>
  Array.isArray(body.billings) ? body.billings : [];

/** Creates a payment, and answers with what its gateway's page has to be told. */
function create(context: RouteContext, payment: Omit<NewPayment, 'payer' | 'returnUrl'>): GatewayAnswer {
  const { body, operator } = context;
  const person: Person | undefined = context.person;
  const returns = [endpoints.getPaymentReturnURL, endpoints.get5gPaymentReturnURL].map(operator.atSite);
  if (!returns.includes(body.URL)) return refuse(400, 'This return address is not ours');
  const created = operator.payments.create({
    ...payment,
    payer: {
      id: person?.id,
      name: person?.claims.name ?? 'Guest',
      email: String(body.payerEmail ?? person?.claims.email ?? ''),
    },
    returnUrl: body.URL,
  });
  return plain((created.gateway === 'vemu' ? toVemuDetails : toIpay88Details)(created, operator.atSite));
}

/** Less than the minimum is taken only when it is all that is owed. */
const isPayable = (account: Account, cents: number) =>
  cents > 0 && cents <= MAXIMUM_CENTS && (cents >= MINIMUM_CENTS || cents === balanceCents(account));

/** Bills of the customer's own and linked accounts, or of any account that exists. */
const payBills =
  (gateway: GatewayName, flow: 'bills' | 'anyone'): Route =>
  (context) => {
    const { person, operator } = context;
    const payable =
      flow === 'bills' ? heldBy(person, operator.accounts).map(({ account }) => account) : operator.accounts;
    const lines = billingsOf(context).map(({ billingAccountNo, amount }) => ({
      account: payable.find(({ number }) => number === billingAccountNo),
      cents: centsOf(amount),
    }));
    if (lines.length === 0) return refuse(400, 'There is nothing to pay');
    for (const { account, cents } of lines) {
      if (!account) return refuse(404, 'No such account', 'ACCOUNT_NOT_FOUND');
      if (!isPayable(account, cents)) return refuse(400, 'This amount can not be paid');
    }
    return create(context, { gateway, flow, lines });
  };

const payDeposit = onOwnAccount(
  (context) => billingsOf(context)[0]?.billingAccountNo,
  ({ account }, context) => {
    if (!account.needsRoamingDeposit) return refuse(409, 'No deposit is due');
    if (centsOf(billingsOf(context)[0]?.amount) !== DEPOSIT_CENTS) return refuse(400, 'The deposit is another amount');
    const onPaid = () => {
      account.needsRoamingDeposit = false;
      // The older mobile system gets no order from the app: the deposit itself switches roaming on.
      if (account.customer.system !== 'ZAZIDU') return;
      const line = account.services.find(({ ServiceID }) => ServiceID === context.body.mobileNo);
      const roaming = findAddOn(account.services, line?.SubscriberId, ROAMING);
      if (roaming) roaming.IsActivated = 'enabled';
    };
    return create(context, { gateway: 'vemu', flow: 'deposit', lines: [{ account, cents: DEPOSIT_CENTS }], onPaid });
  },
);

/** The order knows its price. An app that names one has to name that. */
const payOrder =
  (namesPrice: boolean): Route =>
  (context) => {
    const { payments } = context.operator;
    const orderReference = String(context.body.orderTrxRefId);
    const order = payments.orders.get(orderReference);
    if (order?.person !== context.person.id) return refuse(404, 'No such order');
    if (payments.isPaid(orderReference)) return refuse(409, 'This order has been paid');
    const refusal = order.refusal?.();
    if (refusal) return refuse(400, refusal);
    const { account, cents } = order;
    if (namesPrice && centsOf(billingsOf(context)[0]?.amount) !== cents) {
      return refuse(400, 'The order costs another amount');
    }
    return create(context, { gateway: 'vemu', flow: 'order', lines: [{ account, cents }], orderReference });
  };

/** A customer's payment is theirs alone; a guest's is for whoever knows its id. */
const answerStatus =
  (gateway: GatewayName, isForOrders = false): Route =>
  ({ query, operator, person }) => {
    const payment = operator.payments.find(gateway, gateway === 'vemu' ? query.MERCHANT_TRANID : query.UNIQUE_TRX_ID);
    const isTheirs = payment && (!payment.payer.id || payment.payer.id === person?.id);
    if (!isTheirs || isForOrders !== (payment.flow === 'order')) return refuse(404, 'No such payment');
    return isForOrders && !query.ID_VALUE ? refuse(400, 'The ID number is missing') : plain(toStatus(payment));
  };

export const paymentRoutes: Routes = {
  requestOwnerCreatedetailsVemu: payBills('vemu', 'bills'),
  requestOwnerCreatedetailsIpay88: payBills('ipay88', 'bills'),
  requestNonOwnerCreatedetailsVemu: payBills('vemu', 'anyone'),
  requestNonOwnerCreatedetailsIpay88: payBills('ipay88', 'anyone'),
  requestGuestCreatedetailsVemu: payBills('vemu', 'anyone'),
  requestGuestCreatedetailsIpay88: payBills('ipay88', 'anyone'),
  requestOwnerCreatedetailsInternationalRoaming: payDeposit,
  requestQuasorOwnerCreatedetailsInternationalRoaming: payDeposit,
  requestQuasorCreatedetailsOstra: payOrder(false),
  request5gOwnerCreatedetailsVemu: payOrder(true),

  getPaymentStatusVemu: answerStatus('vemu'),
  getPaymentStatusIpay88: answerStatus('ipay88'),
  getGuestPaymentStatusVemu: answerStatus('vemu'),
  getGuestPaymentStatusIpay88: answerStatus('ipay88'),
  getPaymentStatusOstra: answerStatus('vemu', true),
  getDeviceAddOnPaymentStatus: answerStatus('vemu', true),

  getNonOwnerAccountPaymentHistory: ({ operator, person }) =>
    capitalOk(
      operator.payments.all
        .filter(({ flow, payer, status }) => flow === 'anyone' && payer.id === person.id && status === 'SUCCESSFUL')
        .reverse()
        .flatMap(toHistory),
    ),
};
