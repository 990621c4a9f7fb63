import type { ReactNode } from 'react';

/** The first two are drawn on the event's circle; the others are discs of their own, with the circle as their halo. */
export type TimelineIcon = 'icon-check' | 'icon-alert' | 'check_circle' | 'uncheck_circle' | 'exclamation_circle';

/** One step of an order or a report. */
export interface TimelineEvent {
  title: string;
  /** A text, or a block of content. */
  description?: ReactNode;
  /** When it happened, as a text to show. */
  createddate?: string;
  icon: TimelineIcon;
  circleColor: string;
  /** Of the line down to the next event. */
  lineColor?: string;
  titleTextColor?: string;
  isBold?: boolean;
}
