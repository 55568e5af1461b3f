/*
 * Checks how authored patches are laid over imported rows: what they replace, what survives, and
 * that rows without a patch come back untouched. It also holds the band exercises to their warning
 * about a torn band.
 */
import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { HOME_ROWS } from './home-rows';
import { IMPORTED_EXERCISES } from './imported-exercises';
import { CATALOG_IMPORTED_PATCHES, promoteCatalogImported } from './imported-patches';

/**
 * The cast hides a missing id, which would surface only later as undefined.
 */
const imported = (id: string) => IMPORTED_EXERCISES.find((row) => row.id === id) as ExerciseDraft;

describe('promoteCatalogImported', () => {
  it('lays the patch over the row and keeps its former names behind the new ones', () => {
    const row: ExerciseDraft = {
      ...imported('everkinetic_249'),
      name: { ar: 'فراشة صدر أستك', en: 'Crossover with Bands' },
      contentWarnings: [{ ar: 'تحذير', en: 'warning' }],
    };
    const promoted = promoteCatalogImported(row);

    expect(promoted).toMatchObject({
      id: 'everkinetic_249',
      name: { en: 'Standing band chest fly' },
      reviewStatus: 'editorialReviewed',
      equipmentAlternatives: [['bands']],
      autoPlan: true,
      muscles: row.muscles,
      provenance: row.provenance,
    });
    // Five names come from the patch, then the row's English and Arabic names; older aliases may
    // follow.
    expect(promoted.aliases.slice(0, 7)).toEqual([
      'تجميع صدر بالأستيك واقف',
      'Standing band chest fly',
      'band crossover',
      'band fly',
      'فلاي أستيك',
      'Crossover with Bands',
      'فراشة صدر أستك',
    ]);
    expect(new Set(promoted.aliases).size).toBe(promoted.aliases.length);
    // The key itself must be gone, not merely undefined.
    expect('contentWarnings' in promoted).toBe(false);
  });

  it('warns of a worn band or an open door in all but the door-frame row and those without a band', () => {
    // The warning is the first step, and so the second instruction, after the setup.
    const silent = Object.entries(CATALOG_IMPORTED_PATCHES).filter(
      ([id, { instructions }]) =>
        !Object.hasOwn(HOME_ROWS, id) &&
        !instructions?.en[1]?.startsWith('Before you start, check that the band'),
    );
    expect(silent.map(([id]) => id)).toEqual(['dataset_3162']);
    expect(promoteCatalogImported(imported('dataset_3162')).autoPlan).toBe(false);
  });

  it('hands back every other row', () => {
    const row = imported('wger_9');
    // `toBe` demands the same object, not an equal copy.
    expect(promoteCatalogImported(row)).toBe(row);
  });
});
