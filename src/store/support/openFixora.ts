import { settings } from '@/config/settings';
import { logEvent } from '@/store/analytics/firebase.requests';
import { inAppBrowserService } from '@/store/ui/inAppBrowserService';

/** The tool with which customers find the fault of their line themselves. */
export function openFixora(): void {
  logEvent('S04');
  void inAppBrowserService.open(settings.troubleshootingPage);
}
