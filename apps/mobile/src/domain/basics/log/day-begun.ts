import { dayOrUtcDay } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';

/** The day on which a workout began, where the user was then; an old record doesn't tell, and is taken to be from here. */
export const dayBegun = (
  { startedAt, timezone }: Pick<WorkoutSession, 'startedAt' | 'timezone'>,
  zoneNow: string,
): string => dayOrUtcDay(startedAt, timezone ?? zoneNow);
