/*
 * Checks how rows get their Arabic names: which name is chosen, how Latin letters leave it and how
 * repeated names are told apart. The last test holds the real catalog to names that need none of
 * this.
 */
import { describe, expect, it } from 'vitest';
import { EXERCISES } from '../catalog';
import { exerciseNameRows } from './exercise-name-rows';

const named = (id: string, ar: string) => ({ id, name: { ar, en: id } });

describe('exerciseNameRows', () => {
  it('takes the name chosen by hand, else the own one, in Arabic letters only', () => {
    // "V" is letter 21 counted from zero, hence «ڤي». The bracket with "yoke" goes as a whole, its
    // «٢» too.
    const rows = exerciseNameRows(
      [
        named('barbell_bench', 'بنش بار مستوي'),
        named('short_foot', 'تقصير القدم (رفع القوس)'),
        named('v_squat', 'سكوات جهاز V'),
        named('new_import', 'سكوات بار (yoke ٢)'),
      ],
      { short_foot: 'رفع قوس القدم' },
    );
    expect(Object.values(rows).map(({ ar, method }) => [ar, method])).toEqual([
      ['بنش بار مستوي', 'source'],
      ['رفع قوس القدم', 'authored'],
      ['سكوات جهاز ڤي', 'composed'],
      ['سكوات بار', 'composed'],
    ]);
    expect(rows.short_foot?.source).toEqual({ ar: 'تقصير القدم (رفع القوس)', en: 'short_foot' });
  });

  it('numbers a repeated name past every other name', () => {
    // All wanted names are reserved before numbering starts, so "b" skips the «(٢)» that "c"
    // brings along.
    const rows = exerciseNameRows([named('a', 'باي'), named('b', 'باي'), named('c', 'باي (٢)')]);
    expect(Object.values(rows).map(({ ar }) => ar)).toEqual(['باي', 'باي (٣)', 'باي (٢)']);
  });

  it('shows every exercise of the catalog by the name in its record, its own and without Latin letters', () => {
    const names = Object.values(exerciseNameRows(EXERCISES)).map(({ ar }) => ar);
    // Compared by position: rows keep the order of the exercises.
    expect(names).toEqual(EXERCISES.map(({ name }) => name.ar));
    expect(new Set(names).size).toBe(EXERCISES.length);
    expect(names.filter((name) => /[a-z]/i.test(name))).toEqual([]);
  });
});
