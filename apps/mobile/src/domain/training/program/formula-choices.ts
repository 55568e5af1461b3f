import { type TrainingFormula, type TrainingProfile, trainingFormulaSchema } from '@velmo/contracts';
import { type ResolvedTrainingFormula, resolveTrainingFormula, savedFormula } from '@velmo/training-engine';

/** Values for some keys of the formula. A key without a value goes back to its default. */
export type FormulaPatch = {
  readonly [Key in keyof TrainingFormula]?: TrainingFormula[Key] | undefined;
};

type Rests = Pick<ResolvedTrainingFormula, 'compoundRestSeconds' | 'isolationRestSeconds'>;

const REST_STEP = 30;
const SHORTEST_REST = 30;
const LONGEST_REST = { compound: 300, isolation: 240 };

/** The profile with a changed formula; the same one when nothing changes. Throws when the outcome isn't valid. */
export function withFormula(profile: TrainingProfile, patch: FormulaPatch, now: string): TrainingProfile {
  const saved = profile.trainingFormula;
  const keys = Object.keys(patch) as (keyof FormulaPatch)[];
  if (keys.every((key) => saved?.[key] === patch[key])) return profile;
  const entries = Object.entries({ ...saved, ...patch }).filter(([, value]) => value !== undefined);
  return startedAnew(profile, trainingFormulaSchema.parse(Object.fromEntries(entries)), now);
}

export const withDefaultFormula = (profile: TrainingProfile, now: string): TrainingProfile =>
  startedAnew(profile, {}, now);

/** What the saved reps come to, among the ranges that are offered. */
export function repStyle({
  compoundRepMin: min,
  compoundRepMax: max,
}: TrainingFormula): 'auto' | 'heavy' | 'pump' | 'custom' {
  if (min === undefined) return 'auto';
  if (max !== undefined && max <= 8) return 'heavy';
  return min >= 10 ? 'pump' : 'custom';
}

export const REP_STYLES = Object.freeze({
  auto: {
    compoundRepMin: undefined,
    compoundRepMax: undefined,
    isolationRepMin: undefined,
    isolationRepMax: undefined,
  },
  heavy: { compoundRepMin: 5, compoundRepMax: 8, isolationRepMin: 8, isolationRepMax: 12 },
  pump: { compoundRepMin: 10, compoundRepMax: 15, isolationRepMin: 12, isolationRepMax: 20 },
}) satisfies Readonly<Record<string, FormulaPatch>>;

/** How the saved rest compares with what the goal asks for. */
export function restStyle(profile: TrainingProfile, now: string): 'auto' | 'short' | 'long' {
  const { compoundRestSeconds: rest } = savedFormula(profile.trainingFormula);
  if (rest === undefined) return 'auto';
  const usual = resolveTrainingFormula({ ...profile, trainingFormula: {} }, now).compoundRestSeconds;
  return rest < usual ? 'short' : 'long';
}

/** A step less than the present rests. What is as short as can be stays. */
export const shorterRests = ({ compoundRestSeconds, isolationRestSeconds }: Rests): FormulaPatch => ({
  ...(compoundRestSeconds > SHORTEST_REST && { compoundRestSeconds: shorter(compoundRestSeconds) }),
  ...(isolationRestSeconds > SHORTEST_REST && { isolationRestSeconds: shorter(isolationRestSeconds) }),
});

export const longerRests = ({ compoundRestSeconds, isolationRestSeconds }: Rests): FormulaPatch => ({
  compoundRestSeconds: Math.min(LONGEST_REST.compound, compoundRestSeconds + REST_STEP),
  isolationRestSeconds: Math.min(LONGEST_REST.isolation, isolationRestSeconds + REST_STEP),
});

/** Whether effort rises from week to week until a lighter one: by the user's choice or by default. */
export const hasDeloadWeeks = ({ periodization, defaultWave }: ResolvedTrainingFormula): boolean =>
  periodization === 'rirWave' || defaultWave;

const shorter = (seconds: number): number => Math.max(SHORTEST_REST, seconds - REST_STEP);

const startedAnew = (
  profile: TrainingProfile,
  trainingFormula: TrainingFormula,
  now: string,
): TrainingProfile => ({
  ...profile,
  trainingFormula,
  trainingFormulaStartedAtUtc: now,
});
