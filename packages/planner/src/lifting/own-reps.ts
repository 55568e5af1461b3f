import { clamp, MS_PER_DAY } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  barEquivalentOf,
  groupedByExercise,
  isFarTooFew,
  loadToKg,
  MOST_REPS,
  mainMuscle,
  movesLikeWhatHurt,
  otherBandReason,
  performedSets,
  type ReasonToken,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import type { Dose } from './dose';
import { EXTRA_REPS, endsEarly, hasReached, isAlwaysCareful } from './heavier-load';
import { mostSlowReps, sessionsAtPace, slowReps } from './outgrown';
import type { PastSession } from './past-sessions';
import { fewestToGoOn } from './reps-lately';
import { atMostReps, mostForSpared, repsNextTime, repsWithReserve } from './reps-next-time';
import { withUntoldReserve } from './sought-load';
import { staysEasy } from './stays-easy';
import { BREAK_DAYS } from './time-away';
import { bodyKgOf } from './too-heavy';

/** What can't be made lighter goes on with as many as went, if those are few, and some more at the best. */
const FEWEST_REPS = [3, 4] as const;
const SPREAD = 6;
/** Many who have lifted for years have never hung on a bar. */
const FIRST_PULLS = 3;
const MOST_FIRST_SLOW_REPS = 12;

const SLOWLY: ReasonToken = { code: 'CALI_SLOW_LOWERING' };

/** Nothing can be added to one's own body: more reps once every set reached the top, and then a harder exercise. */
export function ownReps(
  exercise: ExerciseRecord,
  { repRange, targetRir }: Dose,
  today: Today,
  demand: Demand,
): { readonly repRange: [number, number]; readonly reason?: ReasonToken } {
  const [low, high] = repRange;
  const place = ladderStepOf(exercise.id);
  const isLowering = place?.step.type === 'eccentric';
  const sessions = sessionsAtPace(exercise, today, demand);
  const [last, before] = sessions;
  if (!last) {
    // Who does just what is asked goes on with it.
    const usualReps = Math.max(low, place ? fewestToGoOn(place) : low);
    const isFirstPull =
      place?.ladder.id === 'pull' &&
      exercise.pattern === 'vertical_pull' &&
      exercise.loadSemantics !== 'band' &&
      today.profile.experience !== 'advanced';
    const firstReps: [number, number] = [isFirstPull ? Math.min(FIRST_PULLS, usualReps) : usualReps, high];
    const isEasy = high >= MOST_REPS && liftsOwnWeight(exercise, today);
    return isLowering
      ? { repRange, reason: SLOWLY }
      : { repRange: isEasy ? [MOST_REPS - EXTRA_REPS, high] : firstReps };
  }
  const reason = isLowering ? SLOWLY : { code: 'BODYWEIGHT_REPS_PROGRESSION' };
  const daysAgo = (Date.parse(today.now) - last.atMs) / MS_PER_DAY;
  // After weeks without it one leg curl doesn't become six.
  if (daysAgo > BREAK_DAYS && last.fewestReps >= low) return { repRange, reason };
  // Fewer would look like a failure to whatever judges these sets later.
  const fewest = place ? Math.min(last.fewestReps, fewestToGoOn(place)) : 0;
  if (demand.isLightOn(today.asksAt)) {
    const reps = Math.max(fewest, repsWithReserve(last, targetRir, demand));
    // Who does more than the usual reps does so now, too.
    const usual: [number, number] = reps > high ? [Math.max(low, reps - EXTRA_REPS), reps] : repRange;
    return { repRange: atMostReps(usual, reps), ...(isLowering && { reason }) };
  }
  // What has the place of something that hurt is done as often as last time, and no more.
  if (movesLikeWhatHurt(exercise, today.profile, today.now)) {
    return { repRange: atMostReps(repRange, last.fewestReps) };
  }
  const pace = slowReps(exercise, today, demand);
  const mostReps = pace
    ? Math.max(mostSlowReps(exercise, today), Math.min(last.fewestReps, MOST_REPS))
    : MOST_REPS;
  // Who did twenty at the usual pace doesn't stop at eight slow ones.
  if (pace === 'begin') return { repRange: [low, Math.max(high, MOST_FIRST_SLOW_REPS)] };
  // Who can lower themselves so often is ready for whole reps.
  const isFull = last.fewestReps >= high && !isLowering;
  const isShort = Math.max(last.fewestReps, before?.fewestReps ?? 0) < low && !isLowering;
  const isSure = before !== undefined || isFarTooFew(last.fewestReps, low);
  // A sore joint is asked for nothing harder, nor is who is always to leave so many.
  const isSpared = staysEasy(exercise, today) || isAlwaysCareful(demand);
  // Five sets lose some reps to the first, whatever the band.
  const isBandWrong =
    exercise.loadSemantics === 'band' &&
    isShort &&
    isSure &&
    ![last, before].some((session) => session && hasReached(session, low));
  const otherBand = isBandWrong ? otherBandReason(exercise.id) : undefined;
  // With another one the usual reps go at once. Whoever may not strain is asked for what goes without it, too.
  if (otherBand && !isSpared) return { repRange, reason: otherBand };
  const range = isFull
    ? ([Math.min(high, mostReps - EXTRA_REPS), mostReps] as const)
    : ([
        isShort ? clamp(last.fewestReps, ...FEWEST_REPS) : low,
        // Who lowers themselves more often than that isn't asked for less, and who finds it easy, for more.
        isLowering ? Math.max(high, last.fewestReps + moreOnWayDown(last, targetRir)) : high,
      ] as const);
  const left = withUntoldReserve(sessions, exercise, { repRange, targetRir }, today, demand);
  const [possible, to] = repsNextTime(range, left, targetRir, demand);
  const most = endsEarly(exercise, today, demand) ? mostForSpared(last, targetRir) : possible;
  const from = Math.max(fewest, Math.min(possible, most));
  const isOutgrown = last.fewestReps >= mostReps;
  if (isOutgrown && isSpared) return { repRange: [from, to] };
  return {
    repRange: [from, isShort ? Math.min(to, Math.max(low, from + SPREAD)) : to],
    reason: otherBand ?? (isOutgrown ? { code: 'TRY_HARDER_VARIATION' } : reason),
  };
}

/** More slow ways down than these make nobody ready for the way up. */
const MOST_ON_WAY_DOWN = 8;
const RIR_TOO_MANY = 2;
const moreOnWayDown = ({ fewestReps, rir }: PastSession, targetRir: number): number =>
  (rir ?? 0) >= targetRir + RIR_TOO_MANY ? clamp(MOST_ON_WAY_DOWN - fewestReps, 0, RIR_TOO_MANY) : 0;

/** Whether somebody has lifted as much as they weigh with the same muscle: ten reps without any load are no work for them. */
function liftsOwnWeight(exercise: ExerciseRecord, { request }: Today): boolean {
  const { events, now } = request;
  const bodyKg = bodyKgOf(request);
  const muscle = mainMuscle(exercise);
  return [...groupedByExercise(performedSets(events, now))].some(([id, sets]) => {
    const other = exerciseById(id);
    if (!other || mainMuscle(other) !== muscle) return false;
    const barEquivalent = barEquivalentOf(other) ?? 0;
    return sets.some(({ load }) => (loadToKg(load) ?? 0) * barEquivalent >= bodyKg);
  });
}
