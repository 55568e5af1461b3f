import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import { DAY_MS, finite } from '../basics/numbers';
import { recordedKg } from './exposure';
import { isSameLift } from './same-lift';

type Strength = { readonly atMs: number; readonly kg: number };

/** How long a set tells how strong the user is. */
export const STRENGTH_WINDOW_MS = 90 * DAY_MS;

const NO_STRENGTH_LOADS: ReadonlySet<LoadSemantics> = new Set([
  'assistance',
  'bodyweightOnly',
  'band',
  'unknown',
]);

type Lift = { readonly like: SetEvent; readonly side: SetEvent['side']; readonly bests: Strength[] };

/**
 * Answers for each set, in order of time, how strong the user was at that very exercise before it. `side` is the
 * one for which the set counts.
 */
export function strengthHistory() {
  const lifts = new Map<string, Lift[]>();
  const liftOf = (set: SetEvent, side: SetEvent['side']): Lift => {
    const ofExercise = lifts.get(set.exerciseId) ?? [];
    if (ofExercise.length === 0) lifts.set(set.exerciseId, ofExercise);
    const known = ofExercise.find((lift) => lift.side === side && isSameLift(lift.like, set));
    if (known) return known;
    const lift = { like: set, side, bests: [] };
    ofExercise.push(lift);
    return lift;
  };
  return (set: SetEvent, atMs: number, side: SetEvent['side']): number | undefined => {
    // Stronger sets drop out the weaker ones before them, so the first entry is always the best.
    const { bests } = liftOf(set, side);
    while (bests[0] && atMs - bests[0].atMs > STRENGTH_WINDOW_MS) bests.shift();
    const referenceKg = bests[0]?.kg;
    const kg = strengthOfSet(set);
    if (kg !== undefined) {
      while ((bests.at(-1)?.kg ?? Number.POSITIVE_INFINITY) <= kg) bests.pop();
      bests.push({ atMs, kg });
    }
    return referenceKg;
  };
}

/** The one-repetition maximum that a set speaks for; undefined when it says nothing about strength. */
function strengthOfSet(set: SetEvent): number | undefined {
  const { reps, load } = set;
  if (!isCompletedWork(set) || set.painReported || set.techniqueChange === true) return undefined;
  if (!finite(reps) || reps < 3 || reps > 10 || NO_STRENGTH_LOADS.has(load.semantics)) return undefined;
  const loadKg = recordedKg(set.load) ?? 0;
  return loadKg > 0 ? loadKg * (1 + reps / 30) : undefined;
}

export const isCompletedWork = ({
  kind,
  completion,
}: Partial<Pick<SetEvent, 'kind' | 'completion'>>): boolean =>
  kind === 'working' && completion === 'completed';
