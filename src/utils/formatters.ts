type Text = string | null | undefined;

/** An identity-card number in its three groups: "900101-14-5678". */
export function idFormatter(number: Text): string {
  const text = number ?? '';
  return `${text.slice(0, 6)}-${text.slice(6, 8)}-${text.slice(8, 12)}`;
}

/** A whole number with a comma before every three digits. */
export const thousandWithCommaFormat = (value: number | string) =>
  String(value).replace(/\d(?=(\d{3})+(?!\d))/g, '$&,');

/** A text with a capital at the start of every word. */
export const transformString = (text: Text) =>
  (text ?? '')
    .toLowerCase()
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** A text without its markup. What is left is to be shown as text: this makes no markup safe. */
export const htmlTagRemover = (text: Text) => (text ?? '').replace(/<[^>]+>/g, '');

export const twoDigits = (value: number) => String(value).padStart(2, '0');

export const digitsOf = (text: string) => text.replace(/\D/g, '');
