/*
 * Checks the supplement rules against the built-in catalogue: its products, the label conversions,
 * a day's totals, due days and dose warnings. Products are looked up by id, so the expected
 * amounts depend on what the catalogue holds, and a changed product can alter results far from its
 * own check. The warning cases build on the daily limits, which the last test pins down for the
 * young and for adults.
 */
import { type SupplementSchedule, supplementSchema } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { labelConversions } from './label-conversions';
import { supplementCatalog } from './supplement-catalog';
import { findSupplement, scheduleDueOn, supplementIntake } from './supplement-intake';
import { type SupplementTaker, supplementDailyLimits, supplementDoseWarnings } from './supplement-limits';

/**
 * Without the throw, a misspelt id of a checked product would yield no nutrients, hence no
 * warnings, and would satisfy the rows that expect none.
 */
function product(id: string) {
  const found = findSupplement(id);
  if (!found) throw new Error(`No product ${id}`);
  return found;
}

it('has valid products, each once', () => {
  expect(supplementCatalog).toHaveLength(36);
  expect(new Set(supplementCatalog.map(({ id }) => id)).size).toBe(36);
  // Parsing must give back an equal product, so a field that the schema drops or changes fails
  // here too.
  for (const each of supplementCatalog) expect(supplementSchema.parse(each)).toEqual(each);
});

it('reads labels', () => {
  expect(labelConversions.vitaminD_IU_to_ug(1000)).toBe(25);
  expect(labelConversions.folicAcid_ug_to_ugDFE(400)).toBe(680);
  expect(labelConversions.vitaminE_naturalIU_to_mg(400)).toBe(268);
});

it('adds up a day’s doses', () => {
  const log = {
    id: 'a',
    supplementId: 'omega3-1000',
    localDay: '2026-03-01',
    units: 2,
    takenAtUtc: '2026-03-01T08:00:00Z',
  };
  // None of these has a `scheduleId`, so none is skipped as a repeat. The other day's log is
  // passed over, and the unknown id adds nothing.
  const logs = [
    log,
    { ...log, localDay: '2026-03-02' },
    { ...log, supplementId: 'gone' },
    { ...log, supplementId: 'preworkout-caffeine', units: 1 },
  ];
  // Caffeine stands both among the micros and in its own field.
  expect(supplementIntake(logs, '2026-03-01')).toEqual({
    micros: { epaDhaG: 0.6, caffeineMg: 200 },
    energyKcal: 18,
    caffeineMg: 200,
  });
});

describe('a schedule', () => {
  // A Saturday.
  const schedule: SupplementSchedule = {
    id: 's',
    supplementId: 'vitd3-50000iu',
    unitsPerDose: 1,
    days: [0, 3],
    startDay: '2026-02-28',
    time: 'any',
    active: true,
  };
  const dueDays = (changes: Partial<SupplementSchedule>) =>
    Array.from({ length: 12 }, (_, index) => `2026-03-${String(index + 1).padStart(2, '0')}`)
      .filter((day) => scheduleDueOn({ ...schedule, ...changes }, day))
      .map((day) => Number(day.slice(8)));

  it('is due on its weekdays, or every so many days from its start', () => {
    expect(dueDays({})).toEqual([1, 4, 8, 11]);
    // Counted from 28 February, 7 March is the seventh day and the next would be the 14th. The
    // weekdays are ignored once `everyNDays` is set.
    expect(dueDays({ everyNDays: 7 })).toEqual([7]);
    // No weekdays means every day, not none.
    expect(dueDays({ days: [] })).toHaveLength(12);
    expect(dueDays({ startDay: '2026-03-05' })).toEqual([8, 11]);
    expect(dueDays({ active: false })).toEqual([]);
  });
});

describe('dose warnings', () => {
  const WOMAN: SupplementTaker = { age: 30, context: 'pregnancy' };
  const TEEN: SupplementTaker = { age: 16, weightKg: 60 };

  // The last column is the daily average that is warned of, or undefined for no warning. A weekly
  // 1250 µg of vitamin D gives 1250 / 7 = 178.57, above 100. Reaching a limit exactly is allowed:
  // 400 mg of caffeine passes for an adult, but not in pregnancy, where 200 is the most.
  it.each<[string, number, number, SupplementTaker, readonly string[], number | undefined]>([
    ['vitd3-50000iu', 1, 7, {}, [], 178.57],
    ['vitd3-200000iu-ampoule', 1, 30, {}, [], 166.67],
    ['vitd3-2000iu', 1, 1, {}, ['multivitamin-men', 'calcium-600-d', 'calcium-600-d'], undefined],
    ['vitd3-2000iu', 1, 1, {}, ['multivitamin-men', 'calcium-600-d', 'calcium-600-d', 'vitd3-1000iu'], 120],
    ['iron-65', 1, 1, {}, [], 65],
    ['iron-bisglycinate-25', 1, 1, {}, ['multivitamin-women'], undefined],
    ['zinc-25', 1, 1, {}, ['multivitamin-men'], undefined],
    ['zinc-25', 1, 1, TEEN, ['multivitamin-men'], 36],
    ['caffeine-200', 1, 1, {}, ['preworkout-caffeine'], undefined],
    ['caffeine-200', 1, 1, WOMAN, ['preworkout-caffeine'], 400],
    ['caffeine-200', 1, 1, TEEN, [], 200],
    ['folic-400', 1, 1, {}, [], undefined],
    ['folic-400', 3, 1, {}, [], 2040],
    ['creatine-5g', 1, 1, TEEN, [], undefined],
  ])('%s, %d every %d days, by %o with %o: %s', (id, units, everyNDays, taker, others, daily) => {
    // Without `everyNDays` these count as taken daily.
    const beside = others.map((other) => ({ sup: product(other), unitsPerDose: 1 }));
    const warnings = supplementDoseWarnings(product(id), units, everyNDays, taker, beside);
    expect(warnings.map(({ dailyEquivalent }) => Math.round(dailyEquivalent * 100) / 100)).toEqual(
      daily === undefined ? [] : [daily],
    );
  });

  it('never allow a child more than a teenager', () => {
    // At 60 kg both get 60 × 2.5 = 150 mg of caffeine.
    expect(supplementDailyLimits({ age: 12, weightKg: 60 })).toEqual(supplementDailyLimits(TEEN));
    expect(supplementDailyLimits({ age: 12 })).toMatchObject({ caffeineMg: 100, folateUg: 1360, zincMg: 34 });
    expect(supplementDailyLimits()).toEqual({
      vitDUg: 100,
      ironMg: 45,
      zincMg: 40,
      magnesiumMg: 350,
      vitAUg: 3000,
      vitB6Mg: 100,
      niacinMg: 35,
      folateUg: 1700,
      seleniumUg: 400,
      vitCMg: 2000,
      vitEMg: 1000,
      caffeineMg: 400,
    });
  });
});
