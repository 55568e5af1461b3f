import { type EquipmentProfile, round2 } from '@velmo/contracts';
import { barWeight, type LoadUnit, toKg } from '../../basics/units/load-units';
import type { Implement } from './implements';

/** The heaviest empty bar that can be typed in. */
export const HEAVIEST_BAR: Readonly<Record<LoadUnit, number>> = Object.freeze({ kg: 100, lb: 220 });

const POUND_BARS: readonly number[] = [15, 20, 25, 35, 45, 55];
/** Bars in pounds aren't exactly those in kilograms. */
const POUND_BAR_MARGIN_KG = 3;

/** The weights that such a bar usually has, in the user's unit, lightest first. */
export function usualBarWeights({ rangeKg: [low, high], typicalKg }: Implement, unit: LoadUnit): number[] {
  if (unit === 'kg') {
    return [...new Set([low, typicalKg ?? low, high])].sort((a, b) => a - b);
  }
  return POUND_BARS.filter((pounds) => {
    const kg = toKg(pounds, 'lb');
    return kg >= low - POUND_BAR_MARGIN_KG && kg <= high + POUND_BAR_MARGIN_KG;
  });
}

/** What a bar weighs at a place, else what such bars usually weigh; nothing where they differ too much. */
export function startingBarWeight(
  { id, typicalKg }: Implement,
  { implementWeightsKg }: EquipmentProfile,
  unit: LoadUnit,
): number | undefined {
  const own = implementWeightsKg?.[id];
  const kg = own ?? typicalKg;
  return kg === null ? undefined : barWeight(kg, unit, own !== undefined);
}

export const withBarWeight = (
  equipment: EquipmentProfile,
  implementId: string,
  weight: number,
  unit: LoadUnit,
): EquipmentProfile => ({
  ...equipment,
  implementWeightsKg: { ...equipment.implementWeightsKg, [implementId]: round2(toKg(weight, unit)) },
});
