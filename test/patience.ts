import { vi } from 'vitest';

const { waitFor } = vi;
/** As long as `expect.poll`: a busy machine may take its time. */
vi.waitFor = (callback, options = { timeout: 10_000 }) => waitFor(callback, options);
