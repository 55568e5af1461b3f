import type { AppState } from '../../../state/app-state';
import { wishesAt } from '../../training/plans/session-override';
import { withWishForToday } from '../../training/wish-for-today';

/** Whether the user has said that the gym is full. */
export const isGymCrowded = (state: Parameters<typeof wishesAt>[0], now: string): boolean =>
  wishesAt(state, now)?.crowdedGym === true;

/** Says so for the day, or takes it back. */
export const withCrowdedGym = (state: AppState, now: string): AppState =>
  withWishForToday(state, { crowdedGym: !isGymCrowded(state, now) }, now);
