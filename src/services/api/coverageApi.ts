import { get } from '@/services/operation';

/** Wi-Fi hotspot search. */
export const coverageApi = {
  getWifiData: get('getWifiData'),
  getNearByWifiAP: get('getNearByWifiAP'),
};
