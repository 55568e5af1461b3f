import type {
  EquipmentProfile,
  SetEvent,
  StartingLift,
  TrainingExperience,
  TrainingProfile,
} from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { daysPassed } from '../basics/days';
import { round1 } from '../basics/numbers';
import { detrainingFactor, resolveTrainingFormula } from '../profile/formula';
import {
  barEquivalentOf,
  emptyBarKg,
  hasCertainLoads,
  inLoadSteps,
  POUND_STEP_KG,
  plannedLoadStepKg,
  roundPlannedLoadKg,
} from './load-steps';
import { estimateOneRepMax, loadForReps } from './one-rep-max';
import {
  STARTING_LIFT_BOUNDS,
  STARTING_LIFT_RATIOS,
  STARTING_LIFT_RECENCY_DAYS,
  STARTING_LIFT_SLOTS,
  STARTING_LIFT_VARIATIONS,
  type StartingLiftConvention,
  type StartingLiftSlot,
  type StartingLiftVariation,
} from './starting-lift-tables';

/** What is kept of an estimate that rests on the user's word alone. */
export const SELF_REPORT_FACTOR = 0.9;
/** Days after which a reported lift says nothing any more. */
export const STARTING_LIFT_MAX_AGE_DAYS = 180;
/** Logged sessions of the movement that take a reported lift's place. */
export const STARTING_LIFT_RETIRE_SESSIONS = 2;
export const STARTING_LIFT_REFERENCE_BODYWEIGHT_KG = 75;
/** How far a planner may go above a load anchored on a reported lift. */
export const SELF_REPORT_ANCHOR_CAP = 1.75;

const TOLERANCE = 1e-9;
const MOST_REPS = 30;
/** More reps than these say no more about strength. */
const MOST_ESTIMATED_REPS = 12;

/** Exercises whose loads carry over to each other. */
const SAME_MOVEMENTS: readonly (readonly [string, string])[] = [
  ['barbell_deadlift', 'sumo_deadlift'],
  ['lat_pulldown', 'close_grip_pulldown'],
];
/** Numbers that mean something else on the next gym's machine. */
const MACHINE_READ: readonly string[] = ['machineStack', 'plateLoadedPerSide', 'assistance'];

type ReportedSet = Pick<StartingLift, 'exerciseId' | 'loadKg' | 'reps' | 'rir'>;
type DatedSet = ReportedSet &
  Pick<StartingLift, 'recency' | 'recordedAtUtc' | 'unusualConfirmedAtUtc'> &
  Partial<Pick<StartingLift, 'entered'>>;
type Catalog = readonly ExerciseRecord[];

/** A reported lift's one-rep max, step by step from what was reported to what can be relied on. */
export type StartingLiftReference = {
  readonly e1rmKg: number;
  /** After the plausibility cap. */
  readonly cappedKg: number;
  readonly ageDays: number;
  /** After the discounts for self-report and time. */
  readonly adjustedKg: number;
  readonly clamped: boolean;
  readonly unusual: boolean;
};

export type StartingLiftPrescription = StartingLiftReference & {
  /** Null where the exercise takes no load of its own. */
  readonly startKg: number | null;
  readonly reps: number;
  readonly rir: number;
  readonly stepKg: number;
};

export type StartingLiftOptions = {
  readonly profile: TrainingProfile;
  readonly equipment: EquipmentProfile;
  readonly now: string;
  readonly bodyweightKg: number | null;
  readonly catalog?: Catalog | undefined;
  /** The exercise to prescribe, when it isn't the lift's own. */
  readonly exercise?: ExerciseRecord | undefined;
  readonly reps?: number | undefined;
  readonly rir?: number | undefined;
};

/** The slot and way of lifting that an exercise stands for. */
export function startingLiftVariation(
  exerciseId: string,
): { readonly slot: StartingLiftSlot; readonly variation: StartingLiftVariation } | null {
  for (const slot of STARTING_LIFT_SLOTS) {
    const variation = STARTING_LIFT_VARIATIONS[slot].find((row) => row.exerciseId === exerciseId);
    if (variation) return { slot, variation };
  }
  return null;
}

/** The lowest and highest weight that may be entered. */
export const startingLiftBounds = (convention: StartingLiftConvention) => STARTING_LIFT_BOUNDS[convention];

/** What is wrong with a reported lift, or null. */
export function startingLiftInputError({
  exerciseId,
  reps,
  loadKg,
}: Pick<StartingLift, 'exerciseId' | 'reps' | 'loadKg'>): 'variation' | 'reps' | 'load' | null {
  const found = startingLiftVariation(exerciseId);
  if (!found) return 'variation';
  if (!Number.isInteger(reps) || reps < 1 || reps > MOST_REPS) return 'reps';
  const { minKg, maxKg } = startingLiftBounds(found.variation.convention);
  return loadKg >= minKg && loadKg <= maxKg ? null : 'load';
}

/** How far a reported lift can be trusted. */
export function startingLiftConfidence({
  exerciseId,
  recency,
  rir,
}: Pick<StartingLift, 'exerciseId' | 'recency' | 'rir'>): StartingLift['confidence'] {
  const convention = startingLiftVariation(exerciseId)?.variation.convention;
  const isFreeWeight = convention === 'bar' || convention === 'dumbbell' || convention === 'smith';
  return isFreeWeight && recency !== 'older' && rir !== null ? 'medium' : 'low';
}

/** The one-rep max in kg that a reported lift stands for. */
export const startingLiftE1rmKg = ({ loadKg, reps, rir }: Pick<StartingLift, 'loadKg' | 'reps' | 'rir'>) =>
  estimateOneRepMax(loadKg, Math.min(reps, MOST_ESTIMATED_REPS), rir);

/** Days since the reported set was done, as far as the user told. */
export function startingLiftAgeDays(
  { recency, recordedAtUtc }: Pick<StartingLift, 'recency' | 'recordedAtUtc'>,
  now: string,
): number {
  const sinceRecorded = daysPassed(recordedAtUtc, now);
  const elapsed = Number.isFinite(sinceRecorded) ? Math.max(0, sinceRecorded) : 0;
  return STARTING_LIFT_RECENCY_DAYS[recency] + elapsed;
}

/** The greatest plausible one-rep max, read as the lift's own load is; null where none is known. */
export function startingLiftCapKg(
  { exerciseId }: Pick<StartingLift, 'exerciseId'>,
  experience: TrainingExperience,
  bodyweightKg: number | null,
  catalog: Catalog = EXERCISES,
): number | null {
  const found = startingLiftVariation(exerciseId);
  const exercise = firstById(catalog).get(exerciseId);
  const equivalent = exercise && barEquivalentOf(exercise);
  if (!found || found.variation.capScale === null || equivalent === undefined) return null;
  const ratio = STARTING_LIFT_RATIOS[found.slot][experience];
  return (usableBodyweightKg(bodyweightKg) * ratio * found.variation.capScale) / equivalent;
}

/** Whether a reported lift is more than users of this bodyweight and experience lift. */
export function startingLiftUnusual(
  lift: ReportedSet,
  experience: TrainingExperience,
  bodyweightKg: number | null,
  catalog: Catalog = EXERCISES,
): boolean {
  const capKg = startingLiftCapKg(lift, experience, bodyweightKg, catalog);
  return capKg !== null && startingLiftE1rmKg(lift) > capKg + TOLERANCE;
}

export function startingLiftReference(
  lift: DatedSet,
  {
    experience,
    bodyweightKg,
    now,
    catalog = EXERCISES,
  }: {
    readonly experience: TrainingExperience;
    readonly bodyweightKg: number | null;
    readonly now: string;
    readonly catalog?: Catalog | undefined;
  },
): StartingLiftReference {
  const e1rmKg = startingLiftE1rmKg(lift);
  // A number that the user has confirmed is held to what the strongest lift.
  const capExperience = lift.unusualConfirmedAtUtc ? 'advanced' : experience;
  const capKg = startingLiftCapKg(lift, capExperience, bodyweightKg, catalog);
  const cappedKg = capKg === null ? e1rmKg : Math.min(e1rmKg, capKg);
  const ageDays = startingLiftAgeDays(lift, now);
  return {
    e1rmKg,
    cappedKg,
    ageDays,
    adjustedKg: cappedKg * SELF_REPORT_FACTOR * detrainingFactor(ageDays),
    clamped: cappedKg < e1rmKg - TOLERANCE,
    unusual: startingLiftUnusual(lift, experience, bodyweightKg, catalog),
  };
}

/** The reps for which a first load is chosen. */
export function startingLiftRepFloor(goal: TrainingProfile['goal']): number {
  if (goal === 'strength') return 4;
  return goal === 'endurance' ? 12 : 8;
}

/** The first load that a reported lift allows, never heavier than what was reported. */
export function startingLiftPrescription(
  lift: DatedSet,
  options: StartingLiftOptions,
): StartingLiftPrescription {
  const { profile, equipment, now, bodyweightKg, catalog = EXERCISES } = options;
  const { experience } = profile;
  const ownExercise = firstById(catalog).get(lift.exerciseId);
  const exercise = options.exercise ?? ownExercise;
  const reference = startingLiftReference(lift, { experience, bodyweightKg, now, catalog });
  const reps = options.reps ?? startingLiftRepFloor(profile.goal);
  const rir = Math.max(options.rir ?? 0, experience === 'beginner' ? 3 : 2);
  if (!exercise || movesBodyweight(exercise)) return { ...reference, startKg: null, reps, rir, stepKg: 0 };

  const stepKg = plannedLoadStepKg(exercise, equipment);
  if (exercise.loadSemantics === 'assistance') {
    return {
      ...reference,
      startKg: moreAssistanceKg(lift, reference, exercise, equipment),
      reps,
      rir,
      stepKg,
    };
  }
  const scale = loadScale(ownExercise, exercise);
  const { startingLoadMultiplier } = resolveTrainingFormula(profile, now);
  const wishedKg = loadForReps(reference.adjustedKg * scale * startingLoadMultiplier, reps, rir);
  const most = Math.max(Math.min(wishedKg, lift.loadKg * scale), emptyBarKg(exercise, equipment));
  // Rounded to kilograms first, and then to what a gym with pounds has, it would lose up to a fifth.
  const isInPounds = lift.entered?.unit === 'lb' && !hasCertainLoads(exercise, equipment);
  const loadedKg = isInPounds
    ? // An empty bar of 20 kg is one of 45 lb.
      inLoadSteps(most, POUND_STEP_KG, 'nearest')
    : round1(atHandKg(most, ownExercise === exercise ? lift.loadKg : 0, exercise, equipment));
  return { ...reference, startKg: loadedKg || stepKg, reps, rir, stepKg };
}

/** Whether a reported lift tells the load of an exercise at a place. */
export function sameStartingLiftMovement(
  lift: Pick<StartingLift, 'exerciseId' | 'equipmentProfileId'>,
  exercise: Pick<ExerciseRecord, 'id' | 'loadSemantics'>,
  equipmentProfileId: string,
  catalog: Catalog = EXERCISES,
): boolean {
  const ownExercise = firstById(catalog).get(lift.exerciseId);
  if (ownExercise?.loadSemantics !== exercise.loadSemantics) return false;
  const carriesOver =
    ownExercise.id === exercise.id ||
    SAME_MOVEMENTS.some((pair) => pair.includes(ownExercise.id) && pair.includes(exercise.id));
  const isAtPlace = lift.equipmentProfileId === equipmentProfileId;
  return carriesOver && (isAtPlace || !MACHINE_READ.includes(exercise.loadSemantics));
}

/** The reported lifts that logged sets haven't replaced and time hasn't outdated. */
export function activeStartingLifts(
  profile: Pick<TrainingProfile, 'id' | 'startingLifts'>,
  events: readonly SetEvent[],
  now: string,
  catalog: Catalog = EXERCISES,
): StartingLift[] {
  const exercises = firstById(catalog);
  const current = (profile.startingLifts ?? []).filter(
    (lift) =>
      startingLiftInputError(lift) === null &&
      daysPassed(lift.recordedAtUtc, now) <= STARTING_LIFT_MAX_AGE_DAYS &&
      exercises.has(lift.exerciseId),
  );
  if (current.length === 0) return [];
  const sessions = sessionsByMovement(events, profile.id, exercises);
  return current.filter((lift) => {
    const exercise = exercises.get(lift.exerciseId);
    const logged = exercise && sessions.get(movementKey(exercise));
    return (logged?.size ?? 0) < STARTING_LIFT_RETIRE_SESSIONS;
  });
}

const usableBodyweightKg = (bodyweightKg: number | null): number =>
  bodyweightKg !== null && bodyweightKg >= 30 && bodyweightKg <= 350
    ? bodyweightKg
    : STARTING_LIFT_REFERENCE_BODYWEIGHT_KG;

const movesBodyweight = ({ loadSemantics }: ExerciseRecord): boolean =>
  loadSemantics === 'bodyweightOnly' || loadSemantics === 'addedToBodyweight';

/** More help makes the exercise lighter, so here the discounts raise the number. */
function moreAssistanceKg(
  lift: DatedSet,
  { ageDays }: StartingLiftReference,
  exercise: ExerciseRecord,
  equipment: EquipmentProfile,
): number {
  const wishedKg = lift.loadKg * (2 - SELF_REPORT_FACTOR * detrainingFactor(ageDays));
  return Math.max(lift.loadKg, roundPlannedLoadKg(wishedKg, exercise, equipment, 'up'));
}

/**
 * Rounded down, a light load would lose up to a quarter. None is more than what was told of the very same exercise, nor so much
 * above the wished one that its reps would be too many.
 */
function atHandKg(
  wishedKg: number,
  toldKg: number,
  exercise: ExerciseRecord,
  equipment: EquipmentProfile,
): number {
  const downKg = roundPlannedLoadKg(wishedKg, exercise, equipment, 'down');
  const nearestKg = roundPlannedLoadKg(wishedKg, exercise, equipment);
  const isBigStep = nearestKg - downKg > BIG_STEP * wishedKg;
  const mostKg = Math.min(toldKg, (1 + BIG_STEP) * wishedKg);
  return isBigStep && nearestKg <= mostKg + TOLERANCE ? nearestKg : downKg;
}
/** As a share of the load. */
const BIG_STEP = 0.1;

/** Turns a load of one exercise into the other's terms: a bar's total into what each dumbbell weighs. */
function loadScale(from: ExerciseRecord | undefined, to: ExerciseRecord): number {
  const fromEquivalent = from && barEquivalentOf(from);
  const toEquivalent = barEquivalentOf(to);
  return fromEquivalent && toEquivalent ? fromEquivalent / toEquivalent : 1;
}

/** Exercises of one family whose loads are read alike share their history. */
const movementKey = ({ progressionFamily, loadSemantics }: ExerciseRecord): string =>
  `${loadSemantics} ${progressionFamily}`;

/** The sessions in which the user did working sets of each movement. */
function sessionsByMovement(
  events: readonly SetEvent[],
  userId: string,
  exercises: ReadonlyMap<string, ExerciseRecord>,
): ReadonlyMap<string, ReadonlySet<string>> {
  const sessions = new Map<string, Set<string>>();
  for (const event of events) {
    const exercise = exercises.get(event.exerciseId);
    const counts = event.userId === userId && event.kind === 'working' && event.completion === 'completed';
    if (!exercise || !counts || event.deletedAtUtc) continue;
    const key = movementKey(exercise);
    const known = sessions.get(key);
    if (known) known.add(event.sessionId);
    else sessions.set(key, new Set([event.sessionId]));
  }
  return sessions;
}
