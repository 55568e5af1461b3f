import type { SetEvent } from '@velmo/contracts';
import { isPlanned, workoutDays } from '@velmo/training-engine';
import type { Today } from './today';

/** Tells whose day's workout each set was, as Home does: one after midnight may be that of the evening before. */
export const dayOfSets = ({
  profile,
  request: { timezone },
  workouts,
}: Pick<Today, 'profile' | 'request' | 'workouts'>): ((set: SetEvent) => string) =>
  workoutDays(
    timezone,
    (day) => isPlanned(day, profile),
    (sessionId) => workouts.get(sessionId)?.light === true,
  );
