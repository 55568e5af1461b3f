import { isBare } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { foodNames, holds, isWholeOne } from './food-names';
import { isJointAt, type Joint, textOf, WITH, type Word } from './joints';
import { amountIn } from './match-food';
import { isAmountWord, isCountOrMeasure } from './phrase-words';
import { PLAIN_WORDS } from './plain-words';
import { isFood } from './read-phrase';
import { inPlainWords } from './sayings';
import { DEEDS } from './spoken-words';
import { withoutSaid } from './without';
import { ANYHOW, JOINING_WORDS, SPREADS, STUFFED } from './word-kinds';

/** A food with its amount. */
export type MealPhrase = {
  readonly words: readonly Word[];
  readonly joint?: Joint | undefined;
  /** What was eaten of it. */
  readonly share: number;
  /** As much of it as there were of the food before. */
  readonly isEach?: boolean;
  /** Nothing else stands between its commas. */
  readonly isAlone?: boolean;
  /** It begins a line. */
  readonly isLine?: boolean;
};

/** What stands between two words that join foods. */
type Part = {
  readonly words: readonly Word[];
  readonly before: string;
  readonly isNew: boolean;
  readonly isLine: boolean;
};

const MOST_JOINED = 4;

/** The foods of a meal in plain words. */
export function mealPhrases(words: readonly Word[], pantry: Pantry): readonly MealPhrase[] {
  const parts = partsOf(words);
  const phrases: MealPhrase[] = [];
  for (let start = 0; start < parts.length; ) {
    const comma = parts.findIndex(({ isNew }, at) => at > start && isNew);
    let run = parts.slice(start, Math.min(start + MOST_JOINED, comma < 0 ? parts.length : comma));
    while (run.length > 1 && !isOne(run, pantry)) run = run.slice(0, -1);
    const [first] = run;
    if (!first) break;
    const said = run.flatMap((part, at) => (at === 0 ? part.words : joined(part.before, part.words)));
    // Whichever cheese a country means, the dish is called after cheese.
    const all =
      run.length > 1
        ? said.filter(({ text }, at) => text !== 'cheddar' || said[at + 1]?.text !== 'cheese')
        : said;
    phrases.push({
      words: all,
      joint: jointOf(parts, start),
      share: shareOf(all),
      // "Each with milk and a spoon of sugar"
      isEach:
        first.before === 'each' ||
        (!first.isNew && phrases.at(-1)?.isEach === true && all.some(({ text }) => SPREADS.test(text))),
      isLine: first.isLine,
      isAlone: first.isNew && parts[start + run.length]?.isNew !== false,
    });
    start += run.length;
  }
  return withoutLeftOut(withSameKind(phrases), pantry);
}

/** "سندوتشين فول وواحد طعمية", "٣ سمبوسك جبنة و٢ لحمة", "٥ كوسة محشية و٣ بتنجان" */
function withSameKind(phrases: readonly MealPhrase[]): readonly MealPhrase[] {
  const all: MealPhrase[] = [];
  for (const phrase of phrases) all.push(ofSameKind(phrase, all.at(-1)));
  return all;
}

function ofSameKind(phrase: MealPhrase, last: MealPhrase | undefined): MealPhrase {
  const told = last?.words ?? [];
  const before = told.slice(
    Math.max(
      0,
      told.findIndex(({ text }) => !DEEDS.has(text)),
    ),
  );
  const end = phrase.words.findLastIndex(({ text }) => !JOINING_WORDS.has(text)) + 1;
  const words = phrase.words.slice(
    phrase.words.findIndex(({ text }) => !DEEDS.has(text)),
    end,
  );
  const [first, second, ...others] = words;
  // "سندوتش فول ٢ وطعمية ١"
  const isBehind = others.length === 0 && isNumber(second) && isNumber(before.at(-1));
  const [count, ...filling] = isBehind && first && second ? [second, first] : words;
  const isCounted = filling.length === 1 && isNumber(count);
  const stuffed = before.find(({ text }) => text.startsWith('محشي'));
  if (count && isCounted && stuffed && STUFFED.has(filling[0]?.text ?? ''))
    return { ...phrase, words: [count, { text: 'محشي', place: count.place }, ...filling] };
  // "محشي كوسة وبتنجان"
  const isStuffedToo =
    (before[0] === stuffed || isNumber(before[0])) &&
    STUFFED.has(count?.text ?? '') &&
    filling.every(isAmount);
  if (stuffed && count && isStuffedToo)
    return { ...phrase, words: [{ text: 'محشي', place: count.place }, ...words] };
  const kind = before.find(({ text }) => FILLED_WITH.test(text));
  if (!count || !isCounted || !kind || !FILLINGS.has((filling[0]?.text ?? '').replace(/^بال/, '')))
    return phrase;
  return {
    ...phrase,
    words: [
      /^واحد/.test(count.text) ? { ...count, text: '1' } : count,
      {
        text: kind.text.replace(/ين$/, ''),
        place: count.place,
        // "٢ سندوتش فول و٣ طعمية" may be three of them without bread.
        isShareGuessed:
          phrase.joint === 'and' &&
          count.text !== '1' &&
          !/^واحد/.test(count.text) &&
          EATEN_ALONE.test(filling[0]?.text ?? ''),
      },
      ...filling,
    ],
  };
}

const isNumber = (word: Word | undefined): boolean =>
  /^(?:\d|اتنين|تلاته|(?:واحده?|نص|ربع)$)/.test(word?.text ?? '');

const EATEN_ALONE = /^(?:طعميه|فلافل|بيض|كفته)$/;

/** What comes with this or that in it. */
const FILLED_WITH = /^(?:سندوتش|سمبوس|فطاي?ير|مناقيش|باتيه|قطايف|كريب|كرواسون|بيتزا|دونات|sandwich)/;

function partsOf(words: readonly Word[]): readonly Part[] {
  const parts: Part[] = [];
  let start = 0;
  let before = '';
  let isNew = true;
  let isLine = false;
  for (const [place, { text, ...word }] of [...words, { text: ',', isLine: false }].entries()) {
    if (!isJointAt(words, place)) continue;
    if (place > start) {
      parts.push({ words: words.slice(start, place), before, isNew, isLine });
      before = '';
      isNew = false;
      isLine = false;
    }
    start = place + 1;
    if (word.isLine) isLine = true;
    if (text === ',') isNew = true;
    else if (!WITH.has(before) || text === 'each') before = text;
  }
  return parts;
}

/** The nuts of "yogurt with honey and nuts" are in it too. */
function jointOf(parts: readonly Part[], place: number): Joint | undefined {
  const start = parts.findLastIndex(({ isNew }, at) => at <= place && isNew);
  if (!parts[place]?.before) return undefined;
  const clause = parts.slice(start, place + 1);
  // In "fatta with meat and a guava and toast" the guava begins anew.
  const last = clause.findLastIndex(({ before }) => WITH.has(before));
  const isNext = clause
    .slice(last + 1, -1)
    .some(({ words: [first] }) => first && isCountOrMeasure(first.text));
  const isIn = parts[place]?.before === 'و' ? isListed(clause, parts[place]) : last >= 0 && !isNext;
  return isIn || WITH.has(parts[place]?.before ?? '') ? 'with' : 'and';
}

/** "كسكس بالخضر والدجاج" and "سلطة فيها خيار وطماطم" have both in them. */
const isListed = ([first, ...others]: readonly Part[], part: Part | undefined): boolean =>
  first?.words.at(-1)?.text === 'سلطه' ||
  (!!first?.words.some(({ text }) => text === 'سندوتش') && SLICED_INTO.test(textOf(part?.words ?? []))) ||
  /شوربه خضار ب/.test(textOf(first?.words ?? [])) ||
  (!!first?.words.some(({ text }) => MIXED_WITH.test(text)) &&
    others.some(({ before }) => WITH.has(before))) ||
  (/^ال/.test(part?.words[0]?.text ?? '') && !!first?.words.some(({ text }) => /^بال/.test(text)));

/** Who has them whole beside a sandwich counts them: "خيارة". */
const SLICED_INTO = /^(?:ال)?(?:خيار|طماطم|بندوره|خس|جرجير|فلفل|بصل|باذنجان|بتنجان|زيتون|زيت|زيت زيتون)$/;
const MIXED_WITH = /^(?:سلطه|شيك|سموذي|سموثي|سندوتش)$/;

/** Arabic writes "and" on the next word. */
const joined = (joint: string, [first, ...others]: readonly Word[]): readonly Word[] =>
  !first
    ? []
    : joint === 'و'
      ? [{ ...first, text: `و${first.text}` }, ...others]
      : [{ ...first, text: joint }, first, ...others];

function shareOf(words: readonly Word[]): number {
  const own = words.find(({ share }) => share !== undefined)?.share;
  const { ofTable = 1 } = words.find((word) => word.ofTable !== undefined) ?? {};
  // Everybody at a table had a plate of their own, and no whole pizza.
  const { amount, quantity, size } = amountIn(textOf(withoutEdges(words))).amount;
  const isShared = words.some(({ text }) => isAmountWord(text) || text === 'كامله') || quantity !== 1;
  if (own === undefined) return isShared ? ofTable : 1;
  // Half of a plate for two is one of the usual ones.
  const isForAll = own < 1 && amount === 'serving' && !size && !words.some(({ text }) => text === 'كامله');
  return isForAll ? own / ofTable : own;
}

/** What is told before and after a food, as in "made it for the kids". */
function withoutEdges(words: readonly Word[]): readonly Word[] {
  const isFood = ({ text }: Word) => !EVERYDAY_WORDS.has(text) && !JOINING_WORDS.has(text);
  const told = words.slice(Math.max(0, words.findIndex(isFood)), words.findLastIndex(isFood) + 1);
  return told.length > 0 ? told : words;
}

/** Whether several joined parts are one food. */
function isOne(run: readonly Part[], pantry: Pantry): boolean {
  const told = run.map((part) => ({ ...part, words: withoutEdges(part.words) }));
  const whole = textOf(told.flatMap(({ words, before }, at) => (at === 0 ? words : joined(before, words))));
  const parts = told.map(({ words }) => textOf(words));
  const typed = amountIn(whole).query.replace('cheddar cheese', 'cheese');
  const { byText } = foodNames(pantry.foods);
  // "Homemade bread and butter pudding"
  const [first = '', ...others] = typed.split(' ');
  const query = !byText.has(typed) && ANYHOW.has(first) ? others.join(' ') : typed;
  const isName = byText.has(query);
  if (isName && (ONE_DISH.test(query) || NAMED_AFTER_ALL.test(query))) return true;
  // "سلطة زبادي وخيار معلقتين", "konafa with cream small piece"
  const said = whole.split(' ');
  const name = said.slice(0, said.findLastIndex((word) => !isAmountWord(word)) + 1).join(' ');
  if (name !== whole && foodNames(pantry.foods).byText.has(name)) return true;
  // "Chicken and rice 300 g"
  if (WEIGHED_BEHIND.test(whole) && !/\d/.test(parts.slice(0, -1).join(' '))) return isFood(whole, pantry);
  // "Salmon 150 g with rice"
  const isWeighed =
    / (?:with|مع) /.test(whole) && parts.some((part) => amountIn(part).amount.grams !== undefined);
  if (isWeighed || SIDE.test(whole) || parts.slice(1).some(hasOwnAmount)) return false;
  if (
    /^شوربه|(?:^| )(?:لبن|زبادي)(?= )/.test(whole) &&
    parts.slice(1).some((part) => isWholeOne(part, pantry.foods))
  )
    return false;
  if (!parts.every((part) => isFood(part, pantry)))
    return isFood(whole, pantry, / (?:with|مع) /.test(whole) ? NEAR : undefined);
  const isMixed = MIXED.test(query) || (JOINED.test(whole) && (!hasOwnAmount(whole) || isName));
  return isMixed && isFood(whole, pantry);
}

/** "محشي كوسة وبتنجان نص طبق" is half a plate of both. */
function hasOwnAmount(part: string): boolean {
  const { amount, query } = amountIn(part);
  return !isBare(amount) && !part.startsWith(query) && !part.startsWith(amount.rest);
}

/** "فول بالزيت والليمون ربع كيلو" and "200 g rice with vermicelli" weigh so much in all. */
const ONE_DISH =
  / ب\S+(?: \S+)? و\S+$| with (?!.*(?:rice|potato|vegetable|toast|bread|fries|milk|egg|salad|chips))/;
const WEIGHED_BEHIND = /\D \d+ ?(?:g|gr|gm|grams?|جم|جرام|غم?|غرام)$/;
/** One more thing in the name than was said: pesto is no food by itself, and pasta with pesto is. */
const NEAR = 1.3;
const JOINED = / (?:with|مع) | (?:salad|crisps)$/;
/** "Leek and potato soup", where somebody knows it by that name */
const NAMED_AFTER_ALL =
  / (?:soup|pie|pudding|bake|drink|juice|stew|bowl|casserole|pasty|roll|sandwich|salad|shake)$/;
/** "Salmon with rice" is two foods. */
const SIDE =
  /^(?:رز|ارز|rice) (?:with|مع) (?:ال)?(?:دجاج|فراخ|لحم|سمك|chicken|meat|beef|fish|tuna)| (?:(?:with|and|w|مع) |و ?)(?:\S+ )?(?:rice|roz|fries|chips|potato\S*|salad|bread|toast|vegetables|pasta|رز|ارز|بطاطس|سلطه|عيش|خبز|توست|خضار|مكرونه)$/;
/** "Rice with vermicelli", "عصير ليمون ونعناع" and "كباب وكفتة" are one food each; others are logged one by one. */
const MIXED = /^(?:لفه|عصير|سلطه|شوربه|لبن(?= )|سندوتش|فطيره|كريب|كباب|كفته|كبده|مشكل|محشي|k[ae]bab)/;

const isAmount = ({ text }: Word): boolean => isAmountWord(text);

const FILLINGS = new Set(
  'قشطه مكسرات كريمه نوتيلا شوكولاته سجق كبده فول طعميه فلافل بطاطس شاورما بانيه جبن جبنه تونه لحم لحمه فراخ دجاج سبانخ زعتر خضار لانشون كفته بيض مخ بتنجان باذنجان'.split(
    ' ',
  ),
);
const LEFT_OUT = new Set(['بدون', 'without', 'no', 'لا']);

/** "Chicken and rice, left the rice" is chicken, and "coffee, no sugar" a coffee without it. */
function withoutLeftOut(phrases: readonly MealPhrase[], pantry: Pantry): readonly MealPhrase[] {
  let eaten: MealPhrase[] = [];
  for (const phrase of phrases) {
    const [sign, ...what] = phrase.words;
    const last = eaten.at(-1);
    if (!sign || !LEFT_OUT.has(sign.text) || !last) {
      eaten.push(phrase);
      continue;
    }
    // Pepsi is a cola.
    const bare = (words: readonly Word[]) => {
      const name = amountIn(textOf(words)).amount.rest.replace(/^(?:\? )?(?:ال|the )?/, '');
      return foodNames(pantry.foods).byText.get(name)?.food.id ?? name;
    };
    const others = eaten.filter(({ words }) => bare(words) !== bare(what));
    if (others.length < eaten.length) eaten = others;
    else {
      const without = sign.text === 'لا' ? { ...sign, text: 'بدون' } : sign;
      // "Burger, a slice of cheese, no bun"
      const isOf = ({ words }: MealPhrase) => {
        const food = foodNamed(amountIn(textOf(words)).query, pantry)?.food;
        const isIn = ({ text }: Word) =>
          !!food && (holds(food, text, pantry.foods) || !!withoutSaid(food, text, pantry));
        return what.some(isIn);
      };
      const whole = eaten.findLast(isOf) ?? last;
      const said = inPlainWords([...whole.words, without, ...what], PLAIN_WORDS);
      eaten = eaten.map((one) => (one === whole ? { ...whole, words: said } : one));
    }
  }
  return eaten;
}
