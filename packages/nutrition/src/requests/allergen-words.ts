import type { Allergen } from '@velmo/contracts';

/** Patterns of folded text: English ones match whole words, Arabic ones also inside a word, as in "وبالبيض". */
type Words = { readonly english: string; readonly arabic?: string };

type AllergenWords = {
  readonly allergen: Allergen;
  readonly names: Words;
  /** Foods that hold it. They stand for it only where the talk is of an allergy: "allergic to tuna". */
  readonly foods: Words;
};

const SEAFOOD = {
  english: 'seafoods?|sea food',
  arabic: 'سي ?فود|(?:ماكولات|اكلات|اكل|ثمار) (?:ال)?بحر',
};

/** The words of each allergen, in the order in which allergens are listed. */
const ALLERGEN_WORDS: readonly AllergenWords[] = [
  {
    allergen: 'milk',
    names: { english: 'milks?|dairy|lactose', arabic: 'لبن(?!دق)|حليب|البان|لاكتوز' },
    foods: {
      english: 'cheeses?|yogh?urts?|butter|cream|whey|casein|labneh|ghee',
      arabic: 'جبن|زبادي|زبده|قشطه|قشده|كريمه|سمنه|رايب|كازين',
    },
  },
  {
    allergen: 'egg',
    names: { english: 'eggs?', arabic: 'بيض' },
    foods: { english: 'omelett?es?|mayo|mayonnaise', arabic: 'مايونيز|اومليت' },
  },
  {
    allergen: 'wheat',
    names: { english: 'wheat|gluten|co?eliacs?', arabic: 'قمح|[جغق]لوتين|سيلياك' },
    foods: {
      english: 'flour|breads?|pasta|semolina|bulgur|couscous',
      arabic: 'دقيق|طحين(?!ه|ي)|خبز|عيش|مكرونه|سميد|برغل|كسكس',
    },
  },
  {
    allergen: 'soy',
    names: { english: 'soy\\w*', arabic: 'صويا' },
    foods: { english: 'tofu|edamame', arabic: 'توفو' },
  },
  {
    allergen: 'peanut',
    // Most people who say "nuts" mean peanuts too, and one who is allergic can't be asked after the meal.
    names: { english: 'peanuts?|groundnuts?|(?<!\\btree )nuts?', arabic: 'سوداني|مكسرات' },
    foods: { english: 'satay' },
  },
  {
    allergen: 'tree_nut',
    names: {
      english: 'nuts?|almonds?|walnuts?|cashews?|pistachios?|hazelnuts?|pecans?|macadamias?',
      arabic:
        'مكسرات|لوز|عين (?:ال)?جمل|كاجو|بندق|(?<![ء-ي])(?:[وفبلك]?ال|ول|لل|[وفبلك])?جوز(?! ?(?:ال)?(?:هند|طيب))|فستق(?! (?:ال)?سوداني)',
    },
    foods: { english: 'nutella|marzipan|pesto', arabic: 'نوتيلا|صنوبر|بيكان' },
  },
  {
    allergen: 'sesame',
    names: { english: 'sesame|tahini|tahina', arabic: 'سمسم|طحينه|طحينيه' },
    foods: { english: 'halva|hummus' },
  },
  {
    allergen: 'fish',
    // Who is allergic to "seafood" may mean either.
    names: { english: `fish|${SEAFOOD.english}`, arabic: `سمك|اسماك|${SEAFOOD.arabic}` },
    foods: {
      english: 'tuna|salmon|sardines?|anchovy|anchovies|cod|tilapia|mackerel',
      arabic: 'سمج(?![ء-ي])|تونه|تونا|سالمون|سلمون|سردين|بلطي|رنجه|فسيخ|ماكريل|انشوجه',
    },
  },
  {
    allergen: 'shellfish',
    names: {
      english: `shellfish|shrimps?|prawns?|crabs?|lobsters?|${SEAFOOD.english}`,
      arabic: `جمبري|روبيان|ربيان|قريدس|${SEAFOOD.arabic}|كابوريا|استاكوزا|قشريات`,
    },
    foods: {
      english: 'squids?|calamari|mussels?|oysters?|clams?|scallops?|octopus',
      arabic: 'كاليماري|سبيط|محار|جندوفلي|اخطبوط',
    },
  },
];

/**
 * Words that merely hold the letters of an allergen: white, ovary, Lebanon, the girl, the bank, brown, beetroot, my
 * husband, tonsils, penicillin, and who or what comes from Sudan.
 */
const LOOK_ALIKES = new RegExp(
  [
    '\\S*(?:ابيض|مبيض|لبنان|لوزتين)\\S*',
    '(?<![ء-ي])[وفب]?(?:ال)?بيضاء?(?![ء-ي])',
    '(?<!ل)(?:ال|ل)بن(?:ت|ات|ك|س)\\S*',
    '(?<!ل)البن(?:ي|جر)\\S*',
    '(?<![ء-ي])[وفل]?جوز(?:ي|ها|ك|تي)(?![ء-ي])',
    '(?<![ء-ي])(?:انا سوداني|الاكل السوداني|(?:ال)?مطبخ (?:ال)?سوداني)',
  ].join('|'),
  'g',
);

const NAMES = ALLERGEN_WORDS.map(({ allergen, names }) => [allergen, patternOf(names)] as const);
const FOODS = ALLERGEN_WORDS.map(({ allergen, foods }) => [allergen, patternOf(foods)] as const);

function patternOf({ english, arabic }: Words): RegExp {
  return new RegExp(`\\b(?:${english})\\b${arabic ? `|${arabic}` : ''}`);
}

/** The allergens that a folded text names, in table order. */
export function allergensNamed(text: string): Allergen[] {
  return matching(NAMES, text);
}

/** The allergens that a folded text names or whose foods it names, in table order. */
export function allergensMeant(text: string): Allergen[] {
  const held = matching(FOODS, text);
  const named = allergensNamed(text);
  return NAMES.map(([allergen]) => allergen).filter((each) => named.includes(each) || held.includes(each));
}

function matching(patterns: typeof NAMES, text: string): Allergen[] {
  const said = text.replace(LOOK_ALIKES, ' ');
  return patterns.filter(([, pattern]) => pattern.test(said)).map(([allergen]) => allergen);
}

export const namesAllergen = (word = ''): boolean => allergensNamed(word).length > 0;

/** Whether two words name an allergen together: "سي فود", "tree nuts", and "فول سوداني", which is no "فول". */
export function isAllergenOfTwo(words: readonly string[], at: number): boolean {
  const [first = '', second = ''] = words.slice(at, at + 2);
  if (/^(?:ال)?(?:سوداني|صويا)$/.test(second)) return /(?:فول|فستق)$/.test(first);
  if (first === 'tree') return /^nuts?$/.test(second);
  return !namesAllergen(second) && !namesAllergen(first) && namesAllergen(`${first} ${second}`);
}
