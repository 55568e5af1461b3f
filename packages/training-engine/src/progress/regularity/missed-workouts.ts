import {
  dayOrUtcDay,
  daysOfWeek,
  type LocalizedText,
  type SetEvent,
  shiftDate,
  type TrainingProfile,
  weekdayOf,
  weekStartOf,
} from '@velmo/contracts';
import { countedText } from '../../basics/counted-text';
import { HOUR_MS, WEEK_MS } from '../../basics/numbers';
import type { WorkoutSession } from '../../basics/session';
import { performedSets, setsSince } from '../../set-log/performed-sets';
import { isCompletedWork } from '../../set-log/strength-history';
import { workoutDays } from '../../set-log/workout-days';
import { isTraining } from '../work-by-session';
import { holidaysSince } from './holidays';
import {
  aimOfWeek,
  daysOffIn,
  isPlanned,
  isSetForWeek,
  isWorkoutOfWeek,
  LIFTING_WEEKS,
  type PlannedDays,
  type PlannedWork,
} from './workouts-of-week';

/** What became of this week's planned days. All days are the user's own. */
export type MissedWorkoutRecovery = {
  /** Its first day. */
  readonly weekStart: string;
  /** Planned days that went by and weren't made up for. */
  readonly missedDays: readonly string[];
  /** On a week's first day the day before, if its workout was missed: that is news still, though of another week. */
  readonly missedYesterday: string | null;
  readonly remainingDays: readonly string[];
  /** A free day that suits one more workout. */
  readonly makeUpDay: string | null;
  readonly message: LocalizedText;
};

/** Local days up to now. */
type TrainedDays = {
  /** In the night still the evening before, while its workout can be done. */
  readonly today: string;
  /** The first on which the user trained with this app. */
  readonly firstDay: string | undefined;
  readonly trainedDays: ReadonlySet<string>;
  /** Those whose workout counts on any day of the week. */
  readonly countedDays: ReadonlySet<string>;
};

type Profile = PlannedDays & PlannedWork & Pick<TrainingProfile, 'timezone'>;
/** A workout that was begun, where, and the weekdays that its program had then. */
type Begun = Pick<WorkoutSession, 'id' | 'startedAt' | 'timezone' | 'weekdays'> & {
  readonly plan?: Pick<WorkoutSession['plan'], 'focus'>;
};
type ZoneOf = (sessionId: string) => string;

/** What is left of a day at eight in the evening. */
const EVENING_HOURS = 4;

const ONE_MISSED: LocalizedText = {
  ar: 'فاتك تمرين. البرنامج مش هيبدأ من الأول: التمرين الجاي هيكمّل من مكان ما وقفت، والمجموعات اللي فاتتك هتتوزّع على باقي الأيام. ولو تحب، ضيف يوم تعويض.',
  en: "You missed a workout. You don't have to start over: your next workout continues from where you stopped, and we spread the missed sets over the days that are left. You can also add a catch-up day.",
};

const AWAY: LocalizedText = {
  ar: 'غبت فترة، ومفيش حاجة لازم تعوّضها. ابدأ على مهلك من التمرين الجاي.',
  en: "You've been away for a while, but there's nothing to catch up on. Start gently with your next workout.",
};

/** The week's missed workouts, and how it goes on. Nothing ever starts over. */
export function missedWorkoutRecovery({
  profile,
  events,
  sessions = [],
  now,
}: {
  readonly profile: Profile;
  readonly events: readonly SetEvent[];
  readonly sessions?: readonly Begun[] | undefined;
  readonly now: string;
}): MissedWorkoutRecovery {
  const today = dayOrUtcDay(now, profile.timezone);
  const weekStart = weekStartOf(today, profile);
  const week = daysOfWeek(today, profile);
  const sets = performedSets(events, now);
  const log = trainedDaysAround(weekStart, now, sets, profile, sessions);
  const { trainedDays } = log;
  const isTrained = (day: string) => trainedDays.has(day);
  const isFree = (day: string) => !isPlanned(day, profile) && !isTrained(day);

  const missedOrAway = missedDaysOf(weekStart, profile, log, weekdaysSince(weekStart, sessions));
  const wasAway = holidayIn(weekStart, sets, now, profile.timezone);
  const missedDays = missedOrAway.filter((day) => !wasAway(day));
  // Late in the evening today has no room for another workout.
  const firstDay = dayOrUtcDay(Date.parse(now) + EVENING_HOURS * HOUR_MS, profile.timezone);
  const mayTrain = (day: string) => isPlanned(day, profile, [weekdayOf(day)]);
  const freeDays = week.filter((day) => day >= firstDay && isFree(day) && mayTrain(day));
  const makeUpDay = missedDays.length > 0 ? roomiestDay(freeDays, isFree, missedDays) : null;
  const remainingDays = week.filter((day) => day >= today && isPlanned(day, profile) && !isTrained(day));
  return {
    weekStart,
    missedDays,
    missedYesterday:
      today === weekStart ? missedOn(shiftDate(today, -1), profile, sets, sessions, now) : null,
    remainingDays,
    makeUpDay,
    message:
      missedDays.length < missedOrAway.length
        ? AWAY
        : messageFor(missedDays.length, makeUpDay !== null, remainingDays.length > 0),
  };
}

/**
 * The planned days of a week that went by without a workout. Lifting on any other day makes up for one, also on a day
 * that was added for it; the cardio and mobility between two workouts don't.
 */
export function missedDaysOf(
  weekStart: string,
  profile: PlannedDays,
  { today, firstDay, trainedDays, countedDays }: TrainedDays,
  /** Others that the week had: what is planned only now was missed by nobody. */
  weekdaysThen: readonly (readonly number[])[] = [],
): readonly string[] {
  const week = daysOfWeek(weekStart, profile);
  const extraDays = week.filter(
    (day) =>
      day <= today &&
      trainedDays.has(day) &&
      isWorkoutOfWeek(day, profile, countedDays.has(day)) &&
      !profile.scheduledWeekdays.includes(weekdayOf(day)),
  );
  const wasMissed = (day: string) =>
    firstDay !== undefined &&
    firstDay < day &&
    day < today &&
    isPlanned(day, profile) &&
    weekdaysThen.every((weekdays) => isPlanned(day, profile, weekdays)) &&
    !trainedDays.has(day);
  // What only moved makes up for no other.
  const done = { ...profile, makeUpDays: profile.makeUpDays?.filter((day) => trainedDays.has(day)) };
  const { moved } = daysOffIn([weekStart, shiftDate(weekStart, week.length)], done, { today, trainedDays });
  return week.filter(wasMissed).slice(Math.max(0, extraDays.length - moved));
}

/** The weekdays for which the workouts since a day, and the last one before it, were planned. */
function weekdaysSince(day: string, sessions: readonly Begun[]): readonly (readonly number[])[] {
  const before = sessions.findLastIndex(({ startedAt }) => startedAt < day);
  return sessions.slice(Math.max(0, before)).flatMap(({ weekdays }) => (weekdays ? [weekdays] : []));
}

/** Tells of a week's day whether it lay in a holiday, or a long illness: nobody catches up on one. */
function holidayIn(
  weekStart: string,
  sets: readonly SetEvent[],
  now: string,
  timezone: string,
): (day: string) => boolean {
  const startMs = Date.parse(weekStart);
  const trainedMs = ({ occurredAtUtc }: SetEvent) => Date.parse(occurredAtUtc);
  const before = sets.findLast((set) => trainedMs(set) < startMs && isTraining(set));
  const since = setsSince(sets, startMs).filter(isTraining);
  const workoutsMs = [...(before ? [before] : []), ...since].map(trainedMs);
  const dayOf = (ms: number) => dayOrUtcDay(new Date(ms).toISOString(), timezone);
  const away = holidaysSince(startMs, workoutsMs, Date.parse(now));
  return (day) => away.some(({ fromMs, toMs }) => dayOf(fromMs) < day && day < dayOf(toMs));
}

function missedOn(
  lastDay: string,
  profile: Profile,
  sets: readonly SetEvent[],
  sessions: readonly Begun[],
  now: string,
): string | null {
  const lastWeek = weekStartOf(lastDay, profile);
  const log = trainedDaysAround(lastWeek, now, sets, profile, sessions);
  const missed = missedDaysOf(lastWeek, profile, log, weekdaysSince(lastWeek, sessions));
  const wasAway = holidayIn(lastWeek, sets, now, profile.timezone);
  return missed.includes(lastDay) && !wasAway(lastDay) ? lastDay : null;
}

function zonesOf(sessions: readonly Pick<Begun, 'id' | 'timezone'>[], zoneNow: string): ZoneOf {
  const zones = new Map(sessions.map(({ id, timezone = zoneNow }) => [id, timezone]));
  return (sessionId) => zones.get(sessionId) ?? zoneNow;
}

/** The first trained day of all, and those from the day before the week on. */
function trainedDaysAround(
  weekStart: string,
  now: string,
  sets: readonly SetEvent[],
  profile: Profile,
  sessions: readonly Begun[],
): TrainedDays {
  const zoneOf = zonesOf(sessions, profile.timezone);
  const dayOf = workoutDays(profile.timezone, (day) => isPlanned(day, profile), undefined, zoneOf);
  const begun = sets.find(isTraining);
  // Workouts brought along are older than the plan, which is only missed once it has begun.
  const first = sets.find((set) => set.source !== 'imported' && isTraining(set));
  // The days before tell whose workout that of the first night was.
  const recent = setsSince(sets, Date.parse(weekStart) - WEEK_MS).map((set) => ({ set, day: dayOf(set) }));
  const daysOf = (isWanted: (set: SetEvent) => boolean) =>
    new Set(recent.filter(({ set }) => isWanted(set)).map(({ day }) => day));
  const lately = setsSince(sets, Date.parse(weekStart) - LIFTING_WEEKS * WEEK_MS);
  const hasLifted = lately.some(isCompletedWork) || !begun;
  const aim = aimOfWeek(weekStart, hasLifted ? weekStart : dayOf(begun), profile);
  const ofCare = new Set(sessions.filter(({ plan }) => plan?.focus === 'care').map(({ id }) => id));
  return {
    today: dayOf({ sessionId: '', occurredAtUtc: now }),
    firstDay: first && dayOrUtcDay(first.occurredAtUtc, zoneOf(first.sessionId)),
    trainedDays: daysOf(isTraining),
    countedDays: daysOf((set) => isSetForWeek(set, aim, ofCare.has(set.sessionId))),
  };
}

/** The first day with rest on both sides, be it that of a missed workout, else with rest before it, else any. */
function roomiestDay(
  freeDays: readonly string[],
  isFree: (day: string) => boolean,
  missedDays: readonly string[],
): string | null {
  const isRested = (day: string) => isFree(shiftDate(day, -1));
  const isBeforeRest = (day: string) => isFree(shiftDate(day, 1));
  return (
    freeDays.find((day) => isRested(day) && isBeforeRest(day)) ??
    freeDays.find((day) => missedDays.includes(shiftDate(day, -1)) && isBeforeRest(day)) ??
    freeDays.find(isRested) ??
    freeDays[0] ??
    null
  );
}

function messageFor(missed: number, canMakeUp: boolean, isWeekOpen: boolean): LocalizedText {
  if (missed === 0) return { ar: 'ما فاتكش ولا تمرين الأسبوع ده.', en: 'No missed workouts this week.' };
  if (!canMakeUp && !isWeekOpen) {
    return {
      ar: 'التمرين الجاي هيكمّل من مكان ما وقفت.',
      en: 'Your next workout continues from where you stopped.',
    };
  }
  if (!canMakeUp) {
    return {
      ar: 'التمرين الجاي هيكمّل من مكان ما وقفت، والمجموعات اللي فاتتك هتتوزّع على باقي الأسبوع.',
      en: 'Your next workout picks up where you left off, and the missed sets are spread over the rest of the week.',
    };
  }
  if (missed === 1) return ONE_MISSED;
  return {
    ar: `فاتك ${countedText(missed, 'workouts').ar}. البرنامج مش هيبدأ من الأول: التمرين الجاي هيكمّل من مكان ما وقفت، والمجموعات اللي فاتتك هتتوزّع على باقي الأيام. ولو تحب، ضيف يوم تعويض.`,
    en: `You missed ${missed} workouts. You don't have to start over: your next workout continues from where you stopped, and the missed sets are spread over the days that are left. You can also add a catch-up day.`,
  };
}
