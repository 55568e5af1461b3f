import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { seedExercises } from '../tables/seed/seed-exercises';
import { withKitStandIns } from './stand-ins';

const [seed] = seedExercises();
const exercise = (changes: Partial<ExerciseDraft>): ExerciseDraft => {
  if (!seed) throw new Error('No seed exercise');
  return { ...seed, id: 'some_exercise', ...changes };
};
const kits = (text: string): string[][] => text.split(' | ').map((kit) => kit.split('+').filter(Boolean));

test.each<[string, Partial<ExerciseDraft>, string, string]>([
  [
    'a squat out of a rack or a monolift',
    { id: 'barbell_squat', pattern: 'squat' },
    'barbell+rack+plates',
    'barbell+rack+plates | barbell+monolift+plates | barbell+rack+bumper_plates | barbell+monolift+bumper_plates | barbell+rack+calibrated_plates | barbell+monolift+calibrated_plates',
  ],
  [
    'a deadlift with its own bar',
    { id: 'barbell_deadlift', pattern: 'hinge' },
    'barbell+plates',
    'barbell+plates | deadlift_bar+plates | barbell+bumper_plates | deadlift_bar+bumper_plates | barbell+calibrated_plates | deadlift_bar+calibrated_plates',
  ],
  [
    'an olympic lift with bumper plates only',
    { pattern: 'olympic_lift' },
    'barbell+plates',
    'barbell+plates | barbell+bumper_plates',
  ],
  [
    'a machine without bumper plates',
    {},
    'leg_press+plates',
    'leg_press+plates | leg_press+calibrated_plates',
  ],
  [
    'a cable without its handle',
    {},
    'cable+rope_handle',
    'cable | single_cable | functional_trainer | cable_crossover',
  ],
  [
    'only the cable that is missing',
    {},
    'cable_crossover | functional_trainer | cable',
    'cable_crossover | functional_trainer | cable | single_cable',
  ],
  ['soft boxes for a drill', { modality: 'calisthenics' }, 'plyo_box', 'plyo_box | gymnastic_box'],
  ['a mat for sit-ups', { id: 'sit_up' }, 'bodyweight', 'abmat | bodyweight'],
])('allows %s', (_what, changes, before, after) => {
  const { equipmentAlternatives } = withKitStandIns(
    exercise({ ...changes, equipmentAlternatives: kits(before) }),
  );
  expect(equipmentAlternatives).toEqual(kits(after));
});

test.each<[string, Partial<ExerciseDraft>, string]>([
  ['has no special kit', {}, 'dumbbells'],
  ['jumps on its box', { modality: 'calisthenics', pattern: 'jump' }, 'plyo_box'],
  ['has every stand-in already', {}, 'cable | single_cable | functional_trainer | cable_crossover'],
])('gives back the same exercise when it %s', (_what, changes, alternatives) => {
  const before = exercise({ ...changes, equipmentAlternatives: kits(alternatives) });
  expect(withKitStandIns(before)).toBe(before);
});
