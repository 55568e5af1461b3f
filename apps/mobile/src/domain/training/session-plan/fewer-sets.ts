import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { estimateBlockSeconds, type PlanBlock } from '@velmo/training-engine';

/** After its easy start a minute or two of hard work is none. */
export const FEWEST_ROUNDS = 3;
const SHORTEST_BOUT_SECONDS = 600;

/** The block with other sets, and the time that they take. */
export function withSets(block: PlanBlock, exercise: ExerciseRecord, sets: number): PlanBlock {
  const { durationSeconds, restSeconds, estimatedSeconds } = block;
  if (exercise.modality !== 'cardio' || durationSeconds === null) {
    return { ...block, sets, estimatedSeconds: estimateBlockSeconds({ ...block, sets }, exercise) };
  }
  // Cardio takes as long as planned, with its easy start, but for the rounds that went.
  const seconds = estimatedSeconds - (block.sets - sets) * (durationSeconds + restSeconds);
  const reasons = block.reasons.map((reason) =>
    TELL_ROUNDS.includes(reason.code) ? { ...reason, args: { ...reason.args, rounds: sets } } : reason,
  );
  return { ...block, sets, estimatedSeconds: seconds, reasons };
}

const TELL_ROUNDS: readonly string[] = ['CARDIO_INTERVALS', 'RUN_WALK_ROUNDS'];

/** Whether it is a walk, run or ride in one go that is long enough to leave some of it out. */
export const canBeShorter = (
  { sets, durationSeconds }: PlanBlock,
  { modality }: Pick<ExerciseRecord, 'modality'>,
): boolean => modality === 'cardio' && sets === 1 && (durationSeconds ?? 0) > SHORTEST_BOUT_SECONDS;

/** By whole minutes, and without a word of how long it was to be. */
export function shorterBout(block: PlanBlock, excessSeconds: number): PlanBlock {
  const left = (block.durationSeconds ?? 0) - Math.ceil(excessSeconds / 60) * 60;
  const seconds = Math.max(SHORTEST_BOUT_SECONDS, left);
  return {
    ...block,
    durationSeconds: seconds,
    estimatedSeconds: seconds,
    reasons: block.reasons.filter(({ args }) => args?.minutes === undefined),
  };
}
