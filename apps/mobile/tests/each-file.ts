import { afterAll, afterEach, beforeEach, vi } from 'vitest';
import './patience';

// Runs before each file of tests. Many share a process, and a page in it.

if (globalThis.dateOfTests) globalThis.Date = globalThis.dateOfTests;

if (typeof window !== 'undefined') {
  await import('./jsdom');
  const { cleanup } = await import('@testing-library/react');
  const { resetRouter } = await import('../src/ui/router.testing');
  beforeEach(resetRouter);
  afterEach(cleanup);
}

afterAll(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});
