/*
 * Checks how imported exercises borrow the texts of hand-written staples with the same English
 * name. The lookup is built once from staples that have already been through the technique step,
 * and real imported rows are then passed to it. The tests cover a full loan of texts, the cases
 * where the row must come back untouched, and the winner when two staples share a name.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { IMPORTED_EXERCISES } from '../import/imported-exercises';
import { normalizeImported } from '../import/normalize-imported';
import { stapleExercises } from '../tables/staples/staple-exercises';
import { authoredInstructionLookup } from './authored-instructions';
import { withTechnique } from './technique';

const staples = stapleExercises().map(withTechnique);
const withAuthoredTexts = authoredInstructionLookup(staples);

/**
 * The changes are laid on after normalizing, so a test can set a field to a value that normalizing
 * would not have given.
 */
function imported(id: string, changes: Partial<ExerciseDraft> = {}): ExerciseDraft {
  const row = IMPORTED_EXERCISES.find((each) => each.id === id);
  if (!row) throw new Error(`No exercise ${id}`);
  return { ...normalizeImported(row), ...changes };
}

describe('authoredInstructionLookup', () => {
  it.each([
    ['dataset_0042', 'front_squat'],
    ['wger_1408', 'wall_sit'],
    // One name is that of a person, the other plain.
    ['everkinetic_50', 'rotating_db_press'],
  ])('%s takes all texts of %s, and nothing else', (id, authoredId) => {
    const row = imported(id);
    const { instructions, steps, setup, cues, breathing, mistakes } =
      staples.find((staple) => staple.id === authoredId) ?? row;
    // Guards the comparison below: with steps missing on the expected side, it could pass without
    // showing that any technique was lent.
    expect(steps).toBeDefined();
    // Spreading the row first proves that every field outside the six texts keeps its imported
    // value.
    expect(withAuthoredTexts(row)).toEqual({
      ...row,
      instructions,
      steps,
      setup,
      cues,
      breathing,
      mistakes,
    });
  });

  it('hands back another movement of the same name, an edited exercise and an unknown name', () => {
    // The middle row is the one that borrows from front_squat above; its review status alone now
    // stops the loan.
    const rows = [
      imported('wger_456'),
      imported('dataset_0042', { reviewStatus: 'editorialReviewed' }),
      imported('wger_406'),
    ];
    // toBe asks for the very same object, so even an equal copy would fail.
    for (const row of rows) expect(withAuthoredTexts(row)).toBe(row);
  });

  it('lets the first of two exercises with one name lend its texts', () => {
    // One shared pattern for all staples leaves only their order to tell the two apart.
    const [first, second] = staples.map((row) => ({ ...row, pattern: 'squat' as const }));
    if (!first || !second) throw new Error('No staples');
    const lookup = authoredInstructionLookup([
      { ...first, name: { ar: '', en: 'Push-up' } },
      { ...second, name: { ar: '', en: 'Push up' } },
    ]);
    // Case, brackets and the hyphen must not matter: "(push) UP", "Push-up" and "Push up" count as
    // one name.
    const row = imported('dataset_0042', { name: { ar: '', en: '(push) UP' } });
    expect(lookup(row).instructions).toBe(first.instructions);
  });
});
