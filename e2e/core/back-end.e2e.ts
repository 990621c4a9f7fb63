import { expect, test } from '@playwright/test';

const cases: [string, Record<string, string>, number][] = [
  ['/', { host: 'shop.localhost' }, 200],
  ['/', { host: 'localhost.example.com' }, 403],
  ['/control/requests', { host: 'shop.localhost', origin: 'http://shop.localhost' }, 200],
  ['/control/requests', { host: 'shop.localhost', origin: 'https://example.com' }, 403],
  ['/control/requests', { host: 'shop.localhost', origin: 'null' }, 403],
];

test('the development back end does not answer the pages of strangers', async ({ request }) => {
  for (const [path, headers, status] of cases) {
    expect((await request.get(path, { headers })).status(), JSON.stringify(headers)).toBe(status);
  }
});
