import { type AvailabilitySlot, groupBy, weekdaysInOrder } from '@velmo/contracts';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { formatClock, formatDayOnly } from '../../../ui/dates';
import { useWeekdayName } from '../use-weekday-name';

const DAYS_A_WEEK = 7;

/** Slots in words, one line for all weekdays of the same hours: "Sun, Tue • 6:00 PM–8:00 PM". */
export function useSlotLines(): (slots: readonly AvailabilitySlot[]) => string[] {
  const { locale, text } = useDisplay();
  const weekdayName = useWeekdayName();
  const profile = useAppState((state) => state.profile);

  const daysOf = (slots: readonly AvailabilitySlot[]): string => {
    const date = slots[0]?.date;
    if (date) return formatDayOnly(date, locale);
    const days = weekdaysInOrder(profile, [...new Set(slots.map(({ day }) => day))]);
    return days.length === DAYS_A_WEEK
      ? text('كل يوم', 'Every day')
      : days.map(weekdayName).join(text('، ', ', '));
  };
  return (slots) =>
    [...groupBy(slots, hoursKey).values()].flatMap((same) => {
      const [slot] = same;
      if (!slot) return [];
      const hours = `${formatClock(slot.start, locale)}–${formatClock(slot.end, locale)}`;
      return `${daysOf(same)} • ${slot.unavailable ? text('مش متاح', 'Not free') : hours}`;
    });
}

const hoursKey = ({ start, end, date, unavailable }: AvailabilitySlot): string =>
  [date, unavailable, start, end].join(' ');
