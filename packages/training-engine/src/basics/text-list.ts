import type { LocalizedText } from '@velmo/contracts';

/** Texts one after the other, with the comma of their language. */
export const textList = (texts: readonly LocalizedText[]): LocalizedText => ({
  ar: texts.map(({ ar }) => ar).join('، '),
  en: texts.map(({ en }) => en).join(', '),
});

/** What has no name, such as an unknown id, as it is in both languages. */
export const asWritten = (text: string): LocalizedText => ({ ar: text, en: text });
