/*
 * Checks the three progression tracks through progressionTracks, from sets placed some days before
 * a fixed present. Small helpers make the sets and pick one track by its kind. The cases cover the
 * empty state first, then strength, endurance and mobility, mostly at the borders: between the
 * last four weeks and the four before, between two statuses, and between sets that count and those
 * that don't.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { describe, expect, it } from 'vitest';
import { estimatedOneRepMax } from '../../load/one-rep-max';
import { daysAfter, testSet } from '../../testing/sample-sets.testing';
import type { PerformanceStatus } from './assessment';
import { progressionTracks } from './progression-tracks';

const NOW = '2026-03-30T10:00:00.000Z';
type Fields = Partial<SetEvent> & { readonly loadKg?: number };

/**
 * The fields come last, so a case can override whatever was set before them, such as the session.
 */
const done = (exerciseId: string, daysAgo: number, fields: Fields) =>
  testSet({ exerciseId, occurredAtUtc: daysAfter(NOW, -daysAgo), ...fields });
const track = (kind: string, events: readonly SetEvent[]) =>
  progressionTracks({ events, now: NOW }).find((one) => one.kind === kind);
/**
 * With one repetition the load is its own estimated max, so the expected numbers can be read
 * straight from the loads.
 */
const single = (exerciseId: string, daysAgo: number, loadKg: number, fields: Fields = {}) =>
  done(exerciseId, daysAgo, { reps: 1, loadKg, ...fields });

// This also pins the order of the tracks, on which the cases that take the first one for strength
// rely.
it('shows three empty tracks before the first set', () => {
  expect(progressionTracks({ events: [], now: NOW })).toMatchObject(
    ['strength', 'endurance', 'mobility'].map((kind) => ({
      kind,
      status: 'none',
      items: [],
      weekly: [0, 0, 0, 0, 0, 0, 0, 0],
    })),
  );
});

describe('the strength track', () => {
  // The weeks run from the oldest to the latest. A set exactly 28 days old still belongs to the
  // fourth week, and one of 27.9 days opens the recent half.
  it('tells the best of the last four weeks and of those before', () => {
    const events = [single('barbell_bench', 28, 100), single('barbell_bench', 27.9, 103)];
    expect(track('strength', events)).toMatchObject({
      items: [{ exerciseId: 'barbell_bench', from: 100, to: 103, unit: 'kg', better: true }],
      weekly: [0, 0, 0, 100, 103, 0, 0, 0],
    });
  });

  // Each lift has the same 100 kg before and now, so the status can come only from the verdicts
  // passed in. A rise and a fall cancel out, and a lift without a verdict doesn't hold back one
  // that falls.
  it.each<[string, PerformanceStatus[]]>([
    ['up', ['improving', 'possiblePerformancePlateau']],
    ['steady', ['improving', 'performanceDecline']],
    ['steady', ['possiblePerformancePlateau', 'notComparable']],
    ['untold', ['insufficientEvidence', 'notComparable']],
    ['down', ['performanceDecline', 'insufficientEvidence']],
  ])('goes %s as its lifts do', (status, ways) => {
    const ids = ['barbell_bench', 'barbell_squat'];
    const events = ids.flatMap((id) => [single(id, 30, 100), single(id, 1, 100)]);
    const lifts = new Map(ids.flatMap((id, place) => (ways[place] ? [[id, ways[place]] as const] : [])));
    expect(progressionTracks({ events, now: NOW, lifts })[0]?.status).toBe(status);
  });

  // One rise beside one plateau is up in the table above. Here it stays steady, because the
  // verdicts on the three lifts without sets count too: one of five is too few.
  it('rises with no lift that goes up while the others stand still', () => {
    const ids = ['barbell_bench', 'barbell_squat', 'barbell_row', 'lat_pulldown', 'db_curl'];
    const events = ids.slice(0, 2).flatMap((id) => [single(id, 30, 100), single(id, 1, 100)]);
    const lifts = new Map(
      ids.map((id, place) => [id, place === 0 ? 'improving' : 'possiblePerformancePlateau'] as const),
    );
    expect(progressionTracks({ events, now: NOW, lifts })[0]?.status).toBe('steady');
  });

  // 56 days are exactly eight weeks and already outside, so there is nothing to compare with.
  it('is new without earlier sets, and forgets those of eight weeks ago', () => {
    const events = [single('barbell_bench', 56, 100), single('barbell_bench', 1, 100)];
    expect(track('strength', events)).toMatchObject({ status: 'new', items: [{ from: null, to: 100 }] });
  });

  it('is not moved by a digit too many', () => {
    const trained = [30, 20, 10].map((daysAgo) => single('barbell_bench', daysAgo, 100));
    const items = track('strength', [...trained, single('barbell_bench', 1, 1000)])?.items;
    expect(items).toMatchObject([{ from: 100, to: 100 }]);
  });

  // The fourth lift has one set where the others have two, so it falls out. The items come in the
  // order of their ids, not of the training.
  it('follows the three lifts trained most', () => {
    const lifts = ['barbell_squat', 'barbell_bench', 'barbell_deadlift', 'barbell_ohp'];
    const events = lifts.flatMap((lift, place) =>
      Array.from({ length: place === 3 ? 1 : 2 }, (_, day) => single(lift, day + 1, 100)),
    );
    const items = track('strength', events)?.items.map(({ exerciseId }) => exerciseId);
    expect(items).toEqual(['barbell_bench', 'barbell_deadlift', 'barbell_squat']);
  });

  // The expected value comes from the shared estimate rather than a fixed number, so the two can't
  // drift apart unnoticed.
  it('tells the same max of a long set as the records do', () => {
    const events = [single('barbell_bench', 1, 100, { reps: 15 })];
    expect(track('strength', events)?.items).toMatchObject([{ to: estimatedOneRepMax(100, 15) }]);
  });

  // One set hurt, one was a warm-up, and the last two belong to exercises that this track doesn't
  // follow.
  it('leaves out what says nothing about strength', () => {
    const bench = (fields: Fields) => single('barbell_bench', 1, 100, fields);
    const events = [
      bench({ painReported: true }),
      bench({ kind: 'warmup' }),
      single('db_curl', 1, 20),
      single('assisted_pullup', 1, 40),
    ];
    expect(track('strength', events)?.items).toEqual([]);
  });

  it('weighs the body with what hangs from it', () => {
    const pullUp = exerciseById('weighted_pullup');
    if (!pullUp) throw new Error('No such exercise');
    const fromBelts = (bodyweightKg: number | null) => {
      const events = [
        done(pullUp.id, 30, { reps: 1, loadKg: 5 }),
        done(pullUp.id, 1, { reps: 1, loadKg: 12.5 }),
      ];
      const weighed = events.map((set) => ({ ...set, load: { ...set.load, bodyweightKg } }));
      // isMainLift asks for a staple, so this copy is marked as one, whatever the catalog says of
      // the pull-up.
      return progressionTracks({ events: weighed, now: NOW, catalog: [{ ...pullUp, staple: true }] })[0]
        ?.items;
    };
    // 80 kg of body with 5 and 12.5 kg on the belt make 85 and 92.5. Without a bodyweight the
    // moved load is unknown, and no item appears.
    expect(fromBelts(80)).toMatchObject([{ from: 85, to: 92.5 }]);
    expect(fromBelts(null)).toEqual([]);
  });
});

describe('the endurance track', () => {
  const run = (daysAgo: number, minutes: number, fields: Fields = {}) =>
    done('treadmill_run', daysAgo, { durationSeconds: minutes * 60, ...fields });

  // A tenth more is still steady. A fall has to be much larger than a rise to count: 64 minutes
  // after 95 are a third less and still steady, 60 are not.
  it.each([
    [100, 95, 'steady'],
    [110, 100, 'steady'],
    [120, 95, 'up'],
    [64, 95, 'steady'],
    [60, 95, 'down'],
    [0, 95, 'down'],
    [100, 0, 'new'],
  ])('with %i minutes after %i is %s', (recent, earlier, status) => {
    // Runs of zero minutes are dropped, so that 0 in the table means no run at all.
    const events = [run(1, recent), run(30, earlier)].filter(({ durationSeconds }) => durationSeconds);
    expect(track('endurance', events)?.status).toBe(status);
  });

  // Four earlier weeks and two recent ones have 30 minutes each. Weeks without any training don't
  // count, so both halves come to 30 a week.
  it('leaves weeks off out', () => {
    const weekly = [50, 43, 36, 29, 8, 1].map((daysAgo) => run(daysAgo, 30));
    expect(track('endurance', weekly)?.status).toBe('steady');
    // One who lifted in those weeks has run less.
    const lifted = [22, 15].map((daysAgo) => single('barbell_bench', daysAgo, 60));
    // Lifting makes the two empty weeks count as trained: 60 minutes over four weeks are 15 a
    // week, half of what it was.
    expect(track('endurance', [...lifted, ...weekly])?.status).toBe('down');
  });

  // The two runs of one session make a single outing of 25 minutes and 5 km, or 300 seconds for a
  // kilometre. The run of 399 metres would be faster, but is too short for a pace; its minute
  // still brings the week to 26.
  it('tells the longest outing and the best pace', () => {
    const sessionId = 'intervals';
    const events = [
      run(30, 30, { distanceMeters: 5000 }),
      run(2, 10, { distanceMeters: 2000, sessionId }),
      run(1.99, 15, { distanceMeters: 3000, sessionId }),
      run(1, 1, { distanceMeters: 399 }),
    ];
    expect(track('endurance', events)).toMatchObject({
      weekly: [0, 0, 0, 30, 0, 0, 0, 26],
      items: [
        { unit: 'min', from: 30, to: 25, better: true },
        { unit: 's/km', from: 360, to: 300, better: false },
      ],
    });
  });
});

describe('the mobility track', () => {
  // Four sets of ten repetitions at 3 seconds each are 120 seconds, the 2 minutes of the last
  // week.
  it('counts repetitions as time, and leaves rehabilitation out', () => {
    const stretch = Array.from({ length: 4 }, () => done('cat_cow', 1, { reps: 10 }));
    expect(track('mobility', stretch)).toMatchObject({
      status: 'new',
      weekly: [0, 0, 0, 0, 0, 0, 0, 2],
      items: [],
    });
  });

  it('compares the longest holds', () => {
    const holds = [done('plank', 30, { durationSeconds: 30 }), done('plank', 1, { durationSeconds: 45 })];
    expect(track('mobility', holds)).toMatchObject({
      status: 'up',
      items: [{ exerciseId: 'plank', from: 30, to: 45, unit: 's', better: true }],
    });
    // An old hold alone gives no item, and a plank adds no stretching minutes, so there is nothing
    // that could have fallen.
    expect(track('mobility', holds.slice(0, 1))?.status).toBe('none');
  });
});
