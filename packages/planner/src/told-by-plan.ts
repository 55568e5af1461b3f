/*
 * Boils a session plan down to a light flag, a list of slow exercise ids and two maps by exercise
 * id, leaving out each part that has nothing to tell.
 */
import type { PlanBundleWorkout } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { isLightPlan, isLoweredSlowly, type SessionPlan } from '@velmo/training-engine';

/** What later plans need to know of a workout, and its sets don't tell. */
export function toldByPlan(
  plan: SessionPlan,
): Pick<PlanBundleWorkout, 'light' | 'slow' | 'reps' | 'dumbbellsKg'> {
  const slow = plan.blocks.flatMap(({ exerciseId, tempo }) => (isLoweredSlowly(tempo) ? exerciseId : []));
  // Only the low end counts, so 8 to 12 reps is told as 8; timed blocks, those with a set plan and
  // those from zero tell nothing.
  const reps = plan.blocks.flatMap(({ exerciseId, repRange, durationSeconds, setPlan }) =>
    durationSeconds === null && !setPlan && repRange[0] > 0 ? [[exerciseId, repRange[0]] as const] : [],
  );
  const dumbbells = plan.blocks.flatMap(({ exerciseId, suggestedLoadKg }) =>
    suggestedLoadKg !== null && exerciseById(exerciseId)?.loadSemantics === 'perDumbbell'
      ? [[exerciseId, suggestedLoadKg] as const]
      : [],
  );
  return {
    ...(isLightPlan(plan) && { light: true }),
    ...(slow.length > 0 && { slow }),
    ...(reps.length > 0 && { reps: Object.fromEntries(reps) }),
    ...(dumbbells.length > 0 && { dumbbellsKg: Object.fromEntries(dumbbells) }),
  };
}
