import type { SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { finite, round1, round2 } from '../../basics/numbers';
import { loadToKg } from '../../set-log/set-log';
import { isTrained, isWithin } from './ladder-log';

/** Reps beyond which more of them no longer show more strength. */
const MOST_STRENGTH_REPS = 12;
const FEWEST_TWIN_REPS = 3;
const TWIN_DAYS = 120;

type BodyweightExercise = Pick<ExerciseRecord, 'bodyweightFraction'>;

/** The bodyweight steps as hard as a weighted exercise, by the load added as a share of the bodyweight. */
const WEIGHTED_TWINS: Readonly<Record<string, readonly (readonly [number, string])[]>> = {
  weighted_pullup: [
    [0.5, 'one_arm_negative_chinup'],
    [0.25, 'archer_pullup'],
    [0.1, 'chest_to_bar_pullup'],
  ],
  weighted_dip: [
    [0.5, 'ring_dip'],
    [0.25, 'straight_bar_dip'],
  ],
};

export type WeightedTwin = {
  /** The best added load as a share of the bodyweight, to two decimals. */
  readonly share: number;
  /** The bodyweight exercise as hard as that. */
  readonly equivalentId: string | null;
};

/** The kilograms that a set of a bodyweight exercise moved; null when the bodyweight isn't known. */
export function systemLoadKg(
  { load }: Pick<SetEvent, 'load'>,
  { bodyweightFraction }: BodyweightExercise,
  bodyweightKg?: number | null,
): number | null {
  const ownKg = knownBodyweight(load, bodyweightKg);
  if (ownKg === undefined || !finite(bodyweightFraction)) return null;
  const movedKg = bodyweightFraction * ownKg;
  const addedKg = loadToKg(load) ?? 0;
  if (load.semantics === 'addedToBodyweight') return movedKg + addedKg;
  const isHelped = load.semantics === 'assistance' || load.semantics === 'band';
  return isHelped ? Math.max(0, movedKg - addedKg) : movedKg;
}

/** The load that could be moved once, to 0.1 kg. */
export function calisthenicsOneRepMax(
  set: Pick<SetEvent, 'load' | 'reps'>,
  exercise: BodyweightExercise,
  bodyweightKg?: number | null,
): number | null {
  const movedKg = systemLoadKg(set, exercise, bodyweightKg);
  if (movedKg === null || !finite(set.reps) || set.reps < 1) return null;
  return round1(movedKg * (1 + Math.min(MOST_STRENGTH_REPS, set.reps) / 30));
}

/** How far the user got on a weighted pull-up or dip, and the bodyweight exercise that matches it. */
export function weightedTwinLevel(
  events: readonly SetEvent[],
  exerciseId: string,
  now: string,
  bodyweightKg?: number | null,
): WeightedTwin | null {
  const twins = WEIGHTED_TWINS[exerciseId];
  if (!twins) return null;
  const nowMs = Date.parse(now);
  let best = 0;
  for (const set of events) {
    if (set.exerciseId !== exerciseId || !isTrained(set)) continue;
    if (!finite(set.reps) || set.reps < FEWEST_TWIN_REPS) continue;
    if (!isWithin(Date.parse(set.occurredAtUtc), nowMs, TWIN_DAYS)) continue;
    const ownKg = knownBodyweight(set.load, bodyweightKg);
    if (ownKg !== undefined) best = Math.max(best, (loadToKg(set.load) ?? 0) / ownKg);
  }
  if (best === 0) return null;
  const equivalent = twins.find(([share]) => best >= share);
  return { share: round2(best), equivalentId: equivalent?.[1] ?? null };
}

/** The bodyweight on the day of the set, else the one given. */
const knownBodyweight = (load: SetEvent['load'], bodyweightKg?: number | null): number | undefined =>
  [load.bodyweightKg, bodyweightKg].find((kg): kg is number => finite(kg) && kg > 0);
