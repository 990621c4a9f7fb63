import { navigate } from '@/routes/navigate';
import type { ActivityRecord } from '@/services/types/activity';
import { resetSelectedSlot } from '@/store/activity/appointment';
import { resetHomeOrderDetail, setSelectedRefNo } from '@/store/activity/opened';
import { getActivityRequestDetail, setSelectedActivityRequest } from '@/store/activity/opened.requests';
import { logEvent } from '@/store/analytics/firebase.requests';
import { single } from '@/store/guards';
import type { AppThunk } from '@/store/store';
import { asText } from '@/utils/text';

/** Opens the screen of an entry. When its details can't be had, that screen says so itself. */
export const openActivity = single(
  (entry: ActivityRecord, by: 'card' | 'arrow'): AppThunk<Promise<void>> =>
    async (dispatch) => {
      const { referenceNumber, category } = entry;
      const status = asText(entry.status);
      /** Resolves to whether the customer is still there. */
      const loadDetails = async (ticket = { referenceNumber, category }) => {
        const outcome = await dispatch(getActivityRequestDetail(ticket));
        return outcome.ok || outcome.failure !== undefined;
      };

      switch (category) {
        case 'MOBILE':
          dispatch(setSelectedRefNo(referenceNumber));
          logEvent('AT10', { api1: 'getMobileTransStatus' });
          return navigate('ActivitySummary');
        case 'HOME': {
          dispatch(resetHomeOrderDetail());
          dispatch(setSelectedRefNo(entry.orderId || referenceNumber));
          dispatch(setSelectedActivityRequest(entry));
          dispatch(resetSelectedSlot());
          if (!(await loadDetails(entry))) return;
          logEvent('AT11', { api1: 'fulfillment' });
          return navigate('ActivityHomeOrder');
        }
        case 'ORBELFORCE':
          dispatch(setSelectedActivityRequest(entry));
          void loadDetails();
          if (by === 'card') logEvent('AT07', { api1: 'assurance' });
          return navigate('ActivityRequestDetail', { title: asText(entry.title), status });
        case 'MOBILESR':
          dispatch(setSelectedActivityRequest(entry));
          if (await loadDetails()) navigate('ServiceRequestDetail');
          return;
        case 'ORDER':
          dispatch(setSelectedActivityRequest(entry));
          return navigate('ActivitySummaryDeviceAddonOrder', { status });
      }
    },
);
