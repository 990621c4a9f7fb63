import { createSelector } from '@reduxjs/toolkit';
import dayjs from 'dayjs';

import type { CampaignData } from '@/platform/vendors/messageTypes';
import type { RootState } from '@/store/store';
import { patterns, readDate, showDate } from '@/utils/dates';
import { asText } from '@/utils/text';

/** A message as the inbox shows it, wherever it came from. */
export interface InboxMessage {
  campaignId: string;
  title: string;
  body: string;
  isRead: boolean;
  /** "01 May, 2024, 09:30 AM", or what else the back end writes. */
  dateTime: string;
  /** This phone, the back end's list, or the engagement service. */
  pushFrom: 'onesignalcached' | 'onesignal' | 'moengage';
  additionalData?: CampaignData;
}

const ofPhone = ({ persist }: RootState) => persist.notification.messages;
const ofServer = ({ notification }: RootState) => notification.notificationOneSignal.messages;
const ofEngagement = ({ persist }: RootState) => persist.notificationMoe.messages;

/** What can't be read as a time stands last. */
const sentAt = ({ dateTime }: InboxMessage) => (readDate(dateTime, patterns.message) ?? dayjs(dateTime)).valueOf() || 0;

/** All messages in one list, newest first. Of those with the same id the first counts: what this phone knows of it. */
export function mergeInbox(
  phone: ReturnType<typeof ofPhone>,
  server: ReturnType<typeof ofServer>,
  engagement: ReturnType<typeof ofEngagement>,
): InboxMessage[] {
  const all: InboxMessage[] = [
    ...phone.map(({ notificationId, title, body, isRead, dateTime, additionalData }) => {
      const pushFrom = 'onesignalcached' as const;
      return { campaignId: notificationId, title, body, isRead, dateTime, pushFrom, additionalData };
    }),
    ...server.map(({ id, title, details, read, createdAt }) => {
      const pushFrom = 'onesignal' as const;
      return { campaignId: id, title, body: details, isRead: read, dateTime: createdAt, pushFrom };
    }),
    ...engagement.map(({ campaignId, text, isRead, receivedTime }) => {
      const dateTime = showDate(receivedTime, patterns.message) ?? receivedTime;
      // Nothing but the customer deletes what an early version has saved of a message, and every badge counts it.
      const [title, body] = [asText(text?.title), asText(text?.message)];
      return { campaignId, title, body, isRead, dateTime, pushFrom: 'moengage' as const };
    }),
  ];
  const ids = new Set<string>();
  return all
    .filter(({ campaignId }) => !ids.has(campaignId) && ids.add(campaignId))
    .map((message) => ({ message, at: sentAt(message) }))
    .sort((one, other) => other.at - one.at)
    .map(({ message }) => message);
}

export const inboxMessages = createSelector([ofPhone, ofServer, ofEngagement], mergeInbox);

/** How many messages of the inbox the customer has not read, for every badge of the app. */
export const unreadMessages = (state: RootState) => inboxMessages(state).filter(({ isRead }) => !isRead).length;
