import { navigate } from '@/routes/navigate';
import { isNotRefused } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import type { OrderRating, RatingStatus } from '@/services/types/broadbandSignUp';
import {
  skipRatingFailed,
  skipRatingStarted,
  skipRatingSuccess,
  submitRatingFailed,
  submitRatingStarted,
  submitRatingSuccess,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

/** Tells the order that its survey is over, answered or not. It opens no page: only a rating is thanked for. */
export const beforeSubmitTnpsRating = request({
  start: skipRatingStarted,
  send: (body: RatingStatus) => ostraHomeApi.beforeSubmitTnpsRating(body),
  test: isNotRefused,
  done: () => skipRatingSuccess(''),
  failed: () => skipRatingFailed(),
  dialog: 'GENERIC_ERROR_DIALOG',
  isSingle: true,
});

const sendRating = request({
  start: submitRatingStarted,
  send: (rating: OrderRating) => ostraHomeApi.submitTnpsRating(rating),
  test: isNotRefused,
  done: (answer) => submitRatingSuccess(answer?.response),
  failed: () => submitRatingFailed(),
  dialog: 'GENERIC_ERROR_DIALOG',
  isSingle: true,
});

export const submitTnpsRating =
  (rating: OrderRating): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { activeScreen } = getState().nav;
    const { ok } = await dispatch(sendRating(rating));
    if (ok && getState().nav.activeScreen === activeScreen) navigate('zelvoHomeSurveySubmitted');
  };
