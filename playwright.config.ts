import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { defineConfig } from '@playwright/test';

import { findChromium } from './scripts/chromium.mjs';

const port = Number(process.env.E2E_PORT || 8090);

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  workers: 4,
  forbidOnly: Boolean(process.env.CI),
  // Long limits cost nothing: a test waits only until the state is there, which takes longer on a busy machine.
  timeout: 120_000,
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    baseURL: `http://localhost:${port}`,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-US',
    trace: 'retain-on-failure',
    launchOptions: {
      executablePath: findChromium(),
      // The scripts of others stay out of tests, and so does the wait for them.
      args: ['--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost'],
    },
  },
  webServer: {
    command: 'tsx service/main.ts',
    url: `http://localhost:${port}`,
    // Every run begins with a store of its own.
    env: { PORT: String(port), OVALIX_DATA: join(tmpdir(), `ovalix-tests-${Date.now()}`) },
    reuseExistingServer: false,
  },
});
