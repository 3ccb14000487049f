import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

type Drawing = { body: string; width?: number; height?: number };
type IconSet = {
  icons: Record<string, Drawing>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
};
type Identity = { family: string; name: string; icon?: `${string}:${string}` };

const catalogue = 'src/design_system/widgets/icons/catalogue';
const read = <T>(path: string): T => JSON.parse(readFileSync(path, 'utf8'));

/** Each family of icons as one SVG file, with a symbol for every icon. */
function drawFamilies(): Map<string, string> {
  const sets = new Map<string, IconSet>([['own', read(`${catalogue}/own.json`)]]);
  const families = new Map<string, string>();
  for (const { family, name, icon } of read<Identity[]>(`${catalogue}/icons.json`)) {
    if (!icon) continue; // a badge, drawn by its own component
    const [set = '', id = ''] = icon.split(':');
    const { icons, aliases, ...size } = sets.get(set) ?? read<IconSet>(`node_modules/@iconify-json/${set}/icons.json`);
    sets.set(set, { icons, ...(aliases && { aliases }), ...size });
    const { body, width = 24, height = 24 } = { ...size, ...(icons[id] ?? icons[aliases![id]!.parent]!) };
    const symbol = `<symbol id="${name}" viewBox="0 0 ${width} ${height}">${body}</symbol>`;
    families.set(family, (families.get(family) ?? '') + symbol);
  }
  return new Map(
    Array.from(families, ([family, symbols]) => [
      `icons/${family}.svg`,
      `<svg xmlns="http://www.w3.org/2000/svg">${symbols}</svg>\n`,
    ]),
  );
}

/** Serves and builds the icons out of the packages that draw them. */
export function icons(): Plugin {
  let files: Map<string, string> | undefined;
  return {
    name: 'icons',
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        const path = request.url!.slice(1).split('?')[0]!;
        const file = path.startsWith('icons/') && (files ??= drawFamilies()).get(path);
        if (!file) return next();
        response.setHeader('content-type', 'image/svg+xml').end(file);
      });
    },
    generateBundle() {
      for (const [fileName, source] of drawFamilies()) this.emitFile({ type: 'asset', fileName, source });
    },
  };
}
