/*
 * Checks the order of the setup's steps, the cleaning and storing of personal answers, and how the
 * setup ends. The functions are called directly on the initial state with fixed times, so weekdays
 * and durations can be worked out by hand. Several tests also watch the preview of the next
 * workout, which has to go when something it was built on changes.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { withBirthYear } from '../../person/body/birth-year';
import { bodyweightIn } from '../../person/body/body-units';
import { typedWeightKg, withBodyweight } from '../../person/body/measures';
import { finishSetup, setupSecondsBucket, weekdaysFromToday } from './finish-setup';
import { cleanFirstName, validFirstName } from './first-name';
import { backfillBirthYear } from './person-repairs';
import { withDaysPerWeek } from './schedule';
import { buildStartingLift, draftLoadKg, withoutStartingLift, withStartingLift } from './starting-lifts';
import { chapterPosition, nextStep, ONBOARDING_STEPS, previousStep } from './steps';

const WEDNESDAY = '2026-03-04T10:00:00.000Z';
const preview = { nextWorkoutPreview: { key: '', earlierPlans: [], generation: 0 } as never };

it('leads through every question and back the same way', () => {
  const newcomer = initialState();
  const lifter = { ...newcomer, profile: { ...newcomer.profile, experience: 'intermediate' as const } };
  // The step "mix" is not on the ordinary way, but it still has neighbours when opened: schedule
  // before it and place after it.
  const way = ONBOARDING_STEPS.filter((step) => step !== 'mix');
  for (const [place, step] of way.entries()) {
    const next = way[place + 1];
    if (!next) continue;
    expect(nextStep(step, lifter)).toBe(next);
    // The way back is not asked for from "ready", which lies behind the questions.
    if (next !== 'ready') expect(previousStep(next, lifter)).toBe(step);
  }
  // A newcomer goes straight from level to schedule, in both directions; a skip in just one of
  // them would show a question on the way back that was never asked.
  expect([nextStep('level', newcomer), previousStep('schedule', newcomer)]).toEqual(['schedule', 'level']);
  expect([nextStep('mix', newcomer), previousStep('mix', newcomer)]).toEqual(['place', 'schedule']);
  const gymnast = { ...lifter, profile: { ...lifter.profile, goal: 'calisthenics' as const } };
  expect([nextStep('style', gymnast), previousStep('schedule', gymnast)]).toEqual(['schedule', 'style']);
  expect(chapterPosition('mix')).toEqual({ chapter: 2, index: 0, count: 2 });
  expect(chapterPosition('ready')).toBeNull();
});

// Outer spaces are trimmed before the test, so they do no harm, but a tab inside the name does,
// because only the plain space is allowed. "--" consists of permitted characters and fails for
// want of a letter.
it.each([
  ['عبد الرحمن', true],
  ['Jean-Luc O’Neill', true],
  [' سارة ', true],
  ['   ', false],
  ['--', false],
  ['Sara2', false],
  ['Sara 🙂', false],
  ['a\tb', false],
  ['x'.repeat(31), false],
])('takes "%s" for a first name: %s', (text, isValid) => {
  expect(validFirstName(text)).toBe(isValid);
});

it('keeps a name with single spaces, cut to its length', () => {
  // Each run of whitespace, the tab included, becomes one space before the name is cut to 30
  // characters.
  expect(cleanFirstName('  Sara \t Ahmed ')).toBe('Sara Ahmed');
  expect(cleanFirstName(`${'x'.repeat(29)} yz`)).toBe(`${'x'.repeat(29)} `);
});

// Weights from 30 to 350 kg are accepted and rounded to 0.01, so 70.154 becomes 70.15. Next to an
// earlier 80, a difference of 0.04 is not logged, but 0.05 is.
it.each([
  [29.9, undefined, []],
  [350.1, undefined, []],
  [Number.NaN, undefined, []],
  [350, undefined, [350]],
  [80.04, undefined, [80.04]],
  [80.04, 80, [80]],
  [80.05, 80, [80, 80.05]],
  [79.96, 80, [80]],
  [70.154, 80, [80, 70.15]],
])('records %d kg after %s kg', (kg, before, logged) => {
  const entry = { id: crypto.randomUUID(), date: '2026-01-01T00:00:00.000Z', kg: before ?? 0 };
  const state = { ...initialState(), ...preview, bodyweights: before ? [entry] : [] };
  const next = withBodyweight(state, kg, WEDNESDAY, crypto.randomUUID());
  expect(next.bodyweights.map((weight) => weight.kg)).toEqual(logged);
  const isNew = logged.length > state.bodyweights.length;
  // Where nothing is logged, the same state comes back and the preview stays; a new weight
  // discards it.
  expect(next === state).toBe(!isNew);
  expect('nextWorkoutPreview' in next).toBe(!isNew);
});

it('shows the pounds that were typed', () => {
  // Kilograms are kept to 0.01, so 99.9 lb are stored as 45.31 kg. That is 99.89 lb, which is
  // shown as 99.9 again.
  const shown = ['210', '150.5', '99.9'].map((typed) => {
    const kg = typedWeightKg(typed, 'lb') ?? 0;
    const { bodyweights } = withBodyweight(initialState(), kg, WEDNESDAY, crypto.randomUUID());
    return bodyweightIn(bodyweights[0]?.kg ?? 0, 'lb');
  });
  expect(shown).toEqual([210, 150.5, 99.9]);
});

it('keeps one starting lift for each movement', () => {
  const entry = {
    slot: 'bench',
    exerciseId: 'barbell_bench',
    value: 100,
    unit: 'lb',
    reps: 7.6,
    rir: 1,
  } as const;
  const facts = { equipmentProfileId: 'gym', source: 'onboarding_self_report', nowUtc: WEDNESDAY } as const;
  const lift = buildStartingLift({ ...entry, recency: '2w' }, { ...facts, id: 'first' });
  // 100 lb are 45.359 kg, stored as 45.36, and 7.6 repetitions are rounded to 8.
  expect(lift).toMatchObject({
    loadKg: 45.36,
    entered: { value: 100, unit: 'lb' },
    reps: 8,
    confidence: 'medium',
  });
  expect(lift).not.toHaveProperty('unusualConfirmedAtUtc');
  expect(draftLoadKg({ value: 60, unit: 'kg' })).toBe(60);

  const newcomer = { ...initialState(), unit: 'kg' as const };
  // Both lifts are for the bench, so the second replaces the first. Its pounds also become the
  // unit for weights, while lengths stay metric.
  const twice = withStartingLift(withStartingLift(newcomer, lift), { ...lift, id: 'second' });
  expect(twice).toMatchObject({ unit: 'lb', lengthUnit: 'metric' });
  expect(twice.profile.startingLifts?.map(({ id }) => id)).toEqual(['second']);
  // Removing the last lift removes the key too, so no empty list stays behind.
  expect(withoutStartingLift(twice, 'bench').profile).not.toHaveProperty('startingLifts');
  expect(withoutStartingLift({ ...twice, ...preview }, 'squat')).not.toHaveProperty('nextWorkoutPreview');
});

it('forgets an age for good, but leaves it to nutrition', () => {
  const nutritionBody = { birthYear: 1990 } as never;
  const known = withBirthYear({ ...initialState(), nutritionBody }, 1988);
  expect([known.profile.birthYear, known.nutritionBody?.birthYear]).toEqual([1988, 1988]);
  // 1915 does not reach the nutrition data, which keeps the 1988 it had.
  expect(withBirthYear(known, 1915).nutritionBody?.birthYear).toBe(1988);
  const cleared = withBirthYear(known);
  expect(cleared.profile).not.toHaveProperty('birthYear');
  // The repair must hand back the same state, or a year that the user has cleared would return to
  // the profile.
  expect(backfillBirthYear(cleared)).toBe(cleared);
  expect(withBirthYear(cleared, 1988)).not.toHaveProperty('trainingAgeCleared');
});

it('spreads the week from today', () => {
  // The spread for three days is [0, 2, 4]. Wednesday is 3, which makes 3, 5 and 7, and 7 wraps
  // round to 0.
  expect(weekdaysFromToday(3, 'Africa/Cairo', WEDNESDAY)).toEqual([0, 3, 5]);
  // Friday 23:00 UTC is already Saturday in Cairo, so the week starts from 6. The unknown timezone
  // below stays on Friday, 5, and an unreadable time counts as Sunday, 0.
  expect(weekdaysFromToday(4, 'Africa/Cairo', '2026-03-06T23:00:00.000Z')).toEqual([1, 3, 5, 6]);
  expect(weekdaysFromToday(4, 'No/Where', '2026-03-06T23:00:00.000Z')).toEqual([0, 2, 4, 5]);
  expect(weekdaysFromToday(2, 'Africa/Cairo', 'no time')).toEqual([0, 3]);
});

it('keeps as many weekdays as days, also where the setup is left right after a change', () => {
  const done = finishSetup(initialState(), { weekdaysPicked: false, pain: false, nowUtc: WEDNESDAY });
  const daysOf = ({ profile }: typeof done) => profile.scheduledWeekdays.length;
  // After the setup nothing else would bring the list into line with the new number, so
  // withDaysPerWeek has to do it itself.
  expect([daysOf(withDaysPerWeek(done, 5, WEDNESDAY)), daysOf(withDaysPerWeek(done, 2, WEDNESDAY))]).toEqual([
    5, 2,
  ]);
  // The weekdays of a setup that goes on come with its end.
  const { scheduledWeekdays } = initialState().profile;
  expect(withDaysPerWeek(initialState(), 5, WEDNESDAY).profile.scheduledWeekdays).toEqual(scheduledWeekdays);
});

it('ends the setup with the weekdays that were picked, if they are as many as wanted', () => {
  const end = { weekdaysPicked: true, pain: false, nowUtc: WEDNESDAY };
  const state = initialState();
  // Starts with a request for rest and adult set to false, so that both are seen to be overwritten
  // at the end.
  const picked = (daysPerWeek: number) =>
    finishSetup(
      {
        ...state,
        feedback: { ...state.feedback, restRequested: true },
        profile: { ...state.profile, adult: false, daysPerWeek, scheduledWeekdays: [1, 3, 5] },
      },
      end,
    );
  expect(picked(3)).toMatchObject({
    onboardingDone: true,
    onboardingStep: 'ready',
    feedback: { restRequested: false },
    profile: { adult: true, scheduledWeekdays: [1, 3, 5] },
    tourProgress: { setupDoneAtUtc: WEDNESDAY },
  });
  // Three picked weekdays do not fill four days, so the whole pick gives way to a spread from
  // today: [0, 2, 4, 6] plus 3 is 3, 5, 0 and 2.
  expect(picked(4).profile.scheduledWeekdays).toEqual([0, 2, 3, 5]);
  // Ending the setup a second time keeps the first completion time.
  const again = finishSetup(picked(3), { ...end, nowUtc: '2026-05-01T10:00:00.000Z' });
  expect(again.tourProgress?.setupDoneAtUtc).toBe(WEDNESDAY);
});

// Each upper bound belongs to the next bucket, so exactly 60 seconds are "60-119".
it.each([
  [0, '<60'],
  [59.9, '<60'],
  [60, '60-119'],
  [120, '120-179'],
  [180, '180-299'],
  [300, '300+'],
  [-1, 'unknown'],
])('counts a setup of %d seconds as %s', (seconds, bucket) => {
  const end = new Date(Date.parse(WEDNESDAY) + seconds * 1000).toISOString();
  expect(setupSecondsBucket(WEDNESDAY, end)).toBe(bucket);
  // A missing start makes the duration NaN, which is caught together with negative ones.
  expect(setupSecondsBucket(undefined, end)).toBe('unknown');
});
