/*
 * Checks the CSV that `workoutsToCsv` makes of finished workouts, cell by cell and line by line,
 * and that `previewHistoryImport` can read it back. The helpers build workouts and sets over one
 * base state of a user in Cairo who counts in kilograms. The time of the export is passed in, so
 * the results don't hang on the clock of the machine.
 */
import type { SetEvent } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { initialState } from '../../../state/initial-state';
import { sampleId, sampleSession, sampleSet } from '../../../state/samples';
import { csvCell, workoutsToCsv } from './export-history';
import { previewHistoryImport } from './import-history';

const NOW = '2026-01-01T00:00:00.000Z';
/**
 * In January Cairo is two hours ahead of UTC, so the file has 18:30:25 for this.
 */
const START = '2024-01-15T16:30:25.000Z';
const state = { ...initialState(), id: sampleId(9, 1), unit: 'kg' as const, timezone: 'Africa/Cairo' };

const session = (number: number, minutes: number, note = '') =>
  sampleSession(number, {
    startedAt: START,
    finishedAt: new Date(Date.parse(START) + minutes * 60_000).toISOString(),
    note,
  });
/**
 * Changes of the load are merged on their own, as a `load` among `changes` would replace all of
 * it. RIR is null unless given, which keeps the RPE column empty.
 */
const set = (
  number: number,
  changes: Partial<SetEvent> = {},
  load: Partial<SetEvent['load']> = {},
): SetEvent => {
  const made = sampleSet(number, 0, { userId: state.id, rir: null, ...changes });
  return { ...made, load: { ...made.load, ...load } };
};

// A minus before a plain number is left alone, also in a text, while a plus gets the mark even
// there. The last case shows quotes doubled inside a quoted cell.
it.each([
  [null, ''],
  [12.5, '12.5'],
  [-5, '-5'],
  ['-5', '-5'],
  ['-1+cmd|calc', "'-1+cmd|calc"],
  ['=SUM(A1)', "'=SUM(A1)"],
  ['+5', "'+5"],
  ['@me', "'@me"],
  ['a;b', '"a;b"'],
  ['\t=1+1', "'\t=1+1"],
  ['say "hi",\nagain', '"say ""hi"",\nagain"'],
])('the cell of %j', (value, cell) => {
  expect(csvCell(value)).toBe(cell);
});

describe('workoutsToCsv', () => {
  it('writes a line for each finished set, by the clocks of the user', async () => {
    // Five of the eight sets get a line: the planned one, the one of an unknown exercise and the
    // one of another user are left out. The first left and the first right set both have number 1,
    // and an RIR of 2 is written as an RPE of 8.
    const sets = [
      set(1, { kind: 'warmup' }),
      set(2, { side: 'left', rir: 2 }),
      set(3, { side: 'right', rpe: 7 }),
      set(4, { side: 'left', note: 'slow' }, { bandId: 'band_medium' }),
      set(5, { completion: 'planned' }),
      set(6, { exerciseId: 'gone' }),
      set(7, { userId: 'another' }),
      set(
        8,
        {
          exerciseId: 'treadmill_run',
          kind: 'cardio',
          reps: null,
          durationSeconds: 1800,
          distanceMeters: 5000,
        },
        { value: null },
      ),
    ];
    const {
      csv,
      workouts,
      sets: count,
    } = await workoutsToCsv({ ...state, sessions: [session(0, 75, 'hot, humid')], sets }, NOW);
    expect([workouts, count]).toEqual([1, 5]);
    const start = '2024-01-15 18:30:25,Push,1h 15m';
    expect(csv).toBe(
      [
        'Date,Workout Name,Duration,Exercise Name,Set Order,Weight,Reps,Distance,Seconds,Notes,Workout Notes,RPE,Side',
        `${start},Barbell bench press,W,60,8,,,,"hot, humid",,`,
        `${start},Barbell bench press,1,60,8,,,,"hot, humid",8,L`,
        `${start},Barbell bench press,1,60,8,,,,"hot, humid",7,R`,
        `${start},Barbell bench press,2,60,8,,,"band: Medium; slow","hot, humid",,L`,
        `${start},Treadmill running,1,,,5,1800,,"hot, humid",,`,
        '',
      ].join('\n'),
    );
  });

  it('writes pounds and miles for who uses them', async () => {
    // 100 kg are 220.46 lb and 5000 m are 3.11 miles; the 225 that were logged in pounds stay 225.
    // The workout of 12 seconds is written as one minute, the least there is.
    const sets = [set(1, { distanceMeters: 5000 }, { value: 100 }), set(2, {}, { value: 225, unit: 'lb' })];
    const { csv } = await workoutsToCsv({ ...state, unit: 'lb', sessions: [session(0, 0.2)], sets }, NOW);
    expect(csv).toContain(',1m,Barbell bench press,1,220.46,8,3.11,');
    expect(csv).toContain(',2,225,8,');
  });

  it('has nothing without a finished set', async () => {
    const sets = [set(1, { completion: 'planned' })];
    expect(await workoutsToCsv({ ...state, sessions: [session(0, 40)], sets }, NOW)).toMatchObject({
      workouts: 0,
      sets: 0,
    });
  });

  it('can be read back: elsewhere as it was, and here as what is stored already', async () => {
    const held = {
      ...state,
      sessions: [session(0, 40)],
      sets: [
        set(1),
        set(2, { rpe: 9 }, { value: 62.5 }),
        set(3, { exerciseId: 'hack_squat' }, { value: 40, semantics: 'plateLoadedPerSide' }),
      ],
    };
    const { csv } = await workoutsToCsv(held, NOW);
    // 40 on each side is written as the 80 on the machine, and comes back as 40 below.
    expect(csv).toContain(',Hack squat,1,80,8,');
    // The file has local times without a zone. Read in Dubai they mean other instants, yet the
    // workout must still be known as the one held.
    for (const timezone of [held.timezone, 'Asia/Dubai']) {
      expect(await previewHistoryImport({ ...held, timezone }, csv)).toMatchObject({
        format: 'strong',
        sessions: [],
        duplicateSessions: 1,
      });
    }
    // Without the workout in the state, the same file gives its sets as new ones.
    const elsewhere = await previewHistoryImport({ ...state, sessions: [] }, csv);
    expect(elsewhere).toMatchObject({
      sets: [
        { exerciseId: 'barbell_bench', reps: 8, load: { value: 60, unit: 'kg' } },
        { exerciseId: 'barbell_bench', rpe: 9, load: { value: 62.5, unit: 'kg' } },
        { exerciseId: 'hack_squat', load: { value: 40, unit: 'kg' } },
      ],
    });
  });
});
