/*
 * Rewrites a folded question about a vegetarian diet into the plain question that anybody could
 * ask, so that it can be answered without the diet in it. One function turns a question about such
 * eaters into one asked by "i"; the other only cuts out what the user says of their own diet. Both
 * return undefined where their patterns find nothing.
 */
import { anyOf } from '../phrases';

/** "Where do vegetarians get iron?": what anybody would ask. Undefined for any other message. */
export function askedByDiet(folded: string): string | undefined {
  const isOfMuscle = OF_MUSCLE.test(folded);
  // A diet word alone isn't enough: muscle or food must be asked about too, and a wish to change
  // the plan or the diet is left alone.
  if (!DIET.test(folded) || !(isOfMuscle || ASKS_OF_FOOD.test(folded)) || CHANGES.test(folded))
    return undefined;
  if (isOfMuscle) return 'can i build muscle without meat?';
  // DIET goes last of the three, as it matches a bare diet word anywhere and would put an "i" into
  // "i'm vegetarian". "where do vegetarians get iron?" becomes "where do i get iron?", and "what
  // is a good vegetarian breakfast?" ends as "breakfast ideas?".
  return folded
    .replace(TELLS, ' ')
    .replace(KIND, ' ')
    .replace(DIET, ' i ')
    .replace(/ {2,}/g, ' ')
    .trim()
    .replace(WHICH_MEAL, '$1 ideas');
}

/** What is asked beside "I'm vegetarian, …"; undefined where nobody tells that of themselves. */
export function besideOwnDiet(folded: string): string | undefined {
  const beside = folded.replace(OWN, ' ').trim();
  // A message that tells the diet and nothing else gives an empty string, not undefined.
  return beside === folded ? undefined : beside;
}

const OF_MUSCLE =
  /^(?:can|could|is it possible|do|will|how|هل|ينفع|ممكن|اقدر)(?!\p{L}).*(?<!\p{L})(?:muscles?|strong|عضل\p{L}*)(?!\p{L})/u;
const WHICH_MEAL =
  /^(?:(?:what|which|are|is|the|some|a|any|best|good|healthy) )+(breakfast|lunch|dinner|snack)(?:e?s)?(?: (?:are|is) (?:good|best|healthy))?(?=[ ?.!]*$)/;

const NAME = '(?:vegetarian|vegan|veggie)s?';
const DIET = new RegExp(
  `(?<!\\p{L})(?:an? )?${NAME}(?!\\p{L})|(?<!\\p{L})(?:ال|لل)?نباتي(?:ه|ين)?(?!\\p{L})`,
  'u',
);
/** "I'm vegetarian, …" and "as a vegetarian". */
const TELLS = new RegExp(
  `(?<!\\p{L})(?:i'?m|i am|as|for|if i'?m)(?: an?)? ${NAME}(?!\\p{L})[ ,.]*(?:and|so|but)?|(?<!\\p{L})(?:و?انا|لو انا) نباتي(?:ه)?(?!\\p{L})[ ،,.]*`,
  'u',
);
const OWN = new RegExp(
  `(?<!\\p{L}|if )(?:i'?m|i am|as an?)(?: an?)? ${NAME}(?!\\p{L})[ ,.]*(?:and|so|but)?|(?<!\\p{L}|لو )و?انا نباتي(?:ه)?(?: صرف)?(?!\\p{L})[ ،,.]*`,
  'u',
);
/** "A vegetarian breakfast." */
const KIND = new RegExp(
  `(?<!\\p{L})${NAME} (?=(?:breakfast|lunch|dinner|snack|meal|food|protein|source|option|idea|recipe|iron))|(?<=(?:فطار|غدا|عشا|سناك|بروتين|ا?كل) )نباتي(?!\\p{L})`,
  'u',
);
const ASKS_OF_FOOD = anyOf(
  /(?<!\p{L})(?:what|where|which|how|am i|do i|ideas?|sources?|best|good)(?!\p{L}).*(?<!\p{L})(?:eat|get|need|protein|iron|calcium|b ?12|vitamins?|breakfasts?|lunch|dinners?|snacks?|meals?|workout)(?!\p{L})/u,
  /(?<!\p{L})(?:breakfast|lunch|dinner|snack|meal|protein) (?:ideas?|sources?)(?!\p{L})/u,
  /(?<!\p{L})(?:ا?كل|ا?جيب|ا?فطر|ا?تعشي|ا?تغدي) .*(?:ايه|منين|شو|وش)|(?:ايه|منين|شو|وش) .*(?:ا?كل|بروتين|حديد)/u,
);
/** "Make my plan vegetarian", "how do I become vegan?" */
const CHANGES =
  /(?<!\p{L})(?:make|switch|change|go|going|become|becoming|turn|set|plan|want|healthy|خلي|حول|غير|ابقي|عا[يو]ز|ابي)(?!\p{L})/u;
