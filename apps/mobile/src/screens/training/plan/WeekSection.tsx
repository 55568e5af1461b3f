import type { LocalizedText } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { SPLIT_LABELS } from '../../../domain/training/style/training-labels';
import { weekdayName } from '../../../domain/training/week/adherence';
import { extraDays } from '../../../domain/training/week/extra-days';
import { trainWeek, type WeekCell } from '../../../domain/training/week/train-week';
import { useAppState } from '../../../store/app-context';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { GroupHeading } from '../../../ui/menu/GroupHeading';
import { linkTo } from '../../../ui/open-path';
import { Label } from '../../../ui/text/Label';
import { useUnbroken } from '../../../ui/text/use-unbroken';
import { onSuccess } from '../../../ui/theme/edges';
import { LARGE_TEXT_SCALE } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { useLocalDay } from '../../../ui/use-local-day';
import { doneMark, ExtraDayNote } from '../../../ui/workout/ExtraDayNote';

/** The week: what was trained, and what is planned. */
export function WeekSection() {
  const { locale, name, text } = useDisplay();
  const today = useLocalDay();
  const unbroken = useUnbroken();
  const { sessions, timezone, profile } = useAppState((state) => ({
    sessions: state.sessions,
    timezone: state.timezone,
    profile: state.profile,
  }));
  const { cells } = useMemo(
    () => trainWeek({ ...profile, sessions, today, timezone }),
    [sessions, profile, today, timezone],
  );
  const { weeklyDays, daysThisWeek, askedThisWeek } = useEngagement().consistency;
  const extra = extraDays(cells, daysThisWeek);
  const [done, planned] = [number(weeklyDays, locale), number(askedThisWeek, locale)];
  const week = weeklyDays > askedThisWeek ? done : text(`${done} من ${planned}`, `${done} of ${planned}`);
  return (
    <View style={{ gap: 12 }}>
      <GroupHeading
        title={text('أسبوعك', 'Your week')}
        action={text('البرنامج والأيام', 'Program & schedule')}
        onAction={linkTo('/program')}
      />
      <Row style={{ gap: 0 }}>
        {cells.map((cell) => (
          <Day key={cell.day} cell={cell} isOver={cell.day < today} isExtra={extra.has(cell.day)} />
        ))}
      </Row>
      <Label subtle center size={13}>
        {[
          text(`تمارين الأسبوع: ${week}`, `Workouts: ${week}`),
          name(SPLIT_LABELS[profile.split]),
          text('كل تمرين = ١٠ جواهر', 'each workout = 10 gems'),
        ]
          .map(unbroken)
          .join(' • ')}
      </Label>
      {extra.size > 0 && <ExtraDayNote />}
    </View>
  );
}

type DayProps = {
  readonly cell: WeekCell;
  /** It lies before today: whatever was planned, nothing is to come. */
  readonly isOver: boolean;
  readonly isExtra: boolean;
};

function Day({ cell: { weekday, done, today, planned: wasPlanned }, isOver, isExtra }: DayProps) {
  const { locale, name } = useDisplay();
  const theme = useTheme();
  const { line, muted, primary, success } = theme;
  // Egyptian leaves the article out; in Standard Arabic «ثلاث» and «أربع» would be numbers.
  const short = (locale !== 'ar' && SHORT_NAMES[weekday]) || weekdayName(weekday);
  const planned = wasPlanned && !isOver;
  const ahead = planned ? STATUS.planned : STATUS.rest;
  const status = isExtra
    ? STATUS.extra
    : done
      ? STATUS.done
      : today
        ? STATUS.today
        : isOver
          ? STATUS.over
          : ahead;
  const edge = {
    borderWidth: today ? 2.5 : 1.5,
    borderColor: today ? primary : planned ? muted : line,
    borderStyle: planned && !today ? ('dashed' as const) : ('solid' as const),
  };
  return (
    <View
      accessible
      role="img"
      aria-label={spokenLabel(`${name(weekdayName(weekday))}: ${name(status)}`)}
      style={{ flex: 1, alignItems: 'center', gap: 6 }}
    >
      <View
        style={{
          alignItems: 'center',
          justifyContent: 'center',
          width: 40,
          height: 40,
          borderRadius: 20,
          ...(done ? doneMark(success, isExtra) : edge),
        }}
      >
        {done ? (
          <Icon name="checkmark" size={20} color={isExtra ? success : onSuccess(theme)} />
        ) : (
          <Label bold={planned} subtle={!planned} size={16}>
            {planned ? '•' : '–'}
          </Label>
        )}
      </View>
      {/* Seven stand side by side, whatever the phone's font. */}
      <Label bold={today} subtle={!today} size={12} maxFontSizeMultiplier={LARGE_TEXT_SCALE}>
        {name(short)}
      </Label>
    </View>
  );
}

const STATUS = {
  done: { ar: 'اتمرنت', en: 'done' },
  extra: { ar: 'حركة زيادة', en: 'something extra' },
  today: { ar: 'النهارده', en: 'today' },
  planned: { ar: 'في الخطة', en: 'planned' },
  rest: { ar: 'راحة', en: 'rest' },
  over: { ar: 'من غير تمرين', en: 'no workout' },
} as const satisfies Record<string, LocalizedText>;

/** Sunday first. */
const SHORT_NAMES: readonly LocalizedText[] = [
  { ar: 'حد', en: 'S' },
  { ar: 'اتنين', en: 'M' },
  { ar: 'تلات', en: 'T' },
  { ar: 'أربع', en: 'W' },
  { ar: 'خميس', en: 'T' },
  { ar: 'جمعة', en: 'F' },
  { ar: 'سبت', en: 'S' },
];
