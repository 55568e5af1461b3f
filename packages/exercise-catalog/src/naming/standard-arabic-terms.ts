/** An Egyptian exercise name in words that every Arabic speaker knows. */
export const standardArabicTerms = (name: string): string =>
  STANDARD_WORDS.reduce((changed, [egyptian, standard]) => changed.replaceAll(egyptian, standard), name);

/** Also found inside longer words, so that forms with an article or a preposition change too. */
const STANDARD_WORDS: readonly (readonly [egyptian: string, standard: string])[] = [
  ['ضهر', 'ظهر'],
  ['دراع', 'ذراع'],
  ['الراس', 'الرأس'],
  ['حيطة', 'حائط'],
  ['الحيطه', 'الحائط'],
  ['مايل', 'مائل'],
  ['بإيد واحدة', 'بذراع واحدة'],
  ['قاعد', 'جالس'],
  ['نايم', 'مستلقي'],
];
