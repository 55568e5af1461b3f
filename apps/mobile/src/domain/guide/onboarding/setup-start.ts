import { createDefaultProfile } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { OnboardingStep } from '../../../state/onboarding';
import { ONBOARDING_STEPS } from './steps';

type Started = Pick<AppState, 'onboardingDone' | 'onboardingStep'>;

/** Where the setup goes on. Whoever repeats it begins anew. */
export function firstShownStep({ onboardingDone, onboardingStep = 'welcome' }: Started): OnboardingStep {
  // The last page belongs to a setup that is done, and a step of another version may be unknown.
  const isShown =
    onboardingDone === (onboardingStep === 'ready') && ONBOARDING_STEPS.includes(onboardingStep);
  return isShown ? onboardingStep : 'welcome';
}

/** The steps that were answered or passed before the app was closed. */
export const passedSteps = ({ onboardingStep = 'welcome' }: Started): ReadonlySet<OnboardingStep> =>
  new Set(ONBOARDING_STEPS.slice(0, Math.max(0, ONBOARDING_STEPS.indexOf(onboardingStep))));

/** Whether the stored weekdays are the user's own, and not those that every profile starts with. */
export function hasPickedWeekdays({ onboardingDone, profile }: Pick<AppState, 'onboardingDone' | 'profile'>) {
  const { scheduledWeekdays: usual } = createDefaultProfile();
  return onboardingDone || profile.scheduledWeekdays.join() !== usual.join();
}
