import type {
  Amount,
  HomeAddonProduct,
  HomePlan,
  HomePlanFeature,
  PlanFeeOption,
  PlanTvPackChoice,
} from '@/services/types/broadbandSignUp';
import type { InstallationAddress } from '@/services/types/premises';
import { amountOf } from '@/utils/price';
import { readPlanList } from '@/utils/products/planFacts';
import { asText } from '@/utils/text';

// The lists that a home plan holds as texts. One that can't be read is empty.

/** Those with a price. An option that does not tell its own share has what the plan alone does not cost. */
export function optionsOf(plan?: HomePlan): PlanFeeOption[] {
  const options = readPlanList<PlanFeeOption>(plan?.planFee);
  const planAlone = amountOf(options[0]?.price);
  if (planAlone === undefined) return [];
  return options.flatMap((option) => {
    const price = amountOf(option.price);
    if (price === undefined) return [];
    return [amountOf(option.addonPrice) === undefined ? { ...option, addonPrice: price - planAlone } : option];
  });
}

export const tvPacksOf = (plan?: HomePlan) => readPlanList<PlanTvPackChoice>(plan?.tvPack);

export const homeFeaturesOf = (planFeaturesDesc: string | null | undefined) =>
  readPlanList<HomePlanFeature>(planFeaturesDesc).map(({ icon, title, desc }) => ({
    icon: asText(icon),
    title: asText(title),
    desc: Array.isArray(desc) ? desc.map(asText) : [],
  }));

/** The lines of all features: what a plan includes. */
export const includedLines = (planFeaturesDesc: string | null | undefined): string[] =>
  homeFeaturesOf(planFeaturesDesc).flatMap(({ desc }) => desc);

/** The charge of a call plan, which may come as "RM 15". */
export const withoutCurrency = (amount: Amount | undefined): Amount | undefined =>
  typeof amount === 'string' ? amount.replace('RM ', '') : amount;

export const isTvPack = ({ deviceOfferingGrp }: HomeAddonProduct) => deviceOfferingGrp === 'TVPack';

/** What a TV pack costs a month. Nothing for one that comes with its plan. */
export function priceOfPack(pack?: { price?: Amount; Price?: Amount } | null): Amount | undefined {
  const price = withoutCurrency(pack?.price ?? pack?.Price);
  return price && amountOf(price) !== 0 ? price : undefined;
}

/** The place of the TV pack that a plan brings unasked: only a tap chooses one that costs something. */
export const freePackIndexOf = (plan?: HomePlan) => tvPacksOf(plan).findIndex((pack) => !priceOfPack(pack));

const part = (text?: string, before = '') => (text && text !== '-' ? `${before}${text}, ` : '');

/** Where a new line is to be installed, on one line. Empty without an address. */
export function installationAddressLine(address: InstallationAddress | null): string {
  if (!address) return '';
  const { addressSource, houseNo, floor, area, building, section, street, city, postcode, state } = address;
  if (addressSource !== 'UserInput') return part(houseNo) + part(floor, 'LEVEL ') + (area ?? '');
  return [houseNo, building, section, street, city, postcode, state].filter(Boolean).join(', ');
}
