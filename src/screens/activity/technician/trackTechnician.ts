import { navigate } from '@/routes/navigate';
import { logEvent } from '@/store/analytics/firebase.requests';

/** Opens the map with the technician of the order or report that is open. */
export function trackTechnician(): void {
  logEvent('AT06');
  navigate('TechnicianTracking');
}
