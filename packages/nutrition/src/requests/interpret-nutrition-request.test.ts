/*
 * Checks how Arabic and English wishes become plan changes, mostly through tables that pair a
 * typed sentence with the settings it should give. Sentences go through `interpret`, which lays a
 * case's own settings over shared defaults, and then usually through `read`, which checks what
 * every understood request has in common and flattens its changes into one record. Exact equality
 * on that record means a table also fails when a sentence sets something extra. A null stands for
 * a request that was not understood, so near misses are tested as closely as hits. The cases on
 * wording call `interpret` directly, because `read` drops the confirmation lines.
 */
import { nutritionChangeSchema } from '@velmo/contracts';
import { describe, expect, it } from 'vitest';
import { interpretNutritionRequest } from './interpret-nutrition-request';
import type { NutritionRequest, RequestPreferences } from './nutrition-request';

/**
 * Expected budgets repeat whatever a sentence leaves alone: "100 a day" changes `perDay` but still
 * shows tier 3 and EGP from here.
 */
const PREFS: RequestPreferences = {
  budget: { tier: 3, perDay: 150, currency: 'EGP' },
  kitchen: 'full',
  snacks: 1,
  allergies: [],
  intolerances: [],
};
/**
 * Relative wishes count from these numbers: at 0.5 kg a week, "faster" is expected to give 0.75
 * and "slower" 0.25.
 */
const FORMULA: NutritionRequest['formula'] = { proteinGPerKg: 1.8, rateKgPerWeek: 0.5 };

/**
 * The merge is shallow, so a case that passes a `budget` replaces all of it: `{ tier: 1, currency:
 * 'EGP' }` leaves no `perDay` behind.
 */
const interpret = (text: string, prefs: Partial<RequestPreferences> = {}, formula = {}) =>
  interpretNutritionRequest(text, { ...PREFS, ...prefs }, { ...FORMULA, ...formula });

/** All that a request sets, in one record; null when nobody understood it. */
function read(...request: Parameters<typeof interpret>) {
  const result = interpret(...request);
  if (!result) return null;
  // The parsed value is dropped; the call is here so that a change which breaks the contract fails
  // the test.
  for (const change of result.changes) nutritionChangeSchema.parse(change);
  expect(result.ar).toHaveLength(result.en.length);
  // `requestOf` appends this after all other changes, so even a request that only asks for a new
  // plan has it.
  expect(result.changes.at(-1)).toEqual({ field: 'regenerate', scope: 'week' });
  return Object.assign(
    {},
    ...result.changes.map((change) => {
      // Joining with a space hides where one keyword ends: "sweet potato" would look the same as
      // one keyword or as two. A case that cares about the split has to look at `changes` itself.
      if (change.field === 'dislike') return { without: change.keywords?.join(' ') };
      // The closing `regenerate` change has no `value` and adds nothing to the record.
      return 'value' in change ? change.value : {};
    }),
  );
}

describe('money', () => {
  // Longer periods come down to a day: 6000 a month is 200 over 30 days, and 700 a week is 100.
  // Arabic digits, the Arabic thousands mark and a decimal such as 99.5 have to survive folding.
  it.each([
    ['عايز أصرف ١٠٠ جنيه في اليوم', 100],
    ['بـ٢٠٠ جنيه يوميا', 200],
    ['١٬٥٠٠ جنيه في اليوم', 1500],
    ['99.5 egp/day', 99.5],
    ["I'd spend 100 a day", 100],
    ['أريد أن أنفق ١٠٠ في اليوم', 100],
    ['خلي الأكل على قد ٦٠٠٠ جنيه في الشهر', 200],
    ['my budget is 700 a week', 100],
  ])('reads "%s"', (text, perDay) => {
    expect(read(text)).toEqual({ budget: { tier: 3, perDay, currency: 'EGP' } });
  });

  // An amount that can't be used sinks the whole request: "cheaper" is understood alone, but not
  // beside "0 egp a day".
  it.each([
    ['20 dollars a day'],
    ['$20 a day, vegan'],
    ['٥٠ ريال في اليوم'],
    ['0 egp a day, cheaper'],
    ['100000 egp a day'],
    ['2000 calories a day'],
  ])('leaves "%s" alone', (text) => {
    expect(read(text)).toBeNull();
  });

  // The same sentence is null in the table above, where the currency is EGP; riyals count only for
  // somebody whose budget is in SAR.
  it('takes the name of money as the user does', () => {
    const budget = { tier: 2, currency: 'SAR' };
    expect(read('٥٠ ريال في اليوم', { budget })).toEqual({ budget: { ...budget, perDay: 50 } });
  });

  // Cheaper moves tier 3 to 2 and takes a fifth off 150, giving 120. At tier 1 the budget comes
  // back unchanged instead of null, and roomier raises the tier but keeps the daily amount.
  it('goes a step cheaper or roomier', () => {
    expect(read('cheaper')).toEqual({ budget: { tier: 2, perDay: 120, currency: 'EGP' } });
    expect(read('عايز أكل مش غالي')).toEqual(read('cheaper'));
    expect(read('أرخص', { budget: { tier: 1, currency: 'EGP' } })).toEqual({
      budget: { tier: 1, currency: 'EGP' },
    });
    expect(read('الفلوس مش مشكلة')).toEqual({ budget: { tier: 4, perDay: 150, currency: 'EGP' } });
  });
});

describe('numbers', () => {
  // The middle case moves by 0.2, the outer ones by just 0.1: 2.5 stops at 2.6 and 1.3 at 1.2.
  it.each([
    ['more protein', 2.5, 2.6],
    ['زودلي البروتين', 1.8, 2],
    ['بروتين أقل', 1.3, 1.2],
  ])('sets the protein for "%s"', (text, proteinGPerKg, expected) => {
    expect(read(text, {}, { proteinGPerKg })).toEqual({ proteinGPerKg: expected });
  });

  // Counts may be digits, words or the Arabic dual, and 2.5 rounds up to 3. A count out of reach
  // voids the rest too: "9 snacks, no snacks" is null, not zero snacks.
  it.each([
    ['3 meals and 2 snacks', { mealsPerDay: 3, snacks: 2 }],
    ['3 meals with two snacks', { mealsPerDay: 3, snacks: 2 }],
    ['٣ وجبات و٢ سناك', { mealsPerDay: 3, snacks: 2 }],
    ['تلت وجبات', { mealsPerDay: 3 }],
    ['وجبتين بس', { mealsPerDay: 2 }],
    ['2.5 meals', { mealsPerDay: 3 }],
    ['12 meals', null],
    ['9 snacks, no snacks', null],
    ['من غير سناكس', { snacks: 0 }],
  ])('counts in "%s"', (text, expected) => {
    expect(read(text)).toEqual(expected);
  });

  it.each([
    ['lose weight faster', 0.75],
    ['عايز أخس بسرعة', 0.75],
    ['lose weight slower', 0.25],
    ['أخس بالراحة', 0.25],
  ])('paces "%s"', (text, rateKgPerWeek) => {
    expect(read(text)).toEqual({ rateKgPerWeek });
  });
});

// Several cases hold a narrower reading against a broader one. Fasting alone means Ramadan, but
// intermittent fasting is the 16:8 window even when the word for fasting stands beside it. A dorm
// alone implies a basic kitchen, unless a microwave is named.
it.each([
  ['قلل النشويات', { carbStyle: 'lower' }],
  ['من غير كارب', { carbStyle: 'lower' }],
  ['الصيام المتقطع', { fasting: 'window_16_8' }],
  ['صايم صيام متقطع', { fasting: 'window_16_8' }],
  ['أنا صايم', { fasting: 'ramadan' }],
  ['مش صايم', { fasting: 'none' }],
  ['أنا نباتي', { diet: 'vegetarian' }],
  ['مش باكل لحوم', { diet: 'vegetarian' }],
  ["i can't cook", { kitchen: 'none' }],
  ['ماما بتطبخ، بطبخ ساعات', { eatingContext: 'family_home' }],
  ['سكن ومايكرويف بس', { eatingContext: 'dorm', kitchen: 'microwave' }],
  ['سكن', { eatingContext: 'dorm', kitchen: 'basic' }],
  ['عايز وجبات تتعمل بسرعة', { maxPrepMinutes: 20 }],
  ['باكل بره كتير', { eatingContext: 'eat_out' }],
  ['مش عايز واي', { proteinPowder: false }],
  ['زهقت من نفس الفطار', { variety: 'high' }],
  ['egyptian food', { cuisines: ['egyptian'] }],
  ['أكلات صينية', { cuisines: ['chinese', 'japanese', 'korean'] }],
])('understands "%s"', (text, expected) => {
  expect(read(text)).toEqual(expected);
});

it.each([
  ['من غير ما أجوع'],
  ['no more than 500 calories'],
  ['بكرة فراخ'],
  ['مش باكل كتير'],
  ['مش باكل الصبح'],
  ['مش عايز بروتين أكتر'],
  ['البروتين عالي أوي'],
  ['مش نباتي'],
  ['عايز بروتين نباتي'],
  ['بعد رمضان'],
  ['what can i cook?'],
  ['باخد مسكن للصداع'],
  ['بجوع بسرعة'],
  ['مش باكل بره'],
  ['slower'],
  ['egyptian'],
  ['باكل عيش شامي'],
  ['مش بحب الأكل الهندي'],
  ['عايز أكل يزود التركيز'],
  ['بشرب قهوة تركي مع الأكل'],
  ['allergic to something'],
])('reads nothing into "%s"', (text) => {
  expect(read(text)).toBeNull();
});

describe('food to leave out', () => {
  // A list runs on through "and", "or" and commas, but stops at a food the user likes and skips
  // what is no food, such as walking in "السمك والمشي". Group words widen to their keywords, so
  // "لحمة" gives beef and lamb.
  it.each([
    ["don't like fish", 'fish'],
    ['no more fish', 'fish'],
    ['مش بحب البصل', 'بصل'],
    ['مبحبش الباذنجان', 'باذنجان'],
    ['بكره السمك', 'سمك'],
    ['بلاش فول سوداني', 'فول سوداني'],
    ['من غير ألبان', 'dairy'],
    ['شيلي الكوسة من الخطة', 'كوسه'],
    ['أي حاجة إلا السمك', 'سمك'],
    ['مش بحب السمك والبصل', 'سمك بصل'],
    ['مش بحب الفول ولا الطعمية', 'فول طعميه'],
    ["I don't like fish, onions or garlic", 'fish onions garlic'],
    ['مش بحب السمك والفراخ بحبها', 'سمك'],
    ['مش بحب السمك وبحب الفراخ', 'سمك'],
    ['مش باكل لحمة بس باكل فراخ', 'beef lamb'],
    ['مش بحب السمك والمشي', 'سمك'],
    ["I don't like fish and I love chicken", 'fish'],
    ['I hate sweet potatoes', 'sweet potato'],
    ['no cottage cheese and eggs', 'cottage cheese eggs'],
    ['من غير زبدة الفول السوداني', 'زبده فول سوداني'],
    [
      'مش بحب البصل، بلاش توم، من غير فلفل، بلاش كوسة، بلاش بامية، بلاش سبانخ',
      'بصل توم فلفل كوسه باميه سبانخ',
    ],
  ])('reads "%s"', (text, without) => {
    expect(read(text)).toEqual({ without });
  });

  it.each([
    ['عندي حساسية لبن', ['milk']],
    ['milk allergy', ['milk']],
    ['السمك بيعملي حساسية', ['fish']],
    ['عندي حساسية من البيض، زود السمك', ['egg']],
    ['عندي حساسية لبن فبشرب لبن لوز', ['milk']],
    ['عايز السمك يتشال، وعندي حساسية من البيض', ['egg', 'fish']],
    ['عندي حساسية من اللبن ومش بستحمل اللاكتوز', ['milk']],
    ["I'm allergic to eggs, no fish or milk", ['egg']],
    ['عندي حساسية من البيض وبلاش سمك', ['egg']],
    ['عندي حساسية بيض ومبحبش السمك', ['egg']],
    ["no fish, no eggs, I'm allergic", ['egg', 'fish']],
  ])('hears the allergies of "%s"', (text, allergies) => {
    // Looser than `toEqual`, since some sentences also set an intolerance or a dislike. The
    // allergy array itself must still match in full and in order.
    expect(read(text)).toMatchObject({ allergies });
  });

  // Foods named in a question or a thank-you after the allergy must not be removed, while "والبيض
  // كمان" does extend the allergy. `toEqual` matters here, as a stray `without` has to fail.
  it.each([
    ['im allergic to milk, is cheese ok', ['milk']],
    ['im allergic to fish, is milk ok', ['fish']],
    ["I'm allergic to eggs, can I have chicken?", ['egg']],
    ['allergic to milk, thanks', ['milk']],
    ['عندي حساسية سمك، الفراخ كويسة؟', ['fish']],
    ['عندي حساسية سمك، اللبن كويس؟', ['fish']],
    ['حساسية لبن والسمك كويس ليا؟', ['milk']],
    ['عندي حساسية من البيض والسمك ينفع آكل إيه؟', ['egg', 'fish']],
    ['عندي حساسية سمك ينفع أشرب لبن؟', ['fish']],
    ['عندي حساسية سمك، والبيض كمان', ['egg', 'fish']],
    ['عندي حساسية لبن، هل الموز ينفع؟', ['milk']],
    ['عندي حساسية لبن، شكراً', ['milk']],
  ])('takes away nothing else that "%s" asks or says', (text, allergies) => {
    expect(read(text)).toEqual({ allergies });
  });

  it('keeps what an allergy list names beyond the allergens', () => {
    expect(read('عندي حساسية من البيض والفراولة')).toEqual({ allergies: ['egg'], without: 'فراوله' });
    expect(read('عندي حساسية من المكسرات وبلاش جوز الهند')).toEqual({
      allergies: ['peanut', 'tree_nut'],
      without: 'جوز هند',
    });
  });

  // New allergies go after the known ones. One that is already known changes nothing, so the
  // request is null.
  it('adds to what is known', () => {
    expect(read('egg allergy', { allergies: ['milk'] })).toEqual({ allergies: ['milk', 'egg'] });
    expect(read('egg allergy', { allergies: ['egg'] })).toBeNull();
  });

  // Denied allergies must leave no trace: "no milk allergy" adds no milk, and a denied lactose
  // allergy leaves just the wish for something cheaper.
  it('knows an intolerance from an allergy', () => {
    expect(read('lactose intolerant, no milk allergy')).toEqual({ intolerances: ['lactose'] });
    expect(read('عندي حساسية جلوتين')).toEqual({ intolerances: ['gluten'] });
    expect(read('من غير جلوتين')).toEqual({ intolerances: ['gluten'] });
    expect(read('معنديش حساسية لاكتوز، عايز أرخص')).toEqual(read('أرخص'));
  });

  it.each([
    ["i can't have gluten or eggs", { intolerances: ['gluten'], without: 'eggs' }],
    ['i cannot have eggs, gluten or milk', { intolerances: ['gluten'], without: 'eggs milk' }],
    ['ما اقدر اكل القلوتين والبيض', { intolerances: ['gluten'], without: 'بيض' }],
    ['ممنوع من اللاكتوز والسمك', { intolerances: ['lactose'], without: 'سمك' }],
    ['عندي حساسية جلوتين وما احب البصل', { intolerances: ['gluten'], without: 'بصل' }],
    ['no gluten, eggs are fine', { intolerances: ['gluten'] }],
  ])('leaves out the foods beside an intolerance too: "%s"', (typed, understood) => {
    expect(read(typed)).toEqual(understood);
  });

  // Cheaper is understood by itself, yet it is given up here as well: `interpretedBy` returns null
  // at the first rule that answers 'unclear', whatever earlier rules found.
  it('passes a whole request on when it cannot tell what the allergy is to', () => {
    expect(read('عندي حساسية من الغبار وعايز أرخص')).toBeNull();
  });

  it('leaves out what else the user is allergic to, and nothing that they only ask about', () => {
    expect(read("I'm allergic to strawberries")).toEqual({ without: 'strawberries' });
    expect(read('عندي حساسية من الفراولة والبيض')).toEqual({ allergies: ['egg'], without: 'فراوله' });
    expect(read('I have an allergy, is pizza ok?')).toBeNull();
  });
});

// Lines follow the order of `RULES`, not of the sentence, so the budget comes before the allergy
// that was typed first. Both land in one `preferences` change, because `changesOf` merges them.
it('has a line for each part, in both languages', () => {
  expect(interpret("I'm allergic to eggs and want to spend 100 a day, no onion")).toEqual({
    changes: [
      {
        field: 'preferences',
        value: { budget: { tier: 3, perDay: 100, currency: 'EGP' }, allergies: ['egg'] },
      },
      { field: 'dislike', keywords: ['onion'] },
      { field: 'regenerate', scope: 'week' },
    ],
    ar: ['ميزانية الأكل: ١٠٠ في اليوم', 'حساسية: بيض', 'هنشيل: بصل'],
    en: ['Food budget: 100 a day', 'Allergy: Egg', 'Leaving out: Onion'],
  });
  expect(interpret('new plan')).toEqual({
    changes: [{ field: 'regenerate', scope: 'week' }],
    ar: ['خطة جديدة'],
    en: ['A new plan'],
  });
});

it.each(['less salt', 'أقل ملح', 'قليل الملح', 'من غير ملح', 'عندي ضغط عالي', 'I have high blood pressure'])(
  'leaves pickles and salty cheese out for "%s"',
  (text) => {
    // Keywords stay folded, with a final "ه", while the line shown to the user has the proper "ة".
    expect(read(text)).toEqual({ without: 'مخلل جبنه مالحه' });
    expect(interpret(text)?.ar).toEqual(['هنشيل: مخلل، جبنة مالحة']);
  },
);

it.each([
  ['من غير ملوخيه وجبنة', 'هنشيل: ملوخية، جبنة'],
  ['بلاش فواكه', 'هنشيل: فواكه'],
  ['no pickles, tomatoes', 'هنشيل: مخلل، طماطم'],
  ['من غير واي بروتين', 'من غير واي بروتين'],
  ['من غير لحمة حمرا', 'هنشيل: لحمة بقري، ضاني'],
])('names in Arabic what "%s" leaves out, spelled as it should be', (text, line) => {
  // A request that was not understood gives undefined here and fails the comparison.
  expect(interpret(text)?.ar).toEqual([line]);
});
