/*
 * Draws a column for each planned weekday with its letter, an icon for its purpose and a smaller
 * one for added mobility, followed by notes on the week. weekPlan works the week out from the
 * profile and the current time, and weekdaysInOrder decides which day comes first. As the profile
 * comes from the store, changes made by other controls on the page show up without being passed
 * in.
 */
import { weekdaysInOrder } from '@velmo/contracts';
import type { WeekPlanDay } from '@velmo/training-engine';
import { useMemo } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { localWeekday, weekPlan } from '../../domain/training/week/training-week';
import {
  dayPurpose,
  WEEK_DAY_KINDS,
  WEEKDAY_LETTERS,
  weekNotes,
} from '../../domain/training/week/week-day-kinds';
import { useAppState } from '../../store/app-context';
import { Icon } from '../icon/Icon';
import { Row } from '../layout/Row';
import { Label } from '../text/Label';
import { radius } from '../theme/sizes';
import { useTheme } from '../theme/use-theme';
import { useNow } from '../use-now';

export type WeekStripProps = {
  /** The days of training, where they aren't the profile's yet. */
  readonly weekdays?: readonly number[] | undefined;
};

/** What each day of the week is planned for. */
export function WeekStrip({ weekdays }: WeekStripProps) {
  const { name } = useDisplay();
  const { profile, timezone } = useAppState(({ profile, timezone }) => ({ profile, timezone }));
  const now = useNow();
  // The weekdays are compared by reference, so a caller that passes a new array on each render has
  // the plan worked out each time.
  const week = useMemo(() => {
    // Given days replace the stored ones in a copy of the profile, which shows their effect before
    // they are saved. An empty array counts as given, since ?? falls back only on null and
    // undefined. The spread turns the readonly list into a mutable one.
    const scheduledWeekdays = [...(weekdays ?? profile.scheduledWeekdays)];
    return weekPlan({ profile: { ...profile, scheduledWeekdays } }, now);
  }, [profile, weekdays, now]);
  // One moment can be Monday in one timezone and Tuesday in another, so the highlighted day has to
  // be found with the user's timezone.
  const today = localWeekday(now, timezone);
  // Each weekday number is used as an index into the week. One without an entry becomes an empty
  // list, which flatMap drops, so no column is drawn for it.
  return (
    <View style={{ gap: 8 }}>
      <Row style={{ justifyContent: 'space-between', alignItems: 'stretch', gap: 6 }}>
        {weekdaysInOrder(profile)
          .flatMap((weekday) => week[weekday] ?? [])
          .map((day) => (
            <Day key={day.weekday} day={day} isToday={day.weekday === today} />
          ))}
      </Row>
      {weekNotes(week).map((note) => (
        <Label key={note.en} subtle size={12}>
          {name(note)}
        </Label>
      ))}
    </View>
  );
}

function Day({ day, isToday }: { readonly day: WeekPlanDay; readonly isToday: boolean }) {
  const { name } = useDisplay();
  const theme = useTheme();
  // The color is either the theme key 'primary' or 'muted', looked up below so that it follows the
  // theme, or a color that is used as it is.
  const { glyph, color } = WEEK_DAY_KINDS[day.kind];
  const letter = WEEKDAY_LETTERS[day.weekday];
  const shownLetter = letter ? name(letter) : '';
  // The column is announced as one image. Its label joins the letter and the day's purpose,
  // because the icons carry no words for a screen reader.
  return (
    <View
      accessible
      role="img"
      aria-label={`${shownLetter}: ${name(dayPurpose(day))}`}
      style={{
        flex: 1,
        alignItems: 'center',
        gap: 4,
        paddingVertical: 6,
        borderRadius: radius.sm,
        backgroundColor: isToday ? theme.surface2 : 'transparent',
      }}
    >
      <Label subtle size={12} bold={isToday}>
        {shownLetter}
      </Label>
      <Icon name={glyph} size={18} color={color === 'primary' || color === 'muted' ? theme[color] : color} />
      {day.withMobility && <Icon name={MOBILITY.glyph} size={12} color={MOBILITY.color} />}
    </View>
  );
}

/**
 * Day can use this although it stands further up: its body runs at rendering, when the module has
 * been evaluated to the end.
 */
const MOBILITY = WEEK_DAY_KINDS.mobility;
