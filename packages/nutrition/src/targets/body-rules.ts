import { clamp } from '@velmo/contracts';
import { nutritionPolicy } from './policy';

// What the two ways of computing targets share, so that they never disagree about a body.

/** The constant of each sex in the equation for resting energy. */
export const SEX_COEFFICIENT = Object.freeze({ male: 5, female: -161 } as const);

export type BodyForEnergy = {
  readonly weightKg: number;
  readonly heightCm: number;
  readonly age: number;
  /** One of `SEX_COEFFICIENT`. */
  readonly coefficient: number;
};

/** Below it even eating more is begun with a doctor. */
const MIN_BMI = 16;
const MAX_BMI = 35;
/** Who is younger gets no targets but those of a professional. */
export const ADULT_AGE = 18;
const MAX_AGE = 75;
/** Above this index only a part of the weight counts for protein. */
const PROTEIN_FULL_BMI = 30;
const REFERENCE_BMI = 25;
const EXCESS_SHARE = 0.25;

const MAX_PROTEIN_ENERGY_SHARE = 0.4;
const MIN_FAT_G_PER_KG = 0.6;

/** The energy of a day at rest: Mifflin–St Jeor, 1990. */
export const restingEnergyKcal = ({ weightKg, heightCm, age, coefficient }: BodyForEnergy): number =>
  10 * weightKg + 6.25 * heightCm - 5 * age + coefficient;

/** Nobody is told to eat less than this, be it to lose weight or to keep it. */
export const energyFloorKcal = (restingKcal: number, coefficient: number): number =>
  Math.max(
    restingKcal,
    coefficient === SEX_COEFFICIENT.female
      ? nutritionPolicy.minEnergyKcalCoefficientMinus161
      : nutritionPolicy.minEnergyKcalCoefficient5,
  );

export const hasSupportedSize = (weightKg: number, heightCm: number): boolean =>
  heightCm >= 120 && heightCm <= 230 && weightKg >= 30 && weightKg <= 250;

/** Whether the equation may speak for somebody of this age. */
export const isCoveredAge = (age: number): boolean => age >= ADULT_AGE && age <= MAX_AGE;

/** Whether the equation may speak for this body; others need a professional's eye. */
export function isCoveredByEquation(weightKg: number, heightCm: number, age: number): boolean {
  const index = bodyMassIndex(weightKg, heightCm);
  return index >= MIN_BMI && index <= MAX_BMI && isCoveredAge(age);
}

type SizedBody = Pick<BodyForEnergy, 'weightKg' | 'heightCm' | 'age'>;

/** Below it somebody is thin; older people are undernourished sooner (GLIM, 2019). It rises bit by bit, so that no birthday changes a plan. */
const thinBmi = (age: number): number => 18.5 + 3.5 * clamp((age - 60) / 10, 0, 1);

/** By how many points of the index somebody is heavier than thin. */
const aboveThin = ({ weightKg, heightCm, age }: SizedBody): number =>
  bodyMassIndex(weightKg, heightCm) - thinBmi(age);

/** How far above thin a loss ends. */
const LEAST_ABOVE_THIN = 0.5;

/** How much of a wanted loss a body still has room for, 1 to 0: it slows down before it ends, so that no target leaps. */
export const roomToLose = (body: SizedBody): number => clamp(aboveThin(body) - LEAST_ABOVE_THIN, 0, 1);

/** The usual activity factors (FAO, WHO and UNU, 2004) lie so much above those of the estimates. */
const USUAL_ABOVE_ESTIMATE = 0.3;
/** It fades over so many points of the index, so that nobody's target falls while they gain. */
const FADES_OVER = 2;

/**
 * What joins the activity factor of who is thin. The estimates begin low, and the weekly reviews put them right: a thin
 * body can't afford what it loses meanwhile.
 */
export const moreForThin = (body: SizedBody): number =>
  USUAL_ABOVE_ESTIMATE * clamp(1 - aboveThin(body) / FADES_OVER, 0, 1);

/** The weight that protein is reckoned for. */
export function proteinReferenceKg(weightKg: number, heightCm: number): number {
  if (bodyMassIndex(weightKg, heightCm) <= PROTEIN_FULL_BMI) return weightKg;
  const referenceKg = REFERENCE_BMI * (heightCm / 100) ** 2;
  return referenceKg + EXCESS_SHARE * (weightKg - referenceKg);
}

export type MacroShares = {
  readonly wantedProteinG: number;
  readonly fatEnergyFraction: number;
  readonly weightKg: number;
};

/** Protein and fat for a day's energy; carbohydrate is what they leave, below 0 where they leave nothing. */
export function macrosFor(energyKcal: number, { wantedProteinG, fatEnergyFraction, weightKg }: MacroShares) {
  const proteinG = Math.min(wantedProteinG, (energyKcal * MAX_PROTEIN_ENERGY_SHARE) / 4);
  const fatG = Math.max((energyKcal * fatEnergyFraction) / 9, MIN_FAT_G_PER_KG * weightKg);
  return { proteinG, fatG, carbG: (energyKcal - 4 * proteinG - 9 * fatG) / 4 };
}

export const bodyMassIndex = (weightKg: number, heightCm: number): number => weightKg / (heightCm / 100) ** 2;

export const isPositive = (value: number | null | undefined): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0;

/** An estimate of the water a day needs, in millilitres. */
export const waterEstimateMl = (weightKg: number): number =>
  clamp(weightKg * nutritionPolicy.waterMlPerKg, nutritionPolicy.waterMinMl, nutritionPolicy.waterMaxMl);
