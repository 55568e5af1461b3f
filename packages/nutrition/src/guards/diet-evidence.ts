/*
 * Works out from the wording of a food's names, and of its ingredients' names, which allergens and
 * animal foods it holds. The names are joined into one text, look-alike terms are taken out of it,
 * and what remains is searched for the terms of each kind. The matchers are built once, when the
 * module loads, and shared by all calls. The flags are evidence only: comparing them with a food's
 * recorded data is left to the caller.
 */
import type { FoodNames } from '../foods/food';
import * as terms from './diet-terms';
import { holds, without } from './terms';

/** The parts of a food that name what is in it. */
export type NamedFood = {
  readonly names: FoodNames;
  /**
   * The written-out undefined lets a caller pass on a meta that may be missing.
   */
  readonly meta?:
    | {
        readonly group?: string;
        readonly ingredients?: readonly { readonly names: { readonly en: string } }[];
      }
    | undefined;
};

/** What a food's names show that it holds. */
export type DietEvidence = {
  readonly milk: boolean;
  readonly wheat: boolean;
  /**
   * True whenever wheat is, and also for other grains, as with barley.
   */
  readonly gluten: boolean;
  readonly egg: boolean;
  readonly soy: boolean;
  readonly sesame: boolean;
  readonly treeNut: boolean;
  readonly peanut: boolean;
  readonly fish: boolean;
  readonly shellfish: boolean;
  readonly meat: boolean;
  /**
   * Kept apart from the fish and shellfish flags, which stand for allergens; this one bears on the
   * vegetarian claim.
   */
  readonly seafood: boolean;
  readonly pork: boolean;
  /** A meatless or imitation product: what its name says of meat and fish doesn't count. */
  readonly meatFree: boolean;
};

/**
 * Each of these has to run before its matching search, or a look-alike would count as the real
 * thing.
 */
const withoutLikeWheat = without(...terms.LIKE_WHEAT);
const withoutLikeDairy = without(...terms.LIKE_DAIRY);
const withoutLikeEgg = without(...terms.LIKE_EGG);
const withoutLikeSoy = without(...terms.LIKE_SOY);
const withoutLikeTreeNut = without(...terms.LIKE_TREE_NUT);
const withoutLikeFish = without(...terms.LIKE_FISH);
const withoutLikeMeat = without(...terms.LIKE_MEAT);
const withoutLikePork = without(...terms.LIKE_PORK);

const isMeatless = holds(...terms.MEATLESS);
const isWheatFreeDish = holds(terms.WHEAT_FREE_DISHES);
const isGlutenFreeName = holds(terms.GLUTEN_FREE_NAME);
const isOil = holds(terms.OIL_NAME);
const namesSoyItself = holds(terms.SOY_NAME);
const hasWheat = holds(...terms.WHEAT);
const hasGluten = holds(...terms.GLUTEN);
const hasDairy = holds(...terms.DAIRY);
const hasEgg = holds(...terms.EGG);
const hasSoy = holds(...terms.SOY);
const hasSesame = holds(...terms.SESAME);
const hasTreeNut = holds(...terms.TREE_NUT);
const hasPeanut = holds(...terms.PEANUT);
const hasLupin = holds(...terms.LUPIN);
const hasFish = holds(...terms.FISH);
const hasShellfish = holds(...terms.SHELLFISH);
const hasMeat = holds(...terms.MEAT);
const hasSeafood = holds(...terms.SEAFOOD);
const hasPork = holds(...terms.PORK);
const hasArabicBacon = holds(terms.ARABIC_BACON);
const withoutLikeArabicBacon = without(terms.LIKE_ARABIC_BACON);
const isPorkFreeName = holds(terms.PORK_FREE_NAME);

export function dietEvidence(food: NamedFood): DietEvidence {
  // The exemptions for a wheat-free dish, a gluten-free name, an oil or a pork-free name read this
  // name alone, so an ingredient can't earn one for the whole food.
  const { en } = food.names;
  const text = evidenceText(food);
  const wheatText = withoutLikeWheat(text);
  const meatText = withoutLikeMeat(text);
  const meatFree = isMeatless(text);
  // A wheat-free dish is cleared of wheat only; gluten is still searched for below.
  const wheat = !isWheatFreeDish(en) && hasWheat(wheatText);
  // A meat-free product loses its fish, shellfish, meat, seafood and pork flags, but milk, egg,
  // soy and the other allergens still count. Soy in an oil counts only if the name also matches
  // the soy name. A pork-free name cancels the Arabic bacon match, not a match on the pork terms.
  return {
    meatFree,
    wheat,
    gluten: wheat || (!isGlutenFreeName(en) && hasGluten(wheatText)),
    milk: hasDairy(withoutLikeDairy(text)),
    egg: hasEgg(withoutLikeEgg(text)),
    soy: hasSoy(withoutLikeSoy(text)) && (!isOil(en) || namesSoyItself(en)),
    sesame: hasSesame(text),
    treeNut: hasTreeNut(withoutLikeTreeNut(text)),
    peanut: hasPeanut(text),
    fish: !meatFree && hasFish(withoutLikeFish(text)),
    shellfish: !meatFree && hasShellfish(meatText),
    meat: !meatFree && hasMeat(meatText),
    seafood: !meatFree && hasSeafood(meatText),
    pork:
      !meatFree &&
      (hasPork(withoutLikePork(meatText)) ||
        (hasArabicBacon(withoutLikeArabicBacon(text)) && !isPorkFreeName(en))),
  };
}

/** Lupin beans, their flour, and what is made with them. */
export const isOfLupin = (food: NamedFood): boolean => hasLupin(evidenceText(food));

/** A food's names and those of its ingredients, in one text. */
export function evidenceText({ names, meta }: NamedFood): string {
  // A food without meta or ingredients is judged by its own names.
  const ingredients = (meta?.ingredients ?? []).map((ingredient) => ingredient.names.en);
  // The bar keeps the end of one name and the start of the next from reading as one phrase.
  return [names.en, names.ar, names.arEG ?? '', ...ingredients].join(' | ');
}
