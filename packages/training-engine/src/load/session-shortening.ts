import type { SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { firstById } from '../basics/catalog-index';
import { type ReasonToken, token } from '../basics/reason-token';
import type { PlanBlock, SessionPlan } from '../basics/session';
import { isWorkSet } from '../set-log/set-log';
import { groupByExercise } from '../set-log/sets-by-exercise';
import { estimateBlockSeconds, plannedRepRange, secondsBeforeWork } from './dose';

export type ShortenedSession = {
  readonly completedEvents: readonly SetEvent[];
  /** The blocks still to do, each with the sets that are left of it. */
  readonly remainingBlocks: readonly PlanBlock[];
  readonly estimatedRemainingSeconds: number;
  readonly omittedExerciseIds: readonly string[];
  readonly reasons: readonly ReasonToken[];
};

/** What fits of a running session into the minutes left; earlier exercises keep their sets first. */
export function shortenActiveSession({
  plan,
  completedEvents,
  remainingMinutes,
  catalog = EXERCISES,
}: {
  readonly plan: Pick<SessionPlan, 'blocks'>;
  readonly completedEvents: readonly SetEvent[];
  readonly remainingMinutes: number;
  readonly catalog?: readonly ExerciseRecord[] | undefined;
}): ShortenedSession {
  const budgetSeconds = Number.isFinite(remainingMinutes) ? Math.max(0, remainingMinutes * 60) : 0;
  const exercises = firstById(catalog);
  const eventsByExercise = groupByExercise(completedEvents);
  const remainingBlocks: PlanBlock[] = [];
  const omittedExerciseIds: string[] = [];
  let totalSeconds = 0;

  for (const block of plan.blocks) {
    const exercise = exercises.get(block.exerciseId);
    const setsDone = countDoneSets(eventsByExercise.get(block.exerciseId) ?? []);
    if (exercise && setsDone >= block.sets) continue;
    const rest = exercise && fitBlock(block, exercise, setsDone, budgetSeconds - totalSeconds);
    if (rest) {
      remainingBlocks.push(rest);
      totalSeconds += rest.estimatedSeconds;
    } else {
      omittedExerciseIds.push(block.exerciseId);
    }
  }
  return {
    completedEvents,
    remainingBlocks,
    estimatedRemainingSeconds: totalSeconds,
    omittedExerciseIds,
    reasons: [token('SHORT_SESSION_PRIORITIZED_ESSENTIALS')],
  };
}

/** The sets done, as the user counts them: two sides are one set, and a drop belongs to the set before it. */
export function countDoneSets(events: readonly SetEvent[]): number {
  const done = events.filter(
    (event) => event.completion === 'completed' && !event.deletedAtUtc && isWorkSet(event),
  );
  // Sides that nothing pairs, as in a log from elsewhere, are paired by their number.
  const [sides, others] = [done.filter(isLoneSide), done.filter((event) => !isLoneSide(event))];
  return Math.floor(sides.length / 2) + new Set(others.map((event) => event.pairedSetId ?? event.id)).size;
}

const isLoneSide = ({ side, pairedSetId }: SetEvent): boolean =>
  pairedSetId === null && (side === 'left' || side === 'right');

/** The block with as many of its remaining sets as fit; undefined when not even one does. */
function fitBlock(
  block: PlanBlock,
  exercise: ExerciseRecord,
  setsDone: number,
  secondsLeft: number,
): PlanBlock | undefined {
  const repRange = plannedRepRange(block.repRange);
  const alreadySetUp = setsDone > 0 ? secondsBeforeWork(block, exercise) : 0;
  for (let sets = block.sets - setsDone; sets > 0; sets--) {
    const rest = { ...block, sets, repRange };
    const estimatedSeconds = estimateBlockSeconds(rest, exercise) - alreadySetUp;
    if (estimatedSeconds <= secondsLeft) return { ...rest, estimatedSeconds };
  }
  return undefined;
}
