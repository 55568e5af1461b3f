/*
 * Brings a food's allergens, diet tags and Arabic names into line with what its names, group and
 * nutrients show. The steps run in a fixed order, because each needs the one before: evidence,
 * then allergens, then tags, then names. None of them alters the food it is given. The allergen
 * and name steps return their input object when they have nothing to change, and the final
 * comparison relies on that.
 */
import type { Allergen } from '@velmo/contracts';
import type { Allergens, FoodNames, FoodRecord } from '../foods/food';
import { type DietEvidence, dietEvidence, evidenceText } from './diet-evidence';
import {
  ALCOHOL_DESSERT_NAME,
  MEATLESS_NAME,
  PLANT_MILK_NAME,
  PORK_FREE_NAME,
  SAFE_GELATIN_NAME,
} from './diet-terms';
import { GELATIN_TERMS } from './gelatin-terms';
import { holds } from './terms';

/** Above it, in mg per 100 g, something of an animal is in the food. */
const ANIMAL_CHOLESTEROL_MG = 5;
/**
 * The comparison is strict: exactly 0.5 g gets no tag.
 */
const TRACE_OF_ALCOHOL_G = 0.5;

const isPlantMilk = holds(PLANT_MILK_NAME);
/**
 * A meatless name counts as pork-free too.
 */
const isPorkFreeName = holds(MEATLESS_NAME, PORK_FREE_NAME);
const isAlcoholDessert = holds(...ALCOHOL_DESSERT_NAME);
const hasGelatin = holds(...GELATIN_TERMS);
const isSafeGelatin = holds(...SAFE_GELATIN_NAME);

/**
 * Pairs each evidence flag with its allergen key, as the spelling can differ: treeNut and
 * tree_nut. Gluten, meat, seafood and pork are left out, since they affect tags only.
 */
const SHOWN_ALLERGENS: readonly (readonly [keyof DietEvidence, Allergen])[] = [
  ['milk', 'milk'],
  ['wheat', 'wheat'],
  ['egg', 'egg'],
  ['soy', 'soy'],
  ['sesame', 'sesame'],
  ['treeNut', 'tree_nut'],
  ['peanut', 'peanut'],
  ['fish', 'fish'],
  ['shellfish', 'shellfish'],
];

/**
 * The food with allergens and diet tags that agree with its group and names. Allergens are only ever added, diet
 * claims only taken away. A food that needs no change comes back itself.
 */
export function guardDietTags(food: FoodRecord): FoodRecord {
  const evidence = dietEvidence(food);
  const allergens = guardedAllergens(food, evidence);
  const tags = guardedTags(food, evidence, allergens);
  const names = guardedNames(food.names, tags);
  // Names and allergens are compared by identity, tags by content. Size alone wouldn't do: when
  // 'vegan' gives way to 'contains_gelatin' there is still one tag.
  const isUnchanged =
    names === food.names &&
    allergens === food.allergens &&
    tags.size === food.dietaryTags.length &&
    food.dietaryTags.every((tag) => tags.has(tag));
  return isUnchanged ? food : { ...food, names, allergens, dietaryTags: [...tags] };
}

function guardedAllergens(food: FoodRecord, evidence: DietEvidence): Allergens {
  const group = food.meta?.group;
  const shown = SHOWN_ALLERGENS.filter(([flag]) => evidence[flag]).map(([, allergen]) => allergen);
  // The group shows milk where the name doesn't, as it may with a cheese known by its own name. If
  // the evidence has already listed milk, the repeated key merges when the object is built.
  if ((group === 'dairy' || group === 'cheese') && !isPlantMilk(food.names.en)) shown.push('milk');
  if (group === 'eggs') shown.push('egg');

  // Only a missing or 'absent' entry is raised; 'may_contain' stays as recorded.
  const unsaid = shown.filter((allergen) => (food.allergens[allergen] ?? 'absent') === 'absent');
  if (unsaid.length === 0) return food.allergens;
  return { ...food.allergens, ...Object.fromEntries(unsaid.map((allergen) => [allergen, 'contains'])) };
}

function guardedTags(food: FoodRecord, evidence: DietEvidence, allergens: Allergens): Set<string> {
  const { en } = food.names;
  // A copy that keeps the order of tags and drops repeats; new tags go to the end.
  const tags = new Set(food.dietaryTags);
  // Evidence of pork wins over a pork-free name. With neither, a recorded tag stays.
  if (evidence.pork) tags.add('contains_pork');
  else if (isPorkFreeName(en)) tags.delete('contains_pork');
  if ((food.micros?.alcoholG ?? 0) > TRACE_OF_ALCOHOL_G || isAlcoholDessert(en)) tags.add('contains_alcohol');
  // Ingredients can show gelatin, but only the English name can clear it.
  if (hasGelatin(evidenceText(food)) && !isSafeGelatin(en)) {
    tags.add('contains_gelatin');
    tags.delete('vegan');
    tags.delete('vegetarian');
  }
  // Has to follow the pork step, because a pork tag, recorded or just added, makes the food count
  // as meat.
  for (const claim of refutedClaims(food, evidence, allergens, tags.has('contains_pork'))) tags.delete(claim);
  return tags;
}

function refutedClaims(
  food: FoodRecord,
  evidence: DietEvidence,
  allergens: Allergens,
  hasPork: boolean,
): string[] {
  const group = food.meta?.group ?? '';
  const isMeat = group === 'meat' || group === 'poultry' || evidence.meat || hasPork;
  const isSeafood = group === 'fish_seafood' || evidence.seafood;
  // These are the allergens after guarding, so milk that was added for the group cheese also
  // refutes dairy_free. A 'may_contain' refutes nothing by itself.
  const hasMilk = evidence.milk || allergens.milk === 'contains';
  const isOfAnimal =
    isMeat ||
    isSeafood ||
    hasMilk ||
    ['dairy', 'cheese', 'eggs'].includes(group) ||
    (['egg', 'fish', 'shellfish'] as const).some((key) => evidence[key] || allergens[key] === 'contains') ||
    (food.micros?.cholesterolMg ?? 0) >= ANIMAL_CHOLESTEROL_MG;

  // The stronger the finding, the more claims fall: meat takes vegan, vegetarian and pescatarian,
  // seafood the first two, and egg only vegan.
  const refuted: string[] = [];
  if (isOfAnimal) refuted.push('vegan');
  if (isMeat || isSeafood) refuted.push('vegetarian');
  if (isMeat) refuted.push('pescatarian');
  if (hasMilk) refuted.push('dairy_free');
  // Evidence of gluten covers grains such as barley, which add no wheat allergen.
  if (evidence.gluten || allergens.wheat === 'contains') refuted.push('gluten_free');
  return refuted;
}

/**
 * Pork goes before gelatin, so a food with both tags gets the pork note alone. The alcohol note
 * can follow either.
 */
function guardedNames(names: FoodNames, tags: ReadonlySet<string>): FoodNames {
  let guarded = names;
  if (tags.has('contains_pork')) {
    const saysSo = [names.ar, names.arEG].some((name) => name?.includes('خنزير'));
    if (!saysSo) guarded = withNote(guarded, 'فيه خنزير', 'خنزير');
  } else if (tags.has('contains_gelatin')) {
    guarded = withNote(guarded, 'فيه جيلاتين: اتأكد إنه حلال', 'جيلاتين');
  }
  return isAlcoholDessert(names.en) ? withNote(guarded, 'فيه كحول', 'كحول') : guarded;
}

/** The names with a note behind each Arabic one that lacks the note's key word. */
function withNote(names: FoodNames, note: string, keyWord: string): FoodNames {
  // Each note contains its own key word, so guarding a food again doesn't add the note twice.
  const noted = (name: string) => (name === '' || name.includes(keyWord) ? name : `${name} (${note})`);
  const ar = noted(names.ar);
  const arEG = names.arEG === undefined ? undefined : noted(names.arEG);
  // Handing back the same object lets guardDietTags see that the names are unchanged.
  if (ar === names.ar && arEG === names.arEG) return names;
  return { ...names, ar, ...(arEG !== undefined && { arEG }) };
}
