import type { ThemePalette } from '../theme/palettes';

export const PAIN_AMBER = '#FFC233';

/** Of a pain from 0 to 10: green, amber, red. */
export function painColor(pain: number, { error, success }: ThemePalette): string {
  if (pain <= 3) return success;
  return pain <= 5 ? PAIN_AMBER : error;
}
