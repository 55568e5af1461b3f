import type { LoadSemantics, SetEvent } from '@velmo/contracts';
import { DAY_MS, finite } from '../basics/numbers';
import { recordedKg } from './exposure';

type Strength = { readonly atMs: number; readonly kg: number };

/** How long a set tells how strong the user is. */
export const STRENGTH_WINDOW_MS = 90 * DAY_MS;

const NO_STRENGTH_LOADS: ReadonlySet<LoadSemantics> = new Set([
  'assistance',
  'bodyweightOnly',
  'band',
  'unknown',
]);

/** Answers for each set, in order of time, how strong the user was at that very exercise before it. */
export function strengthHistory() {
  // Stronger sets drop out the weaker ones before them, so the first entry is always the best.
  const bests = new Map<string, { readonly like: SetEvent; readonly entries: Strength[] }[]>();
  const bestsLike = (set: SetEvent): Strength[] => {
    const ofExercise = bests.get(set.exerciseId) ?? [];
    if (ofExercise.length === 0) bests.set(set.exerciseId, ofExercise);
    const known = ofExercise.find(({ like }) => isSameLift(like, set));
    if (known) return known.entries;
    const entries: Strength[] = [];
    ofExercise.push({ like: set, entries });
    return entries;
  };
  return (set: SetEvent, atMs: number) => {
    const kg = strengthOfSet(set);
    const entries = bestsLike(set);
    while (entries[0] && atMs - entries[0].atMs > STRENGTH_WINDOW_MS) entries.shift();
    return {
      referenceKg: entries[0]?.kg,
      remember: () => {
        if (kg === undefined) return;
        while ((entries.at(-1)?.kg ?? Number.POSITIVE_INFINITY) <= kg) entries.pop();
        entries.push({ atMs, kg });
      },
    };
  };
}

/** Loads of an exercise are compared on the same machine, read the same way, on the same side. */
const isSameLift = (one: SetEvent, other: SetEvent): boolean =>
  one.variantId === other.variantId &&
  one.equipmentInstanceId === other.equipmentInstanceId &&
  one.load.equipmentCalibrationId === other.load.equipmentCalibrationId &&
  one.load.semantics === other.load.semantics &&
  one.side === other.side;

/** The one-repetition maximum that a set speaks for; undefined when it says nothing about strength. */
function strengthOfSet(set: SetEvent): number | undefined {
  const { reps, load } = set;
  if (!isCompletedWork(set) || set.painReported || set.techniqueChange === true) return undefined;
  if (!finite(reps) || reps < 3 || reps > 10 || NO_STRENGTH_LOADS.has(load.semantics)) return undefined;
  const loadKg = recordedKg(set.load) ?? 0;
  return loadKg > 0 ? loadKg * (1 + reps / 30) : undefined;
}

export const isCompletedWork = ({ kind, completion }: SetEvent): boolean =>
  kind === 'working' && completion === 'completed';
