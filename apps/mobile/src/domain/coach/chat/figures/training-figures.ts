/*
 * Turns the logged workouts and sets in the app state into ready sentences in Arabic and English.
 * Answers about training draw on two streams: workout summaries, which workoutsIn narrows to a
 * period, and single sets, which setsDone rids of warm-ups, uncompleted sets and those of other
 * users. Both place a workout on the day it began, so one that runs past midnight isn't split. The
 * functions only read the state; they pick the figures, and the templates below them supply the
 * words. Where nothing fits they return a line that says so, or undefined, which leaves the
 * wording to the caller.
 */
import {
  daysBetween,
  groupBy,
  type LocalizedText,
  localDay,
  type MuscleId,
  remembered,
  type SetEvent,
  sum,
} from '@velmo/contracts';
import { directMuscles, exerciseById, inSentence, MUSCLES, muscleText } from '@velmo/exercise-catalog';
import {
  asWritten,
  countedText,
  DEFAULT_WEEKLY_TARGETS,
  isLightPlan,
  loadToKg,
  performedSets,
  setsForMuscles,
  settledMuscles,
  textList,
} from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { dayBegun } from '../../../basics/log/day-begun';
import { isBodySpared } from '../../../person/body/pregnancy';
import { LOADABLE } from '../../../progress/history/exercise-history';
import { workoutCalories } from '../../../progress/history/session-figures';
import { type SessionSummary, sessionSummaries } from '../../../progress/history/session-summaries';
import { progressMetrics } from '../../../progress/progress-metrics';
import { bestSetOf } from '../../../progress/strength/best-set';
import { trainedMuscles } from '../../../training/week/trained-muscles';
import { dateLabel, dayLabel } from '../../lines/day-label';
import { filledText } from '../../lines/filled-text';
import { workoutsOfGoal } from '../../notices/notice-days';
import { loadText } from '../load-words';
import { COMMAS, joinTexts } from '../reading';
import { EVER, isWithin, type Period } from './period';

/** Workouts, their minutes and sets, and the weight of all repetitions. */
export function trainingIn(state: AppState, period: Period, now: string): LocalizedText {
  // What is told grows with the kind of period: a plain one gets the totals, a single day also its
  // exercises, a week also its goal and the muscles left out. The day is tested first, so a period
  // that is both a day and a week is told as a day.
  const workouts = workoutsIn(state, period, now);
  if (workouts.length === 0) return filledText(NO_WORKOUTS, { period: period.name });
  // One light workout is enough to change the name, because its minutes and sets go into the same
  // totals.
  const hasLight = workouts.some(({ session }) => isLightPlan(session.plan));
  const name = hasLight ? filledText(WITH_LIGHT, { period: period.name }) : period.name;
  const told = summedUp(workouts, name, state.unit);
  // A period may be open at both ends. Without the test for undefined, its two missing ends would
  // be equal and all of time would pass for one day.
  const isOneDay = period.from !== undefined && period.from === period.to;
  const hasExercises = workouts.some(({ exercises }) => exercises.length > 0);
  if (isOneDay) return hasExercises ? joinTexts([told, exercisesOf(workouts)]) : told;
  if (!period.isWeek) return told;
  const left = musclesLeft(state, period, now);
  const goal = filledText(OF_WEEKLY_GOAL, { workouts: workoutsOfGoal(weekOf(state, period, now)) });
  // musclesLeft gives undefined where there is nothing to name, so it is spread in only when
  // present: joinTexts gets texts alone.
  return joinTexts([told, goal, ...(left ? [left] : [])]);
}

/** A week has the workouts that its goal counts, wherever it is told; else they go by the day on which they began. */
function workoutsIn(state: AppState, period: Period, now: string): readonly SessionSummary[] {
  // Both branches filter this one list, so the result keeps the order of sessionSummaries, and
  // exercisesOf names exercises in that order.
  const all = sessionSummaries(state, now);
  if (!period.isWeek) return all.filter(({ session }) => isWithin(dayBegun(session, state.timezone), period));
  // A week is picked by the ids that the progress metrics hold, not by dates. That keeps the
  // totals in step with the goal line, which takes its count from the same weekOf.
  const { workouts } = weekOf(state, period, now);
  return all.filter(({ session }) => workouts.includes(session.id));
}

/** This week, or the last one, which is over. */
function weekOf(state: AppState, period: Period, now: string) {
  const { weeklyDays, askedThisWeek, workoutsThisWeek, lastWeek } = progressMetrics(state, now).consistency;
  // An end date marks the week as over. Both branches give the same three fields, so that
  // workoutsOfGoal can take either week; for the last one, weeklyDays is the number of days that
  // were trained.
  return period.to
    ? { weeklyDays: lastWeek.days.length, askedThisWeek: lastWeek.asked, workouts: lastWeek.workouts }
    : { weeklyDays, askedThisWeek, workouts: workoutsThisWeek };
}

/**
 * The muscles that the user's program aims at, and that none of a time's sets were for; undefined where there are none, and
 * for who has no need to train more.
 */
export function musclesLeft(state: AppState, period: Period, now: string): LocalizedText | undefined {
  const { profile, equipment } = state;
  // Takes the same workouts as trainingIn, so a muscle can't be called untrained beside a workout
  // that trained it. With no trained muscle there is no answer at all, rather than a list of every
  // muscle.
  const trained = trainedMuscles(workoutsIn(state, period, now)).map(({ id }) => id);
  if (trained.length === 0 || isBodySpared(state)) return undefined;
  // The user's own targets are spread last and win over the defaults, muscle by muscle. A target
  // of 0 is falsy in the filter below, so a muscle that the user set to 0 isn't missed.
  const aimedAt = { ...DEFAULT_WEEKLY_TARGETS, ...profile.weeklyTargets };
  const spared = settledMuscles(profile, equipment, now);
  // Going through MUSCLES, and not through the targets, gives the names a fixed order.
  const left = MUSCLES.filter(({ id }) => aimedAt[id] && !spared.includes(id) && !trained.includes(id));
  return left.length > 0
    ? filledText(period.to ? NOT_TRAINED : NOT_YET_TRAINED, {
        muscles: textList(left.map(({ id }) => muscleText(id))),
      })
    : undefined;
}

/**
 * Tells of the newest workout whatever its age. The first summary is taken as the newest, just as
 * trainingSince takes the final one as the oldest; both depend on that order.
 */
export function lastWorkout(state: AppState, now: string): LocalizedText {
  const [last] = sessionSummaries(state, now);
  if (!last) return filledText(NO_WORKOUTS, { period: EVER.name });
  const day = dayLabel(last.session.startedAt, state.timezone);
  // The last argument leaves out the count of workouts, which would only say that the last workout
  // was one.
  const told = summedUp([last], filledText(THE_LAST_WORKOUT, { day }), state.unit, true);
  return last.exercises.length > 0 ? joinTexts([told, exercisesOf([last])]) : told;
}

/**
 * The Set names an exercise once even if several workouts had it, in the order of first
 * appearance. Only the first 8 names are told, and an id that the catalog doesn't know is shown as
 * it is written.
 */
const exercisesOf = (workouts: readonly SessionSummary[]): LocalizedText => {
  const all = new Set(workouts.flatMap(({ exercises }) => exercises));
  const names = [...all].slice(0, MOST_NAMED).map((id) => exerciseById(id)?.name ?? asWritten(id));
  return filledText(WITH_EXERCISES, { names: joinTexts(names, COMMAS) });
};

/** The day of the last workout, to count what was done then. */
export function dayOfLastWorkout(state: AppState, now: string): Period {
  // The result has the same day at both ends, which is what makes trainingIn add the exercises.
  // With no workouts it is EVER, and trainingIn then answers that none are logged.
  const [last] = sessionSummaries(state, now);
  if (!last) return EVER;
  const { startedAt } = last.session;
  const day = dayBegun(last.session, state.timezone);
  return {
    from: day,
    to: day,
    name: filledText(THE_LAST_WORKOUT, { day: dayLabel(startedAt, state.timezone) }),
  };
}

/** The heaviest set of an exercise in each of its last workouts, the oldest first; undefined where there is nothing to compare. */
export function recentLoads(
  state: AppState,
  exerciseIds: readonly string[],
  now: string,
): LocalizedText | undefined {
  // Sets whose load is of another kind go first, so that an exercise done only without such a load
  // can't be chosen as the one meant.
  const all = setsDone(state, now).filter(({ load }) => LOADABLE.includes(load.semantics));
  // The order of exerciseIds is a ranking: the first id that has a set wins, and the sets of the
  // others are passed over instead of mixed in.
  const meant = exerciseIds.find((id) => all.some(({ exerciseId }) => exerciseId === id));
  const heaviest = new Map<string, number>();
  for (const set of all) {
    if (set.exerciseId !== meant) continue;
    // The key is a day, so two workouts on one day give one figure. A Map keeps a key where it was
    // first put, so the days stay in the order of the sets, which has to be oldest first for the
    // slice below to take the latest.
    const day = dayOf(set, state);
    heaviest.set(day, Math.max(heaviest.get(day) ?? 0, loadToKg(set.load) ?? 0));
  }
  // With sets of 60, 62.5 and 60 kg on one day and 65 kg on the next, the values are 62.5 and 65.
  const last = [...heaviest.values()].slice(-MOST_COMPARED);
  // One day has nothing to be compared with. A 0 stands for a day without a known weight, and a
  // row such as 60, 0, 65 would read as a collapse, so a single 0 among the days shown drops the
  // whole answer.
  if (!meant || last.length < 2 || last.includes(0)) return undefined;
  return filledText(RECENT_LOADS, {
    exercise: exerciseById(meant)?.name ?? asWritten(meant),
    loads: joinTexts(
      last.map((kg) => loadText(kg, state.unit)),
      COMMAS,
    ),
  });
}
const MOST_COMPARED = 4;
const MOST_NAMED = 8;

/**
 * Shared by trainingIn and lastWorkout. The period comes as a text that is already filled, since
 * it may carry a day or the note on light training.
 */
function summedUp(
  workouts: readonly SessionSummary[],
  period: LocalizedText,
  unit: AppState['unit'],
  isLast = false,
): LocalizedText {
  // Adds first and rounds once: two workouts of 40.4 minutes make 81, where rounding each would
  // make 80. A missing figure counts as 0. Inside the reducer, sum is the running total and hides
  // the imported function of that name.
  const total = (of: 'sets' | 'volume' | 'minutes') =>
    Math.round(workouts.reduce((sum, workout) => sum + (workout[of] ?? 0), 0));
  const [minutes, volume] = [total('minutes'), total('volume')];
  // Minutes and weight are left out when they are 0, as after a workout without loads. The sets
  // are told even then, so the list of parts is not empty.
  const parts = [
    ...(!isLast ? [countedText(workouts.length, 'workouts')] : []),
    ...(minutes > 0 ? [countedText(minutes, 'minutes')] : []),
    countedText(total('sets'), 'sets'),
    ...(volume > 0 ? [filledText(LIFTED_IN_ALL, { load: loadText(volume, unit) })] : []),
  ];
  return filledText(SUMMED_UP, { period, parts: joinTexts(parts, COMMAS) });
}

/** How often muscles were trained, and with how many sets, counted as in goals and in what a muscle lacks. */
export function muscleSetsIn(
  state: AppState,
  muscles: readonly MuscleId[],
  period: Period,
  now: string,
): LocalizedText {
  // A set stays if it counts for the muscles at all, even if its exercise doesn't train them
  // directly. The day is tested first, which spares the count for sets outside the period.
  const done = setsDone(state, now).filter(
    (set) => isWithin(dayOf(set, state), period) && setsForMuscles([set], muscles) > 0,
  );
  // Times are workouts, not sets: the Set holds each session id once, and only sets that train a
  // muscle directly put one in. So there can be sets to tell and no times, and then the times are
  // left out.
  const times = new Set(done.flatMap((set) => (trains(set, muscles) ? set.sessionId : []))).size;
  const parts = [
    textList(muscles.map(muscleText)),
    ...(times > 0 ? [countedText(times, 'times')] : []),
    countedText(Math.round(setsForMuscles(done, muscles)), 'sets'),
  ];
  return filledText(SUMMED_UP, { period: period.name, parts: joinTexts(parts, COMMAS) });
}

/** The set with the most weight on it, and of those the one with the most repetitions. What a machine helps with is none. */
export function heaviestIn(
  state: AppState,
  exerciseIds: readonly string[],
  period: Period,
  now: string,
): LocalizedText {
  // The order of the steps matters: a missing weight or missing repetitions become 0, the filter
  // then drops those sets, and only full ones are sorted. Of 100 kg for 3, 100 kg for 5 and 90 kg
  // for 10, the second comes first. All the ids compete here, unlike in recentLoads, where the
  // first one with sets is chosen.
  const [heaviest] = setsDone(state, now)
    .filter((set) => exerciseIds.includes(set.exerciseId) && isWithin(dayOf(set, state), period))
    .filter(({ load }) => LOADABLE.includes(load.semantics))
    .map(({ exerciseId, load, reps }) => ({ exerciseId, kg: loadToKg(load) ?? 0, reps: reps ?? 0 }))
    .filter(({ kg, reps }) => kg > 0 && reps > 0)
    .sort((one, other) => other.kg - one.kg || other.reps - one.reps);
  if (!heaviest) return filledText(NO_SETS, { period: period.name });
  return filledText(HEAVIEST, {
    period: period.name,
    exercise: inSentence(exerciseById(heaviest.exerciseId)?.name ?? asWritten(heaviest.exerciseId)),
    load: loadText(heaviest.kg, state.unit),
    reps: countedText(heaviest.reps, 'reps'),
  });
}

/** The heaviest sets of what was done most. */
export function bestLifts(state: AppState, now: string): LocalizedText {
  // Sets without weight are dropped before the groups are made, so they neither make an exercise
  // one of the most done nor give it a best of 0.
  const lifted = setsDone(state, now).filter(
    ({ load }) => LOADABLE.includes(load.semantics) && (loadToKg(load) ?? 0) > 0,
  );
  const byExercise = [...groupBy(lifted, ({ exerciseId }) => exerciseId)];
  // Ranks by the number of weighted sets, not by load: an exercise with 40 sets at 50 kg comes
  // before one with 10 sets at 100 kg.
  const most = byExercise.sort(([, one], [, other]) => other.length - one.length).slice(0, MOST_BESTS);
  if (most.length === 0) return NEVER;
  const named = most.map(([id, sets]) =>
    filledText(NAME_AND_LOAD, {
      name: exerciseById(id)?.name ?? asWritten(id),
      load: loadText(Math.max(...sets.map(({ load }) => loadToKg(load) ?? 0)), state.unit),
    }),
  );
  return filledText(BESTS, { lifts: joinTexts(named, COMMAS) });
}
const MOST_BESTS = 5;

/** Whether one of these was ever done with a weight. */
export const hasLifted = (state: AppState, exerciseIds: readonly string[], now: string): boolean =>
  setsDone(state, now).some(
    ({ exerciseId, load }) =>
      exerciseIds.includes(exerciseId) && LOADABLE.includes(load.semantics) && Boolean(loadToKg(load)),
  );

/** What could be lifted once; undefined where no set tells. */
export function estimatedMax(
  state: AppState,
  exerciseIds: readonly string[],
  now: string,
): LocalizedText | undefined {
  // An id without a best set adds nothing to the list. The highest estimate of all the ids wins,
  // so relatives of an exercise compete with each other.
  const best = exerciseIds
    .flatMap((id) => bestSetOf(state, id, now) ?? [])
    .sort((one, other) => other.oneRepMaxKg - one.oneRepMaxKg)[0];
  // Rounded in kilograms before it is put in the user's unit, so an estimate of 102.6 kg goes on
  // as 103.
  return best && filledText(ESTIMATED_MAX, { load: loadText(Math.round(best.oneRepMaxKg), state.unit) });
}

/** The same of the day on which the exercises were last done. */
export function heaviestLastTime(
  state: AppState,
  exerciseIds: readonly string[],
  now: string,
): LocalizedText {
  // These sets are all of one exercise and one day, which is why the first can speak for the rest
  // below.
  const done = lastSetsOf(state, exerciseIds, now);
  const [first] = done;
  if (!first) return NEVER;
  // Pull-ups may be done with a weight or without one.
  if (!done.some(({ load }) => LOADABLE.includes(load.semantics) && loadToKg(load)))
    return repsLastTime(state, exerciseIds, now);
  // A period of that one day is built so that heaviestIn does the choosing. Only the one exercise
  // is passed on, since a relative done on the same day could otherwise win.
  const day = dayOf(first, state);
  return heaviestIn(state, [first.exerciseId], { from: day, to: day, name: LAST_TIME_NAME }, now);
}

/**
 * Counts any completed set that isn't a warm-up, with or without weight; hasLifted asks for a
 * weight too.
 */
export const wasDone = (state: AppState, exerciseIds: readonly string[], now: string): boolean =>
  lastSetsOf(state, exerciseIds, now).length > 0;

/** How many repetitions each set of an exercise had on its last day, or how long it was held. */
export function repsLastTime(state: AppState, exerciseIds: readonly string[], now: string): LocalizedText {
  const done = lastSetsOf(state, exerciseIds, now);
  const [first] = done;
  // Has to come before the test for timed sets, because every is true for an empty list.
  if (!first) return NEVER;
  // Seconds are told only if no set has repetitions. If even one has them, the day is told in
  // repetitions, and a set without any shows as 0.
  const isTimed = done.every(({ reps }) => reps === null);
  const sets = done.map(({ reps, durationSeconds }) =>
    isTimed ? timeText(durationSeconds ?? 0) : asWritten(String(reps ?? 0)),
  );
  return filledText(isTimed ? TIMES_LAST_TIME : REPS_LAST_TIME, {
    exercise: exerciseById(first.exerciseId)?.name ?? asWritten(first.exerciseId),
    sets: joinTexts(sets, COMMAS),
  });
}

/**
 * Up to 119 seconds are told as seconds. From there on minutes are rounded: 120 seconds are 2
 * minutes, and 150 are 3.
 */
const timeText = (seconds: number): LocalizedText =>
  seconds < 120 ? countedText(seconds, 'seconds') : countedText(Math.round(seconds / 60), 'minutes');

/** Of an exercise that has relatives of the same name, it comes before them. */
function lastSetsOf(state: AppState, exerciseIds: readonly string[], now: string): readonly SetEvent[] {
  const all = setsDone(state, now);
  // The choice falls on the first id with any set at all, so a more exact match has to stand
  // earlier in exerciseIds, even if a later one was done more recently.
  const meant = exerciseIds.find((id) => all.some(({ exerciseId }) => exerciseId === id));
  const ofExercise = all.filter(({ exerciseId }) => exerciseId === meant);
  const last = ofExercise.at(-1);
  // Compares days, not session ids, so two workouts begun on the same day are told together. The
  // final set gives the day, which needs the sets oldest first.
  return last ? ofExercise.filter((set) => dayOf(set, state) === dayOf(last, state)) : [];
}

/** The first workout on this phone, and how long ago it was. */
export function trainingSince(state: AppState, now: string): LocalizedText {
  const workouts = sessionSummaries(state, now);
  const first = workouts.at(-1);
  if (!first) return filledText(NO_WORKOUTS, { period: EVER.name });
  const day = dayBegun(first.session, state.timezone);
  const days = daysBetween(day, localDay(now, state.timezone));
  // Day 0 has its own sentence, because the other one would say that it was 0 days ago.
  if (days === 0) return SINCE_TODAY;
  // Only whole weeks count, and a single one is told in days: after 13 days it says 13 days, after
  // 14 or 20 it says 2 weeks.
  const weeks = Math.floor(days / 7);
  return filledText(SINCE, {
    date: dateLabel(day),
    ago: weeks > 1 ? countedText(weeks, 'weeks') : countedText(days, 'days'),
    workouts: countedText(workouts.length, 'workouts'),
  });
}

/** About what training burns, as the history tells it. */
export function burnedIn(state: AppState, period: Period, now: string): LocalizedText {
  const all = workoutsIn(state, period, now);
  if (all.length === 0) return joinTexts([filledText(NO_WORKOUTS, { period: period.name }), BURNED_AN_HOUR]);
  // A workout whose calories can't be told is left out with its minutes. Otherwise the time in the
  // sentence would be longer than the one that the calories belong to.
  const burned = all.flatMap(({ session, exercises, minutes }) => {
    const kcal = workoutCalories(session, exercises, minutes, state.bodyweights);
    return kcal === null ? [] : [{ kcal, minutes: minutes ?? 0 }];
  });
  const total = sum(burned.map(({ kcal }) => kcal));
  // There were workouts, but none gave a figure. The general range is told instead of a burn of 0.
  if (total === 0) return BURNED_AN_HOUR;
  return filledText(BURNED, {
    period: period.name,
    time: countedText(Math.round(sum(burned.map(({ minutes }) => minutes))), 'minutes'),
    kcal: Math.round(total / 10) * 10,
  });
}

/**
 * Exercises take precedence: if any are named, lastDayOf doesn't look at the muscles.
 */
type Trained = { readonly muscles: readonly MuscleId[]; readonly exerciseIds: readonly string[] };

/** When the muscles or exercises were last trained; with neither, when anything was. */
export function lastTime(state: AppState, trained: Trained, now: string): LocalizedText {
  const last = lastDayOf(state, trained, now);
  if (last === undefined) return NEVER;
  // Counts calendar days in the user's time zone, not spans of 24 hours: a workout late last night
  // was yesterday even if it is early morning now.
  const ago = daysBetween(last, localDay(now, state.timezone));
  if (ago < 2) return ago < 1 ? LAST_TODAY : LAST_YESTERDAY;
  return filledText(LAST_TIME, { days: countedText(ago, 'days') });
}

function lastDayOf(state: AppState, { muscles, exerciseIds }: Trained, now: string): string | undefined {
  const isMeant = (set: SetEvent) =>
    exerciseIds.length > 0
      ? exerciseIds.includes(set.exerciseId)
      : muscles.length === 0 || trains(set, muscles);
  // Looks from the end and stops at the first match, so this too needs the sets oldest first.
  const last = setsDone(state, now).findLast(isMeant);
  return last && dayOf(last, state);
}

/** Warm-ups left out. */
const setsDone = ({ id, sets }: AppState, now: string): readonly SetEvent[] =>
  performedSets(sets, now).filter(
    ({ userId, kind, completion }) => userId === id && kind !== 'warmup' && completion === 'completed',
  );

/** The day on which its workout began: who trains past midnight has trained once. */
function dayOf({ sessionId, occurredAtUtc }: SetEvent, state: AppState): string {
  const session = sessionsById(state.sessions).get(sessionId);
  // A set whose session isn't in the state still gets a day, from its own time, so it is counted
  // and not lost.
  return session ? dayBegun(session, state.timezone) : localDay(occurredAtUtc, state.timezone);
}

/**
 * dayOf asks for a session with every set that it places. A Map by id answers that without going
 * through the list of sessions each time.
 */
const sessionsById = remembered(
  (sessions: AppState['sessions']) => new Map(sessions.map((session) => [session.id, session])),
);

/**
 * An exercise that the catalog doesn't know trains nothing here. Its sets still count where they
 * are looked for by exercise id.
 */
function trains({ exerciseId }: SetEvent, muscles: readonly MuscleId[]): boolean {
  const exercise = exerciseById(exerciseId);
  return exercise !== undefined && directMuscles(exercise).some((muscle) => muscles.includes(muscle));
}

/**
 * In this and the other templates, a name in braces has to match a key given to filledText, and
 * has to be the same in both languages.
 */
const THE_LAST_WORKOUT: LocalizedText = { ar: 'آخر تمرين، {day}', en: 'Your last workout, {day}' };
const WITH_EXERCISES: LocalizedText = { ar: 'كان فيه: {names}.', en: 'You did: {names}.' };
const RECENT_LOADS: LocalizedText = {
  ar: 'أتقل وزن في {exercise} كل مرة، من الأقدم للأحدث: {loads}.',
  en: '{exercise}, your heaviest set in each workout, oldest first: {loads}.',
};
/**
 * Serves whole periods, the last workout and the sets of muscles alike, so it holds no word of its
 * own that fits only one of them.
 */
const SUMMED_UP: LocalizedText = { ar: '{period}: {parts}.', en: '{period}: {parts}.' };
const LIFTED_IN_ALL: LocalizedText = { ar: 'ومجموع اللي رفعته {load}', en: '{load} lifted in total' };
const NO_WORKOUTS: LocalizedText = {
  ar: '{period}: مفيش تمارين متسجّلة.',
  en: '{period}: no workouts logged.',
};
const WITH_LIGHT: LocalizedText = {
  ar: '{period}، بالكارديو والمرونة',
  en: '{period}, counting cardio and mobility',
};
const OF_WEEKLY_GOAL: LocalizedText = {
  ar: 'هدف الأسبوع: {workouts}.',
  en: 'Weekly goal: {workouts}.',
};
/**
 * For a week that still runs; the next one is for a week that is over, when there is no time left
 * to train them.
 */
const NOT_YET_TRAINED: LocalizedText = {
  ar: 'عضلات لسه ما اتمرنتش: {muscles}.',
  en: 'Not trained yet: {muscles}.',
};
const NOT_TRAINED: LocalizedText = {
  ar: 'عضلات ما اتمرنتش: {muscles}.',
  en: 'Not trained: {muscles}.',
};
const NAME_AND_LOAD: LocalizedText = { ar: '{name} {load}', en: '{name} {load}' };
const BESTS: LocalizedText = { ar: 'أتقل مجموعاتك: {lifts}.', en: 'Your heaviest sets: {lifts}.' };
const SINCE: LocalizedText = {
  ar: 'أول تمرين سجّلته هنا كان {date}، يعني من {ago}. ومن ساعتها: {workouts}.',
  en: 'You logged your first workout here on {date}, {ago} ago. Since then: {workouts}.',
};
const SINCE_TODAY: LocalizedText = {
  ar: 'أول تمرين سجّلته هنا كان النهارده.',
  en: 'You logged your first workout here today.',
};
const BURNED: LocalizedText = {
  ar: '{period}: تمارينك خدت {time} وحرقت حوالي {kcal} سعرة. ده تقدير، ومحسوب في هدف سعراتك، فمش لازم تاكل زيادة.',
  en: "{period}: {time} of training, which burned about {kcal} kcal. That's an estimate, and your target already includes it, so you don't need to eat more for it.",
};
/**
 * Stands alone where no workout gave calories, and after NO_WORKOUTS where there were none. It
 * names no period, so it fits both.
 */
const BURNED_AN_HOUR: LocalizedText = {
  ar: 'ساعة تمارين حديد بتحرق حوالي ١٥٠ لـ٢٥٠ سعرة، على حسب وزنك.',
  en: 'An hour of lifting burns about 150 to 250 kcal, depending on your weight.',
};
const HEAVIEST: LocalizedText = {
  ar: '{period}: أتقل وزن في {exercise} كان {load}، {reps}.',
  en: '{period}: your heaviest {exercise} was {load} for {reps}.',
};
const ESTIMATED_MAX: LocalizedText = {
  ar: 'أقصى وزن متوقع ليك في عدّة واحدة: حوالي {load}.',
  en: 'Your estimated max for a single rep: about {load}.',
};
const NO_SETS: LocalizedText = {
  ar: '{period}: مفيش مجموعات بوزن متسجّلة للتمرين ده.',
  en: '{period}: you logged no sets with a weight for this exercise.',
};
const REPS_LAST_TIME: LocalizedText = {
  ar: 'عدّات كل مجموعة آخر مرة في {exercise}: {sets}.',
  en: '{exercise}, reps in each set last time: {sets}.',
};
const TIMES_LAST_TIME: LocalizedText = {
  ar: 'وقت كل مجموعة آخر مرة في {exercise}: {sets}.',
  en: '{exercise}: last time your sets lasted {sets}.',
};
/**
 * Takes the place of a period's name in heaviestIn, so the answer opens with it.
 */
const LAST_TIME_NAME: LocalizedText = { ar: 'آخر مرة', en: 'Last time' };
const NEVER: LocalizedText = { ar: 'لسه ما سجّلتش حاجة زي دي.', en: "You haven't logged that yet." };
const LAST_TODAY: LocalizedText = { ar: 'آخر مرة: النهارده.', en: 'Last done: today.' };
const LAST_YESTERDAY: LocalizedText = { ar: 'آخر مرة: امبارح.', en: 'Last time: yesterday.' };
const LAST_TIME: LocalizedText = { ar: 'آخر مرة: من {days}.', en: 'Last time: {days} ago.' };

/** What came from another app; undefined where nothing did. */
export function importedWorkouts({ sessions, sets }: AppState): LocalizedText | undefined {
  // The ids are gathered first because a set knows only its session, not where it came from.
  const brought = new Set(sessions.filter(({ plan }) => plan.focus === 'imported').map(({ id }) => id));
  if (brought.size === 0) return undefined;
  // Counts the sets as they are stored, without setsDone, so warm-ups are in this number though
  // they are missing from the other figures.
  const count = sets.filter(({ sessionId }) => brought.has(sessionId)).length;
  return filledText(CAME, {
    workouts: countedText(brought.size, 'workouts'),
    sets: countedText(count, 'sets'),
  });
}
const CAME: LocalizedText = {
  ar: 'وصل من تطبيقك القديم: {workouts}، {sets}.',
  en: 'Imported from your old app: {workouts}, {sets}.',
};
