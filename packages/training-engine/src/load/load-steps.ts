import type { EquipmentProfile, LoadSemantics } from '@velmo/contracts';
import { type ExerciseRecord, loadIncrementKg, type MovementPattern } from '@velmo/exercise-catalog';
import { CABLE_ITEMS, chosenKit, loadedEquipmentId } from '../basics/kit';
import { KG_PER_POUND } from '../set-log/set-log';

export const FREE_WEIGHT_STEP_KG = 2.5;
export const MACHINE_STEP_KG = 5;
/** Dumbbells, plates and stacks with pounds on them go up by five. */
export const POUND_STEP_KG = 5 * KG_PER_POUND;

/** The kettlebells that are made, for a place that lists none. */
export const KETTLEBELL_SIZES_KG: readonly number[] = Object.freeze([
  4, 6, 8, 10, 12, 14, 16, 18, 20, 22, 24, 26, 28, 32, 36, 40, 44, 48,
]);

/** Kilograms of a bar's total for which one logged kilogram stands; what is left out has no equivalent. */
export const LOAD_EQUIVALENCE: Readonly<Partial<Record<LoadSemantics, number>>> = Object.freeze({
  barTotal: 1,
  perDumbbell: 2.5,
  machineStack: 1,
  plateLoadedPerSide: 2,
});

/** What bars weigh where the place doesn't say. */
export const EMPTY_IMPLEMENT_KG: Readonly<Record<string, number>> = Object.freeze({
  barbell: 20,
  ez_bar: 10,
  trap_bar: 25,
  safety_bar: 25,
});

/** The steps that a new place comes with; as long as they are untouched, they are no choice of the user's. */
const STOCK_INCREMENTS_KG: Readonly<Record<string, number>> = {
  dumbbells: 2,
  barbell: 2.5,
  cable: 2.5,
  pulldown: 5,
  chest_press: 5,
  kettlebell: 4,
};
const FEWEST_STOCK_INCREMENTS = 5;

const LOOSE_PLATES: readonly string[] = ['plates', 'calibrated_plates', 'bumper_plates'];

/** The last bits of a number, which change nothing. */
const TOLERANCE = 1e-9;

export type LoadClass = 'free' | 'machine' | 'kettlebell';
export type RoundingDirection = 'down' | 'up' | 'nearest';

type LoadedExercise = Pick<ExerciseRecord, 'loadSemantics' | 'equipmentAlternatives'> &
  Partial<Pick<ExerciseRecord, 'pattern'>>;
type PlaceSteps = Pick<EquipmentProfile, 'availability' | 'incrementsKg'>;
type PlaceLoads = PlaceSteps & Pick<EquipmentProfile, 'availableLoadsKg'>;

/** Which default step an exercise takes at a place. */
export function loadClassOf(
  exercise: LoadedExercise,
  place: Pick<EquipmentProfile, 'availability'>,
): LoadClass {
  const kit = chosenKit(exercise, place);
  const [mainItem = ''] = kit;
  if (mainItem === 'kettlebell') return 'kettlebell';
  if (exercise.loadSemantics === 'machineStack' && kit.some((item) => LOOSE_PLATES.includes(item))) {
    return 'free';
  }
  const isStack = exercise.loadSemantics === 'machineStack' || exercise.loadSemantics === 'assistance';
  return isStack || CABLE_ITEMS.includes(mainItem) ? 'machine' : 'free';
}

/** The step by which a planned load of the exercise moves at the place. */
export function plannedLoadStepKg(exercise: LoadedExercise, place: PlaceSteps): number {
  const mainItem = loadedEquipmentId(exercise, place);
  const usualStep = loadClassOf(exercise, place) === 'machine' ? MACHINE_STEP_KG : FREE_WEIGHT_STEP_KG;
  const placeStep = loadIncrementKg(place, mainItem);
  if (!isLoad(placeStep)) return usualStep;
  if (isUsersOwnStep(place.incrementsKg, mainItem)) return placeStep;
  const hasFinerBar = exercise.loadSemantics === 'barTotal' && place.availability.change_plates === 'present';
  return hasFinerBar && placeStep < usualStep ? placeStep : usualStep;
}

/** From here on nobody hunts for the smallest plates between two sets. */
const HEAVY_BAR_KG = 50;
/** From here on nobody puts the plates of a bench press on a leg press. */
const HEAVY_MACHINE_KG = 100;
/** What grows so slowly that small plates are worth it. */
const PRESSES: readonly (MovementPattern | undefined)[] = ['horizontal_push', 'vertical_push'];

/** The step by which a load of this weight moves: that of the smallest plates only on a light bar that is pressed. */
export function loadStepAtKg(loadKg: number, exercise: LoadedExercise, place: PlaceSteps): number {
  const stepKg = plannedLoadStepKg(exercise, place);
  if (exercise.loadSemantics === 'machineStack') {
    return loadKg >= HEAVY_MACHINE_KG ? Math.max(MACHINE_STEP_KG, stepKg) : stepKg;
  }
  const isOwnStep = isUsersOwnStep(place.incrementsKg, loadedEquipmentId(exercise, place));
  const takesSmallPlates = loadKg < HEAVY_BAR_KG && (isOwnStep || PRESSES.includes(exercise.pattern));
  return exercise.loadSemantics === 'barTotal' && !takesSmallPlates
    ? Math.max(FREE_WEIGHT_STEP_KG, stepKg)
    : stepKg;
}

/** The load nearest to a wished one that can be set up at the place; 0 when there is nothing to round. */
export function roundPlannedLoadKg(
  loadKg: number,
  exercise: LoadedExercise,
  place: PlaceLoads,
  direction: RoundingDirection = 'nearest',
): number {
  if (!isLoad(loadKg)) return 0;
  const offered = offeredLoadsKg(exercise, place);
  return offered.length > 0
    ? pickOffered(offered, loadKg, direction)
    : roundToSteps(loadKg, loadStepAtKg(loadKg, exercise, place), direction);
}

/** The step by which a load of this weight moves where the user trains in a unit; null where there are only certain loads. */
export function stepInUnitKg(
  loadKg: number,
  exercise: LoadedExercise,
  place: PlaceLoads,
  unit: 'kg' | 'lb',
): number | null {
  if (hasListedLoads(exercise, place)) return null;
  if (unit === 'lb') return POUND_STEP_KG;
  return loadClassOf(exercise, place) === 'kettlebell' ? null : loadStepAtKg(loadKg, exercise, place);
}

/** The nearest load there. Rounded to kilograms first, and then to pounds, it would be off by more than a step. */
export function loadInUnitKg(
  loadKg: number,
  exercise: LoadedExercise,
  place: PlaceLoads,
  unit: 'kg' | 'lb',
  direction: RoundingDirection = 'nearest',
): number {
  const stepKg = stepInUnitKg(loadKg, exercise, place, unit);
  return stepKg === null
    ? roundPlannedLoadKg(loadKg, exercise, place, direction)
    : inLoadSteps(loadKg, stepKg, direction);
}

/** Whether sets of the exercise are planned and logged with a load. */
export function takesExternalLoad(exercise: Pick<ExerciseRecord, 'loadSemantics' | 'logging'>): boolean {
  if (exercise.logging === 'repsLoad') return true;
  // A loaded carry or hold.
  return exercise.logging === 'duration' && LOAD_EQUIVALENCE[exercise.loadSemantics] !== undefined;
}

/** Nobody gets a heavier dumbbell up before the chest without straining more than the squat is worth. */
const MOST_BEFORE_CHEST_KG = 40;

/** The heaviest load that plans come to by themselves. */
export const mostHeldKg = ({
  oneImplement,
  pattern,
}: Pick<ExerciseRecord, 'oneImplement' | 'pattern'>): number =>
  oneImplement === true && pattern === 'squat' ? MOST_BEFORE_CHEST_KG : Number.POSITIVE_INFINITY;

/** A step by which loads move, or the usual one where none is known. */
export const stepOrUsualKg = (stepKg: number | undefined): number =>
  stepKg !== undefined && stepKg > 0 ? stepKg : FREE_WEIGHT_STEP_KG;

/** How many whole steps a load holds; what is short of one by its last bits alone counts as one. */
export const wholeSteps = (loadKg: number, stepKg: number): number => Math.floor(loadKg / stepKg + TOLERANCE);

/** Share of a step by which a load may miss it: pounds are kept as kilograms that were rounded, and 70 lb stay 70. */
const ROUNDED_OFF = 0.005;

/** A load in whole steps, one at the least, in whichever unit both are. */
export function inLoadSteps(load: number, step: number, direction: RoundingDirection): number {
  const steps = load / step;
  const whole =
    direction === 'up'
      ? Math.ceil(steps - ROUNDED_OFF)
      : Math.floor(steps + (direction === 'down' ? ROUNDED_OFF : 0.5));
  return Math.round(Math.max(1, whole) * step * 1000) / 1000;
}

/** The weight of an empty bar; undefined for an implement whose weight isn't known. */
export function emptyImplementKg(
  place: Pick<EquipmentProfile, 'implementWeightsKg'> | null | undefined,
  implementId: string,
): number | undefined {
  const ownWeight = place?.implementWeightsKg?.[implementId];
  return isWeight(ownWeight) ? ownWeight : EMPTY_IMPLEMENT_KG[implementId];
}

/** What the exercise's bar weighs without any plates; 0 for what has none, or none of a known weight. */
export const emptyBarKg = (
  exercise: LoadedExercise,
  place: Pick<EquipmentProfile, 'availability' | 'implementWeightsKg'>,
): number =>
  exercise.loadSemantics === 'barTotal'
    ? (emptyImplementKg(place, loadedEquipmentId(exercise, place)) ?? 0)
    : 0;

/** The least that an exercise can be done with at the place, such as an empty bar. */
export function lightestLoadKg(
  exercise: LoadedExercise,
  place: PlaceLoads & Pick<EquipmentProfile, 'implementWeightsKg'>,
): number {
  return Math.max(emptyBarKg(exercise, place), roundPlannedLoadKg(TOLERANCE, exercise, place, 'up'));
}

/** As `LOAD_EQUIVALENCE`; a single dumbbell held in both hands counts once, not once a hand. */
export function barEquivalentOf(
  exercise: Pick<ExerciseRecord, 'loadSemantics' | 'oneImplement'>,
): number | undefined {
  const equivalent = LOAD_EQUIVALENCE[exercise.loadSemantics];
  const countsOnce = exercise.oneImplement && exercise.loadSemantics === 'perDumbbell';
  return equivalent !== undefined && countsOnce ? equivalent / 2 : equivalent;
}

/** Whether a value is an implement's weight; an empty one may weigh nothing. */
export const isWeight = (value: number | undefined): value is number =>
  value !== undefined && Number.isFinite(value) && value >= 0;

const isLoad = (value: number | undefined): value is number =>
  value !== undefined && Number.isFinite(value) && value > 0;

function isUsersOwnStep(incrementsKg: EquipmentProfile['incrementsKg'], item: string): boolean {
  if (!isLoad(incrementsKg[item])) return false;
  const steps = Object.entries(incrementsKg);
  const isStockSet =
    steps.length >= FEWEST_STOCK_INCREMENTS && steps.every(([id, step]) => STOCK_INCREMENTS_KG[id] === step);
  return !isStockSet;
}

/** Whether it is known which loads a place has for an exercise. */
export const hasListedLoads = (
  exercise: LoadedExercise,
  place: Pick<PlaceLoads, 'availability' | 'availableLoadsKg'>,
): boolean => (place.availableLoadsKg?.[loadedEquipmentId(exercise, place)] ?? []).length > 0;

/** Whether a place has only certain loads for an exercise, if only because kettlebells come in those. */
export const hasCertainLoads = (exercise: LoadedExercise, place: PlaceLoads): boolean =>
  offeredLoadsKg(exercise, place).length > 0;

/** The only loads that the place has for the exercise, lightest first; empty when any step can be loaded. */
function offeredLoadsKg(exercise: LoadedExercise, place: PlaceLoads): readonly number[] {
  const mainItem = loadedEquipmentId(exercise, place);
  const listed = (place.availableLoadsKg?.[mainItem] ?? []).filter(isLoad).sort((a, b) => a - b);
  if (listed.length > 0) return listed;
  return loadClassOf(exercise, place) === 'kettlebell' ? KETTLEBELL_SIZES_KG : [];
}

/** The same as somebody who trains in a unit goes by them: no kettlebell of a gym with pounds weighs 35.27. */
export const loadsInUnitKg = (
  exercise: LoadedExercise,
  place: PlaceLoads,
  unit: 'kg' | 'lb',
): readonly number[] =>
  unit === 'kg' || hasListedLoads(exercise, place) ? offeredLoadsKg(exercise, place) : [];

function pickOffered(offered: readonly number[], loadKg: number, direction: RoundingDirection): number {
  const notAbove = offered.filter((entry) => entry <= loadKg + TOLERANCE).at(-1);
  const notBelow = offered.find((entry) => entry >= loadKg - TOLERANCE);
  // Beyond either end of the list the end itself is what there is.
  const down = notAbove ?? notBelow ?? 0;
  const up = notBelow ?? down;
  if (direction === 'down') return down;
  if (direction === 'up') return up;
  return up - loadKg < loadKg - down - TOLERANCE ? up : down;
}

function roundToSteps(loadKg: number, stepKg: number, direction: RoundingDirection): number {
  const steps = loadKg / stepKg;
  const whole =
    direction === 'down'
      ? wholeSteps(loadKg, stepKg)
      : direction === 'up'
        ? Math.ceil(steps - TOLERANCE)
        : Math.round(steps);
  return Math.round(Math.max(1, whole) * stepKg * 1000) / 1000;
}
