import type { TrainingProfile } from '@velmo/contracts';
import { calisthenicsSettings, scheduleWeekdays } from '@velmo/training-engine';
import type { ProfilePatch } from './profile-patch';

const USUAL_DAYS = 3;

/** Takes up calisthenics. What the user had set for it before counts again. */
export function calisthenicsModePatch(profile: TrainingProfile, nowUtc: string): ProfilePatch {
  const isPossible = profile.daysPerWeek >= 2 && profile.daysPerWeek <= 6;
  const daysPerWeek = isPossible ? profile.daysPerWeek : USUAL_DAYS;
  return {
    goal: 'calisthenics',
    split: calisthenicsSplit(daysPerWeek, profile.split),
    daysPerWeek,
    ...(!isPossible && { scheduledWeekdays: scheduleWeekdays(daysPerWeek) }),
    calisthenics: profile.calisthenics ?? calisthenicsSettings(profile, nowUtc),
    ...(profile.style && { style: undefined }),
  };
}

/** How calisthenics is spread over a week. The user's own split stays. */
export function calisthenicsSplit(
  daysPerWeek: number,
  split: TrainingProfile['split'],
): TrainingProfile['split'] {
  if (split === 'custom') return 'custom';
  if (daysPerWeek >= 5) return 'ppl';
  return daysPerWeek === 4 ? 'upper_lower' : 'full_body';
}
