/*
 * Turns a set log into figures for each muscle at one moment. The log is folded to the performed
 * sets unless the caller has done so, and one pass over the tiring sets then fills sums that
 * belong to that call alone: fatigue from the whole log, volume from the last seven days. Times of
 * last work are found beforehand in a pass of their own. `residualsOfSide` adds up fatigue in the
 * same way for a single side and needs sets that are folded already.
 */
import type { MuscleId, SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { catalogIndex, type ExerciseIndex } from '../basics/catalog-index';
import { DAY_MS, finite } from '../basics/numbers';
import { type ReasonToken, token } from '../basics/reason-token';
import { DEFAULT_CONFIG, type EngineConfig } from './engine-config';
import { computeExposure, fatigueOf } from './exposure';
import { externalLoadKg } from './external-load';
import { performedSets, setsSince } from './performed-sets';
import { groupedByExercise } from './sets-by-exercise';
import { isCompletedWork } from './strength-history';
import { tiringSets } from './tiring-sets';

type Catalog = readonly ExerciseRecord[];

/** A muscle's last seven days, and the fatigue that is left in it. One-sided sets count half. */
export type MuscleProjection = {
  /** Working sets that reached each side. */
  readonly left: number;
  /**
   * A two-sided set counts in full on both sides, so `total` is half of `left` and `right`
   * together.
   */
  readonly right: number;
  readonly total: number;
  readonly direct: number;
  readonly indirect: number;
  /** `total`, less for sets that were far from failure. */
  readonly adjusted: number;
  /** Fatigue of the whole log as it has faded by now. */
  readonly residual: number;
  /**
   * Weighted like `total`: ten reps at a credit of 0.5 count as 5.
   */
  readonly reps: number;
  readonly externalLoadKgReps: number;
  /**
   * From the whole log, not just the week; null where no set has tired the muscle.
   */
  readonly lastWorkedAtUtc: string | null;
};

export type TrainingProjection = {
  readonly asOf: string;
  readonly muscles: Readonly<Record<MuscleId, MuscleProjection>>;
  /** Working sets of the last seven days; left and right are one. */
  readonly completedSets: number;
  /** Completed records of any kind in the last seven days: a left and a right one are two. */
  readonly sideExecutionPeriods: number;
  /** In the whole log, as are those below. */
  readonly sessions: number;
  /**
   * Counts performed sets, not raw records: older revisions, deleted and planned sets are out,
   * partial and unknown ones are in.
   */
  readonly eventCount: number;
  readonly unknownExerciseIds: readonly string[];
  readonly reasons: readonly ReasonToken[];
};

type Sums = { -readonly [Key in keyof MuscleProjection]: MuscleProjection[Key] };

const WEEK_MS = 7 * DAY_MS;

/** The volume of the last seven days and the fatigue left, for each muscle, from the raw set log. */
export function projectTraining(
  events: readonly SetEvent[],
  catalog: Catalog = EXERCISES,
  config: EngineConfig = DEFAULT_CONFIG,
  asOf: string,
): TrainingProjection {
  // The defaults stand before the required `asOf`, so callers pass undefined to get them.
  return projectHistory(events, catalog, config, asOf, false);
}

/** As `projectTraining`; with `folded` the events are already what `performedSets` gives. */
export function projectHistory(
  events: readonly SetEvent[],
  catalog: Catalog,
  config: EngineConfig,
  asOf: string,
  folded: boolean,
): TrainingProjection {
  const asOfMs = Date.parse(asOf);
  // Has to come before the folding: `performedSets` answers an unreadable time with an empty list,
  // which would look like somebody who never trained.
  if (Number.isNaN(asOfMs) || !isWithinBounds(config)) {
    throw new Error('Invalid training projection context');
  }

  const sets = folded ? events : performedSets(events, asOf);
  const exercises = catalogIndex(catalog, 'last');
  const unknown = new Set([...groupedByExercise(sets).keys()].filter((id) => !exercises.has(id)));
  // `setsSince` searches by halves, so folded sets must come in order of time. A set of exactly
  // seven days ago is still in, as it is in `projectMuscles`.
  const doneThisWeek = setsSince(sets, asOfMs - WEEK_MS).filter(
    ({ exerciseId, completion }) => completion === 'completed' && exercises.has(exerciseId),
  );

  return {
    asOf,
    muscles: projectMuscles(sets, exercises, config, asOf),
    completedSets: new Set(
      doneThisWeek.filter(({ kind }) => kind === 'working').map(({ id, pairedSetId }) => pairedSetId ?? id),
    ).size,
    sideExecutionPeriods: doneThisWeek.length,
    sessions: countSessions(sets, unknown),
    eventCount: sets.length,
    unknownExerciseIds: [...unknown].sort(),
    reasons: [
      token('READINESS_IS_ESTIMATE'),
      ...(unknown.size > 0 ? [token('UNKNOWN_IMPORTED_ACTIVITY')] : []),
    ],
  };
}

/** The fatigue left in each muscle of one side, from sets that are folded. */
export function residualsOfSide(
  side: 'left' | 'right',
  sets: readonly SetEvent[],
  catalog: Catalog,
  config: EngineConfig,
  asOf: string,
): ReadonlyMap<MuscleId, number> {
  // Holds only muscles that some set has reached, whereas a projection has an entry for each one
  // of the catalog.
  const residuals = new Map<MuscleId, number>();
  for (const tiring of tiringSets(sets, catalogIndex(catalog, 'last'), config, Date.parse(asOf))) {
    const fatigue = tiring[side];
    if (!fatigue) continue;
    for (const { muscleId, fatigueCredit } of tiring.exercise.muscles) {
      const residual = fatigueCredit * fatigue.initial * fatigue.share;
      residuals.set(muscleId, (residuals.get(muscleId) ?? 0) + residual);
    }
  }
  return residuals;
}

function projectMuscles(
  sets: readonly SetEvent[],
  exercises: ExerciseIndex,
  config: EngineConfig,
  asOf: string,
): TrainingProjection['muscles'] {
  // Taken from the performed sets themselves, since a late drop may add no volume and still be the
  // last work.
  const muscles = emptySums(lastWorkedTimes(sets, exercises));
  for (const { set, exercise, ageMs, body } of tiringSets(sets, exercises, config, Date.parse(asOf))) {
    // Without a figure for the body a set adds no volume either, as this also skips `addWeek`.
    if (!body) continue;
    for (const { muscleId, fatigueCredit } of exercise.muscles) {
      const sums = muscles.get(muscleId);
      // With a credit of 1, an initial 1.2 and a share of 0.5, a left set adds 1 × 1.2 × 0.5 × 0.5
      // = 0.3, and a two-sided one 0.6.
      if (sums) sums.residual += fatigueCredit * body.initial * body.share * sideShare(set.side);
    }
    if (ageMs <= WEEK_MS) addWeek(muscles, set, exercise);
  }
  // The cast holds because `emptySums` has put in every muscle beforehand.
  return Object.fromEntries(muscles) as Record<MuscleId, MuscleProjection>;
}

function countSessions(sets: readonly SetEvent[], unknownExercises: ReadonlySet<string>): number {
  const sessions = new Set<string>();
  let last: string | undefined;
  for (const { sessionId, completion, exerciseId } of sets) {
    // Sets of one session mostly follow each other, so `last` spares needless additions; the set
    // alone already keeps sessions from counting twice. A session counts as soon as one completed
    // set of a known exercise is in it.
    if (sessionId === last || completion !== 'completed' || unknownExercises.has(exerciseId)) continue;
    sessions.add(sessionId);
    last = sessionId;
  }
  return sessions.size;
}

/** When each muscle was last tired. */
function lastWorkedTimes(sets: readonly SetEvent[], exercises: ExerciseIndex): ReadonlyMap<MuscleId, string> {
  const times = new Map<MuscleId, string>();
  for (const [exerciseId, ofExercise] of groupedByExercise(sets)) {
    const exercise = exercises.get(exerciseId);
    // An exercise always tires the same muscles, so its last set tells all.
    const last = exercise && ofExercise.findLast((set) => (fatigueOf(set, exercise) ?? 0) > 0);
    if (!last) continue;
    const { occurredAtUtc } = last;
    for (const { muscleId, fatigueCredit } of exercise.muscles) {
      const known = times.get(muscleId);
      // Compares moments rather than texts; at the same moment the one found first stays.
      const isLater = !known || Date.parse(known) < Date.parse(occurredAtUtc);
      if (fatigueCredit > 0 && isLater) times.set(muscleId, occurredAtUtc);
    }
  }
  return times;
}

/**
 * 12 and 48 hours still pass, and so does a sensitivity of 0.2, but not one of 0.
 */
const isWithinBounds = ({ halfLifeHours, sensitivity }: EngineConfig): boolean =>
  finite(halfLifeHours) &&
  halfLifeHours >= 12 &&
  halfLifeHours <= 48 &&
  finite(sensitivity) &&
  sensitivity > 0 &&
  sensitivity <= 0.2;

/**
 * Fresh objects for each call, because they are added to in place.
 */
function emptySums(lastWorked: ReadonlyMap<MuscleId, string>): Map<MuscleId, Sums> {
  return new Map(
    MUSCLES.map(({ id }) => [
      id,
      {
        left: 0,
        right: 0,
        total: 0,
        direct: 0,
        indirect: 0,
        adjusted: 0,
        residual: 0,
        reps: 0,
        externalLoadKgReps: 0,
        lastWorkedAtUtc: lastWorked.get(id) ?? null,
      },
    ]),
  );
}

const sideShare = (side: SetEvent['side']): number => (side === 'left' || side === 'right' ? 0.5 : 1);

function addWeek(muscles: ReadonlyMap<MuscleId, Sums>, set: SetEvent, exercise: ExerciseRecord): void {
  const { side } = set;
  // Unfinished work and unusable reps count as 0, so such a set can still add to the exposure sums
  // but not to reps or load.
  const reps = isCompletedWork(set) && finite(set.reps) && set.reps > 0 ? set.reps : 0;
  const loadKg = externalLoadKg(set, exercise);
  for (const exposure of computeExposure(set, exercise)) {
    const sums = muscles.get(exposure.muscleId);
    if (!sums) continue;
    // A left set of ten with 60 kg and a fraction of 0.5 has a credit of 0.25: `left` grows by
    // 0.5, `total` by 0.25, reps by 2.5 and the load by 150.
    const credit = exposure.fractional * sideShare(side);
    // Asks for "not the other side", so that a set without a side passes both tests.
    if (side !== 'right') sums.left += exposure.fractional;
    if (side !== 'left') sums.right += exposure.fractional;
    sums.total += credit;
    sums.adjusted += exposure.adjusted * sideShare(side);
    if (exposure.role === 'direct') sums.direct += credit;
    if (exposure.role === 'indirect') sums.indirect += credit;
    sums.reps += reps * credit;
    sums.externalLoadKgReps += reps * loadKg * credit;
  }
}
