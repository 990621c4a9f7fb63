import { navigate } from '@/routes/navigate';
import { type CapitalAnswer, firstErrorText, recordsOf } from '@/services/answers';
import { simCardApi } from '@/services/api/simCardApi';
import type {
  SimFeeQuery,
  SimOrderResult,
  SimReplacementFee,
  SimReplacementOrder,
} from '@/services/types/lineServices';
import { openServiceId } from '@/store/accounts/accountDetails';
import { single } from '@/store/guards';
import {
  checkOrderFailed,
  checkOrderStarted,
  checkOrderSuccess,
  customerFailed,
  customerStarted,
  customerSuccess,
  feeFailed,
  feeStarted,
  feeSuccess,
  hasOpenSimOrder,
  reasonsFailed,
  reasonsStarted,
  reasonsSuccess,
  setOrderId,
  statesFailed,
  statesStarted,
  statesSuccess,
  submitFailed,
  submitStarted,
  submitSuccess,
} from '@/store/mobileLines/simCard/simCard';
import { type SimWish, subscriberOf, toSimOrder } from '@/store/mobileLines/simCard/simOrder';
import { type Load, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { tellOfFailedOrder } from '@/store/ui/tellOfFailedOrder';
import { withBusy } from '@/store/ui/withBusy';
import { amountOf } from '@/utils/price';

const isAnswered = ({ code }: { code?: number }) => code === 200;

/** Asks whether a replacement is under way for a line. */
export const checkOrderSimCardReplacement = request({
  start: checkOrderStarted,
  send: (serviceNumber: string) =>
    simCardApi.checkOrderSimCardReplacement({ serviceNumber, businessCode: 'SwapSimMobile' }),
  test: isAnswered,
  done: ({ response }) => checkOrderSuccess(response ?? false),
  failed: checkOrderFailed,
  isLatestOnly: true,
});

const getReplacementReasonType = request({
  start: reasonsStarted,
  send: () => simCardApi.getLovReason({ category: 'SIMSWAP', subCategory: 'reasonType' }),
  test: isAnswered,
  done: ({ response }) => reasonsSuccess(recordsOf(response)),
  failed: reasonsFailed,
});

const getStateTypeList = request({
  start: statesStarted,
  send: () => simCardApi.getLovReason({ category: 'SIMSWAP', subCategory: 'state' }),
  test: isAnswered,
  done: ({ response }) => statesSuccess(recordsOf(response)),
  failed: statesFailed,
});

const getCustomerInfo = request({
  start: customerStarted,
  send: () => simCardApi.getSimCustomerInfo(),
  test: isAnswered,
  done: ({ Response }) => customerSuccess(Response ?? null),
  failed: customerFailed,
});

/** Loads what no SIM card can be ordered without. What fails to load stays as it was. */
export const loadSimForm = (): AppThunk<Promise<unknown>> => (dispatch) =>
  Promise.all([dispatch(getReplacementReasonType()), dispatch(getStateTypeList()), dispatch(getCustomerInfo())]);

const feeItemOf = (fee: SimReplacementFee | null) => fee?.businessFee?.pricingItems?.[0];

const getSimReplacementFeeData = request({
  start: feeStarted,
  send: (query: SimFeeQuery) => simCardApi.getSimReplacementFeeData(query),
  // Nobody can agree to a fee without an amount.
  test: (answer) => isAnswered(answer) && amountOf(feeItemOf(answer.Response)?.amount) !== undefined,
  done: () => feeSuccess(),
  failed: feeFailed,
  dialog: 'GENERIC_ERROR_DIALOG',
  isBusy: true,
});

/** The order of a new SIM card for the open line, with its fee, for the customer to confirm. */
export const prepareSimOrder = single(
  (wish: SimWish): Load<SimReplacementOrder> =>
    async (dispatch, getState) => {
      const { simCard, accountDetails } = getState().accounts;
      const { customerInfo } = simCard;
      if (!customerInfo) return undefined;
      const { acctObj: account } = accountDetails.currentService;
      const subscriber = subscriberOf(customerInfo, accountDetails.currentService);
      if (!subscriber) {
        dialogBoxList('GENERIC_ERROR_DIALOG');
        return undefined;
      }
      const { subscriberId, primaryOfferingId: offeringId } = subscriber;
      const outcome = await dispatch(
        getSimReplacementFeeData({ subscriberId, offeringId, reasonCode: wish.reasonCode }),
      );
      const fee = outcome.ok ? feeItemOf(outcome.answer.Response) : undefined;
      return fee && toSimOrder(wish, { customerInfo, account, subscriber, fee });
    },
);

const orderIdOf = ({ Response }: CapitalAnswer<SimOrderResult | null>) => Response?.responseOrder?.orderId;

const submit = request({
  start: submitStarted,
  send: (order: SimReplacementOrder) => simCardApi.submitSimCardReplacementOrder(order),
  test: (answer) => isAnswered(answer) && Boolean(orderIdOf(answer)),
  done: () => submitSuccess(),
  failed: submitFailed,
  isBusy: true,
  isSingle: true,
});

/** Orders the new SIM card, and leads to the order's number. */
export const submitSimReplacementOrder =
  (order: SimReplacementOrder): AppThunk<Promise<void>> =>
  (dispatch, getState) =>
    withBusy(async () => {
      const line = openServiceId(getState());
      const outcome = await dispatch(submit(order));
      const orderId = outcome.ok && orderIdOf(outcome.answer);
      if (orderId) {
        dispatch(setOrderId(orderId));
        navigate('SimCardReplacementStatus');
      }
      if (outcome.ok || !outcome.failure) return;
      const isRefused = firstErrorText(outcome.failure.data).includes('The Swap Sim order has not been completed.');
      // The form gives way to an open order, and no second card is ordered.
      const stands: AppThunk<Promise<boolean>> = async () => {
        await dispatch(checkOrderSimCardReplacement(line));
        return isRefused || hasOpenSimOrder(getState().accounts.simCard) === true;
      };
      await dispatch(tellOfFailedOrder(stands, 'SIM_ORDER_NOT_COMPLETED'));
    });
