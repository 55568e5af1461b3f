import { arabicDigits, dayOrUtcDay, type LocalizedText, shiftDate, weekdayOf } from '@velmo/contracts';
import { number, spokenLabel } from '@velmo/localisation';
import { countedText } from '@velmo/training-engine';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { weekdayName } from '../../../domain/training/week/adherence';
import { extraDays } from '../../../domain/training/week/extra-days';
import { sleepsUntil } from '../../../domain/training/week/today';
import { type WeekStripDay, weekStrip } from '../../../domain/training/week/week-strip';
import { useAppState } from '../../../store/app-context';
import { Section } from '../../../ui/controls/Section';
import { useEngagement } from '../../../ui/guide/use-engagement';
import { Icon } from '../../../ui/icon/Icon';
import { Row } from '../../../ui/layout/Row';
import { Label } from '../../../ui/text/Label';
import { useListed } from '../../../ui/text/use-listed';
import { onSuccess } from '../../../ui/theme/edges';
import { LARGE_TEXT_SCALE } from '../../../ui/theme/sizes';
import { useTheme } from '../../../ui/theme/use-theme';
import { doneMark, ExtraDayNote } from '../../../ui/workout/ExtraDayNote';
import { useMissedDays } from '../use-missed-days';

/** The days of the week: trained, planned, today. */
export function WeekCard({ now }: { readonly now: string }) {
  const { name, text } = useDisplay();
  const { primary } = useTheme();
  const week = useAppState(({ timezone, sessions, profile }) => ({ timezone, sessions, profile }));
  const { askedThisWeek, consistentWeeks, daysThisWeek, isWeekLost, weekBeganOn, weeklyDays, weeklyGoal } =
    useEngagement().consistency;
  const listed = useListed();
  // Of yesterday's the greeting above speaks.
  const yesterday = shiftDate(dayOrUtcDay(now, week.timezone), -1);
  const allMissed = useMissedDays(now);
  const missedDays = allMissed.some((day) => day < yesterday) ? allMissed : [];
  const missed = listed(missedDays.map((day) => name(weekdayName(weekdayOf(day)))));
  const days = weekStrip(week, now);
  const daysLeft = days.slice(days.findIndex(({ today }) => today)).filter(({ done }) => !done).length;
  const isRunAtStake = isWeekLost && consistentWeeks > 1 && weeklyDays + daysLeft >= askedThisWeek;
  const run = countedText(consistentWeeks, 'weeks');
  const extra = extraDays(days, daysThisWeek);
  // Whoever trained past midnight looks for it in the week that has just begun.
  const isOfLastWeek = useAppState((state) => sleepsUntil(state, now) !== undefined) && days[0]?.today;
  // "1 of 1 workout" would say no more than "1 workout".
  const isJustCounted = weeklyDays > askedThisWeek || (weeklyDays === 1 && askedThisWeek === 1);
  const workouts = countedText(isJustCounted ? weeklyDays : askedThisWeek, 'workouts');
  // Of a week that was joined halfway less is asked than was chosen, and of one with days off.
  const fromNextWeek = countedText(weeklyGoal, 'workouts');
  const hasJoined = days.some(({ day }) => day < weekBeganOn);
  const caption = () => {
    if (isOfLastWeek)
      return text('تمرين الليلة اتحسب في الأسبوع اللي فات.', "Tonight's workout counts for last week.");
    if (missed && isRunAtStake)
      return text(
        `فاتك تمرين ${missed}. عوّض قبل آخر الأسبوع عشان تحافظ على التزام ${run.ar}.`,
        `You missed ${missed}. Make up for it this week to keep your streak of ${run.en}.`,
      );
    if (missed)
      return text(
        `فاتك تمرين ${missed}. كمّل من مكانك.`,
        `You missed ${missed}. Carry on from where you left off.`,
      );
    if (askedThisWeek < weeklyGoal && hasJoined)
      return text(
        `بدأت في نص الأسبوع. هدفك من الأسبوع الجاي: ${fromNextWeek.ar}`,
        `You joined mid-week. Your goal from next week: ${fromNextWeek.en}`,
      );
    if (askedThisWeek < weeklyGoal)
      return text(
        `هدفك من الأسبوع الجاي: ${fromNextWeek.ar}`,
        `Your goal from next week: ${fromNextWeek.en}`,
      );
    if (days.some(({ planned }) => planned))
      return text(
        'الإطار المتقطّع يعني تمرين جاي • أيام الراحة مش بتقطع التزامك',
        'A dashed outline means a planned workout • rest days never break your streak',
      );
    return text('أيام الراحة مش بتقطع التزامك', 'Rest days never break your streak');
  };
  return (
    <Section>
      <Row style={{ flexWrap: 'wrap', justifyContent: 'space-between' }}>
        <Label bold size={24} role="heading">
          {text('أسبوعك', 'Your week')}
        </Label>
        <Label size={15} weight="semibold" color={primary}>
          {isJustCounted
            ? text(workouts.ar, workouts.en)
            : text(`${arabicDigits(weeklyDays)} من ${workouts.ar}`, `${weeklyDays} of ${workouts.en}`)}
        </Label>
      </Row>
      <Row style={{ gap: 0 }}>
        {days.map((day) => (
          <Day key={day.day} day={day} isExtra={extra.has(day.day)} />
        ))}
      </Row>
      <Label subtle center size={12}>
        {caption()}
      </Label>
      {extra.size > 0 && <ExtraDayNote />}
    </Section>
  );
}

type DayProps = { readonly day: WeekStripDay; readonly isExtra: boolean };

function Day({ day: { weekday, date, done, today, planned }, isExtra }: DayProps) {
  const { locale, text } = useDisplay();
  const theme = useTheme();
  const { line, primary, success } = theme;
  // Egyptian leaves the article out; in Standard Arabic «ثلاث» and «أربع» would be numbers.
  const name = (locale !== 'ar' && WEEKDAYS[weekday]) || weekdayName(weekday);
  const spoken = [
    `${text(name.ar, name.en)} ${number(date, locale)}`,
    today && text('النهارده', 'today'),
    done && (isExtra ? text('حركة زيادة', 'something extra') : text('اتمرنت', 'trained')),
    planned && text('في الخطة', 'planned'),
  ].filter(Boolean);
  const edge = {
    borderWidth: today ? 2.5 : 1.5,
    borderColor: today ? primary : line,
    borderStyle: planned ? ('dashed' as const) : ('solid' as const),
  };
  return (
    <View accessible aria-label={spokenLabel(...spoken)} style={{ flex: 1, alignItems: 'center', gap: 4 }}>
      <View
        style={{
          alignItems: 'center',
          justifyContent: 'center',
          width: 38,
          height: 38,
          borderRadius: 19,
          ...(done ? doneMark(success, isExtra) : edge),
        }}
      >
        {done ? (
          <Icon name="checkmark" size={20} color={isExtra ? success : onSuccess(theme)} />
        ) : (
          <Label bold={today} size={14}>
            {number(date, locale)}
          </Label>
        )}
      </View>
      {/* Seven stand side by side, whatever the phone's font. */}
      <Label bold={today} subtle={!today} size={11} maxFontSizeMultiplier={LARGE_TEXT_SCALE}>
        {text(name.ar, name.en)}
      </Label>
    </View>
  );
}

/** Sunday first. */
const WEEKDAYS: readonly LocalizedText[] = [
  { ar: 'حد', en: 'Sun' },
  { ar: 'اتنين', en: 'Mon' },
  { ar: 'تلات', en: 'Tue' },
  { ar: 'أربع', en: 'Wed' },
  { ar: 'خميس', en: 'Thu' },
  { ar: 'جمعة', en: 'Fri' },
  { ar: 'سبت', en: 'Sat' },
];
