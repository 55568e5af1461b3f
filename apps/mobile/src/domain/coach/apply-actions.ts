import type { CoachAction, CoachActionKind, CoachSessionHints, TrainingProfile } from '@velmo/contracts';
import { EQUIPMENT, isListedEquipment, setEquipmentArea } from '@velmo/exercise-catalog';
import type { AppState } from '../../state/app-state';
import type { CoachNotice } from '../../state/records/notices';
import { activeWorkout } from '../basics/log/active-workout';
import { plannedAnew } from '../basics/planned-anew';
import { withNutritionChanges } from '../nutrition/requested-changes';
import { setEquipmentStatus } from '../person/places/equipment-status';
import { switchGym } from '../person/places/gyms';
import { physiqueSettings } from '../progress/physique/physique-checks';
import { withPain } from '../training/plans/body-today';
import { coachActionState } from './action-state';
import type { ActionContext, ActionOf } from './actions/action-check';
import { hasSparedMuscle } from './actions/protections';
import { type CoachActionReview, validateCoachActions } from './actions/validate-actions';
import type { CoachFollowUp } from './follow-up';
import { coachNoticeRecord, scheduleCoachNotice } from './notice-schedule';
import { givenPrefs, notificationPrefsOf } from './notices/notice-prefs';
import { withMealsReplanned, withNutritionGoal, withNutritionTargets } from './nutrition-changes';
import { type CoachActionsUndo, undoRecord } from './undo-actions';
import { withCoachNotices } from './waiting-notices';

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
  const acted = accepted.reduce((soFar, action) => afterAction(soFar, action, now), start);
  const changed = withMealsReplanned(acted, accepted, now, planId);
  const notices = withFollowUps(review.notices, followUps, changed, { now, source });
  const after = notices.length > 0 ? withCoachNotices(changed, notices, now) : changed;
  return {
    state: after,
    undo: undoRecord(state, after, profileKeys, notices),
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

type Change<Kind extends CoachActionKind> = (
  state: AppState,
  action: ActionOf<Kind>,
  now: string,
) => AppState;

const afterAction = <Kind extends CoachActionKind>(
  state: AppState,
  action: CoachAction & ActionOf<Kind>,
  now: string,
): AppState => CHANGES[action.kind as Kind]?.(state, action, now) ?? state;

const changeEquipment: Change<'equipment'> = (state, { present, absent, areasOn, areasOff }, now) => {
  const sessionId = activeWorkout(state)?.id ?? null;
  let { equipment } = state;
  // A whole area goes first: what is said of a single thing in it holds.
  for (const area of areasOn) equipment = setEquipmentArea(equipment, area, true, LISTED_EQUIPMENT);
  for (const area of areasOff) equipment = setEquipmentArea(equipment, area, false, LISTED_EQUIPMENT);
  for (const id of present) {
    equipment = setEquipmentStatus(equipment, id, 'present', sessionId, now, state.timezone);
  }
  for (const id of absent) {
    equipment = setEquipmentStatus(equipment, id, 'absent', sessionId, now, state.timezone);
  }
  return { ...plannedAnew(state), equipment };
};

const LISTED_EQUIPMENT = EQUIPMENT.map(({ id }) => id).filter(isListedEquipment);

const changeAppSettings: Change<'appSettings'> = (state, action) => {
  const { voiceCues, largeMode, mascot, workoutEffortScale } = action;
  return {
    ...state,
    ...(voiceCues !== null && { voiceCues }),
    ...(largeMode !== null && { largeMode }),
    ...(mascot !== null && { mascot }),
    ...(workoutEffortScale !== null && { workoutEffortScale }),
  };
};

/** What the checked profile, the notices and the session hints don't hold already. */
const CHANGES: { readonly [Kind in CoachActionKind]?: Change<Kind> } = {
  equipment: changeEquipment,
  place: (state, { placeId }) => switchGym(state, placeId),
  appSettings: changeAppSettings,
  nutrition: (state, { changes }, now) => withNutritionChanges(state, changes, now),
  nutritionGoal: withNutritionGoal,
  nutritionTargets: withNutritionTargets,
  physiqueSettings: (state, { everyWeeks, reminders }) => ({
    ...state,
    physiqueSettings: {
      ...physiqueSettings(state),
      ...(everyWeeks !== null && { everyWeeks }),
      ...(reminders !== null && { reminders }),
    },
  }),
  notifications: (state, { enabled, prefs }) => ({
    ...state,
    notifications: enabled ?? state.notifications,
    notificationPrefs: { ...state.notificationPrefs, ...givenPrefs(prefs) },
  }),
};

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
