/*
 * Checks which exercises tooHardIds takes away from somebody after too few reps, and when it
 * leaves them. Each case logs a workout or two, sets the effort where it matters, and asks whether
 * the id is in the set. Where the reps asked for count, a workout with the sessionId of the logged
 * sets says how many they were. Two cases also go through planDays, since a plan must not ask for
 * so little that doing just that looks like weakness.
 */
import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from '../people/people.testing';
import { planDays } from '../plan-days';
import { readPlanningRequest } from '../planning-request';
import { tooHardIds } from './reps-lately';

// The same four reps count as too few with none left and as enough with four left, so the count
// alone doesn't decide. The helper has to keep a single parameter, because map hands it the index
// as well.
it('takes four pull-ups for too few only where no more would have gone', () => {
  const isTooHard = (rir: number) => {
    const events = logged(PERSON_ID, NOW, 1, [[2, { pullup: [null, 4] }]]).map((set) => ({
      ...set,
      rir,
      effortSource: 'reportedRir' as const,
    }));
    return tooHardIds(readPlanningRequest(person({ events }))).has('pullup');
  };
  expect([0, 4].map(isTooHard)).toEqual([true, false]);
});

// This closes a circle: a hard day leads to a plan, the lower end of its range is done exactly,
// and the result is judged again.
it('asks for no so few squats after a hard day that whoever does them seems too weak for more', () => {
  const profile = { experience: 'beginner' as const, goal: 'general' as const, daysPerWeek: 4 };
  const hard = logged(PERSON_ID, NOW, 1, [[3, { bodyweight_squat: [null, 7] }]]).map((set) => ({
    ...set,
    rir: 0,
  }));
  const days = planDays(readPlanningRequest(person({ profile, equipment: placeWith(), events: hard })));
  const squats = days
    .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
    .filter(({ exerciseId }) => exerciseId === 'bodyweight_squat');
  // Zero stands for no squats planned at all; the check that more than zero were asked for keeps
  // that from passing unnoticed.
  const [asked = 0] = squats[0]?.repRange ?? [];
  // The effort is unknown here, so no reps in reserve can speak for the user and the count has to
  // be enough by itself.
  const done = logged(PERSON_ID, NOW, 1, [[1, { bodyweight_squat: [null, asked] }]]).map((set) => ({
    ...set,
    rir: null,
    effortSource: 'unknown' as const,
  }));
  expect(asked).toBeGreaterThan(0);
  expect(tooHardIds(readPlanningRequest(person({ profile, events: done }))).has('bodyweight_squat')).toBe(
    false,
  );
});

// Both cases end with two reps two days ago. Eight reps four days before that save the exercise,
// two don't.
it('keeps pull-ups for who had one bad day, and not for who only had bad ones', () => {
  const isTooHard = (before: number) => {
    const events = logged(PERSON_ID, NOW, 1, [
      [6, { pullup: [null, before] }],
      [2, { pullup: [null, 2] }],
    ]);
    return tooHardIds(readPlanningRequest(person({ events }))).has('pullup');
  };
  expect([8, 2].map(isTooHard)).toEqual([false, true]);
});

it('takes rounds of two for too few only where more were asked for', () => {
  const isTooHard = (asked: number) => {
    const events = logged(PERSON_ID, NOW, 1, [[2, { band_assisted_pullup: [null, 2] }]]).map((set) => ({
      ...set,
      restBeforeSeconds: 8,
    }));
    // The id is taken from the logged sets, as a workout under another one would say nothing about
    // them.
    const workouts = [{ sessionId: events[0]?.sessionId ?? '', reps: { band_assisted_pullup: asked } }];
    return tooHardIds(readPlanningRequest({ ...person({ events }), workouts })).has('band_assisted_pullup');
  };
  // A falling scheme tells of one.
  expect([2, 5, 1].map(isTooHard)).toEqual([false, true, true]);
});

// The plan and the judgement have to share the number: three is what a first plan asks for, so
// three done when three were asked for is no failure. The same three out of five are.
it('asks for three first pull-ups, and leaves them to whoever does just those', () => {
  const profile = { experience: 'intermediate' as const, goal: 'hypertrophy' as const };
  const equipment = placeWith('pullup_bar');
  const pullups = planDays(readPlanningRequest(person({ profile, equipment })))
    .flatMap(({ decision }) => ('plan' in decision ? (decision.plan?.blocks ?? []) : []))
    .find(({ exerciseId }) => exerciseId === 'pullup');
  expect(pullups?.repRange[0]).toBe(3);

  const events = logged(PERSON_ID, NOW, 1, [[2, { pullup: [null, 3] }]]).map((set) => ({
    ...set,
    rir: null,
    effortSource: 'unknown' as const,
  }));
  const isTooHard = (asked: number) => {
    const workouts = [{ sessionId: events[0]?.sessionId ?? '', reps: { pullup: asked } }];
    return tooHardIds(readPlanningRequest({ ...person({ events }), workouts })).has('pullup');
  };
  expect([3, 5].map(isTooHard)).toEqual([false, true]);
});

// Both conditions are needed: five of five with 3 left keeps the lift, but five of eight, or five
// of five with none left, loses it.
it('leaves a weight that can only go five times to whoever was asked for no more, and had some left', () => {
  const isTooHard = (asked: number, rir: number) => {
    const events = logged(PERSON_ID, NOW, 1, [
      [5, { single_leg_rdl: [16, 5] }],
      [2, { single_leg_rdl: [16, 5] }],
    ]).map((set) => ({ ...set, rir }));
    // Each set carries the id of its session, so the Set leaves one workout for each of the two
    // sessions.
    const workouts = [...new Set(events.map(({ sessionId }) => sessionId))].map((sessionId) => ({
      sessionId,
      reps: { single_leg_rdl: asked },
    }));
    return tooHardIds(readPlanningRequest({ ...person({ events }), workouts })).has('single_leg_rdl');
  };
  expect([isTooHard(5, 3), isTooHard(8, 3), isTooHard(5, 0)]).toEqual([false, true, true]);
});

// Neither time nor ease is enough alone: 15 days with 20 easy reps and 22 days with 12 both keep
// the weight away, and only 22 days with 20 reps bring it back. The exact limits between these
// numbers aren't pinned down here.
it('tries a weight that hardly went again after three weeks, once the same movement without it is easy', () => {
  const isTooHard = (daysAgo: number, repsWithout: number) => {
    const events = logged(PERSON_ID, NOW, 1, [
      [daysAgo, { single_leg_rdl: [12, 2] }],
      [2, { bodyweight_single_leg_rdl: [null, repsWithout] }],
    ]);
    return tooHardIds(readPlanningRequest(person({ events }))).has('single_leg_rdl');
  };
  expect([isTooHard(15, 20), isTooHard(22, 12), isTooHard(22, 20)]).toEqual([true, true, false]);
});
