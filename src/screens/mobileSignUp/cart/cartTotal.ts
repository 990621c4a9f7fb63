import { PASSPORT_DEPOSIT } from '@/store/mobileLines/supplementary/runningTotal';
import { sumOf, wholeRinggit } from '@/utils/price';
import type { CartLine } from '@/utils/products/mobileCart';

/** What the price of a sign-up depends on, besides its lines. */
interface Terms {
  isDevicePlan: boolean;
  /** The customer pays nothing upfront. */
  isExempt: boolean;
  hasPassport: boolean;
}

function dueFor(line: CartLine, { isDevicePlan, isExempt, hasPassport }: Terms): number {
  const upfront = wholeRinggit(line.planUpfrontPayment ?? 0);
  // The fee of a device plan is counted with its device.
  const isFeeLeftOut = isExempt || hasPassport || (isDevicePlan && line.type === 'New Number');
  const device = isDevicePlan && line.planDevicePrice ? upfront + wholeRinggit(line.planDevicePrice) : 0;
  return (isFeeLeftOut ? 0 : upfront) + device + (hasPassport ? PASSPORT_DEPOSIT : 0);
}

/** What new and switched-in lines cost at once, in whole ringgit. */
export const cartTotal = (lines: CartLine[], terms: Terms) => sumOf(lines.map((line) => dueFor(line, terms)));
