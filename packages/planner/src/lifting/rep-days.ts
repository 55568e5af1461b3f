import { MS_PER_DAY, MS_PER_HOUR } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  activeCareMode,
  isBigLift,
  LOST_REPS,
  MOST_REPS,
  painfulLately,
  performedSets,
  setsBetween,
} from '@velmo/training-engine';
import { styleOf, type Today } from '../today';
import type { Demand } from './demand';
import { isWeighed } from './lift-kinds';
import { loadAtHand } from './loads-at-hand';
import { hasFailed, MOST_REPS_LOST, type PastSession, pastSessions } from './past-sessions';
import { isSought } from './sought-load';
import { loadForReps, showsLess, wasBadDay, withNothingLeft } from './strength';
import { BREAK_DAYS } from './time-away';
import { mayHaveOneWeight } from './weights-at-home';

/** Main lifts take turns between heavy days and days with more reps, each with a load of its own. */
export type RepDay = 'heavy' | 'volume';

/** Styles that choose the reps of their lifts themselves. */
const STYLES_WITH_OWN_REPS: readonly string[] = ['powerlifting', 'crossfit'];
const SHIFT = 2;
const FEWEST_REPS = 6;

/** Three sessions of a week lie within so many days. */
const DAYS_OF_THREE = 6;

const SESSIONS_THAT_TELL = 3;
const BAD_DAYS_THAT_TELL = 2;
const LONGEST_WORKOUT_MS = 4 * MS_PER_HOUR;
/** A single other lift that failed may have been too heavy as well. */
const LIFTS_OF_TIRED = 2;
/** With more left nobody knows how many would have gone. */
const MOST_RIR_NEAR_LAST = 2;
/** A heavy day is so much heavier than the last ones at the least, and at the most. */
const LEAST_RISE_TO_HEAVY = 0.03;
const MOST_RISE_TO_HEAVY = 0.2;
/** Of a day with more reps. */
const LEAST_SHARE_OF_HEAVY = 0.76;

/**
 * The last sessions, which tell together how strong somebody is; after a break the strength from before it has to come back.
 * One bad day makes nobody weaker, but after two of them, or one that was too hard in the user's own words while their other
 * lifts went as ever, what went before is no measure.
 */
export function latestThatTell(
  sessions: readonly PastSession[],
  fewestReps: number,
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): readonly PastSession[] {
  const latest = sessions.slice(0, SESSIONS_THAT_TELL);
  const breakAt = latest.findIndex(({ atMs }, place) => isBreakBetween(atMs, latest[place + 1]?.atMs));
  if (breakAt >= 0) return latest.slice(0, breakAt + 1);
  const [last, ...others] = latest;
  // The first try of a heavier load tells only that it came too soon, unless it was given up for a lighter one at once.
  const isToldHard =
    last !== undefined &&
    (last.rir === 0 || (hasFailed(last) && !isUsual(last, others))) &&
    (last.isGivenUp || others.some(({ kg }) => kg >= last.kg)) &&
    !wasTiredWorkout(last, exercise, today, demand);
  const badDays = isToldHard ? 1 : BAD_DAYS_THAT_TELL;
  const lately = latest.slice(0, badDays);
  const before = latest.slice(badDays);
  const wasBad = (session: PastSession) => wasBadDay(session, before, fewestReps, exercise, demand);
  // Beside a lift that failed, one that went tells the same, by what was left of it in the user's own words.
  const wasWeak = (session: PastSession) =>
    wasBad(session) || (isToldNearLast(session) && showsLess(session, before, exercise, demand));
  if (lately.some(wasBad) && lately.every(wasWeak)) return lately.map(withNothingLeft);
  // One lighter workout that went doesn't bring back what failed before it.
  const failedAt = latest.findIndex(hasFailed);
  const failed = latest[failedAt];
  return failedAt > 0 && failed && !isUsual(failed, latest.slice(failedAt + 1))
    ? latest.slice(0, failedAt)
    : latest;
}

/** Whether a load went at least twice before: then a single day on which it didn't was a bad one. */
const isUsual = ({ kg, askedReps = 0 }: PastSession, before: readonly PastSession[]): boolean =>
  before.filter((session) => session.kg >= kg && session.firstReps >= askedReps).length >= USUAL_SESSIONS;
const USUAL_SESSIONS = 2;

/** Whether most other lifts of the same workout were far from their strength, too: then somebody was tired, and no load too heavy. */
function wasTiredWorkout(
  { atMs }: PastSession,
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): boolean {
  const log = performedSets(today.log, today.now);
  const around = setsBetween(log, atMs - LONGEST_WORKOUT_MS, atMs + LONGEST_WORKOUT_MS);
  const ids = new Set(around.map(({ exerciseId }) => exerciseId));
  ids.delete(exercise.id);
  const wereWeak = [...ids].flatMap((id) => {
    const other = exerciseById(id);
    const sessions = other && isWeighed(other) ? pastSessions(other, today, demand) : [];
    const place = sessions.findIndex((session) => Math.abs(session.atMs - atMs) < LONGEST_WORKOUT_MS);
    const [then, ...before] = place < 0 ? [] : sessions.slice(place, place + SESSIONS_THAT_TELL);
    return other && then && before.length > 0
      ? [showsLess(withNothingLeft(then), before, other, demand)]
      : [];
  });
  const weak = wereWeak.filter(Boolean).length;
  return weak >= LIFTS_OF_TIRED && weak > wereWeak.length / 2;
}

const isToldNearLast = ({ rir }: PastSession): boolean => rir !== null && rir <= MOST_RIR_NEAR_LAST;

const isBreakBetween = (atMs: number, beforeMs = atMs): boolean => atMs - beforeMs > BREAK_DAYS * MS_PER_DAY;

/**
 * The kind of day that comes after the last one; undefined for who always does the same reps, and as long as hardly
 * more goes: a heavy day with about the load of every other one would only be a short one.
 */
export function repDayOf(
  exercise: ExerciseRecord,
  range: readonly [number, number],
  targetRir: number,
  today: Today,
  demand: Demand,
): RepDay | undefined {
  const takesTurns =
    demand.formula.repUndulation &&
    today.profile.goal !== 'endurance' &&
    // Nobody who looks after a part of the body has heavy days, and no week to recover or to come back has any.
    activeCareMode(today.profile) === null &&
    !demand.isLightOn(today.asksAt) &&
    !demand.isBack &&
    !hurtsInAnotherForm(exercise, today) &&
    isBigLift(exercise) &&
    isWeighed(exercise) &&
    exercise.loadSemantics !== 'assistance' &&
    !mayHaveOneWeight(exercise, today.equipment) &&
    !STYLES_WITH_OWN_REPS.includes(styleOf(today));
  const sessions = takesTurns ? pastSessions(exercise, today, demand) : [];
  const [last, before] = sessions;
  // What went before a break is no measure for the days after it.
  if (!last || !before || isBreakBetween(last.atMs, before.atMs)) return undefined;
  // Whose load is still sought has no heavy one yet.
  if (isSought(sessions, range, exercise, today)) return undefined;
  // What was logged elsewhere went up or down by other plans, not by turns.
  if (last.isImported) return undefined;
  // Nor did anybody take turns who came down from what was too heavy: they go on from there.
  if (last.kg < before.kg && before.isGivenUp) return undefined;
  if (last.kg !== before.kg) {
    // Small dumbbells lie so far apart that the lighter ones would be no work.
    const share = Math.min(last.kg, before.kg) / Math.max(last.kg, before.kg);
    const isFar = share < LEAST_SHARE_OF_HEAVY;
    // Nor does anybody go back who did as many with the next ones as with those before.
    const isOutgrown = last.firstReps >= range[1];
    if ((isFar || isOutgrown) && last.kg > before.kg) return undefined;
    return last.kg > before.kg ? 'volume' : 'heavy';
  }
  const [fewest] = repsOfDay(range, 'heavy');
  const latest = latestThatTell(sessions, fewest, exercise, today, demand);
  const kg = heavyKg(fewest, targetRir, latest, exercise, today, demand);
  if (kg >= last.kg * (1 + LEAST_RISE_TO_HEAVY)) return 'heavy';
  // Heavy fives three times in a row within a week wear out a back that they no longer make stronger.
  const isThirdInWeek = Date.parse(today.now) - before.atMs < DAYS_OF_THREE * MS_PER_DAY;
  return range[0] < FEWEST_REPS && isThirdInWeek ? 'volume' : undefined;
}

/** Whose squat hurts presses no heavier than ever with the legs two days later. */
const hurtsInAnotherForm = ({ pattern }: ExerciseRecord, { now, profile }: Today): boolean =>
  painfulLately(profile, now).some((id) => exerciseById(id)?.pattern === pattern);

/** The load of a heavy day, by the strength behind all the last sessions. */
export function heavyKg(
  fewestReps: number,
  targetRir: number,
  latest: readonly PastSession[],
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
): number {
  const heaviestKg = Math.max(...latest.map(({ kg }) => kg));
  const mostKg = loadAtHand(heaviestKg * (1 + MOST_RISE_TO_HEAVY), exercise, today, 'down');
  const shown = latest.map(withoutLuck);
  return Math.min(mostKg, loadForReps(fewestReps + LOST_REPS, targetRir, shown, exercise, today, demand));
}

/** A first set that the others were far from tells of no strength for heavier ones. */
export const withoutLuck = (session: PastSession): PastSession => ({
  ...session,
  firstReps: Math.min(session.firstReps, session.fewestReps + MOST_REPS_LOST),
});

/** The range of a day: around the lower or the upper end of the usual one. Only what has heavy fives goes below six. */
export function repsOfDay([low, high]: readonly [number, number], day: RepDay | undefined): [number, number] {
  const middle = Math.round((low + high) / 2);
  if (day === 'heavy') return [Math.max(Math.min(low, FEWEST_REPS), low - SHIFT), middle];
  return day === 'volume' ? [Math.max(middle, low + SHIFT), Math.min(MOST_REPS, high + SHIFT)] : [low, high];
}

/** The sessions to which a day adds, where the days take turns: those with the heavier or the lighter of the last two loads. */
export function sessionsOfDay(
  sessions: readonly PastSession[],
  day: RepDay | undefined,
): readonly PastSession[] {
  if (!day) return sessions;
  const lastKgs = sessions.slice(0, 2).map(({ kg }) => kg);
  const ofDay = day === 'heavy' ? Math.max(...lastKgs) : Math.min(...lastKgs);
  return sessions.filter(({ kg }) => kg === ofDay);
}
