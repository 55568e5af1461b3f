/*
 * Answers questions about planned workouts: when the next one is, what a day holds, how long it
 * takes, when rest comes, and which loads it asks for and why. Most answers start from
 * comingWorkout or from a walk over the days from today through plannedOn, which remembers each
 * planned day. inWords and doseOf then turn a workout or an exercise into text in both languages.
 * Undefined means there is nothing to tell, which is kept apart from a rest day.
 */
import {
  type AppLocale,
  daysBetween,
  instantInDays,
  type LocalizedText,
  localDay,
  nextWeekStart,
  weekdayOf,
  weekdaysInOrder,
} from '@velmo/contracts';
import { directMuscles, exerciseById, inSentence } from '@velmo/exercise-catalog';
import { interpolateMessage } from '@velmo/localisation';
import {
  countedText,
  isLightPlan,
  isLoadReason,
  type PlanBlock,
  type PlanDecision,
  renderReasonTokens,
  type SessionPlan,
  textList,
} from '@velmo/training-engine';
import type { AppState } from '../../../../state/app-state';
import { activeWorkout } from '../../../basics/log/active-workout';
import { toKg } from '../../../basics/units/load-units';
import { nextWorkoutForecast } from '../../../training/plans/next-workout';
import { isOptional } from '../../../training/plans/optional-session';
import { planBundleVersion } from '../../../training/plans/plan-cache';
import { isPlanNeeded } from '../../../training/plans/plan-needed';
import { decisionOfDay } from '../../../training/plans/plan-of-day';
import { type PlanWish, planForState } from '../../../training/plans/todays-plan';
import { blockSummary, blockTitle } from '../../../training/session-plan/block-summary';
import { weekdayName } from '../../../training/week/adherence';
import { finishedOn } from '../../../training/week/today';
import { nextDueDay } from '../../../training/week/training-week';
import { planAsAsked } from '../../../workout/asked-dose';
import {
  LOAD_CHANGES,
  loadSourceKind,
  loadSourceSentences,
  loadSourceValues,
} from '../../../workout/loads/load-source';
import { dayLabel } from '../../lines/day-label';
import { filledText } from '../../lines/filled-text';
import { exercisesIn } from '../exercise-names';
import { nameOf } from '../exercise-texts';
import { COMMAS, joinTexts, LINES } from '../reading';
import type { PlannedDay } from './asked-figure';

/** A planned workout, with its loads as they are on its day. */
export type ComingWorkout = { readonly at: string; readonly plan: SessionPlan };

const SECONDS_PER_MINUTE = 60;
/**
 * How far the walks over the days go before they give up. A workout or rest day beyond two weeks
 * counts as none.
 */
const DAYS_AHEAD = 14;
const DAYS_OF_WEEK = 7;
/**
 * An exercise list stops here, without a word about the rest.
 */
const MOST_NAMED = 8;

/** The workout that is going on, today's, or else the next one. */
export function comingWorkout(state: AppState, now: string): ComingWorkout | undefined {
  // A workout that has been started wins over any plan, with its own copy of the plan and the
  // present moment as its time.
  const active = activeWorkout(state);
  if (active) return { at: now, plan: active.plan };
  const next = nextWorkoutForecast(state, now);
  // Today's plan comes first, then the forecast, and last the user's own training days, which give
  // something only to those without an account.
  return (
    plannedOn(state, now, 0) ??
    (next ? { at: next.availableAt, plan: next.plan } : nextOwnWorkout(state, now))
  );
}

type Days = Map<number, ComingWorkout | undefined>;
/**
 * Keyed by the state object itself, so the days are let go together with it. A state changed in
 * place would go on getting its old plans; a change has to come as a new object.
 */
const plannedDays = new WeakMap<AppState, { readonly key: string; readonly days: Days }>();

/** One question looks at the same days several times, and planning one takes a while. */
function plannedOn(state: AppState, now: string, inDays: number): ComingWorkout | undefined {
  // Both the moment and the version of the plan bundle are in the key: a plan that arrives in
  // between must not be answered from the old days.
  const key = `${now} ${planBundleVersion()}`;
  const last = plannedDays.get(state);
  const days: Days = last?.key === key ? last.days : new Map();
  // Under a new key the old days are replaced, not added to, so one state holds the days of one
  // moment.
  if (days !== last?.days) plannedDays.set(state, { key, days });
  // Tests for the key and not for the value, because undefined is a result as well: a day without
  // a workout is remembered and not planned again.
  if (!days.has(inDays)) days.set(inDays, workoutOn(state, now, inDays));
  return days.get(inDays);
}

function workoutOn(state: AppState, now: string, inDays: number): ComingWorkout | undefined {
  // Later days are planned with the moment of asking beside their own; today needs none.
  return workoutAt(state, instantInDays(now, inDays, state.timezone), inDays > 0 ? { askedAt: now } : {});
}

function workoutAt(state: AppState, at: string, wish?: PlanWish): ComingWorkout | undefined {
  const decision = decisionOfDay(state, at, wish);
  // Rest and all other kinds come out alike here. Who has to tell them apart asks decisionIn.
  return decision.kind === 'workout' ? { at, plan: decision.plan } : undefined;
}

/** Who has no account has the plan of no day but today. The workout after it is planned as if it were its day. */
function nextOwnWorkout(state: AppState, now: string): ComingWorkout | undefined {
  // Tries the days from 1 to 7. The search can't give 0, so a falsy result means that no day was
  // found.
  const next = Array.from({ length: DAYS_OF_WEEK }, (_, inDays) => inDays + 1).find((inDays) =>
    isOwnDay(state, now, inDays),
  );
  // No askedAt, unlike in workoutOn: the day is planned as though it had come.
  return next ? workoutAt(state, instantInDays(now, next, state.timezone)) : undefined;
}

function isOwnDay(state: AppState, now: string, inDays: number): boolean {
  const day = localDay(instantInDays(now, inDays, state.timezone), state.timezone);
  // With an account this is false for each day, as the plan itself speaks there. Today is left out
  // too, and a later day counts if it is the very day that falls due next, seen from that day.
  return !state.cloudOwnerId && inDays > 0 && nextDueDay(state, day) === day;
}

/**
 * The whole decision, where plannedOn keeps just the workouts. That shows whether a day is rest or
 * has no plan yet.
 */
const decisionIn = (state: AppState, now: string, inDays: number): PlanDecision =>
  planForState(state, instantInDays(now, inDays, state.timezone), inDays > 0 ? { askedAt: now } : {});

const isRest = (state: AppState, now: string, inDays: number): boolean =>
  decisionIn(state, now, inDays).kind === 'rest';

/**
 * When the next workout is, and what it holds; undefined where none is planned yet. What only fills the days until then
 * is told as such.
 */
export function nextWorkoutInWords(state: AppState, now: string): LocalizedText | undefined {
  const coming = comingWorkout(state, now);
  if (!coming) return undefined;
  const isExtra = ({ plan, at }: ComingWorkout) => isOptional(plan, state.profile, at);
  // A workout that counts is told by itself. An optional one is told as such, followed by the
  // first that isn't optional, if there is one.
  if (!isExtra(coming)) return inWords(NEXT, coming, state, now);
  const extra = inWords(EXTRA_OF_DAY, coming, state, now);
  const due = firstPlanned(state, now, (planned) => !isExtra(planned)) ?? nextOwnWorkout(state, now);
  return due ? joinTexts([extra, inWords(NEXT, due, state, now)]) : extra;
}

/** The next workout that trains one of these muscles, or has one of these exercises. */
export function nextWorkoutFor(
  state: AppState,
  wanted: readonly string[],
  now: string,
): LocalizedText | undefined {
  // Warm-ups and stretches don't count: a muscle that is merely loosened isn't trained.
  const coming = firstPlanned(state, now, ({ plan }) =>
    mainBlocks(plan).some((block) => trainsAny(block, wanted)),
  );
  return coming && inWords(OF_DAY, coming, state, now);
}

/**
 * Walks from today and stops at the first match. The end is not included, so with days = 1 it
 * looks at today alone.
 */
function firstPlanned(
  state: AppState,
  now: string,
  isMeant: (coming: ComingWorkout) => boolean,
  days = DAYS_AHEAD,
): ComingWorkout | undefined {
  for (let inDays = 0; inDays < days; inDays += 1) {
    const coming = plannedOn(state, now, inDays);
    if (coming && isMeant(coming)) return coming;
  }
  return undefined;
}

/** What the plan has for a day that a question names: tomorrow, or the next one with this weekday. */
export function dayInWords(
  state: AppState,
  day: 'tomorrow' | number,
  now: string,
): LocalizedText | undefined {
  const today = weekdayOf(localDay(now, state.timezone));
  // Counts forward 0 to 6 days. On weekday 3, weekday 5 is 2 days ahead, weekday 1 is 5 ahead, and
  // weekday 3 is today, not a week from now.
  const inDays = day === 'tomorrow' ? 1 : (day - today + 7) % 7;
  const planned = plannedOn(state, now, inDays);
  if (planned) {
    const isExtra = isOptional(planned.plan, state.profile, planned.at);
    return inWords(isExtra ? EXTRA_OF_DAY : OF_DAY, planned, state, now);
  }
  // No workout isn't proof of rest. Without a plan for the day nothing is claimed.
  if (!isRest(state, now, inDays)) return undefined;
  const rest = filledText(RESTS, {
    day: begun(namedDay(instantInDays(now, inDays, state.timezone), state, now)),
  });
  // Whoever asks about a rest day also hears when training goes on.
  const next = nextWorkoutInWords(state, now);
  return next ? joinTexts([rest, next]) : rest;
}

/** Whether a day's workout trains these muscles or has these exercises, with what it has; without any, whether there is one. */
export function whetherPlanned(
  state: AppState,
  wanted: readonly string[] | 'cardio',
  day: PlannedDay,
  now: string,
): LocalizedText | undefined {
  // An empty list asks just whether there is a workout, so any one will do. Cardio is known by the
  // focus of the whole plan and not by its exercises.
  const isMeant = ({ plan }: ComingWorkout) =>
    wanted === 'cardio'
      ? plan.focus === 'cardio'
      : wanted.length === 0 || mainBlocks(plan).some((block) => trainsAny(block, wanted));
  const today = weekdayOf(localDay(now, state.timezone));
  if (day === 'week' || day === 'next') {
    // For 'next' the coming workout is taken as it is, so the answer may be no. For 'week' the
    // search itself looks for a fitting one up to the end of the week, so whatever it finds is a
    // yes.
    const found =
      day === 'next' ? comingWorkout(state, now) : firstPlanned(state, now, isMeant, daysLeft(state, now));
    if (found) return joinTexts([isMeant(found) ? YES : NO, inWords(OF_DAY, found, state, now)]);
    // Who trains without a plan is told their next workout.
    const left = state.cloudOwnerId ? leftThisWeek(state, now) : undefined;
    return left && joinTexts([NO, left]);
  }
  // From here on today is an ordinary weekday, which dayInWords resolves to 0 days ahead.
  const weekday = day === 'today' ? today : day;
  const told = dayInWords(state, weekday, now);
  // Has to count as dayInWords does, or the yes or no would speak of another day than the text
  // after it.
  const inDays = weekday === 'tomorrow' ? 1 : (weekday - today + 7) % 7;
  const planned = plannedOn(state, now, inDays);
  return told && joinTexts([planned && isMeant(planned) ? YES : NO, told]);
}
const YES: LocalizedText = { ar: 'أيوه.', en: 'Yes.' };
const NO: LocalizedText = { ar: 'لأ.', en: 'No.' };

function trainsAny({ exerciseId }: PlanBlock, wanted: readonly string[]): boolean {
  const exercise = exerciseById(exerciseId);
  // The wanted ids may be muscles or exercises, so both are compared. An exercise that the
  // catalogue doesn't know trains nothing here.
  const named = exercise ? [exerciseId, ...directMuscles(exercise)] : [];
  return named.some((id) => wanted.includes(id));
}

/** How many exercises and minutes the coming workout has, and what that follows from. */
export function sizeOfWorkout(state: AppState, question: string, now: string): LocalizedText | undefined {
  // "Why was today's workout so short?"
  const done = OF_TODAY.test(question) ? finishedOn(state, localDay(now, state.timezone)) : [];
  // The last of today's finished workouts that isn't a light one, so a few stretches afterwards
  // don't stand in for the real session.
  const plan = done.findLast((session) => !isLightPlan(session.plan))?.plan;
  // While a workout is going on, comingWorkout returns that one, and it goes before one finished
  // earlier today.
  const meant = plan && !activeWorkout(state) ? { at: now, plan } : comingWorkout(state, now);
  if (!meant) return undefined;
  // Begun minutes count in full: 2710 seconds are told as 46 minutes.
  const minutes = Math.ceil(meant.plan.estimatedSeconds / SECONDS_PER_MINUTE);
  const isCare = meant.plan.focus === 'care';
  // Care sessions have a length of their own. Where none is set, the usual one holds.
  const usual = (isCare && state.profile.careMode?.sessionMinutes) || state.profile.durationMinutes;
  // With 60 minutes set the border is 48: a workout of 47 is explained as shorter, one of 48 as
  // filling the time. Care is asked first, so its sessions get their own text however short they
  // are.
  return filledText(isCare ? OF_CARE : minutes < usual * NEARLY_ALL ? SHORTER : SIZE, {
    day: begun(namedDay(meant.at, state, now)),
    exercises: countedText(mainBlocks(meant.plan).length, 'exercises'),
    time: countedText(minutes, 'minutes'),
    usual: countedText(usual, 'minutes'),
  });
}
const OF_TODAY = /(?<!\p{L})(?:was|today'?s?|كان|كانت|النهارده|اليوم)(?!\p{L})/u;
/** Of the time that was set. */
const NEARLY_ALL = 0.8;

/**
 * Undefined without training days, as a sentence with an empty list would say nothing.
 */
export const trainingDays = ({ profile }: AppState): LocalizedText | undefined =>
  profile.scheduledWeekdays.length > 0
    ? filledText(TRAINS_ON, {
        days: textList(weekdaysInOrder(profile, profile.scheduledWeekdays).map(weekdayName)),
      })
    : undefined;

/** What is on today, and when the next rest day is: who asks for one of them mostly wants both. */
export function nextRestDay(state: AppState, now: string): LocalizedText | undefined {
  // Without a workout today the rest day is told alone, also when it is today itself.
  const today = plannedOn(state, now, 0);
  for (let inDays = 0; inDays < DAYS_AHEAD; inDays += 1)
    if (isRest(state, now, inDays)) {
      const rest = filledText(NEXT_REST, {
        day: namedDay(instantInDays(now, inDays, state.timezone), state, now),
      });
      if (!today) return rest;
      // An optional day isn't called a training day: its text says that resting is fine.
      const text = isOptional(today.plan, state.profile, today.at) ? EXTRA_TODAY : TRAINS_TODAY;
      return joinTexts([filledText(text, { title: today.plan.title }), rest]);
    }
  return undefined;
}

/** Of this week, with today. */
function daysLeft({ timezone, profile }: AppState, now: string): number {
  const today = localDay(now, timezone);
  // Today counts, so on the last day of the week this is 1 and not 0.
  return daysBetween(today, nextWeekStart(today, profile));
}

/** The workouts that are still to come this week, without what is optional; undefined where there is no plan to tell. */
export function leftThisWeek(state: AppState, now: string): LocalizedText | undefined {
  const inWeek = Array.from({ length: daysLeft(state, now) }, (_, inDays) => inDays);
  const days = inWeek.flatMap((inDays) => {
    const coming = plannedOn(state, now, inDays);
    const day = namedDay(instantInDays(now, inDays, state.timezone), state, now);
    // Without an account later days have no plan, hence no title. They are named by the day alone.
    if (!coming) return isOwnDay(state, now, inDays) ? [day] : [];
    const isExtra = isOptional(coming.plan, state.profile, coming.at);
    return isExtra ? [] : [filledText(DAY_AND_TITLE, { day, title: coming.plan.title })];
  });
  if (days.length > 0) return filledText(LEFT, { days: joinTexts(days, COMMAS) });
  // "No more workouts" is said only if the plan is known for all the days left. If one of them
  // still needs a plan, the answer is undefined.
  return inWeek.some((inDays) => isPlanNeeded(decisionIn(state, now, inDays))) ? undefined : NONE_LEFT;
}

function inWords(
  said: LocalizedText,
  { at, plan }: ComingWorkout,
  state: AppState,
  now: string,
): LocalizedText {
  const names = mainBlocks(plan).map(({ exerciseId }) => nameOf(exerciseId));
  const day = namedDay(at, state, now);
  // Compared by identity: NEXT has the day in mid-sentence, and the other texts passed in start
  // with it and need a capital.
  const workout = filledText(said, {
    day: said === NEXT ? day : begun(day),
    title: plan.title,
    time: countedText(Math.ceil(plan.estimatedSeconds / SECONDS_PER_MINUTE), 'minutes'),
  });
  const named = filledText(EXERCISES, { names: joinTexts(names.slice(0, MOST_NAMED), COMMAS) });
  // A plan of nothing but warm-up and stretches gets no sentence about exercises.
  return names.length > 0 ? joinTexts([workout, named]) : workout;
}

function namedDay(at: string, { timezone }: AppState, now: string): LocalizedText {
  // Counts calendar days in the user's timezone, not hours: at 23:00, a workout two hours later is
  // tomorrow's.
  const inDays = daysBetween(localDay(now, timezone), localDay(at, timezone));
  if (inDays === -1) return YESTERDAY;
  return inDays === 0 ? TODAY : inDays === 1 ? TOMORROW : dayLabel(at, timezone);
}

/**
 * Arabic has no capitals, so it stays as it is.
 */
const begun = ({ ar, en }: LocalizedText): LocalizedText => ({
  ar,
  en: en.charAt(0).toUpperCase() + en.slice(1),
});

/** Neither the warm-up nor the stretches. */
export const mainBlocks = ({ blocks }: SessionPlan): readonly PlanBlock[] =>
  blocks.filter(({ role = 'main' }) => !['warmup', 'mobility', 'cooldown'].includes(role));

/** What each exercise of the coming workout asks for. */
export function loadsToCome(state: AppState, now: string): LocalizedText | undefined {
  const coming = comingWorkout(state, now);
  if (!coming) return undefined;
  const day = begun(namedDay(coming.at, state, now));
  // The doses are read after planAsAsked, while day and title come from the plan as it stood.
  const doses = mainBlocks(planAsAsked(coming.plan, state, now)).map((block) => doseOf(block, state));
  return joinTexts([filledText(HEADING, { day, title: coming.plan.title }), ...doses], LINES);
}

/**
 * What an exercise asks for the next time, and where that load comes from. Where it isn't to come, what trains the same in its
 * place; undefined where nothing does.
 */
export function loadToCome(
  state: AppState,
  exerciseIds: readonly string[],
  now: string,
): LocalizedText | undefined {
  // The other answers treat an empty list as "any"; here it means that no lift was named.
  if (exerciseIds.length === 0) return undefined;
  const next = comingWorkout(state, now);
  // Looks for a block in the coming workout before walking the days, since a workout that is going
  // on or a forecast may be on none of them. The block is then looked up again in the plan from
  // planAsAsked, whose dose is the one to tell; if it isn't there, nothing is found.
  const nextWith = (isMeant: (block: PlanBlock) => boolean) => {
    const has = ({ plan }: ComingWorkout) => mainBlocks(plan).some(isMeant);
    const coming = next && has(next) ? next : firstPlanned(state, now, has);
    const block = coming && mainBlocks(planAsAsked(coming.plan, state, now)).find(isMeant);
    return coming && block && { day: namedDay(coming.at, state, now), block };
  };
  const exercise = exerciseById(exerciseIds[0] ?? '');
  // The first id sets the movement pattern, and the others have to share it.
  const isAlike = (id: string) => exerciseById(id)?.pattern === exercise?.pattern;
  // A calf raise on the leg press is no leg press.
  const planned = nextWith(({ exerciseId }) => exerciseIds.includes(exerciseId) && isAlike(exerciseId));
  if (planned) {
    const dose = filledText(DOSE_OF_DAY, { day: begun(planned.day), dose: doseOf(planned.block, state) });
    return joinTexts([dose, ...whereFrom(planned.block, state)]);
  }
  // Second try, with any exercise of the same pattern. This runs only after the named ones were
  // not found, and the text says openly that it is a substitute.
  const other = nextWith(({ exerciseId }) => isAlike(exerciseId));
  return (
    exercise &&
    other &&
    filledText(IN_ITS_PLACE, {
      name: inSentence(exercise.name),
      day: other.day,
      dose: doseOf(other.block, state),
    })
  );
}

const ASKS_WHY = /(?<!\p{L})(?:why|how come|ليه|ليش|لماذا|علاش)(?!\p{L})/u;
/** "Why has my bench been stuck at 80 kg?" asks for no plan's reasons. */
const IS_STUCK =
  /(?<!\p{L})(?:stuck|stall\p{L}*|plateau\p{L}*|(?:not|n't) (?:going up|moving|improving)|(?:ال)?واقفه?|ثابته?|معلقه?|(?:مش|مو|ما) (?:راضي )?[بي]?[بيت]?(?:زيد|طلع|تحرك|تقدم|علي))(?!\p{L})/u;
/** "90 kg", "80 × 8", and a bare "90", but no reps, minutes or days. */
const LOAD =
  /(?<![\p{N}.:])(?<load>\p{N}{1,3}(?:\.\p{N}+)?)(?![\p{N}:%]|\.\p{N}| ?(?:reps?|sets?|min\p{L}*|days?|weeks?|times|عد[هات]\p{L}*|مجموع\p{L}*|دقي\p{L}*|يوم|ايام|اسبوع|اسابيع|مر[هات]\p{L}*)(?!\p{L}))(?: ?(?:(?<lb>lbs?|pounds?|رطل|باوند)|(?<kg>kgs?|kilos?|كيلو|كجم)))?/gu;
/**
 * A share of the asked load, so that rounding between units does no harm. "200 lb" is about 90.7
 * kg and still meets a planned 90, as 0.7 lies within 1.4.
 */
const SAME_LOAD = 0.015;
const DAYS_BACK = 7;

/**
 * "Why 90 kg on squats, when I do 100?", in a folded message: of the workout that asked for that load, be it today's, one of the last
 * days' or the next one. Undefined where none did.
 */
export function plannedLoadAsked(state: AppState, folded: string, now: string): LocalizedText | undefined {
  // No exercises are looked for unless the message asks why and isn't about being stuck; the empty
  // list then ends the function below.
  const exerciseIds = ASKS_WHY.test(folded) && !IS_STUCK.test(folded) ? exercisesIn(folded) : [];
  // A bare number is in the user's own unit. matchAll needs the g flag of LOAD and works on a
  // copy, so no position is carried over between calls.
  const figures = [...folded.matchAll(LOAD)].map(({ groups: { load, lb, kg } = {} }) =>
    toKg(Number(load), lb ? 'lb' : kg ? 'kg' : state.unit),
  );
  if (exerciseIds.length === 0 || figures.length === 0) return undefined;
  const coming = comingWorkout(state, now);
  const isToday = coming && localDay(coming.at, state.timezone) === localDay(now, state.timezone);
  // Finished workouts from today back to seven days ago, the last in the log first. Each goes
  // through planAsAsked with the time it started. The filter has made a new list by then, so
  // reversing leaves the state's own order alone.
  const done = state.sessions
    .filter(({ startedAt, status }) => {
      const days = daysBetween(localDay(startedAt, state.timezone), localDay(now, state.timezone));
      return status === 'completed' && days >= 0 && days <= DAYS_BACK;
    })
    .map(({ startedAt, plan }) => ({ at: startedAt, plan: planAsAsked(plan, state, startedAt) }))
    .reverse();
  const next = coming ? [{ at: coming.at, plan: planAsAsked(coming.plan, state, now) }] : [];
  // A coming workout of today is the likeliest to be meant and goes first. A later one goes behind
  // what was done.
  const workouts = isToday ? [...next, ...done] : [...done, ...next];
  // What is named first is what they wonder about.
  for (const kg of figures)
    for (const { at, plan } of workouts) {
      // A block without a suggested load counts as 0 kg, which is too far from a figure above zero
      // to match.
      const block = mainBlocks(plan).find(
        ({ exerciseId, suggestedLoadKg }) =>
          exerciseIds.includes(exerciseId) && Math.abs((suggestedLoadKg ?? 0) - kg) <= SAME_LOAD * kg,
      );
      if (!block) continue;
      const dose = filledText(DOSE_OF_DAY, {
        day: begun(namedDay(at, state, now)),
        dose: doseOf(block, state),
      });
      // The first hit ends both loops: an earlier figure in the message goes before a later one,
      // whichever workout it is found in.
      return joinTexts([dose, ...whereFrom(block, state)]);
    }
  return undefined;
}

/** The loads of the coming workout that differ from last time, each with its reasons. */
export function changedLoads(state: AppState, now: string): LocalizedText | undefined {
  const coming = comingWorkout(state, now);
  // Goes over all blocks, not just the main ones; isChanged picks by load and reasons.
  const changed = (coming ? planAsAsked(coming.plan, state, now).blocks : []).filter(isChanged);
  const told = changed
    .slice(0, MOST_CHANGED)
    .map((block) =>
      joinTexts([filledText(DOSE, { dose: doseOf(block, state) }), ...whereFrom(block, state)]),
    );
  return told.length > 0 ? joinTexts(told, LINES) : undefined;
}
const MOST_CHANGED = 3;
/**
 * Changed means either a suggestion from history below the load it refers to, such as 50 kg after
 * 60, or one of the codes below among the reasons of the suggestion or the block. If both loads
 * are missing they count as 0 and 0, which is not lighter.
 */
const isChanged = ({ loadSuggestion: suggestion, reasons }: PlanBlock): boolean => {
  const isLighter = (suggestion?.loadKg ?? 0) < (suggestion?.basis.referenceLoadKg ?? 0);
  return (
    (suggestion?.source === 'history' && isLighter) ||
    [...(suggestion?.reasons ?? []), ...reasons].some(({ code }) => CHANGES.includes(code))
  );
};
/**
 * The codes that count as a change on their own, also when the load went up. A new code for a
 * changed load has to be added here, or changedLoads passes over it.
 */
const CHANGES = [
  'UNDULATION_HEAVY_DAY',
  'UNDULATION_VOLUME_DAY',
  'LOAD_STEP_FROM_ESTIMATED_MAX',
  'LOAD_STEP_AFTER_EXTRA_REPS',
  'LOAD_REDUCED_AFTER_BREAK',
  'REPEATED_MISSED_REPS_LIGHTER_LOAD',
  'LITTLE_RESERVE_LIGHTER_LOAD',
];

/**
 * Renders the same reasons twice and pairs them by place, so both calls must get the same list.
 * Where the English one is missing, the Arabic text fills in.
 */
function whyLoaded({ reasons }: PlanBlock): readonly LocalizedText[] {
  const ofLoad = reasons.filter(({ code }) => isLoadReason(code) || code.startsWith('UNDULATION_'));
  const english = renderReasonTokens(ofLoad, 'en');
  return renderReasonTokens(ofLoad, 'ar-EG').map((ar, place) => ({ ar, en: english[place] ?? ar }));
}

/** As the workout itself tells where the load comes from, by their own figures. */
function whereFrom(block: PlanBlock, { unit }: AppState): readonly LocalizedText[] {
  const { loadSuggestion: suggestion, reasons } = block;
  const kind = loadSourceKind(suggestion);
  // Without a suggestion, or a kind of source to tell, the block's own reasons for its load are
  // all there is.
  if (!suggestion || !kind) return whyLoaded(block);
  // The sentences are templates. Each is filled once per language, as names, numbers and units
  // differ with the locale.
  const [source, ...others] = loadSourceSentences(suggestion, kind, nameOf).map((sentence) => {
    const said = (language: 'ar' | 'en', locale: AppLocale) => {
      const text = (ar: string, en: string) => ({ ar, en })[language];
      const values = loadSourceValues(suggestion, nameOf, unit, text, locale);
      return interpolateMessage(sentence[language], values, locale);
    };
    return { ar: said('ar', 'ar-EG'), en: said('en', 'en') };
  });
  // Reasons may stand on the suggestion or on the block, so both are gathered and cut down to
  // those that tell of a change in load.
  const changes = [...suggestion.reasons, ...reasons].filter(({ code }) => LOAD_CHANGES.has(code));
  // Where the load comes from is told first, then what changed it, then the remaining sentences.
  return [...(source ? [source] : []), ...whyLoaded({ ...block, reasons: changes }), ...others];
}

/** "3 × Bench press: 60 kg • 8–10 reps". */
function doseOf(block: PlanBlock, { unit }: AppState): LocalizedText {
  // The title and the summary take the language in different ways, one through a picked key and
  // one through a pair of texts, so both are tied to one argument here.
  const inLanguage = (locale: AppLocale, language: keyof LocalizedText) => {
    const title = blockTitle(block, (name) => name[language], locale);
    return `${title}: ${blockSummary(block, (ar, en) => (language === 'ar' ? ar : en), locale, unit)}`;
  };
  return { ar: inLanguage('ar-EG', 'ar'), en: inLanguage('en', 'en') };
}

/**
 * In lower case, as these names stand in mid-sentence; begun raises them where a text starts with
 * the day.
 */
const TODAY: LocalizedText = { ar: 'النهارده', en: 'today' };
const YESTERDAY: LocalizedText = { ar: 'إمبارح', en: 'yesterday' };
const TOMORROW: LocalizedText = { ar: 'بكرة', en: 'tomorrow' };
const NEXT: LocalizedText = {
  ar: 'تمرينك الجاي {day}: {title}، حوالي {time}.',
  en: 'Your next workout is {day}: {title}, about {time}.',
};
const OF_DAY: LocalizedText = { ar: '{day}: {title}، حوالي {time}.', en: '{day}: {title}, about {time}.' };
const EXTRA_OF_DAY: LocalizedText = {
  ar: '{day} خفيف واختياري: {title}، حوالي {time}.',
  en: '{day} is light and optional: {title}, about {time}.',
};
const SIZE: LocalizedText = {
  ar: '{day}: {exercises} في {time}. العدد ده على قد الوقت اللي حددته للتمرين نفسه: {usual}. عايز مدة تانية؟ قولّي مثلاً «معايا ساعة النهارده».',
  en: "{day}: {exercises} in {time}. That's what fits into the {usual} you set for the training itself. Want a different length? Say, for example, “I have an hour today”.",
};
const OF_CARE: LocalizedText = {
  ar: '{day}: {exercises} في {time}. مدة جلسة العناية انت اخترتها ({usual})، وبتقصر لو وجعك زاد. تقدر تغيّرها من وضع العناية.',
  en: '{day}: {exercises} in {time}. You chose how long care sessions take ({usual}), and they get shorter when the pain is up. You can change it in Care mode.',
};
/**
 * Kept apart from SIZE because that one says the time is filled, which would be untrue of a plan
 * that stays well below it.
 */
const SHORTER: LocalizedText = {
  ar: '{day}: {exercises} في {time}. ده أقصر من وقتك ({usual}): الخطة بتدي كل عضلة اللي محتاجاه الأسبوع ده، ومش بتملا الوقت وخلاص. عايز أطول؟ قولّي مثلاً «معايا ساعة النهارده».',
  en: "{day}: {exercises} in {time}. That's shorter than the {usual} you set: the plan gives each muscle what it needs this week, and doesn't just fill up the time. Want more? Say, for example, “I have an hour today”.",
};
const EXERCISES: LocalizedText = { ar: 'فيه: {names}.', en: 'Exercises: {names}.' };
const RESTS: LocalizedText = { ar: '{day} راحة.', en: '{day} is a rest day.' };
const TRAINS_ON: LocalizedText = { ar: 'أيام تمرينك: {days}.', en: 'Your training days: {days}.' };
const TRAINS_TODAY: LocalizedText = {
  ar: 'تمرين النهارده: {title}.',
  en: 'Today is a training day: {title}.',
};
const EXTRA_TODAY: LocalizedText = {
  ar: 'النهارده خفيف واختياري: {title}. لو جسمك محتاج راحة، ارتاح.',
  en: 'Today is light and optional: {title}. If your body needs a rest, take it.',
};
const NEXT_REST: LocalizedText = { ar: 'يوم الراحة الجاي: {day}.', en: 'Your next rest day: {day}.' };
const DAY_AND_TITLE: LocalizedText = { ar: '{day} ({title})', en: '{day} ({title})' };
const LEFT: LocalizedText = { ar: 'فاضل الأسبوع ده: {days}.', en: 'Still to come this week: {days}.' };
const NONE_LEFT: LocalizedText = {
  ar: 'مفيش تمارين تانية في خطتك الأسبوع ده.',
  en: 'Your plan has no more workouts this week.',
};
const HEADING: LocalizedText = { ar: '{day}، {title}:', en: '{day}, {title}:' };
const DOSE: LocalizedText = { ar: '{dose}.', en: '{dose}.' };
const DOSE_OF_DAY: LocalizedText = { ar: '{day}: {dose}.', en: '{day}: {dose}.' };
/**
 * The day stands in brackets within the sentence, so it is filled in without a capital, unlike in
 * DOSE_OF_DAY.
 */
const IN_ITS_PLACE: LocalizedText = {
  ar: 'تمارينك الجاية مفيهاش {name}. البديل {day}: {dose}.',
  en: "There's no {name} in your next workouts. You'll do this instead ({day}): {dose}.",
};
