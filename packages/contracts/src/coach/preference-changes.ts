import * as z from 'zod/mini';
import { trainingPreferenceSchema } from '../account/sync';
import { muscleIdSchema, painRegionSchema } from '../body/body';
import { closedRecord, integerIn, listOf, localDay, numberIn, text } from '../ground/schema';
import { endProgramAdjustmentsSchema, programAdjustmentDraftSchema } from '../training/program-adjustments';
import { trainingFormulaChangeSchema, trainingTuningSchema } from '../training/training-formula';
import { MAX_REST_DAYS } from '../training/training-profile';
import { calisthenicsChangeSchema, trainingStyleSchema } from '../training/training-styles';

const { shape: preferences } = trainingPreferenceSchema;

const changeOf = <const F extends string, V extends z.ZodMiniType>(field: F, value: V) =>
  closedRecord({ field: z.literal(field), value });

/** One change of a training preference that the coach proposes. */
export const preferenceChangeSchema = z.discriminatedUnion('field', [
  changeOf('trainingTuning', trainingTuningSchema),
  changeOf('trainingFormula', trainingFormulaChangeSchema),
  changeOf('programAdjustment', programAdjustmentDraftSchema),
  changeOf('endProgramAdjustments', endProgramAdjustmentsSchema),
  changeOf('calisthenics', calisthenicsChangeSchema),
  changeOf('style', trainingStyleSchema),
  changeOf('sessionDurationMinutes', preferences.sessionDurationMinutes),
  changeOf('daysPerWeek', preferences.daysPerWeek),
  changeOf('goal', preferences.goal),
  changeOf('split', preferences.split),
  changeOf('equipmentFilter', preferences.equipmentFilter),
]);

/** What the coach learned about the next session. */
export const coachSessionHintsSchema = closedRecord({
  todayDurationMinutes: z.nullable(integerIn(10, 180)),
  todayEnergy: z.nullable(z.enum(['low', 'normal', 'high'])),
  /** Above 1 stresses a muscle more, below 1 less. */
  muscleEmphasis: listOf(closedRecord({ muscleId: muscleIdSchema, weight: numberIn(0.5, 2) }), 0, 6),
  painRegions: listOf(painRegionSchema, 0, 4),
  /** A movement pattern that hurts. */
  painPattern: z.nullable(text(1, 60)),
  goalEmphasis: z.nullable(z.enum(['strength', 'hypertrophy', 'endurance'])),
  unavailableEquipmentIds: listOf(text(1, 100), 0, 10),
  todaySoreness: z.optional(
    listOf(closedRecord({ muscleId: muscleIdSchema, level: integerIn(1, 3) }), 0, 12),
  ),
  crowdedGym: z.optional(z.boolean()),
  todaySleep: z.optional(z.nullable(z.enum(['poor', 'ok', 'good']))),
  /** The missed day that the session makes up for. */
  makeUpDay: z.optional(z.nullable(localDay())),
  /** The days on which the user doesn't want to train. */
  restDays: z.optional(listOf(localDay(), 0, MAX_REST_DAYS)),
  /** The session that the hints are for. */
  sessionDay: z.optional(z.nullable(z.enum(['today', 'tomorrow']))),
  /** A style for this one session. */
  todayStyle: z.optional(z.nullable(trainingStyleSchema)),
});
export type CoachSessionHints = z.infer<typeof coachSessionHintsSchema>;

export function emptyCoachSessionHints(): Required<CoachSessionHints> {
  return {
    todayDurationMinutes: null,
    todayEnergy: null,
    muscleEmphasis: [],
    painRegions: [],
    painPattern: null,
    goalEmphasis: null,
    unavailableEquipmentIds: [],
    todaySoreness: [],
    crowdedGym: false,
    todaySleep: null,
    makeUpDay: null,
    restDays: [],
    sessionDay: null,
    todayStyle: null,
  };
}

/** How the coach read a message of the user. */
export const coachOutputSchema = closedRecord({
  changes: listOf(preferenceChangeSchema, 0, 5),
  /** Whether the coach must ask before anything changes. */
  needsClarification: z.boolean(),
  /** The question to ask. */
  clarification: z.nullable(text(0, 500)),
  safetyFlags: listOf(z.enum(['pain', 'injury', 'medical', 'eating_disorder']), 0, 4),
  /** The reply that the user sees. */
  explanation: text(0, 1000),
  sessionHints: z.optional(coachSessionHintsSchema),
});
export type CoachOutput = z.infer<typeof coachOutputSchema>;

/** The same as an AI provider must return it. */
export const coachProviderOutputSchema = closedRecord({
  ...coachOutputSchema.shape,
  sessionHints: coachSessionHintsSchema,
});

const photoComponentSchema = closedRecord({
  name: text(0, 120),
  gramsLow: numberIn(0, 5000),
  gramsHigh: numberIn(0, 5000),
}).check(z.refine(({ gramsLow, gramsHigh }) => gramsHigh >= gramsLow));

/** The dishes that an AI provider sees in a photo of a meal. */
export const photoCandidatesSchema = closedRecord({
  candidates: listOf(
    closedRecord({
      nameAr: text(0, 120),
      nameEn: text(0, 120),
      components: listOf(photoComponentSchema, 0, 20),
      confidence: z.enum(['low', 'medium', 'high']),
      /** Details of the preparation that the photo doesn't show. */
      unknownPreparation: listOf(text(0, 150), 0, 10),
    }),
    0,
    5,
  ),
  /** What to ask the user. */
  questions: listOf(text(0, 200), 0, 5),
});
