/** A thing of which the app has one. It is built when it is first asked for. */
export interface Service<T> {
  (): T;
  /** Puts another in its place, or with nothing has it built anew: for the platform's own parts, and for tests. */
  use(instance?: T): void;
}

const all = new Set<Service<never>>();

/**
 * Declared beside the class it serves: `export const tripSdk = service(() => new TripSdk())`. So a screen brings the
 * services that it uses and no others, and nobody keeps a list of them.
 */
export function service<T extends object>(build: () => T): Service<T> {
  let instance: T | undefined;
  const use = (other?: T) => {
    instance = other;
  };
  const built = Object.assign(() => (instance ??= build()), { use });
  all.add(built as Service<never>);
  return built;
}

/** Has every service built anew, as when the app starts. */
export function forgetServices(): void {
  for (const { use } of all) use();
}
