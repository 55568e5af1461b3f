import { activeWorkout } from '../../domain/basics/log/active-workout';
import { publishWatchSnapshot } from '../../domain/workout/watch/watch-publisher';
import type { AppState } from '../../state/app-state';
import { useAppActions } from '../app-context';
import { attempt } from '../attempt';
import { useWearSetDone } from '../use-wear-set-done';
import { useStateEffect } from './use-state-effect';

/** The watch shows the running workout, and logs its sets wherever the user is in the app. */
export function useWatch(): void {
  const { current, logSet } = useAppActions();
  useStateEffect(publish);
  useWearSetDone(current, logSet);
}

function publish(state: AppState): void {
  // A watch out of reach gets the next change.
  attempt('watch', () => publishWatchSnapshot(state, activeWorkout(state)));
}
