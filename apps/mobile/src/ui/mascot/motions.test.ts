/*
 * Checks the motion tables as pure arithmetic, without rendering or timers: where channels stand
 * at chosen moments, and that each repeating part closes on itself.
 */
import { expect, it } from 'vitest';
import { MASCOT_MOODS, type MascotMood } from '../../domain/basics/mascot-moods';
import { type Channel, lengthOf, motionsOf, startOf, valueAt, valuesAt } from './motions';

// Sums such as 2250 + 600 look into the second round: curl's round lasts 600 + 250 + 900 + 500 =
// 2250 ms. For cheer, 910 is the end of the jump, and 1800 more is the top of a breath.
it.each<[MascotMood, number, Partial<Record<Channel, number>>]>([
  ['curl', 300, { fR: -75, lookY: -0.75 }],
  ['curl', 850, { fR: -150, lookY: -1.5 }],
  ['curl', 1750, { fR: 0, lookY: 0 }],
  ['curl', 2250 + 600, { fR: -150 }],
  ['wave', 220, { fL: 85 }],
  ['wave', 880, { fL: 40 }],
  ['wave', 2060 + 220, { fL: 85 }],
  ['nod', 180, { head: 7 }],
  ['nod', 550, { head: 6 }],
  ['nod', 5000, { head: 0 }],
  ['think', 1400, { head: -3 }],
  ['think', 5600, { head: -7 }],
  ['cheer', 140, { sy: 0.94, sx: 1.03, fL: 105, fR: -105, bob: 0 }],
  ['cheer', 420, { bob: -14, sy: 1.03, sx: 0.985 }],
  ['cheer', 660, { bob: 0, sy: 1, sx: 1, fL: 105 }],
  ['cheer', 910 + 1800, { sy: 1.012, sx: 0.996, fL: 90, fR: -90 }],
  ['sleep', 2400, { sy: 0.985 * 1.012 }],
  ['sleep', 1200, { fx: 0.5 }],
  ['idle', 2670, { blink: 0.1 }],
  ['idle', 6450, { blink: 1 }],
  ['idle', 6520, { blink: 0.1 }],
])('in %s after %d ms he has come to %o', (mood, ms, values) => {
  // Curves leave rounding errors, hence six digits. Channels not named in a row are not compared.
  const expected = Object.entries(values).map(([channel, value]) => [channel, expect.closeTo(value, 6)]);
  expect(valuesAt(mood, ms)).toMatchObject(Object.fromEntries(expected));
});

it('every round ends where it began, so that nothing jerks', () => {
  for (const mood of MASCOT_MOODS) {
    for (const [channel, { once = [], round = [] }] of Object.entries(motionsOf(mood))) {
      // A round starts where the single steps end, not always at the pose.
      const begin = valueAt(once, startOf(mood)[channel as Channel], lengthOf(once));
      // Mood and channel are compared along, so that a failure names them.
      expect([mood, channel, valueAt(round, begin, lengthOf(round))]).toEqual([mood, channel, begin]);
    }
  }
});
