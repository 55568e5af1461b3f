import type { CalisthenicsSettings, TrainingGoal, TrainingProfile } from '@velmo/contracts';
import { calisthenicsSettings, scheduleWeekdays } from '@velmo/training-engine';
import type { ProfilePatch } from '../profile-patch';

const USUAL_DAYS = 3;

/** Takes up calisthenics. What the user had set for it before counts again. */
export function calisthenicsModePatch(profile: TrainingProfile, nowUtc: string): ProfilePatch {
  const isPossible = profile.daysPerWeek >= 2 && profile.daysPerWeek <= 6;
  const daysPerWeek = isPossible ? profile.daysPerWeek : USUAL_DAYS;
  return {
    goal: 'calisthenics',
    // It follows the days, which the setup asks for later.
    split: profile.split === 'custom' ? 'custom' : 'auto',
    daysPerWeek,
    ...(!isPossible && { scheduledWeekdays: scheduleWeekdays(daysPerWeek) }),
    calisthenics: settingsTakenUp(profile, nowUtc),
    ...(profile.style && { style: undefined }),
  };
}

/** It goes on with what the user trained for. A beginner who didn't come for the skills starts without one. */
export function settingsTakenUp(profile: TrainingProfile, nowUtc: string): CalisthenicsSettings {
  const { calisthenics, experience, goal } = profile;
  const fresh = calisthenicsSettings(profile, nowUtc);
  const isForSkills = experience !== 'beginner' || goal === 'calisthenics';
  const settings = calisthenics ?? (isForSkills ? fresh : { ...fresh, skills: [] });
  if (goal === 'calisthenics') return settings;
  const { focus: before, ...others } = settings;
  // What a goal before had brought goes with it; what was chosen here stays.
  const focus = FOCUS_OF_GOAL[goal] ?? (settings.goalBefore ? undefined : before);
  return { ...others, ...(focus && { focus }), goalBefore: goal };
}

const FOCUS_OF_GOAL: Partial<Record<TrainingGoal, 'strength' | 'muscle' | 'endurance'>> = {
  strength: 'strength',
  hypertrophy: 'muscle',
  endurance: 'endurance',
};
