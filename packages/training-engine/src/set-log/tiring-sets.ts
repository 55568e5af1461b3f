import { remembered, type SetEvent } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import type { ExerciseIndex } from '../basics/catalog-index';
import { HOUR_MS } from '../basics/numbers';
import type { EngineConfig } from './engine-config';
import { fatigueOf } from './exposure';
import { FIRST_ECCENTRIC_FATIGUE, firstEccentricWindow } from './first-eccentrics';
import { setsSince } from './performed-sets';
import { groupedByExercise } from './sets-by-exercise';
import { isCompletedWork, STRENGTH_WINDOW_MS, strengthHistory } from './strength-history';
import { styleFatigueMultiplierStatic } from './style-fatigue';

/** The fatigue of a set. */
export type Fatigue = {
  /** As the set left it, for a muscle that the exercise tires fully. */
  readonly initial: number;
  /** What is left of it by now; a hurried or unfamiliar set starts higher. */
  readonly share: number;
};

/** The whole body, or one side of it as if the other had never trained alone. */
type Reach = 'body' | 'left' | 'right';

/** A set that still tires, and whom: a drop after a working set tires no more than that did. */
export type TiringSet = Readonly<Record<Reach, Fatigue | undefined>> & {
  readonly set: SetEvent;
  readonly exercise: ExerciseRecord;
  readonly ageMs: number;
};

type Question = {
  readonly exercises: ExerciseIndex;
  readonly halfLifeHours: number;
  readonly asOfMs: number;
};

/** After so many half-lives less than a billionth of a set's fatigue is left, which no score can show. */
const FADED_HALF_LIVES = 30;

/** A set and the drops after it count as one harder set. */
const CLUSTER_FATIGUE = 1.25;

/** The sets that still tire, in order of time, from performed sets in that order. */
export const tiringSets = (
  sets: readonly SetEvent[],
  exercises: ExerciseIndex,
  { halfLifeHours }: Pick<EngineConfig, 'halfLifeHours'>,
  asOfMs: number,
): readonly TiringSet[] => tiringOf(sets, exercises, halfLifeHours, asOfMs, sets.length);

/** Readiness asks for the same sets as the projection before it. A list that has grown in place is another one. */
const tiringOf = remembered(
  (
    sets: readonly SetEvent[],
    exercises: ExerciseIndex,
    halfLifeHours: number,
    asOfMs: number,
    _count: number,
  ) => findTiringSets(sets, { exercises, halfLifeHours, asOfMs }),
);

function findTiringSets(sets: readonly SetEvent[], question: Question): readonly TiringSet[] {
  const { exercises, halfLifeHours, asOfMs } = question;
  const oneSided = oneSidedExercises(sets);
  const inBody = fatigueCounter(sets, question, 'body');
  const inLeft = fatigueCounter(sets, question, 'left');
  const inRight = fatigueCounter(sets, question, 'right');
  const tiring: TiringSet[] = [];
  // How strong the user was when the oldest of them was done counts too.
  const sinceMs = asOfMs - FADED_HALF_LIVES * halfLifeHours * HOUR_MS - STRENGTH_WINDOW_MS;
  for (const set of setsSince(sets, sinceMs)) {
    const exercise = exercises.get(set.exerciseId);
    if (!exercise) continue;
    const ageMs = asOfMs - Date.parse(set.occurredAtUtc);
    const body = inBody(set, exercise, ageMs);
    const isOneSided = oneSided.has(set.exerciseId);
    const left = isOneSided ? inLeft(set, exercise, ageMs) : body;
    const right = isOneSided ? inRight(set, exercise, ageMs) : body;
    if (body || left || right) tiring.push({ set, exercise, ageMs, body, left, right });
  }
  return tiring;
}

/** Tells the fatigue of one set after the other, in order of time; nothing where a set tires none. */
function fatigueCounter(
  sets: readonly SetEvent[],
  { exercises, halfLifeHours, asOfMs }: Question,
  reach: Reach,
) {
  const halfLifeMs = halfLifeHours * HOUR_MS;
  const byExercise = groupedByExercise(sets);
  const strengthBefore = strengthHistory();
  let heads: ReadonlyMap<string, SetEvent> | undefined;
  const isClusterTail = (set: SetEvent) => {
    // A drop set's first record can be far older, from before the phone's clock was put right.
    heads ??= headsOfClusters(sets, exercises, reach);
    return heads.get(clusterKey(set, reach)) !== set;
  };
  const isNew = (set: SetEvent, { id, calisthenics }: ExerciseRecord) => {
    if (calisthenics?.type !== 'eccentric') return false;
    const first = byExercise.get(id)?.find((each) => isCompletedWork(each) && reaches(each, reach));
    return firstEccentricWindow({ calisthenics }, set.occurredAtUtc, first?.occurredAtUtc);
  };

  return (set: SetEvent, exercise: ExerciseRecord, ageMs: number): Fatigue | undefined => {
    if (!reaches(set, reach)) return undefined;
    const referenceKg = strengthBefore(set, asOfMs - ageMs, sideFor(set, reach));
    // How strong the user was is all that older sets still tell.
    if (ageMs > FADED_HALF_LIVES * halfLifeMs) return undefined;
    const isClustered = set.parentClusterId !== null;
    if (isClustered && isClusterTail(set)) return undefined;
    const initial = fatigueOf(set, exercise, referenceKg);
    if (initial === null) return undefined;
    const share =
      (isClustered ? CLUSTER_FATIGUE : 1) *
      (isNew(set, exercise) ? FIRST_ECCENTRIC_FATIGUE : 1) *
      styleFatigueMultiplierStatic(exercise, set) *
      2 ** (-ageMs / halfLifeMs);
    return { initial, share };
  };
}

function oneSidedExercises(sets: readonly SetEvent[]): ReadonlySet<string> {
  const oneSided = new Set<string>();
  for (const { side, exerciseId } of sets) {
    if (side !== 'bilateral') oneSided.add(exerciseId);
  }
  return oneSided;
}

const reaches = ({ side }: SetEvent, reach: Reach): boolean =>
  reach === 'body' || side === reach || (side !== 'left' && side !== 'right');

const sideFor = ({ side }: SetEvent, reach: Reach): SetEvent['side'] =>
  reach === 'body' ? side : 'bilateral';

const clusterKey = (set: SetEvent, reach: Reach): string =>
  `${set.sessionId} ${set.parentClusterId} ${sideFor(set, reach)}`;

/** Of each drop set the record that stands for it: the working set, or the first record where there is none. */
function headsOfClusters(
  sets: readonly SetEvent[],
  exercises: ExerciseIndex,
  reach: Reach,
): ReadonlyMap<string, SetEvent> {
  const heads = new Map<string, SetEvent>();
  for (const set of sets) {
    if (set.parentClusterId === null || !reaches(set, reach) || !exercises.has(set.exerciseId)) continue;
    const key = clusterKey(set, reach);
    const head = heads.get(key);
    if (!head || (isCompletedWork(set) && !isCompletedWork(head))) heads.set(key, set);
  }
  return heads;
}
