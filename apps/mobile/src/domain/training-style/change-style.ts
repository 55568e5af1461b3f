/*
 * Switches a profile to another training style in a way that can be taken back. The style's patch
 * goes through applyHybrid, which notes the old values as it writes the new ones.
 */
import type { TrainingStyle } from '@velmo/contracts';
import type { AppState } from '../../state/app-state';
import { withProfile } from './profile-patch';
import { applyHybrid, type ProfileUndo } from './reversible-change';
import { resolveTrainingStyle, trainingStylePatch } from './style-cards';

export type StyleChange = {
  readonly state: AppState;
  readonly from: TrainingStyle;
  readonly undo: ProfileUndo;
};

/** Makes a style the user's own; nothing when it is already. */
export function changeStyle(state: AppState, style: TrainingStyle, nowUtc: string): StyleChange | undefined {
  const from = resolveTrainingStyle(state.profile);
  // Without this stop, choosing the current style again would still raise preferenceVersion.
  if (from === style) return undefined;
  const patch = trainingStylePatch(state.profile, style, nowUtc);
  const { profile, undo } = applyHybrid(state.profile, patch);
  return { state: withProfile(state, profile), from, undo };
}
