import type { MuscleId, ProgramAdjustmentChange, TrainingProfile } from '@velmo/contracts';
import { withCurrentWeeklyTargets } from '@velmo/training-engine';

/** What an accepted proposal may change. */
export type AdjustableProfile = Pick<TrainingProfile, 'weeklyTargets' | 'durationMinutes'>;

/** For a muscle without a target of its own. */
export const USUAL_WEEKLY_SETS = 6;

export const weeklyTargetOf = (profile: AdjustableProfile, muscleId: MuscleId): number =>
  withCurrentWeeklyTargets(profile).weeklyTargets[muscleId] ?? USUAL_WEEKLY_SETS;

/** Whether the profile still holds one side of all the changes. */
export const holdsValues = (
  profile: AdjustableProfile,
  changes: readonly ProgramAdjustmentChange[],
  side: 'from' | 'to',
): boolean =>
  changes.every((change) => {
    const value =
      change.field === 'durationMinutes' ? profile.durationMinutes : weeklyTargetOf(profile, change.muscleId);
    return value === change[side];
  });

/** The profile with one side of each change. */
export function withValues<Profile extends AdjustableProfile>(
  profile: Profile,
  changes: readonly ProgramAdjustmentChange[],
  side: 'from' | 'to',
): Profile {
  let { durationMinutes } = profile;
  const weeklyTargets = { ...withCurrentWeeklyTargets(profile).weeklyTargets };
  for (const change of changes) {
    if (change.field === 'durationMinutes') durationMinutes = change[side];
    else weeklyTargets[change.muscleId] = change[side];
  }
  return { ...profile, durationMinutes, weeklyTargets };
}
