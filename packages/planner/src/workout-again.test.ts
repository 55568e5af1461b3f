/*
 * Checks that repeating the first week's workouts through workoutAgain keeps up with planning
 * anew. Two tests hand withFirstWeek to trainedDays as the planner of a simulated twelve weeks:
 * one compares the late loads with those of a run without it, the other looks for progress on the
 * ladders. The last test repeats a single day after taking sets out of its log.
 */
import { mean, type PlanBundleRequest, type TrainingProfile, weekdayOf } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, CALISTHENICS_PARK_TEMPLATE, ladderStepOf } from '@velmo/exercise-catalog';
import type { PlanBlock, PlanBundleDay } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { type Athlete, type TrainedDay, trainedDays } from './people/athlete.testing';
import { logged } from './people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from './people/people.testing';
import { planDays } from './plan-days';
import type { PlannedWorkout } from './planned-workout';
import { type PlanningRequest, readPlanningRequest } from './planning-request';
import { workoutAgain } from './workout-again';

const WEEKS = 12;

const lifter = (details: Parameters<typeof person>[0] = {}): PlanBundleRequest => {
  const profile: Partial<TrainingProfile> = {
    goal: 'hypertrophy',
    experience: 'intermediate',
    daysPerWeek: 4,
    scheduledWeekdays: [0, 1, 3, 4],
  };
  // The profile is merged last and field by field: a caller who names only a goal keeps the four
  // training days.
  return person({ bodyweightKg: 80, ...details, profile: { ...profile, ...details.profile } });
};

/** Who has nothing but the plan of the first week. */
function withFirstWeek() {
  // Filled on the first call and kept for the rest of the run, so each run needs a withFirstWeek
  // of its own.
  let week: readonly PlanBundleDay[] | undefined;
  return (request: PlanningRequest, date: string): PlannedWorkout | null => {
    week ??= planDays(request);
    // Days are matched by weekday: a Monday in the ninth week repeats the first Monday, but with
    // the request of that later day.
    const day = week.find((each) => weekdayOf(each.date) === weekdayOf(date));
    return day?.decision.kind === 'workout'
      ? { ...workoutAgain(day.decision, request), alternatives: [] }
      : null;
  };
}

it.each<[string, PlanBundleRequest, Partial<Athlete>]>([
  ['in a gym', lifter(), {}],
  [
    'with dumbbells, in pounds, who only ticks sets off',
    lifter({ equipment: placeWith('dumbbells', 'bench') }),
    { unit: 'lb', benchKg: 45, ticks: true, rates: false },
  ],
])('brings a lifter %s as far as new plans do, for twelve weeks', (_who, body, details) => {
  const athlete = { benchKg: 90, bodyKg: 80, weeklyGain: 0.007, rates: true, ...details };
  // Weeks count from 0, so these are 8 to 11, where differences have had time to add up.
  const late = ({ week }: TrainedDay) => week >= WEEKS - 4;
  const renewed = trainedDays(body, athlete, WEEKS).filter(late);
  const repeated = trainedDays(body, athlete, WEEKS, withFirstWeek()).filter(late);
  const [asNew, again] = [strengthAsked(renewed), strengthAsked(repeated)];
  // Only exercises that both runs ask for are compared; 97 against 100 gives 0.97.
  const shares = [...again].flatMap(([id, kg]) => (asNew.has(id) ? [kg / (asNew.get(id) ?? kg)] : []));
  expect(shares.length).toBeGreaterThan(6);
  expect(mean(shares)).toBeGreaterThan(0.97);
  expect(Math.min(...shares)).toBeGreaterThan(0.9);
  // The week to recover comes with its reason.
  const isLight = ({ workout }: TrainedDay) =>
    workout?.reasons.some(({ code }) => code === 'PERIODIZATION_DELOAD_WEEK') ?? false;
  // Compared day by day, so the light days must fall in the same places in both runs.
  expect(repeated.map(isLight)).toEqual(renewed.map(isLight));
});

it('goes on to the next steps of the ladders', () => {
  const steps = Object.fromEntries(CALISTHENICS_LADDERS.map(({ id }) => [id, 2]));
  const athlete = {
    benchKg: 90,
    bodyKg: 80,
    weeklyGain: 0.007,
    rates: true,
    ladders: { steps, perWeek: 0.3 },
  };
  const body = lifter({
    profile: { goal: 'calisthenics' },
    equipment: placeWith(...CALISTHENICS_PARK_TEMPLATE),
  });
  const days = trainedDays(body, athlete, WEEKS, withFirstWeek());
  // Exercises that are on no ladder drop out of the mean instead of pulling it down.
  const stepsIn = (wanted: number) =>
    mean(
      blocksOf(days.filter(({ week }) => week === wanted)).flatMap(
        ({ exerciseId }) => ladderStepOf(exerciseId)?.index ?? [],
      ),
    );
  expect(stepsIn(WEEKS - 1)).toBeGreaterThan(stepsIn(0) + 1);
});

const blocksOf = (days: readonly TrainedDay[]): PlanBlock[] =>
  days.flatMap(({ workout }) => workout?.plan.blocks.filter(({ role }) => role === undefined) ?? []);

/** By exercise, what its load and reps ask for on the average. */
function strengthAsked(days: readonly TrainedDay[]): Map<string, number> {
  const asked = new Map<string, number[]>();
  for (const { exerciseId, suggestedLoadKg: kg, repRange, targetRir } of blocksOf(days)) {
    // Load and reps become one number, so that a heavier set of fewer reps compares fairly: 90 kg
    // for 8 reps with 2 in reserve gives 90 × (1 + 10 / 30) = 120, as does 100 kg for 6 with none.
    if (kg !== null)
      asked.set(exerciseId, [...(asked.get(exerciseId) ?? []), kg * (1 + (repRange[0] + targetRir) / 30)]);
  }
  return new Map([...asked].map(([id, strengths]) => [id, mean(strengths)]));
}

it('keeps a load whose log isn’t on this phone, rather than estimate it by another lift', () => {
  const events = logged(PERSON_ID, NOW, 4, [
    [2, { barbell_squat: [100, 8], barbell_rdl: [90, 8] }],
    [3, { barbell_bench: [80, 8], db_shoulder_press: [20, 10], cable_row: [65, 10] }],
    [5, { leg_press: [180, 10], lying_leg_curl: [45, 10] }],
    [6, { incline_db_press: [26, 10], lat_pulldown: [60, 10] }],
  ]);
  const request = readPlanningRequest(lifter({ events }));
  const [day] = planDays(request);
  if (day?.decision.kind !== 'workout') throw new Error('No workout');
  const known = day.decision.plan.blocks.filter(({ loadSuggestion }) => loadSuggestion?.source === 'history');
  // With no load from history the loop below would check nothing and still pass.
  expect(known).not.toEqual([]);
  for (const { exerciseId, suggestedLoadKg } of known) {
    // Only this exercise loses its sets. The other lifts stay in the log, so an estimate from them
    // remains possible and would show as a changed load.
    const left = request.events.filter((set) => set.exerciseId !== exerciseId);
    const { plan } = workoutAgain(day.decision, { ...request, events: left });
    const again = plan.blocks.find((block) => block.exerciseId === exerciseId);
    expect(again?.suggestedLoadKg).toBe(suggestedLoadKg);
  }
});
