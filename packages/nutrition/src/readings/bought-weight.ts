import type { FoodRecord } from '../foods/food';
import { MEAL_TEXT_RAW_WORDS } from './meal-text-words';

/** Who says kilos tells what was bought, and a fish is weighed with its bones; who weighs their plate counts grams. */
const AS_BOUGHT = /(?:^| )(?:سمكه|سمكتين|كيلو\S*|كجم|كل?غ|kilos?|kgs?|whole)(?= |$)/;

const PEELED = /(?:^| )(?:مقشره?|منظفه?|فيليه|peeled|shelled|fillets?)(?= |$)/;

/** Legs and pieces of meat leave some too. */
const WITH_BONES = /(?:^| )(?:بالعضم|بعضم|بالعظم|بعظم|bone)(?= |$)/;
const WITHOUT_BONES = 0.7;

/** What is eaten of it: whole fish leave bones, shellfish their shells, fruit its peel or rind. */
const EATEN: readonly (readonly [foods: RegExp, share: number])[] = [
  [
    /^(?:eg-)?(?:tilapia|mullet|mackerel|sardines|sea-bass|sea-bream|snapper|sole|carp|grouper|trout|makarona-fish)(?:-(?:grilled|fried|singary)|$)/,
    0.5,
  ],
  [/^(?:eg-)?shrimp-(?:grilled|fried|boiled)/, 0.5],
  [/^(?:crab|lobster|mussels|clams)-boiled/, 0.25],
  [/^(?:eg-chicken-(?:grilled|oven|boiled)|chicken-roast-skin|gulf-charcoal-chicken|duck-roast-skin)$/, 0.6],
  [/^(?:watermelon|cantaloupe|honeydew|pineapple|grapefruit|pomegranate)$/, 0.5],
  [/^(?:orange|mandarin|clementine|banana|mango|avocado|prickly-pear)$/, 0.7],
];

/** Meat and fish lose water over the fire. */
const COOKED_OF_RAW = 0.75;
const COOKED_THROUGH = new Set(['meat', 'poultry', 'fish_seafood']);

/** How much of a typed weight is on the plate, where it was weighed in the shop or before cooking. */
export function eatenShare(phrase: string, { id, state, meta }: FoodRecord): number {
  const isRaw = phrase.split(' ').some((word) => MEAL_TEXT_RAW_WORDS.includes(word));
  if (isRaw) return state === 'cooked' && COOKED_THROUGH.has(meta?.group ?? '') ? COOKED_OF_RAW : 1;
  if (WITH_BONES.test(phrase)) return WITHOUT_BONES;
  return AS_BOUGHT.test(phrase) && !PEELED.test(phrase)
    ? (EATEN.find(([foods]) => foods.test(id))?.[1] ?? 1)
    : 1;
}
