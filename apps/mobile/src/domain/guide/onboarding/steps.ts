import { type LocalizedText, resolveTrainingStyle } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { OnboardingStep } from '../../../state/onboarding';

/** In their order; statistics know a step by its place. */
export const ONBOARDING_STEPS: readonly OnboardingStep[] = Object.freeze([
  'welcome',
  'name',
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
  chapter('عنك', 'About you', 'name', 'body'),
  chapter('تمرينك', 'Your training', 'goal', 'level', 'style', 'lifts'),
  chapter('جدولك ومكانك', 'Your week & place', 'schedule', 'place'),
]);

/** The steps that can be skipped. */
export const OPTIONAL_STEPS: ReadonlySet<OnboardingStep> = new Set<OnboardingStep>([
  'name',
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

type Known = Pick<AppState, 'profile'>;

/** Who has only just begun trains in the usual style, and has no weights to tell. The last page leads to both. */
const isBeginner = ({ profile }: Known): boolean => profile.experience === 'beginner';

/** Calisthenics tests its levels in the first workout, so it needs no weights. */
const isAskedForLifts = ({ profile }: Known): boolean => resolveTrainingStyle(profile) !== 'calisthenics';

/** The schedule opens the training mix itself, so no step leads on to it. */
const NEXT: Readonly<Record<OnboardingStep, OnboardingStep>> = {
  welcome: 'name',
  name: 'body',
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
  body: 'name',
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
  if (step === 'level' && isBeginner(state)) return 'schedule';
  if (step === 'style' && !isAskedForLifts(state)) return 'schedule';
  return NEXT[step];
}

export function previousStep(step: OnboardingStep, state: Known): OnboardingStep {
  if (step === 'schedule' && isBeginner(state)) return 'level';
  if (step === 'schedule' && !isAskedForLifts(state)) return 'style';
  return PREVIOUS[step] ?? 'welcome';
}
