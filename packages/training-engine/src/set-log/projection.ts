import type { LoadSemantics, MuscleId, SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { FIRST_ECCENTRIC_FATIGUE, firstEccentricWindow } from '../calisthenics/first-eccentrics';
import { DAY_MS, finite, HOUR_MS } from '../reasons/numbers';
import { type ReasonToken, token } from '../reasons/reason-token';
import { catalogIndex } from '../selection/eligibility';
import { DEFAULT_CONFIG, type EngineConfig } from './engine-config';
import { computeExposure, type MuscleExposure } from './exposure';
import { latestSetEvents, loadToKg } from './set-log';
import { styleFatigueMultiplierStatic } from './style-fatigue';

type Catalog = readonly ExerciseRecord[];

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
type Strength = { readonly atMs: number; readonly kg: number };

const WEEK_MS = 7 * DAY_MS;
const STRENGTH_WINDOW_MS = 90 * DAY_MS;

/** A set and the drops after it count as one harder set. */
const CLUSTER_FATIGUE = 1.25;

const EXTERNAL_LOADS: ReadonlySet<LoadSemantics> = new Set([
  'barTotal',
  'perDumbbell',
  'machineStack',
  'plateLoadedPerSide',
  'addedToBodyweight',
]);
const NO_STRENGTH_LOADS: ReadonlySet<LoadSemantics> = new Set([
  'assistance',
  'bodyweightOnly',
  'band',
  'unknown',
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

  const sets = folded ? events : latestSetEvents(events, asOf);
  const exercises = catalogIndex(catalog, 'last');
  const muscles = emptySums();
  const sessions = new Set<string>();
  const unknown = new Set<string>();
  const clusterHeads = headsOfClusters(sets, exercises);
  const firstEccentrics = firstEccentricSets(sets, exercises);
  const strengthOf = strengthHistory();
  let completedSets = 0;
  let sideExecutionPeriods = 0;

  for (const set of sets) {
    const exercise = exercises.get(set.exerciseId);
    if (!exercise) {
      unknown.add(set.exerciseId);
      continue;
    }
    const occurredMs = Date.parse(set.occurredAtUtc);
    const ageMs = asOfMs - occurredMs;
    const isThisWeek = ageMs <= WEEK_MS;
    if (set.completion === 'completed') {
      sessions.add(set.sessionId);
      if (isThisWeek) sideExecutionPeriods += 1;
      if (isThisWeek && set.kind === 'working') completedSets += 1;
    }

    const strength = strengthOf(set, occurredMs);
    const exposures = computeExposure(set, exercise, config, strength.referenceKg);
    const isClusterTail = set.parentClusterId !== null && clusterHeads.get(clusterKey(set)) !== set;
    if (exposures.length > 0) {
      const countedFatigue = isClusterTail
        ? 0
        : (set.parentClusterId === null ? 1 : CLUSTER_FATIGUE) *
          (firstEccentricWindow(exercise, set.occurredAtUtc, firstEccentrics.get(exercise.id))
            ? FIRST_ECCENTRIC_FATIGUE
            : 1) *
          styleFatigueMultiplierStatic(exercise, set) *
          2 ** (-ageMs / HOUR_MS / config.halfLifeHours);
      const lift = isThisWeek && !isClusterTail ? liftOf(set, exercise) : undefined;
      for (const exposure of exposures) {
        const sums = muscles.get(exposure.muscleId);
        if (!sums) continue;
        if (lift) addWeek(sums, exposure, set.side, lift);
        if (exposure.fatigue > 0) sums.lastWorkedAtUtc = set.occurredAtUtc;
        sums.residual += exposure.fatigue * countedFatigue * sideShare(set.side);
      }
    }
    strength.remember();
  }

  return {
    asOf,
    muscles: Object.fromEntries(muscles) as Record<MuscleId, MuscleProjection>,
    completedSets,
    sideExecutionPeriods,
    sessions: sessions.size,
    eventCount: sets.length,
    unknownExerciseIds: [...unknown].sort(),
    reasons: [
      token('READINESS_IS_ESTIMATE'),
      ...(unknown.size > 0 ? [token('UNKNOWN_IMPORTED_ACTIVITY')] : []),
    ],
  };
}

const isWithinBounds = ({ halfLifeHours, sensitivity }: EngineConfig): boolean =>
  finite(halfLifeHours) &&
  halfLifeHours >= 12 &&
  halfLifeHours <= 48 &&
  finite(sensitivity) &&
  sensitivity > 0 &&
  sensitivity <= 0.2;

function emptySums(): Map<MuscleId, Sums> {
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
        lastWorkedAtUtc: null,
      },
    ]),
  );
}

const clusterKey = ({ sessionId, parentClusterId, side }: SetEvent): string =>
  `${sessionId} ${parentClusterId} ${side}`;

/** Of each drop set the record that stands for it: the working set, or the first record where there is none. */
function headsOfClusters(
  sets: readonly SetEvent[],
  exercises: ReadonlyMap<string, ExerciseRecord>,
): ReadonlyMap<string, SetEvent> {
  const heads = new Map<string, SetEvent>();
  for (const set of sets) {
    if (set.parentClusterId === null || !exercises.has(set.exerciseId)) continue;
    const key = clusterKey(set);
    const head = heads.get(key);
    if (!head || (isCompletedWork(set) && !isCompletedWork(head))) heads.set(key, set);
  }
  return heads;
}

const isCompletedWork = ({ kind, completion }: SetEvent): boolean =>
  kind === 'working' && completion === 'completed';

/** When each lowering-only exercise was first done. The sets come in order of time. */
function firstEccentricSets(
  sets: readonly SetEvent[],
  exercises: ReadonlyMap<string, ExerciseRecord>,
): ReadonlyMap<string, string> {
  const first = new Map<string, string>();
  for (const set of sets) {
    if (!isCompletedWork(set) || first.has(set.exerciseId)) continue;
    if (exercises.get(set.exerciseId)?.calisthenics?.type === 'eccentric') {
      first.set(set.exerciseId, set.occurredAtUtc);
    }
  }
  return first;
}

/** Answers for each set, in order of time, how strong the user was at that very exercise before it. */
function strengthHistory() {
  // Stronger sets drop out the weaker ones before them, so the first entry is always the best.
  const bests = new Map<string, { readonly like: SetEvent; readonly entries: Strength[] }[]>();
  const bestsLike = (set: SetEvent): Strength[] => {
    const ofExercise = bests.get(set.exerciseId) ?? [];
    if (ofExercise.length === 0) bests.set(set.exerciseId, ofExercise);
    const known = ofExercise.find(({ like }) => isSameLift(like, set));
    if (known) return known.entries;
    const entries: Strength[] = [];
    ofExercise.push({ like: set, entries });
    return entries;
  };
  return (set: SetEvent, atMs: number) => {
    const kg = strengthOfSet(set);
    const entries = bestsLike(set);
    while (entries[0] && atMs - entries[0].atMs > STRENGTH_WINDOW_MS) entries.shift();
    return {
      referenceKg: entries[0]?.kg,
      remember: () => {
        if (kg === undefined) return;
        while ((entries.at(-1)?.kg ?? Number.POSITIVE_INFINITY) <= kg) entries.pop();
        entries.push({ atMs, kg });
      },
    };
  };
}

/** Loads of an exercise are compared on the same machine, read the same way, on the same side. */
const isSameLift = (one: SetEvent, other: SetEvent): boolean =>
  one.variantId === other.variantId &&
  one.equipmentInstanceId === other.equipmentInstanceId &&
  one.load.equipmentCalibrationId === other.load.equipmentCalibrationId &&
  one.load.semantics === other.load.semantics &&
  one.side === other.side;

/** The one-repetition maximum that a set speaks for; undefined when it says nothing about strength. */
function strengthOfSet(set: SetEvent): number | undefined {
  const { reps, load } = set;
  if (!isCompletedWork(set) || set.painReported || set.techniqueChange === true) return undefined;
  if (!finite(reps) || reps < 3 || reps > 10 || NO_STRENGTH_LOADS.has(load.semantics)) return undefined;
  const loadKg = recordedKg(set) ?? 0;
  return loadKg > 0 ? loadKg * (1 + reps / 30) : undefined;
}

const recordedKg = ({ load }: SetEvent): number | null => (load.unit === null ? null : loadToKg(load));

type Lift = { readonly reps: number; readonly totalKg: number };

/** Repetitions, and the whole weight that moved in each of them. */
function liftOf(set: SetEvent, exercise: ExerciseRecord): Lift {
  const reps = isCompletedWork(set) && finite(set.reps) && set.reps > 0 ? set.reps : 0;
  const { semantics } = set.load;
  const loadKg = EXTERNAL_LOADS.has(semantics) ? (recordedKg(set) ?? 0) : 0;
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
