/*
 * Tells plain juice, milk-like, plain and diet drinks apart by English and Arabic words in a
 * food's names. Most tests pair a list that lets a food in with one that keeps it out, and the
 * second wins. The sugary drink term of the grades spares what passes as plain juice or milk-like.
 */
import type { FoodRecord } from '../foods/food';
import { holds, words } from '../guards/terms';

// What a drink is, as its names tell: the food tables have no field for it.

const MILK = holds(
  words('milk', 'laban', 'kefir', 'buttermilk', 'ayran', 'doogh'),
  'لبن',
  'حليب',
  'رايب',
  'زبادي',
);
/**
 * Overrules even the dairy group: a drink named "Chocolate milk" with 10 g of sugar isn't
 * milk-like, so it gets the 4 points for sugary drinks.
 */
const FLAVOURED = holds(
  words(
    'chocolate',
    'cocoa',
    'flavored',
    'flavoured',
    'sweetened',
    'strawberry',
    'vanilla',
    'banana',
    'shake',
    'shakes',
    'malted',
  ),
  'شوكولاتة',
  'بالفراولة',
  'بالموز',
  'محلى',
);
const JUICE = holds(words('juice'), 'عصير');
const SWEETENED_JUICE = holds(
  words('drink', 'nectar', 'cocktail', 'punch', 'sweetened', 'ade'),
  'نكتار',
  'مشروب',
  'محلى',
);
const PLAIN_DRINK = holds(
  words(
    'water',
    'tea',
    'coffee',
    'espresso',
    'americano',
    'herbal',
    'infusion',
    'tisane',
    'mint',
    'anise',
    'karkade',
    'hibiscus',
  ),
  'مياه',
  'ماء',
  'شاي',
  'قهوة',
  'ينسون',
  'نعناع',
  'كركديه',
  'إسبريسو',
);
const DIET_DRINK = holds(
  words(
    'diet',
    'zero',
    'soda',
    'cola',
    'energy',
    'sweetener',
    'sweetened',
    'sucralose',
    'aspartame',
    'stevia',
    'saccharin',
  ),
  'دايت',
  'زيرو',
  'محلي صناعي',
  'مشروب طاقة',
  'كولا',
  'صودا',
);

/**
 * Both names are searched as one text, so a word in either language is enough.
 */
const namesOf = ({ names }: FoodRecord): string => `${names.en} ${names.ar}`;

export const isPlainJuice = (food: FoodRecord): boolean =>
  JUICE(namesOf(food)) && !SWEETENED_JUICE(namesOf(food));

/** Its sugar is the milk's own. */
export const isMilkLike = (food: FoodRecord): boolean =>
  (food.meta?.group === 'dairy' || MILK(namesOf(food))) &&
  !food.dietaryTags.includes('processed') &&
  !FLAVOURED(namesOf(food));

/**
 * "Diet iced tea" has a plain word, but the diet word rules it out.
 */
export const isPlainDrink = (food: FoodRecord): boolean => PLAIN_DRINK(namesOf(food)) && !isDietDrink(food);

export const isDietDrink = (food: FoodRecord): boolean => DIET_DRINK(namesOf(food));
