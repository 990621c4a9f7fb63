import { goHome, navigate } from '@/routes/navigate';
import { isNotRefused } from '@/services/answers';
import { ostraHomeApi } from '@/services/api/ostraHomeApi';
import { logEvent } from '@/store/analytics/firebase.requests';
import { homeSignUpOf } from '@/store/broadbandSignUp/ostraHome';
import {
  getJwtTokenFailed,
  getJwtTokenStarted,
  getJwtTokenSuccess,
  setFromSmartDeviceCheckoutScreen,
  tacRequestFailed,
  tacRequestStarted,
  tacRequestSuccess,
  tacVerificationFailed,
  tacVerificationStarted,
  tacVerificationSuccess,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { single } from '@/store/guards';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

type Recipient = { MobileNumber: string };

const saysYesOrNo = ({ Response }: { Response: { FeFlag?: boolean } }) => typeof Response?.FeFlag === 'boolean';

const sendCode = request({
  send: (body: Recipient) => ostraHomeApi.requestOstraHomeTac(body),
  test: saysYesOrNo,
  done: ({ Response }) => (Response.FeFlag ? tacRequestSuccess(Response) : tacRequestFailed()),
  failed: () => tacRequestFailed(),
  isBusy: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** Has a code sent to a number, and opens the screen that takes it. */
export const requestOstraHomeTac = single(
  (body: Recipient): AppThunk<Promise<void>> =>
    async (dispatch) => {
      dispatch(tacRequestStarted(body));
      const outcome = await dispatch(sendCode(body));
      if (!outcome.ok) return;
      if (outcome.answer.Response.FeFlag) navigate('zelvoHomeOtpVerifyCode');
      else dialogBoxList('OSTRA_HOME_TAC_REQUEST_EXCEEDED', goHome);
    },
);

type TypedCode = Recipient & { TacCode: string };

const checkCode = request({
  start: tacVerificationStarted,
  send: (body: TypedCode) => ostraHomeApi.verifyOstraHomeTac(body),
  test: saysYesOrNo,
  done: ({ Response }) => (Response.FeFlag ? tacVerificationSuccess(Response) : undefined),
  failed: (failure) => tacVerificationFailed(failure),
  isBusy: true,
  isSingle: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});

/** A good code leads back to the screen that asked for it. */
export const verifyOstraHomeTac =
  (body: TypedCode): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const outcome = await dispatch(checkCode(body));
    if (!outcome.ok) return;
    if (!outcome.answer.Response.FeFlag) return dialogBoxList('OSTRA_TAC_NOT_MATCH');
    logEvent('QX27');
    if (!homeSignUpOf(getState()).fromSmartDeviceCheckoutScreen) return navigate('zelvoHomeCustomerProfile');
    dispatch(setFromSmartDeviceCheckoutScreen(false));
    navigate('AddOnCheckout2');
  };

const openSession = request({
  start: getJwtTokenStarted,
  send: () => ostraHomeApi.getJwtToken(),
  test: isNotRefused,
  done: (answer) => getJwtTokenSuccess(answer?.token ?? null),
  failed: () => getJwtTokenFailed(),
});

/** Fetches the token of the sign-up, and tells whether it has. Who gets none goes on with their own. */
export const getJwtToken = (): AppThunk<Promise<boolean>> => async (dispatch) => {
  const outcome = await dispatch(openSession());
  if (!outcome.ok && outcome.failure && outcome.failure.status !== 404) dialogBoxList('GENERIC_ERROR_DIALOG');
  return outcome.ok;
};
