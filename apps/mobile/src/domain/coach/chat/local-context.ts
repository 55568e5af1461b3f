import type { LocalizedText, MuscleId } from '@velmo/contracts';
import { localDay, weekendIn } from '@velmo/localisation';
import { countedText, type PlanDecision, renderReasonTokens } from '@velmo/training-engine';
import type { AppState } from '../../../state/app-state';
import { activeWorkout } from '../../basics/log/active-workout';
import { hasEnded } from '../../nutrition/planning/plan-checks';
import { completeNutritionDays } from '../../nutrition/reviews/food-days';
import { statedGoal } from '../../nutrition/setup/setup-form';
import { ageFromBody, isMinorAge } from '../../person/body/age';
import { deloadNeed } from '../../progress/readiness/tiredness';
import { currentWod } from '../../training/crossfit/current-wod';
import { bodyToday } from '../../training/plans/body-today';
import { isPlanNeeded } from '../../training/plans/plan-needed';
import { decisionOfDay } from '../../training/plans/plan-of-day';
import { bundleDayFor, planForState, restsToday } from '../../training/plans/todays-plan';
import { finishedOn } from '../../training/week/today';
import { coachActionState } from '../actions/action-state';
import { settingsToBringBack } from '../actions/kept-changes';
import { interpretEngineRequest } from '../engine/engine-requests';
import { deriveWeeklyReview } from '../review/weekly-review';
import { minorIn } from './danger/children-and-elders';
import { eaterAsTold } from './figures/eater-told';
import { figureInWords } from './figures/figure-in-words';
import { foodFacts, foodFits, foodGrade, foodsCompared, toldTo } from './figures/food-facts';
import { foodToday } from './figures/food-figures';
import { periodIn } from './figures/period';
import {
  comingWorkout,
  dayInWords,
  nextWorkoutFor,
  nextWorkoutInWords,
  trainingDays,
  whetherPlanned,
} from './figures/plan-figures';
import { proteinFoods } from './figures/protein-foods';
import { targetOrigin } from './figures/target-origin';
import { musclesLeft } from './figures/training-figures';
import { wantsTooLight } from './figures/weight-figures';
import { foldMessage } from './fold-message';
import { namesTomorrow } from './heard/day-ways';
import type { CoachLocalContext } from './local-result';
import { joinTexts } from './reading';

const SECONDS_PER_MINUTE = 60;
const MOST_REASONS = 6;

/** What the phone may use to understand a message. */
export const localContext = (
  state: AppState,
  now: string,
  currentExerciseId?: string,
  earlier: readonly string[] = [],
  message = '',
  eater: AppState = eaterAsTold(state, message, now),
): CoachLocalContext => ({
  now,
  said: foldMessage(message),
  events: state.sets,
  sessions: state.sessions,
  equipment: state.equipment,
  body: bodyToday(state, now),
  plan: activeWorkout(state)?.plan ?? null,
  wod: () => currentWod(state, now),
  ...(currentExerciseId !== undefined && { currentExerciseId }),
  ...(state.unit && { unit: state.unit }),
  weekend: weekendIn(state.region?.country),
  isMinor:
    isMinorAge(ageFromBody(state.nutritionBody, state, now)) ||
    earlier.some((said) => minorIn(foldMessage(said)) === 'user'),
  trainingDays: () => trainingDays(state),
  hasMealPlan: () =>
    state.nutritionPlan !== undefined && !hasEnded(state.nutritionPlan, localDay(now, state.timezone)),
  foodToday: (question = '') => foodToday(state, question, now),
  targetOrigin: (question) => targetOrigin(state, question, now),
  foodFacts: (question) => foodFacts(eater, question, now, foldMessage(message) || question),
  foodGrade: (question) => foodGrade(eater, question, now),
  foodFits: (question) => foodFits(eater, question, now),
  foodsCompared: (question) => foodsCompared(eater, question, now),
  proteinFoods: () => proteinFoods(eater, message, now),
  withNamedFoods: (text) => toldTo(eater, text, now),
  wantsToGain: () => statedGoal(state, now) === 'gain',
  wantsTooLight: (message) => wantsTooLight(state, message),
  weeklyReview: () => weekInLines(state, now),
  nextWorkout: (of) =>
    (of === undefined ? undefined : askedDay(state, of, now)) ?? nextWorkoutInWords(state, now),
  turnOf: (wanted) => nextWorkoutFor(state, wanted, now),
  whetherPlanned: (wanted, day) => whetherPlanned(state, wanted, day, now),
  tomorrow: (question) => (namesTomorrow(question) ? dayInWords(state, 'tomorrow', now) : undefined),
  restsToday: () => restsToday(state, now),
  planToCome: () => (isPlanNeeded(planForState(state, now)) ? PLAN_TO_COME : undefined),
  comingPlan: () => comingWorkout(state, now)?.plan,
  sessionReasons: () => reasonsForToday(state, now),
  figure: (asked, question) => figureInWords(state, asked, question, now),
  engine: (folded) => interpretEngineRequest(folded, state, now),
  lighterWeek: () => {
    const { level, title, message } = deloadNeed(state, now);
    return level === 'recommended' ? joinTexts([title, message], { ar: '. ', en: '. ' }) : undefined;
  },
  actionState: () => coachActionState(state, now),
  before: settingsToBringBack(state),
});

function weekInLines(state: AppState, now: string): LocalizedText[] {
  const { lines, nextSteps } = deriveWeeklyReview({
    ...state,
    now,
    completeNutritionDays: completeNutritionDays(state),
  });
  const left = musclesLeft(state, periodIn('this week', now, state), now);
  return [
    ...lines,
    ...(left ? [left] : []),
    ...nextSteps.map(({ text: { ar, en } }) => ({ ar: `• ${ar}`, en: `• ${en}` })),
  ];
}

const askedDay = (state: AppState, of: 'tomorrow' | number | readonly MuscleId[], now: string) =>
  typeof of === 'object' ? nextWorkoutFor(state, of, now) : dayInWords(state, of, now);

function reasonsForToday(state: AppState, now: string): readonly LocalizedText[] {
  const decision = decisionOfDay(state, now);
  switch (decision.kind) {
    case 'workout':
      return planWithReasons(decision);
    case 'rest': {
      const done = finishedOn(state, localDay(now, state.timezone)).at(-1);
      if (!done) return [REST_DAY, ...reasonLines(decision.reasons)];
      const planned = bundleDayFor(state, done.plan, now)?.decision;
      const isKnown = planned?.kind === 'workout' && planned.plan.id === done.plan.id;
      return isKnown ? planWithReasons({ plan: done.plan, reasons: planned.reasons }) : [DONE_TODAY];
    }
    default:
      return isPlanNeeded(decision) ? [] : [CHOICE_FIRST];
  }
}

type Workout = Pick<Extract<PlanDecision, { readonly kind: 'workout' }>, 'plan' | 'reasons'>;

function planWithReasons({ plan: { title, estimatedSeconds }, reasons }: Workout): readonly LocalizedText[] {
  const minutes = Math.ceil(estimatedSeconds / SECONDS_PER_MINUTE);
  const first = {
    ar: `تمرين النهارده: ${title.ar}، حوالي ${countedText(minutes, 'minutes').ar}.`,
    en: `Today's workout: ${title.en}, about ${minutes} min.`,
  };
  return [first, ...reasonLines(reasons)];
}

function reasonLines(reasons: Parameters<typeof renderReasonTokens>[0]): LocalizedText[] {
  const english = renderReasonTokens(reasons, 'en');
  return renderReasonTokens(reasons, 'ar-EG')
    .map((ar, place) => ({ ar, en: english[place] ?? ar }))
    .slice(0, MOST_REASONS);
}

const DONE_TODAY: LocalizedText = {
  ar: 'تمرين النهارده خلص، وباقي اليوم راحة.',
  en: "Today's workout is done. Now you can rest.",
};
const REST_DAY: LocalizedText = { ar: 'النهارده يوم راحة في خطتك.', en: 'Today is a rest day in your plan.' };
const PLAN_TO_COME: LocalizedText = {
  ar: 'خطتك لسه ما وصلتش للموبايل ده. افتح النت ولو مرة، وهتوصلك:',
  en: "Your plan isn't on this phone yet. Go online once to get it:",
};
const CHOICE_FIRST: LocalizedText = {
  ar: 'قبل تمرين النهارده فيه حاجة لازم تختارها: هتلاقيها في صفحة التمرين.',
  en: "There's something to choose before today's workout. Open the Workout tab to see what.",
};
