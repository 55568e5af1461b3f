import { vi } from 'vitest';

/** So long a test waits for what it needs, which takes its time on a busy computer. */
export const PATIENCE_MS = 30_000;

const { waitFor } = vi;
vi.waitFor = (check, options) => waitFor(check, options ?? { timeout: PATIENCE_MS });
