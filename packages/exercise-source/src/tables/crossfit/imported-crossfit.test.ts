/*
 * Checks how the CrossFit patches change imported exercises: what they replace, what they leave
 * alone and which exercises they pass over. Most tests run on the real imports, so they also fail
 * when a patched id is no longer among them.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { IMPORTED_EXERCISES } from '../../import/imported-exercises';
import { CROSSFIT_IMPORTED_PATCHES, promoteCrossfitImported } from './imported-crossfit';

const imported = (id: string): ExerciseDraft => {
  const found = IMPORTED_EXERCISES.find((exercise) => exercise.id === id);
  if (!found) throw new Error(`No import ${id}`);
  return found;
};
const promoted = (id: string): ExerciseDraft => promoteCrossfitImported(imported(id));

test('30 imports are patched and all leave automatic planning', () => {
  // Looking up each patch key among the imports also proves that no patch points at an id that
  // doesn't exist.
  const rows = Object.keys(CROSSFIT_IMPORTED_PATCHES).map(promoted);
  expect(rows).toHaveLength(30);
  expect(rows.filter(({ autoPlan }) => autoPlan !== false)).toEqual([]);
  // The other five patches are further imports of described movements; they leave
  // progressionFamily as it was.
  expect(rows.filter(({ progressionFamily }) => progressionFamily === 'crossfit')).toHaveLength(25);
});

test('a patched import stays findable by its old names and keeps its source and muscles', () => {
  // The aliases are set here so that the expected list doesn't hang on the import's own. 'wall
  // ball' is also in the row's aka, which puts the removal of duplicates to the test.
  const before = { ...imported('wger_1100'), aliases: ['wall ball', 'رمي الكورة'] };
  const after = promoteCrossfitImported(before);
  expect(after.name).toEqual({ ar: 'وول بول', en: 'Wall-ball shot' });
  // The order shows the merge: old aliases, the import's old English name, the new English and
  // Arabic names, then whatever the patch adds. A repeated name keeps its first place, so 'wall
  // ball' stays at the front.
  expect(after.aliases).toEqual([
    'wall ball',
    'رمي الكورة',
    'Wall balls',
    'Wall-ball shot',
    'وول بول',
    'وول بولز',
    'crossfit',
    'كروس فت',
  ]);
  // toBe asks for the very same array: the patch has no muscles, so the spread passes on the
  // import's.
  expect(after.muscles).toBe(before.muscles);
  expect(after.reviewStatus).toBe('sourceImported');
  expect(after.provenance).toEqual({ ...before.provenance, technicalReviewRequired: true });
});

// One case for each kind of breathing, and a second for lifts: the sled wger_1523 has load
// 'unknown' and no modality in its row, yet is breathed like the barbell lift wger_478.
test.each([
  ['wger_1526', 'Breathe in a steady rhythm'],
  ['dataset_0680', 'Breathe out on the hard part'],
  ['wger_1523', 'Breathe in and tighten your belly'],
  ['wger_478', 'Breathe in and tighten your belly'],
])('%s is breathed as its kind asks', (id, start) => {
  expect(promoted(id).breathing?.en.startsWith(start)).toBe(true);
});

// dataset_3305 is a second barbell thruster. Its patch repeats the name of wger_650 but has no
// instructions or breathing, so toBe finds the import's own objects.
test('a further import of a movement keeps its own texts', () => {
  const { name, instructions, breathing } = promoted('dataset_3305');
  expect(name).toEqual(promoted('wger_650').name);
  expect(instructions).toBe(imported('dataset_3305').instructions);
  expect(breathing).toBe(imported('dataset_3305').breathing);
});

test('others come back as they are, whatever their id', () => {
  // 'constructor' and 'toString' exist on every plain object's prototype, so a bare lookup by id
  // would find a function and take it for a patch.
  for (const id of ['wger_1', 'constructor', 'toString']) {
    const exercise = { ...imported('wger_1100'), id };
    // toBe, not toEqual: an exercise without a patch must come back as the same object, not a
    // copy.
    expect(promoteCrossfitImported(exercise)).toBe(exercise);
  }
});
