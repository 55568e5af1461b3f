/*
 * Checks how notes on workouts and on exercise set-up are cleaned, stored and shown. Comparisons
 * with toBe matter here: a note that comes out unchanged must give back the very same state
 * object, not an equal copy.
 */
import { expect, test } from 'vitest';
import { initialState } from '../../state/initial-state';
import { sampleSession } from '../../state/samples';
import { cleanSessionNote, setupNoteLine, withExerciseNote, withSessionNote } from './notes';

test('a workout keeps its note without the blanks around it', () => {
  const session = sampleSession(1);
  const state = { ...initialState(), sessions: [sampleSession(0), session] };
  const noted = withSessionNote(state, session.id, '  Slept badly. \t\r\nBusy gym.  \r\n\r\n');
  expect(noted.sessions.map(({ note }) => note)).toEqual(['', 'Slept badly.\nBusy gym.']);
  expect(noted.sessions[0]).toBe(state.sessions[0]);
  // A lone carriage return becomes a line break, so this text equals the stored note.
  expect(withSessionNote(noted, session.id, 'Slept badly.\rBusy gym.')).toBe(noted);
  expect(withSessionNote(noted, session.id, ' \n ').sessions[1]?.note).toBe('');
  expect(withSessionNote(state, session.id, ' \n ')).toBe(state);
  expect(withSessionNote(state, 'another', 'Busy gym.')).toBe(state);
});

test('a long note is cut, but not through an emoji', () => {
  // Trimming comes before the cut, so a blank that ends up at character 1000 stays.
  expect(cleanSessionNote(` ${'a'.repeat(999)} b`)).toBe(`${'a'.repeat(999)} `);
  // The emoji takes two UTF-16 units, 1000 and 1001, and is dropped whole.
  expect(cleanSessionNote(`${'a'.repeat(999)}💪`)).toBe('a'.repeat(999));
});

test('an exercise keeps how it is set up', () => {
  const state = initialState();
  const noted = withExerciseNote(state, 'leg_press', ' Seat 4 \n \r\n  feet high\nslow ');
  expect(setupNoteLine(noted.exerciseNotes, 'leg_press')).toBe('Seat 4 · feet high · slow');
  expect(withExerciseNote(noted, 'leg_press', noted.exerciseNotes?.leg_press ?? '')).toBe(noted);
  expect(withExerciseNote(state, 'leg_press', ' ')).toBe(state);

  const both = withExerciseNote(noted, 'pullup', 'Wide');
  // Blank text removes the exercise's key and leaves other notes alone.
  expect(withExerciseNote(both, 'leg_press', ' ').exerciseNotes).toEqual({ pullup: 'Wide' });
  expect(setupNoteLine({ pullup: ' \n' }, 'pullup')).toBeNull();
  expect(setupNoteLine(undefined, 'pullup')).toBeNull();
});
