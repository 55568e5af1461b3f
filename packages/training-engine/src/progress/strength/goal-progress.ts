import { type MuscleId, remembered, type SetEvent } from '@velmo/contracts';
import { EXERCISES, exerciseById } from '@velmo/exercise-catalog';
import { DAY_MS, round1 } from '../../basics/numbers';
import { oneRepMaxFactor, showsStrength } from '../../load/one-rep-max';
import { setsSince } from '../../set-log/performed-sets';
import { projectTraining } from '../../set-log/projection';
import { isOfSide, loadToKg } from '../../set-log/set-log';
import { groupByExercise } from '../../set-log/sets-by-exercise';
import { EXTERNAL_LOADS } from '../effort';
import { ownSets } from '../own-sets';

/** A load to be lifted for some repetitions. */
export type LiftAim = { readonly exerciseId: string; readonly loadKg: number; readonly reps: number };
export type LiftProgress = { readonly bestKg: number; readonly achieved: boolean };

/**
 * How far a user is with each lift: the heaviest load done for its repetitions, or what one done for fewer is worth, on
 * the weaker side where there are two. Only the repetitions themselves achieve it.
 */
export const liftProgress = (
  events: readonly SetEvent[],
  userId: string,
  now: string,
  aims: readonly LiftAim[],
): readonly LiftProgress[] => progressOf(ownSets(events, userId, now), aims);

/** Sets of the last seven days for each muscle. */
export function weekOfSets(
  events: readonly SetEvent[],
  userId: string,
  now: string,
): Readonly<Record<MuscleId, number>> {
  // The week's border is the projection's to draw.
  const recent = setsSince(ownSets(events, userId, now), Date.parse(now) - 8 * DAY_MS);
  const { muscles } = projectTraining(recent, EXERCISES, undefined, now);
  return Object.fromEntries(Object.entries(muscles).map(([id, { total }]) => [id, total])) as Record<
    MuscleId,
    number
  >;
}

const progressOf = remembered(
  (sets: readonly SetEvent[], aims: readonly LiftAim[]): readonly LiftProgress[] => {
    if (aims.length === 0) return [];
    const wanted = new Set(aims.map(({ exerciseId }) => exerciseId));
    const lifted = groupByExercise(sets.filter(({ exerciseId }) => wanted.has(exerciseId)));
    return aims.map((aim) => progressWith(lifted.get(aim.exerciseId) ?? [], aim));
  },
);

function progressWith(sets: readonly SetEvent[], { exerciseId, loadKg, reps }: LiftAim): LiftProgress {
  const exercise = exerciseById(exerciseId);
  if (!exercise || !EXTERNAL_LOADS.includes(exercise.loadSemantics)) return { bestKg: 0, achieved: false };
  const counted = sets.filter(
    (set) =>
      set.load.semantics === exercise.loadSemantics &&
      (set.reps ?? 0) > 0 &&
      isOnUsualKit(set) &&
      showsStrength(set),
  );
  const worthKg = (set: SetEvent) => {
    const kg = loadToKg(set.load) ?? 0;
    const done = set.reps ?? 0;
    if (done >= reps) return kg;
    return Math.min(ALMOST * loadKg, (kg * oneRepMaxFactor(done)) / oneRepMaxFactor(reps));
  };
  const heaviest = (side: SetEvent['side']): number =>
    Math.max(0, ...counted.filter((set) => isOfSide(set, side)).map(worthKg));
  const bestKg = exercise.unilateral ? Math.min(heaviest('left'), heaviest('right')) : heaviest('bilateral');
  return { bestKg: round1(bestKg), achieved: counted.length > 0 && bestKg >= loadKg };
}

/** However heavy a set of fewer repetitions was, the goal is still ahead. */
const ALMOST = 0.99;

/** Loads of a machine that was calibrated apart, or of another variant, mean something else. */
const isOnUsualKit = ({ exerciseId, variantId, equipmentInstanceId, load }: SetEvent): boolean =>
  variantId === exerciseId &&
  equipmentInstanceId === null &&
  load.equipmentCalibrationId === null &&
  load.unit !== null;
