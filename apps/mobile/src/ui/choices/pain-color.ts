import { CARE_GREEN_MAX_PAIN, CARE_STOP_PAIN } from '@velmo/training-engine';
import type { ThemePalette } from '../theme/palettes';

export const PAIN_AMBER = '#FFC233';

/** Of a pain from 0 to 10: green, amber, and red where there is no session. */
export function painColor(pain: number, { error, success }: ThemePalette): string {
  if (pain <= CARE_GREEN_MAX_PAIN) return success;
  return pain < CARE_STOP_PAIN ? PAIN_AMBER : error;
}
