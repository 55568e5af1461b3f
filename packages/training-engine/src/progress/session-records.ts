import type { SetEvent } from '@velmo/contracts';
import { remembered } from '../basics/remembered';
import { estimatedOneRepMax } from '../load/one-rep-max';
import { performedSets } from '../set-log/performed-sets';
import { loadToKg } from '../set-log/set-log';
import { tellsStrength } from './assessment';
import { withoutSlips } from './typing-slips';

type Estimate = { readonly sessionId: string; readonly kg: number };
type Lift = { readonly like: SetEvent; readonly estimates: Estimate[] };

/** By how much a record must beat the one before. */
const LEAST_GAIN_KG = 0.01;

/** How many personal records were set in some sessions. A lift's first set is none: it has nothing to beat. */
export const recordsInSessions = (
  events: readonly SetEvent[],
  sessionIds: ReadonlySet<string>,
  now: string,
): number => sessionsOfRecords(performedSets(events, now)).filter((id) => sessionIds.has(id)).length;

/** The session of every record in a log. */
const sessionsOfRecords = remembered((sets: readonly SetEvent[]): readonly string[] =>
  liftsOf(sets).flatMap(({ estimates }) => {
    let bestKg = Number.POSITIVE_INFINITY;
    return withoutSlips(estimates).flatMap(({ sessionId, kg }, place) => {
      const isRecord = kg > bestKg + LEAST_GAIN_KG;
      if (place === 0 || kg > bestKg) bestKg = kg;
      return isRecord ? [sessionId] : [];
    });
  }),
);

/** Every lift with what its sets say of the user's strength, in order of time. */
function liftsOf(sets: readonly SetEvent[]): readonly Lift[] {
  const lifts = new Map<string, Lift[]>();
  for (const set of sets) {
    const kg = strengthOf(set);
    if (kg === null) continue;
    const ofExercise = lifts.get(set.exerciseId) ?? [];
    if (ofExercise.length === 0) lifts.set(set.exerciseId, ofExercise);
    const estimate = { sessionId: set.sessionId, kg };
    const lift = ofExercise.find(({ like }) => isSameLift(like, set));
    if (lift) lift.estimates.push(estimate);
    else ofExercise.push({ like: set, estimates: [estimate] });
  }
  return [...lifts.values()].flat();
}

/** Null for a set that can be no record. Where a machine helps, a greater load is more help. */
function strengthOf(set: SetEvent): number | null {
  if (!set.reps || set.reps <= 0 || !tellsStrength(set) || set.load.semantics === 'assistance') return null;
  const loadKg = loadToKg(set.load);
  return loadKg ? estimatedOneRepMax(loadKg, set.reps) : null;
}

/** Loads are compared on the same side, read the same way on the same machine. */
const isSameLift = (one: SetEvent, other: SetEvent): boolean =>
  one.side === other.side &&
  one.load.semantics === other.load.semantics &&
  (one.load.equipmentCalibrationId ?? '') === (other.load.equipmentCalibrationId ?? '');
