import type { TrainingProfile } from '@velmo/contracts';

type Settings = Partial<
  Pick<
    TrainingProfile,
    | 'scheduledWeekdays'
    | 'durationMinutes'
    | 'goal'
    | 'split'
    | 'adaptiveLimits'
    | 'restrictedPatterns'
    | 'programAdjustments'
    | 'excludedExerciseIds'
    | 'favoriteExerciseIds'
    | 'lockedExerciseIds'
  >
>;

/**
 * What the coach changed, as it was and as it became: he promises to change it back. Both are empty where he changed
 * something that only its own button takes back.
 */
export type CoachsChange = {
  readonly was: Settings;
  readonly became: Settings;
  /** Where it was wanted for some time. */
  readonly endsAtUtc?: string;
};

/** The last change, with those before it that still hold. */
export type ChangedByCoach = CoachsChange & { readonly earlier?: readonly CoachsChange[] };
