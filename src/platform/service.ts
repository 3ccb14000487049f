/** A thing of which the app has one. It is built when it is first asked for. */
export interface Service<T> {
  (): T;
  /** Puts another in its place, or with nothing has it built anew: for the platform's own parts, and for tests. */
  use(instance?: T): void;
}

/**
 * Declared beside the class it serves: `export const tripSdk = service(() => new TripSdk())`. So a screen brings the
 * services that it uses and no others, and nobody keeps a list of them.
 */
export function service<T extends object>(build: () => T): Service<T> {
  let instance: T | undefined;
  return Object.assign(() => (instance ??= build()), {
    use: (other?: T) => {
      instance = other;
    },
  });
}
