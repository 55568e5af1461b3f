import { round1, type SetEvent } from '@velmo/contracts';
import { loadToKg } from '@velmo/training-engine';
import type { Bodyweight } from '../../../state/records/bodyweight';
import { bodyweightAt } from '../../person/body/bodyweight';

type Weighings = readonly Bodyweight[];

/** What the user lifts of their own weight where a machine or a band helps; null where nothing helps, or unknown. */
export const assistedNetKg = (set: SetEvent, bodyweights: Weighings = []): number | null =>
  assistedLoad(set, bodyweights)?.netKg ?? null;

/** The same as a share of the bodyweight. */
export function assistedShare(set: SetEvent, bodyweights: Weighings = []): number | null {
  const load = assistedLoad(set, bodyweights);
  return load && Math.min(1, load.netKg / load.bodyweightKg);
}

/** For a chart: the best net load of each moment, oldest first. */
export function assistedNetSeries(
  points: readonly { readonly event: SetEvent; readonly at: number }[],
  bodyweights: Weighings = [],
): readonly { readonly x: number; readonly y: number }[] {
  const bests = new Map<number, number>();
  for (const { event, at } of points) {
    if (event.kind === 'warmup' || !((event.reps ?? 0) > 0)) continue;
    const netKg = assistedNetKg(event, bodyweights) ?? 0;
    if (netKg > (bests.get(at) ?? 0)) bests.set(at, netKg);
  }
  return [...bests].map(([x, y]) => ({ x, y })).sort((a, b) => a.x - b.x);
}

/** An assisted set with the user's bodyweight at the time, so that its net load stays when the user changes. */
export function withLoggedBodyweight(set: SetEvent, bodyweightKg: number | null): SetEvent {
  if (set.load.semantics !== 'assistance' || bodyweightKg === null) return set;
  if (!(bodyweightKg >= 30 && bodyweightKg <= 350)) return set;
  return { ...set, load: { ...set.load, bodyweightKg } };
}

function assistedLoad(
  { load, occurredAtUtc }: SetEvent,
  bodyweights: Weighings,
): { readonly netKg: number; readonly bodyweightKg: number } | null {
  if (load.semantics !== 'assistance') return null;
  const helpKg = loadToKg(load);
  const bodyweightKg = load.bodyweightKg ?? bodyweightAt(bodyweights, occurredAtUtc);
  if (helpKg === null || bodyweightKg === null || !(bodyweightKg > 0)) return null;
  return { netKg: Math.max(0, round1(bodyweightKg - helpKg)), bodyweightKg };
}
