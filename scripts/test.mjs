import { spawnSync } from 'node:child_process';

import { installMissing, quietExpo, tools } from './install.mjs';

const steps = {
  Types: 'tsc --noEmit',
  Lint: 'biome ci',
  'Unit tests': 'jest',
  'Web, Android and iOS bundles': 'expo export -p all',
  'Journeys in a browser': 'playwright test',
};

installMissing();
for (const [name, command] of Object.entries(steps)) {
  console.log(`\n── ${name}`);
  const [tool, ...options] = command.split(' ');
  const { status } = spawnSync(process.execPath, [tools[tool], ...options], {
    stdio: 'inherit',
    // The bundles are release builds; the local back end is what they are tested with.
    env: { ...process.env, ...quietExpo, DODIRAD_SETTINGS: 'settings/local.json' },
  });
  if (status !== 0) {
    console.error(`\n${name}: failed`);
    process.exit(status ?? 1);
  }
}
