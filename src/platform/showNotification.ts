import { tell } from '@/platform/vendors/outsideServices';

export interface Notification {
  title?: string | null;
  body?: string | null;
  /** The customer tapped it. */
  open: () => void;
}

// Only the push package of a deployment can do these.

/** Lets the phone show a message over whatever is on the screen. */
export const showNotification = ({ title, body }: Notification) => tell('phone', 'showNotification', title, body);

/** Takes away what the phone still shows. */
export const clearNotifications = () => tell('phone', 'clearNotifications');
