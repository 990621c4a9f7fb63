import type { BranchInfo } from '@/services/types/mobileCheckout';
import type { SignupProduct } from '@/services/types/mobileSignUp';
import type { toDeliveryAddress } from '@/utils/products/mobileOrder';

/** A line of a sign-up, at the operator's own prices. */
export interface SignUpLine {
  kind: 'new' | 'principal' | 'supplementary' | 'planChange';
  number: string;
  plan: SignupProduct;
  /** The stock-keeping code of its device. */
  sku?: string;
  upfrontCents: number;
  deviceCents: number;
  depositCents: number;
}

export type Collection =
  { address: ReturnType<typeof toDeliveryAddress> } | { branch: BranchInfo; date: string; time: string };

/** What a sign-up has saved beside that which every checkout has. */
export interface SignUp {
  isForeigner: boolean;
  /** Pays nothing upfront. */
  isExempt: boolean;
  lines: SignUpLine[];
  /** A new cart needs it again. */
  collection?: Collection;
  isOrdered?: boolean;
}

export const centsOf = (lines: SignUpLine[], ...parts: Extract<keyof SignUpLine, `${string}Cents`>[]) =>
  lines.flatMap((line) => parts.map((part) => line[part])).reduce((sum, cents) => sum + cents, 0);

/** What is to be paid at once. */
export const dueCents = ({ lines }: SignUp) => centsOf(lines, 'upfrontCents', 'deviceCents', 'depositCents');

export const devicesOf = ({ lines }: Pick<SignUp, 'lines'>) => lines.flatMap(({ sku }) => sku ?? []);

export const newNumbersOf = ({ lines }: Pick<SignUp, 'lines'>) =>
  lines.filter(({ kind }) => kind === 'new').map(({ number }) => number);
