import react from '@vitejs/plugin-react';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { icons } from './scripts/icons.ts';
import { serviceWorker } from './scripts/service_worker.ts';
import { texts } from './scripts/texts.ts';

/** Page and backend share one origin, which the backend is told: else the page could not read its cookies. */
const backend = `http://127.0.0.1:${process.env.BACKEND_PORT ?? 4280}`;
const backendPaths = ['/bff', '/test/bff', '/control', '/psp', '/acs', '/files'];
const proxy = Object.fromEntries(backendPaths.map((path) => [path, { target: backend }]));

export default defineConfig({
  // Names every component that the compiler has to skip.
  plugins: [react({ compiler: { logDiagnostics: true } }), texts(), icons(), serviceWorker([...backendPaths, '/api'])],
  resolve: { tsconfigPaths: true },
  // Found only while the app runs: without this, the first tests would be loaded anew halfway.
  optimizeDeps: { include: ['@capacitor/core', 'zxing-wasm/reader', 'zxing-wasm/writer'] },
  server: { proxy },
  preview: { proxy },
  build: {
    // Named, so that light-dark() reaches the browser as it is: for older targets it is rewritten in a way
    // that no longer follows a `color-scheme` set on a part of the page.
    cssTarget: ['chrome123', 'safari17.5'],
    rolldownOptions: {
      // The first two screens are meant to come with the first script.
      checks: { ineffectiveDynamicImport: false },
      // Later scripts come before they are needed: the browser compiles them whole then, and not while a page opens.
      output: { postBanner: ({ isEntry }) => (isEntry ? '' : '//# allFunctionsCalledOnLoad') },
    },
  },
  test: {
    // A busy machine may take its time.
    testTimeout: 30_000,
    expect: { poll: { timeout: 10_000 } },
    projects: [
      {
        extends: true,
        test: {
          name: 'node',
          include: ['{src,backend,test}/**/*.test.ts'],
          setupFiles: ['./test/node.ts', './test/patience.ts'],
          env: { TZ: 'Europe/Paris' },
        },
      },
      {
        extends: true,
        test: {
          name: 'e2e',
          include: ['e2e/**/*.test.ts'],
          globalSetup: './e2e/serve_app.ts',
          setupFiles: ['./test/node.ts'],
          testTimeout: 180_000,
          env: { TZ: 'Europe/Paris' },
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: ['src/**/*.test.tsx'],
          setupFiles: ['./test/browser.ts', './test/patience.ts'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 390, height: 844 },
            provider: playwright({
              launchOptions: { executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' },
              contextOptions: { hasTouch: true, locale: 'fr-FR', reducedMotion: 'reduce' },
            }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
});
