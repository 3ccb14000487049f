/*
 * Serves the backend on the loopback address only, with its port and state file taken from the
 * environment or from defaults.
 */
import 'temporal-polyfill/global';
import { serve } from '@hono/node-server';
import { createBackend } from './app';
import { State } from './state';

const port = Number(process.env.BACKEND_PORT ?? 4280);
const app = createBackend(new State(process.env.BACKEND_FILE ?? '.data/backend.json'), console.error);
serve({ fetch: app.fetch, port, hostname: '127.0.0.1' });
