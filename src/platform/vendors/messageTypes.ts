// What push and engagement service hand over.

/** What a message promotes. */
export interface CampaignData {
  category?: string;
  code?: string;
  title?: string;
  body?: string;
}

/** A push message as the push service hands it over. */
export interface PushMessage {
  notificationId: string;
  title?: string | null;
  body?: string | null;
  additionalData?: CampaignData;
  /** JSON text, in which "google.sent_time" is the moment of sending in milliseconds. */
  rawPayload?: string;
}

/** A message of the engagement service's inbox. */
export interface EngagementMessage {
  campaignId: string;
  text: { title: string; message: string };
  /** ISO text. */
  receivedTime: string;
}

/** What the customer asked for by a tap on an in-app message. */
export interface InAppAction {
  customAction: {
    keyValuePair: { category: string; code?: string; screen?: string; value?: string };
  };
}

/** What the development back end sends the app in place of the outside services. */
export type Delivery = { id: number } & (
  | { kind: 'push'; payload: PushMessage }
  | { kind: 'engagement'; payload: EngagementMessage }
  | { kind: 'inApp'; payload: InAppAction }
);
