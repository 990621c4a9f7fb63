import dayjs from 'dayjs';

import type { DialogKey } from '@/config/dialogs';
import { goHome, navigate, resetStack } from '@/routes/navigate';
import { isNotRefused, isRecord, recordsOf, refusalOf } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import type { CustomerValidityResult, SignupCatalogue, SignupProduct } from '@/services/types/mobileSignUp';
import { logEvent } from '@/store/analytics/firebase.requests';
import { openIdaasDashboardFromProfilev2 } from '@/store/identity/profile.identity';
import { openChatbot } from '@/store/identity/profile.links';
import { plansFrom } from '@/store/mobileLines/plans';
import { isFreeForOrder } from '@/store/mobileLines/verdo.requests';
import { hasCart, setCartEmptyOstra } from '@/store/mobileSignUp/managePlan';
import {
  checkStockFailed,
  checkStockStarted,
  checkStockSuccess,
  getProductListFailed,
  getProductListSuccess,
  isDevicePlan,
  validateCustomerFailed,
  validateCustomerStarted,
  validateCustomerSuccess,
} from '@/store/mobileSignUp/ostra';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { birthDateOf } from '@/utils/products/mobileOrder';
import { isPriced } from '@/utils/products/planFacts';

/** An offer and its plan have this in common: the cart takes its prices from the one or the other. */
const planCodeOf = ({ OriginalProductCode, ProductCode }: SignupProduct) => OriginalProductCode || ProductCode;

/**
 * Business plans are not sold in the app, nor is what has no price. Value and device plans are, but only through offers
 * and links.
 */
function offered({ DisplayProduct, PromotionalProduct, ...catalogue }: SignupCatalogue): SignupCatalogue {
  const [plans, offers] = [plansFrom(DisplayProduct), plansFrom(PromotionalProduct)];
  const unpriced = new Set([...plans, ...offers].filter((product) => !isPriced(product)).map(planCodeOf));
  const isSold = (product: SignupProduct) =>
    product.Category !== '5G_OSTRAMOBILESME' && !unpriced.has(planCodeOf(product));
  return {
    ...catalogue,
    DisplayProduct: plans.filter(isSold),
    PromotionalProduct: offers.filter(isSold),
    PlanList: recordsOf(catalogue.PlanList).filter(({ title }) => title !== 'Value Plan' && title !== 'Device Plan'),
  };
}

export const getProductList = request({
  send: () => ostraApi.getQuasorProductList({ accProdType: 'SS' }),
  test: ({ response }) => Array.isArray(response?.DisplayProduct) && Array.isArray(response.PromotionalProduct),
  done: ({ response }) => getProductListSuccess(offered(response)),
  failed: () => getProductListFailed(),
  event: { done: 'QO02', failed: 'QO03', api1: '/catalogue/retrieveMobilePlan' },
  isBusy: true,
  isPublic: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Leads to the plans. A cart is given up: its device can't be deleted, and would keep any other from being ordered. */
export const chooseAnotherDevice = (): AppThunk => (dispatch, getState) => {
  if (!hasCart(getState())) return navigate('PlanList');
  resetStack('PlanList');
  dispatch(setCartEmptyOstra());
};

const queryStock = request({
  start: checkStockStarted,
  send: (skuCode: string | undefined) => ostraApi.checkQuasorStockAvailability({ skuCode }),
  test: ({ response }) => Boolean(response) && String(response?.amount) !== '0',
  failed: () => checkStockFailed(),
  isBusy: true,
  isSingle: true,
});

/** Whether a device is in stock: the one chosen with the plan, which then is on its way to the cart, or a picker's. */
export const checkStockAvailability =
  ({ isFromPicker, planCode }: { isFromPicker: boolean; planCode?: string | null }): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const picked = isFromPicker ? planCode : null;
    const outcome = await dispatch(queryStock(picked ?? getState().ostra.managePlan.selectedDevicePlan));
    if (!outcome.ok) {
      const { failure } = outcome;
      const toPlans = () => dispatch(chooseAnotherDevice());
      if (failure) dialogBoxList(refusalOf(failure) ? 'DEVICE_NO_STOCK' : 'GENERIC_ERROR_DIALOG', toPlans);
    } else if (!isFromPicker) {
      dispatch(checkStockSuccess());
      navigate('TypeOfPurchase');
    }
    return outcome.ok;
  };

type Refusal = [dialog: DialogKey<never>, onButtonPress?: () => void];

const hasToPay: Refusal = ['OSTRA_ID_HAVE_OUTSTANDING', () => navigate('PayScreen', { deeplinkParam: false })];
const isBlocked: Refusal = ['OSTRA_ID_BLOCKED', () => void openChatbot()];

/** By the status of the customer check. Any other passes. */
const refusals = new Map<string | undefined, Refusal>([
  ['MAXLIMIT', ['OSTRA_ID_LIMIT']],
  ['CTOS', ['OSTRA_ID_CTO_LIST', goHome]],
  ['OUTSTANDING', hasToPay],
  ['SUSPENDED', hasToPay],
  ['BLACKLIST', isBlocked],
  ['BLOCK', isBlocked],
  ['NOT HOME SUBSCRIBER', ['DEVICE_NO_ZELVO_HOME', goHome]],
  ['ALREADY SUBSCRIBED', ['DEVICE_ALREADY_SUBSCRIBE', goHome]],
]);

const isEligible = ({ Status, AccountType }: CustomerValidityResult) =>
  !refusals.has(Status) && AccountType !== 'STAFF';

const checkCustomer = request({
  start: validateCustomerStarted,
  send: ostraApi.validateQuasorOstraCustomer,
  // An envelope that says no may still tell why.
  test: (answer) => isRecord(answer.Response) && (isNotRefused(answer) || !isEligible(answer.Response)),
  done: ({ Response }) => (isEligible(Response) ? validateCustomerSuccess(Response) : validateCustomerFailed()),
  failed: () => validateCustomerFailed(),
  event: { failed: 'QO08', api1: '/order/customer/validitycheck' },
  isBusy: true,
  isSingle: true,
});

const ADULT_YEARS = 18;

function isMinor(idValue: string | null | undefined): boolean {
  const born = birthDateOf(idValue);
  return born !== undefined && dayjs().diff(born, 'year') < ADULT_YEARS;
}

/**
 * Whether the customer may order. One who may not knows why by then; one who may goes on to the type of purchase, unless
 * the check was for a change of plan.
 */
export const validateCustomer =
  (isCOP: unknown = false): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { idType, idValue = null, userType } = getState().persist.profile;
    if (idType === 'New NRIC' && isMinor(idValue)) {
      dialogBoxList('OSTRA_GUEST_AGE_LIMIT');
      dispatch(validateCustomerFailed());
      return false;
    }

    const outcome = await dispatch(
      checkCustomer({
        IdValue: idValue,
        IdType: idType,
        AcctProdType: 'SS',
        AcctProdFlag: 'Postpaid',
        TransactionType: '6',
        TransactionStatus: '1',
        SalesChannel: 'DoDiradApps',
        InflightFlag: 'N',
        StaffValidationCheck: 'YES',
        DeviceBundled: isDevicePlan(getState()),
        COP: Boolean(isCOP),
      }),
    );
    if (!outcome.ok) {
      if (!outcome.failure) return false;
      if (idType && idValue !== null) dialogBoxList('GENERIC_ERROR_DIALOG');
      else dialogBoxList('OSTRA_UPDATE_IC', () => void dispatch(openIdaasDashboardFromProfilev2(userType)));
      return false;
    }

    const customer = outcome.answer.Response;
    if (!isEligible(customer)) {
      const refusal = refusals.get(customer.Status);
      if (refusal) logEvent('QO07', { status: customer.Status });
      dialogBoxList(...(refusal ?? (['OSTRA_ORBEL_STAFF_INVALID'] satisfies Refusal)));
      return false;
    }
    logEvent('QO07', { status: 'ELIGIBLE' });
    if (!isCOP) navigate('TypeOfPurchase');
    return true;
  };

/** Where "BUY NOW" leads. Ultimate plans are sold on the operator's web page. */
export const checkBeforeBuy = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (!dispatch(isFreeForOrder())) return;
  const { planType } = getState().ostra.ostra;
  if (planType === 'Ultimate Plan') return navigate('OstraNewStackWeb');
  const check = planType === 'Device Plan' ? checkStockAvailability({ isFromPicker: false }) : validateCustomer();
  // A sign-up that a link has led away from has left its lines, with numbers that are reserved for another order.
  if (await dispatch(check)) dispatch(setCartEmptyOstra());
};
