/*
 * Checks through the routes that messages are kept per customer, while a device id only points to
 * its present owner. Each test opens an operator of its own, so nothing carries over between them.
 */
import { randomUUID } from 'node:crypto';

import type { ServerMessage } from '@/services/api/notificationApi';
import { openOperator } from '../testing/customer';

type Ask = ReturnType<ReturnType<typeof openOperator>['as']>;

const register = (ask: Ask, playerId: string) =>
  ask('requestNotification', { body: { playerId, notificationType: 'optin' } });

const read = async (ask: Ask, playerId: string): Promise<ServerMessage[]> =>
  (await ask('getAllNotificationFromOneSignal', { query: { playerId } })).body.response;

test('a message that was read or deleted stays so, on every device of its customer', async () => {
  const aina = openOperator().as('aina');
  const [phone, tablet] = [randomUUID(), randomUUID()];
  for (const device of [phone, tablet]) await register(aina, device);
  const [first, second, ...others] = await read(aina, phone);
  // Aina starts with six messages: the two picked out above and these four.
  expect(others).toHaveLength(4);

  const { status } = await aina('oneSignalNotificationUpdate', {
    body: {
      action: 'manual',
      playerId: phone,
      notificationDetails: [
        { notificationId: first?.id, action: 'delete' },
        { notificationId: second?.id, action: 'read' },
      ],
    },
  });
  expect(status).toBe(201);
  // The change was sent for the phone but shows on the tablet, since both ids lead to the same
  // list. The first message is gone and the order of the rest is kept.
  expect(await read(aina, tablet)).toEqual([{ ...second, read: true }, ...others]);
});

test('nobody gets at the messages of others', async () => {
  const { as } = openOperator();
  const [aina, nora] = [as('aina'), as('nora')];
  const device = randomUUID();
  expect((await register(aina, 'my-phone')).status).toBe(400);
  await register(aina, device);

  // Nora tries a device of another customer and an id that was never registered.
  for (const playerId of [device, '']) {
    expect(await read(nora, playerId)).toEqual([]);
    await nora('oneSignalNotificationUpdate', { body: { action: 'deleteAll', playerId } });
  }
  expect(await read(aina, device)).toHaveLength(6);

  // The next customer of the same phone.
  await register(nora, device);
  expect(await read(nora, device)).toMatchObject([{ title: 'Welcome' }]);
  // Registering again replaced the owner, so Aina no longer reads her messages through this
  // device.
  expect(await read(aina, device)).toEqual([]);
});
