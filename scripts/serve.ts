import 'temporal-polyfill/global';
import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { build, preview } from 'vite';
import { createBackend } from '../backend/app';
import { State } from '../backend/state';

/** Builds the app and serves it beside a backend of its own, both at free ports. */
export async function serveApp() {
  const { fetch } = createBackend(new State(), console.error);
  const backend = serve({ fetch, port: 0, hostname: '127.0.0.1' });
  await once(backend, 'listening');
  const { port } = backend.address() as AddressInfo;
  process.env.BACKEND_PORT = String(port);
  await buildForPassengers();
  const app = await preview({ preview: { port: 0, host: '127.0.0.1' }, logLevel: 'warn' });
  const url = app.resolvedUrls!.local[0]!;
  const stopBackend = () => new Promise((stopped) => backend.close(stopped));
  return { url, stopBackend, close: () => Promise.all([app.close(), stopBackend()]) };
}

/** The production build, also where tests have set another environment. */
async function buildForPassengers() {
  const { NODE_ENV } = process.env;
  process.env.NODE_ENV = 'production';
  await build({ logLevel: 'warn' });
  if (NODE_ENV) process.env.NODE_ENV = NODE_ENV;
}
