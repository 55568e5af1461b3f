import type { SetEvent } from '@velmo/contracts';
import { isDone } from '../workout-sets';

/**
 * The sets of a workout, where those for which the plan knows no load take that of the last one on their side, or else
 * on the other. Else whoever does an exercise for the first time types its load for every set, or logs one without.
 */
export function withKnownLoads(sessionSets: readonly SetEvent[]): readonly SetEvent[] {
  const last = new Map<string, SetEvent>();
  for (const set of sessionSets) {
    if (!isDone(set) || set.kind !== 'working') continue;
    for (const key of keysOf(set)) {
      const before = last.get(key);
      if (!before || set.occurredAtUtc >= before.occurredAtUtc) last.set(key, set);
    }
  }
  return sessionSets.map((set) => {
    if (set.completion !== 'planned' || set.kind !== 'working' || set.load.value !== null) return set;
    const [side, exercise] = keysOf(set);
    const { value = null, unit = null } = (last.get(side) ?? last.get(exercise))?.load ?? {};
    return value === null ? set : { ...set, load: { ...set.load, value, unit } };
  });
}

const keysOf = ({ exerciseId, side }: SetEvent) => [`${exerciseId} ${side}`, exerciseId] as const;
