import type { UnknownAction } from '@reduxjs/toolkit';

import { isSecure } from '@/config/backEnd/origins';
import { IPAY88_SYSTEM, PAYMENT_SOURCE, returnAddress } from '@/config/payments/payments';
import type { Failure } from '@/services/answers';
import type {
  CreateDetails,
  CreateDetailsRequest,
  Ipay88Details,
  PaymentBilling,
  VemuDetails,
} from '@/services/types/payments';
import { guard, single } from '@/store/guards';
import { type Payment, paymentCreated, type Submission } from '@/store/payments/global';
import { earlierOrder } from '@/store/payments/opened';
import { askToPayAgain, openGateway, rememberPayment } from '@/store/payments/opened.requests';
import { type Outcome, request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

interface Gateway<Details> {
  idOf: (details: Details) => string;
  addressOf: (details: Details) => string;
  systemName: string;
  route: Parameters<typeof openGateway>[0];
}

export const vemu: Gateway<VemuDetails> = {
  idOf: ({ MERCHANT_TRANID }) => MERCHANT_TRANID,
  addressOf: ({ VEMU_URL }) => VEMU_URL,
  systemName: '',
  route: 'PaymentGatewayVemuScreen',
};

export const ipay88: Gateway<Ipay88Details> = {
  idOf: ({ refNo }) => refNo,
  addressOf: ({ paymentUrl }) => paymentUrl,
  systemName: IPAY88_SYSTEM,
  route: 'PaymentGatewayIpay88Screen',
};

type Billings = { billings?: Pick<PaymentBilling, 'billingAccountNo' | 'amount'>[] };

/** One way to pay. */
interface Flow<Input, Body, Details> {
  /** What is paid: bills, unless it says something else. */
  kind?: Payment['kind'];
  gateway: Gateway<Details>;
  body: (input: Input, state: RootState) => Body;
  send: (body: Body) => Promise<Details | undefined>;
  started: () => UnknownAction;
  success?: (details: Details, body: Body) => UnknownAction;
  failed: (failure: Failure) => UnknownAction;
  event?: Parameters<typeof request<Body, Details>>[0]['event'];
  /** What has to be noted before the back end is asked. */
  before?: AppThunk;
  /** Sends what the payment is for, as it is now. */
  order?: (state: RootState) => AppThunk<Promise<Submission>>;
  /** The mobile system's name is stored with its payments, in place of the gateway's. */
  isOfMobileSystem?: (body: Body) => boolean;
  /** The details are for an order's own page, and for no gateway screen. */
  keepsDetails?: true;
  /** In place of opening the gateway's screen. */
  next?: (body: Body) => AppThunk<unknown>;
  /** In place of the general error dialog. */
  explain?: (failure: Failure) => AppThunk;
}

/** The app pays one thing at a time. */
const oneAtATime = guard();

/**
 * Asks the back end to create a payment, makes it the one in progress, and goes on to the gateway's page. A start that
 * fails leaves the last payment as it is: its result may still be on the screen.
 */
export function startPayment<Input, Body extends object, Details extends CreateDetails>(
  flow: Flow<Input, Body, Details>,
): (input: Input) => AppThunk<Promise<Outcome<Details>>> {
  const { gateway } = flow;
  const create = request<Body, Details>({
    start: flow.started,
    send: flow.send,
    // A refusal may come as an HTTP success. The address is about to get the payer's name and e-mail.
    test: (details) => Boolean(gateway.idOf(details)) && isSecure(String(gateway.addressOf(details))),
    done: flow.success,
    failed: flow.failed,
    event: flow.event,
    isBusy: true,
  });

  const start = single(
    (input: Input): AppThunk<Promise<Outcome<Details>>> =>
      async (dispatch, getState) => {
        if (flow.before) dispatch(flow.before);
        const state = getState();
        const body = flow.body(input, state);
        const outcome = await dispatch(create(body));
        if (!outcome.ok) {
          if (outcome.failure && flow.explain) dispatch(flow.explain(outcome.failure));
          else if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
          return outcome;
        }

        const { billings = [] } = body as Billings;
        const accountNumbers = billings.map(({ billingAccountNo }) => billingAccountNo);
        const order = flow.order?.(state);
        const { kind = 'bills' } = flow;
        const open = () => {
          dispatch(
            paymentCreated({
              kind,
              transId: gateway.idOf(outcome.answer),
              systemName: flow.isOfMobileSystem?.(body) ? 'QUASOR' : gateway.systemName,
              createDetails: flow.keepsDetails ? null : outcome.answer,
              accountNumbers,
              sendOrder: order ? () => dispatch(order) : null,
            }),
          );
          if (order) dispatch(rememberPayment(getState().payment.global));
          dispatch(flow.next ? flow.next(body) : openGateway(gateway.route));
        };
        // Asked before an order is the payment in progress: whoever says no has begun nothing that leaving would lose.
        askToPayAgain(order && earlierOrder(getState(), kind), open);
        return outcome;
      },
    oneAtATime,
  );
  return (input) => async (dispatch) => (await dispatch(start(input))) ?? { ok: false };
}

/** One of the customer's own bills. */
export type Bill = Required<Pick<PaymentBilling, 'billNo' | 'billingAccountNo' | 'amount'>>;

/** The bill of anybody's account, and where its receipt goes. */
export interface PayeeBill {
  billingAccountNo: string;
  amount: string | number;
  email: string;
}

/** An account as a request names it. */
export const toBilling = ({
  billNo = '',
  billingAccountNo,
  amount,
}: Omit<Bill, 'billNo'> & Partial<Bill>): PaymentBilling => ({
  billNo,
  billingAccountNo,
  amount,
  priceBeforeTax: '',
  taxAmount: '',
});

export const ipay88Body = (bill: Bill | PayeeBill, payerEmail?: string): CreateDetailsRequest => ({
  URL: returnAddress,
  paymentMethod: '2',
  isMobile: false,
  source: PAYMENT_SOURCE,
  systemName: IPAY88_SYSTEM,
  payerEmail,
  billings: [toBilling(bill)],
});

/** Of a payment for several accounts, analytics hears only the first. */
export const billEvents = ({ billings: [first] = [] }: Billings) =>
  ({
    done: 'PN05',
    failed: 'PN06',
    accountNumber: first?.billingAccountNo,
    amount: first?.amount,
    api1: 'getIPayGateway',
  }) as const;
