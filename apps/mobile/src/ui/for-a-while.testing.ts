import { vi } from 'vitest';

/**
 * Stands for `for-a-while.ts` in tests. What a test looks for stays until that is found, however busy the computer is:
 * it goes by its time only where the test moves the clock.
 */
export function endAfter(ms: number, end: () => void): () => void {
  if (!vi.isFakeTimers()) return () => {};
  const timer = setTimeout(end, ms);
  return () => clearTimeout(timer);
}
