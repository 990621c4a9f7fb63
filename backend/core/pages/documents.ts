import express from 'express';

import { drawPicture, isPicture } from '../pictures/pictures';
import { drawPin } from '../pictures/pins';
import { documentNamed } from './documentTexts';
import { makePdf } from './makePdf';

/** The documents and pictures of the content sites. They are made from their names; no file is read. */
export const documents = express.Router().get('/{*path}', (request, response, next) => {
  const name = String([request.params.path].flat().at(-1) ?? '');
  // Data, scripts, style sheets and pages are among the feeds.
  if (/\.(json|js|css|html)$/.test(name)) return next();
  const isDocument = name.toLowerCase().endsWith('.pdf');
  // Some of their addresses lie on another local host than the app.
  response.set('Access-Control-Allow-Origin', '*').type(isDocument ? 'pdf' : 'png');
  const picture = name.replace(/\.png$/, '');
  if (isDocument) response.send(makePdf(documentNamed(name)));
  else response.send(isPicture(picture) ? drawPicture(picture) : (drawPin(picture) ?? drawPicture('device-home')));
});
