/*
 * Offers the kinds of place that a user can choose from, with names and notes in Arabic and
 * English, and finds one by its template id. The rows are checked against a row type but keep
 * their literal values, from which the public type is derived. The first row doubles as the
 * fallback of the lookup, so the order of the list matters beyond display.
 */
import type { EquipmentTemplate } from '@velmo/exercise-catalog';

/** The kinds of place to choose from. */
export const LOCATION_TEMPLATES = Object.freeze([
  {
    id: 'gym',
    icon: 'barbell',
    ar: 'جيم عادي',
    en: 'Regular gym',
    noteAr: 'أجهزة الجيم المعتادة',
    noteEn: 'The usual gym equipment',
  },
  {
    id: 'home',
    icon: 'home',
    ar: 'دمبل في البيت',
    en: 'Home · dumbbells',
    noteAr: 'دمبل ووزن الجسم',
    noteEn: 'Dumbbells and bodyweight',
  },
  {
    id: 'home_bands',
    icon: 'home',
    ar: 'أستيك في البيت',
    en: 'Home · bands',
    noteAr: 'أستيك ووزن الجسم',
    noteEn: 'Bands and bodyweight',
  },
  {
    id: 'home_gym',
    icon: 'fitness',
    ar: 'جيم في البيت',
    en: 'Home gym',
    noteAr: 'بار، راك، بنش، دمبل، كيتل بل، عقلة، أستيك',
    noteEn: 'Barbell, rack, bench, dumbbells, kettlebell, pull-up bar and bands',
  },
  {
    id: 'hotel',
    icon: 'business',
    ar: 'جيم فندق',
    en: 'Hotel gym',
    noteAr: 'دمبل، بنش، كيبل، أجهزة كارديو',
    noteEn: 'Dumbbells, a bench, a cable and cardio machines',
  },
  {
    id: 'bodyweight',
    icon: 'body',
    ar: 'من غير أجهزة',
    en: 'No equipment',
    noteAr: 'وزن الجسم بس',
    noteEn: 'Bodyweight only',
  },
  {
    id: 'home_bar',
    icon: 'home',
    ar: 'عقلة في البيت',
    en: 'Home · pull-up bar',
    noteAr: 'عقلة باب، أستيك، وزن الجسم',
    noteEn: 'A door-frame bar, bands and bodyweight',
    style: true,
  },
  {
    id: 'calisthenics_park',
    icon: 'body',
    ar: 'حديقة كالستنكس',
    en: 'Calisthenics park',
    noteAr: 'عقلة، متوازي كبير وصغير، بنش',
    noteEn: 'Pull-up bar, dip bars, parallettes and a bench',
    style: true,
  },
  {
    id: 'crossfit_box',
    icon: 'flash',
    ar: 'جيم كروس فت',
    en: 'CrossFit gym',
    noteAr: 'بار وطارات بمبر، ريج، صناديق نط، وول بول، تجديف، عجلة',
    noteEn: 'Barbell and bumpers, rig, boxes, wall balls, rower and bike',
    style: true,
  },
  {
    id: 'powerlifting_gym',
    icon: 'trophy',
    ar: 'جيم باور ليفتنج',
    en: 'Powerlifting gym',
    noteAr: 'جيم عادي، وكمان بنش بطولة وبارات خاصة وجنازير',
    noteEn: 'A regular gym plus a competition bench, specialty bars and chains',
    style: true,
  },
] as const satisfies readonly TemplateRow[]);

/**
 * Checks each row by itself: an unknown id or a missing text fails to compile. A template without
 * a row does not; kit.test.ts catches that by comparing the ids with those of EQUIPMENT_TEMPLATES.
 */
type TemplateRow = {
  readonly id: EquipmentTemplate;
  /**
   * Any string compiles here, so a misspelt icon name goes unnoticed by the type check.
   */
  readonly icon: string;
  readonly ar: string;
  readonly en: string;
  /** What is ticked there. */
  readonly noteAr: string;
  /**
   * Free text that nothing ties to the template's kit; when that kit changes, both notes have to
   * be changed by hand.
   */
  readonly noteEn: string;
  /** It is the place of one training style. */
  readonly style?: true;
};

export type LocationTemplate = (typeof LOCATION_TEMPLATES)[number];

/**
 * An id without a row gives the regular gym, so callers get a template in any case and need no
 * check for undefined.
 */
export const locationTemplate = (id: EquipmentTemplate): LocationTemplate =>
  LOCATION_TEMPLATES.find((template) => template.id === id) ?? LOCATION_TEMPLATES[0];
