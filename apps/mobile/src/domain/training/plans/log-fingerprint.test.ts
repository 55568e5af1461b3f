/*
 * Checks that the fingerprints of the set log and of the workouts change with whatever changes in
 * them. The one for sets is a running sum that starts from the log asked about before, so the many
 * logs here also test that sums reached by different ways agree.
 */
import type { SetEvent } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { sampleSession, sampleSet } from '../../../state/samples';
import { logFingerprint, sessionsFingerprint } from './log-fingerprint';

const log = Array.from({ length: 300 }, (_, number) => sampleSet(number, Math.floor(number / 20)));

it('tells a log from each that differs in one set or two', () => {
  const revised = (place: number, changes: Partial<SetEvent>) => (set: SetEvent, at: number) =>
    at === place ? { ...set, revision: set.revision + 1, ...changes } : set;
  // Each of the 300 places gives six logs: a set removed, added, revised, revised with other reps,
  // revised along with its neighbour, or with another load at the same revision.
  const others = log.flatMap((set, place) => [
    log.filter((_, at) => at !== place),
    [...log, { ...set, id: sampleSet(1000 + place).id }],
    log.map(revised(place, {})),
    log.map(revised(place, { reps: 9 })),
    log.map(revised(place, { reps: 9 })).map(revised((place + 1) % log.length, { reps: 7 })),
    log.map((each, at) => (at === place ? { ...each, load: { ...each.load, value: 62.5 } } : each)),
  ]);
  const prints = others.map(logFingerprint);
  // That makes 1 + 1800 different prints; two logs with the same print would make the set smaller.
  expect(new Set([logFingerprint(log), ...prints]).size).toBe(1 + others.length);
  // Read anew, as after the app's start.
  expect(others.map((other) => logFingerprint(other.map((set) => ({ ...set }))))).toEqual(prints);
});

it('tells which workout runs', () => {
  const sessions = (...active: number[]) =>
    [0, 1, 2].map((number) =>
      sampleSession(number, { status: active.includes(number) ? 'active' : 'completed' }),
    );
  // The count is 3 in the first four cases, so only the sum can tell which workout is active.
  const prints = [sessions(), sessions(0), sessions(1), sessions(2), sessions().slice(1)].map(
    sessionsFingerprint,
  );
  expect(new Set(prints).size).toBe(prints.length);
});
