export { localDay } from '@velmo/contracts';
export { entryDigits, entryText, parseNumeric, toLocaleDigits, toWesternDigits } from '../digits';
export { dateLocale, formatLocale, number } from '../formats';
export { COUNTING_WORDS, NUMBER_WORDS } from '../number-words';
export {
  COUNT_MESSAGES,
  cardinalCategory,
  countMessage,
  englishNoun,
  interpolateMessage,
  pluralMessage,
  REGIONAL_LABELS,
} from '../plurals';
export { type SpokenNumber, spokenNumbers } from '../spoken-numbers';
