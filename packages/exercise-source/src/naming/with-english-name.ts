import type { ExerciseRecord } from '@velmo/exercise-catalog/making';
import { distinct } from '../distinct';
import { DATASET_ENGLISH_NAMES } from './english-names/dataset-names';
import { EVERKINETIC_ENGLISH_NAMES } from './english-names/everkinetic-names';
import { OWN_ENGLISH_NAMES } from './english-names/own-names';
import { WGER_ENGLISH_NAMES } from './english-names/wger-names';

const ENGLISH_NAMES: Readonly<Record<string, string>> = {
  ...OWN_ENGLISH_NAMES,
  ...WGER_ENGLISH_NAMES,
  ...EVERKINETIC_ENGLISH_NAMES,
  ...DATASET_ENGLISH_NAMES,
};

/**
 * Gives an exercise the English name that people read: how you are, how you hold, what you hold, what you do,
 * as in "Seated one-arm dumbbell curl". The rules on names read the sources' own, so this comes after them.
 */
export function withEnglishName<
  Exercise extends Pick<ExerciseRecord, 'id' | 'name' | 'aliases' | 'reviewStatus'>,
>(exercise: Exercise): Exercise {
  const { id, name, aliases, reviewStatus } = exercise;
  const own =
    reviewStatus === 'sourceImported'
      ? inUsualOrder(postureFirst(inWholeWords(inSingular(withOneCapital(name.en)))))
      : name.en;
  const chosen = ENGLISH_NAMES[id] ?? own;
  const en = inHouseWords(chosen);
  if (en === name.en) return exercise;
  return { ...exercise, name: { ...name, en }, aliases: distinct([...aliases, name.en, chosen]) };
}

/** "Overhead Squat" is "Overhead squat", while "Arnold" keeps its capital. */
const withOneCapital = (name: string): string =>
  name.replace(/(?<!^)\b[A-Z][a-z]+\b/g, (word) => (PROPER_WORDS.has(word) ? word : word.toLowerCase()));

/** "Push ups" is "Push-up" and "Front cable raises" "Front cable raise", as others are; "Y, W and T raises" are several. */
const inSingular = (name: string): string =>
  / and /.test(name)
    ? name
    : name
        .replace(/\bflyes$/, 'fly')
        .replace(/(?<=\b(?:curl|dip|extension|lunge|raise|row|shrug|squat))s(?=$| with | left$| right$)/, '')
        .replace(/(?<=\bcrunch)es(?=$| with )/i, '')
        .replace(/\b(chin|muscle|pull|push|sit|step)[- ]ups?\b/gi, '$1-up');

/** "Side bend with dumbbell" is "Side bend with a dumbbell", and "Split squat left" is "Split squat, left". */
const inWholeWords = (name: string): string =>
  name
    .replace(/ with (?=(?:barbell|cable|dumbbell|machine)$)/, ' with a ')
    .replace(/(?<! the|,) (?=(?:left|right)$)/, ', ')
    .replace(/\b(bi|tri)cep\b/i, '$1ceps');

/**
 * "Dumbbell standing one arm extension" is "Standing one-arm dumbbell extension", and "Barbell one arm snatch" is
 * "One-arm barbell snatch".
 */
const postureFirst = (name: string): string =>
  name.replace(
    /^(Barbell|Cable|Dumbbell)s?((?: (?:(?:prone )?incline|decline|kneeling|lying|seated|standing))?(?: (?:one|single) (?:arm|leg))?)(?= )/,
    (held: string, kit: string, how: string) => {
      const [first = '', ...rest] = how.trim().replace(/(?<=one|single) (?=arm|leg)/, '-');
      return how ? `${first.toUpperCase()}${rest.join('')} ${kit.toLowerCase()}` : held;
    },
  );

/** "Alternating curl with a dumbbell" is "Alternating dumbbell curl", and "Barbell close-grip curl" "Close-grip barbell curl". */
const inUsualOrder = (name: string): string => {
  const ordered = name
    .replace(
      /^((?:(?:alternating|bent[- ]over|cross[- ]body|one[- ](?:arm|leg)|seated|standing) )*)(.+) with a (barbell|cable|dumbbell|machine)$/i,
      '$1$3 $2',
    )
    .replace(/(?<!EZ )\b(barbell|cable|dumbbell|smith) ((?:close|neutral|reverse|wide)-grip)(?= )/i, '$2 $1');
  return ordered === name ? name : withOneCapital(ordered.charAt(0).toUpperCase() + ordered.slice(1));
};

/** One word for one thing, as the app's own names have it, and no posture in brackets. */
const inHouseWords = (name: string): string =>
  name
    .replace(/^Suspended\b/, 'TRX')
    .replace(/^Prone\b/, 'Face-down')
    .replace(/^Scapular\b/, 'Shoulder-blade')
    .replace(/^Narrow(?=-grip)/, 'Close')
    .replace(/ narrow(?=-grip)/, ' close')
    // For a curl the other grip is overhand.
    .replace(/^Reverse-grip(?= .*\brow\b)/, 'Underhand')
    .replace(/ reverse-grip(?= .*\brow\b)/, ' underhand')
    .replace(/ scapular\b/, ' shoulder-blade')
    .replace(
      /^(.)(.+) \((light|lying|on knees|seated|supported)\)$/,
      (_, first: string, rest: string, how: string) =>
        `${how === 'on knees' ? 'Kneeling' : how.charAt(0).toUpperCase() + how.slice(1)} ${first.toLowerCase()}${rest}`,
    )
    .replace(/\b(?:bent over|cross body|rear delt)\b|^(?:one|single) (?:arm|leg)(?= )/i, (words) =>
      words.replace(' ', '-'),
    );

const PROPER_WORDS: ReadonlySet<string> = new Set(
  'Arnold Bosu Bradford Bulgarian Copenhagen Cossack Cuban Helms Hindu Jefferson Korean Maltese Meadows Nordic Olympic Pendlay Romanian Russian Scott Smith Superman Svend Swiss Tate Turkish Zottman'.split(
    ' ',
  ),
);
