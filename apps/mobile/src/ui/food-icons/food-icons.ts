import { bakery } from './drawings/bakery';
import { bowls } from './drawings/bowls';
import { dishes } from './drawings/dishes';
import { drinks } from './drawings/drinks';
import { eggsAndDairy } from './drawings/eggs-and-dairy';
import { fruit } from './drawings/fruit';
import { handsAndTools } from './drawings/hands-and-tools';
import { jarsAndSauces } from './drawings/jars-and-sauces';
import { meats } from './drawings/meat';
import { seafood } from './drawings/seafood';
import { snacksAndStaples } from './drawings/snacks-and-staples';
import { streetFood } from './drawings/street-food';
import { sweets } from './drawings/sweets';
import { vegetables } from './drawings/vegetables';
import { type FoodIconId, ICON_ORDER } from './icon-order';
import type { FoodDrawing, Parts } from './icon-shape';

const sketches: Readonly<Record<FoodIconId, () => Parts>> = {
  ...bakery,
  ...bowls,
  ...dishes,
  ...drinks,
  ...eggsAndDairy,
  ...fruit,
  ...handsAndTools,
  ...jarsAndSauces,
  ...meats,
  ...seafood,
  ...snacksAndStaples,
  ...streetFood,
  ...sweets,
  ...vegetables,
};

/** Every icon by its id, in a fixed order. */
export const FOOD_ICONS = drawnWhenAsked();

export const FOOD_ICON_IDS: readonly string[] = Object.freeze(Object.keys(FOOD_ICONS));

/** The icon of an id, or an empty plate for one that has none. */
export function foodDrawing(id?: string): FoodDrawing {
  return id !== undefined && Object.hasOwn(FOOD_ICONS, id) ? FOOD_ICONS[id as FoodIconId] : FOOD_ICONS.plate;
}

function drawnWhenAsked() {
  const properties = Object.fromEntries(ICON_ORDER.map((id) => [id, drawnOnce(sketches[id])]));
  return Object.freeze(Object.defineProperties({}, properties)) as Readonly<Record<FoodIconId, FoodDrawing>>;
}

/** An icon's geometry is worked out when the icon is first asked for: all 182 at once would hold up a phone. */
function drawnOnce(sketch: () => Parts): PropertyDescriptor {
  let drawing: FoodDrawing | undefined;
  const get = () => {
    drawing ??= sketch().flat();
    return drawing;
  };
  return { enumerable: true, get };
}
