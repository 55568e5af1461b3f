import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { takesExternalLoad } from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { heavierLoad, MOST_REPS } from './heavier-load';
import { lastSets, pastSessions } from './past-sessions';

/** Whether somebody did an exercise as often as makes sense last time, with nothing heavier within reach. */
export function isOutgrown(exercise: ExerciseRecord, today: Today, demand: Demand): boolean {
  if (exercise.logging === 'duration') return false;
  if (!takesExternalLoad(exercise) || exercise.loadSemantics === 'band') {
    const last = lastSets(exercise, today, demand);
    return last.length > 0 && last.every(({ reps }) => (reps ?? 0) >= MOST_REPS);
  }
  const sessions = pastSessions(exercise, today, demand);
  const isLong = (sessions[0]?.fewestReps ?? 0) >= MOST_REPS;
  return (
    isLong && heavierLoad(sessions, [MOST_REPS, MOST_REPS], demand.rir, exercise, today, demand) === null
  );
}
