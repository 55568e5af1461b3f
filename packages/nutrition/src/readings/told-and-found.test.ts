import { expect, it } from 'vitest';
import { databaseFoods } from '../foods/food-database';
import { parseMealTextLocal } from './meal-text';

const readIn = (country: string, meal: string): string =>
  parseMealTextLocal(meal, databaseFoods(), { country })
    .items.map(({ food, isFoodInDoubt }) => `${food.id}${isFoodInDoubt ? ' ~' : ''}`)
    .join(' | ');

const DISHES =
  `كبسة kabsa, مندي mandi, مجبوس machboos, برياني biryani, مقلوبة maqluba, فتة fatta, بامية okra, بيتزا pizza,
  كريب crepe, شاورما shawarma, برجر burger, كاري curry, لازانيا lasagna, فاهيتا fajita, كسكس couscous`
    .split(',')
    .map((names) => names.trim().split(' '));
/** With how their foods' English names and ingredients tell them. */
const MEATS: readonly (readonly [ar: string, en: string, held: RegExp])[] = [
  ['لحمة', 'beef', /beef|meat|lamb|mutton|veal/i],
  ['فراخ', 'chicken', /chicken/i],
  ['سمك', 'fish', /fish|tilapia/i],
  ['جمبري', 'shrimp', /shrimp|prawn|seafood/i],
];

it.each(MEATS)('never makes another dish of one with %s without saying so', (ar, en, held) => {
  const meals = DISHES.flatMap(([dish, named]) => [
    `${dish} ${ar}`,
    `${dish} بال${ar}`,
    `${dish} مع ${ar}`,
    `${en} ${named}`,
    `${named} with ${en}`,
  ]);
  const wrong = meals.filter((meal) => {
    const { items, unmatched } = parseMealTextLocal(meal, databaseFoods(), { country: 'EG' });
    const isSaid = unmatched.length > 0 || items.some(({ confidence }) => confidence === 'low');
    const isHeld = items.some(({ food: { names, meta } }) =>
      [names.en, ...(meta?.ingredients ?? []).map((each) => each.names.en)].some((name) => held.test(name)),
    );
    return !isSaid && !isHeld;
  });
  expect(wrong).toEqual([]);
});

it.each([
  ['EG', 'كبسة مع لحم، برياني مع ضاني', 'sa-kabsa-lamb | lamb-biryani'],
  ['GB', 'burger with chicken, kabsa with lamb', 'crispy-chicken-burger-plain | sa-kabsa-lamb'],
  ['SA', 'رز بخاري لحم', 'sa-bukhari-rice-chicken ~'],
  ['MA', 'كسكس بالخضر والدجاج', 'ma-couscous-chicken-vegetables'],
  ['EG', 'لحمة مسلوقة وشوربتها', 'beef-boiled | broth-beef'],
  // a word may begin with the letter for "with"
  ['EG', 'كبسة باذنجان، اومليت ببروكلي', 'sa-kabsa-chicken ~ | egg-omelette ~'],
  ['EG', 'صينية بطاطس بالفراخ خدت منها ورك', 'chicken-leg-skinless'],
  // which of the meats it was, and what is called a bird's meat
  ['EG', 'بامية باللحمة الضاني، لحم بط', 'eg-bamia-meat | duck-roast-skinless'],
  // fried or not, light or not
  ['GB', 'fried salmon, grilled salmon', 'salmon-grilled ~ | salmon-grilled'],
  ['EG', 'كبدة مشوية، جبنة رومي قليلة الدسم', 'beef-liver-fried ~ | cheese-roumy ~'],
  // what it tastes of, and what it was cooked in
  ['EG', 'زبادي مانجا، لاتيه فستق، شاي زيرو', 'yogurt-fruit | coffee-latte | pistachios | tea-plain ~'],
  ['EG', 'طاجن ملوخية، ويكا بالموزة', 'eg-molokhia | eg-weka | beef-boiled'],
  // what is in it is doubted where the food that was found has none of it, and added where it lies on it
  [
    'GB',
    'turkey chilli, steak burrito bowl, mango ice cream, turkey meatballs',
    'chili-con-carne ~ | chicken-burrito-bowl ~ | ice-cream-vanilla ~ | meatballs-tomato-sauce ~',
  ],
  ['GB', 'fruit yogurt, raspberry yogurt, peach iced tea', 'yogurt-fruit | yogurt-fruit | tea-iced-lemon'],
  ['GB', '3 strips of turkey bacon, cod from the chippy', 'turkey-bacon | cod-baked'],
  [
    'EG',
    'رز بلبن بالمكسرات، زبادي بالعسل والموز',
    'eg-rice-pudding | mixed-nuts-salted | eg-yogurt-honey | banana',
  ],
  ['EG', 'قهوة فرنساوي بالبندق، لاتيه، شوكولاتة', 'coffee-french | coffee-latte | chocolate-milk-bar'],
  ['GB', 'okra stew with chicken', 'eg-bamia-plain | chicken-breast-grilled'],
  ['GB', 'steak with beef chilli', 'beef-sirloin | chili-con-carne'],
  ['GB', 'egg and cheese muffin', 'english-muffin | egg-fried-oil | cheese-slices'],
  [
    'GB',
    'cheeseburger no bun, labneh zaatar sandwich',
    'beef-burger-patty | cheese-cheddar | lev-labneh-sandwich | zaatar-mix',
  ],
  ['EG', 'سندوتش لبنة بالزعتر', 'lev-labneh-sandwich | zaatar-mix'],
  // no word is lost without a doubt, and of two in one phrase neither is sure
  [
    'EG',
    'بيض أومليت بالمشروم، فطيرة زعتر وجبن وشاي كرك، كريب فراخ ولحمة',
    'egg-omelette ~ | lev-manakish-zaatar ~ | gulf-karak-tea | eg-crepe-chicken ~',
  ],
  [
    'GB',
    'almond and cherry yogurt, chicken and bacon pasta',
    'yogurt-fruit | almonds | chicken-pasta-light ~',
  ],
  ['GB', 'duck sausages, chicken and leek pie', 'duck-roast-skin ~ | sausage-beef-thick ~ | chicken-pie ~'],
  [
    'EG',
    'رز فراخ سلطة، كشري كولا',
    'eg-white-rice | chicken-breast-grilled | eg-salad-baladi | eg-koshary | cola',
  ],
  ['EG', 'رز وفاصوليا وحتتين لحمة', 'eg-white-rice | eg-white-beans-plain | beef-boiled'],
  // who makes it, where one of them is called as a fish is
  [
    'SA',
    'زبادي المراعي، حليب الصافي، عصير ربيع برتقال، تويستر كنتاكي',
    'yogurt-full-cream | milk-full-cream | juice-orange | crispy-chicken-wrap',
  ],
  [
    'EG',
    'ورك فراخ مسلوق، بيضتين بانيه، وافل بالعسل',
    'chicken-boiled-skin | egg-fried-oil | waffle-plain | honey',
  ],
  // an egg in the batter is no crepe of eggs, and biscuits have wheat in them
  ['EG', 'كريب بالبيض، ميلك شيك لوتس', 'eg-crepe-chicken ~ | milkshake-cookies'],
  // and what is beside them changes nothing
  [
    'GB',
    'burger chips, chicken korma rice',
    'beef-burger | fries-restaurant | chicken-korma | eg-white-rice',
  ],
  ['EG', 'شوربة عدس بالليمون، رز بصدور فراخ', 'eg-lentil-soup | eg-white-rice | chicken-breast-grilled'],
  ['EG', 'كبسة مع سلطة، رز مع سمك', 'sa-kabsa-chicken | eg-salad-baladi | eg-white-rice | tilapia-grilled'],
])('finds the dish that has in it what was told, in %s: %s', (country, meal, found) => {
  expect(readIn(country, meal)).toBe(found);
});
