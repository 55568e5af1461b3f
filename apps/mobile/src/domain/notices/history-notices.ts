import { MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { EXERCISES } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { deriveConsistency, detectPerformancePlateau } from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import type { TrainingNotice } from '../../state/records/notices';
import { planForInput } from '../plans/todays-plan';
import { asksForRest, isAhead, todayOf } from './notice-days';
import { recapNotice } from './recap-notice';
import { localTimeOn } from './wall-clock';

const EVENING = '18:00';
const NOON = '12:00';
const COMEBACK_DAYS = [3, 7, 14] as const;
const PLATEAU_DAYS = 30;

/** What follows from the last workouts: a recap, a day of rest, a way back, and a lift that has stalled. */
export function historyNotices(state: AppState, now: string): TrainingNotice[] {
  const { profile, sets: events, sessions } = state;
  const consistency = deriveConsistency({ profile, events, sessions, now });
  const finishedAt = consistency.latestSession?.finishedAt;
  if (!finishedAt) return [];
  const recap = recapNotice(state, consistency, now);
  const notices = [...(recap ? [recap] : []), ...restNotice(state, finishedAt, now)];
  return asksForRest(state, now)
    ? notices
    : [...notices, ...comebackNotices(state, finishedAt, now), ...plateauNotice(state, now)];
}

const tomorrowAt = (state: AppState, now: string, clock: string): string =>
  localTimeOn(shiftDate(todayOf(state, now), 1), state.timezone, clock);

function restNotice(state: AppState, finishedAt: string, now: string): TrainingNotice[] {
  const evening = tomorrowAt(state, now, EVENING);
  const isRecent = Date.parse(now) - Date.parse(finishedAt) < 2 * MS_PER_DAY;
  if (!isRecent || planForInput(state, { now: evening }).kind !== 'rest') return [];
  return [
    {
      id: 'recovery',
      atUtc: evening,
      path: '/recovery',
      category: 'recovery',
      title: { ar: 'الراحة جزء من تقدمك', en: 'Rest supports your progress' },
      body: {
        ar: 'ده يوم راحة في خطتك. افتح التطبيق وسجّل إحساس عضلاتك قبل التمرين الجاي.',
        en: 'Your plan includes a rest day. Open the app and check in before your next workout.',
      },
    },
  ];
}

/** Some days after the last workout, then once more for who stays away longer. */
function comebackNotices(state: AppState, finishedAt: string, now: string): TrainingNotice[] {
  const lastDay = todayOf(state, finishedAt);
  const reminders = COMEBACK_DAYS.map(
    (days): TrainingNotice => ({
      id: `return-${days}`,
      atUtc: localTimeOn(shiftDate(lastDay, days), state.timezone, EVENING),
      path: '/training',
      category: 'workout',
      title: { ar: 'نرجع خطوة بخطوة', en: 'One step back into your routine' },
      body: {
        ar: `بقالك ${countMessage('days', days, 'ar-EG')} من غير تمرين مسجّل. لو تحب ترجع، في فيلمو خطة رجوع بالتدريج.`,
        en: `${countMessage('days', days, 'en')} since your last logged workout. If you feel ready, open Velmo for a gradual return plan.`,
      },
    }),
  ).filter(({ atUtc }) => isAhead(atUtc, now));
  const isLongAway = Date.parse(now) - Date.parse(finishedAt) >= 14 * MS_PER_DAY;
  if (reminders.length > 0 || !isLongAway) return reminders;
  return [
    {
      id: 'return-overdue',
      atUtc: tomorrowAt(state, now, EVENING),
      path: '/training',
      category: 'workout',
      title: { ar: 'خطوة صغيرة ترجعك', en: 'A small step back' },
      body: {
        ar: 'فات وقت من آخر تمرين مسجّل. لو جاهز، افتح التطبيق لخطة رجوع تدريجية؛ وسجّل لو محتاج راحة.',
        en: "It's been a while since your last logged workout. If you're ready, open the app for a gradual return, or check in if you need rest.",
      },
    },
  ];
}

function plateauNotice(state: AppState, now: string): TrainingNotice[] {
  const { sets: events } = state;
  const sinceMs = Date.parse(now) - PLATEAU_DAYS * MS_PER_DAY;
  const trained = new Set(
    events.filter((set) => Date.parse(set.occurredAtUtc) >= sinceMs).map((set) => set.exerciseId),
  );
  const stalled = EXERCISES.filter(({ id }) => trained.has(id)).find(
    (exercise) => detectPerformancePlateau({ exercise, events, now }).status === 'possiblePerformancePlateau',
  );
  if (!stalled) return [];
  return [
    {
      id: `plateau-${stalled.id}`,
      atUtc: tomorrowAt(state, now, NOON),
      path: '/recommendations',
      category: 'progress',
      title: { ar: `${stalled.name.ar} ثابت شوية`, en: `${stalled.name.en} has stalled` },
      body: {
        ar: 'عندنا اقتراح بسيط من سجلّك يساعدك تكسر الثبات. افتحه وقرر.',
        en: 'We have a small, reversible suggestion from your log to break the plateau.',
      },
    },
  ];
}
