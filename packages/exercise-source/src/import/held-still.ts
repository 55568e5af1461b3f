import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

/** The sources don't tell what is held from what is repeated. */
const HELD_STILL: ReadonlySet<string> = new Set([
  'wger_31',
  'wger_284',
  'wger_382',
  'wger_458',
  'wger_711',
  'wger_718',
  'wger_804',
  'wger_820',
  'wger_1001',
  'wger_1099',
  'wger_1101',
  'wger_1214',
  'wger_1245',
  'wger_1282',
  'wger_1307',
  'wger_1408',
  'wger_1430',
  'wger_1516',
  'wger_1537',
  'wger_1693',
  'wger_1733',
  'wger_1742',
  'wger_1808',
  'wger_1832',
  'wger_1911',
  'wger_1914',
  'wger_1916',
  'wger_2507',
  'wger_2532',
  'wger_2691',
  'dataset_1297',
  'dataset_1338',
  'dataset_3298',
  'dataset_3299',
  'dataset_3300',
  'dataset_3301',
  'dataset_3303',
  'dataset_3314',
  'dataset_3315',
  'dataset_3420',
]);

/** What is held still goes by seconds: nobody can count the reps of a plank. */
export const withHeldSeconds = (exercise: ExerciseDraft): ExerciseDraft =>
  HELD_STILL.has(exercise.id) ? { ...exercise, logging: 'duration' } : exercise;
