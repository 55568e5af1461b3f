import { checks, type LocalizedText } from '@velmo/contracts';
import { arabicNumber, countedText, scheduleWeekdays } from '@velmo/training-engine';
import { startEdit, write } from '../profile-edit';
import { type ActionCheck, isEmpty, refused } from './action-check';
import { type LineOf, listLines } from './named-lines';

export const checkSchedule: ActionCheck<'schedule'> = (
  { daysPerWeek, weekdays, durationMinutes },
  { running: { profile } },
) => {
  if (isEmpty([daysPerWeek, weekdays, durationMinutes])) return refused('EMPTY');
  if (weekdays && !checks.allUnique(weekdays)) return refused('WEEKDAYS');
  if (weekdays && daysPerWeek !== null && daysPerWeek !== weekdays.length) return refused('DAYS_MISMATCH');

  let edit = startEdit(profile);
  const lines: LocalizedText[] = [];
  if (weekdays) {
    const scheduledWeekdays = [...weekdays].sort((a, b) => a - b);
    edit = write(edit, { scheduledWeekdays, daysPerWeek: weekdays.length });
    lines.push(
      ...listLines(
        scheduledWeekdays.flatMap((day) => WEEKDAYS[day] ?? []),
        TRAINING_DAYS,
      ),
    );
  } else if (daysPerWeek !== null && daysPerWeek !== profile.daysPerWeek) {
    const hasDays = profile.scheduledWeekdays.length === daysPerWeek;
    const scheduledWeekdays = hasDays ? profile.scheduledWeekdays : scheduleWeekdays(daysPerWeek);
    edit = write(edit, { scheduledWeekdays, daysPerWeek });
    lines.push({
      ar: `أيام التمرين: ${arabicNumber(daysPerWeek)} في الأسبوع`,
      en: `${countedText(daysPerWeek, 'trainingDays').en} a week`,
    });
  }
  if (durationMinutes !== null && durationMinutes !== profile.durationMinutes) {
    edit = write(edit, { durationMinutes });
    lines.push({
      ar: `وقت التمرين: ${countedText(durationMinutes, 'minutes').ar}`,
      en: `Workout time: ${durationMinutes} min`,
    });
  }
  return edit.keys.length > 0 ? { edit, lines } : refused('NO_CHANGE');
};

const TRAINING_DAYS: LineOf = (names) => ({
  ar: `أيام التمرين: ${names.ar}`,
  en: `Training days: ${names.en}`,
});

/** By number: 0 is Sunday. */
const WEEKDAYS: readonly LocalizedText[] = [
  { ar: 'الحد', en: 'Sun' },
  { ar: 'الاتنين', en: 'Mon' },
  { ar: 'التلات', en: 'Tue' },
  { ar: 'الأربع', en: 'Wed' },
  { ar: 'الخميس', en: 'Thu' },
  { ar: 'الجمعة', en: 'Fri' },
  { ar: 'السبت', en: 'Sat' },
];
