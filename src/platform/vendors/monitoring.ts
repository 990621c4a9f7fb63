import { tell } from '@/platform/vendors/outsideServices';

interface MonitoringSetup {
  beaconUrl: string;
  applicationId: string;
  isCrashReported: boolean;
}

/** The service that hears of crashes and slow requests. */
export const monitoring = {
  start: (setup: MonitoringSetup) => tell('monitoring', 'start', setup),
};
