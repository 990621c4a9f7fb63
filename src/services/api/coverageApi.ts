import { get } from '@/services/operation';
import type { HotspotAnswer, HotspotPage } from '@/services/types/hotspots';

/** Wi-Fi hotspot search. */
export const coverageApi = {
  getWifiData: get<HotspotAnswer, HotspotPage & { query: string }>('getWifiData'),
  getNearByWifiAP: get<HotspotAnswer, HotspotPage & { latitude: number; longitude: number }>('getNearByWifiAP'),
};
