/*
 * Checks the sentences that explain a workout, a day of rest and a care session, against one fixed
 * Tuesday. The helpers build a state with at most one finished session, so its title and its
 * distance from that Tuesday decide which branch answers. Only the English text is compared.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { withAnswer } from '../person/health/check-in';
import { testBlock, testPlan } from '../workout/sample-workout.testing';
import { aimsOfCare, whyRestToday, whyThisWorkout } from './why-today';

/**
 * Each plan has the same single block, so only the title can tell two of them apart.
 */
const named = (en: string) => ({ ...testPlan([testBlock('barbell_bench')]), title: { ar: en, en } });
const TUESDAY = '2026-03-03T15:00:00.000Z';

/**
 * Without a title there is no session at all, which leads to the text for a first workout. The
 * default start is a Sunday, two days before TUESDAY.
 */
function trained(title?: string, startedAt = '2026-03-01T15:00:00.000Z') {
  const state = initialState();
  const profile = { ...state.profile, scheduledWeekdays: [2, 5, 0] };
  const done = { ...sampleSession(1), startedAt, finishedAt: startedAt, status: 'completed' as const };
  return { ...state, profile, sessions: title ? [{ ...done, plan: named(title) }] : [] };
}

// Reasons are given for 1 to 6 days since the last workout. The same title after 1 day gives none,
// nor does any title after 11 days.
it.each([
  ['the first one', trained(), 'You train 3 days a week, and you start today.'],
  [
    'another part of the body',
    trained('Legs'),
    "On Sunday you did “Legs”, so today it's time for “Upper body”.",
  ],
  [
    'the same again',
    trained('Upper body'),
    "Your muscles have rested since Sunday, so it's time for “Upper body” again.",
  ],
  ['the same as yesterday', trained('Upper body', '2026-03-02T15:00:00.000Z'), undefined],
  ['one after a long break', trained('Legs', '2026-02-20T15:00:00.000Z'), undefined],
])('tells by the last days why a workout is due: %s', (_, state, told) => {
  expect(whyThisWorkout(state, named('Upper body'), TUESDAY)?.en).toBe(told);
});

it('tells of no rest that a sore muscle has not had', () => {
  const state = trained('Upper body');
  const told = (level: 0 | 2) =>
    whyThisWorkout(withAnswer(state, { soreness: { chest: level } }, TUESDAY), named('Upper body'), TUESDAY)
      ?.en;
  // The end of the pattern demands that chest is the only muscle named, in lower case.
  expect(told(2)).toMatch(/on Sunday.*still recovering.*: chest\.$/);
  expect(told(0)).toContain('have rested');
});

it('gives no turn to a half of the body after a workout for all of it', () => {
  const told = (startedAt: string) => {
    const state = trained('Full body', startedAt);
    const plan = { ...named('Full body'), focus: 'full_body' };
    // The stored plan is replaced as a whole, so that the session has the focus as well as the
    // title.
    const sessions = state.sessions.map((session) => ({ ...session, plan }));
    return whyThisWorkout({ ...state, sessions }, { ...named('Lower body'), focus: 'lower' }, TUESDAY)?.en;
  };
  expect(told('2026-03-02T15:00:00.000Z')).toContain('Today is only “Lower body”');
  // Two days later the titles still differ, but the check for halves comes first and returns
  // nothing.
  expect(told('2026-03-01T15:00:00.000Z')).toBeUndefined();
});

it('tells on a day of rest when the next workout is', () => {
  // Tuesday is a training day itself, so the search must start on Wednesday to reach Friday.
  expect(whyRestToday(trained('Legs'), TUESDAY)?.en).toContain('on Friday');
});

it.each([
  [1, /^You train your thigh/],
  [3, /^the exercises for it that suit you/],
])('tells what a care session does for a knee beside %s other drills', (others, told) => {
  const reasons = [{ code: 'CARE_DRILL', args: { area: 'knee', stage: 1 } }];
  // One care block of 2 is half, which is enough for the program's own goal; 1 of 4 is not, as 2 *
  // 1 < 4.
  const blocks = [{ ...testBlock('quad_set'), reasons }, ...Array(others).fill(testBlock('arm_circles'))];
  expect(aimsOfCare({ ...testPlan(blocks), focus: 'care' })[0]?.goal.en).toMatch(told);
});
