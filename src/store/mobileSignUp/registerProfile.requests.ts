import { isNotRefused } from '@/services/answers';
import { ostraApi } from '@/services/api/ostraApi';
import { getStore } from '@/store/getStore';
import { updateRecordFailed, updateRecordStarted, updateRecordSuccess } from '@/store/mobileSignUp/registerProfile';
import { request } from '@/store/request';

interface RecordStep {
  status: number;
  step: 'CANCEL';
  transactionId: string;
}

/** Writes a step into the record of a mobile sign-up. The caller has fetched the token of that journey. */
export const updateTransactionRecordOstra = request({
  start: updateRecordStarted,
  send: ({ status, transactionId }: RecordStep) =>
    ostraApi.updateQuasorTransactionRecord({
      TransactionID: transactionId,
      IdValue: getStore().getState().persist.profile.idValue,
      OperationType: 'CANCEL',
      Status: String(status),
      LastStep: '',
    }),
  test: isNotRefused,
  done: (_, { step }) => updateRecordSuccess({ LastStep: step, currentPosition: 0 }),
  failed: updateRecordFailed,
  // The event names a rating, which a cancellation does not have.
  event: ({ transactionId }) => ({ done: 'QO29', transactionId }),
  isBusy: true,
  isSingle: true,
  dialog: 'GENERIC_ERROR_DIALOG',
});
