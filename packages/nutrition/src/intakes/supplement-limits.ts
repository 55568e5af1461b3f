import type { Supplement, SupplementNutrient } from '@velmo/contracts';
import type { NutritionBody } from '../targets/nutrition-body';
import { DFE_PER_FOLIC_ACID } from './label-conversions';
import { upperLimit } from './reference-intakes';
import type { ReferenceNutrient } from './reference-table';
import { amountsOf } from './supplement-intake';

/** The most of each nutrient that supplements should bring a day. */
export type SupplementDailyLimits = Readonly<Partial<Record<SupplementNutrient, number>>>;

export type SupplementTaker = {
  readonly age?: number | undefined;
  readonly weightKg?: number | undefined;
  readonly context?: NutritionBody['context'] | undefined;
};

/** A regimen beside the one that is checked. */
export type ScheduledSupplement = {
  readonly sup: Supplement;
  readonly unitsPerDose: number;
  readonly everyNDays?: number | undefined;
};

export type SupplementDoseWarning = {
  readonly nutrient: SupplementNutrient;
  /** What the regimens bring on an average day. */
  readonly dailyEquivalent: number;
  readonly code: 'high_daily_dose';
};

const LIMITED = [
  'vitDUg',
  'ironMg',
  'zincMg',
  'magnesiumMg',
  'vitAUg',
  'vitB6Mg',
  'niacinMg',
  'folateUg',
  'seleniumUg',
  'vitCMg',
  'vitEMg',
] as const satisfies readonly (ReferenceNutrient & SupplementNutrient)[];

const ADULT_AGE = 19;
const ADULT_CAFFEINE_MG = 400;
const PREGNANCY_CAFFEINE_MG = 200;
const YOUNG_CAFFEINE_MG_PER_KG = 2.5;
/** For a young person of unknown weight. */
const YOUNG_CAFFEINE_MG = 100;

/** Who is younger than the tables gets their lowest limits, those for ages 14 to 18. */
export function supplementDailyLimits(taker: SupplementTaker = {}): SupplementDailyLimits {
  const stage = isYoung(taker) ? '14-18' : '19-30';
  const limits = LIMITED.map((nutrient) => {
    const { ul = Number.POSITIVE_INFINITY } = upperLimit(nutrient, stage);
    return [nutrient, nutrient === 'folateUg' ? ul * DFE_PER_FOLIC_ACID : ul] as const;
  });
  return { ...Object.fromEntries(limits), caffeineMg: caffeineLimitMg(taker) };
}

/** Which nutrients of a product come to more than a day's limit, together with what else is taken. */
export function supplementDoseWarnings(
  supplement: Supplement,
  unitsPerDose: number,
  everyNDays = 1,
  taker: SupplementTaker = {},
  others: readonly ScheduledSupplement[] = [],
): SupplementDoseWarning[] {
  const limits = supplementDailyLimits(taker);
  const regimens = [{ sup: supplement, unitsPerDose, everyNDays }, ...others];
  return amountsOf(supplement).flatMap(([nutrient]) => {
    const dailyEquivalent = regimens.reduce((sum, regimen) => sum + dailyAmount(regimen, nutrient), 0);
    const isHigh = dailyEquivalent > (limits[nutrient] ?? Number.POSITIVE_INFINITY);
    return isHigh ? [{ nutrient, dailyEquivalent, code: 'high_daily_dose' as const }] : [];
  });
}

const dailyAmount = (
  { sup, unitsPerDose, everyNDays = 1 }: ScheduledSupplement,
  nutrient: SupplementNutrient,
): number => ((sup.perUnit[nutrient] ?? 0) * unitsPerDose) / Math.max(1, everyNDays);

function caffeineLimitMg(taker: SupplementTaker): number {
  const { weightKg = 0, context = 'none' } = taker;
  const byWeight = weightKg > 0 ? weightKg * YOUNG_CAFFEINE_MG_PER_KG : YOUNG_CAFFEINE_MG;
  const limit = isYoung(taker) ? Math.min(ADULT_CAFFEINE_MG, byWeight) : ADULT_CAFFEINE_MG;
  return context === 'none' ? limit : Math.min(limit, PREGNANCY_CAFFEINE_MG);
}

const isYoung = ({ age }: SupplementTaker): boolean => age !== undefined && age < ADULT_AGE;
