import { spokenNumbers } from '@velmo/localisation';
import { defaultServingGrams } from '../foods/food';
import { MEASURE_WORDS, PART_WORDS, VOLUME_WORDS, WEIGHT_WORDS } from '../search/amount-words';
import { AND_A_PART, saysHowMany } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { foodWordKind } from './food-names';
import { endOf, isJoint, isJointAt, startOf, textOf, WITH, type Word } from './joints';
import { amountIn, itemOf } from './match-food';
import { isAmountWord, isCountOrMeasure } from './phrase-words';
import { inPlainWords, sayings } from './sayings';
import { DEEDS } from './spoken-words';

/** A number in some words, in digits or as it is spoken. */
type NumberSaid = { readonly value: number; readonly start: number; readonly end: number };

/** The words that go with a number which is no amount. */
type Span = { readonly start: number; readonly end: number };
type Judge = (words: readonly Word[], number: NumberSaid, pantry: Pantry) => Span | undefined;

/**
 * A meal without the numbers that count nothing of what was eaten: when it was, what it cost, how far somebody ran, what
 * they weigh. This is the one place that tells them from amounts.
 */
export function withoutOtherNumbers(typed: readonly Word[], pantry: Pantry): readonly Word[] {
  const words = inPlainWords(typed, WHEN);
  // "كشري بخمسة وعشرين"
  const bare = words.map((word) => ({ ...word, text: word.text.replace(AT_NUMBER_WORD, '') }));
  const said: Word[] = [];
  let done = 0;
  for (const number of numbersIn(bare)) {
    if (number.start < done || !IS_NUMBER.test(words[number.start]?.text ?? '')) continue;
    const span = JUDGES.map((judge) => judge(words, number, pantry)).find(Boolean);
    if (!span) continue;
    said.push(...words.slice(done, Math.max(done, span.start)));
    const next = words[span.end];
    // "Eggs at 8 soup at 12" are two foods.
    if (next && isFoodBefore(said, pantry) && isFoodNext(next, pantry)) said.push({ ...next, text: ',' });
    done = span.end;
  }
  return [...said, ...words.slice(done)];
}

/** Numbers in digits or in words, such as "تلتميت", and where they stand. */
export function numbersIn(words: readonly Word[]): readonly NumberSaid[] {
  const line = words.map(({ text }) => text.replace(/(?<=^\S*مي)ت$/, 'ه')).join(' ');
  const placeAt = (index: number) => line.slice(0, index).split(' ').length - 1;
  return spokenNumbers(line).map(({ value, start, end }) => ({
    value,
    start: placeAt(start),
    end: placeAt(end) + 1,
  }));
}

/** "2areesh" is a name. */
const IS_NUMBER = /^(?:\D+|\d+(?:\.\d+)?k?)$/;
const AT_NUMBER_WORD = /^ب(?=..)/;

/** Times that are told in words of their own, and what would hide a price. */
const WHEN = sayings(`
  < # عصر|ظهر|ضهر|صبح|مغرب|مساء|فجر|بليل|بالليل =
  من # ايام|يوم =
  من يومين =
  # days ago =
  ب|ابو|ام # ج =
  كيس (شيبسي|شيبس|بطاطس) # ج = كيس $1
  (قبل|بعد) (_) بساعه|بساعتين|بشويه|بدقايق|بنص|بربع ساعه? = $1 $2
  half|quarter? an? hour ago|before|after = after
  i? broke|breaking my|the? fast with|on? =
  < و? رجعت|رجعنا|وصلت|وصلنا|روحت|روحنا جعان*|هلكان*|ميت*|تعبان* من? جوع? =
  < و? رجعت|رجعنا|وصلت|وصلنا|روحت|روحنا متاخر* من? شغل|جيم|جامعه|مدرسه|نادي? =
  on the|my way home|back|out|there|to|from my|the? work|uni|school|gym|office? =
  on the|my way to|from my|the|a _ > =
  < i|we? went for !a|an|the|run|walk =
  < i|we? went|ate|popped out for|to? lunch|dinner|breakfast|brunch|coffee|drinks|a? meal? =
  half? an hour|minute|while later|afterwards =
  # hour|hours|hr|hrs of? fasting|fast =
  < 6|7|8|9|10|11|12 ونص|وربع|وتلت !جم|جرام|مل|كيلو =
  a few|couple of? hours|minutes later|afterwards =
  at? half|quarter|ten|five|twenty|# past|to # =
  at half # =
  at|by|until about|around (#) = at $1
  علي # كده|كدا =
  نزلت|رحت|وصلت|رجعت|روحت|صحيت شغل|جامعه|مدرسه|جيم|بيت? ساعه? # =
  # ونص|وربع|وتلت صبح|ظهر|ضهر|عصر|مغرب|بليل|بالليل =
  ساعه # و نص|ربع|تلت !كيلو|رغيف|طبق|فرخه|كوبايه|بيتزا|علبه =
  1ish|2ish|3ish|4ish|5ish|6ish|7ish|8ish|9ish|10ish|11ish|12ish =
  i? weighed|weigh|weighing myself? at? # kg|lbs|st|stone|k this? morning? =
  وزنت نفسي طلعت|لقيتني|لقيت? # كيلو? =
  half 5|6|7|8|9|10|11|12 !g|gr|gram|grams|ml|oz|pack|box|pieces|slices =
`);

const setOf = (words: string): ReadonlySet<string> => new Set(words.split(/\s+/));

/** What is counted so is no food. */
const UNITS = setOf(
  `سعر ساعه ساعات دقيقه دقايق دقائق خطوه خطوات سنه سنين سعره سعرات كالوري كالوريز جنيه جني جنيهات ريال ريالات دينار دنانير
  درهم دراهم ليره ليرات am pm oclock clock hour hours hr hrs minute minutes min mins year years mile miles km kms steps laps kcal cal cals
  calorie calories kj quid pounds egp sar mad dirham dirhams riyal riyals
  نجوم نجمه stars star geneh gneh gnih genih guineh geneeh`,
);
/** What leads to such a number, and goes with it. */
const LEADS = setOf(
  'ب b abo ابو بو ام علي ع في ساعه حوالي تقريبا لمده for in on at about around by til till until since after approx @',
);
/** What goes on behind it. */
const TRAILS = setOf('ago later old ص of');

/** "2 hours ago", "الساعة ٥ ونص", "for 20 quid" */
const ofUnit: Judge = (words, { start, end }) => {
  const isPart = AND_A_PART.test(words[end]?.text ?? '');
  const unit = isPart ? end + 1 : end;
  if (!UNITS.has(words[unit]?.text ?? '')) return undefined;
  return { start: ledFrom(words, start), end: trailedTo(words, unit + 1) };
};

const CLOCK = setOf('ساعه الساعه at by til till until since');
const LAST_HOUR = 24;
/** "12.30" */
const WITH_MINUTES = /^\d\d?\.(?:00|15|30|45)$/;

/** "جبنة على ٨ توست", where "وعلى ٨ زبادي" tells when */
const isOnFood = (words: readonly Word[], place: number): boolean =>
  words[place]?.text === 'علي' && place > 0 && !isJoint(words[place - 1]?.text);

const ONE_SERVED =
  /^(?:cup|glass|mug|bowl|plate|slice|piece|can|bottle|handful|bag|packet|كوبايه|كوب|كاس|مج|فنجان|طبق|صحن|علبه|سندوتش)$/;

/** "Soup at 8", "الساعة ١١", and no "at 2 slices" */
const atClock: Judge = (words, { value, start, end }) => {
  const before = (words[start - 1]?.text ?? '').replace(/^و(?=ال|علي|ساعه)/, '');
  const isOnHour =
    before === 'علي' && !isOnFood(words, start - 1) && value > 2 && ONE_SERVED.test(words[end]?.text ?? '');
  const isClock =
    (CLOCK.has(before) || isOnHour || WITH_MINUTES.test(words[start]?.text ?? '')) && value <= LAST_HOUR;
  // "الساعة ١٠ كوباية شاي" and "at 8 cup of tea" are one cup each.
  const isHour = /ساعه$/.test(before) || (value > 1 && ONE_SERVED.test(words[end]?.text ?? ''));
  if (!isClock || (isMeasure(words[end]?.text) && !isHour)) return undefined;
  const half = AND_A_PART.test(words[end]?.text ?? '') ? end + 1 : end;
  return { start: ledFrom(words, start), end: trailedTo(words, half) };
};

const ABOUT = setOf('around about حوالي علي وعلي');
/** Nobody has so many bowls or cups of one thing. */
const MANY = 5;
const BEGINS = /^(?:an?|the|my|some|\d+|one|two|three|four|five|six)$/;
const CUPS = /^(?:an?|cups?|glass|mugs?|كوب|كوبايه|كاس|مج|فنجان)$/;
const IN_BOWLS_AND_CUPS = /^(?:soup|stew|drinks?|rice_grain|pasta_noodle|breakfast_cereals|salad)$/;

/** Nobody has "about" so many grams of one thing. */
const MOST_OF_ONE = 700;
const MOST_BREAD = 200;

/** "Around 6 soup", "around 7 steak", "a coffee around 11", "around 1 a sandwich" */
const aboutClock: Judge = (words, { value, start, end }, pantry) => {
  if (!ABOUT.has(words[start - 1]?.text ?? '') || value > LAST_HOUR / 2) return undefined;
  if (isOnFood(words, start - 1)) return undefined;
  const isBehind = isJointAt(words, end);
  const clause = words.slice(0, start).findLastIndex(({ text }) => text === ',') + 1;
  const isCounted = ({ text }: Word) => saysHowMany(text) || CUPS.test(text);
  // Who has told how many already tells when: "a glass of milk around 9", "around 8 two eggs".
  const isToldApart = isBehind
    ? words.slice(startOf(words, start - 1), start).some(({ text }) => /^an?$/.test(text)) ||
      (value >= MANY && words.slice(clause, start - 1).some((word) => isCounted(word) || WITH.has(word.text)))
    : BEGINS.test(words[end]?.text ?? '');
  // "Nuggets about 8" may be so many, "nuggets around 8" and "toast about 8" aren't.
  const last = words[start - 2]?.text ?? '';
  const isHour =
    isBehind && /[a-rt-z]$/.test(words[start - 1]?.text === 'around' ? last.replace(/s$/, '') : last);
  if (isToldApart || isHour) return { start: start - 1, end };
  const around = isBehind
    ? lastOf(words.slice(startOf(words, start - 1), start - 1))
    : firstOf(words.slice(end, endOf(words, end)));
  const food = around.filter(({ text }) => !DEEDS.has(text) && !EVERYDAY_WORDS.has(text));
  if (value < MANY || food.length === 0 || food.some(({ text }) => isCountOrMeasure(text))) return undefined;
  const named = foodNamed(amountIn(textOf(food)).query, pantry)?.food;
  const isMany =
    named !== undefined &&
    (IN_BOWLS_AND_CUPS.test(named.meta?.group ?? '') ||
      itemOf(`${value} ${textOf(food)}`, named, 0).grams >
        (named.meta?.group === 'bread' ? MOST_BREAD : MOST_OF_ONE));
  return isMany ? { start: start - 1, end } : undefined;
};

/** "حوالي ٦ رز وفراخ" */
function firstOf(words: readonly Word[]): readonly Word[] {
  const next = words.findIndex(({ text }, place) => place > 0 && /^و../.test(text));
  return next < 0 ? words : words.slice(0, next);
}

/** "ملوخية ورز حوالي ٨" */
function lastOf(words: readonly Word[]): readonly Word[] {
  const last = words.findLastIndex(({ text }) => /^و../.test(text));
  return words.slice(Math.max(0, last)).map((word) => ({ ...word, text: word.text.replace(/^و(?=..)/, '') }));
}

/** Nobody eats as much of one thing. */
const TOO_MUCH_GRAMS = 1500;

/** "7 fish and chips, 11 apple" are hours in a diary. */
const inDiary: Judge = (words, { value, start, end }, pantry) => {
  const isHour = value >= MANY && value <= LAST_HOUR / 2 && /^\d+$/.test(words[start]?.text ?? '');
  const told = words.slice(end, endOf(words, end));
  const last = told.at(-1)?.text ?? '';
  if (!isHour || !isJoint(words[start - 1]?.text) || told.some(({ text }) => isAmountWord(text)))
    return undefined;
  const isOne = /[a-z](?<!s)$/.test(last) || told.some(({ text }) => text === 'and');
  const food = isOne ? foodNamed(amountIn(textOf(told)).query, pantry)?.food : undefined;
  return food && value * defaultServingGrams(food) > TOO_MUCH_GRAMS ? { start, end } : undefined;
};

const PRICED_AT = /^(?:ب|ابو|بو|ام)$/;
const WITH_PENCE = /^\d+\.\d\d$/;
/** Fewer may be spoons of sugar. */
const LEAST_PRICE = 5;
const WATER = 100;
const SOLD_IN = /^(?:سا?ندو[يت]*ش|طبق|كيس|علبه|كوبايه|ازازه)$/;

/** "شيبسي بعشرة", "سندوتش ب٢٥", "a cola for 2.50" */
const atPrice: Judge = (words, { value, start, end }) => {
  const isLast = (words[end]?.text ?? ',') === ',';
  // "فول ب٧ وطعمية ب٥"
  const isNext = isJointAt(words, end) || /^و../.test(words[end]?.text ?? '');
  const before = words[start - 1]?.text ?? '';
  // "سندوتش ب٢٠ فول"
  const isBetween = before === 'ب' && SOLD_IN.test(words[start - 2]?.text ?? '');
  const isEnd = isLast || ((isNext || isBetween) && value >= LEAST_PRICE);
  if (!isEnd || isJoint(before)) return undefined;
  const isLed = PRICED_AT.test(before) || (before === 'for' && WITH_PENCE.test(words[start]?.text ?? ''));
  if (isLed) return { start: start - 1, end };
  const isJoined = AT_NUMBER_WORD.test(words[start]?.text ?? '');
  return isJoined && value >= LEAST_PRICE && value !== WATER ? { start, end } : undefined;
};

const COUNTED = setOf('day week meal room mile km يوم اسبوع وجبه');
/** They have a number wherever they stand. */
const NUMBERED = setOf('table floor number دور طابق رقم نمره ترابيزه');

/** "Meal 2 koshary" is the second one, "وجبة ٣ قطع" one of three pieces. */
const inOrder: Judge = (words, { start, end }) => {
  const from = ledFrom(words, start - 1);
  const before = words[start - 1]?.text ?? '';
  const isFirst =
    NUMBERED.has(before.replace(/^ال/, '')) ||
    (COUNTED.has(before) && (from < start - 1 || isJointAt(words, start - 2)));
  return isFirst && /^\d/.test(words[start]?.text ?? '') && !isMeasure(words[end]?.text)
    ? { start: from, end }
    : undefined;
};

const NUTRIENTS = setOf('protein carbs carb fibre fiber بروتين كارب');

/** "Salmon 130 g 25 g protein" tells what is in it. */
const ofNutrient: Judge = (words, { start, end }, pantry) => {
  const of = words[end + 1]?.text === 'of' ? end + 2 : end + 1;
  const isNutrient = WEIGHT_WORDS.has(words[end]?.text ?? '') && NUTRIENTS.has(words[of]?.text ?? '');
  if (!isNutrient || !isJointAt(words, of + 1)) return undefined;
  // "Yogurt 200 g (20 g protein)"
  if (words[start - 1]?.isBracket) return { start, end: of + 1 };
  // "50 g oats 30 g protein" is a powder.
  const first = words[startOf(words, start)]?.text ?? '';
  return !isAmountWord(first) && isFoodBefore(words.slice(0, start), pantry)
    ? { start, end: of + 1 }
    : undefined;
};

const MOVED = setOf('نمت صمت مشيت جريت لعبت اتمرنت تمرنت walked ran jogged cycled swam slept fasted run');
const FAR = setOf('كيلو كيلومتر كم k km');
const MEASURED = setOf('وزني وزنى ضغطي قست');
const MOST_BETWEEN = 2;

/** "Ran 10k", "مشيت ٥ كيلو", "وزني ٨٠ كيلو", "قست السكر ١٤٠" */
const ofBody: Judge = (words, { start, end }) => {
  const from = words.slice(0, start).findLastIndex(({ text }) => MOVED.has(text) || MEASURED.has(text));
  if (
    from < 0 ||
    start - from - 1 > MOST_BETWEEN ||
    words.slice(from, start).some(({ text }) => text === ',')
  )
    return undefined;
  const isFar = FAR.has(words[end]?.text ?? '') || /\dk$/.test(words[start]?.text ?? '');
  if (MEASURED.has(words[from]?.text ?? ''))
    return { start: from, end: WEIGHT_WORDS.has(words[end]?.text ?? '') ? end + 1 : end };
  return isFar ? { start: from, end: FAR.has(words[end]?.text ?? '') ? end + 1 : end } : undefined;
};

const JUDGES: readonly Judge[] = [ofUnit, atClock, aboutClock, inDiary, atPrice, inOrder, ofNutrient, ofBody];

const isMeasure = (word = ''): boolean =>
  MEASURE_WORDS.has(word) || WEIGHT_WORDS.has(word) || VOLUME_WORDS.has(word) || PART_WORDS.has(word);

const ledFrom = (words: readonly Word[], start: number): number =>
  words
    .slice(0, start)
    .findLastIndex(({ text }) => !LEADS.has(text.replace(/^و(?=ال|علي|ساعه)/, '').replace(/^ال/, ''))) + 1;

const trailedTo = (words: readonly Word[], end: number): number => {
  const length = words.slice(end).findIndex(({ text }) => !TRAILS.has(text));
  return length < 0 ? words.length : end + length;
};

/** Whether the last clause names a food. */
const isFoodBefore = (words: readonly Word[], pantry: Pantry): boolean =>
  words
    .slice(startOf(words, words.length))
    .some(({ text }) => !EVERYDAY_WORDS.has(text) && foodWordKind(text, pantry.foods) === 'food');

const isFoodNext = ({ text }: Word, pantry: Pantry): boolean =>
  !isJoint(text) &&
  !EVERYDAY_WORDS.has(text) &&
  (isAmountWord(text) || foodWordKind(text, pantry.foods) === 'food');
