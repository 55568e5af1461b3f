/*
 * Follows check-in answers over hours and days: how long each one counts, which days become days
 * off, and how poor nights add up. States are built by telling answers in order of time, then read
 * at later moments. Two measures of time meet here, the 24 hours an answer lasts and the user's
 * calendar day in Cairo, and many cases sit where they differ.
 */
import { expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import {
  type CheckInAnswer,
  chosenAnswers,
  feedbackInForce,
  freshFeedback,
  isDayOff,
  isRestAsked,
  isRestWished,
  withAnswer,
  withDaysOff,
  withRestForPain,
} from './check-in';

/**
 * 08:00 in Cairo, two hours ahead of UTC, so the user's Tuesday begins 16 hours later and
 * Wednesday after 40.
 */
const MONDAY = '2026-03-02T06:00:00.000Z';
const after = (hours: number) => new Date(Date.parse(MONDAY) + hours * 3_600_000).toISOString();
const fresh: AppState = { ...initialState(), timezone: 'Africa/Cairo' };
/**
 * Each answer builds on the state that the one before left, so the hours have to be given in
 * rising order.
 */
const answered = (answers: readonly (readonly [number, CheckInAnswer])[], state = fresh) =>
  answers.reduce((told, [hours, answer]) => withAnswer(told, answer, after(hours)), state);

it("ends last week's complaints with today's first answer, whatever it is, but nothing said of pain", () => {
  const old: AppState['feedback'] = {
    soreness: { quadriceps: 3 },
    energy: 'low',
    restRequested: true,
    cycleSymptoms: 'strong',
    sleep: 'poor',
    poorSleepNights: 3,
    painMuscles: ['chest'],
  };
  const state = { ...fresh, feedback: old, feedbackReportedAtUtc: after(-500) };
  expect(chosenAnswers(state, MONDAY)).toEqual({ soreness: {} });
  const { feedback } = answered([[0, { energy: 'high' }]], state);
  // The stale sleep, its count of nights and the cycle symptoms are gone altogether, while
  // soreness and the wish for rest go back to their empty values.
  expect(feedback).toEqual({
    soreness: {},
    energy: 'high',
    restRequested: false,
    painMuscles: ['chest'],
    answeredAtUtc: { energy: MONDAY },
  });
  // Three hours old instead of 500, the earlier answers still stand, and only the energy is
  // replaced.
  const recent = answered([[0, { energy: 'high' }]], { ...state, feedbackReportedAtUtc: after(-3) });
  expect(recent.feedback).toMatchObject({ ...old, energy: 'high' });
});

it('lets each answer count for a day, also when others follow every morning', () => {
  const state = answered([
    [0, { soreness: { quadriceps: 3 }, restRequested: true }],
    [23, { energy: 'high' }],
  ]);
  const told = { soreness: { quadriceps: 3 }, restRequested: true, energy: 'high' };
  expect(freshFeedback(state, after(23.5))).toMatchObject(told);
  for (const read of [freshFeedback, feedbackInForce]) {
    // Soreness was told 25 hours ago and has run out; energy was told two hours ago and hasn't. A
    // later answer doesn't prolong an earlier one.
    expect(read(state, after(25))).toMatchObject({ soreness: {}, restRequested: false, energy: 'high' });
  }
  expect(answered([[46, { energy: 'low' }]], state).feedback.soreness).toEqual({});
});

// Asked at 10:00, the rest is over by 07:00 the next morning, though 24 hours haven't passed.
// Asked at 23:00, it covers all of Tuesday and ends at midnight, hour 40.
it.each([
  ['in the morning', 2, { 23: false, 30: false }],
  ['late in the evening', 15, { 23: true, 38: true, 40: false }],
])('gives the day off that was asked for %s, and misses no workout on it', (_when, asked, rests) => {
  const state = answered([[asked, { restRequested: true }]]);
  for (const [hours, isOff] of Object.entries(rests)) {
    const now = after(Number(hours));
    expect(isRestAsked(state, now) || isDayOff(state, now)).toBe(isOff);
    // The check-in shows the wish only while it is still asked, not for a day off that merely
    // follows from it.
    expect(chosenAnswers(state, now).restRequested ?? false).toBe(isRestAsked(state, now));
  }
  expect(isRestAsked(state, after(asked + 1))).toBe(true);
  // Taken back half an hour later, the wish leaves no rest day behind in the profile.
  expect(answered([[asked + 0.5, { restRequested: false }]], state).profile.restDays).toEqual([]);
});

it('rests for two days when something hurt', () => {
  const hurt = withRestForPain(fresh, after(10));
  // Hurt on Monday at 18:00, they rest through Tuesday, still at 21:00, and are free again on
  // Wednesday at 08:00.
  const rests = [11, 24, 37, 48].map(
    (hours) => isRestAsked(hurt, after(hours)) || isDayOff(hurt, after(hours)),
  );
  expect(rests).toEqual([true, true, true, false]);
});

it('asks anew each day how it feels, and shows what still changes the workouts', () => {
  const lastEvening = answered([
    [13, { energy: 'low', sleep: 'poor', cycleSymptoms: 'mild' }],
    [14, { restRequested: true, soreness: { chest: 2 } }],
  ]);
  const all = { energy: 'low', sleep: 'poor', cycleSymptoms: 'mild', restRequested: true };
  expect(chosenAnswers(lastEvening, after(15))).toEqual({ ...all, soreness: { chest: 2 } });
  // Tuesday, 08:00: energy, sleep and symptoms are open again although only 11 hours old, but rest
  // and soreness still shape the workouts.
  expect(chosenAnswers(lastEvening, after(24))).toEqual({ restRequested: true, soreness: { chest: 2 } });
  expect(chosenAnswers(lastEvening, after(39))).toEqual({ soreness: {} });
  expect(chosenAnswers(fresh, MONDAY)).toEqual({ soreness: {} });
});

it('rests on each day that was asked off, also while the answer of the first one still counts', () => {
  const ill = withDaysOff(fresh, ['2026-03-02', '2026-03-03'], after(2));
  expect([24, 30, 48].map((hours) => isDayOff(ill, after(hours)))).toEqual([true, true, false]);
  // "Not tonight, tomorrow", late in the evening.
  const tonight = withDaysOff(fresh, ['2026-03-02'], after(15));
  // Only Monday was named, so the wish ends with that evening, unlike a plain request for rest
  // made at the same hour.
  expect([15.5, 24, 30].map((hours) => isRestWished(tonight, after(hours)))).toEqual([true, false, false]);
  // Feeling well again also clears the day off that was still planned for Tuesday.
  const well = withAnswer(ill, { restRequested: false }, after(24));
  expect(isDayOff(well, after(25))).toBe(false);
  // Whoever only says so on the day itself gets another plan by it.
  expect(isDayOff(withAnswer(fresh, { restRequested: true }, MONDAY), after(1))).toBe(false);
});

const NIGHTS = { poor: { sleep: 'poor' }, good: { sleep: 'good' }, energy: { energy: 'low' } } as const;

// A night counts once per calendar day, however often it is told. Hour 40 is already Wednesday, so
// Tuesday's night is missing and the count starts again at 1. A good answer put right the same
// morning doesn't break the row, and the count stops at 30.
it.each([
  ['the first one', 'poor 0', 1],
  ['the morning after, asked for energy first', 'poor 0, energy 24, poor 24.1', 2],
  ['told twice in a day', 'poor 0, poor 24, poor 26', 2],
  ['a slip of the finger between', 'poor 0, poor 24, good 24.1, poor 24.2', 2],
  ['a night left out', 'poor 0, poor 40', 1],
  ['a night left out, with other answers between', 'poor 0, energy 20, poor 40', 1],
  ['after a good one', 'poor 0, good 24, poor 48', 1],
  ['ended by a good one', 'poor 0, poor 24, good 48', 0],
  ['a month of them', Array.from({ length: 35 }, (_, day) => `poor ${day * 24}`).join(', '), 30],
])('counts poor nights in a row: %s', (_name, answers, nights) => {
  // Turns 'poor 24.1' into the hour 24.1 and the answer that NIGHTS holds for 'poor'.
  const told = answers.split(', ').map((answer) => {
    const [what = '', hours] = answer.split(' ');
    return [Number(hours), NIGHTS[what as keyof typeof NIGHTS]] as const;
  });
  expect(answered(told).feedback.poorSleepNights).toBe(nights);
});
