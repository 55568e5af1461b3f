import type { TrainingProfile } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord } from '@velmo/exercise-catalog';
import { type PreferencePatchIssue, validatePreferencePatch } from '@velmo/training-engine';
import { undoPreferenceChange } from '../../training/undo-preference-change';
import type { CoachSuggestionPlan } from './suggestion-plan';

type Key = keyof TrainingProfile;

export type CoachSuggestionUndo = {
  readonly previous: TrainingProfile;
  readonly applied: TrainingProfile;
  /** What the suggestion has set. */
  readonly keys: readonly Key[];
};

export type AppliedSuggestion =
  | { readonly ok: true; readonly profile: TrainingProfile; readonly undo: CoachSuggestionUndo }
  | { readonly ok: false; readonly issues: readonly (PreferencePatchIssue | 'NOTHING_TO_APPLY')[] };

/** The profile after the user's yes; refused when the settings have changed since the plan was made. */
export function applyCoachSuggestion(
  previous: TrainingProfile,
  { patch, preferIds }: CoachSuggestionPlan,
  now: string,
  catalog: readonly ExerciseRecord[] = EXERCISES,
): AppliedSuggestion {
  let applied = previous;
  const keys: Key[] = [];
  if (patch) {
    const result = validatePreferencePatch({ proposal: patch, profile: previous, now, catalog });
    if (!result.ok) return result;
    applied = result.profile;
    keys.push(...(Object.keys(patch.patch) as Key[]));
    // The days of the week follow their number.
    if (keys.includes('daysPerWeek')) keys.push('scheduledWeekdays');
  }
  if (preferIds.length > 0) {
    applied = {
      ...applied,
      favoriteExerciseIds: [...new Set([...applied.favoriteExerciseIds, ...preferIds])],
    };
    keys.push('favoriteExerciseIds');
  }
  if (keys.length === 0) return { ok: false, issues: ['NOTHING_TO_APPLY'] };
  return { ok: true, profile: applied, undo: { previous, applied, keys } };
}

/** The profile without the suggestion; null when the user has changed the same settings since. */
export const undoCoachSuggestion = (
  profile: TrainingProfile,
  { previous, applied, keys }: CoachSuggestionUndo,
): TrainingProfile | null => undoPreferenceChange(profile, previous, applied, keys);
