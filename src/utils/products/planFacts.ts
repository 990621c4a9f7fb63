import { amountOf } from '@/utils/price';

export interface PlanFeature {
  type: string;
  quota?: string;
  desc?: string;
}

function parsed(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

const recordsIn = <Entry extends object>(list: unknown): Entry[] =>
  Array.isArray(list) ? list.filter((entry) => typeof entry === 'object' && entry !== null) : [];

/** The records of a list that a plan holds as JSON. Some catalogues escape its quotes once more; a broken one is empty. */
export function readPlanList<Entry extends object>(text: string | null | undefined): Entry[] {
  return typeof text === 'string' ? recordsIn(parsed(text) ?? parsed(text.replaceAll('\\"', '"'))) : [];
}

export const featuresOf = readPlanList<PlanFeature>;

/** Of several features of one kind the last counts. */
export const lastFeature = (features: PlanFeature[], ...types: string[]) =>
  features.findLast(({ type }) => types.includes(type));

type Amount = number | string | null | undefined;

/** The plan whose lower fee is only for customers of home broadband: its `OriginalFee` is what the others pay. */
export const BROADBAND_CUSTOMERS_PLAN = 'LBSSCUQ00003';

/** Whether a plan costs others more than customers of home broadband, and it is known how much. */
export const hasOthersFee = ({ ProductCode, OriginalFee }: { ProductCode: string; OriginalFee?: Amount }) =>
  ProductCode === BROADBAND_CUSTOMERS_PLAN && amountOf(OriginalFee) !== undefined;

interface Fees {
  MonthlyFee: number | string;
  OriginalFee?: number | string | null;
}

/** Whether all is known of what a plan costs. Nobody can agree to a price that is not known, but no upfront fee is none. */
export const isPriced = (plan: {
  PlanFee: Amount;
  MonthlyFee: Amount;
  UpfrontFee: Amount;
  DevicePrice?: Amount;
  Category?: string;
}) =>
  [plan.PlanFee, plan.MonthlyFee, plan.UpfrontFee || 0, plan.Category === 'DEVICEBUNDLE' ? plan.DevicePrice : 0].every(
    (amount) => amountOf(amount) !== undefined,
  );

export const yearlySaving = ({ MonthlyFee, OriginalFee }: Fees) =>
  Math.round(12 * ((amountOf(OriginalFee) ?? 0) - (amountOf(MonthlyFee) ?? 0)) * 100) / 100;

export const isDiscounted = (fees: Fees) => amountOf(fees.OriginalFee) !== undefined && yearlySaving(fees) !== 0;

/** The addresses of a plan's pictures: a device plan has several. */
export const picturesOf = ({ PlanBanner }: { PlanBanner?: string }) =>
  (PlanBanner ?? '').replace(/\s/g, '').split(';').filter(Boolean);

interface AddOnEntry {
  HeaderTitle?: string;
  desc?: string;
  Amount?: string | number;
}

/** The add-ons of a plan by category. They come as one list under its title, or as records that each hold such a list. */
export function addOnsOf(text: string | null | undefined): { title?: string; lines: AddOnEntry[] }[] {
  const table = readPlanList<AddOnEntry & { Hotspot?: unknown }>(text);
  const lists: unknown[] = table[0]?.Hotspot ? table.flatMap(Object.values) : [table];
  return lists
    .map(recordsIn<AddOnEntry>)
    .flatMap(([header, ...lines]) => (header ? [{ title: header.HeaderTitle, lines }] : []));
}
