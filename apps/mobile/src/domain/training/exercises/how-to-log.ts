import type { EquipmentProfile, LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { loadedEquipmentId, takesExternalLoad } from '@velmo/training-engine';
import { LOAD_WORDS, type LoadKind } from './load-words';

/** Exercises that are timed are done in seconds and without a load to set. */
export const isTimedExercise = ({ logging }: Pick<ExerciseRecord, 'logging'>): boolean =>
  logging === 'duration' || logging === 'distanceDuration';

/** What is lifted as it is. Plates are the load by themselves where no bar stands before them. */
const WHOLE_OBJECTS: ReadonlySet<string> = new Set([
  'atlas_stone',
  'bumper_plates',
  'calibrated_plates',
  'd_ball',
  'keg',
  'medicine_ball',
  'plates',
  'sandbag',
  'slam_ball',
  'wall_ball',
]);

const LOADED_WITH_PLATES: ReadonlySet<string> = new Set(['belt_squat', 'leg_press', 'seated_calf']);

/** With a place it is what the exercise is done with there: a goblet squat is with whichever of the two somebody has. */
export function loadKindOf(exercise: ExerciseRecord, place?: EquipmentProfile): LoadKind {
  const { loadSemantics } = exercise;
  const item = place ? loadedEquipmentId(exercise, place) : (exercise.equipmentAlternatives[0]?.[0] ?? '');
  if (loadSemantics === 'machineStack' && LOADED_WITH_PLATES.has(item)) return 'allPlates';
  if (loadSemantics !== 'perDumbbell' && loadSemantics !== 'barTotal') return loadSemantics;
  if (WHOLE_OBJECTS.has(item) || exercise.oneImplement) return 'wholeObject';
  return loadSemantics === 'perDumbbell' && item === 'kettlebell' ? 'perKettlebell' : loadSemantics;
}

/**
 * Whether sets have a load that is written down as a number. A band has its colour instead, and a ball slam is logged by its
 * minutes, as all cardio is.
 */
export const hasLoadField = (
  exercise: Pick<ExerciseRecord, 'logging' | 'loadSemantics' | 'modality'>,
): boolean =>
  exercise.modality !== 'cardio' && takesExternalLoad(exercise) && exercise.loadSemantics !== 'band';

/** What leads to how a set of the exercise is written down; one without a weight has none to ask about. */
export const howToLogTitle = (exercise: ExerciseRecord): LocalizedText =>
  hasLoadField(exercise)
    ? { ar: 'تسجّل الوزن إزاي؟', en: 'How to log the weight' }
    : { ar: 'تسجّله إزاي؟', en: 'How to log it' };

/** What the number of a set of the exercise is. */
export function howToLogTip(exercise: ExerciseRecord): LocalizedText {
  if (exercise.modality === 'cardio') return MINUTES;
  if (isTimedExercise(exercise)) return SECONDS;
  const kind = loadKindOf(exercise);
  return LOAD_WORDS[kind === 'unknown' && !hasLoadField(exercise) ? 'bodyweightOnly' : kind].tip;
}

/** A hold with a weight has two numbers. */
export const howToLogTips = (exercise: ExerciseRecord): readonly LocalizedText[] =>
  isTimedExercise(exercise) && hasLoadField(exercise)
    ? [howToLogTip(exercise), LOAD_WORDS[loadKindOf(exercise)].tip]
    : [howToLogTip(exercise)];

const MINUTES: LocalizedText = {
  ar: 'سجّل الدقايق، والمسافة لو تعرفها.',
  en: 'Log your minutes, and the distance if you know it.',
};

const SECONDS: LocalizedText = {
  ar: 'سجّل ثواني الثبات أو الحركة.',
  en: 'Log the seconds you held or moved.',
};
