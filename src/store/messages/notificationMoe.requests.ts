import { engagement } from '@/platform/vendors/engagement';
import type { EngagementMessage } from '@/platform/vendors/messageTypes';
import {
  allEngagementMessagesDeleted,
  engagementMessageDeleted,
  engagementMessageRead,
  engagementMessagesAdded,
} from '@/store/messages/notificationMoe';
import { isStillFor } from '@/store/request';
import type { AppThunk } from '@/store/store';
import { asText } from '@/utils/text';

const { inbox } = engagement;

/** What the service has on this phone. A failure counts as nothing. */
const fetchAll = () => inbox.fetchAll().catch(() => []);
const fetchOne = async (id: string) => (await fetchAll()).filter(({ campaignId }) => campaignId === id);

const checked = ({ campaignId, text, receivedTime }: EngagementMessage): EngagementMessage => ({
  campaignId,
  text: { title: asText(text?.title), message: asText(text?.message) },
  receivedTime: asText(receivedTime),
});

export const getAllNotificationFromMoengage = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const before = getState();
  const messages = await fetchAll();
  if (isStillFor(before, getState())) dispatch(engagementMessagesAdded(messages.map(checked)));
};

/** The service counts every tap, also on a message that was read before. */
export const readNotificationMoe =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    for (const message of await fetchOne(id)) inbox.reportClick(message);
    dispatch(engagementMessageRead(id));
  };

export const deleteNotificationMoe =
  (id: string): AppThunk<Promise<void>> =>
  async (dispatch) => {
    for (const message of await fetchOne(id)) await inbox.delete(message);
    dispatch(engagementMessageDeleted(id));
  };

export const deleteAllNotificationMoe = (): AppThunk<Promise<void>> => async (dispatch) => {
  for (const message of await fetchAll()) await inbox.delete(message);
  dispatch(allEngagementMessagesDeleted());
};
