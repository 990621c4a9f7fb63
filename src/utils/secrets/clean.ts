/** How the fields are called that never go into a log, a report or a stored failure. */
const SECRET_NAMES = [
  /authorization|api-?key|cookie|password|secret|signature|verifier/i,
  // Whoever has the id that the push service gave a phone can read its messages.
  /(token(_?id)?|player_?id)$/i,
  // One-time codes, and those of SIM cards. "Part2" is the half of a code that the customer types.
  /^((tac|otp|pin|puk|cvv)(_?code|\d)?|activation_?code|part2)$/i,
  // Vouchers are worth money.
  /^(code_value|codeVoucher)$/,
  // Payment cards, and the numbers of people.
  /^cc/i,
  /(id|card|passport)_?(value|number|no)$/i,
  /^(nric|national_id)$|customer_?id$/i,
  // Where the customer is.
  /^(lat|lon|latitude|longitude)$/i,
];

/** The query of an address may hold anything, a token included. */
const QUERY = /(\b[a-z][\w+.-]{0,30}:\/[^\s"'<>?#]*)[?#][^\s"'<>]*/gi;

/** Tokens, and the numbers of identity cards with their hyphens: a server may write back what it was sent. */
const SECRETS = /\bbearer\s+[^\s"'<>]+|\beyJ[\w-]+(\.[\w-]+)+|\b\d{6}-\d{2}-\d{4}\b/gi;

/** Statuses bear a `code` too: only that of an answer's own record is a voucher's, which a redemption has just made. */
const isSecret = (key: string, parent?: string) =>
  (key === 'code' && parent === 'Response') || SECRET_NAMES.some((name) => name.test(key));

/** A copy without secrets: their fields are left out, at any depth, and so is what gives one away in a text. */
export function clean<T>(value: T, name?: string): T {
  if (typeof value === 'string') return value.replace(QUERY, '$1').replace(SECRETS, '') as T;
  if (Array.isArray(value)) return value.map((entry) => clean(entry)) as T;
  if (typeof value !== 'object' || value === null) return value;
  // A form lists its fields in a way of its own.
  if (value instanceof FormData) return {} as T;
  // So does a web form, whose names can't be told from one another: none of its values stays.
  if ('key' in value && 'value' in value) return { key: clean(value.key) } as T;
  const kept = Object.entries(value).filter(([key]) => !isSecret(key, name));
  return Object.fromEntries(kept.map(([key, field]) => [key, clean(field, key)])) as T;
}
