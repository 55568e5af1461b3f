import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { distinct } from '../distinct';
import { DATASET_NAMES } from './egyptian-names/dataset-names';
import { EVERKINETIC_NAMES } from './egyptian-names/everkinetic-names';
import { WGER_NAMES } from './egyptian-names/wger-names';

const EGYPTIAN_NAMES: Readonly<Record<string, string>> = {
  ...WGER_NAMES,
  ...EVERKINETIC_NAMES,
  ...DATASET_NAMES,
};

/** Gives an imported exercise the name that people use in a gym, in place of the one made from its English name. */
export function withEgyptianName(exercise: ExerciseDraft): ExerciseDraft {
  const ar = EGYPTIAN_NAMES[exercise.id];
  if (ar === undefined || ar === exercise.name.ar) return exercise;
  return {
    ...exercise,
    name: { ...exercise.name, ar },
    aliases: distinct([ar, ...exercise.aliases, exercise.name.ar]),
  };
}
