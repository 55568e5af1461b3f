import { remembered, type SetEvent } from '@velmo/contracts';
import { E1RM_MAX_REPS, estimatedOneRepMax, loadToKg, performedSets } from '@velmo/training-engine';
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

type Best = { readonly exerciseId: string; readonly kg: number };

/** The records that a workout set, by the same lift with the same loading; null where it set none. */
export const sessionRecords = (
  { sets, id }: Pick<AppState, 'sets' | 'id'>,
  sessionId: string,
  now: string,
): RecordGain | null => recordsIn(performedSets(sets, now), id, sessionId);

const recordsIn = remembered(
  (sets: readonly SetEvent[], userId: string, sessionId: string): RecordGain | null => {
    const session = sets.filter((set) => set.sessionId === sessionId && set.userId === userId);
    const lifts = new Set(session.map(({ exerciseId }) => exerciseId));
    const own = bestsOf(session.filter(({ reps }) => (reps ?? 0) <= E1RM_MAX_REPS));
    // A long set makes no record, but what it shows was there before.
    const others = bestsOf(
      sets.filter((set) => lifts.has(set.exerciseId) && set.sessionId !== sessionId && set.userId === userId),
    );
    const gains = [...own].flatMap(([key, { exerciseId, kg: afterKg }]) => {
      const beforeKg = others.get(key)?.kg;
      return beforeKg !== undefined && afterKg - beforeKg > LEAST_GAIN_KG
        ? [{ exerciseId, beforeKg, afterKg }]
        : [];
    });
    const [first] = gains.sort(
      (a, b) => b.afterKg / b.beforeKg - a.afterKg / a.beforeKg || (a.exerciseId < b.exerciseId ? -1 : 1),
    );
    return first ? { ...first, count: new Set(gains.map(({ exerciseId }) => exerciseId)).size } : null;
  },
);

/** The best one-rep max of each lift, side and machine. */
function bestsOf(sets: readonly SetEvent[]): Map<string, Best> {
  const bests = new Map<string, Best>();
  for (const set of sets) {
    const { exerciseId, side, load, reps } = set;
    const loadKg = loadToKg(load);
    if (!load || !loadKg || !reps || !canSetRecord(set)) continue;
    const key = [exerciseId, side, load.semantics, load.equipmentCalibrationId ?? ''].join('|');
    const kg = estimatedOneRepMax(loadKg, reps);
    if (kg > (bests.get(key)?.kg ?? 0)) bests.set(key, { exerciseId, kg });
  }
  return bests;
}

const canSetRecord = ({ kind, completion, painReported, techniqueChange, load }: SetEvent): boolean =>
  kind === 'working' &&
  completion === 'completed' &&
  !painReported &&
  !techniqueChange &&
  RECORD_LOADS.includes(load?.semantics ?? '');
