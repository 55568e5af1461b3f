import { databaseFoods, foodsRead } from '../foods/food-database';
import { normalizeKeepingDecimals } from '../search/normalize-keeping-decimals';
import { wordIndex } from '../search/word-index';
import { isAllergenOfTwo } from './allergen-words';
import { removalLine } from './avoided-foods';
import { wordForms } from './food-phrases';
import type { Rule } from './nutrition-request';
import { NO_FOODS, REFUSAL, withoutTomorrow } from './refusal-words';

/** What may be refused in one request. */
const MAX_DISLIKES = 5;

const DISLIKE = new RegExp(
  `(?<![a-zء-ي])[وف]?(?:${REFUSAL}) (?:اكل |eat )?(\\S+)(?! (?:alerg|allerg|intoler))(?= (\\S+)|$)`,
  'g',
);

/** What other rules read. */
const NOT_DISLIKED: ReadonlySet<string> = new Set(
  `طبخ اطبخ سناك سناكس واي مكملات لحوم لحمه cooking cook snack snacks whey supplement supplements meat حساسيه خطه
  gluten lactose جلوتين غلوتين لاكتوز protein بروتين carb carbs كارب نشويات
  restaurant restaurants delivery takeaway مطاعم دليفري رمضان صيام`.split(/\s+/),
);

/** Groups under the names by which plans know all that belongs to them. */
const GROUPS: ReadonlyMap<string, string> = new Map([
  ['البان', 'dairy'],
  ['الالبان', 'dairy'],
  ['dairy', 'dairy'],
  ['seafood', 'seafood'],
  ['offal', 'offal'],
]);

export const dislikes: Rule = ({ typed }) => {
  const text = normalizeKeepingDecimals(withoutTomorrow(typed));
  const named = [...text.matchAll(DISLIKE)].flatMap(([, word = '', next = '']) => {
    const group = GROUPS.get(word);
    if (group) return group;
    const food = word.replace(/^و?ال(?=..)/, '');
    return isAllergenOfTwo([food, next], 0) ? `${food} ${next.replace(/^ال/, '')}` : foodWord(food);
  });
  const disliked = [...new Set(named)].slice(0, MAX_DISLIKES);
  return disliked.length > 0 ? { disliked, lines: [removalLine(disliked)] } : undefined;
};

/** The word, if foods are called by it; "مقليات" are what is called "مقلي". Nobody dislikes a food in "مش باكل كتير". */
function foodWord(word: string): string[] {
  if (word.length < 2 || NO_FOODS.has(word) || NOT_DISLIKED.has(word)) return [];
  return [word, word.replace(/(?<=...)ات$/, '')].filter(isInFoodNames).slice(0, 1);
}

function isInFoodNames(word: string): boolean {
  databaseFoods();
  const [curated] = foodsRead();
  const text = curated ? wordIndex(curated.words).text : '';
  return wordForms(word).some((form) => text.includes(` ${form} `) || text.includes(` ال${form} `));
}
