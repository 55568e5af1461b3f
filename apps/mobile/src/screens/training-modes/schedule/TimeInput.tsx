import { useDisplay } from '../../../display/display-context';
import { addMinutes, validTime } from '../../../domain/person/health/schedule-times';
import { formatClock } from '../../../ui/dates';
import { EntryField } from './EntryField';

export type TimeInputProps = {
  readonly label: string;
  /** "18:05" once it is a time. */
  readonly value: string;
  readonly onChange: (time: string) => void;
  /** From where the buttons start while there is no time. */
  readonly fallback: string;
};

/** A time of day that is typed, or reached by buttons. */
export function TimeInput({ label, value, onChange, fallback }: TimeInputProps) {
  const { locale, text } = useDisplay();
  const isValid = validTime(value);
  const by = (minutes: number, title: string) => ({
    title,
    onPress: () => onChange(addMinutes(value, minutes, fallback)),
  });
  return (
    <EntryField
      label={label}
      spoken={`${label} (${text('ساعة:دقيقة، بنظام ٢٤ ساعة', 'hours:minutes, 24-hour clock')})`}
      icon="time"
      placeholder={fallback}
      value={value}
      onChange={onChange}
      isValid={isValid}
      said={isValid ? formatClock(value, locale) : text('ساعة:دقيقة (بنظام ٢٤ ساعة)', 'hh:mm (24 h)')}
      chips={[by(-5, text('⁦−٥⁩ د', '−5 min')), by(5, text('⁦+٥⁩ د', '+5 min')), by(60, text('⁦+١⁩ س', '+1 h'))]}
    />
  );
}
