import { mealSlot } from '@velmo/nutrition';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { EMPTY_STATES } from '../../../domain/guide/empty-states';
import { rareSlots } from '../../../domain/nutrition/meals/slot-now';
import { useAppState } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { MEAL_SLOTS } from '../../../ui/food/meal-slots';
import { EmptyState } from '../../../ui/guide/EmptyState';
import { Label } from '../../../ui/text/Label';
import { useFoodActions } from '../food-actions';
import { useShownDay } from '../shown-day';
import { ConfirmDay } from './ConfirmDay';
import { SlotMeals } from './SlotMeals';

/** What was eaten on the day, slot by slot. */
export function DayMeals() {
  const { text } = useDisplay();
  const { day, isToday, isFuture, meals, nameOf } = useShownDay();
  const { open } = useFoodActions();
  const hasMeals = meals.length > 0;
  return (
    <View style={{ gap: 14 }}>
      <SectionTitle
        title={isToday ? text('وجبات النهارده', "Today's meals") : text('الوجبات', 'Meals')}
        action={hasMeals ? text('انسخ اليوم', 'Copy day') : undefined}
        onAction={() => open({ kind: 'copy', source: { meals, title: nameOf(day), day } })}
      />
      {hasMeals && <Slots />}
      {!hasMeals && !isFuture && <NoMeals />}
      {!hasMeals && isFuture && (
        <Label subtle>
          {text(
            'اليوم ده لسه ما جاش. لو عندك خطة، هتلاقيها تحت.',
            "This day hasn't come yet. See the plan below if you have one.",
          )}
        </Label>
      )}
      {hasMeals && <ConfirmDay />}
    </View>
  );
}

function Slots() {
  const { meals, now } = useShownDay();
  const rare = useAppState((state) => rareSlots(state, now));
  return (
    <Section style={{ gap: 24, padding: 16 }}>
      {MEAL_SLOTS.map((slot) => {
        const own = meals.filter((meal) => mealSlot(meal) === slot.id);
        if (own.length === 0 && rare.includes(slot.id)) return null;
        return <SlotMeals key={slot.id} slot={slot} meals={own} />;
      })}
    </Section>
  );
}

/** The ways to log stand above. */
function NoMeals() {
  const { text } = useDisplay();
  const shown = useShownDay();
  return (
    <EmptyState
      isQuiet
      copy={EMPTY_STATES.foodToday}
      icon="restaurant"
      testID="food.empty"
      body={
        shown.isToday
          ? text(
              'أول أكلة تسجّلها هتظهر هنا. دوّر بالاسم أو صوّر الطبق.',
              'Your first logged meal will show up here. Search by name or take a photo of your plate.',
            )
          : text('مفيش أكل متسجّل اليوم ده.', 'Nothing logged on this day.')
      }
    />
  );
}
