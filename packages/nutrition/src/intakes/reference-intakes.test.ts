/*
 * Compares the computed reference intakes with a second, independent copy of the printed tables,
 * so that a slip in either copy shows as a difference. Each printed row is read into a map by
 * nutrient, and the intakes of the same person are reduced to such a map before the two are
 * compared. Upper levels, the sodium limit, the ages that are refused and the fibre goal aren't in
 * those rows and have their own tests below.
 */
import { describe, expect, it } from 'vitest';
import {
  DRI_NUTRIENTS,
  dietaryReferenceIntakes,
  fiberTargetG,
  lifeStage,
  type ReferencePerson,
} from './reference-intakes';

// The published summary tables, typed a second time as they are printed: a row a life stage, copper in micrograms.

const RECOMMENDED =
  'vitAUg vitCMg vitDUg vitEMg vitKUg thiaminMg riboflavinMg niacinMg vitB6Mg folateUg vitB12Ug pantothenicMg ' +
  'cholineMg | calciumMg copperUg ironMg magnesiumMg manganeseMg phosphorusMg seleniumUg zincMg potassiumMg ' +
  'sodiumMg omega3Ala';
/**
 * Only the nutrients with an average requirement, so the seven that have just an adequate intake
 * are missing. The order differs from the list above, and each row must follow its own heads.
 */
const AVERAGE =
  'calciumMg vitAUg vitCMg vitDUg vitEMg thiaminMg riboflavinMg niacinMg vitB6Mg folateUg vitB12Ug copperUg ' +
  'ironMg magnesiumMg phosphorusMg seleniumUg zincMg';

/**
 * The ages sit on the edges of the stages: 14, 19, 31, 51 and 71 open one, while 18.9, 30 and 50.5
 * must still fall in the stage before the next edge.
 */
const PUBLISHED: readonly (readonly [ReferencePerson, recommended: string, average: string])[] = [
  [
    { age: 14, sex: 'male' },
    '900 75 15 15 75 1.2 1.3 16 1.3 400 2.4 5 550 | 1300 890 11 410 2.2 1250 55 11 3000 1500 1.6',
    '1100 630 63 10 12 1.0 1.1 12 1.1 330 2.0 685 7.7 340 1055 45 8.5',
  ],
  [
    { age: 19, sex: 'male' },
    '900 90 15 15 120 1.2 1.3 16 1.3 400 2.4 5 550 | 1000 900 8 400 2.3 700 55 11 3400 1500 1.6',
    '800 625 75 10 12 1.0 1.1 12 1.1 320 2.0 700 6 330 580 45 9.4',
  ],
  [
    { age: 31, sex: 'male' },
    '900 90 15 15 120 1.2 1.3 16 1.3 400 2.4 5 550 | 1000 900 8 420 2.3 700 55 11 3400 1500 1.6',
    '800 625 75 10 12 1.0 1.1 12 1.1 320 2.0 700 6 350 580 45 9.4',
  ],
  [
    { age: 51, sex: 'male' },
    '900 90 15 15 120 1.2 1.3 16 1.7 400 2.4 5 550 | 1000 900 8 420 2.3 700 55 11 3400 1500 1.6',
    '800 625 75 10 12 1.0 1.1 12 1.4 320 2.0 700 6 350 580 45 9.4',
  ],
  [
    { age: 71, sex: 'male' },
    '900 90 20 15 120 1.2 1.3 16 1.7 400 2.4 5 550 | 1200 900 8 420 2.3 700 55 11 3400 1500 1.6',
    '1000 625 75 10 12 1.0 1.1 12 1.4 320 2.0 700 6 350 580 45 9.4',
  ],
  [
    { age: 18.9, sex: 'female' },
    '700 65 15 15 75 1.0 1.0 14 1.2 400 2.4 5 400 | 1300 890 15 360 1.6 1250 55 9 2300 1500 1.1',
    '1100 485 56 10 12 0.9 0.9 11 1.0 330 2.0 685 7.9 300 1055 45 7.3',
  ],
  [
    { age: 30, sex: 'female' },
    '700 75 15 15 90 1.1 1.1 14 1.3 400 2.4 5 425 | 1000 900 18 310 1.8 700 55 8 2600 1500 1.1',
    '800 500 60 10 12 0.9 0.9 11 1.1 320 2.0 700 8.1 255 580 45 6.8',
  ],
  [
    { age: 50.5, sex: 'female' },
    '700 75 15 15 90 1.1 1.1 14 1.3 400 2.4 5 425 | 1000 900 18 320 1.8 700 55 8 2600 1500 1.1',
    '800 500 60 10 12 0.9 0.9 11 1.1 320 2.0 700 8.1 265 580 45 6.8',
  ],
  [
    // Past the age of childbearing a forgotten switch changes nothing.
    { age: 55, sex: 'female', context: 'pregnancy' },
    '700 75 15 15 90 1.1 1.1 14 1.5 400 2.4 5 425 | 1200 900 8 320 1.8 700 55 8 2600 1500 1.1',
    '1000 500 60 10 12 0.9 0.9 11 1.3 320 2.0 700 5 265 580 45 6.8',
  ],
  [
    { age: 85, sex: 'female' },
    '700 75 20 15 90 1.1 1.1 14 1.5 400 2.4 5 425 | 1200 900 8 320 1.8 700 55 8 2600 1500 1.1',
    '1000 500 60 10 12 0.9 0.9 11 1.3 320 2.0 700 5 265 580 45 6.8',
  ],
  [
    { age: 17, sex: 'female', context: 'pregnancy' },
    '750 80 15 15 75 1.4 1.4 18 1.9 600 2.6 6 450 | 1300 1000 27 400 2.0 1250 60 12 2600 1500 1.4',
    '1100 530 66 10 12 1.2 1.2 14 1.6 520 2.2 785 23 335 1055 49 10.5',
  ],
  [
    { age: 25, sex: 'female', context: 'pregnancy' },
    '770 85 15 15 90 1.4 1.4 18 1.9 600 2.6 6 450 | 1000 1000 27 350 2.0 700 60 11 2900 1500 1.4',
    '800 550 70 10 12 1.2 1.2 14 1.6 520 2.2 800 22 290 580 49 9.5',
  ],
  [
    { age: 40, sex: 'female', context: 'pregnancy' },
    '770 85 15 15 90 1.4 1.4 18 1.9 600 2.6 6 450 | 1000 1000 27 360 2.0 700 60 11 2900 1500 1.4',
    '800 550 70 10 12 1.2 1.2 14 1.6 520 2.2 800 22 300 580 49 9.5',
  ],
  [
    { age: 17, sex: 'female', context: 'lactation' },
    '1200 115 15 19 75 1.4 1.6 17 2.0 500 2.8 7 550 | 1300 1300 10 360 2.6 1250 70 13 2500 1500 1.3',
    '1100 885 96 10 16 1.2 1.3 13 1.7 450 2.4 985 7 300 1055 59 10.9',
  ],
  [
    { age: 25, sex: 'female', context: 'lactation' },
    '1300 120 15 19 90 1.4 1.6 17 2.0 500 2.8 7 550 | 1000 1300 9 310 2.6 700 70 12 2800 1500 1.3',
    '800 900 100 10 16 1.2 1.3 13 1.7 450 2.4 1000 6.5 255 580 59 10.4',
  ],
  [
    { age: 40, sex: 'female', context: 'lactation' },
    '1300 120 15 19 90 1.4 1.6 17 2.0 500 2.8 7 550 | 1000 1300 9 320 2.6 700 70 12 2800 1500 1.3',
    '800 900 100 10 16 1.2 1.3 13 1.7 450 2.4 1000 6.5 265 580 59 10.4',
  ],
];

/** A printed row as amounts by nutrient. */
function readRow(heads: string, row: string): Map<string, number> {
  const names = heads.split(' ').filter((name) => name !== '|');
  const values = row.split(' ').filter((value) => value !== '|');
  // A number left out or typed twice would shift all later values to the wrong nutrient; this
  // stops it with a clearer failure.
  expect(values).toHaveLength(names.length);
  return new Map(
    names.map((name, index) => {
      const value = Number(values[index]);
      // The code keeps copper in milligrams: a printed 890 becomes 0.89.
      return name === 'copperUg' ? ['copperMg', value / 1000] : [name, value];
    }),
  );
}

describe('the reference intakes', () => {
  it.each(PUBLISHED)('are those of the published tables for %o', (person, recommended, average) => {
    const found = [...dietaryReferenceIntakes(person)];
    // Takes one figure from each intake and drops the nutrients that lack it, as the printed rows
    // do. EPA and DHA are left out because the rows have no column for them.
    const values = (pick: (index: number) => number | undefined) =>
      new Map(
        found.flatMap(([nutrient], index) => {
          const value = pick(index);
          return value === undefined || nutrient === 'epaDhaG' ? [] : [[nutrient as string, value] as const];
        }),
      );
    // A nutrient has either an allowance or an adequate intake, so the fallback fills the whole
    // row. Maps are compared by key, whatever their order.
    expect(values((index) => found[index]?.[1].rda ?? found[index]?.[1].ai)).toEqual(
      readRow(RECOMMENDED, recommended),
    );
    expect(values((index) => found[index]?.[1].ear)).toEqual(readRow(AVERAGE, average));
  });

  it('give no upper level where none is known, and sodium a limit', () => {
    const man = dietaryReferenceIntakes({ age: 40, sex: 'male' });
    // A Map keeps the order of insertion, so this checks the order of the list as well as its
    // members.
    expect([...man.keys()]).toEqual(DRI_NUTRIENTS);
    expect(DRI_NUTRIENTS).toHaveLength(25);
    expect(man.get('vitKUg')).toEqual({ ai: 120 });
    expect(man.get('sodiumMg')).toEqual({ ai: 1500, limit: 2000 });
    expect(man.get('epaDhaG')).toEqual({ ai: 0.25 });
    // Sodium isn't among the 16, since its limit stands in a field of its own.
    expect([...man].filter(([, { ul }]) => ul !== undefined)).toHaveLength(16);
  });

  it.each([
    ['calciumMg', [3000, 2500, 2500, 2000, 2000], 'total'],
    ['phosphorusMg', [4000, 4000, 4000, 4000, 3000], 'total'],
    ['vitAUg', [2800, 3000, 3000, 3000, 3000], 'preformed'],
    ['magnesiumMg', [350, 350, 350, 350, 350], 'supplements'],
    ['zincMg', [34, 40, 40, 40, 40], 'total'],
  ] as const)('have the upper level of %s by age', (nutrient, levels, ulSource) => {
    // One age for each of the five stages. Lactation must leave the levels alone, and at 60 and 80
    // it has no values, so the ordinary needs apply without an error.
    const found = [16, 25, 40, 60, 80].map((age) =>
      dietaryReferenceIntakes({ age, sex: 'female', context: 'lactation' }).get(nutrient),
    );
    expect(found.map((reference) => reference?.ul)).toEqual(levels);
    // The source is stored once for all stages, so the first age is enough.
    expect(found[0]?.ulSource).toBe(ulSource);
  });

  // 13.9 shows that ages aren't rounded up to 14. NaN and infinity need the check for finite
  // numbers: neither is below 14, and both would otherwise end in the oldest stage.
  it.each([13.9, -1, Number.NaN, Number.POSITIVE_INFINITY])('have nothing for age %d', (age) => {
    expect(() => lifeStage(age)).toThrow('Micronutrient targets cover ages 14 and over');
  });
});

// Energy below 1200 kcal counts as 1200, so 0 and 1000 have the same goal. The rows fit 14 g per
// 1000 kcal: 1200 gives 16.8, rounded to 17, and 1250 gives 17.5, rounded up to 18.
it.each([
  [0, 17],
  [1000, 17],
  [1250, 18],
  [2000, 28],
  [2500, 35],
])('for %d kcal the fibre goal is %d g', (energyKcal, fiberG) => {
  expect(fiberTargetG(energyKcal)).toBe(fiberG);
});
