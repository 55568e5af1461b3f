import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { sessionOverrideFor } from '../../training/plans/session-override';

/** Whether the user has said today that the gym is full. */
export const isGymCrowded = (state: Parameters<typeof sessionOverrideFor>[0], today: string): boolean =>
  sessionOverrideFor(state, today)?.crowdedGym === true;

/** Says so for the day, or takes it back. */
export function withCrowdedGym(state: AppState, now: string): AppState {
  const today = localDay(now, state.timezone);
  const stored = state.nextSessionOverride;
  const ofToday = stored?.localDay === today ? stored : undefined;
  const crowdedGym = !isGymCrowded(state, today);
  return { ...state, nextSessionOverride: { ...ofToday, localDay: today, crowdedGym } };
}
