import { type LocalizedText, resolveTrainingStyle } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { OnboardingStep } from '../../../state/onboarding';

/** In their order; statistics know a step by its place. */
export const ONBOARDING_STEPS: readonly OnboardingStep[] = Object.freeze([
  'welcome',
  'name',
  'username',
  'about',
  'body',
  'goal',
  'level',
  'style',
  'lifts',
  'schedule',
  'mix',
  'place',
  'ready',
]);

export type OnboardingChapter = LocalizedText & { readonly steps: readonly OnboardingStep[] };

const chapter = (ar: string, en: string, ...steps: OnboardingStep[]): OnboardingChapter =>
  Object.freeze({ ar, en, steps: Object.freeze(steps) });

export const ONBOARDING_CHAPTERS: readonly OnboardingChapter[] = Object.freeze([
  chapter('عنك', 'About you', 'name', 'username', 'about', 'body'),
  chapter('تمرينك', 'Your training', 'goal', 'level', 'style', 'lifts'),
  chapter('جدولك ومكانك', 'Your week & place', 'schedule', 'place'),
]);

/** The steps that can be skipped. */
export const OPTIONAL_STEPS: ReadonlySet<OnboardingStep> = new Set<OnboardingStep>([
  'name',
  'username',
  'about',
  'body',
  'lifts',
  'mix',
]);

/** All numbers but the count are from 0. */
export type ChapterPosition = { readonly chapter: number; readonly index: number; readonly count: number };

/** Where a step stands among the chapters; null for the first page and the last. */
export function chapterPosition(step: OnboardingStep): ChapterPosition | null {
  // The training mix is a detail of the schedule.
  const listed = step === 'mix' ? 'schedule' : step;
  const at = ONBOARDING_CHAPTERS.findIndex(({ steps }) => steps.includes(listed));
  const steps = ONBOARDING_CHAPTERS[at]?.steps;
  return steps ? { chapter: at, index: steps.indexOf(listed), count: steps.length } : null;
}

type Known = Pick<AppState, 'identity' | 'profile'>;

/** A username is proposed from the first name, so without one there is nothing to ask. */
const isNamed = ({ identity }: Known): boolean => Boolean(identity?.firstName);

/** Calisthenics tests its levels in the first workout, so it needs no weights. */
const isAskedForLifts = ({ profile }: Known): boolean => resolveTrainingStyle(profile) !== 'calisthenics';

/** The schedule opens the training mix itself, so no step leads on to it. */
const NEXT: Readonly<Record<OnboardingStep, OnboardingStep>> = {
  welcome: 'name',
  name: 'about',
  username: 'about',
  about: 'body',
  body: 'goal',
  goal: 'level',
  level: 'style',
  style: 'lifts',
  lifts: 'schedule',
  schedule: 'place',
  mix: 'place',
  place: 'ready',
  ready: 'ready',
};

const PREVIOUS: Readonly<Record<OnboardingStep, OnboardingStep>> = {
  welcome: 'welcome',
  name: 'welcome',
  username: 'name',
  about: 'name',
  body: 'about',
  goal: 'body',
  level: 'goal',
  style: 'level',
  lifts: 'style',
  schedule: 'lifts',
  mix: 'schedule',
  place: 'schedule',
  ready: 'welcome',
};

export function nextStep(step: OnboardingStep, state: Known): OnboardingStep {
  if (step === 'name' && isNamed(state)) return 'username';
  if (step === 'style' && !isAskedForLifts(state)) return 'schedule';
  return NEXT[step];
}

export function previousStep(step: OnboardingStep, state: Known): OnboardingStep {
  if (step === 'about' && isNamed(state)) return 'username';
  if (step === 'schedule' && !isAskedForLifts(state)) return 'style';
  return PREVIOUS[step] ?? 'welcome';
}
