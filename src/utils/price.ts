/** An amount as a number, its commas removed; nothing when it is none. */
export function amountOf(value: string | number | null | undefined): number | undefined {
  const text = String(value ?? '').replaceAll(',', '');
  const amount = Number(text);
  return text.trim() && Number.isFinite(amount) ? amount : undefined;
}

// Whatever is counted with an amount that is not known is not known either: `NaN` sees to that. Where a missing amount
// means that there is nothing to pay, the caller says so.

/** The sum of amounts, to the sen. */
export const sumOf = (amounts: (string | number | null | undefined)[]): number =>
  amounts.reduce<number>((sen, amount) => sen + Math.round((amountOf(amount) ?? Number.NaN) * 100), 0) / 100;

/** The whole number that an amount begins with: sign-ups and mobile orders count without the sen. */
export const wholeRinggit = (value: string | number | null | undefined): number =>
  Number.parseInt(String(value).replaceAll(',', ''), 10);

/** Money as the app shows it: "1,234.50". What is no number, a text with commas included, reads "0.00". */
export function toPriceFormat(value: string | number | null | undefined): string {
  const amount = Number(value);
  const text = Number.isFinite(amount) ? amount.toFixed(2) : '0.00';
  // A sum of parts may miss zero by a hair.
  return text === '-0.00' ? '0.00' : text.replace(/\d(?=(\d{3})+\.)/g, '$&,');
}

/** Stands for an amount that is not known, or not yet. */
export const NO_AMOUNT_YET = 'RM -.--';

/** An amount in the form of its screen, or the sign for one that is not known. */
export function amountAs(value: string | number | null | undefined, write: (amount: number) => string): string {
  const amount = amountOf(value);
  return amount === undefined ? NO_AMOUNT_YET : write(amount);
}

const inRinggit = (write: (amount: number) => string) => (value: string | number | null | undefined) =>
  amountAs(value, (amount) => `RM ${write(amount)}`);

/** Money as a mobile order's checkout shows it, without a comma: "RM 1234.50". */
export const plainRinggit = inRinggit((amount) => amount.toFixed(2));

/** Money with its currency, as most screens show it: "RM 1,234.50". */
export const showRinggit = inRinggit(toPriceFormat);
