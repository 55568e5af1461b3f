import { type MealSuggestion, sortSavedMeals } from '@velmo/nutrition';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { TOUR_ANCHORS } from '../../../domain/guide/tour-stops';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { foodName } from '../../../ui/food/food-name';
import { useSlotNames } from '../../../ui/food/use-slot-names';
import { Row } from '../../../ui/layout/Row';
import { plainIn } from '../../../ui/text/plain-number';
import { useFilledText } from '../../../ui/text/use-filled-text';
import { TourAnchor } from '../../../ui/tour/TourAnchor';
import { useFoodActions } from '../food-actions';
import { type ShownDay, useShownDay } from '../shown-day';
import { useOpenLog } from '../use-open-log';

/** What the day before offers for now, else for any slot. */
export const featuredOf = ({ suggestions, clockSlot }: ShownDay): MealSuggestion | undefined =>
  suggestions.find(({ slot }) => slot === clockSlot) ?? suggestions[0];

/** The way to log food, with the usual meal one tap away. */
export function LogArea() {
  const { text } = useDisplay();
  const filled = useFilledText();
  const { day, isToday, nameOf } = useShownDay();
  const openLog = useOpenLog();
  return (
    <View style={{ gap: 10 }}>
      <TourAnchor cardElsewhere testID={TOUR_ANCHORS.foodLog} label={text('سجّل أكل', 'Log food')}>
        <Button
          icon="add-circle"
          testID="food.log"
          title={
            isToday
              ? text('سجّل أكل', 'Log food')
              : filled('سجّل أكل • {day}', 'Log food · {day}', { day: nameOf(day) })
          }
          onPress={openLog}
        />
      </TourAnchor>
      <UsualMeals />
    </View>
  );
}

function UsualMeals() {
  const { locale } = useDisplay();
  const filled = useFilledText();
  const slots = useSlotNames();
  const shown = useShownDay();
  const { logDayBefore, logSavedMeal } = useFoodActions();
  const savedMeals = useAppState((state) => state.savedMeals);
  const [saved] = useMemo(() => sortSavedMeals(savedMeals), [savedMeals]);
  const featured = featuredOf(shown);
  if (!featured && !saved) return null;

  return (
    <Row style={{ flexWrap: 'wrap', justifyContent: 'center', gap: 10 }}>
      {featured && (
        <Chip
          icon="repeat"
          testID="food.same-as-yesterday"
          title={filled(
            shown.isToday ? 'زي {slot} امبارح • {kcal} سعرة' : 'زي {slot} اليوم اللي قبله • {kcal} سعرة',
            shown.isToday
              ? 'Same {slot} as yesterday · {kcal} kcal'
              : 'Same {slot} as the day before · {kcal} kcal',
            { slot: slots.small(featured.slot), kcal: plainIn(locale, featured.kcal) },
          )}
          onPress={() => logDayBefore(featured.slot)}
        />
      )}
      {saved && (
        <Chip
          icon="bookmark-outline"
          testID="food.top-saved-meal"
          title={foodName(saved, locale)}
          onPress={() => logSavedMeal(saved.id)}
        />
      )}
    </Row>
  );
}
