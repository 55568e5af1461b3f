import { parseNumeric } from '@velmo/localisation';
import { everywhere } from '../phrases';

const DIGIT = '0-9٠-٩۰-۹';
const NUMBER = `(?<![${DIGIT}.٫])([${DIGIT}]+)`;
const REPS = '(?:reps?(?![a-z])|عدات|عده|تكرار)';
const SETS = '(?:sets?(?![a-z])|مجموعات|مجموعه|سيتات|سيت|جولات|جوله)';
const SECONDS = '(?:s(?:ec)?(?![a-z])|secs?|seconds?|ثانيه|ثواني)';
const MINUTES = '(?:mins?(?![a-z])|minutes?|دقيقه|دقايق)';
const REST = '(?<!\\p{L})[وف]?(?:rest(?:ing)?(?! days?)|(?:ال)?راحه|ارتاح)(?!\\p{L})';
/** Between a subject and its number, within one clause. */
const GAP = `(?: (?:between|بين) (?:the |ال)?\\p{L}+)?[^${DIGIT},،.;!?؟\\n]{0,12}`;

const pattern = (...forms: readonly string[]) => new RegExp(forms.join('|'), 'u');

const REP_RANGE = pattern(
  `${NUMBER} *(?:-|–|to|ل|الي|لحد) *([${DIGIT}]+) *${REPS}`,
  `${REPS}(?: range)?(?: from| of| من)? *${NUMBER} *(?:-|–|to|ل|الي|لحد) *([${DIGIT}]+)`,
);
const REP_COUNT = pattern(
  `${NUMBER} *${REPS}(?! ?max)`,
  `(?:ال)?(?:عدات|تكرارات) ${NUMBER}(?! *(?:-|–|to|ل|الي|لحد))`,
);
const SET_COUNT = pattern(`${NUMBER} *${SETS}`);
const REST_SECONDS = pattern(`${REST}${GAP}${NUMBER} *${SECONDS}`, `${NUMBER} *${SECONDS} *${REST}`);
const REST_MINUTES = pattern(`${REST}${GAP}${NUMBER} *${MINUTES}`, `${NUMBER} *${MINUTES} *${REST}`);
/** Rests as they are said aloud; the longer phrase comes first. */
const SPOKEN_RESTS: readonly (readonly [seconds: number, phrase: string])[] = [
  [150, 'دقيقتين ونصف?|two and a half minutes'],
  [120, 'دقيقتين'],
  [90, 'دقيقه ونصف?|(?:a|one) minute and a half|one and a half minutes'],
  [30, 'نصف? دقيقه|half a minute'],
  [60, 'دقيقه|(?:a|one) minute'],
];
const SPOKEN = SPOKEN_RESTS.map(
  ([seconds, phrase]) => [seconds, pattern(`${REST}${GAP}(?:${phrase})`, `(?:${phrase}) *${REST}`)] as const,
);

/** "I did 12 reps" tells of a workout. */
const REPORTED = /(?:did|got|managed|hit|can(?: only)? do|could|عملت|جبت|لعبت|بعمل|خلصت) (?:\S+ )?$/;

/** Nothing when none is named; null when one is that lies out of bounds. */
type Named<Value> = Value | null | undefined;

/** From 4 to 20, the lower first. */
export function repRangeIn(text: string): Named<readonly [number, number]> {
  const found = wished(text, REP_RANGE);
  if (!found) return undefined;
  const [from, to] = found.map((number) => parseNumeric(number, 4, 20));
  return from && to ? [Math.min(from, to), Math.max(from, to)] : null;
}

export const repCountIn = (text: string): Named<number> => numberIn(text, REP_COUNT, 4, 20);

export const setCountIn = (text: string): Named<number> => numberIn(text, SET_COUNT, 1, 5);

type Rest = { readonly seconds: number | null; readonly inMinutes: boolean };

/** "Two minutes of rest are too long, make it one": the second counts. */
const REST_OF_NOW = new RegExp(
  `(${REST})[^،,.;\\n]*(?:too (?:long|short|much)|كتير\\S*|كثير\\S*|قليل\\S*|طويل\\S*)[^.;\\n]*(?:make (?:it|them)|خليه?ا?|خلها|خله|نخليه?ا?|اجعلها) `,
  'u',
);

/** "Stop telling me to rest 3 minutes, 90 seconds is enough": the second counts. */
const REST_AND_ENOUGH = new RegExp(
  `(${REST})[^،,.;\\n]*[،,.;] *(?=(?:${NUMBER} *|(?:a|one) )(?:${SECONDS}|${MINUTES}) (?:(?:is|are|would be) )?(?:enough|plenty|fine|ok|كفايه|يكفي|تكفي|بس)(?!\\p{L}))`,
  'u',
);
/** A rest, and whether it was told in minutes. */
export function restIn(typed: string): Rest | undefined {
  const text = typed.replace(RESTS_NOW, ' ').replace(REST_OF_NOW, '$1 ').replace(REST_AND_ENOUGH, '$1 ');
  const seconds = numberIn(text, REST_SECONDS, 30, 300);
  if (seconds !== undefined) return { seconds, inMinutes: false };
  const minutes = numberIn(text, REST_MINUTES, 1, 5);
  if (minutes !== undefined) return { seconds: minutes && minutes * 60, inMinutes: true };
  const spoken = SPOKEN.find(([, phrase]) => phrase.test(text));
  return spoken && { seconds: spoken[0], inMinutes: false };
}

function numberIn(text: string, phrase: RegExp, min: number, max: number): Named<number> {
  const [number] = wished(text, phrase) ?? [];
  return number === undefined ? undefined : parseNumeric(number, min, max);
}

function wished(text: string, phrase: RegExp): string[] | undefined {
  const found = [...text.matchAll(everywhere(phrase))].find(
    ({ index }) => !REPORTED.test(text.slice(0, index)),
  );
  return found?.slice(1).filter((group) => group !== undefined);
}

/** "I've got 2 minutes of rest, tell me a joke." */
export const RESTS_NOW =
  /(?<!\p{L})(?:(?:i(?:'?ve)?|we) (?:have|got|have got)|i'?m (?:on|in)|معايا|عندي|انا في|انا مستريحه?) (?:my |an? |about )?(?:\p{N}+ )?(?:min(?:ute)?s?|sec(?:ond)?s?|دقيقه|دقيقتين|دقايق|ثانيه) (?:of )?(?:rest|break|راحه)(?= *(?:$|[،,.!?؟]))/u;
