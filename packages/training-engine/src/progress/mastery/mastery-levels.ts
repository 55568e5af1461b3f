import type { LocalizedText } from '@velmo/contracts';

export type MasteryLevel = 0 | 1 | 2 | 3 | 4 | 5;

/** How practised an exercise or a muscle is, by level. */
export const MASTERY_LEVELS: Readonly<Record<MasteryLevel, LocalizedText>> & readonly LocalizedText[] =
  Object.freeze([
    { ar: 'جديد', en: 'New' },
    { ar: 'بتتعلّمه', en: 'Learning' },
    { ar: 'متمرّن', en: 'Practised' },
    { ar: 'متمكّن', en: 'Solid' },
    { ar: 'قوي', en: 'Strong' },
    { ar: 'متقن', en: 'Mastered' },
  ] as const);
