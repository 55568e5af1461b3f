import type { ScoreSex } from './strength-scores';

export type WeightClass = {
  readonly limitKg: number;
  /** The open-ended class above the limit. */
  readonly plus: boolean;
};

/** The upper limits of the IPF's open classes, in kg; heavier lifters are in a class above the last. */
export const IPF_WEIGHT_CLASSES: Readonly<Record<ScoreSex, readonly number[]>> = Object.freeze({
  male: Object.freeze([59, 66, 74, 83, 93, 105, 120]),
  female: Object.freeze([47, 52, 57, 63, 69, 76, 84]),
});

/** The class that a lifter competes in; undefined when the bodyweight or the sex isn't known. */
export function ipfWeightClass(bodyweightKg: number, sex: ScoreSex | 'unspecified'): WeightClass | undefined {
  if (!(bodyweightKg > 0) || (sex !== 'male' && sex !== 'female')) return undefined;
  const limits = IPF_WEIGHT_CLASSES[sex];
  const limitKg = limits.find((limit) => bodyweightKg <= limit);
  return limitKg === undefined ? { limitKg: Math.max(...limits), plus: true } : { limitKg, plus: false };
}
