/*
 * Builds the shopping side of a plan: groceries for the week, dishes bought ready, and what to
 * cook in one go. `ShopTab` splits the plan once with `shoppingOf`; the `bought` part goes to
 * `BoughtList`, and the `cooked` part to both `GroceryList` and `PrepList`, so these two work from
 * the same meals. `PrepList` turns them into sessions and gives each to a `CookDay`. Foods are
 * looked up with the person's own `customFoods`, which each list reads from the store itself.
 */
import { countMessage, number } from '@velmo/localisation';
import {
  type BoughtDish,
  FRIDGE_DAYS,
  type MealPrepSession,
  mealPrepPlan,
  type NutritionPlan,
} from '@velmo/nutrition';
import { useEffect, useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { shoppingOf } from '../../../domain/nutrition/planning/bought-foods';
import { planGroceries } from '../../../domain/nutrition/planning/plan-groceries';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { shoppingWeight } from '../../../ui/food/portion-text';
import { useBuyer } from '../../../ui/food/use-buyer';
import { Row } from '../../../ui/layout/Row';
import { linkTo } from '../../../ui/open-path';
import { track } from '../../../ui/telemetry';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { useWeekdayNames } from './use-weekday-names';

export type ShopTabProps = {
  readonly plan: NutritionPlan;
  /** Tells where what to cook stands, below the long list. */
  readonly onCooking: (y: number) => void;
};

/** What to buy for the week, and what to cook at once. */
export function ShopTab({ plan, onCooking }: ShopTabProps) {
  const { text } = useDisplay();
  const buyer = useBuyer();
  // Both lists below must get `cooked`, not `plan`: the whole plan would bring back the dishes
  // that have been split off as bought ready.
  const { bought, cooked } = useMemo(() => shoppingOf(buyer, plan), [buyer, plan]);
  // The fragment adds no view of its own, so the `y` given to `onCooking` is measured from the
  // parent that holds this tab. A wrapping `View` here would change what that number means. Layout
  // events come again when the lists above change height, so the parent may hear several values.
  return (
    <>
      <View style={{ gap: 12 }}>
        <SectionTitle size={19} title={text('مشتريات الأسبوع', "This week's shopping")} />
        <GroceryList plan={cooked} />
      </View>
      {bought.length > 0 && (
        <View style={{ gap: 12 }}>
          <SectionTitle size={19} title={text('أكل من برا', 'Bought ready')} />
          <BoughtList bought={bought} />
        </View>
      )}
      <View style={{ gap: 12 }} onLayout={({ nativeEvent }) => onCooking(nativeEvent.layout.y)}>
        <SectionTitle size={19} title={text('اطبخ مرة للأسبوع كله', 'Cook once for the week')} />
        <PrepList plan={cooked} />
      </View>
      <Button
        secondary
        icon="book-outline"
        title={text('وصفاتي ومشترياتها', 'My recipes and shopping list')}
        onPress={linkTo('/recipes')}
      />
    </>
  );
}

/**
 * Only the days are asked for, so the split-off part of a plan fits without the plan's other
 * fields.
 */
type ListProps = { readonly plan: Pick<NutritionPlan, 'days'> };

function GroceryList({ plan }: ListProps) {
  const { locale, text } = useDisplay();
  const customFoods = useAppState((state) => state.customFoods);
  // A missing diet counts as omnivore. The result only picks the hint below: any other diet gets
  // the one without meat and chicken, and the rows stay the same.
  const eatsMeat = useAppState(({ nutritionPrefs }) => (nutritionPrefs?.diet ?? 'omnivore') === 'omnivore');
  // `locale` is among the inputs because the names are made inside `planGroceries`; without it the
  // rows would keep the old language after a switch.
  const rows = useMemo(
    () =>
      planGroceries(
        plan,
        (id) => findFood({ customFoods }, id),
        (names) => foodName(names, locale),
      ),
    [plan, customFoods, locale],
  );
  // Rows are keyed by their shown name, so each name may come up only once. A count wins over a
  // weight: 6 pieces show as a bare 6, while a row with no pieces, or 0, shows its grams through
  // `shoppingWeight`.
  return (
    <>
      <Label subtle size={14}>
        {eatsMeat
          ? text(
              'الكميات تقريبية. الرز والمكرونة والبقول بوزنهم وهم ناشفين، واللحمة والفراخ بعد الطبخ، فاشتري منهم أكتر شوية.',
              'The amounts are approximate. Rice, pasta, beans and lentils are weighed dry. Meat and chicken are weighed cooked, so buy a little more of them.',
            )
          : text(
              'الكميات تقريبية. الرز والمكرونة والبقول بوزنهم وهم ناشفين.',
              'The amounts are approximate. Rice, pasta, beans and lentils are weighed dry.',
            )}
      </Label>
      <Section style={{ gap: 10 }}>
        {rows.map(({ name, grams, pieces }) => (
          <Row key={name} style={{ alignItems: 'flex-start' }}>
            <Label style={{ flex: 1 }}>{name}</Label>
            <Label subtle>{pieces ? number(pieces, locale) : shoppingWeight(grams, locale)}</Label>
          </Row>
        ))}
      </Section>
    </>
  );
}

/**
 * Expects one entry for each dish, since the food's id is the key; `meals` says how many meals it
 * is for.
 */
function BoughtList({ bought }: { readonly bought: readonly BoughtDish[] }) {
  const { locale } = useDisplay();
  return (
    <Section style={{ gap: 10 }}>
      {bought.map(({ food, meals }) => (
        <Row key={food.id} style={{ alignItems: 'flex-start' }}>
          <Label style={{ flex: 1 }}>{foodName(food, locale)}</Label>
          <Label subtle>{countMessage('meals', meals, locale)}</Label>
        </Row>
      ))}
    </Section>
  );
}

function PrepList({ plan }: ListProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const customFoods = useAppState((state) => state.customFoods);
  // The sessions follow the plan and the custom foods alone. They carry food ids, not names, so
  // unlike the groceries they needn't be worked out again for another language.
  const sessions = useMemo(
    () => mealPrepPlan(plan, (id) => findFood({ customFoods }, id)),
    [plan, customFoods],
  );
  // The empty list makes this run once when the list mounts, not again for a new plan. It is sent
  // even if there turns out to be nothing to cook.
  useEffect(() => {
    track('ui_action', { control: 'meal_prep_opened', route: '/nutrition-plan' });
  }, []);
  // With no sessions the fridge hint goes as well, and one sentence explains why the list is
  // empty. The number of days in the hint comes from `FRIDGE_DAYS`, so the text follows that
  // constant.
  return (
    <>
      {sessions.length > 0 && (
        <Label subtle size={14}>
          {filled(
            'اطبخ الكميات دي في أيامها، واحفظها في التلاجة {days} بالكتير. الأوزان بعد الطبخ.',
            'Cook these amounts on these days and keep the food in the fridge for up to {days}. The weights are for cooked food.',
            { days: countMessage('days', FRIDGE_DAYS, locale) },
          )}
        </Label>
      )}
      {sessions.length === 0 ? (
        <Label>
          {text(
            'مفيش أكلة في الخطة دي بتتكرر كفاية عشان تطبخها مرة واحدة للأسبوع.',
            'No food in this plan comes up often enough to cook once for the whole week.',
          )}
        </Label>
      ) : (
        sessions.map((session) => <CookDay key={session.day} session={session} />)
      )}
    </>
  );
}

/**
 * Shows one cooking day with its foods. The day is the session's key in `PrepList`, and the food
 * id is the key in here, so neither may repeat within its list.
 */
function CookDay({ session: { day, items, totalMinutes } }: { readonly session: MealPrepSession }) {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const weekdays = useWeekdayNames();
  // Read once for all items, since a hook can't be called inside the `map` below.
  const customFoods = useAppState((state) => state.customFoods);
  // The time is left out both when it is `null` and when it is 0, so no day claims to take no
  // minutes.
  return (
    <Section>
      <Row>
        <Label bold size={17} style={{ flex: 1 }}>
          {weekdays.full(day)}
        </Label>
        {totalMinutes !== null && totalMinutes > 0 && (
          <Label subtle size={14}>
            {filled('حوالي {minutes} د تحضير', 'about {minutes} min to prepare', { minutes: totalMinutes })}
          </Label>
        )}
      </Row>
      {items.map(({ foodId, grams, eggs, servings }) => {
        const food = findFood({ customFoods }, foodId);
        // Eggs are counted, everything else is weighed: 6 eggs give a count, while a missing count
        // or 0 falls back to the grams.
        const amount = eggs ? countMessage('eggs', eggs, locale) : shoppingWeight(grams, locale);
        // Servings are put into words as meals, so an item with 4 servings reads as an amount
        // followed by four meals.
        const facts = [amount, countMessage('meals', servings, locale)];
        // A food that can't be found keeps its row and shows its raw id, so nothing to cook drops
        // out unnoticed.
        return (
          <Row key={foodId}>
            <FoodBadge food={food} size={40} />
            <View style={{ flex: 1 }}>
              <Label weight="medium">{food ? foodName(food, locale) : foodId}</Label>
              <Label subtle size={14}>
                {facts.join(' · ')}
              </Label>
            </View>
          </Row>
        );
      })}
    </Section>
  );
}
