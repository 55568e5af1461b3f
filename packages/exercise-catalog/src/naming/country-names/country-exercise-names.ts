import { GULF_EXERCISE_NAMES } from './gulf-names';
import { MAGHREB_EXERCISE_NAMES } from './maghreb-names';

const LEVANT_EXERCISE_NAMES: Readonly<Record<string, string>> = {
  ...GULF_EXERCISE_NAMES,
  lat_pulldown: 'سحب عالي',
  cable_row: 'سحب أرضي كابل',
  single_db_row: 'سحب دمبل إيد واحدة',
  pushup: 'ضغط أرضي',
  cable_fly: 'تجميع صدر كابل',
  triceps_pushdown: 'ترايسبس كابل',
  db_curl: 'بايسبس دمبل',
  treadmill_walk: 'مشي على جهاز السير',
};

const IRAQI_EXERCISE_NAMES: Readonly<Record<string, string>> = {
  ...GULF_EXERCISE_NAMES,
  barbell_bench: 'بنج بار مستوي',
  db_bench: 'بنج دمبل مستوي',
  incline_db_press: 'بنج دمبل أعلى',
  incline_barbell_bench: 'بنج بار أعلى',
  decline_barbell_bench: 'بنج بار أسفل',
  smith_bench: 'بنج سمث مستوي',
  barbell_squat: 'دبني بار',
  bodyweight_squat: 'دبني وزن الجسم',
  smith_squat: 'دبني سمث',
  lat_pulldown: 'سحب أمامي',
  cable_row: 'سحب من الأسفل بالكابل',
  cable_fly: 'جمع صدر كابل',
  pec_deck_fly: 'جمع صدر جهاز',
  db_lateral_raise: 'نشر جانبي دمبل',
  rear_delt_fly: 'نشر خلفي دمبل',
  single_db_row: 'سحب دمبل إيد واحدة',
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
