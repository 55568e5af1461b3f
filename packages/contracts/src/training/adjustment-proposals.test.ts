/*
 * Checks the schemas for proposed changes to a program, for their rollback and for ratings of an
 * exercise. One complete proposal serves as the base: it must pass unchanged, and each refused
 * case replaces some of its fields.
 */
import { expect, test } from 'vitest';
import {
  exerciseFeedbackEntrySchema,
  programAdjustmentProposalSchema,
  programAdjustmentRollbackSchema,
} from './adjustment-proposals';

const at = '2026-03-01T18:30:00.000Z';
/**
 * A weekly target may hold a half, as 7.5 does, while a duration of 40.5 minutes is refused
 * further down.
 */
const fewerSets = { field: 'weeklyTarget', muscleId: 'chest', from: 10, to: 7.5 };
const shorter = { field: 'durationMinutes', from: 60, to: 45 };

/**
 * Kept valid as a whole, since the refusals below prove something only while this passes.
 */
const proposal = {
  schemaVersion: 1,
  id: 'p',
  kind: 'lighterWeek',
  status: 'proposed',
  exerciseId: null,
  muscleId: 'chest',
  createdAtUtc: at,
  reviewAtUtc: at,
  reviewDays: 14,
  basePreferenceVersion: 1,
  changes: [fewerSets, shorter],
  bounds: { maxWeeklySetDelta: 2, minWeeklyTarget: 4, maxWeeklyTarget: 18, minDurationMinutes: 20 },
  evidence: {
    status: 'declining',
    exposures: 6,
    spanDays: 21,
    change: null,
    adherence: 0.8,
    fatigueHigh: true,
  },
  reasons: [{ code: 'fatigue_high', args: { days: 7 } }],
  explanation: { ar: 'أسبوع أخف', en: 'A lighter week' },
  requiresConfirmation: true,
  reversible: true,
};

test('a proposal is accepted as it is, with the arguments of its reasons', () => {
  // Comparing the whole result shows that parsing drops nothing, not even the free `args` of a
  // reason.
  expect(programAdjustmentProposalSchema.parse(proposal)).toEqual(proposal);
  // A proposal that asks for nothing may have an empty list of changes.
  const idle = { ...proposal, kind: 'hold', status: 'notActionable', changes: [] };
  expect(programAdjustmentProposalSchema.parse(idle)).toEqual(idle);
});

// Each row is spread over the valid proposal, so its own fields cause the refusal. Two changes
// pass in the base but three don't; a weekly target must name its muscle, and a duration must not.
test.each([
  { requiresConfirmation: false },
  { reversible: undefined },
  { changes: [shorter, shorter, shorter] },
  { changes: [{ ...fewerSets, to: 18.5 }] },
  { changes: [{ ...fewerSets, muscleId: undefined }] },
  { changes: [{ ...shorter, to: 40.5 }] },
  { changes: [{ ...shorter, muscleId: 'chest' }] },
  { changes: [{ ...shorter, field: 'daysPerWeek' }] },
  { reasons: [{ args: {} }] },
  { reasons: [{ code: 'x'.repeat(81) }] },
  { explanation: { ar: '', en: '', fr: '' } },
])('a proposal with %j is refused', (change) => {
  expect(programAdjustmentProposalSchema.safeParse({ ...proposal, ...change }).success).toBe(false);
});

test('a rollback says whether it was undone', () => {
  const rollback = {
    schemaVersion: 1,
    proposalId: 'p',
    appliedAtUtc: at,
    reviewAtUtc: at,
    appliedPreferenceVersion: 2,
    changes: [shorter],
  };
  // Null is an answer, but the key itself is required: leaving `rolledBackAtUtc` out is refused
  // below.
  expect(programAdjustmentRollbackSchema.safeParse({ ...rollback, rolledBackAtUtc: null }).success).toBe(
    true,
  );
  expect(programAdjustmentRollbackSchema.safeParse(rollback).success).toBe(false);
});

test('a rating is one of the known answers', () => {
  const entry = { exerciseId: 'push_up', sessionId: 's', answer: 'tempoKept', atUtc: at };
  expect(exerciseFeedbackEntrySchema.safeParse(entry).success).toBe(true);
  // Only `answer` differs from the accepted entry, so the unknown word alone is what fails.
  expect(exerciseFeedbackEntrySchema.safeParse({ ...entry, answer: 'fine' }).success).toBe(false);
});
