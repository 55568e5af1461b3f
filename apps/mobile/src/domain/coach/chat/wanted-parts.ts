import { musclesIn } from './body-words';
import { painIn } from './pain-words';
import { remembering } from './remembering';

/** Asks for a workout, of what stands right after it: "make it arms", "خليها رجل". */
const ASKS = anyStart(
  'make (?:it|today|this|that)|(?:do|train|hit|work)|switch(?: it| today)? to|change(?: it| today)? to|give me|(?:i )?(?:want|need|prefer)|only|just|instead',
  '[وف]?(?:خلي|خل|نخلي|اخلي)(?:ها|ه|هم)?|[وف]?(?:عايزه?|عاوزه?|ابي|ابغي|ابغا|بدي|ودي|اريد|حابه?|ممكن)|[وف]?(?:العب|نلعب|هلعب|اتمرن|نتمرن|هتمرن|امرن|اعمل|نعمل|هعمل|حط|حطلي|بدلها|غيرها)|بس',
);
/** May stand between the two. */
const BETWEEN =
  '(?:(?:to|do|train|work|some|a|an|the|just|only|it|today|tonight|on my|on|workout|session|for|تمرين|تمارين|حصه|النهارده|اليوم|الليله|بكره|بس|يكون|تكون|اتمرن|العب|اعمل|امرن|لعب|لي|ليا|علي) )*';

function anyStart(...words: readonly string[]): string {
  return `(?<!\\p{L})(?:${words.join('|')})`;
}
/** "Just chest pain" and "only legs feel numb" wish for nothing: after a wish it ends, or says when or why. */
const ENDS =
  '(?= *(?:$|[^\\p{L}\\s])| (?:today|tonight|tomorrow|instead|days?|workouts?|sessions?|training|exercises|please|pls|then|because|cause|cuz|since|but|my|النهارده|اليوم|الليله|بكره|بدل\\p{L}*|لو سمحت|يا|عشان|علشان|لان\\p{L}*|لكن|بس|وبس)(?!\\p{L}))';
const WANTED = new RegExp(
  `${ASKS} ${BETWEEN}(?<parts>\\p{L}+(?:(?: and | or | with | و ?| مع |[,،] ?)\\p{L}+)*)(?!\\p{L})${ENDS}`,
  'gu',
);
/** "خلي ضهري يرتاح": who says "my" speaks of the place itself. */
const IS_MINE = /(?:[^يا]ي|يا|تي)$/u;

const areOfTraining = (parts: string): boolean =>
  parts
    .split(/ (?:and|or|with|و|مع) |[,،] ?| و/u)
    .every((part) => musclesIn(part).length > 0 && !(IS_MINE.test(part) && !LOANED.test(part)));

/** Whether nothing else is asked for. */
export const asksForMuscles = (text: string): boolean =>
  text
    .replace(WANTED, (said, parts: string) => (areOfTraining(parts) ? ' ' : said))
    .split(/[^\p{L}]+/u)
    .every((word) => BESIDE.test(word));
const BESIDE =
  /^(?:|can|could|we|i|you|let'?s?|s|so|please|pls|instead|then|and|و|ف|طب|بدالها|بدل|يا|كابتن)$/u;

/**
 * A message without the muscles that somebody wants to train: "my leg hurts, make it arms" tells of no pain in the arms.
 * What hurts always stays.
 */
export const besideWantedParts = remembering((text): string => {
  const rest = text.replace(WANTED, (said, parts: string) =>
    areOfTraining(parts) && !painIn(said) ? ' ' : said,
  );
  return rest !== text && painIn(rest) ? rest.replace(/ {2,}/g, ' ').trim() : text;
});
/** They end like "my". */
const LOANED = /^(?:باي|تراي)$/;
