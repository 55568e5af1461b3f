import { databaseFoods } from '../foods/food-database';
import { searchFoodsV2 } from '../search/search-foods-v2';
import { parseMealTextLocal } from './meal-text';

/** Meals as people type them, and what stands in them. */
const MEALS = [
  'فطرت ٣ معالق فول بزيت حار ونص رغيف بلدي وكوباية شاي بمعلقة سكر',
  'نص كيلو كفتة أنا وصاحبي ورز لكل واحد',
  '3 beidat ma2leyeen w 3eish baladi w shay b laban',
  'chicken breast 150g, half a cup of rice and a salad without dressing',
  'مكرونة بشامل حته كبيره وسلطه خضرا',
];
const WORDS = [
  'فول',
  'رغيف بلدي',
  'شاي',
  'كفتة',
  'رز',
  'beid',
  'chicken breast',
  'rice',
  'salad',
  'مكرونة بشاميل',
];

export default [
  {
    name: `${MEALS.length} typed meals`,
    run: () => MEALS.map((meal) => parseMealTextLocal(meal, databaseFoods(), { country: 'EG' })),
    // A search for their foods, one by one.
    yardstick: () => WORDS.map((word) => searchFoodsV2(word, databaseFoods())),
    limit: 8,
  },
  {
    name: 'a meal of 600 signs that are four words each',
    run: () => parseMealTextLocal('ﷺ'.repeat(600), databaseFoods()),
    // As many words, in six meals.
    yardstick: () => [1, 2, 3, 4, 5, 6].map(() => parseMealTextLocal('ﷺ'.repeat(100), databaseFoods())),
    limit: 2,
  },
];
