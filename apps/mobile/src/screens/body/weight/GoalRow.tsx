import { countMessage } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import {
  paceToGoalKg,
  slowerFoodPaceKg,
  weeksAtPace,
} from '../../../domain/nutrition/targets/slower-than-goal';
import { isInCare } from '../../../domain/nutrition/targets/special-care';
import { latestBodyweightKg } from '../../../domain/person/body/bodyweight';
import {
  isOverdue,
  isReached,
  isSafeTarget,
  mayAimAtWeight,
  WISHED_WEIGHT,
} from '../../../domain/person/body/weight-goal';
import { paceText } from '../../../domain/person/body/weight-pace';
import type { WeightGoal } from '../../../state/records/bodyweight';
import { useAppState } from '../../../store/app-context';
import { useWeightFigures } from '../../../ui/body/use-body-figures';
import { useGoalDate } from '../../../ui/body/use-goal-date';
import { MenuCard } from '../../../ui/menu/MenuCard';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useLocalDay } from '../../../ui/use-local-day';

/** The goal, or what one is good for. */
export function GoalRow({ onPress }: { readonly onPress: () => void }) {
  const { text } = useDisplay();
  const goal = useAppState((state) => state.weightGoal);
  const mayAim = useAppState(mayAimAtWeight);
  const texts = useGoalTexts(goal);
  if (!goal && !mayAim) return null;
  return (
    <MenuCard>
      <MenuRow
        icon="flag"
        title={texts?.title ?? text('حط هدف لوزنك (اختياري)', 'Set a weight goal (optional)')}
        subtitle={
          texts?.subtitle ??
          text(
            'بسرعة آمنة، بالكتير ١٪ من وزنك في الأسبوع',
            'At a safe pace, no faster than 1% of your weight a week',
          )
        }
        onPress={onPress}
      />
    </MenuCard>
  );
}

function useGoalTexts(goal: WeightGoal | undefined) {
  const { locale, name, text } = useDisplay();
  const filled = useFilledText();
  const { withUnit } = useWeightFigures();
  const date = useGoalDate(goal);
  const hasReached = useAppState(({ bodyweights }) => goal !== undefined && isReached(goal, bodyweights));
  const isSafe = useAppState(
    (state) =>
      goal !== undefined && isSafeTarget(goal.targetKg, state) && !isInCare(state, new Date().toISOString()),
  );
  const unit = useAppState((state) => state.unit);
  const today = useLocalDay();
  const foodPaceKg = useAppState((state) => slowerFoodPaceKg(state, today, new Date().toISOString()));
  const paceKg = useAppState((state) =>
    goal ? paceToGoalKg(state, goal, today, new Date().toISOString()) : 0,
  );
  const wished = useAppState((state) => (mayAimAtWeight(state) ? state.nutritionBody?.goal : undefined));
  const lastKg = useAppState(latestBodyweightKg);
  if (!goal) {
    return (
      wished && {
        title: name(WISHED_WEIGHT[wished]),
        subtitle: text(
          'في بالك رقم معيّن؟ حطه هنا (اختياري)',
          'Aiming for a certain weight? Set it here (optional)',
        ),
      }
    );
  }
  if (hasReached) {
    const weight = withUnit(goal.targetKg);
    return {
      title: filled('وصلت لهدفك: {weight}', 'Goal reached: {weight}', { weight }),
      subtitle: text('حط هدف جديد', 'Set a new goal'),
    };
  }
  const pace = name(paceText(paceKg, unit));
  const ofGoal = isOverdue(goal, new Date().toISOString())
    ? text('ميعاد هدفك جه • عدّله', 'Your goal date is here • change it')
    : isSafe
      ? filled('{pace} في الأسبوع، سرعة آمنة • عدّل', '{pace} a week, a safe pace • edit', { pace })
      : filled('{pace} في الأسبوع • عدّل', '{pace} a week • edit', { pace });
  return {
    title: [filled('هدفك {weight}', 'Goal {weight}', { weight: withUnit(goal.targetKg) }), date]
      .filter(Boolean)
      .join(' • '),
    subtitle:
      foodPaceKg !== null
        ? filled(
            'أكلك محسوب على إن وزنك ينزل {foodPace} في الأسبوع، فهتوصل بعد حوالي {weeks} • عدّل',
            'With your food targets, expect to lose {foodPace} a week and get there in about {weeks} • edit',
            {
              foodPace: name(paceText(foodPaceKg, unit)),
              weeks: countMessage(
                'weeks',
                weeksAtPace(lastKg ?? goal.startKg, goal.targetKg, foodPaceKg),
                locale,
              ),
            },
          )
        : ofGoal,
  };
}
