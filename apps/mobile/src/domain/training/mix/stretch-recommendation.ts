import type { LocalizedText } from '@velmo/contracts';
import { resolveTrainingMix } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { withTrainingMix } from '../week/training-week';

/** Stands among the recommendations that the user has declined. */
export const STRETCH_RECOMMENDATION_ID = 'stretch_warmup_cooldown';

const RECOMMENDED_MINUTES = 5;

export type StretchRecommendation = {
  readonly title: LocalizedText;
  /** Which of the two the user has already. */
  readonly warmup: boolean;
  readonly cooldown: boolean;
};

/** Recommends a warm-up and a cool-down to who lacks one, until they decline. */
export function stretchRecommendation(
  { profile, recommendationsDismissed, onboardingDone }: RecommendationState,
  now: string,
): StretchRecommendation | null {
  const { warmupMinutes, cooldownMinutes } = resolveTrainingMix(profile, now);
  const [warmup, cooldown] = [warmupMinutes > 0, cooldownMinutes > 0];
  const isDeclined = recommendationsDismissed.includes(STRETCH_RECOMMENDATION_ID);
  if ((warmup && cooldown) || isDeclined || !onboardingDone) return null;
  return { title: titleFor(warmup, cooldown), warmup, cooldown };
}

type RecommendationState = Pick<AppState, 'profile' | 'recommendationsDismissed' | 'onboardingDone'>;

/** Adds what is missing, and keeps the length of what is there. */
export function withRecommendedStretching(state: AppState, now: string): AppState {
  const { warmupMinutes, cooldownMinutes } = resolveTrainingMix(state.profile, now);
  const change = {
    warmupMinutes: warmupMinutes || RECOMMENDED_MINUTES,
    cooldownMinutes: cooldownMinutes || RECOMMENDED_MINUTES,
  };
  return withTrainingMix(state, change, now);
}

/** Takes a "no" for good. */
export function withoutStretchRecommendation(state: AppState): AppState {
  const { recommendationsDismissed: declined } = state;
  if (declined.includes(STRETCH_RECOMMENDATION_ID)) return state;
  return { ...state, recommendationsDismissed: [...declined, STRETCH_RECOMMENDATION_ID] };
}

function titleFor(warmup: boolean, cooldown: boolean): LocalizedText {
  if (warmup) return { ar: 'تضيف إطالة بعد التمرين؟', en: 'Add a stretch after training?' };
  if (cooldown) return { ar: 'تضيف تسخين قبل التمرين؟', en: 'Add a warm-up before training?' };
  return { ar: 'تسخين قبل التمرين وإطالة بعده؟', en: 'Warm up before, stretch after?' };
}
