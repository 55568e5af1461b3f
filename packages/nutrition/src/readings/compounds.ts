import type { Allergen } from '@velmo/contracts';
import { WEIGHT_WORDS } from '../search/amount-words';
import { oneOfTwo } from '../search/typed-amount';
import { EVERYDAY_WORDS } from './everyday-words';
import { foodNamed, type Pantry } from './food-named';
import { foodNames, foodWordKind, holds, isCalled, isWholeOne } from './food-names';
import { endOf, startOf, textOf, type Word } from './joints';
import { amountIn } from './match-food';
import { isAmountWord } from './phrase-words';
import { isFood, isHaram } from './read-phrase';
import { matchIn, saidIn, sayings } from './sayings';
import { isJuice } from './what-is-in';
import { isMeat, isOneFruit, PROTEINS } from './word-kinds';

/** English dishes that are called after two things that are in them. */
const DISH =
  /^(?:soups?|pasta|pies?|pasty|pasties|muffins?|quiches?|burritos?|burgers?|lasagn[ae]|quesadillas?|paella|stir|porridge|pizzas?|frittata|tarts?|pudding|salad|stews?|curry|cakes?|loaf|cookies?|bars?|crumble)$/;
/** There are few kinds of them in the database, and many with nuts in what people bake. */
const BAKED = /^(?:cakes?|loaf|cookies?|bars?|crumble)$/;
/** They are called after no fruit and no egg. */
const SAVOURY =
  /^(?:pasta|burritos?|burgers?|lasagn[ae]|quesadillas?|paella|stir|pizzas?|quiches?|stews?|curry)$/;
const SALAD = 'salad';

/** What a dish may be called after; rice and chips are eaten beside it. */
const IN_A_DISH =
  /^(?:meat|poultry|fish_seafood|vegetables|cheese|legumes|fruits|nuts_seeds|spices_herbs|eggs|condiments)$/;
const BESIDE = /^(?:potato\S*|chips|fries|salad|rice|beans)$/;
const MOST_WORDS = 2;

/** "Chicken and leek soup" is one soup, where "toast and tomato soup" are two foods. */
export function withCompounds(words: readonly Word[], pantry: Pantry): readonly Word[] {
  const isTold = ({ text }: Word) =>
    !isAmountWord(text) && !/^(?:an?|the|some|of|my)$/.test(text) && !EVERYDAY_WORDS.has(text);
  for (const [and, { text }] of words.entries()) {
    if (text !== 'and') continue;
    const start = startOf(words, and);
    const next = words.slice(and + 1, endOf(words, and + 1));
    const at = next.findIndex((word) => DISH.test(word.text));
    const second = next.slice(0, at);
    const before = words.slice(start, and);
    const first = before.slice(before.findLastIndex((word) => !isTold(word)) + 1);
    const isNamed = (part: readonly Word[]) =>
      part.length > 0 &&
      part.length <= MOST_WORDS &&
      part.every((word) => isTold(word) && /^[a-z]/.test(word.text) && foodWordKind(word.text, pantry.foods));
    if (at < 1 || !isNamed(first) || !isNamed(second)) continue;
    // "Grilled chicken and chicken soup"
    if (second.some((word) => first.some((told) => told.text === word.text))) continue;
    // "A banana and canned soup"
    if (second.every(({ text: word }) => foodWordKind(word, pantry.foods) === 'manner')) continue;
    const food = foodNamed(amountIn(textOf(first)).query, pantry)?.food;
    const isWeighed = before.some((word) => WEIGHT_WORDS.has(word.text));
    if (
      !food ||
      isWeighed ||
      !IN_A_DISH.test(food.meta?.group ?? '') ||
      (/^(?:fruits|eggs)$/.test(food.meta?.group ?? '') && SAVOURY.test(next[at]?.text ?? '')) ||
      first.some((word) => BESIDE.test(word.text))
    )
      continue;
    const dish = next.slice(at, at + (next[at]?.text === 'stir' ? 2 : 1));
    const rest = [...next.slice(at + dish.length), ...words.slice(and + 1 + next.length)];
    const led = words.slice(0, and - first.length);
    // "Pears and rice pudding"
    const { byText } = foodNames(pantry.foods);
    if (byText.has(textOf([...first, words[and] as Word, ...second, ...dish]))) continue;
    const known = byText.get(textOf([...second, ...dish]))?.food;
    if (known && !first.some((word) => isCalled(known, word.text, pantry.foods))) continue;
    // "Chicken and tomato salad" may be two foods.
    if (dish[0]?.text === SALAD) {
      // "A banana and chicken Caesar salad"
      if (second.some((_, from) => isFood(textOf([...second.slice(from), ...dish]), pantry))) continue;
      const joint = { ...(words[and] as Word), text: 'with' };
      return withCompounds([...led, ...dish, joint, ...first, joint, ...second, ...rest], pantry);
    }
    const isProtein =
      second.some((word) => PROTEINS.has(word.text)) && !first.some((word) => PROTEINS.has(word.text));
    const names = isProtein ? [second, first, []] : [first, second, []];
    const name = names.find((part) => isFood(textOf([...part, ...dish]), pantry));
    const isBaked = BAKED.test(dish[0]?.text ?? '');
    if (name && (!isBaked || holdsAll([textOf(first), textOf(second)], textOf([...name, ...dish]), pantry)))
      return withCompounds([...led, ...name, ...dish, ...rest], pantry);
  }
  return words;
}

/** What one may be allergic to, or may not eat, is never left out: a crêpe of cheese and shrimps is no other one. */
function holdsAll(fillings: readonly string[], dish: string, pantry: Pantry): boolean {
  const allergens = foodNamed(dish, pantry)?.food.allergens;
  return fillings.every(
    (filling) =>
      !isHaram(filling) &&
      Object.entries(foodNamed(filling, pantry)?.food.allergens ?? {}).every(
        ([allergen, status]) => status !== 'contains' || allergens?.[allergen as Allergen] === status,
      ),
  );
}

/** What tastes of all that is named behind it: a cake of chocolate and banana. */
const FLAVOURED = /^(?:كيكه?|بسكوي?ت|زبادي|كريم|جيلاتي|حلاوه|كوكيز|مافن|دونات|سموذي|سموثي|عصير|كوكتيل)$/;
const FLAVOURS = /^(?:sweets|nuts_seeds|dried_fruit)$/;
/** Nuts are eaten beside them. */
const OF_FRUIT = /^(?:زبادي|سموذي|سموثي|عصير|كوكتيل)$/;
/** What has all of it inside. */
const FILLED_WITH = /^(?:سندوتش(?:ين|ات)?|بيتزا|كريب|سمبوس[كه]|فطيره|باتيه|برجر|شوربه)$/;
const FILLINGS = /^(?:vegetables|cheese|condiments|legumes)$/;
/** And meat too, where one may be eaten beside a sandwich or a soup. */
const BAKED_WITH = /^(?:بيتزا|كريب|سمبوس[كه]|فطيره|باتيه|مطبق)$/;
const EATEN_WITH_MEAT = /^(?:رز|ارز|مكرونه|محشي|خضار|ملوخيه|باميه|بسله|سلطه)$/;
const COLD_CUTS = /^(?:لانشون|مرتديلا|سلامي|بسطرمه)$/;
/** It has nothing inside. */
const EATEN_PLAIN = /^(?:مشلت\S*|ساده)$/;
/** Nobody has beans on a pizza. */
const FOUL = /^(?:فول|عدس|ترمس)$/;
const BESIDE_ANY = /^(?:طرشي|مخلل\S*)$/;
/** One sees what is in them. */
const IN_BREAD_OR_BOWL = /^(?:سندوتش\S*|برجر|شوربه)$/;

const isFillingMeat = (word: string): boolean =>
  (isMeat(word) && PROTEINS.get(word) !== 'offal' && !/^(?:فرخه|دجاجه|سمكه)$/.test(word)) ||
  PROTEINS.get(word) === 'egg' ||
  COLD_CUTS.test(word);

const FRESH = /^(?:فريش|طازه?|طازج|ساقع|بارد)$/;

const TASTES = /^(?:fruits|vegetables|sweets|nuts_seeds|dried_fruit)$/;

/** "زبادي يوناني وموز", "زبادي بالعسل وموز" and "بسكويت دايجستف وتفاح" are two foods, as none tells what it tastes of. */
function hasFlavour(said: readonly Word[], pantry: Pantry): boolean {
  const whole = foodNamed(textOf(said), pantry)?.food;
  return said.slice(1).some(({ text }) => {
    const food = /عسل$/.test(text) ? undefined : foodNamed(text, pantry)?.food;
    return text === 'فانيليا' || (food !== whole && TASTES.test(food?.meta?.group ?? ''));
  });
}

/** "كيكة شوكولاتة وموز حتة" is one piece of cake, and "سمبوسك لحمة وجبنة ٥" are five. */
export function withAllInside(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const [and, { text }] of words.entries()) {
    if (text !== 'و') continue;
    const start = startOf(words, and);
    const head = words.findIndex(
      (word, at) =>
        at >= start &&
        at < and &&
        // A pancake is no cake.
        words[at - 1]?.text !== 'بان' &&
        [FLAVOURED, FILLED_WITH, BAKED_WITH].some((heads) => heads.test(word.text)),
    );
    // "سندوتش وطماطم" says nothing of what is in it.
    const told = words.slice(head + 1, and);
    const isPlain =
      told.every((word) => isAmountWord(word.text) || EATEN_PLAIN.test(word.text)) ||
      (FLAVOURED.test(words[head]?.text ?? '') && !hasFlavour(words.slice(head, and), pantry));
    if (head < 0 || isPlain) continue;
    const [inside, ...behind] = words.slice(and + 1, endOf(words, and + 1));
    if (
      !inside ||
      isAmountWord(inside.text) ||
      BESIDE_ANY.test(inside.text) ||
      (FOUL.test(inside.text) && words[head]?.text === 'بيتزا') ||
      !behind.every((word) => isAmountWord(word.text) || FRESH.test(word.text))
    )
      continue;
    const kind = words[head]?.text ?? '';
    // "ساندوتش شاورما وبطاطس صغيرة" has small chips beside it.
    if (/^(?:سندوتش|كريب|برجر)$/.test(kind) && behind.some((word) => /^(?:كبيره|صغيره)$/.test(word.text)))
      continue;
    const isFlavoured = FLAVOURED.test(kind);
    const group = foodNamed(inside.text, pantry)?.food.meta?.group ?? '';
    const isWhole = isOneFruit(inside.text) || oneOfTwo(inside.text) !== undefined;
    if (kind === 'شوربه' && isWholeOne(inside.text, pantry.foods)) continue;
    const next = words.slice(and + 2 + behind.length);
    // "سمبوسك جبنة ولحمة", where "بيتزا مارجريتا وفراخ" and "سمبوسك جبنة ولحمة ورز" have the meat beside
    const isMeatIn =
      BAKED_WITH.test(kind) &&
      isFillingMeat(inside.text) &&
      told.every(
        (word) =>
          isAmountWord(word.text) ||
          isFillingMeat(word.text) ||
          FILLINGS.test(foodNamed(word.text, pantry)?.food.meta?.group ?? ''),
      ) &&
      !behind.some((word) => WEIGHT_WORDS.has(word.text)) &&
      !EATEN_WITH_MEAT.test(next[1]?.text ?? '');
    const isIn = isFlavoured
      ? !isWhole &&
        (group === 'fruits' ||
          (kind === 'عصير' && group === 'vegetables') ||
          (!OF_FRUIT.test(kind) && (FLAVOURS.test(group) || inside.text === 'فانيليا')))
      : isMeatIn ||
        (FILLED_WITH.test(kind) && (FILLINGS.test(group) || inside.text === 'ذره')) ||
        (kind === 'سندوتش' && COLD_CUTS.test(inside.text));
    if (!isIn) continue;
    const isCounted = words.slice(start, and).some((word) => isAmountWord(word.text));
    const joint = { ...(words[and] as Word), text: 'مع' };
    // It is called after the meat.
    const isOfMeat = isMeatIn && isMeat(inside.text) && !told.some((word) => isMeat(word.text));
    const named = isOfMeat
      ? [...words.slice(head, head + 1), ...told.filter((word) => isAmountWord(word.text)), inside]
      : [...words.slice(head, and), ...(IN_BREAD_OR_BOWL.test(kind) ? [joint, inside] : [])];
    const fillings = [...told, inside].flatMap((word) => (isAmountWord(word.text) ? [] : word.text));
    if (isMeatIn && !holdsAll(fillings, textOf(named), pantry)) continue;
    if (isCounted && behind.some((word) => isAmountWord(word.text))) continue;
    return withAllInside([...words.slice(0, head), ...behind, ...named, ...next], pantry);
  }
  return words;
}

const MADE_WITH = sayings(`
  made|cooked with|from|using = x
  معمول*|مطبوخ* ب|من = x
  فيها|فيه = only vegetables
`);
/** What was cooked in one pot or tin, of which a plate was eaten. */
const COOKED_TOGETHER = /^(?:soup|stew|dessert)$/;
const COOKED_IN = /^(?:vegetables|legumes|grains|eggs|dairy|fruits|oils_fats|spices_herbs|sweets)$/;
const STIRRED_IN = /^vegetables$/;

/** "Vegetable soup made with 2 carrots and a leek" is a plate of soup; a roll behind it is eaten beside. */
export function withCookedIn(words: readonly Word[], pantry: Pantry): readonly Word[] {
  for (const saying of saidIn(words, MADE_WITH)) {
    const match = matchIn(words, saying);
    if (!match) continue;
    const groups = saying.meant.includes('only') ? STIRRED_IN : COOKED_IN;
    const foodIn = (start: number, end: number) =>
      foodNamed(amountIn(textOf(words.slice(start, end))).query, pantry)?.food;
    const dish = foodIn(startOf(words, match.start), match.start);
    if (!dish || !(COOKED_TOGETHER.test(dish.meta?.group ?? '') || isJuice(dish))) continue;
    let end = match.end;
    for (let next = endOf(words, end); end < words.length; next = endOf(words, end + 1)) {
      const start = end === match.end ? end : end + 1;
      const isHeld = words.slice(start, next).some(({ text }) => holds(dish, text, pantry.foods));
      if (!isHeld && !groups.test(foodIn(start, next)?.meta?.group ?? '')) break;
      end = next;
    }
    if (end > match.end) return withCookedIn([...words.slice(0, match.start), ...words.slice(end)], pantry);
  }
  return words;
}
