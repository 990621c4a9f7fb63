import { hasFields } from '@/services/answers';
import type { MobileOrderStatus, OrderLineStatus } from '@/services/types/activity';
import { amountOf } from '@/utils/price';

const GREY = '#BBBBBB';
const GREEN = '#00C20B';
const YELLOW = '#F5BF42';
const PROCESSING = 'We are processing your order';

const isAt =
  (...stages: string[]) =>
  ({ lineStage = '' }: OrderLineStatus) =>
    stages.includes(lineStage);

export const isUnpaid = isAt('DRAFT', 'PENDING PAYMENT');
const isCancelled = isAt('CANCELLED', 'USER CANCELLED');
const isCompleted = isAt('COMPLETED');

export const isClosed = (line: OrderLineStatus) => isCancelled(line) || line.lineStage === 'EXPIRED';

/** How an order stands, by all of its lines. Only one that has been placed has a band. */
export function orderBanner(lines: OrderLineStatus[]): { text: string; fill?: string } {
  if (lines.length === 0) return { text: PROCESSING };
  if (lines.every(isCompleted)) return { text: 'Your order has been completed', fill: GREEN };
  if (lines.every(isUnpaid)) return { text: 'Your order is in draft' };
  if (lines.every(isCancelled)) return { text: 'Your order has been cancelled', fill: GREY };
  return { text: PROCESSING, fill: YELLOW };
}

export function stageColor(line: OrderLineStatus): string {
  if (isUnpaid(line) || isCancelled(line)) return GREY;
  if (isCompleted(line)) return GREEN;
  return line.StageError === 'Y' ? '#C92A35' : YELLOW;
}

export function lineTitle({ lineType, PlanName }: OrderLineStatus): string {
  if (lineType === 'P') return 'Switch to zelvo (Principal)';
  if (lineType === 'S') return 'Switch to zelvo (Supplementary)';
  return PlanName === 'Change SIM Card' ? '' : 'New number';
}

export const isPickUp = ({ DeliveryInfo, PickupInfoList }: MobileOrderStatus) =>
  !hasFields(DeliveryInfo) && hasFields(PickupInfoList);

/** How the mobile system says that an order has no such amount. */
const NONE = '0.0';

/** What an order cost, by label. The payment includes the device. An amount that is not there counts as 0. */
export function paymentOf(order: MobileOrderStatus) {
  const { PaymentAmount, DevicePrice, DepositAmount, DeliveryFee } = order.PaymentDetails ?? {};
  const [paid, device, deposit, fee] = [PaymentAmount, DevicePrice, DepositAmount, DeliveryFee].map(
    (amount) => amountOf(amount) ?? 0,
  );
  const rows: Record<string, number> = {
    'Upfront Payment': paid - device,
    ...(DevicePrice != null && DevicePrice !== NONE && { 'Device Price': device }),
    ...(DepositAmount !== NONE && { 'Foreigner Deposit': deposit }),
    ...(!isPickUp(order) && { 'Delivery Charges': fee }),
  };
  return { rows, total: paid + deposit + fee };
}
