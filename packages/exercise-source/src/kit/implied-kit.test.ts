import type { ExerciseDraft } from '@velmo/exercise-catalog/making';
import { expect, test } from 'vitest';
import { seedExercises } from '../tables/seed/seed-exercises';
import { canonicalAlternatives, withImpliedKit } from './implied-kit';

const [seed] = seedExercises();
const imported = (en: string, alternatives: string, changes: Partial<ExerciseDraft> = {}): ExerciseDraft => {
  if (!seed) throw new Error('No seed exercise');
  const equipmentAlternatives = kits(alternatives);
  return { ...seed, name: { ar: '', en }, reviewStatus: 'sourceImported', equipmentAlternatives, ...changes };
};
const kits = (text: string): string[][] => (text ? text.split(' | ').map((kit) => kit.split('+')) : []);

test.each([
  ['Weighted pull-up', 'source_weighted+source_bar', 'pullup_bar+dip_belt | pullup_bar+weight_vest'],
  ['Weighted dips', 'source_weighted', 'dip_bars+dip_belt | dip_bars+weight_vest'],
  ['Weighted bench dips', 'source_weighted', 'dumbbells | plates'],
  ['Incline bench press', 'source_barbell_or_dumbbell+source_flat_bench', 'barbell+bench | dumbbells+bench'],
  ['Curl', 'bodyweight+source_dumbell', 'dumbbells'],
  ['Curl', 'source_weight | source_dumbell', 'dumbbells | plates'],
  ['Press', 'source_weight_plate+source_flat_bench | source_flat_bench+source_weight_plate', 'bench+plates'],
  ['Reverse hyperextension', 'source_machine', 'reverse_hyper'],
  ['Kneeling leg curl', 'source_machine', 'standing_leg_curl | leg_curl'],
  ['Leg press calf raise', 'source_sled_machine', 'leg_press'],
  ['Lever shrug', 'source_leverage_machine', 'source_leverage_machine'],
])('%s with %s needs %s', (name, before, after) => {
  expect(canonicalAlternatives(kits(before), name)).toEqual(kits(after));
  expect(withImpliedKit(imported(name, before)).equipmentAlternatives).toEqual(kits(after));
});

test.each([
  ['Ring dips', 'bodyweight', 'gym_rings'],
  ['Dips', 'bodyweight', 'dip_bars | gym_rings'],
  ['TRX row', 'source_swiss_ball+bodyweight', 'suspension_trainer | gym_rings'],
  ['Ball crunch', 'source_swiss_ball', 'stability_ball'],
  ['Battle rope waves', 'source_rope', 'battle_rope'],
  ['Rope stretch', 'source_rope', 'towel | bands'],
  ['Butterfly', 'bodyweight', 'pec_deck | cable'],
])('the name %s tells more than %s: %s', (name, before, after) => {
  expect(withImpliedKit(imported(name, before)).equipmentAlternatives).toEqual(kits(after));
});

test('swimming needs a pool, whoever wrote the drill', () => {
  const swim = { pattern: 'swimming', reviewStatus: 'editorialReviewed' } as const;
  expect(withImpliedKit(imported('Kickboard flutter kick', '', swim)).equipmentAlternatives).toEqual([
    ['pool', 'swim_kickboard'],
  ]);
  expect(withImpliedKit(imported('Front crawl', 'bodyweight', swim)).equipmentAlternatives).toEqual([
    ['pool'],
  ]);
});

test.each([
  imported('Bench dips', 'bodyweight'),
  imported('Lateral raise', 'dumbbells'),
  imported('Butterfly stretch', 'bodyweight'),
  imported('Ring dips', ''),
  imported('Machine row', 'source_machine', { reviewStatus: 'editorialReviewed' }),
])('$name.en is left as it is', (exercise) => {
  expect(withImpliedKit(exercise)).toBe(exercise);
});
