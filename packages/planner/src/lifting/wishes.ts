import { MS_PER_DAY, type MuscleId, onceEach } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import {
  isBigLift,
  mainMuscle,
  performedSets,
  type ReasonToken,
  type SplitSlot,
  setsSince,
} from '@velmo/training-engine';
import type { Today } from '../today';
import { isWeighed } from './lift-kinds';
import { isPull } from './stand-ins';

type Asked = Pick<Today, 'adjustments' | 'profile'>;

/** How much more or less of a muscle the user asked for. */
export function wishFor(
  muscleId: MuscleId,
  { profile, adjustments }: Asked,
): { readonly factor: number; readonly reasons: readonly ReasonToken[] } {
  const adjusted = (kind: string) =>
    adjustments.some((each) => each.kind === kind && each.muscles.includes(muscleId));
  if (adjusted('reduceMuscle')) return { factor: 0.5, reasons: [{ code: 'REDUCED_MUSCLE_ADJUSTMENT' }] };
  if (adjusted('focusMuscle')) return { factor: 1.5, reasons: [{ code: 'FOCUS_MUSCLE_ADJUSTMENT' }] };
  if (adjusted('laggingMuscle')) return { factor: 1.5, reasons: [{ code: 'LAGGING_MUSCLE_ADJUSTMENT' }] };
  const isFocus = profile.trainingTuning?.focusMuscles.includes(muscleId) ?? false;
  // 1 is as usual, which is also what an emphasis leaves that was switched off.
  const priority = Math.min(2, Math.max(0.5, profile.musclePriority[muscleId] ?? 1));
  return { factor: priority + (isFocus ? 0.3 : 0), reasons: [] };
}

export const isWished = (muscleId: MuscleId, asked: Asked): boolean => wishFor(muscleId, asked).factor > 1;

/** Flies, and push-ups where there is a weight to press, come beside that press, never in its place. */
export const isBesideBigLift = (exercise: ExerciseRecord, lifts: readonly ExerciseRecord[]): boolean =>
  (!isBigLift(exercise) || !(isWeighed(exercise) || isPull(exercise))) &&
  lifts.some((each) => isBigLift(each) && isWeighed(each) && mainMuscle(each) === mainMuscle(exercise));

/**
 * Exercises that somebody asked for by name, and that have a place of their own: those to be kept in each workout for their
 * muscles, and a small favourite that hasn't come for days. Big lifts have their turn anyway, favourites first.
 */
export const chosenLifts = onceEach(({ lifts, log, now, profile }: Today): readonly ExerciseRecord[] => {
  const { favoriteExerciseIds, lockedExerciseIds = [] } = profile;
  const sinceMs = Date.parse(now) - DAYS_WITHOUT_FAVOURITE * MS_PER_DAY;
  const lately = new Set(setsSince(performedSets(log, now), sinceMs).map(({ exerciseId }) => exerciseId));
  const kept = lifts.filter(({ id }) => lockedExerciseIds.includes(id));
  const missed = lifts.filter(
    (each) =>
      favoriteExerciseIds.includes(each.id) &&
      !lately.has(each.id) &&
      (!isBigLift(each) || isBesideBigLift(each, lifts)),
  );
  return [...new Set([...kept, ...missed])];
});
const DAYS_WITHOUT_FAVOURITE = 4;

/** Where a muscle belongs that no split names: the days of another one that works near it. */
const BESIDE: Readonly<Partial<Record<MuscleId, MuscleId>>> = {
  forearms: 'biceps',
  traps: 'upper_back',
  obliques: 'abs',
  spinal_erectors: 'hamstrings',
  adductors: 'quadriceps',
  hip_abductors: 'glutes',
  tibialis: 'calves',
};

/** Whoever wants more of their glutes means the side of the hip too, which neither squats nor thrusts train. */
export const isBesideWish = (muscleId: MuscleId, asked: Asked): boolean =>
  muscleId === 'hip_abductors' && isWished('glutes', asked);

/** A day with what somebody wants more of that no split has a day for. */
export function withWishes(slot: SplitSlot, asked: Asked): SplitSlot {
  if (asked.profile.split === 'custom') return slot;
  const more = (Object.keys(BESIDE) as MuscleId[]).filter(
    (muscleId) =>
      !slot.muscles.includes(muscleId) &&
      slot.muscles.some((each) => each === BESIDE[muscleId]) &&
      (isWished(muscleId, asked) || isBesideWish(muscleId, asked)),
  );
  return more.length > 0 ? { ...slot, muscles: [...slot.muscles, ...more] } : slot;
}
