import type { SetEvent, TrainingProfile } from '@velmo/contracts';
import { DAY_MS } from '../../basics/numbers';
import { deloadWeekActive } from '../../profile/formula';
import { setsSince } from '../../set-log/performed-sets';
import { ownSets } from '../own-sets';

type DeloadWeek = NonNullable<TrainingProfile['deloadWeek']>;

export const DELOAD_WEEK_DAYS = 7;

/** The profile with a lighter week from a moment on, in place of any earlier one. */
export const startDeloadWeek = (
  profile: TrainingProfile,
  startsAtUtc: string,
  source: DeloadWeek['source'] = 'user',
): TrainingProfile => ({
  ...profile,
  preferenceVersion: profile.preferenceVersion + 1,
  deloadWeek: {
    startsAtUtc,
    endsAtUtc: new Date(Date.parse(startsAtUtc) + DELOAD_WEEK_DAYS * DAY_MS).toISOString(),
    source,
  },
});

/**
 * The profile with its lighter week ended at a moment. One that was used stays on record, so that the next isn't
 * suggested too soon; one ended on its first day without a set leaves no trace.
 */
export function endDeloadWeek(
  profile: TrainingProfile,
  endsAtUtc: string,
  events: readonly SetEvent[] = [],
): TrainingProfile {
  const { deloadWeek, ...rest } = profile;
  if (!deloadWeek || !deloadWeekActive(profile, endsAtUtc)) return profile;
  const ended = { ...rest, preferenceVersion: profile.preferenceVersion + 1 };
  const startMs = Date.parse(deloadWeek.startsAtUtc);
  const wasUsed =
    Date.parse(endsAtUtc) - startMs >= DAY_MS ||
    setsSince(ownSets(events, profile.id, endsAtUtc), startMs).some(
      ({ completion }) => completion === 'completed',
    );
  return wasUsed ? { ...ended, deloadWeek: { ...deloadWeek, endsAtUtc } } : ended;
}
