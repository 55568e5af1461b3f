import {
  type AvailabilitySlot,
  availabilitySchema,
  type SocialProfile,
  usernameSchema,
} from '@velmo/contracts';
import { toWesternDigits } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { localHour } from '../../basics/clock/local-hour';
import type { UsernameCheck } from '../../person/username/username-check';

const MOST_SLOTS = 30;
/** When people mostly train. */
const USUAL_HOUR = 18;
const LATEST_HOUR = 21;

/** Two hours from when the last workout began. */
function usualHours({ sessions, timezone }: Pick<AppState, 'sessions' | 'timezone'>) {
  const last = sessions.findLast(({ plan }) => plan.focus !== 'imported');
  const hour = last ? Math.min(LATEST_HOUR, localHour(last.startedAt, timezone)) : USUAL_HOUR;
  const clock = (each: number) => `${String(each).padStart(2, '0')}:00`;
  return { start: clock(hour), end: clock(hour + 2) };
}

/** The first profile: it shows the hours of the training days, and nothing else. */
export const firstProfile = ({
  identity,
  timezone,
  profile,
  sessions,
}: Pick<AppState, 'identity' | 'timezone' | 'profile' | 'sessions'>): SocialProfile => ({
  username: identity?.usernameDraft ?? '',
  displayName: identity?.firstName ?? '',
  timezone,
  availability: profile.scheduledWeekdays.map((day) => ({ day, ...usualHours({ sessions, timezone }) })),
  shareAvailability: true,
  shareWorkouts: false,
  shareStarts: false,
  receiveStarts: false,
});

export const PROFILE_SWITCHES = [
  'shareAvailability',
  'shareWorkouts',
  'shareStarts',
  'receiveStarts',
  'receiveDigest',
  'friendNudges',
  'friendBoard',
] as const satisfies readonly (keyof SocialProfile)[];
export type ProfileSwitch = (typeof PROFILE_SWITCHES)[number];

/** How a switch stands; one that was never touched is on, but for what only works between two who want it. */
export const isSwitchedOn = (profile: SocialProfile, field: ProfileSwitch): boolean =>
  profile[field] ?? (field !== 'friendNudges' && field !== 'friendBoard');

/** Whether a username may be sent; the server has the last word. */
export const isUsable = (username: string, check: UsernameCheck): boolean =>
  usernameSchema.safeParse(username).success && !['taken', 'reserved', 'invalid'].includes(check.kind);

/** Without those of days gone by. */
export const comingSlots = (slots: readonly AvailabilitySlot[], today: string): AvailabilitySlot[] =>
  slots.filter(({ date }) => date === undefined || date >= today);

/** What the user enters for a time in which they can train. */
export type SlotEntry = {
  readonly day: number;
  readonly start: string;
  readonly end: string;
  readonly date?: string | undefined;
  readonly unavailable: boolean;
};

/** The slots with one more, without those of days gone by, or why it can't be added: its times, or too many others. */
export function withSlot(
  slots: readonly AvailabilitySlot[],
  { day, start, end, date, unavailable }: SlotEntry,
  today: string,
): AvailabilitySlot[] | 'times' | 'full' {
  const coming = comingSlots(slots, today);
  if (coming.length >= MOST_SLOTS) return 'full';
  const slot = {
    day,
    start: typedClock(start),
    end: typedClock(end),
    ...(date && { date, unavailable }),
  };
  const read = availabilitySchema.safeParse(slot);
  return read.success ? [...coming, read.data] : 'times';
}

/** "٩:٠٠" is "09:00". */
const typedClock = (typed: string): string => {
  const clock = toWesternDigits(typed).trim();
  return /^\d:/.test(clock) ? `0${clock}` : clock;
};
