import type { SetEvent } from '@velmo/contracts';
import { exerciseById } from '@velmo/exercise-catalog';
import {
  adaptiveReasons,
  adaptiveSide,
  boundRepRange,
  estimateBlockSeconds,
  eventsOfUser,
  type LoadSuggestion,
  MOST_REPS,
  type PlanBlock,
  setsOfExercise,
  takesExternalLoad,
} from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { withOnlyWeight } from '../../person/places/own-weights';
import { isTimedExercise } from '../exercises/how-to-log';
import { loadForAdded } from './first-loads';

type Dose = Pick<PlanBlock, 'sets' | 'restSeconds' | 'targetRir'> & { readonly repRange: [number, number] };

/** How an exercise is done when nothing else says so. */
export function defaultDose(goal: string, compound: boolean): Dose {
  const targetRir = 2;
  if (goal === 'endurance') return { sets: 2, repRange: [12, 20], restSeconds: 60, targetRir };
  if (goal === 'strength') {
    return compound
      ? { sets: 3, repRange: [4, 6], restSeconds: 180, targetRir }
      : { sets: 3, repRange: [6, 10], restSeconds: 120, targetRir };
  }
  return compound
    ? { sets: 3, repRange: [6, 10], restSeconds: 150, targetRir }
    : { sets: 3, repRange: [8, 12], restSeconds: 90, targetRir };
}

/** The block of an exercise that the user adds to a workout, with the load of last time where there was one. */
export function blockForAddedExercise(
  state: AppState,
  exerciseId: string,
  now: string,
): { readonly block: PlanBlock; readonly suggestion: LoadSuggestion | null } {
  const exercise = exerciseById(exerciseId);
  if (!exercise) throw new Error('Unknown exercise');
  const { goal, experience, adaptiveLimits } = state.profile;
  const isCompound = exercise.muscles.filter(({ role }) => role === 'direct').length > 1;
  const dose = defaultDose(goal, isCompound);
  const isTimed = isTimedExercise(exercise);
  // Nobody goes for a run twice.
  const sets = exercise.modality === 'cardio' ? 1 : isTimed ? 2 : dose.sets;
  const events = eventsOfUser(state.sets, state.id);
  const repRange = boundRepRange(
    rangeOfLastTime(state, events, exerciseId, now, dose.repRange[0]) ?? dose.repRange,
  );
  const targetRir = reserveToday(state) ?? dose.targetRir;
  const added = { exerciseId, events, now, repRange, targetRir };
  const suggestion = loadForAdded(state, added);
  const block = {
    exerciseId,
    sets: experience === 'beginner' ? Math.min(2, sets) : sets,
    repRange: suggestion?.repRange ?? repRange,
    restSeconds: isTimed ? 60 : dose.restSeconds,
    targetRir,
    suggestedLoadKg: takesExternalLoad(exercise) ? (suggestion?.loadKg ?? null) : null,
    durationSeconds: isTimed ? (exercise.defaultDurationSeconds ?? 60) : null,
    sidePolicy: adaptiveSide(exercise, adaptiveLimits).sidePolicy,
    reasons: adaptiveReasons(exercise, adaptiveLimits),
    ...(suggestion && { loadSuggestion: suggestion }),
  };
  const timed = { ...block, estimatedSeconds: estimateBlockSeconds(block, exercise) };
  return { block: withOnlyWeight(timed, state.equipment), suggestion };
}

/** What the lifts of the running workout leave in reserve: in an easier week that is more than usual. */
function reserveToday(state: Pick<AppState, 'sessions'>): number | undefined {
  const isLift = ({ exerciseId }: PlanBlock) => {
    const exercise = exerciseById(exerciseId);
    return exercise !== undefined && takesExternalLoad(exercise);
  };
  return activeWorkout(state)?.plan.blocks.findLast(isLift)?.targetRir;
}

/** Who did sets of 15 goes on with those, and whoever left their range isn't sent back into it. */
function rangeOfLastTime(
  { sessions }: Pick<AppState, 'sessions'>,
  events: readonly SetEvent[],
  exerciseId: string,
  now: string,
  usualFewest: number,
): PlanBlock['repRange'] | undefined {
  const working = setsOfExercise(events, now, exerciseId).filter(({ kind }) => kind === 'working');
  const sessionId = working.at(-1)?.sessionId;
  const session = sessions.find(({ id }) => id === sessionId);
  const range = session?.plan.blocks.find((block) => block.exerciseId === exerciseId)?.repRange;
  if (!range) return undefined;
  const done = working.flatMap((set) => (set.sessionId === sessionId ? (set.reps ?? 0) : []));
  const [fewest, most] = range;
  const exercise = exerciseById(exerciseId);
  const isOwnBody = exercise !== undefined && !takesExternalLoad(exercise);
  // It can't be made lighter: whoever did 6 of 10 push-ups is asked for 6, until they do more.
  const low = isOwnBody
    ? Math.min(Math.max(fewest, usualFewest), ...done.filter((reps) => reps > 0))
    : fewest;
  return [low, Math.max(most, Math.min(MOST_REPS, ...done))];
}
