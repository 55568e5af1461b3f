/*
 * Decides which notices the user's log calls for, and holds the rules on side differences, lagging
 * cardio and weekly encouragement. The list of rules is chosen at once, but each comes back as an
 * unrun function, so its reading of plans and sets waits until the caller runs it. A rule gets the
 * state, the current instant and a converter from a local day and clock to an instant, and gives
 * undefined as soon as one of its conditions fails. Somebody who is resting gets a shorter list,
 * and a spared body drops the rules that push for more training.
 */
import {
  arabicDigits,
  dayOrUtcDay,
  daysOfWeek,
  type LocalizedText,
  MS_PER_DAY,
  mondayOf,
  weekdayOf,
  weekStartOf,
} from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { countMessage } from '@velmo/localisation';
import {
  deriveConsistency,
  detectSideImbalances,
  eventsOfUser,
  isWalkPossible,
  OFF_TRAINING_MIX,
  performedSets,
  resolveTrainingMix,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { LocalTime } from '../../basics/clock/wall-clock';
import { isBodySpared } from '../../person/body/pregnancy';
import { weeklyQuest } from '../../progress/goals/weekly-quest';
import { isCardioOptional } from '../../training/plans/optional-session';
import { planForInput } from '../../training/plans/todays-plan';
import { haveWeekdaysChanged } from '../../training/program/weekdays-stood';
import { healthProgress, weekPlan } from '../../training/week/training-week';
import { deloadNotice } from './deload-notice';
import { fatigueNotice } from './fatigue-notice';
import { foodQualityNotice } from './food-quality-notice';
import { microNotice } from './micro-notice';
import { muscleGapNotice } from './muscle-gap-notice';
import { clockOutsideFast, isAhead, isToRest, nextTime, nextWeekday, todayOf } from './notice-days';
import type { NoticeOfKind } from './notice-kinds';
import { proteinNotice } from './protein-notice';

/**
 * Undefined means there is nothing to say. The third argument turns a local day and clock into an
 * instant, so a rule can ask for the plan of another day as well as set the time of its notice.
 */
type Rule = (state: AppState, now: string, at: LocalTime) => NoticeOfKind | undefined;

/**
 * Weekdays count from Sunday as 0.
 */
const WEDNESDAY = 3;
/** At the end of a week there is time to catch up. */
const LAST_DAYS = 2;
/**
 * In minutes. It caps the walk that is suggested, however much of the target is left.
 */
const LONGEST_WALK = 30;
/**
 * From this many consistent weeks on, the streak is added to the encouragement.
 */
const MANY_WEEKS = 2;

/** What the log asks for: one notice of each kind at most, each found by itself. */
export const adaptiveNotices = (
  state: AppState,
  now: string,
  at: LocalTime,
): readonly (() => NoticeOfKind | undefined)[] =>
  rulesFor(state, now).map((rule) => () => rule(state, now, at));

/**
 * Only the first gap found is told, so the order in which detectSideImbalances returns them
 * decides which exercise is named.
 */
const imbalanceNotice: Rule = (state, now) => {
  const [gap] = detectSideImbalances({ events: state.sets, now, userId: state.id });
  if (!gap) return undefined;
  const { exerciseId, weakerSide, gapPercent } = gap;
  // The catalog may not know an exercise that is still in the log; a general name keeps the
  // sentence whole.
  const name = exerciseById(exerciseId)?.name ?? { ar: 'تمرين ناحية واحدة', en: 'a one-sided exercise' };
  const today = todayOf(state, now);
  // Exercise and week make up the id, so running the rule again in the same week gives the same
  // id.
  return {
    id: `imbalance-${exerciseId}-${mondayOf(today)}`,
    atUtc: nextTime(state, now, '12:00'),
    path: '/progress',
    category: 'progress',
    title: { ar: `فرق بين الناحيتين في ${name.ar}`, en: `Your left and right sides differ: ${name.en}` },
    body: {
      ar: `الناحية ${weakerSide === 'left' ? 'الشمال' : 'اليمين'} أضعف بحوالي ${arabicDigits(gapPercent)}٪. ابدأ كل مجموعة بيها، وخلّي الناحية التانية تعمل نفس العدّات.`,
      en: `Your ${weakerSide} side is about ${gapPercent}% weaker. Start each set with that side, then do the same number of reps on the other.`,
    },
  };
};

/**
 * The conditions narrow down step by step: cardio is wanted, a day is left for it, the minutes are
 * behind, and the user had a fair chance to do them. Any one that fails ends the rule.
 */
const cardioNotice: Rule = (state, now, at) => {
  const { profile } = state;
  const mix = resolveTrainingMix(profile, now);
  // resolveTrainingMix gives a mix even where the profile has none, so the profile itself is
  // checked too: without a mix of their own, nobody is reminded of one.
  if (!profile.trainingMix || mix.cardioDaysPerWeek <= 0 || !mix.nudges || !mix.weeklyCardioMinutes) {
    return undefined;
  }
  // Nobody is behind with what may be left out, unless they set a target of their own.
  const hasOwnTarget = mix.weeklyCardioMinutes !== OFF_TRAINING_MIX.weeklyCardioMinutes;
  if (isCardioOptional(profile, now) && !hasOwnTarget) return undefined;
  const today = todayOf(state, now);
  const week = daysOfWeek(today, profile);
  // Nobody is sent out on a day of rest, nor for a walk where the plan has a run.
  const day = week.slice(-LAST_DAYS).find((each) => {
    // The plan is asked for at noon of the day in question, not for now, because that day may be
    // tomorrow.
    const decision = planForInput(state, { now: at(each, '12:00') });
    const isForCardio = decision.kind === 'workout' && decision.plan.focus === 'cardio';
    // Days are ISO dates, so comparing them as text puts them in time order. The first day that
    // fits wins, and days already over are left out.
    return each >= today && decision.kind !== 'rest' && !isForCardio;
  });
  if (!day) return undefined;
  // Ten o'clock is the wish; the clock moves where it would fall into a fast.
  const atUtc = at(day, clockOutsideFast(state, day, '10:00'));
  if (!isAhead(atUtc, now) || !isWalkPossible(profile, now)) return undefined;
  // The same figures as on Home.
  const cardio = weeklyQuest(state, now).items.find(({ id }) => id === 'cardio');
  // Half of the target is enough for silence. With a target of 90, 45 minutes done gives no
  // notice, while 40 lets the rule go on.
  if (!cardio || cardio.done >= cardio.target / 2) return undefined;
  // Nobody is behind who did all that was planned so far, was away, or has only just begun.
  const trained = Object.values(healthProgress(state, now).days);
  // Counts days with cardio, not minutes: three short sessions keep up with three planned days
  // even if the minutes fall short.
  const cardioDays = trained.filter((each) => each.cardio).length;
  // Only the days before the last two count as planned so far, since the last two are the time to
  // catch up. With two cardio days planned among them and one done, the user is behind; with two
  // done, they aren't. No training at all this week reads as being away.
  const isBehind = trained.length > 0 && cardioDays < plannedCardio(state, week.slice(0, -LAST_DAYS), now);
  // A plan whose weekdays changed within the last 7 days can't be held against what was done under
  // the earlier one.
  if (!isBehind || isFirstWeek(state, today) || haveWeekdaysChanged(state, 7, now)) return undefined;
  const { done, target } = cardio;
  // Less than half is done here, so the rest is above zero. Target 90 and 40 done leaves 50,
  // capped to 30; target 40 and 15 done gives a walk of 25.
  const walk = Math.min(LONGEST_WALK, target - done);
  return {
    id: `cardio-target-${mondayOf(today)}`,
    atUtc,
    path: '/training',
    category: 'workout',
    title: { ar: 'الكارديو ناقص الأسبوع ده', en: 'Cardio is behind this week' },
    body: {
      ar: `الكارديو لحد دلوقتي: ${arabicDigits(done)} من ${countMessage('minutes', target, 'ar-EG')}. مشي سريع ${countMessage('minutes', walk, 'ar-EG')} النهارده بيقرّبك من هدفك.`,
      en: `${done} of ${target} cardio minutes so far. A brisk walk today (${walk} min) gets you closer to your target.`,
    },
  };
};

/**
 * Looks up each date by its weekday in the plan of the week. A weekday without an entry counts as
 * no cardio.
 */
function plannedCardio(state: AppState, days: readonly string[], now: string): number {
  const week = weekPlan(state, now);
  return days.filter((day) => week[weekdayOf(day)]?.kind === 'cardio').length;
}

/**
 * True when setup was finished on or after the first day of the current week. For a week that
 * starts on 2026-01-05, setup on the 7th counts and setup on the 4th doesn't. Without a setup time
 * the user is taken as no beginner.
 */
function isFirstWeek({ tourProgress, timezone, profile }: AppState, today: string): boolean {
  const setupDoneAt = tourProgress?.setupDoneAtUtc;
  return setupDoneAt !== undefined && dayOrUtcDay(setupDoneAt, timezone) >= weekStartOf(today, profile);
}

/**
 * One line of encouragement for a Wednesday morning, with the streak behind it once that is long
 * enough.
 */
const motivationNotice: Rule = (state, now, at) => {
  const wednesday = nextWeekday(todayOf(state, now), WEDNESDAY);
  // Taken from the Wednesday and not from today, so that the line and the id belong to the week in
  // which the notice comes.
  const monday = mondayOf(wednesday);
  const atUtc = at(wednesday, '09:30');
  // Who rests that day, or has trained already, isn't called to train.
  const isToTrain = planForInput(state, { now: atUtc }).kind === 'workout';
  // Two filters apply: calls to train go out only on a day with a workout, and the comparison with
  // last month needs a month of training. Both compare by identity, so the constants must be the
  // very objects that stand in MOTIVATION_LINES; a copy with the same text would slip through.
  const line = lineOfWeek(
    monday,
    (each) => (isToTrain || !CALLS.includes(each)) && (each !== LAST_MONTH || hasTrainedForMonth(state, now)),
  );
  const isOff = state.profile.restDays?.includes(wednesday) === true;
  // How the user felt is measured against the time of the notice, not against now. Low energy told
  // on Monday at 20:00 is 37.5 hours old on Wednesday at 09:30 and holds the notice back; told on
  // Sunday at 20:00 it is 61.5 hours old and doesn't.
  if (!isAhead(atUtc, now) || !line || isOff || wasUnwell(state, atUtc)) return undefined;
  const { profile, sets: events, sessions } = state;
  const { consistentWeeks } = deriveConsistency({ profile, events, sessions, now });
  const isRunning = consistentWeeks >= MANY_WEEKS;
  const streak = streakText(consistentWeeks);
  return {
    id: `motivation-${monday}`,
    atUtc,
    path: '/training',
    category: 'motivation',
    title: { ar: 'كلمة تشجيع', en: 'A little encouragement' },
    body: isRunning ? { ar: `${line.ar} ${streak.ar}`, en: `${line.en} ${streak.en}` } : line,
  };
};

const streakText = (weeks: number): LocalizedText => ({
  ar: `${countMessage('weeks', weeks, 'ar-EG')} التزام ورا بعض، كمّل!`,
  en: `${weeks} full weeks in a row. Keep it going!`,
});

/** Who was worn out or asked for rest a day or two ago isn't pushed yet. */
const wasUnwell = ({ feedback, feedbackReportedAtUtc = '' }: AppState, atUtc: string): boolean =>
  (feedback.energy === 'low' || feedback.restRequested) &&
  Date.parse(atUtc) - Date.parse(feedbackReportedAtUtc) < 2 * MS_PER_DAY;

function lineOfWeek(monday: string, suits: (line: LocalizedText) => boolean): LocalizedText | undefined {
  // Numbers the weeks since 1970, so consecutive Mondays give consecutive numbers. 2026-01-05 is
  // day 20458, which gives week 2922.
  const week = Math.floor(Date.parse(`${monday}T12:00:00.000Z`) / (7 * MS_PER_DAY));
  const lines = MOTIVATION_LINES.filter(suits);
  // The remainder is taken over the lines that suit. Week 2922 gives index 2 of all eight lines,
  // but index 0 when the two calls are left out, so the line can change within a week if the
  // filter does. With no line left the result is undefined.
  return lines[week % lines.length];
}

const hasTrainedForMonth = ({ sets, id }: AppState, now: string): boolean => {
  // Takes the first event as the oldest, so it relies on the sets coming in time order.
  const first = eventsOfUser(performedSets(sets, now), id)[0];
  return first !== undefined && Date.parse(now) - Date.parse(first.occurredAtUtc) >= 30 * MS_PER_DAY;
};

const LAST_MONTH: LocalizedText = {
  ar: 'قارن نفسك بالشهر اللي فات، مش بحد تاني.',
  en: 'Compare yourself with how you were last month, not with anybody else.',
};

const JUST_TRAIN: LocalizedText = {
  ar: 'مش لازم تمرين النهارده يبقى أحسن تمارينك؛ المهم تتمرن.',
  en: "It doesn't have to be your best workout. It just has to happen.",
};

const TRAIN_SHORT: LocalizedText = {
  ar: '٢٠ دقيقة النهارده أحسن من ساعة مش هتيجي.',
  en: 'Twenty minutes today is better than an hour that never happens.',
};

/**
 * Lines that tell the user to train today; they are held back on any day without a workout.
 */
const CALLS: readonly LocalizedText[] = [JUST_TRAIN, TRAIN_SHORT];

/**
 * The position matters: lineOfWeek picks by index, so adding, removing or moving a line changes
 * which one a given week shows.
 */
export const MOTIVATION_LINES: readonly LocalizedText[] = Object.freeze([
  JUST_TRAIN,
  {
    ar: 'كل مجموعة بتسجّلها بتخلّي البرنامج يفهمك أكتر.',
    en: 'Every set you log teaches your plan a little more about you.',
  },
  {
    ar: 'القوة بتتبني في الأيام العادية، مش في الأيام المثالية.',
    en: 'Strength is built on ordinary days, not perfect ones.',
  },
  TRAIN_SHORT,
  {
    ar: 'الراحة جزء من الخطة، والرجوع بعدها هو الالتزام.',
    en: 'Rest is part of the plan; coming back after it is what counts.',
  },
  {
    ar: 'الأول اتقن الحركة، والوزن هييجي لوحده.',
    en: 'Get the movement right first; the weight will follow.',
  },
  LAST_MONTH,
  {
    ar: 'عدّة واحدة زيادة، أو ٢ كيلو، أو مجموعة بأداء أحسن: كله تقدّم.',
    en: 'One more rep, a little more weight or a set with better form: it all counts.',
  },
]);

/**
 * These stay even while the user rests, as none of them asks for training.
 */
const ALWAYS: readonly Rule[] = [deloadNotice, proteinNotice, foodQualityNotice, microNotice];
/** They ask for more training, or harder. */
const PUSHES: readonly Rule[] = [imbalanceNotice, muscleGapNotice, cardioNotice, motivationNotice];

function rulesFor(state: AppState, now: string): readonly Rule[] {
  // Who wants to rest isn't sent to train.
  if (isToRest(state, now)) return ALWAYS;
  // Fatigue is left out above because a resting user needs no advice to rest. Here it stays for a
  // spared body too, while the pushes go.
  return [fatigueNotice, ...ALWAYS, ...(isBodySpared(state) ? [] : PUSHES)];
}
