import type { MicronutrientAssessment, MicronutrientStatus } from '@velmo/nutrition';
import { KEY_NUTRIENTS } from '../../../ui/food/nutrients';

/** What needs a look comes first, what nobody can tell last. */
const RANKS: Readonly<Record<MicronutrientStatus, number>> = {
  above_upper_limit: 0,
  possibly_low: 1,
  high_sodium: 1,
  borderline: 2,
  likely_adequate: 3,
  not_enough_data: 4,
};
const AFTER_KEY_NUTRIENTS = 99;

/** The assessments in the order in which they are shown: the key nutrients alone, or all. */
export function microRows(
  assessed: readonly MicronutrientAssessment[],
  showsAll: boolean,
): readonly MicronutrientAssessment[] {
  return assessed
    .filter(({ nutrient }) => nutrient !== 'omega3Ala' && (showsAll || KEY_NUTRIENTS.includes(nutrient)))
    .sort(
      (one, other) =>
        RANKS[one.status] - RANKS[other.status] || placeOf(one.nutrient) - placeOf(other.nutrient),
    );
}

/** Too little of it, or too much. */
export const isFlagged = ({ status }: MicronutrientAssessment): boolean => RANKS[status] <= RANKS.borderline;

function placeOf(nutrient: MicronutrientAssessment['nutrient']): number {
  const place = KEY_NUTRIENTS.indexOf(nutrient);
  return place === -1 ? AFTER_KEY_NUTRIENTS : place;
}
