export {
  dayOrUtcDay,
  daysBetween,
  instantInDays,
  localDay,
  MS_PER_DAY,
  MS_PER_HOUR,
  MS_PER_MINUTE,
  mondayOf,
  shiftDate,
  weekdayOf,
} from '../ground/calendar-days';
export { canonicalJson } from '../ground/canonical-json';
export { checks } from '../ground/checks';
export { cutText } from '../ground/cut-text';
export { groupBy } from '../ground/group-by';
export { isRecord } from '../ground/is-record';
export { type Newer, readNewer, withNewer } from '../ground/newer-members';
export {
  arabicDigits,
  arabicWholeNumber,
  clamp,
  hasOnlyFiniteNumbers,
  latinDigits,
  mean,
  median,
  round1,
  round2,
  sum,
  wholeNumber,
} from '../ground/numbers';
export { onceEach, remembered, steady } from '../ground/remembered';
export { type ChooseText, type LocalizedText, uuidSchema } from '../ground/schema';
export { localeOrder, plainOrder } from '../ground/text-order';
export { dayInZone, isTimeZone, wallClockMs } from '../ground/time-zone';
export { daysOfWeek, nextWeekStart, type Weeks, weekdaysInOrder, weekStartOf } from '../ground/weeks';
