import type { CoachAction, CoachSessionHints, TrainingProfile } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CoachNotice } from '../../../state/records/notices';
import { withPain } from '../../training/plans/body-today';
import { coachNoticeRecord, scheduleCoachNotice } from '../notices/from-coach/notice-schedule';
import { withCoachNotices } from '../notices/from-coach/waiting-notices';
import { notificationPrefsOf } from '../notices/notice-prefs';
import type { ActionContext } from './action-check';
import { coachActionState } from './action-state';
import { changeOf } from './coach-changes';
import type { CoachFollowUp } from './follow-up';
import { withMealsReplanned } from './nutrition-changes';
import { hasSparedMuscle } from './protections';
import { type CoachActionsUndo, undoRecord } from './undo-actions';
import { type CoachActionReview, validateCoachActions } from './validate-actions';

type Origin = Pick<ActionContext, 'now' | 'source'>;

export type AppliedActions = {
  readonly state: AppState;
  readonly undo: CoachActionsUndo;
  readonly review: CoachActionReview;
  /** For whoever makes the next workout. */
  readonly session: CoachSessionHints | null;
  readonly needsNotificationPermission: boolean;
};

/** Makes the changes that the user confirmed, as far as they pass the checks now; throws the issue when none does. */
export function applyCoachActions(
  state: AppState,
  actions: unknown,
  {
    now,
    source,
    safetyFlags,
    followUps = [],
    planId = () => `coach-plan-${Date.parse(now).toString(36)}`,
  }: Origin & {
    readonly safetyFlags?: readonly string[] | undefined;
    readonly followUps?: readonly CoachFollowUp[] | undefined;
    /** Names the meal plan that the changes ask for. */
    readonly planId?: () => string;
  },
): AppliedActions {
  const review = validateCoachActions({
    now,
    source,
    state: coachActionState(state, now),
    actions,
    safetyFlags,
  });
  const { accepted, profileKeys } = review;
  if (accepted.length === 0) throw new Error(review.checks[0]?.issues[0] ?? 'NO_VALID_ACTION');

  const start = profileKeys.length > 0 ? { ...state, profile: review.profile } : state;
  const acted = accepted.reduce((soFar, action) => changeOf(action).apply(soFar, action, now), start);
  const changed = withMealsReplanned(acted, accepted, now, planId);
  const notices = withFollowUps(review.notices, followUps, changed, { now, source });
  const after = notices.length > 0 ? withCoachNotices(changed, notices, now) : changed;
  return {
    state: after,
    undo: undoRecord(state, after, review, notices),
    review,
    session: lastHints(accepted, after.profile, now),
    needsNotificationPermission: after.notifications && !state.notifications,
  };
}

/**
 * The last hints count, but pain that earlier ones told doesn't go away with them, and nothing that hurts is worked
 * harder.
 */
function lastHints(
  accepted: readonly CoachAction[],
  profile: TrainingProfile,
  now: string,
): CoachSessionHints | null {
  const all = accepted.flatMap((action) => (action.kind === 'session' ? [action.hints] : []));
  const last = all.at(-1);
  if (!last) return null;
  const painPattern = all.findLast((hints) => hints.painPattern)?.painPattern ?? null;
  const painRegions = [...new Set(all.flatMap((hints) => hints.painRegions))];
  const hurt = withPain(profile, painRegions, now);
  const muscleEmphasis = last.muscleEmphasis.filter(
    ({ muscleId, weight }) => weight <= 1 || !hasSparedMuscle([muscleId], hurt, now),
  );
  return { ...last, painPattern, painRegions, muscleEmphasis };
}

/** The notices with those follow-ups that there is room for. */
export function withFollowUps(
  notices: readonly CoachNotice[],
  followUps: readonly CoachFollowUp[],
  state: AppState,
  { now, source }: Origin,
): CoachNotice[] {
  const all = [...notices];
  const seconds = Math.floor(Date.parse(now) / 1000).toString(36);
  for (const { idPrefix, ...followUp } of followUps) {
    const scheduled = scheduleCoachNotice({
      ...followUp,
      now,
      source,
      timezone: state.timezone,
      enabled: state.notifications,
      prefs: notificationPrefsOf(state),
      recent: [...(state.coachNoticeLog ?? []), ...all.map(coachNoticeRecord)],
      id: `${idPrefix}-${seconds}`,
    });
    if (scheduled.ok) all.push(scheduled.notice);
  }
  return all;
}
