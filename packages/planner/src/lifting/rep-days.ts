import { MS_PER_DAY } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { activeCareMode, isBigLift, takesExternalLoad } from '@velmo/training-engine';
import { styleOf, type Today } from '../today';
import type { Demand } from './demand';
import { hardestOf, type PastSession, pastSessions } from './past-sessions';
import { BREAK_DAYS } from './time-away';

/** Main lifts take turns between heavy days and days with more reps, each with a load of its own. */
export type RepDay = 'heavy' | 'volume';

/** Styles that choose the reps of their lifts themselves. */
const STYLES_WITH_OWN_REPS: readonly string[] = ['powerlifting', 'crossfit'];
const SHIFT = 2;
const FEWEST_REPS = 6;
const MOST_REPS = 20;

/** The kind of day that comes after the last one; undefined for who always does the same reps. */
export function repDayOf(exercise: ExerciseRecord, today: Today, demand: Demand): RepDay | undefined {
  const takesTurns =
    demand.formula.repUndulation &&
    today.profile.goal !== 'endurance' &&
    // Nobody who looks after a part of the body has heavy days, and no week to recover has any.
    activeCareMode(today.profile) === null &&
    !demand.isLightOn(today.now) &&
    isBigLift(exercise) &&
    takesExternalLoad(exercise) &&
    !STYLES_WITH_OWN_REPS.includes(styleOf(today));
  const [last, before] = takesTurns ? pastSessions(exercise, today, demand) : [];
  // What went before a break is no measure for the days after it.
  if (!last || !before || last.atMs - before.atMs > BREAK_DAYS * MS_PER_DAY) return undefined;
  const wasHeavy = last.kg === before.kg ? last.firstReps < before.firstReps : last.kg > before.kg;
  return wasHeavy ? 'volume' : 'heavy';
}

/** The range of a day: around the lower or the upper end of the usual one. Only what has heavy fives goes below six. */
export function repsOfDay([low, high]: readonly [number, number], day: RepDay | undefined): [number, number] {
  const middle = Math.round((low + high) / 2);
  if (day === 'heavy') return [Math.max(Math.min(low, FEWEST_REPS), low - SHIFT), middle];
  return day === 'volume' ? [middle, Math.min(MOST_REPS, high + SHIFT)] : [low, high];
}

/** The sessions to which a day adds, where the days take turns: those with the heavier or the lighter of the last two loads. */
export function sessionsOfDay(
  exercise: ExerciseRecord,
  sessions: readonly PastSession[],
  day: RepDay | undefined,
): readonly PastSession[] {
  if (!day) return sessions;
  const [last, before] = sessions.map(({ kg }) => kg);
  if (last === undefined || before === undefined) return sessions;
  const heavyKg = hardestOf(exercise, [last, before]);
  const ofDay = day === 'heavy' ? heavyKg : last === heavyKg ? before : last;
  return sessions.filter(({ kg }) => kg === ofDay);
}
