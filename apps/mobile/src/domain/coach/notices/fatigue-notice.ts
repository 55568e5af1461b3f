/*
 * Tells a tired user that tomorrow or today may be easy. Many training days come first and speak
 * of tomorrow, in the evening; short nights or sore muscles speak of today, around midday. Both
 * kinds share one id per day and one quiet period, so advice on one also silences the other. Where
 * the plan is easy anyway, or no hour is left for the notice, nothing is said.
 */
import { arabicDigits, type LocalizedText, MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { muscleText } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import type { LocalTime } from '../../basics/clock/wall-clock';
import {
  type BadNights,
  badNights,
  manyTrainingDays,
  verySoreMuscles,
} from '../../progress/readiness/tired-today';
import { planForInput } from '../../training/plans/todays-plan';
import { isEasyPlan, trainedDays } from '../../training/week/today';
import { isAhead, todayOf, wasShownSince } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';

/**
 * The part of the notice that depends on the cause; id, time and path are added in fatigueNotice.
 */
type Texts = { readonly title: LocalizedText; readonly body: LocalizedText; readonly reason: LocalizedText };

/**
 * Counted back from now to the last fatigue notice, whichever cause that one had.
 */
const QUIET_MS = 2 * MS_PER_DAY;
/**
 * For advice about tomorrow: the evening is late enough to know today's training and early enough
 * to plan.
 */
const AT_NIGHT = ['20:00'];
/**
 * For advice about today. The second hour is there for when the first has passed.
 */
const BY_DAY = ['12:00', '16:00'];

/**
 * After many days of training, short nights or with very sore muscles: that today or tomorrow may be easy. Not two days
 * in a row: by then the user has rested, or doesn't want to.
 */
export function fatigueNotice(state: AppState, now: string, at: LocalTime): NoticeOfKind | undefined {
  if (wasShownSince(state, 'fatigue', Date.parse(now) - QUIET_MS)) return undefined;
  const today = todayOf(state, now);
  // An easy tomorrow needs no advice, so the count of training days is skipped and the tiredness
  // of today gets its turn.
  const easyDay = isEasyOn(state, at(shiftDate(today, 1), '12:00')) ? undefined : easyDayTexts(state, now);
  // How hard today's workout will be is no news after it, nor where it was easy anyway.
  const isToCome = !trainedDays(state, now).has(today) && !isEasyOn(state, now);
  // Advice for tomorrow goes before advice for today, so a user with many training days and bad
  // nights hears about the training days.
  const texts = easyDay ?? (isToCome ? tiredTexts(state, now) : undefined);
  // Takes the first hour still ahead. At 13:00 a notice about today comes at 16:00; after 16:00
  // there is none. After 20:00 the advice about tomorrow is dropped too, without falling back to
  // the texts about today.
  const atUtc = (easyDay ? AT_NIGHT : BY_DAY)
    .map((clock) => at(today, clock))
    .find((each) => isAhead(each, now));
  return texts && atUtc
    ? { id: `fatigue-${today}`, atUtc, path: '/recovery', category: 'recovery', ...texts }
    : undefined;
}

function tiredTexts(state: AppState, now: string): Texts | undefined {
  const nights = badNights(state, now);
  // Sleep goes before soreness; sore muscles are looked at only when there are no bad nights.
  return nights ? sleepTexts(nights) : sorenessTexts(verySoreMuscles(state, now));
}

/** Nobody has to be told to do what their plan says anyway. */
function isEasyOn(state: AppState, instant: string): boolean {
  // Covers days of rest and light workouts alike. Any other kind of decision counts as not easy.
  const decision = planForInput(state, { now: instant });
  return decision.kind === 'rest' || (decision.kind === 'workout' && isEasyPlan(decision.plan));
}

function easyDayTexts(state: AppState, now: string): Texts | undefined {
  const many = manyTrainingDays(state, now);
  if (!many) return undefined;
  // A run of days is the stronger message and wins. Without one, the body falls back to the count
  // over the last 7 days, which the reason gives in both cases.
  const { inARow, ofLastWeek } = many;
  return {
    title: { ar: 'جسمك محتاج يوم خفيف', en: 'Time for an easy day' },
    body: inARow
      ? {
          ar: `اتمرنت ${countMessage('days', inARow, 'ar-EG')} ورا بعض. بكرة راحة أو مشي خفيف، عشان عضلاتك ترتاح.`,
          en: `You've trained ${inARow} days in a row. Rest tomorrow or take an easy walk, so that your muscles recover.`,
        }
      : {
          ar: `اتمرنت ${arabicDigits(ofLastWeek)} من آخر ٧ أيام. بكرة راحة أو مشي خفيف، عشان عضلاتك ترتاح.`,
          en: `You trained on ${ofLastWeek} of the last 7 days. Rest tomorrow or take an easy walk, so that your muscles can recover.`,
        },
    reason: {
      ar: `من سجل تمرينك: ${countMessage('trainingDays', ofLastWeek, 'ar-EG')} في آخر أسبوع.`,
      en: `From your log: ${countMessage('trainingDays', ofLastWeek, 'en')} in the last week.`,
    },
  };
}

/**
 * Zero nights is a real case: the finding then rests on a raised resting heart rate, so title and
 * body must not speak of sleep. The reason names the watch or the user's own answer, whichever the
 * finding came from.
 */
function sleepTexts({ nights, isFromWatch }: BadNights): Texts {
  return {
    title:
      nights > 0
        ? { ar: 'نومك كان قليل', en: 'Not enough sleep' }
        : { ar: 'النهارده على الهادي', en: 'Take it easier today' },
    body:
      nights > 0
        ? {
            ar: `نومك كان قليل ${countMessage('nights', nights, 'ar-EG')} ورا بعض، فخفّفنا مجهود النهارده شوية. ولو فيه تعب، عادي تاخد يوم خفيف أو راحة.`,
            en: `${nights} nights in a row with little sleep, so we made today a little easier. If you're still tired, an even lighter day or rest is fine.`,
          }
        : {
            ar: 'نبضك وقت الراحة أعلى من المعتاد، فخفّفنا مجهود النهارده شوية. ولو فيه تعب، ارتاح عادي.',
            en: "Your resting heart rate is higher than usual, so we made today a little easier. If you're tired, rest is fine.",
          },
    reason: isFromWatch
      ? {
          ar: 'من بيانات ساعتك الذكية اللي سمحت بيها (تقدير، مش قياس طبي).',
          en: 'From the watch data you allowed (an estimate, not a medical reading).',
        }
      : { ar: 'من إجابتك عن نومك في أسئلة اليوم.', en: 'Based on what you said about your sleep.' },
  };
}

/**
 * Needs two muscles, since the sentence names a pair; a single sore muscle gives no notice, and a
 * third one isn't named.
 */
function sorenessTexts(muscles: readonly string[]): Texts | undefined {
  const [first, second] = muscles.map(muscleText);
  if (!first || !second) return undefined;
  return {
    title: { ar: 'عضلاتك متكسّرة جامد', en: 'Very sore today' },
    body: {
      ar: `${first.ar} و${second.ar} متكسّرين جامد. تمرينهم هيبقى أخف، أو مرّن منطقة تانية النهارده.`,
      en: `${first.en} and ${second.en.toLowerCase()} are very sore. They get less work today, or you can train something else.`,
    },
    reason: {
      ar: 'من إحساس العضلات اللي سجّلته النهارده.',
      en: 'Based on how sore you said you are today.',
    },
  };
}
