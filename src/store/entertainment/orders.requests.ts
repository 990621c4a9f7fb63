import { loginTypeOf } from '@/config/streaming';
import { firstErrorText, isNotRefused } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import { orderApi } from '@/services/api/orderApi';
import type {
  LoginIdCheck,
  StreamingAppActivationOrder,
  StreamingAppOrderItem,
  StreamingAppSwapOrder,
  StreamingOrder,
} from '@/services/types/streaming';
import { openServiceId } from '@/store/accounts/accountDetails';
import { broadband, loginIdOf, type Subscriber } from '@/store/entertainment/subscriber';
import { type Outcome, request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import {
  type CheckedApp,
  disneyFirst,
  isNetflix,
  type StreamingAppEntitlement,
  type StreamingAppOffer,
} from '@/utils/products/streamingApps';
import { asText } from '@/utils/text';

const askAboutLoginId = request({
  send: (check: LoginIdCheck) => campaignApi.getTvAppsVerify(check),
  test: ({ code }) => code === 200,
  about: openServiceId,
});

/** Asks whether an app takes a login id: its usual one, unless told. Whatever goes wrong counts as a no. */
export const checkLoginId =
  (
    subscriber: Subscriber,
    app: StreamingAppOffer,
    ottUserId = loginIdOf(app, subscriber),
  ): AppThunk<Promise<CheckedApp>> =>
  async (dispatch) => {
    const { ottMerchantId } = app;
    const { ok } = await dispatch(askAboutLoginId({ ...broadband(subscriber.accountId), ottMerchantId, ottUserId }));
    // An app that was checked before keeps what was settled about editing.
    const editableUserId = loginTypeOf(app).isEditable;
    return { editableUserId, ...app, ottUserId, ottUserIdVerified: ok, hideForm: true, loading: false };
  };

/** The gateway refuses some orders with the status of a yes. */
export const isAccepted = (answer: { code?: number }) =>
  (answer.code === 200 || answer.code === 201) && isNotRefused(answer);

/** Ends with the reference of an accepted order, which may be empty, and with nothing otherwise. */
export type Order = AppThunk<Promise<string | undefined>>;

const referenceOf = (outcome: Outcome<{ response?: { orderRefNo?: string } }>) =>
  outcome.ok ? asText(outcome.answer.response?.orderRefNo) : undefined;

// An order is accepted whatever service is open by then: its summary would send it again.

const sendActivation = request({
  send: (order: StreamingAppActivationOrder) => orderApi.requestTvAppsActivation(order),
  test: isAccepted,
  isSingle: true,
});

const sendSwap = request({
  send: (order: StreamingAppSwapOrder) => orderApi.requestTvAppsSwap(order),
  test: isAccepted,
  dialog: 'GENERIC_ERROR_DIALOG',
  isSingle: true,
});

/** An order names the plan of the first app of its catalogue, whichever apps were chosen. */
const toOrder = (subscriber: Subscriber, [first]: StreamingAppOffer[]): StreamingOrder => ({
  custName: subscriber.name,
  custEmail: subscriber.email,
  tvPackName: subscriber.packName,
  iptvId: subscriber.iptvId,
  ottPlanId: first?.ottPlanId,
  ...broadband(subscriber.accountId),
});

const toItem = (app: CheckedApp): StreamingAppOrderItem => ({
  ottMerchantId: app.ottMerchantId,
  ottProductId: app.ottProductId,
  ottOmgId: app.ottOmgId,
  ottLoginType: app.ottLoginType,
  ottUserId: app.ottUserId,
});

/** Orders the apps that come with the plan. */
export const orderPlanApps =
  (subscriber: Subscriber, apps: CheckedApp[]): Order =>
  async (dispatch) => {
    const ottOrder = apps.filter((app) => !isNetflix(app)).map(toItem);
    const outcome = await dispatch(sendActivation({ ...toOrder(subscriber, apps), ottOrder }));
    if (!outcome.ok && outcome.failure) {
      const isPending = firstErrorText(outcome.failure.data) === 'Account Has Pending Activation Order';
      dialogBoxList(isPending ? 'ERROR_OPEN_ORDER_24HOURS' : 'GENERIC_ERROR_DIALOG');
    }
    return referenceOf(outcome);
  };

/** Orders apps of the a-la-carte catalogue. Its service takes their entries whole. */
export const orderAlaCarte =
  (subscriber: Subscriber, catalogue: StreamingAppOffer[], ottOrder: CheckedApp[]): Order =>
  async (dispatch) => {
    const order = toOrder(subscriber, catalogue);
    const outcome = await dispatch(sendActivation({ ...order, tvPackName: order.tvPackName ?? '', ottOrder }));
    if (!outcome.ok && outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    return referenceOf(outcome);
  };

/** Trades an app of the plan for one of the swap catalogue. */
export const orderSwitch =
  (
    subscriber: Subscriber,
    catalogue: StreamingAppOffer[],
    { ottTxnId }: StreamingAppEntitlement,
    newApp: CheckedApp,
  ): Order =>
  async (dispatch) => {
    const order = toOrder(subscriber, disneyFirst(catalogue));
    return referenceOf(await dispatch(sendSwap({ ...order, ottTxnId, ...toItem(newApp) })));
  };
