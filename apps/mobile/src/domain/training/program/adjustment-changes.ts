import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import {
  endAdjustment,
  isOverruled,
  pruneProgramAdjustments,
  resolveAdjustmentDraft,
} from '@velmo/training-engine';

/** For so many weeks plans leave out what somebody finds too hard, is bored of, or doesn't like. */
export const REST_WEEKS = Object.freeze({ tooHard: 8, bored: 6, dislike: 6 });

/** Leaves an exercise out of plans for some weeks; null for one that nobody knows. */
export const exerciseRest = (
  exerciseId: string,
  reason: keyof typeof REST_WEEKS,
  origin: Parameters<typeof resolveAdjustmentDraft>[1],
): ProgramAdjustment | null =>
  resolveAdjustmentDraft(
    {
      kind: 'avoidExercise',
      muscles: [],
      exerciseNames: [],
      exerciseIds: [exerciseId],
      regions: [],
      weeks: REST_WEEKS[reason],
    },
    // Both make way for any others.
    { ...origin, reason: reason === 'dislike' ? 'bored' : reason },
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
