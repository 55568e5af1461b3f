import type { EquipmentTemplate } from '@velmo/exercise-catalog';
import { useEffect, useEffectEvent, useState } from 'react';
import { isScreenReaderOn } from '../../device/screen-reader';
import { withScheduleDefaults } from '../../domain/guide/onboarding/schedule';
import { firstShownStep, hasPickedWeekdays, passedSteps } from '../../domain/guide/onboarding/setup-start';
import {
  chapterPosition,
  nextStep,
  ONBOARDING_STEPS,
  previousStep,
} from '../../domain/guide/onboarding/steps';
import type { FitnessEntry } from '../../domain/progress/fitness/fitness-entry';
import type { AppState } from '../../state/app-state';
import type { OnboardingStep } from '../../state/onboarding';
import { useAppActions, useAppState } from '../../store/app-context';
import { isSaved } from '../../ui/plan/is-saved';
import { track } from '../../ui/telemetry';
import { useBackButton } from '../../ui/use-back-button';

type Manner = 'next' | 'back' | 'skip';

/** What is known of the setup only while it is open. What was typed stays there when one goes back. */
export type Held = {
  /** Typed here; what is absent is as it was stored. */
  readonly firstName?: string;
  readonly height?: string;
  readonly weight?: string;
  /** Said here. Pain itself is kept at once. */
  readonly hasNoPain?: boolean;
  readonly place?: EquipmentTemplate;
  readonly weekdaysPicked: boolean;
  /** The log of another app has just answered for the weights, and the next question tells so. */
  readonly hasBroughtLog?: boolean;
  /** The fitness check stands in place of the weights. */
  readonly fitnessOpen: boolean;
  readonly fitnessChecked: boolean;
  readonly fitnessEntry?: FitnessEntry;
};

export type Setup = {
  readonly step: OnboardingStep;
  /** How the user came to the step. */
  readonly manner: Manner;
  /** The answer itself leads on. Such a page has no button at its foot: a thumb on its way there would meet the next page. */
  readonly turnsByAnswer: boolean;
  readonly held: Held;
  readonly hold: (change: Partial<Held>) => void;
  /** Whether the answer to a step is the user's own. */
  readonly isAnswered: (step: OnboardingStep) => boolean;
  readonly skippedCount: number;
  readonly next: (target?: OnboardingStep) => void;
  /** To an earlier step; without one, to the one before. */
  readonly back: (target?: OnboardingStep) => void;
  readonly skip: () => void;
  /** The step is answered with a tap. Where that leads on, the next one comes in a moment. */
  readonly answered: () => void;
};

/** They ask one thing, and nothing is chosen beforehand. */
const ASK_ONE_THING: ReadonlySet<OnboardingStep> = new Set<OnboardingStep>(['goal', 'level', 'place']);
/** So long a chosen answer is seen before the next question comes. */
export const ANSWER_SHOWN_MS = 350;

/** Leads through the setup, and keeps how far one has come. */
export function useSetup(): Setup {
  const { current, update } = useAppActions();
  const consent = useAppState((state) => state.analyticsConsent);
  const [place, setPlace] = useState(() => ({
    step: firstShownStep(current()),
    manner: 'next' as Manner,
    passed: passedSteps(current()),
    skipped: NONE,
    isAskedAnew: false,
    leadsOn: false,
  }));
  const [held, setHeld] = useState<Held>(() => ({
    weekdaysPicked: hasPickedWeekdays(current()),
    fitnessOpen: false,
    fitnessChecked: false,
  }));
  const { step, manner, passed, skipped } = place;
  // Whoever listens to the answer goes on when they have heard it, and who comes back when they are done.
  const isReadAloud = useIsReadAloud();
  const turnsByAnswer = ASK_ONE_THING.has(step) && !place.isAskedAnew && !isReadAloud;

  const move = (target: OnboardingStep, how: Manner) => {
    if (how === 'skip') track('onboarding_step_skipped', { step_id: step });
    if (how === 'back') track('onboarding_back', { step_id: step });
    const arrive = ARRIVALS[target];
    if (arrive) isSaved(update((state) => arrive(state, new Date().toISOString())));
    setPlace({
      step: target,
      manner: how,
      passed: how === 'back' ? passed : new Set([...passed, step]),
      skipped: how === 'skip' ? new Set([...skipped, step]) : skipped,
      isAskedAnew: passed.has(target),
      leadsOn: false,
    });
    isSaved(update((state) => withStep(state, target, new Date().toISOString())));
  };
  const next = (target = nextStep(step, current())) => move(target, 'next');
  const back = (target = previousStep(step, current())) => move(target, 'back');

  const goOn = useEffectEvent(() => next());
  const answerIsSaved = useEffectEvent(() => isSaved(update((state) => state)));
  // Any other move, and another answer, ends the wait.
  useEffect(() => {
    if (!place.leadsOn) return;
    let isWaiting = true;
    const timer = setTimeout(async () => {
      // The answer decides which question is next, and a busy phone may still be saving it.
      await answerIsSaved();
      if (isWaiting) goOn();
    }, ANSWER_SHOWN_MS);
    return () => {
      isWaiting = false;
      clearTimeout(timer);
    };
  }, [place]);
  // It leads to the question before, as the arrow does.
  useBackButton(step !== 'welcome', back);
  useEffect(() => {
    if (consent !== 'granted') return;
    const chapter = chapterPosition(step)?.chapter ?? -1;
    track('onboarding_step', {
      step: ONBOARDING_STEPS.indexOf(step),
      step_id: step,
      chapter: chapter + 1,
    });
  }, [step, consent]);

  return {
    step,
    manner,
    turnsByAnswer,
    held,
    hold: (change) => setHeld((before) => ({ ...before, ...change })),
    isAnswered: (asked) => passed.has(asked),
    skippedCount: skipped.size,
    next,
    back,
    skip: () => move(nextStep(step, current()), 'skip'),
    answered: () => setPlace({ ...place, passed: new Set([...passed, step]), leadsOn: turnsByAnswer }),
  };
}

const NONE: ReadonlySet<OnboardingStep> = new Set();

/** What a newcomer finds chosen already when they come to a step. */
const ARRIVALS: {
  readonly [Step in OnboardingStep]?: (state: AppState, nowUtc: string) => AppState;
} = { schedule: withScheduleDefaults };

const withStep = (state: AppState, onboardingStep: OnboardingStep, nowUtc: string): AppState => ({
  ...state,
  onboardingStep,
  onboardingStartedAtUtc: state.onboardingStartedAtUtc ?? nowUtc,
});

function useIsReadAloud(): boolean {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    isScreenReaderOn().then(setIsOn);
  }, []);
  return isOn;
}
