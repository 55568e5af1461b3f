/*
 * Offers the first and last day of the schedule, each typed or moved by buttons. The days are
 * strings in the shared form, and each button's target day is worked out on render from the
 * current values. The end builds on the start, and the start on today, so the buttons have a day
 * to work from before anything valid is typed.
 */
import { localDay } from '@velmo/localisation';
import { useDisplay } from '../../../display/display-context';
import { addDays, validDate } from '../../../domain/person/health/schedule-times';
import { useAppState } from '../../../store/app-context';
import { useNow } from '../../../ui/use-now';
import { DateInput } from './DateInput';
import type { ScheduleFormProps } from './schedule-form';

/** From which day until which the schedule holds. */
export function ScheduleDays({ form: { startDate, endDate }, change }: ScheduleFormProps) {
  const { text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  // Today is taken in the user's timezone, as the date can differ from the device's around
  // midnight.
  const today = localDay(useNow(), timezone);
  // Always a valid day, so the 30-day button works without a start. It adds 29 because the first
  // day counts: from 2027-02-08 it gives 2027-03-09.
  const start = validDate(startDate) ? startDate : today;
  const [dayBefore, dayAfter] = [text('⁦−١⁩ يوم', '−1 day'), text('⁦+١⁩ يوم', '+1 day')];
  return (
    <>
      <DateInput
        label={text('من', 'From')}
        value={startDate}
        onChange={(day) => change({ startDate: day })}
        chips={[
          { title: text('النهارده', 'Today'), day: today },
          { title: dayBefore, day: addDays(startDate, -1, today) },
          { title: dayAfter, day: addDays(startDate, 1, today) },
        ]}
      />
      <DateInput
        label={text('لحد', 'Until')}
        value={endDate}
        onChange={(day) => change({ endDate: day })}
        chips={[
          { title: text('٣٠ يوم من البداية', '30 days from start'), day: addDays(start, 29, today) },
          { title: dayBefore, day: addDays(endDate, -1, start) },
          { title: dayAfter, day: addDays(endDate, 1, start) },
        ]}
      />
    </>
  );
}
