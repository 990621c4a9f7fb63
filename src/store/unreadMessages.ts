import { inboxMessages } from '@/store/inbox';
import type { RootState } from '@/store/store';

/** How many messages of the inbox the customer has not read, for every badge of the app. */
export const unreadMessages = (state: RootState) => inboxMessages(state).filter(({ isRead }) => !isRead).length;
