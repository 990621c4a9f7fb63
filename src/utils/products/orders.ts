import { amountOf, sumOf, wholeRinggit } from '@/utils/price';

type Amount = number | string | null | undefined;

/** For sorting plans, the highest fee first. */
export const sortPlansByPrice = (one: { PlanFee?: Amount }, other: { PlanFee?: Amount }) =>
  Math.sign((amountOf(other.PlanFee) ?? 0) - (amountOf(one.PlanFee) ?? 0));

/** What is to be paid at once for the lines of a cart. */
export const getUpfrontTotalAmount = (lines: { planUpfrontPayment?: Amount }[]) =>
  sumOf(lines.map(({ planUpfrontPayment }) => planUpfrontPayment));

/** What the devices of a cart cost, in whole ringgit each; nothing when the customer buys no device. */
export const getDevicePriceTotalAmount = (
  lines: { planDevicePrice?: Amount }[],
  device: { PlanCategory?: string } | null | undefined,
) => (device?.PlanCategory === 'Device' ? sumOf(lines.map(({ planDevicePrice }) => wholeRinggit(planDevicePrice))) : 0);

/**
 * Whether a customer with so many lines for devices, so many of them taken, may have one more. Null when the back end
 * told neither. More than two lines are never offered.
 */
export function checkMaxDevice(lines: Amount, taken: Amount): boolean | null {
  const [allowed, held] = [amountOf(lines), amountOf(taken)];
  if (allowed === undefined && held === undefined) return null;
  return (allowed === 1 || allowed === 2) && held !== undefined && held < allowed;
}
