/*
 * Runs reading and writing of health data against the web version of Health Connect, a shared
 * `healthStore` object whose records, refused kinds and absence each test sets for itself. A test
 * fills the store with `put`, calls `readHealthDevice` and looks at the observations of one kind.
 * The clock stands at ten in the morning on 16 March 2026, so the two weeks begin on the 3rd. The
 * last two tests go further: one carries readings into the app's state, the other compares the
 * permissions asked for with those in app.json.
 */
import type { HealthConnectRecord } from 'react-native-health-connect';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import app from '../../../../app.json';
import { healthConnect, healthStore } from '../../../device/health-connect.web';
import { initialState } from '../../../state/initial-state';
import { readHealthDevice, writeHealthWorkouts } from './health-device';
import { withHealthReading } from './health-import';

/**
 * A time without a zone is read as local time, so `at(14, '22:00')` is ten in the evening wherever
 * the test runs, just as the code under test reckons its days.
 */
const at = (day: number, clock: string) =>
  new Date(`2026-03-${String(day).padStart(2, '0')}T${clock}`).toISOString();
const meta = (id: string, dataOrigin = 'watch') => ({ id, dataOrigin }) as HealthConnectRecord['metadata'];

beforeEach(() => {
  // Only `Date` is faked: timers stay real, so nothing awaited has to be moved along by hand.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2026-03-16T10:00') });
  // The store is shared between tests, so a refusal left by one would change what the next can
  // read.
  Object.assign(healthStore, { records: [], refused: new Set(), isMissing: false });
});
afterEach(() => {
  vi.useRealTimers();
});

const put = (...records: unknown[]) => {
  healthStore.records = records as HealthConnectRecord[];
};
const steps = (day: number, count: number) => ({
  recordType: 'Steps',
  startTime: at(day, '08:00'),
  endTime: at(day, '09:00'),
  count,
});
const weight = (id: string, day: number, inKilograms: number) => ({
  recordType: 'Weight',
  time: at(day, '08:00'),
  weight: { inKilograms },
  metadata: meta(id),
});
const read = async (kind: string) => (await readHealthDevice()).filter((each) => each.kind === kind);

describe('reading', () => {
  it('counts the steps of each of the last 14 days, and only days with energy', async () => {
    // The 999 steps of the 2nd fall just before the window. What remains is 4000 on the 3rd,
    // twelve empty days told as 0, and 500 on the 16th: 14 values.
    put(steps(2, 999), steps(3, 4000), steps(16, 500), {
      recordType: 'ActiveCaloriesBurned',
      startTime: at(15, '09:00'),
      endTime: at(15, '10:00'),
      energy: { value: 12_000, unit: 'kilocalories' },
    });
    const days = await read('steps');
    expect(days.map(({ value }) => value)).toEqual([4000, ...Array(12).fill(0), 500]);
    expect(days.at(-1)?.end).toBe(at(16, '10:00'));
    // The 12,000 kcal are capped, and the days without energy give no row at all, unlike those
    // without steps.
    expect(await read('active_energy')).toMatchObject([{ value: 10_000 }]);
  });

  it('believes the device that saw the most of a night, without the time awake', async () => {
    const night = (id: string, origin: string, start: string, end: string, awakeUntil?: string) => ({
      recordType: 'SleepSession',
      startTime: at(14, start),
      endTime: at(15, end),
      metadata: meta(id, origin),
      ...(awakeUntil && {
        stages: [
          { startTime: at(14, start), endTime: at(14, awakeUntil), stage: 1 },
          { startTime: at(14, awakeUntil), endTime: at(15, '05:30'), stage: 4 },
          { startTime: at(15, '05:30'), endTime: at(15, end), stage: 7 },
        ],
      }),
    });
    // The watch ran for 480 minutes, of which 23:00 to 05:30 was sleep: 390. The ring has no
    // stages, so its 390 count in full. Time awake would make it 480, and adding both devices 780.
    // The night goes by the day on which it ends.
    put(night('a', 'watch', '22:00', '06:00', '23:00'), night('b', 'ring', '23:30', '06:00'));
    expect(await read('sleep')).toMatchObject([{ id: 'health_connect:sleep:2026-03-15', value: 390 }]);
  });

  it('leaves out what nobody weighs, and hearts that beat like no heart', async () => {
    const heart = (day: number, beatsPerMinute: number) => ({
      recordType: 'RestingHeartRate',
      time: at(day, '07:00'),
      beatsPerMinute,
    });
    put(
      weight('a', 10, 29.9),
      weight('b', 10, 30),
      weight('c', 11, 300.1),
      heart(10, 29),
      heart(11, 60),
      heart(11, 65),
    );
    // Exactly 30 kg still counts, while 29.9 and 300.1 don't. Of the hearts, 29 is dropped, and
    // the mean of 60 and 65, 62.5, is rounded up to 63.
    expect(await read('weight')).toMatchObject([{ id: 'health_connect:weight:b', value: 30 }]);
    expect(await read('resting_hr')).toMatchObject([{ start: at(11, '08:00'), value: 63 }]);
  });

  it('knows the latest readings of a watch that writes many', async () => {
    // Twelve readings a day from the 4th reach into the 14th. One page holds the latest 100, so
    // the first 30 are lost, which are 60 hours: the oldest reading left is from noon on the 6th.
    const hearts = Array.from({ length: 130 }, (_, index) => ({
      recordType: 'RestingHeartRate',
      time: new Date(Date.parse(at(4, '00:00')) + index * 2 * 3_600_000).toISOString(),
      beatsPerMinute: 60,
    }));
    put(...hearts);
    const days = (await read('resting_hr')).map(({ id }) => id.slice(-2));
    expect([days[0], days.at(-1)]).toEqual(['06', '14']);
  });

  it('goes on without what it may not read, but says when that is everything', async () => {
    put(steps(16, 5), weight('a', 10, 80));
    healthStore.refused = new Set(['Weight']);
    expect(await read('weight')).toEqual([]);
    expect(await read('steps')).toHaveLength(14);
    healthStore.refused = new Set([
      'Steps',
      'ExerciseSession',
      'ActiveCaloriesBurned',
      'Weight',
      'SleepSession',
      'RestingHeartRate',
    ]);
    await expect(readHealthDevice()).rejects.toThrow('We need your permission to read your health data.');
    healthStore.isMissing = true;
    await expect(readHealthDevice()).rejects.toThrow("We can't reach Health Connect");
    // With nothing to write the store isn't even opened, so its absence doesn't matter here.
    expect(await writeHealthWorkouts([])).toEqual([]);
  });
});

it('takes each weighing into the log once, also when it was deleted there', async () => {
  put(weight('a', 10, 80.04), weight('b', 10, 81), weight('c', 12, 82));
  let ids = 0;
  const newId = () => `00000000-0000-4000-8000-00000000000${++ids}`;
  const entry = { id: newId(), date: at(12, '21:00'), kg: 79 };
  const state = { ...initialState(), healthImportEnabled: true, bodyweights: [entry] };
  const readings = await readHealthDevice();
  const next = withHealthReading(state, readings, newId);
  expect(next.bodyweights.map(({ kg }) => kg)).toEqual([79, 80.04, 81]);
  // Only the log is put back. The rest of the state still comes from the first import, and that is
  // what keeps the deleted weighings from returning.
  const without = { ...next, bodyweights: [entry] };
  expect(withHealthReading(without, readings, newId).bodyweights).toEqual([entry]);
  expect(
    withHealthReading({ ...state, healthImportEnabled: false }, readings, newId).healthImports,
  ).toBeUndefined();
});

it('asks for nothing that the app doesn’t declare: Android would refuse it unasked', async () => {
  const ask = vi.spyOn(healthConnect, 'requestPermission');
  await readHealthDevice();
  const [start, end] = [at(15, '09:00'), at(15, '10:00')];
  await writeHealthWorkouts([{ sessionId: 'a', kind: 'strength', start, end, title: 'Push' }]);
  // Each call holds one list of permissions, so two levels are flattened. A read of
  // `ActiveCaloriesBurned` becomes `READ_ACTIVE_CALORIES_BURNED`, and `ExerciseSession` loses its
  // second word as in Android's own names.
  const names = ask.mock.calls.flat(2).map(({ accessType, recordType }) => {
    const words = recordType.replace('Session', '').replace(/(?<=[a-z])(?=[A-Z])/g, '_');
    return `android.permission.health.${accessType}_${words}`.replace(/\w+$/, (name) => name.toUpperCase());
  });
  const declared = app.expo.android.permissions.filter((name) => name.includes('.health.'));
  // Equality works both ways: a permission that is declared but not asked for fails too.
  expect(names.sort()).toEqual(declared.sort());
});
