import { defaultServingGrams, type FoodRecord } from '../foods/food';
import { isForCooking, isKnownIn } from '../foods/food-kinds';
import { gradeFood, gradeRank, type LetteredFood } from './food-grade';

export type HealthierAlternative = { readonly food: FoodRecord; readonly grade: LetteredFood };

type AlternativeOptions = {
  readonly exclude?: (candidate: FoodRecord) => boolean;
  readonly limit?: number;
  readonly country?: string | undefined;
};

/**
 * Foods with a better grade that can stand in a food's place, the best first. What hardly anybody eats in the user's country
 * is for where that has nothing.
 */
export function healthierAlternatives(
  food: FoodRecord,
  candidates: readonly FoodRecord[],
  { exclude = () => false, limit = 3, country }: AlternativeOptions = {},
): HealthierAlternative[] {
  const { grade } = gradeFood(food);
  if (grade === null) return [];
  const popularity = ({ food: { meta } }: HealthierAlternative) => meta?.popular ?? 1;
  const found = candidates
    .filter((candidate) => candidate.id !== food.id && canReplace(food, candidate) && !exclude(candidate))
    .flatMap((candidate): HealthierAlternative[] => {
      const own = gradeFood(candidate);
      return own.grade !== null && gradeRank(own.grade) < gradeRank(grade)
        ? [{ food: candidate, grade: own }]
        : [];
    })
    .sort(
      (one, other) =>
        gradeRank(one.grade.grade) - gradeRank(other.grade.grade) ||
        popularity(other) - popularity(one) ||
        one.grade.score - other.grade.score,
    );
  const local = found.filter(
    (alternative) => isKnownIn(alternative.food, country) && popularity(alternative) > 1,
  );
  return (local.length > 0 ? local : found).slice(0, limit);
}

function canReplace(food: FoodRecord, candidate: FoodRecord): boolean {
  // Nobody eats dry lentils for bread.
  if (food.state !== 'dry' && (candidate.state === 'dry' || isForCooking(candidate))) return false;
  // Nor a meal for a slice of it.
  if ((isMeal(candidate) && !isMeal(food)) || hasMoreEnergy(candidate, food)) return false;
  const [{ meta }, { meta: other }] = [food, candidate];
  const isAlike =
    (meta?.group ?? '') === (other?.group ?? '') ||
    (meta?.roles ?? []).some((role) => role !== 'complete' && other?.roles.includes(role));
  const slots = meta?.slots ?? [];
  return isAlike && (slots.length === 0 || slots.some((slot) => other?.slots.includes(slot)));
}

const isMeal = ({ meta }: FoodRecord): boolean => meta?.roles.includes('complete') ?? false;

/** Whoever wants to lose weight would laugh at such a swap. Of what comes in pieces, like biscuits, one eats several. */
function hasMoreEnergy(one: FoodRecord, other: FoodRecord): boolean {
  const density = ({ nutrientsPer100g }: FoodRecord) => nutrientsPer100g.energyKcal ?? 0;
  const atOnce = (food: FoodRecord) => density(food) * defaultServingGrams(food);
  return atOnce(one) > atOnce(other) && (isMeal(other) || density(one) > density(other));
}
