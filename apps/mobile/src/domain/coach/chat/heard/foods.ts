import { interpretNutritionRequest, parsePantryTextLocal } from '@velmo/nutrition';
import { FOODS } from '../actions/food-words';
import { everywhere } from '../phrases';

/** They stand in the names of foods, and name none. */
const NO_FOOD: ReadonlySet<string> = new Set(
  (
    'the and with food foods meal meals plan plate table dinner lunch breakfast snack please like dont cant eat keep away' +
    ' take more less never ever again from that this them it out off stop give want hate stand remove makes make' +
    ' اكل الاكل وجبه وجبات الوجبات اكله فطار غدا عشا تاني ابدا شيل شيله شيلها حاجه بحب احب ريحته طعم طعمه كل من في مش'
  ).split(' '),
);
const SHORTEST = 3;

/** The foods that a text names which is known to speak of food. */
export function foodsIn(text: string): readonly string[] {
  const usual = text.match(everywhere(FOODS));
  if (usual) return usual.map(plainly);
  const words = (text.match(/\p{L}+/gu) ?? [])
    .map(plainly)
    .filter((word) => word.length >= SHORTEST && !NO_FOOD.has(word));
  const inKitchens = words.filter((word) => parsePantryTextLocal(word).intent.ingredients.length > 0);
  return inKitchens.length > 0 ? inKitchens : words.filter(isInSomeName).slice(-1);
}

const plainly = (word: string): string => word.replace(/^(?:[وفب]?ال|لل)(?=..)/, '').trim();

const NOBODY = {
  budget: { tier: 3, currency: 'EGP' },
  kitchen: 'full',
  snacks: 0,
  allergies: [],
  intolerances: [],
} as const;

const isInSomeName = (word: string): boolean =>
  interpretNutritionRequest(
    `no ${word}`,
    { ...NOBODY, allergies: [], intolerances: [] },
    FORMULA,
  )?.changes.some(({ field }) => field === 'dislike') ?? false;
const FORMULA = { proteinGPerKg: 1.8, rateKgPerWeek: 0.4 };
