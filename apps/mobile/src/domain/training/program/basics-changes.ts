import type { TrainingGoal, TrainingProfile } from '@velmo/contracts';
import { scheduleWeekdays } from '@velmo/training-engine';
import { withProposedMix } from '../mix/proposed-mix';
import type { ProfilePatch } from '../profile-patch';
import { settingsTakenUp } from '../style/calisthenics-mode';

/** Another goal. Calisthenics is a style as well, so it ends another one and has its own settings from then on. */
export const goalPatch = (profile: TrainingProfile, goal: TrainingGoal, nowUtc: string): ProfilePatch =>
  goal === 'calisthenics'
    ? {
        goal,
        style: undefined,
        calisthenics: settingsTakenUp(profile, nowUtc),
      }
    : { goal };

/** Another number of workouts a week, on their usual weekdays. */
export const daysPatch = (profile: TrainingProfile, daysPerWeek: number): ProfilePatch =>
  withProposedMix(profile, { daysPerWeek, scheduledWeekdays: scheduleWeekdays(daysPerWeek) });

/** The weekdays in order, with another one or without it. */
export const toggledWeekdays = (weekdays: readonly number[], weekday: number): number[] =>
  weekdays.includes(weekday)
    ? weekdays.filter((day) => day !== weekday)
    : [...weekdays, weekday].sort((a, b) => a - b);

/** One weekday more or less. Nothing when it is the last one. */
export function weekdayPatch(
  profile: Pick<TrainingProfile, 'scheduledWeekdays'> & Partial<TrainingProfile>,
  weekday: number,
): ProfilePatch | undefined {
  const days = toggledWeekdays(profile.scheduledWeekdays, weekday);
  return days.length > 0
    ? withProposedMix(profile, { daysPerWeek: days.length, scheduledWeekdays: days })
    : undefined;
}
