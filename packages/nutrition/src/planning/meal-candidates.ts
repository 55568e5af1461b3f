import type { LocalizedText } from '@velmo/contracts';
import { acceptedSlots, isDish } from '../foods/food-roles';
import type { MealTemplate } from '../foods/meal-templates';
import type { MainIngredient } from '../foods/plate-traits';
import { regionOfCuisine } from '../foods/regions';
import { assembleMeal } from './assembled-meal';
import { chosenKitchens, kitchenOf } from './chosen-kitchens';
import { hasMilk } from './food-exclusions';
import { mainOf } from './meal-facts';
import { canBeThere } from './packed-lunch';
import type { PlanSlot } from './plan-slots';
import type { PlannerKitchen } from './planner-kitchen';
import type { SeededDraws } from './seeded-draws';
import { makeItem, type SizedItem } from './sized-item';
import type { SlotPantry } from './slot-pantry';

/** A meal that a slot may get, as its foods stand before a day fits them. */
export type CandidateMeal = {
  readonly key: string;
  readonly template?: { readonly id: string; readonly names: LocalizedText };
  readonly items: readonly SizedItem[];
  /** How good it is to begin with. */
  readonly bonus: number;
};

const TRIES = 14;
const TRIES_FOR_MAIN_MEALS = 26;
const TEMPLATE_BONUS = 2.3;
const HOME_TEMPLATE_BONUS = 3.3;
/** Iftar begins with dates and soup, as no other dinner does. */
const OWN_SLOT_BONUS = 1.3;

/** The ready-made meals of a slot that the user may have whole. */
export function templateMeals(
  { prefs, allowed, isAcceptedCuisine, isAtHome, isVegetarian, opening }: PlannerKitchen,
  templates: readonly MealTemplate[],
  { slot }: PlanSlot,
): CandidateMeal[] {
  const eatsBread = !prefs.intolerances.includes('gluten') && !prefs.allergies.includes('wheat');
  const isForUser = ({ tags, costTier }: MealTemplate) =>
    // Soy milk is for those who have none from cows, and its price is counted like any other.
    tags.includes('dairy_free') ? !hasMilk(prefs) : costTier <= prefs.budget.tier + 1;
  const chosen = chosenKitchens(prefs);
  const ownKitchens = new Set(templates.map(({ cuisine }) => regionOfCuisine(cuisine)));
  // Indian food has no ready-made meals of its own, but Dubai's have dal and paneer.
  const isFromChosenKitchen = ({ items }: MealTemplate) => {
    const kitchen = kitchenOf(items.flatMap(({ foodId }) => allowed.get(foodId) ?? []));
    return kitchen !== undefined && chosen.includes(kitchen) && !ownKitchens.has(kitchen);
  };
  return templates
    .filter(
      (template) =>
        acceptedSlots(slot).includes(template.slot) &&
        (isAcceptedCuisine(template.cuisine) || isFromChosenKitchen(template)) &&
        isAtHome(template.cuisine, template.countries) &&
        // Ful with potatoes is for those who can have no bread.
        !(eatsBread && template.tags.includes('gluten_free')) &&
        (isVegetarian || !template.tags.includes('for_meat')) &&
        isForUser(template) &&
        (slot !== 'iftar' || isForIftar(template)),
    )
    .flatMap(({ id, names, cuisine, countries, slot: ownSlot, items: planned }) => {
      // What a country has adopted is eaten there: dal in Dubai.
      const isAdopted = countries.includes(prefs.country);
      const items = planned.flatMap((item) => {
        const food = allowed.get(item.foodId);
        const isFit = food && (isAdopted || !isDish(food) || isAcceptedCuisine(food.meta?.cuisine));
        return isFit && canBeThere(food, slot, prefs) ? [makeItem(food, item)] : [];
      });
      if (items.length < planned.length) return [];
      if (slot === 'iftar' && BREAKFAST_MAINS.includes(mainOf(items))) return [];
      if (slot === 'iftar' && opening && items.every(({ food }) => food !== opening.food)) {
        items.unshift(makeItem(opening.food, opening));
      }
      const bonus =
        (prefs.cuisines.includes(cuisine) || !isAcceptedCuisine(cuisine)
          ? HOME_TEMPLATE_BONUS
          : TEMPLATE_BONUS) + (ownSlot === slot ? OWN_SLOT_BONUS : 0);
      return [{ key: `t:${id}`, template: { id, names }, items, bonus }];
    });
}

const BREAKFAST_MAINS: readonly (MainIngredient | null)[] = ['egg', 'cheese', 'fava'];

/** Nobody breaks a day's fast with a dinner of cheese, nor with a sandwich from the street. */
const isForIftar = ({ slot, tags }: MealTemplate): boolean =>
  slot !== 'dinner' && !tags.includes('street_food');

/** New meals for a slot, each once; `known` holds those of the days before, since many come again. */
export function assembledMeals(
  slot: PlanSlot,
  { pantry, known }: { readonly pantry: SlotPantry; readonly known: Map<string, CandidateMeal> },
  draws: SeededDraws,
): CandidateMeal[] {
  const meals = new Set<CandidateMeal>();
  for (let tries = slot.main ? TRIES_FOR_MAIN_MEALS : TRIES; tries > 0; tries--) {
    const portions = assembleMeal({ slot, pantry, draws });
    if (portions === 'stop') break;
    if (portions === 'skip') continue;
    const ids = portions.map(([{ id }]) => id).sort();
    const key = `a:${ids.join('+')}`;
    const meal = known.get(key) ?? {
      key,
      items: portions.map(([food, grams]) => makeItem(food, grams === undefined ? {} : { grams })),
      bonus: 0,
    };
    known.set(key, meal);
    meals.add(meal);
  }
  return [...meals];
}
