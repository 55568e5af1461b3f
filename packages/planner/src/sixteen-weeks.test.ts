/*
 * Plays sixteen weeks of planning and training for three lifters and checks the loads and reps
 * that the plans ask for. Each planned block with a load becomes an Ask, which sets it beside what
 * the athlete could do that day and what they lifted the time before. The test then looks for asks
 * that are too hard, ranges that run too high, and reasons that the change in load contradicts.
 */
import type { PlanBundleRequest } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isExtraBlock, loadToKg, type PlanBlock } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { type Athlete, mostReps, type TrainedDay, trainedDays } from './people/athlete.testing';
import { person, placeWith } from './people/people.testing';

const WEEKS = 16;
const FEW_DUMBBELLS = [4, 8, 12, 16, 20, 24, 28];

/**
 * The given profile is spread last, so it wins over these defaults: the goal 'general' replaces
 * 'hypertrophy'. Without equipment the key is left out altogether.
 */
const lifter = (profile: PlanBundleRequest['profile'] | object, equipment?: PlanBundleRequest['equipment']) =>
  person({
    bodyweightKg: 75,
    ...(equipment && { equipment }),
    profile: {
      goal: 'hypertrophy',
      experience: 'intermediate',
      durationMinutes: 45,
      daysPerWeek: 3,
      scheduledWeekdays: [0, 2, 4],
      ...profile,
    },
  });

const PEOPLE: readonly [string, PlanBundleRequest, Partial<Athlete>][] = [
  ['a lifter in a gym who has bad days', lifter({}), { tiredEach: 8, skipsEach: 7 }],
  [
    'a lifter with few dumbbells',
    lifter(
      { goal: 'general' },
      { ...placeWith('dumbbells', 'bench'), availableLoadsKg: { dumbbells: FEW_DUMBBELLS } },
    ),
    { benchKg: 55, dumbbellsKg: FEW_DUMBBELLS, tiredEach: 9 },
  ],
  [
    'a woman with pounds who trains for strength and only ticks sets off',
    lifter({ goal: 'strength' }),
    { benchKg: 40, ticks: true, unit: 'lb' },
  ],
];

type Ask = {
  readonly exercise: ExerciseRecord;
  readonly block: PlanBlock;
  readonly kg: number;
  /** How often they could do it on a usual day. */
  readonly most: number;
  /**
   * Undefined until an earlier day has sets of the exercise; what was planned but not done doesn't
   * count.
   */
  readonly lastKg: number | undefined;
};

it.each(PEOPLE)('asks %s for what goes, and says of it what is so', (_who, body, details) => {
  // The details come last, so a person's own bench of 55 kg replaces the 85 here.
  const athlete = { benchKg: 85, bodyKg: 75, weeklyGain: 0.008, rates: true, ...details };
  const asks = asksOf(trainedDays(body, athlete, WEEKS), athlete);
  expect(asks.length).toBeGreaterThan(100);
  // Turns the asks that match into text, so that a failing check prints the exercise, both loads
  // and the reasons.
  const told = (isMeant: (ask: Ask) => boolean) =>
    asks.filter(isMeant).map(({ exercise, block, kg, most, lastKg }) => {
      const reasons = block.reasons.map(({ code }) => code).join();
      return `${exercise.id} ${lastKg} → ${kg} kg × ${block.repRange.join('–')}, goes ${Math.floor(most)}: ${reasons}`;
    });
  // Two reps beyond the estimate are let through: with 7.4 possible, a range from 9 passes and one
  // from 10 fails.
  expect(told(({ block, most }) => block.repRange[0] > most + 2)).toEqual([]);
  expect(told(({ block }) => block.repRange[1] > 20)).toEqual([]);
  expect(told(({ block, kg, lastKg }) => lastKg !== undefined && isDenied(block, kg - lastKg))).toEqual([]);
});

/** What is planned with a load, beside the load that was lifted the time before. */
function asksOf(days: readonly TrainedDay[], athlete: Athlete): Ask[] {
  const lastKgs = new Map<string, number>();
  return days.flatMap(({ workout, sets }, day) => {
    const asks = (workout?.plan.blocks ?? []).flatMap((block) => {
      const { exerciseId, suggestedLoadKg: kg } = block;
      const exercise = exerciseById(exerciseId);
      if (!exercise || kg === null || isExtraBlock(block) || exercise.loadSemantics === 'assistance')
        return [];
      // Strength grows in a straight line with the days: at 0.008 a week, day 70 gives a factor of
      // 1.08.
      const most = mostReps(exercise, kg, athlete, 1 + (athlete.weeklyGain * day) / 7);
      return [{ exercise, block, kg, most, lastKg: lastKgs.get(exerciseId) }];
    });
    // Noted only after the day's asks are made; otherwise a load would be compared with itself.
    for (const id of new Set(sets.map(({ exerciseId }) => exerciseId))) {
      const kgs = sets.flatMap((set) => (set.exerciseId === id ? (loadToKg(set.load) ?? []) : []));
      // The zero keeps the maximum finite where no set of the exercise has a load in kilograms.
      lastKgs.set(id, Math.max(0, ...kgs));
    }
    return asks;
  });
}

const MORE = ['UNDULATION_HEAVY_DAY', 'LOAD_STEP_FROM_ESTIMATED_MAX', 'LOAD_STEP_AFTER_EXTRA_REPS'];
const SAME = ['LOAD_HELD_FOR_REP_PROGRESSION', 'REPS_EXTENDED_SMALL_STEPS'];
const LESS = ['UNDULATION_VOLUME_DAY', 'REPEATED_MISSED_REPS_LIGHTER_LOAD', 'LOAD_REDUCED_AFTER_BREAK'];
/** Pounds are kept as kilograms. */
const ROUNDING_KG = 0.3;

/**
 * True if a reason claims a direction that the load didn't take. A rise of 2.5 kg denies "held",
 * while one of 0.2 kg is mere rounding and denies "more".
 */
function isDenied({ reasons }: PlanBlock, moreKg: number): boolean {
  const says = (codes: readonly string[]) => reasons.some(({ code }) => codes.includes(code));
  return (
    (says(MORE) && moreKg < ROUNDING_KG) ||
    (says(SAME) && Math.abs(moreKg) > ROUNDING_KG) ||
    (says(LESS) && moreKg > -ROUNDING_KG)
  );
}
