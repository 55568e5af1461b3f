import type { MealSlot } from '@velmo/contracts';
import { useLocalSearchParams } from 'expo-router';
import { useMemo, useState } from 'react';
import { useDisplay } from '../../display/display-context';
import { slotNow } from '../../domain/nutrition/meals/slot-now';
import { useAppActions } from '../../store/app-context';
import { dayName } from '../../ui/food/meal-dates';
import { isMealSlot } from '../../ui/food/meal-slots';
import { useLocalDay } from '../../ui/use-local-day';
import { isWithinReach } from './shown-day';

/** What leads back to a described meal. */
export const DESCRIBED = { back: 'quick-log' } as const;

/** Where what is chosen here will be logged: as the route says, else into the meal of this hour, today. */
export function useLogTarget() {
  const params = useLocalSearchParams<{ slot?: string; day?: string; back?: string }>();
  const { slot: asked, back } = params;
  const { locale } = useDisplay();
  const { current } = useAppActions();
  const today = useLocalDay();
  // Food on any other day would never be seen again.
  const day = params.day !== undefined && isWithinReach(params.day, today) ? params.day : undefined;
  const [slot, setSlot] = useState<MealSlot>(() =>
    isMealSlot(asked) ? asked : slotNow(current(), new Date().toISOString()),
  );
  return useMemo(
    () => ({
      slot,
      setSlot,
      /** The meal was chosen on the way here. */
      isSlotTold: isMealSlot(asked),
      /** Absent for today. */
      day,
      dayText: dayName(day ?? today, today, locale),
      /** Goes along to every screen that is opened from here. */
      onward: { slot, ...(day !== undefined && { day }), ...(back !== undefined && { back }) },
      /** Who looks one food up for a described meal has others to log there. */
      isPartOfDescribed: back === DESCRIBED.back,
    }),
    [slot, asked, day, back, today, locale],
  );
}

export type LogTarget = ReturnType<typeof useLogTarget>;
