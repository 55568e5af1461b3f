/*
 * Applies a proposed program adjustment to a profile and makes the record that can take it back
 * later. Both directions first compare the profile with the side of the changes they expect,
 * 'from' before accepting and 'to' before rolling back, so a later edit by the user isn't
 * overwritten. Both return new objects, and keeping them is up to the caller.
 */
import {
  type ProgramAdjustmentProposal,
  type ProgramAdjustmentRollback,
  programAdjustmentProposalSchema,
  type TrainingProfile,
} from '@velmo/contracts';
import { type AdjustableProfile, holdsValues, withValues } from './adjustable-values';

type ChangingProfile = AdjustableProfile & Pick<TrainingProfile, 'preferenceVersion'>;

type Outcome<Profile, Issue> =
  | { readonly ok: true; readonly profile: Profile; readonly rollback: ProgramAdjustmentRollback }
  | { readonly ok: false; readonly issues: readonly [Issue] };

type AcceptIssue =
  'INVALID_PROPOSAL' | 'NOT_ACTIONABLE' | 'STALE_PREFERENCE_VERSION' | 'VALUE_CHANGED_SINCE_PROPOSAL';

type RollbackIssue = 'ALREADY_ROLLED_BACK' | 'VALUE_CHANGED_SINCE_APPLY';

/** The profile after the user's yes, with what takes it back. */
export function acceptProgramAdjustment<Profile extends ChangingProfile>({
  proposal,
  profile,
  now,
}: {
  readonly proposal: ProgramAdjustmentProposal;
  readonly profile: Profile;
  /**
   * Must be a date that can be parsed: `toISOString` throws a RangeError on an invalid one.
   */
  readonly now: string;
}): Outcome<Profile, AcceptIssue> {
  const issue = refusalOf(proposal, profile);
  if (issue) return { ok: false, issues: [issue] };
  const { id: proposalId, reviewAtUtc, changes } = proposal;
  const changed = raised(withValues(profile, changes, 'to'));
  const rollback: ProgramAdjustmentRollback = {
    schemaVersion: 1,
    proposalId,
    appliedAtUtc: new Date(now).toISOString(),
    reviewAtUtc,
    appliedPreferenceVersion: changed.preferenceVersion,
    changes,
    rolledBackAtUtc: null,
  };
  return { ok: true, profile: changed, rollback };
}

/** The profile as it was, unless the user has changed the same values since. */
export function rollbackProgramAdjustment<Profile extends ChangingProfile>({
  rollback,
  profile,
  now,
}: {
  readonly rollback: ProgramAdjustmentRollback;
  readonly profile: Profile;
  readonly now: string;
}): Outcome<Profile, RollbackIssue> {
  // A record that was used once is refused by its date, even if the profile happens to hold the
  // applied values again.
  if (rollback.rolledBackAtUtc !== null) return { ok: false, issues: ['ALREADY_ROLLED_BACK'] };
  // The values are compared, not the version, so edits to other settings since then don't stand in
  // the way.
  if (!holdsValues(profile, rollback.changes, 'to')) {
    return { ok: false, issues: ['VALUE_CHANGED_SINCE_APPLY'] };
  }
  // The version goes up here too, never back: accepted at 4 it becomes 5, and rolled back at once
  // it becomes 6. A proposal based on 4 therefore stays stale.
  return {
    ok: true,
    profile: raised(withValues(profile, rollback.changes, 'from')),
    rollback: { ...rollback, rolledBackAtUtc: new Date(now).toISOString() },
  };
}

/** Whether it is time to ask how an accepted change has worked. */
export const isProgramAdjustmentReviewDue = (
  { rolledBackAtUtc, reviewAtUtc }: Pick<ProgramAdjustmentRollback, 'rolledBackAtUtc' | 'reviewAtUtc'>,
  now: string,
): boolean => rolledBackAtUtc === null && Date.parse(now) >= Date.parse(reviewAtUtc);

/**
 * The schema comes first, as the later tests rely on the proposal's shape. The first issue found
 * is the only one returned.
 */
function refusalOf(proposal: ProgramAdjustmentProposal, profile: ChangingProfile): AcceptIssue | undefined {
  if (!programAdjustmentProposalSchema.safeParse(proposal).success) return 'INVALID_PROPOSAL';
  const { status, changes, basePreferenceVersion } = proposal;
  if (status !== 'proposed' || changes.length === 0) return 'NOT_ACTIONABLE';
  if (basePreferenceVersion !== profile.preferenceVersion) return 'STALE_PREFERENCE_VERSION';
  // Even with a matching version the old values must still be there, or the rollback would restore
  // something the user never had.
  return holdsValues(profile, changes, 'from') ? undefined : 'VALUE_CHANGED_SINCE_PROPOSAL';
}

const raised = <Profile extends ChangingProfile>(profile: Profile): Profile => ({
  ...profile,
  preferenceVersion: profile.preferenceVersion + 1,
});
