/*
 * Builds random meals as text, together with the foods and grams that the text should be read as.
 * The food tables are split once into names per language. An item comes from putting a name or its
 * forms into a template, then either one item is wrapped in a sentence or several are joined. All
 * choices come from one seeded source in turn, so adding, removing or reordering a draw changes
 * the meals after it.
 */
import { SeededDraws } from '../planning/seeded-draws';
import { COUNTED, DISHES } from './foods-as-named.testing';

/** A food in an amount, and what that weighs; nothing where it is as much as one usually eats. */
export type MadeItem = {
  readonly text: string;
  readonly id: string;
  readonly grams: number | undefined;
  /**
   * Foods of one course don't meet in a meal: itemBeside draws again until the course is new.
   */
  readonly course: string;
  /** "طبقين رز", where "رز طبقين" says it behind. */
  readonly isLed: boolean;
};
export type MadeMeal = { readonly text: string; readonly items: readonly MadeItem[] };

type Language = 'ar' | 'en';
/**
 * X in the text is where the food goes. The quantity multiplies the weight of one measure, or in
 * SHARES that of the whole item; WEIGHED takes its grams from GRAMS instead. Without isLed the
 * amount counts as standing before the food.
 */
type Said = readonly [text: string, quantity: number, isLed?: boolean];
type Food = {
  readonly id: string;
  readonly names: Readonly<Record<Language, readonly string[]>>;
  readonly course: string;
  /**
   * For dishes a comma-separated list of measures, each with a space and the grams of one; for
   * counted foods just the grams of one piece.
   */
  readonly rest: string;
};

const parted = (text: string, by: string) =>
  text
    .split(by)
    .map((part) => part.trim())
    .filter(Boolean);
/**
 * Lines have five columns between bars. A missing column becomes an empty string and empty names
 * an empty list, by which the food is later left out of that language.
 */
const foodsOf = (table: string, by: string): readonly Food[] =>
  parted(table, '\n').map((line) => {
    const [id = '', ar = '', en = '', course = '', rest = ''] = line.split('|').map((part) => part.trim());
    return { id, names: { ar: parted(ar, by), en: parted(en, by) }, course, rest };
  });
const DISHES_KNOWN = foodsOf(DISHES, ',');
const COUNTED_KNOWN = foodsOf(COUNTED, ';');

/** One, two and several of each measure. */
const MEASURES: Readonly<Record<string, Readonly<Record<Language, string>>>> = {
  plate: { ar: 'طبق طبقين اطباق', en: 'plate plates' },
  spoon: { ar: 'معلقة معلقتين معالق', en: 'tablespoon tablespoons' },
  ladle: { ar: 'كبشة كبشتين كبشات', en: 'ladle ladles' },
  cup: { ar: 'كوباية كوبايتين كوبايات', en: 'glass glasses' },
  smallcup: { ar: 'فنجان فنجانين فناجين', en: 'cup cups' },
  piece: { ar: 'حتة حتتين حتت', en: 'piece pieces' },
  slice: { ar: 'شريحة شريحتين شرايح', en: 'slice slices' },
  tub: { ar: 'علبة علبتين علب', en: 'pot pots' },
  tin: { ar: 'علبة علبتين علب', en: 'tin tins' },
  can: { ar: 'كانز كانزين كانزات', en: 'can cans' },
  finger: { ar: 'صباع صباعين صوابع', en: 'finger fingers' },
  wedge: { ar: 'شقة شقتين شقق', en: 'wedge wedges' },
  handful: { ar: 'حفنة حفنتين حفنات', en: 'handful handfuls' },
};
const GRAMS = [50, 120, 150, 200, 250];
const WEIGHED: Readonly<Record<Language, readonly Said[]>> = {
  ar: [
    ['G جرام X', 1],
    ['X G جم', 1, false],
  ],
  en: [
    ['Gg of X', 1],
    ['X Gg', 1, false],
  ],
};

const an = (noun: string): string => (/^[aeio]/.test(noun) ? `an ${noun}` : `a ${noun}`);

/** So many of something, behind it and before it, in figures and in words. */
const amounts = (language: Language, [one = '', two = '', many = two]: readonly string[]): readonly Said[] =>
  language === 'ar'
    ? [
        [`${one} X`, 1],
        [`${two} X`, 2],
        [`نص ${one} X`, 0.5],
        [`${one} ونص X`, 1.5],
        [`٣ ${many} X`, 3],
        [`تلات ${many} X`, 3],
        [`X ${two}`, 2, false],
      ]
    : [
        [`${an(one)} of X`, 1],
        [`half ${an(one)} of X`, 0.5],
        [`one and a half ${two} of X`, 1.5],
        [`${an(one)} and a half of X`, 1.5],
        [`2 ${two} of X`, 2],
        [`three ${two} of X`, 3],
        [`X 2 ${two}`, 2, false],
      ];

/**
 * Counted foods need no X, since the names are themselves the forms for one, two and many. Where
 * the third form is missing the second serves for it, so "egg; eggs" gives "four eggs" with a
 * quantity of 4.
 */
const numbers = (language: Language, [one = '', two = '', many = two]: readonly string[]): readonly Said[] =>
  language === 'ar'
    ? [
        [one, 1],
        [two, 2],
        [`٣ ${many}`, 3],
        [`خمس ${many}`, 5],
        [`${one} ونص`, 1.5, false],
      ]
    : [
        [an(one), 1],
        [`2 ${two}`, 2],
        [`four ${two}`, 4],
        [`one and a half ${two}`, 1.5],
        [`${two} x3`, 3, false],
      ];

/**
 * The Arabic "and" has no space behind it because it is written onto the next word. The bare space
 * is held back for items that pass isClear.
 */
const JOINTS: Readonly<Record<Language, readonly string[]>> = {
  ar: ['، ', ' و', '\n', ' '],
  en: [', ', ' and ', '\n', ' '],
};
/** What is told around a food, and what was meant in place of another, A. */
const TOLD: Readonly<Record<Language, readonly string[]>> = {
  ar: [
    ...['اتغديت X', 'X بعد التمرين', 'الفطار كان X', 'A لا قصدي X', 'A لا لا X', 'X وبس'],
    ...['X بدل A', 'بدل A اكلت X', 'X مش A', 'مش A، X', 'مش عايز A اكلت X', 'ملقيتش A فاكلت X'],
    ...['انا اكلت X واخويا اكل A', 'ياريت تسجل X', 'كنت هاكل A بس كلت X', 'طلبت A بس جابولي X'],
    ...['مراتي كلت A وانا كلت X', 'امبارح كلت A والنهارده X', 'عشان متأخر كلت X', 'ماكلتش حاجة غير X'],
  ],
  en: [
    ...['for lunch i had X', 'X after the gym', 'A, i mean X', 'A, no wait, X', "X, that's all"],
    ...['X instead of A', 'instead of A i had X', 'X, not A', 'not A but X', 'i had X and my brother had A'],
    ...['can you log X for me', 'skipped A, had X', 'i was going to have A but had X', 'ordered A but got X'],
    ...['my wife had A and i had X', 'yesterday i had A, today X', 'because i was late i had X'],
  ],
};
const SHARES: Readonly<Record<Language, readonly Said[]>> = {
  ar: [
    ['X اكلت نصهم', 0.5],
    ['X قسمتهم مع اخويا', 0.5],
    ['X وسبت ربعهم', 0.75],
    ['X الصبح وX بالليل', 2],
    ['X، وبعدها X كمان', 2],
  ],
  en: [
    ['X, only ate half', 0.5],
    ['X shared with my brother', 0.5],
    ['X, left half of it', 0.5],
    ['X in the morning and X at night', 2],
    ['X, then X again', 2],
  ],
};

/** Meals of one to four foods whose right reading is known, since they were made from it; another seed makes others. */
export function madeMeals(language: Language, count: number, seed = ''): readonly MadeMeal[] {
  const draws = new SeededDraws(`meals ${language}${seed}`);
  // An empty list would give undefined in spite of the cast, so what is passed here must hold at
  // least one entry.
  const pick = <Item>(items: readonly Item[]): Item => draws.pick(items) ?? (items[0] as Item);

  const dish = (): MadeItem => {
    const { id, names, course, rest } = pick(DISHES_KNOWN.filter((food) => food.names[language].length > 0));
    const name = pick(names[language]);
    // A dish may have no measures. Both parts are then empty strings, and the dish can only be
    // weighed or named alone.
    const [measure = '', one = ''] = (draws.pick(parted(rest, ',')) ?? '').split(' ');
    // One draw decides the form: below 0.6 a measure, above 0.8 grams, and between them the bare
    // name. A dish without measures falls through to its bare name below 0.6, as do drinks and
    // fruit above 0.8.
    const way = draws.next();
    const made = { id, course };
    if (measure && way < 0.6) {
      const [said, quantity, isLed = true] = pick(
        amounts(language, MEASURES[measure]?.[language].split(' ') ?? []),
      );
      // With a plate of 200 g, "one and a half plates of X" gives 1.5 * 200 = 300 g.
      return { ...made, text: said.replace('X', name), grams: quantity * Number(one), isLed };
    }
    if (way > 0.8 && !/^(?:drink|fruit)$/.test(course)) {
      const grams = pick(GRAMS);
      const [said, , isLed = true] = pick(WEIGHED[language]);
      // The name goes in before the number, so a name with a capital G could take the number's
      // place.
      return { ...made, text: said.replace('X', name).replace('G', String(grams)), grams, isLed };
    }
    return { ...made, text: name, grams: undefined, isLed: true };
  };
  const counted = (): MadeItem => {
    // The templates say both one and several, so a food with a single form can't be used.
    const food = pick(COUNTED_KNOWN.filter(({ names }) => names[language].length > 1));
    const [text, quantity, isLed = true] = pick(numbers(language, food.names[language]));
    return { text, id: food.id, course: food.course, grams: quantity * Number(food.rest), isLed };
  };
  const itemBeside = (others: readonly MadeItem[]): MadeItem => {
    // Draws until both food and course are new. It ends only if the tables have a course left
    // over, which limits how many items a meal can ask for.
    for (;;) {
      const item = draws.next() < 0.5 ? dish() : counted();
      if (others.every(({ id, course }) => id !== item.id && course !== item.course)) return item;
    }
  };

  const one = (): MadeMeal => {
    const item = itemBeside([]);
    // An item that already says "half" isn't shared again, as the two fractions would be hard to
    // tell apart in the text. The draw comes last and is skipped when the item doesn't qualify.
    if (item.grams !== undefined && item.grams >= 100 && !/half|نص/.test(item.text) && draws.next() < 0.4) {
      const [said, share] = pick(SHARES[language]);
      // Templates for eating twice hold two X, hence replaceAll. An item of 200 g with a quarter
      // left is wanted as 200 * 0.75 = 150 g.
      return { text: said.replaceAll('X', item.text), items: [{ ...item, grams: item.grams * share }] };
    }
    const told = pick(TOLD[language]);
    // The food at A is missing from the items on purpose: the reader has to drop it. It is drawn
    // even for templates without A, and SANDWICH among the others keeps sandwiches out of that
    // place.
    return {
      text: told.replace('X', item.text).replace('A', itemBeside([item, SANDWICH]).text),
      items: [item],
    };
  };
  const several = (): MadeMeal => {
    // Each item is drawn against all before it, so no food or course repeats. Two is listed twice,
    // which makes pairs more frequent than three or four foods.
    const items = Array.from({ length: pick([2, 2, 3, 4]) }).reduce<readonly MadeItem[]>(
      (all) => [...all, itemBeside(all)],
      [],
    );
    // Without a word between them an amount behind one food is before the next.
    const joint = pick(JOINTS[language].filter((text) => text !== ' ' || items.every(isClear)));
    return { text: items.map(({ text }) => text).join(joint), items };
  };
  return Array.from({ length: count }, () => (draws.next() < 0.4 ? one() : several()));
}

/** Who takes back its filling keeps the bread. */
const SANDWICH: MadeItem = { text: '', id: '', grams: undefined, course: 'sandwich', isLed: true };

/**
 * Items joined by a bare space must each begin with their own amount, or it could belong to either
 * neighbour. Grams, a "with" or "on" inside and the Arabic "and a half" before a food rule an item
 * out as well.
 */
const isClear = ({ isLed, grams, text }: MadeItem): boolean =>
  isLed && grams !== undefined && !/ ونص | with | on | جرام |\dg /.test(text);
