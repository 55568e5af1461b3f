import { localeOrder, round1, type SetEvent } from '@velmo/contracts';
import { sameStart } from '../basics/same-start';
import { estimatedOneRepMax } from '../load/one-rep-max';
import { performedSets } from '../set-log/performed-sets';
import { loadToKg } from '../set-log/set-log';
import { groupedByExercise } from '../set-log/sets-by-exercise';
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

type Attempt = { readonly set: SetEvent; readonly kg: number };
type Lift = { readonly like: SetEvent; readonly attempts: readonly Attempt[] };

// These run for every set of a lift, and each call of an imported function costs a phone twice as much.
const [movedBy, oneRepMaxKg, isTelling] = [movedKg, estimatedOneRepMax, tellsStrength];

/** By how much a record must beat the one before. */
const LEAST_GAIN_KG = 0.01;

/** The personal records of a log, the newest first. A lift's first set is none: it has nothing to beat. */
export const recordSets = (events: readonly SetEvent[], now: string, limit = 20): readonly StrengthRecord[] =>
  recordsIn(events, now).sort(newestFirst).slice(0, limit).map(recordOf);

/** How many personal records were set in some sessions. */
export const recordsInSessions = (
  events: readonly SetEvent[],
  sessionIds: ReadonlySet<string>,
  now: string,
): number => recordsIn(events, now).filter(({ set }) => sessionIds.has(set.sessionId)).length;

const recordsIn = (events: readonly SetEvent[], now: string): Attempt[] =>
  [...groupedByExercise(performedSets(events, now)).values()].flatMap(recordsOfExercise);

type ExerciseRecords = {
  readonly sets: readonly SetEvent[];
  readonly lifts: readonly Lift[];
  readonly records: readonly Attempt[];
};

/** Of each exercise as it was last: a new set leaves the others as they are, and adds one attempt to its own. */
const known = new Map<string, ExerciseRecords>();

function recordsOfExercise(sets: readonly SetEvent[]): readonly Attempt[] {
  const exerciseId = sets[0]?.exerciseId ?? '';
  const before = known.get(exerciseId);
  if (before?.sets === sets) return before.records;
  const isLonger = before !== undefined && sameStart(before.sets, sets) === before.sets.length;
  const lifts = isLonger
    ? withAttempts(before.lifts, sets.slice(before.sets.length))
    : withAttempts([], sets);
  const records = lifts.flatMap(({ attempts }) => bestsOf(withoutSlips(attempts)));
  known.set(exerciseId, { sets, lifts, records });
  return records;
}

const newestFirst = ({ set: a }: Attempt, { set: b }: Attempt): number =>
  Date.parse(b.occurredAtUtc) - Date.parse(a.occurredAtUtc) || localeOrder(b.id, a.id);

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

/** The lifts of an exercise with what their sets say of the user's strength, in order of time, and of some sets more. */
function withAttempts(before: readonly Lift[], sets: readonly SetEvent[]): readonly Lift[] {
  const lifts = before.map(({ like, attempts }) => ({ like, attempts: attempts.concat() }));
  for (const set of sets) {
    const kg = strengthOf(set);
    if (kg === null) continue;
    const lift = lifts.find(({ like }) => isSameLift(like, set));
    if (lift) lift.attempts.push({ set, kg });
    else lifts.push({ like: set, attempts: [{ set, kg }] });
  }
  return lifts;
}

/** Null for a set that can be no record. Where a machine helps, a greater load is more help. */
function strengthOf(set: SetEvent): number | null {
  if (!set.load.value || !set.reps || set.reps <= 0 || !isTelling(set)) return null;
  const kg = movedBy(set);
  return kg === null ? null : oneRepMaxKg(kg, set.reps);
}

/** Loads are compared on the same side, read the same way on the same machine. */
const isSameLift = (one: SetEvent, other: SetEvent): boolean =>
  one.side === other.side &&
  one.load.semantics === other.load.semantics &&
  (one.load.equipmentCalibrationId ?? '') === (other.load.equipmentCalibrationId ?? '');
