import { nutritionReviewPacketSchema } from '@velmo/contracts';
import { createMealEntry, databaseFoods, type MealEntry, quickAddComponent } from '@velmo/nutrition';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleId } from '../../../state/samples';
import { buildReviewPacket } from './review-packet';
import { weeklyInsights } from './weekly-insights';

const TODAY = '2024-03-10';
const NOW = '2024-03-10T12:00:00.000Z';
const byName = new Map(databaseFoods().map((food) => [food.names.en, food]));

let meals = 0;
const context = (localDay: string) => {
  meals += 1;
  return {
    id: sampleId(3, meals),
    ownerId: 'me',
    clientMutationId: sampleId(4, meals),
    occurredAt: `${localDay}T11:00:00.000Z`,
    localDay,
    localTimeZone: 'Africa/Cairo',
  };
};
const eaten = (localDay: string, ...portions: readonly (readonly [name: string, grams: number])[]) =>
  createMealEntry({
    ...context(localDay),
    items: portions.map(([name, grams]) => {
      const food = byName.get(name);
      if (!food) throw new Error(`No food ${name}`);
      return { food, grams };
    }),
  });

const body: NonNullable<AppState['nutritionBody']> = {
  sex: 'male',
  heightCm: 180,
  birthYear: 1990,
  context: 'none',
  goal: 'lose',
  targetsMode: 'smart',
};
const stranger: AppState = { ...initialState(), timezone: 'Africa/Cairo' };
const person: AppState = { ...stranger, nutritionBody: body };
const insightsOf = (state: AppState) => weeklyInsights(state, TODAY, NOW);
const packetOf = (state: AppState) => buildReviewPacket(state, insightsOf(state), TODAY, NOW);

const RICE = 'Egyptian white rice';

describe('weeklyInsights', () => {
  it('looks at the seven days before today, and counts those with food', () => {
    const empty: MealEntry = { ...eaten('2024-03-05', [RICE, 100]), components: [] };
    const week = [eaten('2024-03-09', [RICE, 100]), eaten('2024-03-03', [RICE, 100]), empty];
    const others = ['2024-03-10', '2024-03-02'].map((day) => eaten(day, [RICE, 100]));
    const insights = insightsOf({ ...person, meals: [...week, ...others] });
    expect([insights.days[0], insights.days[6]]).toEqual(['2024-03-09', '2024-03-03']);
    expect(insights.meals).toEqual(week);
    expect(insights.loggedDays).toBe(2);
  });

  it.each<[string, AppState]>([
    ['a child', { ...person, nutritionBody: { ...body, birthYear: 2011 } }],
    ['somebody of unknown sex', { ...stranger, profile: { ...stranger.profile, birthYear: 1990 } }],
  ])('compares %s with nobody’s needs, and still has tips', (_, state) => {
    const days = ['2024-03-07', '2024-03-08', '2024-03-09'];
    const logged = days.map((day) => eaten(day, [RICE, 700], ['Cola', 660]));
    expect(insightsOf({ ...person, meals: logged }).risks).not.toEqual([]);
    const { adequacy, risks, tips } = insightsOf({ ...state, meals: logged });
    expect([adequacy, risks]).toEqual([[], []]);
    expect(tips[0]?.kind).toBe('sugary_drinks');
  });

  it('sees salt after two days, and suggests nothing that the user may not eat', () => {
    const logged = ['2024-03-08', '2024-03-09'].map((day) =>
      eaten(day, [RICE, 900], ['Soy sauce', 80], ['Cola', 660]),
    );
    const { risks, tips } = insightsOf({ ...person, meals: logged, allergies: ['milk', 'peanut'] });
    expect(risks.map(({ nutrient, risk }) => [nutrient, risk])).toContainEqual(['sodiumMg', 'moderate']);
    const suggested = databaseFoods().filter(({ id }) =>
      tips.some(({ suggestFoodIds }) => suggestFoodIds.includes(id)),
    );
    expect(suggested).not.toEqual([]);
    for (const { allergens } of suggested)
      expect(allergens).toMatchObject({ milk: 'absent', peanut: 'absent' });
  });
});

describe('buildReviewPacket', () => {
  it('averages over the logged days, and tells only what a dietitian may get', () => {
    const typed = ['Snack', 'snack ', 'Tea'].map((name) => {
      const component = quickAddComponent({ name, kcal: 100, now: NOW });
      return { ...component, names: { ar: name, en: name } };
    });
    const state: AppState = {
      ...person,
      allergies: ['milk', 'egg'],
      meals: [eaten('2024-03-09', [RICE, 400]), { ...eaten('2024-03-08', [RICE, 1]), components: typed }],
    };
    const packet = packetOf(state);
    expect(nutritionReviewPacketSchema.parse(packet)).toEqual(packet);
    const riceKcal = ((byName.get(RICE)?.nutrientsPer100g.energyKcal ?? 0) * 400) / 100;
    expect(packet).toMatchObject({
      loggedDays: 2,
      goal: 'lose',
      weightTrendKgPerWeek: null,
      averages: { energyKcal: Math.round((riceKcal + 300) / 2) },
      diet: { allergies: ['milk', 'egg'], halal: true },
    });
    expect(packet.topFoods.map(({ name, grade, times }) => [name.en.trim(), grade === null, times])).toEqual([
      [RICE, false, 1],
      ['snack', true, 2],
      ['Tea', true, 1],
    ]);
  });

  it('tells how the weight changes also before any day of food is confirmed', () => {
    const weighed = ['2024-02-18', '2024-02-25', '2024-03-03', '2024-03-09'].map((day, weeks) => ({
      id: day,
      date: `${day}T08:00:00.000Z`,
      kg: 80 - weeks / 2,
    }));
    const { weightTrendKgPerWeek } = packetOf({ ...person, bodyweights: weighed });
    expect(weightTrendKgPerWeek).toBeCloseTo(-0.5, 1);
  });

  it('stands for a week without food too', () => {
    const packet = packetOf(person);
    expect(nutritionReviewPacketSchema.safeParse(packet).success).toBe(true);
    expect(packet).toMatchObject({
      loggedDays: 0,
      averages: { energyKcal: 0, energyHigh: 0, fiberG: null },
      topFoods: [],
    });
  });
});
