import { navigate } from '@/routes/navigate';
import { isNotRefused } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import type { OrderRating, RatingStatus } from '@/services/types/broadbandSignUp';
import { logEvent } from '@/store/analytics/firebase.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  skipRatingFailed,
  skipRatingStarted,
  skipRatingSuccess,
  submitRatingFailed,
  submitRatingStarted,
  submitRatingSuccess,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { single } from '@/store/guards';
import { isStillFor, request } from '@/store/request';
import type { AppThunk } from '@/store/store';

/** Tells the order that its survey is over, answered or not. It opens no page: only a rating is thanked for. */
const beforeSubmitTnpsRating = request({
  start: skipRatingStarted,
  send: (body: RatingStatus) => ostraHomeApi.beforeSubmitTnpsRating(body),
  test: isNotRefused,
  done: () => skipRatingSuccess(''),
  failed: () => skipRatingFailed(),
  dialog: 'GENERIC_ERROR_DIALOG',
  isSingle: true,
});

export const submitTnpsRating = request({
  start: submitRatingStarted,
  send: (rating: OrderRating) => ostraHomeApi.submitTnpsRating(rating),
  test: isNotRefused,
  done: (answer) => submitRatingSuccess(answer?.response),
  failed: () => submitRatingFailed(),
  dialog: 'GENERIC_ERROR_DIALOG',
  isSingle: true,
});

/** The same status goes out for a survey that was answered and for one that was skipped. */
export const endSurvey = (): AppThunk<Promise<unknown>> => (dispatch, getState) =>
  dispatch(
    beforeSubmitTnpsRating({
      MobileNumber: homeSignUpOf(getState()).MobileNumber,
      OrderId: getState().ostraHome.order.orderId,
      FeedbackSubmission: false,
    }),
  );

/** Sends the answers to the survey of the order that was just submitted, also when its status is not taken. */
export const rateOrder = single(
  ({ question, rating, comment }: Pick<OrderRating, 'question' | 'rating' | 'comment'>): AppThunk<Promise<void>> =>
    async (dispatch, getState) => {
      const before = getState();
      const signUp = homeSignUpOf(before);
      const { name, email } = before.persist.profile;
      logEvent('QX29');
      await dispatch(endSurvey());
      if (!isStillFor(before, getState())) return;
      const { ok } = await dispatch(
        submitTnpsRating({
          journey: signUp.ratingJourney,
          activity: signUp.ratingActivity,
          question,
          mobile: signUp.MobileNumber,
          rating,
          referenceId: before.ostraHome.order.orderId,
          disableNES: signUp.ratingDisableNES,
          accountNo: '',
          context: signUp.ratingContext,
          name,
          comment,
          serviceId: '',
          email,
        }),
      );
      if (ok && getState().nav.activeScreen === 'zelvoHomeOrderSubmitted') navigate('zelvoHomeSurveySubmitted');
    },
);
