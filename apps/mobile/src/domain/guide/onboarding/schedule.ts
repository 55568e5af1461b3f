import { clamp, type TrainingProfile } from '@velmo/contracts';
import { recommendedTrainingMix } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withProposedMix } from '../../training/mix/proposed-mix';
import { DURATION_PRESETS } from '../../training/plans/planner-input';
import { withProfilePatch } from '../../training/profile-patch';
import { toggledWeekdays } from '../../training/program/basics-changes';
import { weekdaysFromToday } from './finish-setup';
import { usualWeek } from './usual-week';

export const DAYS_PER_WEEK: readonly number[] = Object.freeze([2, 3, 4, 5, 6]);
const USUAL_MINUTES = 45;

/** How many days of training a week suit someone: as many as they bring along, else what is usual for their experience. */
export const recommendedDays = ({ profile, sessions }: Pick<AppState, 'profile' | 'sessions'>): number =>
  usualWeek(sessions)?.daysPerWeek ?? (profile.experience === 'beginner' ? 3 : 4);

/** As long as the workouts that they bring along. */
function recommendedMinutes({ sessions }: Pick<AppState, 'sessions'>): number {
  const brought = usualWeek(sessions)?.minutes;
  return brought ? nearestPreset(brought) : USUAL_MINUTES;
}

/** What a newcomer finds chosen. A training mix tells that they have been here before. */
export function withScheduleDefaults(state: AppState, nowUtc: string): AppState {
  const { onboardingDone, profile } = state;
  if (onboardingDone || profile.trainingMix) return state;
  const { durationMinutes } = profile;
  const isOffered = DURATION_PRESETS.includes(durationMinutes);
  return withProfilePatch(state, {
    daysPerWeek: recommendedDays(state),
    durationMinutes:
      isOffered && !usualWeek(state.sessions)?.minutes ? durationMinutes : recommendedMinutes(state),
    trainingMix: recommendedTrainingMix(profile, nowUtc),
  });
}

const nearestPreset = (minutes: number): number =>
  DURATION_PRESETS.reduce((best, preset) =>
    Math.abs(preset - minutes) < Math.abs(best - minutes) ? preset : best,
  );

/** Picks how many days a week. The weekdays follow at once where the setup is done: whoever changes their mind may leave it right here. */
export const withDaysPerWeek = (state: AppState, daysPerWeek: number, nowUtc: string): AppState => {
  const isSpread = !state.onboardingDone || state.profile.scheduledWeekdays.length === daysPerWeek;
  const change = {
    daysPerWeek,
    ...(!isSpread && { scheduledWeekdays: weekdaysFromToday(daysPerWeek, state.timezone, nowUtc) }),
  };
  return withProfilePatch(state, withProposedMix(state.profile, change, nowUtc));
};

/** Picks a level. */
export const withLevel = (
  state: AppState,
  experience: TrainingProfile['experience'],
  nowUtc: string,
): AppState => withSameProposal(state, withProfilePatch(state, { experience }), nowUtc);

/** After another level, or a log that was brought along: the days and minutes follow as long as they are those proposed before. */
export function withSameProposal(before: AppState, after: AppState, nowUtc: string): AppState {
  const { trainingMix, daysPerWeek, durationMinutes } = before.profile;
  if (before.onboardingDone || !trainingMix) return after;
  const days = daysPerWeek === recommendedDays(before) ? recommendedDays(after) : daysPerWeek;
  const minutes =
    durationMinutes === recommendedMinutes(before) ? recommendedMinutes(after) : durationMinutes;
  const timed = minutes === durationMinutes ? after : withMinutes(after, minutes, nowUtc);
  return days === daysPerWeek ? timed : withDaysPerWeek(timed, days, nowUtc);
}

/** Picks how long a workout lasts. */
export const withMinutes = (state: AppState, durationMinutes: number, nowUtc: string): AppState =>
  withProfilePatch(state, withProposedMix(state.profile, { durationMinutes }, nowUtc));

/** Picks a weekday, or lets it go. As many as are picked are trained a week. */
export function withWeekdayToggled(state: AppState, weekday: number): AppState {
  const { daysPerWeek, scheduledWeekdays: before } = state.profile;
  const scheduledWeekdays = toggledWeekdays(before, weekday);
  const change = { scheduledWeekdays, daysPerWeek: clamp(scheduledWeekdays.length || daysPerWeek, 2, 6) };
  return withProfilePatch(state, withProposedMix(state.profile, change));
}
