import path from 'node:path';
import express, { type Router } from 'express';

import deployment from '../settings/local.json';
import { makeBackEnd } from './backEnd';
import { documents } from './core/pages/documents';
import { mapTiles } from './core/pages/mapTiles';
import { video } from './core/pages/video';
import { website } from './core/pages/website';
import { passOn } from './core/passOn';
import { onlyLocalHosts, onlyOwnSite } from './core/strangers';
import { logos } from './entertainment/logos';
import { wheelDrawings } from './rewards/wheelDrawings';
import { directions } from './support/directions';

const port = Number(process.env.PORT ?? 3000);
const webApp = path.resolve(process.env.DODIRAD_WEB_APP ?? path.join(__dirname, '../dist'));

/**
 * Every host name has a back end of its own, made when it is first asked for. A browser finds all names that end in
 * ".localhost" here: journeys run side by side, each under its own name, and none meets what another has planned or paid.
 */
const backEnds = new Map<string, Router>();

function backEndOf(host: string): Router {
  const backEnd = backEnds.get(host) ?? makeBackEnd(`http://${host}`);
  backEnds.set(host, backEnd);
  return backEnd;
}

const server = express()
  .disable('x-powered-by')
  .use(onlyLocalHosts)
  .use(wheelDrawings)
  .use(['/sites/default/files', '/lsds/assets', deployment.environments.SIT.pimcore], documents)
  .use(logos)
  .use('/embed', video)
  .use(deployment.environments.SIT.smartMapUrl, mapTiles)
  .use(website)
  .use(directions)
  .use((request, response, next) => backEndOf(request.headers.host ?? '')(request, response, next))
  .use(onlyOwnSite);

// While the app is worked on, its pages come from the bundler; otherwise from the exported build.
const bundler = process.env.BUNDLER_URL;
if (bundler) server.use(passOn(bundler));
else
  server
    .use(express.static(webApp))
    .get('/{*path}', (_request, response) => response.sendFile('index.html', { root: webApp }));

const listening = server.listen(port, '127.0.0.1', () => console.log(`Ready: http://localhost:${port}`));
if (bundler) listening.on('upgrade', passOn.upgrade(bundler));
