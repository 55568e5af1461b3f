/*
 * Puts questions in English and Arabic to the phone's own answers and checks the English reply.
 * Each test lays out a plan from today on through the shared plan cache, or empties it, and then
 * asks. The replies are matched by pattern, because dates and counts move with the day the tests
 * run. Users with an account are read from the cached plan, those without one from what the phone
 * has.
 */
import type { LoadSuggestion } from '@velmo/training-engine';
import { afterAll, expect, it, test } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import { sampleMeal, sampleSession, sampleSet } from '../../../../state/samples';
import { nutritionPrefs } from '../../../nutrition/preferences';
import { EMPTY_PLAN_CACHE, setPlanBundleCache } from '../../../training/plans/plan-cache';
import {
  PLAN_OWNER,
  planFromToday,
  REST_DAY,
  WORKOUT_DAY,
} from '../../../training/plans/sample-bundle.testing';
import { answerOnPhone } from '../answer';

/**
 * Read once, so that the log and the questions share one moment. With a second reading, a run over
 * midnight could put them on different days.
 */
const NOW = new Date().toISOString();
const daysAgo = (days: number) => new Date(Date.parse(NOW) - days * 86_400_000).toISOString();
/**
 * Lasts exactly one hour, which the answer about yesterday's training tells as 60 minutes.
 */
const workout = (days: number) => ({
  ...sampleSession(days),
  startedAt: daysAgo(days),
  finishedAt: new Date(Date.parse(daysAgo(days)) + 3_600_000).toISOString(),
});
/**
 * The workout of 20 days ago makes "2 weeks ago" and, with yesterday's, "2 workouts". UTC as the
 * timezone lets the tests cut today's date straight out of NOW. The cloud owner is what makes this
 * a user with an account; the tests for somebody without one set it to null.
 */
const STATE: AppState = {
  ...initialState(),
  id: PLAN_OWNER,
  cloudOwnerId: PLAN_OWNER,
  timezone: 'UTC',
  unit: 'kg',
  sessions: [workout(20), workout(1)],
  sets: [sampleSet(1, 1, { userId: PLAN_OWNER, recordedAtUtc: daysAgo(1), occurredAtUtc: daysAgo(1) })],
  bodyweights: [{ id: 'first', date: daysAgo(2), kg: 80 }],
};

/**
 * expect.fail throws, so a question that nothing answers fails with its own text instead of a
 * mismatch against undefined.
 */
const answerTo = (message: string, state = STATE) =>
  answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en ??
  expect.fail(`no answer: "${message}"`);

// The cache belongs to the module and outlives a test, so the last plan is taken out again.
afterAll(() => setPlanBundleCache(EMPTY_PLAN_CACHE));

// The rows share one plan: training today, rest tomorrow, training after that. \d leaves the
// number of sets to the sample, while the anchors make sure that the answer starts with the right
// day.
test.each([
  ['هشيل كام في البنش النهارده', /^Today: \d × Barbell bench press: /],
  [
    'how many push ups do i have today',
    /^There's no push-up in your next workouts\. You'll do this instead \(today\): \d × Barbell bench press: /,
  ],
  ['what weight am I on for bench today', /^Today: \d × Barbell bench press: /],
  ['الاوزان بتاعت النهارده ايه', /^Today, .+:\n\d × /],
  ['el rest day emta', /^Today is a training day: Push\. Your next rest day: tomorrow\.$/],
  ['is today chest?', /^Yes\. Today: Push, /],
  ['هل تمرين اليوم للجزء السفلي', /^No\. Today: Push, /],
  ['التمرين الجاي فيه بنش', /^Yes\. Today: Push, /],
  ['are there squats tomorrow', /^No\. Tomorrow is a rest day\. /],
  ['what am I doing tomorrow', /^Tomorrow is a rest day\. Your next workout is today: /],
  ['تمرين النهارده فيه ايه', /^Your next workout is today: .* Exercises: Barbell bench press/],
  ['فاضل كام تمرين الاسبوع ده', /^Still to come this week: today \(/],
  [
    'انا بتمرن من امتى هنا',
    /^You logged your first workout here on .*, 2 weeks ago\. Since then: 2 workouts\.$/,
  ],
  ['حرقت كام في تمرين امبارح', /^Yesterday: 60 minutes of training, which burned about 200 kcal\./],
  ['why only 4 exercises?', /^Today: \d exercises in \d+ minutes\. .* you set for the training itself/],
  ['عندي كام مجموعة بنش', /^Today: \d × Barbell bench press: /],
  ['متى اسبوع التخفيف الجاي', /^No lighter week is set right now\./],
])('answers "%s" out of the plan and the log', (question, answer) => {
  planFromToday(WORKOUT_DAY, REST_DAY, WORKOUT_DAY);
  expect(answerTo(question)).toMatch(answer);
});

// All the figures come from the suggestion built here: 50 kg now, after 60 kg × 8. The range of 10
// to 12 lies above those 8 reps, which is the reason the answer has to give.
it('tells why a load is lower than last time by the figures that the workout shows', () => {
  // Narrows the type, so that plan can be read below; a sample of another kind would stop the test
  // at once.
  if (WORKOUT_DAY.kind !== 'workout') throw new Error('no workout');
  const [bench, ...others] = WORKOUT_DAY.plan.blocks;
  if (!bench) throw new Error('no bench');
  const loadSuggestion: LoadSuggestion = {
    exerciseId: bench.exerciseId,
    loadKg: 50,
    source: 'history',
    confidence: 'high',
    loadSemantics: 'barTotal',
    label: { ar: '', en: '' },
    relatedExerciseId: null,
    repRange: [10, 12],
    targetRir: 2,
    reasons: [],
    basis: {
      referenceLoadKg: 60,
      referenceReps: 8,
      conversionFactor: null,
      discount: null,
      roundedTo: null,
      capKg: null,
    },
  };
  // The load stands both on the block and in its suggestion, and both have to say 50. The cast
  // keeps the pair of reps from widening to number[].
  const lighter = { ...bench, suggestedLoadKg: 50, repRange: [10, 12] as [number, number], loadSuggestion };
  planFromToday({ ...WORKOUT_DAY, plan: { ...WORKOUT_DAY.plan, blocks: [lighter, ...others] } });
  const why = /Barbell bench press: 50 kg.* From a set you did: 60 kg × 8\. You're doing more reps this time/;
  expect(answerTo('why is my bench only 50 kg? I did 60 last time')).toMatch(why);
  expect(answerTo('ليه البنش ٥٠ بس؟ المرة اللي فاتت كنت ٦٠')).toMatch(why);
  // This one names neither a lift nor a load, and still has to find the bench and the same reason.
  expect(answerTo('why is the weight lower than last time?')).toMatch(why);
});

it('names what brings the protein that is left of today', () => {
  // The meal must carry today's local day to count against today's protein.
  const today = NOW.slice(0, 10);
  const state = {
    ...STATE,
    targets: { ...STATE.targets, proteinG: 150, energyKcal: 2400 },
    meals: [{ ...sampleMeal(1), localDay: today }],
    nutritionPrefs: nutritionPrefs(STATE, NOW),
  };
  // The grams stay open, since they hang on what the sample meal holds.
  const left = /^You have \d+ g of protein left today\. Plenty of protein: tuna/;
  expect(answerTo('فاضلي ٧٧ جرام بروتين آكل ايه', state)).toMatch(left);
  expect(answerTo('how much protein is left, what should i eat?', state)).toMatch(left);
});

it('says of what fills a day between two workouts that it is optional', () => {
  if (WORKOUT_DAY.kind !== 'workout') throw new Error('no workout');
  // The same workout with another focus. That alone has to turn it from a training day into an
  // optional one.
  const mobility = { ...WORKOUT_DAY, plan: { ...WORKOUT_DAY.plan, focus: 'mobility' } };
  // Moves the optional day about: here it is tomorrow, further down it is today, once before a
  // workout and once before a rest day. In the last two the optional day is told first and the day
  // that was asked for after it.
  planFromToday(REST_DAY, mobility, WORKOUT_DAY);
  expect(answerTo('what am I doing tomorrow')).toMatch(/^Tomorrow is light and optional: /);
  planFromToday(mobility, WORKOUT_DAY);
  expect(answerTo('when is my next workout')).toMatch(
    /^Today is light and optional: .* Your next workout is tomorrow: /,
  );
  planFromToday(mobility, REST_DAY, WORKOUT_DAY);
  expect(answerTo('el rest day emta')).toMatch(
    /^Today is light and optional: .* Your next rest day: tomorrow\.$/,
  );
});

// An exact match, so that a "0 days ago" or a "Since then" after it would fail the test.
it('counts no days since a first workout that was today', () => {
  expect(answerTo('انا بتمرن من امتى هنا', { ...STATE, sessions: [workout(0)] })).toBe(
    'You logged your first workout here today.',
  );
});

it.each(['el rest day emta', 'فاضل كام تمرين الاسبوع ده'])(
  'says to "%s" that there is no plan yet',
  (question) => {
    // Earlier tests leave a plan in the cache, which would answer both questions.
    setPlanBundleCache(EMPTY_PLAN_CACHE);
    expect(answerTo(question)).toMatch(/^Your plan isn't on this phone yet/);
  },
);

it('tells who has no account when they train next with what the phone has', () => {
  const weekday = new Date(NOW).getUTCDay();
  // The one training day is tomorrow's weekday; the remainder takes 6 round to 0. With an empty
  // log the answer is nevertheless today, and with a workout done yesterday it is tomorrow.
  const alone = (sessions: AppState['sessions']): AppState => ({
    ...STATE,
    cloudOwnerId: null,
    sessions,
    profile: { ...STATE.profile, scheduledWeekdays: [(weekday + 1) % 7] },
  });
  const answer = (state: AppState) => answerTo('when is my next workout', state);
  expect(answer(alone([]))).toMatch(/^Your next workout is today: /);
  expect(answer(alone([workout(1)]))).toMatch(/^Your next workout is tomorrow: /);
});

it('tells who trains without an account which of their days are still to come', () => {
  // Today, in two days and in four, wrapped round the week. The default sort compares as text,
  // which is right for single digits.
  const scheduledWeekdays = [0, 2, 4].map((days) => (new Date(NOW).getUTCDay() + days) % 7).sort();
  const profile = { ...STATE.profile, scheduledWeekdays };
  const alone = { ...STATE, cloudOwnerId: null, profile };
  // Today has its title in brackets, while later days are bare names, as there is no plan for them
  // yet. They may also be absent: late in the week, the days in two and four days fall into the
  // next one.
  expect(answerTo("what's left this week?", alone)).toMatch(
    /^Still to come this week: today \([^)]+\)(?:, [^()]+)?\.$/,
  );
});
