/*
 * Picks at most one strongman event for a session and returns it as a list of one or none. The
 * event must suit the lifter, match a muscle need and fit into the seconds that are left; failing
 * any of these, the list is empty.
 */
import { exerciseById, POWERLIFTING_MOVEMENTS } from '@velmo/exercise-catalog';
import { mainMuscle, trainingDayOfWeek, weekNumber } from '@velmo/training-engine';
import { type Dose, doseSeconds } from '../lifting/dose';
import type { MuscleNeed } from '../lifting/muscle-need';
import type { PlannedLift } from '../lifting/planned-lift';
import type { Today } from '../today';
import type { Lifter } from './lifter';

const EVENTS = Object.entries(POWERLIFTING_MOVEMENTS).flatMap(([id, { role }]) =>
  role === 'event' ? (exerciseById(id) ?? []) : [],
);
const DOSE = { sets: 3, repRange: [4, 6] as [number, number], restSeconds: 120, targetRir: 3 };

/** One event on the last day of the week, another one each week, for who trains for strongman too. */
export function strongmanEvent(
  { date, profile }: Today,
  { resolved, isSuitable, axial }: Lifter,
  needs: readonly MuscleNeed[],
  seconds: number,
): PlannedLift[] {
  const { scheduledWeekdays } = profile;
  const isLastDay = trainingDayOfWeek(date, scheduledWeekdays) === scheduledWeekdays.length - 1;
  if (!resolved.settings.strongman || !isLastDay) return [];
  // After heavy axial work, events with an axial value above 0.5 drop out; one without a value
  // counts as 0 and stays.
  const possible = EVENTS.filter(
    (exercise) =>
      isSuitable(exercise) && !(axial.heavy48h && (POWERLIFTING_MOVEMENTS[exercise.id]?.axial ?? 0) > 0.5),
  );
  // With three possible events, week 7 takes index 1. The divisor of at least 1 keeps an empty
  // list from giving NaN.
  const exercise = possible[weekNumber(date) % Math.max(1, possible.length)];
  if (!exercise) return [];
  const need = needs.find(({ muscleId }) => muscleId === mainMuscle(exercise)) ?? needs[0];
  const dose: Dose = {
    ...DOSE,
    durationSeconds: exercise.logging === 'duration' ? exercise.defaultDurationSeconds : null,
    reasons: [{ code: 'PL_STRONGMAN_EVENT' }],
  };
  return need && doseSeconds(dose, exercise) <= seconds ? [{ exercise, dose, need }] : [];
}
