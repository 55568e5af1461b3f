import type { LocalizedText } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import { learnedPreferences } from '../../progress/strength/progression-review';

/** An exercise that the user's workouts speak for, or against. */
export type CoachLearnedSuggestion = {
  readonly id: string;
  readonly kind: 'favorite' | 'rotateOut';
  readonly exerciseId: string;
  readonly message: LocalizedText;
};

type LearningState = Parameters<typeof learnedPreferences>[0] & Pick<AppState, 'recommendationsDismissed'>;

const MOST_SUGGESTIONS = 3;

/** The suggestions that a tap in the chat can follow, but for those that were waved off. */
export const learnedForCoach = (state: LearningState, now: string): CoachLearnedSuggestion[] =>
  learnedPreferences(state, now)
    .flatMap(({ id, kind, action, exerciseId, message }): CoachLearnedSuggestion[] => {
      const canFollow =
        (kind === 'favorite' && action === 'addFavorite') ||
        (kind === 'rotateOut' && action === 'avoidFourWeeks');
      const isWaved = state.recommendationsDismissed.includes(id);
      return canFollow && exerciseId !== null && !isWaved ? [{ id, kind, exerciseId, message }] : [];
    })
    .slice(0, MOST_SUGGESTIONS);
