/*
 * Draws the pictures of the wheel as SVG text and serves them as PNG. The drawings are composed
 * once, when the module loads, from shared helpers that place shapes around a common centre. The
 * loop at the end then gives each configured picture a route, which turns its drawing into a PNG
 * on every request.
 */
import { Router } from 'express';

import { wheelPictures } from '@/config/rewards/spinTheWheel';
import { paints } from '../core/pictures/motifs';
import { toPng } from '../core/pictures/toPng';
import { prizes } from './wheel';

/** Drawn around its middle. */
const svg = (drawing: string, width = 800, height = width) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${-width / 2} ${-height / 2} ${width} ${height}" text-anchor="middle">
  <defs>${paints}</defs>${drawing}</svg>`;

/**
 * Repeats a drawing in equal turns, clockwise from the top: with 24 places, place 6 is turned by
 * 90 degrees.
 */
const around = (count: number, draw: (place: number) => string) =>
  Array.from(
    { length: count },
    (_, place) => `<g transform="rotate(${(360 * place) / count})">${draw(place)}</g>`,
  ).join('');

/** One of so many equal parts of a disc, pointing up. */
function slice(count: number, radius: number, fill: string): string {
  // The corners lie half a part to either side of straight up. For 24 parts and radius 600 that is
  // 7.5 degrees, so x is about 78 and y about -595.
  const [x, y] = [Math.sin(Math.PI / count) * radius, -Math.cos(Math.PI / count) * radius];
  return `<path d="M0 0L${-x} ${y}A${radius} ${radius} 0 0 1 ${x} ${y}Z" fill="${fill}"/>`;
}

/**
 * Twelve slices of a twenty-fourth each leave every other part dark. The radius of 600 reaches
 * past the corners of the 800 square, which lie about 566 from the middle.
 */
const rays = svg(`<circle r="600" fill="#0f2d6b"/>${around(12, () => slice(24, 600, '#13357c'))}`);

const drawings: Record<keyof typeof wheelPictures, string> = {
  background: rays,
  wheelBackground: rays,
  title: svg(
    '<text y="-18" font-size="84" fill="#fff">GRAND</text><text y="86" font-size="116" fill="url(#gold)">BONANZA</text>',
    640,
    200,
  ),
  button: svg('<circle r="145" fill="url(#fire)"/><text y="32" font-size="92" fill="#fff">SPIN</text>', 300),
  correct: svg(
    '<circle r="40" fill="#1f9d55"/><path d="M-18 2L-5 15L19 -13" fill="none" stroke="#fff" stroke-width="9"/>',
    80,
  ),
  shadow: svg('<circle cy="8" r="376" opacity=".5" filter="url(#soft)"/>'),
  base: svg(`<circle r="376" fill="url(#gold)"/>${around(24, () => '<circle cy="-356" r="9" fill="#fff"/>')}`),
  turn: svg(
    around(prizes.length, (place) => {
      // Prize 0 is centred at the top and the others follow clockwise in the order of the list.
      // The two colours alternate all the way round only if the number of prizes is even.
      const [fill, ink] = place % 2 ? ['#fff', '#143e8c'] : ['#f2500f', '#fff'];
      return `${slice(prizes.length, 336, fill)}<text y="-226" font-size="42" fill="${ink}">${prizes[place]}</text>`;
    }),
  ),
  top: svg(
    '<path d="M-30 -388H30L0 -304Z" fill="#143e8c" stroke="#fff" stroke-width="6"/><circle r="56" fill="url(#deep)" stroke="#fff" stroke-width="8"/>',
  ),
};

/** The pictures of the wheel's page. */
export const wheelDrawings = Router();
for (const [name, { path }] of Object.entries(wheelPictures)) {
  // Object.entries widens the names to string, hence the cast; the Record type above makes sure
  // that each name has a drawing.
  const drawing = drawings[name as keyof typeof drawings];
  wheelDrawings.get(path, (_request, response) => void response.type('png').send(toPng(drawing)));
}
