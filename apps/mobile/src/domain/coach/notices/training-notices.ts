import type { AppState } from '../../../state/app-state';
import type { NotificationPrefs, TrainingNotice } from '../../../state/records/notices';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { activeWorkout } from '../../basics/log/active-workout';
import { physiqueNotices } from '../../progress/physique/physique-notices';
import { adaptiveNotices } from './adaptive-notices';
import { kindOf, withHeeded } from './engagement';
import { historyNotices } from './history-notices';
import { todayOf, trainedDays } from './notice-days';
import { kindRule } from './notice-kinds';
import { noticePrefs } from './notice-prefs';
import { outOfQuietHours } from './out-of-quiet-hours';
import { isRelevant, relevanceOf, rotationPenalty } from './relevance';
import { routineNotices } from './routine-notices';

export const DAILY_REMINDER_CAP = 2;

const isRecap = ({ id }: Pick<TrainingNotice, 'id'>): boolean => kindOf(id) === 'completed';

/** All notices that the phone is to show from now on, the most important first: few a day, each with its reason. */
export function deriveTrainingNotices(state: AppState, now: string): TrainingNotice[] {
  if (!state.notifications || !state.onboardingDone || activeWorkout(state)) return [];
  const prefs = noticePrefs(state);
  const relevance = relevanceOf(withHeeded(state.noticeEngagement, trainedDays(state, now)), now);
  const scoreOf = ({ id }: TrainingNotice) => {
    const { priority } = kindRule(kindOf(id));
    return priority + rotationPenalty(id, priority, relevance);
  };
  const wanted = candidates(state, now, prefs)
    .filter(({ id, category = 'workout' }) => prefs[category] && isRelevant(id, relevance))
    .map((notice) => ({ ...notice, reason: notice.reason ?? kindRule(kindOf(notice.id)).reason }))
    .flatMap((notice) => outOfQuietHours(notice, prefs, state.timezone, now) ?? [])
    .map((notice) => ({ notice, score: scoreOf(notice) }))
    .sort((a, b) => a.score - b.score || Date.parse(a.notice.atUtc) - Date.parse(b.notice.atUtc))
    .map(({ notice }) => notice);
  const cap = prefs.maxPerDay === 1 || relevance.tired ? 1 : DAILY_REMINDER_CAP;
  return withinCap(wanted, cap, state, now);
}

function candidates(state: AppState, now: string, prefs: NotificationPrefs): TrainingNotice[] {
  const at = (day: string, clock: string) => localTimeOn(day, state.timezone, clock);
  return [
    ...historyNotices(state, now),
    ...routineNotices(state, now, prefs),
    ...adaptiveNotices(state, now, at),
    ...physiqueNotices(state, now, at),
  ];
}

/** On a day with the reminder of a workout, or with one of the other kind, they repeat or contradict it. */
const SPARE_KINDS: readonly string[] = ['return', 'recovery'];

/** So many a day, with those that were shown today; the recap of a workout comes in any case. */
function withinCap(
  notices: readonly TrainingNotice[],
  cap: number,
  state: AppState,
  now: string,
): TrainingNotice[] {
  const used = new Map<string, string[]>();
  const kindsOn = (atUtc: string): string[] => {
    const day = todayOf(state, atUtc);
    const kinds = used.get(day) ?? [];
    used.set(day, kinds);
    return kinds;
  };
  for (const { id, atUtc } of state.noticeEngagement?.delivered ?? []) {
    if (!isRecap({ id }) && Date.parse(atUtc) <= Date.parse(now)) kindsOn(atUtc).push(kindOf(id));
  }
  return notices.filter((notice) => {
    if (isRecap(notice)) return true;
    const kinds = kindsOn(notice.atUtc);
    const kind = kindOf(notice.id);
    const isSpare =
      SPARE_KINDS.includes(kind) &&
      kinds.some((each) => each === 'workout-day' || SPARE_KINDS.includes(each));
    if (isSpare || kinds.length >= cap) return false;
    kinds.push(kind);
    return true;
  });
}
