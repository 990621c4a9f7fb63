import { environment } from '@/config/backEnd/api';
import { endpoints } from '@/config/backEnd/endpoints';

/** Where a gateway sends the customer when a payment has ended. */
export const returnAddress = environment.basePortalURL + endpoints.getPaymentReturnURL;

/** The same for a change of plan and for added lines. */
export const returnAddress5g = environment.base5gPortalURL + endpoints.get5gPaymentReturnURL;

/** Where the card gateway tells how a registration for autopay went. */
export const autopayStatusAddress = environment.basePortalURL + endpoints.getAutopayStatusIpay88;

/** How the app names itself to the payment services. */
export const PAYMENT_SOURCE = 'VIREVOR-ODA';

/** The billing system whose name stands for the gateway iPay88. Any other name means Vemu. */
export const IPAY88_SYSTEM = 'ZAZIDU';

/** What some customers pay before they may roam, in ringgit. */
export const ROAMING_DEPOSIT = '300';

/** What a payment is booked as. */
export const revenueCodes = { foreignerOrder: 752, order: 753, roamingDeposit: 755 } as const;

/** A page whose title holds one of these comes from a server in front of the gateway, which has failed. */
export const gatewayErrorTitles = [
  'Object not found',
  '502 Bad Gateway',
  '405 Unknown Reason',
  '405 Not Allowed',
  'Proxy Error',
  '500 - Internal server error.',
  '404 Not Found',
];

const received = { sign: 'check', fill: 'green', title: 'Thank you!' } as const;

const unsuccessful = {
  sign: 'cross',
  fill: 'red',
  title: 'Yikes,',
  line: 'seems like something went wrong!',
  note: "We're sorry, our record shows payment is unsuccessful",
} as const;

const pending = {
  sign: 'clock',
  fill: 'orange',
  title: 'Hold on!',
  line: 'We are validating your payment',
  note: 'Kindly check your payment history within 1 hour for payment to reflect.',
} as const;

/** What the result of a payment tells the payer. */
export const paymentResults = {
  SUCCESSFUL: {
    ...received,
    line: 'We have received your RM {amount}.',
    note: '{payer}Your payment will be reflected within 1 hour.',
  },
  UNSUCCESSFUL: unsuccessful,
  PENDING: pending,
  /** The gateway's page broke, and the back end knows of no money. */
  ERROR: unsuccessful,
  /** Paid, but the order was not taken. */
  FAILSUBMIT: {
    ...received,
    line: 'We have received your RM {amount} but we encountered a problem with your order. Please give us some time to fix and we will email you the order confirmation afterwards.',
    note: 'If you did not receive any updates, please do not hesitate to chat with us for assistance.',
  },
  /** The back end did not say. */
  UNKNOWN: pending,
  /** An order goes out only when its payment is known to be good. */
  UNPAID_ORDER: {
    ...pending,
    note: 'Nothing is ordered yet. Please check again here: your order goes out once the payment is confirmed.',
  },
  /** Paid, but the order did not get through. */
  UNSENT_ORDER: {
    ...pending,
    line: 'We have received your RM {amount}, but your order may not have been sent.',
    note: 'Please send it again here. You will not be charged again.',
  },
} as const;

export type ResultName = keyof typeof paymentResults;
