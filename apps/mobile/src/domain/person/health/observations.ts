import { groupBy, MS_PER_DAY } from '@velmo/contracts';
import { localDay } from '@velmo/localisation';
import type { AppState } from '../../../state/app-state';
import { type HealthObservation, healthObservationSchema } from '../../../state/records/health-observation';

const MAX_OBSERVATIONS = 500;
/** How much of an activity a workout must cover to be the same. */
const SAME_SHARE = 0.8;

/** Takes new readings in, each in the place of the one that it was before. Throws when one isn't a reading. */
export function mergeHealthObservations(
  existing: readonly HealthObservation[],
  incoming: readonly unknown[],
): HealthObservation[] {
  const read = incoming.map((each) => healthObservationSchema.parse(each));
  const byId = new Map([...existing, ...read].map((observation) => [observation.id, observation]));
  return [...byId.values()]
    .sort((one, other) => (one.start < other.start ? -1 : one.start > other.start ? 1 : 0))
    .slice(-MAX_OBSERVATIONS);
}

/** For each day the items of the group that adds up to most: several devices count the same steps. */
export function largestGroupPerDay<Item>(
  items: readonly Item[],
  dayOf: (item: Item) => string,
  groupOf: (item: Item) => string,
  amountOf: (item: Item) => number,
): Map<string, Item[]> {
  const days = groupBy(items, dayOf);
  const total = (group: readonly Item[]) => group.reduce((sum, item) => sum + amountOf(item), 0);
  return new Map(
    [...days].map(([day, some]) => {
      const groups = [...groupBy(some, groupOf).values()];
      return [day, groups.reduce((largest, group) => (total(group) > total(largest) ? group : largest))];
    }),
  );
}

/** Whether an activity is a workout that the user logged here. */
export function overlapsRecordedSession(
  { start, end }: Pick<HealthObservation, 'start' | 'end'>,
  sessions: AppState['sessions'],
): boolean {
  const startMs = Date.parse(start);
  const endMs = Date.parse(end);
  return sessions.some(({ startedAt, finishedAt }) => {
    if (finishedAt === null) return false;
    const sharedMs = Math.min(endMs, Date.parse(finishedAt)) - Math.max(startMs, Date.parse(startedAt));
    return Math.max(0, sharedMs) >= SAME_SHARE * (endMs - startMs);
  });
}

/** The mean of the past days that have a value; null while there are too few. */
export function dailyAverage(
  observations: readonly HealthObservation[],
  kind: HealthObservation['kind'],
  timezone: string,
  now: string,
  days = 14,
  minimumDays = 5,
): number | null {
  const today = localDay(now, timezone);
  const sinceMs = Date.parse(now) - days * MS_PER_DAY;
  const past = observations.filter(
    (each) =>
      each.kind === kind && Date.parse(each.start) >= sinceMs && localDay(each.start, timezone) < today,
  );
  const values = [...totalsByDay(past, ({ start }) => localDay(start, timezone)).values()].filter(
    (value) => value > 0,
  );
  if (values.length < minimumDays) return null;
  return values.reduce((sum, value) => sum + value, 0) / values.length;
}

export function stepsForDay(
  observations: readonly HealthObservation[],
  day: string,
  timezone: string,
): number | null {
  const steps = observations.filter(({ kind }) => kind === 'steps');
  return totalsByDay(steps, ({ start }) => localDay(start, timezone)).get(day) ?? null;
}

/** Minutes asleep, by the day on which the night ended. */
export const sleepByNight = (
  observations: readonly HealthObservation[],
  timezone: string,
): Map<string, number> =>
  totalsByDay(
    observations.filter(({ kind }) => kind === 'sleep'),
    ({ end }) => localDay(end, timezone),
  );

const totalsByDay = (
  observations: readonly HealthObservation[],
  dayOf: (observation: HealthObservation) => string,
): Map<string, number> => {
  const days = largestGroupPerDay(
    observations,
    dayOf,
    ({ source }) => source,
    ({ value }) => value,
  );
  return new Map([...days].map(([day, group]) => [day, group.reduce((sum, { value }) => sum + value, 0)]));
};
