import { nutritionPolicy } from '../targets/policy';
import type { Amounts, DayMicroIntake } from './day-intake';
import { DFE_PER_FOLIC_ACID } from './label-conversions';
import {
  DRI_NUTRIENTS,
  dietaryReferenceIntakes,
  type ReferenceIntake,
  type ReferencePerson,
  SODIUM_LIMIT_MG,
} from './reference-intakes';
import type { ReferenceNutrient } from './reference-table';

export type MicronutrientStatus =
  'likely_adequate' | 'borderline' | 'possibly_low' | 'above_upper_limit' | 'high_sodium' | 'not_enough_data';

/** How one nutrient stands over several days; all amounts are daily means. */
export type MicronutrientAssessment = {
  readonly nutrient: ReferenceNutrient;
  readonly meanTotal: number;
  readonly meanFood: number;
  readonly meanSupplements: number;
  readonly target: number;
  readonly percentOfTarget: number;
  readonly coverage: number;
  /** Those that counted. */
  readonly days: number;
  readonly dri: ReferenceIntake;
  /** Nobody works it out yet. */
  readonly probabilityAdequate: null;
  readonly status: MicronutrientStatus;
};

/** A logged day, or a planned one. */
export type AssessedDay = Pick<DayMicroIntake, 'energyKcal' | 'supplements'> & {
  readonly food: Amounts<ReferenceNutrient>;
  readonly coverage: Readonly<Record<ReferenceNutrient, number>>;
};

/** With less, somebody stopped logging halfway. */
const MIN_DAY_KCAL = 800;
const MIN_COVERAGE = 0.7;
const GOOD_COVERAGE = 0.85;
const MIN_DAYS = 3;
const MIN_SODIUM_DAYS = 2;

/** What the days say of each reference nutrient. Throws for children, who have no reference values here. */
export function assessMicronutrients({
  days,
  minDayKcal = MIN_DAY_KCAL,
  ...person
}: ReferencePerson & {
  readonly days: readonly AssessedDay[];
  readonly minDayKcal?: number | undefined;
}): MicronutrientAssessment[] {
  const references = dietaryReferenceIntakes(person);
  const counted = days.filter(
    ({ energyKcal, supplements }) =>
      energyKcal >= minDayKcal || Object.values(supplements).some((amount) => amount > 0),
  );
  const mean = (amountOf: (day: AssessedDay) => number | undefined) =>
    counted.reduce((sum, day) => sum + (amountOf(day) ?? 0), 0) / Math.max(1, counted.length);

  return DRI_NUTRIENTS.map((nutrient) => {
    const dri = references.get(nutrient) ?? {};
    const meanFood = mean(({ food }) => food[nutrient]);
    const meanSupplements = mean(({ supplements }) =>
      nutrient === 'omega3Ala' ? undefined : supplements[nutrient],
    );
    const meanTotal = meanFood + meanSupplements;
    const target = targetOf(nutrient, dri);
    const known = {
      nutrient,
      meanTotal,
      meanFood,
      meanSupplements,
      target,
      percentOfTarget: target === 0 ? 0 : (meanTotal / target) * 100,
      coverage: mean(({ coverage }) => coverage[nutrient]),
      days: counted.length,
      dri,
    };
    return { ...known, probabilityAdequate: null, status: statusOf(known) };
  });
}

/** Whether so much of the food tells of the nutrient that what is missing needs no word. */
export const isWellKnown = ({ coverage }: Pick<MicronutrientAssessment, 'coverage'>): boolean =>
  coverage >= GOOD_COVERAGE;

/** What there was of it a day, or null where too little of the food tells of it to say that there was none. */
export const knownMean = ({
  coverage,
  meanTotal,
}: Pick<MicronutrientAssessment, 'coverage' | 'meanTotal'>) =>
  meanTotal === 0 && coverage < MIN_COVERAGE ? null : meanTotal;

const targetOf = (nutrient: ReferenceNutrient, { rda, ai, limit }: ReferenceIntake): number =>
  nutrient === 'sodiumMg' ? (limit ?? SODIUM_LIMIT_MG) : (rda ?? ai ?? limit ?? 0);

type Known = Omit<MicronutrientAssessment, 'probabilityAdequate' | 'status'>;

function statusOf(known: Known): MicronutrientStatus {
  const { nutrient, days, coverage, meanTotal, meanSupplements, target, dri } = known;
  if (isAboveUpperLevel(known)) return 'above_upper_limit';
  if (nutrient === 'sodiumMg') {
    if (days < MIN_SODIUM_DAYS) return 'not_enough_data';
    if (meanTotal > nutritionPolicy.sodiumHighMg) return 'high_sodium';
    return coverage < MIN_COVERAGE ? 'not_enough_data' : 'likely_adequate';
  }
  // Tablets that are enough by themselves need no knowledge of the food.
  const isKnown = coverage >= MIN_COVERAGE || meanSupplements >= target;
  if (days < MIN_DAYS || !isKnown) return 'not_enough_data';
  // Less than an adequate intake may still be enough.
  if (dri.ear === undefined) return meanTotal >= (dri.ai ?? 0) ? 'likely_adequate' : 'not_enough_data';
  if (meanTotal >= (dri.rda ?? dri.ear)) return 'likely_adequate';
  return meanTotal >= dri.ear ? 'borderline' : 'possibly_low';
}

function isAboveUpperLevel({ nutrient, days, meanTotal, meanSupplements, dri }: Known): boolean {
  if (days === 0 || dri.ul === undefined) return false;
  const compared = dri.ulSource === 'total' ? meanTotal : meanSupplements;
  // The upper level of folate speaks of folic acid alone.
  return (nutrient === 'folateUg' ? compared / DFE_PER_FOLIC_ACID : compared) > dri.ul;
}
