import { localDay } from '@velmo/localisation';
import { useDisplay } from '../../display/display-context';
import { useAppState } from '../../store/app-context';
import { dayLabel } from '../../ui/food/meal-dates';
import { Label } from '../../ui/text/Label';
import { useHour } from '../../ui/use-hour';

type DayMarkProps = {
  readonly atUtc: string;
  /** Of what was said before. */
  readonly before: string | undefined;
};

/** Stands between the messages of two days: what was left to eat "today" was left then. */
export function DayMark({ atUtc, before }: DayMarkProps) {
  const { locale } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const now = useHour();
  const day = localDay(atUtc, timezone);
  if (day === localDay(before ?? now, timezone)) return null;
  return (
    <Label subtle center size={13}>
      {dayLabel(day, localDay(now, timezone), locale)}
    </Label>
  );
}
