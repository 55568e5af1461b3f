import { remembered, type SetEvent } from '@velmo/contracts';
import {
  E1RM_MAX_REPS,
  estimatedOneRepMax,
  groupedByExercise,
  loadToKg,
  performedSets,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { LEAST_GAIN_KG, RECORD_LOADS } from '../../workout/result/personal-records';

/** The lift that a workout bettered most. */
export type RecordGain = {
  readonly exerciseId: string;
  readonly beforeKg: number;
  readonly afterKg: number;
  /** So many exercises were bettered in all. */
  readonly count: number;
};

type Best = { readonly set: SetEvent; readonly kg: number };

/** The records that a workout set, by the same lift with the same loading; null where it set none. */
export const sessionRecords = (
  { sets, id }: Pick<AppState, 'sets' | 'id'>,
  sessionId: string,
  now: string,
): RecordGain | null => recordsIn(performedSets(sets, now), id, sessionId);

const recordsIn = remembered(
  (sets: readonly SetEvent[], userId: string, sessionId: string): RecordGain | null => {
    const isDone = (set: SetEvent) => set.sessionId === sessionId && set.userId === userId;
    const gains = bestsOf(sets.filter(isDone)).flatMap(({ set, kg: afterKg }) => {
      const { exerciseId } = set;
      const others = groupedByExercise(sets).get(exerciseId) ?? [];
      const beforeKg = bestKgBeside(set, others);
      return beforeKg > 0 && afterKg - beforeKg > LEAST_GAIN_KG ? [{ exerciseId, beforeKg, afterKg }] : [];
    });
    const [first] = gains.sort(
      (a, b) => b.afterKg / b.beforeKg - a.afterKg / a.beforeKg || (a.exerciseId < b.exerciseId ? -1 : 1),
    );
    return first ? { ...first, count: new Set(gains.map(({ exerciseId }) => exerciseId)).size } : null;
  },
);

/** The best set of each lift, side and machine. */
function bestsOf(sets: readonly SetEvent[]): readonly Best[] {
  const bests: Best[] = [];
  for (const set of sets) {
    const kg = (set.reps ?? 0) <= E1RM_MAX_REPS ? recordKg(set) : 0;
    const place = bests.findIndex((best) => isSameLift(best.set, set));
    if (kg > (bests[place]?.kg ?? 0)) bests.splice(place < 0 ? bests.length : place, 1, { set, kg });
  }
  return bests;
}

/** How good the same lift was in other workouts. A long set makes no record, but what it shows was there before. */
function bestKgBeside(set: SetEvent, ofExercise: readonly SetEvent[]): number {
  let bestKg = 0;
  for (const other of ofExercise) {
    const isOther = other.sessionId !== set.sessionId && other.userId === set.userId;
    if (isOther && isSameLift(other, set)) bestKg = Math.max(bestKg, recordKg(other));
  }
  return bestKg;
}

const isSameLift = (one: SetEvent, other: SetEvent): boolean =>
  one.exerciseId === other.exerciseId &&
  one.side === other.side &&
  one.load?.semantics === other.load?.semantics &&
  (one.load?.equipmentCalibrationId ?? '') === (other.load?.equipmentCalibrationId ?? '');

// These run for every set of a lift, and each call of an imported function costs a phone twice as much.
const [readKg, oneRepMaxKg, recordLoads] = [loadToKg, estimatedOneRepMax, RECORD_LOADS];

/** The one-rep max that a set shows; 0 where it can set no record. */
function recordKg({ kind, completion, painReported, techniqueChange, load, reps }: SetEvent): number {
  if (kind !== 'working' || completion !== 'completed' || painReported || techniqueChange) return 0;
  const loadKg = load && reps && recordLoads.includes(load.semantics) ? readKg(load) : null;
  return loadKg && reps ? oneRepMaxKg(loadKg, reps) : 0;
}
