import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { isBare } from '../search/typed-amount';
import { asMeasured, withFood, withoutSaid } from './additions';
import { saidIn } from './country-words';
import { EVERYDAY_WORDS } from './everyday-words';
import type { Pantry } from './food-named';
import { foodNames, holds, withoutAsOne } from './food-names';
import { outOfFrench } from './french-words';
import { inArabicLetters, isLatinArabic } from './latin-arabic';
import { amountIn, itemOf, type MealTextItem } from './match-food';
import { asTyped, isAnd, type MealPhrase, mealPhrases, withoutLeftOut } from './meal-phrases';
import { ownShares } from './own-share';
import { withoutAmount, withoutTalk } from './phrase-words';
import { inUsualWords, isForgotten, isNothingEaten, plainlySaid } from './plainly-said';
import { isFood, readPhrase } from './read-phrase';

export type MealTextReading = {
  readonly items: readonly MealTextItem[];
  /** Phrases that no food fits. */
  readonly unmatched: readonly string[];
};

/** Reads a typed meal, such as "بيضتين وعيش بلدي", without any network. */
export function parseMealTextLocal(
  text: string,
  foods: readonly FoodRecord[],
  { country }: { /** The user's country. */ readonly country?: string } = {},
): MealTextReading {
  const pantry = { foods, country };
  const typed = outOfFrench(NUMBERED.test(text) ? text.replace(NUMBER_OF_LINE, '') : text, country)
    .replace(NINE, country && MAGHREB.has(country) ? 'q' : '9')
    .replace(LAUGHTER, ' ')
    .replace(CHIPS, (chips: string) => (country && AMERICA.has(country) ? 'crisps' : chips))
    .replace(DECIMAL_COMMA, '$1.$2')
    .replace(ASKED_AND_DENIED, '')
    .replace(OF_SOMEBODY, '')
    .replace(LIGHT_MEAL, '')
    .replace(BOWL_OF_SEVERAL, '')
    .replace(AT_A_TIME, '')
    .replace(PRICE, '')
    .replace(POUNDS_PAID, '')
    .replace(
      IN_BRACKETS,
      (_, said: string, weight: string) => `${weight} ${withoutAmount(normalizeKeepingDecimals(said))}`,
    )
    .replace(LONE_SIZE, ' $1')
    .replace(DOTTED, (_, digit) => DOTTED_SOUNDS[digit] ?? '')
    .replace(TANWEEN, '')
    .replace(SWAPPED_CHEESE, '$1جبنة')
    .replace(UPPER_SPOON, '$1ق')
    .replace(WITH_SO_MANY, ' ب ');
  const isLatin = isLatinArabic(normalizeFoodSearch(typed)) || /[a-z]9[a-z]/i.test(text);
  const isName = (said: string) => / /.test(said) && foodNames(foods).byText.has(said);
  const plainWords = new Map<string, string>();
  // The same words are asked for many times, beside others.
  const inPlainWords = (phrase: string): string => {
    const known = plainWords.get(phrase);
    if (known !== undefined) return known;
    const plain = spelledPlainly(phrase);
    plainWords.set(phrase, plain);
    return plain;
  };
  const spelledPlainly = (typedPhrase: string): string => {
    const phrase = inUsualWords(typedPhrase);
    // "حمص الشام كوباية"
    const namesIn = (said: string) => [amountIn(said).amount.rest, withoutAmount(said)];
    const named = [saidIn(country, phrase), phrase].find((said) => namesIn(said).some(isName));
    // "Ferakh mashweya rob3" is a quarter of the bird.
    if (named && !(isLatin && amountIn(phrase).amount.quantity < 1)) return named;
    // "Bed" is an egg there.
    const bare = isLatin ? phrase : withoutTalk(phrase);
    if (bare !== phrase) {
      const plain = inPlainWords(bare);
      if (isFood(plain, pantry)) return plain;
    }
    const said = plainlySaid(
      inUsualWords((isLatin ? inArabicLetters(phrase, foods) : phrase).replace(LONE_AND, ' و')),
    );
    const there = saidIn(country, said);
    if (isName(amountIn(there).amount.rest)) return there;
    // "كبة باللبن" is called so in Damascus too, where milk isn't.
    const isNamedSo =
      there !== said && there.split(' ', 1)[0] === said.split(' ', 1)[0] && isFood(said, pantry);
    return isNamedSo && !isFood(there, pantry) ? said : there;
  };
  const isKnown = (phrase: string) => isFood(inPlainWords(phrase), pantry);
  const isOne = (whole: string, parts: readonly string[]) => {
    const said = inUsualWords(whole);
    const bare = withoutAmount(said).replace(/^(?:of|من) /, '');
    if (bare !== said && said.includes(bare) && ONE_DISH.test(bare) && isName(bare)) return true;
    const plain = inPlainWords(whole);
    // "Chicken and rice 300 g"
    if (WEIGHED_BEHIND.test(whole) && !/\d/.test(parts.slice(0, -1).join(' '))) return isFood(plain, pantry);
    // "Salmon 150 g with rice"
    const isWeighed =
      / (?:with|مع) /.test(whole) && parts.some((part) => amountIn(part).amount.grams !== undefined);
    if (isWeighed || SIDE.test(whole) || SIDE.test(plain) || parts.slice(1).some(hasOwnAmount)) return false;
    if (!parts.every(isKnown)) return isFood(plain, pantry, / (?:with|مع) /.test(whole) ? NEAR : undefined);
    const isMixed =
      MIXED.test(amountIn(plain).query) ||
      (JOINED.test(whole) && (!hasOwnAmount(whole) || isName(amountIn(plain).amount.rest)));
    return isMixed && isFood(plain, pantry);
  };
  const phrases = withoutLeftOut(
    ownShares(typed).flatMap(({ text: eaten, share, ofTable }) =>
      mealPhrases(eaten, isOne).map((phrase) => ({
        ...phrase,
        share: isPlate(phrase.text) ? share : share * ofTable,
      })),
    ),
  );
  const { items, unmatched } = readPhrases(phrases, pantry, inPlainWords);
  return {
    items: items.map((item) => ({ ...item, phrase: asTyped(item.phrase, text) })),
    unmatched: [...new Set(unmatched)].map((phrase) => asTyped(phrase, text)),
  };
}

const LONE_AND = / (?:و|wa?|wi|we) (?=[؀-ۿ])/g;
/** "1. eggs", and "2. toast" on the next line, which is one toast. */
const NUMBERED = /^\s*[1١] ?[.)-](?!\d).+\n\s*[2٢] ?[.)-](?!\d)/m;
const NUMBER_OF_LINE = /^\s*[\d٠-٩]{1,2} ?[.)-](?!\d)/gm;
/** "1,5 kg" */
const DECIMAL_COMMA = /(\d),(\d{1,2})(?= ?(?:kg|kilos?|l|lit\w*|cups?|كيلو|كجم|لتر|كوب))/gi;

/** "M9li" has a ق in the Maghreb, and a ص elsewhere. */
const NINE = /(?<=[a-z])9(?=[a-z]|\b)|\b9(?=[a-z]{3})/gi;
const MAGHREB = new Set(['MA', 'DZ', 'TN', 'LY']);

/** What comes in a bag in America is fried on a plate in Britain. */
const CHIPS = /\b(?<!(?:fish (?:and|&|n) |chocolate |tortilla |corn ))chips\b/gi;
const AMERICA = new Set(['US', 'CA']);

/** ":D", "هههه", "hahaha" */
const LAUGHTER = /(?<=^|\s)(?:[:;=]['-]?[dpo)(*/|]+|xd+|ه{3,}|خ{3,}|(?:ha){2,}h?|lo+l|lmao)(?=[\s,،.!]|$)/gi;

/** "At 4pm", "around 9:30" */
const AT_A_TIME =
  /(?:\b(?:at|around|about|by|till) )?\b\d{1,2}(?:[:.]\d\d)? ?(?:[ap]\.?m\b\.?|o['’]?clock\b)|\b(?:at|around|by) \d{1,2}(?::\d\d)?(?=$|[,.;])/gi;

/** "Half a punnet of blueberries (75 g)" weighs 75 g. */
const IN_BRACKETS =
  /([^,،+;\n()]+)\((?:about |approx\.? |~ ?|حوالي )?([\d٠-٩]+ ?(?:g|gr|gm|grams?|ml|جم|جرام|غ|غرام|مل))\)/gi;

/** "كيس شيبسي ٥ جنيه", "crisps for £2" */
const PRICE =
  /\s(?:for |[بأا]بو )?(?:[£$€]\s?\d+(?:\.\d+)?|[\d٠-٩]+(?:[.٫][\d٠-٩]+)? ?(?:جنيه|جني|ريال|دينار|درهم|ليرة|egp|sar|mad|dirhams?|riyals?|quid)(?=$|[\s،,;.+]))/gi;

/** "Koshary for 30 pounds", where pounds of something are eaten. */
const POUNDS_PAID = /\s(?:for \d+|\d{2,}) pounds?(?=$|[\s،,;.+])(?! of)/gi;

/** "Big mac meal, large", "sweet potato, baked" */
const LONE_SIZE =
  /[,،] ?(large|medium|small|venti|grande|كبير[ةه]?|صغير[ةه]?|وسط|grilled|fried|baked|boiled|steamed|roasted|raw|mixed|assorted|black|green|plain|whole|drained|cooked|cold|hot|warm|fresh|light|diet|(?:full|low|half|reduced)[ -]fat|(?:semi[ -])?skimmed|unsweetened|لايت|دايت|مشكل[ةه]?|مشوي[ةه]?|مسلوق[ةه]?|مقلي[ةه]?|محمر[ةه]?)(?= ?(?:[,،;+\n]|$))/gi;

/** "وجبة بروستد؟ لا، شاورما" */
const ASKED_AND_DENIED = /(?<![^،,;+\n؟?])[^،,;+\n؟?]+[؟?]\s*(?:لا|لأ|no)[\s،,]+(?=\S)/gi;

/** "My wife's cheesecake" */
const OF_SOMEBODY = /\b(?:my|his|her) \w+['’]s? |\b(?:the )?kids['’] /gi;

/** "A light lunch of soup" */
const LIGHT_MEAL = /\blight (?=(?:breakfast|brunch|lunch|dinner|supper|meal|snack)\b)/gi;

/** "A burrito bowl with rice, chicken, beans and salsa" is what it lists. */
const BOWL_OF_SEVERAL = /(?:\ban? )?(?:\b(?!and )[a-z]+ )?\bbowl with (?=[^,\n]+,[^,\n]+(?:,| and ))/gi;

/** "طبقًا" */
const TANWEEN = /اً|ًا/g;

/** "Beside her" never ends so. */
const SWAPPED_CHEESE = /(^|[\sو])جنبة(?![\u0600-\u06ff])/g;

/** Upper Egypt says "معالج" for its spoons. */
const UPPER_SPOON = /(?<=^|\s|[وب])(م(?:عل|عال|لع|لاع))ج(?=[ةهت]|\s|$)/g;

/** "شاي ب٤ معالق سكر" */
const WITH_SO_MANY = /\sب(?=[\d٠-٩]+ ?(?:معلق|معالق|ملعق|ملاعق))/g;

/** "re3'eef" */
const DOTTED = /(?<=[a-z]|\b)([3679])['’](?=[a-z])/gi;
const DOTTED_SOUNDS: Readonly<Record<string, string>> = { 3: 'gh', 6: 'z', 7: 'kh', 9: 'd' };

/** What everybody at a table had of their own, and no whole pizza. */
function isPlate(phrase: string): boolean {
  const { amount } = amountIn(phrase);
  return isBare(amount) && !amount.size && !/ كامله(?= |$)/.test(phrase);
}

/** "محشي كوسة وبتنجان نص طبق" is half a plate of both. */
function hasOwnAmount(part: string): boolean {
  const { amount, query } = amountIn(part);
  return !isBare(amount) && !part.startsWith(query);
}

/** "فول بالزيت والليمون ربع كيلو" and "200 g rice with vermicelli" weigh so much in all. */
const ONE_DISH =
  / ب\S+(?: \S+)? و\S+$| with (?!.*(?:rice|potato|vegetable|toast|bread|fries|milk|egg|salad|chips))/;
const WEIGHED_BEHIND = /\D \d+ ?(?:g|gr|gm|grams?|جم|جرام|غم?|غرام)$/;
/** One more thing in the name than was said: pesto is no food by itself, and pasta with pesto is. */
const NEAR = 1.3;
const JOINED = / (?:with|مع) | (?:salad|crisps)$/;
/** "Salmon with rice" is two foods. */
const SIDE =
  /^(?:رز|ارز|rice) (?:with|مع) (?:ال)?(?:دجاج|فراخ|لحم|سمك|chicken|meat|beef|fish|tuna)| (?:(?:with|and|w|مع) |و ?)(?:\S+ )?(?:rice|roz|fries|chips|potato\S*|salad|bread|vegetables|pasta|رز|ارز|بطاطس|سلطه|عيش|خبز|خضار|مكرونه)$/;
/** "Rice with vermicelli", "عصير ليمون ونعناع" and "كباب وكفتة" are one food each; others are logged one by one. */
const MIXED = /^(?:لفه|عصير|سلطه|شوربه|لبن(?= )|سندوتش|فطيره|كريب|كباب|كفته|مشكل|محشي|k[ae]bab)/;

/** `inPlainWords` gives a phrase as the foods' names have it. */
function readPhrases(
  phrases: readonly (MealPhrase & { readonly share: number })[],
  pantry: Pantry,
  inPlainWords: (phrase: string) => string,
): MealTextReading {
  let items: readonly MealTextItem[] = [];
  const unmatched: string[] = [];
  let before = '';
  const isKnown = (phrase: string) => isFood(inPlainWords(phrase), pantry);
  for (const { text, joint, share } of phrases) {
    const phrase = isAnd(text.split(' ', 1)[0] ?? '') && isKnown(text.slice(1)) ? text.slice(1) : text;
    const plain = inPlainWords(phrase);
    const { amount, query } = amountIn(plain);
    const last = items.at(-1);
    if (isNothingEaten(plain) || isForgotten(phrase)) unmatched.push(phrase);
    else if (query) {
      const { items: heard, unheard } = readPhrase(plain, pantry);
      const eaten = FASTING.test(plain) ? heard.filter(({ food }) => !isOfAnimals(food)) : heard;
      const read = eaten.flatMap((item) => asMeasured(item, pantry));
      unmatched.push(...unheard);
      const leftOut = withoutAsOne(plain)
        .split(' ')
        .filter((word) => word.startsWith('-'));
      for (const [place, whole] of read.entries()) {
        const food = leftOut.reduce((all, word) => withoutSaid(all, word, pantry) ?? all, whole.food);
        // No food is known without it.
        const isStillIn = leftOut.some((word) => holds(food, word.slice(1), pantry.foods));
        const item = {
          ...whole,
          food,
          confidence: isStillIn ? ('low' as const) : whole.confidence,
          grams: Math.max(1, Math.round(gramsOf(whole, food) * share)),
        };
        const all = withFood(items, item, place === 0 ? joint : whole.joint, pantry);
        const dish = all.at(-1);
        // "Okra with meat without onion": the onion is left out of the dish.
        const isDoubted = dish && leftOut.some((word) => holds(dish.food, word.slice(1), pantry.foods));
        const more = isDoubted ? [...all.slice(0, -1), { ...dish, confidence: 'low' as const }] : all;
        const isAdded = more.length > items.length;
        items = isAdded && read.length === 1 ? quoted(more, phrase) : more;
      }
      const isTold = NO_FOOD.test(plain) || DID.test(phrase) || (joint && EVERYDAY_WORDS.has(phrase));
      if (read.length === 0 && !isTold) unmatched.push(phrase);
    } else if (last?.phrase === before && last.amount === 'serving' && last.quantity === 1) {
      // "Pizza, 1 slice"
      const counted = itemOf(`${plain} ${inPlainWords(before)}`, last.food, 0);
      items = [...items.slice(0, -1), { ...counted, phrase: before }];
    } else if (amount.amount === 'grams') unmatched.push(phrase);
    before = phrase;
  }
  return { items, unmatched };
}

/** What is called so has no meat, and nobody can tell what is in its place. */
const FASTING = /(?:^| )صيامي?ه?(?= |$)/;
const isOfAnimals = ({ dietaryTags }: FoodRecord): boolean =>
  !['vegan', 'vegetarian', 'pescatarian'].some((tag) => dietaryTags.includes(tag));

/** A burger without its bun weighs less, and so does a plate without its fries. */
const gramsOf = (said: MealTextItem, food: FoodRecord): number =>
  food === said.food ||
  said.amount === 'grams' ||
  ((food.meta?.group === 'poultry' || food.meta?.kind === 'dish') &&
    !/ (?:fries|chips|burger)/.test(said.food.names.en))
    ? said.grams
    : Math.min(said.grams, defaultServingGrams(food) * Math.max(1, said.quantity));

/** "And I finished it", "while I was cooking", "while driving" */
const DID = /^(?:و?انا|ana)(?: (?:عم \S+|\S{2,}(?:ته|تها|تهم)|[^\sا]ا[^\sا]{2,3}|ب\S{3,}))?$/;
/** "I was hungry" */
const NO_FOOD =
  /^(?:انا )?(?:nothing|not (?:very |that |too |so )?(?:big|small|large|much|many)|ولا حاجه|لا شي\S*|مفيش حاجه|كنت|كان|كانت|kont|i (?:was|am|m)|(?:i )?skipped|سهرانين|جعان|شبعان|صايم)(?: \S+){0,3}$/;

/** The last food with all that was typed of it. */
const quoted = (items: readonly MealTextItem[], phrase: string): readonly MealTextItem[] =>
  items.map((item, place) => (place === items.length - 1 ? { ...item, phrase } : item));
