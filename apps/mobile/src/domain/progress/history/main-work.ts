import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  countDoneSets,
  isCareWalk,
  isMobilityModality,
  type PlanBlock,
  type WorkoutSession,
} from '@velmo/training-engine';
import { scoreOf } from '../../training/crossfit/wod-results';
import { liftingBlocks } from '../../training/session-plan/plan-parts';

/**
 * What counts of a finished workout's sets: neither warm-ups, nor the drills before the workout and the stretches after
 * it, nor mobility beside the lifts. Its plan is told by the same.
 */
export function mainWork({ plan }: Pick<WorkoutSession, 'plan'>, sets: readonly SetEvent[]): SetEvent[] {
  const main = new Set(liftingBlocks(plan).map(({ exerciseId }) => exerciseId));
  const without = (from: readonly SetEvent[], ...roles: readonly PlanBlock['role'][]): SetEvent[] => {
    const drills = new Set(
      plan.blocks.filter(({ role }) => roles.includes(role)).map(({ exerciseId }) => exerciseId),
    );
    return from.filter(({ exerciseId }) => main.has(exerciseId) || !drills.has(exerciseId));
  };
  const work = without(sets, 'warmup', 'cooldown').filter(({ kind }) => kind !== 'warmup');
  const planned = new Set(plan.blocks.map(({ exerciseId }) => exerciseId));
  // Who skips the warm-up after its first move has taken that out of the plan, too.
  const lifted = without(work, 'mobility').filter(
    ({ exerciseId }) => planned.has(exerciseId) || !isMobilityModality(exerciseById(exerciseId)?.modality),
  );
  return lifted.length > 0 ? lifted : work;
}

/**
 * Whether anything was done of what a workout is for: who has only warmed up has trained nothing yet. Of one for time or
 * rounds many write down the result alone.
 */
export function hasMainWork(
  session: Pick<WorkoutSession, 'plan'>,
  done: readonly SetEvent[],
  profile: Pick<TrainingProfile, 'crossfit'>,
): boolean {
  const { plan } = session;
  if (scoreOf(plan.id, profile)) return true;
  return done.length > 0 && (liftingBlocks(plan).length === 0 || mainWork(session, done).length > 0);
}

/**
 * How many sets it comes to, as the week counts them: a run beside the lifts is none, but alone it is all there is, and the
 * walk that ends a care session is one of its sets.
 */
export function countMainSets({ plan }: Pick<WorkoutSession, 'plan'>, work: readonly SetEvent[]): number {
  const lifted = work.filter(({ kind }) => kind !== 'cardio');
  return countDoneSets(lifted.length > 0 && !plan.blocks.some(isCareWalk) ? lifted : work);
}

/** How many different exercises it comes to, as the plan counted them: its walk at the end is none. */
export function countMainExercises(
  { plan }: Pick<WorkoutSession, 'plan'>,
  work: readonly SetEvent[],
): number {
  const main = new Set(liftingBlocks(plan).map(({ exerciseId }) => exerciseId));
  const extras = new Set(plan.blocks.flatMap(({ exerciseId }) => (main.has(exerciseId) ? [] : exerciseId)));
  const done = [...new Set(work.map(({ exerciseId }) => exerciseId))];
  return done.filter((exerciseId) => !extras.has(exerciseId)).length || done.length;
}
