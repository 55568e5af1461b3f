import type { EquipmentProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { isGym } from '@velmo/planner';
import {
  hasListedLoads,
  KETTLEBELL_SIZES_KG,
  loadedEquipmentId,
  loadToKg,
  needsCalibration,
  type PlanBlock,
  roundPlannedLoadKg,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { plannedAnew } from '../../basics/planned-anew';
import { type LoadUnit, POUND_STEP } from '../../basics/units/load-units';
import { isThere } from './kit-view';

/** What comes in fixed weights, of which a home has only some. */
export type OwnedItem = 'dumbbells' | 'kettlebell';

const ITEMS: readonly OwnedItem[] = ['dumbbells', 'kettlebell'];

const SIZES_KG: Readonly<Record<OwnedItem, readonly number[]>> = {
  dumbbells: [
    1, 2, 2.5, 3, 4, 5, 6, 7, 7.5, 8, 9, 10, 12, 12.5, 14, 15, 16, 17.5, 18, 20, 22, 22.5, 24, 25, 26, 28, 30,
  ],
  kettlebell: KETTLEBELL_SIZES_KG.filter((kg) => kg <= 32),
};
/** As they are kept when they are lifted. */
const SIZES_OF_POUNDS_KG: readonly number[] = Array.from(
  { length: 16 },
  (_, step) => loadToKg({ value: (step + 1) * POUND_STEP, unit: 'lb' }) ?? 0,
);

/** A gym has them all. */
export const itemsToWeigh = (equipment: EquipmentProfile): OwnedItem[] =>
  ITEMS.filter((id) => isThere(equipment.availability[id]) && !isGym(equipment));

export const ownWeightsKg = (equipment: EquipmentProfile, id: OwnedItem): readonly number[] =>
  equipment.availableLoadsKg?.[id] ?? [];

/** Whether one pair of dumbbells, or one kettlebell, is all that a home has to lift. */
export const hasOneWeight = (equipment: EquipmentProfile): boolean => {
  const items = itemsToWeigh(equipment);
  return (
    items.length === 1 &&
    items.every((id) => ownWeightsKg(equipment, id).length === 1) &&
    !isThere(equipment.availability.barbell)
  );
};

/** The weights to choose from, in kilograms, lightest first. What was chosen in the other unit is among them. */
export function weightsToChoose(equipment: EquipmentProfile, id: OwnedItem, unit: LoadUnit): number[] {
  const sizes = unit === 'kg' ? SIZES_KG[id] : SIZES_OF_POUNDS_KG;
  return [...new Set([...sizes, ...ownWeightsKg(equipment, id)])].sort((one, other) => one - other);
}

/** The state with one more weight at the current place, or without it. Workouts follow at once. */
export function withWeightToggled(state: AppState, id: OwnedItem, kg: number): AppState {
  const { [id]: before = [], ...others } = state.equipment.availableLoadsKg ?? {};
  const after = before.includes(kg)
    ? before.filter((own) => own !== kg)
    : [...before, kg].sort((one, other) => one - other);
  // None at all means that nobody has said.
  const availableLoadsKg = after.length > 0 ? { ...others, [id]: after } : others;
  return { ...plannedAnew(state), equipment: { ...state.equipment, availableLoadsKg } };
}

/** Whether the place has the weight of a block, as far as anybody has told. */
export function hasWeightOf(
  { exerciseId, suggestedLoadKg }: PlanBlock,
  equipment: EquipmentProfile,
): boolean {
  const exercise = exerciseById(exerciseId);
  if (!exercise || !suggestedLoadKg || !hasListedLoads(exercise, equipment)) return true;
  return isSameWeight(roundPlannedLoadKg(suggestedLoadKg, exercise, equipment), suggestedLoadKg);
}
/** Pounds are kept as kilograms. */
export const isSameWeight = (oneKg: number, otherKg: number): boolean =>
  Math.abs(oneKg - otherKg) <= KG_ROUNDING;
const KG_ROUNDING = 0.01;

/** Whether nothing heavier is there for an exercise: it moves the body alone, or has the last dumbbells. */
export const hasNothingHeavier = (
  { suggestedLoadKg }: PlanBlock,
  exercise: ExerciseRecord,
  equipment: EquipmentProfile,
): boolean =>
  takesExternalLoad(exercise)
    ? !hasWeightBeside(suggestedLoadKg, 'heavier', exercise, equipment)
    : exercise.logging === 'reps';

/** Whether the plan has found that no heavier weight suits the user yet, whatever the place has. */
export const suitsNothingHeavier = ({ reasons }: Pick<PlanBlock, 'reasons'>): boolean =>
  reasons.some(({ code }) => code === 'SLOWER_REPS_FOR_LOAD');

/**
 * Whether more reps are what makes an exercise harder, at least for now: nothing heavier is there, none suits as the plan has found,
 * or the next weight is a big step away.
 */
export function growsByReps(
  block: PlanBlock,
  exercise: ExerciseRecord,
  equipment: EquipmentProfile,
): boolean {
  const { suggestedLoadKg: kg } = block;
  if (suitsNothingHeavier(block) || hasNothingHeavier(block, exercise, equipment)) return true;
  const isListed = kg !== null && hasListedLoads(exercise, equipment);
  return isListed && roundPlannedLoadKg(OTHER * kg, exercise, equipment, 'up') > BIG_STEP * kg;
}
const BIG_STEP = 1.4;

/** Whether the place may have a lighter or a heavier load for an exercise than the one that is planned. */
export function hasWeightBeside(
  loadKg: number | null,
  than: 'lighter' | 'heavier',
  exercise: ExerciseRecord,
  equipment: EquipmentProfile,
): boolean {
  if (!takesExternalLoad(exercise)) return false;
  if (!loadKg || !hasListedLoads(exercise, equipment)) return true;
  return than === 'heavier'
    ? roundPlannedLoadKg(OTHER * loadKg, exercise, equipment, 'up') > loadKg + KG_ROUNDING
    : roundPlannedLoadKg(loadKg / OTHER, exercise, equipment, 'down') < loadKg - KG_ROUNDING;
}
const OTHER = 1.03;

/** The block with the only weight that the place has for it: nobody has to find out which one to begin with. */
export function withOnlyWeight<B extends PlanBlock>(block: B, equipment: EquipmentProfile): B {
  const exercise = exerciseById(block.exerciseId);
  if (!exercise || block.suggestedLoadKg !== null || !needsCalibration(block, exercise)) return block;
  const [onlyKg, ...others] = equipment.availableLoadsKg?.[loadedEquipmentId(exercise, equipment)] ?? [];
  return onlyKg === undefined || others.length > 0 ? block : { ...block, suggestedLoadKg: onlyKg };
}
