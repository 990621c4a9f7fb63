import { createAction } from '@reduxjs/toolkit';

import { PAYMENT_SOURCE, returnAddress } from '@/config/payments/payments';
import type { Failure } from '@/services/answers';
import { paymentApi } from '@/services/api/paymentApi';
import type { CreateDetailsRequest } from '@/services/types/payments';
import {
  billEvents,
  ipay88,
  ipay88Body,
  type PayeeBill,
  startPayment,
  toBilling,
  vemu,
} from '@/store/payments/startPayment';

// Payments of somebody who is not signed in. They have no slice: the payment in progress is all there is to keep.

/** Opens no page: the guest confirms their entry first. */
export const requestGuestCreatedetailsVemu = startPayment({
  started: createAction('payment/REQUEST_GUEST_CREATE_DETAILS_VEMU'),
  failed: createAction<Failure>('payment/REQUEST_GUEST_CREATE_DETAILS_VEMU_FAILED'),
  gateway: vemu,
  body: (bill: PayeeBill): CreateDetailsRequest => ({
    URL: returnAddress,
    // This service wants the number of the other gateway.
    paymentMethod: '2',
    isMobile: false,
    source: PAYMENT_SOURCE,
    payerEmail: bill.email,
    billings: [toBilling(bill)],
  }),
  send: paymentApi.requestGuestCreatedetailsVemu,
  event: billEvents,
  next: () => () => undefined,
});

export const requestGuestCreatedetailsIpay88 = startPayment({
  started: createAction('payment/REQUEST_GUEST_CREATE_DETAILS_IPAY88'),
  failed: createAction<Failure>('payment/REQUEST_GUEST_CREATE_DETAILS_IPAY88_FAILED'),
  gateway: ipay88,
  body: (bill: PayeeBill) => ipay88Body(bill, bill.email),
  send: paymentApi.requestGuestCreatedetailsIpay88,
  event: billEvents,
});
