import { MS_PER_HOUR } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { AvailabilityAnswer } from './username-check';

/** Between two checks of a name that the server couldn't answer for. */
export const USERNAME_RECHECK_MS = MS_PER_HOUR;

/** Whether the server must be asked again if the user can have the chosen name. A clear answer stands. */
export function draftNeedsRecheck(identity: AppState['identity'], nowMs: number): boolean {
  if (!identity?.usernameDraft || identity.usernameStatus === 'reserved') return false;
  const { usernameLastCheck: last } = identity;
  if (!last) return true;
  if (last.status !== 'offline' && last.status !== 'rate_limited') return false;
  // A time that can't be read is long ago.
  return !(nowMs - Date.parse(last.atUtc) < USERNAME_RECHECK_MS);
}

/** Keeps what the server says of a chosen name, unless the user has taken another since, or has the name for good. */
export function withRecheckedUsername(
  state: AppState,
  username: string,
  answer: AvailabilityAnswer,
  atUtc: string,
): AppState {
  const { identity } = state;
  if (identity?.usernameDraft !== username || identity.usernameStatus === 'reserved') return state;
  const { usernameSuggestions: _before, ...rest } = identity;
  const { status, suggestions } =
    typeof answer === 'string' ? { status: answer, suggestions: undefined } : answer;
  return {
    ...state,
    identity: {
      ...rest,
      usernameLastCheck: { status, atUtc },
      ...(suggestions && status !== 'available' && { usernameSuggestions: suggestions }),
    },
  };
}
