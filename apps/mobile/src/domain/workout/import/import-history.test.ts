/*
 * Runs the import from CSV text to the state that holds it, with sample files of several apps and
 * sheets. The helper preview reads a text against a fixed state and a fixed present, and throws
 * where the import answers with an error. Tests of repeated imports pass the result through
 * withImportedHistory and preview once more against the state that gives. The rest look at single
 * rules: units, date order, lengths, the matching of names and the limits of records.
 */
import { setEventSnapshotSchema } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { workoutSessionSchema } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleSession } from '../../../state/samples';
import { withImportedHistory } from './add-history';
import { parseCsv } from './csv';
import { type HistoryImportPreview, previewHistoryImport } from './import-history';
import * as samples from './samples.testing';
import { stableUuid } from './stable-uuid';

/**
 * Cairo is two hours ahead of UTC in winter, so 18:30 in a file is expected as 16:30Z throughout.
 */
const state = { ...initialState(), unit: 'kg' as const, timezone: 'Africa/Cairo' };
/**
 * A fixed present, so that what counts as the future doesn't move with the day the tests run.
 */
const NOW = '2026-01-01T00:00:00.000Z';

async function preview(csv: string, changes: Partial<AppState> = {}, unit?: 'kg' | 'lb') {
  const result = await previewHistoryImport({ ...state, ...changes }, csv, {
    now: NOW,
    ...(unit && { unit }),
  });
  // Shows the code of the failure in the report, and leaves the callers a plain preview without a
  // check of their own.
  if ('error' in result) throw new Error(result.error);
  return result;
}

const loadsOf = ({ sets }: HistoryImportPreview) => sets.map(({ load }) => [load.value, load.unit]);

describe('parseCsv', () => {
  it.each([
    ['\uFEFFa,b\r\n1,2\r3,4', ['a,b', '1,2', '3,4']],
    ['a;b,c;d\n1;62,5;3\n ; ;\n', ['a|b,c|d', '1|62,5|3']],
    ['a,b\n"x, ""y""\nz" w,2', ['a,b', 'x, "y"\nz w|2']],
    ['a,b\n1,"open, for\never', ['a,b', '1|open, for\never']],
    ['', []],
  ])('reads %j', (text, rows) => {
    // An expected row is one string, cut at "|" if it has one and else at commas: "a|b,c|d" stands
    // for three cells, the middle one being "b,c".
    expect(parseCsv(text)).toEqual(rows.map((row) => row.split(row.includes('|') ? '|' : ',')));
  });

  it('cuts a cell without an end, which would keep its readers busy for minutes', () => {
    expect(parseCsv(`a,${'('.repeat(80_000)}`)[0]?.[1]).toHaveLength(2000);
  });
});

it.each([
  ['abc', '1a47e90b-a2f8-4482-a84e-4a3d84c90d34'],
  ['', '811c9dc5-801c-4c56-831c-9ee3821c997c'],
])('the id of %j is the same everywhere', (text, id) => {
  // Stored workouts are found again by such ids. If the hash gave other values, files that were
  // imported before would be added a second time.
  expect(stableUuid(text)).toBe(id);
});

describe('previewHistoryImport', () => {
  it('reads the first layout: kinds, effort, notes and holds', async () => {
    const { format, sessions, sets, skippedRows, matched } = await preview(samples.STRONG_OLD);
    expect([format, skippedRows, matched.length]).toEqual(['strong', 0, 2]);
    // The reserve follows from the effort: 8 leaves 2, and 7.5 leaves 2.5, which rounds up to 3.
    // The hold has seconds in place of repetitions, and no load.
    expect(
      sets.map(({ kind, load, reps, durationSeconds, rpe, rir }) => ({
        kind,
        kg: load.value,
        reps,
        durationSeconds,
        rpe,
        rir,
      })),
    ).toEqual([
      { kind: 'warmup', kg: 40, reps: 10, durationSeconds: null, rpe: null, rir: null },
      { kind: 'working', kg: 80, reps: 5, durationSeconds: null, rpe: 8, rir: 2 },
      { kind: 'working', kg: 80, reps: 5, durationSeconds: null, rpe: 7.5, rir: 3 },
      { kind: 'dropSegment', kg: 60, reps: 9, durationSeconds: null, rpe: null, rir: null },
      { kind: 'working', kg: null, reps: null, durationSeconds: 60, rpe: null, rir: null },
    ]);
    // Only working sets count in a block, so warm-up and drop set are missing from the first. Its
    // range is stretched to hold 8, hence 5 to 8 for two sets of 5. The hold has no repetitions
    // and gets 8 to 8.
    expect(sessions).toMatchObject([
      {
        startedAt: '2019-03-04T16:30:00.000Z',
        finishedAt: '2019-03-04T17:35:00.000Z',
        note: 'Good day\nfelt "strong"',
        plan: {
          title: { en: 'Push, heavy' },
          focus: 'imported',
          blocks: [{ sets: 2, repRange: [5, 8] }, { repRange: [8, 8] }],
        },
      },
    ]);
  });

  it('tells the month from the day where a spreadsheet has written the dates anew', async () => {
    const saved = (date: string) => samples.STRONG_OLD.replaceAll('2019-03-04 18:30:12', date);
    // The first date could be read either way. 14 and 24 can't be months, and they settle the
    // order for the whole file.
    const days = `${saved('3/4/2019 18:30')}${saved('3/14/2019 18:30')}${saved('3/24/2019 18:30')}`;
    const { sessions } = await preview(days);
    expect(sessions.map(({ startedAt }) => startedAt.slice(0, 10))).toEqual([
      '2019-03-04',
      '2019-03-14',
      '2019-03-24',
    ]);
  });

  it('takes the plates of one side, of which other apps write both', async () => {
    const found = await preview(samples.STRONG_ANDROID.replaceAll('Deadlift (Barbell)', 'Hack Squat'));
    expect(found.matched).toEqual([{ name: 'Hack Squat', exerciseId: 'hack_squat' }]);
    // The file says 225 for both sides together; this exercise is logged by one side, which makes
    // 112.5.
    expect(loadsOf(found)).toEqual([
      [112.5, 'lb'],
      [112.5, 'lb'],
    ]);
  });

  it.each([
    [
      'a unit in each line',
      samples.STRONG_ANDROID,
      [
        [225, 'lb'],
        [225, 'lb'],
      ],
    ],
    [
      'a unit in the heading',
      samples.STRONG_NEW,
      [
        [102.5, 'kg'],
        [102.5, 'kg'],
      ],
    ],
    [
      'kilograms of the other app',
      samples.HEVY,
      [
        [30, 'kg'],
        [62.5, 'kg'],
        [45, 'kg'],
      ],
    ],
    [
      'pounds of the other app',
      samples.HEVY_POUNDS,
      [
        [30, 'lb'],
        [62.5, 'lb'],
        [45, 'lb'],
      ],
    ],
    [
      'pounds of a sheet',
      samples.SHEET,
      [
        [25, 'lb'],
        [25, 'lb'],
        [30, 'lb'],
      ],
    ],
  ])('%s wins over the chosen one', async (_case, csv, loads) => {
    // Both units are tried as the chosen one, since a single try could agree with the file by
    // chance.
    expect(loadsOf(await preview(csv, {}, 'kg'))).toEqual(loads);
    expect(loadsOf(await preview(csv, {}, 'lb'))).toEqual(loads);
  });

  it('takes the chosen unit, or else the own, where the file has none', async () => {
    // The second set is the first working one, of 80. The number stays as written and only its
    // unit changes: nothing is converted.
    expect(loadsOf(await preview(samples.STRONG_OLD, { unit: 'lb' }))[1]).toEqual([80, 'lb']);
    expect(loadsOf(await preview(samples.STRONG_OLD, { unit: 'lb' }, 'kg'))[1]).toEqual([80, 'kg']);
  });

  it('knows lengths in seconds, forgotten timers, and lines that are no sets', async () => {
    const minutesOf = ({ sessions }: HistoryImportPreview) =>
      sessions.map(
        ({ startedAt, finishedAt }) => (Date.parse(finishedAt ?? '') - Date.parse(startedAt)) / 60_000,
      );
    // The length is told in seconds here; read as minutes, it would be far more than 9.
    const today = await preview(samples.STRONG_NEW);
    expect([minutesOf(today), today.sets.length, today.skippedRows]).toEqual([[9], 2, 0]);
    expect(minutesOf(await preview(samples.STRONG_ANDROID))).toEqual([20]);
    const { sets } = await preview(samples.HEVY);
    // Sets without a time of their own are spread evenly: three sets in 40 minutes from 16:30 fall
    // 10 minutes apart, with none at the very start or end.
    expect(sets.map(({ occurredAtUtc }) => occurredAtUtc.slice(11, 16))).toEqual(['16:40', '16:50', '17:00']);
  });

  it('reads as one workout what gives each set a time of its own', async () => {
    // The time and the exercise vary. The length of 20 minutes is the same in each line, and it
    // limits how far a workout can reach from its first set.
    const set = (moment: string, exercise: string) => `2024-01-17 ${moment}:00,Upper,20m,${exercise},1,60,5`;
    const csv = [
      'Date,Workout Name,Duration,Exercise Name,Set Order,Weight,Reps',
      set('08:00', 'Bench Press (Barbell)'),
      set('08:15', 'Bench Press (Barbell)'),
      set('08:05', 'Bent Over Row (Barbell)'),
      set('08:40', 'Bench Press (Barbell)'),
      set('19:00', 'Bench Press (Barbell)'),
    ].join('\n');
    const { sessions, sets } = await preview(csv);
    // The workout of 08:00 ends at 08:20 by its length, so it takes in 08:05 and 08:15, though the
    // lines are out of order. 08:40 comes only 25 minutes after the last set but lies past that
    // end, so it begins another, as does 19:00.
    expect(sessions.map(({ startedAt }) => startedAt.slice(11, 16))).toEqual(['06:00', '06:40', '17:00']);
    expect(sets.filter(({ sessionId }) => sessionId === sessions[0]?.id)).toHaveLength(3);
  });

  it('names what it has not recognised, and reads an evening as one', async () => {
    const { unmatched, sessions } = await preview(samples.HEVY_POUNDS);
    expect(unmatched).toEqual(['Moon Walk Sideways']);
    expect(sessions[0]?.startedAt).toBe('2024-01-17T16:30:00.000Z');
  });

  it('goes on with what the user has trained, and else with what they find in lists', async () => {
    const smith = (day: number) => `Date,Exercise,Weight,Reps\n2024-01-${day},Shrug (Smith Machine),60,10\n`;
    const idsOf = ({ sets }: HistoryImportPreview) => sets.map(({ exerciseId }) => exerciseId);
    const first = await preview(smith(15));
    expect(idsOf(first).map((id) => exerciseById(id)?.doubleOf)).toEqual([undefined]);
    // The same set, as if it had been trained under another id. The next file is of another day,
    // or its workout could count as stored and give no sets at all.
    const sets = first.sets.map((set) => ({ ...set, exerciseId: 'dataset_0767' }));
    expect(idsOf(await preview(smith(16), { sets }))).toEqual(['dataset_0767']);
  });

  it('reads sheets that people keep, month first or in Arabic', async () => {
    const american = await preview(samples.SHEET);
    expect(american.sessions.map(({ startedAt }) => startedAt.slice(0, 10))).toEqual([
      '2024-03-14',
      '2024-03-15',
      '2024-04-01',
    ]);
    expect(american.skippedRows).toBe(1);
    const arabic = await preview(samples.ARABIC_SHEET);
    expect(loadsOf(arabic)).toEqual([
      [62.5, 'kg'],
      [60, 'kg'],
    ]);
    expect(arabic.sessions).toMatchObject([
      { startedAt: '2024-01-15T16:30:00.000Z', plan: { title: { ar: 'تمرين' } } },
    ]);
  });

  it.each([
    ['EMPTY', ''],
    ['EMPTY', 'Date,Exercise,Reps\n\n , ,\n'],
    ['UNKNOWN_FORMAT', 'Date,Price\n2024-01-15,3'],
  ])('says %s of %j', async (error, csv) => {
    // A header with nothing but blank lines under it is as empty as no text. Only a file with a
    // row of content is asked for its layout.
    expect(await previewHistoryImport(state, csv)).toEqual({ error });
  });

  it('leaves out what no record can hold, and what lies ahead', async () => {
    const lines = [
      'Date,Exercise,Weight,Reps,Seconds',
      '2024-01-15,Bench Press (Barbell),100,8,',
      '2024-01-15,Bench Press (Barbell),9000,8,',
      '2024-01-15,Bench Press (Barbell),100,,90',
      '2024-01-15,Bench Press (Barbell),100,80000,',
      '2024-01-15,Push Up,20,12,',
      '2031-01-15,Bench Press (Barbell),100,8,',
      ...Array.from({ length: 40 }, () => '2024-01-15,Bench Press (Barbell),100,8,'),
    ];
    const { sessions, sets, skippedRows } = await preview(lines.join('\n'));
    // Of 46 lines, three are skipped: the one without repetitions, the one with 80,000 and the one
    // of 2031. The 9000 kg and the 20 on a push-up cost only the load, so those two sets stay,
    // with null as their load.
    expect([sets.length, skippedRows, sets[1]?.load.value, sets[2]?.load.value]).toEqual([43, 3, null, null]);
    // The 42 sets of bench press are more than a block may hold, so this also checks that the plan
    // is capped.
    for (const session of sessions) expect(workoutSessionSchema.safeParse(session).success).toBe(true);
    for (const set of sets) expect(setEventSnapshotSchema.safeParse(set).success).toBe(true);
  });

  it('adds the same file once, whatever unit is chosen, and what another app knows of too not at all', async () => {
    const first = await preview(samples.HEVY);
    const held = withImportedHistory(state, first);
    // The very same object comes back, so nothing that compares states by identity sees a change.
    expect(withImportedHistory(held, first)).toBe(held);
    // The ids are made without the unit, so another choice can't turn the same file into new
    // workouts.
    const again = await preview(samples.HEVY, held, 'lb');
    expect([again.sessions, again.sets, again.duplicateSessions]).toEqual([[], [], 1]);
    // Another format, and a start 40 seconds later, give this workout another id. It has to be
    // recognised by its time instead.
    const other = `Date,Workout Name,Exercise Name,Set Order,Weight,Reps\n2024-01-17 18:30:40,Pull,Squat (Barbell),1,60,5`;
    expect((await preview(other, held)).duplicateSessions).toBe(1);
  });

  // Runs for each export of the samples, so a sample that is added there is tested here too.
  it.each(Object.entries(samples))('adds %s once, also after a journey', async (_name, csv) => {
    const first = await preview(csv);
    const held = withImportedHistory(state, first);
    // Local times become other moments in another zone, and with them the ids change. Kathmandu is
    // off by 45 minutes besides whole hours, so comparing hours alone wouldn't do.
    for (const timezone of ['Asia/Dubai', 'Asia/Kathmandu', 'America/Los_Angeles']) {
      const { sessions, duplicateSessions } = await preview(csv, { ...held, timezone });
      expect([sessions, duplicateSessions]).toEqual([[], first.sessions.length]);
    }
  });

  it('adds the same training of another hour, where the one before is in the file too', async () => {
    const day = (clock: string) => `2024-01-17 ${clock}:00,Knees,Squat (Barbell),1,60,5\n`;
    const header = 'Date,Workout Name,Exercise Name,Set Order,Weight,Reps\n';
    const held = withImportedHistory(state, await preview(header + day('08:00')));
    // The evening looks like the stored morning read in another zone. But the file holds that
    // morning as well, so the evening must be a workout of its own.
    const { sessions } = await preview(header + day('08:00') + day('19:00'), held);
    expect(sessions).toMatchObject([{ startedAt: '2024-01-17T17:00:00.000Z' }]);
  });
});

it('puts the past before what was trained here, and has the account look for it', async () => {
  const own = sampleSession(2000);
  const before = { ...state, sessions: [own], cloudOwnerId: 'someone', cloudRecords: [] };
  const after = withImportedHistory(before, await preview(samples.STRONG_OLD));
  // Sessions are kept oldest first, and the user's own stays the same object at the end.
  expect(after.sessions.at(-1)).toBe(own);
  expect(after.cloudRecords).not.toBe(before.cloudRecords);
});
