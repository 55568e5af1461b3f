import type { MuscleId, PhysiqueCheckResult } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { PhysiqueSettings, ProgressPhoto } from '../../../state/records/physique';
import { PHYSIQUE_HISTORY_MAX, physiqueSettings } from './physique-checks';
import { applyPhysiqueFocus, focusWeeks } from './physique-focus';

type NewCheck = {
  readonly id: string;
  readonly result: PhysiqueCheckResult;
  readonly baselineCheckId: string | null;
};

/** The state with a check-in and the photos that were taken for it. The oldest check-in makes room, its photos stay. */
export function withPhysiqueCheck(
  state: AppState,
  check: NewCheck,
  photos: readonly ProgressPhoto[],
): AppState {
  const [first] = photos;
  if (!first) return state;
  const photoIds = Object.fromEntries(photos.map(({ view, id }) => [view, id]));
  const record = { ...check, date: first.date, photoIds };
  return {
    ...state,
    physiqueChecks: [...(state.physiqueChecks ?? []), record].slice(-PHYSIQUE_HISTORY_MAX),
  };
}

export const withoutPhysiqueCheck = (state: AppState, checkId: string): AppState => ({
  ...state,
  physiqueChecks: (state.physiqueChecks ?? []).filter(({ id }) => id !== checkId),
});

export const withPhysiqueSettings = (
  state: AppState,
  change: Partial<Pick<PhysiqueSettings, 'everyWeeks' | 'reminders'>>,
): AppState => ({ ...state, physiqueSettings: { ...physiqueSettings(state), ...change } });

/** The user lets photos of their body be analysed from now on, or no longer. */
export function withPhotoAnalysis(state: AppState, now: string | undefined): AppState {
  const { acknowledgedAt: _, ...others } = physiqueSettings(state);
  return {
    ...state,
    physiqueSettings: now === undefined ? others : { ...others, acknowledgedAt: now },
  };
}

/** The program trains the muscles more for a while, as a check-in suggested. */
export function withPhysiqueFocus(
  state: AppState,
  checkId: string,
  muscles: readonly MuscleId[],
  now: string,
): AppState {
  const applied = applyPhysiqueFocus(state.profile, muscles, focusWeeks(physiqueSettings(state)), now);
  if (!applied) return state;
  return {
    ...state,
    profile: applied.profile,
    physiqueChecks: (state.physiqueChecks ?? []).map((check) =>
      check.id === checkId ? { ...check, appliedAdjustmentId: applied.adjustment.id } : check,
    ),
  };
}
