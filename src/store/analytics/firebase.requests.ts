import type { EventId } from '@/config/analytics/events';
import {
  type AnalyticsEvent,
  type EventFields,
  GALOGS,
  type GAPAYMENTLOGS,
  type GASCREENS,
  type homePurchase,
  type PaymentFeedback,
} from '@/config/analytics/galogs';
import { isProduction } from '@/config/backEnd/api';
import { appMetrics } from '@/platform/appMetrics';
import { analytics, huaweiAnalytics } from '@/platform/vendors/analytics';
import { eventLogged, userIdSet, userPropertySet } from '@/store/analytics/firebase';
import { getStore } from '@/store/getStore';
import type { AppThunk, RootState } from '@/store/store';

/** The one gate in front of analytics, engagement and session capture: on iOS the customer has to allow it. */
export const trackingAllowed = (state: RootState) => !appMetrics.isIos || state.persist.trace.allow;

/** Sends an event to the service of this phone. */
function send(name: string, parameters: Record<string, unknown>, { persist }: RootState): void {
  const service = !appMetrics.isIos && persist.deviceInfo.isHMS && isProduction ? huaweiAnalytics : analytics;
  service.logEvent(name, parameters);
}

/** Logs one event of the table; does nothing for an event that the table lacks. */
const analyticsLogEventv2 =
  (event: AnalyticsEvent | undefined, details: Record<string, unknown> = {}): AppThunk =>
  (dispatch, getState) => {
    const state = getState();
    if (!event || !trackingAllowed(state)) return;
    const logged = {
      action: event.action,
      isHMS: state.persist.deviceInfo.isHMS,
      event_category: event.category,
      event_label: event.label,
      doDiradUserId: state.persist.profile.id || 'GUEST',
      event_description: event.description ?? '',
      ...details,
    };
    send(logged.action, logged, state);
    dispatch(eventLogged(logged));
  };

/** What was paid for, each part under a name of its own. */
function paymentDetails(feedback: PaymentFeedback): Record<string, unknown> {
  const { planName, Trigger, products = [], subscribedAddOns = [] } = feedback;
  return Object.assign(
    { ...('planName' in feedback && { planName }), Trigger },
    ...products.map(({ ProductName, SerialNumber }, n) => ({
      [`ProductName_${n}`]: ProductName,
      [`SerialNumber_${n}`]: SerialNumber,
    })),
    ...subscribedAddOns.map(({ Name }, n) => Name !== null && { [`subscribed addon name${n}`]: Name }),
  );
}

/** Logs how a payment ended. */
export const analyticsLogPaymentEvent = ({ feedbackInfo, ...event }: ReturnType<typeof GAPAYMENTLOGS>) =>
  analyticsLogEventv2(event, feedbackInfo && paymentDetails(feedbackInfo));

/** Logs a home broadband order that was taken. */
export const analyticsLogOstraHome =
  ({ action, orderId, description }: ReturnType<typeof homePurchase>): AppThunk =>
  (dispatch, getState) => {
    if (!trackingAllowed(getState())) return;
    const info = { event_order_id: orderId, order_id: orderId, event_description: description };
    send(action, info, getState());
    dispatch(eventLogged({ info }));
  };

/** Logs the event of an id, with the values that its texts name. */
export const logEvent = <Fields extends EventFields = Record<never, never>>(
  id: EventId<Extract<keyof Fields, string>>,
  fields?: Fields,
): void => getStore().dispatch(analyticsLogEventv2(GALOGS({ id, ...fields })));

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
