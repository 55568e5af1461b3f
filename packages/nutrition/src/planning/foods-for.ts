import { onceEach } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { mainIngredientOf } from '../foods/plate-traits';
import type { ReferencePerson } from '../intakes/reference-intakes';

/**
 * Soft and raw eggs, raw meat, also cured, loose milk, cheese with mould or aged in a jar, drinks that ferment by themselves and fish that is
 * raw, smoked or salted may bring germs that harm an unborn child, and swordfish has much mercury.
 */
const RISKY_IN_PREGNANCY: ReadonlySet<string> = new Set([
  'egg-soft-boiled',
  'egg-poached',
  'eggs-benedict-turkey',
  'tr-cilbir',
  'tn-brik-egg-tuna',
  'hollandaise-sauce',
  'pasta-carbonara-turkey',
  'tiramisu',
  'chocolate-mousse',
  'lev-kibbeh-nayyeh',
  'basterma',
  'eg-eggs-basterma',
  'eg-sandwich-egg-basterma',
  'salami-beef',
  'milk-cow-farm',
  'cheese-brie',
  'cheese-blue',
  'eg-mish',
  'lev-shanklish',
  'blue-cheese-dressing',
  'kombucha',
  'oysters-raw',
  'swordfish-grilled',
  'feseekh',
  'renga',
  'sardines-salted',
  'salmon-smoked',
  'smoked-salmon-croissant',
  'salmon-poke-bowl',
  'tuna-poke-bowl',
  'sushi-salmon-roll',
  'sushi-salmon-nigiri',
  'sushi-philadelphia-roll',
]);

/** The vitamin A in liver harms it too. */
const isSafeInPregnancy = (food: FoodRecord): boolean =>
  !RISKY_IN_PREGNANCY.has(food.id) && mainIngredientOf(food) !== 'liver';

/** What may be planned for somebody or suggested to them. The same list for the same foods. */
export const foodsFor = (
  context: ReferencePerson['context'],
  foods: readonly FoodRecord[],
): readonly FoodRecord[] => (context === 'pregnancy' ? safeInPregnancy(foods) : foods);

const safeInPregnancy = onceEach((foods: readonly FoodRecord[]): readonly FoodRecord[] =>
  foods.filter(isSafeInPregnancy),
);
