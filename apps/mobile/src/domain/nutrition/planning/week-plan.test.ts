import { defaultNutritionPreferences } from '@velmo/nutrition';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState, STARTING_TARGETS } from '../../../state/initial-state';
import { nutritionPrefs } from '../preferences';
import { checkedPlanItems, dayEaten, setPlanItemsEaten } from './eaten-plan-items';
import { withNewWeek } from './new-week';
import { withSafeMeals } from './unsafe-meals';
import { buildWeekPlan } from './week-plan';

const NOW = '2026-03-04T10:00:00.000Z';
const BODY = {
  sex: 'male',
  heightCm: 178,
  birthYear: 1995,
  context: 'none',
  goal: 'maintain',
  targetsMode: 'smart',
} as const;
const TARGETS = { energyKcal: 2100, proteinG: 120, carbG: 240, fatG: 70 };

const stateWith = (changes: Partial<AppState> = {}): AppState => {
  const state = initialState();
  return {
    ...state,
    timezone: 'Africa/Cairo',
    profile: { ...state.profile, scheduledWeekdays: [1, 4] },
    bodyweights: [{ id: 'weight', date: '2026-03-01', kg: 78 }] as unknown as AppState['bodyweights'],
    nutritionBody: BODY,
    targets: TARGETS,
    ...changes,
  };
};
const planOf = (state: AppState, more: object = {}) => {
  const result = buildWeekPlan(state, NOW, { id: 'plan', days: 2, ...more });
  if (!result.ok) throw new Error(result.reason);
  return result.plan;
};

describe('a plan of the week', () => {
  it('begins today, and knows the days of training', () => {
    const { days } = planOf(stateWith(), { days: 7 });
    expect(days[0]?.day).toBe('2026-03-04');
    expect(days.filter(({ dayType }) => dayType === 'training').map(({ day }) => day)).toEqual([
      '2026-03-05',
      '2026-03-09',
    ]);
  });

  it('has the meals of Ramadan on its days alone', () => {
    const ramadan = {
      enabled: true,
      startDate: '2026-03-06',
      endDate: '2026-04-04',
      iftarTime: '18:00',
      suhoorTime: '04:30',
      trainingTime: '20:00',
      demand: 'usual',
    } as const;
    const slotsFrom = (startDay: string) =>
      planOf(stateWith({ ramadan }), { days: 7, startDay }).days.map(({ meals }) => meals[0]?.slot);
    expect(slotsFrom('2026-03-04')).toEqual(['breakfast', 'breakfast']);
    expect(slotsFrom('2026-03-06')).toEqual(Array(7).fill('suhoor'));
    const prefs = { ...nutritionPrefs(stateWith(), NOW), fasting: 'ramadan' as const };
    expect(planOf(stateWith({ ramadan, nutritionPrefs: prefs }), { days: 7 }).days).toHaveLength(7);

    // Who tells of the fast later has no lunch left on its days.
    const { state } = withNewWeek(stateWith(), NOW, 'week');
    expect(state.nutritionPlan?.days).toHaveLength(7);
    const told = withSafeMeals({ ...state, ramadan }, NOW, () => 'other');
    expect(told.nutritionPlan?.days.map(({ day }) => day)).toEqual(['2026-03-04', '2026-03-05']);
    expect(withSafeMeals(told, NOW, () => 'third')).toBe(told);
  });

  it('keeps to the goal that stands, and gives one to who has none', () => {
    const weekOf = (targets: AppState['targets']) => withNewWeek(stateWith({ targets }), NOW, 'week').state;
    const [kept, first] = [weekOf(TARGETS), weekOf(STARTING_TARGETS)];
    expect(kept.targets).toBe(TARGETS);
    expect(first.targets).not.toEqual(STARTING_TARGETS);
    for (const { nutritionPlan, targets } of [kept, first]) {
      expect(nutritionPlan?.days.map((day) => day.targets)).toEqual(Array(7).fill(targets));
    }
  });

  it.each<[string, Partial<AppState>]>([
    ['needs_profile', { bodyweights: [] }],
    ['special_context', { nutritionBody: { ...BODY, sex: 'female', context: 'pregnancy' } }],
    ['special_context', { nutritionBody: { ...BODY, birthYear: 2008 } }],
  ])('is refused: %s', (reason, changes) => {
    expect(buildWeekPlan(stateWith(changes), NOW, { id: 'plan' })).toEqual({ ok: false, reason });
  });

  it('follows targets that were set by hand, whatever the age', () => {
    const child = { ...BODY, targetsMode: 'manual', birthYear: 2014 } as const;
    expect(planOf(stateWith({ nutritionBody: child })).days[0]?.targets).toEqual(TARGETS);
  });

  it('eats what the weekly reviews have taken away as carbohydrate', () => {
    const targets = STARTING_TARGETS;
    const before = planOf(stateWith({ targets })).days[0]?.targets;
    const nutritionReview = {
      settings: { trendConsent: { status: 'granted' } },
      adjustments: [{ acceptedAtUtc: NOW, before: { energyKcal: 2500 }, after: { energyKcal: 2350 } }],
      confirmations: {},
    } as unknown as NonNullable<AppState['nutritionReview']>;
    const after = planOf(stateWith({ nutritionReview, targets })).days[0]?.targets;
    expect((before?.energyKcal ?? 0) - (after?.energyKcal ?? 0)).toBe(150);
    expect((before?.carbG ?? 0) - (after?.carbG ?? 0)).toBe(37);
  });
});

describe('the preferences', () => {
  const stored = { ...defaultNutritionPreferences('EG', NOW), allergies: ['milk' as const] };

  it('hold every allergy, wherever it was entered, and no alcohol', () => {
    const state = stateWith({ allergies: ['peanut'], nutritionPrefs: { ...stored, excludeAlcohol: false } });
    const prefs = nutritionPrefs(state, NOW);
    expect(prefs).toMatchObject({ allergies: ['milk', 'peanut'], excludeAlcohol: true });
    expect(nutritionPrefs(state, NOW)).toBe(prefs);
  });

  it('stay the same record while nothing was chosen', () => {
    const allergies = ['milk' as const];
    const prefs = nutritionPrefs(stateWith({ allergies }), NOW);
    expect(nutritionPrefs(stateWith({ allergies }), '2030-01-01T00:00:00.000Z')).toBe(prefs);
    expect(nutritionPrefs(stateWith({ allergies: ['egg'] }), NOW).allergies).toEqual(['egg']);
    const region = { country: 'SA' } as unknown as NonNullable<AppState['region']>;
    expect(nutritionPrefs(stateWith({ allergies, region }), NOW).country).toBe('SA');
  });

  it('are those of Egypt for whoever is from elsewhere', () => {
    const region = { country: 'OTHER' } as unknown as NonNullable<AppState['region']>;
    expect(nutritionPrefs(stateWith({ region }), NOW).country).toBe('EG');
  });
});

describe('ticking a planned meal', () => {
  const state = stateWith();
  const plan = planOf(state);
  const isOfThree = ({ items }: { readonly items: readonly unknown[] }) => items.length > 2;
  const day = plan.days.find(({ meals }) => meals.some(isOfThree));
  const meal = day?.meals.find(isOfThree);
  if (!day || !meal) throw new Error('No meal of three foods');
  const [first = '', second = '', third = ''] = meal.items.map(({ id }) => id);
  let ids = 0;
  const tick = (before: AppState, itemIds: string[], eaten = true, of = meal) =>
    setPlanItemsEaten(before, {
      plan,
      day: day.day,
      meal: of,
      itemIds,
      eaten,
      now: NOW,
      id: () => `00000000-0000-4000-8000-${String(++ids).padStart(12, '0')}`,
    });

  it('logs one meal, which grows and goes with the ticks', () => {
    const two = tick(state, [first, second]);
    expect(two.meals).toMatchObject([{ revision: 1, slot: meal.slot, components: [{}, {}] }]);
    expect(checkedPlanItems(two, plan.id, day.day)).toEqual(new Set([first, second]));
    const three = tick(two, [third]);
    expect(three.meals).toMatchObject([{ id: two.meals[0]?.id, revision: 2, components: [{}, {}, {}] }]);
    expect(dayEaten(three, day.day).doneMealIds).toEqual(new Set([meal.id]));
    expect(tick(three, [first, second, third], false).meals).toEqual([]);
  });

  it('keeps what was eaten when the plan changes its food', () => {
    const eaten = tick(state, [first]);
    const swapped = {
      ...meal,
      items: meal.items.map((item) => (item.id === first ? { ...item, foodId: 'banana' } : item)),
    };
    const more = tick(eaten, [second], true, swapped);
    expect(more.meals[0]?.components[0]).toEqual(eaten.meals[0]?.components[0]);
  });
});
