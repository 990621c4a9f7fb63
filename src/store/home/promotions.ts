import { createAction, createReducer } from '@reduxjs/toolkit';
import { patch } from '@/utils/patch';

/** What is advertised to personal customers. */
export interface PromotionItem {
  /** HTML, as `body` is. */
  header: string;
  body: string;
  period: string | null;
  image: { uri: string };
  link: string;
  /** "REWARD", "OSTRAMOBILE" and "ZELVO_TV" lead to places of their own. */
  category: string;
  /** Of a mobile plan. */
  code: string;
}

export const isForTelevision = ({ category }: PromotionItem) => category === 'ZELVO_TV';

export const getPromoStarted = createAction('promotions/GET_PROMO');
export const getPromoSuccess = createAction<PromotionItem[]>('promotions/GET_PROMO_SUCCESS');
export const getPromoFailed = createAction('promotions/GET_PROMO_FAILED');

const initialState = { isLoading: false, list_of_promo: [] as PromotionItem[] };

export const promotions = createReducer(initialState, (on) =>
  on
    .addCase(getPromoStarted, (state) => patch(state, { isLoading: true }))
    .addCase(getPromoSuccess, (_state, { payload }) => ({ isLoading: false, list_of_promo: payload }))
    .addCase(getPromoFailed, (state) => patch(state, { isLoading: false })),
);
