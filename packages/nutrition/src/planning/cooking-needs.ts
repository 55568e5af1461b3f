import type { FoodRecord } from '../foods/food';
import { holds, words } from '../guards/terms';

/** What has to be there before a food can be eaten. */
export type CookingNeeds = {
  readonly minutes: number;
  readonly equipment: readonly string[];
  /** It stands on the stove by itself, and is cooked for more than one. */
  readonly isPot: boolean;
};

const NOTHING: CookingNeeds = { minutes: 0, equipment: [], isPot: false };
const onStove = (minutes: number): CookingNeeds => ({ minutes, equipment: ['stove'], isPot: false });
const SLOW_MEAT: CookingNeeds = { minutes: 60, equipment: ['stove'], isPot: true };
const IN_OVEN: CookingNeeds = { minutes: 60, equipment: ['oven'], isPot: true };

const isBaked = holds(words('baked|roast(?:ed)?|oven-roasted'));
const isOnBone = holds(words('drumsticks?|wings?|legs?|duck|pigeon|quail|goose'));
const isQuick = holds(
  words('minced|burgers?|steaks?|fillets?|fried|pan-seared|grilled|livers?|frankfurters?|nuggets|strips'),
);

/** Dishes tell it themselves; a plain food, such as boiled beef, by how it is cooked. Beans come from the tin. */
export function cookingNeeds({ names: { en }, state, meta, dietaryTags }: FoodRecord): CookingNeeds {
  if (meta?.kind === 'dish' || meta?.prepMinutes) {
    const { prepMinutes: minutes = 0, equipment = [] } = meta;
    return { minutes, equipment, isPot: dietaryTags.includes('family_pot') };
  }
  if (state !== 'cooked') return NOTHING;
  if (isBaked(en)) return IN_OVEN;
  switch (meta?.group) {
    case 'eggs':
      return onStove(8);
    case 'grains':
    case 'pasta_noodles':
      return onStove(20);
    case 'vegetables':
    case 'fish_seafood':
      return onStove(15);
    case 'meat':
    case 'poultry':
      if (!isQuick(en)) return SLOW_MEAT;
      return onStove(isOnBone(en) ? 40 : 15);
    default:
      return NOTHING;
  }
}
