import type { LocalizedText } from '@velmo/contracts';
import { spokenLabel } from '@velmo/localisation';
import { selectSplit, WEEKDAY_TEXT, type WeekPlanDay } from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { REGULAR_PLAN } from '../../domain/plans/plan-cache';
import { isPlanOutdated } from '../../domain/plans/todays-plan';
import { rotationLabels } from '../../domain/program/slot-rotation';
import { localWeekday, weekPlan } from '../../domain/week/training-week';
import { WEEK_DAY_KINDS, WEEKDAY_LETTERS } from '../../domain/week/week-day-kinds';
import { activeWorkout } from '../../domain/workout/active-workout';
import { useAppState } from '../../store/app-context';
import { Icon } from '../../ui/icon/Icon';
import { Row } from '../../ui/layout/Row';
import { usePlan } from '../../ui/plan/use-plan';
import { Label } from '../../ui/text/Label';
import { radius } from '../../ui/theme/sizes';
import { useTheme } from '../../ui/theme/use-theme';
import { useNow } from '../../ui/use-now';

/** What each weekday is for, and what the coming workouts train. */
export function ProgramWeek() {
  const now = useNow();
  const profile = useAppState((state) => state.profile);
  const { sessions, timezone } = useAppState((state) => ({
    sessions: state.sessions,
    timezone: state.timezone,
  }));
  const running = useAppState(activeWorkout);
  const decision = usePlan(false, REGULAR_PLAN, undefined, running !== undefined);
  // A plan from before the latest change says nothing about the week that follows from it.
  const isOutdated = useAppState((state) => isPlanOutdated(state, now));
  const planned = decision.kind === 'workout' && !isOutdated ? decision.plan : undefined;
  const todaysFocus = (running?.plan ?? planned)?.focus;
  const todayWeekday = localWeekday(now, timezone);
  const week = useMemo(() => weekPlan({ profile }, now), [profile, now]);
  const labels = useMemo(
    () => rotationLabels({ week, slots: selectSplit(profile).slots, sessions, todayWeekday, todaysFocus }),
    [week, profile, sessions, todayWeekday, todaysFocus],
  );
  return (
    <Row style={{ alignItems: 'stretch', gap: 4 }}>
      {week.map((day) => (
        <Day
          key={day.weekday}
          day={day}
          isToday={day.weekday === todayWeekday}
          label={labels.get(day.weekday) ?? WEEK_DAY_KINDS[day.kind]}
        />
      ))}
    </Row>
  );
}

type DayProps = { readonly day: WeekPlanDay; readonly isToday: boolean; readonly label: LocalizedText };

function Day({ day: { weekday, kind }, isToday, label }: DayProps) {
  const { name } = useDisplay();
  const theme = useTheme();
  const { glyph, color } = WEEK_DAY_KINDS[kind];
  const shown = (texts: readonly LocalizedText[]) => name(texts[weekday] ?? { ar: '', en: '' });
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(`${shown(WEEKDAY_TEXT)}: ${name(label)}`)}
      style={{
        flex: 1,
        alignItems: 'center',
        gap: 4,
        paddingVertical: 8,
        borderRadius: radius.sm,
        backgroundColor: kind === 'rest' ? 'transparent' : theme.surface2,
      }}
    >
      <Label size={12} bold={isToday} subtle={!isToday}>
        {shown(WEEKDAY_LETTERS)}
      </Label>
      <Icon name={glyph} size={18} color={color === 'primary' || color === 'muted' ? theme[color] : color} />
      <Label center subtle={kind === 'rest'} size={11} numberOfLines={2}>
        {name(label)}
      </Label>
    </View>
  );
}
