import type { MealSlot } from '@velmo/contracts';
import { slotAtHour } from '@velmo/nutrition';
import type { AppState } from '../../../state/app-state';
import { activeRamadanSchedule } from '../../person/health/ramadan';
import { nutritionPrefs } from '../preferences';

type FastingState = Parameters<typeof nutritionPrefs>[0] & Pick<AppState, 'ramadan' | 'timezone'>;

/** The user keeps the fast, by the training schedule or by the way they eat. */
export const keepsRamadan = (state: FastingState, now: string): boolean =>
  activeRamadanSchedule(state.ramadan, now, state.timezone) !== null ||
  nutritionPrefs(state, now).fasting === 'ramadan';

/** Nobody is asked for these unless they have had them. */
export const rareSlots = (state: FastingState, now: string): readonly MealSlot[] =>
  keepsRamadan(state, now) ? RARE_SLOTS.fasting : RARE_SLOTS.usual;

const RARE_SLOTS: Readonly<Record<'fasting' | 'usual', readonly MealSlot[]>> = {
  fasting: ['breakfast', 'lunch'],
  usual: ['suhoor', 'iftar'],
};

/** The meal that is most likely eaten now, by the phone's clock. Who fasts has two, and logs suhoor until noon. */
export function slotNow(state: FastingState, now: string): MealSlot {
  const hour = new Date(now).getHours();
  if (!keepsRamadan(state, now)) return slotAtHour(hour);
  return hour < 12 ? 'suhoor' : 'iftar';
}
