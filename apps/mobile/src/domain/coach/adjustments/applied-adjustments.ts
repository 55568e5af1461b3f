import type { ProgramAdjustmentProposal } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { acceptProgramAdjustment, rollbackProgramAdjustment } from './accept-adjustment';

const MOST_KEPT = 20;

/** Makes the change that the user has agreed to, and keeps its way back. Throws when the program has changed since. */
export function withAcceptedProposal(
  state: AppState,
  proposal: ProgramAdjustmentProposal,
  now: string,
): AppState {
  const outcome = acceptProgramAdjustment({ proposal, profile: state.profile, now });
  if (!outcome.ok) throw new Error(outcome.issues.join(','));
  const programAdjustments = [...(state.programAdjustments ?? []), outcome.rollback].slice(-MOST_KEPT);
  return { ...state, profile: outcome.profile, programAdjustments };
}

/** Takes an accepted change back. Throws when the user has changed the same value since. */
export function withoutAcceptedProposal(state: AppState, proposalId: string, now: string): AppState {
  const { profile, programAdjustments = [] } = state;
  const applied = programAdjustments.find((record) => record.proposalId === proposalId);
  if (!applied) throw new Error('NOT_APPLIED');
  const outcome = rollbackProgramAdjustment({ rollback: applied, profile, now });
  if (!outcome.ok) throw new Error(outcome.issues.join(','));
  return {
    ...state,
    profile: outcome.profile,
    programAdjustments: programAdjustments.map((record) => (record === applied ? outcome.rollback : record)),
  };
}
