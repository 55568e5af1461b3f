/*
 * Checks whole weeks from planTrainingWeek, each written as one line of seven words from Sunday to
 * Saturday. A case names the training weekdays and the changes to a default profile. Whole lines
 * are compared because placements depend on each other: cardio goes first, then functional work,
 * mobility and stretching, each taking what the earlier ones left free.
 */
import type { TrainingMix, TrainingProfile } from '@velmo/contracts';
import { expect, it } from 'vitest';
import { createDefaultProfile } from '../profile/profile';
import { OFF_TRAINING_MIX, RECOMMENDED_TRAINING_MIX, recommendedTrainingMix } from './mix';
import { planTrainingWeek } from './week-plan';

type Changes = Partial<TrainingProfile>;

const NOW = '2026-03-08T12:00:00.000Z';
/**
 * Starts from a mix that is off, so that a case gets just the sessions it names.
 */
const mix = (changes: Partial<TrainingMix>) => ({ trainingMix: { ...OFF_TRAINING_MIX, ...changes } });
const intervals = mix({ cardioDaysPerWeek: 3, cardioStyle: 'intervals' });
const everything = mix({
  cardioDaysPerWeek: 2,
  functionalSessionsPerWeek: 1,
  mobilitySessionsPerWeek: 3,
  stretchSessionsPerWeek: 1,
});
/**
 * With no leg muscle in its only slot, no lifting day counts as a leg day, which opens the days
 * before lifting to intervals.
 */
const armsOnly: Changes = { split: 'custom', customSlots: [{ id: 'arms', muscles: ['biceps'] }] };
const care = (plan: 'careFirst' | 'alongside', sessionsPerWeek: number) => ({
  careMode: { enabled: true, areas: ['knee'], plan, sessionsPerWeek } as unknown as NonNullable<
    TrainingProfile['careMode']
  >,
});

const forCardio = (daysPerWeek: number): Changes => ({ goal: 'cardio', daysPerWeek });

/** Each day in a word, and with its marks. */
function week(scheduledWeekdays: number[], changes: Changes): string {
  // The level is set because it decides how many days of intervals a week may have: one for a
  // beginner, otherwise two unless the user is an older adult.
  const profile = { ...createDefaultProfile('me'), experience: 'intermediate' as const };
  // A day without a cardio style falls back to its kind, so lifting reads "lift" while steady
  // cardio reads "zone2".
  return planTrainingWeek({ ...profile, scheduledWeekdays, ...changes }, NOW)
    .map(({ kind, cardioStyle = kind, downgraded, capped, withMobility }) =>
      [cardioStyle, downgraded && 'downgraded', capped && 'capped', withMobility && 'mobility']
        .filter(Boolean)
        .join('+'),
    )
    .join(' ');
}

// Ties go to the earliest day unless strain decides. For intervals with lifting on 0, 2 and 4,
// only day 5 isn't before a leg day, as 6 leads into Sunday; days 1 and 3 then become downgraded
// zone2. In "strength first", lifting on 1 and 4 would leave 0 and 3, both right before strength,
// so lifting moves to 0 and 3. That frees day 1 for intervals, and the third cardio day that the
// mix asks for lands on 5.
it.each<[string, number[], Changes, string]>([
  [
    'what is recommended',
    [0, 2, 4],
    { trainingMix: RECOMMENDED_TRAINING_MIX },
    'lift zone2 lift mobility lift rest rest',
  ],
  [
    'what is recommended beside six days of lifting',
    [0, 1, 2, 3, 4, 5],
    { trainingMix: recommendedTrainingMix({ daysPerWeek: 6 }, NOW) },
    'lift lift lift lift lift lift rest',
  ],
  ['cardio alone', [], mix({ cardioDaysPerWeek: 2 }), 'zone2 rest rest zone2 rest rest rest'],
  [
    'more than there is room for',
    [0, 2, 4, 6],
    everything,
    'lift zone2+mobility lift zone2+mobility lift functional lift',
  ],
  ['lifting every day', [0, 1, 2, 3, 4, 5, 6], everything, 'lift lift lift lift lift lift lift'],
  [
    'intervals, but not before leg days',
    [0, 2, 4],
    intervals,
    'lift zone2+downgraded lift zone2+downgraded lift intervals rest',
  ],
  [
    'intervals once for a beginner',
    [0, 2, 4],
    { ...intervals, experience: 'beginner' },
    'lift zone2+capped lift zone2+capped lift intervals rest',
  ],
  [
    'intervals before days that spare the legs',
    [0, 2, 4],
    { ...intervals, ...armsOnly },
    'lift intervals lift intervals lift zone2+capped rest',
  ],
  [
    'care first',
    [0, 2, 4],
    { ...everything, ...care('careFirst', 3), ...intervals },
    'care zone2 care zone2 care zone2 rest',
  ],
  ['cardio with strength on one day of two', [1, 4], forCardio(2), 'rest zone2 rest rest lift rest rest'],
  [
    'cardio with strength on one day of three',
    [0, 2, 4],
    forCardio(3),
    'zone2 rest lift rest zone2 rest rest',
  ],
  [
    'cardio with strength on two days of five',
    [0, 1, 2, 4, 5],
    forCardio(5),
    'zone2 lift zone2 rest lift zone2 rest',
  ],
  [
    'as much cardio as was asked for, though strength has some of the training days',
    [0, 2, 4, 5],
    { ...forCardio(4), ...mix({ cardioDaysPerWeek: 3, mobilitySessionsPerWeek: 1 }) },
    'zone2 zone2 lift mobility zone2 lift rest',
  ],
  ['cardio that was asked for today', [0, 2, 4], forCardio(1), 'zone2 rest zone2 rest zone2 rest rest'],
  [
    'hard cardio on days that no strength follows',
    [0, 1, 2, 3, 4, 5],
    { ...forCardio(6), ...intervals },
    'zone2 lift intervals zone2 lift intervals rest',
  ],
  [
    'strength first, where hard cardio would find no day after it',
    [0, 1, 3, 4],
    { ...forCardio(4), ...intervals },
    'lift intervals rest lift zone2 intervals rest',
  ],
  [
    'cardio for the arms away from the days on which they lift',
    [0, 2, 4],
    { ...mix({ cardioDaysPerWeek: 1 }), adaptiveLimits: { seatedOnly: true } },
    'lift rest lift rest lift zone2 rest',
  ],
  ['care beside lifting', [0, 2, 4], care('alongside', 2), 'lift care lift rest lift care rest'],
])('plans %s', (_case, scheduledWeekdays, changes, days) => {
  expect(week(scheduledWeekdays, changes)).toBe(days);
});
