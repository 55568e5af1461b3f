/** Arabic-speaking countries by their code, in the order in which the settings offer them. */
export const EXERCISE_TERMINOLOGY_COUNTRIES = Object.freeze({
  EG: 'مصر',
  SA: 'السعودية',
  AE: 'الإمارات',
  KW: 'الكويت',
  QA: 'قطر',
  BH: 'البحرين',
  OM: 'عُمان',
  JO: 'الأردن',
  LB: 'لبنان',
  SY: 'سوريا',
  PS: 'فلسطين',
  IQ: 'العراق',
  YE: 'اليمن',
  SD: 'السودان',
  LY: 'ليبيا',
  TN: 'تونس',
  DZ: 'الجزائر',
  MA: 'المغرب',
  MR: 'موريتانيا',
  SO: 'الصومال',
  DJ: 'جيبوتي',
  KM: 'جزر القمر',
  SS: 'جنوب السودان',
  TD: 'تشاد',
});

export type ExerciseTerminologyCountry = keyof typeof EXERCISE_TERMINOLOGY_COUNTRIES;

/** The country whose exercise names are shown; "standard" has those that all countries understand. */
export type ExerciseNamingCountry = ExerciseTerminologyCountry | 'standard';

/** The user's own choice, else the region of the language, else the country where the user is. */
export function exerciseNameCountry(
  languageTag: string,
  preference: string | undefined,
  activeCountry: string | undefined,
): ExerciseNamingCountry {
  if (preference !== undefined && preference !== 'auto') return listed(preference);
  const [, ...subtags] = languageTag.split('-');
  const region = subtags.find((subtag) => /^[A-Z]{2}$/.test(subtag));
  if (region !== undefined) return listed(region);
  // Plain Arabic stays plain in Egypt: Egyptian is a language of its own in the settings.
  return activeCountry === undefined || activeCountry === 'EG' ? 'standard' : listed(activeCountry);
}

function listed(country: string): ExerciseNamingCountry {
  return isTerminologyCountry(country) ? country : 'standard';
}

const isTerminologyCountry = (country: string): country is ExerciseTerminologyCountry =>
  Object.hasOwn(EXERCISE_TERMINOLOGY_COUNTRIES, country);
