import { isProduction } from '@/config/api';
import type { EventId } from '@/config/events';
import { type AnalyticsEvent, type EventFields, GALOGS, type GASCREENS } from '@/config/galogs';
import { analytics, huaweiAnalytics } from '@/platform/analytics';
import { appMetrics } from '@/platform/appMetrics';
import { eventLogged, userIdSet, userPropertySet } from '@/store/analytics/firebase';
import { getStore } from '@/store/getStore';
import type { AppThunk, RootState } from '@/store/store';

/** The one gate in front of analytics, engagement and session capture: on iOS the customer has to allow it. */
export const trackingAllowed = (state: RootState) => !appMetrics.isIos || state.persist.trace.allow;

/** Logs one event of the table; does nothing for an event that the table lacks. */
export const analyticsLogEventv2 =
  (event: AnalyticsEvent | undefined): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (!event || !trackingAllowed(state)) return;
    const isHMS = state.persist.deviceInfo.isHMS;
    const logged = {
      action: event.action,
      isHMS,
      event_category: event.category,
      event_label: event.label,
      doDiradUserId: state.persist.profile.id || 'GUEST',
      event_description: event.description ?? '',
    };
    const service = !appMetrics.isIos && isHMS && isProduction ? huaweiAnalytics : analytics;
    service.logEvent(logged.action, logged);
    dispatch(eventLogged(logged));
  };

/** Logs the event of an id, with the values that its texts name. */
export const logEvent = (id: EventId, fields?: EventFields): void =>
  getStore().dispatch(analyticsLogEventv2(GALOGS({ id, ...fields })));

export const gaLogScreenInfo =
  (screenInfo: ReturnType<typeof GASCREENS>): AppThunk =>
  (dispatch, getState) => {
    if (!trackingAllowed(getState())) return;
    analytics.logScreenView({ screen_name: screenInfo.customScreenName, screen_class: screenInfo.className });
    dispatch(eventLogged({ screenInfo }));
  };

export async function setFirebaseUserId(id: string | null): Promise<void> {
  const { dispatch, getState } = getStore();
  const property = 'dodirad_user_id';
  analytics.setUserId(id);
  dispatch(userIdSet(id));
  if (trackingAllowed(getState())) analytics.setUserProperty(property, id);
  dispatch(userPropertySet({ property, value: id }));
}
