import { navigate } from '@/routes/navigate';
import { type Answer, isRecord } from '@/services/answers';
import { serviceApi } from '@/services/api/serviceApi';
import type { VoltiaLine, VoltiaOrder, VoltiaResult } from '@/services/types/lineServices';
import { openServiceId } from '@/store/accounts/accountDetails';
import {
  eligibleFailed,
  eligibleStarted,
  eligibleSuccess,
  registerFailed,
  registerStarted,
  subscribeFailed,
  subscribeStarted,
  subscribeSuccess,
  terminationFailed,
  terminationStarted,
} from '@/store/mobileLines/subsidy/voltia';
import { request } from '@/store/request';
import type { AppThunk, RootState } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

/** A no is an answer too: its flag tells. */
const isAnswered = ({ response }: Answer) => isRecord(response);

/** Any other flag tells neither that something was done nor why not. */
const isDecided = (answer: Answer<VoltiaResult>) =>
  isAnswered(answer) && ['GREEN', 'YELLOW'].includes(answer.response.responseFlag);

const backToLine = () => navigate('AccountDetails');

const withSubscriber = (line: VoltiaLine, { accounts }: RootState): VoltiaOrder => ({
  ...line,
  SubscriberId: accounts.accountDetails.currentService.serviceObj.SubscriberId,
});

/** Asks whether a line may have the subsidy, and whether it has. */
export const getVoltiaSubscribe = request({
  start: subscribeStarted,
  send: (line: VoltiaLine) => serviceApi.getQuasorPrihatinSubscribe(line),
  test: isAnswered,
  done: ({ response }) => subscribeSuccess(response),
  failed: () => subscribeFailed(),
  about: openServiceId,
  isLatestOnly: true,
});

const checkEligibility = request({
  start: eligibleStarted,
  send: (line: VoltiaLine) => serviceApi.getVoltiaEligible(line),
  test: isAnswered,
  done: ({ response }) => (response.responseFlag === 'YELLOW' ? undefined : eligibleSuccess(response)),
  failed: () => eligibleFailed(),
  dialog: 'GENERIC_ERROR_DIALOG',
  about: openServiceId,
  isBusy: true,
});

/** Leads to the claim, or says why not. */
export const getVoltiaEligible =
  (line: VoltiaLine): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(checkEligibility(line));
    if (!outcome.ok) return;
    const { responseFlag, responseMessage } = outcome.answer.response;
    if (responseFlag === 'YELLOW') dialogBoxList('PRIHATIN_ELIGIBLE_FALSE', null, responseMessage);
    else navigate('Prihatin');
  };

const register = request({
  start: registerStarted,
  send: (order: VoltiaOrder) => serviceApi.setQuasorPrihatinRegister(order),
  test: isDecided,
  failed: () => registerFailed(),
  isBusy: true,
  isSingle: true,
});

/** Claims the subsidy. */
export const setPrihatinRegister =
  (line: VoltiaLine): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const recheck = () => void dispatch(getVoltiaSubscribe(line));
    const outcome = await dispatch(register(withSubscriber(line, getState())));
    if (!outcome.ok) {
      // The claim may have arrived all the same.
      if (outcome.failure) dialogBoxList('PRIHATIN_REGISTER_FAILED_2', recheck, '');
      return;
    }
    const { responseFlag, responseMessage } = outcome.answer.response;
    if (responseFlag === 'GREEN') {
      recheck();
      dialogBoxList('PRIHATIN_REGISTER_SUCCESS', backToLine, responseMessage);
    }
    if (responseFlag === 'YELLOW') dialogBoxList('PRIHATIN_REGISTER_FAILED', null, responseMessage);
  };

const terminate = request({
  start: terminationStarted,
  send: (order: VoltiaOrder) => serviceApi.setQuasorPrihatinTermination(order),
  test: isDecided,
  failed: () => terminationFailed(),
  isBusy: true,
  isSingle: true,
});

/** Cancels the subsidy. */
export const setPrihatinTermination =
  (line: VoltiaLine): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const recheck = () => void dispatch(getVoltiaSubscribe(line));
    const outcome = await dispatch(terminate(withSubscriber(line, getState())));
    if (!outcome.ok) {
      // The cancellation may have arrived all the same.
      if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG', recheck);
      return;
    }
    recheck();
    const result = outcome.answer.response;
    if (result.responseFlag === 'GREEN')
      dialogBoxList('PRIHATIN_TERMINATE_SUCCESS', backToLine, result.responseMessage);
    if (result.responseFlag === 'YELLOW') dialogBoxList('PRIHATIN_TERMINATE_FAILED', null, result);
  };
