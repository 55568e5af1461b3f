import { proteinReferenceKg } from './body-rules';

/** Keeps muscle, and lets it grow. */
const ENOUGH_G_PER_KG = 1.6;
/** Portions are estimates, and amounts are rounded. */
const NEARLY = 0.9;

/** As much as the formula looks at to reckon protein. */
export type SizedBody = { readonly weightKg: number; readonly heightCm: number };

/**
 * The protein that a day needs, in grams. The target may ask for more, which is good to have: nobody's dinner gets worse
 * for it, and nobody is told that they lack it. Where the body isn't known, the target is what is needed.
 */
export const enoughProteinG = (targetG: number, body?: SizedBody): number =>
  body ? Math.min(targetG, ENOUGH_G_PER_KG * proteinReferenceKg(body.weightKg, body.heightCm)) : targetG;

/** Below it somebody is told that a day, planned or eaten, has too little. */
export const leastProteinG = (targetG: number, body?: SizedBody): number =>
  NEARLY * enoughProteinG(targetG, body);

export const lacksProtein = (proteinG: number, targetG: number, body?: SizedBody): boolean =>
  proteinG < leastProteinG(targetG, body);
