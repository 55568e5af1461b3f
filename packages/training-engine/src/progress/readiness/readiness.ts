import type { MuscleId, PlanBundleFeedback, SetEvent, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, MUSCLES } from '@velmo/exercise-catalog';
import { firstById } from '../../basics/catalog-index';
import { clamp, finite, HOUR_MS } from '../../basics/numbers';
import { type ReasonToken, token } from '../../basics/reason-token';
import { resolveTrainingFormula } from '../../profile/formula';
import { DEFAULT_CONFIG, type EngineConfig } from '../../set-log/engine-config';
import { fatigueOf } from '../../set-log/exposure';
import { performedSets } from '../../set-log/performed-sets';
import { projectHistory, residualsOfSide, type TrainingProjection } from '../../set-log/projection';
import { groupedByExercise } from '../../set-log/sets-by-exercise';

export type ReadinessBand = 'likelyReady' | 'somewhatTaxed' | 'preferLighter' | 'unknown';

/** An estimate of how recovered a muscle is. Scores go from 0 to 100; null where nothing was trained. */
export type MuscleReadiness = {
  readonly muscleId: MuscleId;
  readonly score: number | null;
  readonly residual: number;
  readonly leftScore: number | null;
  readonly rightScore: number | null;
  readonly band: ReadinessBand;
  readonly confidence: 'high' | 'medium' | 'low';
  readonly reasons: readonly ReasonToken[];
};

export type Readiness = Readonly<Record<MuscleId, MuscleReadiness>>;

export type ReadinessInput = {
  readonly events: readonly SetEvent[];
  readonly now: string;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
  readonly config?: EngineConfig | undefined;
  /** The estimate before this one, so that a muscle near a border doesn't change its band back and forth. */
  readonly previous?: Readonly<Partial<Record<MuscleId, Pick<MuscleReadiness, 'band'>>>> | undefined;
  readonly feedback?: Partial<Pick<PlanBundleFeedback, 'soreness' | 'painMuscles'>> | undefined;
};

/** The muscles among which the most recovered ones are looked for; of equals the first counts. */
export const RECOVERY_RANKED_MUSCLES: readonly MuscleId[] = Object.freeze([
  'chest',
  'deltoid_anterior',
  'deltoid_lateral',
  'triceps',
  'lats',
  'upper_back',
  'deltoid_posterior',
  'biceps',
  'quadriceps',
  'hamstrings',
  'glutes',
  'calves',
  'abs',
] as const);

/** From here on soreness changes what is trained. */
const SORE = 2;

/** Two sets; after these a muscle isn't ready again before a night's sleep, however many more it could have done. */
const WORKED = 1.5;
const SAME_DAY_MS = 16 * HOUR_MS;
const MOST_ON_SAME_DAY = 69;
/** Who is new to it feels even a few sets until the day after. */
const FELT = 1.2;
const FELT_MS = 36 * HOUR_MS;

const SECONDS_PER_MUSCLE = 1080;

export const estimateReadiness = (input: ReadinessInput): Readiness => readinessWith(input);

/** As `estimateReadiness`, for callers that hold the projection of the same log, or the folded log, already. */
export function readinessWith(
  input: ReadinessInput,
  knownProjection?: TrainingProjection,
  folded = false,
): Readiness {
  const { events, now, catalog = EXERCISES, config = DEFAULT_CONFIG, feedback } = input;
  const sets = folded ? events : performedSets(events, now);
  const projection = knownProjection ?? projectHistory(sets, catalog, config, now, true);
  const left = residualsOfSide('left', sets, catalog, config, now);
  const right = residualsOfSide('right', sets, catalog, config, now);
  const worked = workedMuscles(sets, catalog);
  const confidence = confidenceIn(projection.sessions);

  const readinessOf = (muscleId: MuscleId): MuscleReadiness => {
    const { residual, lastWorkedAtUtc } = projection.muscles[muscleId];
    const [felt, restMs] = confidence === 'low' ? [FELT, FELT_MS] : [WORKED, SAME_DAY_MS];
    const hasJustWorked =
      residual >= felt && lastWorkedAtUtc !== null && Date.parse(now) - Date.parse(lastWorkedAtUtc) < restMs;
    const most = hasJustWorked ? MOST_ON_SAME_DAY : 100;
    const score = (left: number) => clamp(100 * Math.exp(-config.sensitivity * left), 0, most);
    const isWorked = worked.left.has(muscleId) || worked.right.has(muscleId);
    const muscleScore = isWorked ? score(residual) : null;
    const soreness = feedback?.soreness?.[muscleId] ?? 0;
    const isPainful = feedback?.painMuscles?.includes(muscleId) ?? false;
    const isSpared = soreness >= SORE || isPainful;
    return {
      muscleId,
      score: muscleScore,
      residual,
      leftScore: worked.left.has(muscleId) ? score(left.get(muscleId) ?? 0) : null,
      rightScore: worked.right.has(muscleId) ? score(right.get(muscleId) ?? 0) : null,
      band: isSpared ? 'preferLighter' : bandOf(muscleScore, input.previous?.[muscleId]?.band),
      confidence: isWorked ? confidence : 'low',
      reasons: [
        token('READINESS_IS_ESTIMATE'),
        ...(soreness > 0 ? [token('USER_REPORTED_SORENESS')] : []),
        ...(isPainful ? [token('PAIN_MOVEMENT_EXCLUDED')] : []),
      ],
    };
  };
  return Object.fromEntries(MUSCLES.map(({ id }) => [id, readinessOf(id)])) as Readiness;
}

/** The usual configuration, with the recovery time that the user's formula asks for. */
export function readinessConfig(profile: TrainingProfile, now: string): EngineConfig {
  const halfLifeHours = resolveTrainingFormula(profile, now).recoveryHalfLifeHours;
  return halfLifeHours === DEFAULT_CONFIG.halfLifeHours
    ? DEFAULT_CONFIG
    : { ...DEFAULT_CONFIG, halfLifeHours };
}

/** The muscles that a workout can aim at, most recovered first. */
export function rankRecoveredMuscles(
  input: Pick<ReadinessInput, 'events' | 'now' | 'catalog' | 'feedback'>,
): MuscleId[] {
  const { events, now, catalog = EXERCISES, feedback } = input;
  const sets = performedSets(events, now);
  const projection = projectHistory(sets, catalog, DEFAULT_CONFIG, now, true);
  const readiness = readinessWith({ events: sets, now, catalog, feedback }, projection, true);
  const ranks = RECOVERY_RANKED_MUSCLES.map((muscleId) => {
    const { lastWorkedAtUtc } = projection.muscles[muscleId];
    const isSore = (feedback?.soreness?.[muscleId] ?? 0) >= SORE;
    return {
      muscleId,
      isSpared: isSore || (feedback?.painMuscles?.includes(muscleId) ?? false),
      score: Math.round(readiness[muscleId].score ?? 100),
      lastWorkedMs: lastWorkedAtUtc === null ? 0 : Date.parse(lastWorkedAtUtc),
    };
  });
  return ranks
    .sort(
      (a, b) =>
        Number(a.isSpared) - Number(b.isSpared) || b.score - a.score || a.lastWorkedMs - b.lastWorkedMs,
    )
    .map(({ muscleId }) => muscleId);
}

/** How many muscles a workout of so many minutes aims at. */
export function targetMuscleCount(minutes: number | undefined): number {
  return finite(minutes) ? clamp(Math.ceil((minutes * 60) / SECONDS_PER_MUSCLE), 1, 6) : 3;
}

export type SorenessPolicy = {
  readonly level: 0 | 2 | 3;
  /** Weight of the muscle's exercises when plans choose, 0 to 1. */
  readonly preference: number;
  /** The most sets of a workout. */
  readonly exposureCap: number;
  readonly minimumRir: number;
};

const SORENESS_POLICIES = {
  3: Object.freeze({ level: 3, preference: 0.25, exposureCap: 1, minimumRir: 5 }),
  2: Object.freeze({ level: 2, preference: 0.5, exposureCap: 3, minimumRir: 4 }),
  0: Object.freeze({ level: 0, preference: 1, exposureCap: Number.POSITIVE_INFINITY, minimumRir: 0 }),
} as const;

/** How plans treat a muscle that is sore to this level. */
export const sorenessPolicy = (level: number | undefined): SorenessPolicy =>
  SORENESS_POLICIES[level === 3 || level === 2 ? level : 0];

/**
 * Muscles that the log knows, by side. Gentle exercises tire none, but beside lifts they stand for a muscle that nothing
 * else trains, such as the rear shoulder of who has no kit: that one is fresh, not unknown.
 */
function workedMuscles(
  sets: readonly SetEvent[],
  catalog: readonly ExerciseRecord[],
): Readonly<Record<'left' | 'right', ReadonlySet<MuscleId>>> {
  const exercises = firstById(catalog);
  const worked = { left: new Set<MuscleId>(), right: new Set<MuscleId>() };
  const gentle: MuscleId[] = [];
  for (const [exerciseId, ofExercise] of groupedByExercise(sets)) {
    const exercise = exercises.get(exerciseId);
    if (!exercise) continue;
    if (exercise.modality === 'rehab' && ofExercise.some(({ completion }) => completion === 'completed')) {
      gentle.push(...exercise.muscles.map(({ muscleId }) => muscleId));
    }
    const tired = exercise.muscles.filter(({ fatigueCredit }) => fatigueCredit > 0);
    // An exercise always tires the same muscles, so one set for each side tells all.
    for (const [side, other] of OTHER_SIDES) {
      const isWorked = ofExercise.some((set) => set.side !== other && (fatigueOf(set, exercise) ?? 0) > 0);
      if (isWorked) for (const { muscleId } of tired) worked[side].add(muscleId);
    }
  }
  if (worked.left.size + worked.right.size === 0) return worked;
  for (const muscleId of gentle) {
    worked.left.add(muscleId);
    worked.right.add(muscleId);
  }
  return worked;
}

const OTHER_SIDES = [
  ['left', 'right'],
  ['right', 'left'],
] as const;

function confidenceIn(sessions: number): MuscleReadiness['confidence'] {
  if (sessions >= 8) return 'high';
  return sessions >= 3 ? 'medium' : 'low';
}

function bandOf(score: number | null, previous: ReadinessBand | undefined): ReadinessBand {
  if (score === null) return 'unknown';
  if (previous === 'likelyReady' && score >= 70) return previous;
  if (previous === 'somewhatTaxed' && score >= 45 && score < 80) return previous;
  if (score >= 75) return 'likelyReady';
  return score >= 50 ? 'somewhatTaxed' : 'preferLighter';
}
