/*
 * Draws one page from the operator's state at the time of the request. Every button carries a path
 * and a JSON body in its data attributes, and one click handler for the whole page posts that body
 * to the control address with that path. After a change of maintenance or a payment the page
 * reloads, because those buttons are drawn from the state that has just changed. Deliveries and
 * plans leave the page as it is, so the chosen operation stays selected.
 */
import { endpoints } from '@/config/backEnd/endpoints';
import { POSTPAID_PLAN } from '../../home/promotions';
import type { Operator } from '../../operator';
import { totalCents } from '../../payments/payments';
import { guarded } from '../core.routes';
import { groupedAmount } from '../money';
import { type AtSite, sitePages } from '../sitePages';
import { escapeHtml, page } from './page';

/** One of each kind, and an in-app action for everything that one can lead to. */
export const demoDeliveries = (atSite: AtSite): Record<string, Record<string, string>> => ({
  'Push: a bill': { kind: 'push', title: 'Billing', body: 'Your bill is ready. Thank you for paying in time.' },
  'Push: a mesh offer': {
    kind: 'push',
    title: 'Marketing',
    body: 'Wi-Fi in every room, paid with your bill.',
    category: 'MESH',
    code: 'MESH',
  },
  'Engagement message': { kind: 'engagement', title: 'Marketing', message: 'A quiz, ten questions, one phone to win.' },
  'In-app: a mobile plan': { kind: 'inApp', category: 'zelvomobile', code: POSTPAID_PLAN },
  'In-app: a reward': { kind: 'inApp', category: 'reward', code: '42' },
  'In-app: mesh Wi-Fi': { kind: 'inApp', category: 'MESH' },
  'In-app: the plus box': { kind: 'inApp', category: 'ZPB' },
  'In-app: a web page': { kind: 'inApp', category: 'url', value: atSite(sitePages.refer.path) },
  'In-app: a screen': { kind: 'inApp', category: 'navigation', screen: 'Inbox' },
  'In-app: another address for an add-on': { kind: 'inApp', category: 'navigation', screen: 'AddOnAddressForm2' },
  'In-app: the points for an add-on': { kind: 'inApp', category: 'navigation', screen: 'RewardPointSlider' },
  'In-app: the plans of a campaign': { kind: 'inApp', category: 'navigation', screen: 'ZRVUX' },
});

/**
 * The body is escaped after it became JSON, so its quotes cannot end the attribute. The browser
 * undoes the escaping before the script reads the dataset, and JSON.parse gets the original text.
 * The path goes in unescaped and has to be a plain word, as 'payments' is.
 */
const button = (label: string, path: string, body: object) =>
  `<button data-path="${path}" data-body="${escapeHtml(JSON.stringify(body))}">${escapeHtml(label)}</button>`;

/**
 * The keys travel as the status of the payment, the values are the words on the buttons. Their
 * order here is the order of the buttons.
 */
const results = { SUCCESSFUL: 'Pay', UNSUCCESSFUL: 'Decline' };

/** The bank's last word on the payments that have none yet, the newest first. */
function pendingPayments({ payments }: Operator): string {
  // The filter makes a new array, and reverse turns that one in place; without the filter before
  // it, reverse would turn the operator's own list. Each payment gives two buttons, so three
  // pending ones give six. A total of 123450 cents reads Pay RM 1,234.50, followed by the receipt.
  const buttons = payments.all
    .filter(({ status }) => status === 'PENDING')
    .reverse()
    .flatMap((payment) =>
      Object.entries(results).map(([status, verb]) =>
        button(`${verb} RM ${groupedAmount(totalCents(payment))} (${payment.receipt})`, 'payments', {
          receipt: payment.receipt,
          status,
        }),
      ),
    );
  // With nothing pending the joined text is empty, which counts as false, so the word None is
  // shown.
  return buttons.join('') || '<p>None</p>';
}

/**
 * Made once when the module loads. The script copies the value of the chosen option, a path, into
 * the body of a plan just before it is sent.
 */
const endpointNames = Object.entries(endpoints).map(([name, path]) => `<option value="${path}">${name}</option>`);

/** Where a developer sends something to the apps that are open, closes a part of them, or settles a payment or a request. */
export const controlPage = (operator: Operator) =>
  page(
    'Control',
    `<h1>Send to the app</h1>
    ${Object.entries(demoDeliveries(operator.atSite))
      .map(([label, order]) => button(label, 'deliveries', order))
      .join('')}
    <h1>Maintenance</h1>
    ${guarded
      .map((screen) => {
        const isOn = operator.underMaintenance.has(screen);
        return button(`${isOn ? 'Open' : 'Close'} ${screen}`, 'maintenance', { screen, isOn: !isOn });
      })
      .join('')}
    <h1>Pending payments</h1>
    ${pendingPayments(operator)}
    <h1>The next request</h1>
    <label>Of the operation <select>${endpointNames.join('')}</select></label>
    ${button('Fails', 'plan', { status: 500 })}
    ${button('Waits for 10 seconds', 'plan', { delayMs: 10_000 })}
    <script>
      document.body.onclick = async ({ target: { dataset } }) => {
        if (!dataset.path) return;
        const body = JSON.parse(dataset.body);
        if (dataset.path === 'plan') body.path = document.querySelector('select').value;
        await fetch('/control/' + dataset.path, {
          method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body),
        });
        if (!['deliveries', 'plan'].includes(dataset.path)) location.reload();
      };
    </script>`,
  );
