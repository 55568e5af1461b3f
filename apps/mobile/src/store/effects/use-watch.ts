import { activeWorkout } from '../../domain/workout/active-workout';
import { publishWatchSnapshot } from '../../domain/workout/watch-publisher';
import type { AppState } from '../../state/app-state';
import { attempt } from '../attempt';
import { useStateEffect } from './use-state-effect';

export const useWatch = (): void => useStateEffect(publish);

function publish(state: AppState): void {
  // A watch out of reach gets the next change.
  attempt('watch', () => publishWatchSnapshot(state, activeWorkout(state)));
}
