import { number } from '@velmo/localisation';
import {
  foodIcon,
  type NutritionPlan,
  type NutritionPlanDay,
  type NutritionPlanMeal,
} from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { boughtFoods } from '../../../domain/nutrition/planning/bought-foods';
import {
  checkedPlanItems,
  replacedMealIds,
  setPlanItemsEaten,
} from '../../../domain/nutrition/planning/eaten-plan-items';
import { doneMealCount, isOver, nextPlannedMeal } from '../../../domain/nutrition/planning/next-planned-meal';
import { awaitsTargets } from '../../../domain/nutrition/targets/special-care';
import { uuid } from '../../../state/uuid';
import { useAppActions, useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { HeroCard } from '../../../ui/controls/HeroCard';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { TextLink } from '../../../ui/controls/TextLink';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { roughMoney } from '../../../ui/food/money';
import { useBuyer } from '../../../ui/food/use-buyer';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { openPath } from '../../../ui/open-path';
import { isSaved } from '../../../ui/plan/is-saved';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useTheme } from '../../../ui/theme/use-theme';
import { useShownDay } from '../shown-day';

/** What the meal plan has for the day; or the way to a plan. */
export function PlanOfDay() {
  const { day, isFuture } = useShownDay();
  const plan = useAppState((state) => state.nutritionPlan);
  const planDay = plan?.days.find((each) => each.day === day);
  if (plan && planDay) return <PlanCard plan={plan} planDay={planDay} />;
  return isFuture ? null : <Invitation isNext={plan !== undefined} />;
}

type PlanCardProps = { readonly plan: NutritionPlan; readonly planDay: NutritionPlanDay };

function PlanCard({ plan, planDay }: PlanCardProps) {
  const { text } = useDisplay();
  const { line } = useTheme();
  const { now, day, isToday, meals } = useShownDay();
  const ticked = checkedPlanItems({ meals }, plan.id, day);
  const replaced = replacedMealIds({ meals }, planDay);
  const done = doneMealCount(planDay.meals, ticked, replaced);
  const next = nextPlannedMeal(planDay.meals, ticked, isToday ? new Date(now).getHours() : 0, replaced);
  return (
    <Section style={{ gap: 14, borderWidth: 1.5, borderColor: line }}>
      <Row style={{ justifyContent: 'space-between', marginVertical: -8 }}>
        <View>
          <QuietPill
            icon="calendar"
            tone="success"
            title={isToday ? text('خطتك النهارده', "Today's plan") : text('الخطة', 'Plan')}
          />
        </View>
        <TextLink title={text('الخطة كلها', 'Full plan')} onPress={() => openPath('/nutrition-plan')} />
      </Row>
      {next ? (
        <>
          <NextMeal meal={next} currency={plan.currency} />
          <NextActions plan={plan} meal={next} />
          <Ticked done={done} total={planDay.meals.length} />
        </>
      ) : (
        <Label>{text('أكلت كل وجبات اليوم ✓', "You've had all the day's meals ✓")}</Label>
      )}
    </Section>
  );
}

function NextMeal({ meal, currency }: { readonly meal: NutritionPlanMeal; readonly currency: string }) {
  const { largeMode, locale, text } = useDisplay();
  const filled = useFilledText();
  const slots = useSlotNames();
  const { isToday, now } = useShownDay();
  // Tonight the next suhoor is tomorrow's, not the one that wasn't ticked this morning.
  const isNext = isToday && !isOver(meal.slot, new Date(now).getHours());
  const buyer = useBuyer();
  const foods = meal.items.flatMap(({ foodId }) => findFood(buyer, foodId) ?? []);
  const name = meal.names
    ? foodName(meal.names, locale)
    : foods.map((food) => foodName(food, locale)).join(' + ');
  const slot = slots.name(meal.slot);
  const details = [
    filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(meal.kcal, locale) }),
    filled('{protein} جم بروتين', '{protein} g protein', { protein: plainIn(locale, meal.proteinG) }),
    ...(meal.cost === null
      ? []
      : [filled('حوالي {money}', 'about {money}', { money: roughMoney(meal.cost, currency, locale) })]),
    ...(boughtFoods(buyer, meal.items).length > 0 ? [text('من برا', 'Bought ready')] : []),
  ];
  return (
    <Row>
      <FoodBadge icon={foodIcon(foods[0])} size={52} />
      <View style={{ flex: 1 }}>
        <Label subtle size={13}>
          {isNext ? filled('الجاي: {slot}', 'Next: {slot}', { slot }) : slot}
        </Label>
        <Label bold numberOfLines={largeMode ? undefined : 2}>
          {name}
        </Label>
        <Label subtle size={13}>
          {details.join(' · ')}
        </Label>
      </View>
    </Row>
  );
}

function NextActions({ plan, meal }: { readonly plan: NutritionPlan; readonly meal: NutritionPlanMeal }) {
  const { text } = useDisplay();
  const { day, isFuture } = useShownDay();
  const { update } = useAppActions();
  const eat = () => {
    const now = new Date().toISOString();
    const itemIds = meal.items.map(({ id }) => id);
    track('plan_item_checked', { slot: meal.slot, checked: true, items: itemIds.length });
    return isSaved(
      update((state) => setPlanItemsEaten(state, { plan, day, meal, itemIds, eaten: true, now, id: uuid })),
    );
  };
  return (
    <Row style={{ gap: 10 }}>
      {!isFuture && (
        <Button icon="checkmark-done" title={text('أكلتها', 'I ate it')} style={{ flex: 1 }} onPress={eat} />
      )}
      <Button
        secondary
        icon="swap-horizontal"
        title={text('بدّل', 'Swap')}
        style={{ flex: 1 }}
        onPress={() => openPath('/nutrition-plan')}
      />
    </Row>
  );
}

function Ticked({ done, total }: { readonly done: number; readonly total: number }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  return (
    <Label subtle size={13}>
      {filled(
        'وجبات أكلتها: {done} من {total}. اللي من الخطة بتظهر فوق بعلامة «من الخطة».',
        'Meals eaten: {done} of {total}. Those from the plan are shown above, marked “From the plan”.',
        { done: plainIn(locale, done), total: plainIn(locale, total) },
      )}
    </Label>
  );
}

const GREEN = ['#2F6B4A', '#1D4A33'] as const;

/** To the first week of meals, or to the next one. */
function Invitation({ isNext }: { readonly isNext: boolean }) {
  const { text } = useDisplay();
  const { now } = useShownDay();
  const hasBody = useAppState((state) => state.nutritionBody !== undefined);
  // No plan can be made before a professional has set the targets.
  const isAwaitingTargets = useAppState((state) => awaitsTargets(state, now));
  if (isAwaitingTargets) return null;
  return (
    <HeroCard
      colors={GREEN}
      accessibilityLabel={text('اعمل خطة أكل', 'Build a meal plan')}
      onPress={() => (hasBody ? openPath('/nutrition-plan', { build: 1 }) : openPath('/nutrition-setup'))}
    >
      <Row>
        <View style={{ flex: 1, gap: 6 }}>
          <Label bold size={20}>
            {isNext
              ? text('الخطة القديمة خلصت', 'Your last plan has ended')
              : text('خطة أكل على مقاسك', 'A meal plan that fits you')}
          </Label>
          <Label size={14}>
            {isNext
              ? text(
                  'هنجهّز وجبات أسبوع كامل من أكل متاح في بلدك.',
                  "We'll plan a full week of meals from food you can get.",
                )
              : hasBody
                ? text(
                    'وجبات أسبوع كامل من أكل متاح في بلدك، متظبطة على هدفك وتمرينك. والميزانية تقدر تغيّرها من الخطة.',
                    'A full week of meals that fit your target and training, with food you can get in your country. You can change the budget in the plan.',
                  )
                : text(
                    'وجبات من أكل متاح في بلدك، على قد ميزانيتك ومتظبطة على تمرينك. أسئلة الخطة بتاخد ٣ دقايق.',
                    'Meals that fit your training and your budget, made from food you can get. Setup takes 3 minutes.',
                  )}
          </Label>
        </View>
        <FoodBadge icon="salad" size={64} />
      </Row>
    </HeroCard>
  );
}
