/*
 * Offers the movement patterns that can be left out of a program, each with an id and a name in
 * Arabic and English, and ties a few muscles to patterns of their own. The ids in the muscle map
 * repeat those of the choices as plain strings, so an id has to be renamed in both places.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { asWritten } from '@velmo/training-engine';

/**
 * Without an English name the id serves as one, its underscores turned into spaces:
 * `horizontal_push` reads "horizontal push".
 */
const pattern = (
  id: string,
  ar: string,
  en = id.replaceAll('_', ' '),
): LocalizedText & { readonly id: string } => ({ id, ar, en });

/** The movements that can be kept out of the program. */
export const PATTERN_CHOICES = Object.freeze([
  pattern('horizontal_push', 'دفع أفقي'),
  pattern('vertical_push', 'دفع فوق الراس'),
  pattern('horizontal_pull', 'سحب أفقي'),
  pattern('vertical_pull', 'سحب من فوق'),
  pattern('squat', 'سكوات'),
  pattern('hinge', 'ميل من الحوض'),
  pattern('lunge', 'لانج'),
  pattern('dip', 'متوازي'),
  pattern('trunk_flexion', 'كرانش', 'crunches'),
  pattern('anti_extension', 'بلانك', 'planks'),
  pattern('hip_flexion', 'رفع الرجلين', 'leg raises'),
  pattern('trunk_rotation', 'لف الجذع', 'twists'),
  pattern('elbow_flexion', 'باي', 'curls'),
  pattern('elbow_extension', 'تراي', 'triceps extensions'),
  pattern('plantar_flexion', 'سمانة', 'calf raises'),
]);

/**
 * An id outside the choices still gets a text, by way of `asWritten`, so callers needn't handle
 * undefined.
 */
export const patternName = (id: string): LocalizedText =>
  PATTERN_CHOICES.find((choice) => choice.id === id) ?? asWritten(id);

/** All that the program has for one muscle alone. Other muscles share their movements. */
export const PATTERNS_OF: Readonly<Partial<Record<MuscleId, readonly string[]>>> = {
  abs: ['trunk_flexion', 'anti_extension', 'hip_flexion', 'trunk_rotation'],
  biceps: ['elbow_flexion'],
  triceps: ['elbow_extension'],
  calves: ['plantar_flexion'],
};
