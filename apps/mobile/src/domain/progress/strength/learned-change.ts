/*
 * Turns a preference learned from the user's training into a pair of functions, one that applies
 * it to the state and one that takes it back. profileChange picks the edit of the profile by the
 * action, and learnedChange wraps it so that the card is dismissed along with it. What to restore
 * is read from the profile given at the start, so a change must be built before it is applied.
 * Both functions take the current state, which keeps edits made in between.
 */
import type { TrainingProfile } from '@velmo/contracts';
import { type LearnedPreference, resolveAdjustmentDraft } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withDismissed } from '../../basics/dismissed-cards';
import { withAdjustment, withoutAdjustment } from '../../training/program/adjustment-changes';

/** What a preference changes, and the way back to just what was there before. */
export type LearnedChange = {
  readonly apply: (state: AppState) => AppState;
  readonly undo: (state: AppState) => AppState;
};

type ProfileChange = Readonly<Record<keyof LearnedChange, (profile: TrainingProfile) => TrainingProfile>>;

/** Undefined for a preference that changes nothing, or whose exercise has left the catalog. */
export function learnedChange(
  preference: LearnedPreference,
  profile: TrainingProfile,
  now: string,
): LearnedChange | undefined {
  const change = profileChange(preference, profile, now);
  if (!change) return undefined;
  const { id } = preference;
  return {
    apply: (state) => ({
      ...state,
      profile: change.apply(state.profile),
      recommendationsDismissed: withDismissed(state.recommendationsDismissed, id),
    }),
    undo: (state) => ({
      ...state,
      profile: change.undo(state.profile),
      recommendationsDismissed: state.recommendationsDismissed.filter((other) => other !== id),
    }),
  };
}

function profileChange(
  { action, exerciseId }: LearnedPreference,
  profile: TrainingProfile,
  now: string,
): ProfileChange | undefined {
  // Comes before the check for an exercise, since a tempo preference may have none.
  if (action === 'tempoStandard') return standardTempo(profile);
  if (action === 'none' || exerciseId === null) return undefined;
  // Any other action that remains avoids the exercise: avoidFourWeeks for 4 weeks, the rest with
  // null, which sets no end.
  return action === 'addFavorite'
    ? favourite(exerciseId, profile)
    : avoided(exerciseId, action === 'avoidFourWeeks' ? 4 : null, now);
}

function standardTempo({ tempoPreference: before = 'off' }: TrainingProfile): ProfileChange {
  return {
    apply: (profile) => ({ ...profile, tempoPreference: 'standard' }),
    // Another one that the user has chosen since then stays.
    undo: (profile) =>
      profile.tempoPreference === 'standard' ? { ...profile, tempoPreference: before } : profile,
  };
}

function favourite(exerciseId: string, { favoriteExerciseIds: before }: TrainingProfile): ProfileChange {
  // Remembers whether the exercise was a favourite already. If so, undo keeps it; otherwise undo
  // removes it and leaves favourites added since.
  const wasOne = before.includes(exerciseId);
  return {
    apply: (profile) => ({
      ...profile,
      favoriteExerciseIds: [...new Set([...profile.favoriteExerciseIds, exerciseId])],
    }),
    undo: (profile) => ({
      ...profile,
      favoriteExerciseIds: profile.favoriteExerciseIds.filter((id) => wasOne || id !== exerciseId),
    }),
  };
}

function avoided(exerciseId: string, weeks: number | null, now: string): ProfileChange | undefined {
  const { adjustment } = resolveAdjustmentDraft(
    {
      kind: 'avoidExercise',
      muscles: [],
      exerciseNames: [],
      exerciseIds: [exerciseId],
      regions: [],
      weeks,
    },
    { now, source: 'user' },
  );
  // No adjustment comes back for an exercise that can't be resolved, and then there is nothing to
  // offer.
  if (!adjustment) return undefined;
  // Undo finds the adjustment by its id and reads the clock when it is called, as that can be well
  // after the moment of applying.
  return {
    apply: (profile) => withAdjustment(profile, adjustment, now),
    undo: (profile) => withoutAdjustment(profile, adjustment.id, new Date().toISOString()),
  };
}
