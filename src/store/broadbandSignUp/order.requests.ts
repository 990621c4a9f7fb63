import { homePurchase } from '@/config/analytics/galogs';
import { goHome, navigate } from '@/routes/navigate';
import { firstErrorText, isNotRefused } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import type { HomeOrderRequest } from '@/services/types/broadbandSignUp';
import { analyticsLogOstraHome, logEvent } from '@/store/analytics/firebase.requests';
import { type OrderStep, orderSteps } from '@/store/broadbandSignUp/order';
import { orderBody } from '@/store/broadbandSignUp/orderBody';
import { guard } from '@/store/guards';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const UNDER_AGE = 'Your age is less than 18 years...!';

const oneStepAtATime = guard();

const send = (step: OrderStep) =>
  request({
    start: orderSteps[step].started,
    send: (body: HomeOrderRequest) => ostraHomeApi.ostraHomeCreateOrder(body),
    test: (answer) => isNotRefused(answer) && (step !== 'J1' || Boolean(answer.response?.OrderId)),
    done: (answer) => orderSteps[step].success(answer?.response),
    failed: () => orderSteps[step].failed(),
    event: step === 'J5' ? { failed: 'QX04' } : {},
    isSingle: oneStepAtATime,
  });

/** Sends the order as far as a step knows it. Ends with "error" unless it was taken: the caller then stays. */
export const ostraHomeCreateOrder =
  (step: OrderStep): AppThunk<Promise<'error' | undefined>> =>
  async (dispatch, getState) => {
    const body = orderBody(step, getState());
    // A link has opened a step in the middle, or one of an order that is done.
    if (!body || (step !== 'J1' && !body.OrderId) || getState().ostraHome.order.submitted) {
      navigate('zelvoHomeMain');
      return 'error';
    }
    const outcome = await dispatch(send(step)(body));
    if (!outcome.ok) {
      if (!outcome.failure) return 'error';
      if (firstErrorText(outcome.failure.data) !== UNDER_AGE) dialogBoxList('GENERIC_ERROR_DIALOG');
      else dialogBoxList('OSTRA_HOME_AGE_LIMIT', goHome);
      return 'error';
    }
    if (step === 'J5') {
      const referenceNumber = outcome.answer?.response?.OrderId ?? body.OrderId ?? '';
      dispatch(analyticsLogOstraHome(homePurchase(referenceNumber)));
      logEvent('QX03', { referenceNumber });
    }
    return undefined;
  };
