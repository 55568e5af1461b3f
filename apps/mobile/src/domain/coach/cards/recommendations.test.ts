/*
 * Checks which cards come out of a given log, mostly by their ids, at one fixed moment and in one
 * time zone. The helper workouts builds a log from numbers of days, ask completes it to a full
 * question, and history keeps what deriveRecommendations adds to the cards of logRecommendations.
 * That last step cuts by position, so it needs the added cards to come after the others. Most
 * limits are tested from both sides, with one value that gives a card and a close one that gives
 * none.
 */
import { MS_PER_DAY, type SetEvent, type TrainingProfile } from '@velmo/contracts';
import type { MealEntry } from '@velmo/nutrition';
import type { WorkoutSession } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../../../state/samples';
import { previousNutritionDays } from './nutrition-days';
import type { RecommendationQuestion } from './recommendation-question';
import { deriveRecommendations, logRecommendations } from './recommendations';

/**
 * Late in the evening by UTC, half past midnight in Cairo: a mix-up of the two shows as a wrong
 * day in the ids.
 */
const NOW = '2026-03-08T22:30:00.000Z';
/** It is past midnight in Cairo. */
const TODAY = '2026-03-09';
/**
 * Supplies the profile, targets and equipment that a test doesn't set itself.
 */
const START = initialState();
const PROFILE: TrainingProfile = { ...START.profile, timezone: 'Africa/Cairo' };
/**
 * A negative number gives a moment to come, as for the end of a focus.
 */
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * MS_PER_DAY).toISOString();

/**
 * Has the names of the question's own fields, so a log can be spread into it.
 */
type Log = { readonly sessions: WorkoutSession[]; readonly sets: SetEvent[] };

/** Finished workouts so many days ago, each with a set of these exercises; the load is by the workout's place. */
function workouts(days: readonly number[], exerciseIds: readonly string[], loadKg = (_: number) => 60): Log {
  // List the days from the oldest to the latest, so that the sets come out oldest first, as
  // liftCards needs them.
  const sessions = days.map((day, place) =>
    sampleSession(place, { startedAt: daysAgo(day), finishedAt: daysAgo(day), status: 'completed' }),
  );
  // One set for each exercise in each workout. Without exercises there are sessions but no sets,
  // which is enough for the tests on frequency.
  const sets = days.flatMap((day, place) =>
    exerciseIds.map((exerciseId, index) => {
      const times = { occurredAtUtc: daysAgo(day), recordedAtUtc: daysAgo(day) };
      // Ten numbers are kept for each workout, so ids stay distinct with up to ten exercises. The
      // user has to be the profile's, or the sets would belong to someone else.
      const set = sampleSet(place * 10 + index, place, { ...times, exerciseId, userId: PROFILE.id });
      // The load is the same in each workout unless a test says otherwise, and so the lifts stand
      // still.
      return { ...set, load: { ...set.load, value: loadKg(place) } };
    }),
  );
  return { sessions, sets };
}

/**
 * The changes are spread last and replace whole fields: a changed profile has to be complete.
 * Nutrition is off, so food cards need it switched on.
 */
const ask = (changes: Partial<RecommendationQuestion> = {}, recommend = logRecommendations) =>
  recommend({
    now: NOW,
    id: PROFILE.id,
    profile: PROFILE,
    timezone: 'Africa/Cairo',
    sets: [],
    sessions: [],
    meals: [],
    bodyweights: [],
    targets: { ...START.targets, proteinG: 100, energyKcal: 2000 },
    nutritionEnabled: false,
    equipment: START.equipment,
    ...changes,
  });
const idsOf = (changes: Partial<RecommendationQuestion>) => ask(changes).cards.map(({ id }) => id);

/**
 * Seven workouts a week apart. From the first to the last are 43 - 1 = 42 days, long enough for
 * lifts to be judged.
 */
const WEEKLY = [43, 36, 29, 22, 15, 8, 1];
const LIFTS = ['barbell_bench', 'barbell_squat', 'lat_pulldown'];

// Three stalled lifts give one card on recovery, two give a card each.
it('asks about recovery when several lifts stall, and about each when they are few', () => {
  // The last workout was a day ago, and reviews carry the time of that set in their ids.
  const lastSet = daysAgo(1);
  expect(idsOf(workouts(WEEKLY, LIFTS))).toEqual([`recovery-wide-performance-v1:${lastSet}`]);
  const [bench, squat] = ask(workouts(WEEKLY, LIFTS.slice(0, 2))).cards;
  // Sorted, since the order of the two cards isn't what is tested.
  expect([bench?.id, squat?.id].sort()).toEqual([
    `performance-review-barbell_bench:${lastSet}`,
    `performance-review-barbell_squat:${lastSet}`,
  ]);
  // Seven workouts over 42 days, the figures of WEEKLY.
  expect(bench?.evidence.en).toMatch(/: done at least 7 times in 42 days, without progress\.$/);
  expect(bench?.evidence.ar).toMatch(/: ٧ مرات على الأقل في ٤٢ يوم من غير تقدّم\.$/);
  // With six lifts the evidence doesn't name each: the last two are given as a number.
  const many = [...LIFTS, 'barbell_row', 'barbell_ohp', 'barbell_rdl'];
  expect(ask(workouts(WEEKLY, many)).cards[0]?.evidence.ar).toMatch(/، \S[^،]* و٢ كمان: /);
  // Loads rise from 60 by 2 each week to 72, so praise takes the place of the reviews.
  expect(ask(workouts(WEEKLY, LIFTS, (place) => 60 + place * 2)).cards).toMatchObject([
    { id: `performance-improving:${TODAY}`, asksNothing: true },
  ]);
});

// A workout without an end mustn't count, neither in the total nor in the sentence on the card.
it('leaves out what is still under way', () => {
  const log = workouts([2, 1], ['barbell_bench']);
  const [first, second] = log.sessions;
  if (!first || !second) throw new Error('No workouts');
  // The second workout is reopened, which leaves one finished.
  const active = { ...second, status: 'active' as const, finishedAt: null };
  const { cards, completedSessions } = ask({ ...log, sessions: [first, active] });
  expect(completedSessions).toBe(1);
  // The first set is two days old, well within the 28 days in which the log counts as new.
  expect(cards).toMatchObject([
    {
      id: `training-evidence:${TODAY}`,
      evidence: { en: expect.stringMatching(/logged 1 workout/) },
    },
  ]);
});

/**
 * Yesterday comes first, so a slice from the start takes the latest days.
 */
const DAYS = previousNutritionDays(NOW, 'Africa/Cairo');

/** A meal on each of the last days, of so much protein and energy. */
const meals = (count: number, proteinG: number | null, energyKcal = 2000): MealEntry[] =>
  DAYS.slice(0, count).map((localDay, number) => {
    // Meals are matched to days by localDay, so replacing it is what moves the sample to its day.
    const meal = sampleMeal(number);
    const [component] = meal.components;
    if (!component) throw new Error('No food');
    const nutrientSnapshot = { ...component.nutrientSnapshot, proteinG, energyKcal };
    return { ...meal, localDay, components: [{ ...component, nutrientSnapshot }] };
  });

// Against targets of 100 g and 2000 kcal. Protein passes at 90 and fails at 89. Energy may differ
// by 300: 2300 passes, while 2320 and 1680 are 16 % off. With two complete days instead of three,
// the card asks about the days and compares nothing.
it.each<[string, MealEntry[], number, string[]]>([
  ['is content with nine tenths of the protein', meals(3, 90), 3, []],
  ['sees a gap in the protein', meals(3, 89), 3, ['protein-gap']],
  ['lets energy differ by 15 %', meals(3, 100, 2300), 3, []],
  ['sees too much energy', meals(3, 100, 2320), 3, ['energy-gap']],
  ['sees too little energy', meals(3, 100, 1680), 3, ['energy-gap']],
  ['compares no days that may lack a meal', meals(3, 10, 500), 2, ['nutrition-completeness']],
  ['takes what is unknown for nothing', meals(3, null), 3, ['nutrition-unknown']],
])('%s', (_, eaten, complete, kinds) => {
  const question = { meals: eaten, completeNutritionDays: DAYS.slice(0, complete) };
  // The empty workout log brings a training card of its own, which is left out here.
  const food = ask({ ...question, nutritionEnabled: true }).cards.filter(
    ({ category }) => category === 'nutrition',
  );
  expect(food.map(({ id }) => id)).toEqual(kinds.map((kind) => `${kind}:${TODAY}`));
  // The same meals with nutrition switched off: no food card, but the seven days are still
  // returned.
  const silent = ask(question);
  expect(silent.cards.filter(({ category }) => category === 'nutrition')).toEqual([]);
  expect(silent.nutritionDays).toHaveLength(7);
});

// Days are newest first, so the meal of yesterday is the first number.
it('takes a meal back when its last revision is not confirmed, and counts none of today', () => {
  const [meal] = meals(1, 90);
  if (!meal) throw new Error('No meal');
  const entries = (...log: MealEntry[]) => ask({ meals: log }).nutritionDays.map((day) => day.entries);
  expect(entries(meal)).toEqual([1, 0, 0, 0, 0, 0, 0]);
  // The later revision stands first in the list: the number of the revision decides, not the
  // place. The earlier, confirmed one doesn't come back.
  expect(entries({ ...meal, revision: 2, userConfirmed: false }, meal)).toEqual([0, 0, 0, 0, 0, 0, 0]);
  // The window ends yesterday, so a meal of today falls on none of its seven days.
  expect(entries({ ...meal, localDay: TODAY })).toEqual([0, 0, 0, 0, 0, 0, 0]);
});

/** The kinds of the cards that the history adds. */
const history = (
  log: Log,
  profile: Partial<TrainingProfile> = {},
  more: Partial<RecommendationQuestion> = {},
) =>
  ask({ ...log, profile: { ...PROFILE, ...profile }, ...more }, deriveRecommendations).cards.slice(
    ask(log).cards.length,
  );
/**
 * Cuts the day off the end. An id that ends in a full time keeps it, because of its letters.
 */
const kindsOf = (cards: ReturnType<typeof history>) => cards.map(({ id }) => id.replace(/:[\d-]+$/, ''));

it('names a muscle without work for two weeks, but never one that hurts', () => {
  // Five of the seven workouts lie within 14 days and two before, so the log is both long and
  // recent enough.
  const trained = workouts([20, 16, 13, 9, 6, 4, 2], ['barbell_bench']);
  const sessions = trained.sessions.map((each) => ({ ...each, plan: { ...each.plan, focus: 'custom' } }));
  const log = { ...trained, sessions };
  // Both muscles go without sets here, and calves have the higher target, so theirs is the card.
  const weeklyTargets = { ...PROFILE.weeklyTargets, calves: 9, quadriceps: 8 };
  const [calves] = history(log, { weeklyTargets });
  expect(calves).toMatchObject({
    id: `neglected-calves:${TODAY}`,
    evidence: {
      en: expect.stringMatching(/^No sets for this muscle in the last 8 weeks\. Target: \d+ sets a week\.$/),
    },
    action: { prompt: { en: 'Focus on calves for 2 weeks' } },
  });
  // Names a region and no muscle: that calves are to be left alone has to follow from the ankle.
  const ankle = {
    id: 'ankle',
    kind: 'injury' as const,
    muscles: [],
    exerciseIds: [],
    regions: ['ankle' as const],
    startsAtUtc: daysAgo(1),
    endsAtUtc: daysAgo(-13),
    source: 'user' as const,
  };
  // Another muscle may take the place of calves, so just their card is ruled out.
  expect(kindsOf(history(log, { weeklyTargets, programAdjustments: [ankle] }))).not.toContain(
    'neglected-calves',
  );
  // Each log misses one condition: two recent workouts instead of three, nothing older than two
  // weeks, nothing within them.
  const few = [16, 6, 4];
  const sinceLastWeek = [9, 6, 4, 2];
  const awayForLong = [24, 22, 20, 16];
  for (const days of [few, sinceLastWeek, awayForLong]) {
    expect(history(workouts(days, ['barbell_bench']), { weeklyTargets })).toEqual([]);
  }
  const lifted = workouts(awayForLong, ['barbell_bench']);
  const walked = workouts([6, 4, 2], ['walking']);
  // Both logs number their sets from the start, so the walks get ids of their own. As cardio they
  // don't end the break from lifting.
  const walks = walked.sets.map((set) => ({ ...set, id: `walk ${set.id}`, kind: 'cardio' as const }));
  const holiday = { sessions: [...lifted.sessions, ...walked.sessions], sets: [...lifted.sets, ...walks] };
  expect(history(holiday, { weeklyTargets })).toEqual([]);
});

it('says when a focus ends, by the clocks of the user', () => {
  const focus = (endsAtUtc: string, muscles: TrainingProfile['restrictedMuscles'] = ['chest']) => ({
    programAdjustments: [
      {
        id: 'focus',
        kind: 'focusMuscle' as const,
        muscles,
        exerciseIds: [],
        regions: [],
        startsAtUtc: daysAgo(20),
        endsAtUtc,
        source: 'user' as const,
      },
    ],
  });
  const none = workouts([], []);
  // Exactly seven days ahead is still within the limit. The end is at 22:30 UTC, so the label has
  // to name the day that has begun in Cairo.
  expect(history(none, focus(daysAgo(-7)))).toMatchObject([
    {
      id: 'focus-ending-focus',
      evidence: { ar: 'بيخلص يوم الاتنين ١٦ مارس.', en: 'Ends Monday, March 16.' },
    },
  ]);
  // About a minute and a half more than a week is too early.
  expect(history(none, focus(daysAgo(-7.001)))).toEqual([]);
  // The same end as in the first case, but the chest is now restricted.
  expect(history(none, { ...focus(daysAgo(-7)), restrictedMuscles: ['chest'] })).toEqual([]);
});

it('offers shorter workouts when they get fewer', () => {
  // Eight workouts between 42 and 14 days ago, so fewer than 2 in the last two weeks count as a
  // drop.
  const earlier = [40, 37, 34, 31, 28, 25, 22, 17];
  expect(kindsOf(history(workouts([...earlier, 8], []), { durationMinutes: 45 }))).toEqual([
    'consistency-drop',
  ]);
  // Already at 30 minutes, so there is nothing shorter to offer.
  expect(history(workouts([...earlier, 8], []), { durationMinutes: 30 })).toEqual([]);
  // Two recent workouts are exactly half the earlier rate, which isn't less than half.
  expect(history(workouts([...earlier, 8, 3], []), { durationMinutes: 45 })).toEqual([]);
  // Who has planned fewer since then keeps to their plan.
  const planned = { durationMinutes: 45, daysPerWeek: 1 };
  // One a week makes two planned, and the single recent workout is half of that.
  expect(history(workouts([...earlier, 8], []), planned)).toEqual([]);
  // From 17 to 3 days ago is a gap of 14 days, which counts as a holiday. Above, the gap was 9.
  const afterHoliday = workouts([...earlier, 3], []);
  expect(history(afterHoliday, { durationMinutes: 45 })).toEqual([]);
});

it('advises some reserve when most sets end in failure', () => {
  const effort = (count: number, targetRir: number) => {
    // Workouts half a day apart, the first 12 days ago, so that twelve of them stay close
    // together.
    const { sessions, sets } = workouts(
      Array.from({ length: count }, (_, place) => 12 - place / 2),
      ['barbell_bench'],
    );
    // The first eight sets go to failure and later ones keep two in reserve: 8 of 12 are two
    // thirds, while a log of two sets has nothing but failure.
    const rated = sets.map((set, place) => ({ ...set, rir: place < 8 ? 0 : 2 }));
    const cards = history(
      { sessions, sets: rated },
      { trainingFormula: { targetRir }, experience: 'intermediate' },
    );
    return kindsOf(cards).includes('effort-failure');
  };
  // In turn: enough hard sets, too few to judge, and a plan that asks for three in reserve.
  expect([effort(12, 2), effort(2, 2), effort(12, 3)]).toEqual([true, false, false]);
});

it('offers blocks when lifts stand still, to all but beginners', () => {
  // Three stalled lifts, one more than a first block needs, so what differs below is the
  // experience and the formula.
  const log = workouts(WEEKLY, LIFTS);
  const kinds = (
    experience: TrainingProfile['experience'],
    trainingFormula: TrainingProfile['trainingFormula'] = { targetRir: 2 },
  ) =>
    kindsOf(history(log, { experience, goal: 'hypertrophy', trainingFormula })).filter((kind) =>
      kind.startsWith('block'),
    );
  expect(kinds('beginner')).toEqual([]);
  expect(kinds('intermediate')).toEqual(['block-start-Build-up block']);
  // The waves of a usual plan have such weeks already.
  expect(kinds('intermediate', {})).toEqual([]);
});

it('passes on what would make the plan fit', () => {
  const message = { ar: 'نقصّر؟', en: 'Shorter?' };
  const recalibration = [{ kind: 'shorterSessions' as const, message }];
  // The message has to arrive unchanged as the detail, and the kind has to be part of the id.
  expect(history(workouts([], []), {}, { recalibration })).toMatchObject([
    { id: `recalibrate-shorterSessions:${TODAY}`, detail: message },
  ]);
});

// A moment that can't be read is refused rather than leading to cards for no day. The window of
// days takes 31 at most, so 32 is the first length to fail.
it('refuses a moment that is none', () => {
  expect(() => ask({ now: 'soon' })).toThrow('Invalid recommendation date');
  expect(() => previousNutritionDays(NOW, 'Africa/Cairo', 32)).toThrow('Invalid recommendation date window');
});
