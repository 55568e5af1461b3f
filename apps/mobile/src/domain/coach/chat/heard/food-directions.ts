/*
 * Sorts the foods of a text into wanted and unwanted by walking from one direction word to the
 * next and giving each stretch between them to the word before it.
 */
import { knownFoodsIn } from './foods';

export type FoodDirections = { readonly wanted: readonly string[]; readonly unwanted: readonly string[] };

/**
 * Longer phrases have to swallow their last word: "no more" stands before "no", and "stop" takes
 * its "with" along, because "more" and "with" alone are in `IN` and would turn the food into a
 * wanted one.
 */
const OUT =
  "instead of|rather than|swap|replace|remove|take out|drop|without|no more|stop(?: with)?|no|not|bin|ditch|don'?t like|hate|less|fewer|cut|قلل\\p{L}*|خفف\\p{L}*|اقل|بدل|بدال|مكان|شيل\\p{L}*|شل|احذف\\p{L}*|الغ\\p{L}*|بلاش|من غير|بدون|لا تحط\\p{L}*|مش عا[يو]ز\\p{L}*|ما ابي|مو|كفايه";
const IN =
  'for|with|add|put|give me|have|want|i like|more|bring back|حط\\p{L}*|ضيف\\p{L}*|زيد\\p{L}*|زود\\p{L}*|هات\\p{L}*|عا[يو]زه?|ابي|ابغي|بدي|اريد|عطني|رجع\\p{L}*';
const DIRECTION = new RegExp(`(?<!\\p{L})و?(?:(${OUT})|(${IN}))(?!\\p{L})`, 'gu');

/** "Stop with the quinoa and give me potatoes": each food goes the way of the words before it. */
export function foodDirections(text: string, usual: keyof FoodDirections): FoodDirections {
  const found = { wanted: [] as string[], unwanted: [] as string[] };
  let way = usual;
  let from = 0;
  for (const match of text.matchAll(DIRECTION)) {
    found[way].push(...knownFoodsIn(text.slice(from, match.index)));
    way = match[1] === undefined ? 'wanted' : 'unwanted';
    from = match.index + match[0].length;
  }
  found[way].push(...knownFoodsIn(text.slice(from)));
  return found;
}
