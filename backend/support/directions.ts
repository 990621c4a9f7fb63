import { Router } from 'express';

import { escapeHtml, page } from '../core/pages/page';

const steps = [
  'Head north for 200&nbsp;m',
  'Turn right and follow the road for 300&nbsp;m',
  'Your destination is on the left',
];

/** Stands in for the navigation apps: it shows where it was told to lead. */
export const directions = Router().get('/directions/:app', ({ query }, response) => {
  const [name, to] = [query.name || 'your destination', query.to ?? ''].map((text) => escapeHtml(String(text)));
  const way = steps.map((step) => `<p class="button">${step}</p>`).join('');
  response.send(page('Directions', `<h1>The way to ${name}</h1><small>${to}</small>${way}`, 'ice-globe'));
});
