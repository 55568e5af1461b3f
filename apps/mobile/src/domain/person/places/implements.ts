/*
 * Keeps the table of bars whose empty weight counts in a lift, and picks from it the bar that an
 * exercise uses at a place. The exercise's equipment alternatives are narrowed to one list, the
 * first id there that the table knows is the bar, and the training engine gives its weight. Ids
 * tie it all together: the same id finds the row, the item in the place's availability and the
 * user's own weight.
 */
import type { EquipmentProfile, LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { emptyImplementKg } from '@velmo/training-engine';

/** A bar whose own weight counts in the load. */
export type Implement = {
  /** Its equipment id. */
  readonly id: string;
  /** Null where bars differ too much. */
  readonly typicalKg: number | null;
  /**
   * Lightest first, as usualBarWeights reads it by position. For pounds it widens both ends by 3
   * kg: [15, 20] lets 35 lb (15.88 kg) and 45 lb (20.41 kg) in, but not 25 lb (11.34 kg).
   */
  readonly rangeKg: readonly [number, number];
  readonly hint: LocalizedText;
};

export const IMPLEMENTS: readonly Implement[] = Object.freeze([
  {
    id: 'barbell',
    typicalKg: 20,
    rangeKg: [15, 20],
    hint: {
      ar: 'البار الأولمبي الطويل ٢٠ كجم غالباً (وبار الستات ١٥).',
      en: "A full-size Olympic bar usually weighs 20 kg or 45 lb (a women's bar 15 kg or 35 lb).",
    },
  },
  {
    id: 'ez_bar',
    typicalKg: 10,
    rangeKg: [5, 12],
    hint: {
      ar: 'وزن بار الزجزاج بيختلف: القصير ٥–٧ كجم والأولمبي حوالي ١٠. دوّر على الرقم المكتوب عليه أو اوزنه.',
      en: 'EZ bars vary: short ones are about 5–7 kg (11–15 lb), Olympic ones about 10 kg (22 lb). Look for the number on yours, or weigh it.',
    },
  },
  {
    id: 'trap_bar',
    typicalKg: 25,
    rangeKg: [20, 30],
    hint: {
      ar: 'البار السداسي غالباً ٢٠–٣٠ كجم.',
      en: 'Trap bars (hex bars) usually weigh 20–30 kg (45–65 lb).',
    },
  },
  {
    id: 'safety_bar',
    typicalKg: 25,
    rangeKg: [20, 32],
    hint: { ar: 'السيفتي بار غالباً ٢٥–٣٠ كجم.', en: 'Safety squat bars are usually 25–30 kg (55–65 lb).' },
  },
  {
    id: 'swiss_bar',
    typicalKg: 15,
    rangeKg: [12, 25],
    hint: {
      ar: 'وزن البار السويسري بيختلف كتير؛ اكتب الرقم المكتوب عليه.',
      en: 'Swiss bars differ a lot in weight; use the number printed on yours.',
    },
  },
  {
    id: 'smith_machine',
    typicalKg: null,
    rangeKg: [5, 25],
    hint: {
      ar: 'وزن بار السميث بيختلف من جهاز لجهاز (وفيه أجهزة بتشيل عنك جزء منه). اكتب الرقم اللي على الجهاز.',
      en: 'The weight of a Smith bar differs from machine to machine (some machines carry part of it). Use the number on the machine.',
    },
  },
]);

/** The bar that an exercise is done with at a place; null when its load isn't that of a bar. */
export function implementFor(
  { loadSemantics, equipmentAlternatives }: Pick<ExerciseRecord, 'loadSemantics' | 'equipmentAlternatives'>,
  equipment: EquipmentProfile,
): {
  readonly id: string;
  /** Null until the user tells it. */
  readonly kg: number | null;
  /** Whether the weight is the user's own. */
  readonly custom: boolean;
} | null {
  if (loadSemantics !== 'barTotal') return null;
  const isThere = (item: string) => equipment.availability[item] === 'present';
  // The first alternative whose items are all 'present' wins; 'unknown' and 'temporarilyBusy'
  // don't count. If none is complete, the first one listed stands in, so a bar is named even where
  // kit is lacking.
  const kit = equipmentAlternatives.find((items) => items.every(isThere)) ?? equipmentAlternatives[0] ?? [];
  const id = kit.find((item) => IMPLEMENTS.some((implement) => implement.id === item));
  if (id === undefined) return null;
  // An own weight of 0 counts as custom, because only undefined means that none was set.
  return {
    id,
    kg: emptyImplementKg(equipment, id) ?? null,
    custom: equipment.implementWeightsKg?.[id] !== undefined,
  };
}
