import { navigate } from '@/routes/navigate';
import { type CapitalAnswer, type Failure, recordsOf, refusalOf } from '@/services/answers';
import { postpaidCOPApi } from '@/services/api/postpaidCOPApi';
import type {
  CustomerIdentity,
  OfferedPlan,
  PlanOffer,
  PlanPair,
  RodiCopFields,
  ValidityCheck,
} from '@/services/types/mobileLines';
import { openAccountNumber } from '@/store/accounts/accountDetails';
import { NO_VALUE, sendWebForm } from '@/store/core/webForm.requests';
import { openChatbot } from '@/store/identity/profile.links';
import {
  checkUpgradeFailed,
  checkUpgradeStarted,
  checkUpgradeSuccess,
  getChangePlansFailed,
  getChangePlansStarted,
  getChangePlansSuccess,
  requestCopFrelStarted,
  setCopPlansFailed,
  setCopPlansStarted,
  setCopPlansSuccess,
  setInitialState,
  validateCustomerFailed,
  validateCustomerStarted,
  validateCustomerSuccess,
  validateRodiFailed,
  validateRodiStarted,
  validateRodiSuccess,
  validateSuppFailed,
  validateSuppStarted,
  validateSuppSuccess,
} from '@/store/mobileLines/plan/postpaidCOP';
import { isAccepted, postpaidCheck, showValidityError } from '@/store/mobileLines/validity';
import { setTransactionId, setValidityCheck } from '@/store/mobileLines/verdo';
import { get5gProductList } from '@/store/mobileLines/verdo.requests';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { sortPlansByPrice } from '@/utils/products/orders';
import { isPriced } from '@/utils/products/planFacts';

const loadOffers = request({
  start: getChangePlansStarted,
  send: (line: { msisdn: string; isContinue: string }) => postpaidCOPApi.request5GPlansRetrieve(line),
  test: ({ response }) => Boolean(response),
  done: ({ response }, { msisdn }) =>
    getChangePlansSuccess({ offers: recordsOf(response.PrimaryPlans), selectedMsisdn: msisdn }),
  failed: getChangePlansFailed,
});

/** Loads the plans that a line may change to. */
export const requestChangePlan = (msisdn: string, isContinue: 'NO' | 'YES') => loadOffers({ msisdn, isContinue });

const planCheck = { ...postpaidCheck, SalesChannel: 'DoDiradApps', AffiliateId: null, COP: true };

const identityOf = ({ persist: { profile } }: RootState) => ({ IdValue: profile.idValue, IdType: profile.idType });

/** What a check said when it said no. */
const verdictOf = (failure?: Failure) => failure && refusalOf<CapitalAnswer<ValidityCheck>>(failure)?.Response;

const checkCustomer = request({
  start: validateCustomerStarted,
  send: (identity: CustomerIdentity) => postpaidCOPApi.checkCopValidity({ ...identity, ...planCheck }),
  test: isAccepted,
  done: ({ Response }) => validateCustomerSuccess(Response),
  failed: validateCustomerFailed,
  isBusy: true,
});

export const checkCopValidity = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const outcome = await dispatch(checkCustomer(identityOf(getState())));
  if (!outcome.ok && verdictOf(outcome.failure)?.Status === 'BLACKLIST') {
    dialogBoxList('OSTRA_ID_BLOCKED', () => void openChatbot());
  }
};

const checkLine = request({
  start: validateRodiStarted,
  send: (line: RodiCopFields) => postpaidCOPApi.checkRodiCopValidity({ ...line, ...planCheck }),
  test: ({ Response }) => Response?.EligibleCOP === true && Boolean(Response.TransactionID),
  done: ({ Response }) => validateRodiSuccess(Response),
  failed: validateRodiFailed,
  isBusy: true,
  about: openAccountNumber,
});

/** Resolves to the check when the line may change its plan. A refusal shows its reason, when it gives one. */
export const checkRodiCopValidity =
  (line: RodiCopFields): AppThunk<Promise<ValidityCheck | undefined>> =>
  async (dispatch) => {
    const outcome = await dispatch(checkLine(line));
    if (outcome.ok) return outcome.answer.Response;
    const { EligibleCOP, PaymentRequired, errorMsg } = verdictOf(outcome.failure) ?? {};
    if (EligibleCOP !== false || !errorMsg) return undefined;
    const pay = () => navigate('PayScreen', { deeplinkParam: false });
    if (PaymentRequired) dialogBoxList('RODI_COP_ID_NEEDS_PAYMENT', pay, { bodyData: errorMsg });
    else showValidityError(errorMsg);
    return undefined;
  };

const checkGroup = request({
  start: validateSuppStarted,
  send: (customer: CustomerIdentity & { COP: boolean }) =>
    postpaidCOPApi.checkCopValidity({ ...planCheck, ...customer }),
  // Without a transaction of its own the order would run under that of the one before.
  test: ({ Response }) => Response?.Status !== 'MAXLIMIT' && Boolean(Response?.TransactionID),
  done: ({ Response }) => validateSuppSuccess(Response),
  failed: (failure) => validateSuppFailed(verdictOf(failure) ?? null),
  isBusy: true,
  about: openAccountNumber,
});

/** Opens the transaction of an order for supplementary lines. When it resolves to false, the customer knows why. */
export const checkSuppValidity = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const COP = getState().verdo.verdo.flowType === 'ADD_SUPP_LINE';
  const outcome = await dispatch(checkGroup({ ...identityOf(getState()), COP }));
  if (outcome.ok) {
    dispatch(setTransactionId(outcome.answer.Response.TransactionID));
    dispatch(setValidityCheck(outcome.answer.Response));
    return true;
  }
  const verdict = verdictOf(outcome.failure);
  if (verdict?.Status === 'MAXLIMIT') dialogBoxList('VERDO_ID_MAX_LIMIT', null, { limit: verdict.TotalLines });
  else if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
  return false;
};

/** Opens the list of the plans that a line is offered. An offer without its plan or price in the catalogue is left out. */
export const setSelectPlanCopPlans =
  (offers: PlanOffer[] | undefined): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch(setCopPlansStarted());
    const outcome = await dispatch(get5gProductList());
    if (!outcome.ok && !outcome.failure) return;
    const products = getState().verdo.verdo.listOfProduct?.DisplayProduct;
    if (!Array.isArray(products) || !offers) {
      dispatch(setCopPlansFailed());
      return dialogBoxList('GENERIC_ERROR_DIALOG');
    }
    const plans = offers.flatMap(({ OfferingId, SubscriberId }): OfferedPlan[] => {
      const product = recordsOf(products).find((one) => one.OfferingId === OfferingId);
      return product && isPriced(product) ? [{ ...product, SubscriberId }] : [];
    });
    dispatch(setCopPlansSuccess(plans.sort(sortPlansByPrice)));
    navigate('PostpaidChangePlan');
  };

const checkUpgrade = request({
  start: checkUpgradeStarted,
  send: (plans: PlanPair) => postpaidCOPApi.isUpgrade(plans),
  test: ({ code }) => code === 200,
  done: (answer) => checkUpgradeSuccess(answer),
  failed: checkUpgradeFailed,
  isBusy: true,
});

/** Whether a change is no downgrade; null when that can't be told. */
export const planUpgradeOrDowngrade =
  (plans: PlanPair): AppThunk<Promise<boolean | null>> =>
  async (dispatch) => {
    const outcome = await dispatch(checkUpgrade(plans));
    return outcome.ok ? outcome.answer.status !== 'DOWNGRADE' : null;
  };

/** The fields of the web form, in the order in which they go out. */
const leadKeys = [
  'CustomerIDType',
  'id_number',
  'CustomerName',
  'BillingAccountNumber',
  'MSISDN',
  'RodIMobilePostPlan',
  'AddonDevice',
  'SelfioEmail',
  'DeliveryAddress',
] as const;

export type PlanChangeLead = Record<(typeof leadKeys)[number], string | null | undefined>;

/** Hands a change of plan to the operator's order team. Resolves to its reference, or to null after a dialog. */
export const requestCOPFREL =
  (lead: PlanChangeLead): AppThunk<Promise<{ frelId: string } | null>> =>
  async (dispatch) => {
    dispatch(requestCopFrelStarted());
    const fields = Object.fromEntries(leadKeys.map((key) => [key, lead[key]]));
    const sent = await dispatch(
      sendWebForm('mobilePlanChange', { ...fields, AddonDevice: lead.AddonDevice ?? NO_VALUE }),
    );
    if (sent.result === 'taken') return { frelId: sent.frelId };
    if (sent.result === 'failed' && !sent.failure) return null;

    // An answer without a reference leaves the order as it is, to be sent again.
    if (sent.result === 'failed' && sent.failure && refusalOf(sent.failure)) {
      dialogBoxList('GENERIC_ERROR_DIALOG');
    } else {
      dispatch(setInitialState());
      dialogBoxList(sent.result === 'overLimit' ? 'CHANGE_PLAN_EXCEED' : 'GENERIC_ERROR_DIALOG', () =>
        navigate('Home'),
      );
    }
    return null;
  };
