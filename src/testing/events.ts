import { told } from '@/platform/vendors/outsideServices';

/** Gives a function that tells one text of each event that analytics has heard since. */
export function listenToEvents(text: 'event_description' | 'event_label' = 'event_description') {
  told.length = 0;
  return () =>
    told
      .filter(({ service, call }) => service === 'analytics' && call === 'logEvent')
      .map(({ values }) => (values[1] as Record<string, unknown>)[text]);
}
