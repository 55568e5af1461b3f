import type { TrainingProfile } from '@velmo/contracts';

type Settings = Partial<
  Pick<
    TrainingProfile,
    'scheduledWeekdays' | 'durationMinutes' | 'goal' | 'split' | 'adaptiveLimits' | 'restrictedPatterns'
  >
>;

/** What the coach changed last, as it was and as it became: he promises to change it back. */
export type ChangedByCoach = {
  readonly was: Settings;
  readonly became: Settings;
  /** Where it was wanted for some time. */
  readonly endsAtUtc?: string;
};
