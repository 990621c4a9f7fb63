import type { IncomingMessage } from 'node:http';
import type { RequestHandler } from 'express';

const allowing =
  (isAllowed: (request: IncomingMessage) => boolean, refusal: string): RequestHandler =>
  (request, response, next) =>
    isAllowed(request) ? next() : void response.status(403).send(refusal);

/** Anybody can point a name of theirs at this machine, and their page could then read sources and settings through it. */
export const isForLocalHost = ({ headers: { host = '' } }: IncomingMessage) =>
  /^(127\.0\.0\.1|([a-z\d-]+\.)*localhost)(:\d+)?$/i.test(host);

export const onlyLocalHosts = allowing(isForLocalHost, 'This back end answers only as localhost.');

/** Browsers say which page sends a request; tools and phones name none. */
export const isFromOwnPage = ({ headers: { origin, host } }: IncomingMessage) =>
  origin === undefined || origin === `http://${host}`;

export const onlyOwnPages = allowing(isFromOwnPage, 'Only the pages of this back end may control it.');

/** For the app's scripts, which hold its settings: any page can load a script without naming itself. It may still link here. */
export const onlyOwnSite = allowing(
  ({ headers }) => headers['sec-fetch-site'] !== 'cross-site' || headers['sec-fetch-mode'] === 'navigate',
  'Only pages of this site may load the app.',
);
