import type { MuscleId } from '@velmo/contracts';
import type { MovementPattern, ReviewStatus } from '@velmo/exercise-catalog/making';
import { numberDuplicateNames } from '@velmo/exercise-catalog/making';
import { describe, expect, it } from 'vitest';
import { importedArabicName } from './imported-arabic-name';

describe('importedArabicName', () => {
  const cases: [string, MovementPattern, string[], MuscleId[], string][] = [
    ['2 Handed Kettlebell Swing', 'hinge', ['kettlebell'], ['hamstrings'], 'ديدلفت كيتل بل (handed swing)'],
    [
      'Incline DB Y-Raise',
      'source_unspecified',
      ['dumbbells'],
      ['deltoid_lateral'],
      'تمرين كتف مايل دمبل (db y-raise)',
    ],
    ['cable pushdown (straight arm) v. 2', 'shoulder_extension', [], [], 'بول أوفر كابل (straight ٢)'],
    ['cable rear delt row (stirrups)', 'horizontal_abduction', [], [], 'رفرفة خلفي كابل (delt stirrups)'],
    ['Barbell Reverse Wrist Curl', 'wrist_extension', ['barbell', 'bench'], [], 'ساعد عكسي بار'],
    ['Calves foam roller', 'mobility_flow', ['bodyweight'], ['calves'], 'مرونة بوزن الجسم (foam roller)'],
    ['Axe Hold', 'shoulder_abduction_hold', ['dumbbells'], [], 'تمرين ثبات دمبل (axe)'],
    ['3/4 sit-up', 'trunk_flexion', ['bodyweight'], ['abs'], 'بطن بوزن الجسم'],
    ['Incline Bench Press - Barbell', 'horizontal_push', [], [], 'ضغط صدر مايل بار (-)'],
    ['Machine row', 'horizontal_pull', ['cable'], [], 'تجديف جهاز'],
    ['Row', 'horizontal_pull', ['bench', 'cable'], [], 'تجديف كابل'],
    ['One two three four five', 'squat', [], [], 'سكوات (one two three four)'],
  ];
  it.each(cases)('%s', (name, pattern, equipment, muscles, expected) => {
    expect(importedArabicName(name, pattern, equipment, muscles)).toBe(expected);
  });
});

describe('numberDuplicateNames', () => {
  const row = (ar: string, reviewStatus: ReviewStatus = 'sourceImported') => ({
    name: { ar, en: 'Squat' },
    reviewStatus,
  });

  it('numbers imported repeats past every name of the list', () => {
    const rows = [
      row('سكوات', 'editorialReviewed'),
      row('سكوات', 'editorialReviewed'),
      row('سكوات'),
      row('سكوات'),
      row('سكوات (٢)'),
      row('طعن'),
      row('طعن'),
    ];
    const numbered = numberDuplicateNames(rows);
    expect(numbered.map(({ name }) => name.ar)).toEqual([
      'سكوات',
      'سكوات',
      'سكوات (٣)',
      'سكوات (٤)',
      'سكوات (٢)',
      'طعن',
      'طعن (٢)',
    ]);
    expect(numbered[5]).toBe(rows[5]);
  });

  it('writes numbers of two digits', () => {
    const names = numberDuplicateNames(Array.from({ length: 12 }, () => row('باي')));
    expect(names.at(-1)?.name).toEqual({ ar: 'باي (١٢)', en: 'Squat' });
  });
});
