/*
 * Finds public hotspots by keyword or by nearness to a point. Both handlers check their own input,
 * put the shared list into shape and leave the cutting into pages to one function.
 */
import type { HotspotAnswer, HotspotRow } from '@/services/types/hotspots';
import { isPosition } from '@/utils/positions';
import { capitalRefuse, plain } from '../core/answers';
import type { GatewayRequest, Routes } from '../types';
import { hotspots } from './hotspots';

/** This service refuses by the HTTP status, but in the older envelope. */
const refuse = (message: string) => ({ ...capitalRefuse(400, message), status: 400 });

/**
 * Pages count from 0: page 2 of 10 rows starts at row 20. A page past the end is an empty list,
 * not a refusal.
 */
function pageOf(rows: HotspotRow[], { pageNumber, recordPerPage }: GatewayRequest['query']) {
  const size = Number(recordPerPage);
  const first = Number(pageNumber) * size;
  // Written as a negation so that NaN, which a missing or garbled number becomes, is refused too.
  if (!(size > 0 && first >= 0)) return refuse('No such page');
  return plain({ response: { locationDetails: rows.slice(first, first + size) } } satisfies HotspotAnswer);
}

export const hotspotRoutes: Routes = {
  getWifiData({ query }) {
    if (!query.query) return refuse('A keyword is needed');
    const keyword = String(query.query).trim().toLowerCase();
    const fits = ({ siteName, fullSiteAddress }: HotspotRow) =>
      `${siteName} ${fullSiteAddress}`.toLowerCase().includes(keyword);
    return pageOf(hotspots.filter(fits), query);
  },

  getNearByWifiAP({ query }) {
    const point = { latitude: Number.parseFloat(query.latitude), longitude: Number.parseFloat(query.longitude) };
    if (!isPosition(point)) return refuse('No such place');
    const distance = ({ latitude, longitude }: HotspotRow) =>
      Math.hypot(latitude - point.latitude, longitude - point.longitude);
    // Sorting works in place, so it gets a copy; the keyword search relies on the shared order.
    // Places at equal distance keep their order, so pages neither repeat nor skip them.
    return pageOf(
      [...hotspots].sort((one, other) => distance(one) - distance(other)),
      query,
    );
  },
};
