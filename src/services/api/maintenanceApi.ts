import type { Answer } from '@/services/answers';
import { get } from '@/services/operation';

/** One feature, or "All" for the whole app. */
export interface MaintenanceEntry {
  navigation: string;
  status: boolean;
  /** "UNPLANNED" for an outage; anything else is planned. */
  maintenanceMode?: string;
  estimateTimeToResolve?: string;
}

/** Per-screen maintenance list. */
export const maintenanceApi = {
  checkScreenMaintenance: get<Answer<MaintenanceEntry[]>>('checkScreenMaintenance'),
};
