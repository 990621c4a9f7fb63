import { createAction, createReducer } from '@reduxjs/toolkit';

import type { Failure } from '@/services/answers';
import type { GreetingItem, HomeGreetings, MoreForYouItem } from '@/services/types/home';
import {
  type EligibilityRow,
  type EligibleOffer,
  getOfferDataSuccess,
  getOfferEligibleSuccess,
  resetOffer,
} from '@/store/offers/offer';
import { checkTnpsSuccess } from '@/store/support/ticket';
import { nowSeconds } from '@/utils/dates';
import { patch } from '@/utils/patch';

export const getHomeGreetingsStarted = createAction('persist/GET_HOME_GREETINGS');
export const getHomeGreetingsSuccess = createAction<HomeGreetings>('persist/GET_HOME_GREETINGS_SUCCESS');
export const getHomeGreetingsFailed = createAction<Failure>('persist/GET_HOME_GREETINGS_FAILED');
export const resetHomeGreetings = createAction('persist/RESET_HOME_GREETINGS');

interface GreetingsState {
  isLoading: boolean;
  hasError: null | false | Failure;
  /** The last request brought the messages: only then they are shown. */
  requestDone: boolean;
  greetingList: GreetingItem[] | null;
  /** Whether the account summary advertises the rebate for repairs that take longer than a day. */
  show24HoursBannerRebate: boolean | null;
  moreForYouItems?: MoreForYouItem[];
  /** `cacheTime` in seconds; without one the offers are not fresh. */
  offer: { cacheTime?: number; offerData: EligibleOffer[] };
  eligible?: EligibilityRow[];
  mesh6Eligibility?: EligibilityRow;
  tnps: { cacheTime: number; tnpsEligible: boolean; surveyUrl: string | null };
}

const initialState: GreetingsState = {
  isLoading: false,
  hasError: null,
  requestDone: false,
  greetingList: null,
  show24HoursBannerRebate: null,
  offer: { cacheTime: 0, offerData: [] },
  tnps: { cacheTime: 0, tnpsEligible: false, surveyUrl: null },
};

/** What Home shows besides accounts from its first moment on: messages for the customer, and copies of their offers. */
export const greetings = createReducer(initialState, (on) =>
  on
    .addCase(getHomeGreetingsStarted, (state) => patch(state, { isLoading: true, hasError: false }))
    .addCase(getHomeGreetingsSuccess, (state, { payload }) =>
      patch(state, {
        greetingList: payload.personalizedMessage,
        show24HoursBannerRebate: payload.show24HoursRebate ?? false,
        moreForYouItems: payload.imageLinksLst,
        isLoading: false,
        hasError: false,
        requestDone: true,
      }),
    )
    .addCase(getHomeGreetingsFailed, (state, { payload }) =>
      patch(state, { isLoading: false, hasError: payload, requestDone: false }),
    )
    .addCase(resetHomeGreetings, () => initialState)
    .addCase(getOfferDataSuccess, (state, { payload }) =>
      patch(state, { offer: { cacheTime: nowSeconds(), offerData: payload } }),
    )
    .addCase(resetOffer, (state) => patch(state, { offer: { offerData: [] } }))
    .addCase(getOfferEligibleSuccess, (state, { payload }) =>
      patch(state, { eligible: payload.eligible, mesh6Eligibility: payload.mesh6Eligibility }),
    )
    .addCase(checkTnpsSuccess, (state, { payload: { result, surveyUrl } }) =>
      patch(state, { tnps: { cacheTime: Date.now(), tnpsEligible: result, surveyUrl } }),
    ),
);
