import { useDisplay } from '../../display/display-context';
import type { NutritionDay } from '../../domain/coach/cards/nutrition-days';
import { NavRow, RowGroup } from '../../ui/menu/NavRow';
import { linkTo } from '../../ui/open-path';
import { useFilledText } from '../../ui/text/use-filled-text';
import type { CardActions } from './ask-coach';
import { CATEGORIES } from './categories';

export type FoodToolsProps = CardActions & {
  readonly days: readonly NutritionDay[];
  /** A card above asks for them already. */
  readonly areDaysAsked: boolean;
};

/** What makes the food's part of the review better. */
export function FoodTools({ days, areDaysAsked, onFoodDays }: FoodToolsProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { color } = CATEGORIES.nutrition;
  const confirmed = days.filter(({ completeDayConfirmed }) => completeDayConfirmed).length;
  return (
    <RowGroup>
      {!areDaysAsked && (
        <NavRow
          icon="calendar"
          color={color}
          title={text('أكّد الأيام اللي سجّلت فيها كل أكلك', 'Confirm the days when you logged all your food')}
          subtitle={filled('أيام أكّدتها: {confirmed} من {days}', '{confirmed} of {days} days confirmed', {
            confirmed,
            days: days.length,
          })}
          onPress={onFoodDays}
        />
      )}
      <NavRow
        icon="restaurant"
        color={color}
        title={text('أفكار وجبات من الموجود عندك', 'Meal ideas from what you have at home')}
        onPress={linkTo('/pantry')}
      />
      <NavRow
        icon="trending-up"
        color={color}
        title={text('شوف اتجاه وزنك وأهداف أكلك', 'Look at your weight trend and food targets')}
        onPress={linkTo('/nutrition-review')}
      />
    </RowGroup>
  );
}
