import type { PlanBundleWorkout } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { isLightPlan, isLoweredSlowly, type SessionPlan } from '@velmo/training-engine';

/** What later plans need to know of a workout, and its sets don't tell. */
export function toldByPlan(plan: SessionPlan): Pick<PlanBundleWorkout, 'light' | 'slow' | 'dumbbellsKg'> {
  const slow = plan.blocks.flatMap(({ exerciseId, tempo }) => (isLoweredSlowly(tempo) ? exerciseId : []));
  const dumbbells = plan.blocks.flatMap(({ exerciseId, suggestedLoadKg }) =>
    suggestedLoadKg !== null && exerciseById(exerciseId)?.loadSemantics === 'perDumbbell'
      ? [[exerciseId, suggestedLoadKg] as const]
      : [],
  );
  return {
    ...(isLightPlan(plan) && { light: true }),
    ...(slow.length > 0 && { slow }),
    ...(dumbbells.length > 0 && { dumbbellsKg: Object.fromEntries(dumbbells) }),
  };
}
