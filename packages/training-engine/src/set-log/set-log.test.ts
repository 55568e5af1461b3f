/*
 * Pins down how a log of set records folds into the sets that were done, how a set from outside is
 * checked, what a new set starts with, and how loads, efforts and fingerprints come out. The log
 * cases vary one bench set around one fixed moment, so their results don't hang on the real clock.
 * Tables name single rules; generated logs then hold `latestSetEvents` against itself on copied,
 * shuffled or already folded input, so an answer it remembers has to equal a fresh one.
 */
import type { SetEvent } from '@velmo/contracts';
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { testSet } from '../testing/sample-sets.testing';
import { eventsOfUser, latestSetEvents } from './performed-sets';
import { createSetEvent, loadToKg, rirOf } from './set-log';
import { stableHash } from './stable-hash';
import { normalizeSetEvent } from './validate-set';

const NOW = '2026-03-01T12:00:00.000Z';
/**
 * Minutes from `NOW`, negative for the past: `at(-60)` is 11:00 UTC on the same day.
 */
const at = (minutes: number) => new Date(Date.parse(NOW) + minutes * 60_000).toISOString();
const set = testSet({ exerciseId: 'barbell_bench', occurredAtUtc: at(-60), reps: 8, loadKg: 60 });
/**
 * Another record of the same set, as the id stays. Revision 1 is recorded 59 minutes before `NOW`
 * and revision 2 a minute after that; `changes` come last, so a case can move even these times.
 */
const revision = (number: number, changes: Partial<SetEvent> = {}): SetEvent => ({
  ...set,
  revision: number,
  recordedAtUtc: at(number - 60),
  ...changes,
});
const repsOf = (...events: SetEvent[]) => latestSetEvents(events, NOW).map(({ reps }) => reps);

describe('the sets that were done', () => {
  it.each<[string, SetEvent[], number[]]>([
    ['the newest revision', [revision(2, { reps: 9 }), revision(1)], [9]],
    ['no revision of later', [revision(1), revision(2, { reps: 9, recordedAtUtc: at(1) })], [8]],
    ['nothing deleted', [revision(1), revision(2, { deletedAtUtc: at(-5) })], []],
    [
      'what is deleted only later',
      [revision(1), revision(2, { deletedAtUtc: at(5), recordedAtUtc: at(5) })],
      [8],
    ],
    ['nothing planned', [revision(1, { completion: 'planned' })], []],
    ['nothing of later', [revision(1, { occurredAtUtc: at(1) })], []],
    ['one of two twins', [revision(1, { reps: 7 }), revision(1, { reps: 9 })], [9]],
  ])('hold %s', (_case, events, reps) => {
    expect(repsOf(...events)).toEqual(reps);
    // `reverse` turns the list itself around, so this has to come after the first check. For the
    // twins, equal in revision and time, 9 must win from either place: position in the log can't
    // break the tie.
    expect(repsOf(...events.reverse())).toEqual(reps);
  });

  // The list stays the same object while it grows, so an answer remembered by the list's identity
  // alone would still be one set here.
  it('hold what was added to the very same list', () => {
    const log = [set];
    expect(latestSetEvents(log, NOW)).toHaveLength(1);
    log.push({ ...set, id: 'another' });
    expect(latestSetEvents(log, NOW)).toHaveLength(2);
  });

  it('are read once for each user, also where a phone has sets of others', () => {
    const log = [set, { ...set, id: 'another', userId: 'somebody else' }];
    const own = eventsOfUser(log, set.userId);
    expect(own).toEqual([set]);
    // `toBe` asks for the very same array, not an equal one: callers can remember their own
    // results by it. After the push below, the answer has to be a new reading with two sets.
    expect(eventsOfUser(log, set.userId)).toBe(own);
    log.push({ ...set, id: 'third' });
    expect(eventsOfUser(log, set.userId)).toHaveLength(2);
  });

  // Six ids and three revisions in up to twelve edits make records of one set meet often. Some
  // edits replace a record, others insert one in the middle or, with a place past the end, append
  // it.
  it('follow a log that changes in one place after the other', () => {
    const edit = fc.record({
      place: fc.nat(9),
      removed: fc.nat(1),
      id: fc.constantFrom('a', 'b', 'c', 'd', 'e', 'f'),
      revision: fc.integer({ min: 1, max: 3 }),
      minutes: fc.integer({ min: -60, max: 5 }),
    });
    fc.assert(
      fc.property(fc.array(edit, { maxLength: 12 }), (edits) => {
        let log: readonly SetEvent[] = [];
        // All logs are folded before any is checked, so each fold follows straight on that of the
        // log before it, with most records shared. Checking in between would put folds of
        // unrelated copies there.
        const steps = edits.map(({ place, removed, minutes, ...fields }) => {
          // `toSpliced` leaves the earlier log as it was, so each step keeps its own for the check
          // below. `minutes` is taken out because it is no member of a set.
          log = log.toSpliced(place, removed, { ...set, ...fields, occurredAtUtc: at(minutes) });
          return { log, folded: latestSetEvents(log, NOW) };
        });
        for (const step of steps) {
          // Copies of the records are new to whoever remembers them.
          expect(
            latestSetEvents(
              step.log.map((each) => ({ ...each })),
              NOW,
            ),
          ).toEqual(step.folded);
        }
      }),
    );
  });

  it('come by time and then id', () => {
    const sets = [
      { ...set, id: 'b' },
      { ...set, id: 'a' },
      { ...set, id: 'c', occurredAtUtc: at(-90) },
    ];
    // `a` and `b` share a time and were given the other way round, so only the id can put `a`
    // first.
    expect(latestSetEvents(sets, NOW).map(({ id }) => id)).toEqual(['c', 'a', 'b']);
  });

  it('count with their load where only the kit tells how it was written', () => {
    const loadOf = (exerciseId: string) => {
      const load = { ...set.load, semantics: 'unknown' as const };
      // A set that was dropped would give undefined here and not 'unknown', so the last two cases
      // also show that such sets still count.
      return latestSetEvents([{ ...set, exerciseId, load }], NOW)[0]?.load.semantics;
    };
    expect(['dataset_0770', 'dataset_0868', 'wger_1918', 'nobody'].map(loadOf)).toEqual([
      'barTotal',
      'machineStack',
      // The plates of one side, or all.
      'unknown',
      'unknown',
    ]);
  });

  it('are the same whatever the order in which records arrive', () => {
    // The time with the offset is 12:00 UTC, the same instant as `NOW`, though as text it sorts
    // after `at(10)`. 'never' can't be read as a time, and even such records must fold alike in
    // any order.
    const record = fc.record({
      id: fc.constantFrom('a', 'b', 'c'),
      revision: fc.integer({ min: 1, max: 3 }),
      occurredAtUtc: fc.constantFrom(at(-60), at(-30), '2026-03-01T14:00:00+02:00', at(10)),
      recordedAtUtc: fc.constantFrom(at(-30), at(-10), at(30), 'never'),
      reps: fc.integer({ min: 1, max: 3 }),
      completion: fc.constantFrom('completed' as const, 'planned' as const),
      deletedAtUtc: fc.constantFrom(null, at(-5)),
    });
    // A subarray as long as the whole is a full permutation. It needs `chain`, since it is drawn
    // from records that must exist first.
    const shuffled = fc
      .array(record, { maxLength: 12 })
      .chain((records) =>
        fc.tuple(
          fc.constant(records),
          fc.shuffledSubarray(records, { minLength: records.length, maxLength: records.length }),
        ),
      );
    fc.assert(
      fc.property(shuffled, ([records, others]) => {
        const fold = (some: typeof records) =>
          latestSetEvents(
            some.map((each) => ({ ...set, ...each })),
            NOW,
          );
        const folded = fold(records);
        expect(fold(others)).toEqual(folded);
        // Folding what is already folded must change nothing.
        expect(latestSetEvents(folded, NOW)).toEqual(folded);
        // What is remembered of a log holds at other times only where it is still true.
        const log = records.map((each) => ({ ...set, ...each }));
        // The times jump forward and back on one list: a set at `at(10)` is still to come at 0,
        // can count at 20 and is to come again at -20. The copied array gives the answer to
        // compare with.
        for (const minutes of [0, 20, -20, 5, -45, 60]) {
          expect(latestSetEvents(log, at(minutes))).toEqual(latestSetEvents([...log], at(minutes)));
        }
      }),
    );
  });
});

describe('a set from outside', () => {
  const check = (changes: object) => {
    const result = normalizeSetEvent({ ...set, ...changes } as SetEvent, { now: NOW });
    return result.ok ? [] : result.issues;
  };

  // Exactly five minutes ahead still passes, a millisecond more doesn't. 'constructor' would be
  // found in a plain object used as a lookup. The last case names its faults in another order than
  // they are reported in.
  it.each<[object, string[]]>([
    [{}, []],
    [{ occurredAtUtc: at(5) }, []],
    [{ occurredAtUtc: '2026-03-01T12:05:00.001Z' }, ['INVALID_TIMESTAMP']],
    [{ occurredAtUtc: '2026-03-01T12:00:00' }, ['INVALID_TIMESTAMP']],
    [{ recordedAtUtc: 'yesterday' }, ['INVALID_TIMESTAMP']],
    [{ rpe: 0 }, ['INVALID_RPE']],
    [{ reps: 8.5 }, ['INVALID_REPS']],
    [{ exerciseId: 'constructor' }, ['UNKNOWN_EXERCISE']],
    [{ avgHeartRate: 20 }, ['INVALID_CARDIO_DETAIL']],
    [
      { id: '', kind: 'rest', load: { ...set.load, value: -1 } },
      ['MISSING_ID', 'INVALID_LOAD', 'INVALID_KIND'],
    ],
  ])('with %j has the issues %j', (changes, issues) => {
    expect(check(changes)).toEqual(issues);
  });

  it('may be nothing at all', () => {
    expect(normalizeSetEvent(null as unknown as SetEvent, { now: NOW }).ok).toBe(false);
  });
});

// Only the id of the exercise and the time are given, so kind and load come from the catalog;
// 'nothing' shows what is used for an exercise it doesn't have.
it.each([
  ['barbell_bench', 'working', 'barTotal'],
  ['treadmill_run', 'cardio', 'unknown'],
  ['doorway_chest_stretch', 'skill', 'bodyweightOnly'],
  ['plank', 'skill', 'bodyweightOnly'],
  ['nothing', 'working', 'unknown'],
])('a new set of %s is of the kind %s, with the load %s', (exerciseId, kind, semantics) => {
  const { kind: found, load } = createSetEvent({ exerciseId, occurredAtUtc: NOW });
  expect([found, load.semantics]).toEqual([kind, semantics]);
});

it('reads loads and efforts however they were told', () => {
  const load = (value: number, unit: 'kg' | 'lb' | null) => loadToKg({ value, unit });
  // 100 lb are 45.359237 kg, rounded to the gram. A load without a unit counts as kilograms.
  expect([load(100, 'lb'), load(20, null), load(-1, 'kg'), loadToKg(null)]).toEqual([45.359, 20, null, null]);
  const effort = { rir: null, rpe: null, effortLabel: null };
  // An RPE of 8 leaves 10 - 8 = 2 reps. A given `rir` goes before the RPE even when it is 0, which
  // a check for truthiness would skip.
  expect([
    rirOf({ ...effort, rpe: 8 }),
    rirOf({ ...effort, effortLabel: 'easy' }),
    rirOf({ ...effort, rir: 0, rpe: 8 }),
    rirOf(effort),
  ]).toEqual([2, 4, 0, null]);
});

it('gives equal values one fingerprint', () => {
  expect(stableHash({ a: 1, b: [2, { c: 3, d: 4 }] })).toBe(stableHash({ b: [2, { d: 4, c: 3 }], a: 1 }));
  expect(stableHash({ a: 1 })).not.toBe(stableHash({ a: 2 }));
  // Stored fingerprints are compared with new ones, so these may never change.
  const values = ['abc', 'ب', { 2: 2, 10: 1 }];
  // The Arabic letter is one code unit above 255, so hashing bytes instead of units would show.
  // JavaScript lists the keys 2 and 10 by number, while as text '10' comes first, so a change in
  // how keys are sorted would show too.
  expect(values.map(stableHash)).toEqual(['b6413aeb', 'f80dea4f', 'c20979e5']);
});
