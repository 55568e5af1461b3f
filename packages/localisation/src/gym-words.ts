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
  const changes = variant === 'british' ? TO_BRITISH : TO_AMERICAN;
  // Hardly a text holds one of the words, and a pattern takes a phone ten times as long to tell.
  const lowerCase = text.toLowerCase();
  return changes
    .filter(({ word }) => lowerCase.includes(word))
    .reduce((changed, { respell }) => respell(changed), text);
}

const BRITISH_SPELLING = new Set(['GB', 'AU', 'NZ', 'IE', 'ZA']);
const AMERICAN_SPELLING = new Set(['US', 'PH']);

const SPELLINGS: readonly (readonly [american: string, british: string])[] = [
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
];
const TO_BRITISH = SPELLINGS.map(([american, british]) => spellingChange(american, british));
const TO_AMERICAN = SPELLINGS.map(([american, british]) => spellingChange(british, american));

function spellingChange(word: string, other: string) {
  let pattern: RegExp | undefined;
  const respell = (text: string): string => {
    pattern ??= new RegExp(word, 'gi');
    return text.replace(pattern, (found, start: number) => {
      const neighbours = text.charAt(start - 1) + text.charAt(start + word.length);
      return WORD_CHARACTER.test(neighbours) ? found : inCaseOf(found, other);
    });
  };
  return { word, respell };
}

/** With digits and underscores, so that "favorite2" counts as another word than "favorite". */
const WORD_CHARACTER = /[\p{L}\p{N}_]/u;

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
