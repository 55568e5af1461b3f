/*
 * Turns a wanted training style into a new app state, paired with what takes the change back. The
 * present style is resolved first, so a choice that alters nothing ends early with undefined;
 * otherwise a patch is built and written through applyHybrid.
 */
import type { TrainingStyle } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { crossfitModePatch } from '../crossfit/settings-changes';
import { withProfile } from '../profile-patch';
import { applyHybrid, type ProfileUndo } from './reversible-change';
import { resolveTrainingStyle, trainingStylePatch } from './style-cards';

export type StyleChange = {
  readonly state: AppState;
  readonly from: TrainingStyle;
  readonly to: TrainingStyle;
  readonly undo: ProfileUndo;
};

/** Makes a style the user's own; nothing when it is already. */
export function changeStyle(state: AppState, to: TrainingStyle, nowUtc: string): StyleChange | undefined {
  const { profile: before, nutritionBody } = state;
  const from = resolveTrainingStyle(before);
  if (from === to) return undefined;
  const patch =
    to === 'crossfit'
      ? // Its first weeks are light, wherever it was chosen.
        crossfitModePatch(before, nowUtc, nutritionBody?.sex)
      : trainingStylePatch(before, to, nowUtc);
  // The undo remembers old values just for the fields in the patch, so it must come from the
  // profile before the change.
  const { profile, undo } = applyHybrid(before, patch);
  return { state: withProfile(state, profile), from, to, undo };
}
