import type { EquipmentProfile, LoadSemantics, LocalizedText } from '@velmo/contracts';
import type { ExerciseRecord } from '@velmo/exercise-catalog';
import { loadClassOf, takesExternalLoad } from '@velmo/training-engine';

/** Exercises that are timed are done in seconds and without a load to set. */
export const isTimedExercise = ({ logging }: Pick<ExerciseRecord, 'logging'>): boolean =>
  logging === 'duration' || logging === 'distanceDuration';

/** What a load is told as. Kettlebells count as dumbbells do, under their own name. */
export type LoadKind = LoadSemantics | 'perKettlebell';

/** With a place it is what the exercise is done with there: a goblet squat is with whichever of the two somebody has. */
export const loadKindOf = (exercise: ExerciseRecord, place?: EquipmentProfile): LoadKind => {
  const isKettlebell = place
    ? loadClassOf(exercise, place) === 'kettlebell'
    : exercise.equipmentAlternatives[0]?.[0] === 'kettlebell';
  return exercise.loadSemantics === 'perDumbbell' && isKettlebell ? 'perKettlebell' : exercise.loadSemantics;
};

/** Whether sets have a load that is written down as a number. A band has its colour instead. */
export const hasLoadField = (exercise: Pick<ExerciseRecord, 'logging' | 'loadSemantics'>): boolean =>
  takesExternalLoad(exercise) && exercise.loadSemantics !== 'band';

/** What the number of a set of the exercise is. */
export const howToLogTip = (exercise: ExerciseRecord): LocalizedText => {
  if (exercise.modality === 'cardio') return MINUTES;
  return isTimedExercise(exercise) ? SECONDS : TIPS[loadKindOf(exercise)];
};

const MINUTES: LocalizedText = {
  ar: 'سجّل الدقايق، والمسافة لو تعرفها.',
  en: 'Log your minutes, and the distance if you know it.',
};

const SECONDS: LocalizedText = {
  ar: 'سجّل ثواني الثبات أو الحركة.',
  en: 'Log the seconds you held or moved.',
};

const TIPS: Readonly<Record<LoadKind, LocalizedText>> = {
  perDumbbell: {
    ar: 'سجّل وزن دمبل واحد. لو في كل إيد دمبل، بنحسبه مرتين.',
    en: "Log one dumbbell's weight. With one in each hand, we count it twice.",
  },
  perKettlebell: { ar: 'سجّل وزن كيتل بيل واحد.', en: "Log one kettlebell's weight." },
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
