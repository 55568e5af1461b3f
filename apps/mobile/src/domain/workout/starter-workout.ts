import { clamp, groupBy, localDay, onceEach, resolveTrainingStyle, type SetEvent } from '@velmo/contracts';
import { directMuscles, type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { drillsAround, workoutAgain } from '@velmo/planner';
import {
  activeCareMode,
  estimateBlockSeconds,
  isCareFirst,
  isExerciseEligible,
  olderAdult,
  type PlanBlock,
  type SessionPlan,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../state/app-state';
import { isDone } from '../basics/log/workout-sets';
import { isBodySpared, isPregnant } from '../person/body/pregnancy';
import { feedbackInForce } from '../person/health/check-in';
import { areasHurting } from '../training/care/told-pain';
import { blockForAddedExercise } from '../training/plans/added-exercise';
import { bodyToday } from '../training/plans/body-today';
import { careSessionPlan } from '../training/plans/care-session-plan';
import { PLAN_NEEDED_TEXT } from '../training/plans/plan-needed';
import { requestNow } from '../training/plans/request-now';
import { todaysLength } from '../training/plans/session-length';
import { harmNow } from '../training/plans/spared-day';
import { withBlocks } from '../training/session-plan/plan-blocks';
import { previewActiveSessionShortening } from '../training/session-plan/shorten-session';
import { emptyPlan, withAddedBlock } from './live/plan-edits';

/** One of each row trains the whole body: the first that the kit and the body allow. The last ones are done on a chair. */
const MOVEMENTS: readonly (readonly string[])[] = [
  ['leg_press', 'goblet_squat', 'bodyweight_squat', 'assisted_squat', 'glute_bridge'],
  ['chest_press', 'db_bench', 'db_floor_press', 'pushup', 'knee_pushup', 'wall_pushup', 'db_shoulder_press'],
  ['cable_row', 'row_machine', 'single_db_row', 'seated_db_row', 'band_row', 'superman'],
  ['db_rdl', 'glute_bridge', 'calf_raise', 'db_lateral_raise'],
  ['dead_bug', 'plank', 'bird_dog', 'tandem_stance', 'db_curl'],
];
/** Too hard to begin with. */
const FOR_THE_TRAINED: ReadonlySet<string> = new Set(['pushup']);
/** Comes first for who trains for it. */
const BALANCE = ['tandem_stance'];
const FEWEST = 3;

/** What the phone has for who has no plan: their session of care, or a workout to begin with. */
export function workoutWithoutPlan(state: AppState, now: string): SessionPlan {
  const care = isCareFirst(state.profile) ? careSessionPlan(state, now) : null;
  return care ?? withDrills(inTime(sparing(starterWorkout(state, now), state, now), state, now), state, now);
}

/** A body that needs care is asked for no more than by a plan. */
function sparing(work: SessionPlan, state: AppState, now: string): SessionPlan {
  const { profile } = state;
  const isSpared =
    isBodySpared(state) ||
    olderAdult(profile, now) ||
    activeCareMode(profile) !== null ||
    areasHurting(bodyToday(state, now), now).length > 0;
  return isSpared ? workoutAgain({ plan: work, reasons: [] }, requestNow(state, now)).plan : work;
}

/** A few exercises with fewer sets, where there is no time for all of them. */
function inTime(work: SessionPlan, state: AppState, now: string): SessionPlan {
  const remainingMinutes = todaysLength(state, localDay(now, state.timezone));
  return work.estimatedSeconds <= remainingMinutes * 60
    ? work
    : previewActiveSessionShortening({ plan: work, events: [], remainingMinutes }).plan;
}

/** The same question without its answer, which takes a phone longer to put together. */
export const hasWorkoutWithoutPlan = (state: AppState, now: string): boolean =>
  (isCareFirst(state.profile) && careSessionPlan(state, now) !== null) ||
  starterWorkout(state, now).blocks.length > 0;

/**
 * For who trains without a plan: whoever has a log finds the one of their workouts whose turn it is, and others a few
 * well-known exercises.
 */
export function starterWorkout(state: AppState, now: string): SessionPlan {
  const empty = emptyPlan(state, now, PLAN_NEEDED_TEXT.ownWorkoutTitle);
  const { profile } = state;
  if (isCareFirst(profile)) return empty;
  const isBeginner = profile.experience === 'beginner';
  const mayDo = allowedFor(state, now);
  const own = isBeginner ? [] : workoutDue(state).filter(mayDo);
  const isOwn = own.length >= FEWEST;
  const chosen = isOwn
    ? own
    : oneOfEach(
        profile.goal === 'stability' ? [BALANCE, ...MOVEMENTS] : MOVEMENTS,
        (id) => mayDo(id) && suits(id, profile, now),
      );
  if (chosen.length === 0) return empty;
  const minutes = todaysLength(state, localDay(now, state.timezone));
  return chosen.reduce(
    (plan, id, place) => {
      const { block } = blockForAddedExercise(state, id, now);
      const usual = isBeginner ? easyBlock(state, block) : block;
      const longer = withAddedBlock(plan, isToGoEasy(state, id, now) ? easedToday(usual) : usual);
      return place < FEWEST || longer.estimatedSeconds <= minutes * 60 ? longer : plan;
    },
    { ...empty, title: isOwn ? FROM_LOG : STARTER },
  );
}

/** Warms up and stretches for as long as the user was told. Whoever has less time than usual has it for the workout itself. */
function withDrills(work: SessionPlan, state: AppState, now: string): SessionPlan {
  const isShort = todaysLength(state, localDay(now, state.timezone)) < state.profile.durationMinutes;
  if (isShort || work.blocks.length === 0) return work;
  const ids = work.blocks.map(({ exerciseId }) => exerciseId);
  const { warmup, cooldown } = drillsAround(ids, requestNow(state, now));
  const isNew = ({ exerciseId }: PlanBlock) => !ids.includes(exerciseId);
  return withBlocks(work, [...warmup.filter(isNew), ...work.blocks, ...cooldown.filter(isNew)]);
}

/** Whether the user has told today that they are tired or unwell, or that the muscle is sore. */
function isToGoEasy(state: AppState, exerciseId: string, now: string): boolean {
  const { energy, sleep, cycleSymptoms = 'none', soreness } = feedbackInForce(state, now);
  const isTired = energy === 'low' || sleep === 'poor' || ['moderate', 'strong'].includes(cycleSymptoms);
  const exercise = exerciseById(exerciseId);
  return (
    isTired || (exercise !== undefined && directMuscles(exercise).some((id) => (soreness[id] ?? 0) >= SORE))
  );
}
const SORE = 2;
/** These muscles rest. */
const VERY_SORE = 3;

/** Fewer sets, and each ends earlier. */
function easedToday(block: PlanBlock): PlanBlock {
  const exercise = exerciseById(block.exerciseId);
  const eased = { ...block, sets: Math.max(1, block.sets - 1), targetRir: block.targetRir + 1 };
  return exercise ? { ...eased, estimatedSeconds: estimateBlockSeconds(eased, exercise) } : eased;
}

function oneOfEach(
  rows: readonly (readonly string[])[],
  mayDo: (exerciseId: string) => boolean,
): readonly string[] {
  const chosen: string[] = [];
  for (const row of rows) {
    const id = row.find((each) => !chosen.includes(each) && mayDo(each));
    if (id) chosen.push(id);
  }
  return chosen;
}

function suits(id: string, profile: AppState['profile'], now: string): boolean {
  const exercise = exerciseById(id);
  const isBodyweight = exercise !== undefined && !takesExternalLoad(exercise);
  const isHard = FOR_THE_TRAINED.has(id) && !isTrained(profile, now);
  return !isHard && (isBodyweight || resolveTrainingStyle(profile) !== 'calisthenics');
}

/** From sixty on it takes years. */
const isTrained = (profile: AppState['profile'], now: string): boolean =>
  profile.experience === 'advanced' || (profile.experience === 'intermediate' && !olderAdult(profile, now));

function allowedFor(state: AppState, now: string): (exerciseId: string) => boolean {
  const body = bodyToday(state, now);
  const isHarmful = harmNow(state, now);
  const { soreness } = feedbackInForce(state, now);
  const isWorn = (exercise: ExerciseRecord) =>
    directMuscles(exercise).some((id) => (soreness[id] ?? 0) >= VERY_SORE);
  // In a pregnancy nobody lies flat on their back for the minutes that a few sets take.
  const isOffBack = ({ demands }: ExerciseRecord) => !isPregnant(state) || !demands.includes('onBack');
  return (id) => {
    const exercise = exerciseById(id);
    return (
      exercise !== undefined &&
      isOffBack(exercise) &&
      isExerciseEligible(exercise, body, state.equipment) &&
      !isWorn(exercise) &&
      !isHarmful(id)
    );
  };
}

const MOST_IN_TURN = 6;

/** Whoever trains four days a week has done it four workouts ago. */
function workoutDue({ profile, sets }: Pick<AppState, 'profile' | 'sets'>): readonly string[] {
  const workouts = latestWorkouts(sets);
  const turns = clamp(profile.daysPerWeek, 1, MOST_IN_TURN);
  return workouts[Math.min(turns, workouts.length) - 1] ?? [];
}

/** The exercises of the last workouts, the latest first. */
const latestWorkouts = onceEach((sets: readonly SetEvent[]): readonly (readonly string[])[] => {
  const lifted = sets.filter((set) => set.kind === 'working' && isDone(set) && !set.deletedAtUtc);
  const workouts = [...groupBy(lifted, ({ sessionId }) => sessionId).values()];
  const beginOf = ([first]: readonly SetEvent[]) => first?.occurredAtUtc ?? '';
  return workouts
    .sort((one, other) => (beginOf(one) < beginOf(other) ? 1 : -1))
    .slice(0, MOST_IN_TURN)
    .map((workout) => [...new Set(workout.map(({ exerciseId }) => exerciseId))]);
});

/** Short rests, and enough reps to feel something with a light weight. What was done before goes on. */
function easyBlock(state: AppState, block: PlanBlock): PlanBlock {
  const { durationSeconds, exerciseId, loadSuggestion } = block;
  const exercise = exerciseById(exerciseId);
  if (!exercise || durationSeconds !== null) return block;
  const isNew = !state.sets.some((set) => set.exerciseId === exerciseId);
  const easy: PlanBlock = {
    ...block,
    restSeconds: REST_SECONDS,
    ...(isNew && !loadSuggestion && { repRange: FIRST_REPS }),
  };
  return { ...easy, estimatedSeconds: estimateBlockSeconds(easy, exercise) };
}
const REST_SECONDS = 60;
const FIRST_REPS: PlanBlock['repRange'] = [10, 15];

const STARTER = { ar: 'تمرين للجسم كله', en: 'Full-body workout' };
const FROM_LOG = { ar: 'تمرين من سجلك', en: 'A workout from your log' };
