import type { MuscleId } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { mainMuscle, TRUNK_MUSCLES } from '@velmo/training-engine';
import type { MuscleNeed } from './muscle-need';
import type { PlannedLift } from './planned-lift';

export const PUSH: readonly MuscleId[] = ['chest', 'deltoid_anterior'];
export const PULL: readonly MuscleId[] = ['upper_back', 'lats'];
export const HIPS: readonly MuscleId[] = ['hamstrings', 'glutes'];
/** Every session stands on these, as far as its muscles go: knees, a push, a pull and hips. */
const PILLARS: readonly (readonly MuscleId[])[] = [['quadriceps'], PUSH, PULL, HIPS];

export const isPillar = (muscleId: MuscleId): boolean => PILLARS.flat().includes(muscleId);

export const isSamePillar = (one: MuscleId, other: MuscleId): boolean =>
  one === other || PILLARS.some((muscles) => muscles.includes(one) && muscles.includes(other));

/** What balances the pushing where nothing can be pulled. */
const INSTEAD_OF_PULL: readonly MuscleId[] = ['deltoid_posterior', 'spinal_erectors'];

/** Whether an exercise of this week, or one of today's, is there for the muscle itself. */
export const hasHadOwn = ({ muscleId, wasServed }: MuscleNeed, picks: readonly PlannedLift[]): boolean =>
  wasServed || turnsOf(muscleId, picks) > 0;

/** Whether a lift of this week was there for the muscle, or for one that shares its pillar. */
export const isPillarServed = ({ muscleId }: MuscleNeed, needs: readonly MuscleNeed[]): boolean => {
  const pillar = PILLARS.find((muscles) => muscles.includes(muscleId)) ?? [];
  return needs.some((need) => need.wasServed && pillar.includes(need.muscleId));
};

export const isTrunkOwed = (need: MuscleNeed, picks: readonly PlannedLift[]): boolean =>
  TRUNK_MUSCLES.includes(need.muscleId) && !hasHadOwn(need, picks);

export const isOwedByGoal = (need: MuscleNeed, picks: readonly PlannedLift[]): boolean =>
  need.isDue && turnsOf(need.muscleId, picks) === 0;

/** The pillars that no exercise stands for yet, each with its muscles. */
export function pillarsLeft(needs: readonly MuscleNeed[], picks: readonly PlannedLift[]): MuscleNeed[][] {
  const canPull =
    needs.some(({ muscleId }) => PULL.includes(muscleId)) ||
    PULL.some((muscleId) => turnsOf(muscleId, picks) > 0);
  const pillars = canPull ? PILLARS : [...PILLARS, INSTEAD_OF_PULL];
  // Whoever only draws the shoulders down from the bar still has to pull.
  const working = picks.filter(({ exercise }) => exercise.pattern !== 'scapular_depression');
  return pillars
    .filter((pillar) => pillar.every((muscleId) => turnsOf(muscleId, working) === 0))
    .map((pillar) => pillar.flatMap((muscleId) => needs.find((need) => need.muscleId === muscleId) ?? []))
    .filter(({ length }) => length > 0);
}

export const isFor = (muscles: readonly MuscleId[], exercise: ExerciseRecord): boolean => {
  const muscle = mainMuscle(exercise);
  return muscle !== undefined && muscles.includes(muscle);
};

export const exercisesFor = (muscles: readonly MuscleId[], picks: readonly PlannedLift[]): number =>
  picks.filter(({ exercise }) => isFor(muscles, exercise)).length;

/** Of pushing and pulling the one with fewer exercises so far; nothing where both have as many. */
export function fallenBehind(picks: readonly PlannedLift[]): readonly MuscleId[] {
  const ahead = exercisesFor(PUSH, picks) - exercisesFor(PULL, picks);
  return ahead > 0 ? PULL : ahead < 0 ? PUSH : [];
}

/** The belly and the sides of the trunk take turns with each other. */
export const turnsOf = (muscleId: MuscleId, picks: readonly PlannedLift[]): number => {
  const muscles = TRUNK_MUSCLES.includes(muscleId) ? TRUNK_MUSCLES : [muscleId];
  return picks.filter(({ exercise, need }) =>
    [need.muscleId, mainMuscle(exercise)].some((id) => id !== undefined && muscles.includes(id)),
  ).length;
};
