import { useEffect, useReducer } from 'react';
import { onForeground } from '../../device/foreground';
import { useWhileShown } from '../../store/visibility';
import type { Instant } from '../dates';

/** What a clock counts: down to a moment, or up from one. */
export type ClockTime = (
  | { readonly endsAt: Instant; readonly startedAt?: undefined; readonly mostSeconds?: undefined }
  | {
      readonly startedAt: Instant;
      readonly endsAt?: undefined;
      /** Where a count that goes up stands still. */
      readonly mostSeconds?: number | undefined;
    }
) & {
  /** The clock shows this moment for as long as it is given. */
  readonly pausedAt?: Instant | null | undefined;
};

/** Whole seconds: those that are left, begun ones included, or those that are over. */
export function secondsAt(time: ClockTime, nowMs: number): number {
  const at = inMs(time.pausedAt ?? nowMs);
  if (time.endsAt !== undefined) return Math.max(0, Math.ceil((inMs(time.endsAt) - at) / 1000));
  const passed = Math.max(0, Math.floor((at - inMs(time.startedAt)) / 1000));
  return Math.min(passed, time.mostSeconds ?? passed);
}

/** How long a clock shows what it shows now. One that stands still has no such time. */
export function msToNextSecond(time: ClockTime, nowMs: number): number | undefined {
  if (time.pausedAt != null) return undefined;
  if (time.endsAt !== undefined) {
    const left = inMs(time.endsAt) - nowMs;
    return left > 0 ? left % 1000 || 1000 : undefined;
  }
  if (secondsAt(time, nowMs) === time.mostSeconds) return undefined;
  const passed = nowMs - inMs(time.startedAt);
  return passed < 0 ? -passed : 1000 - (passed % 1000);
}

/** The seconds that a clock shows. Its view alone redraws, at each full second and when the user returns. */
export function useClockSeconds(time: ClockTime): number {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const nowMs = Date.now();
  const waitMs = msToNextSecond(time, nowMs);

  // Begun anew with each draw, and when a hidden screen is shown again.
  useWhileShown(() => {
    const timer = waitMs === undefined ? undefined : setTimeout(redraw, nowMs + waitMs - Date.now());
    return () => clearTimeout(timer);
  });
  useEffect(() => onForeground(redraw), []);

  return secondsAt(time, nowMs);
}

const inMs = (instant: Instant) => (typeof instant === 'number' ? instant : Date.parse(instant));
