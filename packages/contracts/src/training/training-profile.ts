import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import { adaptiveLimitsSchema, careModeSchema } from '../body/care';
import { closedRecord, dateTime, integerIn, listOf, localDay, numberIn, text } from '../ground/schema';
import { MAX_PROGRAM_ADJUSTMENTS, programAdjustmentSchema } from './program-adjustments';
import { trainingFormulaSchema, trainingTuningSchema } from './training-formula';
import {
  calisthenicsSettingsSchema,
  crossfitSettingsSchema,
  hybridCalisthenicsSettingsSchema,
  powerliftingSettingsSchema,
  trainingGoalSchema,
  trainingStyleSchema,
} from './training-styles';

/** How the week is divided: "auto" leaves it to the engine, "custom" takes the user's own slots. */
export const trainingSplitSchema = z.enum([
  'auto',
  'full_body',
  'upper_lower',
  'ppl',
  'ppl_upper_lower',
  'chest_back_arms',
  'bro',
  'anterior_posterior',
  'minimalist',
  'custom',
]);
export type TrainingSplit = z.infer<typeof trainingSplitSchema>;

export const trainingExperienceSchema = z.enum(['beginner', 'intermediate', 'advanced']);
export type TrainingExperience = z.infer<typeof trainingExperienceSchema>;

const id = text(1, 200);

const zeroOr = (min: number, max: number) =>
  z.int().check(
    z.refine((minutes) => minutes === 0 || (minutes >= min && minutes <= max), {
      error: `0 or ${min}–${max}`,
    }),
  );

/** The extras around lifting. A block is part of a lifting session; a session has a day or time of its own. */
/** A program of running beside the lifting: what matters more in it, and since when. */
const runningProgramSchema = closedRecord({
  focus: z.enum(['run', 'balanced', 'strength']),
  startedAtUtc: dateTime(),
});

export const trainingMixSchema = closedRecord({
  warmupMinutes: zeroOr(3, 8),
  cooldownMinutes: zeroOr(3, 8),
  cardioDaysPerWeek: integerIn(0, 4),
  cardioStyle: z.enum(['zone2', 'intervals']),
  cardioSessionMinutes: integerIn(10, 60),
  mobilityBlockMinutes: zeroOr(3, 8),
  mobilitySessionsPerWeek: integerIn(0, 3),
  mobilitySessionMinutes: integerIn(10, 20),
  stretchSessionsPerWeek: z._default(integerIn(0, 3), 0),
  stretchSessionMinutes: z._default(integerIn(10, 20), 15),
  functionalBlockMinutes: z._default(zeroOr(8, 15), 0),
  functionalSessionsPerWeek: z._default(integerIn(0, 3), 0),
  functionalSessionMinutes: z._default(integerIn(15, 30), 20),
  /** The weekly goals, which other activity counts toward too. */
  weeklyCardioMinutes: integerIn(0, 600),
  weeklyMobilitySessions: integerIn(0, 7),
  nudges: z.boolean(),
  /** Whether the extras fit inside the session's length, with a little less lifting, or come on top. */
  extrasInsideDuration: z.optional(z.boolean()),
  /** With it, the days of cardio are runs. */
  running: z.optional(runningProgramSchema),
});
export type TrainingMix = z.infer<typeof trainingMixSchema>;

/** A lift that the user reports, from which first loads are derived. */
export const startingLiftSchema = closedRecord({
  id,
  slot: z.enum(['bench', 'squat', 'deadlift', 'pulldown']),
  exerciseId: id,
  loadKg: numberIn(0, 400),
  /** The load as the user typed it. */
  entered: closedRecord({ value: numberIn(0, 900), unit: z.enum(['kg', 'lb']) }),
  reps: integerIn(1, 30),
  /** Reps in reserve. */
  rir: z.nullable(integerIn(0, 5)),
  /** Within two weeks, within two months, or longer ago. */
  recency: z.enum(['2w', '2m', 'older']),
  equipmentProfileId: id,
  source: z.enum(['onboarding_self_report', 'settings_self_report']),
  confidence: z.enum(['medium', 'low']),
  recordedAtUtc: dateTime(),
  /** When the user confirmed a load that looked unusual. */
  unusualConfirmedAtUtc: z.optional(dateTime()),
});
export type StartingLift = z.infer<typeof startingLiftSchema>;

const muscleWeights = z.partialRecord(muscleIdSchema, numberIn(0, 100));
const muscles = listOf(muscleIdSchema, 0, 30);

export const MAX_REST_DAYS = 60;
export const MAX_MAKE_UP_DAYS = 7;
export const MAX_EXCLUDED_EXERCISES = 1000;
export const MAX_PAINFUL_EXERCISES = 50;
export const MAX_WEEK_STARTS = 20;

/** The user's training settings. Only the keys declared here ever leave the device. */
export const trainingProfileSnapshotSchema = closedRecord({
  id,
  /** The app raises it by one whenever it saves a change of the profile: no setting has to. */
  preferenceVersion: z.int().check(z.gte(1)),
  adult: z.boolean(),
  goal: trainingGoalSchema,
  experience: trainingExperienceSchema,
  split: trainingSplitSchema,
  daysPerWeek: integerIn(1, 7),
  durationMinutes: integerIn(15, 120),
  timezone: id,
  equipmentProfileId: id,
  musclePriority: muscleWeights,
  /** Working sets a week. */
  weeklyTargets: muscleWeights,
  excludedExerciseIds: listOf(id, 0, MAX_EXCLUDED_EXERCISES),
  /** Those of the excluded ones that hurt, with the time: forms that strain the body as much stay out with them at first. */
  painfulExercises: z.optional(
    listOf(closedRecord({ exerciseId: id, atUtc: dateTime() }), 0, MAX_PAINFUL_EXERCISES),
  ),
  /** Movement patterns to avoid. */
  restrictedPatterns: listOf(id, 0, 100),
  restrictedMuscles: muscles,
  favoriteExerciseIds: listOf(id, 0, 1000),
  lockedExerciseIds: z.optional(listOf(id, 0, 200)),
  varietyPreference: z.optional(z.enum(['consistent', 'balanced', 'varied'])),
  tempoPreference: z.optional(z.enum(['off', 'standard', 'slow'])),
  deloadWeek: z.optional(
    closedRecord({
      startsAtUtc: dateTime(),
      endsAtUtc: dateTime(),
      source: z.enum(['user', 'coach_local', 'coach_ai']),
    }),
  ),
  blockPlanStartedAtUtc: z.optional(dateTime()),
  /** Prefers one-sided exercises. */
  preferUnilateral: z.boolean(),
  customSlots: z.optional(listOf(closedRecord({ id, muscles }), 0, 30)),
  /** 0 is Sunday. */
  scheduledWeekdays: listOf(integerIn(0, 6), 0, 7),
  /** From these days on weeks begin on their weekday; before the first they begin on Monday. */
  weekStarts: z.optional(listOf(localDay(), 0, MAX_WEEK_STARTS)),
  /** Extra days that replace missed ones. */
  makeUpDays: z.optional(listOf(localDay(), 0, MAX_MAKE_UP_DAYS)),
  /** Those of them to which a workout moved from a day off. */
  movedDays: z.optional(listOf(localDay(), 0, MAX_MAKE_UP_DAYS)),
  /** Days off that the user asked for, being ill perhaps: nothing was to be done on them. */
  restDays: z.optional(listOf(localDay(), 0, MAX_REST_DAYS)),
  minimumRestHours: numberIn(0, 168),
  approvedSpecialPopulation: z.boolean(),
  birthYear: z.optional(integerIn(1900, 2100)),
  trainingTuning: z.optional(trainingTuningSchema),
  trainingTuningStartedAtUtc: z.optional(dateTime()),
  trainingFormula: z.optional(trainingFormulaSchema),
  trainingFormulaStartedAtUtc: z.optional(dateTime()),
  programAdjustments: z.optional(listOf(programAdjustmentSchema, 0, MAX_PROGRAM_ADJUSTMENTS)),
  trainingMix: z.optional(trainingMixSchema),
  careMode: z.optional(careModeSchema),
  adaptiveLimits: z.optional(adaptiveLimitsSchema),
  calisthenics: z.optional(calisthenicsSettingsSchema),
  style: z.optional(trainingStyleSchema),
  hybridCalisthenics: z.optional(hybridCalisthenicsSettingsSchema),
  crossfit: z.optional(crossfitSettingsSchema),
  powerlifting: z.optional(powerliftingSettingsSchema),
  startingLifts: z.optional(listOf(startingLiftSchema, 0, 4)),
});
export type TrainingProfile = z.infer<typeof trainingProfileSnapshotSchema>;
