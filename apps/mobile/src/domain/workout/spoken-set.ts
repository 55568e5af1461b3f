import { normalizeSearch } from '@velmo/exercise-catalog';
import { NUMBER_WORDS, type SpokenNumber, spokenNumbers, toWesternDigits } from '@velmo/localisation';
import type { LoadUnit } from '../basics/units/load-units';

/** What a phrase tells of a set. What it doesn't name is absent. */
export type VoiceSet = {
  readonly sameAsLast?: true;
  readonly reps?: number;
  readonly load?: number;
  /** Only when it was named with the load. */
  readonly unit?: LoadUnit;
  readonly seconds?: number;
  /** Reps in reserve. */
  readonly rir?: number;
};

/** "load" is one without a unit. */
type Label = 'rir' | 'lb' | 'kg' | 'load' | 'reps' | 'minutes' | 'seconds';
type Labelled = SpokenNumber & { readonly label: Label | undefined };

const SAME_AS_LAST =
  /same as (?:the )?(?:last|before)(?: (?:time|set|one)\b)?|(?:زي|مثل|نفس) (?:المره )?(?:اللي فاتت?|قبل كده|السابقه|الماضيه)/g;

/** What follows a number, in the order in which it is looked for. */
const LABELS: readonly (readonly [Label, RegExp])[] = [
  ['rir', /^\s*(?:(?:reps? )?in (?:reserve|the tank)|left|rir|فاضلين|فاضل|احتياطي)(?!\p{L})/u],
  ['lb', /^\s*(?:lbs?|pounds?|رطل|باوند)(?!\p{L})/u],
  ['kg', /^\s*(?:kgs?|kilos?|kilograms?|كيلو|كجم|ك)(?!\p{L})/u],
  ['reps', /^\s*(?:reps?|times|عده|عدات|تكرار|مره|مرات)/],
  ['minutes', /^\s*(?:min|دقيقه|دقايق)/],
  ['seconds', /^\s*(?:sec|ثانيه|ثواني)/],
];
/** These can stand before their number too. */
const RESERVE_BEFORE = /(?:فاضلين|فاضل|rir)\s*$/;
const MOST_RESERVE = 10;
/** "12 كيلو ونص" */
const HALF_AFTER_UNIT = /^\s*\p{L}+ (?:ونصف?|and a half)(?!\p{L})/u;

/** Reads a set from a spoken or typed phrase, such as "10 reps at 30 kilos"; null when it tells nothing of one. */
export function parseVoiceSet(phrase: string): VoiceSet | null {
  const folded = toWesternDigits(normalizeSearch(phrase));
  const text = asCounted(folded.replace(SAME_AS_LAST, ' '));
  const isSameAsLast = folded.search(SAME_AS_LAST) >= 0;
  const numbers = withGuessedLabels(labelledNumbers(text), text);
  const last = (...labels: Label[]) => numbers.findLast(({ label }) => label && labels.includes(label));
  const load = last('kg', 'lb', 'load');
  const reps = last('reps');
  const reserve = last('rir');
  const minutes = last('minutes');
  const seconds = last('seconds');

  const found: VoiceSet = {
    ...(isSameAsLast && { sameAsLast: true }),
    ...(isWithin(reps, 1, 200) && { reps: Math.round(reps.value) }),
    ...(isWithin(load, 0, 1000) && {
      load: load.value,
      ...((load.label === 'kg' || load.label === 'lb') && { unit: load.label }),
    }),
    ...((minutes || seconds) && {
      seconds: Math.round((minutes?.value ?? 0) * 60 + (seconds?.value ?? 0)),
    }),
    ...(isWithin(reserve, 0, MOST_RESERVE) && { rir: Math.round(reserve.value) }),
  };
  return Object.keys(found).length > 0 ? found : null;
}

/** "بستين كيلو" is 60, "22,5" is 22.5, and whoever stops at RPE 8 could have done 2 more. */
const asCounted = (text: string): string =>
  text
    .replace(/(?<!\p{L})ب(\d+|\p{L}+)/gu, (all, number) =>
      /^\d/.test(number) || NUMBER_WORDS.has(number) ? number : all,
    )
    .replace(/(\d),5(?!\d)/g, '$1.5')
    .replace(/(?<!\p{L})rpe\s*(10|[5-9](?:\.5)?)(?![\d.])/gu, (_, rpe) => `${10 - Number(rpe)} rir`);

/** The numbers of a phrase, each with what the words beside it make of it. */
function labelledNumbers(text: string): readonly Labelled[] {
  const numbers: Labelled[] = [];
  for (const number of spokenNumbers(text)) {
    const after = text.slice(number.end);
    const label = LABELS.find(([, words]) => words.test(after))?.[0];
    const previous = numbers.at(-1);
    if (!RESERVE_BEFORE.test(text.slice(0, number.start))) {
      const isHalfMore = label !== undefined && label !== 'reps' && HALF_AFTER_UNIT.test(after);
      numbers.push({ ...number, value: number.value + (isHalfMore ? 0.5 : 0), label });
    } else if (previous?.label !== 'rir') {
      numbers.push({ ...number, label: label === undefined || label === 'reps' ? 'rir' : label });
    } else if (label === undefined && number.value <= MOST_RESERVE) {
      // In "8 فاضل 2" the word belongs to the 2.
      numbers.splice(-1, 1, { ...previous, label: undefined }, { ...number, label: 'rir' });
    } else {
      numbers.push({ ...number, label });
    }
  }
  return numbers;
}

/** Numbers that nothing names are first the reps and then the load, but not in "100 for 5". */
function withGuessedLabels(numbers: readonly Labelled[], text: string): readonly Labelled[] {
  const [first, second] = numbers.filter(({ label }) => label === undefined);
  const hasReps = numbers.some(({ label }) => label === 'reps');
  const hasLoad = numbers.some(({ label }) => label === 'kg' || label === 'lb');
  if (!first || (hasReps && hasLoad) || (second && (hasReps || hasLoad))) return numbers;
  if (!second) return [...numbers, { ...first, label: hasReps ? 'load' : 'reps' }];
  const isLoadFirst = /\bfor\b/.test(text.slice(first.end, second.start));
  const [reps, load] = isLoadFirst ? [second, first] : [first, second];
  return [...numbers, { ...reps, label: 'reps' }, { ...load, label: 'load' }];
}

const isWithin = (number: Labelled | undefined, low: number, high: number): number is Labelled =>
  number !== undefined && Math.round(number.value) >= low && number.value <= high;
