/*
 * Builds the notices of an ordinary day from the app's state and a given moment, without
 * scheduling anything itself. The workout reminder is worked out first, because its day and times
 * steer the partner and water notices. Each builder turns a local clock time into a UTC moment and
 * gives undefined when its notice has no place, and `routineNotices` drops those. The weekly
 * notice also draws on the week's review, which is asked for as of the end of today so that its
 * answer holds all day.
 */
import { type LocalizedText, MS_PER_HOUR, nextWeekStart, shiftDate, weekdayOf } from '@velmo/contracts';
import {
  type ConsistencyRecord,
  daysToMeet,
  deriveConsistency,
  isTrainingStopped,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { NotificationPrefs } from '../../../state/records/notices';
import { clockInWords, clockMinutes, clockOf } from '../../basics/clock/clock-minutes';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { rememberedAnswer } from '../../basics/remembered-answer';
import { completeNutritionDays } from '../../nutrition/reviews/food-days';
import { ramadanOn } from '../../person/health/ramadan';
import { weekdayName } from '../../training/week/adherence';
import { deriveWeeklyReview } from '../review/weekly-review';
import { isAhead, todayOf, workoutsOfGoal } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';
import { partnerNotice } from './partner-notice';
import { type WorkoutReminder, workoutReminder } from './workout-reminder';

/**
 * Leads are minutes before the workout, and the `FROM` times are the earliest clock that a lead
 * may reach.
 */
const PARTNER_LEAD_MINUTES = 180;
const PARTNER_FROM = clockMinutes('09:00');
const WATER_LEAD_MINUTES = 90;
const WATER_FROM = clockMinutes('07:00');
const WATER_AFTER_IFTAR_MINUTES = 60;
const LOGGING_DAYS = 7;
const WEEKLY_REVIEW_WINDOW_MS = 36 * MS_PER_HOUR;

/** The reminders of an ordinary day: the workout and who could join it, water, food, and the week's summary. */
export function routineNotices(state: AppState, now: string, prefs: NotificationPrefs): NoticeOfKind[] {
  // Undefined when there is no workout to remind of: then no partner is suggested, and water falls
  // back to a time of its own.
  const reminder = workoutReminder(state, now, prefs);
  return [
    reminder?.notice,
    reminder && prefs.social ? partnerFor(state, reminder, now) : undefined,
    prefs.hydration ? waterNotice(state, reminder, now) : undefined,
    foodLogNotice(state, now),
    weeklyNotice(state, now),
  ].filter((notice) => notice !== undefined);
}

function partnerFor(state: AppState, { day, start }: WorkoutReminder, now: string): NoticeOfKind | undefined {
  // A workout at 18:00 gives 15:00; one at 10:00 would give 07:00 and is moved to 09:00. The floor
  // also keeps a workout soon after midnight from giving negative minutes.
  const remindAt = clockOf(Math.max(PARTNER_FROM, clockMinutes(start) - PARTNER_LEAD_MINUTES));
  const [remindAtUtc, startUtc] = [remindAt, start].map((clock) => localTimeOn(day, state.timezone, clock));
  // Because of the floor, the reminder can fall after the start: for a workout at 08:00 it would
  // come at 09:00, so there is none.
  if (!remindAtUtc || !startUtc || !isAhead(startUtc, remindAtUtc)) return undefined;
  return partnerNotice(state, { day, startUtc, startLocal: start, remindAtUtc }, now) ?? undefined;
}

function waterNotice(
  state: AppState,
  reminder: WorkoutReminder | undefined,
  now: string,
): NoticeOfKind | undefined {
  // The reminder's day needn't be today, and Ramadan is looked up for that same day.
  const day = reminder?.day ?? todayOf(state, now);
  const ramadan = ramadanOn(state, day);
  // Ramadan goes before the workout: with iftar at 18:05 the notice comes at 19:05, even on a
  // training day. Otherwise the lead counts back from the reminder's `clock`, not from the
  // `start`: 17:00 gives 15:30, and 08:00 gives 07:00 instead of 06:30.
  const clock = ramadan
    ? clockOf(clockMinutes(ramadan.iftarTime) + WATER_AFTER_IFTAR_MINUTES)
    : reminder
      ? clockOf(Math.max(WATER_FROM, clockMinutes(reminder.clock) - WATER_LEAD_MINUTES))
      : '13:30';
  const atUtc = localTimeOn(day, state.timezone, clock);
  if (!isAhead(atUtc, now)) return undefined;
  // The day in the id makes it one water notice a day, and a new id the next day. The texts spread
  // in last must follow the same order of cases as the clock above, or words and time would
  // disagree.
  return {
    id: `hydration-${day}`,
    atUtc,
    path: '/food',
    category: 'hydration',
    title: { ar: 'اشرب مية', en: 'Time for water' },
    ...(ramadan ? WATER_AT_NIGHT : reminder ? waterBefore(reminder, clock) : WATER_ANY_TIME),
  };
}

/**
 * `reason` may be left out, as in the text for any time.
 */
type WaterTexts = { readonly body: LocalizedText; readonly reason?: LocalizedText };

const WATER_AT_NIGHT: WaterTexts = {
  body: {
    ar: 'بين الفطار والسحور اشرب المية على فترات: كوباية كل ساعة أحسن من لتر مرة واحدة.',
    en: 'Between iftar and suhoor, drink a little at a time: a glass an hour is better than a litre at once.',
  },
  reason: {
    ar: 'تذكير المية اللي شغّلته. في رمضان بييجي بعد الفطار.',
    en: 'You turned on the water reminder. In Ramadan it comes after iftar.',
  },
};
const WATER_ANY_TIME: WaterTexts = {
  body: {
    ar: 'كوباية مية دلوقتي. في الحر والكارديو جسمك محتاج مية أكتر.',
    en: 'A glass of water now. Hot days and cardio need more.',
  },
};
/**
 * The reason names the 90 minutes only where they are true. With a start at 18:00 and water at
 * 16:30 they are; when the floor of 07:00 applies, or the reminder's clock isn't the start, the
 * gap differs and the general wording is used.
 */
const waterBefore = ({ start }: WorkoutReminder, clock: string): WaterTexts => ({
  body: {
    ar: `اشرب كوباية مية أو اتنين دلوقتي، وخد إزازة معاك لتمرين الساعة ${clockInWords(start).ar}.`,
    en: `Drink a glass or two of water now, and take a bottle to your ${clockInWords(start).en} workout.`,
  },
  reason:
    clockMinutes(start) - clockMinutes(clock) === WATER_LEAD_MINUTES
      ? {
          ar: 'تذكير المية اللي شغّلته، قبل تمرينك بساعة ونص.',
          en: 'The water reminder you turned on, 90 minutes before your workout.',
        }
      : {
          ar: 'انت شغّلت التذكير ده عشان تشرب مية قبل تمرينك.',
          en: 'You turned on this reminder to drink water before your workout.',
        },
});

function foodLogNotice(state: AppState, now: string): NoticeOfKind | undefined {
  const today = todayOf(state, now);
  const atUtc = localTimeOn(today, state.timezone, '20:30');
  // Days are compared as text, which works because year, month and day stand in that order. On
  // 2025-03-10 the look back reaches 2025-03-03, that day included.
  const hasLoggedSince = (day: string) => state.meals.some(({ localDay }) => localDay >= day);
  // Who doesn't write down what they eat isn't asked for it every evening.
  const isMissing = hasLoggedSince(shiftDate(today, -LOGGING_DAYS)) && !hasLoggedSince(today);
  // Logging one meal today is enough to end the notice the next time this runs, as is 20:30 having
  // passed.
  if (!state.nutritionEnabled || !isMissing || !isAhead(atUtc, now)) return undefined;
  return {
    id: `nutrition-${today}`,
    atUtc,
    path: '/food',
    category: 'nutrition',
    title: { ar: 'أكلت إيه النهارده؟', en: 'What did you eat today?' },
    body: {
      ar: 'سجّل وجباتك في دقيقة، أو صوّر طبقك. البروتين بيفرق في نتيجتك.',
      en: 'It takes a minute to log your meals, or just take a photo of your plate. Protein makes a difference to your results.',
    },
  };
}

/** The day whose morning has the week's summary. */
export const lastDayOfWeek = (state: Pick<AppState, 'timezone' | 'profile'>, now: string): string =>
  shiftDate(nextWeekStart(todayOf(state, now), state.profile), -1);

function weeklyNotice(state: AppState, now: string): NoticeOfKind | undefined {
  const lastDay = lastDayOfWeek(state, now);
  // Nobody looks back on their week between two attempts.
  const isMeet = daysToMeet(lastDay, state.profile) === 0;
  // On the day of a meet the summary waits from 11:00 until 20:00.
  const atUtc = localTimeOn(lastDay, state.timezone, isMeet ? '20:00' : '11:00');
  // Who is to see a doctor first has no workouts to count.
  if (!isAhead(atUtc, now) || isTrainingStopped(state)) return undefined;
  const { profile, sets: events, sessions } = state;
  const consistency = deriveConsistency({ profile, events, sessions, now });
  // A week off, for an illness perhaps, needs no summary.
  if (consistency.weeklyDays === 0) return undefined;
  const day = weekdayName(weekdayOf(lastDay));
  // The review is read only within 36 hours of the notice, that limit included. Three days ahead,
  // 72 hours, the body just counts workouts; built again closer to the time, it gets the review's
  // first line, if there is one.
  const isNear = Date.parse(atUtc) - Date.parse(now) <= WEEKLY_REVIEW_WINDOW_MS;
  const line = isNear ? weeklyReviewLine(state, now) : null;
  const body = line
    ? {
        ar: `${line.ar} افتح الملخص وشوف الخطوات الجاية.`,
        en: `${line.en} Open the summary to see what to do next.`,
      }
    : workoutsSoFar(consistency);
  // The id carries the last day of the week, so building it again during the week gives the same
  // id, though the body may have changed.
  return {
    id: `weekly-${lastDay}`,
    atUtc,
    path: '/recommendations',
    category: 'weekly',
    title: { ar: 'ملخص أسبوعك', en: 'Your week, summed up' },
    body,
    reason: {
      ar: `الملخص الأسبوعي اللي شغّلته، في آخر يوم من أسبوعك: ${day.ar}.`,
      en: `The weekly summary you turned on. It comes on the last day of your week: ${day.en}.`,
    },
  };
}

/** For who doesn't open the app until then. */
function workoutsSoFar(consistency: ConsistencyRecord): LocalizedText {
  // Reuses the record that `weeklyNotice` has derived already, so this text needs no review.
  const workouts = workoutsOfGoal(consistency);
  return {
    ar: `تمارين الأسبوع ده: ${workouts.ar}. شوف تقدّمك واستعد للأسبوع الجاي.`,
    en: `${workouts.en} this week. See your progress and get ready for next week.`,
  };
}

/**
 * The fields of the state that the remembered review depends on. When the review starts to read
 * another field, it belongs here too. `satisfies` makes a name that isn't in `AppState` a type
 * error, while `as const` keeps the exact names.
 */
const REVIEWED = [
  'id',
  'sets',
  'sessions',
  'meals',
  'targets',
  'nutritionEnabled',
  'profile',
  'nutritionReview',
  'timezone',
  'nutritionBody',
  'nutritionFormula',
  'bodyweights',
  'pregnancy',
  'equipment',
] as const satisfies readonly (keyof AppState)[];

/** The first thing that the week's review says; null where it has nothing to say. The same all day. */
export const weeklyReviewLine = (state: AppState, now: string): LocalizedText | null =>
  reviewLine(state, localTimeOn(todayOf(state, now), state.timezone, '23:59'));

/**
 * `weeklyReviewLine` passes 23:59 of the local day as `now`, so calls at 09:00 and 17:00 ask the
 * same question. A review without lines gives null, which sends `weeklyNotice` back to counting
 * workouts.
 */
const reviewLine = rememberedAnswer(REVIEWED, (state, now): LocalizedText | null => {
  const review = deriveWeeklyReview({ ...state, now, completeNutritionDays: completeNutritionDays(state) });
  return review.lines[0] ?? null;
});
