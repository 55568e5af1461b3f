import { type LocalizedText, onceEach } from '@velmo/contracts';
import { type FoodRecord, type GradeLetter, gradeFood, gradeRank } from '@velmo/nutrition';

/** In both themes. */
export const GRADE_COLORS: Readonly<Record<GradeLetter, string>> = Object.freeze({
  A: '#22C55E',
  B: '#A3E635',
  C: '#FBBF24',
  D: '#FB923C',
  E: '#F87171',
});
export const GRADE_INK = '#171C1A';

/** Lists show the same foods at every key press. */
const gradeOf = onceEach((food: FoodRecord) => gradeFood(food));

/** How healthy a food is; spices and foods without data have no letter. */
export const gradeLetter = (food: FoodRecord): GradeLetter | null => gradeOf(food).grade;

/** What weighs most against a food whose letter asks for a reason. */
export function whyNotBetter(food: FoodRecord): LocalizedText | undefined {
  const grade = gradeOf(food);
  if (grade.grade === null || gradeRank(grade.grade) < gradeRank('C')) return undefined;
  return grade.reasons.find(({ effect }) => effect === '-');
}
