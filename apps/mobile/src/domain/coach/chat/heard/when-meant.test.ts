/*
 * Checks that a wish takes hold on the day or for the time its message names, and not on the next
 * workout by mistake. Messages go through the whole phone answer with a fixed Wednesday as now, so
 * spans of days come out the same on every run.
 */
import { expect, it } from 'vitest';
import { initialState } from '../../../../state/initial-state';
import { answerOnPhone } from '../answer';

const FRESH = initialState();
/** A Wednesday. */
const NOW = '2026-06-10T08:00:00.000Z';
const STATE = {
  ...FRESH,
  cloudOwnerId: FRESH.id,
  profile: { ...FRESH.profile, durationMinutes: 55, daysPerWeek: 4, scheduledWeekdays: [1, 3, 4, 6] },
};
const answerTo = (message: string) => answerOnPhone(STATE, { message, now: NOW, forCloud: false });

// The count of days includes today: 1 ends with today and 2 with tomorrow. From this Wednesday, 5
// reaches the end of Sunday, and next week adds 7 to make 12.
it.each([
  ['travelling next week, no gym', { place: '/equipment', hints: null }],
  ['معايا دمبل بس بكرة', { place: null, hints: null }],
  ['I only have dumbbells this week', { place: '/generate?preset=dumbbells' }],
  // Today's workout stays as it is.
  ['no legs on weekends', { hints: null, proposal: null }],
  ['الجيم زحمة كل خميس', { hints: null, actions: null }],
  ['more chest tomorrow', { hints: null, proposal: null }],
  ['from Sunday no workouts', { hints: null }],
  ['can you make tomorrow harder', { hints: null, proposal: null }],
  // What holds at once lasts until the day that is meant is over.
  ['give me 4 exercises tomorrow', { endsInDays: 2 }],
  ['من غير تسخين الأسبوع الجاي', { endsInDays: 12 }],
  [
    'too many exercises today, give me 4',
    { proposal: { patch: { trainingFormula: { maxExercisesPerSession: 4 } } }, endsInDays: 1 },
  ],
  ['exams next week, i want shorter workouts', { endsInDays: 12 }],
  ['my kids are home this week, keep workouts to 20 min', { endsInDays: 5 }],
  ["I'm off work this week, I can train 5 days", { proposal: null, actions: null }],
])('%j holds when it is meant to', (message, review) => {
  // Only the listed fields are compared. A null in a row demands that nothing is proposed there,
  // while the rest of the review stays open.
  expect(answerTo(message)?.review).toMatchObject(review);
});

it('promises no change where there is none to agree to', () => {
  expect(answerTo('can you make tomorrow harder')?.reply.en).toMatch(/on the day itself/);
});

it('changes one of two workouts, and says so', () => {
  const { review, reply } = answerTo('only 20 minutes today and tomorrow') ?? {};
  expect(review?.hints).toMatchObject({ durationMinutes: 20, tomorrow: false });
  expect(reply?.en).toContain('tell me on that day');
});

// Without a time in the message the result depends on the present length: 55 becomes 30, 30
// becomes 20, and 15 gets no shorter. A time that is named wins, so 55 with "20 min" gives 20.
it.each([
  // Who names no time wants less than there is now.
  ['ينفع نقصّر تمرين النهارده؟', 55, 30],
  ['ينفع نقصّر تمرين النهارده؟', 30, 20],
  ['ينفع نقصّر تمرين النهارده؟', 15, undefined],
  ['معايا ٢٠ دقيقة بس النهارده، ينفع نقصّر التمرين؟', 30, 20],
  ['got 20 min today, can you make it shorter?', 55, 20],
])('%j makes a workout of %i minutes as short as is meant', (message, durationMinutes, minutes) => {
  const state = { ...STATE, profile: { ...STATE.profile, durationMinutes } };
  const answer = answerOnPhone(state, { message, now: NOW, forCloud: false });
  expect(answer?.review.hints?.durationMinutes).toBe(minutes);
});
