import { ADULT_AGE, type NutritionBody } from '@velmo/nutrition';
import { profileAge } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';

/** The age that the user reaches this year, or null without a year of birth. */
export function ageFromBody(
  body: Pick<NutritionBody, 'birthYear'> | null | undefined,
  { profile }: Pick<AppState, 'profile'>,
  now: string,
): number | null {
  const birthYear = body?.birthYear ?? profile.birthYear;
  return birthYear === undefined ? null : new Date(now).getUTCFullYear() - birthYear;
}

/** The same where it tells a minor from an adult; who turns 18 this year has to say their age. */
export function settledAge(...from: Parameters<typeof ageFromBody>): number | null {
  const age = ageFromBody(...from);
  return age === null || gateAge(age) !== age ? null : age;
}

/** Who turns 18 this year may still be 17, and counts as a minor until the next. */
export const gateAge = (age: number): number => (age === 18 ? 17 : age);

/** Whether somebody who reaches this age this year is under age, or may be. */
export const isMinorAge = (age: number | null): boolean => age !== null && gateAge(age) < ADULT_AGE;

type Told = {
  readonly profile?: Pick<AppState['profile'], 'adult' | 'birthYear'> | undefined;
  readonly nutritionBody?: Partial<Pick<NutritionBody, 'birthYear'>> | undefined;
};

/** Whether the user is known to be under age, or may be. No AI looks at photos of their body. */
export function isMinor({ profile, nutritionBody }: Told, now: string): boolean {
  const age = profileAge({ birthYear: nutritionBody?.birthYear ?? profile?.birthYear }, now);
  return profile?.adult === false || isMinorAge(age);
}
