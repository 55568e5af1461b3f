/*
 * Holds the words for CrossFit skills and works out what kit a box offers and how much of
 * CrossfFit's movements a user's own kit allows. Both results rest on the exercise catalog, and
 * the share also on the training engine's check of equipment.
 */
import type { CrossfitSkill, EquipmentProfile, LocalizedText } from '@velmo/contracts';
import {
  CROSSFIT_BOX_TEMPLATE,
  CROSSFIT_KIT,
  CROSSFIT_MOVEMENTS,
  exerciseById,
} from '@velmo/exercise-catalog';
import { isEquipmentEligible } from '@velmo/training-engine';

/** How many items the list of kit shows at first. */
export const CROSSFIT_KIT_SHORT = 12;

/**
 * Typed by `CrossfitSkill`, so a new skill doesn't compile until it has a label in both languages.
 */
export const SKILL_LABELS: Readonly<Record<CrossfitSkill, LocalizedText>> = Object.freeze({
  pull_up: { ar: 'عقلة من غير مرجحة', en: 'Pull-up without swinging' },
  kipping: { ar: 'كيبينج (عقلة بمرجحة)', en: 'Kipping (pull-up with a swing)' },
  toes_to_bar: { ar: 'رفع الرجلين للعقلة', en: 'Toes-to-bar' },
  double_under: {
    ar: 'دبل أندر (الحبل يعدّي مرتين في النطة)',
    en: 'Double-unders (the rope passes twice in one jump)',
  },
  hspu: { ar: 'ضغط من وقفة الإيدين', en: 'Handstand push-up' },
  muscle_up: { ar: 'ماسل أب', en: 'Muscle-up' },
  pistol: { ar: 'سكوات برجل واحدة (بيستول)', en: 'One-leg squat (pistol)' },
  rope_climb: { ar: 'طلوع الحبل', en: 'Rope climb' },
  handstand_walk: { ar: 'مشي على الإيدين', en: 'Handstand walk' },
  olympic_lifts: { ar: 'رفعات أولمبية (كلين وسناتش)', en: 'Olympic lifts (clean, snatch)' },
});

/** What a CrossFit box has. */
export const boxKitStatus = (): EquipmentProfile['availability'] =>
  Object.fromEntries(
    CROSSFIT_BOX_TEMPLATE.filter((id) => CROSSFIT_KIT.includes(id)).map((id) => [id, 'present']),
  );

/** Which share of the movements the user surely has the kit for. */
export function crossfitKitCoverage(equipment: Pick<EquipmentProfile, 'availability'>): number {
  const ids = Object.keys(CROSSFIT_MOVEMENTS);
  // Kit whose presence is unknown counts as missing here, so the share is never too hopeful.
  const place = { ...equipment, confirmedOnly: true };
  // An id that the catalog has no exercise for counts as impossible, yet stays in the total and
  // lowers the share.
  const possible = ids.filter((id) => {
    const exercise = exerciseById(id);
    return exercise !== undefined && isEquipmentEligible(exercise, place);
  });
  // Ten possible movements of forty give 0.25. The 1 keeps an empty list from dividing zero by
  // zero, and gives 0 instead.
  return possible.length / Math.max(1, ids.length);
}
