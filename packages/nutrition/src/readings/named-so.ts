import type { FoodRecord } from '../foods/food';
import { isSlip } from '../search/edit-distance';
import { normalizeFoodSearch } from '../search/normalize-food-search';
import { isSpelledAlike, spelledOut } from '../search/query-words';
import { synonymsOf } from '../search/synonyms';

/** What may be said of many foods, and is none. */
const NO_FOOD = new Set(
  `علي كان كانت اي كل حلو حلوه طعم جديد جديده تاني تانيه شويه بارد بارده سخن سخنه ساقع بيتي خفيف تقيل طازه سريع
  حاجه مشوي مشويه مقلي مقليه مسلوق مسلوقه محمر محمره فرن بلدي في بيت البيت باب ملك الملك شيشه
  at hot cold big small nice home homemade oven street special cheap fresh warm grilled fried boiled roasted baked diet
  fasting full the my weight table tablet breakfast lunch dinner cheap tasty work friend chair soap train bed sleep ran`.split(
    /\s+/,
  ),
);

/**
 * Whether a word of a phrase names the food, misspelt at most. The search also completes what somebody is about to type:
 * a description is complete, and "car" in it is no carrot.
 */
export function isNamedSo(phrase: string, { names, aliases }: FoodRecord): boolean {
  const known = new Set(
    [names.ar, names.arEG ?? '', names.en, ...aliases].flatMap((name) =>
      normalizeFoodSearch(name).split(' ').map(plainWord),
    ),
  );
  return phrase.split(' ').some((said) => {
    if (NO_FOOD.has(said)) return false;
    const word = plainWord(said);
    return (
      synonymsOf(word).some((other) => known.has(plainWord(other))) ||
      [...known].some((other) => isSlip(word, other) || isSpelledAlike(word, other))
    );
  });
}

export const isNoFood = (phrase: string): boolean => phrase.split(' ').every((word) => NO_FOOD.has(word));

const plainWord = (word: string): string => spelledOut(word).replace(/^(?:بال|لل|ال)(?=...)/, '');
