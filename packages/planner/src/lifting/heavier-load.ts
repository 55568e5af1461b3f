import { MS_PER_DAY, type TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  DAYS_TO_TRY_AGAIN,
  isBigLift,
  loadedEquipmentId,
  MOST_REPS,
  mustNotStrain,
  olderAdult,
  RIR_OF_CAREFUL,
  RIR_UNCOUNTED,
  repsAtLoad,
} from '@velmo/training-engine';
import type { Today } from '../today';
import type { Demand } from './demand';
import { isMostHeld, nextLoadAtHand } from './loads-at-hand';
import { MOST_REPS_LOST, type PastSession, pastSessions } from './past-sessions';
import { asHeavyAs, HOPELESS_REPS } from './reps-lately';
import { staysEasy } from './stays-easy';
import { loadRatio, mostShown } from './strength';

/** A load that rises by more than this waits for some extra reps. */
export const MOST_RISE = 0.1;
export const EXTRA_REPS = 4;
/** Long sets make nobody stronger, but they do make somebody last longer. */
const MOST_REPS_FOR_ENDURANCE = 30;
export const mostRepsFor = ({ profile }: Pick<Today, 'profile'>): number =>
  profile.goal === 'endurance' ? MOST_REPS_FOR_ENDURANCE : MOST_REPS;
const SHARE_OF_LOW = 0.7;
/** What works a sore area rises by no more than both of these at once. */
const MOST_RATIO_FOR_SORE = 1.4;
const MOST_KG_FOR_SORE = 2.5;
/** Who has asked for many reps, or has to do with light loads for a while, is hardly given fewer. */
const SHARE_OF_CHOSEN = 0.8;
const MOST_RATIO_TO_TRY = 2.05;
const MOST_TO_TRY_KG = 12;
/** What is too heavy stays where it is, rather than come down on somebody. */
const FROM_THE_FLOOR: readonly ExerciseRecord['pattern'][] = ['hinge', 'horizontal_pull', 'squat'];
/** Pressed weights do come down, which the lightest may. */
const HARMLESS_KG = 5;
const OVER_THE_BODY: readonly ExerciseRecord['pattern'][] = ['horizontal_push', 'vertical_push'];
/** The first full session is followed by slow ones, which are as good as more reps. */
const TIMES_FULL_TO_TRY = 3;
/** Who tells of the most that can be left needs no third one. */
const TIMES_EASY_TO_TRY = 2;
/** Who has so many left after twenty doesn't need any more of them. */
export const RIR_OF_NO_WORK = 5;
/** Whether somebody is to leave that many in every week, and not just today. */
export const isAlwaysCareful = ({ formula }: Demand): boolean => formula.targetRir >= RIR_OF_CAREFUL;
/** Whether an exercise is to end well before the last rep: it works a sore area, or its user must not strain. */
export const endsEarly = (
  exercise: ExerciseRecord,
  today: Pick<Today, 'profile' | 'now'>,
  demand: Demand,
): boolean => staysEasy(exercise, today) || isAlwaysCareful(demand) || demand.leastRir >= RIR_WITHOUT_STRAIN;
const RIR_WITHOUT_STRAIN = 3;
/** What they may have had left at the best, since the scale ends there; of small exercises, which begin lighter, some more. */
export const RIR_BEYOND_SCALE = 8;
const RIR_BEYOND_SCALE_OF_SMALL = 10;
/** A new load that allows fewer is out of reach. Small muscles are strained by a few hard reps, and grow with more of them. */
export const FEWEST_REPS = 5;
export const FEWEST_REPS_OF_SMALL = 8;
/** Nobody breathes through a few heavy reps, which whoever must not strain has to. */
export const FEWEST_REPS_WITHOUT_STRAIN = 8;
export const fewestWithoutStrain = (profile: Pick<TrainingProfile, 'careMode'>): number =>
  mustNotStrain(profile) ? FEWEST_REPS_WITHOUT_STRAIN : 0;

/** Whether a session filled its sets up to a number of reps. */
export const hasReached = ({ firstReps, fewestReps }: PastSession, reps: number): boolean =>
  firstReps >= reps && fewestReps >= reps - MOST_REPS_LOST;

/** The load after the one that somebody has outgrown. */
export type HeavierLoad = {
  readonly kg: number;
  /** How often it will go, from so many reps with the present load. */
  readonly repsFrom: (reps: number) => number;
  /** The reps that the present load asks for before; more than usual where the step is big. */
  readonly repsBefore: number;
};

/** Null where nothing heavier is within reach. */
export function heavierLoad(
  sessions: readonly PastSession[],
  [low, high]: readonly [number, number],
  rir: number,
  exercise: ExerciseRecord,
  today: Today,
  demand: Demand,
  steps = 1,
): HeavierLoad | null {
  const { formula, hasChosenReps } = demand;
  const kg = sessions[0]?.kg ?? 0;
  const isForEndurance = today.profile.goal === 'endurance';
  // Nobody over sixty has to strain for five, nor does a sore joint, and fives make no muscle last longer.
  const isSore = staysEasy(exercise, today);
  const isForMoreReps = isForEndurance || hasChosenReps || olderAdult(today.profile, today.now) || isSore;
  // A lunge moves the whole body, and a few hard ones strain no small muscle.
  const isSmall = !isBigLift(exercise) && exercise.pattern !== 'lunge';
  const chosenReps = hasChosenReps ? SHARE_OF_CHOSEN * formula.compoundRepRange[0] : 0;
  const fewestReps = isSmall
    ? FEWEST_REPS_OF_SMALL
    : Math.max(FEWEST_REPS, Math.round(chosenReps), fewestWithoutStrain(today.profile));
  const mostReps = mostRepsFor(today);
  const timesFull = sessions.filter((each) => each.kg === kg && each.fewestReps >= MOST_REPS).length;
  const [last] = sessions;
  const isTooEasy =
    timesFull >= TIMES_FULL_TO_TRY ||
    ((last?.fewestReps ?? 0) >= MOST_REPS && (last?.rir ?? 0) >= RIR_OF_NO_WORK);
  const sinceMs = Date.parse(today.now) - DAYS_TO_TRY_AGAIN * MS_PER_DAY;
  // What is too heavy for one curl is so for another.
  const tried = asHeavyAs(exercise.id)
    .flatMap((id) => exerciseById(id) ?? [])
    .flatMap((each) => pastSessions(each, today, demand))
    .filter(({ atMs }) => atMs >= sinceMs);
  // Twenty time after time, with the most left that can be told: how many would go, nobody knows.
  const isNoWork = (each: PastSession | undefined) =>
    each?.kg === kg && each.fewestReps >= MOST_REPS && (each.rir ?? 0) >= RIR_OF_NO_WORK;
  const isBeyondScale = isNoWork(last) && tried.filter(isNoWork).length >= TIMES_EASY_TO_TRY;
  const isOftenFull = timesFull >= TIMES_FULL_TO_TRY && !isForMoreReps;
  const ease = { kg, rir, isTooEasy, isOftenFull, isBeyondScale };
  const fewestToGo = isForEndurance || (isSmall && isForMoreReps) ? FEWEST_REPS_OF_SMALL : FEWEST_REPS;
  const hasGone = ({ kg: triedKg }: PastSession) =>
    tried.some((session) => session.kg === triedKg && session.firstReps >= fewestToGo);
  const failedKgs = tried
    .flatMap((session) => [session, { ...session, kg: session.tooHeavyKg ?? 0 }])
    .filter((session) => !hasGone(session))
    .map((session) => session.kg);
  const loadOf = (nextKg: number): HeavierLoad | null => {
    const ratio = loadRatio(kg, nextKg, exercise);
    const isNear = ratio <= 1 + MOST_RISE;
    const repsFrom = (reps: number) => Math.floor(repsAtLoad(ratio, reps, rir));
    // What should have gone may have met a bad day.
    const timesToFail = repsFrom(last?.fewestReps ?? 0) >= FEWEST_REPS ? 2 : 1;
    const timesFailed = failedKgs.filter((failedKg) => failedKg > kg && failedKg <= nextKg).length;
    if (!isNear && timesFailed >= timesToFail) return null;
    // Nobody logs more than they are asked for: the next load is worth a try, be it twice as heavy, unless they have told
    // what was left.
    const isOpenEnd = (last?.rir ?? 0) >= RIR_OF_NO_WORK;
    const beyondScale = isSmall ? RIR_BEYOND_SCALE_OF_SMALL : RIR_BEYOND_SCALE;
    const mostLeft = isOpenEnd ? Math.max(beyondScale, last?.rir ?? 0) : (last?.rir ?? null);
    const shownReps =
      !last || isOpenEnd || last.rir === null
        ? (last?.firstReps ?? 0) + (mostLeft ?? rir)
        : mostShown(last, demand);
    const isHopeless =
      !isBeyondScale && mostLeft !== null && Math.round(repsAtLoad(ratio, shownReps, 0)) < HOPELESS_REPS;
    // Nobody counts so many: they may be any number. Who is careful tries nothing out.
    const mayTryOut = !isHopeless && !isForMoreReps && rir < RIR_OF_CAREFUL;
    const isUncounted = (last?.rir ?? 0) >= RIR_UNCOUNTED && mayTryOut;
    if (isUncounted && ratio <= MOST_RATIO_TO_TRY && nextKg !== kg && isCheapTry(nextKg, exercise)) {
      return {
        kg: nextKg,
        repsFrom: (reps) => Math.max(FEWEST_REPS_OF_SMALL, repsFrom(reps)),
        repsBefore: high,
      };
    }
    const isWorthTry =
      isTooEasy && !isHopeless && ratio <= MOST_RATIO_TO_TRY && mayBeTried(nextKg, ease, exercise, today);
    const isInReach =
      nextKg !== kg &&
      (isWorthTry ||
        (isForEndurance
          ? repsFrom(Math.max(mostReps, shownReps - rir)) >= SHARE_OF_LOW * low
          : repsFrom(Math.max(MOST_REPS, shownReps - rir)) >= fewestReps));
    // A joint that is to be spared does long sets, rather than a few reps with far heavier dumbbells.
    const isFar = ratio > MOST_RATIO_FOR_SORE && Math.abs(nextKg - kg) > MOST_KG_FOR_SORE;
    // Of the stacks only that of a press or a row is there to be tried: an arm that is raised has the whole weight at its end.
    const isTooFar =
      isSore &&
      isFar &&
      (exercise.loadSemantics !== 'machineStack' || exercise.pattern === 'shoulder_abduction');
    if (isTooFar && repsFrom(shownReps - rir) < low) return null;
    // A big step waits until the load goes as often as the range begins with, or the present one twenty times. A big lift may
    // begin some reps below it, rather than going on for ever with the load before, but nobody bends down with dumbbells for fives.
    const share =
      isForMoreReps || isSmall || (exercise.pattern === 'hinge' && exercise.loadSemantics === 'perDumbbell')
        ? 1
        : SHARE_OF_LOW;
    const firstReps = Math.max(fewestReps, Math.round(share * low));
    const repsForLow = Math.ceil(repsAtLoad(1 / ratio, firstReps, rir));
    const extraReps = Math.max(high, Math.min(mostReps, repsForLow));
    return isInReach ? { kg: nextKg, repsFrom, repsBefore: isNear ? high : extraReps } : null;
  };
  const loadAfter = (count: number) => loadOf(nextLoadAtHand(kg, exercise, today, count));
  const quick = steps > 1 ? loadAfter(steps) : null;
  const next = quick && quick.repsBefore === high && quick.repsFrom(high) >= low ? quick : loadAfter(1);
  return isMostHeld(kg, exercise, today) ? null : next;
}

/** Whether it costs nothing to find a load too heavy: a pin is moved back, and small dumbbells are put down. */
const isCheapTry = (kg: number, { loadSemantics }: ExerciseRecord): boolean =>
  loadSemantics === 'machineStack' || (loadSemantics === 'perDumbbell' && kg <= MOST_TO_TRY_KG);

/** How far the present load is from being work. */
type Ease = {
  readonly kg: number;
  /** To be left in a set. */
  readonly rir: number;
  readonly isTooEasy: boolean;
  readonly isOftenFull: boolean;
  readonly isBeyondScale: boolean;
};

/** Whether nothing happens to who tries a load that is far above theirs, and finds it too heavy. */
function mayBeTried(
  nextKg: number,
  { kg, rir, isTooEasy, isOftenFull, isBeyondScale }: Ease,
  exercise: ExerciseRecord,
  { equipment }: Today,
): boolean {
  const { loadSemantics, pattern } = exercise;
  const isCareful = rir >= RIR_OF_CAREFUL;
  // Whoever finds the next plate of a stack too heavy moves the pin back, small muscle or not. The first plate alone, twenty
  // times with ease, is no work for the most careful.
  const isFirstPlate = isBeyondScale && kg <= HARMLESS_KG;
  const isDue = isBeyondScale || isOftenFull;
  if (loadSemantics === 'machineStack' && isDue && (!isCareful || isFirstPlate)) return true;
  const isAtHome = (equipment.availableLoadsKg?.[loadedEquipmentId(exercise, equipment)] ?? []).length > 1;
  const isHarmless =
    nextKg <= (isTooEasy ? 2 : 1) * MOST_TO_TRY_KG &&
    ((isAtHome && FROM_THE_FLOOR.includes(pattern)) ||
      (nextKg <= HARMLESS_KG && loadSemantics === 'perDumbbell') ||
      (isTooEasy && (isBeyondScale || !OVER_THE_BODY.includes(pattern))));
  // Nor does anybody raise the lightest dumbbells for months because the next ones weigh twice as much.
  const isOfLightest = (isOftenFull && nextKg <= HARMLESS_KG) || (isBeyondScale && !isCareful);
  return isHarmless && (isBigLift(exercise) || isOfLightest);
}
