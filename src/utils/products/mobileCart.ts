// What the carts of the sign-up and of existing customers have in common.

type Amount = number | string;

/** One mobile line that is being bought. */
export interface CartLine {
  id: number;
  /** Numbers of another operator are "Principal" and "Supplementary" in a sign-up, "MNP" when they join a group. */
  type: 'New Number' | 'MNP' | 'Principal' | 'Supplementary' | 'Change of Plan';
  status: 'In-Progress' | 'Verified';
  productCode: string;
  planName: string;
  /** The plan's data allowance in words. */
  planData?: string;
  planPrice: Amount;
  planUpfrontPayment: Amount;
  /** The catalogue names no upfront fee, which then counts as 0. */
  isFeeMissing?: boolean;
  planCode?: string;
  planDevicePrice?: Amount | null;
  planDeviceColor?: string | null;
  planDeviceCapacity?: string | null;
  number: string | null;
  /** Of a reserved new number. */
  skuCode?: string | null;
  addOn: null;
  /** Of a typed number; not set before anything was typed. */
  isValidMobileNumber?: boolean;
  /** The operator that a number is brought over from. */
  telcoName?: string;
  // The offering that an own line changes to.
  bundleOfferingId?: string;
  offeringId?: string;
  offeringName?: string;
  quasorChildOfferingId?: string;
  subscriberId?: string;
}

/** A free place at the end of a cart. It counts as no line. */
export interface EmptySlot {
  id: number;
  empty: true;
}

export type CartEntry = CartLine | EmptySlot;

const drawId = () => Math.floor(Math.random() * 1_000_000);

export const emptySlot: EmptySlot = { id: drawId(), empty: true };

export const isCartLine = (entry: object): entry is CartLine => 'status' in entry;

export const linesOf = (cart: readonly object[]): CartLine[] => cart.filter(isCartLine);

export const isVerified = ({ status }: CartLine) => status === 'Verified';

/** Whether another line of the cart has this number. */
export const isNumberOfAnother = (lines: CartLine[], { id, number }: Pick<CartLine, 'id' | 'number'>) =>
  Boolean(number) && lines.some((line) => line.id !== id && line.number === number);

/** An id that neither a line of the cart nor the slot has. */
export function newLineId(cart: readonly CartEntry[]): number {
  const id = drawId();
  return [...cart, emptySlot].some((entry) => entry.id === id) ? newLineId(cart) : id;
}

/** The cart with some fields of one line changed. */
export const withLineChanged = <Entry extends object>(
  cart: readonly Entry[],
  id: number,
  changes: Partial<CartLine>,
): Entry[] => cart.map((entry) => (isCartLine(entry) && entry.id === id ? { ...entry, ...changes } : entry));

/** These lines come over from another operator as one group. */
export const isSwitchedIn = ({ type }: CartLine) => type === 'Principal' || type === 'Supplementary';

/** The lines without what was added last: one line, or the whole switched-in group. */
export function withoutLastPurchase(cart: readonly object[]): CartLine[] {
  const lines = linesOf(cart);
  const last = lines.at(-1);
  return last && isSwitchedIn(last) ? lines.filter((line) => !isSwitchedIn(line)) : lines.slice(0, -1);
}

/** The cart without a line; a principal line takes its group along. A cart that was full shows the freed place. */
export function withoutLine(cart: readonly object[], id: number, linesAllowed?: number | string): CartEntry[] {
  const lines = linesOf(cart);
  const removed = lines.find((line) => line.id === id);
  const left = lines.filter((line) => (removed?.type === 'Principal' ? !isSwitchedIn(line) : line !== removed));
  const hasSlot = lines.length < cart.length || (removed && lines.length === Number(linesAllowed));
  return hasSlot ? [...left, emptySlot] : left;
}

/** All numbers that are brought over in one order have to come from the operator of the first. */
export function hasMixedOperators(cart: readonly object[]): boolean {
  const lines = linesOf(cart);
  const first = lines[0]?.telcoName;
  return Boolean(first) && lines.some(({ telcoName }) => telcoName !== undefined && telcoName !== first);
}

/** The operator's former mobile brands: their numbers are its own already. */
export const formerBrands = ['Halvo', 'TROMU', 'yolu'];

/** What the pool gives as its total when it has no list for a page. */
const NO_PAGE_TOTAL = 5000;

interface NumberSearch<Page> {
  ask: (startNum: number) => Promise<Page>;
  read: (page: Page) => { total?: number; numbers?: readonly unknown[] | null };
  /** Gives the page a list of one entry without a number. */
  withBlank: (page: Page) => Page;
}

/** A page of free numbers. Past the last page the search begins again; a first page without a list gets a blank. */
export async function searchNumbers<Page>(startNum: number, search: NumberSearch<Page>): Promise<Page> {
  const page = await search.ask(startNum);
  const { total, numbers } = search.read(page);
  if (Number(total) !== NO_PAGE_TOTAL || numbers) return page;
  return startNum > 0 ? searchNumbers(0, search) : search.withBlank(page);
}
