import {
  isRecord,
  type MuscleId,
  onceEach,
  TRAINING_FORMULA_KEYS,
  type TrainingExperience,
  type TrainingFormula,
  type TrainingFormulaKey,
  type TrainingProfile,
  trainingFormulaSchema,
} from '@velmo/contracts';

type Goal = TrainingProfile['goal'];
type Variety = NonNullable<TrainingProfile['varietyPreference']>;
type BirthYear = { readonly birthYear?: TrainingProfile['birthYear'] | undefined };
type FormulaSettings = Pick<TrainingProfile, 'goal' | 'experience'> &
  BirthYear & {
    readonly varietyPreference?: Variety | undefined;
    readonly trainingFormula?: unknown;
    readonly deloadWeek?: TrainingProfile['deloadWeek'] | undefined;
  };

type SavedAsItIs = Omit<
  TrainingFormula,
  'compoundRepMin' | 'compoundRepMax' | 'isolationRepMin' | 'isolationRepMax'
>;

/** Every rule by which workouts are prescribed: the user's own values, and defaults for the rest. */
export type ResolvedTrainingFormula = {
  readonly [Key in keyof SavedAsItIs]-?: NonNullable<SavedAsItIs[Key]>;
} & {
  readonly compoundRepRange: readonly [number, number];
  readonly isolationRepRange: readonly [number, number];
  /** Whether the number of warm-up sets follows the working reps, in place of `warmupSets`. */
  readonly smartWarmupSets: boolean;
  /** Whether the built-in wave of effort applies. */
  readonly defaultWave: boolean;
  /** Only while a lighter week runs. */
  readonly deloadUntilUtc?: string;
  /** The user's own values in effect. */
  readonly customized: readonly TrainingFormulaKey[];
};

/** How much exercises change, and how many weeks a cycle of training lasts. */
export const VARIETY_PRESETS: Readonly<
  Record<Variety, { readonly variety: number; readonly blockWeeks: number }>
> = Object.freeze({
  consistent: Object.freeze({ variety: 0.15, blockWeeks: 8 }),
  balanced: Object.freeze({ variety: 0.5, blockWeeks: 5 }),
  varied: Object.freeze({ variety: 0.85, blockWeeks: 4 }),
});

export const OLDER_ADULT_AGE = 60;

export const HIGH_REP_ISOLATION_RANGE: readonly [number, number] = Object.freeze([12, 20] as const);
export const HIGH_REP_ISOLATION_MUSCLES: readonly MuscleId[] = Object.freeze([
  'deltoid_lateral',
  'deltoid_posterior',
  'calves',
  'abs',
  'obliques',
  'forearms',
  'tibialis',
  'hip_abductors',
] as const);

/** Goals for which effort rises from week to week unless the user decides otherwise. */
const WAVE_GOALS: readonly Goal[] = ['hypertrophy', 'general', 'strength'];

const REP_BOUNDS = [
  ['compoundRepMin', 'compoundRepMax'],
  ['isolationRepMin', 'isolationRepMax'],
] as const;

/** After three weeks without an exercise its strength begins to fade. */
export const RETENTION_DAYS = 21;

/** The formula of a profile. Without `now` no lighter week applies. */
export function resolveTrainingFormula(profile: FormulaSettings, now?: string): ResolvedTrainingFormula {
  const saved = savedFormula(profile.trainingFormula);
  const isBeginner = profile.experience === 'beginner';
  const needsCare = isBeginner || olderAdult(profile, now);
  const preset = VARIETY_PRESETS[profile.varietyPreference ?? 'balanced'];
  const rests = defaultRestSeconds(profile.goal);
  const hasOwnEffort = saved.periodization !== undefined || saved.targetRir !== undefined;

  return {
    compoundRepRange: repRange(saved.compoundRepMin, saved.compoundRepMax, goalRepDefaults(profile.goal)),
    isolationRepRange: repRange(
      saved.isolationRepMin,
      saved.isolationRepMax,
      goalIsolationRepDefaults(profile.goal),
    ),
    setsPerExercise: saved.setsPerExercise ?? (isBeginner ? 2 : 3),
    targetRir: Math.max(leastRepsInReserve(profile, now), saved.targetRir ?? (isBeginner ? 3 : 2)),
    compoundRestSeconds: saved.compoundRestSeconds ?? rests.compound,
    isolationRestSeconds: saved.isolationRestSeconds ?? rests.isolation,
    weeklyVolumeMultiplier: saved.weeklyVolumeMultiplier ?? 1,
    maxExercisesPerSession: saved.maxExercisesPerSession ?? (needsCare ? 8 : 12),
    progressionPace: saved.progressionPace ?? 'standard',
    loadIncrementMultiplier: saved.loadIncrementMultiplier ?? 1,
    deloadAfterMissedSessions: saved.deloadAfterMissedSessions ?? 2,
    deloadFraction: saved.deloadFraction ?? 0.1,
    startingLoadMultiplier: saved.startingLoadMultiplier ?? 1,
    compoundBias: saved.compoundBias ?? 1,
    freeWeightBias: saved.freeWeightBias ?? 0,
    bodyweightBias: saved.bodyweightBias ?? 0,
    variety: saved.variety ?? preset.variety,
    warmupSets: saved.warmupSets ?? 0,
    smartWarmupSets: saved.warmupSets === undefined,
    cardioFinisherMinutes: saved.cardioFinisherMinutes ?? 0,
    periodization: saved.periodization ?? 'none',
    defaultWave: !hasOwnEffort && !needsCare && WAVE_GOALS.includes(profile.goal),
    mesocycleWeeks: saved.mesocycleWeeks ?? preset.blockWeeks,
    recoveryHalfLifeHours: saved.recoveryHalfLifeHours ?? 24,
    autoregulateSets: saved.autoregulateSets ?? true,
    repUndulation: saved.repUndulation ?? !needsCare,
    ...(profile.deloadWeek &&
      deloadWeekActive(profile, now) && { deloadUntilUtc: profile.deloadWeek.endsAtUtc }),
    customized: definedKeys(saved),
  };
}

/** Whole years by the calendar year alone; null when the year of birth isn't known. */
export function profileAge({ birthYear }: BirthYear, now?: string): number | null {
  const year = (now === undefined ? new Date() : new Date(now)).getUTCFullYear();
  const isKnown = birthYear !== undefined && Number.isFinite(birthYear) && birthYear <= year;
  return isKnown ? year - birthYear : null;
}

export function olderAdult(profile: BirthYear, now?: string): boolean {
  const age = profileAge(profile, now);
  return age !== null && age >= OLDER_ADULT_AGE;
}

/** The experience by which weekly volume is set. */
export function volumeTier(
  profile: Pick<TrainingProfile, 'experience'> & BirthYear,
  now?: string,
): TrainingExperience {
  return olderAdult(profile, now) ? 'beginner' : profile.experience;
}

/** The fewest reps in reserve that beginners and older adults are asked for, whatever they chose. */
export function leastRepsInReserve(
  profile: Pick<TrainingProfile, 'experience'> & BirthYear,
  now?: string,
): number {
  return volumeTier(profile, now) === 'beginner' ? 1 : 0;
}

/** What can be trusted of a stored formula; empty when nothing can. */
export const savedFormula = (stored: unknown): TrainingFormula =>
  isRecord(stored) ? trustedFormula(stored) : {};

const trustedFormula = onceEach(
  (stored: Readonly<Record<string, unknown>>): TrainingFormula =>
    trainingFormulaSchema.safeParse(stored).success ? stored : withoutFaults(stored),
);

export function goalRepDefaults(goal: Goal): [number, number] {
  if (goal === 'strength') return [4, 6];
  return goal === 'endurance' ? [12, 20] : [8, 12];
}

export function goalIsolationRepDefaults(goal: Goal): [number, number] {
  return goal === 'hypertrophy' || goal === 'general' ? [10, 15] : goalRepDefaults(goal);
}

/** Whether the profile's lighter week covers `now`. */
export function deloadWeekActive(
  { deloadWeek }: { readonly deloadWeek?: TrainingProfile['deloadWeek'] | undefined },
  now: string | undefined,
): boolean {
  if (!deloadWeek || now === undefined) return false;
  const instant = Date.parse(now);
  return Date.parse(deloadWeek.startsAtUtc) <= instant && instant < Date.parse(deloadWeek.endsAtUtc);
}

/** Share of the last load that is left after days without the exercise, 0.7 to 1. */
export function detrainingFactor(daysSinceLastTrained: number): number {
  if (!Number.isFinite(daysSinceLastTrained) || daysSinceLastTrained <= RETENTION_DAYS) return 1;
  return 1 - Math.min(0.3, (daysSinceLastTrained - RETENTION_DAYS) / 500);
}

/** Keeps each value that is valid by itself; of a reversed rep range neither end. */
function withoutFaults(values: Readonly<Record<string, unknown>>): TrainingFormula {
  const isValid = (key: TrainingFormulaKey) =>
    values[key] !== undefined && trainingFormulaSchema.safeParse({ [key]: values[key] }).success;
  const trusted: TrainingFormula = Object.fromEntries(
    TRAINING_FORMULA_KEYS.filter(isValid).map((key) => [key, values[key]]),
  );
  for (const [minKey, maxKey] of REP_BOUNDS) {
    const { [minKey]: min, [maxKey]: max } = trusted;
    if (min === undefined || max === undefined || min <= max) continue;
    delete trusted[minKey];
    delete trusted[maxKey];
  }
  return trusted;
}

/** A single own bound that crosses the default range takes both ends. */
function repRange(
  min: number | undefined,
  max: number | undefined,
  [usualMin, usualMax]: readonly [number, number],
): readonly [number, number] {
  const range = [min ?? usualMin, max ?? usualMax] as const;
  if (range[0] <= range[1]) return range;
  const own = min ?? range[1];
  return [own, own];
}

function defaultRestSeconds(goal: Goal): { readonly compound: number; readonly isolation: number } {
  if (goal === 'cardio') return { compound: 0, isolation: 0 };
  if (goal === 'stability') return { compound: 45, isolation: 45 };
  return goal === 'strength' ? { compound: 180, isolation: 120 } : { compound: 120, isolation: 90 };
}

const definedKeys = (saved: TrainingFormula): readonly TrainingFormulaKey[] =>
  (Object.keys(saved) as TrainingFormulaKey[]).filter((key) => saved[key] !== undefined);
