import { type LocalizedText, remembered } from '@velmo/contracts';
import { COUNTRY_EXERCISE_NAMES, SHORT_MUSCLE_COUNTRIES } from './country-names/country-exercise-names';
import { GULF_WORDS } from './country-names/gulf-names';
import { MAGHREB_EXERCISE_NAMES, MAGHREB_WORDS } from './country-names/maghreb-names';
import { ENGLISH_TERMINOLOGY_REGIONS, englishGymTerms } from './english-gym-terms';
import type { ExerciseNameRow, ExerciseNameRows } from './exercise-name-row';
import { EXERCISE_EXTRA_ALIASES } from './extra-aliases';
import { EXERCISE_TERMINOLOGY_COUNTRIES, type ExerciseTerminologyCountry } from './naming-country';
import { standardArabicTerms, wholeMuscles } from './standard-arabic-terms';

/** The review state of all names together. */
export const EXERCISE_NAME_REVIEW = 'pending-local-speaker-review';

export type NamedExercise = { readonly id: string; readonly name: LocalizedText };

export type ExerciseNameCoverage = {
  readonly total: number;
  /** Ids whose chosen name still holds Latin letters. */
  readonly untranslatedTitles: readonly string[];
  readonly countryOverrides: Readonly<Record<ExerciseTerminologyCountry, number>>;
  readonly review: typeof EXERCISE_NAME_REVIEW;
};

/** Where a text names an exercise, and what the exercise is called in the country. */
export type NameWithin = { readonly start: number; readonly end: number; readonly name: string };

/** The names of a catalog's exercises by country. Look-ups are made once; no call walks the rows. */
export function exerciseNaming(rows: ExerciseNameRows) {
  const overrideIds = overrideIdByName(rows);
  const idBySourcePair = new Map<string, string>();
  for (const [id, { source }] of Object.entries(rows)) {
    idBySourcePair.set(pairKey(source.ar, source.en), id);
  }

  /** A row written for names that the exercise no longer has doesn't count. */
  function rowOf({ id, name }: NamedExercise): ExerciseNameRow | undefined {
    const row = rows[id];
    return row?.source.en === name.en && row.source.ar === name.ar ? row : undefined;
  }

  /** Imported exercises share the country names of the exercise whose English name they have. */
  const overrideId = ({ id, name }: NamedExercise): string => overrideIds.get(sourceKey(name.en)) ?? id;

  function arabicExerciseName(exercise: NamedExercise, country = 'standard'): string {
    const row = rowOf(exercise);
    if (row === undefined) return exercise.name.ar;
    if (country === 'EG') return row.ar;
    const id = overrideId(exercise);
    const local = COUNTRY_EXERCISE_NAMES[country]?.[id];
    if (local === undefined) {
      const name = inWordsOf(COUNTRY_EXERCISE_NAMES[country], standardArabicTerms(row.ar));
      return SHORT_MUSCLE_COUNTRIES.has(country) ? name : wholeMuscles(name);
    }
    const number = id === exercise.id ? undefined : DUPLICATE_NUMBER.exec(row.source.ar)?.[0];
    return number === undefined ? local : `${local} ${number}`;
  }

  function exerciseNameForSource(sourceAr: string, sourceEn: string, country: string): string | undefined {
    const id = idBySourcePair.get(pairKey(sourceAr, sourceEn));
    const name = id && rows[id]?.source;
    return name && arabicExerciseName({ id, name }, country);
  }

  /**
   * A word of a name may be any word of a sentence: an exercise is meant where both languages name it among others. What
   * is called so altogether is something else, such as the bar for pull-ups.
   */
  function exerciseNamesWithin(ar: string, en: string, country: string): NameWithin[] {
    const found: NameWithin[] = [];
    let end = 0;
    for (const { 0: word, index } of ar.matchAll(FIRST_WORD)) {
      if (index < end) continue;
      const named = namesFrom(word).find(
        ({ source }) =>
          source.ar !== ar &&
          ar.startsWith(source.ar, index) &&
          !WORD_CHARACTER.test(ar.charAt(index + source.ar.length)) &&
          names(en, source.en.slice(1)),
      );
      if (named === undefined) continue;
      end = index + named.source.ar.length;
      found.push({
        start: index,
        end,
        name: arabicExerciseName({ id: named.id, name: named.source }, country),
      });
    }
    return found;
  }

  let byFirstWord: ReadonlyMap<string, readonly SourceName[]> | undefined;

  function namesFrom(word: string): readonly SourceName[] {
    byFirstWord ??= namesByFirstWord(rows);
    return byFirstWord.get(word) ?? [];
  }

  /** Everything else that the exercise is called in one country or another, to find it by. */
  function exerciseCountryAliases(exercise: NamedExercise): string[] {
    const english = exercise.name.en;
    const regional = ENGLISH_TERMINOLOGY_REGIONS.map((region) => englishGymTerms(english, region));
    const variants = regional.filter((name) => name !== english);
    const row = rowOf(exercise);
    if (row === undefined) return [...new Set(variants)];

    const id = overrideId(exercise);
    const standard = standardArabicTerms(row.ar);
    const local = Object.values(COUNTRY_EXERCISE_NAMES).map(
      (names) => names[id] ?? inWordsOf(names, standard),
    );
    const further = EXERCISE_EXTRA_ALIASES[id] ?? [];
    return [...new Set([row.ar, standard, ...further, ...local, ...variants])];
  }

  function exerciseNameCoverage(): ExerciseNameCoverage {
    const ids = Object.keys(rows);
    return {
      total: ids.length,
      untranslatedTitles: ids.filter((id) => /[a-z]/i.test(rows[id]?.ar ?? '')),
      countryOverrides: countryOverrides(),
      review: EXERCISE_NAME_REVIEW,
    };
  }

  return {
    arabicExerciseName,
    exerciseNameForSource,
    exerciseNamesWithin,
    exerciseCountryAliases,
    exerciseNameCoverage,
  };
}

/** A "pull-up bar" is no pull-up, nor is an "assisted pull-up machine". */
const names = (en: string, exercise: string): boolean =>
  en.replaceAll(`${exercise} bar`, '').replaceAll(`${exercise} machine`, '').includes(exercise);

/** What other names are made of: calves are raised on the leg press, and a diamond push-up is a push-up. */
const IN_NAMES: Readonly<Record<string, string>> = {
  leg_press: 'جهاز دفع الساقين',
  pushup: 'ضغط أرضي',
  pullup: 'عقلة',
  plank: 'بلانك',
};

type CountryNames = Readonly<Record<string, string>>;

/** A name that the country has no own one for, with the words in it that it has in its others. */
const inWordsOf = (names: CountryNames | undefined, name: string): string =>
  names === undefined
    ? name
    : localWords(names).reduce((changed, [word, local]) => changed.replace(word, local), name);

/** Of each country once: expressions are slow to make. */
const localWords = remembered((names: CountryNames) =>
  [
    ...Object.entries(IN_NAMES).map(([id, word]) => [word, names[id] ?? word] as const),
    ...(names === MAGHREB_EXERCISE_NAMES ? MAGHREB_WORDS : GULF_WORDS),
  ].map(([word, local]) => [wordIn(word), `$1${local}$2`] as const),
);

/** With «و», an article or a dual; but what hangs from «العقلة» hangs from a bar. */
const wordIn = (word: string): RegExp =>
  word === IN_NAMES.pullup
    ? /^()عقلة()(?!\p{L})/u
    : new RegExp(String.raw`(?<!\p{L})(و?[بل]?(?:ال|لل)?)${word}(ين)?(?!\p{L})`, 'gu');

type SourceName = { readonly id: string; readonly source: LocalizedText };

/** The longest first: what begins with "squat" may be a squat of its own. */
function namesByFirstWord(rows: ExerciseNameRows): ReadonlyMap<string, readonly SourceName[]> {
  const names = new Map<string, SourceName[]>();
  for (const [id, { source }] of Object.entries(rows)) {
    const [word = ''] = source.ar.match(FIRST_WORD) ?? [];
    const others = names.get(word);
    if (others) others.push({ id, source });
    else names.set(word, [{ id, source }]);
  }
  for (const list of names.values()) list.sort((a, b) => b.source.ar.length - a.source.ar.length);
  return names;
}

const WORD_CHARACTER = /[\p{L}\p{M}\p{N}]/u;
const FIRST_WORD = /[\p{L}\p{M}\p{N}]+/gu;

/** The number that keeps an imported exercise apart from others of its name. */
const DUPLICATE_NUMBER = /\([٠-٩]+\)$/;

/** A name is the same one within a sentence, where English begins it with a small letter. */
const pairKey = (ar: string, en: string): string => `${ar}\0${en.toLowerCase()}`;

function overrideIdByName(rows: ExerciseNameRows): ReadonlyMap<string, string> {
  const ids = Object.values(COUNTRY_EXERCISE_NAMES).flatMap((names) => Object.keys(names));
  return new Map(
    [...new Set(ids)].flatMap((id) => {
      const row = rows[id];
      return row ? [[sourceKey(row.source.en), id] as const] : [];
    }),
  );
}

const sourceKey = (name: string): string =>
  name
    .toLowerCase()
    .replace(/[-–\s]+/g, ' ')
    .trim();

function countryOverrides(): Record<ExerciseTerminologyCountry, number> {
  const codes = Object.keys(EXERCISE_TERMINOLOGY_COUNTRIES) as ExerciseTerminologyCountry[];
  const counts = codes.map((code) => [code, Object.keys(COUNTRY_EXERCISE_NAMES[code] ?? {}).length]);
  return Object.fromEntries(counts);
}
