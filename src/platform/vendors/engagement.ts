import { CryptoDigestAlgorithm, digestStringAsync } from 'expo-crypto';
import * as storage from '@/platform/secureStorage';
import { onNotificationTap, showNotification } from '@/platform/showNotification';
import { onDelivery } from '@/platform/vendors/deliveries';
import type { EngagementMessage, InAppAction } from '@/platform/vendors/messageTypes';
import { tell } from '@/platform/vendors/outsideServices';

type Attributes = Record<string, unknown>;

interface Kept {
  /** Who is signed in. A digest: the service knows them by their identity number, and `deleted` outlives a sign-out. */
  customer: string;
  /** The messages that each customer has deleted. */
  deleted: Record<string, string[]>;
}

const KEY = 'engagement';

const sent = new Map<string, EngagementMessage>();
let kept: Promise<Kept> | undefined;

const read = () =>
  (kept ??= storage.getItem(KEY).then((text): Kept => (text ? JSON.parse(text) : { customer: '', deleted: {} })));

async function change(update: (before: Kept) => Partial<Kept> | Promise<Partial<Kept>>): Promise<void> {
  kept = read().then(async (before) => ({ ...before, ...(await update(before)) }));
  await storage.setItem(KEY, JSON.stringify(await kept));
}

const startedAt = Date.now();

onDelivery('engagement', (message) => {
  sent.set(message.campaignId, message);
  const { title, message: body } = message.text;
  const isNew = Date.parse(message.receivedTime) > startedAt;
  if (isNew) void showNotification({ title, body, from: 'engagement', message });
});

/** The engagement service: what customers do, who they are, and the messages it has for them. */
export const engagement = {
  /** Begins to take the messages that the customer taps. A later start takes the place of an earlier one. */
  start(appId: string, pushClicked: () => void): void {
    tell('engagement', 'start', appId);
    onNotificationTap('engagement', pushClicked);
  },
  /** Lets campaigns show their messages inside the app, and hands on what the customer taps there. */
  showInApp(onAction: (action: InAppAction) => void): void {
    tell('engagement', 'showInApp');
    onDelivery('inApp', onAction);
  },
  /** Campaigns for places that the customer comes to. */
  monitorGeofences: (isOn: boolean) => tell('engagement', 'monitorGeofences', isOn),

  enableDataTracking: () => tell('engagement', 'enableDataTracking'),
  trackEvent: (name: string, attributes: Attributes) => tell('engagement', 'trackEvent', name, attributes),
  setUserAttribute: (name: string, value: unknown) => tell('engagement', 'setUserAttribute', name, value),
  setPhone: (phone: string) => tell('engagement', 'setPhone', phone),
  login(user: { id: string | null; name: string | null; email: string | null }): void {
    tell('engagement', 'login', user);
    void change(async () => ({ customer: await digestStringAsync(CryptoDigestAlgorithm.SHA256, user.id ?? '') }));
  },
  logout(): void {
    tell('engagement', 'logout');
    void change(() => ({ customer: '' }));
  },

  /** The inbox that the service keeps on the phone. */
  inbox: {
    async fetchAll(): Promise<EngagementMessage[]> {
      const { customer, deleted } = await read();
      return [...sent.values()].filter(({ campaignId }) => !deleted[customer]?.includes(campaignId));
    },
    reportClick: ({ campaignId }: EngagementMessage) => tell('engagement', 'messageClicked', campaignId),
    delete: ({ campaignId }: EngagementMessage): Promise<void> =>
      change(({ customer, deleted }) => ({
        deleted: { ...deleted, [customer]: [...(deleted[customer] ?? []), campaignId] },
      })),
  },
};
