import type { SetEvent } from '@velmo/contracts';
import { countDoneSets, type WorkoutSession } from '@velmo/training-engine';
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

/** Whether anything was done of what a workout is for: who has only warmed up has trained nothing yet. */
export const hasMainWork = (session: Pick<WorkoutSession, 'plan'>, done: readonly SetEvent[]): boolean =>
  done.length > 0 && (liftingBlocks(session.plan).length === 0 || mainWork(session, done).length > 0);

/** How many sets it comes to, as the week counts them: a run beside the lifts is none, but alone it is all there is. */
export function countMainSets(work: readonly SetEvent[]): number {
  const lifted = work.filter(({ kind }) => kind !== 'cardio');
  return countDoneSets(lifted.length > 0 ? lifted : work);
}
