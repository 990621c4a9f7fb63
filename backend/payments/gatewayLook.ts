import { escapeHtml, FONT } from '../core/pages/page';
import type { GatewayName } from './payments';

// The pages of the gateways are other companies': they share nothing with the look of the operator's.

const brands = {
  vemu: { name: 'Vemu', colour: '#0b3d6e', tint: '#e7f0f9' },
  ipay88: { name: 'iPay88', colour: '#0f6b5c', tint: '#e4f4f0' },
};

const glyphs = {
  lock: '<rect x="5" y="11" width="14" height="10" rx="2"/><path d="M8 11V7a4 4 0 0 1 8 0v4"/>',
  card: '<rect x="2" y="5" width="20" height="14" rx="2"/><path d="M2 10h20M6 15h4"/>',
  bank: '<path d="M3 10l9-6 9 6zM6 13v4M12 13v4M18 13v4M3 20h18"/>',
  wallet: '<path d="M18 8V5H5a2 2 0 0 0-2 2v11a2 2 0 0 0 2 2h16V8H6"/><path d="M16 14h1"/>',
};

const glyph = (name: keyof typeof glyphs) => `<svg viewBox="0 0 24 24" aria-hidden="true">${glyphs[name]}</svg>`;

export function gatewayPage(gateway: GatewayName, title: string, body: string): string {
  const { name, colour, tint } = brands[gateway];
  return `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${name}: ${title}</title>
<style>
  * { box-sizing: border-box }
  body { margin: 0; font: 15px/1.4 ${FONT}; color: #1c2530; background: #f1f4f7 }
  svg { flex: none; width: 16px; height: 16px; fill: none; stroke: currentColor; stroke-width: 1.8; stroke-linecap: round; stroke-linejoin: round }
  header { display: flex; align-items: center; gap: 6px; padding: 12px 16px; font-size: 12px; color: #fff; background: ${colour} }
  header b { flex: 1; font-size: 20px; font-style: italic }
  main { max-width: 420px; margin: 0 auto; padding: 16px }
  section { padding: 14px 16px; border-radius: 10px; background: #fff; box-shadow: 0 1px 3px #1c253022 }
  h1 { margin: 0; font-size: 26px; color: ${colour} }
  h2 { margin: 18px 0 8px; font-size: 12px; letter-spacing: .06em; text-transform: uppercase; color: #5b6776 }
  p { margin: 8px 0 0 }
  small { display: block; font-size: 12px; color: #5b6776 }
  dl { display: grid; grid-template-columns: auto minmax(0, 1fr); gap: 4px 16px; margin: 10px 0 0; padding-top: 10px; border-top: 1px solid #e1e6ec; font-size: 13px }
  dt { color: #5b6776 }
  dd { margin: 0; overflow: hidden; text-align: right; text-overflow: ellipsis; white-space: nowrap }
  button { border: 1px solid #d3dae2; border-radius: 10px; font: inherit; color: inherit; background: #fff; cursor: pointer }
  button:active { opacity: .6 }
  .method { display: flex; align-items: center; gap: 12px; width: 100%; margin-bottom: 8px; padding: 10px 14px; text-align: left }
  .method svg { width: 38px; height: 38px; padding: 8px; border-radius: 8px; color: ${colour}; background: ${tint} }
  .method::after { content: '›' / ''; margin-left: auto; font-size: 22px; color: #5b6776 }
  .trials { display: flex; flex-wrap: wrap; gap: 8px }
  .trials button { padding: 8px 12px; border-style: dashed; font-size: 13px; background: none }
  .cancel { display: block; width: 100%; padding: 12px; border: 0; font-weight: 600; color: ${colour}; background: none }
</style>
<header><b>${name}</b>${glyph('lock')} Secure payment</header>
<main>${body}</main>
</html>`;
}

/** A page that says one thing. */
export const notice = (gateway: GatewayName, title: string, text: string, more = '') =>
  gatewayPage(gateway, title, `<section><b>${title}</b><p>${text}</p></section>${more}`);

/** What is to pay, and for what. */
export const summary = (amount: string, facts: string[][]) =>
  `<section><small>Amount to pay to Zelvo</small><h1>RM ${amount}</h1><dl>${facts
    .map(([label = '', value = '']) => `<dt>${escapeHtml(label)}</dt><dd>${escapeHtml(value)}</dd>`)
    .join('')}</dl></section>`;

/** A way to pay, as a button of a form. */
export const methodButton = (choice: string, icon: keyof typeof glyphs, name: string, hint: string) =>
  `<button class="method" name="choice" value="${choice}">${glyph(icon)}<span><b>${name}</b><small>${hint}</small></span></button>`;

/** The buttons with which a developer lets a payment go wrong. */
export const trialButtons = (trials: Record<string, string>) =>
  `<h2>Test mode: no money moves</h2><div class="trials">${Object.entries(trials)
    .map(([choice, label]) => `<button name="choice" value="${choice}">${label}</button>`)
    .join('')}</div>`;

export const hiddenField = (name: string, value: string) =>
  `<input type="hidden" name="${name}" value="${escapeHtml(value)}">`;

/**
 * A page that only posts its fields on, as gateways do to get the values out of the address. It waits until it has
 * loaded: only from then on can the app in a browser keep the next page out of its history.
 */
export const postOn = (gateway: GatewayName, path: string, fields: string) =>
  notice(
    gateway,
    'One moment',
    'Opening the secure payment page…',
    `<form method="post" action="${path}">${fields}</form>
    <script>onload = () => setTimeout(() => document.forms[0].submit(), 200)</script>`,
  );

/** What the server in front of a gateway shows when the gateway does not answer. */
export const badGateway =
  '<!doctype html><title>502 Bad Gateway</title><center><h1>502 Bad Gateway</h1></center><hr><center>proxy</center>';
