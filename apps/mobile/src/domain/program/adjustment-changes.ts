import type { ProgramAdjustment, TrainingProfile } from '@velmo/contracts';
import { endAdjustment, isOverruled, pruneProgramAdjustments } from '@velmo/training-engine';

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
  preferenceVersion: profile.preferenceVersion + 1,
});
