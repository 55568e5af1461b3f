import type { MuscleId } from '@velmo/contracts';
import type { MuscleNeed } from './muscle-need';
import {
  exercisesFor,
  fallenBehind,
  HIPS,
  hasHadOwn,
  isOwedByGoal,
  isPillar,
  isPillarServed,
  isTrunkOwed,
  PULL,
  PUSH,
  pillarsLeft,
  turnsOf,
} from './pillars';
import { type PlannedLift, setsPlanned } from './planned-lift';

/** The rest, by how much a muscle misses when nothing is done for it alone. */
const IMPORTANCE: Readonly<Record<MuscleId, number>> = {
  quadriceps: 1,
  chest: 1,
  upper_back: 1,
  hamstrings: 1,
  lats: 1,
  glutes: 0.9,
  deltoid_lateral: 0.9,
  biceps: 0.8,
  triceps: 0.8,
  deltoid_posterior: 0.8,
  calves: 0.85,
  abs: 0.9,
  deltoid_anterior: 0.7,
  spinal_erectors: 0.5,
  // They have a turn of their own only where the belly can't bend, and stand in for it.
  obliques: 0.9,
  traps: 0.5,
  hip_abductors: 0.5,
  adductors: 0.4,
  forearms: 0.4,
  tibialis: 0.3,
};

/** A muscle that somebody wants more of gets its turn in each session, even in one that the pillars would fill. */
const PILLARS_BEFORE_WISHES = 2;

/** After these the trunk has its turn, in a week in which each pillar has had an exercise and it hasn't. */
const PILLARS_BEFORE_TRUNK = 2;

const FEW_PRESSES = 6;

/** Muscles that nobody misses wait until the others have had their turn. */
const WORTH_A_TURN = 0.75;

/** What a pillar loses that had its own lift this week, for those that only helped with it: after a deadlift comes a squat. */
const SERVED = 0.15;

/** What a muscle loses with each exercise that it has got; one that somebody wants more of hardly anything. */
const TURN = 0.4;
const TURN_OF_WISHED = 0.1;

/** Sets beyond these do little more for a muscle in one session. */
const MOST_SETS = { usual: 8, wished: 9 };
/** A second exercise for the belly, the calves or the side of the shoulders is only for who wants more of them. */
const MOST_TURNS_OF_SMALL = { usual: 1, wished: 2 };
/** A day for so few muscles may hold more for each. */
export const FOCUS_MUSCLES = 3;

/**
 * The muscle that the next exercise is for: pillars first, then each muscle once before any twice. Where sessions are
 * so short that pillars fill them all, a muscle that has had nothing goes first as soon as they have had their week.
 */
export function nextMuscle(
  needs: readonly MuscleNeed[],
  picks: readonly PlannedLift[],
  isFocusDay: boolean,
  isVeryShort = false,
  isPullOwed = false,
): MuscleNeed | undefined {
  const isOpen = ({ muscleId, isWished }: MuscleNeed) =>
    isFocusDay ||
    (setsPlanned(muscleId, picks) < MOST_SETS[isWished ? 'wished' : 'usual'] &&
      (isPillar(muscleId) || turnsOf(muscleId, picks) < MOST_TURNS_OF_SMALL[isWished ? 'wished' : 'usual']));
  const open = needs.filter(isOpen);
  const lack = (need: MuscleNeed) => lackOf(need, picks);

  const pillars = pillarsLeft(open, picks)
    .flat()
    .filter((need) => !need.isSpared || lack(need) > 0);
  // The week owes the trunk an exercise as much as it owes the pillars theirs, and all of them before any small muscle.
  const trunk = open.find((need) => isTrunkOwed(need, picks) && lack(need) > 0);
  const wished = open.filter((need) => need.isWished && turnsOf(need.muscleId, picks) === 0);
  if (wished.length > 0 && picks.length >= PILLARS_BEFORE_WISHES) {
    return inTurns(highest(wished, lack), open, picks);
  }
  if (pillars.length > 0) {
    const isTrunkLast = pillars.every((need) => need.hasNoLift || isPillarServed(need, needs));
    // Who trains for balance has that turn for the calves on one of its days.
    const calves = isVeryShort ? undefined : needs.find(({ isOwed }) => isOwed);
    const small = calves ? (turnsOf('calves', picks) === 0 ? calves : undefined) : trunk;
    if (small && isTrunkLast && picks.length >= PILLARS_BEFORE_TRUNK) return small;
    // What somebody wants more of is forgotten as long as it only helps others.
    const isLeftOut = ({ muscleId, wasServed, weight }: MuscleNeed) =>
      weight > 1 && !wasServed && turnsOf(muscleId, picks) === 0;
    const forgotten = open.filter(
      (need) =>
        IMPORTANCE[need.muscleId] >= WORTH_A_TURN &&
        (isLeftOut(need) || need.doneSets + setsPlanned(need.muscleId, picks) < 1),
    );
    const haveHadTheirWeek = pillars.every((need) => lack(need) <= 0);
    if (haveHadTheirWeek && forgotten.length > 0) {
      return highest(forgotten, (need) => IMPORTANCE[need.muscleId] + Number(isLeftOut(need)));
    }
    const next = highest(pillars, (need) => lack(need) - (isPillarServed(need, needs) ? SERVED : 0));
    return isVeryShort ? next : inTurns(next, open, picks);
  }

  if (trunk && !isFocusDay) return trunk;
  // A day for the whole body has one press, and the others bring more.
  const isForLegs = [...needs, ...picks.map(({ need }) => need)].some(
    ({ muscleId }) => muscleId === 'quadriceps',
  );
  // A chest that had one press this week has another on a day for the upper body, before any curls.
  const chest = open.find(({ muscleId }) => muscleId === 'chest');
  const isPressedOnce = chest !== undefined && turnsOf('chest', picks) === 0 && chest.ownSets < FEW_PRESSES;
  if (isPressedOnce && !isForLegs && !chest.isSpared && lack(chest) > 0) return chest;
  // Calves are due only once they have long been forgotten, while the arms are each week.
  const forGoal = open.filter((need) => isOwedByGoal(need, picks));
  if (forGoal[0]) return forGoal.find(({ muscleId }) => muscleId === 'calves') ?? forGoal[0];
  // After a row and a pulldown a second press comes before the arms, or the next day would have to make up for it; and so does a
  // second pull after two presses.
  const behind = isPullOwed ? PULL : fallenBehind(picks);
  const toBalance = open.filter(
    (need) => behind.includes(need.muscleId) && !need.isSpared && (lack(need) > 0 || isPullOwed),
  );
  // A second exercise for a big muscle that has had little is worth as much as the first for a small one.
  // Nor do bigger arms need a second exercise before chest and back have theirs, of which they grow too.
  const directions = [PUSH, PULL].filter((muscles) => exercisesFor(muscles, picks) < 2).flat();
  const isOwed = open.some((need) => directions.includes(need.muscleId) && !need.isSpared && lack(need) > 0);
  const waits = ({ isWished, muscleId }: MuscleNeed) =>
    isOwed && isWished && !isPillar(muscleId) && turnsOf(muscleId, picks) > 0;
  // Where nothing is pressed overhead, the chest has that turn as well.
  const hasBothPresses = needs.some(
    ({ muscleId, hasNoLift }) => muscleId === 'deltoid_anterior' && hasNoLift,
  );
  const turnsTaken = ({ muscleId }: MuscleNeed) =>
    turnsOf(muscleId, picks) - Number(hasBothPresses && muscleId === 'chest');
  const next = highest(
    toBalance.length > 0 ? toBalance : open.filter((need) => !waits(need)),
    (need) =>
      lack(need) +
      IMPORTANCE[need.muscleId] -
      (need.isWished ? TURN_OF_WISHED : TURN) * Math.max(0, turnsTaken(need)),
  );
  const isPressOwed = isOwed && !isForLegs;
  return inTurns((next && neglectedFor(next, open, picks, isPressOwed)) ?? next, open, picks);
}

const GIVES_WAY_TO_ARMS: readonly MuscleId[] = ['deltoid_lateral', 'calves', 'abs', 'obliques'];

/**
 * Who wants size has as many exercises for the arms as for the calves and the trunk, though rows and presses leave the arms less
 * to ask for; nor do the sides of the shoulders get ahead of them.
 */
function neglectedFor(
  { isWished, muscleId, ownSets, wasServed }: MuscleNeed,
  open: readonly MuscleNeed[],
  picks: readonly PlannedLift[],
  isPressOwed: boolean,
): MuscleNeed | undefined {
  // After the first one of a day only what is really behind comes first, or the second press would find no time.
  const hasHadOne = picks.some(({ need }) => need.isForSize && need.wasServed);
  if (!GIVES_WAY_TO_ARMS.includes(muscleId) || !wasServed || isWished) return undefined;
  const isNeglected = (need: MuscleNeed) =>
    need.isForSize &&
    (hasHadOne || isPressOwed ? need.ownSets < ownSets : need.ownSets <= ownSets) &&
    need.state === 'fresh' &&
    turnsOf(need.muscleId, picks) === 0;
  return highest(open.filter(isNeglected), (need) => -need.ownSets);
}

/**
 * Who has pressed from a bench this week presses overhead next, and after a row comes a pulldown: of two muscles that push or
 * pull each has an exercise of its own before one has its second, however much it has helped. The one that somebody wants more of
 * comes more often, with no more than twice the sets of the other.
 */
function inTurns(
  next: MuscleNeed | undefined,
  open: readonly MuscleNeed[],
  picks: readonly PlannedLift[],
): MuscleNeed | undefined {
  if (!next || !hasHadOwn(next, picks)) return next;
  const direction = [PUSH, PULL].find((muscles) => muscles.includes(next.muscleId));
  // Hips that somebody wants more of hinge once a week beside their thrusts and squats.
  const partners = direction ?? (next.muscleId === 'glutes' && next.isWished ? HIPS : []);
  const ownSets = ({ muscleId, ownSets: earlier }: MuscleNeed) =>
    earlier + picks.reduce((total, pick) => total + turnsOf(muscleId, [pick]) * pick.dose.sets, 0);
  const fewestSets = direction && next.isWished ? SHARE_BESIDE_WISHED * ownSets(next) : 0;
  const waiting = open.find(
    (need) =>
      partners.includes(need.muscleId) &&
      need.weight >= Math.min(1, next.weight) &&
      ownSets(need) <= fewestSets,
  );
  return waiting ?? next;
}
const SHARE_BESIDE_WISHED = 0.5;

/** Share of the week's sets that a muscle still has to get; below 0 where it has had more. */
const lackOf = (
  { muscleId, weight, weeklySets, doneSets }: MuscleNeed,
  picks: readonly PlannedLift[],
): number => weight - (doneSets + setsPlanned(muscleId, picks)) / weeklySets;

/** Of equals the first. */
const highest = (needs: readonly MuscleNeed[], points: (need: MuscleNeed) => number) =>
  needs.reduce<MuscleNeed | undefined>(
    (best, need) => (best && points(best) >= points(need) ? best : need),
    undefined,
  );
