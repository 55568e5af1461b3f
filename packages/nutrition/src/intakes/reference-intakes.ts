import type { NutritionBody } from '../targets/nutrition-body';
import { nutritionPolicy } from '../targets/policy';
import {
  CONTEXT_NEEDS,
  type FertileStage,
  type LifeStage,
  type Need,
  REFERENCE_NEEDS,
  type ReferenceNutrient,
  type Sex,
  type StageNeeds,
  UPPER_LEVELS,
  type UpperLevelSource,
} from './reference-table';

/** The 25 nutrients that have reference intakes, in the order in which the app lists them. */
export const DRI_NUTRIENTS: readonly ReferenceNutrient[] = Object.freeze(
  Object.keys(REFERENCE_NEEDS) as ReferenceNutrient[],
);

/** The most sodium a day, for everyone: the World Health Organization's limit. */
export const SODIUM_LIMIT_MG = nutritionPolicy.sodiumMaxMg;

/** The reference values of one nutrient for one person; what the science doesn't give is absent. */
export type ReferenceIntake = {
  /** Enough for half of such people. */
  readonly ear?: number;
  /** Enough for nearly all of them. */
  readonly rda?: number;
  /** What healthy people eat, where no requirement is known. */
  readonly ai?: number;
  /** The highest safe intake. */
  readonly ul?: number;
  readonly ulSource?: UpperLevelSource;
  /** Sodium has this in place of an upper level. */
  readonly limit?: number;
};

export type ReferencePerson = {
  readonly age: number;
  readonly sex: Sex;
  readonly context?: NutritionBody['context'] | null | undefined;
};

/** Where the tables have a stage's values. */
const COLUMN = Object.freeze({ '14-18': 0, '19-30': 1, '31-50': 2, '51-70': 3, '71+': 4 } as const);
const FIBER_MIN_KCAL = 1200;

/** Throws for children: the tables have no values for them. */
export function lifeStage(age: number): LifeStage {
  if (!Number.isFinite(age) || age < 14) throw new Error('Micronutrient targets cover ages 14 and over');
  if (age < 19) return '14-18';
  if (age < 31) return '19-30';
  if (age < 51) return '31-50';
  return age < 71 ? '51-70' : '71+';
}

/** What a person needs of each nutrient a day. Throws for children, as `lifeStage` does. */
export function dietaryReferenceIntakes({
  age,
  sex,
  context,
}: ReferencePerson): Map<ReferenceNutrient, ReferenceIntake> {
  const stage = lifeStage(age);
  const special =
    context && context !== 'none' && stage in CONTEXT_NEEDS[context]
      ? CONTEXT_NEEDS[context][stage as FertileStage]
      : {};
  return new Map(
    DRI_NUTRIENTS.map((nutrient) => [
      nutrient,
      {
        ...valuesOf(special[nutrient] ?? needAt(REFERENCE_NEEDS[nutrient][sex], stage)),
        ...upperLimit(nutrient, stage),
      },
    ]),
  );
}

const needAt = (needs: StageNeeds, stage: LifeStage): Need =>
  'ai' in needs ? needs.ai[COLUMN[stage]] : [needs.ear[COLUMN[stage]], needs.rda[COLUMN[stage]]];

const valuesOf = (need: Need): ReferenceIntake =>
  typeof need === 'number' ? { ai: need } : { ear: need[0], rda: need[1] };

/** The highest safe intake of a nutrient; pregnancy and lactation don't change it. */
export function upperLimit(
  nutrient: ReferenceNutrient,
  stage: LifeStage,
): Pick<ReferenceIntake, 'ul' | 'ulSource' | 'limit'> {
  if (nutrient === 'sodiumMg') return { limit: SODIUM_LIMIT_MG };
  const level = UPPER_LEVELS[nutrient];
  if (!level) return {};
  const [ulSource, byStage] = level;
  return { ul: byStage[COLUMN[stage]], ulSource };
}

/** The fibre that belongs to a day's energy, in whole grams. */
export const fiberTargetG = (energyKcal: number): number =>
  Math.round((Math.max(FIBER_MIN_KCAL, energyKcal) / 1000) * nutritionPolicy.fiberGPer1000Kcal);
