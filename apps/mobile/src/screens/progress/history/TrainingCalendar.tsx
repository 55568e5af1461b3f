import { type MuscleId, weekdaysInOrder } from '@velmo/contracts';
import { countedText } from '@velmo/training-engine';
import { memo, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { buildCalendarMonth, shiftMonth } from '../../../domain/training/week/calendar-month';
import { trainedMuscles, trains } from '../../../domain/training/week/trained-muscles';
import { useAppState } from '../../../store/app-context';
import { IconButton } from '../../../ui/controls/IconButton';
import { Section } from '../../../ui/controls/Section';
import { formatMonth } from '../../../ui/dates';
import { mirroredIcon } from '../../../ui/icon/mirrored-icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useLocalDay } from '../../../ui/use-local-day';
import type { CalendarWorkout } from './calendar-workout';
import { DayWorkouts } from './DayWorkouts';
import { MonthGrid } from './MonthGrid';
import { MuscleChips } from './MuscleChips';

export type TrainingCalendarProps = {
  readonly history: readonly CalendarWorkout[];
  /** Its month is shown first; today's without one. */
  readonly firstDay?: string | undefined;
};

/** The days on which the user trained, a month at a time. */
export const TrainingCalendar = memo(function TrainingCalendar({ history, firstDay }: TrainingCalendarProps) {
  const { locale, rtl, text } = useDisplay();
  const { timezone, weekStartsOn = 1 } = useAppState((state) => ({
    timezone: state.timezone,
    weekStartsOn: weekdaysInOrder(state.profile)[0],
  }));
  const today = useLocalDay();
  const [month, setMonth] = useState((firstDay ?? today).slice(0, 7));
  const [selectedDay, setSelectedDay] = useState<string>();
  const [muscleId, setMuscleId] = useState<MuscleId>();

  const muscles = useMemo(() => trainedMuscles(history), [history]);
  const filtered = useMemo(
    () => (muscleId ? history.filter((workout) => trains(workout, muscleId)) : history),
    [history, muscleId],
  );
  const sessions = useMemo(() => filtered.map(({ session }) => session), [filtered]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another day marks another cell
  const calendar = useMemo(
    () =>
      buildCalendarMonth({
        month,
        sessions,
        timezone,
        now: new Date().toISOString(),
        weekStartsOn,
      }),
    [month, sessions, timezone, weekStartsOn, today],
  );
  const selected = calendar.weeks.flat().find(({ day, inMonth }) => inMonth && day === selectedDay);

  const turn = (months: number) => {
    setMonth(shiftMonth(month, months));
    setSelectedDay(undefined);
  };
  const arrow = (name: 'chevron-back' | 'chevron-forward') => (rtl ? mirroredIcon(name) : name);
  const days = countedText(calendar.activeDays, 'trainingDays');
  return (
    <Section>
      <Row style={{ justifyContent: 'space-between' }}>
        <IconButton
          everyTap
          name={arrow('chevron-back')}
          label={text('الشهر اللي قبله', 'Previous month')}
          onPress={() => turn(-1)}
        />
        <View style={{ flex: 1 }}>
          <Label bold center size={18} role="heading">
            {formatMonth(month, locale)}
          </Label>
          <Label subtle center size={13}>
            {calendar.activeDays > 0
              ? text(days.ar, days.en)
              : text('مفيش تمارين الشهر ده', 'No workouts this month')}
          </Label>
        </View>
        <IconButton
          everyTap
          name={arrow('chevron-forward')}
          label={text('الشهر اللي بعده', 'Next month')}
          disabled={month >= today.slice(0, 7)}
          onPress={() => turn(1)}
        />
      </Row>
      <MonthGrid
        calendar={calendar}
        selectedDay={selected?.day}
        onSelect={(day) => setSelectedDay(day === selectedDay ? undefined : day)}
      />
      {selected && (
        <DayWorkouts
          day={selected.day}
          workouts={selected.sessionIds.flatMap(
            (id) => filtered.find(({ session }) => session.id === id) ?? [],
          )}
        />
      )}
      <MuscleChips
        muscles={muscles}
        chosen={muscleId}
        onChoose={(id) => {
          setMuscleId(id);
          setSelectedDay(undefined);
        }}
      />
    </Section>
  );
});
