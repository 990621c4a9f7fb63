import type { UnknownAction } from '@reduxjs/toolkit';

import { tabs } from '@/platform/tabs';
import { navigate } from '@/routes/navigate';
import type { Payment } from '@/store/payments/global';
import {
  earlierPayment,
  gatewayOpened,
  type OpenedPayment,
  paymentSettled,
  withOtherNames,
} from '@/store/payments/opened';
import { orderKindOf, orderOf } from '@/store/payments/orders';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { showDate } from '@/utils/dates';

/** The tabs of a browser save the same state: what one learns of a payment, all have to know. */
const inEveryTab =
  (action: UnknownAction): AppThunk =>
  (dispatch) => {
    dispatch(action);
    tabs.tellPayment(action);
  };

export const settlePayment = (transId: Payment['transId']) => inEveryTab(paymentSettled(transId));

/** Remembers a payment from the moment on in which it can be paid. */
export const rememberPayment =
  (payment: Payment): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const { kind, transId, systemName, accountNumbers } = payment;
    const order = orderKindOf(payment);
    if (order && transId) tabs.holdOrder(transId);
    dispatch(
      inEveryTab(
        gatewayOpened({
          ...{ kind, transId, systemName, accountNumbers: withOtherNames(accountNumbers, state) },
          orderNumber: order && orderOf(order).orderNumber(state),
          customer: state.persist.profile.id,
          openedAt: Date.now(),
        }),
      ),
    );
  };

/** Goes on to pay. Whoever may have paid the same already is asked first. */
export function askToPayAgain(earlier: OpenedPayment | undefined, open: () => void): void {
  if (earlier) dialogBoxList('PAY_AGAIN', open, { paidAt: showDate(earlier.openedAt, 'h:mm a [on] D MMM') });
  else open();
}

/** Opens the page of a bill's or a deposit's gateway. */
export const openGateway =
  (route: 'PaymentGatewayVemuScreen' | 'PaymentGatewayIpay88Screen'): AppThunk =>
  (_, getState) =>
    askToPayAgain(earlierPayment(getState()), () => navigate(route));
