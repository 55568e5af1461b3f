import { daysBetween } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { withDismissed } from '../../basics/dismissed-cards';
import { withProfile } from '../profile-patch';
import type { AdherenceSuggestion } from './adherence';

/** So long the new weekday is given a chance before another one is proposed. */
const SETTLING_DAYS = 56;
const MOVED = 'adherence-moved:';

type Dismissed = AppState['recommendationsDismissed'];

/** Whether the user was asked this before, or has moved a workout lately. */
export function isMoveSettled(
  { from, to }: AdherenceSuggestion,
  scheduledWeekdays: readonly number[],
  dismissed: Dismissed,
  today: string,
): boolean {
  const isRecent = (key: string) =>
    key.startsWith(MOVED) && daysBetween(key.slice(MOVED.length), today) < SETTLING_DAYS;
  return dismissed.includes(moveKey(from, to, scheduledWeekdays)) || dismissed.some(isRecent);
}

export function withMovedWeekday(state: AppState, { patch }: AdherenceSuggestion, today: string): AppState {
  return {
    ...withWeekdays(state, patch.scheduledWeekdays),
    recommendationsDismissed: withDismissed(state.recommendationsDismissed, MOVED + today),
  };
}

/** Puts the weekdays back as they were before they were moved on a day. */
export function withoutMovedWeekday(state: AppState, previous: readonly number[], movedOn: string): AppState {
  return {
    ...withWeekdays(state, previous),
    recommendationsDismissed: state.recommendationsDismissed.filter((key) => key !== MOVED + movedOn),
  };
}

export function withDeclinedMove(state: AppState, { from, to }: AdherenceSuggestion): AppState {
  const key = moveKey(from, to, state.profile.scheduledWeekdays);
  return { ...state, recommendationsDismissed: withDismissed(state.recommendationsDismissed, key) };
}

function withWeekdays(state: AppState, scheduledWeekdays: readonly number[]): AppState {
  const { profile } = state;
  return withProfile(state, {
    ...profile,
    scheduledWeekdays: [...scheduledWeekdays],
    daysPerWeek: scheduledWeekdays.length,
  });
}

const moveKey = (from: number, to: number, scheduledWeekdays: readonly number[]): string =>
  `adherence:${from}:${to}:${[...scheduledWeekdays].sort((a, b) => a - b).join('')}`;
