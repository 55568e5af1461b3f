/*
 * Takes a bout of cardio both ways between a set and its text fields: enteredCardio reads what was
 * typed, cardioTexts fills the fields. Both start from one planned walk of 1200 seconds. The table
 * lays its texts over empty fields and its units over metric without intervals; a string as the
 * expected value is the fault, an object is the part of the finished set that counts.
 */
import { expect, it } from 'vitest';
import { testSet } from '../sample-workout.testing';
import { cardioTexts, enteredCardio } from './cardio-entry';

const NOW = '2026-03-02T17:30:00.000Z';
const planned = testSet(1, 'treadmill_walk', {
  kind: 'cardio',
  completion: 'planned',
  durationSeconds: 1200,
});
const EMPTY = { time: '', distance: '', incline: '', level: '', heartRate: '', rpe: '' };

// Three miles are 4828.03 m, rounded to 4828. In the last row 500 minutes and 400 miles each pass
// their own range, and it is normalizing the whole set that fails, hence 'values'.
it.each([
  [{ time: '30', distance: '5' }, {}, { durationSeconds: 1800, distanceMeters: 5000 }],
  [{ time: '30', distance: '3' }, { length: 'imperial' }, { distanceMeters: 4828 }],
  [{ time: '60' }, { intervals: true }, { durationSeconds: 60, distanceMeters: null }],
  [
    { time: '٢٠٫', incline: '-2.5', rpe: '7.5' },
    {},
    { durationSeconds: 1200, incline: -2.5, rpe: 7.5, effortSource: 'reportedRpe' },
  ],
  [{ time: '3601' }, { intervals: true }, 'numbers'],
  [{ time: '0' }, {}, 'numbers'],
  [{ time: '' }, {}, 'numbers'],
  [{ time: '20', incline: '45' }, {}, 'numbers'],
  [{ time: '20', heartRate: '25' }, {}, 'numbers'],
  [{ time: '20', distance: 'far' }, {}, 'numbers'],
  [{ time: '500', distance: '400' }, { length: 'imperial' }, 'values'],
] as const)('reads %j with %j as %j', (texts, units, expected) => {
  const set = enteredCardio(
    planned,
    { ...EMPTY, ...texts },
    { intervals: false, length: 'metric', ...units },
    NOW,
  );
  if (typeof expected === 'string') expect(set).toBe(expected);
  else expect(set).toMatchObject({ completion: 'completed', ...expected });
});

it('begins with the plan, or the last time, until the bout is done', () => {
  const units = { intervals: false, length: 'metric' } as const;
  expect(cardioTexts(planned, units, { incline: 4 })).toMatchObject({ time: '20', incline: '4' });
  // Once the bout is completed, its own missing incline counts and the aim of 4 is passed over.
  const done = { ...planned, completion: 'completed' as const };
  expect(cardioTexts(done, units, { incline: 4 }).incline).toBe('');
});
