/*
 * Checks which of two records sharing an id an index holds, for which lists that index is
 * remembered, and that the list for planning is one filtered array. Its sample record comes from
 * the real catalog.
 */
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { autoPlanCatalog, catalogIndex, engineCatalog, firstById, isEngineCatalog } from './catalog-index';

const bench = known('barbell_bench');

describe('the index of a catalog', () => {
  // Shares its id with `bench` but is another object, so `toBe` tells which of the two was kept.
  const twin = { ...bench, unilateral: true };

  it('holds the first or the last record of an id', () => {
    expect(catalogIndex([bench, twin], 'first').get(bench.id)).toBe(bench);
    expect(catalogIndex([bench, twin], 'last').get(bench.id)).toBe(twin);
  });

  it('is kept for catalogs that live long', () => {
    const passing = [bench];
    const lasting = engineCatalog([bench]);
    expect([passing, lasting].map(isEngineCatalog)).toEqual([false, true]);
    const isKept = (catalog: readonly ExerciseRecord[]) => {
      const index = catalogIndex(catalog, 'last');
      return catalogIndex(catalog, 'last') === index;
    };
    // The last two were never marked with `engineCatalog`; they are recognised by identity. For
    // `passing`, each call builds a new Map.
    expect([passing, lasting, EXERCISES, autoPlanCatalog()].map(isKept)).toEqual([false, true, true, true]);
    expect(catalogIndex(lasting, 'first')).not.toBe(catalogIndex(lasting, 'last'));
  });
});

test('plans choose by themselves only from reviewed exercises that allow it', () => {
  const planned = autoPlanCatalog();
  expect(autoPlanCatalog()).toBe(planned);
  expect(planned).toContain(bench);
  expect(planned.length).toBeLessThan(EXERCISES.length);
  expect(
    planned.some(({ reviewStatus, autoPlan }) => reviewStatus === 'sourceImported' || autoPlan === false),
  ).toBe(false);
});

/**
 * Hoisted, so that `bench` can call it while the module loads.
 */
function known(id: string): ExerciseRecord {
  const exercise = firstById(EXERCISES).get(id);
  if (!exercise) throw new Error(`No exercise ${id}`);
  return exercise;
}
