import { MS_PER_DAY, median, remembered } from '@velmo/contracts';
import type { AppState } from '../../../state/app-state';
import type { Bodyweight } from '../../../state/records/bodyweight';

type Weighed = Pick<AppState, 'bodyweights'>;

/** The bodyweight of the latest date; of two on one date, the one entered last. */
export const latestBodyweightKg = ({ bodyweights }: Weighed): number | null =>
  latestKg(bodyweights, () => true);

/** What nutrition and the setup call it. */
export const latestWeightKg = latestBodyweightKg;

const STEADY_DAYS = 10;
const ODD_DAYS = 21;
const ODD_SHARE = 0.04;

/** The middle of the last days' weights: water, or a slip of the finger, doesn't move it. */
export function steadyWeightKg({ bodyweights }: Weighed): number | null {
  const entries = weightsInOrder(bodyweights);
  const latestMs = Date.parse(entries.at(-1)?.date ?? '');
  const recent = entries.filter(({ date }) => latestMs - Date.parse(date) <= STEADY_DAYS * MS_PER_DAY);
  // Of two nobody knows which is right.
  return recent.length < 3 ? latestWeightKg({ bodyweights }) : median(recent.map(({ kg }) => kg));
}

/** The weight of the last three weeks that is farthest from the others, where it is too far to be true. */
export function oddWeight({ bodyweights }: Weighed, now: string): Bodyweight | undefined {
  const sinceMs = Date.parse(now) - ODD_DAYS * MS_PER_DAY;
  const recent = bodyweights.filter(({ date }) => Date.parse(date) >= sinceMs);
  if (recent.length < 3) return undefined;
  const middle = median(recent.map(({ kg }) => kg));
  const farOff = ({ kg }: Bodyweight) => Math.abs(kg - middle) / middle;
  const [farthest] = [...recent].sort((one, other) => farOff(other) - farOff(one));
  return farthest && farOff(farthest) > ODD_SHARE ? farthest : undefined;
}

/** The latest bodyweight that a plan can count on: a slip of the finger has no say. */
export const plannerBodyweightKg = ({ bodyweights }: Weighed): number | null =>
  latestKg(bodyweights, ({ kg }) => kg >= 30 && kg <= 350);

/** The bodyweight at a time: that of the last entry until then, or the first one ever when all came later. */
export function bodyweightAt(bodyweights: readonly Bodyweight[], atUtc: string): number | null {
  const entries = weightsInOrder(bodyweights);
  return (entries.findLast(({ date }) => date <= atUtc) ?? entries[0])?.kg ?? null;
}

/** Oldest first; of two on one date, the one entered last stands last. */
export const weightsInOrder = remembered((bodyweights: readonly Bodyweight[]) =>
  [...bodyweights].sort((a, b) => Number(a.date > b.date) - Number(a.date < b.date)),
);

function latestKg(bodyweights: readonly Bodyweight[], counts: (entry: Bodyweight) => boolean): number | null {
  let latest: Bodyweight | undefined;
  for (const entry of bodyweights) {
    if (counts(entry) && (!latest || entry.date >= latest.date)) latest = entry;
  }
  return latest?.kg ?? null;
}
