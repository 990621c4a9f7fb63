import type { Position } from '@/utils/positions';

/** A public Wi-Fi access point. Several may stand at exactly one place. */
export interface HotspotRow extends Position {
  id: string;
  siteName: string;
  fullSiteAddress: string;
  apName: string;
  apStatus: string;
  premiseType: string;
  region: string;
}

export interface HotspotAnswer {
  response?: { locationDetails?: HotspotRow[] | null } | null;
}

export type HotspotPage = { pageNumber: number; recordPerPage: number };
