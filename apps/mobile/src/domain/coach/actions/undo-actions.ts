import { canonicalJson, type TrainingProfile } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { CoachNotice } from '../../../state/records/notices';
import { activeWorkout } from '../../basics/log/active-workout';
import { plannedAnew } from '../../basics/planned-anew';
import { hasUnsafeMeals } from '../../nutrition/planning/unsafe-meals';
import { undoPreferenceChange } from '../../training/undo-preference-change';
import { withoutCoachNotices } from '../notices/from-coach/waiting-notices';
import { TOUCHED_KEYS } from './coach-changes';
import type { ProfileKey } from './profile-edit';
import type { CoachActionReview } from './validate-actions';

/** Places hold the equipment of those left: these go back together or not at all. */
const LINKED = TOUCHED_KEYS.place;

/** A value that was replaced; an absent one is undefined. */
type Slice = { readonly key: keyof AppState; readonly previous: unknown; readonly applied: unknown };

/** What takes one applied list of actions back. */
export type CoachActionsUndo = {
  readonly profile: {
    readonly previous: TrainingProfile;
    readonly applied: TrainingProfile;
    readonly keys: readonly ProfileKey[];
  } | null;
  readonly slices: readonly Slice[];
  readonly noticeIds: readonly string[];
};

export const undoRecord = (
  before: AppState,
  after: AppState,
  { profileKeys: keys, touched }: Pick<CoachActionReview, 'profileKeys' | 'touched'>,
  notices: readonly CoachNotice[],
): CoachActionsUndo => ({
  profile: keys.length > 0 ? { previous: before.profile, applied: after.profile, keys } : null,
  slices: [...new Set(touched.flatMap((part) => TOUCHED_KEYS[part]))]
    .filter((key) => before[key] !== after[key])
    .map((key) => ({ key, previous: before[key], applied: after[key] })),
  noticeIds: notices.map(({ id }) => id),
});

/** The same way back once the app was opened anew, where what was applied and hasn't changed since is another object. */
export const reopened = (undo: CoachActionsUndo, state: AppState): CoachActionsUndo => ({
  ...undo,
  slices: undo.slices.map((slice) => {
    const { [slice.key]: value } = state;
    const isSame = canonicalJson(value ?? null) === canonicalJson(slice.applied ?? null);
    return isSame ? { ...slice, applied: value } : slice;
  }),
});

/**
 * Takes a list of actions back. The training settings go back as a whole, or the error "changed" says that one of
 * them was edited since; anything else that was edited since stays as it is.
 */
export function undoCoachActions(
  state: AppState,
  { profile, slices, noticeIds }: CoachActionsUndo,
): AppState {
  const restored = profile
    ? undoPreferenceChange(state.profile, profile.previous, profile.applied, profile.keys)
    : state.profile;
  if (!restored) throw new Error('changed');
  const linked = slices.filter(({ key }) => LINKED.includes(key));
  const others = slices.filter((slice) => !linked.includes(slice)).map((slice) => [slice]);
  const before = [linked, ...others].reduce<AppState>(
    (soFar, group) => {
      const isUntouched = group.every(({ key, applied }) => state[key] === applied);
      const undone = isUntouched ? group.reduce(putBack, soFar) : soFar;
      return leavesWorkout(undone, state) ? soFar : undone;
    },
    { ...state, profile: restored },
  );
  return withoutCoachNotices(withSafeMeals(atItsPlace(before, state), state), noticeIds);
}

/** A workout stays where it was planned. */
const leavesWorkout = (undone: AppState, state: AppState): boolean =>
  undone.equipment.id !== state.equipment.id && activeWorkout(state) !== undefined;

/** An allergy may have been entered since the old meals were planned. */
const withSafeMeals = (undone: AppState, { nutritionPlan }: AppState): AppState =>
  undone.nutritionPlan !== nutritionPlan && hasUnsafeMeals(undone)
    ? putBack(undone, { key: 'nutritionPlan', previous: nutritionPlan, applied: undefined })
    : undone;

function putBack(state: AppState, { key, previous }: Slice): AppState {
  const { [key]: _applied, ...rest } = state;
  return { ...rest, ...(previous !== undefined && { [key]: previous }) } as AppState;
}

/** With other equipment back, the profile names its place, and a preview made without it goes. */
function atItsPlace(state: AppState, { equipment }: AppState): AppState {
  if (state.equipment === equipment) return state;
  return { ...plannedAnew(state), profile: { ...state.profile, equipmentProfileId: state.equipment.id } };
}
