import type { LocalizedText } from '@velmo/contracts';

/** Texts one after the other, with the comma of their language. */
export const textList = (texts: readonly LocalizedText[]): LocalizedText => ({
  ar: texts.map(({ ar }) => ar).join('، '),
  en: texts.map(({ en }) => en).join(', '),
});

/** What stands in a sentence: "chest, lats and calves", and «الصدر والمجنص والسمانة». */
export function listedTexts(texts: readonly LocalizedText[]): LocalizedText {
  const last = texts.at(-1);
  if (!last || texts.length === 1) return textList(texts);
  const others = textList(texts.slice(0, -1));
  return { ar: texts.map(({ ar }) => ar).join(' و'), en: `${others.en} and ${last.en}` };
}

/** What has no name, such as an unknown id, as it is in both languages. */
export const asWritten = (text: string): LocalizedText => ({ ar: text, en: text });
