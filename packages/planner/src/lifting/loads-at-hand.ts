import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  FREE_WEIGHT_STEP_KG,
  hasListedLoads,
  inLoadSteps,
  loadInUnitKg,
  POUND_STEP_KG,
  performedSets,
  plannedLoadStepKg,
  type RoundingDirection,
  stepInUnitKg,
} from '@velmo/training-engine';
import type { Today } from '../today';
import { mostHeldBy } from './most-held';

/** A load grows by at least this share of itself: a leg press of 200 kg not by the plates of a bench press. */
const LEAST_RISE = 0.03;
/** Share of a step by which a load may miss it, since pounds are kept as kilograms. */
const TOLERANCE = 0.005;

/** What loads there are, and in which unit. */
type Place = Pick<Today, 'request' | 'equipment'>;

/** Whoever is back from a journey loads kilograms again, though the last sets were in pounds. */
export const trainsInPounds = ({ request: { unit, events, now } }: Pick<Today, 'request'>): boolean =>
  (unit ?? performedSets(events, now).findLast(({ load }) => load.value !== null)?.load.unit) === 'lb';

/** The nearest load that the user can set up, in the unit that they train in. */
export function loadAtHand(
  kg: number,
  exercise: ExerciseRecord,
  today: Place,
  direction: RoundingDirection = 'nearest',
): number {
  return loadInUnitKg(kg, exercise, today.equipment, unitOf(today), direction);
}

/** The same of a set that only leads up to others: nobody hunts for the smallest plates to warm up. */
export function warmupLoadAtHand(kg: number, exercise: ExerciseRecord, today: Place): number {
  const stepKg = stepAt(kg, exercise, today);
  const isOfSmallPlates = exercise.loadSemantics === 'barTotal' && stepKg !== null && stepKg < POUND_STEP_KG;
  return isOfSmallPlates ? inLoadSteps(kg, FREE_WEIGHT_STEP_KG, 'nearest') : loadAtHand(kg, exercise, today);
}

/**
 * What a load rises by at the least. Whoever owns dumbbells of 12 kg has none of 12.5: asked for them, they would take the
 * same ones for good.
 */
const leastStepKg = ({ loadSemantics }: ExerciseRecord, stepKg: number): number =>
  (loadSemantics === 'perDumbbell' ? 0.5 : TOLERANCE * 2) * stepKg;

/** Whether a load is one to go on to from another. */
export const isNextLoad = (kg: number, fromKg: number, exercise: ExerciseRecord, today: Place): boolean =>
  kg - fromKg >= leastStepKg(exercise, stepAt(kg, exercise, today) ?? 0) && kg > fromKg;

/** The next load to go to; the very same where there is none. Less help is more work. */
export function nextLoadAtHand(kg: number, exercise: ExerciseRecord, today: Place, steps = 1): number {
  const stepKg = stepAt(kg, exercise, today) ?? plannedLoadStepKg(exercise, today.equipment);
  if (exercise.loadSemantics === 'assistance') {
    return kg > stepKg * (1 + TOLERANCE) ? loadAtHand(kg - stepKg, exercise, today, 'down') : kg;
  }
  if (hasListedLoads(exercise, today.equipment)) {
    // Of certain ones it is the one after, however small the step.
    const nextKg = loadAtHand(kg * (1 + LEAST_RISE), exercise, today, 'up');
    return steps > 1 && nextKg > kg
      ? nextLoadAtHand(nextKg, exercise, today, steps - 1)
      : Math.max(kg, nextKg);
  }
  const wishedKg = kg + steps * Math.max(stepKg, LEAST_RISE * kg);
  const next = loadAtHand(kg + leastStepKg(exercise, stepKg), exercise, today, 'up');
  // From 47.5 kg a stack of fives goes to 50, not to 55.
  if (steps === 1 && next >= (1 + LEAST_RISE) * kg) return next;
  return Math.max(kg, next, loadAtHand(wishedKg, exercise, today));
}

/** Whether plans go no further than a load, since the next one that is there would be more than somebody is to hold. */
export function isMostHeld(kg: number, exercise: ExerciseRecord, today: Today): boolean {
  const mostKg = mostHeldBy(exercise, today);
  return kg >= mostKg || nextLoadAtHand(kg, exercise, today) > mostKg;
}

/** The step by which loads move here; null where the place has only certain ones. */
const stepAt = (kg: number, exercise: ExerciseRecord, today: Place): number | null =>
  stepInUnitKg(kg, exercise, today.equipment, unitOf(today));

const unitOf = (today: Place): 'kg' | 'lb' => (trainsInPounds(today) ? 'lb' : 'kg');
