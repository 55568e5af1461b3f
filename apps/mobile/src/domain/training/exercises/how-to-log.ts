import type { EquipmentProfile, LoadSemantics, LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { loadedEquipmentId, takesExternalLoad } from '@velmo/training-engine';

/** Exercises that are timed are done in seconds and without a load to set. */
export const isTimedExercise = ({ logging }: Pick<ExerciseRecord, 'logging'>): boolean =>
  logging === 'duration' || logging === 'distanceDuration';

/**
 * What a load is told as. Kettlebells count as dumbbells do, under their own name, a stone has neither bar nor plates, and
 * a leg press mostly has plates in place of a number.
 */
export type LoadKind = LoadSemantics | 'perKettlebell' | 'wholeObject' | 'allPlates';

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
  if (WHOLE_OBJECTS.has(item)) return 'wholeObject';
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
    ? { ar: 'إزاي تسجّل الوزن', en: 'How to log the weight' }
    : { ar: 'إزاي تسجّله', en: 'How to log it' };

/** What the number of a set of the exercise is. */
export function howToLogTip(exercise: ExerciseRecord): LocalizedText {
  if (exercise.modality === 'cardio') return MINUTES;
  if (isTimedExercise(exercise)) return SECONDS;
  const kind = loadKindOf(exercise);
  return TIPS[kind === 'unknown' && !hasLoadField(exercise) ? 'bodyweightOnly' : kind];
}

/** A hold with a weight has two numbers. */
export const howToLogTips = (exercise: ExerciseRecord): readonly LocalizedText[] =>
  isTimedExercise(exercise) && hasLoadField(exercise)
    ? [howToLogTip(exercise), TIPS[loadKindOf(exercise)]]
    : [howToLogTip(exercise)];

const MINUTES: LocalizedText = {
  ar: 'سجّل الدقايق، والمسافة لو تعرفها.',
  en: 'Log your minutes, and the distance if you know it.',
};

const SECONDS: LocalizedText = {
  ar: 'سجّل ثواني الثبات أو الحركة.',
  en: 'Log the seconds you held or moved.',
};

/** What to write down for loads of which there is no more to say anywhere. */
export const PLAIN_LOAD_TIPS = Object.freeze({
  perKettlebell: { ar: 'سجّل وزن كيتل بيل واحد.', en: "Log one kettlebell's weight." },
  wholeObject: { ar: 'سجّل وزن اللي بترفعه كله.', en: 'Log the full weight of what you lift.' },
  allPlates: {
    ar: 'سجّل وزن الطارات كلها مع بعض، أو الرقم اللي على الجهاز.',
    en: 'Log all the plates together, or the number on the machine.',
  },
} satisfies Partial<Record<LoadKind, LocalizedText>>);

const TIPS: Readonly<Record<LoadKind, LocalizedText>> = {
  perDumbbell: {
    ar: 'سجّل وزن دمبل واحد. لو في كل إيد دمبل، بنحسبه مرتين.',
    en: "Log one dumbbell's weight. With one in each hand, we count it twice.",
  },
  ...PLAIN_LOAD_TIPS,
  plateLoadedPerSide: { ar: 'سجّل طارات ناحية واحدة بس.', en: 'Log the plates on one side only.' },
  barTotal: {
    ar: 'سجّل وزن البار والطارات مع بعض.',
    en: 'Log the total of the bar and plates together.',
  },
  machineStack: {
    ar: 'سجّل الرقم اللي على الجهاز. أرقام الأجهزة مش بتتقارن ببعض.',
    en: "Log the number on the machine. Numbers from different machines can't be compared.",
  },
  addedToBodyweight: {
    ar: 'سجّل الوزن الإضافي بس (حزام أو سديري أوزان).',
    en: 'Log only the added weight (belt or vest).',
  },
  assistance: {
    ar: 'سجّل وزن المساعدة. كل ما يزيد، التمرين يسهل.',
    en: 'Log the help you set on the machine. More help makes it easier.',
  },
  bodyweightOnly: { ar: 'سجّل العدّات بس.', en: 'Just log your reps.' },
  band: {
    ar: 'اختار الأستيك. قوته مش بتتحسب بالكيلو.',
    en: "Pick the band. Its tension isn't counted as a weight.",
  },
  unknown: { ar: 'سجّل العدّات، والوزن لو تعرفه.', en: 'Log your reps, and the weight if you know it.' },
};
