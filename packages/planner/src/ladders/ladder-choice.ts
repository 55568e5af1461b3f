import {
  type CalisthenicsLadderId,
  daysBetween,
  MS_PER_DAY,
  type MuscleId,
  resolveTrainingStyle,
} from '@velmo/contracts';
import { calisthenicsLadder, exerciseById, ladderStepOf } from '@velmo/exercise-catalog';
import {
  HYBRID_PATTERNS,
  hybridGroupOfLadder,
  type LadderPosition,
  repsLeaving,
  rirInCare,
  setRir,
} from '@velmo/training-engine';
import { DAYS_BETWEEN_LOWERING } from '../lifting/choice/by-rotation';
import { demandOf } from '../lifting/demand';
import { isWeighed } from '../lifting/lift-kinds';
import { PULL, PUSH } from '../lifting/pillars';
import { isShortSession, isVeryShortSession } from '../lifting/short-sessions';
import { isPull } from '../lifting/stand-ins';
import { targetsOf } from '../lifting/targets';
import { tooHeavyIds } from '../lifting/too-heavy';
import { ownSetsThisWeek } from '../lifting/week-of-sets';
import type { Today } from '../today';
import {
  hasBecomeEasy,
  isGuess,
  isHang,
  isLoweredOnly,
  isOutgrownStep,
  isWorthwhile,
  type LadderDay,
  suitsShoulders,
} from './ladder-day';
import { holdBefore, stepsAround } from './steps-around';

const SHARE_OF_WEEK = 0.5;
/** Longer ago is all the same. */
const MEMORY_DAYS = 14;
const STALE_FIRST = 100;
const MINUTES_FOR_PUSHES = 45;
/** The user has seen a plan with it, and wants another. */
const SEEN_LAST = -50;
/** Short workouts are for what moves the body, and for the trunk only after so many days. */
const DAYS_BETWEEN_SHORT_CORE = 2.5;
/** Who has but one way to train it doesn't do the same every day. */
const DAYS_BETWEEN_SAME_CORE = 2.5;
/** Whoever has always done pull-ups does some each week, however many rows are to catch up. */
const LONGEST_WAIT_DAYS = 5;
/** Days that presses overhead give way to other pushes: they come about once a week, or where it has two days every other week. */
const GIVES_WAY = { fewDays: 10, usual: 4 };
/** What a wished skill starts from comes before its partner, unless that has waited for longer. */
const DAYS_AHEAD_FOR_SKILL = 3;
/** Who trains twice a week squats each time, and has the hips take turns with the trunk. */
const FEW_DAYS = 2;
const DAYS_SINCE_LAST_BUT_ONE = 5;

/** Nobody can set a table higher for their first row, nor lower themselves from a bar before they have hung from one. */
const HARD_TO_BEGIN_WITH: readonly string[] = ['table_inverted_row', 'negative_pullup'];

const ROWS: readonly CalisthenicsLadderId[] = ['row', 'pull'];
const DAYS_TO_RETRY = 6;
/** A step that went for less than half of its reps waits for some weeks, while the one before it makes stronger. */
const SHARE_TO_TRY_AGAIN = 0.5;
const DAYS_TO_TRY_AGAIN = 28;
/** Six push-ups where eight are asked for do more than twenty against a wall. */
const SHARE_WITHIN_REACH = 0.75;
/** The hardest steps begin with so many reps. */
const FEWEST_OF_STEPS = 3;

/** What a ladder is for, also while its first steps only get the hands or the hips ready. */
const musclesOf = (ladder: CalisthenicsLadderId): readonly MuscleId[] =>
  (calisthenicsLadder(ladder)?.steps ?? []).flatMap(({ exerciseId }) => targetsOf(exerciseId));

/**
 * The ladders for a workout, the most useful first: one for each part of the body before a second for any, and of
 * those for one part what was trained longest ago.
 */
export function laddersInTurn(
  today: Today,
  day: LadderDay,
  allowed: ReadonlySet<CalisthenicsLadderId>,
  muscles: readonly MuscleId[],
): LadderPosition[] {
  const { positions, stale, resting, daysSince, needs } = day;
  const isSeen = ({ exerciseId }: LadderPosition) =>
    today.isFirst && today.request.seenExerciseIds.has(exerciseId);
  const daysOff = ({ ladder }: LadderPosition) => Math.min(MEMORY_DAYS, daysSince.get(ladder) ?? MEMORY_DAYS);
  const squatsEachTime = today.profile.scheduledWeekdays.length <= FEW_DAYS;
  /** The hips are never more due than the squats beside them. */
  const daysDue = (position: LadderPosition) => {
    if (squatsEachTime && position.ladder === 'hinge') return 0;
    return daysOff(position) + (stale.includes(position.ladder) ? STALE_FIRST : 0);
  };
  const givesWay = GIVES_WAY[squatsEachTime ? 'fewDays' : 'usual'];
  const forSkills = laddersToSkills(today, day);
  /** Who wants a skill that starts from pull-ups pulls down from the bar each time, or holds on to it. */
  const isForPullUp = ({ ladder }: LadderPosition) => ladder === 'pull' && forSkills.has(ladder);
  const daysSinceLowered = ({ ladder }: LadderPosition) => {
    const last = today.log.findLast(({ exerciseId }) => {
      const place = ladderStepOf(exerciseId);
      return place?.ladder.id === ladder && place.step.type === 'eccentric';
    });
    return last ? (Date.parse(today.now) - Date.parse(last.occurredAtUtc)) / MS_PER_DAY : MEMORY_DAYS;
  };
  const points = (position: LadderPosition) =>
    daysDue(position) +
    (forSkills.has(position.ladder) ? DAYS_AHEAD_FOR_SKILL : 0) -
    (position.ladder === 'overhead' ? givesWay : 0) +
    (isSeen(position) ? SEEN_LAST : 0);
  /** Twenty squats become harder with a weight in the hands. */
  const isForWeights = (position: LadderPosition) =>
    isOutgrownStep(position) &&
    today.lifts.some(
      (lift) => isWeighed(lift) && lift.pattern === exerciseById(position.exerciseId)?.pattern,
    );
  const suits = (position: LadderPosition) => {
    const { ladder, isClosed, exerciseId } = position;
    return (
      allowed.has(ladder) &&
      !isForWeights(position) &&
      suitsShoulders(ladder, today) &&
      !isClosed &&
      musclesOf(ladder).some((muscle) => muscles.includes(muscle)) &&
      targetsOf(exerciseId).every((muscle) => needs.has(muscle))
    );
  };

  const tooHeavy = tooHeavyIds(today.request);
  const lastAt = ({ exerciseId }: LadderPosition) =>
    day.lastSets.get(exerciseId)?.at(-1)?.occurredAtUtc ?? '';
  const hasHardlyGone = (position: LadderPosition, fewest: number) => {
    const last = day.lastSets.get(position.exerciseId) ?? [];
    const most = Math.max(...last.map(({ reps, durationSeconds }) => durationSeconds ?? reps ?? 0));
    return (
      last.length > 0 &&
      most < SHARE_TO_TRY_AGAIN * fewest &&
      daysBetween(lastAt(position), today.now) < DAYS_TO_TRY_AGAIN
    );
  };
  /** Nobody grows by failing alone: what went far less often than the step asks for takes turns with the step before. */
  const withinReach = (position: LadderPosition): readonly LadderPosition[] => {
    const [fewest = 0] = ladderStepOf(position.exerciseId)?.step.target ?? [];
    const isHardAtFirst =
      HARD_TO_BEGIN_WITH.includes(position.exerciseId) || tooHeavy.has(position.exerciseId);
    const isTooEarly = isHardAtFirst && isGuess(position, day, today);
    const waits = hasHardlyGone(position, fewest);
    // Of three reps none can be left out, nor is a mistaken one a small matter.
    const mistaken = fewest > FEWEST_OF_STEPS ? RIR_MISTAKEN : 0;
    const isHard =
      isTooEarly || waits || bestWithReserve(position, day, today, mistaken) < SHARE_WITHIN_REACH * fewest;
    const [below] = isHard ? stepsAround(position, day).below : [];
    // A single rep trains nobody: where nothing is easier, the ladder waits as well, but for the pulls, which all else lacks.
    if (!below) return waits && !ROWS.includes(position.ladder) ? [] : [position];
    // What went twenty times makes nobody ready for more.
    const isInTurn = lastAt(position) > lastAt(below) && !hasBecomeEasy(below.exerciseId, day);
    return [isTooEarly || waits || isInTurn ? below : position];
  };
  const restOf = (group: readonly LadderPosition[]) => Math.min(...group.map(daysOff));
  const isShort = isShortSession(today.profile.durationMinutes);
  const hasHadShare = (muscle: MuscleId) => {
    const { doneSets, weeklySets } = needs.get(muscle) ?? { doneSets: 0, weeklySets: 0 };
    return doneSets >= SHARE_OF_WEEK * weeklySets;
  };
  /** What hardly went once, with nothing easier there, is tried once a week; on other days the back does what it can. */
  const mayRetry = (position: LadderPosition) =>
    !(position.isTooHard && ROWS.includes(position.ladder)) || daysOff(position) >= DAYS_TO_RETRY;
  const groups = HYBRID_PATTERNS.map((group) => {
    const fitting = Object.values(positions).filter(
      (position) => hybridGroupOfLadder(position.ladder) === group && suits(position),
    );
    const rested = fitting.flatMap((position) => {
      if (!isLoweredOnly(position) || daysSinceLowered(position) >= DAYS_BETWEEN_LOWERING) return [position];
      return isForPullUp(position) ? holdBefore(position, day) : [];
    });
    // A ladder that is well ahead of its partner waits, once its muscles have had their share of the week; not for one that only
    // gets the hands ready.
    const suitable = (rested.length > 0 ? rested : fitting).filter(
      (position, _place, all) =>
        !resting.has(position.exerciseId) ||
        isForPullUp(position) ||
        all.every((other) => other === position || isHang(other)) ||
        daysOff(position) >= LONGEST_WAIT_DAYS ||
        !targetsOf(position.exerciseId).every(hasHadShare),
    );
    const own = (suitable.some(isWorthwhile) ? suitable.filter(isWorthwhile) : suitable.filter(mayRetry))
      .sort((one, other) => points(other) - points(one))
      // Where every ladder has been seen, the first goes on and the others vary; of the legs, which have two in a workout, both.
      .map((position, place) => {
        if ((place === 0 && group !== 'legs') || !isSeen(position)) return position;
        const { below, above } = stepsAround(position, day);
        return below[0] ?? above[0] ?? position;
      });
    if (group !== 'core') return own.flatMap(withinReach);
    const isTooSoon =
      (isShort && restOf(suitable) < DAYS_BETWEEN_SHORT_CORE) ||
      restOf(own.slice(0, 1)) < DAYS_BETWEEN_SAME_CORE;
    // The trunk has one way a day to train it, and another on the next.
    return isTooSoon ? [] : own.slice(0, 1);
  });
  // Beside a row the hands get ready for the bar once each part of the body has had its turn.
  const canRow = groups[HYBRID_PATTERNS.indexOf('pull')]?.some((each) => !isHang(each)) === true;
  // So do the hips after the knees, or the other way round, and both before anything is pushed in a second way.
  const [, otherForLegs] = groups[HYBRID_PATTERNS.indexOf('legs')] ?? [];
  const isAside = (each: LadderPosition) => isHang(each) && !isForPullUp(each);
  const rankOf = ([first]: readonly LadderPosition[]): number => {
    if (first === undefined) return 0;
    // To hold oneself up between two bars stands in for nothing that moves.
    if (isHang(first) && first.ladder === 'dip') return 2;
    if (squatsEachTime && first === otherForLegs && daysOff(first) >= DAYS_SINCE_LAST_BUT_ONE) return 0.5;
    return Number(
      first === otherForLegs || (canRow && isAside(first)) || hybridGroupOfLadder(first.ladder) === 'core',
    );
  };
  // Three ways to push beside one to pull bring the shoulders forward, and who lifts as well has other work for the time.
  const pulls = groups[HYBRID_PATTERNS.indexOf('pull')]?.length ?? 0;
  // Nor is there time for two where a single row with weights stands against them.
  const isBesideLifts = resolveTrainingStyle(today.profile) === 'hybrid_calisthenics';
  const mostBesidePulls = isBesideLifts ? Math.max(2, pulls) : pulls + 1;
  const mostWithoutPulls = today.profile.durationMinutes < MINUTES_FOR_PUSHES ? 1 : 2;
  // A day for pushing alone has its pulls on the next one.
  const isPushDay = !muscles.some((muscle) => PULL.includes(muscle));
  const mostPushes = isPushDay ? Number.POSITIVE_INFINITY : pulls > 0 ? mostBesidePulls : mostWithoutPulls;
  // In the shortest sessions a press each day leaves no time for that row at all.
  const done = ownSetsThisWeek(today);
  const isDone = (muscles: readonly MuscleId[]) => muscles.some((id) => (done.get(id) ?? 0) > 0);
  const isRowDue =
    !canRow &&
    isVeryShortSession(today.profile.durationMinutes) &&
    isDone(PUSH) &&
    !isDone(PULL) &&
    today.lifts.some((each) => isPull(each) && isWeighed(each));
  const balanced = groups.map((group, place) =>
    HYBRID_PATTERNS[place] === 'push' ? group.slice(0, isRowDue ? 0 : mostPushes) : group,
  );
  const inTurn = balanced
    .flatMap((group) => {
      // To hang from the bar leaves the back its pull, and squats leave the hips theirs.
      const apart = group.filter((each) => isAside(each) || each === otherForLegs);
      return apart.length < group.length ? [group.filter((each) => !apart.includes(each)), apart] : [group];
    })
    .filter(({ length }) => length > 0)
    .sort((one, other) => rankOf(one) - rankOf(other) || restOf(other) - restOf(one));
  const rounds = Math.max(0, ...inTurn.map(({ length }) => length));
  return Array.from({ length: rounds }, (_, round) => inTurn.flatMap((group) => group[round] ?? [])).flat();
}

/** What the skills that the user has chosen still wait for. */
const laddersToSkills = (
  { profile }: Today,
  { positions, settings }: LadderDay,
): ReadonlySet<CalisthenicsLadderId> =>
  new Set(
    (profile.calisthenics ? settings.skills : []).flatMap((skill) =>
      (positions[skill].requirements ?? []).flatMap(({ ladder, met }) => (met ? [] : ladder)),
    ),
  );

/** The best set of the last time, as it would have gone with about as much left as sets are to leave. */
function bestWithReserve(
  { exerciseId, best }: LadderPosition,
  { lastSets }: LadderDay,
  today: Today,
  mistaken: number,
): number {
  const exercise = exerciseById(exerciseId);
  if (best === null || !exercise) return Number.POSITIVE_INFINITY;
  // A few slow ways down are all that anybody does.
  if (ladderStepOf(exerciseId)?.step.type === 'eccentric') return best;
  const wished = Math.max(demandOf(today).rir, rirInCare(exercise, today)) - mistaken;
  const withReserve = (lastSets.get(exerciseId) ?? []).flatMap((set) => {
    const left = setRir(set);
    return set.reps === null || left === null ? [] : repsLeaving(set.reps, left, wished);
  });
  return withReserve.length > 0 ? Math.max(...withReserve) : best;
}
/** Nobody rates to the rep. */
const RIR_MISTAKEN = 1;
