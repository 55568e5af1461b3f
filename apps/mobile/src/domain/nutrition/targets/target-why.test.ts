import type { NutritionBody, NutritionPlan } from '@velmo/nutrition';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { nutritionPrefs } from '../preferences';
import { computeSmartTargets } from './smart-targets';
import { type TargetWhy, targetWhy } from './target-why';
import { targetFloorLine, targetRows, targetSourceLine } from './target-why-texts';
import { emptyNutritionReview } from './trend-consent';

const NOW = '2026-03-20T18:00:00.000Z';
const FRIDAY = '2026-03-20';

const english = (_: string, en: string) => en;

const bodyOf = (changes: Partial<NutritionBody>): NutritionBody => ({
  sex: 'male',
  heightCm: 180,
  birthYear: 1996,
  context: 'none',
  goal: 'maintain',
  targetsMode: 'smart',
  ...changes,
});

function person(changes: Partial<NutritionBody>, kg = 80) {
  const state = {
    ...initialState(),
    nutritionBody: bodyOf(changes),
    bodyweights: [{ id: sampleId(5, 1), date: '2026-03-01T10:00:00.000Z', kg }],
  };
  const targets = computeSmartTargets(state, NOW)?.average;
  return targets ? { ...state, targets } : state;
}

const idsOf = (why: TargetWhy) => (why.kind === 'smart' ? why.rows.map(({ id }) => id) : []);
const kcalOf = (why: TargetWhy, wanted: string) =>
  why.kind === 'smart' ? why.rows.find(({ id }) => id === wanted)?.kcal : undefined;

describe('whose number a target is', () => {
  const fresh = initialState();
  const typed = { ...fresh, targets: { ...fresh.targets, energyKcal: 1900 } };
  const special = (manualTargets: boolean) => {
    const review = emptyNutritionReview();
    return { ...review, settings: { ...review.settings, specialContext: true, manualTargets } };
  };
  it.each([
    ['default', fresh],
    ['default', { ...fresh, nutritionReview: emptyNutritionReview() }],
    ['manual', typed],
    ['manual', { ...typed, nutritionReview: emptyNutritionReview() }],
    ['manual', person({ targetsMode: 'manual' })],
    ['clinician', { ...fresh, nutritionReview: special(false) }],
    ['clinician', { ...person({}), nutritionReview: special(true) }],
    ['clinician', { ...person({ context: 'pregnancy' }), nutritionReview: special(false) }],
    ['default', { ...person({}), bodyweights: [] }],
    ['smart', person({})],
  ] as const)('is %s (%#)', (kind, state) => {
    const why = targetWhy(state, FRIDAY, NOW);
    expect(why.kind).toBe(kind);
    expect(targetSourceLine(why, english) === '').toBe(kind === 'smart');
  });
});

it('adds up from the resting burn to the target', () => {
  const state = person({ goal: 'lose' });
  const why = targetWhy(state, FRIDAY, NOW);
  expect(idsOf(why)).toEqual(['rest', 'life', 'training', 'maintenance', 'goal', 'total']);
  const sum = (kcalOf(why, 'maintenance') ?? 0) + (kcalOf(why, 'goal') ?? 0);
  expect(Math.abs(sum - why.target)).toBeLessThan(5);
  expect(
    targetRows(why, english, 'en', 'lb').map(({ label, value, total }) => [label, value.slice(0, 2), total]),
  ).toContainEqual([expect.stringMatching(/^Your goal: lose 0?\.?\d+(\.\d\d?)? lb a week$/), '− ', false]);
  // The pace is that of the target which stands, whatever was wished.
  const eating = (energyKcal: number) =>
    targetWhy({ ...state, targets: { ...state.targets, energyKcal } }, FRIDAY, NOW);
  const steadyKcal = kcalOf(why, 'maintenance') ?? 0;
  expect(eating(steadyKcal - 110)).toMatchObject({ rateKgPerWeek: 0.1 });
  expect(kcalOf(eating(steadyKcal + 5), 'since')).toBe(5);
  expect(idsOf(eating(steadyKcal + 4))).not.toContain('since');
});

it('tells what a planned day of training adds', () => {
  const state = {
    ...person({}),
    nutritionFormula: { carbStyle: 'cycle' as const, trainingDayKcalShift: 200 },
  };
  const profile = { ...state.profile, scheduledWeekdays: [1, 5] };
  const smart = computeSmartTargets({ ...state, profile }, NOW);
  if (!smart) throw new Error('No targets');
  const days = [{ day: FRIDAY, targets: smart.training }];
  const nutritionPlan = { days } as unknown as NutritionPlan;
  const why = targetWhy({ ...state, profile, nutritionPlan }, FRIDAY, NOW);
  expect(kcalOf(why, 'dayType')).toBe(smart.training.energyKcal - smart.average.energyKcal);
  expect(targetRows(why, english, 'en', 'kg').map(({ label }) => label)).toEqual(
    expect.arrayContaining(['Your training (2× a week)', 'Today is a training day']),
  );
  expect(idsOf(targetWhy({ ...state, profile }, FRIDAY, NOW))).not.toContain('dayType');
});

it.each([
  ['female', 45, 1200],
  ['male', 45, 1500],
] as const)('promises a %s of %d kg no less than %d kcal', (sex, kg, floor) => {
  const idle = person({ sex, goal: 'lose', heightCm: 150, birthYear: 1966 }, kg);
  const prefs = { ...nutritionPrefs(idle, NOW), jobActivity: 'active' as const };
  const why = targetWhy(
    { ...idle, nutritionPrefs: prefs, profile: { ...idle.profile, daysPerWeek: 0 } },
    FRIDAY,
    NOW,
  );
  expect(why).toMatchObject({ kind: 'smart', floorKcal: floor });
  expect(targetFloorLine(why, english, 'en')).toContain(floor.toLocaleString('en'));
});
