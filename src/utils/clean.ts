/** Fields that never go into a log, a report or a stored failure. Compared in lower case. */
const SECRET_FIELDS = new Set([
  ...['authorization', 'x-gravitee-api-key', 'cookie', 'set-cookie', 'password'],
  ...['token', 'access_token', 'accesstoken', 'refresh_token', 'refreshtoken', 'id_token', 'idtoken'],
  ...['jwttoken', 'quasorjwttoken', 'code_verifier', 'activationcode', 'part2', 'tac', 'otp'],
  ...['pin', 'pin1', 'pin2', 'puk', 'puk1', 'puk2', 'cardnumber', 'creditcardnumber', 'cvv'],
  ...['idvalue', 'idnumber', 'national_id', 'national_id_number', 'passport_number', 'nric'],
]);

/** A copy without secrets: their fields are left out, at any depth. */
export function clean<T>(value: T): T {
  if (Array.isArray(value)) return value.map(clean) as T;
  if (typeof value !== 'object' || value === null) return value;
  const kept = Object.entries(value).filter(([key]) => !SECRET_FIELDS.has(key.toLowerCase()));
  return Object.fromEntries(kept.map(([key, field]) => [key, clean(field)])) as T;
}
