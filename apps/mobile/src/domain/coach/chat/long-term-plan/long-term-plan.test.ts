/*
 * Sends typed messages through `foldMessage` and `interpretLongTermPlan`, as one reading, with a
 * fixed clock and profile. Tables of messages pin down which ones ask for a plan and how it is cut
 * into blocks. The rest checks the proposal against the engine's own validation, and then the
 * timeline, the goal, the focus and the lift estimate. Most expected dates and weeks can be worked
 * out from `NOW` and `PROFILE`, so changing either one changes them too.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { createDefaultProfile, validatePreferencePatch } from '@velmo/training-engine';
import { benchSet } from '@velmo/training-engine/testing/sample-sets';
import { describe, expect, it, test } from 'vitest';
import { foldMessage } from '../fold-message';
import { interpretLongTermPlan, type LongTermPlanContext } from './long-term-plan';

const NOW = '2026-06-01T10:00:00.000Z';
/**
 * The experience sets the weekly gain behind the estimates of weeks. The goal "general" lets a
 * message that names strength or hypertrophy count as a change.
 */
const PROFILE: TrainingProfile = { ...createDefaultProfile(), experience: 'intermediate', goal: 'general' };

/**
 * `context` is spread last, so a test may replace `now` as well.
 */
const read = (typed: string, context: Partial<LongTermPlanContext> = {}, profile = PROFILE) =>
  interpretLongTermPlan(foldMessage(typed), profile, { now: NOW, ...context });

// Without a length the plan gets 12 weeks, and "6 month program" ends there too. "3 days a week"
// must not be taken for a length. Weeks that don't divide evenly keep a remainder: 7 is 6 + 1, and
// 11 is 5 + 5 + 1.
test.each([
  ['long term plan', 12, 4],
  ['make me a 12 week plan', 12, 4],
  ['plan for a month', 4, 4],
  ['8-week strength program', 8, 4],
  ['plan out my next six weeks', 6, 6],
  ['a program for 7 weeks, 3 days a week', 7, 6],
  ['6 month program', 12, 4],
  ['اعملي خطة ١١ أسبوع', 11, 5],
  ['عايز برنامج لمدة شهرين', 8, 4],
  ['أريد خطة طويلة المدى', 12, 4],
  ['i want to bench 100 kg in 3 months', 12, 4],
  ['عايز أوصل ١٠٠ كيلو بنش في ٩ أسابيع', 9, 3],
])('"%s" asks for %s weeks in blocks of %s', (typed, weeks, blockWeeks) => {
  expect(read(typed)).toMatchObject({
    weeks,
    blockWeeks,
    proposal: { patch: { trainingFormula: { periodization: 'rirWave', mesocycleWeeks: blockWeeks } } },
  });
});

// Near misses: too short, no time span, a lift in the past, a plan for meals, a plan that is
// already running, a frequency instead of a length, and a refusal.
test.each([
  'plan for the next 2 weeks',
  'bench 100 kg',
  'I benched 100 kg 5 weeks ago',
  'i want to lose 10 kg in 12 weeks with squats',
  'meal plan for 4 weeks',
  'خطة أكل لمدة شهر',
  'البرنامج ده بقاله شهر ومش نافع',
  'برنامجي بقاله ٨ أسابيع زي ما هو',
  'برنامج ٣ أيام في الأسبوع',
  "I don't want a long term plan",
  'i did 8 weeks of this program',
])('"%s" asks for none', (typed) => {
  expect(read(typed)).toBeNull();
});

// "strength" and "focus on back" put a goal and an adjustment into the patch, so the validation
// sees every part that a plan can propose.
it.each([4, 5, 6, 7, 8, 9, 10, 11, 12])('proposes what the profile takes for %s weeks', (weeks) => {
  const proposal = read(`${weeks} week strength plan, focus on back`)?.proposal;
  expect(validatePreferencePatch({ proposal, profile: PROFILE, now: NOW })).toMatchObject({ ok: true });
});

// Seven weeks leave a block of a single week, which has its own wording. The review falls 49 days
// after June 1, on July 20.
it('tells block by block what comes, and when to look back', () => {
  const plan = read('7 week plan');
  expect(plan?.timeline.map(({ en }) => en)).toEqual([
    'Block 1 (weeks 1–6): a little harder each week; week 6 is lighter, so that you recover.',
    'Week 7: a lighter week, to recover.',
    "On July 20 we'll look at your log and decide whether to keep going or change the plan.",
  ]);
  expect(plan?.timeline.at(-1)?.ar).toBe('مراجعة يوم ٢٠ يوليو: نكمّل أو نغيّر حسب سجلك.');
  expect(plan?.explanation.ar).toMatch(/^خطة ٧ أسابيع: كل مرحلة ٦ أسابيع\./);
});

it('says so when the wish reaches farther than a plan', () => {
  const farther = 'We plan 12 weeks at a time, then check how it went.';
  expect(read('6 month program')?.explanation.en).toContain(farther);
  expect(read('خطة طويلة لسنة')?.explanation.en).toContain(farther);
  // Three months are exactly the 12 weeks that a plan can hold, so nothing is cut off.
  expect(read('3 months plan')?.explanation.en).not.toContain(farther);
});

describe('the goal', () => {
  const goalOf = (typed: string, profile = PROFILE) => read(typed, {}, profile)?.proposal.patch.goal;

  it('changes when another one is named', () => {
    expect(goalOf('عايز خطة ٣ شهور للتضخيم')).toBe('hypertrophy');
    expect(read('8 week strength program')?.explanation.en).toContain('A plan of 8 weeks for strength, in');
    expect(goalOf('8 week strength program', { ...PROFILE, goal: 'strength' })).toBeUndefined();
    expect(goalOf("long term plan, I don't want to get bigger")).toBeUndefined();
  });

  it('stays where it is a way to train', () => {
    expect(goalOf('8 week strength program', { ...PROFILE, goal: 'calisthenics' })).toBeUndefined();
  });

  it('gives way to the muscles that are named', () => {
    // "bigger" alone would mean hypertrophy, but with arms named it becomes a focus. The focus
    // ends 56 days after `NOW`, together with the plan.
    const plan = read('8 week plan for bigger arms, no legs');
    expect(plan?.proposal.patch.goal).toBeUndefined();
    expect(plan?.proposal.patch.programAdjustments?.add).toMatchObject([
      { kind: 'focusMuscle', muscles: ['biceps', 'triceps'], endsAtUtc: '2026-07-27T10:00:00.000Z' },
    ]);
    // The focus line stands right before the review, which is last.
    expect(plan?.timeline.at(-2)?.ar).toBe(
      'في الخطة كلها: مجموعات أكتر على الباي، التراي، والباقي زي ما هو.',
    );
  });
});

describe('a load to reach', () => {
  test.each([
    ['i want to bench 100 kg in 12 weeks', {}, 'barbell_bench', 100],
    ['i want to bench 225 in 12 weeks', { unit: 'lb' as const }, 'barbell_bench', 102.06],
    ['get my squat from 100 kg to 315 lb in 3 months', {}, 'barbell_squat', 142.88],
    ['i weigh 80 kg and want to deadlift 180 kg in 10 weeks', {}, 'barbell_deadlift', 180],
    ['squat 140 kg and bench 100 kg in 12 weeks', {}, 'barbell_squat', 140],
  ])('"%s"', (typed, context, exerciseId, loadKg) => {
    expect(read(typed, context)?.liftGoal).toEqual({ exerciseId, loadKg, reps: 1 });
  });

  it('is told how long it takes by what was logged', () => {
    const typed = 'i want to bench 100 kg in 12 weeks';
    const told = (loadKg: number, daysAgo = 10) => {
      // One rep with none in reserve makes the estimated max equal to the load, which keeps the
      // expected weeks easy to work out.
      const events = [benchSet(NOW, daysAgo, { loadKg, reps: 1, rir: 0 })];
      return read(typed, { events })?.explanation;
    };
    expect(told(80)?.en).toContain('right now you can lift about 80 kg once');
    expect(told(80)?.en).toContain('your goal takes about 45 weeks, longer than this plan (12 weeks)');
    expect(told(80)?.ar).toContain('هياخد حوالي ٤٥ أسبوع، والخطة ١٢ أسبوع');
    // ln(100 / 96) / ln(1.005) is about 8.2, rounded up to 9.
    expect(told(96)?.en).toContain('takes about 9 weeks, so it fits this plan');
    expect(told(100)?.en).toContain('Try a higher one');
    // One day past the window of 120 days, the set no longer counts and the goal is told as not
    // logged.
    expect(told(80, 121)?.en).toContain('Log that exercise a few times');
  });
});
