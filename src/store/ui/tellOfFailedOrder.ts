import type { DialogKey } from '@/config/dialogs';
import { isStillFor } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { dialogBoxList } from '@/store/ui/dialogBoxList';
import { withBusy } from '@/store/ui/withBusy';

/**
 * Tells of an order whose request has failed. It may have arrived all the same, now or by an earlier try whose answer was
 * lost: then the customer hears that it stands, and not that they should give it another shot.
 */
export const tellOfFailedOrder =
  (stands: AppThunk<Promise<boolean>>, dialog: DialogKey<never>): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const before = getState();
    // The next request forgets the code of this failure.
    const { errorCode } = before.app.errorObj;
    const isStanding = await withBusy(() => dispatch(stands));
    if (!isStillFor(before, getState())) return;
    if (isStanding) dialogBoxList(dialog);
    else dialogBoxList('GENERIC_ERROR_DIALOG', null, { errorCode });
  };
