import type { LocalizedText, TrainingProfile } from '@velmo/contracts';
import { type ExerciseRecord, exerciseById } from '@velmo/exercise-catalog';
import { manualExerciseDose } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { MAX_ROUTINES, type Routine, type RoutineBlock } from '../../../state/records/routine';
import { nearestPreset } from './routine';

const TIMED: readonly ExerciseRecord['logging'][] = ['duration', 'distanceDuration'];

/** A routine to begin with. It can't be saved until it has a name and an exercise. */
export const newRoutine = (
  { durationMinutes }: Pick<TrainingProfile, 'durationMinutes'>,
  id: string,
  now: string,
): Routine => ({
  id,
  name: '',
  durationMinutes: nearestPreset(durationMinutes),
  updatedAtUtc: now,
  blocks: [],
});

/** Appends an exercise with the sets, repetitions and rest that fit it. */
export function withExercise(
  routine: Routine,
  exerciseId: string,
  profile: TrainingProfile,
  now: string,
): Routine {
  const exercise = exerciseById(exerciseId);
  if (!exercise) return routine;
  const { sets, repRange, restSeconds } = manualExerciseDose(
    exercise,
    { ...profile, goal: routine.goal ?? profile.goal },
    now,
  );
  const block: RoutineBlock = {
    exerciseId,
    sets,
    repRange: [...repRange],
    restSeconds,
    durationSeconds: TIMED.includes(exercise.logging) ? exercise.defaultDurationSeconds : null,
  };
  return { ...routine, blocks: [...routine.blocks, block] };
}

/** Changes a block. The lowest number of repetitions and the highest push each other along. */
export function withBlock(routine: Routine, index: number, change: Partial<RoutineBlock>): Routine {
  const blocks = routine.blocks.map((block, place) => (place === index ? { ...block, ...change } : block));
  return { ...routine, blocks };
}

export const withMinReps = ([, max]: RoutineBlock['repRange'], min: number): RoutineBlock['repRange'] => [
  min,
  Math.max(min, max),
];

export const withMaxReps = ([min]: RoutineBlock['repRange'], max: number): RoutineBlock['repRange'] => [
  Math.min(min, max),
  max,
];

/** Swaps a block with its neighbour, if it has one there. */
export function withMovedBlock(routine: Routine, index: number, by: -1 | 1): Routine {
  const blocks = [...routine.blocks];
  const [block, neighbour] = [blocks[index], blocks[index + by]];
  if (!block || !neighbour) return routine;
  blocks[index] = neighbour;
  blocks[index + by] = block;
  return { ...routine, blocks };
}

export const withoutBlock = (routine: Routine, index: number): Routine => ({
  ...routine,
  blocks: routine.blocks.filter((_, place) => place !== index),
});

/** Stores a routine as the newest one. Throws when there are as many others as there may be. */
export function withSavedRoutine(state: AppState, routine: Routine): AppState {
  const { routines = [] } = state;
  const others = routines.filter(({ id }) => id !== routine.id);
  if (others.length >= MAX_ROUTINES) throw new Error(ROUTINE_LIMIT);
  return { ...state, routines: [...others, routine] };
}

const ROUTINE_LIMIT = 'ROUTINE_LIMIT';

/** Why a routine wasn't stored. */
export const unsavedRoutineText = ({ message }: Error): LocalizedText =>
  message === ROUTINE_LIMIT
    ? {
        ar: 'الروتين ما اتحفظش: عندك ٢٠ روتين، وده أقصى عدد.',
        en: "Couldn't save: you already have 20 routines, the most you can keep.",
      }
    : { ar: 'الروتين ما اتحفظش. جرّب تاني.', en: "Couldn't save. Try again." };
