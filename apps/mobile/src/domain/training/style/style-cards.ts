/*
 * Holds the names, summaries and icons under which training styles are shown, and builds the patch
 * that moves a profile to one of them. The patch is only returned; writing it is up to the caller,
 * who can then also keep an undo for it.
 */
import { type TrainingProfile, type TrainingStyle, withTrainingStyle } from '@velmo/contracts';
import type { ProfilePatch } from '../profile-patch';
import { calisthenicsModePatch } from './calisthenics-mode';

export { resolveTrainingStyle } from '@velmo/contracts';

/** A training style as every screen names it. */
export type StyleCard = {
  readonly id: TrainingStyle;
  readonly icon: 'barbell' | 'body' | 'git-merge' | 'flash' | 'trophy';
  readonly ar: string;
  readonly en: string;
  readonly summaryAr: string;
  readonly summaryEn: string;
};

/**
 * Kept apart from the list because it is also the card that an unknown id falls back to.
 */
const WEIGHTLIFTING: StyleCard = Object.freeze({
  id: 'weightlifting',
  icon: 'barbell',
  ar: 'حديد (جيم)',
  en: 'Weightlifting',
  summaryAr: 'أوزان وأجهزة في الجيم، أو وزن جسمك في البيت',
  summaryEn: 'Weights and machines at a gym, or your bodyweight at home',
});

export const STYLE_CARDS: readonly StyleCard[] = Object.freeze([
  WEIGHTLIFTING,
  Object.freeze({
    id: 'calisthenics',
    icon: 'body',
    ar: 'كالستنكس',
    en: 'Calisthenics',
    summaryAr: 'تمارين بوزن جسمك: مستويات بتطلعها خطوة خطوة، ومهارات',
    summaryEn: 'Bodyweight ladders you climb step by step, plus skills',
  }),
  Object.freeze({
    id: 'hybrid_calisthenics',
    icon: 'git-merge',
    ar: 'هايبرد: حديد وكالستنكس',
    en: 'Hybrid: gym + calisthenics',
    summaryAr: 'حديد وكالستنكس في نفس البرنامج',
    summaryEn: 'Gym lifts and calisthenics in the same plan',
  }),
  Object.freeze({
    id: 'crossfit',
    icon: 'flash',
    ar: 'كروس فت',
    en: 'CrossFit',
    summaryAr: 'تمارين متنوعة وسريعة بمجهود عالي',
    summaryEn: 'Fast, varied high-intensity workouts',
  }),
  Object.freeze({
    id: 'powerlifting',
    icon: 'trophy',
    ar: 'باور ليفتنج',
    en: 'Powerlifting',
    summaryAr: 'سكوات وبنش وديدلفت بأوزان تقيلة للقوة',
    summaryEn: 'Heavy squat, bench and deadlift for strength',
  }),
]);

/**
 * Accepts any string, so a caller gets a card to draw even for an id that isn't in the list.
 */
export const styleCard = (style: string): StyleCard =>
  STYLE_CARDS.find(({ id }) => id === style) ?? WEIGHTLIFTING;

/** What changes in a profile when its owner takes up a style. The settings of the style that is left stay. */
export function trainingStylePatch(
  profile: TrainingProfile,
  style: TrainingStyle,
  nowUtc: string,
): ProfilePatch {
  // Calisthenics leaves here with a patch of its own, which also covers the split, the days per
  // week and its settings.
  if (style === 'calisthenics') return calisthenicsModePatch(profile, nowUtc);
  const restyled = withTrainingStyle(profile, style);
  // Goal and style go in only where they differ, so an undo made from the patch doesn't touch a
  // field that stayed the same. Powerlifting settings that exist are spread after the new start,
  // so a startedAtUtc they hold wins over nowUtc.
  return {
    ...(restyled.goal !== profile.goal && { goal: restyled.goal }),
    ...(restyled.style !== profile.style && { style: restyled.style }),
    // Its phases are counted from then on.
    ...(style === 'powerlifting' && { powerlifting: { startedAtUtc: nowUtc, ...profile.powerlifting } }),
  };
}
