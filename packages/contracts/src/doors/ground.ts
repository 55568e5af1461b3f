export {
  dayOrUtcDay,
  daysBetween,
  localDay,
  MS_PER_DAY,
  mondayOf,
  shiftDate,
  weekdayOf,
} from '../calendar-days';
export { canonicalJson } from '../canonical-json';
export { checks } from '../checks';
export { cutText } from '../cut-text';
export { groupBy } from '../group-by';
export { isRecord } from '../is-record';
export {
  arabicDigits,
  arabicWholeNumber,
  clamp,
  hasOnlyFiniteNumbers,
  mean,
  median,
  round1,
  round2,
  sum,
  wholeNumber,
} from '../numbers';
export { type LocalizedText, uuidSchema } from '../schema';
export { localeOrder, plainOrder } from '../text-order';
export { dayInZone, isTimeZone, wallClockMs } from '../time-zone';
