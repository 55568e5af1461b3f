import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  asToldToday,
  loadToKg,
  needsCalibration,
  type PlanBlock,
  type ReasonToken,
  setCues,
} from '@velmo/training-engine';
import { isSameInGym } from '../basics/units/load-units';
import { exerciseRows } from './live/exercise-rows';
import { heaviestSet } from './live/heaviest-set';
import type { ExercisePast } from './live/workout-past';
import { repsBesideLast } from './reps-of-last-time';

/** What is said of an exercise beside its last time: on its card, in "why this weight?", in previews and by the coach. */
export type ToldReasons = {
  /** The plan's, but for those that its sets deny. */
  readonly reasons: readonly ReasonToken[];
  /** The one that tells why it asks for less, of the load or of the reps: that would look like a step back. */
  readonly ofLess: readonly ReasonToken[];
  /** Whether it asks for fewer reps with the same load. */
  readonly asksFewerReps: boolean;
};

/** Those that stand on the exercise itself. That it stops earlier is said where it says when to stop. */
export const cuesOf = ({ reasons, ofLess }: ToldReasons): readonly ReasonToken[] => [
  ...new Set([...setCues(reasons), ...ofLess.filter((reason) => reason !== FEWER_REPS)]),
];

/** They promise more reps. */
const OF_MORE_REPS: ReadonlySet<string> = new Set([
  'LOAD_HELD_FOR_REP_PROGRESSION',
  'REPS_EXTENDED_SMALL_STEPS',
]);

/** Who has lifted as much as last time all the same doesn't read these any more. */
const OF_LIGHTER: readonly string[] = ['LITTLE_RESERVE_LIGHTER_LOAD', 'REPEATED_MISSED_REPS_LIGHTER_LOAD'];

const OF_LESS: ReadonlySet<string> = new Set([
  ...OF_LIGHTER,
  'UNDULATION_VOLUME_DAY',
  'UNDULATION_HEAVY_DAY',
  'LITTLE_RESERVE_FEWER_REPS',
  'LOAD_REDUCED_AFTER_BREAK',
  'LOAD_ESTIMATE_DELOAD',
  'LOAD_STEP_AFTER_EXTRA_REPS',
  'LOAD_STEP_FROM_ESTIMATED_MAX',
  'SLOWER_REPS_FOR_LOAD',
  'SLOWER_REPS_UNTIL_NEXT_LOAD',
]);

const FEWER_REPS: ReasonToken = Object.freeze({ code: 'LITTLE_RESERVE_FEWER_REPS' });
const HEAVIER: ReasonToken = Object.freeze({ code: 'FEWER_REPS_WITH_MORE_LOAD' });
const LIGHTER: ReasonToken = Object.freeze({ code: 'MORE_REPS_WITH_LESS_LOAD' });

/** Of a rep or two less with more weight nobody wonders. */
const REPS_OF_STEP = 2;

export function toldReasons(block: PlanBlock, sets: readonly SetEvent[], past: ExercisePast): ToldReasons {
  const change = repsBesideLast(sets, past);
  const exercise = exerciseById(block.exerciseId);
  // Where the first set finds the load, it goes on beyond what it asks for.
  const asksFewerReps = change === 'fewer' && !(exercise && needsCalibration(block, exercise));
  const hasMore = change === undefined || change === 'more';
  const isNew = past.last.length === 0;
  const { load, reps } = besideLast(sets, past);
  const isLighter = isNew || load < 0;
  const holding = asToldToday(block.reasons).filter(
    // A week is planned at once, so what was new on its first day may be called so on a later one.
    ({ code }) =>
      (hasMore || !OF_MORE_REPS.has(code)) &&
      (isLighter || !OF_LIGHTER.includes(code)) &&
      (isNew || code !== 'NEW_EXERCISE_TO_TRY'),
  );
  const reasons = asksFewerReps ? [...holding, FEWER_REPS] : holding;
  const isLess = load < 0 || (load === 0 ? reps < 0 : reps < -REPS_OF_STEP);
  const known = isLess ? reasons.filter(({ code }) => OF_LESS.has(code)).slice(0, 1) : [];
  if (!isLess || known.length > 0 || load === 0) return { reasons, ofLess: known, asksFewerReps };
  const ofLess = load > 0 ? [HEAVIER] : reps > 0 ? [LIGHTER] : [];
  return { reasons, ofLess, asksFewerReps };
}

/** How much more than last time an exercise begins with. What its sets bring changes nothing of what was said before them. */
function besideLast(sets: readonly SetEvent[], { last }: ExercisePast): { load: number; reps: number } {
  const [row] = exerciseRows(
    sets.filter(({ kind }) => kind === 'working'),
    last,
  );
  if (!row || last.length === 0) return { load: 0, reps: 0 };
  const { set, previous: beside } = row;
  // The first set may have been a lighter one, which told the load of the others.
  const isSame = (other: SetEvent) => isSameInGym(set.load, other.load);
  const previous = [beside, ...last].find((other) => other && isSame(other)) ?? heaviestSet(last);
  const kg = previous && isSame(previous) ? 0 : (loadToKg(set.load) ?? 0) - (loadToKg(previous?.load) ?? 0);
  // Less help is more work.
  const load = set.load.semantics === 'assistance' ? -kg : kg;
  return { load, reps: (set.reps ?? 0) - (previous?.reps ?? 0) };
}
