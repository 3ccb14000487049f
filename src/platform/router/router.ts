import { whenIdle } from '../idle';
import { isModal, namePages, Route, type AnyPage } from './page';
import { firstOf, plant, routeTo, type List, type Tree } from './tree';

/** How the passenger leaves a page: one step back, or by closing it with all that it belongs to. */
export type Leaving = 'back' | 'close';
/** Asked before the passenger leaves: true means that the page dealt with it and stays. */
export type OnLeave = (how: Leaving) => boolean | Promise<boolean>;

/** An open page, from the moment it enters until it has left. */
export class Entry {
  static count = 0;
  readonly id = ++Entry.count;
  /** The pages that this page hosts. */
  inner?: Router | Tabs;
  readonly questions = new Set<OnLeave>();
  answer?: unknown;
  private finish!: (answer: unknown) => void;
  readonly finished = new Promise<any>((resolve) => (this.finish = resolve));

  constructor(
    public host: Router | Tabs,
    public route: Route,
  ) {}

  get page() {
    return this.route.page;
  }
  is(route: Route) {
    return this.page === route.page && (!this.page.spec.keyed || this.route.text === route.text);
  }
  /** Asks the page itself, not those inside it. */
  async keeps(how: Leaving): Promise<boolean> {
    for (const ask of this.questions) if (await ask(how)) return true;
    return false;
  }
  /** Asks the pages inside it first, the top one before the others. */
  async keepsAny(how: Leaving): Promise<boolean> {
    for (const inner of this.inner?.entries.toReversed() ?? []) if (await inner?.keepsAny(how)) return true;
    return this.keeps(how);
  }
  /** Takes the arguments and pages of a newer entry for the same page. */
  take({ route, inner }: Entry): Entry {
    this.route = route;
    if (route.children.length) this.inner!.take(inner!.entries as Entry[]);
    return this;
  }
  /** Whoever pushed the page, or a page inside it, gets the answer. */
  end() {
    for (const entry of this.inner?.entries ?? []) entry?.end();
    this.finish(this.answer);
  }
}

export interface Change {
  kind: 'push' | 'pop' | 'replace' | 'tab';
  to?: Entry | undefined;
  from?: Entry | undefined;
}

/** What all routers of the app share. */
class App {
  readonly views = new Set<() => void>();
  readonly observers = new Set<(change: Change) => void>();
  readonly entering = new Set<AnyPage>();
  /** Whether its first page has been drawn. */
  isDrawn = false;
  /** Set while the platform has drawn a change itself. */
  still = false;
  changed() {
    for (const view of this.views) view();
  }
  drawn() {
    this.isDrawn = true;
  }
}

/** A stack of pages. A screen finds the one it stands on with useRouter and hands it to the pilots. */
export class Router {
  /** The open pages, bottom to top. */
  entries: readonly Entry[] = [];
  /** What is drawn: the open pages, and for a moment the one that leaves. */
  layers: readonly Entry[] = [];
  moving: 'in' | 'out' | 'pulled' | undefined;

  constructor(
    readonly app: App,
    readonly list: List,
    readonly owner?: Entry,
  ) {}

  get top(): Entry | undefined {
    return this.entries.at(-1);
  }
  /** The router around this one; tabs are passed over. */
  get parent(): Router | undefined {
    const host = this.owner?.host;
    return host instanceof Tabs ? (host.owner.host as Router) : host;
  }
  /** The router of the page in view. */
  get innermost(): Router {
    return this.inward?.innermost ?? this;
  }
  private get inward(): Router | undefined {
    const inner = this.top?.inner;
    return inner instanceof Tabs ? (inner.current!.inner as Router) : inner;
  }
  /** Whether a sheet or an alert is in view: the frames around it are then out of reach as well. */
  get isCovered(): boolean {
    return !!this.top && (isModal(this.top.page) || !!this.inward?.isCovered);
  }
  /** Whether the top page can be closed, if only with the flow around it. */
  get canPop(): boolean {
    return this.entries.length > 1 || (this.owner?.host instanceof Router && this.owner.host.canPop);
  }

  /** Opens a page on top, or right above a given one, and gives its answer once it is closed. */
  async push<R>(route: Route<R>, { above }: { above?: AnyPage } = {}): Promise<R | undefined> {
    const router = this.declaring(route.page);
    // a second tap while the page is on its way opens nothing
    if (this.app.entering.has(route.page)) return;
    this.app.entering.add(route.page);
    const entry = await enter(router, route, router).finally(() => this.app.entering.delete(route.page));
    if (entry) router.show([...(above ? router.upTo(above) : router.entries), entry]);
    return entry?.finished;
  }

  /** Opens a page in place of the top one. */
  async replace<R>(route: Route<R>): Promise<R | undefined> {
    const entry = await enter(this, route, this);
    if (entry) this.show([...this.entries.slice(0, -1), entry]);
    return entry?.finished;
  }

  /** Opens a page in place of all that are open. */
  async reset<R>(route: Route<R>): Promise<R | undefined> {
    const entry = await enter(this, route, this);
    if (entry) this.show([entry]);
    return entry?.finished;
  }

  /** Goes back to the page where it is open, in whatever tab, or else opens it. False when a guard refused. */
  async navigate(route: Route): Promise<boolean> {
    const router = this.declaring(route.page);
    const entry = await enter(router, route, router);
    if (!entry) return false;
    const at = router.entries.findLastIndex((open) => open.is(route));
    router.show(
      at < 0 ? [...router.entries, entry] : [...router.entries.slice(0, at), router.entries[at]!.take(entry)],
    );
    return true;
  }

  /** Goes where a path leads, tried on the router in view and then on those around it. False when it leads nowhere. */
  async open(path: string): Promise<boolean> {
    for (let router: Router | undefined = this.innermost; router; router = router.parent) {
      const route = routeTo(router.list, path);
      if (route) return router.navigate(route);
    }
    return path !== '/' && path.startsWith('/') && this.open('/');
  }

  /** Closes the top page with its answer. */
  pop(answer?: unknown): boolean {
    return !!this.top && this.close(this.top, answer);
  }
  /** Closes a page and those above it. With its first page a flow closes too, and hands the answer on. */
  close(entry: Entry, answer?: unknown): boolean {
    const at = this.entries.indexOf(entry);
    if (at === 0) return this.owner?.host instanceof Router && this.owner.host.close(this.owner, answer);
    if (at < 0) return false;
    entry.answer = answer;
    this.show(this.entries.slice(0, at));
    return true;
  }
  /** Closes the pages above one; when that is not open, nothing is closed. */
  popTo(page: AnyPage): boolean {
    return this.cut(this.upTo(page));
  }
  /** The same for a page by its path. False when no such page is open. */
  popToPath(path: string): boolean {
    const at = this.entries.findLastIndex(({ route }) => route.text === path);
    if (at >= 0) this.cut(this.entries.slice(0, at + 1));
    return at >= 0;
  }
  popToFirst(): boolean {
    return this.cut(this.entries.slice(0, 1));
  }

  /** What the passenger does to close a page and those above it. False when one of them stays. */
  async leave(entry: Entry): Promise<boolean> {
    const at = this.entries.indexOf(entry);
    if (at < 0) return false;
    for (const open of this.entries.slice(at).reverse()) if (await open.keepsAny('close')) return false;
    return this.close(entry);
  }
  /** What the system's back does, innermost page first. False when there is nothing to go back to. */
  async back(): Promise<boolean> {
    if (await this.top?.inner?.back()) return true;
    if (await this.top?.keeps('back')) return true;
    return this.entries.length > 1 && this.pop();
  }
  /** How often back can be used before the app is left. */
  get steps(): number {
    return this.entries.reduce((sum, { inner }) => sum + 1 + (inner?.steps ?? 0), -1);
  }
  /** The path of a link that leads back here, or as near as a link can. */
  get address(): string | undefined {
    for (const { page, route, inner } of this.entries.toReversed()) {
      const inside = inner ? inner.address : route.search;
      if (!page.spec.link || inside === undefined || (!this.owner && !page.spec.path.startsWith('/'))) continue;
      return `${route.text}/${inside}`.replace(/\/+/g, '/').replace(/\/(?=\?|$)/, '');
    }
  }

  /** The one place where a stack changes. */
  show(entries: readonly Entry[]) {
    const [from, to] = [this.top, entries.at(-1)!];
    const fresh = !this.entries.includes(to);
    const gone = this.entries.filter((entry) => !entries.includes(entry));
    for (const entry of entries) entry.host = this;
    this.entries = this.layers = entries;
    this.moving = undefined;
    if (from && from !== to && !this.app.still) {
      this.moving = fresh ? 'in' : 'out';
      if (gone.includes(from)) this.layers = fresh ? [...entries.slice(0, -1), from, to] : [...entries, from];
    }
    for (const entry of gone) entry.end();
    if (from !== to) tell(this, { kind: !fresh ? 'pop' : from && gone.includes(from) ? 'replace' : 'push', to, from });
    this.app.changed();
  }
  /** Shows exactly these pages; those at the bottom that are open already stay. */
  take(fresh: readonly Entry[]) {
    const other = fresh.findIndex((entry, i) => !this.entries[i]?.is(entry.route));
    this.show(fresh.map((entry, i) => (other < 0 || i < other ? this.entries[i]!.take(entry) : entry)));
  }
  /** Called by the view: a page is being pulled away by a finger, or a move is over. */
  move(moving?: 'pulled') {
    this.moving = moving;
    this.layers = [...this.entries];
    this.app.changed();
  }

  /** The nearest stack that declares the page, from the one in view outward. */
  private declaring(page: AnyPage): Router {
    if (page.spec.free) return this.innermost;
    for (let router: Router | undefined = this.innermost; router; router = router.parent)
      if (router.list.byPage.has(page)) return router;
    throw new Error(`${page.name} is declared neither here nor around`);
  }
  private upTo(page: AnyPage) {
    const at = this.entries.findLastIndex((entry) => entry.page === page);
    return at < 0 ? this.entries : this.entries.slice(0, at + 1);
  }
  private cut(left: readonly Entry[]) {
    const shorter = left.length < this.entries.length;
    if (shorter) this.show(left);
    return shorter;
  }
}

/** Stacks side by side, one in view. Back undoes each switch. */
export class Tabs {
  entries: readonly (Entry | undefined)[] = [];
  /** The tabs in the order in which they were shown. */
  visited: readonly number[] = [];

  constructor(
    readonly app: App,
    readonly list: List,
    readonly owner: Entry,
  ) {}

  get active() {
    return this.visited.at(-1)!;
  }
  get current() {
    return this.entries[this.active];
  }
  /** What a tap on a tab does: shows it at its first page. */
  async select(index: number) {
    const entry =
      this.entries[index] ?? (await enter(this, new Route(this.list.nodes[index]!.page!), this.owner.host as Router));
    if (!entry) return;
    this.take([entry]);
    const pages = entry.inner as Router;
    if (pages.entries[1]) await pages.leave(pages.entries[1]);
  }
  take(fresh: readonly Entry[]) {
    const entry = fresh.at(-1)!;
    const index = this.list.nodes.findIndex((node) => node.page === entry.page);
    const open = this.entries[index];
    entry.host = this;
    this.entries = Object.assign([...this.entries], { [index]: open && open !== entry ? open.take(entry) : entry });
    if (index !== this.active) this.turn([...this.visited, index]);
  }
  async back(): Promise<boolean> {
    if (await this.current!.inner!.back()) return true;
    if (this.visited.length < 2) return false;
    this.turn(this.visited.slice(0, -1));
    return true;
  }
  private turn(visited: readonly number[]) {
    const from = this.current;
    this.visited = visited;
    tell(this, { kind: 'tab', to: this.current, from });
    this.app.changed();
  }
  get steps(): number {
    return [...new Set(this.visited)].reduce(
      (sum, index) => sum + this.entries[index]!.inner!.steps,
      this.visited.length - 1,
    );
  }
  get address(): string {
    return `${this.current!.route.text}/${this.current!.inner!.address ?? ''}`;
  }
}

/** Asks the guards, outermost first, and fetches the screens. A flow that is left without a page is not entered. */
async function enter(host: Router | Tabs, route: Route, router: Router): Promise<Entry | undefined> {
  const { spec } = route.page;
  const node = host.list.byPage.get(route.page);
  if (!node && !spec.free) throw new Error(`${route.page.name} is not declared in its flow`);
  if (spec.guard && !(await spec.guard(route.args ?? {}, router))) return;
  const entry = new Entry(host, route);
  const screen = spec.screen?.().then((module) => (spec.view = module.default));
  const [pages] = await Promise.all([node?.list && enterInner(entry, node.list, router), screen]);
  if (pages?.length === 0) return;
  if (pages) entry.inner!.take(pages);
  if (spec.next) void whenIdle().then(() => fetchScreens(spec.next!()));
  return entry;
}

/** Has the code of pages be here by the time when they open. Without it, they fetch it themselves. */
export function fetchScreens(pages: readonly AnyPage[]): void {
  for (const { spec } of pages) spec.screen?.().catch(() => {});
}

async function enterInner(entry: Entry, list: List, router: Router): Promise<Entry[]> {
  const { children, page } = entry.route;
  const inner = (entry.inner = new (page.spec.hosts === 'tabs' ? Tabs : Router)(entry.host.app, list, entry));
  const pages: Entry[] = [];
  for (const child of children.length ? children : [firstOf(list)]) {
    const opened = child && (await enter(inner, child, router));
    if (!opened) return [];
    pages.push(opened);
  }
  return pages;
}

/** Reports a change, then the page that a new flow shows. What happens inside a sheet is not reported. */
function tell(host: Router | Tabs, change: Change) {
  for (let owner = host.owner; owner; owner = owner.host.owner)
    if (owner.page.spec.as === 'sheet' || !owner.host.entries.includes(owner)) return;
  for (const observer of host.app.observers) observer(change);
  const inner = change.to?.inner;
  if (inner && (change.kind === 'push' || change.kind === 'replace'))
    tell(inner, { kind: change.kind, to: inner instanceof Tabs ? inner.current : inner.top });
}

/** The app's outermost router. Every page takes the name that it has in the tables. */
export function createRouter(tree: Tree, ...tables: Parameters<typeof namePages>): Router {
  namePages(...tables);
  return new Router(new App(), plant(tree));
}
