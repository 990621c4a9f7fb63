import path from 'node:path';
import express, { type Request, type Response } from 'express';

import deployment from '../settings/local.json';
import { makeGateway } from './gateway';
import { makeIdentityProvider } from './identityProvider';
import { makeOperator } from './model/operator';
import { passOn } from './passOn';

const port = Number(process.env.PORT ?? 3000);
const origin = `http://localhost:${port}`;
const webApp = path.join(__dirname, '../dist');
const { baseURL, apiKey } = deployment.environments.SIT;

const operator = makeOperator();
const identity = makeIdentityProvider(origin, operator);
const gateway = makeGateway({
  operator,
  keys: [Buffer.from(apiKey, 'base64').toString()],
  whoHas: identity.whoHas,
});

async function answerGateway(request: Request, response: Response) {
  const answer = await gateway.answer({
    method: request.method,
    path: request.originalUrl.slice(baseURL.length + 1).split('?')[0] ?? '',
    query: request.query as Record<string, string>,
    headers: request.headers as Record<string, string>,
    body: request.body ?? {},
  });
  if (answer === 'cut') {
    request.socket.destroy();
    return;
  }
  response.status(answer.status).set(answer.headers);
  if (answer.body === undefined) response.end();
  else response.json(answer.body);
}

const control = express
  .Router()
  .use(express.json())
  .get('/requests', (_request, response) => void response.json(gateway.requests))
  .post('/plan', ({ body: { path: planned, ...next } }, response) => {
    gateway.plan(planned, next);
    response.json({ ok: true });
  })
  .post('/token-life', ({ body }, response) => {
    identity.life.seconds = body.seconds;
    response.json({ ok: true });
  })
  .post('/reset', (_request, response) => {
    gateway.reset();
    response.json({ ok: true });
  });

const server = express()
  .disable('x-powered-by')
  .use('/identity', identity.router)
  .use('/control', control)
  .use(baseURL, express.json({ limit: '10mb' }), answerGateway);

// While the app is worked on, its pages come from the bundler; otherwise from the exported build.
const bundler = process.env.BUNDLER_URL;
if (bundler) server.use(passOn(bundler));
else
  server
    .use(express.static(webApp))
    .get('/{*path}', (_request, response) => response.sendFile('index.html', { root: webApp }));

const listening = server.listen(port, '127.0.0.1', () => console.log(`Ready: ${origin}`));
if (bundler) listening.on('upgrade', passOn.upgrade(bundler));
