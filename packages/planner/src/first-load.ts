import { exerciseById } from '@velmo/exercise-catalog';
import type { LoadSuggestion, PlanBlock } from '@velmo/training-engine';
import { demandOf } from './lifting/demand';
import { isWeighed } from './lifting/lift-kinds';
import { firstLoadOf } from './lifting/loaded-block';
import type { PlanningRequest } from './planning-request';
import { todayNow } from './today';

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
