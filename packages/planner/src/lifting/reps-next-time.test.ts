/*
 * Pins down the rep range that repsNextTime proposes from a list of past sessions, given a range,
 * the reps to leave in reserve and a demand. Plain objects stand in for both inputs, so no log or
 * profile is needed. Sessions are listed latest first, and the function replays them from the
 * oldest, since what was due on one day depends on the days before.
 */
import { expect, it } from 'vitest';
import type { Demand } from './demand';
import type { PastSession } from './past-sessions';
import { repsNextTime } from './reps-next-time';

/**
 * With the same reserve on each date, sets without a told effort are never corrected for an easier
 * or harder week.
 */
const demand = { rir: 2, heavyRir: 2, rirOn: () => 2 } as unknown as Demand;
/**
 * The load must stay the same throughout: the function drops whatever lies beyond the first
 * session with another kg.
 */
const session = (firstReps: number, fewestReps: number, rir: number | null = null): PastSession => ({
  isLight: false,
  isBeforeRest: false,
  isImported: false,
  isSlow: false,
  isAhead: false,
  isRaised: false,
  isGivenUp: false,
  kg: 20,
  firstReps,
  fewestReps,
  openingReps: firstReps,
  fewestDone: fewestReps,
  isEven: firstReps === fewestReps,
  rir,
  firstRir: rir,
  atMs: 0,
});

// For 12 and 9 untold, the rep added to the fewest is taken off again because later sets fell
// behind: 9 + 1 - 1 = 9.
it.each([
  ['the same in each set', [session(9, 9)], 10],
  ['fewer in later sets', [session(12, 9)], 9],
  ['fewer on a tired day', [session(12, 7), session(12, 9)], 9],
  ['a rep less than was due', [session(10, 9), session(10, 10)], 10],
  ['two reps less than was due', [session(9, 8), session(10, 10)], 9],
  ['a rep less than was due in each set', [session(9, 9), session(9, 9)], 9],
  ['as much as was due after that', [session(9, 9), session(9, 9), session(9, 9)], 10],
  ['the same twice with just the wished reserve in each set', [session(12, 9, 2), session(12, 9, 2)], 10],
  ['a new number with just the wished reserve', [session(10, 10, 2), session(9, 9, 2)], 10],
  ['that number twice', [session(10, 10, 2), session(10, 10, 2), session(9, 9, 2)], 11],
  ['fewer with nothing left, though one more was due', [session(8, 8, 0), session(10, 10, 2)], 10],
  [
    'fewer in later sets, since the first one had left nothing',
    [{ ...session(10, 8, 0), isToldOnce: true }],
    8,
  ],
  ['one too many after a first set to the last rep', [{ ...session(10, 9, 0), isToldOnce: true }], 8],
  ['as many as the range has', [session(12, 12), session(12, 12)], 12],
])('asks whoever did %s for what can be done', (_done, sessions, reps) => {
  expect(repsNextTime([8, 12], sessions, 2, demand)).toEqual([reps, 12]);
});

it('asks whoever fell a rep below the range for what went, also if the range had gone before', () => {
  const short = { ...session(7, 7), askedReps: 8 };
  expect(repsNextTime([8, 12], [short, session(8, 8)], 2, demand)[0]).toBe(7);
});

it('goes on by two where only a few went and many were left', () => {
  expect(repsNextTime([3, 10], [session(3, 3, 5)], 2, demand)).toEqual([5, 10]);
});

it('asks for no more in the first week after a break', () => {
  expect(repsNextTime([8, 12], [session(10, 10)], 2, { ...demand, isBack: true })).toEqual([10, 12]);
});

it('asks for fewer after sets that came to the last rep, though the first one had still gone well', () => {
  // Two reps of reserve are missing, so 9 - 2 = 7, and the range may open below its low end of 8.
  const toLastRep = { ...session(9, 9, 0), firstRir: 1 };
  expect(repsNextTime([8, 12], [toLastRep, session(9, 9, 2)], 2, demand)).toEqual([7, 12]);
});

it('asks nobody for as many again who was to leave four and left none, whatever went before', () => {
  // A gap of four in reserve rules out repeating the earlier number, which leaves 11 - 4 = 7.
  expect(repsNextTime([8, 12], [session(11, 11, 0), session(11, 11, 4)], 4, demand)).toEqual([7, 12]);
});

it('takes reps that left nothing for none of those that are to leave four', () => {
  // Counted with four left, these twelve are worth fewer than the eleven of the later session, so
  // the low end of 12 has never really gone.
  const forced = { ...session(12, 12, 0), firstRir: 1 };
  expect(repsNextTime([12, 20], [session(11, 10, 4), forced], 4, demand)[0]).toBeLessThan(12);
});

it('asks who was to leave three and fell a little short for what leaves them, though they tell nothing', () => {
  const beginner = { rir: 3, heavyRir: 3, rirOn: () => 3 } as unknown as Demand;
  const log = [session(14, 13), session(14, 14), session(13, 13)];
  // 14 and 13 against 15 due counts as the last rep, so three come off the fewest: 13 - 3 = 10.
  const asked = (sessions: readonly PastSession[]) => repsNextTime([8, 20], sessions, 3, beginner)[0];
  // Fifteen were due.
  expect(asked(log)).toBe(10);
  expect(asked([session(10, 10), ...log])).toBe(11);
  // From then on each number comes twice.
  expect(asked([session(11, 11), session(10, 10), ...log])).toBe(11);
  // A bad day makes nobody weaker, nor able to do what has never gone.
  expect(asked([session(8, 8), ...log.slice(1)])).toBe(14);
});

it('leads whoever fell far short of a leap back to what went before it, and on by single reps', () => {
  const asked = (...sessions: readonly PastSession[]) => repsNextTime([8, 20], sessions, 2, demand)[0];
  const easy = { ...session(10, 10), rir: 7 };
  // The explicit askedReps takes precedence over the number that the replay would work out.
  const missed = { ...session(8, 8), askedReps: 13 };
  expect(asked(easy)).toBe(13);
  expect(asked(missed, easy)).toBe(10);
  expect(asked(session(10, 10), missed, easy)).toBe(11);
});
