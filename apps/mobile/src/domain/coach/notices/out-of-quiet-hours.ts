import { shiftDate } from '@velmo/contracts';
import type { TrainingNotice } from '../../../state/records/notices';
import {
  clockMinutes,
  clockOf,
  isQuiet,
  type QuietHours,
  roundQuarter,
} from '../../basics/clock/clock-minutes';
import { localTimeOn, wall } from '../../basics/clock/wall-clock';
import { isAhead } from './notice-days';
import { kindOf } from './notice-engagement';

const QUARTER = 15;

/**
 * The notice at a time at which the user wants to hear it. Most wait for the end of the quiet hours. A reminder of a
 * workout comes before them, since the next morning is too late; what is about a day never moves over its midnight.
 */
export function outOfQuietHours(
  notice: TrainingNotice,
  hours: QuietHours,
  timezone: string,
  now: string,
): TrainingNotice | undefined {
  const { day, hhmm } = wall(Date.parse(notice.atUtc), timezone);
  const kind = kindOf(notice.id);
  if (kind === 'completed' || !isQuiet(clockMinutes(hhmm), hours)) return notice;
  const isOverMidnight = hours.quietStart > hours.quietEnd;
  const isEvening = isOverMidnight && hhmm >= hours.quietStart;
  const lastMinute = clockMinutes(hours.quietStart) - QUARTER;
  if (kind === 'workout-day' && (isEvening || !isOverMidnight) && lastMinute >= 0) {
    const atUtc = localTimeOn(day, timezone, clockOf(lastMinute));
    return isAhead(atUtc, now) ? { ...notice, atUtc } : undefined;
  }
  if (isEvening && isAboutDay(notice.id, kind)) return undefined;
  const endsOn = isEvening ? shiftDate(day, 1) : day;
  return { ...notice, atUtc: localTimeOn(endsOn, timezone, roundQuarter(hours.quietEnd)) };
}

/** A friend who is free that day, or a day of rest. */
const ABOUT_DAY: readonly string[] = ['partner', 'recovery', 'hydration', 'fatigue'];

/** "nutrition-2026-03-01" speaks of that day, "nutrition-protein-2026-03-02" of a week. */
const isAboutDay = (id: string, kind: string): boolean =>
  ABOUT_DAY.includes(kind) || /^nutrition-\d{4}-\d{2}-\d{2}$/.test(id);
