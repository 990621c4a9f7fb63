import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

import { installMissing, quietExpo, tools } from './install.mjs';

const isFree = (port) =>
  new Promise((resolve) => {
    const server = createServer();
    server.once('error', () => resolve(false));
    server.listen(port, '127.0.0.1', () => server.close(() => resolve(true)));
  });

async function freePort(port) {
  return (await isFree(port)) ? port : freePort(port + 1);
}

installMissing();
const port = await freePort(Number(process.env.PORT ?? 3000));
const bundlerPort = await freePort(8081);
const bundlerUrl = `http://localhost:${bundlerPort}`;

const run = (command, env) =>
  spawn(process.execPath, command, {
    stdio: ['inherit', 'pipe', 'inherit'],
    env: { ...process.env, ...env },
  });
const running = [
  // In one piece: otherwise the screens would be built only when the first visitor asks for them.
  run([tools.expo, 'start', '--localhost', '--port', String(bundlerPort)], { ...quietExpo, EXPO_NO_METRO_LAZY: '1' }),
  run([tools.tsx, 'watch', '--clear-screen=false', 'backend/main.ts'], { PORT: String(port), BUNDLER_URL: bundlerUrl }),
];

const stop = (code) => {
  for (const child of running) child.kill();
  process.exit(code);
};
for (const child of running) child.on('exit', (code) => stop(code ?? 1));
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

const isUp = (url) =>
  fetch(url).then(
    () => true,
    () => false,
  );
for (const child of running) child.stdout.resume();
while (!(await isUp(`${bundlerUrl}/status`)) || !(await isUp(`http://localhost:${port}/control/requests`))) {
  await new Promise((resolve) => setTimeout(resolve, 300));
}

// The first build takes a while; nobody should look at an empty page meanwhile.
console.log('Building the app …');
const app = `http://localhost:${port}`;
const [, bundle] = (await (await fetch(app)).text()).match(/<script src="([^"]+)"/) ?? [];
await fetch(app + bundle)
  .then((response) => response.arrayBuffer())
  // A change of the back end starts it anew, and the page asks again.
  .catch(() => undefined);

// Until here the two only told addresses that nobody should open.
for (const child of running) child.stdout.pipe(process.stdout);
console.log(`
  doDirad is at  ${app}
  Sign in as     Aina binti Rahman; the sign-in page lists everybody else
`);
