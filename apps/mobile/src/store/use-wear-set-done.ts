import type { SetEvent } from '@velmo/contracts';
import { useEffect, useRef } from 'react';
import { subscribeWearEvents, wearSetDoneEvent } from '../domain/workout/watch/watch-events';
import type { AppState } from '../state/app-state';
import { attempt } from './attempt';

/** Logs the sets that are done on the watch, for as long as its caller is there. */
export function useWearSetDone(
  current: () => AppState,
  logSet: (set: SetEvent, restSeconds: number) => Promise<void>,
): void {
  const latest = useRef({ current, logSet });
  useEffect(() => {
    latest.current = { current, logSet };
  });
  useEffect(
    () =>
      subscribeWearEvents((message) => {
        const done = wearSetDoneEvent(latest.current.current(), message);
        // The store tells of a set that it couldn't save; the watch goes on showing it.
        if (done) attempt('watch_set', () => latest.current.logSet(done.event, done.restSeconds));
      }),
    [],
  );
}
