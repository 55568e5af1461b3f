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

/** What the coach's actions are judged by. Food isn't part of it, so every change of food is refused. */
export const coachActionState = (state: Seen): CoachActionState => ({
  profile: state.profile,
  timezone: state.timezone,
  equipment: state.equipment,
  places: gymsForState(state).map(({ id, name }) => ({ id, name })),
  notifications: { enabled: state.notifications, prefs: notificationPrefsOf(state) },
  physique: {
    lagging: (latestAssessed(state.physiqueChecks)?.result.lagging ?? [])
      .slice(0, MOST_LAGGING)
      .map(({ muscle }) => muscle),
    everyWeeks: physiqueSettings(state).everyWeeks,
  },
  recentNotices: state.coachNoticeLog,
});
