import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { AND_A_PART, typedAmount } from '../search/typed-amount';

const BETWEEN_FOODS = /[,،+;\n]/;
const BETWEEN_WORDS = /[\s,،+;]+/;
/** A tea with milk is one drink, with a little of it. */
const JOINING_WORD = /\s*\b(?:and|plus|(?<!\b(?:tea|coffee) )with|with(?! (?:milk|sugar)\b))\b\s*|\s+مع\s+/;
const SUGAR_IN_DRINK =
  /(شاي|قهوه|نسكافيه|tea|coffee) (?:with |ب)?((?:\d+ |نص |half )?(?:معلقه|معلقتين|معالق)|\d+|two|one)(?: of)? (?:سكر|sugars?)(?= |$)/g;
const PLAIN_DRINKS: ReadonlyMap<string, string> = new Map([['قهوه', 'قهوه ساده']]);
/** "الفطار: …" */
const HEADING = /(^|\n)[^:\n\d]{1,20}:/g;
/** How fat a milk is: no amount. */
const PERCENT = /[\d٠-٩][\d٠-٩.,٫]* ?[%٪]/g;
/** Words that begin with the letter of "and": a middle size, leaves, thighs, whey, waffles, wings. */
const OWN_AND = new Set(['وسط', 'ورق', 'ورك', 'وركين', 'وراك', 'واي', 'وافل', 'وينجز', 'وايت']);

/** The foods of a typed meal, each with its amount, as folded phrases. */
export const mealPhrases = (text: string): string[] =>
  text
    .replace(PERCENT, ' ')
    .replace(HEADING, '$1')
    .split(BETWEEN_FOODS)
    .flatMap((piece) => inArabicOrder(normalizeKeepingDecimals(piece)).split(JOINING_WORD))
    .flatMap(splitAtAnd)
    .map((phrase) => (AND_A_PART.test(phrase.split(' ', 1)[0] ?? '') ? phrase.slice(1) : phrase))
    .filter(Boolean);

/** "An apple and a half" as Arabic has it, and the spoons of sugar in a drink as something beside it. */
const inArabicOrder = (text: string): string =>
  text
    .replace(/ and (?:a half\b|half$)/g, ' ونص')
    .replace(/رغيف ونص (?=عيش)/, '1.5 رغيف ')
    .replace(
      SUGAR_IN_DRINK,
      (_, drink: string, spoons: string) =>
        `${PLAIN_DRINKS.get(drink) ?? drink} مع ${spoons} ${/\d$|o|e$/.test(spoons) ? 'معلقه ' : ''}سكر`,
    );

/** A phrase as the user wrote it. Folded, it would look like a spelling mistake of theirs. */
export function asTyped(phrase: string, text: string): string {
  const words = text.split(BETWEEN_WORDS).filter(Boolean);
  const folded = words.map(normalizeKeepingDecimals);
  for (const start of words.keys()) {
    let said = '';
    for (let end = start; end < words.length && said.length <= phrase.length; end += 1) {
      said = `${said} ${folded[end]}`.trim();
      const typed = words.slice(start, end + 1).join(' ');
      if (said === phrase) return typed;
      if (said === `و${phrase}`) return typed.slice(1);
    }
  }
  return phrase;
}

/** Arabic writes "and" as a letter on the next word, as in "فول وبيض". It joins two foods only behind the first. */
function splitAtAnd(text: string): string[] {
  const phrases: string[] = [];
  let phrase = '';
  const words = text.trim().split(' ');
  for (const [place, word] of words.entries()) {
    const next = words[place + 1];
    // "رغيف ونص وبيضه" is a loaf and a half, "رغيف ونص فرخه" isn't.
    const isPart = AND_A_PART.test(word) && (next === undefined || isAnd(next));
    const joins = isAnd(word) && !isPart && hasFood(phrase);
    if (joins) phrases.push(phrase);
    phrase = joins ? word.slice(1) : `${phrase} ${word}`.trim();
  }
  return [...phrases, phrase];
}

const isAnd = (word: string): boolean => /^و./.test(word) && !OWN_AND.has(word);

/** Whether more than an amount and its lead-ins was said. */
const hasFood = (phrase: string): boolean => typedAmount(`${phrase} …`.trim()).rest !== '…';
