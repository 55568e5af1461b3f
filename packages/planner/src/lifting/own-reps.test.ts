/*
 * Checks how the lowest rep count asked of a bodyweight or band exercise follows from the sets a
 * person has logged. Each case builds a history with `logged`, overrides reps or effort on its
 * sets, and turns it into a planning request through `person`. The first two cases run the whole
 * of `planDays` and read the resulting blocks, while the last two call `ownReps` directly with a
 * fixed dose, so that only the history or the profile varies.
 */
import { exerciseById } from '@velmo/exercise-catalog';
import { newCareMode } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { logged, uuid } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';
import { todayNow } from '../today';
import { demandOf } from './demand';
import type { Dose } from './dose';
import { ownReps } from './own-reps';

it('asks for one more squat after a set in which a beginner tried how many go', () => {
  const profile = { experience: 'beginner' as const, goal: 'general' as const, daysPerWeek: 3 };
  const reps = [10, 10, 12];
  // With `rir` null and the effort source unknown, the reps alone have to show what the person can
  // do. The best set counts here, not the first or the average: 10, 10, 12 leads to 13.
  const events = logged(PERSON_ID, NOW, 1, [[2, { bodyweight_squat: [null, 10] }]]).map((set, place) => ({
    ...set,
    reps: reps[place] ?? 10,
    rir: null,
    effortSource: 'unknown' as const,
  }));
  const asked = planDays(readPlanningRequest(person({ profile, equipment: placeWith(), events })))
    .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
    .filter(({ exerciseId }) => exerciseId === 'bodyweight_squat')
    .map(({ repRange }) => repRange[0]);
  expect(asked[0]).toBe(13);
});

it('asks for more push-ups each time of who does all that is asked', () => {
  const askedAfter = (...sessions: readonly (readonly [asked: number, done: number])[]) => {
    // Sessions are listed oldest first and spaced two days apart, so three of them fall 6, 4 and 2
    // days before `NOW`.
    const days = sessions.map(
      ([, reps], place) => [2 * (sessions.length - place), { pushup: [null, reps] }] as const,
    );
    const events = logged(PERSON_ID, NOW, 1, days).map((set) => ({ ...set, rir: null }));
    // What was asked travels in `workouts` and what was done in `events`; both are needed to tell
    // that a request was met.
    const workouts = sessions.map(([reps], place) => ({ sessionId: uuid(2, place), reps: { pushup: reps } }));
    const profile = { goal: 'hypertrophy' as const, daysPerWeek: 3 };
    return planDays(readPlanningRequest(person({ profile, equipment: placeWith(), events, workouts })))
      .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
      .find(({ exerciseId }) => exerciseId === 'pushup')?.repRange[0];
  };
  const log = [
    [8, 8],
    [9, 9],
    [10, 10],
  ] as const;
  // Each run sees one more session of the log. The step is not constant: meeting 8 gives 9,
  // meeting 9 gives 10, but the third met request moves from 10 to 12.
  expect([1, 2, 3].map((times) => askedAfter(...log.slice(0, times)))).toEqual([9, 10, 12]);
});

it('asks a sore back for no more bridges than went where just enough was left', () => {
  const bridge = exerciseById('dataset_1408');
  if (!bridge) throw new Error('No exercise');
  const careMode = newCareMode({
    areas: ['lower_back'],
    plan: 'alongside',
    sessionsPerWeek: 2,
    sessionMinutes: 15,
    now: NOW,
  });
  // Three reps left equals the dose's `targetRir`, so the effort was exactly as wanted.
  const events = logged(PERSON_ID, NOW, 1, [[2, { dataset_1408: [null, 14] }]]).map((set) => ({
    ...set,
    rir: 3,
  }));
  const repsOf = (profile: object) => {
    const today = todayNow(readPlanningRequest(person({ profile, equipment: placeWith('bands'), events })));
    const dose: Dose = {
      sets: 2,
      repRange: [12, 20],
      restSeconds: 60,
      targetRir: 3,
      durationSeconds: null,
      reasons: [],
    };
    return ownReps(bridge, dose, today, demandOf(today)).repRange[0];
  };
  // The same 14 logged reps rise to 15 without care mode and stay at 14 with the lower back in
  // care.
  expect([repsOf({}), repsOf({ careMode })]).toEqual([15, 14]);
});

it('finds a band too strong only where the first set falls short as well', () => {
  const raise = exerciseById('dataset_0977');
  if (!raise) throw new Error('No exercise');
  const dose: Dose = {
    sets: 3,
    repRange: [12, 20],
    restSeconds: 60,
    targetRir: 2,
    durationSeconds: null,
    reasons: [],
  };
  const reasonAfter = (...reps: readonly number[]) => {
    const days = [5, 2].map((ago) => [ago, { dataset_0977: [null, 12] }] as const);
    // The modulo gives both days the same three set results, so the pattern appears in two
    // sessions.
    const events = logged(PERSON_ID, NOW, 1, days).map((set, place) => ({
      ...set,
      reps: reps[place % 3] ?? null,
      rir: 2,
    }));
    const today = todayNow(readPlanningRequest(person({ equipment: placeWith('bands'), events })));
    return ownReps(raise, dose, today, demandOf(today)).reason?.code;
  };
  // The floor is 12 reps. In 10, 9, 8 even the first set misses it, whereas 14, 12, 10 starts
  // above it and only the last set drops below, which still counts as progression.
  expect(reasonAfter(10, 9, 8)).toBe('BAND_TOO_STRONG');
  expect(reasonAfter(14, 12, 10)).toBe('BODYWEIGHT_REPS_PROGRESSION');
});
