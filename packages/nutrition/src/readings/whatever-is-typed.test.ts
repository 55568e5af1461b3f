/*
 * Puts sentences through the meal parser with the built-in food list and checks how readings
 * relate to each other, more than fixed results. Frames with an X are crossed with lists of food
 * names, so that one row tries one way of talking on twelve foods or more, and what is expected is
 * often the parser's own reading of the bare name. Other groups look at when an item gets low
 * confidence, how sizes, counts and fractions move the grams, and what becomes of made-up words.
 * The tests share only the food list and the small readers at the top.
 */
import fc from 'fast-check';
import { describe, expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { parseMealTextLocal } from './meal-text';

const foods = databaseFoods();
/**
 * Gives a reading as one string, such as "eg-besara 250", with " | " between items, so that a
 * single comparison covers foods, grams and their order. Confidence and unmatched words are left
 * out, and a text without any food gives an empty string.
 */
const read = (text: string) =>
  parseMealTextLocal(text, foods, { country: 'EG' })
    .items.map(({ food, grams }) => `${food.id} ${grams}`)
    .join(' | ');
/**
 * Adds up all items, so a text that is read as two foods is still weighed as a whole, and one
 * without food weighs 0.
 */
const gramsOf = (text: string) =>
  parseMealTextLocal(text, foods, { country: 'EG' }).items.reduce((sum, { grams }) => sum + grams, 0);

/**
 * Split at "|" because the names have spaces in them. A name added here has to be read without
 * doubt when it stands alone, and to grow with "large" and with "2", since several tests below run
 * over the whole list.
 */
const ARABIC =
  'كشري|شوربة عدس|مكرونة بالبشاميل|طعمية|فراخ مشوية|رز باللبن|زبادي|بطاطس محمرة|ملوخية|تونة بالمايونيز|شاي بلبن|موزة|فول بالزيت والليمون|سلطة تبولة|فتوش|منسف';
const ENGLISH =
  'lentil soup|tabbouleh|omelette with cheese|french fries|greek yogurt|rice pudding|cheeseburger|banana|koshary|avocado toast|tuna with mayonnaise|cappuccino';

describe('whatever is typed', () => {
  // Many frames carry a number that is no amount of the food: a clock time, a price, a distance, a
  // body weight, a floor or a table. "ran 5k then had X (350 kcal)" must weigh the same as X
  // alone. The placeholder is a capital X, and only the first one is replaced, so "Pizza Express"
  // stays as it is.
  it.each([
    ['اكلت X عند ام احمد', ARABIC],
    ['X من طبخة ام علاء', ARABIC],
    ['كانت الدنيا مطر فعملت X', ARABIC],
    ['X وقت البريك', ARABIC],
    ['ما قدرت اقاوم X', ARABIC],
    ['كنت بالمحل واخذت X', ARABIC],
    ['الساعة ٧ ونص كلت X', ARABIC],
    ['وجبة ٢ X', ARABIC],
    ['X بخمسة وعشرين جنيه', ARABIC],
    ['مشيت ٥ كيلو وكلت X', ARABIC],
    ['وزني ٨٠ كيلو، X ٣٥٠ سعرة', ARABIC],
    ['X حوالي الساعة ١٠ ونص', ARABIC],
    ['X ٨ ونص الصبح', ARABIC],
    ['X مش زي كل مرة', ARABIC],
    ['X فيها كام كالوري؟', ARABIC],
    ['X في الدور ال٣', ARABIC],
    ['مش فاكر غير X', ARABIC],
    ['كنت فاكرها بيتزا بس طلعت X', ARABIC],
    ['X وانا راجع من الشغل', ARABIC],
    ['X بس من غير ما اوزنه', ARABIC],
    ['X في سوق السمك', ARABIC],
    ['X وكان زي العسل', ARABIC],
    ['X في طبق ورق', ARABIC],
    ['X صناعة منزلية', ARABIC],
    ['X at the fish market', ENGLISH],
    ['X on a paper plate', ENGLISH],
    ['X at Pizza Express', ENGLISH],
    ['had X around 8', ENGLISH],
    ['X at about 11', ENGLISH],
    ['X at table 5, then 2km run', ENGLISH],
    ['X 4 lunch w mates', ENGLISH],
    ['by 8 X', ENGLISH],
    ['X at half past 9', ENGLISH],
    ['12.30 X £3.50', ENGLISH],
    ['ran 5k then had X (350 kcal)', ENGLISH],
    ['skipped lunch so had X at 4pm', ENGLISH],
    ['treated myself to X before bed', ENGLISH],
    ["couldn't resist X near the station", ENGLISH],
    ['picked up X from the corner shop', ENGLISH],
    ['my sister in law made X for the kids', ENGLISH],
  ])('%s: what is told around a food changes nothing', (frame, names) => {
    // The test's title shows only the frame, so the name is passed as the message to tell which
    // food failed.
    for (const name of names.split('|')) expect(read(frame.replace('X', name)), name).toBe(read(name));
  });

  it.each([
    ['X بس الولاد نقنقوا فيه', ARABIC],
    ['X مش كامل', ARABIC],
    ['X، اتنين للجيران', ARABIC],
    ['X وكلت زيه تاني', ARABIC],
    ['X وعزمت صاحبي', ARABIC],
    ['X بس انا مبحبوش', ARABIC],
    ['X, one of them was off', ENGLISH],
    ['X, a third less than usual', ENGLISH],
    ['X but picked at it', ENGLISH],
    ['X over two nights', ENGLISH],
    ['half of my lunch: X', ENGLISH],
  ])('%s: an amount is to be checked where words that tell of it were of no use', (frame, names) => {
    // One doubtful item is enough, even where others in the same text are sure.
    const isDoubted = (text: string) =>
      parseMealTextLocal(text, foods, { country: 'EG' }).items.some(({ confidence }) => confidence === 'low');
    // Filtering down to an empty list makes a failure show all the names that broke the rule, not
    // just the first.
    expect(names.split('|').filter((name) => !isDoubted(frame.replace('X', name)))).toEqual([]);
    // The bare names must raise no doubt, which proves that the doubt above came from the frame.
    expect(names.split('|').filter(isDoubted)).toEqual([]);
  });

  // A size or a count can settle an amount: "بيتزا" alone is doubted for its amount, while "بيتزا
  // وسط" and "3 slices of pizza" are not.
  it.each([
    ['food', 'بيتزا ملوخية|فول مدشوش|salad without tuna'],
    ['amount', 'شوية رز|حتة جبنة قديمة|a few grapes|باكو بسكوت|بيتزا|a pizza'],
    [
      'nothing',
      'سموزي موز وفراولة|كوبايتين لبن ونص|مانجاية ونص|طبق مكرونة بالبشاميل|طبق كشري صغير|بصارة بالبصل المحمر|carrot sticks|كيس شيبسي|باكو بسكوت صغير|بيتزا وسط|3 slices of pizza',
    ],
  ])('tells whether the food or its amount is to be checked: %s', (expected, meals) => {
    // Looks at the first item with low confidence only, so each meal here should have one thing to
    // doubt.
    const doubtIn = (text: string) => {
      const doubted = parseMealTextLocal(text, foods, { country: 'EG' }).items.find(
        ({ confidence }) => confidence === 'low',
      );
      if (!doubted) return 'nothing';
      return doubted.isFoodInDoubt ? 'food' : 'amount';
    };
    // Each meal is paired with its answer, so that a failed comparison shows which meal went
    // wrong.
    expect(meals.split('|').map((meal) => [meal, doubtIn(meal)])).toEqual(
      meals.split('|').map((meal) => [meal, expected]),
    );
  });

  // "بس" and "من غير" can also limit or take away from a food, but here they belong to the talk
  // around it.
  it.each([
    ['عشان ما كان عندي وقت كلت X', ARABIC],
    ['X وانا راجع من الشغل', ARABIC],
    ['X بس من غير ما اوزنه', ARABIC],
    ["couldn't sleep so had X", ENGLISH],
    ['X out of the freezer', ENGLISH],
  ])('%s: talk raises no doubt', (frame, names) => {
    // With no items at all this is true as well, so it tells of doubt and not of whether a food
    // was found.
    const isSure = (name: string) =>
      parseMealTextLocal(frame.replace('X', name), foods, { country: 'EG' }).items.every(
        ({ confidence }) => confidence !== 'low',
      );
    expect(names.split('|').filter((name) => !isSure(name))).toEqual([]);
  });

  // The number alone does not decide: 9 plates of koshary are doubted and 6 taameya are not, and
  // 900 passes where it counts grams.
  it.each([
    ['١٠ مكرونة بالبشاميل', true],
    ['٧ fish and chips ومعاهم عصير', true],
    ['٩ كشري', true],
    ['٣ موز', false],
    ['٩٠٠ جرام زبادي', false],
    ['٦ طعمية', false],
  ])('an amount far beyond what one eats is to be checked, unless it was weighed: %s', (meal, isDoubted) => {
    const { items } = parseMealTextLocal(meal, foods, { country: 'EG' });
    expect(items.some(({ confidence }) => confidence === 'low')).toBe(isDoubted);
  });

  it('a dish of something that nobody knows so is to be checked, and a list of foods is not', () => {
    const isSure = (text: string) =>
      parseMealTextLocal(text, foods, { country: 'EG' }).items.every(
        ({ confidence }) => confidence !== 'low',
      );
    expect(['فتة سمك', 'طاجن مانجو', 'بيتزا ملوخية'].filter(isSure)).toEqual([]);
    // "بيض عيش" and "رز فراخ سلطة" have no "and" or comma, and still must be taken as several
    // foods rather than one strange dish.
    expect(['بيض وعيش', 'بيض عيش', 'رز فراخ سلطة'].filter((text) => !isSure(text))).toEqual([]);
  });

  it('small is less than usual, and large is more, by the piece and by the plate', () => {
    // Small may weigh the same as usual, but large has to weigh more.
    const isInOrder = (small: string, usual: string, large: string) =>
      gramsOf(small) <= gramsOf(usual) && gramsOf(usual) < gramsOf(large);
    // The size is tried behind the bare name and behind a plate of it, as the two could be weighed
    // in different ways.
    const arabic = ARABIC.split('|').filter(
      (name) =>
        !isInOrder(`${name} صغير`, name, `${name} كبير`) ||
        gramsOf(`طبق ${name} كبير`) <= gramsOf(`طبق ${name}`),
    );
    const english = ENGLISH.split('|').filter((name) => !isInOrder(`small ${name}`, name, `large ${name}`));
    expect([...arabic, ...english]).toEqual([]);
  });

  it('two are twice one, and a third is less than all', () => {
    const names = [...ARABIC.split('|'), ...ENGLISH.split('|')];
    // Up to 1 g of difference is let through: where one weighs 83 g, two may weigh from 165 to 167
    // g.
    const off = names.filter((name) => Math.abs(gramsOf(`2 ${name}`) - 2 * gramsOf(`1 ${name}`)) > 1);
    expect(off).toEqual([]);
    // A third is one of the bird, and nothing said a quarter.
    const others = names.filter((name) => name !== 'فراخ مشوية');
    expect(others.filter((name) => gramsOf(`ثلث ${name}`) >= gramsOf(name))).toEqual([]);
  });

  it('a name in Latin letters is that food beside other words too', () => {
    // The 2 in "taba2" spells a letter of the word for a plate and is not a count.
    expect(read('taba2 besara')).toBe('eg-besara 250');
    expect(read('akalt ros bel laban')).toBe(read('رز باللبن'));
    expect(read('مألوبة')).toBe(read('مقلوبة'));
  });

  // The seed is fixed, so every run tries the same 400 samples and a failure can be repeated.
  it.each([
    ['EG', 'كشري|شوربة عدس|طعمية|زبادي|موزة', 'ب ت ج ح خ د ر ز س ش ص ط ع غ ف ق ك ل م ن', 'ا و ي', '، | و'],
    [
      'GB',
      'lentil soup|tabbouleh|banana|koshary|cappuccino',
      'b d f g k l m n p r s t v w z',
      'a e i o u',
      ', | and | with ',
    ],
  ])(
    '%s: a word that nobody knows is told, or what it was taken for is to be checked',
    (country, names, consonants, vowels, joints) => {
      const known = names.split('|');
      const letter = (letters: string) => fc.constantFrom(...letters.split(' '));
      // A consonant and a vowel make a syllable, and three to five of them a word of 6 to 10
      // letters, such as "bafomi".
      const syllable = fc.tuple(letter(consonants), letter(vowels)).map((letters) => letters.join(''));
      const word = fc.array(syllable, { minLength: 3, maxLength: 5 }).map((syllables) => syllables.join(''));
      // The upper bound is included, so with five foods the places run from 0 to 5, before the
      // first and behind the last among them.
      const place = fc.nat(known.length);
      fc.assert(
        fc.property(word, place, fc.constantFrom(...joints.split('|')), (unknown, at, joint) => {
          // toSpliced returns a new array, which matters because the same list of names serves all
          // samples.
          const { items, unmatched } = parseMealTextLocal(
            known.toSpliced(at, 0, unknown).join(joint),
            foods,
            { country },
          );
          const sure = items.filter(({ confidence }) => confidence !== 'low').map(({ food }) => food.id);
          // Only ids are compared, in order, so the unknown word may neither hide a known food nor
          // add one that is sure.
          expect(sure).toEqual(known.flatMap((name) => read(name).split(' ')[0] ?? []));
          // Since the sure items are exactly the known ones by now, any further item has low
          // confidence. Without such an item the word has to be among the unmatched.
          expect(items.length > known.length || unmatched.includes(unknown)).toBe(true);
        }),
        { seed: 7, numRuns: 400 },
      );
    },
  );
});

it.each([
  ['toast no butter\nينسون من غير سكر\nبرجر من غير جبنة\nبطاطس مسلوقة من غير زبدة', 0],
  ['كشري من غير عدس\nملوخية من غير لحمة\npizza without olives', 3],
])('who leaves out what is in no such food anyway is sure of it: %s', (meals, doubted) => {
  // Each line is parsed as a meal of its own, so that "without" in one cannot reach into the next.
  const items = meals.split('\n').flatMap((text) => parseMealTextLocal(text, foods, { country: 'EG' }).items);
  expect(items.filter(({ isFoodInDoubt }) => isFoodInDoubt)).toHaveLength(doubted);
});
