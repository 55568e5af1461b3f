import type { LocalizedText } from '@velmo/contracts';

export type Macro = 'proteinG' | 'carbG' | 'fatG';

/** The colour of each macro wherever one is drawn. */
export const MACRO_COLORS: Readonly<Record<Macro, string>> = Object.freeze({
  proteinG: '#FF6B8B',
  carbG: '#4DB0FF',
  fatG: '#FFC233',
});

export const MACRO_NAMES: Readonly<Record<Macro, LocalizedText>> = Object.freeze({
  proteinG: { ar: 'بروتين', en: 'Protein' },
  carbG: { ar: 'كارب', en: 'Carbs' },
  fatG: { ar: 'دهون', en: 'Fat' },
});

/** What each is good for. */
export const MACRO_GLOSS: Readonly<Record<Macro, LocalizedText>> = Object.freeze({
  proteinG: { ar: 'بيبني العضل', en: 'builds muscle' },
  carbG: { ar: 'طاقة للتمرين', en: 'fuel for training' },
  fatG: { ar: 'للشبع والهرمونات', en: 'fullness & hormones' },
});

/** In the same place once it is eaten: nobody has to go without bread for the rest of the day. */
export const MACRO_EATEN: Readonly<Record<Macro, LocalizedText>> = Object.freeze({
  proteinG: { ar: 'وصلت لهدفك', en: 'target reached' },
  carbG: { ar: 'عادي تزيد، المهم السعرات', en: 'more is fine: calories count' },
  fatG: { ar: 'عادي تزيد، المهم السعرات', en: 'more is fine: calories count' },
});
