import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import {
  endAdjustment,
  isOverruled,
  pruneProgramAdjustments,
  resolveAdjustmentDraft,
} from '@velmo/training-engine';

/** For so many weeks plans leave out what somebody finds too hard or too easy, is bored of, or doesn't like. */
export const REST_WEEKS = Object.freeze({ tooHard: 8, tooEasy: 8, bored: 6, dislike: 6 });

/** Leaves an exercise out of plans for some weeks, or for good; null for one that nobody knows. */
export const exerciseRest = (
  exerciseId: string,
  reason: keyof typeof REST_WEEKS,
  origin: Parameters<typeof resolveAdjustmentDraft>[1],
  weeks: number | null = REST_WEEKS[reason],
): ProgramAdjustment | null =>
  resolveAdjustmentDraft(
    {
      kind: 'avoidExercise',
      muscles: [],
      exerciseNames: [],
      exerciseIds: [exerciseId],
      regions: [],
      weeks,
    },
    // All but what is too hard makes way for any others.
    { ...origin, reason: reason === 'tooHard' ? reason : 'bored' },
  ).adjustment;

export const withAdjustment = (
  profile: TrainingProfile,
  adjustment: ProgramAdjustment,
  now: string,
): TrainingProfile =>
  withList(
    profile,
    [...(profile.programAdjustments ?? []).filter((held) => !isOverruled(held, adjustment)), adjustment],
    now,
  );

/** Ends an adjustment, which leaves the profile with it. */
export const withoutAdjustment = (
  profile: TrainingProfile,
  adjustmentId: string,
  now: string,
): TrainingProfile =>
  withList(
    profile,
    (profile.programAdjustments ?? []).map((adjustment) =>
      adjustment.id === adjustmentId ? endAdjustment(adjustment, now) : adjustment,
    ),
    now,
  );

const withList = (
  profile: TrainingProfile,
  adjustments: readonly ProgramAdjustment[],
  now: string,
): TrainingProfile => ({
  ...profile,
  programAdjustments: pruneProgramAdjustments(adjustments, now),
});
