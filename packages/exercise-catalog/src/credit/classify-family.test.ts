import { expect, test } from 'vitest';
import type { ExerciseRecord } from '../exercise';
import { type ClassifiedExercise, classifyFamily, plainName } from './classify-family';

const exercise = (en: string, more: Partial<ExerciseRecord> = {}): ClassifiedExercise => ({
  name: { ar: '', en },
  modality: 'resistance',
  pattern: 'source_unspecified',
  muscles: [],
  ...more,
});

const trained = (muscleId: 'deltoid_posterior' | 'hamstrings' | 'quadriceps'): ExerciseRecord['muscles'] => [
  {
    muscleId,
    role: 'direct',
    setCredit: 1,
    fatigueCredit: 1,
    confidence: 'low',
    reviewerId: null,
    rationale: '',
  },
];

test.each([
  ['Dumbbell Romanian deadlift', 'rdl'],
  ['Snatch-grip deadlift', 'deadlift'],
  ['Clean deadlift', 'deadlift'],
  ['Sumo deadlift high pull', 'sumo_deadlift'],
  ['Snatch high pull', 'olympic_snatch'],
  ['Clean high pull', 'olympic_clean'],
  ['Bent high pulls', 'upright_row'],
  ['Cable high pulley overhead tricep extension', 'triceps_extension'],
  ['Ab-wheel rollout', 'rollout'],
  ['Incline push-up', 'push_up'],
  ['Incline machine chest press', 'incline_press'],
  ['Side plank', 'side_plank'],
  ['Side plank with hip abduction', 'hip_abduction'],
  ['Side plank push-up', 'push_up'],
  ['Weighted Copenhagen plank', 'plank'],
  ['Reverse pec deck fly', 'rear_delt'],
  ['Scapular pull-up', 'vertical_pull'],
  ['Snatch balance', 'overhead_squat'],
  ['Supported single-leg balance', null],
  ['Elevación lateral polea', 'lateral_raise'],
  ['Sled 45° leg press', 'leg_press'],
  ['Sled hack squat', 'hack_squat'],
  ['Sled push', 'sled'],
  ['Sled calf press on leg press', 'calf_raise'],
  ['Calf press using leg press machine', 'calf_raise'],
  ['Toe press on the leg press', 'calf_raise'],
  ['Wall-sit', 'squat'],
  ['Dumbbell floor press', 'flat_press'],
  ['Barbell floor press', 'lockout_press'],
  ['Log clean and press', 'push_press'],
  ['Axe hold', null],
])('the name "%s" gives %s', (name, family) => {
  expect(classifyFamily(exercise(name))).toBe(family);
});

test.each([
  ['Pallof press', 'Anti-rotation press', 'anti_rotation_press'],
  ['Zercher squat', 'Elbow-crook squat', 'front_squat'],
  ['Zercher carry', 'Elbow-crook carry', 'front_carry'],
  ['JM press', 'Bar-to-throat triceps press', 'triceps_extension'],
  ['Sots press', 'Squat-bottom press', 'overhead_press'],
  ['Arnold press', 'Rotating dumbbell press', 'overhead_press'],
  ['Sandbag bear hug carry', 'Sandbag bear-hug carry', 'front_carry'],
])('"%s" and "%s" are the same lift', (gymName, plain, family) => {
  expect([gymName, plain].map((name) => classifyFamily(exercise(name)))).toEqual([family, family]);
});

test('only modalities that load muscles have a family, and flagged content has none', () => {
  expect(classifyFamily(exercise('Hollow-body hold', { modality: 'stability' }))).toBe('plank');
  expect(classifyFamily(exercise('Barbell squat', { modality: 'rehab' }))).toBeNull();
  expect(classifyFamily(exercise('Push-up', { contentWarnings: [{ ar: 'ا', en: 'x' }] }))).toBeNull();
  expect(classifyFamily(exercise('Push-up', { contentWarnings: [] }))).toBe('push_up');
  expect(classifyFamily(exercise('Push-up plus', { pattern: 'scapular_protraction' }))).toBeNull();
});

test('the angle refines flat presses, however they were recognised', () => {
  expect(classifyFamily(exercise('Bench press', { angle: 'decline' }))).toBe('decline_press');
  expect(classifyFamily(exercise('Bench press', { angle: 'overhead' }))).toBe('overhead_press');
  expect(classifyFamily(exercise('X', { pattern: 'horizontal_push', angle: 'incline' }))).toBe(
    'incline_press',
  );
  expect(classifyFamily(exercise('Incline push-up', { angle: 'incline' }))).toBe('push_up');
});

test('the leading muscle refines a family that only the pattern gave', () => {
  const muscles = trained('deltoid_posterior');
  expect(classifyFamily(exercise('X', { pattern: 'horizontal_adduction', muscles }))).toBe('rear_delt');
  expect(classifyFamily(exercise('Cable fly', { muscles }))).toBe('chest_fly');
  const hamstrings = trained('hamstrings');
  expect(classifyFamily(exercise('X', { pattern: 'elbow_flexion', muscles: hamstrings }))).toBe('leg_curl');
  const quadriceps = trained('quadriceps');
  expect(classifyFamily(exercise('X', { pattern: 'elbow_extension', muscles: quadriceps }))).toBe(
    'leg_extension',
  );
});

test('plain names have neither capitals nor accents', () => {
  expect(plainName('Elevación LATERAL')).toBe('elevacion lateral');
});
