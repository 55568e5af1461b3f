export { entryDigits, entryText, parseNumeric, toLocaleDigits, toWesternDigits } from '../digits';
export { formatLocale, localDay, number } from '../formats';
export {
  COUNT_MESSAGES,
  cardinalCategory,
  countMessage,
  interpolateMessage,
  pluralMessage,
  REGIONAL_LABELS,
} from '../plurals';
