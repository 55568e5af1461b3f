import { applyNutritionChanges, foodAllowed, foodsCalled } from '@velmo/nutrition';
import { anyOf, everywhere } from '../phrases';
import type { Message } from '../reading';
import { knownFoodsIn } from './foods';
import { type Done, question } from './wish';

/** "No meat except chicken", "I hate fish, but tuna is fine". */
const STILL_EATEN = anyOf(
  /(?<!\p{L})(?:except|apart from|other than|الا|(?<!من )غير|(?:ما ?)?عدا|سوي|باستثناء) (?:for )?\p{L}+/u,
  // "But sweets I can't give up."
  /(?<!\p{L})(?:ال)?\p{L}+ (?:ما|مش|لا|مو) (?:ب|ح|ه|عم )?[اني]?(?:ترك|سيب|بطل|ستغني|قدر (?:اسيب|ابطل|استغني))\p{L}*/u,
  /(?<!\p{L})(?:but|بس|لكن) (?:\p{L}+ )?\p{L}+ (?:(?:is|are) )?(?:fine|ok|okay|allowed|عادي|تمام|ماشي|اوكي)(?!\p{L})/u,
);

/** "Everything except mushrooms" leaves those out. */
const ALL_BUT =
  /(?<!\p{L})(?:everything|anything|all|every \p{L}+|كل\p{L}*|جميع|اي) (?:\p{L}+ ){0,3}?(?:except|but|apart from|other than|الا|غير|(?:ما ?)?عدا|سوي|باستثناء)(?!\p{L})/u;
/** "No eggs except boiled ones": no food has that name. */
const OF_SOME_KIND =
  /(?<!\p{L})(?:مش|مو|مب|ما|لا) ?ب?[اي]?(?:كل|اكل|حب|شرب) (?:ال)?\p{L}+ (?:غير|الا) \p{L}+|(?<!\p{L})(?:no|not|don'?t|never) (?:\p{L}+ ){1,3}except \p{L}+/u;

/** Whether a change would take out a food that was named as the one that is still eaten. */
export function takesOutWhatStays({ asks }: Done, { text, context, now }: Message): boolean {
  if (ALL_BUT.test(text)) return false;
  const kept = (text.match(everywhere(STILL_EATEN)) ?? []).flatMap(knownFoodsIn);
  const isLeftOut = asks?.nutrition?.some(({ field }) => field === 'dislike') === true;
  if (kept.length === 0) return isLeftOut && OF_SOME_KIND.test(text);
  const prefs = asks?.nutrition ? context.actionState?.().nutrition?.prefs : undefined;
  if (!prefs || !asks?.nutrition) return false;
  const after = applyNutritionChanges(prefs, undefined, asks.nutrition, now).prefs;
  const foods = foodsCalled(kept, prefs).filter((food) => foodAllowed(food, prefs));
  return foods.length > 0 && !foods.some((food) => foodAllowed(food, after));
}

export const WHICH_FOODS = question(
  'أقدر أشيل كل الأكلات من النوع ده، أو أكلات معيّنة منه بس. أشيل إيه؟ مثلاً «من غير سردين».',
  'I can leave out all foods of that kind, or just some of them. Which ones should go? For example, “no sardines”.',
);
