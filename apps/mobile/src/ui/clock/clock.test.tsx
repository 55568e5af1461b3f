// @vitest-environment jsdom
import { act, cleanup, screen } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { renderWith } from '../testing';
import { Clock } from './Clock';
import { type ClockTime, msToNextSecond, secondsAt } from './clock-time';

/**
 * The Z fixes the moment, so the results don't depend on the time zone of the machine.
 */
const START = Date.parse('2026-03-01T10:00:00Z');

// Each row gives the time, the milliseconds since START, the seconds shown and the wait for the
// next change. After 500 ms of 90 s, 89,500 are left: rounded up that is 90, and the remainder of
// 500 is the wait. After 1000 ms the remainder is 0, which stands for a whole second. The paused
// row ignores its 80,000 and counts from the pause: 90 - 30 = 60.
describe('the time of a clock', () => {
  it.each<[string, ClockTime, number, number, number | undefined]>([
    ['counts a begun second as left', { endsAt: START + 90_000 }, 500, 90, 500],
    ['loses a second when it is over', { endsAt: START + 90_000 }, 1000, 89, 1000],
    ['ends at zero and stays there', { endsAt: START + 90_000 }, 95_000, 0, undefined],
    ['counts full seconds up', { startedAt: START }, 61_900, 61, 100],
    ['waits for a start that is to come', { startedAt: START + 300 }, 0, 0, 300],
    ['goes up to its end', { startedAt: START, mostSeconds: 60 }, 75_000, 60, undefined],
    [
      'stands still while paused',
      { endsAt: START + 90_000, pausedAt: START + 30_000 },
      80_000,
      60,
      undefined,
    ],
    ['reads ISO texts', { endsAt: '2026-03-01T10:01:00Z', pausedAt: null }, 0, 60, 1000],
  ])('%s', (_case, time, passedMs, seconds, waitMs) => {
    expect(secondsAt(time, START + passedMs)).toBe(seconds);
    expect(msToNextSecond(time, START + passedMs)).toBe(waitMs);
  });
});

describe('a clock', () => {
  beforeEach(() => {
    // Date.now() starts at START as well, and moves on together with the timers.
    vi.useFakeTimers({ now: START });
  });
  afterEach(() => {
    cleanup();
    vi.useRealTimers();
  });
  const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));

  it('ticks by itself, and speaks only at the seconds it is given', () => {
    renderWith({ locale: 'en' }, <Clock label="Rest" endsAt={START + 12_000} announceAt={[10]} />);
    const clock = screen.getByRole('timer', { name: 'Rest 0:12' });
    // The timer itself has aria-live off, so this finds the part that speaks.
    const spoken = document.querySelector('[aria-live=polite]');
    pass(1000);
    expect(clock.getAttribute('aria-label')).toBe('Rest 0:11');
    expect(spoken?.textContent).toBe('');
    pass(1000);
    expect(spoken?.textContent).toContain('10');
    pass(20_000);
    expect(clock.getAttribute('aria-label')).toBe('Rest 0:00');
    // At zero there is no next second to wait for, so no timer is set again.
    expect(vi.getTimerCount()).toBe(0);
  });

  it('gives each digit a cell of one width, in Arabic too', () => {
    // A fixed size, because jsdom lays nothing out: with fill the room would stay 0 and no cell
    // would be drawn.
    renderWith({ locale: 'ar-EG' }, <Clock label="راحة" size={70} endsAt={START + 82_000} />);
    const widths = () =>
      [...(screen.getByRole('timer').firstElementChild?.children ?? [])].map(
        (cell) => (cell as HTMLElement).style.width,
      );
    const before = widths();
    expect(screen.getByRole('timer').textContent).toBe('١:٢٢');
    // From 82 s to 60 s, which changes both digits after the colon.
    pass(22_000);
    expect(screen.getByRole('timer').textContent).toBe('١:٠٠');
    expect(widths()).toEqual(before);
    // One width for the three digits, another for the colon.
    expect(new Set(before).size).toBe(2);
  });
});
