import { MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { gymsForState } from '../places/gyms';
import { latestAssessed, physiqueSettings } from '../progress/physique/physique-checks';
import type { CoachActionState } from './actions/action-check';
import { notificationPrefsOf } from './notification-prefs';

type Seen = Pick<
  AppState,
  | 'profile'
  | 'timezone'
  | 'equipment'
  | 'gymProfiles'
  | 'notifications'
  | 'notificationPrefs'
  | 'physiqueChecks'
  | 'physiqueSettings'
  | 'coachNoticeLog'
>;

const MOST_LAGGING = 3;

const MOST_DAYS = 3650;

/** What the coach's actions are judged by. Food isn't part of it, so every change of food is refused. */
export const coachActionState = (state: Seen, now: string): CoachActionState => ({
  profile: state.profile,
  timezone: state.timezone,
  equipment: state.equipment,
  places: gymsForState(state).map(({ id, name }) => ({ id, name })),
  notifications: { enabled: state.notifications, prefs: notificationPrefsOf(state) },
  physique: physiqueOf(state, now),
  recentNotices: state.coachNoticeLog,
});

function physiqueOf(state: Seen, now: string): CoachActionState['physique'] {
  const last = latestAssessed(state.physiqueChecks);
  const daysAgo = last && Math.floor((Date.parse(now) - Date.parse(last.date)) / MS_PER_DAY);
  const { everyWeeks, reminders } = physiqueSettings(state);
  return {
    lagging: (last?.result.lagging ?? []).slice(0, MOST_LAGGING).map(({ muscle }) => muscle),
    daysAgo: daysAgo === null ? null : Math.min(MOST_DAYS, Math.max(0, daysAgo)),
    everyWeeks,
    reminders,
  };
}
