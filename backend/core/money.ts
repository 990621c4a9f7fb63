import { toPriceFormat } from '@/utils/price';

// The model counts in cents; answers and pages name ringgit.

/** "1234.50" */
export const plainAmount = (cents: number) => (cents / 100).toFixed(2);

/** "1,234.50" */
export const groupedAmount = (cents: number) => toPriceFormat(cents / 100);
