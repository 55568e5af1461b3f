import { activeReminderTimes, type PelvicFloorSettings } from '@velmo/training-engine';

export const REMINDER_TIMES: readonly string[] = ['08:00', '09:00', '12:00', '14:00', '17:00', '21:00'];

/** The times after one was tapped: there are never more than sets, and the earliest gives way. */
export function toggledReminderTime(
  settings: Pick<PelvicFloorSettings, 'reminderTimes' | 'setsPerDay'>,
  time: string,
): string[] {
  const active = activeReminderTimes(settings);
  const next = active.includes(time)
    ? active.filter((one) => one !== time)
    : [...active, time].slice(-settings.setsPerDay);
  return next.sort();
}
