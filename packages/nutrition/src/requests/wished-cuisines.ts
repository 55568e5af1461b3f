/*
 * Finds the cuisines that a request wishes for and turns them into preferences, with a line to
 * show in Arabic and English. The request must speak of food, and a cuisine word counts only if
 * the text before it neither ties it to a single food or person nor rejects it. Otherwise the rule
 * returns undefined.
 */
import { CUISINE_NAMES } from '../foods/food-names';
import type { Rule } from './nutrition-request';

/**
 * One word brings its whole row: "lebanese" wishes for levantine and palestinian.
 */
const CUISINES: readonly (readonly [ids: readonly string[], words: string])[] = [
  [['egyptian'], 'egyptian|مصري'],
  [['levantine', 'palestinian'], 'levant|syrian|lebanese|شامي|سوري|لبناني|فلسطيني'],
  [['gulf', 'saudi', 'emirati'], 'gulf|saudi|khaleeji|خليجي|سعودي|اماراتي|كويتي|بحريني|قطري'],
  [['moroccan', 'algerian', 'tunisian'], 'moroccan|maghreb|مغربي|تونسي|جزايري'],
  [['turkish'], 'turkish|تركي(?!ز|ب)'],
  [['indian', 'pakistani'], 'indian|pakistani|هندي|باكستاني'],
  // "صينية" is a tray, unless it says whose dishes they are.
  [
    ['chinese', 'japanese', 'korean'],
    'asian|chinese|japanese|korean|اسيوي|(?<=(?:اكلات|اطباق|اكل) )صيني|صيني(?!ه)|ياباني|كوري',
  ],
  [
    ['greek', 'italian', 'levantine'],
    'mediterranean|greek(?! yog)|(?<!(?:زبادي|لبن|سلطه) (?:ال)?)يوناني|(?:ال)?بحر (?:ال)?(?:ابيض )?(?:ال)?متوسط|متوسطي',
  ],
  [['italian', 'french', 'greek'], 'european|italian|ايطالي|اوروبي'],
  [['american', 'mexican'], 'american|mexican|امريكي|مكسيكي'],
  [['fitness'], 'gym food|clean eating|اكل جيم|اكل صحي'],
];
const FOOD = /اكل|غذا|food|cuisine|مطبخ|اطباق|dishes|وجبات|meals|diet|حميه/;

/** Foods and people that a country gives its name to: bread, dates, nuts, coffee, cheese, rice. */
const NOT_OF_DISHES =
  /(?<![^ ])(?:و?(?:ال)?(?:عيش|رغيف|خبز|تمر|جوز|قهوه|بن|جبنه|لحمه|رز|ارز|شاي|انا)|i m|i am|coffee|rice|bread|yogurt|nuts) (?:a |an )?(?:ال)?$/;
/**
 * Tested on the text before a cuisine word, hence the `$`. Up to two words may stand between, as
 * in "hate spicy indian".
 */
const UNWANTED =
  /(?:(?<![^ ])مش|مش ب?حب|مبحبش|مش عايز|مش باكل|مباكلش|بلاش|من غير|بدون|بكره|اكره|زهقت من|hate|don ?t (?:like|want|eat)|no|not|without|except|tired of|bored of)(?: \S+){0,2} ?(?:ال)?$/;

export const cuisines: Rule = ({ text, typed }) => {
  if (!FOOD.test(text) && !FOOD.test(typed.toLowerCase())) return undefined;
  // One accepted occurrence is enough. In "قهوه تركي" the text before ends in coffee, so that one
  // doesn't count.
  const isWished = (words: string) =>
    [...text.matchAll(new RegExp(words, 'g'))].some(({ index }) => {
      const before = text.slice(0, index);
      return !NOT_OF_DISHES.test(before) && !UNWANTED.test(before);
    });
  const wished = CUISINES.filter(([, words]) => isWished(words)).flatMap(([ids]) => ids);
  if (wished.length === 0) return undefined;
  // An id without a name is shown as it is.
  const names = wished.map((id) => CUISINE_NAMES[id] ?? { ar: id, en: id });
  const [ar, en] = [names.map((name) => name.ar).join('، '), names.map((name) => name.en).join(', ')];
  return {
    preferences: { cuisines: wished },
    lines: [{ ar: `مطبخ: ${ar}`, en: `Cuisine: ${en}` }],
  };
};
