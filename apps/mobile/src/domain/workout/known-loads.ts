import type { SetEvent } from '@velmo/contracts';
import { isDone } from './workout-sets';

/**
 * The sets of a workout, where those for which the plan knows no load take that of the set before. Else whoever does an
 * exercise for the first time types its load for every set, or logs one without.
 */
export function withKnownLoads(sessionSets: readonly SetEvent[]): readonly SetEvent[] {
  const last = new Map<string, SetEvent>();
  const sideOf = ({ exerciseId, side }: SetEvent) => `${exerciseId} ${side}`;
  for (const set of sessionSets) {
    const before = last.get(sideOf(set));
    const isLater = !before || set.occurredAtUtc >= before.occurredAtUtc;
    if (isDone(set) && set.kind === 'working' && isLater) last.set(sideOf(set), set);
  }
  return sessionSets.map((set) => {
    const isOpen = set.completion === 'planned' && set.kind === 'working' && set.load.value === null;
    const { value = null, unit = null } = (isOpen && last.get(sideOf(set))?.load) || {};
    return value === null ? set : { ...set, load: { ...set.load, value, unit } };
  });
}
