import { tell } from '@/platform/outsideServices';

export interface Notification {
  title?: string | null;
  body?: string | null;
  /** The customer tapped it. */
  open: () => void;
}

/** Lets the phone show a message over whatever is on the screen. Only the push package of a deployment can do that. */
export const showNotification = ({ title, body }: Notification) => tell('phone', 'showNotification', title, body);
