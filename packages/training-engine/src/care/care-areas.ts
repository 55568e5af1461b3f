/*
 * Sorts the care areas into titled groups and derives the flat list of areas from them, so both
 * share one order. With the groups as they stand, jaw closes the spine group and knee comes right
 * after it in the flat list. An area that is left out of the groups is missing from the flat list
 * too, and the compiler doesn't notice; one listed twice would appear twice.
 */
import type { CareArea, LocalizedText } from '@velmo/contracts';

export type CareAreaGroup = {
  /**
   * The order of these names means nothing: 'arm' stands before 'leg' here, yet the leg group is
   * shown first.
   */
  readonly id: 'spine' | 'arm' | 'leg' | 'core' | 'posture' | 'general';
  readonly title: LocalizedText;
  readonly areas: readonly CareArea[];
  /** Shown with the group. */
  readonly note?: LocalizedText;
};

/**
 * Both values are strings, so this freeze protects the whole object.
 */
export const CARE_MODE_NAME: LocalizedText = Object.freeze({ ar: 'وضع العناية', en: 'Care mode' });

/** In the order in which they are shown. */
export const CARE_AREA_GROUPS: readonly CareAreaGroup[] = Object.freeze([
  {
    id: 'spine',
    title: { ar: 'الضهر والرقبة والفك', en: 'Back, neck & jaw' },
    areas: ['lower_back', 'sciatica', 'stenosis', 'upper_back', 'neck', 'neck_disc', 'jaw'],
  },
  {
    id: 'leg',
    title: { ar: 'الركبة والورك والرجل', en: 'Knees, hips & legs' },
    areas: ['knee', 'ankle_foot', 'hip', 'thigh', 'sacroiliac'],
  },
  {
    id: 'arm',
    title: { ar: 'الكتف والدراع والإيد', en: 'Shoulder, arm & hand' },
    areas: ['shoulder', 'elbow_wrist', 'wrist_hand'],
  },
  { id: 'core', title: { ar: 'عضلات البطن', en: 'Belly muscles' }, areas: ['hernia', 'ab_separation'] },
  {
    id: 'posture',
    title: { ar: 'القوام والوقفة', en: 'Posture' },
    areas: ['rounded_back', 'anterior_tilt', 'posterior_tilt', 'winged_scapula', 'uneven_posture'],
    note: {
      ar: 'مفيش وضع واحد «صحيح» للجسم، وعلاقة الوضع بالألم ضعيفة. التمارين دي بتبني القوة والحركة اللي تخليك تقعد وتقف زي ما تحب وتغيّر وضعك كتير. التمرين مش بيرجّع الفقرات مكانها ولا بيفرد انحناء الضهر على الجنب (الجنف).',
      en: "There is no single “correct” posture, and posture has only a weak link to pain. These exercises build the strength and mobility you need to sit and stand the way you like and to change position often. Exercise doesn't put vertebrae back in place or straighten a sideways curve of the spine (scoliosis).",
    },
  },
  { id: 'general', title: { ar: 'عام', en: 'General' }, areas: ['gentle_strength'] },
] satisfies CareAreaGroup[]);

/** Every area, group by group. */
export const CARE_AREAS: readonly CareArea[] = Object.freeze(CARE_AREA_GROUPS.flatMap(({ areas }) => areas));
