import { logEvent } from '@/store/analytics/firebase.requests';
import { resetSelectedDevice } from '@/store/broadbandSignUp/choices';
import { resetOrderId } from '@/store/broadbandSignUp/order';
import {
  resetDraftOrder,
  resetGuestUser,
  resetSelectedAddOn,
  resetSelectedCallPlan,
  resetSelectedDeviceDraft,
  resetSelectedIddDraft,
  resetSelectedPlan,
  resetSelectedTvPackDraft,
  resetTacVerification,
} from '@/store/broadbandSignUp/ostraHome.actions';
import { resetCheckCoverage, setCheckCoverage } from '@/store/broadbandSignUp/places/address';
import { getStore } from '@/store/getStore';
import type { AppThunk } from '@/store/store';

/** What the customer chooses first. */
type Start = 'plan' | 'coverage';

/** Comes before every way into the sign-up for home broadband: nothing of an earlier one goes into the order. */
export const resetSignUp =
  (start: Start = 'plan'): AppThunk =>
  (dispatch) => {
    dispatch(resetOrderId());
    dispatch(resetSelectedCallPlan());
    dispatch(resetDraftOrder());
    dispatch(resetSelectedAddOn());
    dispatch(resetSelectedDeviceDraft());
    dispatch(resetSelectedIddDraft());
    dispatch(resetSelectedTvPackDraft());
    dispatch(resetSelectedPlan());
    dispatch(resetSelectedDevice());
    dispatch(resetGuestUser());
    dispatch(start === 'coverage' ? setCheckCoverage() : resetCheckCoverage());
    dispatch(resetTacVerification());
  };

/** The reset with the event of the ways in from Home and from the Support tab. */
export function beginSignUp(start: Start): void {
  getStore().dispatch(resetSignUp(start));
  logEvent('QX01');
}
