/*
 * Decides whether to ask for photos, and returns a list with one notice or none. The user's
 * settings, body and age are checked first; then physiqueNudge gives the reason, whose kind
 * selects the texts, the id and the time. The ids matter as much as the texts, since they tell
 * which notices have already been delivered.
 */
import { dayOrUtcDay, MS_PER_DAY, shiftDate } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { TrainingNotice } from '../../../state/records/notices';
import type { LocalTime } from '../../basics/clock/wall-clock';
import { isMinor } from '../../person/body/age';
import { isBodySpared } from '../../person/body/pregnancy';
import { latestAssessed, physiqueDue, physiqueSettings } from './physique-checks';
import { dueTexts, firstTexts, strengthTexts } from './physique-notice-texts';
import { type NudgeState, physiqueNudge } from './physique-nudge';

/** When photos are asked for, on the user's clock. */
export const PHYSIQUE_REMINDER_TIME = '10:00';

const AWAY_MS = 7 * MS_PER_DAY;

type NoticeState = NudgeState & Pick<AppState, 'timezone' | 'noticeEngagement'>;

/** The notice that asks for photos of the body, if there is a reason to. */
export function physiqueNotices(state: NoticeState, now: string, at: LocalTime): TrainingNotice[] {
  const isWanted = physiqueSettings(state).reminders && !isBodySpared(state);
  if (!isWanted || isMinor(state, now)) return [];
  const nudge = physiqueNudge(state, now);
  const isToCome = (atUtc: string) => Date.parse(atUtc) > Date.parse(now);
  const today = dayOrUtcDay(now, state.timezone);
  const todayAt = at(today, PHYSIQUE_REMINDER_TIME);
  // Exactly at the reminder time, today's no longer counts as to come, so the notice moves to
  // tomorrow.
  const nextTime = isToCome(todayAt) ? todayAt : at(shiftDate(today, 1), PHYSIQUE_REMINDER_TIME);
  const notice = (
    id: string,
    atUtc: string,
    texts: Pick<TrainingNotice, 'title' | 'body' | 'reason'>,
  ): TrainingNotice => ({ id, atUtc, path: '/physique', category: 'progress', ...texts });
  /** A notice that comes once. */
  const once = (id: string, texts: Pick<TrainingNotice, 'title' | 'body' | 'reason'>) =>
    state.noticeEngagement?.delivered.some((entry) => entry.id === id) ? [] : [notice(id, nextTime, texts)];

  // Nobody is told of their progress while they are away from it.
  const isAway = !state.sessions.some(
    ({ finishedAt }) => finishedAt && Date.parse(now) - Date.parse(finishedAt) < AWAY_MS,
  );
  // Photos that are due are still asked for after a week without a finished workout, since they
  // follow from the chosen interval and not from training.
  if (isAway && nudge?.kind !== 'due') return [];
  switch (nudge?.kind) {
    case 'first':
      return once('physique-first', firstTexts(nudge.sessions));
    case 'strength':
      // The anchor is the id of the last assessed check-in, or "first". Strength is therefore
      // mentioned once for each check-in, and can be mentioned again after the next one.
      return once(`physique-strength-${nudge.anchor}`, strengthTexts(nudge.gains, nudge.anchor !== 'first'));
    case 'due': {
      const dueDay = dayOrUtcDay(physiqueDue(state, now).dueAt ?? now, state.timezone);
      const dueTime = at(dueDay, PHYSIQUE_REMINDER_TIME);
      // This id isn't looked up among the delivered ones, so the notice is returned for as long as
      // the photos are due. A newer assessed check-in gives a new id.
      const id = `physique-due-${latestAssessed(state.physiqueChecks)?.id}`;
      return [notice(id, isToCome(dueTime) ? dueTime : nextTime, dueTexts(nudge.weeks))];
    }
    default:
      return [];
  }
}
