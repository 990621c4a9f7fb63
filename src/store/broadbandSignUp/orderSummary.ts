import type {
  Amount,
  HomeAddonProduct,
  HomeDraftOrder,
  HomePlan,
  OrderedCallPlan,
  OrderedDevice,
  OrderedPlan,
  OrderedTvPack,
  PlanFeeOption,
} from '@/services/types/broadbandSignUp';
import type { InstallationAddress } from '@/services/types/premises';
import { optionsOf, priceOfPack, withoutCurrency } from '@/store/broadbandSignUp/homePlans';
import { amountOf, wholeRinggit } from '@/utils/price';

export interface SelectedTvPack {
  marketingName?: string;
  marketingDesc?: string;
  price?: Amount;
  productId?: string;
}

/** A price option of the plan, "the plan alone" too, or a device of the catalogue of extras. */
export type SelectedDevice = Partial<PlanFeeOption & HomeAddonProduct>;

/** The summary of the order. Each of its records comes from a catalogue or from a saved draft, and has their names. */
export interface DraftInfo {
  PlanFee?: Amount;
  /** That of the order's body, which leaves out the TV pack: `monthlyTotalOf` is what the customer pays. */
  planMonthlyTotalPrice?: number | null;
  ProductDetails?: Partial<HomePlan & OrderedPlan>;
  planFeaturesDesc?: string | null;
  channel?: string | null;
  installationAddress?: InstallationAddress | null;
  SmartDevices?: (SelectedDevice & OrderedDevice) | null;
  idd?: (Partial<HomeAddonProduct> & OrderedCallPlan & OrderedDevice) | null;
  tvPack?: (SelectedTvPack & OrderedTvPack) | null;
}

/** What the customer has chosen. */
export interface Choices {
  productList: HomePlan[] | null;
  /** The id of the plan. */
  selectedPlan: string | null;
  selectedAddonIndex: number;
  selectedSmartDevice: SelectedDevice | null;
  selectedIdd: HomeAddonProduct | null;
  selectedTvPack: SelectedTvPack | null;
}

/** A plan is found by its id: a late answer may have changed its place in the list. */
export const planWith = (plans: HomePlan[] | null, id: string | null | undefined) =>
  plans?.find(({ planId }) => planId === id);

/** What was not chosen costs nothing. */
const chargeOf = (amount: Amount | null | undefined) => wholeRinggit(withoutCurrency(amount || 0));

/** All that the customer pays a month, once a plan is chosen and all of it is known. */
export const monthlyTotalOf = ({ planMonthlyTotalPrice: total, tvPack }: DraftInfo) =>
  amountOf((total ?? Number.NaN) + chargeOf(priceOfPack(tvPack)));

export function summaryOfNewOrder(choices: Choices): DraftInfo {
  const { productList, selectedPlan, selectedAddonIndex, selectedSmartDevice, selectedIdd, selectedTvPack } = choices;
  const plan = planWith(productList, selectedPlan);
  if (!plan) {
    const nothing = { SmartDevices: null, idd: null, tvPack: null, planFeaturesDesc: null, channel: null };
    return { PlanFee: '', planMonthlyTotalPrice: null, ...nothing };
  }
  const options = optionsOf(plan);
  const PlanFee = wholeRinggit(options[0]?.price);
  const device: SelectedDevice | null = selectedSmartDevice ?? options[selectedAddonIndex] ?? null;
  return {
    PlanFee,
    planMonthlyTotalPrice:
      device && PlanFee + chargeOf(device.addonPrice ?? device.monthlyRc) + chargeOf(selectedIdd?.monthlyRc),
    SmartDevices: device,
    ProductDetails: plan,
    planFeaturesDesc: plan.planFeaturesDesc,
    idd: selectedIdd,
    channel: plan.channel,
    tvPack: selectedTvPack,
  };
}

/** What was chosen since the draft was loaded counts instead of what it holds. */
export function summaryOfDraft({ Data: { ProductDetails, Addons } }: HomeDraftOrder, choices: Choices): DraftInfo {
  const { productList, selectedSmartDevice: chosen, selectedIdd, selectedTvPack } = choices;
  const plan = planWith(productList, ProductDetails.PlanID);
  const saved = Addons?.Devices?.SmartDevices;
  // Once the draft's device was taken out, the plan stands alone at the price of the catalogue.
  const planAlone = !chosen && saved === null ? optionsOf(plan)[0] : undefined;
  const PlanFee = planAlone?.price ?? (ProductDetails.PlanFee || optionsOf(plan)[0]?.price);
  const deviceCharge = chargeOf(chosen ? (chosen.addonPrice ?? chosen.monthlyRc) : saved?.[0]?.MonthlyRc);
  const savedCalls = Addons?.VoicePlan?.InternationalPlan;
  const callCharge = chargeOf(selectedIdd ? selectedIdd.monthlyRc : savedCalls?.Price);
  return {
    PlanFee,
    planMonthlyTotalPrice: wholeRinggit(PlanFee) + deviceCharge + callCharge,
    SmartDevices: chosen ?? saved?.[0] ?? planAlone ?? null,
    ProductDetails,
    planFeaturesDesc: plan?.planFeaturesDesc ?? null,
    idd: selectedIdd ?? savedCalls ?? null,
    channel: plan?.channel ?? null,
    tvPack: selectedTvPack ?? Addons?.EntertainmentPlan ?? null,
  };
}
