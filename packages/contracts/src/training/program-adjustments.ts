import * as z from 'zod/mini';
import { muscleIdSchema, painRegionSchema } from '../body/body';
import { allUnique, closedRecord, dateTime, integerIn, listOf, text } from '../ground/schema';

export const MAX_ADJUSTMENT_WEEKS = 12;

/** The most adjustments that a training profile holds. */
export const MAX_PROGRAM_ADJUSTMENTS = 20;

const MS_PER_WEEK = 7 * 24 * 60 * 60 * 1000;

export const adjustmentKindSchema = z.enum([
  'focusMuscle',
  'reduceMuscle',
  'laggingMuscle',
  'avoidExercise',
  'injury',
]);
export type AdjustmentKind = z.infer<typeof adjustmentKindSchema>;

/** The kinds that only make the program more careful. */
export const RESTRICTIVE_ADJUSTMENT_KINDS: readonly AdjustmentKind[] = Object.freeze([
  'avoidExercise',
  'injury',
  'reduceMuscle',
]);

/** Whether it stays allowed when the user reports pain. */
export const isRestrictiveAdjustment = ({ kind }: { readonly kind: AdjustmentKind }): boolean =>
  RESTRICTIVE_ADJUSTMENT_KINDS.includes(kind);

const adjustedMuscles = listOf(muscleIdSchema, 0, 6);
const adjustedExerciseIds = listOf(text(1, 200), 0, 10);
const adjustedRegions = listOf(painRegionSchema, 0, 4);

/** A change of the program from its start until just before its end; without an end it lasts until it is ended. */
export const programAdjustmentSchema = closedRecord({
  id: z.string().check(z.regex(/^[A-Za-z0-9_-]{1,64}$/)),
  kind: adjustmentKindSchema,
  muscles: adjustedMuscles,
  /** What is avoided, or in which an injury hurts. */
  exerciseIds: adjustedExerciseIds,
  regions: adjustedRegions,
  startsAtUtc: dateTime(),
  endsAtUtc: z.nullable(dateTime()),
  source: z.enum(['user', 'coach_local', 'coach_ai', 'physique']),
  /** Why exercises are avoided: what is too hard makes way for easier ones, what is boring for any others. */
  reason: z.optional(z.enum(['tooHard', 'bored'])),
}).check(
  z.refine(({ kind, muscles }) => !isMuscleKind(kind) || muscles.length > 0, {
    error: 'muscle required',
    path: ['muscles'],
  }),
  z.refine(({ kind, exerciseIds }) => kind !== 'avoidExercise' || exerciseIds.length > 0, {
    error: 'exercise required',
    path: ['exerciseIds'],
  }),
  z.refine(({ kind, regions }) => kind !== 'injury' || regions.length > 0, {
    error: 'region required',
    path: ['regions'],
  }),
  z.refine(({ muscles, exerciseIds }) => allUnique(muscles) && allUnique(exerciseIds), {
    error: 'duplicates',
  }),
  z.refine(({ startsAtUtc, endsAtUtc }) => endsAtUtc === null || endsInTime(startsAtUtc, endsAtUtc), {
    error: 'end out of range',
    path: ['endsAtUtc'],
  }),
  z.refine(({ kind, endsAtUtc }) => endsAtUtc !== null || kind === 'avoidExercise', {
    error: 'end required',
    path: ['endsAtUtc'],
  }),
);
export type ProgramAdjustment = z.infer<typeof programAdjustmentSchema>;

/** An adjustment as the coach proposes it; what its kind needs is judged when its names are resolved. */
export const programAdjustmentDraftSchema = closedRecord({
  kind: adjustmentKindSchema,
  muscles: adjustedMuscles,
  /** Exercises in the user's own words. */
  exerciseNames: listOf(text(1, 80), 0, 5),
  exerciseIds: adjustedExerciseIds,
  regions: adjustedRegions,
  /** Null takes the usual length of the kind. */
  weeks: z.nullable(integerIn(1, MAX_ADJUSTMENT_WEEKS)),
});
export type ProgramAdjustmentDraft = z.infer<typeof programAdjustmentDraftSchema>;

/** Ends the running adjustments of these kinds; with muscles, only those that touch one of them. */
export const endProgramAdjustmentsSchema = closedRecord({
  kinds: listOf(adjustmentKindSchema, 1, 5),
  muscles: adjustedMuscles,
});
export type EndProgramAdjustments = z.infer<typeof endProgramAdjustmentsSchema>;

function isMuscleKind(kind: AdjustmentKind): boolean {
  return kind === 'focusMuscle' || kind === 'reduceMuscle' || kind === 'laggingMuscle';
}

function endsInTime(startsAtUtc: string, endsAtUtc: string): boolean {
  const lengthMs = Date.parse(endsAtUtc) - Date.parse(startsAtUtc);
  return lengthMs > 0 && lengthMs <= MAX_ADJUSTMENT_WEEKS * MS_PER_WEEK;
}
