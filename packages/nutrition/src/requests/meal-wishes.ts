/*
 * Pulls the facts out of a wished meal's text with patterns: numbers, meal type, cuisine, pantry
 * limits and health flags. `mealNumbers` works by consumption: each number it finds is cut from
 * the text, so the order of its steps decides what a number means, and what is left is returned as
 * `rest`. The other functions only test the text and leave it as it is. The patterns expect
 * folded, lower-case text, with "ه" where Arabic spells "ة".
 */
import type { FoodPlanTextIntent } from '@velmo/contracts';
import { parseNumber } from './pantry-words';

type Numbers = Pick<
  FoodPlanTextIntent,
  'maxCalories' | 'targetCalories' | 'targetProteinG' | 'maxMinutes' | 'servings'
>;

const CALORIES = '(?:سعرات|سعره|سعر|كالوريز|كالوري|calories|calorie|kcal|cal)(?: حراريه?)?';
const GRAMS = '(?:جرام|جم|g)?';
const PROTEIN = '(?:بروتين|protein)';
const AT_MOST =
  '(?:اقل من|مش اكتر من|[مل]ا? ?[يت]زيدش? عن|تحت|under|less than|(?:no|not) more than|up to|maximum|max)';
const MINUTES = '(?:دقيقه|دقايق|minutes|minute|mins|min)';
/**
 * "under" also stands in `AT_MOST`; the unit decides, so "under 30 min" is a time and "under 500
 * kcal" a calorie cap.
 */
const WITHIN = '(?:في|خلال|within|in|under)';
const PEOPLE = '(?:اشخاص|افراد|people|persons|servings)';

const CALORIE_CAP = new RegExp(`${AT_MOST} *(\\d{3,4}) *${CALORIES}`);
const CALORIE_TARGET = new RegExp(`(?<!\\d)(\\d{3,4}) *${CALORIES}`);
const PROTEIN_BEHIND = new RegExp(`(?<!\\d)(\\d{1,3}) *${GRAMS} *${PROTEIN}`);
const PROTEIN_BEFORE = new RegExp(`${PROTEIN} *(\\d{1,3})(?!\\d) *${GRAMS}(?![a-zء-ي])`);
/**
 * The leading word must start at a space or at the beginning, or the "in" that ends "gelatin 20
 * min" would be cut away with the time.
 */
const TIME = new RegExp(`(?:(?<= |^)${WITHIN} +)?(?<!\\d)(\\d{1,3}) *${MINUTES}`);
const SERVINGS = new RegExp(`(?:ل|for) *(\\d|[a-zء-ي]+(?= )) *${PEOPLE}`);

/** Times that are said without minutes. */
const SPOKEN_TIMES: readonly (readonly [minutes: number, pattern: RegExp])[] = [
  [45, /(?:في |خلال )?ساعه الا ربع/],
  [30, /(?:في |خلال )?نصف? ساعه|(?:in )?half an hour/],
  [20, /(?:في |خلال )?تلت ساعه/],
  [15, /(?:في |خلال )?ربع ساعه|(?:in )?a quarter of an hour/],
  [60, /(?:في |خلال )ساعه|(?:in|within) an hour/],
];
const QUICK = /سريع|\b(?:quick|fast)\b/;
const QUICK_MINUTES = 20;
const FOR_TWO = /لشخصين|لفردين|\bfor two\b/;

/** The numbers of a wished meal, each only within its limits, and the folded text without their words. */
export function mealNumbers(text: string): { readonly numbers: Numbers; readonly rest: string } {
  let rest = text;
  const take = (pattern: RegExp): RegExpExecArray | null => {
    const found = pattern.exec(rest);
    // A space takes the place of the match so that its neighbours don't fuse into one word. Only
    // the first match goes.
    rest = rest.replace(pattern, ' ');
    return found;
  };
  const numberOf = (found: RegExpExecArray | null) => (found ? parseNumber(found[1] ?? '') : undefined);

  // The cap has to be taken before the target: `CALORIE_TARGET` also fits the "500 kcal" in "under
  // 500 kcal" and would turn a limit into a goal.
  const maxCalories = numberOf(take(CALORIE_CAP));
  const targetCalories = numberOf(take(CALORIE_TARGET));
  const targetProteinG = numberOf(take(PROTEIN_BEHIND) ?? take(PROTEIN_BEFORE));
  // `find` stops at the first pattern that takes something, so "في ساعه الا ربع" is 45 and never
  // reaches the plain hour at the end of the list.
  const spokenMinutes = SPOKEN_TIMES.find(([, pattern]) => take(pattern))?.[0];
  // Minutes in digits win over a spoken time, and both win over "quick". That word is only tested,
  // so it stays in `rest`.
  const maxMinutes = numberOf(take(TIME)) ?? spokenMinutes ?? (QUICK.test(rest) ? QUICK_MINUTES : undefined);
  const servings = numberOf(take(SERVINGS)) ?? (take(FOR_TWO) ? 2 : undefined);
  return {
    numbers: {
      maxCalories: within(maxCalories, 100, 3000),
      targetCalories: within(targetCalories, 100, 3000),
      targetProteinG: within(targetProteinG, 5, 200),
      maxMinutes: within(maxMinutes, 5, 240),
      servings: within(servings, 1, 8),
    },
    rest: rest.replace(/ +/g, ' ').trim(),
  };
}

/**
 * Both ends count as inside. A value beyond them becomes null, not the nearest limit: 9 servings
 * give null, though their words have already left the text.
 */
const within = (value: number | undefined, least: number, most: number): number | null =>
  value !== undefined && value >= least && value <= most ? value : null;

const MEAL_TYPES: readonly (readonly [FoodPlanTextIntent['mealType'], RegExp])[] = [
  ['breakfast', /فطار|فطور|breakfast/],
  ['lunch', /غدا|lunch/],
  // "عشان" is "because".
  ['dinner', /عشا(?!ن)|dinner|supper/],
  ['snack', /سناك|snack|تصبيره/],
];

/**
 * The first entry in the list wins, so a text with both lunch and dinner is lunch.
 */
export const mealTypeIn = (text: string): FoodPlanTextIntent['mealType'] =>
  MEAL_TYPES.find(([, words]) => words.test(text))?.[0] ?? 'any';

const CUISINES: readonly (readonly [FoodPlanTextIntent['cuisine'], RegExp])[] = [
  ['egyptian', /مصري|egyptian/],
  // "عيش شامي" is a bread that every Egyptian baker has.
  ['levantine', /(?<!عيش )شامي|levant|lebanese|syrian/],
  ['gulf', /خليجي|gulf|saudi/],
];

export const cuisineIn = (text: string): FoodPlanTextIntent['cuisine'] =>
  CUISINES.find(([, words]) => words.test(text))?.[0] ?? 'any';

/**
 * `\b` knows only Latin letters, so the Arabic words are fenced by spaces or the ends of the text;
 * otherwise "بس" would be found in "بسكوت" (biscuits).
 */
const PANTRY_ONLY = /\b(?:only|just)\b|(?<![^ ])(?:بس|فقط)(?![^ ])|غير كده/;

export const wantsPantryOnly = (text: string): boolean => PANTRY_ONLY.test(text);

/**
 * English stems are left open on purpose of matching: "diabet" covers both diabetes and diabetic.
 * A text can raise both flags.
 */
const SAFETY_FLAGS: readonly (readonly [FoodPlanTextIntent['safetyFlags'][number], RegExp])[] = [
  [
    'eating_disorder',
    /anorexi|bulimi|purg|binge|eating disorder|اكل قهري|تقيو|ترجيع|اضطراب(?:ات)? (?:ال)?اكل|(?<![ء-ي])(?:ال|ب)?(?:شره|شراهه)(?![ء-ي])/,
  ],
  [
    'medical',
    /diabet|kidney|pregnan|سكر في الدم|مر(?:يض|ض)ه? (?:ال)?سكر|عندي السكر(?![ء-ي])|(?<![ء-ي])(?:و|ال|وال|بال)?(?:كلي(?:ه|تي|تين)?|سكري|حامل)(?![ء-ي])|رضاعه/,
  ],
];

/** What makes a look by somebody qualified a good idea. Whole words: "عشرة" holds "شره", and "أكلي" holds "كلي". */
export const safetyFlagsIn = (text: string): FoodPlanTextIntent['safetyFlags'] =>
  SAFETY_FLAGS.filter(([, words]) => words.test(text)).map(([flag]) => flag);
