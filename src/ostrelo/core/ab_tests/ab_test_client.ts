import { service } from '#/platform/service';

export interface AbTestFlag {
  readonly value: unknown;
  readonly campaignId: string;
  readonly variationId: string;
}

/** "panic" is when the service asks apps to go without it. */
export type AbTestStatus = 'notInitialised' | 'panic' | 'ready';
export type AbTestHit =
  | { readonly type: 'event'; readonly category: string; readonly action: string }
  | { readonly type: 'screen'; readonly location: string };

/** The outside service that decides which passengers see what. */
export interface AbTestClient {
  readonly status: AbTestStatus;
  start(visitor: { id: string; hasConsent: boolean }, onStatusChange: (status: AbTestStatus) => void): void;
  updateVisitor(visitor: { hasConsent: boolean; context: Readonly<Record<string, boolean>> }): void;
  fetchFlags(): Promise<void>;
  getFlag(key: string): AbTestFlag | undefined;
  /** Tells that the visitor has seen what a flag does. */
  expose(key: string): void;
  sendHit(hit: AbTestHit): void;
}

/** Decides by a list of its own, and keeps what it is told. */
export class AbTestClientWithFlags implements AbTestClient {
  status: AbTestStatus = 'notInitialised';
  readonly hits: AbTestHit[] = [];
  readonly exposed = new Set<string>();
  visitor: Readonly<Record<string, unknown>> = {};
  #tell: (status: AbTestStatus) => void = () => {};

  constructor(private readonly flags: Readonly<Record<string, boolean>> = {}) {}

  start(visitor: { id: string; hasConsent: boolean }, onStatusChange: (status: AbTestStatus) => void): void {
    this.visitor = visitor;
    this.#tell = onStatusChange;
    this.change('ready');
  }
  change(status: AbTestStatus): void {
    this.status = status;
    this.#tell(status);
  }
  updateVisitor(changes: Readonly<Record<string, unknown>>): void {
    this.visitor = { ...this.visitor, ...changes };
  }
  fetchFlags = async (): Promise<void> => {};
  getFlag = (key: string): AbTestFlag | undefined =>
    key in this.flags ? { value: this.flags[key], campaignId: key, variationId: String(this.flags[key]) } : undefined;
  expose = (key: string): void => void this.exposed.add(key);
  sendHit = (hit: AbTestHit): void => void this.hits.push(hit);
}

export const abTestClient = service<AbTestClient>(() => new AbTestClientWithFlags());
