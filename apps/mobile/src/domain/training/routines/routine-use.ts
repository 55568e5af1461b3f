import { dayOrUtcDay, daysBetween } from '@velmo/contracts';
import type { WorkoutSession } from '@velmo/training-engine';
import type { Routine } from '../../../state/records/routine';

/** When the latest complete workout of a routine began. A workout belongs to the routine whose name it has. */
export function routineLastUsed(
  { name }: Pick<Routine, 'name'>,
  sessions: readonly WorkoutSession[],
): string | undefined {
  let latest: string | undefined;
  for (const { status, startedAt, plan } of sessions) {
    if (status !== 'completed' || (plan.title.ar !== name && plan.title.en !== name)) continue;
    if (latest === undefined || Date.parse(startedAt) > Date.parse(latest)) latest = startedAt;
  }
  return latest;
}

export type UsedRoutine = { readonly routine: Routine; readonly lastUsed: string | undefined };

/** The routine that was trained last; one that never was counts from when it was saved. */
export const latestRoutine = (routines: readonly UsedRoutine[]): UsedRoutine | undefined =>
  routines.reduce<UsedRoutine | undefined>(
    (latest, one) => (latest && timeOf(latest) >= timeOf(one) ? latest : one),
    undefined,
  );

const timeOf = ({ routine, lastUsed }: UsedRoutine): number => Date.parse(lastUsed ?? routine.updatedAtUtc);

/** How many days ago the earlier moment was, by the user's calendar. */
export const daysAgo = (earlier: string, later: string, timezone: string): number =>
  Math.max(0, daysBetween(dayOrUtcDay(earlier, timezone), dayOrUtcDay(later, timezone)));
