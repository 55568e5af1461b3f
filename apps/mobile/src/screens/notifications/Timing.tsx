/*
 * Sets when reminders come, how many a day and which hours stay quiet. Each choice hands a partial
 * preference to the parent, and the chips take their selection from the store, so they move once
 * the change has arrived there. The state kept here is just whether the reminder sheet is open.
 * The learned training time is worked out once and serves both the row's subtitle and the sheet,
 * so the two agree.
 */
import { localDay } from '@velmo/localisation';
import { type ReactNode, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../display/display-context';
import { noticePrefs, smartTimeOn } from '../../domain/coach/notices/notice-prefs';
import { usualTrainingTime } from '../../domain/coach/notices/usual-training-time';
import type { NotificationPrefs } from '../../state/records/notices';
import { useAppState } from '../../store/app-context';
import { Chip } from '../../ui/controls/Chip';
import { formatClock } from '../../ui/dates';
import { Row } from '../../ui/layout/Row';
import { GroupHeading } from '../../ui/menu/GroupHeading';
import { MenuCard } from '../../ui/menu/MenuCard';
import { MenuRow } from '../../ui/menu/MenuRow';
import { Label } from '../../ui/text/Label';
import { useFilledText } from '../../ui/text/use-filled-text';
import { useTimeOf } from '../../ui/use-time-of';
import { ReminderTimeSheet } from './ReminderTimeSheet';

/**
 * Start and end are picked as a pair, and a chip is selected when both match: a saved 22:00 to
 * 07:00 would select none. The first two run past midnight, so their end is smaller than their
 * start. Starts must stay distinct because they serve as the React keys.
 */
const QUIET_HOURS = [
  ['22:00', '08:00'],
  ['23:00', '07:00'],
  ['00:00', '09:00'],
] as const;

export type TimingProps = { readonly onChange: (changes: Partial<NotificationPrefs>) => void };

/** When notices may come, and how many. */
export function Timing({ onChange }: TimingProps) {
  const { locale, text } = useDisplay();
  const filled = useFilledText();
  const [isOpen, setIsOpen] = useState(false);
  const { maxPerDay, quietStart, quietEnd, reminderTime } = useAppState(noticePrefs);
  const isAuto = useAppState(smartTimeOn);
  const learned = useLearnedTime();
  const clock = (time: string) => formatClock(time, locale);
  // A fixed hour stands alone. In auto the learned start is shown, and without one the saved hour:
  // 18:00 saved and nothing learned gives "Auto • 6:00 PM until we know your usual time".
  const reminder = !isAuto
    ? clock(reminderTime)
    : learned
      ? filled('تلقائي • عادةً بتبدأ حوالي {start}', 'Auto • you usually start around {start}', {
          start: clock(learned.start),
        })
      : filled('تلقائي • {time} لحد ما نعرف ميعادك', 'Auto • {time} until we know your usual time', {
          time: clock(reminderTime),
        });
  return (
    <>
      <GroupHeading title={text('التوقيت', 'Timing')} />
      <MenuCard>
        <MenuRow
          icon="alarm"
          title={text('ميعاد تذكير التمرين', 'Workout reminder time')}
          subtitle={reminder}
          onPress={() => setIsOpen(true)}
        />
        <Choice title={text('أقصى عدد تنبيهات في اليوم', 'Maximum notifications a day')}>
          <Chip
            title={text('واحد', 'One')}
            selected={maxPerDay === 1}
            onPress={() => onChange({ maxPerDay: 1 })}
          />
          <Chip
            title={text('اتنين', 'Two')}
            selected={maxPerDay === 2}
            onPress={() => onChange({ maxPerDay: 2 })}
          />
        </Choice>
        <Choice title={text('ساعات الهدوء', 'Quiet hours')}>
          {QUIET_HOURS.map(([start, end]) => (
            <Chip
              key={start}
              title={`${clock(start)} – ${clock(end)}`}
              selected={start === quietStart && end === quietEnd}
              onPress={() => onChange({ quietStart: start, quietEnd: end })}
            />
          ))}
        </Choice>
      </MenuCard>
      <Label subtle size={13}>
        {text(
          'التذكيرات بتستنى لحد ما ساعات الهدوء تخلص. مؤقت الراحة في التمرين شغّال عادي.',
          'Reminders wait until your quiet hours are over. The rest timer in your workout still works.',
        )}
      </Label>
      <ReminderTimeSheet
        visible={isOpen}
        learned={learned}
        onChange={onChange}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}

/** The log is walked once a change. */
function useLearnedTime() {
  // Picks just what the calculation is given. The optional fields are left out when absent rather
  // than set to undefined, which a type with exact optional properties would reject.
  const state = useAppState(({ sessions, sets, timezone, notificationPrefs, ramadan }) => ({
    sessions,
    sets,
    timezone,
    ...(notificationPrefs && { notificationPrefs }),
    ...(ramadan && { ramadan }),
  }));
  const now = useTimeOf(state);
  // The day is taken in the user's own time zone from the same now, so day and time cannot
  // disagree around midnight.
  return useMemo(() => usualTrainingTime(state, localDay(now, state.timezone), now), [state, now]);
}

type ChoiceProps = { readonly title: string; readonly children: ReactNode };

const Choice = ({ title, children }: ChoiceProps) => (
  <View style={{ gap: 10, paddingVertical: 12 }}>
    <Label weight="medium">{title}</Label>
    <Row wrap>{children}</Row>
  </View>
);
