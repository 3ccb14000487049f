import type { TestProject } from 'vitest/node';
import { serveApp } from '../scripts/serve';

declare module 'vitest' {
  interface ProvidedContext {
    url: string;
  }
}

export default async function (project: TestProject) {
  const app = await serveApp();
  project.provide('url', app.url);
  return app.close;
}
