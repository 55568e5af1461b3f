import type { CalisthenicsLadderId, MuscleId } from '@velmo/contracts';
import { HYBRID_PATTERNS, hybridGroupOfLadder, type LadderPosition } from '@velmo/training-engine';
import { targetsOf } from '../lifting/targets';
import type { Today } from '../today';
import type { LadderDay } from './ladder-day';
import { stepsAround } from './steps-around';

/** Longer ago is all the same. */
const MEMORY_DAYS = 14;
const STALE_FIRST = 100;
/** The user has seen a plan with it, and wants another. */
const SEEN_LAST = -50;
const MOST_OF_CORE = 2;
/** Days that a ladder gives way to the main ones for the same part of the body. */
const GIVES_WAY: Partial<Record<CalisthenicsLadderId, number>> = { overhead: 10 };
/** The same for one that waits for kit: its step has become too easy. */
const OUTGROWN = 12;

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
  const points = (position: LadderPosition) =>
    daysOff(position) -
    (GIVES_WAY[position.ladder] ?? 0) -
    (position.blockedByKit ? OUTGROWN : 0) +
    (stale.includes(position.ladder) ? STALE_FIRST : 0) +
    (isSeen(position) ? SEEN_LAST : 0);
  const suits = ({ ladder, status, exerciseId }: LadderPosition) => {
    const targets = targetsOf(exerciseId);
    return (
      allowed.has(ladder) &&
      status !== 'noEquipment' &&
      !resting.has(exerciseId) &&
      targets.some((muscle) => muscles.includes(muscle)) &&
      targets.every((muscle) => needs.has(muscle))
    );
  };

  const groups = HYBRID_PATTERNS.map((group) => {
    const own = Object.values(positions)
      .filter((position) => hybridGroupOfLadder(position.ladder) === group && suits(position))
      .sort((one, other) => points(other) - points(one))
      // Where every ladder has been seen, the first goes on and the others vary.
      .map((position, place) =>
        place > 0 && isSeen(position) ? (stepsAround(position, day).below[0] ?? position) : position,
      );
    return group === 'core' ? own.slice(0, MOST_OF_CORE) : own;
  });
  const restOf = (group: readonly LadderPosition[]) => Math.min(...group.map(daysOff));
  const inTurn = groups.filter(({ length }) => length > 0).sort((one, other) => restOf(other) - restOf(one));
  const rounds = Math.max(0, ...inTurn.map(({ length }) => length));
  return Array.from({ length: rounds }, (_, round) => inTurn.flatMap((group) => group[round] ?? [])).flat();
}
