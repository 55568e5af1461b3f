import { MS_PER_DAY } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { nutritionPrefs } from '../../nutrition/preferences';
import { needsProfessional } from '../../nutrition/targets/special-care';
import { lifeContext } from '../../person/body/pregnancy';
import { isUnderweight } from '../../person/body/weight-goal';
import { gymsForState } from '../../person/places/gyms';
import { latestAssessed, physiqueSettings } from '../../progress/physique/physique-checks';
import { notificationPrefsOf } from '../notices/notice-prefs';
import type { CoachActionState } from './action-check';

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
  | 'nutritionBody'
  | 'pregnancy'
  | 'bodyFacts'
  | 'bodyweights'
  | 'nutritionPrefs'
  | 'nutritionFormula'
  | 'nutritionReview'
  | 'nutritionEnabled'
  | 'region'
  | 'allergies'
  | 'unit'
>;

const MOST_LAGGING = 3;

const MOST_DAYS = 3650;

/** What the coach's actions are judged by. */
export const coachActionState = (state: Seen, now: string): CoachActionState => ({
  profile: state.profile,
  timezone: state.timezone,
  equipment: state.equipment,
  places: gymsForState(state).map(({ id, name }) => ({ id, name })),
  notifications: { enabled: state.notifications, prefs: notificationPrefsOf(state) },
  physique: physiqueOf(state, now),
  recentNotices: state.coachNoticeLog,
  needsProfessional: needsProfessional(state, now),
  isUnderweight: isUnderweight(state),
  ...nutritionOf(state, now),
});

/** Who never set up their food has none that a change could build on. */
function nutritionOf(state: Seen, now: string): Pick<CoachActionState, 'nutrition'> {
  const { nutritionBody: body, nutritionFormula, nutritionEnabled } = state;
  if (!body && !state.nutritionPrefs) return {};
  return {
    nutrition: {
      prefs: nutritionPrefs(state, now),
      formula: nutritionFormula,
      enabled: nutritionEnabled,
      unit: state.unit,
      context: lifeContext(state),
      ...(body && { goal: body.goal, targetsMode: body.targetsMode }),
    },
  };
}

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
