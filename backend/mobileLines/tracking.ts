/*
 * Turns an order that was placed into an entry of the operator's activities, where it is stored
 * under the person's id. Amounts come in as cents and are converted on the way, and each line
 * starts out as in progress.
 */
import dayjs from 'dayjs';

import type { MobileOrderStatus, OrderLineStatus } from '@/services/types/activity';
import { toAmount } from '../activity/activities';
import type { RouteContext } from '../types';

interface PlacedOrder {
  reference: string;
  title: string;
  /**
   * A lineType of "S" gives the line Model 4; any other, or none, gives 2.
   */
  lines: Pick<OrderLineStatus, 'MSISDN' | 'PlanName' | 'lineType'>[];
  /** What was paid, the device included. */
  cents: number;
  deviceCents?: number;
  address: MobileOrderStatus['DeliveryInfo'];
  /**
   * When left out, the phone number from the person's claims is used instead.
   */
  contact?: string;
}

/** Shows an order of an existing customer in My Activity. All of them are delivered. */
export function listOrder(order: PlacedOrder, { person, operator }: RouteContext): void {
  const { reference, title, lines, cents, deviceCents = 0, address, contact = person.claims.phone } = order;
  operator.activities.mobileOrders.push({
    person: person.id,
    reference,
    title,
    created: dayjs(),
    lines: lines.map((line) => ({
      ...line,
      Model: line.lineType === 'S' ? 4 : 2,
      lineStage: 'IN PROGRESS',
      lineStatus: 'We are preparing your order.',
      StageError: 'N',
    })),
    details: {
      CustomerName: person.claims.name,
      MobileNo: contact,
      PaymentDetails: {
        PaymentAmount: toAmount(cents),
        DevicePrice: toAmount(deviceCents),
        DepositAmount: toAmount(0),
        DeliveryFee: toAmount(0),
      },
      DeliveryInfo: address,
    },
  });
}
