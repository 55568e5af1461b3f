import type { LocalizedText, NutritionChange, NutritionGoal } from '@velmo/contracts';
import { interpretNutritionRequest } from '@velmo/nutrition';
import {
  forFullness,
  forGoal,
  forHunger,
  formulaOf,
  otherFoodRequest,
  SET_UP_FIRST,
} from '../../actions/food-requests';
import { AT_HAND } from '../../actions/food-words';
import type { Reading, RequestContext } from '../../actions/reading';
import { foundAt, placeWith } from '../../readers/app-places';
import type { Message } from '../../reading';
import { type Done, question, wish } from '../wish';
import { excluded } from './exercises';

type Nutrition = NonNullable<NonNullable<RequestContext['state']>['nutrition']>;
type Eater = Nutrition & { readonly prefs: NonNullable<Nutrition['prefs']> };

/** Food can change only for who has set it up. */
export function fed(message: Message, change: (nutrition: Eater) => Reading | undefined): Done | undefined {
  const nutrition = message.context.actionState?.().nutrition;
  if (!nutrition?.prefs) return { asks: { reply: SET_UP_FIRST } };
  const asks = change(nutrition as Eater);
  return asks && { asks };
}

const preferring = (
  value: Extract<NutritionChange, { field: 'preferences' }>['value'],
  line: LocalizedText,
): Reading => ({ nutrition: [{ field: 'preferences', value }], lines: [line] });

/** What the reader of food wishes makes of a food by its name. */
function ofFoods(words: string, { prefs, ...nutrition }: Eater): Reading | undefined {
  const understood = interpretNutritionRequest(words, prefs, formulaOf(nutrition));
  if (!understood) return undefined;
  const { changes, ar, en } = understood;
  return { nutrition: changes, lines: ar.map((line, place) => ({ ar: line, en: en[place] ?? line })) };
}

const GOALS: Readonly<Record<string, NutritionGoal>> = { lose: 'lose', gain: 'gain', maintain: 'maintain' };

const GOAL_WORDS: readonly (readonly [NutritionGoal, string])[] = [
  ['lose', 'cut(?:ting)?|losing(?: weight| fat)?|(?:weight|fat) loss|تنشيف|تخسيس|نزول(?: وزن)?'],
  ['gain', 'bulk(?:ing)?|gaining(?: weight)?|تضخيم|زياده(?: وزن)?'],
  ['maintain', 'maintain(?:ing|enance)?|تثبيت|ثبات|محافظه'],
];
const ANY_GOAL = GOAL_WORDS.map(([, words]) => words).join('|');
const GIVEN_UP_GOAL = new RegExp(
  `(?<!\\p{L})(?:from|inste?a?d of|rather than|من|بدل(?: من)?|بدال) ?(?:a |the |ال)?(?:${ANY_GOAL})(?!\\p{L})`,
  'u',
);
/** Of "from cutting to bulking" the second. */
function changedGoal(text: string): NutritionGoal | 'unclear' | undefined {
  if (!GIVEN_UP_GOAL.test(text)) return undefined;
  const wanted = text.replace(GIVEN_UP_GOAL, ' ');
  const [named, ...others] = GOAL_WORDS.filter(([, words]) =>
    new RegExp(`(?<!\\p{L})(?:ال|لل|ل)?(?:${words})(?!\\p{L})`, 'u').test(wanted),
  );
  return named && others.length === 0 ? named[0] : 'unclear';
}
const WHICH_GOAL = question('عايز وزنك ينزل ولا يزيد ولا يثبت؟', 'Do you want to lose, gain or keep weight?');

const QUICK: LocalizedText = { ar: 'وجبات سريعة (٢٠ دقيقة)', en: 'Quick meals (20 min)' };
const CHEAPER: LocalizedText = {
  ar: 'خطة أرخص بأكل متاح أكتر',
  en: 'A cheaper plan with more affordable foods',
};
const MEATLESS: LocalizedText = { ar: 'نباتي', en: 'Vegetarian' };
const NO_MILK: LocalizedText = {
  ar: 'حساسية لاكتوز: من غير لبن سايب',
  en: 'Lactose intolerance: no plain milk',
};
const WAYS_TO_EAT = [
  ['cheapfood', 'أكل أرخص', 'cheaper food'],
  ['quickfood', 'أكل أسرع', 'quick meals'],
  ['vegetarian', 'أكل نباتي', 'food without meat'],
  ['nodairy', 'أكل من غير لبن', 'food without milk'],
  ['morefoodvariety', 'تنويع في الأكل', 'more variety in your meals'],
  ['diet', 'نظام أكلك', 'your way of eating'],
] as const;

/** What each of them must have changed, so that no other word of the message was taken for it. */
const FIELDS: Readonly<Record<string, string>> = {
  cheapfood: 'budget',
  vegetarian: 'diet',
  nodairy: 'intolerances',
  quickfood: 'maxPrepMinutes',
};

function wayToFood(): Done | undefined {
  const place = placeWith('foodPlan');
  return place && foundAt(place);
}

const AGAIN = /(?<!\p{L})(?:again|normal|any ?more|no longer|تاني|زي الاول|عادي|رجع\p{L}*|ما عاد)(?!\p{L})/u;

/** The change of the meal plan that a way to eat asks for. */
function eating(id: (typeof WAYS_TO_EAT)[number][0], text: string, nutrition: Eater): Reading | undefined {
  const read = otherFoodRequest(text, nutrition);
  const field = FIELDS[id];
  const saysSo = read?.nutrition?.some(
    (each) =>
      field === undefined ||
      (each.field === 'preferences' && (field in each.value || 'allergies' in each.value)),
  );
  if (saysSo) return read;
  const { budget, intolerances } = nutrition.prefs;
  switch (id) {
    case 'cheapfood':
      return preferring({ budget: { ...budget, tier: Math.max(1, budget.tier - 1) } }, CHEAPER);
    case 'quickfood':
      return preferring({ maxPrepMinutes: 20 }, QUICK);
    case 'vegetarian':
      return preferring({ diet: 'vegetarian' }, MEATLESS);
    case 'nodairy':
      return preferring({ intolerances: [...new Set([...intolerances, 'lactose' as const])] }, NO_MILK);
    default:
      return read;
  }
}

export const FOOD = [
  wish({
    ids: Object.keys(GOALS),
    name: { ar: 'وزنك: ينزل ولا يزيد ولا يثبت', en: 'to lose, gain or keep weight' },
    uses: ['amount', 'weeks', 'change', 'muscles'],
    does(_, message, id) {
      const goal = changedGoal(message.text) ?? GOALS[id] ?? 'maintain';
      return goal === 'unclear' ? WHICH_GOAL : fed(message, (nutrition) => forGoal(goal, nutrition));
    },
  }),
  wish({
    ids: ['avoidfood'],
    name: { ar: 'أكلة مش بتحبها', en: 'a food you dislike' },
    uses: ['foods', 'exercises', 'weeks', 'when'],
    needs: 'foods',
    does({ foods, exercises, weeks, when }, message) {
      // "Take it out, I can't stand it" is said of an exercise as well.
      if (foods.length === 0) return excluded(exercises, weeks, when, message);
      if (when === 'today') return undefined;
      return fed(message, (nutrition) => {
        const read = otherFoodRequest(message.text, nutrition);
        const isOfHealth = read?.nutrition?.some(
          (change) =>
            change.field === 'preferences' &&
            ('allergies' in change.value || 'intolerances' in change.value || 'diet' in change.value),
        );
        return isOfHealth ? read : ofFoods(foods.map((food) => `no ${food}`).join(', '), nutrition);
      });
    },
  }),
  wish({
    ids: ['place:allergies'],
    name: { ar: 'حساسية من أكلة', en: 'a food allergy' },
    uses: ['foods', 'when'],
    does({ foods }, message) {
      const place = placeWith('allergies');
      const named = foods.map((food) => `allergic to ${food}`).join(', ');
      return (
        fed(message, (nutrition) => otherFoodRequest(message.text, nutrition) ?? ofFoods(named, nutrition)) ??
        (place && foundAt(place))
      );
    },
  }),
  ...WAYS_TO_EAT.map(([id, ar, en]) =>
    wish({
      ids: [id],
      name: { ar, en },
      uses: ['foods', 'amount', 'change', 'days', 'minutes'],
      does({ foods }, message) {
        const { text } = message;
        // "I only have chicken and rice" asks what to cook.
        if (foods.length > 1 && AT_HAND.test(text)) return undefined;
        // "I have time to cook again" ends a wish of before.
        if (AGAIN.test(text)) return wayToFood();
        return fed(message, (nutrition) => eating(id, text, nutrition)) ?? wayToFood();
      },
    }),
  ),
  wish({
    ids: ['hungry', 'toofull'],
    name: { ar: 'كمية الأكل', en: 'how much you eat' },
    uses: ['change', 'when'],
    isTold: true,
    does: (_, message, id) =>
      fed(
        message,
        (nutrition) =>
          otherFoodRequest(message.text, nutrition) ?? (id === 'hungry' ? forHunger : forFullness)(nutrition),
      ),
  }),
];
