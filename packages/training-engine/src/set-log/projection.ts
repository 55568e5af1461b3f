import type { LoadSemantics, MuscleId, SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { catalogIndex } from '../basics/catalog-index';
import { DAY_MS, finite, HOUR_MS } from '../basics/numbers';
import { type ReasonToken, token } from '../basics/reason-token';
import { DEFAULT_CONFIG, type EngineConfig } from './engine-config';
import { computeExposure, type MuscleExposure, recordedKg } from './exposure';
import { FIRST_ECCENTRIC_FATIGUE, firstEccentricWindow } from './first-eccentrics';
import { performedSets, setsSince } from './performed-sets';
import { isCompletedWork, STRENGTH_WINDOW_MS, strengthHistory } from './strength-history';
import { styleFatigueMultiplierStatic } from './style-fatigue';

type Catalog = readonly ExerciseRecord[];
type Exercises = ReadonlyMap<string, ExerciseRecord>;

/** A muscle's last seven days, and the fatigue that is left in it. One-sided sets count half. */
export type MuscleProjection = {
  /** Working sets that reached each side. */
  readonly left: number;
  readonly right: number;
  readonly total: number;
  readonly direct: number;
  readonly indirect: number;
  /** `total`, less for sets that were far from failure. */
  readonly adjusted: number;
  /** Fatigue of the whole log as it has faded by now. */
  readonly residual: number;
  readonly reps: number;
  readonly externalLoadKgReps: number;
  readonly lastWorkedAtUtc: string | null;
};

export type TrainingProjection = {
  readonly asOf: string;
  readonly muscles: Readonly<Record<MuscleId, MuscleProjection>>;
  /** In the last seven days. */
  readonly completedSets: number;
  /** Completed records of any kind in the last seven days: a left and a right one are two. */
  readonly sideExecutionPeriods: number;
  /** In the whole log, as are those below. */
  readonly sessions: number;
  readonly eventCount: number;
  readonly unknownExerciseIds: readonly string[];
  readonly reasons: readonly ReasonToken[];
};

type Sums = { -readonly [Key in keyof MuscleProjection]: MuscleProjection[Key] };

const WEEK_MS = 7 * DAY_MS;

/** After so many half-lives less than 10^-30 of a set's fatigue is left, which no score can show. */
const FADED_HALF_LIVES = 100;

/** A set and the drops after it count as one harder set. */
const CLUSTER_FATIGUE = 1.25;

const EXTERNAL_LOADS: ReadonlySet<LoadSemantics> = new Set([
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
  'addedToBodyweight',
]);

/** The volume of the last seven days and the fatigue left, for each muscle, from the raw set log. */
export function projectTraining(
  events: readonly SetEvent[],
  catalog: Catalog = EXERCISES,
  config: EngineConfig = DEFAULT_CONFIG,
  asOf: string,
): TrainingProjection {
  return projectHistory(events, catalog, config, asOf, false);
}

/** As `projectTraining`; with `folded` the events are already what `latestSetEvents` gives. */
export function projectHistory(
  events: readonly SetEvent[],
  catalog: Catalog,
  config: EngineConfig,
  asOf: string,
  folded: boolean,
): TrainingProjection {
  const asOfMs = Date.parse(asOf);
  if (Number.isNaN(asOfMs) || !isWithinBounds(config)) {
    throw new Error('Invalid training projection context');
  }

  const sets = folded ? events : performedSets(events, asOf);
  const exercises = catalogIndex(catalog, 'last');
  const sessions = new Set<string>();
  const unknown = new Set<string>();
  for (const { exerciseId, completion, sessionId } of sets) {
    if (!exercises.has(exerciseId)) unknown.add(exerciseId);
    else if (completion === 'completed') sessions.add(sessionId);
  }
  const doneThisWeek = setsSince(sets, asOfMs - WEEK_MS).filter(
    ({ exerciseId, completion }) => completion === 'completed' && exercises.has(exerciseId),
  );

  return {
    asOf,
    muscles: projectMuscles(sets, catalog, config, asOf),
    completedSets: doneThisWeek.filter(({ kind }) => kind === 'working').length,
    sideExecutionPeriods: doneThisWeek.length,
    sessions: sessions.size,
    eventCount: sets.length,
    unknownExerciseIds: [...unknown].sort(),
    reasons: [
      token('READINESS_IS_ESTIMATE'),
      ...(unknown.size > 0 ? [token('UNKNOWN_IMPORTED_ACTIVITY')] : []),
    ],
  };
}

/** What `projectHistory` tells of the muscles, from sets that are folded. */
export function projectMuscles(
  sets: readonly SetEvent[],
  catalog: Catalog,
  config: EngineConfig,
  asOf: string,
): TrainingProjection['muscles'] {
  const asOfMs = Date.parse(asOf);
  const exercises = catalogIndex(catalog, 'last');
  const muscles = emptySums(lastWorkedTimes(sets, exercises));
  const firstEccentrics = firstEccentricSets(sets, exercises);
  const halfLifeMs = config.halfLifeHours * HOUR_MS;
  // How strong the user was when the oldest of the sets that still tire was done counts too.
  const recent = setsSince(sets, asOfMs - FADED_HALF_LIVES * halfLifeMs - STRENGTH_WINDOW_MS);
  const clusterHeads = headsOfClusters(sets, exercises);
  const strengthOf = strengthHistory();

  for (const set of recent) {
    const exercise = exercises.get(set.exerciseId);
    if (!exercise) continue;
    const occurredMs = Date.parse(set.occurredAtUtc);
    const ageMs = asOfMs - occurredMs;
    const strength = strengthOf(set, occurredMs);
    const exposures = computeExposure(set, exercise, config, strength.referenceKg);
    strength.remember();
    const isClusterTail = set.parentClusterId !== null && clusterHeads.get(clusterKey(set)) !== set;
    if (isClusterTail || exposures.length === 0) continue;

    const fatigueLeft =
      (set.parentClusterId === null ? 1 : CLUSTER_FATIGUE) *
      (firstEccentricWindow(exercise, set.occurredAtUtc, firstEccentrics.get(exercise.id))
        ? FIRST_ECCENTRIC_FATIGUE
        : 1) *
      styleFatigueMultiplierStatic(exercise, set) *
      2 ** (-ageMs / halfLifeMs);
    const lift = ageMs <= WEEK_MS ? liftOf(set, exercise) : undefined;
    for (const exposure of exposures) {
      const sums = muscles.get(exposure.muscleId);
      if (!sums) continue;
      if (lift) addWeek(sums, exposure, set.side, lift);
      sums.residual += exposure.fatigue * fatigueLeft * sideShare(set.side);
    }
  }
  return Object.fromEntries(muscles) as Record<MuscleId, MuscleProjection>;
}

/** When each muscle was last tired. The sets come in order of time. */
function lastWorkedTimes(sets: readonly SetEvent[], exercises: Exercises): ReadonlyMap<MuscleId, string> {
  const times = new Map<MuscleId, string>();
  // An exercise always tires the same muscles, so its last set tells all.
  const told = new Set<string>();
  for (let index = sets.length - 1; index >= 0; index--) {
    const set = sets[index];
    const exercise = set && !told.has(set.exerciseId) && exercises.get(set.exerciseId);
    if (!exercise) continue;
    for (const { muscleId, fatigue } of computeExposure(set, exercise)) {
      if (fatigue <= 0) continue;
      told.add(set.exerciseId);
      if (!times.has(muscleId)) times.set(muscleId, set.occurredAtUtc);
    }
  }
  return times;
}

const isWithinBounds = ({ halfLifeHours, sensitivity }: EngineConfig): boolean =>
  finite(halfLifeHours) &&
  halfLifeHours >= 12 &&
  halfLifeHours <= 48 &&
  finite(sensitivity) &&
  sensitivity > 0 &&
  sensitivity <= 0.2;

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

const clusterKey = ({ sessionId, parentClusterId, side }: SetEvent): string =>
  `${sessionId} ${parentClusterId} ${side}`;

/** Of each drop set the record that stands for it: the working set, or the first record where there is none. */
function headsOfClusters(sets: readonly SetEvent[], exercises: Exercises): ReadonlyMap<string, SetEvent> {
  const heads = new Map<string, SetEvent>();
  for (const set of sets) {
    if (set.parentClusterId === null || !exercises.has(set.exerciseId)) continue;
    const key = clusterKey(set);
    const head = heads.get(key);
    if (!head || (isCompletedWork(set) && !isCompletedWork(head))) heads.set(key, set);
  }
  return heads;
}

/** When each lowering-only exercise was first done. The sets come in order of time. */
function firstEccentricSets(sets: readonly SetEvent[], exercises: Exercises): ReadonlyMap<string, string> {
  const first = new Map<string, string>();
  for (const set of sets) {
    if (!isCompletedWork(set) || first.has(set.exerciseId)) continue;
    if (exercises.get(set.exerciseId)?.calisthenics?.type === 'eccentric') {
      first.set(set.exerciseId, set.occurredAtUtc);
    }
  }
  return first;
}

type Lift = { readonly reps: number; readonly totalKg: number };

/** Repetitions, and the whole weight that moved in each of them. */
function liftOf(set: SetEvent, exercise: ExerciseRecord): Lift {
  const reps = isCompletedWork(set) && finite(set.reps) && set.reps > 0 ? set.reps : 0;
  const { semantics } = set.load;
  const loadKg = EXTERNAL_LOADS.has(semantics) ? (recordedKg(set.load) ?? 0) : 0;
  const isPair = semantics === 'perDumbbell' && set.side === 'bilateral' && !exercise.oneImplement;
  return { reps, totalKg: loadKg * (isPair || semantics === 'plateLoadedPerSide' ? 2 : 1) };
}

const sideShare = (side: SetEvent['side']): number => (side === 'left' || side === 'right' ? 0.5 : 1);

function addWeek(sums: Sums, exposure: MuscleExposure, side: SetEvent['side'], lift: Lift): void {
  const credit = exposure.fractional * sideShare(side);
  if (side !== 'right') sums.left += exposure.fractional;
  if (side !== 'left') sums.right += exposure.fractional;
  sums.total += credit;
  sums.adjusted += exposure.adjusted * sideShare(side);
  if (exposure.role === 'direct') sums.direct += credit;
  if (exposure.role === 'indirect') sums.indirect += credit;
  sums.reps += lift.reps * credit;
  sums.externalLoadKgReps += lift.reps * lift.totalKg * credit;
}
