/*
 * Hands requests about a device's messages to the operator's message store, which decides by
 * device id and signed-in customer what is listed or changed.
 */
import { ok, plain, refuse } from '../core/answers';
import type { Routes } from '../types';

/** The push messages that are kept for a device. */
export const messageRoutes: Routes = {
  requestNotification: ({ operator, person, body }) =>
    operator.messages.register(String(body.playerId), person)
      ? plain({})
      : refuse(400, 'The id of a device must be one that nobody can guess'),

  getAllNotificationFromOneSignal: ({ operator, person, query }) =>
    ok(operator.messages.listFor(query.playerId ?? '', person)),

  // A device that is not the caller's changes nothing, yet the answer is still 201.
  oneSignalNotificationUpdate({ operator, person, body }) {
    operator.messages.update(String(body.playerId ?? ''), person, body);
    return { ...ok({}), status: 201 };
  },
};
