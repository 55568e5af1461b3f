import { onceEach } from '@velmo/contracts';
import { type FoodRecord, type GradeLetter, gradeFood } from '@velmo/nutrition';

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
/** How healthy a food is; spices and foods without data have no letter. */
export const gradeLetter = onceEach((food: FoodRecord): GradeLetter | null => gradeFood(food).grade);
