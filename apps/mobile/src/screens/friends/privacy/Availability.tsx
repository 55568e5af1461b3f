import { type AvailabilitySlot, availableNow, shiftDate, weekdaysInOrder } from '@velmo/contracts';
import { useState } from 'react';
import { View } from 'react-native';
import { useDisplay } from '../../../display/display-context';
import { comingSlots, type SlotEntry, withSlot } from '../../../domain/cloud/community/profile-draft';
import { useAppState } from '../../../store/app-context';
import { Button } from '../../../ui/controls/Button';
import { Chip } from '../../../ui/controls/Chip';
import { Notice } from '../../../ui/controls/Notice';
import { SectionTitle } from '../../../ui/controls/SectionTitle';
import { TextLink } from '../../../ui/controls/TextLink';
import { ToggleRow } from '../../../ui/controls/ToggleRow';
import { formatDayOnly, timezoneLabel } from '../../../ui/dates';
import { Row } from '../../../ui/layout/Row';
import { Field } from '../../../ui/page/Field';
import { Label } from '../../../ui/text/Label';
import { useNow } from '../../../ui/use-now';
import { zonedDay } from '../../../ui/zoned-times';
import { useLabelFor } from '../use-label-for';
import { useWeekdayName } from '../use-weekday-name';
import { useSlotLines } from './use-slot-lines';

const DATES = 14;

export type AvailabilityProps = {
  readonly slots: readonly AvailabilitySlot[];
  readonly onChange: (slots: AvailabilitySlot[]) => void;
};

/** When the user can train: the slots, and the way to one more. */
export function Availability({ slots, onChange }: AvailabilityProps) {
  const { locale, text } = useDisplay();
  const timezone = useAppState((state) => state.timezone);
  const now = useNow();
  const slotLines = useSlotLines();
  const labelFor = useLabelFor();
  const remove = text('شيل', 'Remove');
  const today = zonedDay(now, timezone);
  const isFree = availableNow({ timezone, availability: [...slots] }, now);
  const standing = `${timezoneLabel(timezone, locale)} • ${
    isFree ? text('متاح دلوقتي', 'Available now') : text('مش متاح دلوقتي', 'Not available now')
  }`;
  return (
    <>
      <SectionTitle size={18} title={text('أوقات فراغك', "When you're free")} />
      <Label subtle size={14}>
        {standing}
      </Label>
      {comingSlots(slots, today).map((slot, place) => {
        const [line = ''] = slotLines([slot]);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same hours may stand here twice
          <Row key={place}>
            <Label style={{ flex: 1 }}>{line}</Label>
            <TextLink
              role="button"
              size={14}
              title={remove}
              label={labelFor(remove, line)}
              onPress={() => onChange(slots.filter((one) => one !== slot))}
            />
          </Row>
        );
      })}
      <SlotEditor slots={slots} today={today} onAdd={onChange} />
    </>
  );
}

type SlotEditorProps = {
  readonly slots: readonly AvailabilitySlot[];
  readonly today: string;
  readonly onAdd: (slots: AvailabilitySlot[]) => void;
};

function SlotEditor({ slots, today, onAdd }: SlotEditorProps) {
  const { locale, text } = useDisplay();
  const weekdayName = useWeekdayName();
  const profile = useAppState((state) => state.profile);
  const [entry, setEntry] = useState<SlotEntry>({ day: 0, start: '18:00', end: '20:00', unavailable: false });
  const [isForOneDate, setIsForOneDate] = useState(false);
  const [fault, setFault] = useState<string>();
  const change = (changes: Partial<SlotEntry>) => {
    setFault(undefined);
    setEntry((latest) => ({ ...latest, ...changes }));
  };
  const add = () => {
    // Without its date it would be one of every week.
    if (isForOneDate && !entry.date) return setFault(text('الأول اختار التاريخ.', 'Choose the date first.'));
    const next = withSlot(slots, entry, today);
    if (next === 'full')
      setFault(
        text(
          'عندك ٣٠ ميعاد، وده أقصى عدد. شيل واحد الأول.',
          "You already have 30 free times, and that's the limit. Remove one first.",
        ),
      );
    else if (next === 'times')
      setFault(
        text(
          'راجع اليوم والوقت. النهاية لازم تكون بعد البداية.',
          'Check the date and the times. The end must be after the start.',
        ),
      );
    else onAdd(next);
  };
  return (
    <View style={{ gap: 12 }}>
      <Row wrap>
        {weekdaysInOrder(profile).map((day) => (
          <Chip
            key={day}
            title={weekdayName(day)}
            selected={entry.day === day}
            onPress={() => change({ day, date: undefined })}
          />
        ))}
      </Row>
      <Row style={{ alignItems: 'flex-end' }}>
        <Field label={text('من', 'From')} value={entry.start} onChangeText={(start) => change({ start })} />
        <Field label={text('لحد', 'Until')} value={entry.end} onChangeText={(end) => change({ end })} />
      </Row>
      <Row wrap>
        <Chip
          title={text('كل أسبوع', 'Every week')}
          selected={!isForOneDate}
          onPress={() => {
            setIsForOneDate(false);
            change({ date: undefined });
          }}
        />
        <Chip
          title={text('يوم محدد بس', 'One date only')}
          selected={isForOneDate}
          onPress={() => setIsForOneDate(true)}
        />
      </Row>
      {isForOneDate && (
        <Row wrap>
          {Array.from({ length: DATES }, (_, days) => shiftDate(today, days)).map((date) => (
            <Chip
              key={date}
              title={formatDayOnly(date, locale)}
              selected={entry.date === date}
              onPress={() => change({ date, day: new Date(`${date}T00:00Z`).getUTCDay() })}
            />
          ))}
        </Row>
      )}
      {entry.date && (
        <ToggleRow
          title={text('مش متاح في اليوم ده', 'Not free on that date')}
          value={entry.unavailable}
          onValueChange={(unavailable) => change({ unavailable })}
        />
      )}
      {fault && <Notice tone="error" text={fault} />}
      <Button secondary icon="add" title={text('ضيف الميعاد', 'Add this time')} onPress={add} />
    </View>
  );
}
