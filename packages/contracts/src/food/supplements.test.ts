/*
 * Tests supplement products, their schedules and the log of intakes. Products are checked for the
 * nutrients and names they may hold, and schedules and logs are run through the same amounts,
 * because both share one rule for counting units.
 */
import { expect, test } from 'vitest';
import { supplementLogSchema, supplementScheduleSchema, supplementSchema } from './supplements';

test('a product states only known nutrients and keeps its two names', () => {
  const product = { id: 'd3', unit: 'drop', custom: true, names: { ar: 'فيتامين د', en: 'Vitamin D' } };
  const withNutrients = (perUnit: object) => ({ ...product, perUnit });
  const named = { ...withNutrients({ vitDUg: 25 }), names: { ...product.names, fr: 'Vitamine D' } };

  // The French name disappears without an error, because names is a lenient record.
  expect(supplementSchema.parse(named)).toEqual(withNutrients({ vitDUg: 25 }));
  expect(supplementSchema.safeParse(withNutrients({})).success).toBe(true);
  expect(supplementSchema.safeParse(withNutrients({ creatineG: 5 })).success).toBe(false);
  expect(supplementSchema.safeParse(withNutrients({ vitDUg: Number.NaN })).success).toBe(false);
  // An inherited member name must not pass for a known nutrient.
  expect(supplementSchema.safeParse(withNutrients({ constructor: 5 })).success).toBe(false);
});

test('a dose can be part of a unit but not nothing', () => {
  const schedule = {
    id: 's',
    supplementId: 'd3',
    days: [],
    startDay: '2026-03-01',
    time: 'any',
    active: true,
  };
  // The empty scheduleId is accepted, as its text may have no characters.
  const log = { id: 'l', supplementId: 'd3', scheduleId: '', localDay: '2026-03-01' };
  const takenAtUtc = '2026-03-01T08:00:00Z';

  // The amount must be above 0 and at most 50, with fractions allowed.
  for (const [units, accepted] of [
    [0.5, true],
    [50, true],
    [0, false],
    [51, false],
  ] as const) {
    expect(supplementScheduleSchema.safeParse({ ...schedule, unitsPerDose: units }).success).toBe(accepted);
    expect(supplementLogSchema.safeParse({ ...log, units, takenAtUtc }).success).toBe(accepted);
  }
});
