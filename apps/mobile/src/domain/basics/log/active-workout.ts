import type { WorkoutSession } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** The workout that the user is in, if any. */
export const activeWorkout = ({ sessions }: Pick<AppState, 'sessions'>): WorkoutSession | undefined =>
  sessions.findLast(({ status }) => status === 'active');
