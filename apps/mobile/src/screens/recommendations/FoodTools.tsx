import { useState } from 'react';
import { useDisplay } from '../../display/display-context';
import type { NutritionDay } from '../../domain/coach/cards/nutrition-days';
import { NavRow, RowGroup } from '../../ui/menu/NavRow';
import { linkTo } from '../../ui/open-path';
import { useFilledText } from '../../ui/text/use-filled-text';
import { CATEGORIES } from './categories';
import { FoodDaysSheet, type FoodDaysSheetProps } from './FoodDaysSheet';

export type FoodToolsProps = Pick<FoodDaysSheetProps, 'onConfirm'> & {
  readonly days: readonly NutritionDay[];
};

/** What makes the food's part of the review better. */
export function FoodTools({ days, onConfirm }: FoodToolsProps) {
  const { text } = useDisplay();
  const filled = useFilledText();
  const [isOpen, setIsOpen] = useState(false);
  const { color } = CATEGORIES.nutrition;
  const confirmed = days.filter(({ completeDayConfirmed }) => completeDayConfirmed).length;
  return (
    <>
      <RowGroup>
        <NavRow
          icon="calendar"
          color={color}
          title={text('أكّد الأيام اللي سجّلت فيها كل أكلك', 'Confirm the days when you logged all your food')}
          subtitle={filled('أيام أكّدتها: {confirmed} من {days}', '{confirmed} of {days} days confirmed', {
            confirmed,
            days: days.length,
          })}
          onPress={() => setIsOpen(true)}
        />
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
      <FoodDaysSheet visible={isOpen} days={days} onConfirm={onConfirm} onClose={() => setIsOpen(false)} />
    </>
  );
}
