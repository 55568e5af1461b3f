import { MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import { deriveConsistency, isPlanned, setsSince } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { dayBegun } from '../../basics/log/day-begun';
import { isBodySpared } from '../../person/body/pregnancy';
import { freshFeedback } from '../../person/health/check-in';
import { ramadanOn } from '../../person/health/ramadan';
import { comparedSets, liftAssessments, liftsThat } from '../../progress/strength/lift-assessments';
import { planForInput } from '../../training/plans/todays-plan';
import { isAhead, isToRest, nextTime, todayOf, wasShownSince } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';
import { recapNotice } from './recap-notice';

const EVENING = '18:00';
const NOON = '12:00';
const PLATEAU_DAYS = 30;

/** What follows from the last workouts: a recap, a day of rest, a way back, and a lift that has stalled. */
export function historyNotices(state: AppState, now: string): NoticeOfKind[] {
  const { profile, sets: events, sessions } = state;
  const consistency = deriveConsistency({ profile, events, sessions, now });
  const { latestSession } = consistency;
  if (!latestSession?.finishedAt) return [];
  const { finishedAt } = latestSession;
  // Who trains past midnight has trained on that evening.
  const lastDay = dayBegun(latestSession, state.timezone);
  const recap = recapNotice(state, consistency, now);
  const notices = [...(recap ? [recap] : []), ...restNotice(state, lastDay, now)];
  // Nobody is called back to train in a pregnancy, or soon after a birth or a loss.
  return isToRest(state, now) || isBodySpared(state)
    ? notices
    : [...notices, ...comebackNotices(state, lastDay, finishedAt, now), ...plateauNotice(state, now)];
}

/** On the day after a workout, unless the user has told already how they feel. */
function restNotice(state: AppState, lastDay: string, now: string): NoticeOfKind[] {
  const evening = localTimeOn(shiftDate(lastDay, 1), state.timezone, EVENING);
  if (!isAhead(evening, now) || freshFeedback(state, evening)) return [];
  if (planForInput(state, { now: evening }).kind !== 'rest') return [];
  return [
    {
      id: 'recovery',
      atUtc: evening,
      path: '/recovery',
      category: 'recovery',
      title: { ar: 'الراحة جزء من تقدّمك', en: 'Rest helps you progress' },
      body: {
        ar: 'النهارده راحة في خطتك. وقبل التمرين الجاي، قولّنا عضلاتك عاملة إيه.',
        en: 'Today is a rest day in your plan. Before your next workout, tell us how your muscles feel.',
      },
    },
  ];
}

/**
 * Some days after the last workout, then once more for who stays away longer. Only ever on a day that is planned for
 * training: nobody is called out of their rest.
 */
function comebackNotices(state: AppState, lastDay: string, finishedAt: string, now: string): NoticeOfKind[] {
  const isWorkoutDay = (days: number) => isPlanned(shiftDate(lastDay, days), state.profile);
  const eveningAfter = (days: number) => {
    const day = shiftDate(lastDay, days);
    return localTimeOn(day, state.timezone, ramadanOn(state, day)?.trainingTime ?? EVENING);
  };
  // Whose next workout is still to come has missed nothing, also when it comes on the third evening itself.
  const hasMissed = [1, 2].some(isWorkoutDay) && isWorkoutDay(3);
  const plannedFrom = (least: number) =>
    [0, 1, 2, 3, 4, 5, 6].map((more) => least + more).find(isWorkoutDay) ?? least;
  const reminders = (hasMissed ? [3, 7, 14] : [7, 14])
    .map((least) => ({ least, days: plannedFrom(least) }))
    .map(
      ({ least, days }): NoticeOfKind => ({
        id: `return-${least}`,
        atUtc: eveningAfter(days),
        path: '/training',
        category: 'workout',
        title: { ar: 'نرجع خطوة بخطوة', en: 'Back into it, step by step' },
        body: {
          ar: `بقالك ${countMessage('days', days, 'ar-EG')} من غير تمرين مسجّل. وقت ما تحب، افتح فيلمو ونرجع بالراحة.`,
          en: `${countMessage('days', days, 'en')} since your last logged workout. If you feel ready, open Velmo and start again gently.`,
        },
      }),
    )
    .filter(({ atUtc }) => isAhead(atUtc, now));
  const isLongAway = Date.parse(now) - Date.parse(finishedAt) >= 14 * MS_PER_DAY;
  const wasTold =
    wasShownSince(state, 'return-overdue', Date.parse(finishedAt)) ||
    wasShownSince(state, 'return', Date.parse(now) - 7 * MS_PER_DAY);
  if (reminders.length > 0 || !isLongAway || wasTold) return reminders;
  return [
    {
      id: 'return-overdue',
      atUtc: nextPlannedEvening(state, now),
      path: '/training',
      category: 'workout',
      title: { ar: 'خطوة صغيرة وترجع لتمرينك', en: "A small step, and you're back" },
      body: {
        ar: 'عدّت فترة من آخر تمرين. وقت ما تحب، افتح التطبيق ونرجع واحدة واحدة. ولو الراحة أحسن دلوقتي، قولّنا.',
        en: "It's been a while since your last logged workout. Open the app to start again gently, or to tell us that you need rest.",
      },
    },
  ];
}

/** Any evening will do where nothing is planned at all. */
function nextPlannedEvening(state: AppState, now: string): string {
  const next = nextTime(state, now, EVENING);
  const day = [0, 1, 2, 3, 4, 5, 6]
    .map((days) => shiftDate(todayOf(state, next), days))
    .find((each) => isPlanned(each, state.profile));
  return day ? localTimeOn(day, state.timezone, EVENING) : next;
}

function plateauNotice(state: AppState, now: string): NoticeOfKind[] {
  const sinceMs = Date.parse(now) - PLATEAU_DAYS * MS_PER_DAY;
  const recent = setsSince(comparedSets(state.sets, state.sessions, now), sinceMs);
  const stalled = liftsThat(liftAssessments(state, now), 'possiblePerformancePlateau').find((id) =>
    recent.some(({ exerciseId }) => exerciseId === id),
  );
  const name = exerciseById(stalled ?? '')?.name;
  if (!name) return [];
  return [
    {
      id: `plateau-${stalled}`,
      atUtc: nextTime(state, now, NOON),
      path: '/recommendations',
      category: 'progress',
      title: { ar: `أرقامك واقفة في ${name.ar}`, en: `Stalled: ${name.en}` },
      body: {
        ar: 'عندنا اقتراح بسيط من سجلك ممكن يخلّي أرقامك تزيد تاني. افتحه وقرر.',
        en: 'We have a small suggestion that may get your numbers rising again. Take a look and decide.',
      },
    },
  ];
}
