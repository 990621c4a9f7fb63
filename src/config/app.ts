import { settings } from '@/config/settings';

export const APP = {
  /** Whether a 410 answer to the version check puts the app into maintenance. */
  allowMaintenance: true,
  /** Fixed maintenance windows in Unix seconds, both ends included. */
  maintenancePeriod: [
    { start: 1573822800, end: 1573858800 },
    { start: 1573909200, end: 1573945200 },
    { start: 1573995600, end: 1574031600 },
  ],
  ENCRPYTION_KEY: settings.cipher.key,
  ENCRPYTION_IV: settings.cipher.iv,
};
