import { createHash } from 'node:crypto';
import { crc32, deflateSync } from 'node:zlib';
import express from 'express';

import { drawPicture, isPicture } from '../pictures/pictures';
import { drawPin } from '../pictures/pins';
import { makePdf } from './makePdf';

const WIDTH = 600;
const HEIGHT = 400;

function pngChunk(type: string, data: Buffer): Buffer {
  const body = Buffer.concat([Buffer.from(type), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
}

/** A picture in colours of its own: from its name they are always the same. */
function makePng(name: string): Buffer {
  const seed = createHash('sha256').update(name).digest();
  const [from, to] = [seed.subarray(0, 3), seed.subarray(3, 6)];
  const pixels = Buffer.alloc(HEIGHT * (1 + WIDTH * 3));
  for (let y = 0; y < HEIGHT; y += 1) {
    for (let x = 0; x < WIDTH; x += 1) {
      const share = (x + y) / (WIDTH + HEIGHT);
      const glow = Math.hypot(x - WIDTH * 0.8, y - HEIGHT * 0.3) < HEIGHT * 0.35 ? 30 : 0;
      for (let part = 0; part < 3; part += 1) {
        const shade = (from[part] ?? 0) * (1 - share) + (to[part] ?? 0) * share;
        pixels[y * (1 + WIDTH * 3) + 1 + x * 3 + part] = 60 + shade * 0.6 + glow;
      }
    }
  }
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 2, 0, 0, 0]);
  header.writeUInt32BE(WIDTH, 0);
  header.writeUInt32BE(HEIGHT, 4);
  const signature = Buffer.from('\x89PNG\r\n\x1a\n', 'latin1');
  return Buffer.concat([
    signature,
    pngChunk('IHDR', header),
    pngChunk('IDAT', deflateSync(pixels)),
    pngChunk('IEND', Buffer.alloc(0)),
  ]);
}

/** The documents and pictures of the content sites. They are made from their names; no file is read. */
export const documents = express.Router().get('/{*path}', (request, response, next) => {
  const name = String([request.params.path].flat().at(-1) ?? '');
  // Data, scripts, style sheets and pages are among the feeds.
  if (/\.(json|js|css|html)$/.test(name)) return next();
  const isDocument = name.toLowerCase().endsWith('.pdf');
  // Some of their addresses lie on another local host than the app.
  response.set('Access-Control-Allow-Origin', '*').type(isDocument ? 'pdf' : 'png');
  const picture = name.replace(/\.png$/, '');
  if (isDocument) response.send(makePdf(name));
  else response.send(isPicture(picture) ? drawPicture(picture) : (drawPin(picture) ?? makePng(name)));
});
