import { showRinggit } from '@/utils/price';
import { LEAST_PAYMENT } from '@/utils/validators';

export const BELOW_MINIMUM = `Minimum amount is ${showRinggit(LEAST_PAYMENT)}`;
export const MISSING = 'Please fill up this field';

/** Stricter than `Number`, which also takes "1e3" and "0x10": the text goes out as it was typed. */
const digits = /^-?(\d+\.?\d*|\.\d+)$/;

/** An amount as it is typed. What is less than a sen can't be paid, and so can't be typed either. */
export const wholeSen = (text: string) => text.replace(/(\.\d\d)\d+$/, '$1');

/** What is wrong with an amount that has been typed freely. */
export function amountMessage(text: string, whenEmpty: string): string | undefined {
  if (text === '') return whenEmpty;
  if (!digits.test(text)) return 'Amount must be a number';
  return Number(text) < LEAST_PAYMENT ? BELOW_MINIMUM : undefined;
}
