import { FOODS } from './actions/food-words';
import { foldMessage } from './fold-message';
import { anyOf, stemOf, without, wordOf } from './phrases';
import { TOMORROW } from './session-day';

/** "عشان" (because) isn't dinner, and "مشاكل" (problems) are no food. */
const NUTRITION_WORDS = anyOf(
  FOODS,
  /meal|diet|calorie|kcal|protein|grocer|recipe|snack|breakfast|lunch|dinner|food|budget/,
  wordOf(
    'fruit',
    'sweet',
    'dessert',
    'veggies',
    'salad',
    'pizza',
    'pasta',
    /macros?/,
    /carbs?/,
    /eat(?:ing)?/,
  ),
  /(?<!ش|[بت]ي)اكل|[انت](?:تغدي|تعشي|فطر) ايه/,
  /دايت|رجيم|سعرات|سعر حراري|بروتين|كارب|نشويات|فطار|فطور|سناك|نظام غذايي|مشتريات/,
  // Sugar, salt and what one has in the morning are matters of the meals too.
  wordOf(
    /less (?:sugar|salt|oil|fat)/,
    'sugar',
    'salt',
    'greasy',
    'oily',
    'appetite',
    'دسم',
    'دسما',
    'دسمه',
    'شهيه',
    'hungry',
    'spicy',
    'سكر',
    'سكريات',
    'ملح',
    'فاكهه',
    'فواكه',
    'خضروات',
    'سلطه',
    'بيتزا',
    'مكرونه',
    'كشري',
    'حلويات',
    'دهون',
  ),
  wordOf(/[بتا]?فطر/, /ب[ات]?تغدي/, /ب[ات]?تعشي/, /[اب]?طبخ/, /بتطبخ/),
  stemOf('وجبه', 'وجبات', 'وجبت'),
  wordOf('غدا', 'غداء', 'غدايا', 'عشا', 'عشاء', 'عشايا'),
);

/** Whether a message that the coach has no other answer to asks about food. */
export const isNutritionRequest = (text: string): boolean =>
  NUTRITION_WORDS.test(without(foldMessage(text), TOMORROW));
