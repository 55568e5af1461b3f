import type { TrainingProfile } from '@velmo/contracts';

type Settings = Partial<TrainingProfile>;

/**
 * The training settings that the coach changed, as they were and as they became: he promises to change them back. What is
 * missing in one of them wasn't set. Both are empty where he changed something else, which only its own button takes back.
 */
export type CoachsChange = {
  readonly was: Settings;
  readonly became: Settings;
  /** Where it was wanted for some time: then it is as before again. */
  readonly endsAtUtc?: string;
  /** The messages in which he will ask how it goes. */
  readonly noticeIds?: readonly string[];
};

/** The last change, with those before it that still hold. */
export type ChangedByCoach = CoachsChange & { readonly earlier?: readonly CoachsChange[] };
