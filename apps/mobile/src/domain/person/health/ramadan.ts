import { dayInZone } from '@velmo/contracts';
import { type RamadanSettings, ramadanSettingsSchema } from '../../../state/records/ramadan-settings';

/** The settings on a day on which they hold. */
export type ActiveRamadanSchedule = RamadanSettings & { readonly day: string };

/** The user's fasting schedule, when it holds today. */
export function activeRamadanSchedule(
  settings: RamadanSettings | undefined,
  now: string,
  timezone: string,
): ActiveRamadanSchedule | null {
  const day = dayInZone(timezone, Date.parse(now));
  const held = day === undefined ? null : ramadanOn({ ramadan: settings }, day);
  return day !== undefined && held ? { ...held, day } : null;
}

/** The fasting schedule as it holds on a day. */
export function ramadanOn(
  { ramadan }: { readonly ramadan?: RamadanSettings | undefined },
  day: string,
): RamadanSettings | null {
  if (!ramadan) return null;
  const read = ramadanSettingsSchema.safeParse(ramadan);
  if (!read.success || !read.data.enabled) return null;
  return read.data.startDate <= day && day <= read.data.endDate ? read.data : null;
}

/** Whether the user keeps a fasting schedule, today or in the days to come, and until when. */
export function ramadanStatus(
  settings: RamadanSettings | undefined,
  today: string,
): { readonly on: true; readonly endDate: string } | { readonly on: false } {
  const read = ramadanSettingsSchema.safeParse(settings);
  return read.success && read.data.enabled && today <= read.data.endDate
    ? { on: true, endDate: read.data.endDate }
    : { on: false };
}
