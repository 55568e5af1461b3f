import { arabicDigits, type LocalizedText, MS_PER_DAY, shiftDate, weekdayOf } from '@velmo/contracts';
import { muscleText } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import type { TrainingNotice } from '../../../state/records/notices';
import type { LocalTime } from '../../basics/clock/wall-clock';
import { freshFeedback } from '../../person/health/check-in';
import { wearableReadiness } from '../../person/health/wearable-readiness';
import { planForInput } from '../../training/plans/todays-plan';
import { EASY_FOCUSES } from '../../training/week/today';
import { weekPlan } from '../../training/week/training-week';
import { isAhead, todayOf, trainedDays, wasShownSince } from './notice-days';

type Texts = { readonly title: LocalizedText; readonly body: LocalizedText; readonly reason: LocalizedText };

const QUIET_MS = 2 * MS_PER_DAY;
const MANY_DAYS = 6;
const LONG_STREAK = 5;
const SHORT_NIGHTS = 2;
const VERY_SORE = 3;
const AT_NIGHT = ['20:00'];
const BY_DAY = ['12:00', '16:00'];

/**
 * After many days of training, short nights or with very sore muscles: that today or tomorrow may be easy. Not two days
 * in a row: by then the user has rested, or doesn't want to.
 */
export function fatigueNotice(state: AppState, now: string, at: LocalTime): TrainingNotice | undefined {
  if (wasShownSince(state, 'fatigue', Date.parse(now) - QUIET_MS)) return undefined;
  const today = todayOf(state, now);
  const easyDay = isEasyTomorrow(state, at(shiftDate(today, 1), '12:00'))
    ? undefined
    : easyDayTexts(state, now);
  // How hard today's workout will be is no news after it.
  const isDone = trainedDays(state, now).has(today);
  const texts = easyDay ?? (isDone ? undefined : (sleepTexts(state, now) ?? sorenessTexts(state, now)));
  const atUtc = (easyDay ? AT_NIGHT : BY_DAY)
    .map((clock) => at(today, clock))
    .find((each) => isAhead(each, now));
  return texts && atUtc
    ? { id: `fatigue-${today}`, atUtc, path: '/recovery', category: 'recovery', ...texts }
    : undefined;
}

/** Nobody has to be told to do what their plan says anyway. */
function isEasyTomorrow(state: AppState, tomorrow: string): boolean {
  const decision = planForInput(state, { now: tomorrow });
  return (
    decision.kind === 'rest' || (decision.kind === 'workout' && EASY_FOCUSES.includes(decision.plan.focus))
  );
}

function easyDayTexts(state: AppState, now: string): Texts | undefined {
  const today = todayOf(state, now);
  const hard = state.sessions.filter(({ plan }) => !EASY_FOCUSES.includes(plan.focus));
  const trained = trainedDays({ ...state, sessions: hard }, now);
  const lastWeek = [0, 1, 2, 3, 4, 5, 6].map((days) => shiftDate(today, -days));
  const trainedOfWeek = lastWeek.filter((day) => trained.has(day));
  const ofLastWeek = trainedOfWeek.length;
  const plan = weekPlan(state, now);
  // Nobody is sent to rest from what their own plan asks for.
  if (trainedOfWeek.every((day) => plan[weekdayOf(day)]?.kind !== 'rest')) return undefined;
  let streak = 0;
  const last = trained.has(today) ? 0 : 1;
  while (trained.has(shiftDate(today, -last - streak))) streak++;
  if (ofLastWeek < MANY_DAYS && streak < LONG_STREAK) return undefined;
  const isStreak = streak >= LONG_STREAK;
  return {
    title: { ar: 'جسمك محتاج يوم خفيف', en: 'Time for an easy day' },
    body: isStreak
      ? {
          ar: `اتمرنت ${countMessage('days', streak, 'ar-EG')} ورا بعض. بكرة راحة أو مشي خفيف، والعضلات تاخد وقتها.`,
          en: `${streak} training days in a row. Rest or an easy walk tomorrow lets the work pay off.`,
        }
      : {
          ar: `اتمرنت ${arabicDigits(ofLastWeek)} من آخر ٧ أيام. بكرة راحة أو مشي خفيف، والعضلات تاخد وقتها.`,
          en: `You trained ${ofLastWeek} of the last 7 days. Rest or an easy walk tomorrow lets the work pay off.`,
        },
    reason: {
      ar: `من سجل تمرينك: ${countMessage('trainingDays', ofLastWeek, 'ar-EG')} في آخر أسبوع.`,
      en: `From your log: ${ofLastWeek} training days in the last week.`,
    },
  };
}

function sleepTexts(state: AppState, now: string): Texts | undefined {
  const told = freshFeedback(state, now)?.poorSleepNights ?? 0;
  const watch = told < SHORT_NIGHTS ? watchOf(state, now) : undefined;
  const nights = Math.max(told, watch?.poorNights ?? 0);
  if (nights < SHORT_NIGHTS && !watch?.restingHrRaised) return undefined;
  return {
    title:
      nights >= SHORT_NIGHTS
        ? { ar: 'نومك كان قليل', en: 'Short on sleep' }
        : { ar: 'خدها أهدى النهارده', en: 'Take it easier today' },
    body:
      nights >= SHORT_NIGHTS
        ? {
            ar: `${countMessage('nights', nights, 'ar-EG')} نوم قليل ورا بعض، فخففنا مجهود النهارده شوية. لو تعبان، يوم خفيف أو راحة تمام.`,
            en: `${nights} short nights in a row, so we made today a little easier. If you feel drained, a lighter day or rest is fine.`,
          }
        : {
            ar: 'نبضك وانت مرتاح أعلى من المعتاد، فخففنا مجهود النهارده شوية. لو تعبان، الراحة تمام.',
            en: "Your resting heart rate is higher than usual, so we made today a little easier. If you're tired, rest is fine.",
          },
    reason: watch
      ? {
          ar: 'من بيانات الساعة اللي سمحت بيها (تقدير، مش قياس طبي).',
          en: 'From the watch data you allowed (an estimate, not a medical reading).',
        }
      : { ar: 'من إجابتك عن النوم في تسجيل الإحساس.', en: 'From your sleep answer in the check-in.' },
  };
}

/** What the watch tells of the nights, where it may and the user hasn't answered for themselves. */
function watchOf(state: AppState, now: string) {
  const { wearableReadiness: isAllowed, healthImports = [], sleepReportedAtUtc, timezone } = state;
  const hasAnswered = sleepReportedAtUtc && Date.parse(now) - Date.parse(sleepReportedAtUtc) <= MS_PER_DAY;
  if (isAllowed !== true || healthImports.length === 0 || hasAnswered) return undefined;
  const readiness = wearableReadiness(healthImports, timezone, now);
  return readiness.poorNights >= SHORT_NIGHTS || readiness.restingHrRaised ? readiness : undefined;
}

function sorenessTexts(state: AppState, now: string): Texts | undefined {
  const sore = Object.entries(freshFeedback(state, now)?.soreness ?? {})
    .filter(([, level]) => level >= VERY_SORE)
    .map(([muscleId]) => muscleId)
    .sort();
  const [first, second] = sore.map(muscleText);
  if (!first || !second) return undefined;
  return {
    title: { ar: 'عضلات متكسّرة جامد', en: 'Very sore today' },
    body: {
      ar: `${first.ar} و${second.ar} متكسّرين جامد. شغلهم هيبقى أخف، أو مرّن منطقة تانية النهارده.`,
      en: `${first.en} and ${second.en.toLowerCase()} are very sore. They get less work today, or train something else.`,
    },
    reason: {
      ar: 'من إحساس العضلات اللي سجّلته النهارده.',
      en: 'From the soreness you checked in today.',
    },
  };
}
