import type { ReactNode } from 'react';

import { listOf } from '@/services/answers';
import type { ProgressUpdate, ReportStatus } from '@/services/types/activity';
import { GREEN, RED } from '@/store/activity/statusStyles';
import { asText } from '@/utils/text';

/** The first two stand inside a filled circle; the others are circles themselves. */
export type TimelineIcon = 'icon-check' | 'icon-alert' | 'check_circle' | 'uncheck_circle' | 'exclamation_circle';

/** One event of a timeline: a circle with an icon, and a line down to the next. */
export interface TimelineEvent<Description = ReactNode> {
  title: string;
  description?: Description;
  createddate?: string;
  lineColor?: string;
  circleColor: string;
  icon: TimelineIcon;
  titleTextColor?: string;
  isBold?: boolean;
}

const GREY = '#E0E0E0';

/** Only the newest step has a colour. */
const markOf = (place: number, isCancelled: boolean): Pick<TimelineEvent, 'lineColor' | 'circleColor' | 'icon'> => ({
  lineColor: GREY,
  circleColor: place > 0 ? GREY : isCancelled ? RED : GREEN,
  icon: place === 0 && isCancelled ? 'icon-alert' : 'icon-check',
});

/** The steps of an order or a report, the newest first. */
export const getStatusUpdate = (reportStatus: ReportStatus[] | null | undefined): TimelineEvent<string>[] =>
  listOf(reportStatus).map(({ title, description, timestamp }, place) => ({
    title: asText(title),
    description: asText(description),
    createddate: asText(timestamp),
    isBold: place === 0,
    ...markOf(place, title === 'Cancelled'),
  }));

export const toProgressEvents = (updates: ProgressUpdate[]): TimelineEvent<string>[] =>
  listOf(updates).map(({ status, statusDescription, date, time }, place) => ({
    title: status,
    ...(statusDescription && { description: statusDescription }),
    createddate: `${date} ${time}`,
    ...markOf(place, status === 'Application Cancelled'),
  }));
