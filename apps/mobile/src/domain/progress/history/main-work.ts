import type { SetEvent } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import { liftingBlocks } from '../../training/session-plan/plan-parts';

/**
 * What counts of a finished workout's sets: neither warm-ups, nor the drills before the workout and the stretches after
 * it. Its plan is told by the same.
 */
export function mainWork({ plan }: Pick<WorkoutSession, 'plan'>, sets: readonly SetEvent[]): SetEvent[] {
  const main = new Set(liftingBlocks(plan).map(({ exerciseId }) => exerciseId));
  const drills = new Set(
    plan.blocks
      .filter(({ role, exerciseId }) => (role === 'warmup' || role === 'cooldown') && !main.has(exerciseId))
      .map(({ exerciseId }) => exerciseId),
  );
  return sets.filter(({ kind, exerciseId }) => kind !== 'warmup' && !drills.has(exerciseId));
}
