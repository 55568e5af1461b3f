/*
 * Holds a frozen table of home dishes and the type of its rows. A row is plain input: weights,
 * yield, servings and steps, with no nutrient values in it. Ingredients point to staple foods by
 * id, and the oil stands apart from them in its own field. When the recipe module loads, it reads
 * the whole table once and makes both a recipe and a food of each row, so a changed weight here
 * changes the values of both.
 */
import type { LocalizedText } from '@velmo/contracts';

/**
 * The fields fall into two kinds. Names, ingredients and oil are reshaped when the estimate is
 * made; the others are spread into it as they are, so their names and types have to suit the
 * estimate too. The spread doesn't copy the lists inside a row: the estimate holds the same
 * countryCodes, equipment and instructions as the table. Object.freeze on the table only fixes the
 * outer list, and for what is inside a row it's the readonly types that forbid changes.
 */
export type RecipeRow = {
  /**
   * Has to be unique in the table, since it becomes the id of the recipe and also that of the food
   * made from it. Changing one changes both.
   */
  readonly id: string;
  /**
   * The Arabic name, which also becomes one of the dish's two aliases. A remark in brackets is
   * part of the text and so lands in the alias as well: the koshary is called "كشري بيتي (تقديري)"
   * in both places.
   */
  readonly ar: string;
  /**
   * The other name and alias. Where the Arabic name says that a dish is estimated, this one says
   * it too, as in "Hummus (estimated)"; a row without the remark in one language has it in
   * neither. Keep the two in step when renaming a dish.
   */
  readonly en: string;
  /** Where it is home cooking. */
  readonly countryCodes: readonly string[];
  /** Base foods with their grams. */
  readonly ingredients: readonly (readonly [foodId: string, grams: number])[];
  /** Olive oil, all of which is eaten. */
  readonly oilG?: number;
  /**
   * Grams of the whole finished dish, not of one serving. Oil and added water count: the beans are
   * 200 + 100 + 80 + 10 g and 10 g of oil, which makes 400. Where a dish loses weight in the pan
   * the yield is lower than that sum: the shakshuka takes 710 g with its oil and yields 650. No
   * row yields more than went in, so a change to an ingredient's grams, or to oilG, usually calls
   * for a change here.
   */
  readonly cookedYieldG: number;
  /**
   * How many servings the whole yield makes, between 1 and 3 in these rows. It has to be above
   * zero to be of use as a divisor: the koshary's 1130 g in 3 servings are about 377 g each, while
   * the tuna salad's 425 g are a single one. The ingredients' grams are for all servings together,
   * so raising this number alone makes the servings smaller, not the dish bigger.
   */
  readonly servings: number;
  /**
   * Minutes for the written steps, from 5 for the oats to 25 for the longer dishes. Rice, pasta,
   * lentils and chickpeas go in already cooked, and no step boils them, so the time doesn't cover
   * that: the koshary's 25 minutes are for the sauce and the layering.
   */
  readonly prepMinutes: number;
  /**
   * An empty list, not a missing one, when nothing is named. The only word in use is "stove", and
   * the rows that have it take 15 minutes or more, those without it 10 or less. A new word has to
   * be spelled the same in each row, since the type takes any string.
   */
  readonly equipment: readonly string[];
  /**
   * The steps in the order of cooking, one or two to a dish, each with its text in both languages.
   * Weights aren't repeated in them, so grams can change without touching the text. What the steps
   * use has to agree with the rest of the row, though: each row with oilG has a step that uses the
   * oil, and no row without it mentions any. If a dish gains or loses its oil, change the steps in
   * both languages too.
   */
  readonly instructions: readonly LocalizedText[];
};

/** Home dishes whose values follow from their ingredients. */
export const RECIPE_ROWS: readonly RecipeRow[] = Object.freeze<RecipeRow[]>([
  {
    id: 'ful-breakfast',
    ar: 'فول بزيت زيتون وسلطة',
    en: 'Fava beans with olive oil and salad',
    countryCodes: ['EG'],
    ingredients: [
      ['fava-cooked', 200],
      ['tomato', 100],
      ['cucumber', 80],
      ['lemon-juice', 10],
    ],
    oilG: 10,
    cookedYieldG: 400,
    servings: 1,
    prepMinutes: 10,
    equipment: [],
    instructions: [
      { ar: 'سخّن الفول مع عصير الليمون.', en: 'Warm the beans with the lemon juice.' },
      {
        ar: 'ضيف زيت الزيتون وقلّب، وقدّم الفول مع الطماطم والخيار متقطّعين.',
        en: 'Stir in the olive oil, and serve with the chopped tomato and cucumber.',
      },
    ],
  },
  {
    id: 'egg-kareesh-breakfast',
    ar: 'بيض وجبنة قريش وعيش',
    en: 'Egg, qarish cheese and bread',
    countryCodes: ['EG'],
    ingredients: [
      ['egg-boiled', 100],
      ['cottage-lowfat', 150],
      ['pita-wholewheat', 45],
      ['tomato', 100],
    ],
    cookedYieldG: 395,
    servings: 1,
    prepMinutes: 10,
    equipment: [],
    instructions: [
      {
        ar: 'قطّع البيض والطماطم، وقدّمهم مع الجبنة والعيش.',
        en: 'Slice the eggs and the tomato, and eat them with the cheese and bread.',
      },
    ],
  },
  {
    id: 'koshari-home',
    ar: 'كشري بيتي (تقديري)',
    en: 'Home-made koshary (estimated)',
    countryCodes: ['EG'],
    ingredients: [
      ['rice-cooked', 300],
      ['pasta-cooked', 200],
      ['lentils-cooked', 200],
      ['chickpeas-cooked', 100],
      ['tomato', 200],
      ['onion', 100],
      ['garlic', 10],
    ],
    oilG: 20,
    cookedYieldG: 1130,
    servings: 3,
    prepMinutes: 25,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'شوّح البصل والتوم في الزيت لحد ما يدبلوا، وضيف الطماطم وسيبها تتسبّك على نار هادية.',
        en: 'Soften the onion and garlic in the oil, add the tomato and simmer it into a sauce.',
      },
      {
        ar: 'رص الرز والمكرونة والعدس والحمص فوق بعض، وصبّ عليهم الصلصة.',
        en: 'Layer the rice, pasta, lentils and chickpeas, and pour the sauce over them.',
      },
    ],
  },
  {
    id: 'chicken-rice',
    ar: 'فراخ ورز وخضار',
    en: 'Chicken, rice and vegetables',
    countryCodes: ['EG'],
    ingredients: [
      ['chicken-breast-cooked', 300],
      ['rice-cooked', 300],
      ['carrot', 100],
      ['zucchini-cooked', 150],
    ],
    oilG: 10,
    cookedYieldG: 850,
    servings: 2,
    prepMinutes: 20,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'شوّح الجزر في الزيت لحد ما يطرى، وضيف الكوسة والفراخ المستوية وسيبهم لحد ما الكوسة تطرى والفراخ تسخن كويس.',
        en: 'Soften the carrot in the oil, then add the zucchini and the cooked chicken. Cook until the zucchini is soft and the chicken is hot all through.',
      },
      { ar: 'قدّم الفراخ والخضار مع الرز.', en: 'Serve the chicken and vegetables with the rice.' },
    ],
  },
  {
    id: 'molokhia-simple',
    ar: 'ملوخية بتقلية خفيفة (تقديري)',
    en: 'Molokhia with a little garlic oil (estimated)',
    countryCodes: ['EG'],
    ingredients: [
      ['molokhia-leaf-cooked', 400],
      ['water', 250],
      ['garlic', 15],
    ],
    oilG: 10,
    cookedYieldG: 675,
    servings: 3,
    prepMinutes: 20,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'اغلي المية وقلّب فيها الملوخية المخرّطة.',
        en: 'Bring the water to the boil and stir in the finely chopped molokhia.',
      },
      {
        ar: 'حمّر التوم في الزيت لحد ما لونه يبقى دهبي، وقلّبه مع الملوخية.',
        en: "Fry the garlic in the oil until it's golden, and stir it into the molokhia.",
      },
    ],
  },
  {
    id: 'lentil-soup',
    ar: 'شوربة عدس سهلة',
    en: 'Simple lentil soup',
    countryCodes: ['EG', 'JO', 'SY'],
    ingredients: [
      ['lentils-cooked', 400],
      ['carrot', 100],
      ['onion', 100],
      ['tomato', 100],
      ['water', 300],
    ],
    oilG: 10,
    cookedYieldG: 1000,
    servings: 3,
    prepMinutes: 25,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'شوّح البصل والجزر والطماطم في الزيت لحد ما يطروا.',
        en: 'Soften the onion, carrot and tomato in the oil.',
      },
      {
        ar: 'ضيف العدس والمية، وسيبهم على نار هادية لحد ما الجزر يستوي، واضربهم في الخلاط.',
        en: 'Add the lentils and water, simmer until the carrot is cooked, and blend.',
      },
    ],
  },
  {
    id: 'bamia-tomato',
    ar: 'بامية بالطماطم (تقديري)',
    en: 'Okra with tomato (estimated)',
    countryCodes: ['EG', 'IQ'],
    ingredients: [
      ['okra-cooked', 400],
      ['tomato', 250],
      ['onion', 100],
      ['garlic', 10],
    ],
    oilG: 15,
    cookedYieldG: 750,
    servings: 3,
    prepMinutes: 25,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'شوّح البصل والتوم في الزيت لحد ما يدبلوا، وضيف الطماطم وسيبها تتسبّك على نار هادية.',
        en: 'Soften the onion and garlic in the oil, add the tomato and simmer it into a sauce.',
      },
      { ar: 'ضيف البامية وسيبها على نار هادية ١٠ دقايق.', en: 'Add the okra and simmer for 10 minutes.' },
    ],
  },
  {
    id: 'tuna-salad',
    ar: 'سلطة تونة بالعيش',
    en: 'Tuna salad with bread',
    countryCodes: ['EG'],
    ingredients: [
      ['tuna-water', 130],
      ['tomato', 100],
      ['cucumber', 100],
      ['lettuce', 50],
      ['pita-white', 45],
    ],
    cookedYieldG: 425,
    servings: 1,
    prepMinutes: 10,
    equipment: [],
    instructions: [
      {
        ar: 'قطّع الطماطم والخيار والخس، وقلّب معاهم التونة.',
        en: 'Chop the tomato, cucumber and lettuce, and mix in the tuna.',
      },
      { ar: 'قدّمها مع العيش.', en: 'Eat it with the bread.' },
    ],
  },
  {
    id: 'oats-yogurt',
    ar: 'شوفان وزبادي وموز',
    en: 'Oats, yogurt and banana',
    countryCodes: ['EG'],
    ingredients: [
      ['oats-dry', 50],
      ['yogurt-plain', 200],
      ['banana', 100],
    ],
    cookedYieldG: 350,
    servings: 1,
    prepMinutes: 5,
    equipment: [],
    instructions: [
      {
        ar: 'قلّب الشوفان مع الزبادي، وحط عليه الموز مقطّع.',
        en: 'Mix the oats with the yogurt, and top them with the sliced banana.',
      },
    ],
  },
  {
    id: 'hummus-simple',
    ar: 'حمص بالطحينة (تقديري)',
    en: 'Hummus (estimated)',
    countryCodes: ['SY', 'JO', 'LB', 'PS'],
    ingredients: [
      ['chickpeas-cooked', 300],
      ['tahini', 40],
      ['lemon-juice', 30],
      ['garlic', 5],
      ['water', 60],
    ],
    cookedYieldG: 435,
    servings: 3,
    prepMinutes: 10,
    equipment: [],
    instructions: [
      {
        ar: 'اضرب كل المكونات في الخلاط لحد ما تنعم، وزوّد المية شوية شوية.',
        en: 'Blend everything until smooth, adding the water little by little.',
      },
    ],
  },
  {
    id: 'mujadara-simple',
    ar: 'مجدّرة سهلة (تقديري)',
    en: 'Simple mujadara (estimated)',
    countryCodes: ['SY', 'JO', 'LB'],
    ingredients: [
      ['lentils-cooked', 300],
      ['rice-cooked', 300],
      ['onion', 150],
    ],
    oilG: 15,
    cookedYieldG: 745,
    servings: 3,
    prepMinutes: 25,
    equipment: ['stove'],
    instructions: [
      { ar: 'حمّر البصل في الزيت لحد ما لونه يبقى بني.', en: "Fry the onion in the oil until it's brown." },
      {
        ar: 'سخّن العدس والرز مع بعض، وحط عليهم البصل.',
        en: 'Warm the lentils and rice together, and top them with the onion.',
      },
    ],
  },
  {
    id: 'tabbouleh-simple',
    ar: 'تبولة ببرغل مطبوخ (تقديري)',
    en: 'Tabbouleh with cooked bulgur (estimated)',
    countryCodes: ['SY', 'LB', 'JO'],
    ingredients: [
      ['bulgur-cooked', 150],
      ['parsley', 100],
      ['tomato', 200],
      ['lemon-juice', 50],
    ],
    oilG: 10,
    cookedYieldG: 510,
    servings: 2,
    prepMinutes: 15,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'قطّع البقدونس والطماطم ناعم، وقلّبهم مع البرغل وعصير الليمون والزيت.',
        en: 'Chop the parsley and tomato finely, and mix them with the bulgur, lemon juice and oil.',
      },
    ],
  },
  {
    id: 'kabsa-inspired',
    ar: 'رز وفراخ على طريقة الكبسة (تقديري)',
    en: 'Rice and chicken, kabsa style (estimated)',
    countryCodes: ['SA'],
    ingredients: [
      ['rice-cooked', 500],
      ['chicken-breast-cooked', 400],
      ['tomato', 150],
      ['onion', 100],
    ],
    oilG: 15,
    cookedYieldG: 1150,
    servings: 3,
    prepMinutes: 25,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'شوّح البصل في الزيت لحد ما يدبل، وضيف الطماطم وسيبها تتسبّك على نار هادية.',
        en: 'Soften the onion in the oil, add the tomato and simmer it into a sauce.',
      },
      {
        ar: 'قلّب الرز في الصلصة لحد ما يسخن، وحط فوقه الفراخ المستوية وهي سخنة.',
        en: "Stir the rice into the sauce and keep stirring until it's hot, then lay the hot, cooked chicken on top.",
      },
    ],
  },
  {
    id: 'couscous-vegetables',
    ar: 'كسكسي بالخضار (تقديري)',
    en: 'Couscous and vegetables (estimated)',
    countryCodes: ['MA', 'TN', 'DZ'],
    ingredients: [
      ['couscous-cooked', 400],
      ['chickpeas-cooked', 200],
      ['carrot', 150],
      ['zucchini-cooked', 150],
      ['tomato', 150],
    ],
    oilG: 10,
    cookedYieldG: 1060,
    servings: 3,
    prepMinutes: 25,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'شوّح الجزر والطماطم في الزيت على نار هادية لحد ما يطروا، وضيف الكوسة والحمص وسيبهم لحد ما الكوسة تطرى.',
        en: 'Soften the carrot and tomato in the oil over a low heat, then add the zucchini and chickpeas and cook until the zucchini is soft.',
      },
      { ar: 'حط الخضار على الكسكسي وقدّمه سخن.', en: 'Serve the vegetables over the warm couscous.' },
    ],
  },
  {
    id: 'shakshuka-inspired',
    ar: 'بيض بالطماطم على طريقة الشكشوكة (تقديري)',
    en: 'Eggs in tomato, shakshuka style (estimated)',
    countryCodes: ['TN', 'EG'],
    ingredients: [
      ['egg-raw', 200],
      ['tomato', 300],
      ['onion', 100],
      ['red-pepper', 100],
    ],
    oilG: 10,
    cookedYieldG: 650,
    servings: 2,
    prepMinutes: 25,
    equipment: ['stove'],
    instructions: [
      {
        ar: 'شوّح البصل والفلفل في الزيت لحد ما يدبلوا، وضيف الطماطم وسيبها تتسبّك على نار هادية.',
        en: 'Soften the onion and pepper in the oil, add the tomato and let it simmer until you have a sauce.',
      },
      {
        ar: 'اكسر البيض فوق الصلصة، وغطّيها لحد ما البيض يستوي كله.',
        en: "Break the eggs into the sauce, cover the pan, and cook until they're firm all the way through.",
      },
    ],
  },
  {
    id: 'fish-rice',
    ar: 'سمك ورز وسلطة',
    en: 'Fish, rice and salad',
    countryCodes: ['EG', 'IQ'],
    ingredients: [
      ['tilapia-cooked', 300],
      ['rice-cooked', 300],
      ['tomato', 150],
      ['cucumber', 150],
      ['lemon-juice', 20],
    ],
    cookedYieldG: 920,
    servings: 2,
    prepMinutes: 10,
    equipment: [],
    instructions: [
      {
        ar: 'حط عصير الليمون على الطماطم والخيار المقطّعين، وقدّمهم مع السمك والرز.',
        en: 'Serve the fish with the rice, and pour the lemon juice over the chopped tomato and cucumber.',
      },
    ],
  },
]);
