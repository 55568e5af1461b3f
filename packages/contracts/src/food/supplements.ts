import * as z from 'zod/mini';
import {
  closedRecord,
  dateTime,
  integerIn,
  lenientRecord,
  listOf,
  localDay,
  numberIn,
  positiveNumber,
  text,
} from '../ground/schema';

/** What a supplement's label can state; the ending names the unit. */
export const supplementNutrientKeys = Object.freeze([
  'vitAUg',
  'vitDUg',
  'vitEMg',
  'vitKUg',
  'vitCMg',
  'thiaminMg',
  'riboflavinMg',
  'niacinMg',
  'pantothenicMg',
  'vitB6Mg',
  'folateUg',
  'vitB12Ug',
  'cholineMg',
  'calciumMg',
  'ironMg',
  'magnesiumMg',
  'zincMg',
  'copperMg',
  'manganeseMg',
  'seleniumUg',
  'potassiumMg',
  'phosphorusMg',
  'sodiumMg',
  'epaDhaG',
  'caffeineMg',
  'proteinG',
  'energyKcal',
] as const);

export const supplementNutrientSchema = z.enum(supplementNutrientKeys);
export type SupplementNutrient = z.infer<typeof supplementNutrientSchema>;

const idText = () => text(1, 120);
const unitCount = () => positiveNumber().check(z.lte(50));

/** One product, with the nutrients of one tablet, scoop or other unit. */
export const supplementSchema = closedRecord({
  id: idText(),
  names: lenientRecord({ ar: text(1, 120), en: text(1, 120) }),
  unit: z.enum(['tablet', 'capsule', 'softgel', 'scoop', 'drop', 'ampoule', 'ml', 'sachet', 'gummy']),
  perUnit: z.partialRecord(supplementNutrientSchema, numberIn(0, 1_000_000)),
  /** The chemical or physical form, such as a magnesium salt. */
  form: z.optional(text(0, 80)),
  /** Whether the user made this product. */
  custom: z.boolean(),
});
export type Supplement = z.infer<typeof supplementSchema>;

/** When the user means to take a product. */
export const supplementScheduleSchema = closedRecord({
  id: idText(),
  supplementId: idText(),
  unitsPerDose: unitCount(),
  /** Weekdays of the doses, 0 being Sunday. */
  days: listOf(integerIn(0, 6), 0, 7),
  everyNDays: z.optional(integerIn(1, 90)),
  startDay: localDay(),
  time: z.enum(['morning', 'noon', 'evening', 'night', 'with_meal', 'any']),
  active: z.boolean(),
});
export type SupplementSchedule = z.infer<typeof supplementScheduleSchema>;

/** One intake, and the day it counts for. */
export const supplementLogSchema = closedRecord({
  id: idText(),
  supplementId: idText(),
  scheduleId: z.optional(text(0, 120)),
  localDay: localDay(),
  units: unitCount(),
  takenAtUtc: dateTime(),
});
export type SupplementLog = z.infer<typeof supplementLogSchema>;
