import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock, SessionPlan } from '@velmo/training-engine';
import { isDone, isWarmup, logicalSets } from '../../basics/log/workout-sets';
import { secondsOf } from '../../training/session-plan/plan-parts';

/** The plan of a running workout with the sets that it still has: some were added, others skipped. */
export function planAsItStands(plan: SessionPlan, sets: readonly SetEvent[]): SessionPlan {
  const hasBegun = sets.some(isDone);
  const blocks = plan.blocks.flatMap((block) => {
    const own = sets.filter((set) => set.exerciseId === block.exerciseId && isOfItsOwn(set));
    const count = logicalSets(own);
    const whole = block.estimatedSeconds - (hasBegun ? secondsOfNoWarmup(block) : 0);
    return count === 0
      ? []
      : [{ ...block, sets: count, estimatedSeconds: (whole * count) / Math.max(1, block.sets) }];
  });
  return { ...plan, blocks };
}

/** A plan leaves time for lighter sets before each exercise; who trains sees that some have none. */
const secondsOfNoWarmup = ({ exerciseId, warmupSets }: PlanBlock): number =>
  warmupSets?.length ? 0 : (exerciseById(exerciseId)?.rampSeconds ?? 0);

/** A drop belongs to the set before it. */
const isOfItsOwn = (set: SetEvent): boolean => !isWarmup(set) && set.kind !== 'dropSegment';

/** Time that sets take, with what a plan counts between them; that to get warm is over once one was done. */
export function withTimeBetweenSets(seconds: number, plan: SessionPlan, sets: readonly SetEvent[]): number {
  const work = secondsOf(plan.blocks);
  const all = plan.estimatedSeconds - (sets.some(isDone) ? plan.warmupSeconds : 0);
  return work > 0 && all > 0 ? (seconds * all) / work : seconds;
}
