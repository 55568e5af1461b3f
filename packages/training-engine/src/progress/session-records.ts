import { remembered, round1, type SetEvent } from '@velmo/contracts';
import { estimatedOneRepMax } from '../load/one-rep-max';
import { performedSets } from '../set-log/performed-sets';
import { loadToKg } from '../set-log/set-log';
import { movedKg, tellsStrength } from './assessment';
import { withoutSlips } from './typing-slips';

/** A set by which its lift went better than ever before. */
export type StrengthRecord = {
  /** The set's. */
  readonly id: string;
  readonly exerciseId: string;
  readonly sessionId: string;
  /** The load as it was logged: with a belt, what hung from it. */
  readonly kg: number;
  readonly reps: number;
  /** What could be lifted once, by this set: with a belt, the user's own weight counts too. */
  readonly e1rmKg: number;
  readonly at: string;
};

type Attempt = { readonly set: SetEvent; readonly place: number; readonly kg: number };
type Lift = { readonly like: SetEvent; readonly attempts: Attempt[] };

/** By how much a record must beat the one before. */
const LEAST_GAIN_KG = 0.01;

/** The personal records of a log, the newest first. A lift's first set is none: it has nothing to beat. */
export const recordSets = (events: readonly SetEvent[], now: string, limit = 20): readonly StrengthRecord[] =>
  recordsOf(performedSets(events, now)).slice(0, limit);

/** How many personal records were set in some sessions. */
export const recordsInSessions = (
  events: readonly SetEvent[],
  sessionIds: ReadonlySet<string>,
  now: string,
): number =>
  recordsOf(performedSets(events, now)).filter(({ sessionId }) => sessionIds.has(sessionId)).length;

const recordsOf = remembered((sets: readonly SetEvent[]): readonly StrengthRecord[] =>
  liftsOf(sets)
    .flatMap(({ attempts }) => bestsOf(withoutSlips(attempts)))
    .sort((a, b) => b.place - a.place)
    .map(recordOf),
);

/** Those that beat all before them. */
function bestsOf(attempts: readonly Attempt[]): readonly Attempt[] {
  let bestKg = Number.POSITIVE_INFINITY;
  return attempts.filter(({ kg }, place) => {
    const isRecord = kg > bestKg + LEAST_GAIN_KG;
    if (place === 0 || kg > bestKg) bestKg = kg;
    return isRecord;
  });
}

const recordOf = ({ set, kg }: Attempt): StrengthRecord => ({
  id: set.id,
  exerciseId: set.exerciseId,
  sessionId: set.sessionId,
  kg: loadToKg(set.load) ?? 0,
  reps: set.reps ?? 0,
  e1rmKg: round1(kg),
  at: set.occurredAtUtc,
});

/** Every lift with what its sets say of the user's strength, in order of time. */
function liftsOf(sets: readonly SetEvent[]): readonly Lift[] {
  const lifts = new Map<string, Lift[]>();
  for (const [place, set] of sets.entries()) {
    const kg = strengthOf(set);
    if (kg === null) continue;
    const ofExercise = lifts.get(set.exerciseId) ?? [];
    if (ofExercise.length === 0) lifts.set(set.exerciseId, ofExercise);
    const attempt = { set, place, kg };
    const lift = ofExercise.find(({ like }) => isSameLift(like, set));
    if (lift) lift.attempts.push(attempt);
    else ofExercise.push({ like: set, attempts: [attempt] });
  }
  return [...lifts.values()].flat();
}

/** Null for a set that can be no record. Where a machine helps, a greater load is more help. */
function strengthOf(set: SetEvent): number | null {
  if (!set.load.value || !set.reps || set.reps <= 0 || !tellsStrength(set)) return null;
  const kg = movedKg(set);
  return kg === null ? null : estimatedOneRepMax(kg, set.reps);
}

/** Loads are compared on the same side, read the same way on the same machine. */
const isSameLift = (one: SetEvent, other: SetEvent): boolean =>
  one.side === other.side &&
  one.load.semantics === other.load.semantics &&
  (one.load.equipmentCalibrationId ?? '') === (other.load.equipmentCalibrationId ?? '');
