import { createHash } from 'node:crypto';
import type { Plugin } from 'vite';

const source = 'src/ostrelo/offline/service_worker.ts';
const fileName = 'service_worker.js';
const text = /\/src\/i18n\/texts\/(\w+)\.json$/;
/** Fonts for letters that neither the texts nor the stations have, and for browsers that can't run the app. */
const unused = /cyrillic|vietnamese|\.woff$/;

/** Builds the service worker, and tells it what the app consists of and which paths are the backend's. */
export function serviceWorker(backend: readonly string[]): Plugin {
  return {
    name: 'service-worker',
    apply: 'build',
    enforce: 'post',
    buildStart() {
      this.emitFile({ type: 'chunk', id: source, fileName });
    },
    generateBundle: {
      order: 'post',
      handler(_, bundle) {
        const worker = bundle[fileName];
        if (worker?.type !== 'chunk') return;
        const names = Object.keys(bundle).filter((name) => !/\.(html|txt|map)$/.test(name) && !unused.test(name));
        const files = names.filter((name) => name !== fileName).map((name) => `/${name}`);
        const texts = Object.values(bundle).flatMap((chunk) => {
          const language = chunk.type === 'chunk' && text.exec(chunk.facadeModuleId ?? '')?.[1];
          return language ? [[language, `/${chunk.fileName}`]] : [];
        });
        const page = bundle['index.html'];
        const version = createHash('sha256')
          .update(JSON.stringify(files) + (page?.type === 'asset' ? page.source : ''))
          .digest('hex')
          .slice(0, 16);
        const built = { version, files, texts: Object.fromEntries(texts), backend };
        worker.code = worker.code.replaceAll(/\bbuilt\b/g, () => JSON.stringify(built));
      },
    },
  };
}
