import { remembered, type TrainingFormula, type TrainingProfile, withTrainingStyle } from '@velmo/contracts';
import { BARS, EXERCISES, type ExerciseRecord, everyKitHas } from '@velmo/exercise-catalog';
import { isBarredForArea } from './care-restrictions';
import { demands } from './exercise-demands';

/** As many as a profile can name. */
const MOST_EXCLUDED = 1000;

/** Falls and blows, breath that has to be held, and to lie flat under a weight or only to loosen up. */
const RISKS: readonly ((exercise: ExerciseRecord) => boolean)[] = [
  demands('onBelly'),
  demands('hanging'),
  demands('impact'),
  demands('explosive'),
  // The belly moves the balance, and loose joints like neither one leg nor long steps with a weight.
  demands('onOneLeg'),
  ({ pattern, unilateral, demands: all }) =>
    pattern === 'hip_extension' && unilateral && all.includes('onBack'),
  (exercise) =>
    exercise.pattern === 'lunge' &&
    exercise.loadSemantics !== 'bodyweightOnly' &&
    demands('deepKneeBend')(exercise),
  (exercise) =>
    (exercise.loadSemantics !== 'bodyweightOnly' || exercise.sessionRole !== undefined) &&
    demands('onBack')(exercise),
  (exercise) => exercise.pattern === 'horizontal_push' && everyKitHas(exercise, BARS),
  ({ modality, pattern }) => pattern === 'vertical_push' && modality === 'calisthenics',
  ({ pattern }) => pattern === 'dip' || pattern === 'handstand',
  // Who hangs the head gets dizzy: drills are there to loosen up, not for that.
  (exercise) =>
    exercise.sessionRole !== undefined &&
    (exercise.skillTier !== 'beginner' ||
      (demands('standing')(exercise) && (demands('floor')(exercise) || demands('roundedSpine')(exercise)))),
];

/** Whether a pregnancy keeps the exercise out of workouts. The tummy wall is spared as when its muscles have parted. */
export const isBarredInPregnancy = (exercise: ExerciseRecord): boolean =>
  isBarredForArea('ab_separation', exercise) || RISKS.some((isRisk) => isRisk(exercise));

/** Many easy repetitions, the same from week to week, that end long before the last one that is possible. */
const EASY: TrainingFormula = {
  compoundRepMin: 10,
  compoundRepMax: 15,
  isolationRepMin: 12,
  isolationRepMax: 15,
  targetRir: 4,
  progressionPace: 'conservative',
  periodization: 'none',
  repUndulation: false,
};

/**
 * The profile as workouts are planned from it in a pregnancy: easy lifting whatever the style, and nothing that aims at
 * a maximum.
 */
export const withPregnancy = remembered((profile: TrainingProfile): TrainingProfile => {
  const { crossfit: _benchmarks, trainingTuning: _harder, ...rest } = profile;
  const { excludedExerciseIds, trainingFormula, trainingMix } = rest;
  // Behind calisthenics there may be another goal.
  const lifting = withTrainingStyle(rest, 'weightlifting');
  return {
    ...lifting,
    goal: lifting.goal === 'strength' ? 'general' : lifting.goal,
    excludedExerciseIds: [...new Set([...barredIds(), ...excludedExerciseIds])].slice(0, MOST_EXCLUDED),
    trainingFormula: { ...trainingFormula, ...EASY },
    ...(trainingMix && { trainingMix: { ...trainingMix, cardioStyle: 'zone2' } }),
  };
});

/** The profile as workouts are planned from it after a birth: no hard work for the belly, whose muscles may still be parted. */
export const withTummySpared = remembered((profile: TrainingProfile): TrainingProfile => {
  strains ??= EXERCISES.filter(
    (exercise) => worksTummy(exercise) && isBarredForArea('ab_separation', exercise, 3),
  ).map(({ id }) => id);
  const excluded = new Set([...strains, ...profile.excludedExerciseIds]);
  return { ...profile, excludedExerciseIds: [...excluded].slice(0, MOST_EXCLUDED) };
});
let strains: readonly string[] | undefined;
const worksTummy = ({ muscles }: ExerciseRecord): boolean =>
  muscles.some(({ muscleId, role }) => role === 'direct' && (muscleId === 'abs' || muscleId === 'obliques'));

/** A server that plans may know a few exercises more than the phone that left them out. */
const SHARE_KNOWN = 0.9;

/** Whether workouts are planned for a pregnancy: nobody else leaves out nearly all that it keeps out. */
export const isForPregnancy = remembered(
  ({ excludedExerciseIds }: Pick<TrainingProfile, 'excludedExerciseIds'>): boolean => {
    const excluded = new Set(excludedExerciseIds);
    return barredIds().filter((id) => excluded.has(id)).length >= SHARE_KNOWN * barredIds().length;
  },
);

let barred: readonly string[] | undefined;
/** Those that a plan may hold. */
function barredIds(): readonly string[] {
  barred ??= EXERCISES.filter(
    (exercise) => exercise.reviewStatus !== 'sourceImported' && isBarredInPregnancy(exercise),
  ).map(({ id }) => id);
  return barred;
}
