/*
 * Checks what the log before the running workout says of an exercise: its last sets, the set to
 * beat and the nearest lift already done. Each test builds a small log, opens a WorkoutPast on it
 * and asks by exercise. The session id 'now' belongs to none of the logged sets, so none is left
 * out as part of the running workout.
 */
import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { expect, it } from 'vitest';
import { sampleId, sampleSet } from '../../../state/samples';
import { testSet } from '../sample-workout.testing';
import { WorkoutPast } from './workout-past';

it('knows how long a hold was last time, though it shows no strength', () => {
  const hold = (day: number, durationSeconds: number) =>
    sampleSet(day, day, {
      exerciseId: 'plank',
      variantId: 'plank',
      kind: 'skill',
      reps: null,
      durationSeconds,
      load: { ...sampleSet(0).load, value: null, unit: null, semantics: 'bodyweightOnly' },
    });
  const planned = { ...hold(5, 60), completion: 'planned' as const };
  const past = new WorkoutPast([hold(1, 20), hold(3, 30), planned], 'now', '2030-01-01T00:00:00.000Z');
  // Holds give no comparable history, so the past falls back to completed holds and skills. Only
  // the latest session counts, which leaves 30 and not 20, and the planned 60 is no past at all.
  expect(past.of('plank').last.map(({ durationSeconds }) => durationSeconds)).toEqual([30]);
  expect(past.bestOf('plank')).toBeUndefined();
});

it('knows the nearest lift to one that was never done', () => {
  const lift = (exerciseId: string, day: number): SetEvent => {
    const set = testSet(day, exerciseId, {
      reps: 10,
      loadKg: 10,
      occurredAtUtc: `2026-03-0${day}T17:00:00Z`,
    });
    const semantics = exerciseById(exerciseId)?.loadSemantics ?? 'unknown';
    return { ...set, load: { ...set.load, unit: 'kg', semantics } };
  };
  const log = [lift('db_curl', 1), lift('db_lateral_raise', 2), lift('barbell_curl', 3)];
  const past = new WorkoutPast(log, 'now', '2030-01-01T00:00:00.000Z');
  const nearestTo = (id: string) => {
    const exercise = exerciseById(id);
    return exercise && past.nearestTo(exercise)?.exerciseId;
  };
  // A match needs the same load semantics, pattern and direct muscle, and the latest match wins.
  // The oldest lift, db_curl, can therefore come out for incline_db_curl only because neither
  // later one passes.
  expect(['incline_db_curl', 'ez_curl', 'leg_press'].map(nearestTo)).toEqual([
    'db_curl',
    'barbell_curl',
    undefined,
  ]);
});

it('tells neither a mistyped load of last time nor takes it for the best', () => {
  const done = (day: number, place: number, loadKg: number): SetEvent =>
    testSet(10 * day + place, 'barbell_squat', {
      sessionId: sampleId(2, day),
      reps: 8,
      loadKg,
      occurredAtUtc: `2026-03-0${day}T17:0${place}:00Z`,
    });
  const lastTime = (...loads: number[]) => {
    const log = [done(1, 1, 60), done(1, 2, 62.5), ...loads.map((kg, place) => done(3, place, kg))];
    const past = new WorkoutPast(log, 'now', '2030-01-01T00:00:00.000Z');
    return [
      past.of('barbell_squat').last.map(({ load }) => load.value),
      past.bestOf('barbell_squat')?.load.value,
    ];
  };
  expect(lastTime(60, 600, 65)).toEqual([[60, 65], 65]);
  // With both sets of day 3 dropped, that day has nothing left to compare, so day 1 becomes the
  // last time.
  expect(lastTime(600, 600)).toEqual([[60, 62.5], 62.5]);
});

it('calls best what a new record has to beat, be there a heavier set', () => {
  const log = [
    [40, 12],
    [45, 7],
  ].map(([loadKg = 0, reps = 0], place) =>
    testSet(place + 1, 'lat_pulldown', {
      sessionId: sampleId(2, place),
      ...{ reps, loadKg, occurredAtUtc: `2026-03-0${place + 1}T17:00:00Z` },
    }),
  );
  // By load alone the 45 kg set would win; heaviestSet is asked only where setToBeat finds
  // nothing.
  expect(new WorkoutPast(log, 'now', '2030-01-01T00:00:00.000Z').bestOf('lat_pulldown')).toBe(log[0]);
});

it('takes the set with more reps for the best where the heavier one is so only in the other unit', () => {
  const done = (day: number, value: number, unit: 'kg' | 'lb', reps: number): SetEvent => {
    const set = testSet(day, 'barbell_bench', {
      sessionId: sampleId(2, day),
      reps,
      occurredAtUtc: `2026-03-0${day}T17:00:00Z`,
    });
    return { ...set, load: { ...set.load, value, unit } };
  };
  // 170 lb is about 77.1 kg, so the first set is heavier by only some 0.4 kg, and the tenth rep
  // decides.
  const log = [done(1, 77.5, 'kg', 9), done(3, 170, 'lb', 10)];
  expect(new WorkoutPast(log, 'now', '2030-01-01T00:00:00.000Z').bestOf('barbell_bench')).toBe(log[1]);
});
