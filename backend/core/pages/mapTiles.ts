import express from 'express';

import { drawTile } from '../pictures/streetMap';

/** The tiles of the map service, asked for as WMTS has it. */
export const mapTiles = express.Router().get('/map4app/wmts', ({ query }, response) => {
  const asked = /^GetTile EPSG:3857:(1?\d) (\d{1,6}) (\d{1,6})$/.exec(
    [query.request, query.TILEMATRIX, query.TILECOL, query.TILEROW].join(' '),
  );
  if (!asked) return void response.status(400).send('No such tile.');
  const [zoom, column, row] = asked.slice(1).map(Number);
  response
    .type('png')
    .set('Cache-Control', 'max-age=3600')
    .send(drawTile(zoom, column, row));
});
