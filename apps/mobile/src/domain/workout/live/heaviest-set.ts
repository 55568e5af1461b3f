import type { SetEvent } from '@velmo/contracts';
import { loadToKg } from '@velmo/training-engine';
import { isSameInGym } from '../../basics/units/load-units';

/** The heaviest set of an exercise's history, of two alike the one with more reps. Less help is more. */
export function heaviestSet(history: readonly SetEvent[]): SetEvent | undefined {
  let best: { readonly set: SetEvent; readonly kg: number } | undefined;
  for (const set of history) {
    const loadKg = set.load.unit ? loadToKg(set.load) : null;
    if (loadKg === null) continue;
    const kg = set.load.semantics === 'assistance' ? -loadKg : loadKg;
    const isAlike = best !== undefined && isSameInGym(set.load, best.set.load);
    const isBetter = !best || (isAlike ? (set.reps ?? 0) > (best.set.reps ?? 0) : kg > best.kg);
    if (isBetter) best = { set, kg };
  }
  return best?.set;
}
