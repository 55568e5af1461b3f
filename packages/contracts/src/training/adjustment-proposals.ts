import * as z from 'zod/mini';
import { muscleIdSchema } from '../body/body';
import {
  closedRecord,
  dateTime,
  integerIn,
  listOf,
  localizedText,
  numberIn,
  openRecord,
  text,
} from '../ground/schema';

/** The most ratings that the app keeps; a further one pushes out the oldest. */
export const MAX_EXERCISE_FEEDBACK_ENTRIES = 300;

const weeklySets = numberIn(0, 18);
const sessionMinutes = integerIn(10, 180);
const preferenceVersion = z.int().check(z.gte(1));

export const programAdjustmentKindSchema = z.enum([
  'hold',
  'shorterPlan',
  'lighterWeek',
  'smallVolumeIncrease',
]);
export type ProgramAdjustmentKind = z.infer<typeof programAdjustmentKindSchema>;

export const programAdjustmentChangeSchema = z.discriminatedUnion('field', [
  closedRecord({
    field: z.literal('weeklyTarget'),
    muscleId: muscleIdSchema,
    from: weeklySets,
    to: weeklySets,
  }),
  closedRecord({ field: z.literal('durationMinutes'), from: sessionMinutes, to: sessionMinutes }),
]);
export type ProgramAdjustmentChange = z.infer<typeof programAdjustmentChangeSchema>;

const changes = listOf(programAdjustmentChangeSchema, 0, 2);

/** A change of the weekly sets or the session length that waits for the user's yes. */
export const programAdjustmentProposalSchema = closedRecord({
  schemaVersion: z.literal(1),
  id: text(1, 120),
  kind: programAdjustmentKindSchema,
  /** "notActionable" when there is nothing to change. */
  status: z.enum(['proposed', 'notActionable']),
  /** The exercise whose trend led to the proposal. */
  exerciseId: z.nullable(text(1, 200)),
  muscleId: z.nullable(muscleIdSchema),
  createdAtUtc: dateTime(),
  reviewAtUtc: dateTime(),
  reviewDays: integerIn(1, 56),
  /** The profile's version that the proposal was made against. */
  basePreferenceVersion: preferenceVersion,
  changes,
  /** The limits that the changes respect. */
  bounds: closedRecord({
    maxWeeklySetDelta: integerIn(0, 6),
    minWeeklyTarget: weeklySets,
    maxWeeklyTarget: weeklySets,
    minDurationMinutes: sessionMinutes,
  }),
  /** The facts that the proposal rests on. */
  evidence: closedRecord({
    status: text(0, 60),
    exposures: integerIn(0, 10_000),
    spanDays: numberIn(0, 100_000),
    change: z.nullable(z.number()),
    adherence: numberIn(0, 1),
    fatigueHigh: z.boolean(),
  }),
  /** Reason codes, each with whatever arguments its text needs. */
  reasons: listOf(openRecord({ code: text(0, 80) }), 0, 10),
  explanation: localizedText(0, 600),
  requiresConfirmation: z.literal(true),
  reversible: z.literal(true),
});
export type ProgramAdjustmentProposal = z.infer<typeof programAdjustmentProposalSchema>;

/** What an accepted proposal changed; writing each `from` back undoes it. */
export const programAdjustmentRollbackSchema = closedRecord({
  schemaVersion: z.literal(1),
  proposalId: text(1, 120),
  appliedAtUtc: dateTime(),
  reviewAtUtc: dateTime(),
  /** The profile's version after the changes. */
  appliedPreferenceVersion: preferenceVersion,
  changes,
  rolledBackAtUtc: z.nullable(dateTime()),
});
export type ProgramAdjustmentRollback = z.infer<typeof programAdjustmentRollbackSchema>;

export const exerciseFeedbackAnswerSchema = z.enum([
  'tooEasy',
  'justRight',
  'tooHard',
  'uncomfortable',
  'enjoyed',
  'boring',
  'tempoKept',
  'tempoRushed',
]);

/** The user's rating of an exercise after doing it. */
export const exerciseFeedbackEntrySchema = closedRecord({
  exerciseId: text(1, 200),
  /** The workout. */
  sessionId: text(1, 200),
  answer: exerciseFeedbackAnswerSchema,
  atUtc: dateTime(),
});
export type ExerciseFeedbackEntry = z.infer<typeof exerciseFeedbackEntrySchema>;
