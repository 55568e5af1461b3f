import type { LocalizedLists } from '@velmo/exercise-catalog/making';

/** An Arabic text and its English twin, as the tables write them. */
export type TextPair = readonly [ar: string, en: string];

/** Splits pairs into one list a language. */
export const listsOf = (pairs: readonly TextPair[]): LocalizedLists => ({
  ar: pairs.map(([ar]) => ar),
  en: pairs.map(([, en]) => en),
});
