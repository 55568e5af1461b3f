import type { NutritionBody } from '@velmo/nutrition';
import type { AppState } from '../../state/app-state';

/** The age that the user reaches this year, or null without a year of birth. */
export function ageFromBody(
  body: Pick<NutritionBody, 'birthYear'> | null | undefined,
  { profile }: Pick<AppState, 'profile'>,
  now: string,
): number | null {
  const birthYear = body?.birthYear ?? profile.birthYear;
  return birthYear === undefined ? null : new Date(now).getUTCFullYear() - birthYear;
}

/** Who turns 18 this year may still be 17, and counts as a minor until the next. */
export const gateAge = (age: number): number => (age === 18 ? 17 : age);
