import type { AppState } from '../../../state/app-state';
import { usernameBase } from '../../person/username/name-script';
import type { UsernameCheck } from '../../person/username/username-check';

/** Changes the first name alone, or forgets it. */
export function withFirstName(state: AppState, firstName: string): AppState {
  const { identity } = state;
  if (firstName === (identity?.firstName ?? '')) return state;
  if (firstName) return { ...state, identity: { ...identity, firstName } };
  const { firstName: _forgotten, ...username } = identity ?? {};
  return { ...state, identity: username };
}

/** The name that setup asks for. A username that was proposed for another spelling of it is proposed anew. */
export function withGivenName(state: AppState, firstName: string): AppState {
  const { firstName: before = '', usernameDraft } = state.identity ?? {};
  const isProposed = usernameDraft !== undefined && usernameDraft === usernameBase(before).base;
  return withFirstName(isProposed && before !== firstName ? withoutUsername(state) : state, firstName);
}

/** Nameless again, and without a username that was only a proposal. */
export function withoutFirstName(state: AppState): AppState {
  const { identity, ...rest } = state;
  if (identity?.usernameStatus !== 'reserved') return rest;
  const { firstName: _forgotten, ...username } = identity;
  return { ...rest, identity: username };
}

/** Friends know a reserved username already, so that one stays. */
export function withoutUsername(state: AppState): AppState {
  const { identity } = state;
  if (!identity || identity.usernameStatus === 'reserved') return state;
  const { firstName } = identity;
  return { ...state, identity: firstName === undefined ? {} : { firstName } };
}

/** Keeps a chosen username with what is known of it. Who can't tell yet is asked again later. */
export function withUsernameDraft(
  state: AppState,
  usernameDraft: string,
  kind: UsernameCheck['kind'],
  atUtc: string,
): AppState {
  const status = kind === 'available' || kind === 'rate_limited' ? kind : 'offline';
  return {
    ...state,
    identity: {
      ...state.identity,
      usernameDraft,
      usernameStatus: 'draft',
      usernameLastCheck: { status, atUtc },
    },
  };
}
