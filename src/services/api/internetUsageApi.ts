import type { Answer } from '@/services/answers';
import { get } from '@/services/operation';

/** What a broadband service was used for in the last months. */
export interface BroadbandUsage {
  /** Heads the highlights. */
  title: string;
  /** Volumes in gigabytes. */
  timelineUsage: { monthYear: string; download: number; upload: number }[];
  latestUsageBreakdown: {
    /** "duration", "usage", "downloads" or "uploads". */
    category: string;
    title: string;
    description: { mainDescription: string; subDescription: string };
  }[];
}

/** Broadband usage. */
export const internetUsageApi = {
  getInternetUsage: get<Answer<BroadbandUsage>, { serviceId: string }>('getBroadbandUsage'),
};
