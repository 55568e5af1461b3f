import { type LocalizedText, MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { countMessage } from '@velmo/localisation';
import { isLightPlan } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { NotificationPrefs } from '../../../state/records/notices';
import { clockInWords, clockMinutes, roundQuarter } from '../../basics/clock/clock-minutes';
import { localTimeOn } from '../../basics/clock/wall-clock';
import { ramadanOn } from '../../person/health/ramadan';
import { isOptional } from '../../training/plans/optional-session';
import { workoutOfDay } from '../../training/plans/plan-of-day';
import { planForInput } from '../../training/plans/todays-plan';
import { isMeetDay } from '../../training/powerlifting/meet-dates';
import { isAhead, isToRest, todayOf } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';
import { smartTimeOn } from './notice-prefs';
import { SMART_LEAD_MINUTES, type UsualTime, usualTrainingTime } from './usual-training-time';

/** The next workout that the user is reminded of. */
export type WorkoutReminder = {
  readonly notice: NoticeOfKind;
  readonly day: string;
  /** When the notice comes. */
  readonly clock: string;
  /** When the workout usually begins. */
  readonly start: string;
};

const LIGHT_DAYS = 14;

/** Reminds of today's workout, or of tomorrow's. */
export function workoutReminder(
  state: AppState,
  now: string,
  { reminderTime }: Pick<NotificationPrefs, 'reminderTime'>,
): WorkoutReminder | undefined {
  if (isToRest(state, now)) return undefined;
  const today = todayOf(state, now);
  const isSmart = smartTimeOn(state);
  for (const day of [today, shiftDate(today, 1)]) {
    const isRamadan = ramadanOn(state, day) !== null;
    const usual = isSmart && !isRamadan ? usualTrainingTime(state, day, now) : null;
    const clock = workoutTimeOn(state, day, usual?.remind ?? reminderTime);
    const atUtc = localTimeOn(day, state.timezone, clock);
    const plan = isAhead(atUtc, now) ? planForInput(state, { now: atUtc }) : undefined;
    if (plan?.kind !== 'workout' || isMeetDay(plan)) continue;
    const mayBeLeftOut = isOptional(plan.plan, state.profile, atUtc);
    if (mayBeLeftOut && leavesOutLight(state, now)) continue;
    const minutes = Math.ceil(workoutOfDay(plan, state, atUtc).plan.estimatedSeconds / 60);
    return {
      day,
      clock,
      start: usual?.start ?? clock,
      notice: {
        id: `workout-${day}`,
        atUtc,
        path: '/training',
        category: 'workout',
        ...(mayBeLeftOut ? offer(plan.plan.title, minutes) : call(plan.plan.title, minutes)),
        reason: reasonFor(clock, usual, { isRamadan, isSmart }),
      },
    };
  }
  return undefined;
}

const call = ({ ar, en }: LocalizedText, minutes: number) => ({
  title: { ar: 'تمرينك جاهز', en: 'Your workout is ready' },
  body: {
    ar: `${ar} · حوالي ${countMessage('minutes', minutes, 'ar-EG')}. يلا بينا!`,
    en: `${en} · about ${minutes} min. Let's go!`,
  },
});

/** Home leaves it open, and so does the phone. */
const offer = ({ ar, en }: LocalizedText, minutes: number) => ({
  title: { ar: 'حركة خفيفة لو تحب', en: 'Light movement, if you like' },
  body: {
    ar: `${ar} · حوالي ${countMessage('minutes', minutes, 'ar-EG')}، اختياري.`,
    en: `${en} · about ${minutes} min, optional.`,
  },
});

/** Whether somebody who has trained for some time lets the light sessions between the workouts pass. */
function leavesOutLight({ sessions }: Pick<AppState, 'sessions'>, now: string): boolean {
  const sinceMs = Date.parse(now) - LIGHT_DAYS * MS_PER_DAY;
  const done = sessions.filter(({ status }) => status === 'completed');
  const isRecent = ({ startedAt }: (typeof done)[number]) => Date.parse(startedAt) >= sinceMs;
  return !done.every(isRecent) && !done.some((session) => isRecent(session) && isLightPlan(session.plan));
}

/** When the user is reminded on a day: at the hour of training that they chose for Ramadan, else as usual. */
export const workoutTimeOn = (state: Pick<AppState, 'ramadan'>, day: string, clock: string): string =>
  ramadanOn(state, day)?.trainingTime ?? roundQuarter(clock);

function reasonFor(
  clock: string,
  usual: UsualTime | null,
  { isRamadan, isSmart }: { readonly isRamadan: boolean; readonly isSmart: boolean },
): LocalizedText {
  const at = clockInWords(clock);
  if (isRamadan) {
    return {
      ar: `ميعاد تمرين رمضان اللي اخترته (${at.ar}).`,
      en: `The Ramadan training time you chose (${at.en}).`,
    };
  }
  if (usual?.remind) return learnedReason(usual, usual.remind);
  if (usual) {
    return {
      ar: `غالباً بتبدأ حوالي ${clockInWords(usual.start).ar}، وده جوه ساعات الهدوء، فالتذكير هييجي في ميعادك الثابت (${at.ar}).`,
      en: `You usually start around ${clockInWords(usual.start).en}, inside your quiet hours, so the reminder comes at your fixed time (${at.en}).`,
    };
  }
  return isSmart
    ? {
        ar: `ميعاد التذكير: ${at.ar}. بعد ٤ تمارين هنعرف ميعادك المعتاد.`,
        en: `Reminder time: ${at.en}. After 4 workouts we'll know your usual time.`,
      }
    : { ar: `ميعاد التذكير اللي اخترته (${at.ar}).`, en: `The reminder time you chose (${at.en}).` };
}

function learnedReason({ start, weekday, samples }: UsualTime, remind: string): LocalizedText {
  const day = weekday === null ? undefined : REMINDER_WEEKDAY_NAMES[weekday];
  // The quiet hours or midnight may have moved it.
  const isAsUsual = clockMinutes(start) - clockMinutes(remind) === SMART_LEAD_MINUTES;
  const lead = isAsUsual ? { ar: ' بنص ساعة', en: '30 minutes ' } : { ar: '', en: '' };
  return {
    ar: `عادةً بتبدأ حوالي ${clockInWords(start).ar}${day ? ` يوم ${day.ar}` : ''} (حسب آخر ${countMessage('workouts', samples, 'ar-EG')})، فبنفكّرك قبلها${lead.ar}.`,
    en: `You usually start around ${clockInWords(start).en}${day ? ` on ${day.en}` : ''} (last ${countMessage('workouts', samples, 'en')}), so we remind you ${lead.en}before.`,
  };
}

/** 0 is Sunday. */
const REMINDER_WEEKDAY_NAMES: readonly LocalizedText[] = [
  { ar: 'الحد', en: 'Sundays' },
  { ar: 'الاتنين', en: 'Mondays' },
  { ar: 'التلات', en: 'Tuesdays' },
  { ar: 'الأربع', en: 'Wednesdays' },
  { ar: 'الخميس', en: 'Thursdays' },
  { ar: 'الجمعة', en: 'Fridays' },
  { ar: 'السبت', en: 'Saturdays' },
];
