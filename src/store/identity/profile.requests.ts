import { environment } from '@/config/backEnd/api';
import { getDeviceId } from '@/platform/deviceId';
import { openAddress } from '@/platform/openAddress';
import { goBack } from '@/routes/navigate';
import { profileApi } from '@/services/api/profileApi';
import { logEvent } from '@/store/analytics/firebase.requests';
import {
  mobileNumberConfirmed,
  newUniqueIdSet,
  newUniqueIdStarted,
  profileValidated,
  uniqueIdSet,
  uniqueIdStarted,
} from '@/store/identity/profile';
import { request } from '@/store/request';
import { followIdentityChange } from '@/store/signInSteps';
import type { AppThunk } from '@/store/store';
import type { RichText } from '@/store/ui/dialogBody';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { formatDate } from '@/utils/dates';

export const getNewUniqueId = (): AppThunk<Promise<void>> => async (dispatch) => {
  dispatch(newUniqueIdStarted());
  dispatch(newUniqueIdSet(await getDeviceId()));
};

export const setUniqueId =
  (id: string): AppThunk =>
  (dispatch) => {
    dispatch(uniqueIdStarted());
    dispatch(uniqueIdSet(id));
  };

/** Today is the day on which the customer last changed or confirmed the mobile number. */
export const setDateTimeUpdatedMobileNumber = (): AppThunk => (dispatch) => {
  dispatch(mobileNumberConfirmed(formatDate(new Date())));
};

const noMatch: RichText = [
  "Sorry but we couldn't find your ID number to validate your Zelvo account. Don't worry, here's what you can do:\n\n" +
    '1. Ensure you key in the right ID registered with us\n2. Check if there’s any typo\n\nOtherwise, reach out to us via ',
  { text: 'Live Chat', onPress: () => void openAddress(environment.chatbotURL) },
  ' for further assistance',
];

const requestValidation = request({
  send: (service_id: string) => profileApi.requestValidateServiceNo({ service_id }),
  test: ({ Data }) => Boolean(Data),
  isBusy: true,
});

/** Proves by one detail of a service that the services of this identity are the customer's. */
export const validateServiceNo =
  (detail: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(requestValidation(detail));
    const log = (id: 'MP20' | 'MP21' | 'MP22') => logEvent(id, { api1: 'requestValidateServiceNo' });
    if (!outcome.ok) {
      if (outcome.failure) dialogBoxList('ACCOUNT_VALIDATION_FAILED', null, { bodyData: 'Something went wrong.' });
      log('MP22');
      return;
    }
    const isValidated = outcome.answer.Data.VerifiedServiceFlag === true;
    dispatch(profileValidated(isValidated));
    if (isValidated) {
      // In the same moment: an open Account tab would begin to load them as well.
      dispatch(followIdentityChange());
      dialogBoxList('ACCOUNT_VALIDATION_SUCCESS', goBack);
      log('MP20');
    } else {
      dialogBoxList('ACCOUNT_VALIDATION_FAILED', null, { bodyData: noMatch });
      log('MP21');
    }
  };
