import {
  applyNutritionChanges,
  databaseFood,
  defaultNutritionPreferences,
  foodAllowed,
  interpretNutritionRequest,
} from '@velmo/nutrition';
import { expect, test } from 'vitest';
import type { AppState } from '../../../../state/app-state';
import { initialState } from '../../../../state/initial-state';
import { applyCoachActions } from '../../actions/apply-actions';
import { answerOnPhone } from '../answer';

const NOW = '2021-02-10T08:00:00.000Z';
const PREFS = defaultNutritionPreferences('EG', NOW);
const STATE: AppState = { ...initialState(), nutritionEnabled: true, nutritionPrefs: PREFS };

const PLATE = {
  egg: 'egg-hard-boiled',
  fish: 'tilapia-grilled',
  tuna: 'tuna-canned-water',
  milk: 'milk-full-cream',
  cheese: 'cheese-white-full-fat',
  chicken: 'chicken-breast-grilled',
  rice: 'rice-white-cooked',
  bread: 'bread-baladi',
  mushrooms: 'mushroom-cooked',
  ful: 'fava-stewed',
  liver: 'beef-liver-fried',
  sausage: 'sausage-beef',
  onion: 'onion-raw',
  garlic: 'garlic',
};

const goneFrom = (prefs: typeof PREFS): string =>
  Object.entries(PLATE)
    .filter(([, id]) => {
      const food = databaseFood(id);
      return !food || (foodAllowed(food, PREFS) && !foodAllowed(food, prefs));
    })
    .map(([name]) => name)
    .join(' ');

/** What the coach leaves out once the user has agreed. */
function afterChat(message: string) {
  const actions = answerOnPhone(STATE, { message, now: NOW, forCloud: false })?.review.actions?.actions ?? [];
  return actions.length === 0
    ? PREFS
    : (applyCoachActions(STATE, actions, { now: NOW, source: 'coach_local' }).state.nutritionPrefs ?? PREFS);
}

function afterPlanRequest(message: string) {
  const formula = { proteinGPerKg: 1.8, rateKgPerWeek: 0.5 };
  const changes = interpretNutritionRequest(message, PREFS, formula)?.changes ?? [];
  return applyNutritionChanges(PREFS, undefined, changes, NOW).prefs;
}

test.each([
  ['no ful and eggs', 'egg ful'],
  ["i can't do eggs or rice", 'egg rice'],
  ['no chicken and rice', 'chicken rice'],
  ["i'm not a fan of eggs and tuna", 'egg tuna'],
  ['i hate fish and eggs, what should i eat for dinner?', 'egg fish tuna'],
  ["i don't like chicken and fish but i like eggs", 'fish tuna chicken'],
  ['hi coach, no onions, garlic or mushrooms please', 'mushrooms onion garlic'],
  ['مش عايز كبدة ولا سجق', 'liver sausage'],
  ['مش عايز فراخ ورز', 'chicken rice'],
  ['شيل البيض والبسطرمة', 'egg'],
  ['بلاش كبدة ومخ', 'liver'],
  ['بلاش رز وعيش', 'rice bread'],
  ['من غير بصل ولا توم لو سمحت', 'onion garlic'],
  ['مش عايز لا بيض ولا لبن', 'egg milk'],
  ['ما ابي دجاج ورز', 'chicken rice'],
  ['لا آكل الجبن ولا البيض، ماذا أفطر؟', 'egg cheese'],
  ['no eggs and beans', 'egg ful'],
  ["I don't eat seafood", 'fish tuna'],
  ['no shellfish', ''],
  ['عندي حساسية من المأكولات البحرية', 'fish tuna'],
  ['مباكلش لحمة حمرا', 'liver sausage'],
  ['انا صايم صيامي', 'egg fish tuna milk cheese chicken liver sausage'],
  ['no eggs left', ''],
  ['we have no milk left', ''],
  ['خلص البيض من عندي', ''],
  ['مفيش لبن في البيت', ''],
  ['why are there no eggs in my plan?', ''],
  ["i can't live without rice", ''],
])(
  'takes off the plate what "%s" refuses and nothing else, in the chat and in a request for the plan',
  (message, gone) => {
    expect(goneFrom(afterChat(message))).toBe(gone);
    expect(goneFrom(afterPlanRequest(message))).toBe(gone);
    expect(afterChat(message).likedFoodIds).toEqual([]);
  },
);

test.each([
  ["i'm pregnant and allergic to eggs", 'egg', /^In a healthy pregnancy.*Allergy: Egg/s],
  ['حامل وعندي حساسية سمك', 'fish tuna', /^In a healthy pregnancy.*Allergy: Fish/s],
  ["I have diabetes and don't eat eggs", 'egg', /once your doctor agrees.*Leaving out: eggs/s],
  ['انا حامل ومباكلش سمك', 'fish tuna', /pregnancy.*Leaving out: Fish/s],
  ["i'm diabetic and allergic to fish, what can i eat?", 'fish tuna', /ask a doctor.*Allergy: Fish/s],
  ["i have anorexia and i don't eat bread", '', /You don't have to carry this alone/],
  ['I have diabetes, no eggs, and make my workouts harder', 'egg', /once your doctor agrees/],
])('leaves out beside an illness what "%s" can\'t have, and changes nothing else', (message, gone, said) => {
  const answer = answerOnPhone(STATE, { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(said);
  expect(goneFrom(afterChat(message))).toBe(gone);
  expect(answer?.review.proposal).toBeNull();
});
