import type { AppState } from '../../../state/app-state';

/** The account holds the name: friends find the user by it. */
export function withReservedUsername(state: AppState, usernameDraft: string): AppState {
  const { identity } = state;
  if (identity?.usernameStatus === 'reserved' && identity.usernameDraft === usernameDraft) return state;
  return { ...state, identity: { ...identity, usernameDraft, usernameStatus: 'reserved' } };
}
