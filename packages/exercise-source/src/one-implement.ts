import type { ExerciseDraft } from '@velmo/exercise-catalog/making';

const IN_BOTH_HANDS = new RegExp(
  [
    'goblet',
    'pullover',
    'swing',
    'pull[- ]through',
    'wall[- ]?ball',
    'medicine[- ]ball',
    'ball slam',
    'plate',
    'halo',
    'around world',
    'two[- ]hand',
    'overhead triceps extension',
    'russian twist',
    'side bend',
    'crunch',
    'hip thrust',
    'frog pump',
    'sumo squat',
    'pile squat',
    'supported squat',
    'suitcase carry',
    'overhead carry',
    'kettlebell (?:two arm row|sumo|deadlift|figure 8|lunge pass)',
    'bowling',
  ].join('|'),
  'i',
);
const IN_EACH_HAND = /one[- ]arm|single[- ]arm|alternat|double kettlebell|dumbbells\b/i;
/** Whoever reads this takes two, each with the load that the plan asks for. */
const TOLD_IN_EACH_HAND = /\bin each hand\b|\bthe (?:dumbbells|kettlebells)\b/;

/** Marks exercises done with one dumbbell or kettlebell in both hands, whose load would else count twice. */
export function withOneImplement<Exercise extends ExerciseDraft>(exercise: Exercise): Exercise {
  const { instructions, loadSemantics, unilateral, name } = exercise;
  const isOne =
    loadSemantics === 'perDumbbell' &&
    !unilateral &&
    IN_BOTH_HANDS.test(name.en) &&
    !IN_EACH_HAND.test(name.en) &&
    !TOLD_IN_EACH_HAND.test(instructions?.en.join(' ') ?? '');
  return isOne ? { ...exercise, oneImplement: true } : exercise;
}
