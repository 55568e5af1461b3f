import { localDay, MS_PER_DAY, shiftDate } from '@velmo/contracts';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { applyCoachActions } from '../domain/coach/actions/apply-actions';
import { undoCoachActions } from '../domain/coach/actions/undo-actions';
import { withNewWeek } from '../domain/nutrition/planning/new-week';
import { nutritionPrefs } from '../domain/nutrition/preferences';
import { confirmFoodDay } from '../domain/nutrition/reviews/food-days';
import {
  acceptNutritionProposal,
  nutritionReviewProposal,
  undoNutritionProposal,
} from '../domain/nutrition/reviews/trend-review';
import { type SetupForm, withGoal } from '../domain/nutrition/setup/setup-form';
import { targetsForDay } from '../domain/nutrition/targets/planned-targets';
import { targetWhy } from '../domain/nutrition/targets/target-why';
import {
  startingTargetsForm,
  type TargetsForm,
  targetsOfForm,
  withTargetsOfForm,
} from '../domain/nutrition/targets/targets-form';
import type { AppState } from '../state/app-state';
import { initialState } from '../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../state/samples';
import { uuid } from '../state/uuid';
import { applyJob } from './apply-job';
import { bodyAnswers, withFoodSetUp } from './eater.testing';

/** Somebody's app, whose days pass as the steps want. */
let state: AppState;
let now: string;
beforeEach(() => {
  pass('2026-03-02T12:00:00.000Z');
  state = { ...initialState(), timezone: 'Africa/Cairo', unit: 'kg', lengthUnit: 'metric' };
});
afterEach(() => vi.useRealTimers());

function pass(until: string): void {
  now = until;
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(until) });
}
const today = () => localDay(now, state.timezone);

type Step = (before: AppState) => AppState;

const setUp =
  (answers: Partial<SetupForm> = {}): Step =>
  (before) =>
    withFoodSetUp(
      before,
      { sex: 'male', birthYear: '1996', ...bodyAnswers(80, 180), ...withGoal('maintain'), ...answers },
      now,
    );

const fillTargets =
  (changes: Partial<TargetsForm>): Step =>
  (before) => {
    const form = { ...startingTargetsForm(before, now), ...changes };
    const outcome = targetsOfForm(form, before, now);
    if (outcome.status !== 'suggestion') throw new Error(outcome.reasons.join());
    return withTargetsOfForm(before, form, outcome.targets, now);
  };
const estimate = fillTargets({ coefficient: 5, activityFactor: 1.55, goal: 'lose', rateKgPerWeek: 0.25 });
const own = fillTargets({
  mode: 'manual',
  manual: { energyKcal: '2300', proteinG: '150', carbG: '260', fatG: '73' },
});

const plan: Step = (before) => {
  const { state: after, result } = withNewWeek(before, now, uuid());
  if (!result.ok) throw new Error(result.reason);
  return after;
};

/** Three weeks pass in which somebody eats by the target and gets lighter or heavier, each day logged. */
const threeWeeks =
  (kgAWeek: number, fromKg = 80): Step =>
  (before) => {
    pass(new Date(Date.parse(now) + 21 * MS_PER_DAY).toISOString());
    const days = Array.from({ length: 20 }, (_, index) => shiftDate(today(), index - 20));
    const grams = (before.targets.energyKcal / 175) * 100;
    const meals = days.map((localDay, index) => ({ ...sampleMeal(index + 1, grams), localDay }));
    const bodyweights = days.map((date, index) => ({ id: uuid(), date, kg: fromKg + (kgAWeek * index) / 7 }));
    const fed: AppState = { ...before, meals, bodyweights };
    return days.reduce((all, day) => confirmFoodDay(all, day, true, now), fed);
  };

const review: Step = (before) => {
  const proposal = nutritionReviewProposal(before, now);
  expect(proposal.deltaKcal).not.toBe(0);
  return acceptNutritionProposal(before, proposal, uuid(), now);
};
const undoReview: Step = (before) =>
  undoNutritionProposal(before, before.nutritionReview?.adjustments.at(-1)?.id ?? '', now);

const agreeToGoal =
  (goal: string): Step =>
  (before) =>
    applyCoachActions(before, [{ kind: 'nutritionGoal', goal, targetsMode: 'smart' }], {
      now,
      source: 'coach_local',
    }).state;
const agreeAndTakeBack: Step = (before) => {
  const { state: after, undo } = applyCoachActions(
    before,
    [{ kind: 'nutritionGoal', goal: 'lose', targetsMode: 'smart' }],
    {
      now,
      source: 'coach_local',
    },
  );
  return undoCoachActions(after, undo);
};

/** Else a loss is planned as low as it may be. */
const atWork: Step = (before) => ({
  ...before,
  nutritionPrefs: { ...nutritionPrefs(before, now), jobActivity: 'manual' },
});

const otherPhone: Step = (before) => ({
  ...before,
  targets: { ...before.targets, energyKcal: before.targets.energyKcal - 100 },
});

/** The number on Food, Home and in the settings, "Why", the week's plan and the weekly review. */
const shown = () =>
  Object.values({
    food: targetsForDay(state, today()).energyKcal,
    why: targetWhy(state, today(), now).target,
    tomorrow: targetsForDay(state, shiftDate(today(), 1)).energyKcal,
    afterThePlan: targetsForDay(state, shiftDate(today(), 30)).energyKcal,
    review: nutritionReviewProposal(state, now).before.energyKcal,
  });

it.each<[string, readonly Step[]]>([
  ['the set-up, and new plans', [setUp(), plan, threeWeeks(0), plan]],
  ['an accepted estimate', [setUp(), estimate, plan, threeWeeks(0), plan]],
  ['an estimate, then a review', [setUp(), estimate, threeWeeks(0), review, plan, undoReview, plan]],
  [
    'reviews of a loss that doesn’t come',
    [atWork, setUp(withGoal('lose')), threeWeeks(0), review, plan, threeWeeks(0), review],
  ],
  ['a goal agreed in the chat', [setUp(), estimate, agreeToGoal('lose'), plan, agreeToGoal('gain')]],
  ['a goal that is taken back', [setUp(), estimate, agreeAndTakeBack, plan]],
  ['own numbers, and back to the app’s', [setUp(), own, plan, setUp(withGoal('gain')), plan]],
  ['a change on another phone', [setUp(), otherPhone]],
])('names one target everywhere after %s', (_case, steps) => {
  for (const [index, mutator] of steps.entries()) {
    const before = state;
    state = applyJob(before, { mutator, syncChange: false }).state;
    expect(new Set(shown()), `step ${index + 1}: ${shown()}`).toEqual(new Set([shown()[0]]));
  }
});

describe('who wants to lose weight', () => {
  const student = { sex: 'female', birthYear: '2002', ...bodyAnswers(68, 162) } as const;
  const weighIn =
    (kg: number): Step =>
    (before) => {
      pass(new Date(Date.parse(now) + MS_PER_DAY).toISOString());
      return { ...before, bodyweights: [...before.bodyweights, { id: uuid(), date: now, kg }] };
    };
  const workouts: Step = (before) => {
    const day = (ago: number, clock: string) => `${shiftDate(today(), -ago)}T${clock}:00.000Z`;
    const sessions = [1, 2, 3, 5, 6].map((ago) =>
      sampleSession(ago, { startedAt: day(ago, '16:00'), finishedAt: day(ago, '17:10') }),
    );
    const sets = sessions.map((_, index) => sampleSet(index + 1, index + 1));
    return { ...before, sessions, sets };
  };
  const faster = fillTargets({ goal: 'lose', rateKgPerWeek: 0.5 });
  const sameGoal = agreeToGoal('lose');
  const again = setUp({ ...student, ...withGoal('lose') });
  const limitShown = () => {
    const why = targetWhy(state, today(), now);
    return why.kind === 'smart' ? why.floorKcal : undefined;
  };

  it.each<[string, readonly Step[]]>([
    ['a faster pace', [faster, weighIn(67.4), plan]],
    ['weigh-ins and new plans', [plan, weighIn(67.4), plan, weighIn(66.9), weighIn(68.3), plan]],
    ['workouts', [workouts, plan, faster, plan]],
    ['the same goal in the chat', [weighIn(67.4), sameGoal, plan]],
    ['a review of a loss that doesn’t come', [atWork, again, threeWeeks(0, 68), review, plan, undoReview]],
  ])('has one safe limit, and no goal below it, after %s', (_case, steps) => {
    state = applyJob(state, { mutator: again, syncChange: false }).state;
    const limit = limitShown();
    expect(limit).toBeGreaterThan(1411);
    for (const [index, mutator] of steps.entries()) {
      const { targets } = state;
      state = applyJob(state, { mutator, syncChange: false }).state;
      expect([limitShown(), state.targets.energyKcal >= (limit ?? 0)], `step ${index + 1}`).toEqual([
        limit,
        true,
      ]);
      // Nobody agrees to another goal by weighing themselves, training or planning their meals.
      if (![faster, sameGoal, again, review, undoReview].includes(mutator))
        expect(state.targets).toEqual(targets);
    }
  });

  it.each<[string, Step, Step]>([
    ['a new set-up', weighIn(58), setUp({ ...student, ...bodyAnswers(58, 162) })],
    ['a review', threeWeeks(0, 58), review],
  ])('gets the limit of a lighter body with %s, and not before', (_case, lighter, agreed) => {
    const [first = 0, weighed, renewed = 0] = [again, lighter, agreed].map((mutator) => {
      state = applyJob(state, { mutator, syncChange: false }).state;
      return limitShown();
    });
    expect(weighed).toBe(first);
    expect(renewed).toBeLessThan(first - 50);
    expect(state.targets.energyKcal).toBeGreaterThanOrEqual(renewed);
  });
});

it('keeps what the reviews have learned of a body with every goal, until the body or its job changes', () => {
  const after = (...steps: readonly Step[]) => {
    for (const mutator of steps) state = applyJob(state, { mutator, syncChange: false }).state;
    return state.targets.energyKcal;
  };
  const savedAgain: Step = (before) => withFoodSetUp(before, {}, now);
  const kept = after(setUp(), threeWeeks(-0.5), plan);
  expect(after(review, plan)).toBeGreaterThan(kept + 100);
  // By the lighter body.
  const learned = after(savedAgain);
  expect(learned).toBeGreaterThan(kept + 100);
  expect([after(agreeToGoal('maintain')), after(agreeToGoal('lose'), agreeToGoal('maintain'))]).toEqual([
    learned,
    learned,
  ]);
  pass(new Date(Date.parse(now) + 60_000).toISOString());
  expect(after(setUp(bodyAnswers(80, 172)))).toBeLessThan(kept);
});

it('reviews the targets of who gave up their own numbers in the chat', () => {
  for (const mutator of [atWork, setUp(), own, agreeToGoal('lose'), threeWeeks(0), review]) {
    state = applyJob(state, { mutator, syncChange: false }).state;
  }
  expect(nutritionReviewProposal(state, now).reasons).toEqual(['wait_for_weekly_review']);
});

it('keeps an accepted estimate through new plans, as the body allows', () => {
  for (const mutator of [setUp(), estimate]) state = applyJob(state, { mutator, syncChange: false }).state;
  const { energyKcal } = state.targets;
  state = applyJob(state, { mutator: plan, syncChange: false }).state;
  expect(state.targets.energyKcal).toBe(energyKcal);
});
