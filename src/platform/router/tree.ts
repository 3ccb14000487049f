import { Route, type AnyPage } from './page';

/** Where the pages live. A flow stands first in the list of its own pages; the order decides which page a link opens. */
export type Tree = readonly Branch[];
export type Branch = AnyPage | Redirect | readonly [AnyPage, ...Branch[]];
class Redirect {
  constructor(
    readonly path: string,
    readonly to: string,
  ) {}
}
export const redirect = (path: string, to: string) => new Redirect(path, to);

/** Most flows stay closed, so a page's path and the pages below it are looked at when somebody asks for them. */
class Node {
  #pattern: string[] | undefined;
  #list: List | undefined;

  constructor(
    readonly path: string,
    readonly page?: AnyPage,
    private readonly children: Tree = [],
    /** Where a redirect leads instead of to a page. */
    readonly to?: string[],
  ) {}

  get pattern(): string[] {
    return (this.#pattern ??= split(this.path));
  }
  get list(): List | undefined {
    return (this.#list ??= this.page?.spec.hosts && plant(this.children));
  }
}
export interface List {
  nodes: Node[];
  byPage: Map<AnyPage, Node>;
}

/** A page declared twice in one list keeps its first place. */
export function plant(tree: Tree): List {
  const list: List = { nodes: [], byPage: new Map() };
  for (const branch of tree) {
    if (branch instanceof Redirect) {
      list.nodes.push(new Node(branch.path, undefined, undefined, split(branch.to)));
      continue;
    }
    const [page, ...children] = (Array.isArray(branch) ? branch : [branch]) as [AnyPage, ...Branch[]];
    if (list.byPage.has(page)) continue;
    const node = new Node(page.spec.path, page, children);
    list.nodes.push(node);
    list.byPage.set(page, node);
  }
  return list;
}

/** An absolute path starts with the segment "/". */
export const split = (path: string) => [...(path.startsWith('/') ? ['/'] : []), ...path.split('/').filter(Boolean)];

export interface Match {
  page: AnyPage;
  text: string;
  params: Record<string, string>;
  list?: List | undefined;
  child?: Match | undefined;
  used: number;
  redirected?: string;
}

/**
 * The first entry that takes the whole path wins. One that takes only its beginning stands until a later entry matches,
 * and a redirect decides for the whole list.
 */
export function match(list: List, path: string[]): Match | undefined {
  let best: Match | undefined;
  for (const node of list.nodes) {
    const params = fit(node, path);
    if (!params) continue;
    if (node.to) {
      const found = match(list, node.to);
      return found && { ...found, text: join(node.to), used: node.to.length, redirected: node.path };
    }
    const open = node.pattern.at(-1) === '*';
    const own = open ? path.length : node.pattern.length;
    best = {
      page: node.page!,
      text: join(path.slice(0, own)),
      params,
      used: own,
      list: node.list,
      child: node.list && match(node.list, path.slice(own)),
    };
    if (reach(best) >= path.length) break;
  }
  return best;
}

/** Where a link leads among these pages, or nothing. */
export function routeTo(list: List, link: string): Route | undefined {
  const [path = '', query] = link.split('#')[0]!.split('?');
  const found = matchAll(list, split(path).map(decode));
  return found && routeOf(found, new URLSearchParams(query));
}

/** A link may hold anything, also what is no encoding. */
function decode(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}

/** The whole path or nothing, except where a redirect led. */
export function matchAll(list: List, path: string[]) {
  const found = match(list, path);
  return found && (found.redirected !== undefined || reach(found) >= path.length) ? found : undefined;
}

const reach = (match: Match): number => match.used + (match.child ? reach(match.child) : 0);
const join = (path: string[]) => path.join('/').replace(/^\/\//, '/');

function fit({ pattern, to }: Node, path: string[]) {
  if (path.length < pattern.length || (to && path.length > pattern.length && pattern.at(-1) !== '*')) return;
  const params: Record<string, string> = {};
  for (const [i, part] of pattern.entries()) {
    if (part.startsWith(':')) params[part.slice(1)] = path[i]!;
    else if (part === '*') params['*'] = path.slice(i).join('/');
    else if (part !== path[i]) return;
  }
  return params;
}

/**
 * Where a link leads that matches so, as deep as a link can go: a page that only the app can open is left out, and with
 * it a flow that has no other. The first page of a tab comes along, so that back leads there.
 */
function routeOf(
  { page, params, list, child }: Match,
  query = new URLSearchParams(),
  above: Record<string, string> = {},
): Route | undefined {
  const seen = { ...above, ...params };
  const { link, query: names, hosts } = page.spec;
  if (!link) return;
  const takes = (name: string) => names.includes(name) || names.includes('*');
  const asked = Object.fromEntries([...query].reverse().filter(([name]) => takes(name)));
  if (!list) return new Route(page, link({ ...asked, ...seen }));
  const inner = child && routeOf(child, query, seen);
  const first = firstOf(list);
  const pages = hosts === 'tabs' && inner ? [onFirst(inner, child.list!)] : [inner ?? first];
  return pages[0] && new Route(page, link({ ...asked, ...seen }), pages as Route[]);
}

/** What a flow opens with when nothing else is asked for. */
export function firstOf(list: List): Route | undefined {
  const found = match(list, []);
  return found && routeOf(found);
}

function onFirst(tab: Route, list: List): Route {
  const first = firstOf(list);
  const [page] = tab.children;
  return !first || !page || page.page === first.page ? tab : new Route(tab.page, tab.args, [first, page]);
}
