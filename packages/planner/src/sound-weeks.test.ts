/*
 * Plays four weeks for each combination of small kit, weekdays, session length and style, and
 * checks that the training is balanced. The planned exercises show whether sessions have enough in
 * them and whether lifts return on the very next day. The sets that were done in the last week
 * show how the work is spread over the muscles.
 */
import type { MuscleId, TrainingStyle } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { DEFAULT_CONFIG, isExtraBlock, setsByMuscle } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { type TrainedDay, trainedDays } from './people/athlete.testing';
import { person, placeWith } from './people/people.testing';

const KITS = {
  'a pair of dumbbells': ['dumbbells'],
  'a bar and bands': ['pullup_bar', 'bands', 'kettlebell', 'chair', 'bench'],
  'a kettlebell': ['kettlebell', 'bench'],
};
const WEEKDAYS = {
  3: [0, 2, 4],
  4: [0, 2, 4, 6],
  6: [0, 1, 2, 3, 4, 5],
};
const STYLES: readonly TrainingStyle[] = ['weightlifting', 'calisthenics'];
const LIGHT_DAYS: readonly string[] = ['cardio', 'mobility', 'stretch', 'functional', 'care'];
const WEEKS = 4;
const MINUTES = [15, 60] as const;

/**
 * Three kits, three sets of weekdays, two lengths and two styles make 36 cases.
 */
const people = Object.entries(KITS).flatMap(([kit, items]) =>
  Object.values(WEEKDAYS).flatMap((scheduledWeekdays) =>
    MINUTES.flatMap((durationMinutes) =>
      STYLES.map((style) => ({ kit, items, scheduledWeekdays, durationMinutes, style })),
    ),
  ),
);

/** The exercises of a strength session, without what stands around them. */
const exercisesOf = ({ workout }: TrainedDay): string[] =>
  workout && !LIGHT_DAYS.includes(workout.plan.focus)
    ? workout.plan.blocks.filter((block) => !isExtraBlock(block)).map(({ exerciseId }) => exerciseId)
    : [];

it.each(people)(
  'plans sound weeks with $kit: $style, $durationMinutes minutes on $scheduledWeekdays',
  ({ items, ...profile }) => {
    const { scheduledWeekdays, durationMinutes, style } = profile;
    const body = person({
      equipment: placeWith(...items),
      profile: { scheduledWeekdays, durationMinutes, style, daysPerWeek: scheduledWeekdays.length },
    });
    const usual = { benchKg: 60, bodyKg: 72, weeklyGain: 0.007, rates: true };
    const days = trainedDays(body, { ...usual, dumbbellsKg: [5, 10, 15], kettlebellsKg: [8, 16] }, WEEKS);
    const sessions = days.map(exercisesOf);
    const trained = sessions.filter(({ length }) => length > 0);
    expect(Math.min(...trained.map(({ length }) => length))).toBeGreaterThan(1);
    // Compares each day with the one before it. Rest days and light days stay in the list as empty
    // sessions, so that neighbours in it are neighbours in time.
    const again = sessions.flatMap((ids, day) => ids.filter((id) => sessions[day - 1]?.includes(id)));
    // What is logged by duration may come back the next day.
    expect(again.filter((id) => exerciseById(id)?.logging !== 'duration')).toEqual([]);

    // Weeks count from zero, so the last of four is week 3.
    const ofLastWeek = setsByMuscle(
      days.filter(({ week }) => week === WEEKS - 1).flatMap(({ sets }) => sets),
    );
    // Takes the muscle with the most sets, not the sum: glutes with two sets are enough even if
    // the hamstrings have none.
    const setsOf = (...muscles: MuscleId[]) => Math.max(...muscles.map((id) => ofLastWeek.get(id) ?? 0));
    // One set above the configured weekly limit is tolerated.
    expect(Math.max(...ofLastWeek.values())).toBeLessThanOrEqual(DEFAULT_CONFIG.maxWeeklyExposure + 1);
    expect(setsOf('quadriceps')).toBeGreaterThan(1);
    expect(setsOf('hamstrings', 'glutes')).toBeGreaterThan(1);
    // With eight sets for the chest, the better trained of the two back muscles needs at least
    // four.
    expect(setsOf('lats', 'upper_back')).toBeGreaterThanOrEqual(0.5 * setsOf('chest'));
  },
);
