/*
 * Holds the words and icons for the parts of a summary that a trainer may see, and the choice a
 * new link starts with. Both are keyed by the scopes of the contract, so the type check asks for
 * an entry here when a scope is added. The words are given in both languages, and the component
 * that shows them picks one.
 */
import type { CoachScopes, LocalizedText } from '@velmo/contracts';
import type { IconName } from '../../ui/icon/mirrored-icon';

type ScopeLabel = {
  /**
   * Also names the switch for the tests, which find it by the English title.
   */
  readonly title: LocalizedText;
  /** All that the trainer gets of it. */
  readonly explanation: LocalizedText;
  readonly icon: IconName;
};

/** What a new trainer sees, unless the user chooses otherwise. */
export const DEFAULT_COACH_SCOPES: CoachScopes = Object.freeze({
  workouts: true,
  strength: true,
  bodyWeight: false,
  nutrition: false,
  carePain: false,
});

/**
 * The explanations are promises to the user about what is shared, so they have to change together
 * with what a summary contains. The freeze covers the record itself, not the label objects inside
 * it.
 */
export const COACH_SCOPE_LABELS: Readonly<Record<keyof CoachScopes, ScopeLabel>> = Object.freeze({
  workouts: {
    title: { ar: 'التمارين', en: 'Workouts' },
    explanation: {
      ar: 'عدد التمارين في آخر ٧ أيام وآخر ٢٨ يوم، وآخر تمرين، ومتوسط المدة.',
      en: 'How many workouts you did in the last 7 and 28 days, how long they took, and your last workout.',
    },
    icon: 'barbell',
  },
  strength: {
    title: { ar: 'القوة', en: 'Strength' },
    explanation: {
      ar: 'أقصى وزن متوقع ليك كل أسبوع، في ٦ تمارين أساسية بالكتير.',
      en: 'Your estimated max each week, for up to 6 main lifts.',
    },
    icon: 'trending-up',
  },
  bodyWeight: {
    title: { ar: 'الوزن', en: 'Body weight' },
    explanation: { ar: 'متوسط وزنك كل أسبوع.', en: 'Your weekly average weight.' },
    icon: 'scale',
  },
  nutrition: {
    title: { ar: 'الأكل', en: 'Food' },
    explanation: {
      ar: 'عدد الأيام اللي سجّلت فيها أكلك، ونسبة الأيام اللي وصلت فيها لهدف السعرات والبروتين. من غير أكلات ولا صور.',
      en: 'How many days you logged, and how often you met your calorie and protein targets. No foods, no photos.',
    },
    icon: 'nutrition',
  },
  carePain: {
    title: { ar: 'وضع العناية', en: 'Care mode' },
    explanation: {
      ar: 'اتجاه الألم بس (أحسن / زي ما هو / أسوأ)، مش الأرقام.',
      en: 'Only whether your pain gets better, stays the same or gets worse, never the scores.',
    },
    icon: 'medkit',
  },
});
