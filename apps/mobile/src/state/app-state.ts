import type { BodyState } from './body';
import type { DisplayState } from './display';
import type { IdentityState } from './identity';
import type { NoticesState } from './notices';
import type { NutritionState } from './nutrition';
import type { OnboardingState } from './onboarding';
import type { RegionState } from './region';
import type { TrainingState } from './training';

/**
 * All that the app keeps on the phone. It is plain data, which JSON carries unchanged, and it is never changed
 * in place: what a change leaves alone stays the same value, since the store compares by identity. An absent
 * switch is off where its line says nothing else.
 */
export type AppState = IdentityState &
  RegionState &
  DisplayState &
  OnboardingState &
  TrainingState &
  BodyState &
  NutritionState &
  NoticesState;
