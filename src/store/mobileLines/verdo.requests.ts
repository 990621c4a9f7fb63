import { isOk } from '@/services/answers';
import { verdoApi } from '@/services/api/verdoApi';
import type { AccountCard } from '@/store/accounts/accountUtils';
import { openChatbot } from '@/store/identity/profile.links';
import { plansFrom } from '@/store/mobileLines/plans';
import {
  get5gProductFailed,
  get5gProductSuccess,
  getOpenOrdersFailed,
  getOpenOrdersSuccess,
} from '@/store/mobileLines/verdo';
import { hasWaitingOrder } from '@/store/payments/finishPayment';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** Loads the 5G catalogue. Whatever is answered takes the place of the one before. */
export const get5gProductList = request({
  send: () => verdoApi.get5gQuasorProductList({ accProdType: 'SS' }),
  test: () => true,
  done: ({ response }) =>
    get5gProductSuccess(
      response
        ? {
            DisplayProduct: plansFrom(response.DisplayProduct),
            PromotionalProduct: plansFrom(response.PromotionalProduct),
          }
        : null,
    ),
  failed: get5gProductFailed,
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

const getOpenOrder = request({
  send: ({ idValue, EncryptedAccountNo }: AccountCard) =>
    verdoApi.getOpenOrder({ idValue, custUID: EncryptedAccountNo }),
  test: isOk,
  done: ({ Response }) => getOpenOrdersSuccess(Response.HasOpenOrder === true),
  failed: getOpenOrdersFailed,
  isBusy: true,
});

const tellOfOpenOrder = () => dialogBoxList('VERDO_COP_NOT_ALLOWED_OPEN_ORDERS', () => void openChatbot());

/**
 * Whether a mobile order may begin. It takes over the state of the last: one that is being paid, under what a message has
 * opened, would be lost with its money. When it may not, the customer knows why.
 */
export const isFreeForOrder = (): AppThunk<boolean> => (_, getState) => {
  const isTaken = hasWaitingOrder(getState());
  if (isTaken) tellOfOpenOrder();
  return !isTaken;
};

/**
 * Whether the customer may order something for the open mobile account: one order at a time. When they may not, or when
 * it can't be told, they know why by then.
 */
export const openOrderCheck = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const outcome = await dispatch(getOpenOrder(getState().accounts.details.current_account));
  if (!outcome.ok) {
    if (outcome.failure) dialogBoxList();
    return false;
  }
  const hasOpenOrder = outcome.answer.Response.HasOpenOrder === true;
  if (hasOpenOrder) tellOfOpenOrder();
  return !hasOpenOrder;
};
