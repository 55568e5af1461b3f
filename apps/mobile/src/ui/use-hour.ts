import { localDay } from '@velmo/localisation';
import { useCallback } from 'react';
import { useAppState } from '../store/app-context';
import { useNow } from './use-now';

const MINUTE_MS = 60_000;
const HOUR_MS = 3_600_000;

/** Whole hours since 1970. */
export const hourOf = (instant: string): number => Math.floor(Date.parse(instant) / HOUR_MS);

/** A time of this hour, for what changes no faster: the caller is drawn anew when the next hour or day begins. */
export function useHour(): string {
  const timezone = useAppState((state) => state.timezone);
  const isSame = useCallback(
    (old: string, now: string) =>
      hourOf(old) === hourOf(now) && localDay(old, timezone) === localDay(now, timezone),
    [timezone],
  );
  return useNow(MINUTE_MS, isSame);
}
