import type { LocalizedText } from '@velmo/contracts';
import type { FoodNames } from '../foods/food';
import type { AmountMap } from '../foods/nutrients';
import type { MealComponent } from '../meals/meal-component';
import { dietEvidence, evidenceText, type NamedFood } from './diet-evidence';
import { GELATIN_TERMS } from './gelatin-terms';
import * as terms from './halal-terms';
import { holds, without } from './terms';

/** Why a food is not halal. */
export type HaramReason = 'pork' | 'alcohol' | 'gelatin' | 'blood' | 'haram_animal';

/** Grams of alcohol, in 100 g of a food or in what was eaten, that still count as a trace. */
export const ALCOHOL_TRACE_G = 0.5;

export const HARAM_LABEL: Readonly<Record<HaramReason, LocalizedText>> = Object.freeze({
  pork: { ar: 'فيه خنزير أو مشتقاته', en: 'Contains pork or pork products' },
  alcohol: { ar: 'فيه كحول', en: 'Contains alcohol' },
  gelatin: {
    ar: 'فيه جيلاتين مصدره مش مكتوب',
    en: "Contains gelatine, but the label doesn't say what it's made from",
  },
  blood: { ar: 'فيه دم', en: 'Contains blood' },
  haram_animal: { ar: 'لحم حيوان مش حلال', en: 'Meat from a non-halal animal' },
});

/** A food, or as much of one as is known: its names and an empty list of tags will do. */
export type JudgedFood = NamedFood & {
  readonly dietaryTags: readonly string[];
  readonly micros?: AmountMap | undefined;
  /** The ingredients as a packet prints them. */
  readonly ingredientsText?: string | undefined;
};

const isKeptDespiteAlcoholTag = holds(...terms.ALCOHOL_KEPT_NAME);
const withoutLikeAlcohol = without(...terms.LIKE_ALCOHOL);
const withoutLikeListedPork = without(...terms.LIKE_LISTED_PORK);
const withoutLikeBlood = without(...terms.LIKE_BLOOD);
const withoutLikeHaramAnimal = without(...terms.LIKE_HARAM_ANIMAL);
const hasAlcohol = holds(...terms.ALCOHOL);
const listsPork = holds(...terms.LISTED_PORK);
const hasGelatin = holds(...GELATIN_TERMS, terms.GELATIN_ADDITIVE);
const hasHalalGelatin = holds(...terms.HALAL_GELATIN);
const hasBlood = holds(...terms.BLOOD);
const hasHaramAnimal = holds(...terms.HARAM_ANIMAL);

/** Why the food is haram, or null for a halal one. No setting turns this off. */
export function haramReason(food: JudgedFood): HaramReason | null {
  if (food.dietaryTags.includes('not_halal')) return 'haram_animal';
  const text = `${evidenceText(food)} | ${food.ingredientsText ?? ''}`;
  if (isPork(food)) return 'pork';
  if (isAlcoholic(food, text)) return 'alcohol';
  if ((food.dietaryTags.includes('contains_gelatin') || hasGelatin(text)) && !hasHalalGelatin(text)) {
    return 'gelatin';
  }
  if (hasBlood(withoutLikeBlood(text))) return 'blood';
  return hasHaramAnimal(withoutLikeHaramAnimal(text)) ? 'haram_animal' : null;
}

export function isHalal(food: JudgedFood): boolean {
  return haramReason(food) === null;
}

export function isHalalComponent(component: Pick<MealComponent, 'names' | 'microSnapshot'>): boolean {
  return isHalal({ names: component.names, dietaryTags: [], micros: component.microSnapshot });
}

function isPork(food: JudgedFood): boolean {
  return (
    food.dietaryTags.includes('contains_pork') ||
    dietEvidence(food).pork ||
    listsPork(withoutLikeListedPork(food.ingredientsText ?? ''))
  );
}

/** A tag alone doesn't make vinegar alcoholic, nor a food whose alcohol is known to be a trace. */
function isAlcoholic(food: JudgedFood, text: string): boolean {
  const alcoholG = food.micros?.alcoholG;
  if (alcoholG !== undefined && alcoholG > ALCOHOL_TRACE_G) return true;
  const isTagged = food.dietaryTags.includes('contains_alcohol') && alcoholG === undefined;
  if (isTagged && !isKeptDespiteAlcoholTag(namesOf(food.names))) return true;
  return hasAlcohol(withoutLikeAlcohol(text));
}

function namesOf(names: FoodNames): string {
  return `${names.en} ${names.ar}`;
}
