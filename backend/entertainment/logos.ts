import { Router } from 'express';

import { toPng } from '../core/pictures/toPng';
import { type PartnerId, partners } from './catalogue';

/** Not the partner's own: a play button over the first word of its name. */
function drawLogo(partner: PartnerId): Buffer {
  const { name, colour } = partners[partner];
  return toPng(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 240 240">
    <rect width="240" height="240" fill="${colour}"/>
    <g fill="#fff">
      <circle cx="200" cy="30" r="130" opacity=".1"/><circle cx="120" cy="92" r="46"/>
      <text x="120" y="194" font-size="44" font-weight="800" text-anchor="middle">${name.split(' ')[0]}</text>
    </g>
    <path d="M106 68L146 92L106 116Z" fill="${colour}"/>
  </svg>`);
}

/** The logos of the streaming apps, at the site where they are activated. */
export const logos = Router().get('/ott/lib/logo/:name.png', ({ params: { name } }, response, next) => {
  if (Object.hasOwn(partners, name)) response.type('png').send(drawLogo(name as PartnerId));
  else next();
});
