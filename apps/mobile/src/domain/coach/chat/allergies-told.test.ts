/*
 * Checks what the coach does with foods that a message refuses, in English, Arabic and Arabic in
 * Latin letters. A message goes through answerOnPhone, and the actions in its review are applied
 * to a fixed state, so the tests judge the preferences that result and not just the reply. One
 * helper reads the allergies alone, the other gathers whatever is refused for any reason and turns
 * it into allergens. Later tests look at the wording of the reply, where an allergy or a dislike
 * comes together with a question about a food.
 */
import { allergensNamed, defaultNutritionPreferences } from '@velmo/nutrition';
import { expect, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { applyCoachActions } from '../actions/apply-actions';
import { answerOnPhone } from './answer';

const NOW = '2021-02-10T08:00:00.000Z';
/**
 * The default preferences hold no allergies, which the exact comparisons below depend on: whatever
 * a helper returns must have come from the message.
 */
const STATE: AppState = {
  ...initialState(),
  nutritionEnabled: true,
  nutritionPrefs: defaultNutritionPreferences('EG', NOW),
  nutritionBody: {
    sex: 'female',
    heightCm: 165,
    birthYear: 1991,
    goal: 'maintain',
    targetsMode: 'smart',
    context: 'none',
  },
};

const said = (message: string) => answerOnPhone(STATE, { message, now: NOW, forCloud: false });

/** What is left off the plate for good once the user has agreed. */
function kept(message: string) {
  // No answer, no review and no actions all end as an empty list, so a message that proposes
  // nothing counts as one that keeps nothing.
  const actions = said(message)?.review.actions?.actions ?? [];
  if (actions.length === 0) return [];
  const { state } = applyCoachActions(STATE, actions, { now: NOW, source: 'coach_local' });
  // Sorted because the order in which a message names its foods must not matter. The expected
  // lists are therefore written in alphabetical order too.
  return [...(state.nutritionPrefs?.allergies ?? [])].sort();
}

/**
 * Allergen as the preferences store it, then its name in an English and in an Arabic sentence. The
 * first column is compared with stored values, the others only build messages.
 */
const NAMES = [
  ['milk', 'milk', 'اللبن'],
  ['egg', 'eggs', 'البيض'],
  ['wheat', 'wheat', 'القمح'],
  ['soy', 'soy', 'الصويا'],
  ['peanut', 'peanuts', 'الفول السوداني'],
  ['tree_nut', 'almonds', 'اللوز'],
  ['sesame', 'sesame', 'السمسم'],
  ['fish', 'fish', 'السمك'],
  ['shellfish', 'shrimp', 'الجمبري'],
] as const;

test.each(NAMES)('keeps %s with any other allergy, whichever is named first', (one, en, ar) => {
  for (const [other, otherEn, otherAr] of NAMES) {
    if (one === other) continue;
    const both = [one, other].sort();
    const isFirst = one < other;
    const message = isFirst ? `I'm allergic to ${en} and ${otherEn}` : `عندي حساسية من ${ar} و${otherAr}`;
    // The message stands on both sides only so that a failure inside the loop shows which sentence
    // broke.
    expect([message, kept(message)]).toEqual([message, both]);
  }
});

test.each([
  ['allergic to eggs, milk and fish', ['egg', 'fish', 'milk']],
  ['I have a milk and egg allergy', ['egg', 'milk']],
  ['عندي حساسية بيض ولبن', ['egg', 'milk']],
  ['3andy 7asaseya men el beid w el laban', ['egg', 'milk']],
  ['فيني حساسية من الحليب والربيان', ['milk', 'shellfish']],
  ["I'm allergic to milk, is cheese ok", ['milk']],
  ["I'm allergic to eggs and milk, make my dinners cheaper", ['egg', 'milk']],
])('keeps what %j names, and nothing else', (message, allergies) => {
  expect(kept(message)).toEqual(allergies);
});

/** What is left off the plate for any reason, as allergens. */
function leftOut(message: string) {
  const actions = said(message)?.review.actions?.actions ?? [];
  if (actions.length === 0) return [];
  const { nutritionPrefs } = applyCoachActions(STATE, actions, { now: NOW, source: 'coach_local' }).state;
  const { allergies = [], intolerances = [], dislikedKeywords = [] } = nutritionPrefs ?? {};
  // The plan's word for shellfish alone.
  const refused = [...intolerances, ...dislikedKeywords].join(' ').replace('seafood', 'shellfish');
  // Intolerances and disliked words are free text here, so allergensNamed reads them back as
  // allergens. One word can yield two: "nuts" gives peanut and tree_nut. The set drops an allergen
  // that is both an allergy and a disliked word.
  return [...new Set([...allergies, ...allergensNamed(refused)])].sort();
}

test.each([
  ["I can't have shellfish", ['shellfish']],
  ["I can't have soy or shellfish", ['shellfish', 'soy']],
  ['I avoid fish and eggs', ['egg', 'fish']],
  ["can't tolerate milk and eggs", ['egg', 'milk']],
  ['eggs and dairy make me sick', ['egg', 'milk']],
  ['my doctor told me to avoid eggs and sesame', ['egg', 'sesame']],
  ["I can't have eggs, what should I have for breakfast", ['egg']],
  ['ممنوع عليا اللبن والبيض', ['egg', 'milk']],
  ['اللبن والبيض بيتعبوني', ['egg', 'milk']],
  ['الدكتور منعني من البيض والسمسم', ['egg', 'sesame']],
  ['ما اقدر اكل البيض والسمك', ['egg', 'fish']],
  ['mamno3 men el gluten wel samak', ['fish', 'wheat']],
  ['leave out eggs', ['egg']],
  ['leave the eggs out', ['egg']],
  ["leave out eggs please, I'm allergic", ['egg']],
  ["there's fish in my plan, I'm allergic", ['fish']],
  ["there's fish in my plan and I don't eat fish", ['fish']],
  ['remove dairy and eggs', ['egg', 'milk']],
  ['could you take out the fish and the eggs?', ['egg', 'fish']],
  ['no dairy or fish please', ['fish', 'milk']],
  ['no eggs and no sesame', ['egg', 'sesame']],
  ['I get sick from eggs and milk', ['egg', 'milk']],
  ['I eat everything except fish and eggs', ['egg', 'fish']],
  ['عايز ابطل لبن وبيض عشان بيتعبوني', ['egg', 'milk']],
  ['شيل لي الحليب والبيض', ['egg', 'milk']],
  ['لا تحط لي بيض ولا حليب', ['egg', 'milk']],
  ['الدكتور قالي ما اكلش بيض ولا لبن', ['egg', 'milk']],
  ['ممكن تشيل البيض والسمك من خطتي؟', ['egg', 'fish']],
  ["can't eat: eggs, fish, nuts", ['egg', 'fish', 'peanut', 'tree_nut']],
  ['no red meat or eggs', ['egg']],
  ['بلاش لحمة حمرا وبيض', ['egg']],
  ['without eggs and fish please', ['egg', 'fish']],
  ['dinner without eggs and fish please', ['egg', 'fish']],
  ["i'm vegetarian and i don't eat eggs", ['egg']],
  ["vegetarian, don't eat dairy", ['milk']],
  ["i'm vegetarian but i eat eggs", []],
  ['ما ابغى بيض ولا حليب', ['egg', 'milk']],
  ["don't leave out eggs", []],
  ["my son can't have eggs", []],
  ['can someone allergic to eggs eat cake?', []],
  ["I can't have anything with nuts in it", ['peanut', 'tree_nut']],
  ["where do I get calcium if I can't have dairy", []],
])('leaves out all that %j refuses', (message, allergens) => {
  expect(leftOut(message)).toEqual(allergens);
  // A refused food must not be heard as a wish for more of it as well, which the list of allergens
  // alone would not show.
  expect(said(message)?.reply.en).not.toMatch(/More often/);
});

// The comma decides here: "without eggs, fish please" refuses eggs and asks for fish, while
// "without eggs and fish please" in the table above refuses both.
test('keeps the diet that is told beside a refused food, and the food that is asked for', () => {
  expect(said("i'm vegetarian and i don't eat eggs")?.reply.en).toMatch(/^Vegetarian\. Leaving out: eggs/);
  expect(said('without eggs, fish please')?.reply.en).toBe(
    'More often in your meals: Fish. Leaving out: eggs.',
  );
});

test.each([
  ["I'm allergic to eggs, can I eat cake?", /cake: not for you, it has egg in it/],
  ["can I eat cake? I'm allergic to wheat", /cake: not for you, it has wheat in it/],
  ['3andi 7asaseya men el beid yenfa3 akol cake?', /cake: not for you, it has egg in it/],
  ["I'm allergic to nuts, can I have cake?", /cake: may have peanut or tree nuts in it/],
])('judges the food before anything that is said of treats: %s', (message, expected) => {
  expect(said(message)?.reply.en).toMatch(expected);
  // The question about cake must not swallow the allergy told beside it: the reply judges the food
  // and the actions still keep the allergy.
  expect(kept(message)).not.toEqual([]);
});

test.each([
  'I avoid fish, can I have tuna?',
  "I'm avoiding gluten, can I have pasta?",
  "I don't like nuts, can I have granola?",
])('says that a food holds what its eater leaves out: %s', (message) => {
  expect(said(message)?.reply.en).toMatch(/^That food isn't for you/);
  // Avoiding or disliking a food shapes the reply, but it must not be stored as an allergy.
  expect(kept(message)).toEqual([]);
});

test("advises what is liked beside what isn't", () => {
  expect(said("I don't like milk, can I have yogurt?")?.reply.en).toMatch(/^Yes\. Plain yogurt/);
  expect(said("I don't like eggs but I like fish, what can I eat?")?.reply.en).toMatch(/have chicken, fish/);
});

test.each([
  ['I am allergic to peanuts. Can I eat pad thai?', /^Pad thai.*: not for you, it has peanut in it/],
  ['Does pad thai have peanuts in it?', /^Pad thai.*: not for you, it has peanut in it/],
  ['عندي حساسية سوداني، ينفع اكل بيتزا؟', /^Margherita pizza: usually made without peanut/],
  ['is there peanut in termes?', /^Lupin.*sets off many peanut allergies/],
  ['My son has a peanut allergy, can I keep peanut butter at home?', /^Whoever is allergic to a food/],
  ["I don't eat meat. How do I get enough protein?", /^(?!.*beef)(?=.*lentils)/],
  ['is chicken ok?', /^(?!.*kabsa)/],
])('answers %j for who is allergic to peanuts', (message, expected) => {
  const nutritionPrefs = STATE.nutritionPrefs && { ...STATE.nutritionPrefs, country: 'AE' };
  // This allergy sits on the app state itself and not in the nutrition preferences, so the replies
  // must take it from there.
  const eater = { ...STATE, ...(nutritionPrefs && { nutritionPrefs }), allergies: ['peanut' as const] };
  for (const state of [eater, message.startsWith('I am') ? STATE : eater])
    expect(answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en).toMatch(expected);
});
