import { goHome } from '@/routes/navigate';
import type { Failure } from '@/services/answers';
import { logEvent } from '@/store/analytics/firebase.requests';
import { sendWebForm } from '@/store/core/webForm.requests';
import type { AppThunk } from '@/store/store';
import { requestRelocationStarted, resetMovingHome } from '@/store/support/movingHome';
import { dialogBoxList } from '@/store/ui/dialogBoxList';

const isErrorOrTimeout = ({ status, name }: Failure) => status !== undefined || name === 'TimeoutError';

/** Gives the reference of a request that was taken. Of any other end the customer has been told. */
export const requestRelocation =
  (fields: Parameters<typeof sendWebForm>[1]): AppThunk<Promise<{ frelId: string } | null>> =>
  async (dispatch) => {
    function giveUp(dialog: 'CHANGE_PLAN_EXCEED' | 'GENERIC_ERROR_DIALOG') {
      dispatch(resetMovingHome());
      dialogBoxList(dialog, goHome);
    }

    dispatch(requestRelocationStarted());
    const outcome = await dispatch(sendWebForm('relocation', fields));
    if (outcome.result === 'taken') {
      logEvent('A82');
      return { frelId: outcome.frelId };
    }
    if (outcome.result === 'overLimit') giveUp('CHANGE_PLAN_EXCEED');
    else if (outcome.failure && isErrorOrTimeout(outcome.failure)) giveUp('GENERIC_ERROR_DIALOG');
    // An answer without a reference, or no connection: all stays for another try.
    else if (outcome.failure) dialogBoxList('GENERIC_ERROR_DIALOG');
    return null;
  };
