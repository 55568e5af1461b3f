// @vitest-environment jsdom
import { fireEvent, screen, waitFor } from '@testing-library/react';
import {
  createMealComponent,
  foodAllowed,
  type NutritionPlanDay,
  newMeal,
  resolveQuantity,
} from '@velmo/nutrition';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import * as nutritionCoach from '../../../domain/cloud/api/nutrition-coach';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import {
  checkedPlanItems,
  dayAsEaten,
  openMeals,
  replacedMealIds,
  setPlanItemsEaten,
} from '../../../domain/nutrition/planning/eaten-plan-items';
import { withNewWeek } from '../../../domain/nutrition/planning/new-week';
import { withRestFitted } from '../../../domain/nutrition/planning/rest-of-day';
import { nutritionPrefs } from '../../../domain/nutrition/preferences';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { uuid } from '../../../state/uuid';
import { answerAiConsent } from '../../ai-consent.testing';
import { signInAs } from '../../sign-in.testing';
import { closeApp, openInApp, route } from '../../testing';
import { NutritionPlanScreen } from './NutritionPlanScreen';

/**
 * 13:00 UTC is 15:00 in Cairo, which is two hours ahead in early March, so the UTC date and the
 * local day are both TODAY.
 */
const NOW = '2026-03-05T13:00:00.000Z';
const TODAY = '2026-03-05';
// Only Date is faked. The timers stay real, because waitFor and the findBy queries poll with them
// and would hang on a clock that stands still.
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(NOW) });
});
// The app is closed while the faked date still holds, and only then does real time come back.
afterEach(async () => {
  await closeApp();
  vi.useRealTimers();
});

/**
 * The time zone is set by hand to Cairo, so that days and hours don't depend on the machine that
 * runs the tests.
 */
const somebody: AppState = {
  ...initialState(),
  locale: 'en',
  onboardingDone: true,
  timezone: 'Africa/Cairo',
  timezonePreference: 'manual',
  bodyweights: [{ id: 'w', date: NOW, kg: 80 }],
  nutritionBody: {
    sex: 'male',
    heightCm: 180,
    birthYear: 1990,
    context: 'none',
    goal: 'maintain',
    targetsMode: 'smart',
  },
};
/**
 * Built once when the module loads, before beforeEach sets the clock, which is why NOW is passed
 * in. The tests share this state, so they spread it into copies and never change it. Its plan id,
 * 'one', is what later tests compare with.
 */
const planned = withNewWeek(somebody, NOW, 'one').state;
const breakfast = planned.nutritionPlan?.days[0]?.meals[0];
/**
 * Counts on through the whole file, so that two calls of afterBreakfast never give the same meal
 * id.
 */
let made = 0;

/**
 * The shared state with all of breakfast ticked. It goes through setPlanItemsEaten, as the toggle
 * of usePlanActions does, so the logged meal is tied to the plan as it would be after a tap.
 */
function afterBreakfast(): AppState {
  const { nutritionPlan: plan } = planned;
  if (!plan || !breakfast) throw new Error('There is a plan');
  const itemIds = breakfast.items.map(({ id }) => id);
  const id = () => `meal-${made++}`;
  return setPlanItemsEaten(planned, {
    plan,
    day: TODAY,
    meal: breakfast,
    itemIds,
    eaten: true,
    now: NOW,
    id,
  });
}

describe('a new week', () => {
  it('goes on with the day as it was begun, so that nothing is logged twice', () => {
    // The plan gets a new id, yet the ticks must be found under it. The log therefore has to
    // follow from 'one' to 'second', or breakfast would look uneaten and could be logged again.
    const { state } = withNewWeek(afterBreakfast(), NOW, 'second');
    const plan = state.nutritionPlan;
    expect(plan?.id).toBe('second');
    expect(plan?.days[0]?.meals[0]).toEqual(breakfast);
    expect(checkedPlanItems(state, 'second', TODAY).size).toBe(breakfast?.items.length);
  });

  it('plans only the meals to come on a day that is nearly over, and fits them to what is left', () => {
    const koshary = findFood(somebody, 'eg-koshary');
    if (!koshary) throw new Error('No koshary');
    // 22:00 in Cairo, so breakfast and lunch are past for today, while tomorrow still gets a full
    // day.
    const now = '2026-03-05T20:00:00.000Z';
    const component = createMealComponent(koshary, resolveQuantity(koshary, { value: 800 }));
    const logged = {
      id: uuid,
      ownerId: somebody.id,
      day: TODAY,
      today: TODAY,
      now,
      timezone: 'Africa/Cairo',
    };
    // Starts from the state without a plan, so nothing is carried over from an earlier week and
    // the logged meals are the only difference between two calls.
    const planAfter = (meals: AppState['meals']) => {
      const { state } = withNewWeek({ ...somebody, meals }, now, 'late');
      const [today, tomorrow] = state.nutritionPlan?.days ?? [];
      if (!today || !tomorrow) throw new Error('There is a plan');
      return { state, today, tomorrow };
    };
    const { state, today, tomorrow } = planAfter([newMeal([component], 'lunch', logged)]);
    expect(tomorrow.meals.map(({ slot }) => slot)).toContain('breakfast');
    expect(today.meals[0]?.slot).toBe('dinner');
    const dinnerKcal = today.meals[0]?.kcal ?? 0;
    // The same late evening is planned twice, once with the 800 g lunch logged and once with an
    // empty log. Dinner has to differ, which shows that the log is taken into account.
    expect(dinnerKcal).toBeGreaterThan(planAfter([]).today.meals[0]?.kcal ?? 0);
    const whole = dayAsEaten(state, today, 20)?.energyKcal ?? 0;
    // What was eaten plus what is still planned may pass the day's target by a tenth at most: with
    // a target of 2,000 kcal, up to 2,200.
    expect(whole).toBeLessThanOrEqual(1.1 * today.targets.energyKcal);
  });

  it('leaves out of that day what the user is allergic to by now', () => {
    // The allergies come after the plan was made and breakfast was eaten, so the old plan still
    // holds foods that are now refused.
    const allergic: AppState = { ...afterBreakfast(), allergies: ['egg', 'milk', 'wheat', 'fish'] };
    const prefs = nutritionPrefs(allergic, NOW);
    // A food that can't be found counts as refused too, so an unknown id can't slip through the
    // check.
    const isRefused = ({ foodId }: { readonly foodId: string }) => {
      const food = findFood(allergic, foodId);
      return !food || !foodAllowed(food, prefs);
    };
    // The first meal is skipped because it was eaten and is carried over as it was, whatever the
    // allergies say now.
    const leftToEat = ({ nutritionPlan }: AppState) =>
      nutritionPlan?.days[0]?.meals.slice(1).flatMap(({ items }) => items) ?? [];
    // Shows that the old plan does contain refused food. Without this the last expectation could
    // pass for a plan that never had any.
    expect(leftToEat(allergic).some(isRefused)).toBe(true);
    const left = leftToEat(withNewWeek(allergic, NOW, 'third').state);
    // An empty rest of the day would also contain nothing refused, so there must be something left
    // to check.
    expect(left.length).toBeGreaterThan(0);
    expect(left.filter(isRefused)).toEqual([]);
  });
});

describe('the plan on screen', () => {
  it('logs a ticked meal, and takes it back', async () => {
    const { current } = await openInApp(<NutritionPlanScreen />, planned);
    fireEvent.click(screen.getByTestId(`plan.meal.${breakfast?.id}`));
    // The meal has to be in the store before the way to remove it is looked for. The log goes from
    // none to one and back to none.
    await waitFor(() => expect(current().meals).toHaveLength(1));
    fireEvent.click(await screen.findByText('Remove from the log'));
    await waitFor(() => expect(current().meals).toHaveLength(0));
  });

  it('explains why a training day has more, where it has', async () => {
    await openInApp(<NutritionPlanScreen />, planned);
    // This plan has a training day but no calorie cycling, so the day is named and there is
    // nothing to explain.
    expect(screen.queryByText('Training day')).not.toBeNull();
    expect(screen.queryByText('Why more calories than on a rest day?')).toBeNull();
    // The first app is closed so that the next queries see only the second one.
    await closeApp();
    const cycling: AppState = { ...somebody, nutritionFormula: { carbStyle: 'cycle' } };
    await openInApp(<NutritionPlanScreen />, withNewWeek(cycling, NOW, 'cycling').state);
    expect(screen.queryByText('Why more calories than on a rest day?')).not.toBeNull();
  });

  // Logs koshary as a snack without any reference to the plan, so it counts as something eaten
  // beside it. The grams decide whether it is enough to stand in for a planned meal.
  const withKoshary = (grams: number): AppState => {
    const koshary = findFood(planned, 'eg-koshary');
    if (!koshary) throw new Error('No koshary');
    const component = createMealComponent(koshary, resolveQuantity(koshary, { value: grams }));
    const [ownerId, timezone] = [planned.id, 'Africa/Cairo'];
    const logged = { id: uuid, ownerId, day: TODAY, today: TODAY, now: NOW, timezone };
    return { ...planned, meals: [newMeal([component], 'snack', logged)] };
  };

  it('fits the rest of the day to what was eaten in place of a planned meal', async () => {
    await openInApp(<NutritionPlanScreen />, withKoshary(900));
    // 900 g take the place of one planned meal and not of several, so the message appears exactly
    // once.
    expect(screen.getAllByText('You logged something else in place of this meal.')).toHaveLength(1);
    fireEvent.click(await screen.findByTestId('plan.off-plan'));
    await waitFor(() => expect(screen.queryByTestId('plan.off-plan')).toBeNull());
    // The offer to refit goes away once it is used, and the day then has to reach its target, with
    // no message that it is off or not enough.
    expect(screen.queryByText(/off your target|isn't enough/)).toBeNull();
  });

  it('takes a bite for no meal', () => {
    const [day] = planned.nutritionPlan?.days ?? [];
    const openSlots = (state: AppState) => day && openMeals(state, day).map(({ slot }) => slot);
    // 10 g leave the planned snack open, while 600 g close it. No hour is given here, so only the
    // amount eaten decides.
    expect(openSlots(withKoshary(10))).toContain('snack');
    expect(openSlots(withKoshary(600))).not.toContain('snack');
  });

  it('takes one small snack for one of two that are planned, and for none that was eaten', () => {
    const snack = (id: string) => ({ id, slot: 'snack', kcal: 200, items: [{ id: `${id}-nuts` }] });
    // Holds just what the matching needs, hence the cast: two planned snacks of 200 kcal, told
    // apart by their ids.
    const day = { day: TODAY, meals: [snack('one'), snack('two')] } as unknown as NutritionPlanDay;
    const state = withKoshary(100);
    // One logged snack can replace only one planned snack, and the first is taken.
    expect([...replacedMealIds(state, day)]).toEqual(['one']);
    const [own] = state.meals;
    if (!own) throw new Error('There is a snack');
    const planRef = { planId: 'one', day: TODAY, mealId: 'one', itemIds: ['one-nuts'] };
    // The added meal refers to snack 'one' as eaten according to plan. The other logged snack has
    // no such reference, so it can now only stand in for 'two'.
    const meals = [own, { ...own, id: uuid(), planRef }];
    expect([...replacedMealIds({ meals }, day)]).toEqual(['two']);
  });

  it('neither counts nor fits a meal whose time is over', () => {
    // Planned at 9:00 in Cairo, so that breakfast and lunch are still in the day when it is looked
    // at again at 20:00.
    const early = withNewWeek(somebody, '2026-03-05T07:00:00.000Z', 'early').state.nutritionPlan?.days[0];
    if (!early) throw new Error('There is a plan');
    // 10 g are too little to replace the snack, so it is the hour that closes the earlier meals
    // below.
    const state = withKoshary(10);
    expect(openMeals(state, early, 20).map(({ slot }) => slot)).toEqual(['dinner']);
    const fitted = withRestFitted(state, early, 20);
    const before = early.meals.filter(({ slot }) => slot === 'breakfast' || slot === 'lunch');
    // Fitting leaves the past meals exactly as they were. They come first in the day, so the slice
    // compares them one to one.
    expect(fitted.meals.slice(0, before.length)).toEqual(before);
    // The uneaten breakfast and lunch are still in the plan's totals but not in what will really
    // be eaten, which makes the second figure smaller.
    expect(dayAsEaten(state, fitted, 20)?.energyKcal).toBeLessThan(fitted.totals.energyKcal);
  });

  it('swaps a food', async () => {
    const { current } = await openInApp(<NutritionPlanScreen />, planned);
    // The first match belongs to the first item of the first meal, which is the one checked below.
    // swappedFrom keeps the food that was there before.
    fireEvent.click(screen.getAllByLabelText(/^Swap /)[0] as HTMLElement);
    const [option] = await screen.findAllByText(/kcal · protein/);
    fireEvent.click(option as HTMLElement);
    await waitFor(() =>
      expect(current().nutritionPlan?.days[0]?.meals[0]?.items[0]?.swappedFrom).toBe(
        breakfast?.items[0]?.foodId,
      ),
    );
  });

  it('tells what is bought ready, and sells none of its ingredients', async () => {
    const { nutritionPlan: plan } = planned;
    const [day] = plan?.days ?? [];
    const [first] = day?.meals ?? [];
    const [item] = first?.items ?? [];
    if (!plan || !day || !first || !item) throw new Error('There is a plan');
    // The plan is cut down to one day, one meal and one item, so each text can appear only once
    // and the shopping list has a single cause.
    const koshary = { ...day, meals: [{ ...first, items: [{ ...item, foodId: 'eg-koshary' }] }] };
    const nutritionPlan = { ...plan, days: [koshary] };
    await openInApp(<NutritionPlanScreen />, { ...planned, nutritionPlan });
    expect(screen.getAllByText('Bought ready')).toHaveLength(1);
    fireEvent.click(screen.getByText('Shopping'));
    // Koshary is counted in meals and listed by its own name. Lentils would show that it had been
    // taken apart into ingredients.
    expect(await screen.findByText('1 meal')).toBeDefined();
    expect(screen.getByText('Koshary')).toBeDefined();
    expect(screen.queryByText('Lentils')).toBeNull();
  });

  it('brings the old week back, with what was ticked meanwhile', async () => {
    const { current } = await openInApp(<NutritionPlanScreen />, afterBreakfast());
    fireEvent.click(screen.getByTestId('plan.change.new'));
    await screen.findByText(/^Your new plan is ready. Today's meals stay/);
    // The new id only proves that the plan was replaced. The message before it is what shows the
    // Undo button.
    expect(current().nutritionPlan?.id).not.toBe('one');
    fireEvent.click(screen.getByText('Undo'));
    await waitFor(() => expect(current().nutritionPlan).toEqual(planned.nutritionPlan));
    // Undo has to bring the log along as well as the plan: breakfast must be found as ticked under
    // 'one' again.
    expect(checkedPlanItems(current(), 'one', TODAY).size).toBe(breakfast?.items.length);
  });

  it('keeps to the target, and offers another to who has changed since', async () => {
    // 68 kg instead of the 80 kg for which the targets were worked out.
    const lighter = { ...planned, bodyweights: [{ id: 'w', date: NOW, kg: 68 }] };
    const { current } = await openInApp(<NutritionPlanScreen />, lighter);
    fireEvent.click(screen.getByTestId('plan.change.new'));
    await screen.findByText(/^Your weight or training has changed\./);
    // A new week alone leaves the targets untouched. They change only after the offer is accepted.
    expect(current().targets).toEqual(planned.targets);
    fireEvent.click(screen.getByTestId('plan.new-goal'));
    // The goal must drop by more than 99 kcal, so a mere rounding difference wouldn't pass. The
    // new plan then has to carry the very targets that the state holds.
    await waitFor(() => expect(current().targets.energyKcal).toBeLessThan(planned.targets.energyKcal - 99));
    expect(current().nutritionPlan?.days[0]?.targets).toEqual(current().targets);
    expect(screen.queryByTestId('plan.new-goal')).toBeNull();
  });

  it('comes at once to who has just asked for it', async () => {
    // The parameter is set before the screen opens, and the state has no plan, so the week must be
    // built without a press.
    route.params = { build: '1' };
    const { current } = await openInApp(<NutritionPlanScreen />, somebody);
    await waitFor(() => expect(current().nutritionPlan?.days[0]?.day).toBe(TODAY));
  });

  it('says in words what a request changes before it does', async () => {
    route.params = { coach: "I'm allergic to eggs" };
    const { current } = await openInApp(<NutritionPlanScreen />, planned);
    expect(screen.getByText("We'll change:")).toBeDefined();
    // The proposal is on screen, but nothing is stored until it is applied. Applying changes the
    // allergies and makes a new plan in one go.
    expect(current().allergies).toEqual([]);
    fireEvent.click(screen.getByTestId('plan.coach.apply'));
    await waitFor(() => expect(current().nutritionPlan?.id).not.toBe('one'));
    expect(current().allergies).toEqual(['egg']);
  });

  it('says what an answer of the AI really changes, whatever its own words are', async () => {
    answerAiConsent(true);
    vi.spyOn(nutritionCoach, 'askNutritionCoach').mockResolvedValue({
      message: 'More variety',
      changes: [{ field: 'eatAgain', foodIds: [], keywords: ['strawberry'] }],
      needsClarification: false,
      safetyFlag: 'none',
    });
    const cloudOwnerId = uuid();
    await signInAs(cloudOwnerId);
    // The phone finds no meaning in this prompt, so the request goes on to the mocked service.
    route.params = { coach: 'xqzv' };
    // Strawberry is disliked beforehand, so the change really brings something back. The expected
    // line names that, though the answer only speaks of variety.
    const prefs = { ...nutritionPrefs(planned, NOW), dislikedKeywords: ['strawberry'] };
    await openInApp(<NutritionPlanScreen />, { ...planned, cloudOwnerId, nutritionPrefs: prefs });
    fireEvent.click(screen.getByTestId('plan.coach.understand'));
    expect(await screen.findByText('Back in your meals: strawberry')).toBeDefined();
  });

  it('plans nothing by itself for whom a doctor must set targets', async () => {
    // The plan is taken out of the state altogether, so a plan found at the end could only have
    // been made by the screen.
    const { nutritionPlan: _, nutritionBody: body, ...rest } = planned;
    if (!body) throw new Error('There is a body');
    const { current } = await openInApp(<NutritionPlanScreen />, {
      ...rest,
      nutritionBody: { ...body, sex: 'female', context: 'pregnancy' },
    });
    expect(screen.getByText(/^While you are pregnant or breastfeeding, a doctor/)).toBeDefined();
    expect(screen.queryByText('Build my week')).toBeNull();
    expect(current().nutritionPlan).toBeUndefined();
  });

  it('plans for who is thin, and tells when to see a doctor', async () => {
    // 58 kg at 180 cm is a body mass index of about 17.9, under the usual limit of 18.5. Unlike
    // pregnancy, this still gets a plan, with advice beside it.
    const thin = { ...somebody, bodyweights: [{ id: 'w', date: NOW, kg: 58 }] };
    await openInApp(<NutritionPlanScreen />, withNewWeek(thin, NOW, 'one').state);
    expect(screen.getByText(/^Your weight is low for your height/)).toBeDefined();
  });

  it.each([
    ['less calcium than you need. Add milk', { budget: { currency: 'EGP', perDay: 45, tier: 1 } }],
    ['hard to get enough protein from plants alone', { diet: 'vegan' }],
  ] as const)('says what money or diet keep from the plan: %s', async (said, wishes) => {
    const woman: AppState = {
      ...somebody,
      bodyweights: [{ id: 'w', date: NOW, kg: 78 }],
      nutritionBody: {
        sex: 'female',
        heightCm: 158,
        birthYear: 1964,
        context: 'none',
        goal: 'lose',
        targetsMode: 'smart',
      },
    };
    // The wishes come last so that each case overrides the usual budget or diet, while country and
    // cuisine stay the same.
    const prefs = { ...nutritionPrefs(woman, NOW), country: 'EG', cuisines: ['egyptian'], ...wishes };
    const { state } = withNewWeek({ ...woman, nutritionPrefs: prefs }, NOW, 'one');
    await openInApp(<NutritionPlanScreen />, state);
    expect(screen.getByText(new RegExp(said))).toBeDefined();
  });

  it('offers no faster loss to who tells of a pregnancy, and ends the estimate', async () => {
    const { nutritionBody: body } = planned;
    if (!body) throw new Error('There is a body');
    route.params = { coach: "I'm pregnant and want to lose weight faster" };
    const { current } = await openInApp(<NutritionPlanScreen />, {
      ...planned,
      nutritionBody: { ...body, sex: 'female', goal: 'lose' },
    });
    // The prompt asks for faster loss too, but the pregnancy is looked at first, so no change may
    // be offered. Ending the estimates then removes the plan and stores the context.
    expect(screen.queryByText("We'll change:")).toBeNull();
    fireEvent.click(screen.getByTestId('plan.coach.stop-estimates'));
    await waitFor(() => expect(current().nutritionPlan).toBeUndefined());
    expect(current().nutritionBody?.context).toBe('pregnancy');
  });
});
