/*
 * Checks a request for training days or workout length, and builds the profile edit with the lines
 * that tell it. Named weekdays take precedence and set the count themselves; a count alone keeps
 * or picks the weekdays. The length is handled on its own, so it can change together with either.
 */
import { checks, type LocalizedText, weekdaysInOrder } from '@velmo/contracts';
import { arabicNumber, countedText, scheduleWeekdays, WEEKDAY_TEXT } from '@velmo/training-engine';
import { withProposedMix } from '../../training/mix/proposed-mix';
import { type ActionCheck, isEmpty, refused } from './action-check';
import { type LineOf, listLines } from './named-lines';
import { startEdit, write } from './profile-edit';

export const checkSchedule: ActionCheck<'schedule'> = (
  { daysPerWeek, weekdays, durationMinutes },
  { running: { profile } },
) => {
  if (isEmpty([daysPerWeek, weekdays, durationMinutes])) return refused('EMPTY');
  if (weekdays && !checks.allUnique(weekdays)) return refused('WEEKDAYS');
  // Both may be given if they agree: a count of 3 with two weekdays is refused. Repeats are ruled
  // out first, so the length is a true number of days.
  if (weekdays && daysPerWeek !== null && daysPerWeek !== weekdays.length) return refused('DAYS_MISMATCH');

  let edit = startEdit(profile);
  const lines: LocalizedText[] = [];
  if (weekdays) {
    // Copied before sorting, because `sort` would reorder the action's own array.
    const scheduledWeekdays = [...weekdays].sort((a, b) => a - b);
    edit = write(edit, withProposedMix(profile, { scheduledWeekdays, daysPerWeek: weekdays.length }));
    lines.push(...weekdayLines(weekdaysInOrder(profile, weekdays)));
  } else if (daysPerWeek !== null && daysPerWeek !== profile.daysPerWeek) {
    // Weekdays that already match the new count are kept: with three stored weekdays and a request
    // for 3, those three stay. For any other count `scheduleWeekdays` picks new ones.
    const hasDays = profile.scheduledWeekdays.length === daysPerWeek;
    const scheduledWeekdays = hasDays ? profile.scheduledWeekdays : scheduleWeekdays(daysPerWeek);
    edit = write(edit, withProposedMix(profile, { scheduledWeekdays, daysPerWeek }));
    lines.push({
      ar: `أيام التمرين: ${arabicNumber(daysPerWeek)} في الأسبوع`,
      en: `${countedText(daysPerWeek, 'trainingDays').en} a week`,
    });
  }
  if (durationMinutes !== null && durationMinutes !== profile.durationMinutes) {
    edit = write(edit, { durationMinutes });
    lines.push({
      ar: `مدة التمرين: ${countedText(durationMinutes, 'minutes').ar}`,
      en: `Duration: ${durationMinutes} min`,
    });
  }
  return edit.keys.length > 0 ? { edit, lines } : refused('NO_CHANGE');
};

export const weekdayLines = (days: readonly number[]): readonly LocalizedText[] =>
  listLines(days.flatMap(shortWeekday), TRAINING_DAYS);

const TRAINING_DAYS: LineOf = (names) => ({
  ar: `أيام التمرين: ${names.ar}`,
  en: `Training days: ${names.en}`,
});

/**
 * Slicing instead of indexing gives an empty list for a number outside the table, so such a day
 * drops out of the line. English names are cut to three letters, as Monday to Mon.
 */
const shortWeekday = (day: number): LocalizedText[] =>
  WEEKDAY_TEXT.slice(day, day + 1).map(({ ar, en }) => ({ ar, en: en.slice(0, 3) }));
