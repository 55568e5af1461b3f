/*
 * Finds one exercise to picture each piece of equipment, ranking the catalog on the first call and
 * answering later calls from the kept map.
 */
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { hasExerciseMedia } from './shown-media';

/**
 * The position is the rank. Undefined must be listed, or indexOf would give -1 and put unranked
 * exercises first.
 */
const POPULARITY: readonly ExerciseRecord['popularity'][] = ['top', 'everyday', 'common', undefined];
const SHOWN: readonly ExerciseRecord['modality'][] = ['resistance', 'calisthenics', 'cardio'];

/** The best known exercise that is done with a piece of equipment and has a picture. */
export function equipmentPreviewExercise(equipmentId: string): string | undefined {
  previews ??= findPreviews();
  return previews.get(equipmentId);
}

/** The whole catalog is gone through, once. */
let previews: ReadonlyMap<string, string> | undefined;

function findPreviews(): ReadonlyMap<string, string> {
  const found = new Map<string, string>();
  const shown = EXERCISES.filter(
    ({ id, autoPlan, modality, reviewStatus }) =>
      reviewStatus !== 'sourceImported' &&
      autoPlan !== false &&
      SHOWN.includes(modality) &&
      hasExerciseMedia(id),
  );
  const rank = ({ popularity }: ExerciseRecord) => POPULARITY.indexOf(popularity);
  // The filter made a new array, so sorting leaves the catalog alone; equal ranks keep its order.
  for (const { id, equipmentAlternatives } of shown.sort((a, b) => rank(a) - rank(b))) {
    for (const item of equipmentAlternatives[0] ?? []) {
      // The best ranked come first, so the first entry stays.
      if (!found.has(item)) found.set(item, id);
    }
  }
  return found;
}
