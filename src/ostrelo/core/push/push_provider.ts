/*
 * Defines what the app asks of a push service and implements it in memory. Callers get the
 * provider from pushProvider, which builds the in-memory one unless another is put in its place.
 * updateUser merges partial changes into the known user and tags, trackEvent adds to a list of
 * limited length, and the inbox swaps its whole list on each change. Nothing here is written to
 * storage, so it lasts as long as the object.
 */
import { service } from '#/platform/service';

/** Null removes one. */
type Attributes = Readonly<Record<string, string | boolean | null>>;

export interface PushUserChanges {
  /** Null removes it. */
  readonly identifier?: string | null;
  /**
   * Merged name by name: an attribute that isn't mentioned keeps its value.
   */
  readonly attributes?: Attributes;
  /** Collections of tags; each takes the place of the earlier one. */
  readonly tags?: Readonly<Record<string, readonly string[]>>;
}

export interface PushProviderEvent {
  readonly name: string;
  readonly label?: string | undefined;
  readonly data?: Readonly<Record<string, string | number>>;
  readonly tags?: readonly string[];
}

export interface InboxNotification {
  readonly id: string;
  readonly title?: string | undefined;
  readonly body: string;
  readonly isUnread: boolean;
  readonly date: Temporal.ZonedDateTime;
  readonly source: 'UNKNOWN' | 'CAMPAIGN' | 'TRANSACTIONAL' | 'TRIGGER';
  readonly payload: ReadonlyMap<string, string>;
}

export interface PushInbox {
  /** Asks for the newest and gives them. */
  fetchNew(): Promise<readonly InboxNotification[]>;
  getAll(): Promise<readonly InboxNotification[]>;
  markAsRead(id: string): Promise<void>;
  markAllAsRead(): Promise<void>;
  markAsDeleted(id: string): Promise<void>;
}

/** The outside service that sends push messages and decides to whom. */
export interface PushProvider {
  /** Nothing where no push message can arrive. */
  installationId(): Promise<string | undefined>;
  identifier(): Promise<string | undefined>;
  tags(): Promise<ReadonlyMap<string, readonly string[]>>;
  updateUser(changes: PushUserChanges): Promise<void>;
  optIn(): Promise<void>;
  trackEvent(event: PushProviderEvent): void;
  /** Also while the app is open. Only iOS has to be asked. */
  showInForeground(): void;
  readonly inbox: PushInbox;
}

/** Keeps in memory what a provider would know, and sends nothing. */
export class PushProviderInMemory implements PushProvider {
  isOptedIn = false;
  user: { identifier?: string | undefined; attributes: Attributes } = { attributes: {} };
  readonly events: PushProviderEvent[] = [];
  readonly inbox = new InboxInMemory();
  /**
   * tags() hands out this very map, so a caller that holds on to it sees later changes.
   */
  readonly #tags = new Map<string, readonly string[]>();

  /**
   * Without an id, installationId gives undefined, which by the interface means that no push
   * message can arrive.
   */
  constructor(private readonly id?: string) {}

  installationId = async () => this.id;
  identifier = async () => this.user.identifier;
  tags = async () => this.#tags;

  /**
   * For the identifier, undefined means unchanged and null means removed. For example, { a: 'x',
   * b: true } changed by { a: null } becomes { b: true }. There is no await inside, so the new
   * state is in place as soon as the call returns, even before its promise is awaited.
   */
  async updateUser({ identifier, attributes, tags = {} }: PushUserChanges): Promise<void> {
    this.user = {
      identifier: identifier === undefined ? this.user.identifier : (identifier ?? undefined),
      attributes: withoutNull({ ...this.user.attributes, ...attributes }),
    };
    // Collections that aren't named stay as they are. An empty list deletes its collection, so the
    // map never gets an empty one from here.
    for (const [name, values] of Object.entries(tags)) {
      if (values.length) this.#tags.set(name, values);
      else this.#tags.delete(name);
    }
  }
  async optIn(): Promise<void> {
    this.isOptedIn = true;
  }
  showInForeground(): void {}
  trackEvent(event: PushProviderEvent): void {
    this.events.push(event);
    // Keeps the memory bounded: the 501st event pushes out the oldest.
    if (this.events.length > 500) this.events.shift();
  }
}

class InboxInMemory implements PushInbox {
  /**
   * Replaced as a whole and never changed in place, so a list that was handed out earlier stays as
   * it was.
   */
  #all: readonly InboxNotification[] = [];

  receive(notification: InboxNotification): void {
    // The latest to arrive comes first, whatever its date says.
    this.#all = [notification, ...this.#all];
  }
  fetchNew = async () => this.#all;
  getAll = async () => this.#all;
  markAsRead = async (id: string) => this.#read((each) => each.id === id);
  markAllAsRead = async () => this.#read(() => true);
  async markAsDeleted(id: string): Promise<void> {
    this.#all = this.#all.filter((each) => each.id !== id);
  }
  /**
   * Matching notifications are copied with the new flag, not altered. An unknown id changes none.
   */
  #read(isMeant: (notification: InboxNotification) => boolean): void {
    this.#all = this.#all.map((each) => (isMeant(each) ? { ...each, isUnread: false } : each));
  }
}

/**
 * Only null is dropped; false and an empty string are values and stay.
 */
const withoutNull = (attributes: Attributes): Attributes =>
  Object.fromEntries(Object.entries(attributes).filter(([, value]) => value !== null));

export const pushProvider = service<PushProvider>(() => new PushProviderInMemory());
