import { useMemo } from 'react';
import { useHour } from './use-hour';

/**
 * A time for what is worked out of a part of the state. It is taken when that changes, so that what was logged last lies
 * before it, and anew each hour.
 */
export function useTimeOf(state: object): string {
  const hour = useHour();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each change has its own time
  return useMemo(() => new Date().toISOString(), [state, hour]);
}
