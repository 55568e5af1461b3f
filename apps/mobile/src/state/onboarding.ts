import { type BodyFacts, bodyFactsSchema } from './records/body-facts';
import type { FitnessAssessment } from './records/fitness-assessment';
import type { TourProgress } from './records/tour-progress';
import type { UsernameDraft } from './records/username-draft';
import { stateKeys } from './state-key';

/** The steps of the first run, in their order. */
export type OnboardingStep =
  'welcome' | 'name' | 'body' | 'goal' | 'level' | 'style' | 'lifts' | 'schedule' | 'mix' | 'place' | 'ready';

/** The first run, the person, and the guide. */
export type OnboardingState = {
  readonly onboardingDone: boolean;
  /** Where the first run goes on. */
  readonly onboardingStep?: OnboardingStep;
  readonly onboardingStartedAtUtc?: string;
  readonly identity?: UsernameDraft;
  readonly bodyFacts?: BodyFacts;
  /** The user removed their birth year, so it isn't taken from elsewhere. */
  readonly trainingAgeCleared?: boolean;
  readonly fitnessAssessment?: FitnessAssessment;
  readonly tourProgress?: TourProgress;
  /** The one-time tips already shown, oldest first. */
  readonly seenTips?: readonly string[];
};

export const onboardingKeys = stateKeys<OnboardingState>({
  onboardingDone: { kind: 'switch' },
  onboardingStep: { kind: 'text?' },
  onboardingStartedAtUtc: { kind: 'text?' },
  identity: { kind: 'record?', entities: ['profile'] },
  bodyFacts: { kind: 'record?', inProfile: () => bodyFactsSchema, savedWhenMended: true },
  trainingAgeCleared: { kind: 'switch?' },
  fitnessAssessment: { kind: 'record?' },
  tourProgress: { kind: 'record?', stored: 'record', savedWhenMended: true },
  seenTips: { kind: 'texts?', stored: 'record', savedWhenMended: true },
});
