/*
 * Checks plans made under pressure: little time, little equipment or a crowded gym. Most tests
 * build people, plan their days and compare exercise ids, times or rests of the resulting blocks;
 * some let a person train for weeks first, since certain faults show only with a history. Extra
 * blocks are taken out where the exercises themselves are compared. Several tests also demand a
 * least number of results, because a filter over nothing would pass without proving anything.
 */
import { MS_PER_DAY } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  isBigLift,
  isExtraBlock,
  isForTrunkMuscles,
  OFF_TRAINING_MIX,
  type SessionPlan,
  stationOf,
} from '@velmo/training-engine';
import { expect, test } from 'vitest';
import { trainedDays } from './people/athlete.testing';
import { PEOPLE, person, placeWith } from './people/people.testing';
import { sessionsOf } from './people/sessions.testing';
import { STYLED_PEOPLE } from './people/styled-people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

test('in half the time a workout keeps its first exercises', () => {
  for (const body of Object.values({ ...PEOPLE, ...STYLED_PEOPLE })) {
    // Only the first day with a short version is judged, and people without one are skipped.
    const day = planDays(readPlanningRequest(body)).find(({ short }) => short);
    if (day?.decision.kind !== 'workout' || !day.short) continue;
    const whole = day.decision.plan.blocks.map(({ exerciseId }) => exerciseId);
    const short = day.short.plan.blocks.filter((block) => !isExtraBlock(block));
    expect(short.length).toBeGreaterThan(1);
    // Measured on the short plan, not the whole one: of 5 exercises, 3.5 and so at least 4 must
    // come from the whole workout.
    expect(short.filter(({ exerciseId }) => whole.includes(exerciseId)).length).toBeGreaterThanOrEqual(
      0.7 * short.length,
    );
  }
});

test('in half the time every workout of a week still begins with its first lift', () => {
  const days = Object.values(PEOPLE).flatMap((body) => planDays(readPlanningRequest(body)));
  const firstOf = (plan: SessionPlan | undefined) =>
    plan?.blocks.find((block) => !isExtraBlock(block))?.exerciseId;
  // Each pair holds the first lift of the whole workout and that of its short version, so a
  // failure shows both ids.
  const firsts = days.flatMap(({ decision, short }) =>
    decision.kind === 'workout' && short ? [[firstOf(decision.plan), firstOf(short.plan)]] : [],
  );
  // Without this the next check would also pass if hardly any day had a short version.
  expect(firsts.length).toBeGreaterThan(20);
  expect(firsts.filter(([whole, short]) => whole !== short)).toEqual([]);
});

test('a day that is made shorter keeps to its exercises, and the bench press rather than a small one', () => {
  const profile = { experience: 'intermediate', goal: 'general', durationMinutes: 60 } as const;
  const body = person({ profile: { ...profile, daysPerWeek: 3, scheduledWeekdays: [0, 2, 4] } });
  // The first nine days are history, and now moves on by nine days to match, so the plan is for
  // the day after them.
  const events = trainedDays(body, { benchKg: 85, bodyKg: 80, weeklyGain: 0.006, rates: true }, 2)
    .slice(0, 9)
    .flatMap(({ sets }) => sets);
  const now = new Date(Date.parse(body.now) + 9 * MS_PER_DAY).toISOString();
  // History and moment are the same for both calls; only the options differ, so any change in the
  // exercises comes from the shorter time.
  const idsOf = (options: typeof body.options) => {
    const [today] = planDays(readPlanningRequest({ ...body, events, now, options }));
    return today?.decision.kind === 'workout'
      ? today.decision.plan.blocks.filter((block) => !isExtraBlock(block)).map(({ exerciseId }) => exerciseId)
      : [];
  };
  const [whole, short] = [idsOf({}), idsOf({ durationMinutes: 45 })];
  expect(whole).toContain('db_bench');
  expect(short).toContain('db_bench');
  // The shorter day may drop exercises but not bring in new ones.
  expect(short.filter((id) => !whole.includes(id))).toEqual([]);
});

test.each([20, 30, 45])(
  'whoever has %i minutes today is done by then, warm-up and stretches included',
  (told) => {
    const minutes = Object.values(PEOPLE).flatMap((body) => {
      const [today] = planDays(readPlanningRequest({ ...body, options: { durationMinutes: told } }));
      // A run has its own length.
      return today?.decision.kind === 'workout' && today.decision.plan.focus !== 'cardio'
        ? [today.decision.plan.estimatedSeconds / 60]
        : [];
    });
    // Math.max of an empty list is -Infinity, which would pass the next check, so there must be
    // sessions to measure.
    expect(minutes.length).toBeGreaterThan(5);
    // The estimate may run over by less than two minutes: with 20 told, 21.9 passes and 22 fails.
    expect(Math.max(...minutes)).toBeLessThan(told + 2);
  },
);

test('twenty minutes hold three exercises, though a single kettlebell is lifted on one leg after the other', () => {
  const body = person({
    profile: { goal: 'general', birthYear: 1981, durationMinutes: 20, trainingMix: OFF_TRAINING_MIX },
    equipment: { ...placeWith('kettlebell'), availableLoadsKg: { kettlebell: [12] } },
  });
  const athlete = { benchKg: 33, bodyKg: 70, weeklyGain: 0.01, rates: true, kettlebellsKg: [12] };
  const sizes = trainedDays(body, athlete, 8).flatMap(({ workout }) => workout?.plan.blocks.length ?? []);
  // Eight weeks with three workouts each. Days without one add no number, so a missed workout
  // shows here and not as a size of 0.
  expect(sizes.length).toBe(24);
  expect(Math.min(...sizes)).toBe(3);
});

test('twenty minutes without any kit have work for trained legs from the first day on', () => {
  const profile = {
    ...({ experience: 'intermediate', durationMinutes: 20, trainingMix: OFF_TRAINING_MIX } as const),
    ...{ daysPerWeek: 4, scheduledWeekdays: [1, 2, 4, 5] },
  };
  const week = sessionsOf({ profile, equipment: placeWith('chair') }, 1).flat();
  // Trained legs need a demanding exercise on one leg when there is only a chair, so the two easy
  // ones in the next check must not appear at all.
  expect(week.some(({ demands, unilateral }) => unilateral && demands.includes('legWork'))).toBe(true);
  expect(week.filter(({ id }) => ['bodyweight_squat', 'glute_bridge'].includes(id))).toEqual([]);
});

test('in a full gym only the main lifts wait for their station', () => {
  const profile = { experience: 'intermediate' as const, durationMinutes: 75, trainingMix: OFF_TRAINING_MIX };
  const body = person({ profile, options: { crowdedGym: true } });
  const [day] = planDays(readPlanningRequest(body));
  const blocks = day?.decision.kind === 'workout' ? day.decision.plan.blocks : [];
  const exercises = blocks.flatMap(({ exerciseId }) => exerciseById(exerciseId) ?? []);
  // Stations keep the order of the exercises, so one index serves both lists below.
  const stations = exercises.map((exercise) => stationOf(exercise, body.equipment));
  // Makes sure that the plan has enough big lifts for the exception to matter.
  expect(exercises.filter(isBigLift).length).toBeGreaterThan(3);
  expect(
    exercises.filter((exercise, index) => !isBigLift(exercise) && stations[index]?.station !== 'free'),
  ).toEqual([]);
  // Even among the big lifts, at most one may take up a cable stack.
  expect(stations.filter(({ cableStacks }) => cableStacks > 0).length).toBeLessThanOrEqual(1);
  for (const swaps of day?.alternatives ?? []) expect(swaps.map(({ kind }) => kind)).toContain('busy');
});

test.each([
  ['with nothing at hand', placeWith()],
  ['with dumbbells', placeWith('dumbbells')],
])('twenty minutes have something for the trunk each week, %s', (_, equipment) => {
  const profile = { durationMinutes: 20, experience: 'intermediate', trainingMix: OFF_TRAINING_MIX } as const;
  const sessions = sessionsOf({ profile, equipment }, 4);
  const forTrunk = sessions.map((session) => session.filter(isForTrunkMuscles).length);
  // Three sessions make a week, so the slices start at 0, 3, 6 and 9. The best session of each
  // week must have exactly one trunk exercise: 0 would mean a week without, 2 too much for twenty
  // minutes.
  const byWeek = [0, 3, 6, 9].map((first) => Math.max(...forTrunk.slice(first, first + 3)));
  expect(byWeek).toEqual([1, 1, 1, 1]);
});

test('half an hour leaves more rest between squats with a bar than between rows', () => {
  const body = person({ profile: { goal: 'hypertrophy', experience: 'intermediate', durationMinutes: 30 } });
  const blocks = planDays(readPlanningRequest(body)).flatMap(({ decision }) =>
    decision.kind === 'workout' ? decision.plan.blocks : [],
  );
  const restsOf = (id: string) =>
    blocks.flatMap(({ exerciseId, restSeconds }) => (exerciseId === id ? restSeconds : []));
  // The set folds equal rests into one value, so this demands the same rest on every day, and it
  // fails too if the lift never appears.
  expect([...new Set(restsOf('barbell_squat'))]).toEqual([90]);
  expect([...new Set(restsOf('cable_row'))]).toEqual([60]);
});
