import { scheduleWeekdays } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { plannedAnew } from '../../basics/planned-anew';
import { localWeekday } from '../../training/week/training-week';
import { markSetupDone, tourProgressOf } from '../tour-progress';
import { hasPickedWeekdays } from './setup-start';
import { usualWeekdays } from './usual-week';

type Week = Pick<AppState, 'profile' | 'sessions' | 'timezone'>;

/** The usual weekdays for a number of workouts, moved so that the first one is today; 0 is Sunday. */
export function weekdaysFromToday(
  daysPerWeek: number,
  timezone: string,
  now: string = new Date().toISOString(),
): number[] {
  const today = Number.isNaN(Date.parse(now)) ? 0 : localWeekday(now, timezone);
  return scheduleWeekdays(daysPerWeek)
    .map((weekday) => (weekday + today) % 7)
    .sort((a, b) => a - b);
}

/** The weekdays on which somebody trains already, where today is one of them; the first workout is always today's. */
export function weekdaysOfLog({ profile, sessions, timezone }: Week, now: string): number[] | undefined {
  const usual = usualWeekdays(sessions, timezone);
  const isToday = usual.includes(localWeekday(now, timezone));
  return isToday && usual.length === profile.daysPerWeek ? [...usual] : undefined;
}

const proposedWeekdays = (week: Week, now: string): number[] =>
  weekdaysOfLog(week, now) ?? weekdaysFromToday(week.profile.daysPerWeek, week.timezone, now);

export type SetupWeek = Week & Pick<AppState, 'onboardingDone'>;

/** What the weekdays of the setup follow. */
export const pickSetupWeek = ({ onboardingDone, profile, sessions, timezone }: AppState): SetupWeek => ({
  onboardingDone,
  profile,
  sessions,
  timezone,
});

/** The weekdays that the setup shows: the user's own, or those that it would end with. */
export function setupWeekdays(state: SetupWeek, weekdaysPicked: boolean): readonly number[] {
  return weekdaysPicked || hasPickedWeekdays(state)
    ? state.profile.scheduledWeekdays
    : proposedWeekdays(state, new Date().toISOString());
}

export type SetupEnd = {
  /** The user chose the weekdays themselves. */
  readonly weekdaysPicked: boolean;
  /** Something hurts. */
  readonly pain: boolean;
  readonly nowUtc: string;
};

/** From now on the app is the user's. */
export function finishSetup(state: AppState, { weekdaysPicked, pain, nowUtc }: SetupEnd): AppState {
  const { profile } = state;
  const { daysPerWeek, scheduledWeekdays } = profile;
  const areWhole = weekdaysPicked && scheduledWeekdays.length === daysPerWeek;
  return {
    ...plannedAnew(state),
    onboardingDone: true,
    onboardingStep: 'ready',
    profile: {
      ...profile,
      adult: true,
      scheduledWeekdays: areWhole ? scheduledWeekdays : proposedWeekdays(state, nowUtc),
    },
    feedback: { ...state.feedback, restRequested: pain },
    tourProgress: markSetupDone(tourProgressOf(state), nowUtc),
  };
}

/** How long the setup took, as statistics tell it. */
export function setupSecondsBucket(startedAt: string | undefined, endedAt: string): string {
  const seconds = (Date.parse(endedAt) - Date.parse(startedAt ?? '')) / 1000;
  if (!(seconds >= 0)) return 'unknown';
  return BUCKETS.find(({ below }) => seconds < below)?.name ?? '300+';
}

const BUCKETS = [
  { below: 60, name: '<60' },
  { below: 120, name: '60-119' },
  { below: 180, name: '120-179' },
  { below: 300, name: '180-299' },
];
