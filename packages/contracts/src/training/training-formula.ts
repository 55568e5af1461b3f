import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import { allUnique, closedRecord, integerIn, listOf, numberIn } from '../ground/schema';

/** A trial that gives the focus muscles more weekly work. */
export const trainingTuningSchema = closedRecord({
  focusMuscles: listOf(muscleIdSchema, 0, 20).check(z.refine((muscles) => allUnique(muscles))),
  /** "auto" goes by how the user responds. */
  preferredStimulus: z.enum(['auto', 'volume', 'intensity']),
  /** Weekly sets added for each focus muscle while volume rises. */
  volumeStep: integerIn(1, 2),
  reviewAfterDays: integerIn(28, 56),
});
export type TrainingTuning = z.infer<typeof trainingTuningSchema>;

const formulaRules = {
  compoundRepMin: integerIn(4, 20),
  compoundRepMax: integerIn(4, 20),
  isolationRepMin: integerIn(4, 20),
  isolationRepMax: integerIn(4, 20),
  setsPerExercise: integerIn(1, 5),
  /** Reps in reserve. */
  targetRir: integerIn(0, 4),
  compoundRestSeconds: integerIn(30, 300),
  isolationRestSeconds: integerIn(30, 240),
  weeklyVolumeMultiplier: numberIn(0.5, 1.5),
  maxExercisesPerSession: integerIn(3, 12),
  progressionPace: z.enum(['conservative', 'standard', 'fast']),
  loadIncrementMultiplier: numberIn(0.5, 2),
  deloadAfterMissedSessions: integerIn(1, 3),
  /** How far loads step back after missed sessions. */
  deloadFraction: numberIn(0.05, 0.2),
  startingLoadMultiplier: numberIn(0.7, 1.2),
  compoundBias: numberIn(0, 2),
  /** Free weights above 0, machines below. */
  freeWeightBias: numberIn(-1, 1),
  bodyweightBias: numberIn(-1, 1),
  variety: numberIn(0, 1),
  warmupSets: integerIn(0, 3),
  cardioFinisherMinutes: integerIn(0, 20),
  /** Flat effort, or reps in reserve that fall and rise over the mesocycle. */
  periodization: z.enum(['none', 'rirWave']),
  mesocycleWeeks: integerIn(3, 8),
  /** A model's assumption of how training load decays, not a measured recovery time. */
  recoveryHalfLifeHours: numberIn(16, 36),
  /** Whether the next set follows from the last one. */
  autoregulateSets: z.boolean(),
  /** Whether heavy days and volume days take turns. */
  repUndulation: z.boolean(),
};
type FormulaRules = typeof formulaRules;
export type TrainingFormulaKey = keyof FormulaRules;

export const TRAINING_FORMULA_KEYS = Object.freeze(Object.keys(formulaRules) as TrainingFormulaKey[]);

/** The user's own values for the prescription rules; the engine fills in what is left out. */
export const trainingFormulaSchema = z.partial(closedRecord(formulaRules)).check(
  z.refine((formula) => !isReversed(formula.compoundRepMin, formula.compoundRepMax), {
    error: 'compound rep range is reversed',
    path: ['compoundRepMin'],
  }),
  z.refine((formula) => !isReversed(formula.isolationRepMin, formula.isolationRepMax), {
    error: 'isolation rep range is reversed',
    path: ['isolationRepMin'],
  }),
);
export type TrainingFormula = z.infer<typeof trainingFormulaSchema>;

/** Null leaves a key as it is. */
export const trainingFormulaChangeSchema = closedRecord({
  ...nullable(formulaRules),
  /** Starts from an empty formula before the given keys are applied. */
  resetToDefaults: z.boolean(),
});
export type TrainingFormulaChange = z.infer<typeof trainingFormulaChangeSchema>;

export function emptyTrainingFormulaChange(): TrainingFormulaChange {
  const unchanged = Object.fromEntries(TRAINING_FORMULA_KEYS.map((key) => [key, null]));
  return { ...(unchanged as Record<TrainingFormulaKey, null>), resetToDefaults: false };
}

/**
 * The formula after a change. A rep range that the change reverses is repaired in favour of the end that it
 * gave. Throws with the issues when the outcome isn't a valid formula.
 */
export function mergeTrainingFormula(
  current: TrainingFormula | undefined,
  change: { readonly [Key in keyof TrainingFormulaChange]?: TrainingFormulaChange[Key] | undefined },
): TrainingFormula {
  const merged: Record<string, unknown> = change.resetToDefaults === true ? {} : { ...current };
  for (const key of TRAINING_FORMULA_KEYS) {
    if (isGiven(change[key])) merged[key] = change[key];
  }
  repairRepRange(merged, change, 'compoundRepMin', 'compoundRepMax');
  repairRepRange(merged, change, 'isolationRepMin', 'isolationRepMax');
  return trainingFormulaSchema.parse(merged);
}

function repairRepRange(
  merged: Record<string, unknown>,
  change: { readonly [Key in TrainingFormulaKey]?: unknown },
  minKey: TrainingFormulaKey,
  maxKey: TrainingFormulaKey,
): void {
  const { [minKey]: min, [maxKey]: max } = merged;
  if (!isReversed(min, max)) return;
  const keepsMin = isGiven(change[minKey]);
  const keepsMax = isGiven(change[maxKey]) || !keepsMin;
  merged[minKey] = keepsMax ? max : min;
  merged[maxKey] = keepsMin ? min : max;
}

function isReversed(min: unknown, max: unknown): boolean {
  return typeof min === 'number' && typeof max === 'number' && min > max;
}

function isGiven(value: unknown): boolean {
  return value !== undefined && value !== null;
}

function nullable(rules: FormulaRules) {
  const entries = Object.entries(rules).map(([key, rule]) => [key, z.nullable(rule)]);
  return Object.fromEntries(entries) as { [Key in TrainingFormulaKey]: z.ZodMiniNullable<FormulaRules[Key]> };
}
