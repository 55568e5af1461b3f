import type { LocalizedText, MuscleId } from '@velmo/contracts';

/** Muscles as sentences name them; the catalog has the names that stand alone. */
export const MUSCLE_TEXT: Readonly<Record<MuscleId, LocalizedText>> = Object.freeze({
  chest: { ar: 'الصدر', en: 'chest' },
  deltoid_anterior: { ar: 'الكتف الأمامي', en: 'front delts' },
  deltoid_lateral: { ar: 'الكتف الجانبي', en: 'side delts' },
  deltoid_posterior: { ar: 'الكتف الخلفي', en: 'rear delts' },
  lats: { ar: 'المجنص', en: 'lats' },
  upper_back: { ar: 'أعلى الضهر', en: 'upper back' },
  traps: { ar: 'الترابيس', en: 'traps' },
  spinal_erectors: { ar: 'أسفل الضهر', en: 'lower back' },
  biceps: { ar: 'الباي', en: 'biceps' },
  triceps: { ar: 'التراي', en: 'triceps' },
  forearms: { ar: 'السواعد', en: 'forearms' },
  abs: { ar: 'البطن', en: 'abs' },
  obliques: { ar: 'الجناب', en: 'obliques' },
  quadriceps: { ar: 'الرجل الأمامي', en: 'quads' },
  hamstrings: { ar: 'الرجل الخلفي', en: 'hamstrings' },
  glutes: { ar: 'الجلوتس', en: 'glutes' },
  hip_abductors: { ar: 'جنب الحوض', en: 'outer hips' },
  adductors: { ar: 'العضلات الضامة', en: 'adductors' },
  calves: { ar: 'السمانة', en: 'calves' },
  tibialis: { ar: 'قصبة الرجل', en: 'shins' },
});

/** By number: 0 is Sunday. */
export const WEEKDAY_TEXT: readonly LocalizedText[] = Object.freeze([
  { ar: 'الحد', en: 'Sunday' },
  { ar: 'الاتنين', en: 'Monday' },
  { ar: 'التلات', en: 'Tuesday' },
  { ar: 'الأربع', en: 'Wednesday' },
  { ar: 'الخميس', en: 'Thursday' },
  { ar: 'الجمعة', en: 'Friday' },
  { ar: 'السبت', en: 'Saturday' },
]);
