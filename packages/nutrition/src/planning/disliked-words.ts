import { type Allergen, type LocalizedText, type NutritionPreferences, onceEach } from '@velmo/contracts';
import { foldedNames } from '../foods/decode-food';
import type { FoodRecord } from '../foods/food';
import { normalizeFoodSearch } from '../search/normalize-food-search';

type Widened = { readonly allergen?: Allergen; readonly words: readonly string[] };

/** Who leaves these out means what is made of them too, such as tahini. */
const OTHER_ALLERGENS: readonly (readonly [Allergen, names: readonly string[]])[] = [
  ['wheat', ['wheat', 'قمح']],
  ['soy', ['soy', 'صويا']],
  ['tree_nut', ['nut', 'مكسرات']],
  ['sesame', ['sesame', 'سمسم']],
];

/** Whose red cells fava beans destroy has this among the disliked words. */
export const FAVISM = 'favism';

/** What a disliked word means beyond itself. */
const DISLIKE_KEYWORDS: ReadonlyMap<string, Widened> = new Map([
  [
    'fish',
    {
      allergen: 'fish',
      words: ['fish', 'سمك', 'تونه', 'سردين', 'بلطي', 'بوري', 'salmon', 'tuna', 'sardine'],
    },
  ],
  [
    'seafood',
    {
      allergen: 'shellfish',
      words: ['shrimp', 'جمبري', 'calamari', 'كاليماري', 'crab', 'سبيط'],
    },
  ],
  ['liver', { words: ['liver', 'كبده', 'كبد'] }],
  [
    'offal',
    {
      words: `liver كبده kidney كلاوي tripe كرشه mombar ممبار kawarea كوارع mokh مخ lissan لسان sogo2`.split(
        ' ',
      ),
    },
  ],
  ['eggplant', { words: ['eggplant', 'aubergine', 'باذنجان', 'بتنجان', 'مسقعه', 'بابا'] }],
  ['mushroom', { words: ['mushroom', 'مشروم', 'عيش الغراب'] }],
  ['pickle', { words: ['pickle'] }],
  ['onion', { words: ['onion', 'بصل'] }],
  ['garlic', { words: ['garlic', 'ثوم', 'توم'] }],
  [
    'جبنه مالحه',
    {
      words: [
        'white cheese',
        'roumy',
        'halloumi',
        'feta',
        'istanbuli',
        'جبنه بيضا',
        'جبنه رومي',
        'حلوم',
        'فيتا',
        'حادقه',
      ],
    },
  ],
  ['spicy', { words: ['spicy', 'حار', 'شطه', 'harissa', 'chili'] }],
  ['lamb', { words: ['lamb', 'mutton', 'ضاني', 'خروف'] }],
  ['beef', { words: ['beef', 'لحم بقري', 'كندوز'] }],
  ['okra', { words: ['okra', 'بامية', 'bamya'] }],
  ['shrimp', { words: ['shrimp', 'جمبري'] }],
  ['bread', { words: ['عيش', 'خبز', 'toast', 'توست'] }],
  ['molokhia', { words: ['molokhia', 'ملوخيه'] }],
  ['dairy', { allergen: 'milk', words: ['milk', 'لبن', 'لبن', 'cheese', 'جبنه'] }],
  // Cheese and yogurt may stay, but not what is mostly milk.
  [
    'milk',
    {
      words: [
        ...['milk', 'حليب', 'cappuccino', 'mocha', 'frappe', 'ice cream', 'creme caramel'],
        ...['لاتيه', 'كاسترد', 'رز بلبن', 'مهلبيه', 'سحلب', 'ام علي'],
      ],
    },
  ],
  ['egg', { allergen: 'egg', words: ['egg', 'بيض'] }],
  // Green beans and peas are vegetables on every plate.
  [
    'legumes',
    {
      words: [
        ...['فول', 'عدس', 'حمص', 'لوبيا', 'ترمس', 'طعميه', 'فلافل', 'بصاره', 'فاصوليا بيضا', 'فاصوليا حمرا'],
        ...[
          'fava',
          'broad bean',
          'lentil',
          'chickpea',
          'hummus',
          'falafel',
          'lupin',
          'black-eyed',
          'split pea',
        ],
        ...[
          'white bean',
          'kidney bean',
          'black bean',
          'mung bean',
          'lima bean',
          'baked bean',
          'refried bean',
        ],
        ...['soybean', 'soy mince', 'edamame', 'tofu', 'tempeh'],
      ],
    },
  ],
  // Falafel is made of fava beans, chickpeas or both.
  [FAVISM, { words: ['fava', 'broad bean', 'falafel', 'فول', 'باقلا', 'طعميه', 'فلافل', 'بصاره'] }],
  ...OTHER_ALLERGENS.flatMap(([allergen, names]) =>
    names.map((name): [string, Widened] => [name, { allergen, words: names }]),
  ),
  ['pork', { words: ['pork', 'خنزير', 'bacon', 'ham'] }],
]);

/** The same in Arabic. */
const MEANT_BY: ReadonlyMap<string, string> = new Map([
  ['سمك', 'fish'],
  ['اسماك', 'fish'],
  ['بيض', 'egg'],
  ['البان', 'dairy'],
  ['لبن', 'milk'],
  ['حليب', 'milk'],
  ['عيش', 'bread'],
  ['خبز', 'bread'],
  ...['روبيان', 'ربيان', 'قريدس'].map((name): [string, string] => [name, 'shrimp']),
  ['بقوليات', 'legumes'],
  ['بقول', 'legumes'],
]);

/** Between the foods of "كرنب وقرنبيط" or "liver, okra". A short word, as in "محشي ورق عنب", begins with its own letter. */
const BETWEEN_FOODS = /[,،;؛/\n]|\s(?:and|or|و|أو|او)\s|\sو(?=[ء-ي]{3})/i;

/** Who leaves these out still eats cheese and fish. */
export const ONE_DISH = /^\s*(?:mac(?:aroni)? and cheese|fish and chips)\s*$/i;

/** Foods are called "كوسة", people speak of "الكوسة". */
const ARTICLES = /(?<![ء-ي])ال(?=[ء-ي]{2})/g;
export const withoutArticles = (folded: string): string => folded.replace(ARTICLES, '');

type Dislikes = { readonly words: readonly string[]; readonly allergens: readonly Allergen[] };

/** What may stand before an Arabic word without being part of it. */
const PREFIXES = ['', 'ال', 'و', 'وال', 'ب', 'بال'];
const ARABIC = /[ء-ي]/;

/** Some hundred ingredients make all dishes. */
const foldedIngredients = new Map<string, string>();

export function isDisliked(
  food: FoodRecord,
  { dislikedFoodIds, dislikedKeywords }: Pick<NutritionPreferences, 'dislikedFoodIds' | 'dislikedKeywords'>,
): boolean {
  if (dislikedFoodIds.includes(food.id)) return true;
  if (dislikedKeywords.length === 0) return false;
  const { words, allergens } = knownDislikes(dislikedKeywords);
  if (allergens.some((allergen) => food.allergens[allergen] === 'contains')) return true;
  return words.some((word) => {
    const all = OIL.test(word) ? searchText(food) : textWithoutOils(food);
    const named = LOOK_ALIKES.has(word) ? all.replace(LOOK_ALIKES.get(word) ?? '', ' ') : all;
    // "زبدة الفول السوداني": within a name the article stays.
    const text = word.includes(' ') && ARABIC.test(word) ? withoutArticles(named) : named;
    return text.includes(word) && isWord(word, text);
  });
}

const OF_FAVISM = { dislikedFoodIds: [], dislikedKeywords: [FAVISM] };

/** Whether a food may hold the beans that would make this user ill. */
export const isOutForFavism = (food: FoodRecord, prefs: NutritionPreferences): boolean =>
  prefs.dislikedKeywords.includes(FAVISM) && isDisliked(food, OF_FAVISM);

/** Sweet potatoes are no sweets, green beans no greens, and stir-fried vegetables no fries. */
const NO_PLURAL = /\b(?:sweets|greens|fries|roasts)$|[su]s$/;
const PLURAL_ENDINGS: readonly (readonly [RegExp, singular: string])[] = [
  [/(?<=[a-z]{2})s$/, ''],
  [/(?<=o|ch|sh)es$/, ''],
  [/(?<=[a-z]{2})ies$/, 'y'],
];

/** What an English word may be the plural of: foods are called "tomato and cucumber salad", people speak of "cucumbers". */
const singularsOf = (word: string): readonly string[] =>
  NO_PLURAL.test(word)
    ? []
    : PLURAL_ENDINGS.map(([ending, singular]) => word.replace(ending, singular)).filter(
        (each) => each !== word,
      );

const knownDislikes = onceEach((keywords: readonly string[]): Dislikes => {
  const folded = keywords
    .flatMap((keyword) => (ONE_DISH.test(keyword) ? keyword : keyword.split(BETWEEN_FOODS)))
    .map((keyword) => withoutArticles(normalizeFoodSearch(keyword)));
  // Who types "eggs" means what "egg" stands for.
  const singulars = folded.flatMap((keyword) => (DISLIKE_KEYWORDS.has(keyword) ? [] : singularsOf(keyword)));
  const widened = [...folded, ...singulars].flatMap(
    (keyword) => DISLIKE_KEYWORDS.get(MEANT_BY.get(keyword) ?? keyword) ?? [],
  );
  const words = [
    ...folded,
    // "Pea" is no part of "peach".
    ...singulars.map((singular) => ` ${singular} `),
    ...widened.flatMap((widening) => widening.words),
  ];
  return {
    words: [...new Set(words)].filter((word) => word !== ''),
    allergens: widened.flatMap(({ allergen }) => allergen ?? []),
  };
});

/** "Tea" is no part of "steak", nor "ice" of "rice". */
const SHORT = /^(?!nut$)[a-z]{1,3}$/;

/** "بيض" is no part of "أبيض", nor "مخ" of "مخلل"; a longer English word may stand anywhere. */
function isWord(word: string, text: string): boolean {
  if (!ARABIC.test(word)) return !SHORT.test(word) || text.includes(` ${word}`);
  const end = word.length <= 2 ? ' ' : '';
  return PREFIXES.some((prefix) => text.includes(` ${prefix}${word}${end}`));
}

/** All names of a food and of what is in it, each between spaces. */
const searchText = onceEach((food: FoodRecord): string => {
  const { ar, en, arEG = '' } = food.names;
  const own = foldedNames(food)?.join(' ').replaceAll('|', ' ');
  const ingredients = (food.meta?.ingredients ?? []).map(({ names }) => foldedIngredient(names));
  return ` ${[own ?? normalizeFoodSearch([en, ar, arEG, ...food.aliases].join(' ')), ...ingredients].join(' ')} `;
});

/**
 * White cheese has no eggs in it, mushrooms are called "the raven's bread", peanuts "Sudanese beans", milk may be "full
 * cream", and seeds toasted.
 */
const LOOK_ALIKES: ReadonlyMap<string, RegExp> = new Map([
  ['بيض', /(?<= )(?:ال)?بيضاء?(?= )|(?<= جبنه )بيضه(?= )/g],
  ['عيش', /(?<= )عيش (?:ال)?غراب(?= )/g],
  ['فول', /(?<= )(?:[وبل]{0,2}(?:ال)?فول (?:ال)?(?:سوداني|صويا)|فوليه|و?(?:ال)?زبده (?:ال)?فول)(?= )/g],
  ['لوبيا', /(?<= )لوبيا خضراء?(?= )/g],
  ['ful', /(?<= )full(?= )/g],
  ['milk', /(?<= )whole milk (?:greek )?yogurt(?= )/g],
  ['toast', /(?<= )toasted(?= )/g],
  [' pepper ', /(?<= )(?:black|white|dr|doctor) pepper(?= )/g],
  [' cherry ', /(?<= )cherry tomato(?:es)?(?= )/g],
  [' grape ', /(?<= )grape lea(?:f|ves)(?= )/g],
]);

/** Who leaves out olives or sweetcorn still has their oil, and "زيت حار" isn't spicy. */
const textWithoutOils = onceEach((food: FoodRecord): string => searchText(food).replace(OILS, ' '));
const OIL = /oil|زيت(?![ء-ي])/;
const OILS = /[a-z]+ oil(?= )|زيت (?:ال)?[ء-ي]+/g;

function foldedIngredient({ ar, en }: LocalizedText): string {
  const names = `${en} ${ar}`;
  const folded = foldedIngredients.get(names) ?? normalizeFoodSearch(names);
  foldedIngredients.set(names, folded);
  return folded;
}
