import { MS_PER_MINUTE } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { useCallback } from 'react';
import { hourOf } from '../domain/basics/hour';
import { useAppState } from '../store/app-context';
import { useNow } from './use-now';

/** A time of this hour, for what changes no faster: the caller is drawn anew when the next hour or day begins. */
export function useHour(): string {
  const timezone = useAppState((state) => state.timezone);
  const isSame = useCallback(
    (old: string, now: string) =>
      hourOf(old) === hourOf(now) && localDay(old, timezone) === localDay(now, timezone),
    [timezone],
  );
  return useNow(MS_PER_MINUTE, isSame);
}
