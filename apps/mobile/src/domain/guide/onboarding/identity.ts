import { usernameCandidates } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { usernameBase } from '../../person/username/name-script';

/** Changes the first name alone, or forgets it. */
export function withFirstName(state: AppState, firstName: string): AppState {
  const { identity } = state;
  if (firstName === (identity?.firstName ?? '')) return state;
  if (firstName) return { ...state, identity: { ...identity, firstName } };
  const { firstName: _forgotten, ...username } = identity ?? {};
  return { ...state, identity: username };
}

/** The name that setup asks for, with a username made from it. One that the user has chosen stays. */
export function withGivenName(state: AppState, firstName: string): AppState {
  const { firstName: before = '', usernameDraft, usernameStatus } = state.identity ?? {};
  const named = withFirstName(state, firstName);
  const isChosen = usernameDraft !== undefined && usernameDraft !== proposedUsername(before, state);
  if (named === state || isChosen || usernameStatus === 'reserved') return named;
  const proposed = proposedUsername(firstName, state);
  return {
    ...named,
    identity: { firstName, ...(proposed && { usernameDraft: proposed, usernameStatus: 'draft' }) },
  };
}

/** Undefined for a name that makes none. */
const proposedUsername = (firstName: string, { region }: AppState): string | undefined => {
  const { base } = usernameBase(firstName, region?.country);
  return usernameCandidates(base).find((username) => username === base);
};

/** Nameless again, and without a username that was only a proposal. */
export function withoutFirstName(state: AppState): AppState {
  const { identity, ...rest } = state;
  if (identity?.usernameStatus !== 'reserved') return rest;
  const { firstName: _forgotten, ...username } = identity;
  return { ...rest, identity: username };
}
