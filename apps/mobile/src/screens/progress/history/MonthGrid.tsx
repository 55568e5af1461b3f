import { number, spokenLabel } from '@velmo/localisation';
import { countedText, WEEKDAY_TEXT } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import type { CalendarCell, CalendarMonth } from '../../../domain/training/week/calendar-month';
import { WEEKDAY_LETTERS } from '../../../domain/training/week/week-day-kinds';
import { Pressable } from '../../../ui/controls/Pressable';
import { formatFullDay } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useTheme } from '../../../ui/theme/use-theme';

export type MonthGridProps = {
  readonly calendar: CalendarMonth;
  readonly selectedDay: string | undefined;
  readonly onSelect: (day: string) => void;
};

const MOST_DOTS = 3;

export function MonthGrid({ calendar: { weekdays, weeks }, selectedDay, onSelect }: MonthGridProps) {
  const { name } = useDisplay();
  return (
    <View style={{ gap: 2 }}>
      <Row style={{ gap: 0 }}>
        {weekdays.map((weekday) => (
          <View key={weekday} style={{ flex: 1 }}>
            <Label subtle center size={12} aria-label={name(WEEKDAY_TEXT[weekday] ?? NO_NAME)}>
              {name(WEEKDAY_LETTERS[weekday] ?? NO_NAME)}
            </Label>
          </View>
        ))}
      </Row>
      {weeks.map((week) => (
        <Row key={week[0]?.day} style={{ gap: 0 }}>
          {week.map((cell) => (
            <Day key={cell.day} cell={cell} isSelected={cell.day === selectedDay} onSelect={onSelect} />
          ))}
        </Row>
      ))}
    </View>
  );
}

const NO_NAME = { ar: '', en: '' };

type DayProps = {
  readonly cell: CalendarCell;
  readonly isSelected: boolean;
  readonly onSelect: MonthGridProps['onSelect'];
};

function Day({ cell, isSelected, onSelect }: DayProps) {
  const { locale, text } = useDisplay();
  const { ink, line, muted, onPrimary, primary, soft } = useTheme();
  const { day, date, inMonth, isToday, isFuture, sessionIds } = cell;
  const count = inMonth ? sessionIds.length : 0;
  const workouts = countedText(count, 'workouts');
  const spoken = formatFullDay(day, locale);
  const plainInk = inMonth ? (isFuture ? muted : ink) : line;
  return (
    <Pressable
      role={count > 0 ? 'button' : undefined}
      aria-label={spokenLabel(spoken, count > 0 && text(workouts.ar, workouts.en))}
      aria-pressed={count > 0 ? isSelected : undefined}
      disabled={count === 0}
      onPress={() => onSelect(day)}
      style={({ pressed }) => ({ flex: 1, alignItems: 'center', height: 48, opacity: pressed ? 0.7 : 1 })}
    >
      <View
        style={{
          alignItems: 'center',
          justifyContent: 'center',
          width: 36,
          height: 36,
          borderRadius: 18,
          borderWidth: isToday ? 2 : 0,
          borderColor: primary,
          ...(count > 0 && { backgroundColor: isSelected ? primary : soft }),
        }}
      >
        <Label bold={count > 0} size={14} color={count > 0 ? (isSelected ? onPrimary : primary) : plainInk}>
          {number(date, locale)}
        </Label>
      </View>
      <Row style={{ gap: 3, height: 8 }}>
        {sessionIds.slice(0, Math.min(count, MOST_DOTS)).map((id) => (
          <View key={id} style={{ width: 4, height: 4, borderRadius: 2, backgroundColor: primary }} />
        ))}
      </Row>
    </Pressable>
  );
}
