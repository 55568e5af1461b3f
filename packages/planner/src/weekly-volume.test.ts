/*
 * Puts simulated people through four weeks of training and holds the sets that each muscle got in
 * a week against the configured maximum or against targets derived from the profile. A test
 * describes a person, trainedDays plays the weeks, and setsByMuscle counts the sets of the days
 * that share a week number. The first three tests go through weeksOf; the last one needs its own
 * equipment and ladders, so it takes the same steps itself.
 */
import type { MuscleId, TrainingProfile } from '@velmo/contracts';
import { CALISTHENICS_LADDERS, CALISTHENICS_PARK_TEMPLATE } from '@velmo/exercise-catalog';
import { DEFAULT_CONFIG, deriveMuscleAdaptation, setsByMuscle } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { trainedDays } from './people/athlete.testing';
import { person, placeWith } from './people/people.testing';

const ATHLETE = { benchKg: 90, bodyKg: 80, weeklyGain: 0.005, rates: true };
const WEEKS = 4;

const weeksOf = (profile: Partial<TrainingProfile>) => {
  const body = person({ profile: { goal: 'hypertrophy', ...profile } });
  const days = trainedDays(body, ATHLETE, WEEKS);
  // The targets are derived from an empty log, so they don't move with the weeks that were just
  // trained.
  return {
    weeks: Array.from({ length: WEEKS }, (_, week) =>
      setsByMuscle(days.flatMap((day) => (day.week === week ? day.sets : []))),
    ),
    reasons: days.flatMap(({ workout }) => workout?.reasons.map(({ code }) => code) ?? []),
    targets: deriveMuscleAdaptation({ profile: body.profile, events: [], now: body.now }),
    named: Object.keys(body.profile.weeklyTargets) as MuscleId[],
  };
};

it.each([
  [
    'a beginner who has six hours',
    { experience: 'beginner', scheduledWeekdays: [0, 1, 2, 3, 4, 5], durationMinutes: 60 },
  ],
  [
    'a lifter who has seven',
    { experience: 'intermediate', scheduledWeekdays: [0, 1, 2, 4, 5], durationMinutes: 90 },
  ],
] satisfies [string, Partial<TrainingProfile>][])(
  'gives no muscle of %s more than a week should, and says why a workout is short',
  (_who, profile) => {
    const { weeks, reasons } = weeksOf({ ...profile, daysPerWeek: profile.scheduledWeekdays.length });
    // The highest count of one muscle in one week stands for them all: a single week above the
    // limit fails.
    const most = Math.max(...weeks.flatMap((week) => [...week.values()]));
    expect(most).toBeLessThanOrEqual(DEFAULT_CONFIG.maxWeeklyExposure);
    // Without this, the limit could hold merely because no plan ever came near it.
    expect(reasons).toContain('WEEKLY_TARGET_REACHED');
  },
);

it('gives each muscle the sets that the app tells, where there is time for them', () => {
  const { weeks, targets, named } = weeksOf({
    experience: 'intermediate',
    daysPerWeek: 4,
    scheduledWeekdays: [0, 1, 3, 4],
    durationMinutes: 90,
  });
  const shares = named.map((muscle) => {
    // The first week is left out, and the leanest of the other three counts: 17, 20 and 22 sets
    // against a target of 20 give 0.85, which fails.
    const sets = weeks.slice(1).map((week) => week.get(muscle) ?? 0);
    return [muscle, Math.min(...sets) / targets[muscle].weeklyTarget] as const;
  });
  expect(shares.filter(([, share]) => share < 0.9)).toEqual([]);
});

it.each([
  ['side shoulders, on four days', 'deltoid_lateral', 'auto', [0, 1, 3, 4], 60],
  ['arms, in short sessions', 'triceps', 'full_body', [0, 2, 4], 45],
  ['glutes, on the odd day of five', 'glutes', 'upper_lower', [0, 1, 2, 4, 5], 75],
] as const)(
  'gives more to the muscle that somebody wants more of: %s',
  (...[, muscle, split, days, minutes]) => {
    const setsWith = (musclePriority: TrainingProfile['musclePriority']) => {
      const profile = {
        experience: 'intermediate',
        split,
        durationMinutes: minutes,
        musclePriority,
      } as const;
      const { weeks } = weeksOf({ ...profile, daysPerWeek: days.length, scheduledWeekdays: [...days] });
      return weeks.reduce((total, week) => total + (week.get(muscle) ?? 0), 0);
    };
    // Both runs differ in the priority alone. If four weeks without it bring 40 sets, those with
    // it need more than 46.
    expect(setsWith({ [muscle]: 1.5 })).toBeGreaterThan(1.15 * setsWith({}));
  },
);

const LADDERS = {
  steps: Object.fromEntries(CALISTHENICS_LADDERS.map(({ id }) => [id, 3])),
  perWeek: 0.15,
};

it.each([
  ['an athlete in the park', 'advanced', 1992, CALISTHENICS_PARK_TEMPLATE, LADDERS],
  ['an older beginner with dumbbells', 'beginner', 1960, ['dumbbells', 'bench'], undefined],
] as const)(
  'keeps the weeks of calisthenics, skills and all, within what a muscle should have: %s',
  (_who, experience, birthYear, items, ladders) => {
    const body = person({
      equipment: placeWith(...items),
      profile: {
        goal: 'calisthenics',
        experience,
        birthYear,
        daysPerWeek: 4,
        scheduledWeekdays: [0, 2, 4, 6],
        durationMinutes: 75,
      },
    });
    const days = trainedDays(
      body,
      { ...ATHLETE, benchKg: 50, bodyKg: 66, ...(ladders && { ladders }) },
      WEEKS,
    );
    const targets = deriveMuscleAdaptation({ profile: body.profile, events: [], now: body.now });
    for (let week = 0; week < WEEKS; week++) {
      const sets = setsByMuscle(days.flatMap((day) => (day.week === week ? day.sets : [])));
      // The hundredth lets a week through that lands exactly on the limit.
      expect(Math.max(...sets.values())).toBeLessThan(DEFAULT_CONFIG.maxWeeklyExposure + 0.01);
      // Unlike the test of the targets, this holds from the first week on.
      expect(sets.get('hamstrings')).toBeGreaterThan(targets.hamstrings.weeklyTarget / 2);
    }
  },
);
