import type { MuscleId } from '@velmo/contracts';
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { uncreditedMuscles } from '../tables/authored';

/** Lets the name of a stretch decide which muscles it lengthens. */
export function withStretchTargets(row: ExerciseDraft): ExerciseDraft {
  if (row.modality !== 'stretch') return row;
  const name = row.name.en.toLowerCase();
  const targets = STRETCH_TARGETS.find(([words]) => words.test(name))?.[1];
  return targets ? { ...row, muscles: uncreditedMuscles(targets, RATIONALE) } : row;
}

/** The first that fits decides. */
const STRETCH_TARGETS: readonly (readonly [RegExp, readonly MuscleId[]])[] = [
  [/biceps stretch/, ['biceps', 'chest']],
  [/triceps stretch/, ['triceps', 'lats']],
  [/(?:calf|soleus) stretch/, ['calves']],
  [/hamstring stretch/, ['hamstrings']],
  [/quad stretch/, ['quadriceps']],
  [/glute stretch|figure.four/, ['glutes']],
  // Knees that come to the chest stretch the hips.
  [/(?:pec|pectoral|(?<!to )chest) stretch/, ['chest', 'deltoid_anterior']],
  [/(?:adductor|butterfly|frog) stretch/, ['adductors']],
];

const RATIONALE =
  'Anatomical stretch target, not resistance-training exposure; editorial correction pending independent review.';
