/*
 * Relays plain requests and upgraded sockets to a target that is fixed when the handler is made.
 * Bodies and answers are streamed in both directions, not gathered first. A request's body must
 * not have been read before it arrives here, because it is piped from the request itself. For a
 * socket the handshake is repeated with the target, and then the two connections are joined.
 */
import http, { type IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import type { Request, Response } from 'express';

import { isForLocalHost, isFromOwnPage } from './strangers';

/** Hands requests on to another server on this machine. */
export const passOn = (target: string) => (request: Request, response: Response) => {
  const { method, headers, originalUrl } = request;
  const onward = http.request(target, { path: originalUrl, method, headers }, (answer) => {
    response.writeHead(answer.statusCode ?? 502, answer.headers);
    answer.pipe(response);
  });
  // Reached for instance when nothing listens at the target yet.
  onward.on('error', () => response.status(502).send('The app is still starting. Reload this page in a moment.'));
  request.pipe(onward);
};

/** The same for the socket by which a page hears of changes. */
passOn.upgrade = (target: string) => (request: IncomingMessage, socket: Duplex, head: Buffer) => {
  // An upgrade does not pass through Express and its middleware, so the origin is checked here,
  // before the target hears of the request.
  if (!isForLocalHost(request) || !isFromOwnPage(request)) return void socket.destroy();
  const onward = http.request(target, { path: request.url, headers: request.headers });
  onward.on('upgrade', (answer, other) => {
    const headers = Object.entries(answer.headers).map(([name, value]) => `${name}: ${value}`);
    // Node has already read the target's handshake, so its status line and headers have to be
    // written again for the client. The empty line ends them; what follows is raw data of the
    // socket.
    socket.write(`HTTP/1.1 101 Switching Protocols\r\n${headers.join('\r\n')}\r\n\r\n`);
    // Bytes that the client sent right after its handshake. They have to go before the pipe
    // starts, or they would be lost.
    other.write(head);
    other.pipe(socket).pipe(other);
    // A pipe does not carry errors over, so the failure of either side has to close the other by
    // hand.
    other.on('error', () => socket.destroy());
    socket.on('error', () => other.destroy());
  });
  onward.on('error', () => socket.destroy());
  // An upgrade has no body, so the request is ended at once; until then the target would not get
  // it in full.
  onward.end();
};
