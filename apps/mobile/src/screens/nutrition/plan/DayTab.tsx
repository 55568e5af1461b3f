import type { NutritionPlan, NutritionPlanDay } from '@velmo/nutrition';
import { useState } from 'react';
import { useDisplay } from '../../../display/display-context';
import {
  checkedPlanItems,
  dayAsEaten,
  dayEaten,
  openMeals,
  replacedMealIds,
} from '../../../domain/nutrition/planning/eaten-plan-items';
import { nextPlannedMeal } from '../../../domain/nutrition/planning/next-planned-meal';
import { isOffKcal } from '../../../domain/nutrition/planning/plan-checks';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { GradeTip } from '../../../ui/food/GradeTip';
import { openPath } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { ChangePlan } from './ChangePlan';
import { CheaperSheet } from './CheaperSheet';
import { DayStrip } from './DayStrip';
import { DaySummary } from './DaySummary';
import { Gaps } from './Gaps';
import { PlanMealCard } from './PlanMealCard';
import { PlanNotes } from './PlanNotes';
import { Swapping } from './Swapping';
import { type PlannedItem, usePlanActions } from './use-plan-actions';

export type DayTabProps = {
  readonly plan: NutritionPlan;
  readonly planDay: NutritionPlanDay;
  readonly isToday: boolean;
  /** A new week is being built. */
  readonly busy: boolean;
  readonly onDay: (day: string) => void;
  readonly onTalk: () => void;
  readonly onNew: () => void;
  readonly onPrep: () => void;
  /** Hears the plan from before a change that is worth a way back. */
  readonly onChanged: (old: NutritionPlan, message: string) => void;
};

/** A day's planned meals, and all that can be changed about them. */
export function DayTab({ plan, planDay, isToday, onDay, onChanged, ...changes }: DayTabProps) {
  const { text } = useDisplay();
  const meals = useAppState((state) => state.meals);
  const hour = isToday ? new Date().getHours() : 0;
  const actions = usePlanActions(plan, planDay, hour);
  const [swapped, setSwapped] = useState<PlannedItem>();
  const [isCheaperOpen, setIsCheaperOpen] = useState(false);
  const ticked = checkedPlanItems({ meals }, plan.id, planDay.day);
  const rebalance = () => {
    const message = actions.rebalance()
      ? text('سعرات اليوم بقت على هدفك', "The day's calories fit your target now")
      : text('سعرات اليوم بقت أقرب لهدفك', "The day's calories are closer to your target");
    onChanged(plan, message);
  };
  // A card shrinks the next time, never under the finger.
  const [tickedBefore] = useState(ticked);
  const replaced = replacedMealIds({ meals }, planDay);
  const next = isToday ? nextPlannedMeal(planDay.meals, ticked, hour, replaced) : undefined;
  const open = (meal: PlannedItem['meal'], { foodId, grams }: PlannedItem['item']) =>
    openPath('/food-detail', { id: foodId, grams: String(grams), slot: meal.slot, day: planDay.day });
  return (
    <>
      <DayStrip plan={plan} shown={planDay.day} onDay={onDay} />
      <DaySummary plan={plan} planDay={planDay} isToday={isToday} ticked={ticked} />
      <PlanNotes plan={plan} />
      {isToday && <OffPlan planDay={planDay} ticked={ticked} hour={hour} onAdjust={rebalance} />}
      <GradeTip />
      {planDay.meals.map((meal) => (
        <PlanMealCard
          key={meal.id}
          meal={meal}
          checked={ticked}
          currency={plan.currency}
          isNext={meal === next}
          isReplaced={replaced.has(meal.id)}
          compact={meal.items.every(({ id }) => tickedBefore.has(id))}
          onToggle={(itemIds, eaten) => actions.toggle(meal, itemIds, eaten)}
          onSwap={(item) => setSwapped({ meal, item })}
          onOpen={(item) => open(meal, item)}
        />
      ))}
      <ChangePlan
        {...changes}
        onRebalance={openMeals({ meals }, planDay, hour).length > 0 ? rebalance : undefined}
        onCheaper={() => setIsCheaperOpen(true)}
      />
      <Gaps plan={plan} />
      <Swapping
        planned={swapped}
        currency={plan.currency}
        onClose={() => setSwapped(undefined)}
        onPick={(option, rank) => {
          if (swapped) actions.swap(swapped, option, rank);
          setSwapped(undefined);
        }}
      />
      <CheaperSheet
        plan={plan}
        visible={isCheaperOpen}
        onClose={() => setIsCheaperOpen(false)}
        onApply={(swaps) => {
          actions.makeCheaper(swaps);
          onChanged(plan, text('البدايل الأرخص بقت في خطتك', 'The cheaper foods are now in your plan'));
          setIsCheaperOpen(false);
        }}
      />
    </>
  );
}

const MIN_OFF_PLAN_KCAL = 150;

type OffPlanProps = {
  readonly planDay: NutritionPlanDay;
  readonly ticked: ReadonlySet<string>;
  readonly hour: number;
  readonly onAdjust: () => void;
};

/** Whoever ate something else is offered other amounts for the rest of the day, where these would bring it to its target. */
function OffPlan({ planDay, ticked, hour, onAdjust }: OffPlanProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const meals = useAppState((state) => state.meals);
  const tickedKcal = planDay.meals
    .flatMap(({ items }) => items)
    .reduce((sum, { id, kcal }) => (ticked.has(id) ? sum + kcal : sum), 0);
  const offKcal = dayEaten({ meals }, planDay.day).energyKcal - tickedKcal;
  const expected = dayAsEaten({ meals }, planDay, hour);
  const isOnTarget = expected !== undefined && !isOffKcal(expected, planDay.targets);
  if (offKcal <= MIN_OFF_PLAN_KCAL || isOnTarget || openMeals({ meals }, planDay, hour).length === 0)
    return null;
  return (
    <Section>
      <Label>
        {filled(
          'سجّلت النهارده {kcal} سعرة مش في الخطة. نظبط باقي وجباتك على الهدف؟',
          "You logged {kcal} kcal today that aren't in the plan. Adjust your remaining meals to stay on target?",
          { kcal: plainIn(locale, offKcal) },
        )}
      </Label>
      <Button
        compact
        secondary
        title={text('اظبط باقي اليوم', 'Adjust the rest of today')}
        testID="plan.off-plan"
        onPress={onAdjust}
      />
    </Section>
  );
}
