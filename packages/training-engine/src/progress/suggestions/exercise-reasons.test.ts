/*
 * Checks three separate things: the lines that explain why an exercise is in a plan, what a quick
 * answer after an exercise leads to, and which lifts count as trained most. Blocks, sets and the
 * profile come from shared builders, so a case names just what differs. The explanations are
 * compared by their English text, so rewording such a line in the sources means changing it here
 * too.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { testBlock } from '../../testing/sample-sessions.testing';
import { benchSet } from '../../testing/sample-sets.testing';
import { mainLiftsFromHistory } from '../strength/most-trained-lifts';
import { explainExerciseInclusion } from './exercise-reasons';
import { exerciseFeedbackEffect } from './feedback-effect';

const NOW = '2026-03-08T12:00:00.000Z';
const profile = createDefaultProfile();
/**
 * The block's type is read off the function's own parameter, so the source needn't export it.
 * `more` overrides fields of the default profile.
 */
const linesFor = (block: Parameters<typeof explainExerciseInclusion>[0]['block'], more = {}) =>
  explainExerciseInclusion({ block, profile: { ...profile, ...more } }).map(({ en }) => en);

it('tells why an exercise is in the plan, each reason once', () => {
  const chosen = { lockedExerciseIds: ['barbell_bench'], favoriteExerciseIds: ['barbell_bench'] };
  // The repeated code must give one line, and `SLOT_PRIMARY` none, as it has no text in the table.
  const reasons = ['HOLD_PROGRESSION', 'SLOT_PRIMARY', 'HOLD_PROGRESSION'].map((code) => ({ code }));
  const block = {
    ...testBlock('barbell_bench', { reasons }),
    loadSuggestion: { source: 'history' as const },
  };
  // The order counts too: lock, place in the plan, muscles, favourite, source of the load, then
  // the plan's reasons.
  expect(linesFor(block, chosen)).toEqual([
    'You locked this exercise, so it stays in your plan.',
    'A main exercise: it stays for months, at times in turn with one like it, so that you can see your progress.',
    expect.stringMatching(/^Trains: .*Chest/),
    'One of your favourites.',
    'The weight comes from the last time you did this exercise.',
    'The weight stays the same until you can do all the reps.',
  ]);
  // At home without a rack this is the squat for months.
  expect(linesFor(testBlock('wger_43'))[0]).toMatch(/^A main exercise/);
  expect(linesFor(testBlock('db_lateral_raise'))[0]).toBe(
    'An extra exercise that changes every few weeks, for variety.',
  );
  expect(linesFor(testBlock('barbell_bench', { role: 'warmup' }))).toEqual([]);
  expect(linesFor(testBlock('no_such_exercise'))).toEqual([]);
});

// `toString` stands for an unknown rating that is also a name inherited by plain objects; it must
// end in the default effect.
it.each([
  ['tooHard', { effortLabel: 'hard', offerSwap: 'tooHard', preference: null }],
  ['boring', { effortLabel: null, offerSwap: 'bored', preference: 'rotateSooner' }],
  ['justRight', { effortLabel: 'moderate', offerSwap: null, preference: null }],
  ['toString', { effortLabel: 'moderate', message: { ar: 'تمام.', en: 'Great.' } }],
])('takes the answer %s for what it means', (rating, effect) => {
  expect(exerciseFeedbackEffect(rating)).toMatchObject(effect);
});

it('names the lifts that are trained most', () => {
  const sets = (exerciseId: string, count: number, fields: Partial<SetEvent> = {}) =>
    Array.from({ length: count }, () => benchSet(NOW, 1, { exerciseId, ...fields }));
  // Row and curl tie at two sets, and the row is expected first though the curl was logged
  // earlier. The five warm-up sets on the leg press don't count.
  const events = [
    ...sets('db_curl', 2),
    ...sets('barbell_squat', 3),
    ...sets('barbell_row', 2),
    ...sets('pushup', 5),
    ...sets('leg_press', 5, { kind: 'warmup' }),
    benchSet(NOW, 43),
  ];
  expect(mainLiftsFromHistory(events, NOW)).toEqual(['barbell_squat', 'barbell_row', 'db_curl']);
  expect(mainLiftsFromHistory(events, NOW, 1)).toEqual(['barbell_squat']);
});
