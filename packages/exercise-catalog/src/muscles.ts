/*
 * Keeps the tracked muscles in one ordered list and answers two questions about muscles: what one
 * is called, and which ones an exercise trains directly. Names are looked up in the list by id,
 * and an id that isn't there comes back as its own name in both languages, so nothing throws. The
 * direct muscles are read from the exercise alone, in its own order, without a check against the
 * list.
 */
import type { LocalizedText, MuscleId } from '@velmo/contracts';
import type { ExerciseDraft } from './exercise';

/**
 * Readonly binds the type checker only. Object.freeze below fixes the array but not its entries,
 * and muscleText hands out the stored name itself, so a caller that changed it would change it for
 * all.
 */
export type Muscle = { readonly id: MuscleId; readonly name: LocalizedText };

/** The tracked muscles, in the order in which every list shows them. */
export const MUSCLES: readonly Muscle[] = Object.freeze([
  { id: 'chest', name: { ar: 'الصدر', en: 'Chest' } },
  { id: 'deltoid_anterior', name: { ar: 'الكتف الأمامي', en: 'Front delts' } },
  { id: 'deltoid_lateral', name: { ar: 'الكتف الجانبي', en: 'Side delts' } },
  { id: 'deltoid_posterior', name: { ar: 'الكتف الخلفي', en: 'Rear delts' } },
  { id: 'lats', name: { ar: 'المجنص', en: 'Lats' } },
  { id: 'upper_back', name: { ar: 'أعلى الضهر', en: 'Upper back' } },
  { id: 'traps', name: { ar: 'الترابيس', en: 'Traps' } },
  { id: 'spinal_erectors', name: { ar: 'أسفل الضهر', en: 'Lower back' } },
  { id: 'biceps', name: { ar: 'الباي', en: 'Biceps' } },
  { id: 'triceps', name: { ar: 'التراي', en: 'Triceps' } },
  { id: 'forearms', name: { ar: 'الساعد', en: 'Forearms' } },
  { id: 'abs', name: { ar: 'البطن', en: 'Abs' } },
  { id: 'obliques', name: { ar: 'الجناب', en: 'Obliques' } },
  { id: 'quadriceps', name: { ar: 'الفخد الأمامي', en: 'Quads' } },
  { id: 'hamstrings', name: { ar: 'الفخد الخلفي', en: 'Hamstrings' } },
  { id: 'glutes', name: { ar: 'الجلوتس', en: 'Glutes' } },
  { id: 'hip_abductors', name: { ar: 'عضلات جانب الحوض', en: 'Hip abductors' } },
  { id: 'adductors', name: { ar: 'العضلات الضامة', en: 'Adductors' } },
  { id: 'calves', name: { ar: 'السمانة', en: 'Calves' } },
  { id: 'tibialis', name: { ar: 'قصبة الرجل', en: 'Shins' } },
]);

/** What a muscle is called; one that isn't known is named by its id. */
export const muscleText = (muscleId: string): LocalizedText =>
  MUSCLES.find(({ id }) => id === muscleId)?.name ?? { ar: muscleId, en: muscleId };

/** The muscles that the exercise trains by itself. */
export const directMuscles = ({ muscles }: Pick<ExerciseDraft, 'muscles'>): MuscleId[] =>
  muscles.filter(({ role }) => role === 'direct').map(({ muscleId }) => muscleId);
