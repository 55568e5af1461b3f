import type { LocalizedText } from '@velmo/contracts';

/** What the tabs are called, in their bar and on top of them. Home has no title of its own. */
export const TAB_TITLES = Object.freeze({
  training: { ar: 'التمرين', en: 'Workout' },
  food: { ar: 'الأكل', en: 'Food' },
  progress: { ar: 'التقدّم', en: 'Progress' },
  profile: { ar: 'أنا', en: 'Me' },
}) satisfies Readonly<Record<string, LocalizedText>>;
