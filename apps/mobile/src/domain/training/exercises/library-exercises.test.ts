/*
 * Checks libraryExercises against the real catalog, not made-up records, so a change to the
 * catalog's content can fail these tests too. Each case overrides a few fields of one search that
 * narrows nothing.
 */
import { createDefaultEquipment, EXERCISES, exerciseById, RECOMMENDED_CORE } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { hasExerciseMedia } from '../media/shown-media';
import { type LibrarySearch, libraryExercises } from './library-exercises';

const everything: LibrarySearch = { query: '', filters: {}, isPictured: false, isCore: false };
const idsOf = (search: Partial<LibrarySearch>) =>
  libraryExercises({ ...everything, ...search }).map(({ id }) => id);

it('opens on the exercises with pictures that have Arabic texts of their own', () => {
  const first = libraryExercises({ ...everything, isPictured: true, isCore: true });
  expect(first.length).toBeGreaterThan(20);
  // toEqual also compares the order, so the core has to keep that of RECOMMENDED_CORE.
  expect(first).toEqual(RECOMMENDED_CORE.filter(({ id }) => hasExerciseMedia(id)));
});

it('searches all exercises, with the filters', () => {
  // No trainedIds are given here, so exercises with a doubleOf are expected to stay out.
  expect(idsOf({})).toHaveLength(EXERCISES.filter(({ doubleOf }) => !doubleOf).length);
  const found = idsOf({ query: 'بنش', filters: { equipment: 'dumbbell' } });
  expect(found).toContain('db_bench');
  expect(found).not.toContain('barbell_bench');
});

it.each([
  ['burpees', 'burpee'],
  ['سباحة', 'wger_1574'],
])('finds for %j also what the core lacks', (query, id) => {
  // With isCore set, only a blank query is limited to RECOMMENDED_CORE; typed text is searched for
  // beyond it.
  expect(idsOf({ query, isCore: true })).toContain(id);
});

it('leaves out what can’t be done here', () => {
  const { availability } = createDefaultEquipment('home', 'home');
  const home = { ...availability, dumbbells: 'present', bench: 'present', barbell: 'unknown' } as const;
  const here = idsOf({ availability: home });
  expect(here).toContain('db_bench');
  expect(here).not.toContain('barbell_bench');

  // With nothing known to be there, only an exercise with an empty kit among its alternatives
  // remains.
  const unknown = Object.fromEntries(Object.keys(home).map((item) => [item, 'unknown' as const]));
  const without = idsOf({ availability: unknown }).map(exerciseById);
  expect(without.every((exercise) => exercise?.equipmentAlternatives.some((kit) => kit.length === 0))).toBe(
    true,
  );
});
