import { exerciseById } from '@velmo/exercise-catalog';
import { type LoadSuggestion, mainMuscle, type PlanBlock } from '@velmo/training-engine';
import { demandOf } from './lifting/demand';
import { doseOf } from './lifting/dose';
import { isWeighed } from './lifting/lift-kinds';
import { firstLoadOf } from './lifting/loaded-block';
import { muscleNeeds } from './lifting/muscle-needs';
import type { PlanningRequest } from './planning-request';
import { todayNow } from './today';

/** The reps of a set, and how many to leave, with which a plan would begin an exercise; undefined for what it never plans. */
export function firstDose(
  exerciseId: string,
  request: PlanningRequest,
): Pick<PlanBlock, 'repRange' | 'targetRir'> | undefined {
  const exercise = exerciseById(exerciseId);
  const muscle = exercise && mainMuscle(exercise);
  if (!muscle) return undefined;
  const today = todayNow(request);
  const [need] = muscleNeeds(today, [muscle]);
  return need && doseOf(exercise, need, today, demandOf(today));
}

/** The load that a plan would begin an exercise with which the user has never logged; null where nothing tells it. */
export function firstLoad(
  exerciseId: string,
  asked: Pick<PlanBlock, 'repRange' | 'targetRir'>,
  request: PlanningRequest,
): LoadSuggestion | null {
  const exercise = exerciseById(exerciseId);
  if (!exercise || !isWeighed(exercise)) return null;
  const today = todayNow(request);
  return firstLoadOf(exercise, asked, today, demandOf(today))?.suggestion ?? null;
}
