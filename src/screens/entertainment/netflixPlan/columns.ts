import { amountOf, toPriceFormat } from '@/utils/price';
import type { NetflixPlan } from '@/utils/products/streamingApps';

export const labels = { title: 'Video Quality', title2: 'Screen you can watch on the same time', title3: 'Cost' };

/** The review spells one quality in its own way. */
const features = new Map([
  ['Basic', { selection: 'Basic', review: 'Basic', screens: '1' }],
  ['Standard', { selection: 'HD Enabled', review: 'HD Enabled', screens: '2' }],
  ['Premium', { selection: 'Ultra-HD Enabled', review: 'Ultra HD Enabled', screens: '4' }],
]);

export const isKnown = ({ name }: NetflixPlan) => features.has(name);

function costOf(price: number): string {
  const amount = amountOf(price);
  if (amount === undefined) return '';
  return amount === 0 ? 'Included in your Free Plan' : `Additional RM${toPriceFormat(amount)}/month`;
}

/** What the column of a plan says. */
export function columnOf({ name, price }: NetflixPlan, page: 'selection' | 'review') {
  const known = features.get(name);
  return { name, title: known?.[page] ?? '', title2: known?.screens ?? '1', title3: costOf(price) };
}
