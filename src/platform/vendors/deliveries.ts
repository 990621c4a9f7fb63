import { settings } from '@/config/settings';
import type { Delivery } from '@/platform/vendors/messageTypes';

type Kind = Delivery['kind'];
type PayloadOf<K extends Kind> = Extract<Delivery, { kind: K }>['payload'];

const receivers: { [K in Kind]?: (payload: PayloadOf<K>) => void } = {};

/** Takes what the development back end sends in place of an outside service. */
export function onDelivery<K extends Kind>(kind: K, receive: (payload: PayloadOf<K>) => void): void {
  Object.assign(receivers, { [kind]: receive });
}

// The compiler does not see that a payload goes only to the receiver of its own kind.
export const deliver = ({ kind, payload }: Delivery) => receivers[kind]?.(payload as never);

// Browsers have such a stream built in and open it again by themselves. A phone gets its messages from the vendors.
if (settings.deliveries && typeof EventSource !== 'undefined') {
  new EventSource(`${settings.deliveries}?after=0`).onmessage = ({ data }) => deliver(JSON.parse(data));
}
