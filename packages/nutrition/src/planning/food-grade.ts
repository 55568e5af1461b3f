import { type LocalizedText, onceEach, round1 } from '@velmo/contracts';
import type { FoodRecord } from '../foods/food';
import { isEatenByThePinch, isEatenRaw } from '../foods/food-kinds';
import { mainIngredientOf } from '../foods/plate-traits';
import { type GradedFood, type GradeReason, gradedFood, gradeOil, gradeReasons } from './grade-terms';
import { isDietDrink, isPlainDrink } from './grade-words';

export const FOOD_GRADE_VERSION = 'food-grade-v1';

export type GradeLetter = 'A' | 'B' | 'C' | 'D' | 'E';
export type GradeFrequency = 'often' | 'regularly' | 'sometimes' | 'occasionally' | 'rarely';

/** How often a food deserves to be eaten, and why; spices, raw dishes and foods without energy data have no grade. */
export type FoodGrade = UngradedFood | LetteredFood;

export type UngradedFood = {
  readonly grade: null;
  readonly reason: 'small_amounts' | 'no_data' | 'eaten_raw';
  readonly version: string;
};

export type LetteredFood = {
  readonly grade: GradeLetter;
  /** Lower is better. */
  readonly score: number;
  readonly frequency: GradeFrequency;
  readonly label: LocalizedText;
  /** The weightiest first. */
  readonly reasons: readonly GradeReason[];
  readonly confidence: 'high' | 'medium' | 'low';
  readonly version: string;
};

type Step = {
  readonly grade: GradeLetter;
  readonly maxScore: number;
  readonly frequency: GradeFrequency;
  readonly label: LocalizedText;
};

/** The best first. */
const SCALE: readonly Step[] = [
  {
    grade: 'A',
    maxScore: -3,
    frequency: 'often',
    label: { ar: 'كُل منه وقت ما تحب', en: 'Eat it whenever you like' },
  },
  {
    grade: 'B',
    maxScore: 3,
    frequency: 'regularly',
    label: { ar: 'اختيار كويس لكل يوم', en: 'Good for every day' },
  },
  { grade: 'C', maxScore: 10, frequency: 'sometimes', label: { ar: 'باعتدال', en: 'In moderation' } },
  { grade: 'D', maxScore: 17, frequency: 'occasionally', label: { ar: 'من وقت للتاني', en: 'Now and then' } },
];
const LAST_STEP: Step = {
  grade: 'E',
  maxScore: Number.POSITIVE_INFINITY,
  frequency: 'rarely',
  label: { ar: 'خلّيه كل فين وفين', en: 'Best eaten rarely' },
};

const MAX_REASONS = 4;
const FEWEST_KCAL_OF_DENSE = 100;
const MOST_SUGAR_OF_MILK_G = 6;
const PLAIN_DRINK_SCORE = -5;

/** 0 for A to 4 for E. */
export const gradeRank = (grade: GradeLetter): number => 'ABCDE'.indexOf(grade);

/** The rank of a food's grade, null for one without. Grading takes long enough to do it once. */
export const gradeRankOf = onceEach((food: FoodRecord): number | null => {
  const { grade } = gradeFood(food);
  return grade === null ? null : gradeRank(grade);
});

/** Grades a food by its values per 100 g. */
export function gradeFood(food: FoodRecord): FoodGrade {
  const { energyKcal } = food.nutrientsPer100g;
  if (isEatenByThePinch(food) || food.dietaryTags.includes('supplement')) return ungraded('small_amounts');
  if (energyKcal === null) return ungraded('no_data');
  if (isEatenRaw(food)) return ungraded('eaten_raw');

  const graded = gradedFood(food, energyKcal);
  const { score: rawScore, reasons } = graded.group === 'oils_fats' ? gradeOil(graded) : gradeByTerms(graded);
  const score = round1(isNearlyWater(graded) ? PLAIN_DRINK_SCORE : rawScore);
  const { grade, frequency, label } = stepFor(score, graded);
  return {
    grade,
    score,
    frequency,
    label,
    reasons: reasons
      .filter((reason) => isWorthTelling(reason, grade, graded))
      .sort((one, other) => other.points - one.points)
      .slice(0, MAX_REASONS),
    confidence: confidenceIn(graded),
    version: FOOD_GRADE_VERSION,
  };
}

/**
 * Grilled chicken has more energy than a cucumber, which counts, but nobody would call it a lot. Nor is there a lot of
 * sugar in an apple, though what little there is helps to explain a bad grade.
 */
function isWorthTelling(
  { code, points }: GradeReason,
  grade: GradeLetter,
  { energyKcal, group, isDrink, sugarG = 0 }: GradedFood,
): boolean {
  // Milk has only its own sugar, unless somebody has put more in.
  if (code === 'HIGH_SUGAR' && group === 'dairy' && sugarG <= MOST_SUGAR_OF_MILK_G) return false;
  // Milk counts by the glass, and yet holds less than most food.
  if (code === 'ENERGY_DENSE' && isDrink && energyKcal < FEWEST_KCAL_OF_DENSE) return false;
  const isGoodFood = gradeRank(grade) <= gradeRank('B');
  return points >= 3 || !(code === 'ENERGY_DENSE' || (isGoodFood && code.startsWith('HIGH_')));
}

function gradeByTerms(graded: GradedFood) {
  const reasons = gradeReasons(graded);
  const score = reasons.reduce((sum, { effect, points }) => sum + (effect === '-' ? points : -points), 0);
  return { score, reasons };
}

/** Water, and tea or coffee without anything in it. */
const isNearlyWater = ({ food, isDrink, energyKcal, sugarG = 0, has }: GradedFood): boolean =>
  isDrink && energyKcal < 5 && sugarG < 0.5 && !has('contains_alcohol') && isPlainDrink(food);

/** Whatever its values say, alcohol is never a good choice, liver is for once a week, and a diet drink is never the best. */
function stepFor(score: number, { food, isDrink, has }: GradedFood): Step {
  const step = SCALE.find(({ maxScore }) => score <= maxScore) ?? LAST_STEP;
  const worst =
    has('contains_alcohol') || mainIngredientOf(food) === 'liver'
      ? 'D'
      : step.grade === 'A' && isDrink && isDietDrink(food)
        ? 'B'
        : 'A';
  if (gradeRank(step.grade) >= gradeRank(worst)) return step;
  return SCALE.find(({ grade }) => grade === worst) ?? step;
}

function confidenceIn({ food, satFatG }: GradedFood): 'high' | 'medium' | 'low' {
  const { sodiumMg, fiberG } = food.nutrientsPer100g;
  const missing = [food.micros?.sugarG, satFatG, sodiumMg, fiberG].filter(
    (value) => value === undefined || value === null,
  );
  if (missing.length >= 2) return 'low';
  return missing.length === 0 && food.reviewStatus !== 'needs_local_review' ? 'high' : 'medium';
}

const ungraded = (reason: UngradedFood['reason']): UngradedFood => ({
  grade: null,
  reason,
  version: FOOD_GRADE_VERSION,
});
