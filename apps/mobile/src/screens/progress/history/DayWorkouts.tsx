import { number } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { useAppState } from '../../../store/app-context';
import { formatFullDay, formatTime } from '../../../ui/dates';
import { MenuRow } from '../../../ui/menu/MenuRow';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import type { CalendarWorkout } from './calendar-workout';

export type DayWorkoutsProps = { readonly day: string; readonly workouts: readonly CalendarWorkout[] };

/** The workouts of one day. */
export function DayWorkouts({ day, workouts }: DayWorkoutsProps) {
  const { locale, name, text } = useDisplay();
  const zoneNow = useAppState((state) => state.timezone);
  return (
    <View>
      <Label size={15} weight="semibold">
        {formatFullDay(day, locale)}
      </Label>
      {workouts.map(({ session: { id, startedAt, timezone = zoneNow, plan }, minutes, sets }) => {
        const done = countedText(sets, 'sets');
        const whole = minutes === null ? undefined : Math.round(minutes);
        const facts = [
          formatTime(startedAt, locale, timezone),
          whole !== undefined && text(`${number(whole, locale)} د`, `${whole} min`),
          text(done.ar, done.en),
        ];
        return (
          <MenuRow
            key={id}
            title={name(plan.title)}
            subtitle={facts.filter(Boolean).join(' · ')}
            onPress={linkTo(`/session-history?id=${id}`)}
          />
        );
      })}
    </View>
  );
}
