import { act } from '@testing-library/react-native';

import { pressBack } from '@/routes/backKey';
import type { Network } from '@/testing/network';
import { findWebPage } from '@/testing/webPage';
import type { GatewayPayment, Method } from '../../backend/payments/payments';

/** Gives the payment that was created last its result, without telling the app. */
export function endPayment({ operator }: Network, status: GatewayPayment['status'], method?: Method): GatewayPayment {
  const payment = operator.payments.all.at(-1);
  if (!payment) throw new Error('No payment has been created');
  operator.payments.end(payment, status, method);
  return payment;
}

/** Waits for the gateway's page, chooses a result there, and comes back to the app. */
export async function payAtGateway(network: Network, status: GatewayPayment['status'] = 'SUCCESSFUL', method?: Method) {
  const page = await findWebPage();
  const payment = endPayment(network, status, method);
  await page.open(payment.returnUrl);
  return payment;
}

export const pressBackKey = () => act(async () => pressBack());
