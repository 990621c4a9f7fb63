import { goBack, navigate } from '@/routes/navigate';
import type { ChangeOfPlanOffering, SignupProduct } from '@/services/types/mobileSignUp';
import {
  emptySlotRemoved,
  lastPurchaseRemoved,
  lineRemoved,
  linesAdded,
  planChanged,
  signUpLines,
  typeOfPurchaseLeft,
} from '@/store/mobileSignUp/managePlan';
import { isDevicePlan, isExempt, lineAllowance, offerOfPlan } from '@/store/mobileSignUp/ostra';
import type { AppThunk, RootState } from '@/store/store';
import {
  type CartEntry,
  type CartLine,
  emptySlot,
  isSwitchedIn,
  newLineId,
  withLineChanged,
  withoutLastPurchase,
  withoutLine,
} from '@/utils/products/mobileCart';
import { featuresOf } from '@/utils/products/planFacts';

// What builds and edits the sign-up's cart without asking the back end.

type Amount = CartLine['planUpfrontPayment'];

const getDevicePlanUpfrontFee = (state: RootState, fee: Amount) => (isExempt(state) ? 0 : fee);

const switchInFee = (state: RootState, fee: Amount) => (state.persist.profile.idType === 'Passport' ? fee : 0);

const dataOf = (plan: SignupProduct) => featuresOf(plan.PlanFeaturesDesc).find(({ type }) => type === 'Data');

/** What a line holds of its plan. */
const planOf = (plan: SignupProduct, planUpfrontPayment: Amount) => ({
  productCode: plan.ProductCode,
  planName: plan.DisplayName,
  planData: dataOf(plan)?.desc,
  planPrice: plan.PlanFee,
  planUpfrontPayment: planUpfrontPayment || 0,
  isFeeMissing: (planUpfrontPayment ?? '') === '',
  planCode: plan.PlanCode,
  planDevicePrice: plan.DevicePrice,
  planDeviceColor: plan.Colour,
  planDeviceCapacity: plan.MemoryRom,
});

/** What a change of plan holds of its offering; without one, nothing. */
const offeringOf = (offering?: ChangeOfPlanOffering) => ({
  bundleOfferingId: offering?.BundleOfferingId,
  offeringId: offering?.OfferingId,
  offeringName: offering?.OfferingName,
  quasorChildOfferingId: offering?.QuasorChildOfferingId,
  subscriberId: offering?.SubscriberId,
});

const offeringNamed = ({ ostra }: RootState, name: string) =>
  ostra.managePlan.availableCOP?.find(({ OfferingName }) => OfferingName === name);

const planNamed = ({ ostra }: RootState, list: 'DisplayProduct' | 'PromotionalProduct', name: string) =>
  ostra.ostra.listOfProduct?.[list].find(({ DisplayName }) => DisplayName === name);

const unverified = (lines: CartLine[], type: CartLine['type']) =>
  ({ id: newLineId(lines), type, status: 'In-Progress', number: null, addOn: null }) as const;

const withSlotBelow = (allowance: number, lines: CartLine[]): CartEntry[] =>
  lines.length < allowance ? [...lines, emptySlot] : lines;

const linesAllowed = ({ ostra }: RootState) => Number(ostra.ostra.ostraCustomerInfo?.TotalAvailableLines);

/** A line with the plan that is being bought; none when the catalogue does not know all of that plan. */
function lineOfChosenPlan(state: RootState, type: CartLine['type']): CartLine | undefined {
  const code = state.ostra.managePlan.selectedPlantoBuy;
  const plan = state.ostra.ostra.listOfProduct?.DisplayProduct.find(({ ProductCode }) => ProductCode === code);
  const offer = offerOfPlan(state, code);
  if (!plan || !offer || !dataOf(plan)) return undefined;
  return {
    ...unverified(signUpLines(state), type),
    ...planOf(plan, getDevicePlanUpfrontFee(state, plan.UpfrontFee)),
    productCode: (isDevicePlan(state) ? offer : plan).ProductCode,
    ...(type === 'Change of Plan' && offeringOf(offeringNamed(state, plan.DisplayName))),
  };
}

/** Opens the cart of a change of plan, which holds one line: the one that it has already, or a new one. */
export const openChangeOfPlan = (): AppThunk => (dispatch, getState) => {
  const line = lineOfChosenPlan(getState(), 'Change of Plan');
  if (!line) return;
  dispatch(linesAdded([signUpLines(getState())[0] ?? line]));
  navigate('ChangePlan');
};

/** Puts the chosen plan into the cart, and opens that. */
export const addNewLine =
  (type: 'New Number' | 'Change of Plan'): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (type === 'Change of Plan') {
      if (state.ostra.managePlan.availableCOP) dispatch(openChangeOfPlan());
      return;
    }
    const line = lineOfChosenPlan(state, type);
    if (!line) return;
    dispatch(linesAdded(withSlotBelow(lineAllowance(state), [...signUpLines(state), line])));
    navigate('ManagePlanOstra');
  };

interface SwitchIn {
  numberOfLineToSwitch: number | string;
  isFromDeviceBundle?: boolean;
}

/** Puts a principal line and its supplementary lines into the cart, all with the chosen plan, and opens that. */
export const addSwitchToZelvoLine =
  ({ numberOfLineToSwitch, isFromDeviceBundle }: SwitchIn): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const offer = offerOfPlan(state, state.ostra.managePlan.selectedPlantoBuy);
    if (!offer) return;
    const plan = { ...planOf(offer, switchInFee(state, offer.UpfrontFee)), planCode: undefined };
    const lines = [...signUpLines(state)];
    for (let added = 0; added < Number(numberOfLineToSwitch); added += 1) {
      lines.push({ ...unverified(lines, added === 0 ? 'Principal' : 'Supplementary'), ...plan });
    }
    dispatch(linesAdded(withSlotBelow(lineAllowance(state), lines)));
    navigate('ManagePlanOstra', { isFromDeviceBundle });
  };

/** The way back from a cart takes the last purchase out of it. */
export const removePreviousCartItem = (): AppThunk => (dispatch, getState) =>
  void dispatch(lastPurchaseRemoved(withoutLastPurchase(getState().ostra.managePlan.cart)));

export const removeSelectedCartItem =
  (id: number): AppThunk =>
  (dispatch, getState) =>
    void dispatch(lineRemoved(withoutLine(getState().ostra.managePlan.cart, id, linesAllowed(getState()))));

/** "Tap to Add Line". */
export const removeEmptyData = (): AppThunk => (dispatch, getState) => {
  dispatch(emptySlotRemoved(signUpLines(getState())));
  navigate('TypeOfPurchase');
};

/** Leads back to the cart when that has lines, else to where the plan was chosen. */
export const typeOfPurchaseBackButton = (): AppThunk => (dispatch, getState) => {
  const lines = signUpLines(getState());
  dispatch(typeOfPurchaseLeft(lines.length > 0 ? withSlotBelow(linesAllowed(getState()), lines) : []));
  if (lines.length > 0) navigate('ManagePlanOstra');
  else goBack();
};

const changeLine =
  (id: number, changes: Partial<CartLine>): AppThunk =>
  (dispatch, getState) =>
    void dispatch(planChanged(withLineChanged(getState().ostra.managePlan.cart, id, changes)));

/** Gives a line the plan of this name. Its number stays, verified or not. */
export const setNewPlanSecond =
  (id: number, planName: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const isSwitched = signUpLines(state).some((line) => line.id === id && isSwitchedIn(line));
    const plan = planNamed(
      state,
      isSwitched || isDevicePlan(state) ? 'PromotionalProduct' : 'DisplayProduct',
      planName,
    );
    const fee = isSwitched ? switchInFee : getDevicePlanUpfrontFee;
    if (plan) dispatch(changeLine(id, planOf(plan, fee(state, plan.UpfrontFee))));
  };

/** Gives the line of a change of plan the offering of this name, with its plan. */
export const setCartChangeofPlan =
  (id: number, offeringName: string): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    const plan = planNamed(state, 'PromotionalProduct', offeringName);
    if (!plan || !isDevicePlan(state)) return;
    const fee = getDevicePlanUpfrontFee(state, plan.UpfrontFee);
    dispatch(changeLine(id, { ...planOf(plan, fee), ...offeringOf(offeringNamed(state, offeringName)) }));
  };

/**
 * An offering names the subscriber whose plan changes, so the cart's line must not keep one of another of the
 * customer's lines. It keeps its plan where that is offered, and takes the first offering otherwise.
 */
export const followOfferings = (): AppThunk => (dispatch, getState) => {
  const state = getState();
  const [line] = signUpLines(state);
  if (line?.type !== 'Change of Plan') return;
  dispatch(changeLine(line.id, offeringOf()));
  const offering = offeringNamed(state, line.planName) ?? state.ostra.managePlan.availableCOP?.[0];
  if (offering) dispatch(setCartChangeofPlan(line.id, offering.OfferingName));
};
