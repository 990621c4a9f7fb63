import { type WebFormName, webForms } from '@/config/addOns/webForms';
import { type Failure, isNotRefused } from '@/services/answers';
import { campaignApi } from '@/services/api/campaignApi';
import { movingHomeApi } from '@/services/api/movingHomeApi';
import { request } from '@/store/request';
import type { AppThunk } from '@/store/store';

/** Sends a key alone. Whatever else is missing goes out as an empty text. */
export const NO_VALUE = Symbol('no value');

/** In the order in which they go out. */
type Fields = Record<string, string | typeof NO_VALUE | null | undefined>;

type WebFormOutcome =
  | { result: 'taken'; frelId: string }
  | { result: 'overLimit' }
  /** Without a failure there is nothing to tell, as for any request. */
  | { result: 'failed'; failure?: Failure };

const OVER_LIMIT = 202;

const post = request({
  send({ name, fields }: { name: WebFormName; fields: Fields }) {
    const data = Object.entries(fields).map(([key, value]) =>
      value === NO_VALUE ? { key } : { key, value: value ?? '' },
    );
    const operation = name === 'cloudGaming' ? campaignApi.requestCloudGaming : movingHomeApi.requestRelocation;
    return operation({ ...webForms[name], data });
  },
  // Without a reference nobody could ask for the request, and perhaps nobody has it.
  test: (answer) => answer.code === OVER_LIMIT || (isNotRefused(answer) && Boolean(answer.response?.frelId)),
  isBusy: true,
  isSingle: true,
});

/** Sends one of the operator's web forms under the busy overlay. What the customer is told is the flow's to say. */
export const sendWebForm =
  (name: WebFormName, fields: Fields): AppThunk<Promise<WebFormOutcome>> =>
  async (dispatch) => {
    const outcome = await dispatch(post({ name, fields }));
    if (!outcome.ok) return { result: 'failed', failure: outcome.failure };
    const { code, response } = outcome.answer;
    return code === OVER_LIMIT ? { result: 'overLimit' } : { result: 'taken', frelId: String(response?.frelId) };
  };
