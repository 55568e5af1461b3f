/*
 * Checks how typed calories become a logged meal: first the comparison with the macros, then the
 * component and its refusals, then the meal with its revisions, and last the keys that tell foods
 * apart. Each stage builds on the one before, so a changed tolerance or limit shows up in several
 * tests.
 */
import { describe, expect, it } from 'vitest';
import { mealEntrySchema } from './meal-entry';
import { atwaterCheck, componentKey, isQuickAdd, quickAddComponent, quickAddMeal } from './quick-add';
import { sampleContext, sampleMeal } from './sample-meal.testing';

const now = '2026-03-02T18:00:00.000Z';

// The first row has 10 × 4 + 10 × 4 + 5 × 9 = 125 kcal, above 100 × 1.15. In the third, 370 lies
// below 500 × 0.85 = 425, a mismatch that isn't an excess. The fourth falls short too, but a blank
// macro may hold the rest, so nothing is suggested.
it.each([
  [
    { kcal: 100, proteinG: 10, carbG: 10, fatG: 5 },
    { suggestedKcal: 125, exceedsKcal: true },
  ],
  // In binary fractions 1.15 times 100 is a little less than 115.
  [
    { kcal: 100, carbG: 28.75 },
    { suggestedKcal: 115, exceedsKcal: true },
  ],
  [
    { kcal: 500, proteinG: 20, carbG: 50, fatG: 10 },
    { suggestedKcal: 370, exceedsKcal: false },
  ],
  [
    { kcal: 500, proteinG: 20, carbG: 50, fatG: null },
    { suggestedKcal: null, complete: false },
  ],
  [
    { kcal: null, proteinG: 30 },
    { suggestedKcal: 120, mismatch: true, exceedsKcal: false },
  ],
  [{ kcal: 300 }, { macroKcal: 0, suggestedKcal: null, mismatch: false }],
  [
    { kcal: 300, fatG: Number.NaN },
    { macroKcal: 0, mismatch: false },
  ],
])('compares the calories of %j with the macros', (typed, expected) => {
  expect(atwaterCheck(typed)).toMatchObject(expected);
});

describe('quickAddComponent', () => {
  // The checks run in order: calories, range of each macro, then their sum. 20,000 kcal is still
  // accepted, so that row fails on its fat. In the last, 30 g of protein give 120 kcal, more than
  // 115.
  it.each([
    [{ kcal: 0 }, 'Quick Add needs calories'],
    [{ kcal: null }, 'Quick Add needs calories'],
    [{ kcal: 20_001 }, 'Quick Add needs calories'],
    [{ kcal: 20_000, fatG: 1000.1 }, 'Quick Add macros must be 0–1000 g'],
    [{ kcal: 100, carbG: -1 }, 'Quick Add macros must be 0–1000 g'],
    [{ kcal: 100, carbG: Number.NaN }, 'Quick Add macros must be 0–1000 g'],
    [{ kcal: 100, proteinG: 30 }, 'Quick Add macros exceed the calories'],
  ])('refuses %j', (typed, message) => {
    expect(() => quickAddComponent({ ...typed, now })).toThrow(message);
  });

  it('keeps blank macros unknown', () => {
    // Both numbers sit exactly on their upper limits. The typed 0 must stay 0, since null means
    // unknown, and a name of spaces counts as none.
    const component = quickAddComponent({ kcal: 20_000, fatG: 1000, proteinG: 0, name: ' ', now });
    expect(component.nutrientSnapshot).toEqual({
      energyKcal: 20_000,
      proteinG: 0,
      carbG: null,
      fatG: 1000,
      fiberG: null,
      sodiumMg: null,
    });
    expect(component.names.en).toBe('Calories only');
  });
});

it('makes a meal, and the next revision of it when its numbers change', () => {
  // The schema wants a UUID as the meal's id, which the sample context's own "id-1" isn't.
  const id = () => '0b9f5a1e-5d0a-4a39-8f0e-1f0f6d1f8a11';
  const first = quickAddMeal({ kcal: 300, name: 'Cake' }, sampleContext({ id, slot: 'snack' }));
  expect(mealEntrySchema.parse(first)).toStrictEqual(first);
  expect(first.sourceSnapshotIds).toEqual(['quick-add:1']);

  // A day later, to show that an edit moves neither the time nor the day of the meal.
  const later = sampleContext({ now: '2026-03-03T08:00:00.000Z', day: '2026-03-03', today: '2026-03-03' });
  const edited = quickAddMeal({ kcal: 350 }, later, { ...first, revision: 2 });
  const { components, clientMutationId, ...rest } = edited;
  expect(components[0]?.nutrientSnapshot.energyKcal).toBe(350);
  expect(clientMutationId).toBe('id-1');
  // Components and mutation id were taken out of `rest`, and the revision is set back, so this
  // proves that all other fields survived the edit.
  expect({ ...first, ...rest, revision: 1 }).toStrictEqual(first);
  expect(edited.revision).toBe(3);
});

it('tells quick adds from foods, and from each other by their names', () => {
  const [cake, same, tea] = ['Cake', ' cake ', 'Tea'].map((name) =>
    quickAddComponent({ kcal: 9, name, now }),
  );
  if (!cake || !same || !tea) throw new Error('No components');
  const rice = sampleMeal([{}]);
  expect(componentKey(same)).toBe(componentKey(cake));
  expect(componentKey(tea)).not.toBe(componentKey(cake));
  // A food's key is its id alone, without the version.
  expect(rice.components.map(componentKey)).toEqual(['rice-cooked']);
  expect(isQuickAdd({ ...rice, components: [cake] })).toBe(true);
  // One real food beside the quick add is enough to make it an ordinary meal.
  expect(isQuickAdd({ ...rice, components: [cake, ...rice.components] })).toBe(false);
});
