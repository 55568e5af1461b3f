import type { AppState } from '../../../state/app-state';
import { withPlace } from './place';
import { withScheduleDefaults } from './schedule';
import { withGoal } from './training-answers';

/** Who is in pain may begin with gentle sessions: what suits anybody stands for the answers not yet given. */
export const withEasyStart = (state: AppState, nowUtc: string): AppState =>
  state.onboardingDone
    ? state
    : withPlace(withGoal(withScheduleDefaults(state, nowUtc), 'general', nowUtc), 'bodyweight');
