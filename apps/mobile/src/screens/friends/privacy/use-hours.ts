import type { AvailabilitySlot } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { formatClock, formatDayOnly } from '../../../ui/dates';
import { useWeekdayName } from '../use-weekday-name';

/** "6:00 PM–8:00 PM". */
export function useHours(): (slot: Pick<AvailabilitySlot, 'start' | 'end'>) => string {
  const { locale } = useDisplay();
  return ({ start, end }) => `${formatClock(start, locale)}–${formatClock(end, locale)}`;
}

/** A slot in a line: its day, and its hours or that there are none. */
export function useSlotLine(): (slot: AvailabilitySlot) => string {
  const { locale, text } = useDisplay();
  const weekdayName = useWeekdayName();
  const hours = useHours();
  return (slot) => {
    const day = slot.date ? formatDayOnly(slot.date, locale) : weekdayName(slot.day);
    return `${day} • ${slot.unavailable ? text('مش متاح', 'Unavailable') : hours(slot)}`;
  };
}
