/*
 * Asks questions in Arabic and English about a small, fixed log and checks the English answers
 * word by word. The log holds bench press workouts and body weights on known days, and the clock
 * stands still, so periods such as "last week" and each sum can be worked out by hand. Most tests
 * change one part of that state, such as the sets, meals, targets or weights, and ask again.
 * Questions for advice, and users for whom some figures shouldn't be told, are checked for what
 * the answer leaves out.
 */
import { quickAddComponent } from '@velmo/nutrition';
import { expect, it, test } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../../../../state/samples';
import { answerOnPhone } from '../answer';
import { interpretCoachLocal } from '../interpret-coach-local';
import { localContext } from '../local-context';

/** A Wednesday. The samples count their days from the first of January 2021, a Friday. */
const NOW = '2021-02-10T18:00:00.000Z';
const FRESH = initialState();
const weighed = (date: string, kg: number) => ({ id: date, date: `${date}T07:00:00.000Z`, kg });
/**
 * Replaces the number alone and leaves the sample's other load fields as they are. The result is
 * passed to sampleSet as an override.
 */
const load = (value: number) => ({ load: { ...sampleSet(0).load, value } });

/** Workouts on the 5th of January, on the 2nd and 4th of February, and yesterday. */
const STATE = {
  ...FRESH,
  id: sampleSet(0).userId,
  cloudOwnerId: sampleSet(0).userId,
  profile: { ...FRESH.profile, id: sampleSet(0).userId, timezone: 'UTC' },
  timezone: 'UTC',
  unit: 'kg' as const,
  sessions: [4, 32, 34, 39].map((day) => sampleSession(day)),
  sets: [
    sampleSet(1, 4, load(90)),
    sampleSet(2, 32, load(70)),
    sampleSet(3, 34, load(75)),
    sampleSet(4, 39, load(72.5)),
    sampleSet(5, 39, { ...load(72.5), reps: 10 }),
    sampleSet(6, 39, { ...load(100), kind: 'warmup' }),
  ],
  weightGoal: {
    targetKg: 78,
    startKg: 86,
    startDate: '2021-01-04T07:00:00.000Z',
    targetDate: '2021-04-04T07:00:00.000Z',
  },
  bodyweights: [weighed('2021-01-04', 86), weighed('2021-01-30', 84), weighed('2021-02-09', 82.5)],
};

/**
 * The context is built anew from the given state, so a test that changes its state needs nothing
 * else. The explanation comes in both languages, and the tests read the English one whatever the
 * question's language.
 */
const answerTo = (question: string, state: AppState = STATE) =>
  interpretCoachLocal(question, state.profile, localContext(state, NOW)).explanation;

// Last week holds the sets of 70 kg and 75 kg, 8 reps each: 560 + 600 = 1,160 kg. The warm-up of
// 100 kg never shows up as a best or in a count of sets, and of the two sets of 72.5 kg the one
// with 10 reps is told. A weight holds until the next one: a month ago, on January 11, it is still
// the 86 kg of January 4.
test.each([
  [
    'how much did i lift last week',
    /^Last week: 2 workouts, 2 sets, 1,160 kg lifted in total\. Weekly goal: 2 of \d workouts\. Not trained: (?!.*Chest)/,
  ],
  ['اتمرنت كام مرة الشهر ده', /^This month: 3 workouts, /],
  ['how many workouts did i do last month', /^Last month: 1 workout, /],
  [
    'how long was my last workout',
    /^Your last workout, Tuesday, February 9: 2 sets, .* You did: Barbell bench press\.$/,
  ],
  ['شلت كام في البنش الأسبوع اللي فات', /^Last week: your heaviest .* was 75 kg for 8 reps\.$/],
  ['whats my best bench this week', /^This week: your heaviest .* was 72\.5 kg for 10 reps\.$/],
  ['ما أقصى وزن رفعته في البنش', /^Since you started: your heaviest .* was 90 kg for 8 reps\.$/],
  ['كام مجموعة عملت للصدر الأسبوع ده', /^This week: Chest, 1 time, 2 sets\.$/],
  ['how many sets did i do for legs this week', /^This week: .*, 0 sets\.$/],
  ['كام مرة لعبت صدر الشهر ده', /^This month: Chest, 3 times, 4 sets\.$/],
  ['اخر مرة لعبت بنش امتى', /^Last time: yesterday\.$/],
  ['how many days since i last trained', /^Last time: yesterday\.$/],
  ['when did i last train legs', /^You haven't logged that yet\.$/],
  ['did i lift more than last week', /^This week: 1 workout, .*\. Last week: 2 workouts, .*\.$/],
  [
    'فاضلي كام كيلو على هدفي',
    /^Your goal is 78 kg and your last weight was 82\.5 kg: 4\.5 kg to go\. .* 2\.7 kg a month\.$/,
  ],
  ['I want to lose 5 kg, how long will it take?', /^At [\d.]+ kg a week, losing 5 kg takes about \d+ weeks/],
  [
    'my target is 72 kg, how long will it take?',
    /^At [\d.]+ kg a week, losing [\d.]+ kg takes about \d+ weeks/,
  ],
  ['why did my bench go down?', /oldest first: 90 kg, 70 kg, 75 kg, 72\.5 kg\. /],
  ['وزني واقف بقاله كام أسبوع، ليه؟', /^The last 3 weeks: your weight went from 86 kg to 82\.5 kg\. /],
  ['كام أسبوع التزام عندي', /^(?:Your streak|No streak right now)/],
  ['what level am I?', /^You're at level \d/],
  ['خسيت كام الشهر ده', /^This month: your weight went from 84 kg to 82\.5 kg\.$/],
  ['what did i weigh a month ago', /^Around January 11: 86 kg\.$/],
  ['كنت بشيل كام بنش من شهر', /^Around January 11: your heaviest .* was 90 kg for 8 reps\.$/],
  ['how much weight have i lost', /^Since you started: your weight went from 86 kg to 82\.5 kg\.$/],
  ['كم وزني الآن', /^The last weight you logged: 82\.5 kg\.$/],
  ['what was my weight last month', /^Last month: 84 kg\.$/],
  ['اتمرنت كام مرة السنة اللي فاتت', /^Last year: no workouts logged\.$/],
  ['شلت كام أول امبارح', /^The day before yesterday: no workouts logged\.$/],
  ['آخر مرة لعبت بنش شلت كام', /^Last time: your heaviest .* was 72\.5 kg for 10 reps\.$/],
  ['آخر مرة عملت بنش بكام كيلو', /^Last time: your heaviest .* was 72\.5 kg for 10 reps\.$/],
  ['what did i bench press last time', /^Last time: your heaviest .* was 72\.5 kg for 10 reps\.$/],
  [
    'how many reps did i get on bench last time',
    /^Barbell bench press, reps in each set last time: 8, 10\.$/,
  ],
  ['did i train chest last week', /^Last week: Chest, 2 times, 2 sets\.$/],
  [
    'did my bench improve',
    /oldest first: 90 kg, 70 kg, 75 kg, 72\.5 kg\. I'll know for sure after a few more workouts/,
  ],
  ['عملت ايه الاسبوع اللي فات', /^Last week: 2 workouts, 2 sets, /],
  ['how did i do last week', /^Last week: 2 workouts, 2 sets, /],
  ['مجموع الأوزان اللي رفعتها الأسبوع ده', /^This week: 1 workout, .* lifted in total\. /],
])('answers "%s" out of the log', (question, answer) => {
  expect(answerTo(question).en).toMatch(answer);
});

it.each(['how many sets should i do for chest', 'أعمل كام مجموعة للصدر', 'كام كيلو لازم أرفع في البنش'])(
  'takes no advice out of the log: "%s"',
  (question) => {
    // Answers out of the log open with their period, so only such an opening is ruled out and the
    // advice itself may be worded freely.
    expect(answerTo(question).en).not.toMatch(/^(?:Since|This|Last)/);
  },
);

it('tells of a week as Home does: a walk is none of its workouts, nor is one of the night after Sunday', () => {
  const walk = sampleSession(38);
  // The focus of the plan is what makes this session a walk; its date stays that of the Monday.
  const light = { ...walk, plan: { ...walk.plan, focus: 'cardio' } };
  // Twenty past midnight, on the Monday of this week.
  const late = sampleSession(38, {
    startedAt: '2021-02-08T00:20:00.000Z',
    finishedAt: '2021-02-08T01:00:00.000Z',
  });
  // Three scheduled days give the weekly goal of 3 that both answers name.
  const profile = { ...STATE.profile, scheduledWeekdays: [0, 2, 4] };
  // Adds one session to the log, with one set on its day. The set is cardio only for the walk; for
  // the other session the spread of false adds nothing.
  const weekWith = (session: AppState['sessions'][number]) =>
    answerTo('how many workouts did i do this week', {
      ...STATE,
      profile,
      sessions: [...STATE.sessions, session],
      sets: [...STATE.sets, sampleSet(7, 38, { ...(session === light && { kind: 'cardio' }) })],
    }).en;
  // The walk is in the count of 2, yet only yesterday's workout moves the weekly goal.
  expect(weekWith(light)).toMatch(
    /^This week, counting cardio and mobility: 2 workouts, .* Weekly goal: 1 of 3 workouts\./,
  );
  // A start at 00:20 still belongs to Sunday evening, and so to the week before, which leaves
  // yesterday's workout alone in this one.
  expect(weekWith(late)).toMatch(/^This week: 1 workout, .* Weekly goal: 1 of 3 workouts\./);
});

it('counts both sides of a lunge as one set, and no help of a machine as a load', () => {
  // Both sides carry the same paired id, and that is what lets two logged sets count as one.
  const side = { exerciseId: 'reverse_lunge', pairedSetId: sampleSet(7).id };
  // The 40 kg are what the machine takes off the user, so a higher number means an easier set and
  // can't be a best.
  const help = { value: 40, unit: 'kg', semantics: 'assistance' } as const;
  const sets = [
    sampleSet(7, 39, { ...side, side: 'left' }),
    sampleSet(8, 39, { ...side, side: 'right' }),
    sampleSet(9, 39, { exerciseId: 'pullup', load: { ...sampleSet(0).load, ...help } }),
  ];
  expect(answerTo('how many sets did i do for quads', { ...STATE, sets }).en).toMatch(/, 1 time, 1 set\.$/);
  expect(answerTo('what is my best pull up', { ...STATE, sets }).en).toContain('no sets with a weight');
});

it.each([
  [
    'plank',
    'bodyweightOnly',
    { reps: null, durationSeconds: 45 },
    /^Plank: last time your sets lasted 45 s\.$/,
  ],
  ['pull up', 'addedToBodyweight', { reps: 6 }, /^Pull-up, reps in each set last time: 6\.$/],
] as const)('tells what was done of a %s without a weight', (name, semantics, done, answer) => {
  // "pull up" becomes the id "pullup"; a plain string replaces the first space only, which is
  // enough for these names.
  const exerciseId = name.replace(' ', '');
  // The value of 0 must not be told as a load, so the answer turns to seconds for the plank and to
  // reps for the pull-up.
  const set = sampleSet(7, 39, { exerciseId, ...done, load: { ...sampleSet(0).load, value: 0, semantics } });
  expect(answerTo(`what did i do on ${name} last time`, { ...STATE, sets: [set] }).en).toMatch(answer);
});

it('tells what was eaten yesterday, beside a target only where it is the user’s own', () => {
  const asked = 'how much protein did i eat yesterday';
  const meals = [{ ...sampleMeal(1), localDay: '2021-02-09' }];
  // No energy target is set here, so the first answer tells what was eaten without an "of".
  const state = { ...STATE, meals, nutritionEnabled: true };
  const targets = { ...state.targets, energyKcal: 1900 };
  expect(answerTo(asked, state).en).toMatch(/^Yesterday: 613 kcal and 21 g of protein logged\./);
  expect(answerTo(asked, { ...state, targets }).en).toMatch(/^Yesterday: 613 of 1,900 kcal logged, /);
  expect(answerTo(asked, { ...state, targets, meals: [] }).en).toMatch(/^Yesterday: no food logged\./);
  // With nutrition turned off, no calories may be told, although both a target and a meal are
  // there.
  expect(answerTo(asked, { ...state, targets, nutritionEnabled: false }).en).not.toContain('kcal');
  const usual = 'how many calories do i eat a day on average';
  // Only days with food logged count towards the average: one day of 613 kcal in seven gives 613,
  // not 88.
  expect(answerTo(usual, { ...state, targets }).en).toMatch(
    /^The last 7 days: you logged an average of 613 kcal and 21 g of protein/,
  );
  expect(answerTo('how much protein did i eat last week', state).en).toMatch(/^Last week: /);
});

it('tells the calories of a day whose protein nobody knows', () => {
  // The component has calories and no protein, so the answer must say that the protein isn't
  // known, not count it as 0 g.
  const components = [quickAddComponent({ kcal: 800, now: NOW })];
  const state = { ...STATE, nutritionEnabled: true, targets: { ...STATE.targets, energyKcal: 1900 } };
  const on = (localDay: string) => ({ ...state, meals: [{ ...sampleMeal(1), localDay, components }] });
  expect(answerTo('how many calories did i eat yesterday', on('2021-02-09')).en).toMatch(
    /^Yesterday: 800 of 1,900 kcal logged\. The protein isn't known\./,
  );
  // 1,900 − 800 = 1,100 kcal are left, and the unknown protein doesn't stand in the way of that.
  expect(answerTo('how many calories do i have left today', on('2021-02-10')).en).toMatch(
    /^You have 1,100 of 1,900 kcal left today\./,
  );
});

it('tells what is left of today, not only what is eaten', () => {
  const state = { ...STATE, nutritionEnabled: true, targets: { ...STATE.targets, energyKcal: 1900 } };
  const meals = [{ ...sampleMeal(1), localDay: '2021-02-10' }];
  const asked = 'how many calories do i have left today';
  // The sample meal has 613 kcal, so 1,900 − 613 = 1,287 are left.
  expect(answerTo(asked, { ...state, meals }).en).toMatch(/^You have 1,287 kcal and /);
  // With no meal logged today, the whole target is told.
  expect(answerTo(asked, state).en).toMatch(/^Your target for today is 1,900 kcal/);
});

it('names meals for the calories that are left', () => {
  // 1,100 − 613 leaves 487 kcal, which is room for a meal.
  const state = { ...STATE, nutritionEnabled: true, targets: { ...STATE.targets, energyKcal: 1100 } };
  const asked = 'what can i eat tonight with the calories i have left?';
  const meals = [{ ...sampleMeal(1), localDay: '2021-02-10' }];
  expect(answerOnPhone({ ...state, meals }, { message: asked, now: NOW, forCloud: false })?.reply.en).toMatch(
    /^You have 487 kcal left today\. For example: .+ \(\d+\)/,
  );
});

it('counts what was eaten beyond the target, and blames nobody', () => {
  const state = { ...STATE, nutritionEnabled: true, targets: { ...STATE.targets, energyKcal: 500 } };
  const meals = [{ ...sampleMeal(1), localDay: '2021-02-10' }];
  // 613 − 500 = 113 kcal over.
  expect(answerTo('did i go over my calories', { ...state, meals }).en).toMatch(
    /113 kcal over, which is fine/,
  );
});

// The first row loses 0.8 kg in two weeks, which is 0.4 kg a week. The 4 kg from 82 to 78 then
// take ten weeks, from February 10 to April 21. The second row loses 4 kg in the same time, and
// the last one ends where it began.
it.each([
  [[82.8, 82.4, 82], /lost 0\.4 kg a week, which is fine.* you'll reach 78 kg around April 21\./],
  [[86, 84, 82], /lost 2 kg a week\. That's too fast/],
  [[82, 82.1, 82], /hardly changed/],
])('tells how fast the weight moves, and where that leads: %j', (kgs, answer) => {
  // The weights lie a week apart and end today, so they all count as recent.
  const days = ['2021-01-27', '2021-02-03', '2021-02-10'];
  const bodyweights = days.map((day, week) => weighed(day, kgs[week] ?? 0));
  expect(answerTo('how far am i from my goal', { ...STATE, bodyweights }).en).toMatch(answer);
});

it('urges nobody who is pregnant towards a weight or heavier lifts', () => {
  const body = { sex: 'female', heightCm: 165, birthYear: 1992, goal: 'lose', targetsMode: 'smart' } as const;
  // The pregnancy has to outweigh both the goal to lose and the weight goal that STATE still
  // holds.
  const state: AppState = { ...STATE, nutritionBody: { ...body, context: 'pregnancy' } };
  // The whole line is compared, so that no distance, pace or date can follow the weight.
  expect(answerTo('how far am i from my goal', state).en).toBe('The last weight you logged: 82.5 kg.');
  expect(answerTo('did my bench improve', state).en).not.toContain('a few more workouts');
});

it('speaks of the user’s own unit, and of what is missing', () => {
  // 82.5 kg × 2.2046 is 181.9 lb.
  expect(answerTo('what do i weigh', { ...STATE, unit: 'lb' }).en).toContain('181.9 lb');
  // 77.5 kg is already below the goal of 78 kg.
  const reached = { ...STATE, bodyweights: [weighed('2021-02-09', 77.5)] };
  // The target date lies before NOW while the weight is still above 70 kg, so the answer must say
  // that the date is over.
  const weightGoal = { targetKg: 70, startKg: 86, startDate: '2020-09-01', targetDate: '2021-01-05' };
  expect(answerTo('how far is my goal', { ...STATE, weightGoal }).en).toContain('has passed');
  expect(answerTo('did i reach my goal', reached).en).toContain('You reached your goal: 78 kg');
  expect(answerTo('how many workouts did i do today').en).toBe('Today: no workouts logged.');
  // A change needs two weights to compare, so an empty list gets a hint about what to log instead
  // of a number.
  expect(answerTo('how much weight have i lost', { ...STATE, bodyweights: [] }).en).toContain(
    'at least two days',
  );
});
