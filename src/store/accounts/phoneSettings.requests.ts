import { Keyboard } from 'react-native';
import { type CapitalAnswer, type Failure, isNotRefused } from '@/services/answers';
import { accountApi } from '@/services/api/accountApi';
import type { PhoneSettingsRequest } from '@/services/types/accountChanges';
import { openServiceId } from '@/store/accounts/accountDetails';
import { setCurrentPhoneSettings } from '@/store/accounts/accountDetails.requests';
import {
  apnFailed,
  apnStarted,
  apnSuccess,
  pinPukFailed,
  pinPukStarted,
  pinPukSuccess,
  tacFailed,
  tacStarted,
  tacSuccess,
} from '@/store/accounts/details';
import { toMsisdn } from '@/store/accounts/lines';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { closeDialogDispatch, showDialogDispatch } from '@/store/ui/app.dispatchers';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const askForSimCodes = request({
  start: pinPukStarted,
  send: (CCID: string) => accountApi.requestQuasorPhoneSettings({ CCID }),
  test: ({ response }) => Boolean(response?.RetrieveSimDetailsResponse),
  done: () => pinPukSuccess(),
  failed: () => pinPukFailed(),
  event: { done: 'A26', failed: 'A27', api1: 'requestPhoneSettings' },
  about: openServiceId,
});

/** Loads the PIN and PUK of a SIM card. Nobody is told when that fails: the codes are missing where they are asked for. */
export const requestQuasorPINPUK =
  (card: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(askForSimCodes(card));
    if (outcome.ok) setCurrentPhoneSettings(outcome.answer.response.RetrieveSimDetailsResponse);
  };

const settingsRequest = {
  send: (PhoneSettingsRequest: PhoneSettingsRequest['PhoneSettingsRequest']) =>
    accountApi.requestPhoneSettings({ PhoneSettingsRequest }),
  test: (answer: CapitalAnswer) => Boolean(answer.Status) && isNotRefused(answer),
  isBusy: true,
};

const sendCode = request({
  ...settingsRequest,
  start: tacStarted,
  done: () => tacSuccess(),
  failed: () => tacFailed(),
  event: { done: 'A29', failed: 'A30', api1: 'requestPhoneSettings' },
});

const sendSettings = request({
  ...settingsRequest,
  start: apnStarted,
  isSingle: true,
  done: () => apnSuccess(),
  failed: () => apnFailed(),
  event: { done: 'A31', failed: 'A32', api1: 'requestPhoneSettings' },
});

/** The back end says of a no only that it is one. Without a connection there was not even that. */
const tell = (dialog: 'TAC_ERROR' | 'APN_ERROR', { status, data }: Failure) =>
  dialogBoxList(status || data ? dialog : 'GENERIC_ERROR_DIALOG');

/** Has the settings for mobile internet sent to a phone, for the code that the phone got before. */
const requestAPN =
  (MSISDN: string, ActivationCode: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(sendSettings({ SendAPNSettingRequest: { MSISDN, ActivationCode } }));
    if (outcome.ok) closeDialogDispatch();
    else if (outcome.failure) tell('APN_ERROR', outcome.failure);
  };

/** Sends a code to a line and asks for it; with the right one the line gets its settings for mobile internet. */
export const requestTAC =
  (line: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const MSISDN = toMsisdn(line);
    const outcome = await dispatch(sendCode({ SendActivationCodeRequest: { MSISDN, Language: 'en' } }));
    if (outcome.ok) {
      let typed: string | undefined;
      showDialogDispatch({
        type: 'warning',
        title: 'Request for APN Setting',
        body: {
          type: 'TAC',
          callback(code) {
            typed = code;
          },
        },
        buttonTitle: 'SUBMIT',
        onButtonPress() {
          // The field says what is wrong with it when it is left.
          Keyboard.dismiss();
          if (typed) void dispatch(requestAPN(MSISDN, typed));
        },
        isAutoDismissal: false,
        // The message may never come.
        hasClose: true,
      });
    } else if (outcome.failure) {
      tell('TAC_ERROR', outcome.failure);
    }
  };
