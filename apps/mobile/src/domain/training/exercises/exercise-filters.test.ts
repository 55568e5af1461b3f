/*
 * Checks how exercises are sorted into equipment and movement families, and how the catalog is
 * narrowed by them. The equipment cases put made-up kits on one real exercise, while the filter
 * cases run over the whole catalog. The combined filter is compared with the single conditions
 * applied one by one.
 */
import { EXERCISES, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, test } from 'vitest';
import { equipmentFamilies } from './equipment-families';
import { filterExercises, withFilter } from './exercise-filters';
import { patternFamily } from './pattern-family';

const press = exerciseById('barbell_bench') as ExerciseRecord;
/**
 * Each argument is one alternative, and its items are needed together. The load is set to
 * `unknown` so that no band is added beside the kit.
 */
const needing = (...equipmentAlternatives: string[][]): ExerciseRecord => ({
  ...press,
  loadSemantics: 'unknown',
  equipmentAlternatives,
});

// In the second case the rack is an accessory, which leaves `barbell`, and the empty kit counts as
// `bodyweight`. With a pull-up bar and bands, the band displaces `bodyweight`.
test.each([
  ['a bench with dumbbells', [['bench', 'dumbbells']], ['dumbbell']],
  ['a barbell in a rack, or nothing', [['barbell', 'rack'], []], ['barbell', 'bodyweight']],
  ['a bench alone', [['flat_bench']], ['bodyweight']],
  ['rings with a vest', [['gym_rings', 'weight_vest']], ['bodyweight']],
  ['a bar to hang from and a band', [['pullup_bar', 'bands']], ['band']],
  ['a dataset that leaves the weight open', [['source_barbell_or_dumbbell']], ['barbell', 'dumbbell']],
  ['a treadmill', [['treadmill']], []],
  ['a ball to throw', [['medicine_ball']], ['other']],
  ['a ball to lie on', [['stability_ball']], ['bodyweight']],
  ['a trainer of pulleys', [['functional_trainer']], ['machine']],
])('%s', (_case, kits, families) => {
  // A set keeps the order of insertion, so both sides are alphabetical here.
  expect([...equipmentFamilies(needing(...kits))].sort()).toEqual(families);
});

test('an exercise whose resistance is a band counts as one, whatever its equipment says', () => {
  expect(equipmentFamilies({ ...needing(['wall']), loadSemantics: 'band' })).toContain('band');
});

test('what an exercise is for decides before its movement', () => {
  expect(patternFamily({ modality: 'stretch', pattern: 'hinge' })).toBe('mobility');
  // This pattern and the next begin alike but belong to different families, so a shared beginning
  // can't decide.
  expect(patternFamily({ modality: 'resistance', pattern: 'scapular_control' })).toBe('shoulders');
  expect(patternFamily({ modality: 'resistance', pattern: 'scapular_depression' })).toBe('pull');
  expect(patternFamily({ modality: 'resistance', pattern: 'olympic_lift' })).toBeUndefined();
});

describe('the catalog', () => {
  test('is narrowed to muscles that are trained directly, by a known movement', () => {
    const back = filterExercises(EXERCISES, { muscle: 'back' });
    expect(back).toContain(exerciseById('barbell_row'));
    expect(back).not.toContain(press);
    expect(back.some(({ pattern }) => pattern === 'source_unspecified')).toBe(false);
  });

  test('is narrowed by all filters together, in its order', () => {
    const found = filterExercises(EXERCISES, { muscle: 'chest', equipment: 'barbell', pattern: 'push' });
    expect(found).toContain(press);
    // The muscle condition uses the filter itself, so this proves the combination and the order,
    // not the muscle rule.
    expect(found).toEqual(
      EXERCISES.filter(
        (exercise) =>
          equipmentFamilies(exercise).has('barbell') &&
          patternFamily(exercise) === 'push' &&
          filterExercises([exercise], { muscle: 'chest' }).length > 0,
      ),
    );
  });

  test('stays the same list without a filter', () => {
    // `toBe` asks for the very same array, not an equal copy.
    expect(filterExercises(EXERCISES, withFilter({ muscle: 'back' }, 'muscle', undefined))).toBe(EXERCISES);
  });
});
