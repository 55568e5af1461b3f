import type { FoodRecord } from '../foods/food';
import { gradeFood, gradeRank, type LetteredFood } from './food-grade';

export type HealthierAlternative = { readonly food: FoodRecord; readonly grade: LetteredFood };

/** Foods with a better grade that can stand in a food's place, the best first. */
export function healthierAlternatives(
  food: FoodRecord,
  candidates: readonly FoodRecord[],
  {
    exclude = () => false,
    limit = 3,
  }: { readonly exclude?: (candidate: FoodRecord) => boolean; readonly limit?: number } = {},
): HealthierAlternative[] {
  const { grade } = gradeFood(food);
  if (grade === null) return [];
  const popularity = ({ food: { meta } }: HealthierAlternative) => meta?.popular ?? 1;
  return candidates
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
    )
    .slice(0, limit);
}

function canReplace({ meta }: FoodRecord, { meta: other }: FoodRecord): boolean {
  const isAlike =
    (meta?.group ?? '') === (other?.group ?? '') ||
    (meta?.roles ?? []).some((role) => role !== 'complete' && other?.roles.includes(role));
  const slots = meta?.slots ?? [];
  return isAlike && (slots.length === 0 || slots.some((slot) => other?.slots.includes(slot)));
}
