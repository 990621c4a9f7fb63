/*
 * Puts the whole back end together as one Express router. A single operator is handed to the
 * gateway, the identity provider and most of the pages, so what one of them changes the others
 * see. Requests of the app go through answerUnder, which translates between Express and the
 * gateway, while the control routes change the settings, plans and payments that later answers
 * depend on.
 */
import { extname } from 'node:path';
import express, { type Request, type Response } from 'express';
import deployment from '../settings/local.json';
import { makeBillDocuments } from './bills/billDocuments';
import { feeds } from './core/feeds';
import { multipart } from './core/multipart';
import { makeSite } from './core/pages/site';
import { onlyOwnPages } from './core/strangers';
import { makePartnerPages } from './entertainment/partnerPages';
import { makeGateway } from './gateway';
import { makeDashboard } from './identity/dashboard';
import { makeIdentityProvider } from './identityProvider';
import { makeDeliveries } from './messages/deliveries';
import { webJourney } from './mobileSignUp/webJourney';
import { makeOperator } from './operator';
import { makeAutopayPages } from './payments/autopay/autopayPages';
import { makeGatewayPages } from './payments/gatewayPages';
import { platformPages } from './rewards/platformPages';
import { linkedRoutes } from './routes';
import { supportPages } from './support/supportPages';

const { baseURL, apiKey } = deployment.environments.SIT;

/**
 * One operator with all that knows its customers: gateway, identity provider, pages. Under "/control" a developer or a
 * test settles what the next requests get, and sees what arrived:
 *
 *   curl localhost:3000/control/plan -H 'Content-Type: application/json' -d '{"path": "/global/forceupdate", "status": 503}'
 */
export function makeBackEnd(origin: string) {
  const operator = makeOperator({
    origin,
    billingLagMs: 500,
    slowLookUpsMs: { 'TAB-11-12': 300, 'TV-43': 150, 'HOME-START': 200 },
    addOnOrderMs: 20_000,
    streamingOrderMs: 3000,
    print: console.log,
  });
  const identity = makeIdentityProvider(origin, operator);
  // The gateway is given the key in its decoded form, while the settings hold it as base64.
  const gateway = makeGateway({
    operator,
    keys: [Buffer.from(apiKey, 'base64').toString()],
    whoHas: identity.whoHas,
  });

  /** Answers requests to what lies under a base address. */
  const answerUnder = (base: string) => async (request: Request, response: Response) => {
    // originalUrl is used because Express shortens url below a mount point. With the base /api,
    // /api/plans/list?x=1 becomes plans/list; with an empty base only the leading slash goes.
    const answer = await gateway.answer({
      method: request.method,
      path: request.originalUrl.slice(base.length + 1).split('?')[0] ?? '',
      query: request.query as Record<string, string>,
      headers: request.headers as Record<string, string>,
      body: request.body ?? {},
    });
    // The connection is dropped without any response, so the client meets a network failure and
    // not a status.
    if (answer === 'cut') {
      request.socket.destroy();
      return;
    }
    // Texts are typed by the extension of the path, or as XML without one; everything else that
    // has a body goes out as JSON.
    response.status(answer.status).set(answer.headers);
    if (answer.body === undefined) response.end();
    else if (typeof answer.body === 'string') response.type(extname(request.path) || 'xml').send(answer.body);
    else response.json(answer.body);
  };

  // Kept by path, so /release can end a hold that an earlier request began. A new hold on the same
  // path replaces the stored function.
  const releases = new Map<string, () => void>();
  const control = express
    .Router()
    .use(express.json())
    .get('/requests', ({ query }, response) => void response.json(gateway.requestsTo(query.path as string | undefined)))
    .post('/plan', ({ body: { path, ...next } }, response) => {
      gateway.plan(path, next);
      response.end();
    })
    .post('/hold', ({ body: { path, ...next } }, response) => {
      releases.set(path, gateway.hold(path, next));
      response.end();
    })
    .post('/release', ({ body }, response) => {
      // A path that was never held is passed over, and the answer is the same.
      releases.get(body.path)?.();
      response.end();
    })
    .post('/order-life', ({ body }, response) => {
      // One value sets both kinds of order. The settings object is changed in place, since the
      // operator's other users hold the same one.
      Object.assign(operator.settings, { addOnOrderMs: body.ms, streamingOrderMs: body.ms });
      response.end();
    })
    .post('/payments', ({ body: { receipt, status } }, response) => {
      // The newest pending payment with this receipt is settled; one already settled is not
      // touched. Any status but 'SUCCESSFUL' counts as a failure.
      const payment = operator.payments.all.findLast((one) => one.status === 'PENDING' && one.receipt === receipt);
      if (payment) operator.payments.settle(payment, status === 'SUCCESSFUL' ? status : 'UNSUCCESSFUL');
      response.end();
    })
    .post('/token-life', ({ body }, response) => {
      identity.life.seconds = body.seconds;
      response.end();
    })
    .post('/journey-life', ({ body }, response) => {
      operator.settings.journeyTokenMs = body.ms;
      response.end();
    })
    .post('/reset', (_request, response) => {
      gateway.reset();
      response.end();
    });

  // Order matters: onlyOwnPages stands before the control routes it guards, and the pages come
  // before the gateway, which takes whatever is left under baseURL. Feeds and linked routes lie
  // outside that base, so they are named path by path, and the posts among them need their own
  // JSON parser.
  return express
    .Router()
    .use('/identity', identity.router)
    .use('/control', onlyOwnPages, control, makeDeliveries(operator))
    .use('/dashboard', makeDashboard(operator, identity.whoIsHere))
    .use(makeSite(operator), makeBillDocuments(operator))
    .use(makeGatewayPages(operator), makeAutopayPages(operator))
    .use(deployment.environments.SIT.tallixURL, platformPages)
    .use(supportPages)
    .use(webJourney)
    .use(makePartnerPages(operator))
    .get(Object.keys(feeds), answerUnder(''))
    .post(Object.keys(linkedRoutes), express.json(), answerUnder(''))
    .use(baseURL, express.json({ limit: '10mb' }), multipart, answerUnder(baseURL));
}
