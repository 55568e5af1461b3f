const KCAL_PER_GRAM = 4;
const STEP_G = 5;
const LEAST_G = 20;
const MOST_G = 40;
/** Where the energy of the workout isn't known. */
const USUAL_G = 25;

/** The protein to suggest after a workout that took so much energy. */
export function postWorkoutProteinG(energyKcal: number | null | undefined): number {
  const grams = Math.round((energyKcal ?? Number.NaN) / KCAL_PER_GRAM / STEP_G) * STEP_G;
  return Number.isFinite(grams) ? Math.min(MOST_G, Math.max(LEAST_G, grams)) : USUAL_G;
}
