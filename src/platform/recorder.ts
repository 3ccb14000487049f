/** What an outside service was told, the oldest first. */
export interface Recorded {
  readonly calls: readonly (readonly [name: string, ...values: unknown[]])[];
}

const longest = 500;

/**
 * Stands for an outside service: it keeps what the app tells it and sends nothing anywhere. Calls that need an answer
 * have it from `answers`.
 */
export function recorder<T extends object>(answers: Partial<T> = {}): T & Recorded {
  const calls: [string, ...unknown[]][] = [];
  const record = (name: string, values: unknown[]) => {
    calls.push([name, ...values]);
    if (calls.length > longest) calls.shift();
    return (answers as Record<string, ((...values: unknown[]) => unknown) | undefined>)[name]?.(...values);
  };
  return new Proxy({} as T & Recorded, {
    get: (_, name) => {
      if (name === 'calls') return calls;
      // Nobody may take a recorder for a promise.
      if (typeof name !== 'string' || name === 'then') return undefined;
      return (...values: unknown[]) => record(name, values);
    },
  });
}
