/** An identity-card number in its three groups: "900101-14-5678". */
export function idFormatter(number: string | null | undefined): string {
  const text = number ?? '';
  return `${text.slice(0, 6)}-${text.slice(6, 8)}-${text.slice(8, 12)}`;
}
