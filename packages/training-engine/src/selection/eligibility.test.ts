import type { EquipmentProfile, TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it, test } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import {
  autoPlanCatalog,
  catalogIndex,
  engineCatalog,
  isEngineCatalog,
  isEquipmentEligible,
  isExerciseEligible,
  loadedEquipmentId,
} from './eligibility';

const bench = known('barbell_bench');

describe('kit', () => {
  test.each<[string[][], EquipmentProfile['availability'], boolean, boolean]>([
    [[['barbell']], { barbell: 'present' }, true, true],
    [[['barbell']], { barbell: 'unknown' }, true, false],
    [[['barbell']], {}, true, false],
    [[['barbell']], { barbell: 'temporarilyBusy' }, false, false],
    [[['barbell', 'bench'], ['dumbbells']], { bench: 'absent', dumbbells: 'present' }, true, true],
    [[['barbell', 'bench']], { bench: 'absent', barbell: 'present' }, false, false],
    [[['bodyweight', 'wall']], { bodyweight: 'absent' }, true, true],
    [[[]], {}, true, true],
    [[], {}, false, false],
  ])('%j with %j', (equipmentAlternatives, availability, eligible, eligibleWhenConfirmed) => {
    const isEligible = (confirmedOnly: boolean) =>
      isEquipmentEligible({ equipmentAlternatives }, { availability, confirmedOnly });
    expect([isEligible(false), isEligible(true)]).toEqual([eligible, eligibleWhenConfirmed]);
  });

  it('tells which item carries the load', () => {
    const press = {
      equipmentAlternatives: [
        ['barbell', 'bench'],
        ['dumbbells', 'bench'],
      ],
    };
    const availability = { dumbbells: 'present', bench: 'present', barbell: 'unknown' } as const;
    expect(loadedEquipmentId(press, { availability })).toBe('dumbbells');
    expect(loadedEquipmentId(press, { availability: {} })).toBe('barbell');
    expect(loadedEquipmentId({ equipmentAlternatives: [] }, { availability })).toBe('');
  });
});

describe('an exercise for a user', () => {
  const everything = { availability: {}, confirmedOnly: false };
  const profile: TrainingProfile = { ...createDefaultProfile(), experience: 'advanced' };
  const isEligible = (exercise: Partial<ExerciseRecord>, settings: Partial<TrainingProfile> = {}) =>
    isExerciseEligible({ ...bench, ...exercise }, { ...profile, ...settings }, everything);

  it('is finished and within the experience', () => {
    expect(isEligible({})).toBe(true);
    expect(isEligible({ reviewStatus: 'draft' })).toBe(false);
    expect(isEligible({ skillTier: 'intermediate' }, { experience: 'beginner' })).toBe(false);
    expect(isEligible({ skillTier: 'expert' as 'advanced' })).toBe(false);
    expect(isEligible({}, { excludedExerciseIds: [bench.id] })).toBe(false);
  });

  it('avoids restricted patterns, those close to them, and muscles in any role', () => {
    const patterns = ['horizontal_push', 'horizontal_adduction', 'dip', 'vertical_push'] as const;
    const allowedWith = (restrictedPatterns: string[]) =>
      patterns.filter((pattern) => isEligible({ pattern }, { restrictedPatterns }));
    expect(allowedWith(['horizontal_push'])).toEqual(['vertical_push']);
    expect(allowedWith(['dip', 'constructor'])).toEqual([
      'horizontal_push',
      'horizontal_adduction',
      'vertical_push',
    ]);
    const [target] = bench.muscles;
    const muscles = target
      ? [target, { ...target, muscleId: 'abs' as const, role: 'stabilizer' as const }]
      : [];
    expect(isEligible({ muscles }, { restrictedMuscles: ['abs'] })).toBe(false);
    expect(isEligible({ muscles }, { restrictedMuscles: ['calves'] })).toBe(true);
  });

  it('spares what hurts today and what the body rules out', () => {
    expect(isExerciseEligible(bench, profile, everything, { painPatterns: ['horizontal_push'] })).toBe(false);
    expect(isExerciseEligible(bench, profile, everything, { painMuscles: ['chest'] })).toBe(false);
    expect(isExerciseEligible(bench, profile, everything, { painMuscles: ['calves'] })).toBe(true);
    expect(isEligible({}, { adaptiveLimits: { seatedOnly: false, arm: 'left' } })).toBe(false);
  });

  it('needs its kit', () => {
    const place = { availability: { barbell: 'absent' as const }, confirmedOnly: false };
    expect(isExerciseEligible(bench, profile, place)).toBe(false);
  });
});

describe('the index of a catalog', () => {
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

function known(id: string): ExerciseRecord {
  const exercise = exerciseById(id);
  if (!exercise) throw new Error(`No exercise ${id}`);
  return exercise;
}
