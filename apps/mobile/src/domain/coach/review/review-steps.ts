import type { LocalizedText } from '@velmo/contracts';
import { MUSCLES } from '@velmo/exercise-catalog';
import { countedText } from '@velmo/training-engine';
import { type CoachPrompt, focusPrompt, promptTo } from '../prompts';
import type { WeekFigures } from './week-figures';

export type ReviewStep = {
  readonly text: LocalizedText;
  /** What the user says to the coach to take the step, where there is something to say. */
  readonly prompt: CoachPrompt | null;
};

const MOST_STEPS = 3;

/** What could come next, the nearest first. */
export function reviewSteps(
  { workoutsLeft, belowTarget, stalled, protein }: WeekFigures,
  { mayAlternateDays }: { readonly mayAlternateDays: boolean },
): ReviewStep[] {
  const steps: ReviewStep[] = [];
  if (workoutsLeft > 0) steps.push(moreWorkouts(workoutsLeft));
  const muscle = MUSCLES.find(({ id }) => id === belowTarget[0]?.muscleId);
  if (muscle) {
    const text = {
      ar: `زوّد تمرين ${muscle.name.ar} لمدة أسبوعين.`,
      en: `Give your ${muscle.name.en.toLowerCase()} more work for two weeks.`,
    };
    steps.push({ text, prompt: focusPrompt(muscle) });
  }
  if (stalled.length > 0 && mayAlternateDays) steps.push(ALTERNATE_DAYS);
  if (protein?.isShort) steps.push(MORE_PROTEIN);
  return steps.slice(0, MOST_STEPS);
}

const moreWorkouts = (count: number): ReviewStep => ({
  text: {
    ar: `فاضل ${countedText(count, 'workouts').ar} الأسبوع ده؛ ولو فاتك يوم، الخطة مش بتبوظ.`,
    en: `${countedText(count, 'workouts').en} left this week; a missed day doesn't break the plan.`,
  },
  prompt: null,
});

const ALTERNATE_DAYS: ReviewStep = {
  text: {
    ar: 'للتمارين اللي واقفة مكانها، كل أسبوع: يوم تقيل ويوم بعدّات أكتر.',
    en: 'For stalled lifts, each week: one heavy day and one day with more reps.',
  },
  prompt: promptTo('heavyAndLightDays'),
};
const MORE_PROTEIN: ReviewStep = {
  text: {
    ar: 'البروتين أقل من هدفك: نعدّل خطة الأكل.',
    en: 'Protein is under target: adjust the meal plan.',
  },
  prompt: promptTo('moreProtein'),
};
