import type { ProgramAdjustment } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import { resolveAdjustmentDraft } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withDismissed } from '../../basics/dismissed-cards';
import { withKitStatus } from '../../person/places/kit-changes';
import { withAdjustment } from '../../training/program/adjustment-changes';
import { undoPreferenceChange } from '../../training/undo-preference-change';
import type { ProfileUndo } from './confirm';

const REST_WEEKS = 4;

/** The gym doesn't have these. */
export const withoutEquipment = (state: AppState, equipmentIds: readonly string[], now: string): AppState =>
  equipmentIds.reduce((known, id) => withKitStatus(known, id, 'absent', now), state);

export function withFavorite(state: AppState, exerciseId: string): AppState {
  const { profile } = state;
  const favoriteExerciseIds = [...new Set([...profile.favoriteExerciseIds, exerciseId])];
  return { ...state, profile: { ...profile, favoriteExerciseIds } };
}

/** One exercise takes another's place in the plan, until the user changes their mind. */
export function withStandIn(
  state: AppState,
  { exerciseId, standInId }: { readonly exerciseId: string; readonly standInId: string },
  now: string,
): { readonly state: AppState; readonly undo: ProfileUndo } {
  const { state: changed, undo } = withExerciseRested(
    withoutRest(withFavorite(state, standInId), standInId),
    exerciseId,
    now,
    null,
  );
  return {
    state: changed,
    undo: { ...undo, previous: state.profile, keys: [...undo.keys, 'favoriteExerciseIds'] },
  };
}

/** What was replaced once may come back in the place of another. */
function withoutRest({ profile, ...state }: AppState, exerciseId: string): AppState {
  const isOfIt = ({ kind, exerciseIds }: ProgramAdjustment) =>
    kind === 'avoidExercise' && exerciseIds.length === 1 && exerciseIds[0] === exerciseId;
  const programAdjustments = profile.programAdjustments?.filter((each) => !isOfIt(each));
  return { ...state, profile: { ...profile, ...(programAdjustments && { programAdjustments }) } };
}

/** The exercise stays out of the plan for some weeks, or for good. Throws when there is no such exercise. */
export function withExerciseRested(
  state: AppState,
  exerciseId: string,
  now: string,
  weeks: number | null = REST_WEEKS,
): { readonly state: AppState; readonly undo: ProfileUndo } {
  const { profile: previous } = state;
  const { adjustment } = resolveAdjustmentDraft(
    {
      kind: 'avoidExercise',
      muscles: [],
      exerciseNames: [],
      exerciseIds: [exerciseId],
      regions: [],
      weeks,
    },
    { now, source: 'coach_local' },
  );
  if (!adjustment) throw new Error('UNKNOWN_EXERCISE');
  const applied = withAdjustment(previous, adjustment, now);
  return { state: { ...state, profile: applied }, undo: { previous, applied, keys: ['programAdjustments'] } };
}

/** Throws when one of the settings has changed since. */
export function withProfileUndone(state: AppState, { previous, applied, keys }: ProfileUndo): AppState {
  const profile = undoPreferenceChange(state.profile, previous, applied, keys);
  if (!profile) throw new Error('changed');
  return { ...state, profile };
}

/** A suggestion that the user waved off isn't made again. */
export const withSuggestionDismissed = (state: AppState, id: string): AppState => ({
  ...state,
  recommendationsDismissed: withDismissed(state.recommendationsDismissed, id),
});

/** Today's workout is as planned again. */
export function withTodayAsPlanned(state: AppState, now: string): AppState {
  const { nextSessionOverride: _, upcomingSessionOverride: upcoming, ...others } = state;
  const isForLater = upcoming && upcoming.localDay > localDay(now, state.timezone);
  return { ...others, ...(isForLater && { upcomingSessionOverride: upcoming }) };
}

export function withTomorrowAsPlanned(state: AppState): AppState {
  const { upcomingSessionOverride: _, ...others } = state;
  return others;
}
