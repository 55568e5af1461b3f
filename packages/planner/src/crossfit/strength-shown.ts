import { remembered } from '@velmo/contracts';
import { exerciseById, type MovementPattern } from '@velmo/exercise-catalog';
import {
  barEquivalentOf,
  estimateOneRepMax,
  isRushed,
  loadToKg,
  performedSets,
  setRir,
} from '@velmo/training-engine';
import { mostBenchedKg } from '../lifting/too-heavy';
import type { PlanningRequest } from '../planning-request';

type Log = Pick<PlanningRequest, 'bodyweightKg' | 'events' | 'now' | 'profile'>;

/** What most people lift with a bar, as a share of what they press on a bench. */
const SHARE_OF_BENCH: Readonly<Partial<Record<MovementPattern, number>>> = {
  vertical_push: 0.65,
  horizontal_pull: 0.9,
  squat: 1.3,
  hinge: 1.4,
};

/**
 * What somebody presses once on a bench, or would by the least of what their other lifts tell; null where nothing does.
 * Light loads that were moved in a hurry don't.
 */
export const strengthShownKg = remembered((log: Log): number | null => {
  const benchedKg = mostBenchedKg(log);
  if (benchedKg !== null) return benchedKg;
  const byPattern = new Map<MovementPattern, number>();
  for (const set of performedSets(log.events, log.now)) {
    const exercise = exerciseById(set.exerciseId);
    const share = exercise && SHARE_OF_BENCH[exercise.pattern];
    const kg = loadToKg(set.load);
    if (!share || !kg || isRushed(set)) continue;
    const liftedKg = estimateOneRepMax(kg, set.reps ?? 0, setRir(set)) * (barEquivalentOf(exercise) ?? 0);
    byPattern.set(exercise.pattern, Math.max(liftedKg / share, byPattern.get(exercise.pattern) ?? 0));
  }
  return byPattern.size > 0 ? Math.min(...byPattern.values()) : null;
});
