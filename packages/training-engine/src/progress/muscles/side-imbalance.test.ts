/*
 * Checks which side is reported as weaker, by how much and on what evidence, and which one-sided
 * exercises are offered for a muscle. `sessions` turns pairs of left and right loads into sets a
 * week apart, and `find` runs the detection on them at a fixed moment. The cases then vary the
 * gaps, the measure and the age of the sets.
 */
import type { SetEvent } from '@velmo/contracts';
import { createDefaultEquipment, exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { createDefaultProfile } from '../../profile/profile';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import { detectSideImbalances, unilateralOptionsFor } from './side-imbalance';

const NOW = '2026-03-08T12:00:00.000Z';

/** A session for each pair of loads, of one repetition each, so that the load is the strength. */
const sessions = (
  pairs: readonly (readonly [number, number])[],
  fields: Partial<SetEvent> = {},
): SetEvent[] =>
  pairs.flatMap(([leftKg, rightKg], index) =>
    (['left', 'right'] as const).map((side) =>
      testSet({
        exerciseId: 'single_leg_rdl',
        occurredAtUtc: daysAfter(NOW, -7 * (index + 1)),
        reps: 1,
        side,
        loadKg: side === 'left' ? leftKg : rightKg,
        ...fields,
      }),
    ),
  );
/**
 * `more` is spread last, so it can replace the events or the moment too.
 */
const find = (events: readonly SetEvent[], more = {}) => detectSideImbalances({ events, now: NOW, ...more });

describe('a weaker side', () => {
  // The gap is the median over the sessions: 34/40, 45/50 and 24/30 give 15%, 10% and 20%, hence
  // 15. Taking turns has a median of 10%, but each side is weaker just once in three, so nothing
  // is found. At 91 to 100 the side is steady, yet 9% is too small.
  it.each([
    [
      'the same one each time',
      [
        [34, 40],
        [45, 50],
        [24, 30],
      ],
      ['left', 15, 'notable'],
    ],
    [
      'far weaker',
      [
        [80, 100],
        [78, 100],
        [75, 100],
      ],
      ['left', 22, 'large'],
    ],
    [
      'weaker in two of three',
      [
        [40, 34],
        [50, 45],
        [24, 30],
      ],
      ['right', 15, 'notable'],
    ],
    [
      'taking turns',
      [
        [34, 40],
        [50, 45],
        [30, 30],
      ],
      undefined,
    ],
    [
      'a little weaker',
      [
        [91, 100],
        [91, 100],
        [91, 100],
      ],
      undefined,
    ],
    [
      'weaker in two sessions only',
      [
        [34, 40],
        [45, 50],
      ],
      undefined,
    ],
  ] as const)('%s', (_name, pairs, expected) => {
    // An empty result leaves `found` undefined, which `&&` passes on to match the rows that expect
    // nothing.
    const [found] = find(sessions(pairs));
    expect(found && [found.weakerSide, found.gapPercent, found.level]).toEqual(expected);
  });

  it('comes with advice', () => {
    expect(
      find(
        sessions([
          [80, 100],
          [80, 100],
          [80, 100],
        ]),
      )[0],
    ).toMatchObject({
      sessions: 3,
      muscles: expect.arrayContaining(['hamstrings']),
      advice: {
        ar: expect.stringContaining('الناحية الشمال أضعف بحوالي ٢٠٪.'),
        en: expect.stringContaining('Your left side is about 20% weaker.'),
      },
    });
  });

  it('shows in seconds and repetitions too, which are never set against kilograms', () => {
    const weak = [
      [5, 10],
      [5, 10],
      [5, 10],
    ] as const;
    // Moves each number from the load to the repetitions, so 5 against 10 is still a gap of half.
    const bodyweight = sessions(weak).map((set) => ({
      ...set,
      reps: set.load.value,
      load: { ...set.load, value: null },
    }));
    expect(find(bodyweight)[0]?.gapPercent).toBe(50);
    const held = bodyweight.map((set) => ({ ...set, durationSeconds: set.reps, reps: null }));
    expect(find(held)[0]?.gapPercent).toBe(50);
    // The left side has 8 repetitions without a load, the right one 30 kg. Whichever set comes
    // first fixes the session's measure, the other is ignored, and its side stays at 0, so no
    // session can be compared.
    const mixed = sessions([
      [30, 30],
      [30, 30],
      [30, 30],
    ]).map((set) => (set.side === 'left' ? { ...set, reps: 8, load: { ...set.load, value: null } } : set));
    expect(find(mixed)).toEqual([]);
  });

  it('counts for eight weeks', () => {
    const old = sessions(
      [
        [80, 100],
        [80, 100],
        [80, 100],
      ],
      { occurredAtUtc: daysAfter(NOW, -56.1) },
    );
    // Halving the index gives 0, 0, 1, 1, 2, 2: three sessions with both sides, so a shortage of
    // sessions can't explain the empty result.
    expect(find(old.map((set, index) => ({ ...set, sessionId: `${index >> 1}` })))).toEqual([]);
  });
});

it('offers one-sided exercises that the user can do', () => {
  const profile = createDefaultProfile();
  const ask = (more = {}) =>
    unilateralOptionsFor({
      muscleId: 'quadriceps',
      profile,
      equipment: createDefaultEquipment(),
      feedback: {},
      ...more,
    });
  const options = ask();
  expect(options).toHaveLength(3);
  expect(ask({ limit: 1 })).toEqual(options.slice(0, 1));
  // Excludes all three options at once, so others have to take their places.
  expect(ask({ profile: { ...profile, excludedExerciseIds: options } })).not.toContain(options[0]);
  expect(ask({ feedback: { painMuscles: ['quadriceps'] } })).toEqual([]);
  const kinds = [...options, ...ask({ muscleId: 'hamstrings' })].map((id) => exerciseById(id)?.modality);
  expect(kinds).not.toContain('stretch');
});
