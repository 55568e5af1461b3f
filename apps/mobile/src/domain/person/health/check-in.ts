import { dayOrUtcDay, MAX_REST_DAYS, MS_PER_DAY, MS_PER_HOUR, shiftDate } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { AnswerTimes, CheckInFeedback } from '../../../state/records/check-in-feedback';

export type CheckedIn = Pick<AppState, 'feedback'> & {
  readonly [Key in 'feedbackReportedAtUtc' | 'sleepReportedAtUtc']?: AppState[Key] | undefined;
};
type CheckedInAt = CheckedIn & Pick<AppState, 'timezone'> & { readonly profile?: AppState['profile'] };

/** One or more answers. Of soreness, only the muscles that are asked about. */
export type CheckInAnswer = {
  readonly [Key in 'energy' | 'sleep' | 'cycleSymptoms' | 'restRequested' | 'soreness']?: NonNullable<
    CheckInFeedback[Key]
  >;
};

const ANSWER_MS = MS_PER_DAY;
/** Later in the evening a day has no room for a workout. */
const EVENING_MS = 4 * MS_PER_HOUR;
/** Who is asked each morning answers for last night within this time of the answer before. */
const NIGHT_MS = 36 * MS_PER_HOUR;
/** As many as a plan request may tell of. */
const MOST_POOR_NIGHTS = 30;

const NO_COMPLAINTS: CheckInFeedback = Object.freeze({
  soreness: Object.freeze({}),
  energy: 'normal',
  restRequested: false,
});

/** How the user feels by the last check-in, and well once it is a day old. One without a time still counts. */
export function feedbackInForce(state: CheckedIn, now: string): CheckInFeedback {
  const ageMs = msSince(state.feedbackReportedAtUtc, now);
  if (Number.isNaN(ageMs)) return state.feedback;
  return ageMs > ANSWER_MS ? NO_COMPLAINTS : standingAnswers(state, now);
}

/** What a day's workout follows. How somebody felt yesterday is asked anew, and makes nothing easier without a word. */
export function feedbackOfToday(state: CheckedInAt, now: string): CheckInFeedback {
  const {
    energy: _energy,
    sleep: _sleep,
    cycleSymptoms: _symptoms,
    ...lasting
  } = feedbackInForce(state, now);
  const { energy = NO_COMPLAINTS.energy, sleep, cycleSymptoms } = chosenAnswers(state, now);
  return { ...lasting, energy, ...(sleep && { sleep }), ...(cycleSymptoms && { cycleSymptoms }) };
}

/** The check-in of the last day; undefined when it can't be told that there was one. */
export function freshFeedback(state: CheckedIn, now: string): CheckInFeedback | undefined {
  const ageMs = msSince(state.feedbackReportedAtUtc, now);
  return ageMs >= 0 && ageMs <= ANSWER_MS ? standingAnswers(state, now) : undefined;
}

/**
 * Notes what the user has just answered. Answers that still count stay; older ones go, since today's would bring last
 * week's complaints back with it.
 */
export function withAnswer<State extends CheckedInAt>(
  state: State,
  answer: CheckInAnswer,
  now: string,
): State {
  const standing = standingAnswers(state, now);
  const { soreness = {}, ...others } = answer;
  const questions = [...Object.keys(others), ...Object.keys(soreness)];
  return {
    ...state,
    feedback: {
      ...standing,
      ...others,
      ...(answer.sleep && nightsWith(answer.sleep, earlierPoorNights(state, now))),
      soreness: { ...standing.soreness, ...soreness },
      answeredAtUtc: {
        ...select(answerTimes(state), countsAt(now)),
        ...Object.fromEntries(questions.map((question) => [question, now])),
      },
    },
    feedbackReportedAtUtc: now,
    ...(answer.sleep && { sleepReportedAtUtc: now }),
    ...(answer.restRequested !== undefined &&
      state.profile && { profile: withRestDay(state.profile, answer.restRequested, now) }),
  };
}

/** Remembers on which days the user doesn't want to train; for today that is an answer like others. */
export function withDaysOff<State extends CheckedInAt & Pick<AppState, 'profile'>>(
  state: State,
  days: readonly string[],
  now: string,
): State {
  const today = dayOrUtcDay(now, state.timezone);
  const rested = days.includes(today) ? withAnswer(state, { restRequested: true }, now) : state;
  const { profile } = rested;
  const { restDays = [] } = profile;
  // An evening's answer takes the next day off too, but whoever names the days means no other.
  const meant = restDays.filter((day) => days.includes(day) || state.profile.restDays?.includes(day));
  const added = days.filter((day) => day > today && !meant.includes(day));
  if (added.length === 0 && meant.length === restDays.length) return rested;
  return { ...rested, profile: restingOn(profile, [...meant, ...added]) };
}

/** Something hurt: the body rests for the day, and for the next one. */
export function withRestForPain<State extends CheckedInAt & Pick<AppState, 'profile'>>(
  state: State,
  now: string,
): State {
  return withDaysOff(state, daysOffForPain(now, state.timezone), now);
}

function daysOffForPain(at: string, timezone: string): readonly string[] {
  const day = dayOrUtcDay(at, timezone);
  return [day, shiftDate(day, 1)];
}

/** Nothing hurt after all. What was asked off before stays so. */
export function withoutRestForPain<State extends CheckedInAt & Pick<AppState, 'profile'>>(
  state: State,
  before: State,
  now: string,
): State {
  const tomorrow = shiftDate(dayOrUtcDay(now, state.timezone), 1);
  const answered = withAnswer(state, { restRequested: isRestAsked(before, now) }, now);
  const { profile } = answered;
  const others = (profile.restDays ?? []).filter((day) => day !== tomorrow);
  const wasOff = before.profile.restDays?.includes(tomorrow);
  return { ...answered, profile: restingOn(profile, wasOff ? [...others, tomorrow] : others) };
}

/** Whether the user has asked some days before not to train on this one. Who asks today gets another plan by that answer. */
export function isDayOff(state: CheckedInAt, now: string): boolean {
  const today = dayOrUtcDay(now, state.timezone);
  const isAskedToday =
    isRestAsked(state, now) && isAnsweredOn(today, answerTimes(state).restRequested, state);
  return state.profile?.restDays?.includes(today) === true && !isAskedToday;
}

/** Whether a day is one of rest because something hurt in a workout: as whoever takes out what hurts, they asked for it then. */
export const isRestForPain = (state: CheckedInAt & Pick<AppState, 'sessions'>, now: string): boolean => {
  const { restRequested: at } = answerTimes(state);
  return (
    !!at &&
    state.feedback.restRequested &&
    daysOffForPain(at, state.timezone).includes(dayOrUtcDay(now, state.timezone)) &&
    state.sessions.some((session) => isDuringWorkout(at, session))
  );
};

/** Whether something was told while a workout ran that is finished by now. */
export function isDuringWorkout(
  atUtc: string,
  { startedAt, finishedAt }: Pick<AppState['sessions'][number], 'startedAt' | 'finishedAt'>,
): boolean {
  if (!finishedAt) return false;
  const atMs = Date.parse(atUtc);
  return atMs >= Date.parse(startedAt) && atMs <= Date.parse(finishedAt);
}

/** Whether the last check-in asks for this day off: yesterday morning's was for yesterday. */
export function isRestAsked(state: CheckedInAt, now: string): boolean {
  const { restRequested: at } = answerTimes(state);
  if (!freshFeedback(state, now)?.restRequested) return false;
  const today = dayOrUtcDay(now, state.timezone);
  const [day, next] = daysAskedOff(at ?? now, state.timezone);
  return today === day || (today === next && state.profile?.restDays?.includes(today) !== false);
}

/** Whether the user wants no workout on this day, whenever they said so: no newer plan changes that. */
export const isRestWished = (state: CheckedInAt, now: string): boolean =>
  isRestAsked(state, now) || isDayOff(state, now);

/** The day on which somebody asks for rest, and late in the evening the next one too. */
const daysAskedOff = (at: string, timezone: string): readonly string[] => [
  ...new Set([dayOrUtcDay(at, timezone), dayOrUtcDay(Date.parse(at) + EVENING_MS, timezone)]),
];

/** Remembers which days the user asked off, or that they will train after all. */
function withRestDay(profile: AppState['profile'], isOff: boolean, now: string): AppState['profile'] {
  const days = daysAskedOff(now, profile.timezone);
  const { restDays = [] } = profile;
  if (days.every((day) => restDays.includes(day) === isOff)) return profile;
  const others = restDays.filter((day) => !days.includes(day));
  return restingOn(profile, isOff ? [...others, ...days] : others);
}

const restingOn = (profile: AppState['profile'], days: readonly string[]): AppState['profile'] => ({
  ...profile,
  restDays: days.slice(-MAX_REST_DAYS),
});

/**
 * The answers to show as chosen. How the day feels is asked anew each day; a rest day and soreness are shown as long as
 * they change the workouts.
 */
export function chosenAnswers(state: CheckedInAt, now: string): CheckInAnswer {
  const { energy, sleep, cycleSymptoms, soreness } = feedbackInForce(state, now);
  const times = answerTimes(state);
  const today = dayOrUtcDay(now, state.timezone);
  const isOfToday = (at: string | undefined) => isAnsweredOn(today, at, state);
  const restRequested = isRestAsked(state, now);
  return {
    ...(isOfToday(times.energy) && { energy }),
    ...(sleep && isOfToday(times.sleep) && { sleep }),
    ...(cycleSymptoms && isOfToday(times.cycleSymptoms) && { cycleSymptoms }),
    ...((restRequested || isOfToday(times.restRequested)) && { restRequested }),
    soreness,
  };
}

const isAnsweredOn = (
  day: string,
  at: string | undefined,
  { timezone }: Pick<AppState, 'timezone'>,
): boolean => !!at && dayOrUtcDay(at, timezone) === day;

/** The check-in without the answers that are over; the very same one when none is. */
function standingAnswers(state: CheckedIn, now: string): CheckInFeedback {
  const times = answerTimes(state);
  const standing = select(times, countsAt(now));
  if (Object.keys(standing).length === Object.keys(times).length) return state.feedback;
  const { energy, sleep, poorSleepNights, cycleSymptoms, restRequested, soreness, ...told } = state.feedback;
  return {
    ...told,
    energy: standing.energy ? energy : NO_COMPLAINTS.energy,
    restRequested: restRequested && standing.restRequested !== undefined,
    soreness: select(soreness, (_level, muscle) => muscle in standing),
    ...(standing.sleep && sleep && { sleep, poorSleepNights: poorSleepNights ?? 0 }),
    ...(standing.cycleSymptoms && cycleSymptoms && { cycleSymptoms }),
  };
}

const countsAt =
  (now: string) =>
  (at: string | undefined, question: string): boolean =>
    msSince(at, now) <= (question === 'sleep' ? NIGHT_MS : ANSWER_MS);

/** All answers of an earlier version's check-in are as old as its last one. */
function answerTimes({
  feedback,
  feedbackReportedAtUtc: at = '',
  sleepReportedAtUtc,
}: CheckedIn): AnswerTimes {
  if (feedback.answeredAtUtc) return feedback.answeredAtUtc;
  const { soreness, sleep, cycleSymptoms } = feedback;
  return {
    energy: at,
    restRequested: at,
    ...(sleep && { sleep: sleepReportedAtUtc ?? at }),
    ...(cycleSymptoms && { cycleSymptoms: at }),
    ...Object.fromEntries(Object.keys(soreness).map((muscle) => [muscle, at])),
  };
}

const nightsWith = (lastNight: CheckInAnswer['sleep'], earlier: number) => ({
  earlierPoorNights: earlier,
  poorSleepNights: lastNight === 'poor' ? Math.min(MOST_POOR_NIGHTS, earlier + 1) : 0,
});

/** In a row, up to the night before last. */
function earlierPoorNights(state: CheckedInAt, now: string): number {
  const { sleep, poorSleepNights = 1, earlierPoorNights: known } = standingAnswers(state, now);
  const toldAt = answerTimes(state).sleep;
  const run = sleep === 'poor' ? Math.max(1, poorSleepNights) : 0;
  const isSameNight = !!toldAt && dayOrUtcDay(toldAt, state.timezone) === dayOrUtcDay(now, state.timezone);
  return isSameNight ? (known ?? Math.max(0, run - 1)) : run;
}

/** NaN when it isn't known. */
const msSince = (at: string | undefined, now: string): number => Date.parse(now) - Date.parse(at ?? '');

const select = <Value extends object>(
  record: Value,
  isWanted: (value: Value[keyof Value], key: string) => boolean,
): Partial<Value> =>
  Object.fromEntries(Object.entries(record).filter(([key, value]) => isWanted(value, key))) as Partial<Value>;
