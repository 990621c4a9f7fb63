/*
 * Checks the two address rules against the configured gateway and against addresses that only
 * resemble it.
 */
import { environment } from '@/config/backEnd/api';
import { isSecure, isTrusted } from '@/config/backEnd/origins';

const { origin, host } = new URL(environment.baseURL);

// The flags are `isSecure`, then `isTrusted`. The lookalikes built on `origin` expect false for
// both, which holds only while the gateway is a plain HTTP address on this machine.
test.each([
  ['the gateway', environment.baseURL, true, true],
  ['the gateway in capitals', `${origin.toUpperCase()}/x`, true, true],
  ['a stranger', 'https://evil.example', true, false],
  ['a stranger who names the gateway as the user', `${origin}@evil.example/`, false, false],
  ['the same behind a backslash', `https://${host}\\@evil.example/`, true, false],
  ['a stranger whose name begins like the gateway', `${origin}.evil.example`, false, false],
  ['a stranger in the clear', 'http://evil.example', false, false],
  ['a script', 'javascript:fetch("https://evil.example")', false, false],
  ['a path', '//evil.example', false, false],
])('%s: %s', (_, address, isSafe, isOwn) => {
  expect([isSecure(address), isTrusted(address)]).toEqual([isSafe, isOwn]);
});
