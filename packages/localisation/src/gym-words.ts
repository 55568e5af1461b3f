import { exerciseNaming } from './exercise-names';
import { ARABIC_GYM_PACKS, EGYPTIAN_GYM } from './gym-word-tables';
import { arabicFallbackTag, languageParts } from './language-tag';

export { ARABIC_GYM_PACKS, EGYPTIAN_GYM };

/** An interface text as people say it in the gyms of the user's country, if they say it in their own way. */
export function regionalGymText(
  english: string,
  languageTag: string,
  activeCountry?: string,
): string | undefined {
  const arabicTag = arabicFallbackTag(languageTag);
  if (arabicTag) return arabicGymText(english, languageParts(arabicTag).region);

  const { language, region: ownRegion } = languageParts(languageTag);
  if (language !== 'en') return undefined;
  const region = ownRegion ?? activeCountry;
  const regional = exerciseNaming().englishGymTerms(inSpellingOf(region, english), region);
  return regional !== english || ownRegion ? regional : undefined;
}

export function regionalEnglish(text: string, variant: string): string {
  const spellings = variant === 'british' ? TO_BRITISH : TO_AMERICAN;
  return text.replace(WORD, (word) => {
    const other = spellings.get(word.toLowerCase());
    return other === undefined ? word : inCaseOf(word, other);
  });
}

const BRITISH_SPELLING = new Set(['GB', 'AU', 'NZ', 'IE', 'ZA']);
const AMERICAN_SPELLING = new Set(['US', 'PH']);

const TO_BRITISH: ReadonlyMap<string, string> = new Map([
  ['favorite', 'favourite'],
  ['favorites', 'favourites'],
  ['color', 'colour'],
  ['colors', 'colours'],
  ['colored', 'coloured'],
  ['center', 'centre'],
  ['centers', 'centres'],
  ['centered', 'centred'],
  ['centimeter', 'centimetre'],
  ['centimeters', 'centimetres'],
  ['millimeter', 'millimetre'],
  ['millimeters', 'millimetres'],
  ['kilometer', 'kilometre'],
  ['kilometers', 'kilometres'],
  ['meter', 'metre'],
  ['meters', 'metres'],
  ['liter', 'litre'],
  ['liters', 'litres'],
  ['canceled', 'cancelled'],
  ['canceling', 'cancelling'],
  ['traveled', 'travelled'],
  ['traveling', 'travelling'],
  ['labeled', 'labelled'],
  ['labeling', 'labelling'],
]);
const TO_AMERICAN: ReadonlyMap<string, string> = new Map(
  [...TO_BRITISH].map(([american, british]) => [british, american]),
);

/** With its digits and underscores, so that "favorite2" counts as another word than "favorite". */
const WORD = /[\p{L}\p{N}_]+/gu;

function arabicGymText(english: string, country: string | undefined): string | undefined {
  const words = country === 'EG' ? EGYPTIAN_GYM : ownValue(ARABIC_GYM_PACKS, country ?? '');
  return words && ownValue(words, ONE_SPELLING.get(english) ?? english);
}

/** Two texts that screens write with different capitals. */
const ONE_SPELLING: ReadonlyMap<string, string> = new Map([
  ['Start Workout', 'Start workout'],
  ["Today's workout", "Today's Workout"],
]);

function inSpellingOf(region: string | undefined, text: string): string {
  if (region && BRITISH_SPELLING.has(region)) return regionalEnglish(text, 'british');
  return region && AMERICAN_SPELLING.has(region) ? regionalEnglish(text, 'american') : text;
}

function inCaseOf(word: string, other: string): string {
  if (word === word.toUpperCase()) return other.toUpperCase();
  const first = word.charAt(0);
  return first === first.toLowerCase() ? other : other.charAt(0).toUpperCase() + other.slice(1);
}

function ownValue<Value>(table: Readonly<Record<string, Value>>, key: string): Value | undefined {
  return Object.hasOwn(table, key) ? table[key] : undefined;
}
