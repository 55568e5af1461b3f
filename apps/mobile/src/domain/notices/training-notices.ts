import type { AppState } from '../../state/app-state';
import type { TrainingNotice } from '../../state/records/notices';
import { physiqueNotices } from '../progress/physique/physique-notices';
import { activeWorkout } from '../workout/active-workout';
import { adaptiveNotices } from './adaptive-notices';
import { kindOf } from './engagement';
import { historyNotices } from './history-notices';
import { todayOf } from './notice-days';
import { kindRule } from './notice-kinds';
import { noticePrefs } from './notice-prefs';
import { outOfQuietHours } from './out-of-quiet-hours';
import { isRelevant, relevanceOf, rotationPenalty } from './relevance';
import { routineNotices } from './routine-notices';
import { localTimeOn } from './wall-clock';

export const DAILY_REMINDER_CAP = 2;

const isRecap = ({ id }: Pick<TrainingNotice, 'id'>): boolean => kindOf(id) === 'completed';

/** All notices that the phone is to show from now on, the most important first: few a day, each with its reason. */
export function deriveTrainingNotices(state: AppState, now: string): TrainingNotice[] {
  if (!state.notifications || !state.onboardingDone || activeWorkout(state)) return [];
  const prefs = noticePrefs(state);
  const relevance = relevanceOf(state.noticeEngagement, now);
  const scoreOf = ({ id }: TrainingNotice) => {
    const { priority } = kindRule(kindOf(id));
    return priority + rotationPenalty(id, priority, relevance);
  };
  const wanted = candidates(state, now)
    .filter(({ id, category = 'workout' }) => prefs[category] && isRelevant(id, relevance))
    .map((notice) => ({ ...notice, reason: notice.reason ?? kindRule(kindOf(notice.id)).reason }))
    .flatMap((notice) => outOfQuietHours(notice, prefs, state.timezone, now) ?? [])
    .map((notice) => ({ notice, score: scoreOf(notice) }))
    .sort((a, b) => a.score - b.score || Date.parse(a.notice.atUtc) - Date.parse(b.notice.atUtc))
    .map(({ notice }) => notice);
  const cap = prefs.maxPerDay === 1 || relevance.tired ? 1 : DAILY_REMINDER_CAP;
  return withinCap(wanted, cap, state, now);
}

function candidates(state: AppState, now: string): TrainingNotice[] {
  const at = (day: string, clock: string) => localTimeOn(day, state.timezone, clock);
  return [
    ...historyNotices(state, now),
    ...routineNotices(state, now, noticePrefs(state)),
    ...adaptiveNotices(state, now, at),
    ...physiqueNotices(state, now, at),
  ];
}

/** So many a day, with those that were shown today; the recap of a workout comes in any case. */
function withinCap(
  notices: readonly TrainingNotice[],
  cap: number,
  state: AppState,
  now: string,
): TrainingNotice[] {
  const used = new Map<string, number>();
  const use = (atUtc: string): number => {
    const day = todayOf(state, atUtc);
    const count = (used.get(day) ?? 0) + 1;
    used.set(day, count);
    return count;
  };
  for (const entry of state.noticeEngagement?.delivered ?? []) {
    if (!isRecap(entry) && Date.parse(entry.atUtc) <= Date.parse(now)) use(entry.atUtc);
  }
  return notices.filter((notice) => isRecap(notice) || use(notice.atUtc) <= cap);
}
