/*
 * Gives countries their own Arabic names for exercises, with one table shared by a group of
 * countries. The Levantine and Iraqi tables copy the Gulf one and replace single entries. The
 * Maghreb table must go in as the very object that is imported: exerciseNaming picks the Maghreb
 * words by identity, and a copy would get the Gulf words. A country without a key here, such as
 * YE, falls back to standard Arabic.
 */
import { GULF_EXERCISE_NAMES } from './gulf-names';
import { MAGHREB_EXERCISE_NAMES } from './maghreb-names';

/**
 * Entries after the spread win, so «ضغط أرضي» replaces the Gulf name of pushup, also where longer
 * names contain it.
 */
const LEVANT_EXERCISE_NAMES: Readonly<Record<string, string>> = {
  ...GULF_EXERCISE_NAMES,
  lat_pulldown: 'سحب عالي',
  cable_row: 'سحب أرضي بالكابل',
  single_db_row: 'سحب بالدمبل بيد واحدة',
  pushup: 'ضغط أرضي',
  cable_fly: 'تجميع الصدر بالكابل',
  triceps_pushdown: 'ترايسبس بالكابل',
  db_curl: 'بايسبس بالدمبل',
  treadmill_walk: 'مشي على جهاز السير',
};

/**
 * An id that isn't replaced here keeps its Gulf name.
 */
const IRAQI_EXERCISE_NAMES: Readonly<Record<string, string>> = {
  ...GULF_EXERCISE_NAMES,
  barbell_bench: 'بنج مستوٍ بالبار',
  db_bench: 'بنج مستوٍ بالدمبل',
  incline_db_press: 'بنج علوي بالدمبل',
  incline_barbell_bench: 'بنج علوي بالبار',
  decline_barbell_bench: 'بنج سفلي بالبار',
  smith_bench: 'بنج مستوٍ بجهاز سميث',
  barbell_squat: 'دبني بالبار',
  bodyweight_squat: 'دبني بوزن الجسم',
  smith_squat: 'دبني بجهاز سميث',
  lat_pulldown: 'سحب أمامي',
  cable_row: 'سحب من الأسفل بالكابل',
  cable_fly: 'جمع الصدر بالكابل',
  pec_deck_fly: 'جمع الصدر بالجهاز',
  db_lateral_raise: 'نشر جانبي بالدمبل',
  rear_delt_fly: 'نشر خلفي بالدمبل',
  single_db_row: 'سحب بالدمبل بيد واحدة',
};

/** Where gyms cut the biceps and the triceps short, as in Egypt. */
export const SHORT_MUSCLE_COUNTRIES: ReadonlySet<string> = new Set('SA AE KW QA BH OM IQ'.split(' '));

/** By country, then by exercise id. Search names stand in the order of the countries. */
export const COUNTRY_EXERCISE_NAMES: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  SA: GULF_EXERCISE_NAMES,
  AE: GULF_EXERCISE_NAMES,
  KW: GULF_EXERCISE_NAMES,
  QA: GULF_EXERCISE_NAMES,
  BH: GULF_EXERCISE_NAMES,
  OM: GULF_EXERCISE_NAMES,
  JO: LEVANT_EXERCISE_NAMES,
  LB: LEVANT_EXERCISE_NAMES,
  SY: LEVANT_EXERCISE_NAMES,
  PS: LEVANT_EXERCISE_NAMES,
  IQ: IRAQI_EXERCISE_NAMES,
  MA: MAGHREB_EXERCISE_NAMES,
  DZ: MAGHREB_EXERCISE_NAMES,
  TN: MAGHREB_EXERCISE_NAMES,
};
