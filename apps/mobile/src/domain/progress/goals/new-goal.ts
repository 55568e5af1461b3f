import { type MuscleId, round2, type SetEvent } from '@velmo/contracts';
import { EXERCISES, type ExerciseRecord, exerciseById, searchExercises } from '@velmo/exercise-catalog';
import { parseNumeric } from '@velmo/localisation';
import { isGym } from '@velmo/planner';
import { EXTERNAL_LOADS, isCareFirst } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import type { LiftGoal, MuscleGoal } from '../../../state/records/goals';
import { type LoadUnit, toKg } from '../../basics/units/load-units';
import { isThere } from '../../person/places/kit-view';
import { itemsToWeigh } from '../../person/places/own-weights';
import { trainedDoubles } from '../../training/exercises/trained-doubles';
import type { ChallengeKind } from './challenges';

/** What the form for a new goal holds, numbers as they are typed. */
export type GoalDraft = {
  readonly query: string;
  readonly exerciseId: string;
  readonly load: string;
  readonly reps: string;
  readonly muscle: MuscleId;
  readonly sets: string;
  readonly kind: ChallengeKind;
  readonly target: number;
  readonly days: number;
};

export const FIRST_GOAL_DRAFT: GoalDraft = Object.freeze({
  query: '',
  exerciseId: 'barbell_bench',
  load: '',
  reps: '5',
  muscle: 'chest',
  sets: '10',
  kind: 'training_days',
  target: 12,
  days: 30,
});

/** Whether there is a weight to lift more of: without one, or with a joint to look after, days are what one can aim at. */
export const hasLiftsToAimAt = ({ profile, equipment }: Pick<AppState, 'profile' | 'equipment'>): boolean =>
  !isCareFirst(profile) &&
  (isGym(equipment) || isThere(equipment.availability.barbell) || itemsToWeigh(equipment).length > 0);

/** Of lifts, and of muscles. */
export const MOST_GOALS = 20;
const MOST_FOUND = 6;

/** The lift that a draft describes; null while a number is missing or makes no sense. */
export function draftedLift(
  { exerciseId, load, reps: typedReps }: GoalDraft,
  unit: LoadUnit,
): Pick<LiftGoal, 'exerciseId' | 'loadKg' | 'reps'> | null {
  const typed = parseNumeric(load, 0.1, 1000);
  const reps = wholeNumber(typedReps, 1000);
  return typed === null || reps === null ? null : { exerciseId, loadKg: round2(toKg(typed, unit)), reps };
}

/** Likewise, the weekly sets of a muscle. */
export function draftedMuscle({
  muscle: muscleId,
  sets,
}: GoalDraft): Pick<MuscleGoal, 'muscleId' | 'weeklySets'> | null {
  const weeklySets = wholeNumber(sets, 30);
  return weeklySets === null ? null : { muscleId, weeklySets };
}

export const hasTooFewDays = ({ kind, target, days }: GoalDraft): boolean =>
  kind === 'training_days' && target > days;

/** The exercises to choose from. The chosen one stays among them, whatever is searched for. */
export function liftsToAimAt(
  { query, exerciseId }: Pick<GoalDraft, 'query' | 'exerciseId'>,
  sets: readonly SetEvent[] = [],
): readonly ExerciseRecord[] {
  const found = searchExercises(query, EXERCISES, trainedDoubles(sets))
    .filter(({ logging, loadSemantics }) => logging === 'repsLoad' && EXTERNAL_LOADS.includes(loadSemantics))
    .slice(0, MOST_FOUND);
  const chosen = exerciseById(exerciseId);
  return !chosen || found.includes(chosen) ? found : [chosen, ...found];
}

function wholeNumber(text: string, most: number): number | null {
  const value = parseNumeric(text, 1, most);
  return value !== null && Number.isInteger(value) ? value : null;
}
