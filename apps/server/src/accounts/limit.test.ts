import { afterEach, expect, it, vi } from 'vitest';
import { createLimit } from './limit';

afterEach(() => {
  vi.useRealTimers();
});

it('counts each address by itself, and each try for its own time', () => {
  vi.useFakeTimers({ now: 0 });
  const limit = createLimit(2, 1000, 'TOO_OFTEN');
  const isLet = (email: string, nowMs: number) => {
    vi.setSystemTime(nowMs);
    try {
      limit.count(email);
      return true;
    } catch {
      return false;
    }
  };
  expect([isLet('a', 1), isLet('a', 600), isLet('a', 700), isLet('b', 700)]).toEqual([
    true,
    true,
    false,
    true,
  ]);
  // The first try has run out, the second hasn't.
  expect([isLet('a', 1100), isLet('a', 1200)]).toEqual([true, false]);
  limit.forget('a');
  expect(isLet('a', 1200)).toBe(true);
});

it('isn’t slowed down by somebody who invents addresses', () => {
  const limit = createLimit(2, 3_600_000, 'TOO_OFTEN');
  const start = performance.now();
  for (let count = 0; count < 20_000; count++) limit.count(`${count}@velmo.example`);
  // A look at all of them each time takes tens of seconds.
  expect(performance.now() - start).toBeLessThan(5000);
});
