/*
 * Checks which exercises a plan still allows once a person has one of them left out. Each row
 * turns an exercise, a number of weeks and perhaps a reason into an adjustment on an advanced
 * person's profile, from which the request and then the day are built. The day's own filter is
 * then asked about exercises that must go and others that must stay.
 */
import type { ProgramAdjustment, SetEvent, TrainingProfile } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import { newProgramAdjustment } from '@velmo/training-engine';
import { expect, it } from 'vitest';
import { logged } from '../people/history.testing';
import { NOW, PERSON_ID, person } from '../people/people.testing';
import { readPlanningRequest } from '../planning-request';
import { todayOf } from '../today';

const without = (
  exerciseId: string,
  weeks: number | null,
  reason?: ProgramAdjustment['reason'],
): TrainingProfile['programAdjustments'] => {
  const adjustment = newProgramAdjustment(
    { kind: 'avoidExercise', muscles: [], exerciseIds: [exerciseId], regions: [], weeks },
    { now: NOW, source: 'coach_local', reason },
  );
  return adjustment ? [adjustment] : [];
};

/**
 * Squats already done change the outcome: with these sets barbell_squat stays open when leg_press
 * is too hard, while without them it is left out too.
 */
const SQUATS = logged(PERSON_ID, NOW, 3, [[3, { barbell_squat: [50, 5] }]]);

// The number of weeks matters as well: barbell_bench left out for 2 takes close_grip_bench with
// it, but with null that one stays open.
it.each([
  ['barbell_bench', 2, ['close_grip_bench', 'feet_up_bench'], ['db_bench', 'chest_press']],
  ['outdoor_run', 2, ['treadmill_run'], ['cycling', 'elliptical', 'walking']],
  ['pushup', 8, ['diamond_pushup'], ['knee_pushup']],
  ['barbell_bench', null, [], ['close_grip_bench']],
  ['cable_row', 6, [], ['row_machine'], 'bored'],
  [
    'leg_press',
    8,
    ['barbell_squat', 'reverse_lunge'],
    ['bodyweight_squat', 'leg_extension', 'cycling'],
    'tooHard',
  ],
  [
    'leg_press',
    8,
    ['horizontal_leg_press', 'reverse_lunge'],
    ['barbell_squat', 'smith_squat'],
    'tooHard',
    SQUATS,
  ],
  ['bodyweight_squat', 8, ['goblet_squat', 'split_squat'], ['assisted_squat', 'leg_press'], 'tooHard'],
  ['leg_press_calf_raise', 8, ['single_leg_calf_raise'], ['calf_raise'], 'tooHard'],
  ['lat_pulldown', 8, ['pullup'], ['cable_row', 'straight_arm_pulldown', 'dead_hang'], 'tooHard'],
  ['machine_shoulder_press', 8, ['pike_pushup'], ['arm_circles'], 'tooHard'],
] as const)(
  'leaves out %s for %s weeks with what asks as much of the body',
  (id, weeks, out, open, reason?: ProgramAdjustment['reason'], events: SetEvent[] = []) => {
    const programAdjustments = without(id, weeks, reason);
    const request = readPlanningRequest(
      person({ profile: { experience: 'advanced', programAdjustments }, events }),
    );
    const { allows } = todayOf(request, NOW.slice(0, 10), 0, []);
    // An id that the catalogue doesn't know counts as not open, so it fails only in the list of
    // open ones.
    const isOpen = (exerciseId: string) => {
      const exercise = exerciseById(exerciseId);
      return exercise !== undefined && allows(exercise);
    };
    expect([id, ...out].filter(isOpen)).toEqual([]);
    expect(open.filter(isOpen)).toEqual(open);
  },
);
