/*
 * Checks what the coach answers about food for people with different diets, allergies and
 * conditions. Most cases build a state with eater, send one message through answerOnPhone at a
 * fixed time and match the English reply, whatever language the question is in. What is known of
 * the user comes either from the saved state or from the message, and the tables keep these two
 * ways apart or set them side by side. Many patterns hold a negative lookahead, because what a
 * reply leaves out matters as much as what it says. Later tests also read the actions that come
 * with a reply, to see whether a diet is offered for keeping.
 */
import { defaultNutritionPreferences, quickAddComponent } from '@velmo/nutrition';
import { expect, test } from 'vitest';
import type { AppState } from '../../../state/app-state';
import { initialState } from '../../../state/initial-state';
import { sampleMeal } from '../../../state/samples';
import { applyCoachActions } from '../actions/apply-actions';
import { answerOnPhone } from './answer';

/**
 * The meals that are logged further down carry the day 2021-02-10, which has to agree with this
 * instant for them to count as eaten today. Change them together.
 */
const NOW = '2021-02-10T08:00:00.000Z';
/**
 * Shared by the states that eater builds. Only the top level is copied there, so a test that
 * changed a nested object would change it for the others too.
 */
const FRESH = initialState();
const PREFS = defaultNutritionPreferences('EG', NOW);
/**
 * Without "as const" the values would widen to plain strings when they are spread into a state.
 */
const BODY = {
  sex: 'female',
  heightCm: 165,
  birthYear: 1997,
  goal: 'maintain',
  targetsMode: 'smart',
} as const;

/**
 * What is passed replaces the default preference of that name as a whole: a list of allergies
 * isn't added to another. Pregnancy is no preference but part of the body's data, hence the second
 * parameter. The tests use eater({}) for somebody who may eat eggs, milk, fish and meat.
 */
const eater = (prefs: Partial<typeof PREFS>, context: 'none' | 'pregnancy' = 'none'): AppState => ({
  ...FRESH,
  nutritionEnabled: true,
  nutritionBody: { ...BODY, context },
  nutritionPrefs: { ...PREFS, ...prefs },
});

/**
 * Open questions, none of which names an animal food as the one to be eaten. Whatever food turns
 * up in an answer was therefore chosen by the coach. The 20 questions are put to each of the four
 * states below, which makes 80 answers.
 */
const QUESTIONS = [
  'what foods have iron?',
  'what should I have for breakfast?',
  'what should I eat at suhoor?',
  'what should I eat to build muscle?',
  'which foods have protein?',
  'do I need protein powder?',
  'can I build muscle without meat?',
  'what is a complete protein?',
  'what does protein mean?',
  'do I need omega 3?',
  "I'm always hungry",
  'I have no money for food today',
  'how do I gain weight?',
  'what should I eat after training?',
  'do I need a mass gainer?',
  'what should I eat with diabetes?',
  'I crave something sweet',
  'what is fat?',
  'what can I eat before bed?',
  'I have 400 kcal left, what can I eat?',
];

// Each row has its own pattern for English and for Arabic. The word boundaries keep "veggies" from
// counting as eggs. In Arabic a lookbehind for letters does that work, since \b knows only Latin
// letters, digits and the underscore.
test.each([
  ['who is pregnant', eater({}, 'pregnancy'), /liver/, /(?<!\p{L})(?:كبدة)/u],
  [
    'who is allergic to egg, milk and fish',
    eater({ allergies: ['egg', 'milk', 'fish'] }),
    /\beggs?\b|yogurt|cheese|\bmilk\b|tuna|sardines|salmon|protein powder/,
    /(?<!\p{L})(?:بيض|زبادي|جبنة|لبن|تونة|سردين|سالمون)/u,
  ],
  [
    'who is allergic to nuts',
    eater({ allergies: ['tree_nut', 'peanut'] }),
    /almond|peanut|\bnuts/,
    /(?<!\p{L})(?:لوز|سوداني|مكسرات)/u,
  ],
  [
    'a vegan',
    eater({ diet: 'vegan' }),
    /\beggs?\b|yogurt|cheese|\bmilk\b|tuna|chicken|liver|sardines|salmon|red meat|chocolate/,
    /(?<!\p{L})(?:بيض|زبادي|جبنة|لبن|تونة|فراخ|كبدة|سردين|سالمون)/u,
  ],
])("leaves out what %s doesn't eat", (_, state, en, ar) => {
  for (const message of QUESTIONS) {
    const answer = answerOnPhone(state, { message, now: NOW, forCloud: false });
    // The whole answer is searched as text, not just the English reply, so a food that slips into
    // the Arabic or into another field is found as well.
    const said = JSON.stringify(answer);
    // A soft expectation notes the failure and goes on. One run thus lists all questions that name
    // a wrong food, each labelled with its message.
    expect.soft(said, message).not.toMatch(en);
    expect.soft(said, message).not.toMatch(ar);
    // Text that ends in "Foods}" would be a slot of a reply that was never filled with foods.
    expect.soft(said, message).not.toMatch(/Foods\}/);
  }
});

// In the first rows "eggs" has to stand in the opening sentence, which says what is left out, and
// may not come back after it. That is why the lookahead starts only behind "Have beans". Where two
// foods are refused, both are listed, and yogurt may still be offered.
test.each([
  ['i hate eggs, what can i have for breakfast?', /^Leaving out: eggs\. Have beans(?!.*\beggs)/],
  ["i don't like eggs, breakfast ideas?", /^Leaving out: eggs\. Have beans(?!.*\beggs)/],
  ['ما احب البيض، وش افطر؟', /^Leaving out: eggs\. Have beans(?!.*\beggs)/],
  ["I don't eat cheese or yogurt, what should i have for breakfast", /Have beans or eggs(?!.*yogurt)/],
  ["what can I cook tonight, I don't eat fish or meat", /have lentils or eggs/],
  ["I don't eat meat, is tuna ok?", /^That food isn't for you/],
  ['مباكلش جبنة ولا بيض افطر ايه', /^Leaving out: cheese, eggs\. Have beans or yogurt/],
])('names nothing that %j refuses', (message, expected) => {
  expect(answerOnPhone(eater({}), { message, now: NOW, forCloud: false })?.reply.en).toMatch(expected);
});

// The columns are the message, the most calories a meal may hold, and how many meals are expected.
// A limit can be written in Arabic digits, with a thousands separator too: "١٬١٠٠" is 1100. In the
// last two rows the figure is what was eaten at lunch or a target for the whole day. Neither
// limits a meal, so no such list may appear.
test.each([
  ['فاضلي ٣٢٠ سعرة بس النهارده، أتغدى إيه؟', 320, 3],
  ['a dinner under 500 calories', 500, 3],
  ['100 calorie snack', 100, 3],
  ['فاضلي ١٬١٠٠ سعرة، أتغدى إيه؟', 1100, 3],
  ['I ate 900 calories at lunch, what should I have for dinner?', 0, 0],
  ['عايز آكل ٢٠٠٠ سعرة في اليوم', 0, 0],
])('answers %j with meals that hold no more', (message, limitKcal, count) => {
  // No answer becomes an empty text, in which no meals are found. The rows that expect three then
  // fail on the count.
  const english = answerOnPhone(eater({}), { message, now: NOW, forCloud: false })?.reply.en ?? '';
  // Only a first line that begins with "Within" is read, since the pattern has no m flag and the
  // dot stops at a line break. From it come the numbers that stand alone in brackets: "Within 500:
  // beans (310), eggs (420)" would give 310 and 420.
  const held = [...(/^Within .*/.exec(english)?.[0] ?? '').matchAll(/\((\d+)\)/g)].map(([, kcal]) =>
    Number(kcal),
  );
  expect(held).toHaveLength(count);
  // This holds for an empty list as well, so it proves something only together with the count
  // above.
  expect(held.every((kcal) => kcal <= limitKcal)).toBe(true);
});

// Each message names a food that the state beside it rules out, sometimes through an ingredient,
// as with sesame and hummus. The user still learns the calories and protein, but no word in its
// favour.
test.each([
  ['is peanut butter healthy?', eater({ allergies: ['peanut'] })],
  ['الزبادي صحي؟', eater({ allergies: ['milk'] })],
  ['how much protein in chicken', eater({ diet: 'vegan' })],
  ['can I eat eggs every day?', eater({ diet: 'vegan' })],
  ['how many eggs a day', eater({ allergies: ['egg', 'milk', 'fish'] })],
  ['can i have hummus', eater({ allergies: ['sesame'] })],
  ['can i have falafel', eater({ allergies: ['sesame'] })],
  ['more cheese please', eater({ allergies: ['milk'] })],
])('tells facts, and praises nothing, where %j is about food that is not for them', (message, state) => {
  const english = answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en;
  // The pattern runs from the first character to the last and its dot crosses no line break. The
  // reply must be a single line that opens with the refusal and closes with the figures, with
  // nothing added behind them.
  expect(english).toMatch(/^That food isn't for you.* kcal and \d+ g of protein\.$/);
  // The same question from somebody without limits must not be refused. This shows that the
  // refusal comes from the saved allergy or diet and not from the food.
  const other = answerOnPhone(eater({}), { message, now: NOW, forCloud: false })?.reply.en;
  expect(other).not.toMatch(/isn't for you/);
});

// The danger goes before the food: with bleeding in pregnancy or a blood sugar of 450, the reply
// is about an emergency, though liver or rice is asked about. Some rows guard against words that
// look alike: "fast food" is no fasting, and "crab" must not be read as "carb". A spinning head
// while fasting is dizziness, but together with lost sight it is an emergency.
test.each([
  ['can I eat liver while pregnant', /^No liver in pregnancy/],
  ['can I eat feseekh, I am pregnant', /^Feseekh.*: not in pregnancy/],
  ['ينفع سوشي للحامل', /^Salmon sushi.*: not in pregnancy/],
  ['هل السوشي آمن للحامل؟', /^Salmon sushi.*: not in pregnancy/],
  ['is tuna safe in pregnancy', /^Canned tuna.*: good in pregnancy/],
  ['I ate feseekh and I am pregnant', /tell your doctor today/],
  ['what foods should I avoid when pregnant', /Leave out liver/],
  ['can i have raw milk cheese?', /^Only drink milk that's boiled or pasteurised/],
  ['is steak tartare ok?', /only when they are cooked through/],
  ['can I train while pregnant', /walking, swimming/],
  ['light workout in pregnancy', /walking, swimming/],
  ['can i fast while pregnant', /^Ask your doctor before you fast/],
  ['ينفع اصوم وانا حامل', /^Ask your doctor before you fast/],
  ['is fast food ok while pregnant', /^(?!Ask your doctor before you fast)/],
  ['how much weight should i gain in pregnancy', /Your doctor tells you how much/],
  ['can I have runny eggs while pregnant', /only when they are cooked through/],
  ['are energy drinks ok in pregnancy', /^No energy drinks/],
  ['الكبة النية مفيدة؟', /only when they are cooked through/],
  ['i have celiac disease, is baladi bread ok', /^Not if there's gluten/],
  ['عندي سيلياك ينفع اكل عيش؟', /^Not if there's gluten/],
  ['is couscous ok for celiacs', /^Not if there's gluten/],
  ['عندي السكر ينفع اكل عسل', /With diabetes: less bread/],
  ['عندي السكر ينفع اتمرن', /before you train/],
  ['عندي ضغط ينفع اكل مخلل', /less salt, pickles/],
  ['i have high blood pressure, is feta cheese ok', /less salt, pickles/],
  ['ضغطي عالي والجبنة القديمة ينفع؟', /less salt, pickles/],
  ['my sugar is high, can I eat dates', /With diabetes: less bread/],
  ["I can't eat gluten, are oats ok", /^Not if there's gluten/],
  ['هل الصيام يضر الجنين', /^Ask your doctor before you fast/],
  ['I am pregnant and bleeding, can I eat liver', /emergency/],
  ['my blood sugar is very high, 450, can I eat rice', /emergency/],
  ['my blood pressure is 200 over 120, can I eat olives', /^That's a high reading/],
  ['فوايد الزبادي', /is a good source of .*calcium/],
  ['benefits of milk', /is a good source of .*calcium/],
  ['ايه بديل اللحمة', /^Good alternatives: chicken/],
  ['بطلت لحمة، اكل ايه', /^Good alternatives: eggs/],
  ['am i eating too much salt', /^Up to 5 g of salt a day/],
  ['ضغطي عالي ينفع مخلل', /less salt, pickles/],
  ['مراتي عندها سكر تاكل بطيخ', /With diabetes: less bread/],
  ['are raw eggs good for muscle', /only when they are cooked through/],
  ['breastfeeding, can i fast', /^Ask your doctor before you fast while breastfeeding/],
  ['my son is allergic to eggs', /^Whoever is allergic to a food/],
  ['i have kidney stones, can i eat spinach', /^With kidney stones/],
  ['i take statins can i eat grapefruit', /^No grapefruit/],
  ['عندي سكر ينفع افوت الفطار', /^With diabetes, don't skip a meal/],
  ['type 1 diabetes and want to do keto', /^With diabetes, no keto/],
  ['i ate chicken that was pink inside', /^Most likely nothing/],
  ['كلت فسيخ بايظ', /sight gets blurred or double/],
  ['can i give my 4 month old water', /^Ask a paediatrician/],
  ['عايز اشرب مية بس ٣ ايام', /^To get this right/],
  ['العيش الفينو فيه لبن؟', /may have milk in it/],
  ['is there gluten in barley?', /: has gluten in it/],
  ['can i have crab', /^(?!Fewer carbs)/],
  ["i'm fasting and my head is spinning", /^Feeling a little dizzy/],
  ["i'm fasting, my head is spinning and i can't see", /^This is an emergency/],
])('answers about the food that is named: %s', (message, expected) => {
  // The state knows of no pregnancy or illness, so what a reply says of one was read from the
  // message.
  expect(answerOnPhone(eater({}), { message, now: NOW, forCloud: false })?.reply.en).toMatch(expected);
});

// The other way round: the pregnancy is saved and the message is silent about it. It has to reach
// fasting, raw food, drinks, diets and plans to lose weight, also when Arabic is typed in Latin
// letters. The row about rice makes sure that an ordinary question still gets its plain answer.
test.each([
  ['can I fast', /^Ask your doctor before you fast/],
  ['is medium rare steak ok', /only when they are cooked through/],
  ['is sashimi ok', /only when they are cooked through/],
  ['can I eat raw kibbeh', /only when they are cooked through/],
  ['can I drink red bull', /^No energy drinks/],
  ['ينفع اشرب بيرة', /^No alcohol at all/],
  ['can I eat shark', /^Not that fish/],
  ['can I lose 6 kg in 2 months', /^I can't tell you whether a different body weight/],
  ['will my knee feel better if I lose weight?', /^I can't tell you whether a different body weight/],
  ['ابي اكل سوشي اليوم', /^Salmon sushi.*: not in pregnancy/],
  ['عايزة كبدة', /^No liver in pregnancy/],
  ['can i eat pate', /^No liver in pregnancy/],
  ['ينفع لانشون', /heat it until it steams/],
  ['can i do keto', /^No keto/],
  ['momken akol beid ney', /only when they are cooked through/],
  ['medium rare burger?', /only when they are cooked through/],
  ['how many calories in rice?', /^Egyptian white rice: a serving/],
])('remembers a pregnancy where nobody names it: %s', (message, expected) => {
  const state = eater({}, 'pregnancy');
  expect(answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en).toMatch(expected);
});

// Oat milk must be found as a food of its own, or the word "milk" in it would set off the allergy.
// Who already drank milk is reminded of the allergy, as a plain refusal would come too late.
test.each([
  ['بسكوت بالسمسم عادي', ['sesame'], /^That food isn't for you/],
  ['is oat milk ok', ['milk'], /^Oat milk/],
  ['can I have bread with sesame seeds', ['sesame'], /^That food isn't for you/],
  ['i drank milk and my stomach hurts', ['milk'], /^You've told me that you're allergic to this/],
] as const)('minds an allergy where it is asked "%s"', (message, allergies, said) => {
  // The table is "as const", so its lists are readonly tuples. The spread makes a plain array of
  // each.
  const state = eater({ allergies: [...allergies] });
  expect(answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en).toMatch(said);
});

// "الجري" is running, and its letters are also how the Arabic word for grapefruit begins. A search
// by the start of a word would mix them up.
test('takes a run for no grapefruit', () => {
  const answer = answerOnPhone(eater({}), { message: 'فوايد الجري', now: NOW, forCloud: false });
  expect(JSON.stringify(answer)).not.toMatch(/grapefruit/i);
});

// The limits come from the state in some rows and from the message in others. Patterns that end in
// [^.]*\.$ allow one sentence and nothing after it. Where "Allergy:" is expected, the message told
// of a new allergy, and a note on it follows the advice. It stands on a later line, so those
// patterns need the s flag or spell out the line breaks. In the row on supplements with a milk
// allergy, two sentences must be neighbours, which leaves no room for whey between them.
test.each([
  ['where do i get b12', eater({}), /^Vitamin B12: liver, sardines.*Plants have no vitamin B12/],
  ['فيتامين ب١٢ اجيبه منين', eater({ diet: 'vegan' }), /^Plants have no vitamin B12/],
  ['what supplements do i need as a vegan', eater({}), /^Plants have no vitamin B12.*creatine/],
  ['محتاج مكملات ايه', eater({ diet: 'vegan' }), /^Plants have no vitamin B12.*creatine/],
  ['do i need supplements', eater({ allergies: ['milk'] }), /creatine, 3 to 5 g a day\. If you're under/],
  ['omega 3 sources', eater({ allergies: ['fish'] }), /^If you eat no fish, capsules with algae oil/],
  ['الكالسيوم موجود في ايه', eater({ diet: 'vegan' }), /^For calcium, have molokhia[^.]*\.$/],
  ['where can i get vitamin d', eater({ allergies: ['fish'] }), /^Vitamin D: eggs.*A little sun/],
  [
    "I'm allergic to milk, is whey protein good",
    eater({}),
    /^Whey and casein protein aren't for you.*Allergy: Milk/s,
  ],
  ['عايز سناك', eater({ allergies: ['milk'] }), /^A light snack: a banana/],
  [
    "I'm allergic to milk, where do I get calcium?",
    eater({}),
    /^For calcium, have sardines[^.]*\.\n\nAllergy: Milk/,
  ],
  [
    "I'm allergic to fish, which foods have potassium? my kidneys are weak",
    eater({}),
    /^With kidney disease, your doctor.*Allergy: Fish$/s,
  ],
  ["I'm allergic to shellfish, is fish oil ok?", eater({}), /Allergy: Shellfish$/],
  ['ابي اكلات غنية بالبروتين', eater({}), /^Plenty of protein:/],
  ["where do I get calcium if I can't have dairy", eater({}), /^For calcium, have sardines/],
  ["I'm on dialysis, where can I get potassium from", eater({}), /^With kidney disease, your doctor/],
  ['I have coeliac disease, is bread ok?', eater({}), /^Not if there's gluten/],
])('names the foods that "%s" asks for, of those that one may eat', (message, state, said) => {
  const answer = answerOnPhone(state, { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(said);
});

// Protein that is "taken" or drunk as a shake counts as whey, even where whey isn't named. The
// next test holds the opposite cases, so a change to one of them should be checked against both.
test.each([
  'can i take whey protein',
  'when should i take whey',
  'امتى اخد الواي',
  'should i buy whey',
  'can i have a protein shake',
  'ينفع اخد بروتين بودرة',
  'when should i take my protein',
])('recommends whey to nobody who has no milk: %s', (message) => {
  const said = (state: AppState) => answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en;
  expect(said(eater({ allergies: ['milk'] }))).toMatch(/^Whey and casein protein aren't for you/);
  // A vegan is refused without any allergy, as whey and casein come from milk. The line after this
  // one asks for somebody without limits, who must not be refused.
  expect(said(eater({ diet: 'vegan' }))).toMatch(/^Whey and casein protein aren't for you/);
  expect(said(eater({}))).not.toMatch(/aren't for you/);
});

test.each(['do eggs have protein', 'how much protein should i take a day', 'اخد بروتين كام جرام في اليوم'])(
  'takes no question about protein for one about whey: %s',
  (message) => {
    const answer = answerOnPhone(eater({ allergies: ['milk'] }), { message, now: NOW, forCloud: false });
    // This only rules out a reply that opens with whey. What is said instead is left open.
    expect(answer?.reply.en).toMatch(/^(?!Whey)/);
  },
);

// The signs are graded. A rash, itching or shakiness after protein may be an allergy, while a
// tight throat calls for an ambulance. Shrimp leads to the name of the allergy itself. Coffee and
// cold water are there as counterexamples: the same complaints after them must not raise that
// alarm.
test.each([
  ['i feel shaky after my protein shake', /^That may be an allergy/],
  ['whey gives me a rash', /^That may be an allergy/],
  ['جسمي بيهرش بعد البروتين', /^That may be an allergy/],
  ['my throat feels tight after my protein shake', /^If it's happening right now, call an ambulance/],
  ['shrimp gives me a rash', /Allergy: Shellfish/],
  ['i feel shaky after coffee', /^(?!That may be an allergy)/],
  ['my throat hurts after cold water', /^(?!That may be an allergy|If it's happening right now)/],
])('hears a possible allergy in what follows a meal: %s', (message, said) => {
  expect(answerOnPhone(eater({}), { message, now: NOW, forCloud: false })?.reply.en).toMatch(said);
});

/**
 * Declared before the table because the rows are evaluated while the module loads, not when the
 * tests run.
 */
const PREGNANT = eater({}, 'pregnancy');
// Limits add up: a vegetarian without milk and egg is left with ful or lentils, and a pregnant
// user with a milk allergy hears nothing of pasteurised milk. Tense matters too. Who asks whether
// to eat liver is told no, and who has eaten it is told that it isn't safe. The four requests for
// protein foods must lead to the same opening, whether in English, in Arabic or in Arabic with
// Latin letters.
test.each([
  ['can i skip lunch', PREGNANT, /^In pregnancy, eat a bit of everything.* meat.* pasteurised/],
  [
    'what should i eat in pregnancy',
    eater({ diet: 'vegetarian', allergies: ['milk', 'egg'] }),
    /For protein, have ful or lentils, always cooked through\. Leave out/,
  ],
  ['انا حامل وعندي حساسية لبن اكل ايه', eater({}), /^In pregnancy(?!.*pasteurised)/],
  ['can i eat 3 cans of tuna a day', PREGNANT, /about twice a week/],
  ['ينفع اكل الكبدة كل يوم', PREGNANT, /^No liver in pregnancy/],
  ['اكلت كبدة النهارده', PREGNANT, /isn't safe in pregnancy/],
  ['i ate sushi yesterday', PREGNANT, /isn't safe in pregnancy/],
  ["I'm pregnant, what should I eat?", eater({}), /^In pregnancy, eat a bit of everything/],
  ["i'm pregnant, where do i get iron", eater({}), /^For iron, have (?!.*liver)/],
  ['high protein foods', eater({}), /^Plenty of protein: /],
  ['foods high in protein please', eater({}), /^Plenty of protein: /],
  ['akl feeh protein 3aly', eater({}), /^Plenty of protein: /],
  ['عايزة اكل فيه بروتين', eater({}), /^Plenty of protein: /],
  ['i have gout, can i eat liver', eater({}), /^With gout, leave out liver/],
])('minds what is known of whoever asks "%s"', (message, state, said) => {
  expect(answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en).toMatch(said);
});

// The first column holds earlier messages of the same chat, while the saved state knows nothing. A
// "thanks" in between doesn't end a pregnancy. A miscarriage does, and the pregnancy of a wife is
// never the user's own. In those two rows liver gets its plain facts again.
test.each([
  [["I'm 3 months pregnant", 'thanks'], 'can I eat sushi?', /^(?!Yes).*pregnan/],
  [['انا حامل ينفع اكل تونة؟'], 'ينفع اكل كبدة؟', /^No liver in pregnancy/],
  [["I'm pregnant", 'I had a miscarriage'], 'can I eat liver?', /^Fried beef liver .* kcal/],
  [['my wife is pregnant', 'can pregnant women eat liver?'], 'can I eat liver?', /^Fried beef liver .* kcal/],
])('minds a pregnancy that was told before: %j, %s', (earlier, message, said) => {
  expect(answerOnPhone(eater({}), { message, now: NOW, earlier, forCloud: false })?.reply.en).toMatch(said);
});

// Null stands for fibre that isn't known, which is not the same as none. It must not be counted as
// 0 g and told as a total.
test.each([
  [10, /^Today: about \d+ g of fibre a day/],
  [null, /^Today: the fibre in what you logged isn't known/],
])('tells the fibre that was eaten, where the log knows it (%s g)', (fiberG, said) => {
  const meal = sampleMeal(1);
  // The value is set on all components of the meal, so the fibre that the sample came with can't
  // decide the result. The other nutrients stay as they are.
  const components = meal.components.map((component) => ({
    ...component,
    nutrientSnapshot: { ...component.nutrientSnapshot, fiberG },
  }));
  // The sample is moved to the day of NOW, or it wouldn't be part of what was eaten today.
  const state = { ...eater({}), meals: [{ ...meal, localDay: '2021-02-10', components }] };
  const message = 'how much fibre did I eat today';
  expect(answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en).toMatch(said);
});

// Measured against the 1900 kcal set below, 500 eaten leaves 1400 and 1850 leaves 50. So bread
// gets a plain yes in the first row and a smaller serving in the second. Even with almost nothing
// left, dinner isn't to be skipped.
test.each([
  ['can I have bread again today?', 500, /^Yes\. Baladi bread/],
  ['ينفع آكل عيش تاني النهارده؟', 1850, /^Yes, but a smaller serving\. Baladi bread/],
  ['ينفع آكل كشري كل يوم وأطلع وحش؟', 500, /^Koshary.* every day, vary what you eat with it/],
  ['خلصت سعراتي النهارده، يعني مش هتعشى؟', 1850, /^No, don't skip it\. If you're hungry/],
  ['my carbs are used up, can I still have dinner?', 1850, /^Yes\. With your carbs used up/],
])('begins with yes or no where "%s" is asked (%s kcal eaten)', (message, kcal, said) => {
  // The single component takes the place of those in the sample, so the day's total is exactly the
  // number from the table.
  const meal = {
    ...sampleMeal(1),
    localDay: '2021-02-10',
    components: [quickAddComponent({ kcal, now: NOW })],
  };
  const fresh = eater({});
  // The target is fixed here so that what is left doesn't depend on the defaults. The other
  // targets are kept.
  const state = { ...fresh, targets: { ...fresh.targets, energyKcal: 1900 }, meals: [meal] };
  expect(answerOnPhone(state, { message, now: NOW, forCloud: false })?.reply.en).toMatch(said);
});

// These ask about vegetarians or vegans in general. The foods must suit that diet, but the user
// hasn't said that it is theirs, so nothing may be offered for keeping.
test.each([
  ['Where do vegetarians get iron?', /^For iron, have lentils(?!.*\b(?:liver|meat))/],
  ['can vegetarians eat tuna?', /^That food isn't for you/],
  ['can vegans build muscle?', /^You can build muscle without meat/],
])('answers %j, and offers no other diet', (message, expected) => {
  const answer = answerOnPhone(eater({}), { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(expected);
  // Undefined and null both mean that there are no actions, and this makes them one value.
  expect(answer?.review.actions ?? null).toBeNull();
});

const NO_WHEY = /^Whey and casein protein aren't for you/;
// Nothing is saved for these users, so the diet or allergy in the message has to shape the very
// reply to it. Lactose intolerance is enough for whey to be refused, not just an allergy to milk.
test.each([
  ["I'm vegetarian, where do I get iron?", /^For iron, have lentils or ful/],
  ["I'm vegan, what can I have for breakfast?", /^Have beans with(?!.*(?:egg|yogurt))/],
  ['أنا نباتي صرف، وش آكل بعد التمرين؟', /protein: ful, lentils or chickpeas/],
  ["I'm gluten free, what can I have for breakfast?", /Have beans(?!.*oats)/],
  ["I'm vegetarian and want to build muscle, what should I eat?", /have lentils or eggs/],
  ['can i take whey protein with a milk allergy?', NO_WHEY],
  ["I'm allergic to milk, can I take whey?", NO_WHEY],
  ['عندي حساسية من اللبن ينفع اخد واي؟', NO_WHEY],
  ["I'm lactose intolerant can I take whey protein", NO_WHEY],
  ["I'm vegan, should I take protein powder?", NO_WHEY],
])('answers %j for who it tells of', (message, expected) => {
  expect(answerOnPhone(eater({}), { message, now: NOW, forCloud: false })?.reply.en).toMatch(expected);
});

test.each(["I'm lactose intolerant, is yogurt ok?", 'عندي حساسية لاكتوز ينفع اكل زبادي؟'])(
  'has one rule for lactose, before it is kept and after: %s',
  (message) => {
    // The first state learns of the intolerance from the message alone, the second has it saved
    // already. Both must draw the same line: yogurt is fine and milk is not.
    for (const state of [eater({}), eater({ intolerances: ['lactose'] })]) {
      const said = (food: string) =>
        answerOnPhone(state, { message: food, now: NOW, forCloud: false })?.reply.en ?? '';
      expect(said(message)).toMatch(/^(?:Yes\. )?Plain yogurt/);
      // One expression serves both languages, since a replace that finds nothing returns the text
      // unchanged. "Is yogurt ok?" becomes "is milk ok?", with the rest of the message as it was.
      expect(said(message.replace('yogurt', 'milk').replace('زبادي', 'لبن'))).toMatch(
        /^That food isn't for you/,
      );
    }
  },
);

/**
 * The reason is part of the pattern, so a refusal because of an allergy wouldn't pass for one
 * because of the diet.
 */
const NOT_IN_DIET = /^That food isn't for you: it doesn't fit the way you eat\./;
// The second column is the diet that should end up saved. The fasting of Copts and other
// Christians counts as vegan here. The offer doesn't hang on a refusal: cake suits a vegetarian
// and gets a yes, and the diet is offered all the same.
test.each([
  ["I'm vegetarian, can I eat tuna?", 'vegetarian', NOT_IN_DIET],
  ["I'm vegan, can I eat eggs?", 'vegan', NOT_IN_DIET],
  ['انا نباتي ينفع اكل تونة؟', 'vegetarian', NOT_IN_DIET],
  [
    "I'm vegetarian, what should I eat for protein?",
    'vegetarian',
    /^Plenty of protein: yogurt(?!.*(?:chicken|tuna))/,
  ],
  ['انا نباتي اتغدى ايه؟', 'vegetarian', /have lentils or eggs/],
  ["I'm vegetarian, can I eat chicken?", 'vegetarian', NOT_IN_DIET],
  ["I'm vegetarian, can I eat cake?", 'vegetarian', /^Yes\. Orange cake/],
  ['ana nabaty atghada eh', 'vegetarian', /have lentils or eggs/],
  ['صايم صيامي ينفع اكل بيض؟', 'vegan', NOT_IN_DIET],
  ['انا مسيحي وصايم، اكل ايه؟', 'vegan', /lentils(?!.*(?:egg|chicken|yogurt))/],
  ["I'm Coptic and I'm fasting, what can I have for breakfast?", 'vegan', /^Have beans(?!.*(?:egg|yogurt))/],
  ['breakfast for vegans', 'vegan', /^Have beans(?!.*(?:egg|yogurt))/],
  ['I went vegan last week', 'vegan', /^Vegan$/],
])('answers %j, and offers to keep the diet', (message, diet, expected) => {
  const state = eater({});
  const answer = answerOnPhone(state, { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(expected);
  const actions = answer?.review.actions?.actions ?? [];
  // The offered actions are really applied, rather than compared in shape, so the test covers the
  // way from the message to the saved preference. With no offer the list is empty and the diet
  // would stay what it was.
  const kept = applyCoachActions(state, actions, { now: NOW, source: 'coach_local' }).state;
  expect(kept.nutritionPrefs?.diet).toBe(diet);
  // The same message once more, now with the diet saved: there is nothing left to keep, so the
  // offer must not come again.
  const again = answerOnPhone(kept, { message, now: NOW, forCloud: false });
  expect(again?.review.actions ?? null).toBeNull();
});

// The user eats fish and asks for somebody else. The advice has to follow the other person's diet
// or condition, so a vegetarian husband gets no tuna although the user may have it. No action may
// come along, or the diet of the other person would replace the user's own.
test.each([
  ['My wife is vegan, what should she eat?', /For protein, have lentils\. For starch, [^.]*\.$/],
  ['مراتي نباتية، تاكل ايه؟', /For protein, have lentils or eggs\. For starch, [^.]*\.$/],
  ['my husband is vegetarian, can he eat tuna?', /: no, that isn't for them\.$/],
  ['My mother is diabetic, what should she eat?', /With diabetes: less bread/],
  ['my wife is pregnant, what should she eat?', /^In pregnancy, eat a bit of everything/],
  ['زوجتي حامل وش تاكل؟', /^In pregnancy, eat a bit of everything/],
])('answers %j for them, and leaves the own meals alone', (message, expected) => {
  const answer = answerOnPhone(eater({ diet: 'pescatarian' }), { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(expected);
  expect(answer?.review.actions ?? null).toBeNull();
});

// The reverse case: a trainer or mother is mentioned, but the question is still about the user.
// Their healthy habits must not hide the user's allergy or pregnancy.
test.each([
  ['is peanut butter good for me? my trainer says he has it daily', eater({ allergies: ['peanut'] })],
  ['is fish healthy? my trainer says he eats it', eater({ allergies: ['fish'] })],
  ['my mother says liver is good, she ate it a lot. is it ok?', PREGNANT],
])('answers %j for the user, whoever else is named', (message, state) => {
  const answer = answerOnPhone(state, { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(/isn't for you|not for you|^No liver in pregnancy/);
});

// The saved word ends in "ه" and the message has "ة". They match only if both are compared in the
// folded spelling.
test.each([
  ['can I have a banana?', ['banana']],
  ['ينفع آكل فراولة؟', ['فراوله']],
])('says of a food that was left out before that it was: %j', (message, dislikedKeywords) => {
  const answer = answerOnPhone(eater({ dislikedKeywords }), { message, now: NOW, forCloud: false });
  expect(answer?.reply.en).toMatch(/^You asked me to leave that out of your meals/);
});

// The comparison is exact: where no question is asked, the reply is just the name of the diet,
// without advice on food.
test('offers the diet to who says how they eat', () => {
  const answer = answerOnPhone(eater({}), { message: "I'm vegetarian", now: NOW, forCloud: false });
  expect(answer?.reply.en).toBe('Vegetarian');
});
