/*
 * Pins what parsePantryTextLocal reads from Arabic, English and mixed sentences: foods with
 * amounts, refusals and allergies, and the wishes for a meal. The cases run through one helper
 * that flattens a reading into short strings, so each table row can hold a sentence beside its
 * expected outcome. The cases without an explicit catalogue use the parser's default foods, so a
 * change there can alter results here as well as a change of rules. The last group covers text
 * that is too long and an amount that is too large.
 */
import { describe, expect, it } from 'vitest';
import { parsePantryTextLocal } from './parse-pantry-text';

/**
 * A food without an amount is shown by its name alone, since its quantity is null; otherwise it
 * reads as "rice 2 kg". The joined `foods` and `unrecognized` strings keep their order, so the
 * tables also fix the order of reading.
 */
const read = (text: string) => {
  const { intent, unrecognized } = parsePantryTextLocal(text);
  const foods = intent.ingredients.map(({ name, quantity, unit }) =>
    quantity === null ? name : `${name} ${quantity} ${unit}`,
  );
  return { ...intent, foods: foods.join(' | '), unrecognized: unrecognized.join(' ') };
};

// Amounts may stand before or after their food. In "كيلو إلا ربع رز" the unit alone counts as 1
// kg, the filler "الا" keeps it waiting, and "ربع" takes off 0.25, which leaves 0.75. In "رز ورز
// ني و٣ كيلو رز" the last "رز" is already listed, so its 3 kg are dropped.
it.each([
  ['عندي ٢ كيلو رز و ٣ بيضات', 'رز 2 kg | بيضات 3 piece'],
  ['كيلو ونص رز', 'رز 1.5 kg'],
  ['كيلو إلا ربع رز', 'رز 0.75 kg'],
  ['I have 2 kilos and a half of rice, only', 'rice 2.5 kg'],
  ['رز 2 كيلو', 'رز 2 kg'],
  ['١٫٥ كيلو رز', 'رز 1.5 kg'],
  ['كوبين لبن', 'لبن 2 cup'],
  ['eggs 3 and bread', 'egg 3 piece | bread'],
  ['بيض ٣، عيش ٢، فول', 'بيض 3 piece | عيش 2 piece | فول'],
  ['200g chicken, half an onion', 'chicken 200 g | onion 0.5 piece'],
  ['tomatoes, 3 large eggs, half a loaf of bread', 'tomato | egg 3 piece | bread 0.5 piece'],
  ['لحمة مفرومة نص كيلو ومكرونة، فراخ كيلو ورز', 'لحمه مفرومه 0.5 kg | مكرونه | فراخ 1 kg | رز'],
  ['rice 1 kg\nmilk, 1,5 kg potatoes', 'rice 1 kg | milk | potato 1.5 kg'],
  ['فول سوداني وتلت بيضات', 'بيضات 3 piece'],
  ['عندي بيضتين ورغيفين عيش', 'بيضه 2 piece | عيش 2 piece'],
  ['معايا علبتين تونة وعلبة زبادي', 'تونه 2 piece | زبادي'],
  ['والبيض والطماطم والجبنة القريش', 'بيض | طماطم | جبنه قريش'],
  ['نص كيلو لحمة مفرومة و٣ بصلات', 'لحمه مفرومه 0.5 kg | بصله 3 piece'],
  ['عشر بيضات ودستة موز', 'بيضات 10 piece | موز 12 piece'],
  ['فراخ بالرز والبطاطس', 'فراخ | رز | بطاطس'],
  ['رز ورز ني و٣ كيلو رز', 'رز | رز ني'],
  ['معنديش رز بس عندي مكرونة', 'مكرونه'],
  ['عايز آكل حاجة سريعة عشان مستعجل، عندي فول وعيش', 'فول | عيش'],
])('finds the food in "%s"', (text, foods) => {
  expect(read(text).foods).toBe(foods);
});

// The columns after the text are allergies, excluded names and listed foods. Allergies come out in
// the order of the schema, so "peanuts and milk" gives "milk peanut". Refusing a whole group such
// as "ألبان" also counts as an allergy, which is why the yoghurt of that row goes too.
it.each([
  ['عندي حساسية لبن', 'milk', '', ''],
  ['milk allergy', 'milk', '', ''],
  ['allergies: milk. I have rice', 'milk', '', 'rice'],
  ['allergic to prawns', 'shellfish', '', ''],
  ['allergic to strawberries, I have rice', '', 'strawberries', 'rice'],
  ['عندي حساسية من الموز ومعايا موز وتفاح', '', 'موز', 'تفاح'],
  ['allergic to peanuts and milk, I have eggs and rice', 'milk peanut', '', 'egg | rice'],
  ['عندي حساسيه من البيض والسمك و رز', 'egg fish', '', 'رز'],
  ['عندي حساسية لبن ومعايا زبادي وبيض وعيش', 'milk', '', 'بيض | عيش'],
  ['من غير رز وتونه', '', 'رز', 'تونه'],
  ['من غير بيض ولا لبن، عندي رز', '', 'بيض لبن', 'رز'],
  ['no eggs, no milk, I have rice', '', 'egg milk', 'rice'],
  ['without xyz tuna', '', 'xyz', ''],
  ['no eggs, I have بيض and rice', '', 'egg', 'بيض | rice'],
  ['بلاش جمبري', '', 'جمبري', ''],
  ['من غير ألبان، عندي زبادي ورز', 'milk', 'البان', 'رز'],
  ['gluten allergy, bread and rice', 'wheat', '', 'rice'],
  ['من غير ما أجوع، عندي رز', '', '', 'رز'],
])('leaves out what "%s" refuses', (text, allergies, excluded, foods) => {
  const intent = read(text);
  // One array holds all three outcomes, so a failing row shows them together.
  expect([intent.allergies.join(' '), intent.excludedIngredients.join(' '), intent.foods]).toEqual([
    allergies,
    excluded,
    foods,
  ]);
});

it('reads what a meal is to be', () => {
  // "under" sets the maximum and leaves the target null. "quick" gives 20 minutes yet stays among
  // the unrecognized words, as does "egyptian", because reading those wishes doesn't take them out
  // of the text. No food is named, so the reading asks for one.
  expect(read('under 500 calories 30g protein quick for 3 people lunch egyptian')).toMatchObject({
    maxCalories: 500,
    targetCalories: null,
    targetProteinG: 30,
    maxMinutes: 20,
    servings: 3,
    mealType: 'lunch',
    cuisine: 'egyptian',
    unrecognized: 'quick egyptian',
    needsClarification: true,
    clarification: 'Which ingredients do you have? / إيه المكونات اللي عندك؟',
  });
  // Numbers out of range become null, but their words are still used up and don't show as
  // unrecognized.
  expect(read('protein 250 for 9 people in 300 minutes')).toMatchObject({
    targetProteinG: null,
    servings: null,
    maxMinutes: null,
    unrecognized: '',
  });
});

// Near misses sit beside the real wishes: "breakfast" holds "fast" but sets no time limit, and
// "عشان" begins like "عشا" but names no dinner.
it.each([
  ['عايز عشا ٤٠٠ سعرة حرارية في نص ساعة', { mealType: 'dinner', targetCalories: 400, maxMinutes: 30 }],
  ['غدا مش أكتر من ٦٠٠ سعرة لشخصين', { mealType: 'lunch', maxCalories: 600, servings: 2 }],
  ['no more than 500 calories', { maxCalories: 500, excludedIngredients: [] }],
  ['فطار فيه ٣٠ جرام بروتين خلال ١٥ دقيقة', { mealType: 'breakfast', targetProteinG: 30, maxMinutes: 15 }],
  ['أكل مصري عشان بحبه', { mealType: 'any', cuisine: 'egyptian' }],
  ['عندي عيش شامي وفول بس', { cuisine: 'any', pantryOnly: true }],
  ['fast eggs', { maxMinutes: 20 }],
  ['I want breakfast', { mealType: 'breakfast', maxMinutes: null }],
  ['عندي عشرة بيض وأكلي صحي وبشرتي ناشفة', { safetyFlags: [] }],
  ['أنا مريض سكر وعندي شره', { safetyFlags: ['eating_disorder', 'medical'] }],
  ['انا حامل', { safetyFlags: ['medical'] }],
  ['وعندي رز x', { unrecognized: '' }],
])('understands "%s"', (text, wishes) => {
  // Only the fields named in a row are compared; the rest of the reading may be anything.
  expect(read(text)).toMatchObject(wishes);
});

describe('the limits of a reading', () => {
  it('stops after a thousand characters', () => {
    // 500 times "x " fills exactly 1000 characters, so "eggs" starts just past the cut.
    expect(read(`${'x '.repeat(500)}eggs`).foods).toBe('');
  });

  it('refuses an amount that the intent cannot hold', () => {
    // The schema rejects the amount instead of lowering it, so callers must expect an exception.
    // The call sits in a function for `expect` to catch it.
    expect(() => parsePantryTextLocal('20000 g rice')).toThrow();
  });
});
