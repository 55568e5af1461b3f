/*
 * Reviews a raw list of coach actions and works out what each would do, without applying any of
 * it. The list is folded over a `Progress`, whose `running` values start as the user's own and
 * move on with each accepted action. An action must get past the limit on their number, the schema
 * and the safety flags before the check of its own kind sees it. A refusal adds a verdict and
 * leaves everything else as it was, so later actions build on accepted ones only.
 */
import {
  type CoachAction,
  coachActionSchema,
  isRecord,
  isRestrictiveAdjustment,
  type LocalizedText,
  MAX_COACH_ACTIONS,
  type TrainingProfile,
} from '@velmo/contracts';
import { olderAdult } from '@velmo/training-engine';
import type { CoachNotice } from '../../../state/records/notices';
import {
  type ActionContext,
  type ActionOutcome,
  type CoachActionState,
  type RunningValues,
  refused,
  type TouchedPart,
} from './action-check';
import { changeOf } from './coach-changes';
import { OTHER_SETTINGS } from './named-lines';
import { type ProfileKey, withKeys } from './profile-edit';

/** The verdict on one action. */
export type CoachActionCheck = {
  /** Its place in the list. */
  readonly index: number;
  /**
   * For a refused action this is text from the raw input, cut to length, or 'unknown'; it need not
   * be a kind that exists.
   */
  readonly kind: string;
  readonly ok: boolean;
  readonly issues: readonly string[];
  /** What it will do, for the user to confirm. */
  readonly lines: readonly LocalizedText[];
  /** Absent when it is no action at all. */
  readonly action?: CoachAction;
  readonly notice?: CoachNotice;
};

export type CoachActionReview = {
  /** Whether there are actions, and every one was accepted. */
  readonly ok: boolean;
  readonly checks: readonly CoachActionCheck[];
  readonly accepted: readonly CoachAction[];
  /** With all that the accepted actions change in it. */
  readonly profile: TrainingProfile;
  /**
   * The profile fields that accepted actions wrote; undoing needs them to know what to put back.
   */
  readonly profileKeys: readonly ProfileKey[];
  readonly notices: readonly CoachNotice[];
  readonly touched: readonly TouchedPart[];
};

/**
 * The profile and the notices are left out because they live in `running` until the end, which
 * keeps a single copy of each.
 */
type Progress = Omit<CoachActionReview, 'ok' | 'profile' | 'notices'> & { readonly running: RunningValues };

const LONGEST_KIND = 40;
const LONGEST_ISSUE = 80;

/** Checks what the coach wants to change. Each action sees what the accepted ones before it did; nothing is applied. */
export function validateCoachActions({
  now,
  source,
  state,
  actions,
  safetyFlags = [],
}: Pick<ActionContext, 'now' | 'source' | 'state'> & {
  /** Coach actions, once they have passed. */
  readonly actions: unknown;
  readonly safetyFlags?: readonly string[] | undefined;
}): CoachActionReview {
  // Worked out once from the stored profile, so no action in the list can change it for those that
  // follow.
  const isOlderAdult = olderAdult(state.profile, now);
  let progress = startOf(state);
  if (!Array.isArray(actions)) {
    progress = { ...progress, checks: [refusal(0, 'unknown', refused('INVALID_ACTIONS'))] };
  }
  // For input that isn't an array the loop is empty, and the refusal above stays the only check.
  for (const [index, action] of Array.isArray(actions) ? actions.entries() : []) {
    const context = { now, source, state, isOlderAdult, index, running: progress.running };
    progress = afterAction(progress, action, context, safetyFlags);
  }
  const { running, ...review } = progress;
  const { checks } = review;
  return {
    ...review,
    ok: checks.length > 0 && checks.every(({ ok }) => ok),
    profile: running.profile,
    notices: running.notices,
  };
}

/**
 * Missing notification settings count as switched off. The notices start empty, so the review
 * returns just those that this list adds.
 */
const startOf = ({ profile, equipment: place, nutrition, notifications }: CoachActionState): Progress => ({
  checks: [],
  accepted: [],
  profileKeys: [],
  touched: [],
  running: {
    profile,
    place,
    nutrition,
    notifications: notifications ?? { enabled: false, prefs: {} },
    notices: [],
  },
});

function afterAction(
  progress: Progress,
  given: unknown,
  context: ActionContext,
  safetyFlags: readonly string[],
): Progress {
  const { index } = context;
  const kind = kindOf(given);
  const refuse = (outcome: ActionOutcome, action?: CoachAction): Progress => ({
    ...progress,
    checks: [...progress.checks, refusal(index, kind, outcome, action)],
  });
  // The limit comes before the schema, so surplus actions are refused without being read. Indexes
  // start at 0: with a limit of eight, index 7 is the last to pass.
  if (index >= MAX_COACH_ACTIONS) return refuse(refused('TOO_MANY_ACTIONS'));
  const read = coachActionSchema.safeParse(given);
  // Only the first schema issue is reported, even if several fields are wrong.
  if (!read.success) return refuse(refused(schemaIssue(read.error.issues[0]?.path ?? [])));
  const action = read.data;
  const danger = safetyIssue(action, safetyFlags);
  if (danger) return refuse(refused(danger), action);
  const outcome = changeOf(action).check(action, context);
  // The presence of `issues` decides, not its length: even an empty array would count as a
  // refusal.
  return outcome.issues ? refuse(outcome, action) : accept(progress, action, index, outcome);
}

function accept(progress: Progress, action: CoachAction, index: number, outcome: ActionOutcome): Progress {
  const { edit, place, nutrition, notifications, notice, lines = [] } = outcome;
  const { running } = progress;
  const { touches } = changeOf(action);
  const passed: CoachActionCheck = {
    index,
    kind: action.kind,
    ok: true,
    issues: [],
    // Nobody can agree to a change that isn't told.
    lines: lines.length > 0 ? lines : [OTHER_SETTINGS],
    action,
    ...(notice && { notice }),
  };
  // A value that the outcome doesn't give keeps its running state, so a check returns only what it
  // changed.
  return {
    checks: [...progress.checks, passed],
    accepted: [...progress.accepted, action],
    profileKeys: withKeys(progress.profileKeys, edit?.keys ?? []),
    touched: [...new Set([...progress.touched, ...(touches ? [touches] : [])])],
    running: {
      profile: edit?.profile ?? running.profile,
      place: place ?? running.place,
      nutrition: nutrition ?? running.nutrition,
      notifications: notifications ?? running.notifications,
      notices: notice ? [...running.notices, notice] : running.notices,
    },
  };
}

const refusal = (
  index: number,
  kind: string,
  { issues = [], lines = [] }: ActionOutcome,
  action?: CoachAction,
): CoachActionCheck => ({ index, kind, ok: false, issues, lines, ...(action && { action }) });

const kindOf = (given: unknown): string =>
  isRecord(given) && typeof given.kind === 'string' ? given.kind.slice(0, LONGEST_KIND) : 'unknown';

/**
 * The path ['daysPerWeek'] gives 'SCHEMA:daysPerWeek', and an empty path gives 'SCHEMA'. The limit
 * counts the prefix too.
 */
const schemaIssue = (path: readonly PropertyKey[]): string =>
  (path.length > 0 ? `SCHEMA:${path.map(String).join('.')}` : 'SCHEMA').slice(0, LONGEST_ISSUE);

function safetyIssue(action: CoachAction, flags: readonly string[]): string | undefined {
  // These two flags block every action, even one that only takes load away, so they must be tested
  // before pain and injury.
  if (flags.includes('medical') || flags.includes('eating_disorder')) return 'SAFETY_BLOCKED';
  const isHurt = flags.includes('pain') || flags.includes('injury');
  return isHurt && !restrictiveOnly(action) ? 'SAFETY_RESTRICTIVE_ONLY' : undefined;
}

/** Whether an action only takes load away, and so is open to someone in pain. */
export function restrictiveOnly(action: CoachAction): boolean {
  switch (action.kind) {
    case 'adjustment':
      return isRestrictiveAdjustment(action.draft);
    case 'limits':
      // Only an explicit false lifts a limit; null leaves it alone. Allowing a pattern again gives
      // load back, so one is enough to fail.
      return action.noImpact !== false && action.noFloor !== false && action.allowPatterns.length === 0;
    case 'deload':
      // Ending a deload week brings the usual load back, so only starting one counts.
      return action.on;
    case 'session':
      return true;
    // A kind that isn't named above counts as adding load, so a new kind stays closed to someone
    // in pain until it is listed here.
    default:
      return false;
  }
}
