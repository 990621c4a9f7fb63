import { recordsOf } from '@/services/answers';
import type { MobilePlanRecord } from '@/services/types/mobileLines';
import {
  addedLines,
  cartFiltered,
  cartUnfiltered,
  newLineAdded,
  numberEdited,
  previousItemRemoved,
  selectedItemRemoved,
  setPrimaryObjectForSupp,
  setSelectedPlanToBuy,
  type VerdoCart,
} from '@/store/mobileLines/cart/managePlan';
import { calculateTotalUpfrontPayment } from '@/store/mobileLines/supplementary/runningTotal';
import type { SuppType } from '@/store/mobileLines/verdo';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import {
  type CartLine,
  isCartLine,
  isNumberOfAnother,
  isSwitchedIn,
  isVerified,
  linesOf,
  newLineId,
  withLineChanged,
  withoutLastPurchase,
  withoutLine,
} from '@/utils/products/mobileCart';
import { featuresOf, isPriced } from '@/utils/products/planFacts';
import { validatePhoneNumber } from '@/utils/validators';

// The cart of an order for supplementary lines.

const cartOf = (state: RootState) => state.verdo.managePlan.cart;

function productCodeOf({ ProductCode }: MobilePlanRecord, { verdo: { verdo } }: RootState): string {
  if (verdo.planType !== 'Device Plan') return ProductCode;
  const offers = recordsOf(verdo.listOfProduct?.PromotionalProduct);
  return offers.find(({ OriginalProductCode }) => OriginalProductCode === ProductCode)?.ProductCode ?? '';
}

/** Adds a line with the catalogue's plan for supplementary lines. False when it has no such plan, or no price of it. */
export const addNewLine =
  (type: SuppType, startEmpty = false): AppThunk<boolean> =>
  (dispatch, getState) => {
    const state = getState();
    const lines = startEmpty ? [] : addedLines(state);
    const products = recordsOf(state.verdo.verdo.listOfProduct?.DisplayProduct).reverse();
    const principalCode = state.accounts.accountDetails.currentService.serviceObj?.ProdCode;
    const primary = products.find(({ SuppRelation, OfferingId }) => !SuppRelation && OfferingId === principalCode);
    const plan = products.find((product) => product.SuppRelation && isPriced(product));
    // Where the catalogue lacks it, that of an earlier order must not stand in: then this one can't be saved.
    dispatch(setPrimaryObjectForSupp(primary ?? null));
    if (!plan) {
      dispatch(newLineAdded(lines));
      return false;
    }
    const line: CartLine = {
      id: newLineId(lines),
      type,
      status: 'In-Progress',
      productCode: productCodeOf(plan, state),
      planName: plan.DisplayName,
      planData: featuresOf(plan.PlanFeaturesDesc).find((feature) => feature.type === 'Data')?.desc,
      planPrice: plan.PlanFee,
      planUpfrontPayment: plan.UpfrontFee || 0,
      planCode: plan.PlanCode,
      planDevicePrice: plan.DevicePrice,
      planDeviceColor: plan.Colour,
      planDeviceCapacity: plan.MemoryRom,
      number: null,
      skuCode: null,
      addOn: null,
    };
    dispatch(setSelectedPlanToBuy(plan));
    dispatch(newLineAdded([...lines, line]));
    return true;
  };

/** Adds another line to bring a number over, once all numbers so far are verified. */
export const checkVerifiedMnp = (): AppThunk => (dispatch, getState) => {
  const lines = addedLines(getState());
  const { suppType } = getState().verdo.verdo;
  if (!lines.every((line) => line.isValidMobileNumber)) dialogBoxList('VERDO_ENTER_VALID_NUMBER');
  else if (!lines.every(isVerified)) dialogBoxList('VERDO_VERIFY_LINE_BEFOREHAND');
  else if (!suppType || !dispatch(addNewLine(suppType))) dialogBoxList('GENERIC_ERROR_DIALOG');
};

export const removePreviousCartItem = (): AppThunk => (dispatch, getState) => {
  const cart = withoutLastPurchase(cartOf(getState()));
  dispatch(previousItemRemoved({ cart, dataHasSwitchZelvo: cart.some(isSwitchedIn) }));
};

/** Takes a line off. A cart that was full gets the empty slot. */
export const removeSelectedCartItem =
  (id: number): AppThunk =>
  (dispatch, getState) => {
    const linesAllowed = getState().accounts.postpaidCOP.verdoCustInfoSupp?.TotalAvailableLines;
    dispatch(selectedItemRemoved(withoutLine(cartOf(getState()), id, linesAllowed)));
  };

/** Takes a line off, and leaves no slot. */
export const removeSelectedCartItemV1D1 =
  (id: number): AppThunk =>
  (dispatch, getState) => {
    dispatch(selectedItemRemoved(cartOf(getState()).filter((entry) => !isCartLine(entry) || entry.id !== id)));
  };

/** The verified lines, those that are brought over with their numbers in another form. */
const verifiedLines = (cart: VerdoCart, state: RootState, reform: (number: string) => string) =>
  linesOf(cart)
    .filter(isVerified)
    .map((line) =>
      state.verdo.verdo.suppType === 'MNP' && line.number ? { ...line, number: reform(line.number) } : line,
    );

/** Keeps what is submitted. A number that was typed without its "0" gets it, once. */
export const filterVerifiedCart =
  (cart: VerdoCart): AppThunk =>
  (dispatch, getState) => {
    dispatch(cartFiltered(verifiedLines(cart, getState(), (number) => number.replace(/^0?/, '0'))));
  };

/** Gives the numbers the form back in which they were typed. */
export const unfilterVerifiedCart =
  (cart: VerdoCart): AppThunk =>
  (dispatch, getState) => {
    dispatch(cartUnfiltered(verifiedLines(cart, getState(), (number) => number.replace(/^0/, ''))));
  };

/** Stores a typed number. It has to be verified anew, and counts in the total only then. */
export const setEditMNPNumber =
  ({ id }: CartLine, number: string): AppThunk =>
  (dispatch, getState) => {
    const lines = addedLines(getState());
    if (lines.some((line) => line.id === id && isVerified(line))) dispatch(calculateTotalUpfrontPayment('REMOVE'));
    const isValidMobileNumber = validatePhoneNumber(number) && !isNumberOfAnother(lines, { id, number });
    dispatch(
      numberEdited(withLineChanged(cartOf(getState()), id, { number, isValidMobileNumber, status: 'In-Progress' })),
    );
  };

/** Judges a line's number again. Of two lines with one number, a verified one stays valid. */
export const setMobileNumberFocus =
  (line: CartLine): AppThunk =>
  (dispatch, getState) => {
    const isTaken = !isVerified(line) && isNumberOfAnother(addedLines(getState()), line);
    const isValidMobileNumber = validatePhoneNumber(line.number) && !isTaken;
    dispatch(numberEdited(withLineChanged(cartOf(getState()), line.id, { isValidMobileNumber })));
  };
