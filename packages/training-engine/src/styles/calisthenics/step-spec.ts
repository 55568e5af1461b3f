import type { CalisthenicsLadderId, CalisthenicsSettings } from '@velmo/contracts';
import { type CalisthenicsLadder, calisthenicsLadder, type LadderStep } from '@velmo/exercise-catalog';
import { clamp } from '../../basics/numbers';

export type CalisthenicsFocus = NonNullable<CalisthenicsSettings['focus']>;

/** The least that sets aim for when they are for size or endurance: reps, or seconds of a hold. */
const FOCUS_RANGES = {
  muscle: { reps: [8, 12], hold: [15, 30] },
  endurance: { reps: [12, 20], hold: [30, 60] },
} as const;

/** The nearest step of a ladder, with the target and exit that the user's focus asks for. */
export function calisthenicsStepSpec(
  ladderId: CalisthenicsLadderId,
  stepIndex: number,
  focus: CalisthenicsFocus = 'strength',
): LadderStep {
  const ladder = ladderOf(ladderId);
  const step = stepAt(ladder, stepIndex);
  if (focus === 'strength' || ladder.kind === 'skill') return step;
  if (step.type === 'eccentric' || step.type === 'practice') return step;
  const [low, high] = FOCUS_RANGES[focus][step.type];
  return {
    ...step,
    target: [Math.max(step.target[0], low), Math.max(step.target[1], high)],
    exit: Math.max(step.exit, high),
  };
}

export function ladderOf(ladderId: CalisthenicsLadderId): CalisthenicsLadder {
  const ladder = calisthenicsLadder(ladderId);
  if (!ladder) throw new Error(`Unknown ladder: ${ladderId}`);
  return ladder;
}

/** The step at an index, or the end of the ladder beyond which it lies. */
export function stepAt({ id, steps }: CalisthenicsLadder, index: number): LadderStep {
  const step = steps[clamp(index, 0, steps.length - 1)];
  if (!step) throw new Error(`No step ${index} on the ladder ${id}`);
  return step;
}

/** Whether a step's sets are measured in seconds. */
export const isTimedStep = ({ type }: Pick<LadderStep, 'type'>): boolean =>
  type === 'hold' || type === 'practice';
