import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import express, { type Request, type Response, Router } from 'express';

import type { Delivery, EngagementMessage, InAppAction, PushMessage } from '@/platform/vendors/messageTypes';
import { controlPage } from '../core/pages/controlPage';
import type { Operator } from '../operator';

const engagementMessage = (campaignId: string, title = '', message = '', daysAgo = 0): EngagementMessage => ({
  campaignId,
  text: { title, message },
  receivedTime: dayjs().subtract(daysAgo, 'day').toISOString(),
});

const welcome = engagementMessage('E-welcome', 'Welcome', 'Press Edit on Home to choose your four quick links.', 12);
const films = engagementMessage('E-films', 'Marketing', 'Ten new films this week on zelvo TV. Get the popcorn!', 1);

/**
 * Stands for the push service and the engagement service. An app that runs in a browser listens here:
 *
 *   new EventSource('/control/deliveries?after=0').onmessage = ({ data }) => receive(JSON.parse(data) as Delivery);
 *
 * It gets the messages of the engagement inbox that came after the id it names, then everything that is sent while it
 * listens. Ids only grow, also when this server starts again. To send something, open "/control", or post its fields:
 *
 *   curl localhost:3000/control/deliveries -H 'Content-Type: application/json' -d '{"kind": "push", "title": "Billing"}'
 */
export function makeDeliveries(operator: Operator) {
  const sent: Delivery[] = [
    { id: 1, kind: 'engagement', payload: welcome },
    { id: 2, kind: 'engagement', payload: films },
  ];
  const listening = new Set<Response>();

  const payloads = {
    push: ({ title = '', body = '', ...additionalData }): PushMessage => ({
      notificationId: operator.messages.send(title, body),
      title,
      body,
      additionalData: additionalData.category ? { ...additionalData, title, body } : undefined,
      rawPayload: JSON.stringify({ 'google.sent_time': Date.now() }),
    }),
    engagement: ({ title, message }) => engagementMessage(randomUUID(), title, message),
    inApp: ({ category = '', ...rest }): InAppAction => ({ customAction: { keyValuePair: { category, ...rest } } }),
  } satisfies Record<Delivery['kind'], (order: Record<string, string>) => unknown>;

  const write = (to: Response, delivery: Delivery) =>
    to.write(`id: ${delivery.id}\ndata: ${JSON.stringify(delivery)}\n\n`);

  function listen({ headers, query }: Request, response: Response) {
    response.set({ 'Content-Type': 'text/event-stream', 'Cache-Control': 'no-cache' }).flushHeaders();
    // A browser that lost the connection says by itself what it had last, and gets all that it missed.
    const lastId = headers['last-event-id'];
    for (const delivery of sent) {
      if (delivery.id > Number(lastId ?? query.after ?? 0) && (lastId || delivery.kind === 'engagement')) {
        write(response, delivery);
      }
    }
    listening.add(response);
    response.on('close', () => listening.delete(response));
  }

  function send({ body: { kind, ...fields } }: Request, response: Response) {
    if (!Object.hasOwn(payloads, kind)) {
      response.status(400).send(`Kinds are: ${Object.keys(payloads).join(', ')}`);
      return;
    }
    const id = Math.max(Date.now(), (sent.at(-1)?.id ?? 0) + 1);
    const payload = payloads[kind as Delivery['kind']](fields);
    const delivery = { id, kind, payload } as Delivery;
    sent.push(delivery);
    for (const app of listening) write(app, delivery);
    response.json(delivery);
  }

  return Router()
    .use(express.json())
    .get('/', (_request, response) => void response.send(controlPage(operator)))
    .get('/deliveries', listen)
    .post('/deliveries', send)
    .post('/maintenance', ({ body: { screen, isOn } }, response) => {
      if (isOn) operator.underMaintenance.add(screen);
      else operator.underMaintenance.delete(screen);
      response.end();
    });
}
