import { groupBy, localeOrder, round2, type SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { sameStart } from '../../basics/same-start';
import { E1RM_MAX_REPS, estimatedOneRepMax, isStronger, showsStrength } from '../../load/one-rep-max';
import { performedSets } from '../../set-log/performed-sets';
import { isSameLift } from '../../set-log/same-lift';
import { isOfSide, loadToKg } from '../../set-log/set-log';
import { groupedByExercise } from '../../set-log/sets-by-exercise';
import { movedKg } from './assessment';

/** A workout in which a lift went better than ever before. */
export type StrengthRecord = {
  /** That of the best set; with one side at a time, of the weaker side's. */
  readonly id: string;
  readonly exerciseId: string;
  readonly sessionId: string;
  /** The load as it was logged: with a belt, what hung from it; 0 where the user's own body is all there is, and the reps tell. */
  readonly kg: number;
  readonly reps: number;
  /** What could be lifted once, by this set: with a belt, the user's own weight counts too; 0 without a load. */
  readonly e1rmKg: number;
  /** The best before. */
  readonly beforeKg: number;
  /** Of the best set before, where it had the same load. */
  readonly beforeReps?: number;
  /** That was one of more reps than an estimate goes by: the two numbers don't tell how much was gained. */
  readonly isGainUnknown?: true;
  readonly at: string;
};

type Side = SetEvent['side'];
type Attempt = { readonly set: SetEvent; readonly kg: number };
type Lift = { readonly like: SetEvent; readonly attempts: readonly Attempt[] };

// These run for every set of a lift, and each call of an imported function costs a phone twice as much.
const [movedBy, oneRepMaxKg, isTelling, sameLift] = [movedKg, estimatedOneRepMax, showsStrength, isSameLift];

/** The personal records of a log, the newest first. A lift's first workout sets none: it has nothing to beat. */
export const recordSets = (events: readonly SetEvent[], now: string, limit = 20): readonly StrengthRecord[] =>
  recordsIn(events, now).sort(newestFirst).slice(0, limit);

/** Those that were set in some workouts, the greatest gain first. */
export const recordsInSessions = (
  events: readonly SetEvent[],
  sessionIds: ReadonlySet<string>,
  now: string,
): readonly StrengthRecord[] =>
  recordsIn(events, now)
    .filter(({ sessionId }) => sessionIds.has(sessionId))
    .sort((a, b) => gainOf(b) - gainOf(a) || localeOrder(a.exerciseId, b.exerciseId));

const gainOf = ({ kg, e1rmKg, beforeKg, reps, beforeReps = reps }: StrengthRecord): number =>
  kg > 0 || beforeKg > 0 ? e1rmKg / beforeKg : reps / beforeReps;

/** The sets of a workout that beat all before them, of the lifts that have a record in it. */
export const recordSetIds = (
  events: readonly SetEvent[],
  sessionId: string,
  now: string,
): ReadonlySet<string> =>
  new Set(
    exercisesIn(events, now)
      .filter(({ records }) => records.some((record) => record.sessionId === sessionId))
      .flatMap(({ lifts }) => lifts.flatMap(({ attempts }) => bestsOf(attempts)))
      .filter(({ set }) => set.sessionId === sessionId)
      .map(({ set }) => set.id),
  );

/** Finds the records one exercise after the other, for who can't wait for all at once: each is remembered. */
export function* findingRecords(events: readonly SetEvent[], now: string): Generator<void> {
  for (const [exerciseId, sets] of groupedByExercise(performedSets(events, now))) {
    recordsOfExercise(exerciseId, sets);
    yield;
  }
}

const recordsIn = (events: readonly SetEvent[], now: string): StrengthRecord[] =>
  exercisesIn(events, now).flatMap(({ records }) => records);

type ExerciseRecords = {
  readonly sets: readonly SetEvent[];
  readonly lifts: readonly Lift[];
  readonly records: readonly StrengthRecord[];
};

const exercisesIn = (events: readonly SetEvent[], now: string): ExerciseRecords[] =>
  [...groupedByExercise(performedSets(events, now))].map(([exerciseId, sets]) =>
    recordsOfExercise(exerciseId, sets),
  );

/** Of each exercise as it was last: a new set leaves the others as they are, and adds one attempt to its own. */
const known = new Map<string, ExerciseRecords>();

function recordsOfExercise(exerciseId: string, sets: readonly SetEvent[]): ExerciseRecords {
  const before = known.get(exerciseId);
  if (before?.sets === sets) return before;
  const isOneSided = exerciseById(exerciseId)?.unilateral ?? false;
  const isLonger = before !== undefined && sameStart(before.sets, sets) === before.sets.length;
  const lifts = isLonger
    ? withAttempts(before.lifts, sets.slice(before.sets.length), isOneSided)
    : withAttempts([], sets, isOneSided);
  const found = { sets, lifts, records: lifts.flatMap((lift) => recordsOfLift(lift, isOneSided)) };
  known.set(exerciseId, found);
  return found;
}

const newestFirst = (a: StrengthRecord, b: StrengthRecord): number =>
  Date.parse(b.at) - Date.parse(a.at) || localeOrder(b.id, a.id);

/** With one side at a time, the weaker one counts; a set for both together tells of each. */
function recordsOfLift({ like, attempts }: Lift, isOneSided: boolean): readonly StrengthRecord[] {
  const both: readonly Side[] = isOneSided ? ['left', 'right'] : [like.side];
  const sides = both
    .map((side) => attempts.filter(({ set }) => isOfSide(set, side)))
    .filter((ofSide) => ofSide.length > 0)
    .map((ofSide) => ({
      workouts: groupBy(ofSide, ({ set }) => set.sessionId),
      best: undefined as Attempt | undefined,
    }));
  const records: StrengthRecord[] = [];
  for (const sessionId of new Set(attempts.map(({ set }) => set.sessionId))) {
    const bests = sides.map(({ workouts }) => workouts.get(sessionId)?.reduce(betterOf));
    const before = weakerOf(sides.map(({ best }) => best));
    const weakest = weakerOf(bests);
    if (weakest && before && beats(weakest, before)) records.push(recordOf(weakest, before));
    for (const [place, side] of sides.entries()) {
      const best = bests[place];
      side.best = side.best && best ? betterOf(side.best, best) : (side.best ?? best);
    }
  }
  return records;
}

/** The set that a new record has to beat; undefined where none tells of strength. */
export function setToBeat(sets: readonly SetEvent[]): SetEvent | undefined {
  let best: Attempt | undefined;
  for (const set of sets) {
    const kg = strengthOf(set);
    if (kg !== null) best = best ? betterOf(best, { set, kg }) : { set, kg };
  }
  return best?.set;
}

const betterOf = (one: Attempt, other: Attempt): Attempt =>
  other.kg > one.kg || hasMoreReps(other, one) ? other : one;

/** Undefined unless there is one for each side. */
const weakerOf = (ofSides: readonly (Attempt | undefined)[]): Attempt | undefined =>
  ofSides.reduce((one, other) => one && other && (betterOf(other, one) === one ? other : one));

const beats = (one: Attempt, best: Attempt): boolean => isStronger(one.kg, best.kg) || hasMoreReps(one, best);

/** From so many reps on the estimate stands still: with the same load, only they tell who got stronger. */
const hasMoreReps = (one: Attempt, other: Attempt): boolean =>
  one.kg === other.kg && repsOf(other) >= E1RM_MAX_REPS && repsOf(one) > repsOf(other);

const repsOf = ({ set }: Attempt): number => set.reps ?? 0;

const isSameLoad = (one: SetEvent, other: SetEvent): boolean =>
  Math.abs((loadToKg(one.load) ?? 0) - (loadToKg(other.load) ?? 0)) < SAME_KG;
const SAME_KG = 0.05;

const recordOf = ({ set, kg }: Attempt, before: Attempt): StrengthRecord =>
  isOfOwnBody(set)
    ? {
        ...{
          id: set.id,
          exerciseId: set.exerciseId,
          sessionId: set.sessionId,
          kg: 0,
          reps: repsOf({ set, kg }),
        },
        ...{ e1rmKg: 0, beforeKg: 0, beforeReps: repsOf(before), at: set.occurredAtUtc },
      }
    : loadRecordOf({ set, kg }, before);

const loadRecordOf = ({ set, kg }: Attempt, before: Attempt): StrengthRecord => ({
  id: set.id,
  exerciseId: set.exerciseId,
  sessionId: set.sessionId,
  kg: loadToKg(set.load) ?? 0,
  reps: set.reps ?? 0,
  // Finer than it is shown: in pounds a tenth of a kilogram would make another number of it.
  e1rmKg: round2(kg),
  beforeKg: round2(before.kg),
  ...((isSameLoad(set, before.set) || !isStronger(kg, before.kg)) && { beforeReps: repsOf(before) }),
  ...(repsOf(before) > E1RM_MAX_REPS && { isGainUnknown: true }),
  at: set.occurredAtUtc,
});

/** Those that beat all of their side before them. */
function bestsOf(attempts: readonly Attempt[]): readonly Attempt[] {
  const bests = new Map<Side, Attempt>();
  return attempts.filter((attempt) => {
    const { side } = attempt.set;
    const before = bests.get(side);
    bests.set(side, before ? betterOf(before, attempt) : attempt);
    return before !== undefined && beats(attempt, before);
  });
}

/** The lifts of an exercise with what their sets say of the user's strength, in order of time, and of some sets more. */
function withAttempts(
  before: readonly Lift[],
  sets: readonly SetEvent[],
  isOneSided: boolean,
): readonly Lift[] {
  const lifts = before.map(({ like, attempts }) => ({ like, attempts: attempts.concat() }));
  for (const set of sets) {
    const kg = strengthOf(set);
    if (kg === null) continue;
    const lift = lifts.find(({ like }) => sameLift(like, set) && (isOneSided || like.side === set.side));
    if (lift) lift.attempts.push({ set, kg });
    else lifts.push({ like: set, attempts: [{ set, kg }] });
  }
  return lifts;
}

/** Null for a set that can be no record. Where a machine helps, a greater load is more help. */
function strengthOf(set: SetEvent): number | null {
  if (!set.reps || set.reps <= 0 || !isTelling(set)) return null;
  // Without a load only the reps can be compared.
  if (isOfOwnBody(set)) return set.reps;
  if (!set.load.value) return null;
  const kg = movedBy(set);
  return kg === null ? null : oneRepMaxKg(kg, set.reps);
}

/** A pull-up or a push-up, and no stretch. */
const isOfOwnBody = ({ exerciseId, load }: SetEvent): boolean => {
  if (load.semantics !== 'bodyweightOnly' || load.value) return false;
  const exercise = exerciseById(exerciseId);
  return exercise?.modality === 'calisthenics' && exercise.logging === 'reps';
};
