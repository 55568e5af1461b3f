/*
 * Holds the instruction, in two languages, for which number to log under each load convention, and
 * turns a stored load into the text on screen. The two parts work apart: the table goes by how a
 * load is counted, the formatter by its unit.
 */
import type { LoadSemantics, LocalizedText } from '@velmo/contracts';
import { type LoadUnit, toCents } from './load-units';

/**
 * Pounds in one kilogram: kilograms are multiplied by it, pounds divided.
 */
const LB_PER_KG = 2.2046226218;

/** What to write down as the load of a set. */
export const LOAD_GUIDANCE: Readonly<Record<LoadSemantics, LocalizedText>> = Object.freeze({
  barTotal: {
    ar: 'سجّل وزن البار مع كل الطارات على الناحيتين.',
    en: 'Log the bar plus all plates on both sides.',
  },
  perDumbbell: {
    ar: 'سجّل وزن دمبل واحد، مش مجموع الدمبلين.',
    en: "Log one dumbbell's weight, not the combined pair.",
  },
  machineStack: {
    ar: 'سجّل الرقم اللي على أوزان الجهاز. كل جهاز وله أرقامه.',
    en: 'Log the selected stack label. Loads differ between machines.',
  },
  plateLoadedPerSide: {
    ar: 'سجّل الطارات اللي على ناحية واحدة من الجهاز.',
    en: 'Log the plates added to one side of the machine.',
  },
  addedToBodyweight: {
    ar: 'سجّل الوزن الإضافي بس، من غير وزن جسمك.',
    en: 'Log only the added weight, excluding your bodyweight.',
  },
  assistance: {
    ar: 'سجّل وزن المساعدة. كل ما تقل، التمرين بيصعب.',
    en: 'Log the assistance weight. Less assistance is harder.',
  },
  bodyweightOnly: { ar: 'التمرين بوزن جسمك، من غير وزن إضافي.', en: 'Bodyweight exercise; no added load.' },
  band: {
    ar: 'شدّ الأستيك بيختلف من واحد للتاني، فما تكتبوش بالكيلو.',
    en: 'Band resistance depends on the band and stretch; do not invent a kilogram load.',
  },
  unknown: {
    ar: 'مش عارفين الوزن هنا بيتسجّل إزاي. لو مش متأكد سيبه فاضي.',
    en: 'Load convention is unknown; leave it blank if unsure.',
  },
});

/** A logged load in the unit on screen, with Latin digits and at most two decimals; empty when there is none. */
export function displayLoad(value: number | null, loadUnit: LoadUnit | null, shownUnit: LoadUnit): string {
  // Only null counts as no load; a 0 goes on to be formatted.
  if (value === null) return '';
  // A load of unknown unit is shown as it stands, since there is nothing to convert it from.
  if (loadUnit === null || loadUnit === shownUnit) return String(toCents(value));
  // Both units are known and differ here, so 100 kg shows as 220.46 and 100 lb as 45.36.
  return String(toCents(loadUnit === 'kg' ? value * LB_PER_KG : value / LB_PER_KG));
}
