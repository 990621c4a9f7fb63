import { defineConfig } from '@playwright/test';
import chromium from '@sparticuz/chromium';

const port = Number(process.env.PORT ?? 3100);

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.e2e.ts',
  fullyParallel: true,
  reporter: 'line',
  // Some machines are slow; what is there sooner is found sooner.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
    // This browser comes with the packages, for Linux; elsewhere an installed Chrome does.
    ...(process.platform === 'linux'
      ? { launchOptions: { executablePath: await chromium.executablePath() } }
      : { channel: 'chrome' }),
  },
  webServer: {
    command: 'node --import tsx backend/main.ts',
    env: { PORT: String(port) },
    url: `http://localhost:${port}`,
  },
});
