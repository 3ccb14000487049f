import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { drawBadge } from './badge.ts';

type Drawing = { body: string; width?: number; height?: number };
type IconSet = {
  icons: Record<string, Drawing>;
  aliases?: Record<string, { parent: string }>;
  width?: number;
  height?: number;
};
/** What draws an icon: one of an icon set, maybe in a colour of its own, or a badge with a label. */
type Source = string | { icon: string; colour: string } | { label: string; colour: string };

const catalogue = 'src/design_system/widgets/icons/catalogue';
const read = <T>(path: string): T => JSON.parse(readFileSync(path, 'utf8'));

const families = read<Record<string, Record<string, Source>>>(`${catalogue}/icons.json`);
const sets = new Map<string, IconSet>();

function find(icon: string): Required<Drawing> {
  const [set = '', id = ''] = icon.split(':');
  if (!sets.has(set)) {
    sets.set(set, read(set === 'own' ? `${catalogue}/own.json` : `node_modules/@iconify-json/${set}/icons.json`));
  }
  const { icons, aliases, width = 24, height = 24 } = sets.get(set)!;
  return { width, height, ...(icons[id] ?? icons[aliases![id]!.parent]!) };
}

/** An icon as a symbol, under the id that it is used by. */
function draw(id: string, source: Source): string {
  const isBadge = typeof source === 'object' && 'label' in source;
  const { body, width, height } = isBadge
    ? { body: drawBadge(source.label, source.colour), width: 48, height: 48 }
    : find(typeof source === 'string' ? source : source.icon);
  const colour = typeof source === 'object' && !isBadge ? ` color="${source.colour}"` : '';
  return `<symbol id="${id}" viewBox="0 0 ${width} ${height}"${colour}>${body}</symbol>`;
}

function drawSheet(family: string): string | undefined {
  const symbols = Object.entries(families[family] ?? {}).map(([name, source]) => draw(name, source));
  return symbols.length ? `<svg xmlns="http://www.w3.org/2000/svg">${symbols.join('')}</svg>\n` : undefined;
}

/** A country's flag lies in a file of its own, as a phone number shows just one of them. */
function drawFlag(country: string): string {
  const { body, width, height } = find(`circle-flags:${country}`);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${body}</svg>\n`;
}

const names = 'virtual:icon-names';
const sprite = '#/design_system/widgets/icons/sprite';

/**
 * Draws the icons with what the packages hold. Those that a component names are put into its file, so that they are there
 * when it is; any other, such as one that the backend names, is found in the sheet of its family.
 */
export function icons(): Plugin {
  return {
    name: 'icons',
    enforce: 'pre',
    resolveId: (id) => (id === names ? `\0${names}` : undefined),
    load(id) {
      if (id !== `\0${names}`) return;
      return `export default ${JSON.stringify(Object.entries(families).map(([family, icons]) => [family, ...Object.keys(icons)].join(' ')))}`;
    },
    transform(code, id) {
      if (!/\/src\/(design_system|ostrelo)\/.*\.tsx$/.test(id)) return;
      const symbols = Array.from(new Set(code.match(/(?<=['"`])[A-Z]\w+\/[\w+-]+(?=['"`])/g)), (name) => {
        const [family = '', icon = ''] = name.split('/');
        const source = families[family]?.[icon];
        return source ? draw(name, source) : '';
      }).join('');
      if (!symbols) return;
      // Without apostrophes, which would have some drawings stand in other quotes than the rest when they come together.
      const text = JSON.stringify(symbols.replaceAll("'", '&apos;'));
      return {
        code: `${code}\nimport { addIcons } from '${sprite}';\naddIcons(${text});\n`,
        map: null,
      };
    },
    /** Each drawing once, and all side by side: they resemble each other, so they are far smaller on their way. */
    renderChunk(code) {
      const drawing = /<symbol id=.*?<\/symbol>/g;
      const drawings = [[...new Set(code.match(drawing))].join('')];
      return code.replace(drawing, () => drawings.pop() ?? '');
    },
    configureServer({ middlewares }) {
      middlewares.use((request, response, next) => {
        const [, flag, family = ''] = /^\/icons\/(?:Flag\/(\w+)|(\w+))\.svg/.exec(request.url!) ?? [];
        const sheet = flag ? drawFlag(flag) : drawSheet(family);
        if (!sheet) return next();
        response.setHeader('content-type', 'image/svg+xml').end(sheet);
      });
    },
    generateBundle() {
      for (const family of Object.keys(families)) {
        this.emitFile({ type: 'asset', fileName: `icons/${family}.svg`, source: drawSheet(family)! });
      }
      const { icons, aliases } = read<IconSet>('node_modules/@iconify-json/circle-flags/icons.json');
      for (const country of Object.keys({ ...icons, ...aliases }).filter((name) => name.length === 2)) {
        this.emitFile({ type: 'asset', fileName: `icons/Flag/${country}.svg`, source: drawFlag(country) });
      }
      this.emitFile({
        type: 'asset',
        fileName: 'licences.txt',
        source: readFileSync('src/design_system/licences.txt'),
      });
    },
  };
}
