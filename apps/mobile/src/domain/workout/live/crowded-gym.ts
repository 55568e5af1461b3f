import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { wishesAt } from '../../training/plans/session-override';

/** Whether the user has said that the gym is full. */
export const isGymCrowded = (state: Parameters<typeof wishesAt>[0], now: string): boolean =>
  wishesAt(state, now)?.crowdedGym === true;

/** Says so for the day, or takes it back. */
export function withCrowdedGym(state: AppState, now: string): AppState {
  const today = localDay(now, state.timezone);
  const stored = state.nextSessionOverride;
  const ofToday = stored?.localDay === today ? stored : undefined;
  const crowdedGym = !isGymCrowded(state, now);
  return { ...state, nextSessionOverride: { ...ofToday, localDay: today, crowdedGym } };
}
