import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import {
  estimateBlockSeconds,
  harmfulTo,
  isCareFirst,
  isExerciseEligible,
  type PlanBlock,
  type SessionPlan,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isPregnant } from '../person/body/pregnancy';
import { bodyToday } from '../training/plans/body-today';
import { PLAN_NEEDED_TEXT } from '../training/plans/plan-needed';
import { blockForAddedExercise, emptyPlan, withAddedBlock } from './live/plan-edits';

/** One of each row trains the whole body: the first that the kit and the body allow. */
const MOVEMENTS: readonly (readonly string[])[] = [
  ['leg_press', 'goblet_squat', 'bodyweight_squat', 'assisted_squat', 'glute_bridge'],
  ['chest_press', 'db_bench', 'db_floor_press', 'knee_pushup', 'wall_pushup'],
  ['cable_row', 'row_machine', 'single_db_row', 'seated_db_row', 'band_row', 'superman'],
  ['db_rdl', 'glute_bridge'],
  ['dead_bug', 'plank', 'bird_dog'],
];
const FEWEST = 3;

/** For who trains without a plan: a beginner finds a few well-known exercises, all others add what they like. */
export function starterWorkout(state: AppState, now: string): SessionPlan {
  const empty = emptyPlan(state, now, PLAN_NEEDED_TEXT.ownWorkoutTitle);
  if (state.profile.experience !== 'beginner' || isCareFirst(state.profile)) return empty;
  const body = bodyToday(state, now);
  const isHarmful = harmfulTo(body, now);
  // In a pregnancy nobody lies flat on their back for the minutes that a few sets take.
  const isOffBack = ({ demands }: ExerciseRecord) => !isPregnant(state) || !demands.includes('onBack');
  const chosen: string[] = [];
  for (const row of MOVEMENTS) {
    const id = row.find((each) => {
      const exercise = exerciseById(each);
      const isNew = exercise && !chosen.includes(each) && isOffBack(exercise);
      return isNew && isExerciseEligible(exercise, body, state.equipment) && !isHarmful(exercise);
    });
    if (id) chosen.push(id);
  }
  if (chosen.length === 0) return empty;
  const mostSeconds = state.profile.durationMinutes * 60;
  return chosen.reduce(
    (plan, id, place) => {
      const longer = withAddedBlock(plan, easyBlock(state, id, now));
      return place < FEWEST || longer.estimatedSeconds <= mostSeconds ? longer : plan;
    },
    { ...empty, title: STARTER },
  );
}

/** Short rests, and enough reps to feel something with a light weight. What was done before goes on. */
function easyBlock(state: AppState, exerciseId: string, now: string): PlanBlock {
  const { block } = blockForAddedExercise(state, exerciseId, now);
  const exercise = exerciseById(exerciseId);
  if (!exercise || block.durationSeconds !== null) return block;
  const isNew = !state.sets.some((set) => set.exerciseId === exerciseId);
  const easy: PlanBlock = {
    ...block,
    restSeconds: REST_SECONDS,
    ...(isNew && !block.loadSuggestion && { repRange: FIRST_REPS }),
  };
  return { ...easy, estimatedSeconds: estimateBlockSeconds(easy, exercise) };
}
const REST_SECONDS = 60;
const FIRST_REPS: PlanBlock['repRange'] = [10, 15];

const STARTER = { ar: 'تمرين للجسم كله', en: 'Full-body workout' };
