import { alwaysSent, reportParts, type SupportTexts, WRONG_FILE_TYPE } from '@/config/support/supportForm';
import type { PickedFile } from '@/platform/files/documentPicker';
import { toFormPart } from '@/platform/files/localFile';
import { goHome } from '@/routes/navigate';
import { firstErrorText, isNotRefused } from '@/services/answers';
import { supportApi } from '@/services/api/supportApi';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

type SupportFormValues = SupportTexts & { uploadedFiles?: readonly PickedFile[] };

async function toMultipart({ uploadedFiles = [], ...texts }: SupportFormValues): Promise<FormData> {
  const form = new FormData();
  for (const name of [...alwaysSent, ...reportParts.filter((part) => texts[part])]) form.append(name, texts[name]);
  for (const { fileUri, fileName, type } of uploadedFiles) {
    form.append('files', await toFormPart(fileUri, fileName, type));
  }
  return form;
}

const sendSupportForm = request({
  send: async (values: SupportFormValues) => supportApi.submitFormAndUploadFeedbackFiles(await toMultipart(values)),
  test: isNotRefused,
  event: { done: 'S19', failed: 'S20' },
  isBusy: true,
  isSingle: true,
});

export const submitFormAndUploadFeedbackFiles =
  (values: SupportFormValues): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(sendSupportForm(values));
    if (outcome.ok) dialogBoxList('SUCCESS_SUBMIT_FEEDBACK_FORM', goHome);
    else if (outcome.failure) {
      const isWrongType = firstErrorText(outcome.failure.data) === WRONG_FILE_TYPE;
      dialogBoxList(isWrongType ? 'INVALID_FILE_FORMAT_UPLOAD' : 'ERROR_SUBMIT_FEEDBACK_FORM');
    }
  };
