/*
 * Draws one meal of a nutrition plan as a card: a head with the slot, energy and cost, a row for
 * each food, and below them a button for the whole meal or a line saying that something else was
 * eaten. The card holds no ticks of its own. They come in through `checked`, and a tap goes out
 * through `onToggle`, so the look changes once the parent passes a new set. `PlanMealCard` works
 * out what concerns the whole meal and spreads its props into `Head` and `Item`, which look up
 * their own texts and foods.
 */
import { number } from '@velmo/localisation';
import type { NutritionPlanItem, NutritionPlanMeal } from '@velmo/nutrition';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { findFood } from '../../../domain/nutrition/foods/app-foods';
import { boughtFoods } from '../../../domain/nutrition/planning/bought-foods';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { IconButton } from '../../../ui/controls/IconButton';
import { Pressable } from '../../../ui/controls/Pressable';
import { QuietPill } from '../../../ui/controls/QuietPill';
import { Section } from '../../../ui/controls/Section';
import { FoodBadge } from '../../../ui/food/FoodBadge';
import { foodName } from '../../../ui/food/food-name';
import { IconCircle } from '../../../ui/food/IconCircle';
import { MacroLine } from '../../../ui/food/MacroLine';
import { MEAL_SLOTS, SLOT_LABELS } from '../../../ui/food/meal-slots';
import { roughMoney } from '../../../ui/food/money';
import { portionText } from '../../../ui/food/portion-text';
import { useBuyer } from '../../../ui/food/use-buyer';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { Check } from './Check';

export type PlanMealCardProps = {
  readonly meal: NutritionPlanMeal;
  /** The ticked items of the day. */
  readonly checked: ReadonlySet<string>;
  readonly currency: string;
  /**
   * Gets the wanted state, not a request to flip: a row sends its one id, the meal button sends
   * every id of the meal. Ids that already have that state may be among them, so the handler has
   * to accept those too.
   */
  readonly onToggle: (itemIds: readonly string[], eaten: boolean) => void;
  /**
   * Left out, the rows have no swap button.
   */
  readonly onSwap?: ((item: NutritionPlanItem) => void) | undefined;
  /**
   * Left out, the food's part of the row can't be pressed and has no button role.
   */
  readonly onOpen?: ((item: NutritionPlanItem) => void) | undefined;
  /** Without the macros of each food. */
  readonly compact?: boolean | undefined;
  /** It is the one to eat now: its button alone is loud. */
  readonly isNext?: boolean | undefined;
  /** Something else was eaten in its place. */
  readonly isReplaced?: boolean | undefined;
};

/** A planned meal, whose foods are ticked when they are eaten. */
export function PlanMealCard({
  compact = false,
  isNext = false,
  isReplaced = false,
  ...props
}: PlanMealCardProps) {
  const { text } = useDisplay();
  // `compact`, `isNext` and `isReplaced` were taken out of `props` above, so the spread into the
  // rows lacks them. That is why `compact` is passed to `Item` by name, with its default already
  // applied.
  const { meal, checked, onToggle } = props;
  const itemIds = meal.items.map(({ id }) => id);
  // `every` is true for an empty list, so without the length check a meal with no items would
  // count as eaten. With three items of which two are ticked this is false, and the meal button
  // then sends all three ids with `true`.
  const isEaten = itemIds.length > 0 && itemIds.every((id) => checked.has(id));
  const buyer = useBuyer();
  // Asked once for the whole meal; each row then looks for its own `foodId` in the result. Ticks
  // aren't among the inputs, so ticking a food alone gives no reason to ask again.
  const bought = useMemo(() => boughtFoods(buyer, meal.items), [buyer, meal]);
  // The line about a replaced meal gives way once all items are ticked, so that the meal can still
  // be taken out of the log. A meal with a single item gets no button, as the tick of its row does
  // the same. The button is loud only while the meal is next and not fully eaten: with one food of
  // three ticked it still is.
  return (
    <Section style={{ gap: 14, padding: 16 }}>
      <Head {...props} />
      {meal.items.map((item) => (
        <Item
          key={item.id}
          {...props}
          item={item}
          compact={compact}
          isBought={bought.some(({ id }) => id === item.foodId)}
        />
      ))}
      {isReplaced && !isEaten ? (
        <Label subtle size={14}>
          {text('سجّلت أكل تاني مكان الوجبة دي.', 'You logged something else in place of this meal.')}
        </Label>
      ) : (
        itemIds.length > 1 && (
          <Button
            compact={isEaten}
            secondary={isEaten || !isNext}
            icon={isEaten ? undefined : 'checkmark-done'}
            title={
              isEaten
                ? text('شيلها من السجل', 'Remove from the log')
                : text('أكلت الوجبة كلها', 'I ate this meal')
            }
            testID={`plan.meal.${meal.id}`}
            onPress={() => onToggle(itemIds, !isEaten)}
          />
        )
      )}
    </Section>
  );
}

function Head({ meal, currency }: PlanMealCardProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const { icon, ar, en } = SLOT_LABELS[meal.slot];
  // A slot that isn't in `MEAL_SLOTS` leaves the colour undefined. The cost is compared with
  // `null`, not tested for truth, so a meal that costs 0 still shows its price.
  return (
    <Row>
      <IconCircle icon={icon} color={MEAL_SLOTS.find(({ id }) => id === meal.slot)?.color} />
      <View style={{ flex: 1 }}>
        <Label bold size={17}>
          {text(ar, en)}
        </Label>
        {meal.names && (
          <Label subtle size={14}>
            {foodName(meal.names, locale)}
          </Label>
        )}
      </View>
      <View style={{ alignItems: 'flex-end' }}>
        <Label weight="semibold">
          {filled('{kcal} سعرة', '{kcal} kcal', { kcal: number(meal.kcal, locale) })}
        </Label>
        {meal.cost !== null && (
          <Label subtle size={13}>
            {roughMoney(meal.cost, currency, locale)}
          </Label>
        )}
      </View>
    </Row>
  );
}

type ItemProps = PlanMealCardProps & { readonly item: NutritionPlanItem; readonly isBought: boolean };

/**
 * Ticks go by `item.id`, while the name, badge and portion go by `item.foodId`; the two ids can't
 * stand in for each other.
 */
function Item({ item, isBought, checked, compact, onToggle, onSwap, onOpen }: ItemProps) {
  const { largeMode, locale, text } = useDisplay();
  const filled = useFilledText();
  const food = useAppState((state) => findFood(state, item.foodId));
  // A food that can't be found is called by its raw id, so its row still has a name to tick or
  // swap.
  const name = food ? foodName(food, locale) : item.foodId;
  const isEaten = checked.has(item.id);
  // Eaten is tested before pressed, so a ticked row stays at 0.55 even under the finger, while
  // another goes to 0.7. Swapping is disabled once the item is ticked: the tick has to come off
  // first. Large mode lifts the two-line limit on the name. Macros are rounded for show only, so
  // 12.6 g of protein reads 13.
  return (
    <Row style={{ gap: 8 }}>
      <Check
        on={isEaten}
        label={
          isEaten
            ? filled('شيل علامة الصح من على {food}', 'Untick {food}', { food: name })
            : filled('أكلت {food}', 'I ate {food}', { food: name })
        }
        onPress={() => onToggle([item.id], !isEaten)}
      />
      <Pressable
        role={onOpen && 'button'}
        disabled={!onOpen}
        onPress={() => onOpen?.(item)}
        style={({ pressed }) => ({ flex: 1, opacity: isEaten ? 0.55 : pressed ? 0.7 : 1 })}
      >
        <Row style={{ gap: 10 }}>
          <FoodBadge showGrade food={food} size={42} />
          <View style={{ flex: 1, gap: 2 }}>
            <Label
              weight="medium"
              numberOfLines={largeMode ? undefined : 2}
              style={isEaten && { textDecorationLine: 'line-through' }}
            >
              {name}
            </Label>
            <Label subtle size={13}>
              {portionText(item, food, locale)}
            </Label>
            {!compact && (
              <MacroLine
                small
                locale={locale}
                kcal={item.kcal}
                p={Math.round(item.proteinG)}
                c={Math.round(item.carbG)}
                f={Math.round(item.fatG)}
              />
            )}
            {(isBought || item.swappedFrom) && (
              <Row style={{ gap: 6 }}>
                {isBought && <QuietPill small title={text('من برا', 'Bought ready')} />}
                {item.swappedFrom && <QuietPill small title={text('بديل', 'Swapped')} />}
              </Row>
            )}
          </View>
        </Row>
      </Pressable>
      {onSwap && (
        // The room around its icon is also the macros' room, which else need a second line.
        <View style={{ marginHorizontal: -10 }}>
          <IconButton
            name="swap-horizontal"
            label={filled('بدّل {food}', 'Swap {food}', { food: name })}
            disabled={isEaten}
            onPress={() => onSwap(item)}
          />
        </View>
      )}
    </Row>
  );
}
