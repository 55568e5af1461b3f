/*
 * Checks how settings of a training profile change the planned week, by planning whole weeks and
 * looking at loads, rep ranges, sets and sides. The helpers build a person, plan through the same
 * request reader and planner for each test, and keep the main lifts. Most tests then follow the
 * barbell bench, a favorite by default, so that it can be found in the plan. Histories are logged
 * sets counted back in days from a fixed now.
 */
import type {
  EquipmentProfile,
  SetEvent,
  StartingLift,
  TrainingFormula,
  TrainingProfile,
} from '@velmo/contracts';
import { createDefaultEquipment, exerciseById } from '@velmo/exercise-catalog';
import type { PlanBlock } from '@velmo/training-engine';
import { describe, expect, it } from 'vitest';
import { logged } from './people/history.testing';
import { NOW, PERSON_ID, person, placeWith } from './people/people.testing';
import { planDays } from './plan-days';
import { readPlanningRequest } from './planning-request';

/** The lifts of a week for somebody in a gym with these settings. */
function liftsWith(
  profile: Partial<TrainingProfile>,
  events: SetEvent[] = [],
  equipment: EquipmentProfile = createDefaultEquipment(),
): PlanBlock[] {
  // The given profile is spread last, so a test can override any default, even the favorite.
  const body = person({
    events,
    equipment,
    profile: {
      experience: 'intermediate',
      daysPerWeek: 4,
      scheduledWeekdays: [0, 1, 3, 4],
      durationMinutes: 60,
      favoriteExerciseIds: ['barbell_bench'],
      ...profile,
    },
  });
  // Days without a workout add nothing, and blocks with a role other than main, such as warm-ups,
  // are left out so that they don't count as lifts.
  return planDays(readPlanningRequest(body))
    .flatMap(({ decision }) => (decision.kind === 'workout' ? decision.plan.blocks : []))
    .filter(({ role }) => role === undefined || role === 'main');
}

/**
 * The first bench of the week is taken, so a test reads the next session of that lift and not a
 * later one.
 */
const benchOf = (blocks: readonly PlanBlock[]) =>
  blocks.find(({ exerciseId }) => exerciseId === 'barbell_bench');

/** Three sets of 60 kg on each of these days. */
const benched = (reps: readonly number[], rir: number, ...daysAgo: number[]): SetEvent[] =>
  logged(
    PERSON_ID,
    NOW,
    1,
    daysAgo.map((ago) => [ago, { barbell_bench: [60, 12] }] as const),
  ).map((set, place) => ({ ...set, reps: reps[place % 3] ?? null, rir }));

describe('the load follows the program’s', () => {
  // Alternating heavy and lighter days is off here, since it would change the load by itself and
  // hide the effect of the setting under test.
  const next = (formula: TrainingFormula, events: SetEvent[]) =>
    benchOf(liftsWith({ trainingFormula: { repUndulation: false, ...formula } }, events))?.suggestedLoadKg;

  it('pace', () => {
    // One session three days ago, with the top reps reached only in the first set. The usual pace
    // holds 60 kg, the fast one adds 2.5, and the larger increment brings 65.
    const almostFull = benched([12, 11, 10], 2, 3);
    expect(next({}, almostFull)).toBe(60);
    expect(next({ progressionPace: 'fast' }, almostFull)).toBe(62.5);
    expect(next({ progressionPace: 'fast', loadIncrementMultiplier: 1.5 }, almostFull)).toBe(65);
    // Two sessions with all reps done but none in reserve: enough for the usual pace to add
    // weight, not for the conservative one.
    const hard = benched([12, 12, 12], 0, 6, 3);
    expect(next({}, hard)).toBe(62.5);
    expect(next({ progressionPace: 'conservative' }, hard)).toBe(60);
  });

  it('step back after missed reps', () => {
    // Seven reps miss the lower end of the range of 8 to 12. A fraction of 0.2 takes 60 kg to 48,
    // and 47.5 is the nearest step of 2.5.
    const short = benched([7, 7, 7], 1, 3);
    expect(next({}, short)).toBe(60);
    expect(next({ deloadAfterMissedSessions: 1 }, short)).toBe(55);
    expect(next({ deloadAfterMissedSessions: 1, deloadFraction: 0.2 }, short)).toBe(47.5);
  });

  it('share for first loads', () => {
    const lift: StartingLift = {
      id: 'bench',
      slot: 'bench',
      exerciseId: 'barbell_bench',
      loadKg: 80,
      entered: { value: 80, unit: 'kg' },
      reps: 8,
      rir: null,
      source: 'onboarding_self_report',
      confidence: 'medium',
      recency: '2w',
      equipmentProfileId: 'gym',
      recordedAtUtc: NOW,
    };
    const first = (startingLoadMultiplier: number) =>
      benchOf(liftsWith({ startingLifts: [lift], trainingFormula: { startingLoadMultiplier } }))
        ?.suggestedLoadKg ?? 0;
    // The ratio is compared, not the loads, and may be off by just under 0.05, which leaves room
    // for rounding to real plates. Without a bench both are 0, and NaN fails the check.
    expect(first(0.8) / first(1)).toBeCloseTo(0.8, 1);
  });
});

it('heavy days and days with more reps take turns, each with its own load', () => {
  // Oldest first: 70 kg for 10 reps twelve and five days ago, 60 kg for 12 reps nine and two days
  // ago. The last one was light, so the next is heavy.
  const sessions = [12, 9, 5, 2].map((ago, place) => {
    const session = place % 2 === 0 ? ([70, 10] as const) : ([60, 12] as const);
    return [ago, { barbell_bench: session }] as const;
  });
  const events = logged(PERSON_ID, NOW, 1, sessions);
  expect(benchOf(liftsWith({}, events))).toMatchObject({ suggestedLoadKg: 75, repRange: [6, 10] });
  const sore = {
    excludedExerciseIds: ['close_grip_bench'],
    painfulExercises: [{ exerciseId: 'close_grip_bench', atUtc: NOW }],
  };
  expect(benchOf(liftsWith(sore, events))?.suggestedLoadKg).toBeLessThan(75);
  // Without the last three sets the history ends on a 70 kg day, so the lighter day is due, and
  // its load grows from 60 and not from 70.
  expect(benchOf(liftsWith({}, events.slice(0, -3)))).toMatchObject({
    suggestedLoadKg: 62.5,
    repRange: [13, 14],
  });
  expect(benchOf(liftsWith({ trainingFormula: { repUndulation: false } }, events))).toMatchObject({
    repRange: [8, 12],
  });
});

it('a heavy day has as much more weight as it has fewer reps, and is one like every other where nothing heavier is near', () => {
  const twice = (exerciseId: string, kg: number, reps: number, unit: 'kg' | 'lb') =>
    logged(
      PERSON_ID,
      NOW,
      1,
      [5, 2].map((ago) => [ago, { [exerciseId]: [kg, reps] }] as const),
    ).map((set): SetEvent => ({ ...set, rir: 3, load: { ...set.load, unit } }));
  // Logged in pounds, so the expected load is a round 150 lb, about 68.04 kg, though the plan
  // gives it in kilograms.
  const bench = benchOf(liftsWith({}, twice('barbell_bench', 130, 13, 'lb')));
  expect(bench?.suggestedLoadKg).toBeCloseTo(150 * 0.453_592_37, 2);
  expect(bench?.repRange).toEqual([6, 10]);
  // Above 12 kg there is only 12.5, hardly heavier, and then 16, a third more. Neither suits a
  // heavy day, so the range stays at 12 to 14 and the reason for a heavy day must be missing.
  const home = { ...placeWith('dumbbells', 'bench'), availableLoadsKg: { dumbbells: [10, 12, 12.5, 16] } };
  const press = liftsWith({ favoriteExerciseIds: ['db_bench'] }, twice('db_bench', 12, 14, 'kg'), home).find(
    ({ exerciseId }) => exerciseId === 'db_bench',
  );
  expect(press).toMatchObject({ suggestedLoadKg: 12.5, repRange: [12, 14] });
  expect(press?.reasons).not.toContainEqual({ code: 'UNDULATION_HEAVY_DAY' });
  expect(press?.warmupSets).toHaveLength(1);
});

it('the week has as many sets as the program’s volume asks for', () => {
  const setsWith = (weeklyVolumeMultiplier: number) =>
    liftsWith({ trainingFormula: { weeklyVolumeMultiplier } }).reduce((total, { sets }) => total + sets, 0);
  const usual = setsWith(1);
  // The bounds are loose because sets are whole numbers: 30 % less volume must cut at least a
  // fifth, while 30 % more need only add over a twentieth.
  expect(setsWith(0.7) / usual).toBeLessThan(0.8);
  expect(setsWith(1.3) / usual).toBeGreaterThan(1.05);
});

it('who wants one side at a time gets it in a good part of the week', () => {
  const shareWith = (preferUnilateral: boolean) => {
    // Favorites are emptied so that the default bench, lifted with both arms, doesn't shift the
    // share.
    const lifts = liftsWith({ preferUnilateral, favoriteExerciseIds: [] });
    return lifts.filter(({ sidePolicy }) => sidePolicy === 'both').length / lifts.length;
  };
  expect(shareWith(false)).toBeLessThan(0.2);
  expect(shareWith(true)).toBeGreaterThan(0.33);
  const ofThreeDays = liftsWith({ preferUnilateral: true, daysPerWeek: 3, scheduledWeekdays: [0, 2, 4] });
  const patterns = ofThreeDays.map(({ exerciseId }) => exerciseById(exerciseId)?.pattern);
  expect(patterns).toEqual(expect.arrayContaining(['squat', 'lunge']));
});

it('who wants a tempo gets one', () => {
  expect(benchOf(liftsWith({}))?.tempo).toBeUndefined();
  expect(benchOf(liftsWith({ tempoPreference: 'slow' }))?.tempo).toMatchObject({ eccentric: 3 });
});
