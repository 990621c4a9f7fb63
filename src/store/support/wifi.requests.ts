import { type EitherAnswer, isNotRefused, recordsOf } from '@/services/answers';
import { coverageApi } from '@/services/api/coverageApi';
import type { HotspotAnswer, HotspotRow } from '@/services/types/hotspots';
import { request } from '@/store/request';
import {
  getNearByApStarted,
  getNearByWifiApFailed,
  getNearByWifiApSuccess,
  getWifiDataFailed,
  getWifiDataStarted,
  getWifiDataSuccess,
  type HotspotSuggestion,
  type Point,
  placeOf,
} from '@/store/support/wifi';
import { positionOf } from '@/utils/positions';

const SUGGESTIONS = 10;
const ON_THE_MAP = 30;

const around = ({ coordinate }: Point, recordPerPage: number) =>
  coverageApi.getNearByWifiAP({ ...positionOf(coordinate), pageNumber: 0, recordPerPage });

const rowsOf = ({ response }: HotspotAnswer) => recordsOf(response?.locationDetails);

function toSuggestion(row: HotspotRow): HotspotSuggestion {
  const { id, apName, apStatus, premiseType } = row;
  return { ...placeOf(row), id, apName, apStatus, premiseType };
}

const suggest = request({
  start: getWifiDataStarted,
  send: (wanted: string | Point) =>
    typeof wanted === 'string'
      ? coverageApi.getWifiData({ query: wanted, pageNumber: 0, recordPerPage: SUGGESTIONS })
      : around(wanted, SUGGESTIONS),
  test: isNotRefused,
  done(answer) {
    const rows = rowsOf(answer);
    // A search that finds nothing leaves what the last one found.
    return rows.length > 0 ? getWifiDataSuccess(rows.map(toSuggestion)) : undefined;
  },
  failed: ({ data }) => getWifiDataFailed({ errorCode: (data as EitherAnswer | undefined)?.Status?.Code }),
  isLatestOnly: true,
});

export const getWifiData = (keyword: string) => suggest(keyword);

export const getUserNearByWifiData = (point: Point) => suggest(point);

/** The hotspots for the map. */
export const getNearByWifiAP = request({
  start: getNearByApStarted,
  send: (point: Point) => around(point, ON_THE_MAP),
  test: isNotRefused,
  done: (answer) => getNearByWifiApSuccess(rowsOf(answer)),
  failed: getNearByWifiApFailed,
  isBusy: true,
  isLatestOnly: true,
});
