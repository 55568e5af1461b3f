import { MS_PER_DAY } from '@velmo/contracts';
import type { NutritionBody } from '@velmo/nutrition';

/** All that tells of a pregnancy. */
export type ToldPregnancy = {
  readonly nutritionBody?: Partial<Pick<NutritionBody, 'context'>> | undefined;
  readonly pregnancyToldAtUtc?: string | undefined;
};

const LONGEST_PREGNANCY_MS = 42 * 7 * MS_PER_DAY;

/** Told where the daily targets are set up, or else in Care mode. */
export function isPregnant({ nutritionBody, pregnancyToldAtUtc }: ToldPregnancy): boolean {
  if (nutritionBody) return nutritionBody.context === 'pregnancy';
  return Date.now() - Date.parse(pregnancyToldAtUtc ?? '') < LONGEST_PREGNANCY_MS;
}
