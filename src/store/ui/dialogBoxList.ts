import { type DialogKey, type DialogRow, defaultDialog, dialogs } from '@/config/dialogs';
import { settings } from '@/config/settings';
import { appMetrics } from '@/platform/appMetrics';
import { stateNow } from '@/store/getStore';
import type { DialogOptions } from '@/store/ui/app';
import { showDialogDispatch } from '@/store/ui/app.dispatchers';
import type { RichText } from '@/store/ui/dialogBody';
import { patterns, showDate } from '@/utils/dates';
import { fill } from '@/utils/text';

type Params = Record<string, unknown>;

const typeWords: Record<string, string> = {
  CONSUMER: 'PERSONAL',
  personal: 'PERSONAL',
  BUSINESS: 'BUSINESS',
  business: 'BUSINESS',
};

const fullDate = (value: unknown) => showDate(value as string, 'DD MMMM YYYY');

/** Rows whose places take more than the value as it was passed. */
const prepared: Partial<Record<DialogKey, (params: Params) => Params>> = {
  CHANGE_ACCOUNT_TYPE_CONFIRM: ({ accountType }) => ({ typeWord: typeWords[String(accountType)] ?? '' }),
  ADD_ON_SUBSCRIBED: ({ addOnEnabled }) =>
    addOnEnabled ? { outcome: 'Yeaayy!', subscribed: 'subscribe to' } : { outcome: 'Done!', subscribed: 'unsubscribe' },
  CHANGE_ADDRESS_SUCCESS: ({ messageBody }) => ({
    requestNumber: messageBody ? ` \n\n SR number: ${messageBody}` : '',
  }),
  VERDO_DEVICE_CONTRACT_DETAILS: ({ contractStart, contractEnd }) => ({
    contractStart: fullDate(contractStart),
    contractEnd: fullDate(contractEnd),
  }),
};

function dialogOf(key?: DialogKey, params?: unknown): Partial<DialogOptions> {
  const row: DialogRow = { ...defaultDialog, ...(key && dialogs[key]) };
  const given = (typeof params === 'object' && params !== null ? params : {}) as Params;
  const values: Params = {
    errorCode: stateNow().app.errorObj.errorCode,
    version: appMetrics.version,
    hotline: settings.contactNumber,
    time: showDate(new Date(), patterns.time),
    params,
    ...given,
    ...(key && prepared[key]?.(given)),
  };
  const body = fill(row.body ?? '', values);
  const bodyData =
    row.body === '{bodyData}' && Array.isArray(given.bodyData) ? (given.bodyData as RichText) : undefined;

  return {
    type: row.kind ?? '',
    title: fill(row.title ?? '', values),
    hasClose: row.hasClose ?? false,
    buttonTitle: fill(row.button ?? '', values),
    body: {
      type: key ?? 'default',
      customBody: bodyData ?? (body.trim() ? body : defaultDialog.body),
      customBody2: row.secondLine && fill(row.secondLine, values),
      secondLineStyle: row.secondLineStyle,
      dialogParams: params,
    },
  };
}

/**
 * Opens a dialog of the table. Its button hides it, then runs the action; the cross only hides it. `buttonTitle` is for an
 * action that the button of the table does not name.
 */
export function dialogBoxList<Given = Record<never, never>>(
  key?: DialogKey<Given extends object ? Extract<keyof Given, string> : 'params'>,
  onButtonPress?: (() => void) | null,
  params?: Given,
  buttonTitle?: string,
): void {
  const dialog = dialogOf(key, params);
  showDialogDispatch({ ...dialog, buttonTitle: buttonTitle ?? dialog.buttonTitle, onButtonPress });
}

/** The generic error whose button tries again. It has a cross, or a lasting failure would let nobody out. */
export const showErrorWithRetry = (retry: () => void) =>
  showDialogDispatch({ ...dialogOf('GENERIC_ERROR_DIALOG'), hasClose: true, onButtonPress: retry });

/** Runs an action when the phone is online, and says so when it is not. */
export async function internetConnectionCheck(action: () => void): Promise<void> {
  if (stateNow().network.isConnected) action();
  else dialogBoxList('NO_INTERNET_CONNECTION');
}
